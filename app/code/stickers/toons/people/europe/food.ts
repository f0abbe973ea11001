// Good things to eat: a pretzel, a round cheese and a pizza on its paddle.
import { darker, INK, lighter, type Pen } from '../../../kit'
import { BAKED, BOLD, FLAT, shaft, streak, WOOD } from '../kit/grips'
import { GOLD, type HeldThing, RED, upright, WHITE } from '../kit'
import { LEAF } from './millinery'

function pretzel(g: Pen, color = '#b5713a') {
  // One rope, drawn as two halves so that one end crosses over the other.
  const half = 'M0 22 C40 22 40 -24 16 -24 C2 -24 6 -2 -19 19'
  for (const flip of [false, true]) g.path(half, null, { flip, lw: 16, ink: INK })
  g.path(half, null, { flip: true, lw: 9, ink: color })
  streak(g, 'M3 -9 Q0 -2 -5 4', INK, 15)
  streak(g, half, color, 9)
  g.mirror(0, () => streak(g, 'M11 -23 Q18 -28 25 -21', lighter(color, 0.16), 2.5))

  for (const [x, y] of [[-29, -8], [-27, 9], [-15, -24], [10, 10], [11, 21], [27, 10], [30, -7], [3, -9]])
    g.rect(x - 1.7, y - 1.7, 3.4, 3.4, 1, WHITE, FLAT)
}

/** Seen a little from above, round the middle of its top. A slice is cut out of the front, to show the holes. */
function cheeseWheel(g: Pen, color = '#ffc93f') {
  const inside = '#fff0b0'
  const hole = darker(color, 0.12)
  g.path('M-31 0 A31 12 0 0 1 31 0 V22 A31 12 0 0 1 18 32 L0 24 L-18 32 A31 12 0 0 1 -31 22Z', darker(color, 0.1), BOLD)
  g.mirror(0, side => {
    g.poly([[0, 0], [18, 10], [18, 32], [0, 24]], darker(inside, side < 0 ? 0.04 : 0), { lw: 3 })
    for (const [x, y, r] of [[6, 11, 2.6], [12.5, 17, 2.2], [8, 21, 3.2]]) g.circle(x, y + side, r, hole, FLAT)
  })
  g.path('M0 0 L-18 10 A31 12 0 1 1 18 10Z', color, { lw: 3.5 })
  g.shine(-14, -3, 8, 2.5, -0.2, 0.55)
}

function pizza(g: Pen) {
  shaft(g, 10, 16, -32, WOOD)
  g.rect(-33, -90, 66, 64, [22, 22, 28, 28], lighter(WOOD, 0.1), BOLD)
  g.at(0, -58, () => {
    g.circle(0, 0, 26, BAKED, { lw: 3 })
    g.circle(0, 0, 20, GOLD, { lw: 2.5, ink: RED })
    for (const [x, y] of [[-10, -8], [4, -12], [12, 1], [3, 11], [-10, 6]]) g.circle(x, y, 4.6, RED, FLAT)
    for (const [x, y, rot] of [[0, -1, 0.6], [12, -9, -0.8], [-5, 14, 0.2]])
      g.ellipse(x, y, 4.2, 2.3, LEAF, { rot, lw: 0 })
  })
}

export const food: HeldThing = (g, x, y, side, _spec, _m, { kind, color }) => {
  if (kind === 'pizza') upright(g, x, y, side, 0.3, () => pizza(g))
  else if (kind === 'cheese') g.at(x + 12 * side, y - 39, () => cheeseWheel(g, color), { s: 1.1 })
  else upright(g, x + 14 * side, y - 25, side, 0.3, () => pretzel(g, color))
}
