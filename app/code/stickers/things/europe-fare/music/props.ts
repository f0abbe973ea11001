// What the instruments share: parts that widen, fittings on slanting pipes, and tassels.
import { darker, mirrored, type Pen, type Point } from '../../kit'
import { seam } from '../props'

/** The rings and shaded sides of pale wood. */
export const HONEY = '#c8792e'

/** The corners of a part about x 0 that has one width at its top and another at its bottom. */
export function taper(topWidth: number, top: number, bottomWidth: number, bottom: number): Point[] {
  return mirrored([[topWidth / 2, top], [bottomWidth / 2, bottom]])
}

/** Draws at (x, y) with "up" pointing along (ux, uy), which sets a ring or a cap square to its pipe. */
export function along(g: Pen, x: number, y: number, ux: number, uy: number, draw: () => void) {
  g.at(x, y, draw, { rot: Math.atan2(ux, -uy) })
}

/** A tassel that hangs from (x, y). */
export function tassel(g: Pen, x: number, y: number, color: string, s = 1) {
  g.at(x, y, () => {
    g.poly(taper(16 * s, 6 * s, 30 * s, 42 * s), color, { lw: 4 })
    for (const out of [-6, 0, 6]) seam(g, [[0.6 * out * s, 12 * s], [out * s, 38 * s]], 0.35, 2.5)
    g.circle(0, 4 * s, 9 * s, darker(color, 0.1), { lw: 4 })
  })
}
