// Two golden wonders of the myths: Zeus's thunderbolt and the fleece that Jason sailed for.
import {
  C, cut, CX, glow, leaf, type Lump, mirrored, type Pen, type Point, polar, puff, twinkles, wash,
} from '../../kit'

export function thunderbolt(g: Pen) {
  glow(g, 250, 220, 170)
  const bolt: Point[] = [[258, 24], [370, 24], [300, 172], [388, 172], [150, 418], [220, 240], [122, 240]]
  const shadySide: Point[] = [[330, 24], [370, 24], [300, 172], [388, 172], [150, 418], [318, 190], [250, 190]]
  cut(g, bolt, C.gold, () => {
    g.poly(shadySide, C.goldDark, wash(0.55))
    g.line([[262, 44], [176, 220]], C.white, 9, { alpha: 0.6 })
  })
  twinkles(g, [[96, 110, 24], [404, 286, 20], [84, 330, 13], [422, 96, 12]])
}

/** The right half of the skin, spread out flat. */
const SKIN: Point[] = [
  [0, -76], [64, -74], [118, -62], [168, -24], [190, 36], [158, 48], [128, 22], [126, 76], [136, 112], [170, 152],
  [142, 184], [98, 154], [50, 146], [18, 166], [0, 196],
]

export function goldenFleece(g: Pen) {
  glow(g, CX, 222, 172, '#ffe36e', 0.4)
  g.limb([[34, 150], [150, 128], [330, 134], [446, 112]], 26, C.trunk)
  leaf(g, 410, 112, 54, -1)
  leaf(g, 74, 136, 50, -2.3)

  g.at(CX, 196, () => {
    g.blob(mirrored(SKIN), '#efc98c', { tension: 0.8 })
    wool(g)
  })
  ramsHead(g)
  twinkles(g, [[40, 262, 20], [440, 236, 16], [404, 390, 13], [80, 376, 11]])
}

/** The head of the skin lies flat, with nobody in it. */
function ramsHead(g: Pen) {
  const horn = Array.from({ length: 12 }, (_, i) => polar(302, 112, 46 - 3.3 * i, 0.62 * i - 2.9))
  g.mirror(CX, () => g.limb(horn, 17, '#ffab2e', { lw: 5.5 }))
  g.path('M204 108 H276 Q274 152 258 190 Q240 206 222 190 Q206 152 204 108 Z', C.goldLight, { lw: 6 })
  g.path('M240 140 V176 M232 186 q-5 -3 -4 -8 M248 186 q5 -3 4 -8', null, { lw: 4, alpha: 0.5 })
  puff(g, [[208, 104, 19], [228, 110, 17], [252, 110, 17], [272, 104, 19], [240, 90, 27]], C.gold, { lw: 6 })
}

/** Thick and curly, up to the skin's edge. */
function wool(g: Pen) {
  const locks: Lump[] = [
    [0, 10, 84], [66, -16, 44], [112, -24, 30], [146, 2, 22], [86, 38, 36], [86, 88, 38], [124, 118, 22], [0, 92, 70],
    [48, 112, 34], [0, 150, 22],
  ]
  const bothSides = locks.flatMap(([x, y, r]): Lump[] => (x ? [[x, y, r], [-x, y, r]] : [[x, y, r]]))
  const curls = [
    [-106, -18], [-62, 14], [62, 14], [106, -18], [-84, 62], [-30, 48], [30, 48], [84, 62], [-96, 104], [-52, 92],
    [0, 92], [52, 92], [96, 104], [-24, 134], [24, 134],
  ]
  const ringlet: Point[] = [[-13, -2], [-5, 9], [7, 7], [11, -4], [2, -7]]
  const inside = () => {
    g.ellipse(40, 170, 170, 60, C.goldDark, wash(0.45))
    g.circle(-66, 0, 30, C.goldLight, wash(0.8))
    for (const [x, y] of curls) g.at(x, y, () => g.line(ringlet, C.goldDark, 5, { smooth: true }))
  }
  puff(g, bothSides, C.gold, { lw: 5.5, inside })
}
