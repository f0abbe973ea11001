// The couch that a Roman lies on to dine, with supper on a small table before it.
import { BARE, BRONZE_DARK, C, darker, panel, type Pen, type Point, SCARLET, shaped } from '../../kit'

const PURPLE = '#9a55d8'

export function couch(g: Pen) {
  for (const x of [78, 410]) beadedLeg(g, x)

  // headrest
  g.limb([[78, 262], [58, 200], [78, 132], [122, 118]], 30, C.wood)
  g.circle(124, 120, 19, C.gold)

  // seat and cushion
  panel(g, 92, 190, 344, 72, 30, PURPLE, () => {
    g.rect(92, 236, 344, 26, 0, darker(PURPLE, 0.1), BARE)
    for (const x of [372, 394]) g.line([[x, 190], [x, 262]], C.gold, 10)
  })
  const cushion = `M-60 -26 L-46 -24 Q0 -46 46 -24 L60 -26 L54 -13 Q64 0 54 13 L60 26 L46 24
    Q0 46 -46 24 L-60 26 L-54 13 Q-64 0 -54 -13 Z`
  g.at(160, 180, () => shaped(g, cushion, SCARLET, () => {
    g.ellipse(10, 40, 80, 22, darker(SCARLET, 0.1), BARE)
    g.path('M-60 -2 Q0 14 60 -2', null, { lw: 6, ink: C.gold })
    g.shine(-14, -19, 22, 5, -0.12)
  }), { rot: 0.16 })

  // frame
  g.rect(46, 254, 394, 36, 11, C.wood)
  g.rect(60, 266, 366, 9, 4, C.gold, BARE)

  supperTable(g)
}

function beadedLeg(g: Pen, x: number) {
  g.rect(x - 9, 280, 18, 130, 5, BRONZE_DARK)
  for (const [y, rx] of [[312, 18], [350, 24], [388, 17]]) g.ellipse(x, y, rx, 14, C.gold, { lw: 5.5 })
  g.rect(x - 18, 404, 36, 16, 7, C.goldDark)
}

function supperTable(g: Pen) {
  const leg = (points: Point[]) => g.limb(points, 11, C.woodDark, { lw: 5.5 })
  g.mirror(250, () => leg([[178, 344], [164, 384], [178, 414]]))
  leg([[250, 344], [250, 414]])

  g.circle(236, 292, 17, C.red, { lw: 5 })
  g.circle(268, 286, 18, C.orange, { lw: 5 })
  g.circle(292, 300, 14, '#9be22d', { lw: 5 })
  for (const [x, y] of [[304, 312], [318, 300], [320, 322], [334, 312], [330, 334]]) {
    g.circle(x, y, 10, C.purple, { lw: 4 })
  }
  const bowl = 'M208 300 H312 Q306 334 260 336 Q214 334 208 300 Z'
  shaped(g, bowl, C.metalLight, () => g.rect(270, 300, 44, 36, 0, C.metal, BARE), { lw: 5.5 })

  // cup
  g.rect(176, 320, 14, 14, 3, C.goldDark, { lw: 4.5 })
  g.poly([[168, 296], [198, 296], [192, 322], [174, 322]], C.gold, { lw: 5 })

  g.rect(150, 330, 204, 18, 9, C.woodLight)
}
