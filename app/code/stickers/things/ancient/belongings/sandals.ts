// Sandals from the side, toes to the right: a soldier's pair, laced up the ankle, and the winged pair of the gods'
// messenger.
import { C, darker, FLAT, lighter, type Pen, type Point, shaped, tube } from '../../kit'
import { LEATHER } from './props'

interface Leather {
  strap: string
  /** The far side of the straps, seen between the near ones. */
  inside: string
  sole: string
  stud: string
}

/** All the sole's lower edge lies on y 0, and the heel at the left. */
const SOLE = `M-132 -20 Q-136 0 -112 0 H128 Q170 0 168 -16 Q166 -30 132 -28 Q80 -22 30 -36
  Q-40 -52 -96 -38 Q-130 -34 -132 -20 Z`

function sole(g: Pen, { sole, stud }: Leather) {
  const top = 'M-150 -26 Q-60 -44 20 -26 Q90 -12 180 -18 V-60 H-150 Z'
  shaped(g, SOLE, sole, () => g.path(top, lighter(sole, 0.2), FLAT))
  for (const x of [-96, -48, 0, 48, 96]) g.circle(x, -2, 6, stud, { lw: 4 })
}

/** Where its straps go round the ankle, from the heel's up. */
const ROUND_THE_ANKLE = [[-62, -108, 58], [-64, -168, 50], [-62, -230, 52]]

/** A sandal that stands empty, with straps round the ankle to the height of `rings`. */
function sandal(g: Pen, made: Leather, rings: number) {
  const { strap, inside, stud } = made
  const ankle = ROUND_THE_ANKLE.slice(0, rings)
  const fronts = ankle.map(([x, y, r]): Point => [x + r, y]).reverse()
  const [top] = fronts
  for (const [x, y, r] of ankle) tube(g, `M${x - r} ${y} A${r} 16 0 0 1 ${x + r} ${y}`, 16, inside, 5)
  g.limb([[98, -88], [134, -80], [132, -26]], 22, inside, { lw: 5 })
  sole(g, made)

  g.limb([[-112, -32], [-124, -80], [ankle[rings - 1][0] - ankle[rings - 1][2], top[1]]], 20, strap, { lw: 5 })
  g.limb([...fronts, [34, -86], [96, -86]], 20, strap, { lw: 5 })
  g.limb([[58, -22], [62, -84], [104, -88]], 26, strap, { lw: 5 })
  for (const [x, y, r] of ankle) {
    tube(g, `M${x - r} ${y} A${r} 18 0 0 0 ${x + r} ${y}`, 20, strap, 5)
    g.circle(x + r, y, 10, stud, { lw: 4 })
  }
}

export function romanSandals(g: Pen) {
  const made = { strap: LEATHER, inside: darker(LEATHER, 0.2), sole: '#8a5228', stud: C.gold }
  for (const [x, y] of [[304, 258], [152, 412]]) g.at(x, y, () => sandal(g, made, 3), { s: 0.92 })
}

export function wingedSandals(g: Pen) {
  const made = { strap: C.gold, inside: C.goldDark, sole: '#e39a3b', stud: C.white }
  for (const [x, y] of [[304, 206], [258, 404]]) {
    g.at(x, y, () => {
      sandal(g, made, 1)
      g.at(-104, -74, () => wing(g), { s: 1.06 })
    }, { s: 0.94, rot: -0.08 })
  }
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
