// What several of the fairy-tale things share: a few colours, faint lines, and the cork of a bottle.
import { C, INK, type Pen, type Shape } from '../../kit'

export const BOTTLE_GLASS = '#e6f6ff'
export const CANDLELIGHT = '#ffe36e'
export const DARK_BROWN = '#5a3520'
export const DEEP_SHADE = '#3c2a4a'

/** What is cream in the light: paper, or spun thread. */
export const CREAM_SHADE = '#ecd9b4'

/** Faint ink lines: folds, seams and grain. */
export function creases(g: Pen, lines: Shape, alpha = 0.3, lw = 3.5) {
  g.path(lines, null, { lw, ink: INK, alpha })
}

export function cork(g: Pen, x: number, y: number, w: number, h: number) {
  g.rect(x, y, w, h, 10, C.woodLight)
  g.line([[x + 15, y + 16], [x + w - 15, y + 16]], INK, 3, { alpha: 0.28 })
}
