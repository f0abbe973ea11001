// What the places and the things of fairy tales share: their light, their dark, and faint lines.
import { INK, type Pen, type Shape } from '../kit'

export const CANDLELIGHT = '#ffe36e'
export const DEEP_SHADE = '#3c2a4a'

/** Faint ink lines: folds, seams and grain. */
export function creases(g: Pen, lines: Shape, alpha = 0.3, lw = 3.5) {
  g.path(lines, null, { lw, ink: INK, alpha })
}
