// What the plain and the old papers share.
import { H, W } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { times } from '../../scenery/buildings'

/**
 * Places all over the picture, `margin` in from its edges. Bare chance leaves heaps and bald patches, so each is
 * the roomiest of a few tries, and leaves room round the places that are taken.
 */
export function strewn(s: ScenePainter, count: number, margin = 0, taken: readonly Point[] = []): Point[] {
  const places: Point[] = []
  const room = ([x, y]: Point) => [...taken, ...places].reduce((least, [px, py]) => Math.min(least, (px - x) ** 2 + (py - y) ** 2), Infinity)
  while (places.length < count) {
    const tries = times(8, (): Point => [s.range(margin, W - margin), s.range(margin, H - margin)])
    const rooms = tries.map(room)
    places.push(tries[rooms.indexOf(Math.max(...rooms))])
  }
  return places
}

/** The place `reach` away from (x, y) in the angle's direction. */
export const toward = (x: number, y: number, angle: number, reach: number): Point => [
  x + reach * Math.cos(angle),
  y + reach * Math.sin(angle),
]

/** A flower of slim petals that stand apart, as a daisy's do. */
export function rosette(s: ScenePainter, x: number, y: number, radius: number, color: string, middle: string, petals = 8) {
  for (let i = 0; i < petals; i++) {
    const rot = (i / petals) * TAU
    s.ellipse(...toward(x, y, rot, 0.55 * radius), 0.42 * radius, 0.2 * radius, color, { rot })
  }
  s.circle(x, y, 0.26 * radius, middle)
}
