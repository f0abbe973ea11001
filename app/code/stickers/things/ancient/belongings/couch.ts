// The couch that a Roman lies on to dine, with supper on a small table before it.
import { BRONZE_DARK, C, darker, FLAT, lighter, type Pen, type Point, SCARLET, shaped } from '../../kit'

const PURPLE = '#9a55d8'

export function couch(g: Pen) {
  // It stands further back than the table.
  g.at(0, -7, () => {
    for (const x of [78, 410]) beadedLeg(g, x)
    bed(g)
  })
  supperTable(g)
}

function bed(g: Pen) {
  // headrest
  g.limb([[78, 262], [58, 200], [78, 132], [122, 118]], 30, C.wood)
  g.circle(124, 120, 19, C.gold)

  // seat and cushion
  shaped(g, 'M92 262 V214 Q94 196 116 200 Q190 208 262 198 Q350 188 416 192 Q440 196 436 224 V262 Z', PURPLE, () => {
    g.path('M80 236 Q180 250 262 238 Q350 226 450 236 V280 H80 Z', darker(PURPLE, 0.13), FLAT)
    g.path('M108 212 Q190 218 262 208 Q330 200 352 200', null, { lw: 8, ink: lighter(PURPLE, 0.14) })
    g.path('M220 206 Q232 226 222 244 M300 200 Q308 220 300 240', null, { lw: 4, alpha: 0.25 })
    g.path('M374 186 Q382 226 374 266 M398 186 Q406 226 398 266', null, { lw: 10, ink: C.gold })
  })
  const cushion = `M-60 -26 L-46 -24 Q0 -46 46 -24 L60 -26 L54 -13 Q64 0 54 13 L60 26 L46 24
    Q0 46 -46 24 L-60 26 L-54 13 Q-64 0 -54 -13 Z`
  g.at(160, 180, () => shaped(g, cushion, SCARLET, () => {
    g.ellipse(10, 40, 80, 22, darker(SCARLET, 0.1), FLAT)
    g.path('M-60 -2 Q0 14 60 -2', null, { lw: 6, ink: C.gold })
    g.shine(-14, -19, 22, 5, -0.12)
  }), { rot: 0.16 })

  // frame
  g.rect(46, 254, 394, 36, 11, C.wood)
  g.rect(60, 266, 366, 9, 4, C.gold, FLAT)
}

function beadedLeg(g: Pen, x: number) {
  g.rect(x - 9, 280, 18, 130, 5, BRONZE_DARK)
  for (const [y, rx] of [[312, 18], [350, 24], [388, 17]]) g.ellipse(x, y, rx, 14, C.gold, { lw: 5.5 })
  g.rect(x - 18, 404, 36, 16, 7, C.goldDark)
}

function supperTable(g: Pen) {
  const leg = (points: Point[]) => g.limb(points, 12, C.woodDark, { lw: 5.5 })
  g.mirror(256, () => leg([[172, 330], [152, 384], [168, 414]]))
  leg([[256, 330], [256, 414]])

  g.circle(240, 262, 20, C.red, { lw: 5 })
  g.circle(276, 256, 21, C.orange, { lw: 5 })
  g.circle(304, 272, 16, '#9be22d', { lw: 5 })
  for (const [x, y] of [[318, 284], [334, 270], [336, 296], [350, 284], [346, 310]]) {
    g.circle(x, y, 11, C.purple, { lw: 4 })
  }
  const bowl = 'M206 270 H326 Q320 312 266 314 Q212 312 206 270 Z'
  shaped(g, bowl, C.metalLight, () => g.rect(278, 270, 50, 46, 0, C.metal, FLAT), { lw: 5.5 })

  // cup
  g.rect(170, 294, 16, 18, 3, C.goldDark, { lw: 4.5 })
  g.poly([[160, 262], [196, 262], [189, 296], [167, 296]], C.gold, { lw: 5 })

  g.rect(138, 310, 236, 22, 10, C.woodLight)
}
