// What explorers take along: a telescope, a map, a rope, a fishing rod, an umbrella and a rucksack for it all.
import {
  around, C, CX, darker, FLAT, INK, lerp, lighter, oval, panel, type Pen, type Point, shaped, spaced, TAU,
  traceCurve, tube,
} from '../kit'

const PAPER = '#f6dfa6'
const CANVAS = '#2fbf7a'

export function telescope(g: Pen) {
  g.at(240, 224, () => {
    brassTube(g, -196, 130, 34)
    g.rect(-216, -23, 28, 46, 8, C.woodDark) // eyepiece
    brassTube(g, -84, 140, 50)
    brassTube(g, 36, 150, 68)

    g.rect(-92, -29, 18, 58, 6, C.goldDark)
    g.rect(28, -38, 18, 76, 6, C.goldDark)
    g.rect(176, -42, 26, 84, 8, C.goldDark)

    g.ellipse(203, 0, 9, 35, C.glass, { lw: 5 })
    g.shine(202, -12, 2.5, 9, 0, 0.8)
  }, { rot: -0.62 })
}

function brassTube(g: Pen, x: number, w: number, h: number) {
  g.rect(x, -h / 2, w, h, 4, C.gold)
  g.rect(x + 3.5, 0.1 * h, w - 7, 0.4 * h - 3.5, 0, C.goldDark, { lw: 0, alpha: 0.5 })
  g.rect(x + 14, -0.34 * h, w - 28, Math.max(3.5, 0.11 * h), 2, C.white, { lw: 0, alpha: 0.6 })
}

export function map(g: Pen) {
  shaped(g, 'M72 100 C160 80 300 120 408 96 V344 C300 368 160 328 72 348 Z', PAPER, () => treasureIsland(g))

  for (const x of [54, 392]) {
    g.rect(x, 82, 34, 284, 17, darker(PAPER, 0.12))
    g.rect(x + 7, 100, 7, 248, 3.5, C.white, { lw: 0, alpha: 0.4 })
  }
}

function treasureIsland(g: Pen) {
  g.blob([[270, 300], [330, 262], [400, 250], [430, 300], [430, 380], [260, 380]], C.sky, FLAT)
  const waves = [[318, 300], [362, 322], [330, 338]]
  for (const [x, y] of waves) {
    g.line([[x - 16, y], [x - 6, y - 6], [x + 4, y], [x + 14, y - 6]], C.blue, 4.5, { smooth: true })
  }

  g.poly([[176, 204], [204, 150], [232, 204]], '#c9a36a', { lw: 4.5 })
  const snow = () => g.poly([[238, 158], [250, 136], [262, 158], [250, 166]], C.white, FLAT)
  shaped(g, 'M214 204 L250 136 L286 204 Z', '#d9b57c', snow, { lw: 4.5 })

  const trail: Point[] = [[118, 300], [150, 252], [200, 250], [232, 286], [282, 262], [318, 210], [346, 166]]
  g.line(trail, '#8a5a2b', 6, { smooth: true, dash: [5, 15] })
  g.circle(118, 300, 9, C.green, { lw: 4 })
  tube(g, 'M326 140 L366 180 M366 140 L326 180', 8, C.red, 4)

  g.star(126, 152, 30, 9, 4, C.red, { lw: 4 }) // compass
  g.circle(126, 152, 6, C.gold, { lw: 3 })
}

export function rope(g: Pen) {
  // The free end comes out from under the coil.
  twistedRope(g, [[347, 367], [376, 382], [402, 394], [430, 396]], 17)
  g.path('M432 386 L460 372 L452 388 L466 396 L450 402 L456 416 L430 406 Z', C.woodPale, { lw: 4.5 }) // frayed
  g.rect(416, 381, 20, 30, 5, C.red, { lw: 5 })

  // The turns lie loosely, with the ground between them: piled up neatly, they look like a basket.
  const turns = [[198, 330, 166, 72, 0.04], [214, 303, 150, 61, -0.09], [204, 274, 134, 54, 0.06]]
  for (const [x, y, rx, ry, lean] of turns) {
    const ring = [...around(36), -Math.PI / 2].map((angle): Point => {
      const [across, down] = [rx * Math.cos(angle), ry * Math.sin(angle)]
      return [x + across - lean * down, y + down + lean * across]
    })
    twistedRope(g, ring, rx / 6) // 28 twists
  }
}

function twistedRope(g: Pen, points: readonly Point[], gap: number) {
  tube(g, ctx => traceCurve(ctx, points), 22, C.rope, 6)
  for (const [x, y, rot] of spaced(points, gap)) {
    g.at(x, y, () => g.line([[-6, 9], [6, -9]], C.ropeDark, 4), { rot })
  }
}

