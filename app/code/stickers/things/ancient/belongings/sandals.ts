// Sandals from the side, one a step ahead of the other: a soldier's pair, and the winged pair of the gods' messenger.
import { C, darker, type Pen, type Point, shaped, wash } from '../../kit'
import { LEATHER } from './props'

interface Pair {
  strap: string
  lining: string
  stud: string
}

/** One that points to the right, round (0, 0). It keeps the shape of the foot that isn't in it. */
function sandal(g: Pen, { strap, lining, stud }: Pair) {
  const band = (points: Point[], width = 15) => g.limb(points, width, strap, { lw: 5 })

  // The far side, seen between the straps. The toes are free.
  shaped(g, 'M-98 78 L-92 -62 H-24 Q-22 -22 26 4 Q66 26 78 78 Z', lining, () => {
    g.rect(-100, -70, 30, 160, 0, darker(lining, 0.12), wash(0.8))
  }, { lw: 5 })
  const sole = 'M-114 96 Q-118 74 -94 74 H76 Q116 70 126 84 Q132 104 106 108 H-94 Q-112 108 -114 96 Z'
  shaped(g, sole, C.woodDark, () => g.path('M-120 80 H130', null, { lw: 12, ink: C.woodPale }))

  g.path('M-101 76 Q-104 26 -92 2 Q-60 2 -52 30 Q-46 56 -50 76 Z', strap, { lw: 5 }) // heel
  band([[-38, 74], [-20, 30], [4, -6]])
  band([[10, 74], [22, 44], [40, 18]])
  band([[56, 74], [62, 58], [70, 44]], 13)
  band([[82, 74], [96, 54], [112, 74]], 13) // round the toes
  band([[-26, -50], [-22, -16], [20, 6], [62, 30], [84, 60]], 13)
  for (const y of [-52, -14]) band([[-96, y + 4], [-58, y + 10], [-22, y]])
  for (const [x, y] of [
    [-24, -52], [-14, -14], [38, 16], [70, 42], [-76, 44],
  ]) g.circle(x, y, 6, stud, { lw: 3.5 })
}

export function romanSandals(g: Pen) {
  const pair = { strap: LEATHER, lining: '#6b4128', stud: C.gold }
  for (const [x, y] of [[190, 164], [292, 282]]) g.at(x, y, () => sandal(g, pair), { s: 1.14 })
}

export function wingedSandals(g: Pen) {
  const pair = { strap: C.gold, lining: '#a8641e', stud: C.white }
  for (const [x, y] of [[220, 180], [337, 274]]) {
    g.at(x, y, () => {
      sandal(g, pair)
      g.at(-78, 18, () => wing(g))
    })
  }
}

/** A white wing that beats up and back from (0, 0). */
function wing(g: Pen) {
  const feathers = `M14 14 Q10 -44 -30 -66 Q-74 -88 -112 -124 Q-128 -86 -102 -60 Q-122 -62 -134 -72 Q-138 -32 -96 -18
    Q-112 -14 -126 -18 Q-116 14 -76 16 Q-84 22 -94 22 Q-60 48 14 14 Z`
  shaped(g, feathers, C.white, () => {
    for (const quill of ['M-102 -60 Q-74 -44 -36 -34', 'M-96 -18 Q-70 -10 -32 -10', 'M-76 16 Q-52 14 -26 8']) {
      g.path(quill, null, { lw: 5, ink: darker(C.snowShade, 0.12) })
    }
  }, { lw: 5.5 })
}
