// What the vehicles of old Europe share: paints, wheels, windows, rails and the pole for a horse.
import { C, FLAT, type Pen, type Point, type SpokedWheelOptions, spokedWheel, W } from '../../kit'
import { gleam } from '../props'

export const LAMPLIGHT = '#ffe36e'
export const COACH_GREEN = '#2f8a57'
export const COACH_RED = '#d43d36'
export const COACH_YELLOW = '#ffc62e'

/** A wooden wheel whose rim and spokes grow with it. */
export function coachWheel(g: Pen, x: number, y: number, r: number, opts: SpokedWheelOptions = {}) {
  spokedWheel(g, x, y, r, { spokes: 10, band: 0.2 * r, thick: Math.max(4, 0.08 * r), ...opts })
}

/** The pole that an animal pulls, with a ring at its far end. */
export function harness(g: Pen, from: Point, via: Point, end: Point) {
  g.limb([from, via, end], 10, C.woodDark)
  g.circle(...end, 7, C.metal, { lw: 4 })
}

/** Paint from `top` to `bottom` right across the shape that it is drawn inside, edged `lw` wide. */
export function livery(g: Pen, top: number, bottom: number, color: string, lw = 0) {
  g.rect(0, top, W, bottom - top, 0, color, lw ? { lw } : FLAT)
}

/** A window that catches the light down its left side. */
export function glazing(g: Pen, x: number, y: number, w: number, h: number) {
  g.rect(x, y, w, h, 7, C.glass, { lw: 4.5 })
  gleam(g, [[x + 11, y + 12], [x + 11, y + 0.62 * h]], 5, 0.6)
}

/** The sticks of a rail along the height y, on posts that reach down to `foot`. */
export function railing(from: number, to: number, y: number, posts: readonly number[], foot: number): Point[][] {
  return [[[from, y], [to, y]], ...posts.map((x): Point[] => [[x, y], [x, foot]])]
}
