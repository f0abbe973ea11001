// Fruit, snacks, dinners and drinks.
import { darker, INK, type Pen } from '../../../../kit'
import { chosen, type PartChoice } from '../../../rig'
import { BROWN, C, CREAM, drawEmblem, GOLD, patterned, RED, SIDES, WHITE } from '../../kit'
import { BAKED, BOLD, FLAT, grooves, shadow, streak, WATER, WICKER } from '../../kit/grips'

export function apple(g: Pen, item: PartChoice) {
  drawEmblem(g, 'apple', 0, -3, 17, item.color || RED, 4)
  streak(g, 'M0 -11 Q0 -17 -3 -21', INK, 3)
  g.shine(-8, -6, 2.2, 4, 0.4, 0.6)
}

export function banana(g: Pen, item: PartChoice) {
  const peel = 'M1 17 C-17 0 -12 -32 13 -42 L17 -47 L21 -43 L17 -38 C7 -24 4 -6 7 14 Z'
  patterned(g, peel, item.color || GOLD, () => {
    grooves(g, 'M2 12 C-6 -6 -2 -28 14 -39', 1.6, 0.25)
    g.circle(18, -44, 5.5, BROWN, FLAT)
  }, { lw: 4 })
}

export function watermelon(g: Pen) {
  patterned(g, 'M-27 0 A27 27 0 0 0 27 0 Z', C.green, () => {
    g.circle(0, 0, 21, CREAM, FLAT)
    g.circle(0, 0, 19, RED, FLAT)
  }, { lw: 4.5 })
  for (const x of [-11, 0, 11]) g.ellipse(x, x ? 7 : 9, 1.8, 3, INK, { lw: 0, rot: -x / 20 })
}

export function burger(g: Pen) {
  g.rect(-21, 2, 42, 13, 6, BAKED, { lw: 4 })
  g.rect(-23, -5, 46, 10, 5, '#7a4a2b', { lw: 3.5 })
  const lettuce = 'M-24 -11 H24 Q28 -3 19 -4 Q14 1 9 -4 Q4 0 -1 -4 Q-6 1 -11 -4 Q-16 0 -19 -4 Q-28 -3 -24 -11 Z'
  g.path(lettuce, C.green, { lw: 2.5 })
  g.path('M-22 -10 C-22 -35 22 -35 22 -10 Z', BAKED, { lw: 4 })
  for (const [x, y] of [[-11, -17], [-3, -22], [3, -16], [10, -20]])
    g.ellipse(x, y, 2.1, 1.2, CREAM, { lw: 0, rot: x / 16 })
}

export function pizza(g: Pen) {
  patterned(g, 'M-19 -44 H19 L0 10 Z', GOLD, () => {
    streak(g, 'M-19 -40 Q0 -46 19 -40', RED, 3)
    for (const [x, y] of [[-6, -32], [6, -25], [-2, -14]]) g.circle(x, y, 4.2, RED, FLAT)
    g.ellipse(6, -35, 2.8, 1.5, C.green, { lw: 0, rot: -0.6 })
  }, { lw: 4 })
  g.limb([[-18, -46], [0, -52], [18, -46]], 8, BAKED, { lw: 3.5 })
}

export function baguette(g: Pen) {
  patterned(g, 'M0 22 C-13 22 -12 -72 0 -72 C12 -72 13 22 0 22 Z', BAKED, () => {
    shadow(g, 'M4 -74 Q8 -26 4 24 H14 V-74 Z')
    for (const y of [-50, -34, -18]) {
      streak(g, `M-4.5 ${y + 3} L4 ${y - 5}`, CREAM, 2)
      streak(g, `M-4.5 ${y + 5} L4.5 ${y - 3}`, darker(WICKER, 0.2), 3.5)
    }
  }, { lw: 4.5 })
}

export function popcorn(g: Pen, item: PartChoice) {
  for (const [x, y] of [[-7, -27], [7, -27], [-13, -17], [13, -17], [0, -18]]) g.circle(x, y, 8, CREAM, { lw: 3 })
  streak(g, 'M-10 -29 q3 -3 5 0 M5 -29 q3 -3 5 0 M-16 -18 q2 -4 5 -1 M-2 -20 q3 -3 5 0 M11 -19 q3 -4 6 0', darker(GOLD, 0.1), 2)
  patterned(g, 'M-18 -14 H18 L13 18 H-13 Z', WHITE, () => {
    g.path('M-16 -14 h7 l2 32 h-5 Z M-3.5 -14 h7 l-1 32 h-5 Z M9 -14 h7 l-4 32 h-5 Z', item.color || RED, FLAT)
  }, { lw: 4.5 })
}

export function drink(g: Pen, item: PartChoice) {
  const { color, straw } = chosen(item, { color: C.orange, straw: RED })
  g.limb([[3, -18], [7, -37], [7, -39], [15, -42]], 3.5, straw, { lw: 2 })
  patterned(g, 'M-14 -18 H14 L10 18 H-10 Z', color, () => {
    for (const [x, y, rot] of [[-4, -7, 0.3], [4.5, -2, -0.3]])
      g.at(x, y, () => g.rect(-3.5, -3.5, 7, 7, 1.5, WHITE, { lw: 0, alpha: 0.6 }), { rot }) // ice
  }, { lw: 4.5 })
  g.rect(-16, -23, 32, 8, 4, WHITE, { lw: 4 })
}

/** Held further `back`, by its tail, it is clear of the sleeve. */
export function fish(g: Pen, item: PartChoice) {
  const { color, back } = chosen(item, { color: WATER, back: 0 })
  g.at(back, 0, () => {
    g.path('M-7 -8 Q-4 -24 11 -11 Z', darker(color, 0.16), { lw: 3.5 }) // fin
    drawEmblem(g, 'fish', 0, 0, 27, color, 4)
    grooves(g, 'M9 -7 Q4 0 9 7 M-1 -4 q-3 2 0 4 q-3 2 0 4', 1.6)
  })
}

/** A bone along the thing's axis, with two knobs at each of its `ends`. */
function knobbedBone(g: Pen, color: string, bottom: number, top: number, ends: number[]) {
  for (const [paint, edge] of [[INK, 1.75], [color, -1.75]] as const) {
    g.line([[0, bottom], [0, top]], paint, 11.5 + 2 * edge)
    for (const y of ends) for (const s of SIDES) g.circle(5 * s, y, 6.5 + edge, paint, FLAT)
  }
}

export function bone(g: Pen, item: PartChoice) {
  knobbedBone(g, item.color || CREAM, 14, -48, [14, -48])
}

export function meat(g: Pen, item: PartChoice) {
  knobbedBone(g, CREAM, 14, -20, [15])
  const joint = 'M-7 -14 C-10 -24 -21 -30 -20 -45 C-19 -68 19 -68 20 -45 C21 -30 10 -24 7 -14'
  patterned(g, `${joint} L3 -17 L0 -13 L-3 -17 Z`, item.color || '#c9722e', () => {
    shadow(g, 'M8 -64 Q20 -40 -2 -12 H24 V-64 Z')
    grooves(g, 'M1 -42 l6 -4 M-1 -34 l7 -4', 2)
  }, BOLD)
  g.shine(-9, -50, 6, 3, -0.9, 0.45)
}
