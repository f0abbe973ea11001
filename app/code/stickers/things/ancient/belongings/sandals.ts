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

const inset = (by: number, down = 0) => SOLE.map(([x, y]): Point => [by * x, by * y + down])

/** Those across the foot, each from edge to edge over a bend, and how wide it is. */
const STRAPS: [from: Point, over: Point, to: Point, width: number][] = [
  [[-72, -64], [0, -116], [72, -70], 24],
  [[-66, 4], [0, -50], [58, -2], 24],
  [[-56, 70], [0, 18], [54, 66], 24],
]

function sandal(g: Pen, { strap, sole, stud }: Pair) {
  g.blob(SOLE.map(([x, y]): Point => [x, y + 9]), darker(sole, 0.3))
  rounded(g, SOLE, sole, () => {
    g.blob(inset(0.84), lighter(sole, 0.16), FLAT)
    // Worn by a heel and the ball of a foot.
    g.ellipse(0, 118, 30, 36, sole, wash(0.8))
    g.ellipse(2, -80, 44, 46, sole, wash(0.8))
    for (const [from, [x, y], to, width] of STRAPS)
      g.line([from, [x, (y + from[1]) / 2 + 16], to], darker(sole, 0.34), width, { smooth: true, alpha: 0.45 })
  })

  // Up from between the toes, over the instep and round the heel.
  g.limb([[26, -140], [10, -60], [0, 40]], 18, darker(strap, 0.1), { lw: 5.5 })
  for (const [from, over, to, width] of STRAPS) {
    g.limb([from, over, to], width, strap, { lw: 5.5 })
    g.line([[0.6 * from[0], from[1] - 18], [0, (from[1] + over[1]) / 2 - 5]], lighter(strap, 0.3), 4, { alpha: 0.7 })
  }
  g.path('M-60 104 Q-66 190 0 194 Q66 190 60 104 Q42 112 40 124 Q40 164 0 164 Q-40 164 -40 124 Q-42 112 -60 104 Z',
    strap, { lw: 5.5 })
  for (const [x, y] of [[2, -91], [0, -24], [0, 43]]) g.circle(x, y, 9, stud, { lw: 4 })
}

export function romanSandals(g: Pen) {
  const pair = { strap: LEATHER, sole: '#e0b07a', stud: C.gold }
  g.mirror(CX, () => g.at(146, 216, () => sandal(g, pair), { rot: -0.1 }))
}

export function wingedSandals(g: Pen) {
  const pair = { strap: C.gold, sole: '#d9964e', stud: C.white }
  g.mirror(CX, () => {
    g.at(178, 234, () => {
      g.at(-48, 100, () => wing(g), { s: 1.1 })
      sandal(g, pair)
    }, { s: 0.84, rot: -0.06 })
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
