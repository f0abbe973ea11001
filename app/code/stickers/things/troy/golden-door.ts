// The door of the gods' hall, seen a little from the side. It is shut in front of somebody.
import { C, CX, type Pen, type Point } from '../kit'

/** Its left side is further away, so its foot stands higher there. */
const [LEFT, RIGHT, TOP] = [168, 312, 14]
const foot = (x: number) => 340 + (80 * (x - LEFT)) / (RIGHT - LEFT)
/** A part of the door, from `k0` to `k1` of its height. */
const board = (left: number, right: number, k0: number, k1: number): Point[] => {
  const at = (x: number, k: number): Point => [x, TOP + k * (foot(x) - TOP)]
  return [at(left, k0), at(right, k0), at(right, k1), at(left, k1)]
}

export function goldenDoor(g: Pen) {
  g.poly(board(LEFT, RIGHT, 0, 1), C.gold)
  for (const [k0, k1] of [[0.07, 0.46], [0.54, 0.93]]) {
    g.poly(board(LEFT + 20, RIGHT - 22, k0, k1), C.woodDark, { lw: 6 })
    g.poly(board(CX - 2, CX + 2, k0, k1), C.goldDark, { lw: 3 })
  }
  g.circle(LEFT + 30, 196, 17, undefined, { lw: 16 })
  g.circle(LEFT + 30, 196, 17, undefined, { lw: 7, ink: C.goldLight })
}
