// Two golden wonders of the myths: Zeus's thunderbolt and the fleece that Jason sailed for.
import {
  C, cut, CX, glow, INK, leaf, type Lump, type Pen, type Point, polar, puff, twinkles, wash,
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

export function goldenFleece(g: Pen) {
  g.limb([[34, 132], [150, 112], [330, 118], [446, 96]], 26, C.trunk)
  leaf(g, 410, 96, 54, -1)
  leaf(g, 420, 108, 24, 0.9)
  leaf(g, 74, 118, 50, -2.3)

  for (const [x, y, rot] of [[76, 246, 0.5], [128, 378, 0.5]]) {
    g.mirror(CX, () => g.at(x, y, () => g.path('M-12 -16 H12 L16 14 Q0 22 -16 14 Z', C.woodDark, { lw: 5.5 }), { rot }))
  }
  wool(g)
  ramsHorns(g)
  twinkles(g, [[46, 192, 20], [436, 192, 16], [440, 306, 13], [40, 316, 11]])
}

/** The horns rest on the bough, with the curls that grew between them. */
function ramsHorns(g: Pen) {
  const along = (reach: number, i: number) => polar(302, 106, reach - 3.4 * i, 0.62 * i - 2.9)
  const horn = Array.from({ length: 12 }, (_, i) => along(46, i))
  g.mirror(CX, () => {
    g.limb(horn, 19, '#ffab2e', { lw: 5.5 })
    for (const i of [2, 3, 4, 5, 6]) g.line([along(54, i), along(38, i)], INK, 3, { alpha: 0.35 })
  })
  puff(g, [[206, 110, 18], [228, 118, 17], [252, 118, 17], [274, 110, 18], [240, 98, 26]], C.goldLight, { lw: 5.5 })
}

/** Thick and curly, it hangs over the bough by its shoulders, its legs and its tail loose. */
function wool(g: Pen) {
  const locks: Lump[] = [
    [0, 150, 54], [48, 146, 40], [86, 148, 34], [116, 166, 30], [136, 194, 27], [152, 220, 22], [70, 190, 44],
    [0, 220, 80], [50, 246, 48], [0, 290, 66], [56, 300, 40], [82, 330, 30], [100, 354, 23], [34, 336, 34], [0, 362, 26],
    [0, 386, 18], [0, 403, 14], // tail
  ]
  const lumps = locks.flatMap(([x, y, r]): Lump[] => (x ? [[CX + x, y, r], [CX - x, y, r]] : [[CX, y, r]]))
  const curls = [[-106, 178], [106, 178], [-40, 194], [40, 194], [-62, 254], [62, 254], [-34, 318], [34, 318]]
  const ringlet: Point[] = [[-13, -2], [-5, 9], [7, 7], [11, -4], [2, -7]]
  const inside = () => {
    g.path('M100 320 Q250 340 350 190 L420 240 V430 H100 Z', C.goldDark, wash(0.45))
    g.path('M90 110 H390 V142 Q240 168 90 142 Z', C.goldLight, wash(0.8)) // where it bends over the bough
    for (const [x, y] of curls) g.at(CX + x, y, () => g.line(ringlet, C.goldDark, 4, { smooth: true }), { s: 1.5 })
  }
  puff(g, lumps, C.gold, { lw: 5.5, inside })
}
