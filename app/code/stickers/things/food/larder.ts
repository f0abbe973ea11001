// From the larder shelf: milk, honey and jam.
import {
  above, C, type Ctx, CX, FLAT, gingham, INK, joined, lighter, type Pen, type Point, panel, roundShade, shaped, TAU, wash,
} from '../kit'
import { traceDrips, traceFrill } from './props'

const GLASS = '#dff3ff'

export function milkBottle(g: Pen) {
  const bottle = `M204 84 H276 V132 C276 180 320 196 320 246 V392 Q320 416 296 416
    H184 Q160 416 160 392 V246 C160 196 204 180 204 132 Z`
  shaped(g, bottle, GLASS, () => {
    g.rect(156, 164, 168, 256, 0, C.white, FLAT)
    g.path('M260 84 V136 C260 186 294 202 294 250 V420 H324 V84 Z', C.snowShade, wash(0.85))
    g.line([[190, 164], [290, 164]], INK, 3.5, { alpha: 0.3 })
    g.rect(150, 280, 180, 78, 0, '#7fcfff', { lw: 4.5 })
    g.path('M204 196 Q180 220 178 252', null, { lw: 8, ink: GLASS })
  })
  const drop = 'M240 295 C246 311 257 317 257 328 A17 17 0 0 1 223 328 C223 317 234 311 240 295 Z'
  shaped(g, drop, C.white, outline => roundShade(g, outline, 9, C.snowShade, 1), { lw: 4 })

  g.rect(196, 76, 88, 18, 9, GLASS)
  g.rect(200, 46, 80, 38, 13, C.red)
  for (const x of [220, 240, 260]) g.line([[x, 68], [x, 80]], INK, 3, { alpha: 0.3 })
  g.shine(224, 58, 13, 4, -0.08, 0.6)
}

export function honeyPot(g: Pen) {
  const pot = `M146 196 H334 C372 226 397 264 397 309 C397 356 366 394 322 416
    H158 C114 394 83 356 83 309 C83 264 108 226 146 196 Z`
  shaped(g, pot, C.clay, () => {
    g.path('M316 196 C380 290 350 380 250 420 H410 V196 Z', C.clayDark, wash(0.55))
    g.shine(120, 300, 12, 46, 0.14, 0.35)
  })
  g.ellipse(CX, 188, 116, 27, lighter(C.clay, 0.07))

  // The drips hang close together: a full outline would run into one blot between them.
  const drips: Point[] = [[178, 264], [220, 336], [264, 254], [304, 302]]
  joined(g, [
    ctx => ctx.ellipse(CX, 186, 95, 16, 0, 0, TAU),
    ctx => traceDrips(ctx, 154, 326, 186, 218, drips, 17),
  ], '#ffc21a', { lw: 5 })

  above(g, 190, () => g.limb([[254, 197], [334, 66]], 13, C.woodLight))
  g.path('M238 186 Q256 198 280 186', null, { lw: 5, ink: C.goldDark })
  g.circle(334, 66, 15, C.woodLight)

  g.shine(213, 290, 3.5, 26, 0, 0.7)
  g.shine(297, 266, 3.5, 17, 0, 0.7)
  g.shine(200, 184, 30, 5, -0.05, 0.7)
}

export function jamJar(g: Pen) {
  panel(g, 112, 176, 256, 240, 44, GLASS, outline => {
    g.rect(112, 208, 256, 208, 0, '#e8334a', FLAT)
    g.rect(112, 208, 256, 11, 0, '#ff7a8a', FLAT)
    roundShade(g, outline, 44, '#b3243c', 0.45)
    g.rect(112, 176, 256, 32, 0, GLASS, FLAT)
    g.rect(132, 236, 16, 140, 8, C.white, wash(0.5))
  })

  g.rect(172, 258, 136, 112, 18, C.cream, { lw: 5 })
  g.heart(CX, 322, 66, C.red, { lw: 4.5 })
  const pips = [[225, 317], [240, 323], [255, 317], [233, 334], [247, 334]]
  for (const [x, y] of pips) g.ellipse(x, y, 2, 3, C.yellow, FLAT)
  g.star(CX, 296, 17, 7, 5, C.leaf, { lw: 3.5, rot: Math.PI / 2 })

  const frill = (ctx: Ctx) => traceFrill(ctx, 100, 380, 150, 184, 9, 8)
  for (const cloth of [frill, 'M120 160 C116 92 364 92 360 160 Z']) {
    shaped(g, cloth, C.white, () => gingham(g, 97, 100, 286, 100))
  }

  g.limb([[116, 160], [364, 160]], 6, C.rope, { lw: 4 })
  g.mirror(CX, () => g.ellipse(CX - 16, 172, 15, 9, C.rope, { lw: 4, rot: -0.5 }))
  g.circle(CX, 164, 7, C.rope, { lw: 4 })
}
