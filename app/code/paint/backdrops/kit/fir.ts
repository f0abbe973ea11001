// A fir's trunk and its three tiers, for the painter's own and for the one under snow.
import type { Point } from '../../../core/util'
import type { EdgeOptions, Shapes } from './shapes'

type Tier = readonly [top: Point, right: Point, left: Point]

/** The triangles of leaves of a fir on (x, y), from the top one down. */
export const firTiers = (x: number, y: number, size: number): Tier[] =>
  [0, 1, 2].map(i => {
    const top = y - (250 - 62 * i) * size
    const half = (50 + 24 * i) * size
    const foot = top + 104 * size
    return [
      [x, top],
      [x + half, foot],
      [x - half, foot],
    ]
  })

export function firTier(
  { shape, edge }: Pick<Shapes, 'shape' | 'edge'>,
  [top, right, left]: Tier,
  leaf: string,
  { line, edge: rim = edge(leaf) }: EdgeOptions,
) {
  const ridge = top[0] + (right[0] - top[0]) * 0.16
  shape([top, right, left], leaf)
  shape([top, right, [ridge, right[1]]], edge(leaf, 0.08)) // the side away from the light
  shape([top, right, left], null, { line, edge: rim })
}

export function firTrunk(
  { rect, edge }: Pick<Shapes, 'rect' | 'edge'>,
  x: number,
  y: number,
  size: number,
  trunk: string,
  line: number,
) {
  const [half, top, h] = [11 * size, y - 46 * size, 48 * size]
  rect(x - half, top, half * 2, h, trunk)
  rect(x, top, half, h, edge(trunk, 0.1))
  // Edged at the sides only: it grows out of the ground.
  for (const side of [x - half, x + half]) rect(side - line / 2, top, line, h, edge(trunk))
}
