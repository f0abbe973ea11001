// Straight lines from one edge of the picture to the other, which plain and old papers are ruled with.
import { H, W } from '../../../core/config'
import type { ScenePainter } from '../../painter'
import { type Stroke, strokes } from '../../scenery/buildings'

export const across = (y: number): Stroke => [0, y, W, y]

export const down = (x: number): Stroke => [x, 0, x, H]

export interface Hatching {
  /** Where the first line meets the top edge. */
  from: number
  gap: number
  /** How far to the right a line has moved by the time it reaches the bottom. */
  lean: number
}

/** Slanting lines side by side, as far as the picture's right edge: a weave, a lattice. */
export function hatch(s: ScenePainter, { from, gap, lean }: Hatching, color: string, width: number, alpha: number) {
  for (let x = from; Math.min(x, x + lean) < W; x += gap) strokes(s, [[x, 0, x + lean, H]], color, width, alpha)
}
