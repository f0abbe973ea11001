// What the sights and the vehicles of old Europe share: colours, painted lines and Viking carving.
import { BARE, C, INK, oval, type Pen, type Point } from '../kit'

/** The red of sails, curtains and front doors. */
export const RED = '#e2423a'

/** The red of everything in a London street. */
export const LONDON_RED = '#e3362f'

export const BROWN = '#8a5630'
export const SLATE = '#5d6f96'

/** `count` places in a row, `step` apart. */
export const row = (first: number, step: number, count: number) =>
  Array.from({ length: count }, (_, i) => first + i * step)

/** A joint between boards, a crack or a fold: a line that the colour shows through. */
export function seam(g: Pen, points: readonly Point[], alpha = 0.3, width = 3) {
  g.line(points, INK, width, { smooth: true, alpha })
}

/** A streak of light. */
export function gleam(g: Pen, points: readonly Point[], width: number, alpha = 0.3) {
  g.line(points, C.white, width, { smooth: true, alpha })
}

/** A carved head round (0, 0) that gapes to the right. */
export function beastHead(g: Pen, wood: string, tongue: string, lw: number) {
  g.blob([
    [-16, 18], [-20, -8], [-2, -22], [20, -18], [38, -6], [26, 0], [10, -2], [30, 10], [20, 20], [0, 26],
  ], wood, { tension: 0.5, lw })
  g.limb([[16, 2], [26, 6], [36, 3]], 3.5, tongue, { lw: 2 })
  g.circle(2, -8, 6, C.gold, { lw: 3.5 })
  g.circle(3, -8, 2.4, INK, BARE)
}

/** A round Viking shield with a slanting stripe as bright as `stripe`. */
export function roundShield(g: Pen, x: number, y: number, r: number, color: string, stripe: number) {
  oval(g, x, y, r, r, color, () => gleam(g, [[x - r, y - r], [x + r, y + r]], r / 4, stripe))
  g.circle(x, y, r / 3, C.metal, { lw: 4 })
}
