// Roses, for a hand and for a crown.
import { darker, type Pen } from '../../../kit'
import type { PartChoice } from '../../rig'
import { grooves, streak } from '../kit/grips'
import { C, type Lump, puff, RED, rad } from '../kit'

/** A bloom from above: a ring of open petals round a furled heart. */
export function roseAt(g: Pen, x: number, y: number, r: number, color: string, lw = 4) {
  const petals = [0, 1, 2, 3, 4].map((i): Lump => {
    const angle = rad(72 * i - 90)
    return [x + 0.42 * r * Math.cos(angle), y + 0.42 * r * Math.sin(angle), 0.66 * r]
  })
  puff(g, petals, color, { lw })
  const furls = 'M-6.6 -1 C-6 8 6 8 6.6 -1 M0 -0.6 C3 -2.4 0 -5.6 -2.4 -3.4 C-5 -0.6 -2 3 1 2.2 C5 1 5 -5 2 -6.2'
  g.path(furls, null, { x, y, s: r / 10, lw: Math.max(2, 0.13 * r), ink: darker(color, 0.3) })
}

/** It grows from (x, y) to the right, 24 long. */
export function roseLeaf(g: Pen, x: number, y: number, rot: number) {
  g.at(x, y, () => {
    g.path('M0 0 C5 -9 17 -8 24 0 C17 8 5 9 0 0Z', C.green, { lw: 3.5 })
    grooves(g, 'M3 0 H16', 1.8)
  }, { rot })
}

export function rose(g: Pen, { color }: PartChoice) {
  roseLeaf(g, 1, -16, -0.5)
  roseLeaf(g, -1, -22, 0.45 - Math.PI)
  g.limb([[0, 16], [3, -12], [0, -38]], 4.5, C.green, { lw: 3 })
  roseAt(g, 0, -52, 17, color || RED)
  streak(g, 'M-12 -58 Q-11 -62 -7 -62', C.white, 2, 0.5)
}
