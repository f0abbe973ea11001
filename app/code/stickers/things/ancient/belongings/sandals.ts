// Sandals from above, toes up, since only so can every strap be seen: a soldier's pair, and the winged pair of
// the gods' messenger.
import { C, CX, darker, FLAT, lighter, type Pen, type Point, rounded, wash } from '../../kit'
import { LEATHER } from './props'

interface Pair {
  strap: string
  sole: string
  stud: string
}

/** The left foot's, round (0, 0), its big toe to the right. */
const SOLE: Point[] = [
  [0, 184], [44, 164], [58, 116], [50, 50], [56, -24], [72, -92], [66, -146], [34, -176],
  [-8, -172], [-46, -140], [-70, -84], [-66, -14], [-52, 56], [-58, 118], [-44, 164],
]

/** Where the heel, the ball and the toes of a foot have worn it. */
const FOOTPRINT = [
  [0, 122, 27, 32], [4, -70, 42, 44],
  [34, -136, 13, 17], [9, -144, 9, 13], [-12, -138, 9, 12], [-31, -124, 8, 11], [-47, -106, 7, 10],
]

/** Over the foot and round the ankle, each from edge to edge over a bend, and how wide it is. */
const STRAPS: [from: Point, over: Point, to: Point, width: number][] = [
  [[-74, -34], [0, -74], [66, -40], 36],
  [[-54, 64], [0, 14], [52, 60], 24],
]

function sandal(g: Pen, { strap, sole, stud }: Pair) {
  g.blob(SOLE.map(([x, y]): Point => [x, y + 9]), darker(sole, 0.3))
  rounded(g, SOLE, sole, () => {
    g.blob(SOLE.map(([x, y]): Point => [0.84 * x, 0.84 * y]), lighter(sole, 0.16), FLAT)
    for (const [x, y, rx, ry] of FOOTPRINT) g.ellipse(x, y, rx, ry, darker(sole, 0.1), wash(0.75))
    for (const [from, [x, y], to, width] of STRAPS)
      g.line([from, [x, (y + from[1]) / 2 + 18], to], darker(sole, 0.34), width, { smooth: true, alpha: 0.4 })
  })

  // round the heel
  g.path('M-60 62 Q-72 190 0 196 Q72 190 58 58 Q44 58 40 74 Q46 162 0 164 Q-46 162 -42 78 Q-46 62 -60 62 Z',
    darker(strap, 0.08), { lw: 5.5 })
  for (const [from, over, to, width] of STRAPS) {
    g.limb([from, over, to], width, strap, { lw: 5.5 })
    g.line([[0.62 * from[0], from[1] - 0.3 * width - 10], [0, (from[1] + over[1]) / 2 - 0.2 * width]], lighter(strap, 0.3), 4, { alpha: 0.7 })
  }
  for (const [x, y] of [[0, -50], [0, 38]]) g.circle(x, y, 11, stud, { lw: 4.5 })
}

export function romanSandals(g: Pen) {
  const pair = { strap: LEATHER, sole: '#e0b07a', stud: C.gold }
  g.mirror(CX, () => g.at(146, 216, () => sandal(g, pair), { rot: -0.1 }))
}

export function wingedSandals(g: Pen) {
  const pair = { strap: C.gold, sole: '#d9964e', stud: C.white }
  g.mirror(CX, () => {
    g.at(162, 234, () => {
      g.at(-48, 100, () => wing(g), { s: 1.1 })
      sandal(g, pair)
    }, { s: 0.8, rot: -0.06 })
  })
}

/** A white wing that beats up and back from (0, 0). */
function wing(g: Pen) {
  const feathers = `M14 14 Q10 -44 -30 -66 Q-74 -88 -112 -124 Q-128 -86 -102 -60 Q-122 -62 -134 -72 Q-138 -32 -96 -18
    Q-112 -14 -126 -18 Q-116 14 -76 16 Q-84 22 -94 22 Q-60 48 14 14 Z`
  g.path(feathers, C.white, { lw: 6 })
  for (const quill of ['M-102 -60 Q-74 -44 -36 -34', 'M-96 -18 Q-70 -10 -32 -10', 'M-76 16 Q-52 14 -26 8']) {
    g.path(quill, null, { lw: 5, ink: darker(C.snowShade, 0.12) })
  }
}
