// Two golden wonders of the myths: Zeus's thunderbolt and the fleece that Jason sailed for.
import {
  C, cut, CX, glow, leaf, lerp, type Lump, type Pen, type Point, polar, puff, twinkles, wash,
} from '../../kit'

const HOOF = '#8a5a2b'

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
  g.limb([[34, 186], [150, 166], [330, 170], [446, 150]], 26, C.trunk)
  leaf(g, 410, 152, 54, -1)
  leaf(g, 74, 174, 50, -2.3)

  g.mirror(CX, () => {
    woollyLeg(g, [352, 190], [380, 300])
    woollyLeg(g, [296, 286], [312, 356])
  })
  wool(g)

  ramsHead(g)
  twinkles(g, [[52, 260, 20], [400, 84, 16], [410, 380, 13], [92, 90, 11]])
}

/** Fast asleep. Without a face, the fleece would pass for a beetle. */
function ramsHead(g: Pen) {
  const horn = Array.from({ length: 12 }, (_, i) => polar(310, 116, 48 - 3.4 * i, 0.62 * i - 2.9))
  g.mirror(CX, () => g.limb(horn, 17, '#ffab2e', { lw: 5.5 }))

  g.path('M198 108 H282 Q286 150 268 184 Q240 212 212 184 Q194 150 198 108 Z', C.goldLight, { lw: 6 })
  g.mirror(CX, () => g.path('M251 143 Q260 153 270 143 M240 174 V182 Q247 189 254 182', null, { lw: 4.5 }))
  g.poly([[231, 167], [249, 167], [240, 176]], HOOF, { lw: 4 })
  const forelock: Lump[] = [[208, 104, 19], [228, 110, 17], [252, 110, 17], [272, 104, 19], [240, 90, 27]]
  puff(g, forelock, C.gold, { lw: 6 })
}

/** A leg of the right side, with its hoof tipped by `tilt`. */
function woollyLeg(g: Pen, [x1, y1]: Point, [x2, y2]: Point) {
  g.rect(x2 - 14, y2 + 8, 30, 24, 8, HOOF, { lw: 5.5 })
  const lumps = [25, 23, 21, 19, 17].map((r, i): Lump => [lerp(x1, x2, i / 4), lerp(y1, y2, i / 4), r])
  puff(g, lumps, C.gold, { lw: 6 })
}

function wool(g: Pen) {
  const lumps: Lump[] = [
    [240, 216, 84], [180, 210, 60], [300, 210, 60], [196, 266, 44], [284, 266, 44], [240, 276, 40],
  ]
  const locks: Lump[] = [
    [300, 164, 26], [338, 168, 26], [346, 204, 26], [336, 242, 24], [320, 276, 24], [294, 300, 22], [258, 308, 22],
  ]
  const bothSides = locks.flatMap(([x, y, r]): Lump[] => [[x, y, r], [2 * CX - x, y, r]])
  const curls = [[200, 240], [274, 236], [240, 284], [300, 276], [180, 278], [326, 208], [150, 210]]
  const ringlet: Point[] = [[-15, -2], [-6, 10], [8, 8], [13, -4], [2, -8]]
  const inside = () => {
    g.ellipse(240, 344, 150, 50, C.goldDark, wash(0.5))
    g.circle(160, 176, 26, C.goldLight, wash(0.8))
    for (const [x, y] of curls) g.at(x, y, () => g.line(ringlet, C.goldDark, 5, { smooth: true }))
  }
  puff(g, [...lumps, ...bothSides], C.gold, { inside })
}
