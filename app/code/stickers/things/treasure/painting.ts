// A painter's things: a pot of blue with its brush, and an easel with an empty canvas.
import { around, C, CX, FLAT, INK, type Pen, type Point, plank, rounded, roundShade, shaped } from '../kit'

export function paintPot(g: Pen) {
  g.limb([[122, 228], [136, 134], [240, 102], [344, 134], [358, 228]], 6, C.metalDark, { lw: 4.5 })

  const splash = [40, 22, 34, 22]
  const blot = around(14, 0).map((angle, i): Point => {
    const reach = splash[i % 4]
    return [CX + 1.2 * reach * Math.cos(angle), 334 + 0.8 * reach * Math.sin(angle)]
  })
  shaped(g, 'M116 216 V384 Q240 436 364 384 V216 Z', C.metal, outline => {
    g.path('M100 268 Q240 306 380 268 V354 Q240 396 100 354 Z', C.white, { lw: 5 })
    g.blob(blot, C.blue, FLAT)
    roundShade(g, outline, 48, C.metalDark, 0.4)
    g.rect(130, 240, 12, 140, 6, C.white, { lw: 0, alpha: 0.5 })
  })

  g.ellipse(CX, 216, 126, 30, C.metalLight)
  g.ellipse(CX, 218, 106, 20, C.blue, { lw: 5 })

  const drips = 'M156 230 Q163 234 163 246 V296 a12 12 0 0 0 24 0 V258 a7.5 7.5 0 0 1 15 0 V268 a10 10 0 0 0 20 0 '
    + 'V250 Q222 238 234 238'
  // They are open at the top, where they leave the paint in the pot.
  g.path(`${drips} V226 H156 Z`, C.blue, FLAT)
  g.path(drips, null, { lw: 5 })
  g.shine(178, 223, 22, 3.5, 0.08, 0.5)

  for (const x of [120, 360]) g.circle(x, 230, 8, C.metalLight, { lw: 4 })
  g.at(264, 182, () => paintBrush(g), { rot: -0.16 })
}

function paintBrush(g: Pen) {
  g.rect(14, -13, 180, 26, 13, C.woodLight)
  g.circle(168, 0, 5, INK, { lw: 0, alpha: 0.6 })

  const bristles: Point[] = [[-30, -19], [-82, -24], [-120, -4], [-84, 22], [-30, 19]]
  rounded(g, bristles, '#5a3520', () => g.rect(-130, -30, 68, 60, 0, C.blue, FLAT), { tension: 0.7 })

  g.rect(-36, -20, 60, 40, 6, C.metalLight)
  g.path('M-20 -18 V18 M8 -18 V18', null, { lw: 3, alpha: 0.4 })
}

export function easel(g: Pen) {
  g.limb([[CX, 70], [CX, 402]], 15, C.woodDark)
  plank(g, 128, 344, 224, 16, C.woodDark, { grain: false })
  g.mirror(CX, () => g.limb([[226, 44], [110, 404]], 17, C.wood))

  g.rect(112, 84, 256, 206, 5, C.cream)
  g.rect(124, 96, 232, 182, 2, C.white, { lw: 4 })
  plank(g, 92, 284, 296, 24, C.woodLight, { radius: 9 })

  g.rect(219, 55, 42, 39, 9, C.woodLight) // clamp
  g.circle(CX, 76, 6, C.metal, { lw: 3.5 })
}
