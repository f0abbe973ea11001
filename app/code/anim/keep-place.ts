// Sounds and recorded moves keep their place in their scene when the scenes before it get longer or shorter. One that
// would come to lie over what was over before it waits behind that, and takes its place once there is room.
import { clamp } from '../core/numbers'
import type { Frame } from '../model/movie'

/** A sound on its track, or a move of an actor; times in seconds. */
export interface Span {
  /** The record that stands for it. */
  of: object
  start: number
  end: number
  /** How much before its scene it may begin. */
  early: number
}

/** When a scene begins, before a change and after it. `first` and `firstNow` are its first frames. */
export interface Opening {
  first: Frame
  firstNow: Frame
  then: number
  now: number
}

/** Who changes the flipbook: the child, by setting a number, or the studio, which may also open up a new scene. */
export type Doing = 'child' | 'studio' | 'scene'

export interface Place {
  /** The first frame of its scene, and when that shows. */
  first: Frame
  opens: number
  start: number
  /** Where it would begin if there were room. */
  wanted: number
  /** How far the studio has brought it forward from where the child had put it. */
  ahead: number
}

/** Known for as long as the span and its scene begin where they did. */
export const places = new WeakMap<object, Place>()

function placeOf({ of, start, early }: Span, openings: readonly Opening[], doing: Doing): Place {
  const known = places.get(of)
  const holds = openings.some(({ first, then }) => first === known?.first && then === known.opens)
  if (known?.start === start && holds && doing !== 'scene') return known
  const { first, then } = openings.findLast(({ then }, i) => {
    const before = openings[i - 1]?.then ?? Number.NEGATIVE_INFINITY
    return start >= then - Math.min(early, (then - before) / 2)
  })!
  return { first, opens: then, start, wanted: start, ahead: 0 }
}

/** The places of these before the change and after it. They come in the order of their starts. */
export function keepPlaces(spans: readonly Span[], openings: readonly Opening[], doing: Doing) {
  const kept: Record<'from' | 'to', Place>[] = []
  for (const span of spans) {
    const from = placeOf(span, openings, doing)
    const { firstNow, then, now } = openings.find(({ first }) => first === from.first)!
    // A number that a child sets gives back what the studio has taken, and moves nothing else.
    const by = doing === 'child' ? clamp(now - then, 0, from.ahead) : now - then
    const wanted = Math.max(0, from.wanted + by)
    const ends = kept.map(({ to }, i) => {
      const shared = Math.max(0, spans[i].end - span.start)
      return shared > span.early ? 0 : to.start + spans[i].end - spans[i].start - shared
    })
    const start = Math.max(wanted, ...ends)
    const to = { first: firstNow, opens: now, start, wanted, ahead: Math.max(0, from.ahead - by) }
    kept.push({ from, to })
  }
  return kept
}