export function fishingRod(g: Pen) {
  g.line([[414, 48], [421, 150], [414, 236]], INK, 4, { smooth: true })
  g.line([[414, 286], [414, 342]], INK, 4)
  g.limb([[414, 340], [414, 368], [400, 380], [388, 364]], 4, C.metalLight, { lw: 3.5 }) // hook

  oval(g, 414, 262, 19, 28, C.white, () => {
    g.rect(390, 228, 50, 34, 0, C.red, FLAT)
    g.line([[396, 262], [432, 262]], INK, 4)
  })
  g.shine(408, 250, 3, 6, 0.4, 0.7)

  g.limb([[140, 322], [414, 48]], 10, C.navy)
  const rings = [0.34, 0.62, 0.88].map((part): Point => [lerp(140, 414, part) + 14, lerp(322, 48, part) + 14])
  for (const [x, y] of rings) tube(g, ctx => ctx.arc(x, y, 6.5, 0, TAU), 4, C.metalLight, 3)
  g.line([[168, 330], ...rings, [416, 56]], INK, 3)
  g.limb([[62, 400], [130, 332]], 20, C.woodLight)
  g.limb([[112, 350], [146, 316]], 20, C.woodDark, { cap: 'butt' })
  g.line([[136, 306], [156, 326]], INK, 7)

  g.limb([[150, 352], [198, 384]], 5, C.metalDark, { lw: 4 }) // the reel's crank
  g.circle(150, 352, 30, C.metal)
  g.circle(150, 352, 12, C.metalDark, { lw: 4.5 })
  g.shine(137, 337, 7, 3.5, -0.7, 0.75)
  g.circle(200, 385, 9, C.red, { lw: 4 })
}

export function umbrella(g: Pen, look: string) {
  g.limb([[CX, 60], [CX, 372]], 6, C.metalDark, { lw: 4.5 })
  g.limb([[240, 318], [240, 376], [252, 400], [276, 404], [296, 390], [298, 370]], 13, C.woodDark, { lw: 6 })
  g.limb([[CX, 56], [CX, 30]], 6, C.metalDark, { lw: 4.5 })

  if (look === 'open') canopy(g)
  else furledCloth(g)
}

function furledCloth(g: Pen) {
  // The folds run from the tip into one hem, and a strap holds them together above it.
  const cloth = `M240 42 C254 92 286 150 286 216 C287 250 298 276 304 300 Q288 310 272 304 Q256 314 ${CX} 306
    Q224 314 208 304 Q192 310 176 300 C182 276 193 250 194 216 C194 150 226 92 240 42 Z`
  shaped(g, cloth, C.red, () => {
    g.path('M240 40 C222 110 212 170 220 232 L206 320 H240 L238 232 C240 170 242 110 240 40 Z', C.gold, FLAT)
    g.path('M240 40 C260 110 270 170 262 232 L274 320 H320 L290 232 C292 150 262 100 240 40 Z', C.gold, FLAT)
    const folds = `M240 46 C222 110 212 170 220 232 L208 304 M240 46 C244 110 242 170 240 232 V306
      M240 46 C260 110 270 170 262 232 L272 304`
    g.path(folds, null, { lw: 4.5, alpha: 0.6 })
  })
  g.path('M190 212 Q240 230 290 212 V233 Q240 251 190 233 Z', darker(C.red, 0.18), { lw: 5 })
  g.circle(258, 232, 8, C.gold, { lw: 4 })
}

function canopy(g: Pen) {
  const dome = 'M40 230 C56 106 150 58 240 58 C330 58 424 106 440 230'
  const scallops = 'Q390 190 340 230 Q290 190 240 230 Q190 190 140 230 Q90 190 40 230 Z'
  shaped(g, `${dome} ${scallops}`, C.red, () => {
    g.path('M240 50 Q160 100 140 240 H240 Z', C.gold, FLAT)
    g.path('M240 50 Q320 100 340 240 H470 V40 Z', C.gold, FLAT)
    const ribs = 'M240 56 Q160 100 140 232 M240 56 V232 M240 56 Q320 100 340 232'
    g.path(ribs, null, { lw: 4, alpha: 0.5 })
    g.shine(150, 120, 40, 12, -0.7, 0.3)
  })
}

export function rucksack(g: Pen) {
  const dark = darker(CANVAS, 0.12)

  g.mirror(CX, () => g.limb([[336, 170], [396, 256], [362, 384]], 16, C.woodDark))
  bedroll(g)
  for (const x of [112, 368]) g.rect(x - 27, 262, 54, 114, 20, dark)
  panel(g, 118, 112, 244, 300, 64, CANVAS, () => g.ellipse(300, 420, 190, 60, dark, FLAT))

  g.rect(162, 292, 156, 98, 26, lighter(CANVAS, 0.1), { lw: 6 }) // front pocket
  g.line([[180, 320], [300, 320]], INK, 4, { alpha: 0.55 })
  g.rect(233, 312, 14, 24, 5, C.gold, { lw: 3.5 })

  g.rect(110, 106, 260, 132, [70, 70, 44, 44], dark) // flap
  g.shine(170, 142, 34, 10, -0.5, 0.25)
  g.rect(227, 140, 26, 124, 6, C.woodDark, { lw: 5 })
  g.rect(219, 218, 42, 34, 8, C.gold, { lw: 5 })
  g.rect(231, 227, 18, 16, 3, C.woodDark, { lw: 3.5 })
}

function bedroll(g: Pen) {
  panel(g, 124, 52, 232, 64, 32, C.blue, () => {
    g.rect(124, 92, 232, 24, 0, darker(C.blue, 0.12), FLAT)
    g.circle(156, 84, 20, lighter(C.blue, 0.14), { lw: 4 })
    g.circle(156, 84, 8, C.blue, { lw: 3.5 })
  })
  for (const x of [206, 300]) g.rect(x - 9, 44, 18, 82, 5, C.woodDark, { lw: 5 })
}
