// The colours and small parts that several of the buildings and vehicles share.
import { C, type Pen } from '../kit'

/** Tyres, saddles, grips and other dark fittings. */
export const DARK = C.night
export const BLACK = '#2a2140'
export const ROOF_RED = '#e2574c'
export const CREAM_SHADE = '#f0dcb8'
export const LAMPLIGHT = '#ffe36e'

/** The options of seams and of the lines between boards. */
export const FAINT = { lw: 3.5, alpha: 0.3 }

/** The options of a streak of light. */
export const gleam = (lw: number, alpha = 0.4) => ({ lw, ink: C.white, alpha })

export function doorKnob(g: Pen, x: number, y: number, r = 5.5) {
  g.circle(x, y, r, C.gold, { lw: 3.5 })
}
