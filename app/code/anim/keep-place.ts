// Sounds and recorded moves keep their place in their scene when the scenes before it get longer or shorter. One that
// would come to lie over what was over before it waits behind that, and takes its place once there is room.
import { clamp } from '../core/numbers'
import type { Frame } from '../model/movie'
import type { Opening } from './turns'

/** What changes the flipbook: a number that the child sets, or a frame or a whole scene that comes or goes. */
export type Cause = 'number' | 'frame' | 'scene'

/** Where a span belongs. */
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

/** A sound on its track, or a move of an actor; times in seconds. */
export interface Span {
  start: number
  end: number
  /** How much before its scene it may begin. */
  early: number
  /** Its place after the last change. It holds for as long as the span and its scene begin where they did. */
  known?: Place
}

/** A span with its places before and after a change. */
export interface Kept<S extends Span = Span> {
  span: S
  from: Place
  to: Place
}

function sceneAt({ start, early }: Span, openings: readonly Opening[]): Opening {
  return openings.findLast(({ then }, i) => {
    const before = openings[i - 1]?.then ?? Number.NEGATIVE_INFINITY
    return start >= then - Math.min(early, (then - before) / 2)
  })!
}

function placeOf(span: Span, openings: readonly Opening[], cause: Cause): Place {
  const { start, known } = span
  const holds = ({ first, then }: Opening) => first === known?.first && then === known.opens
  // A new scene may have parted the old one.
  if (cause !== 'scene' && known?.start === start && openings.some(holds)) return known
  const { first, then } = sceneAt(span, openings)
  return { first, opens: then, start, wanted: start, ahead: 0 }
}

/** Where these are after the change, in the order of their scenes. */
export function keepPlaces<S extends Span>(
  spans: readonly S[],
  openings: readonly Opening[],
  cause: Cause,
): Kept<S>[] {
  const found = spans.map(span => ({ span, from: placeOf(span, openings, cause) }))
  found.sort((a, b) => a.from.opens - b.from.opens || a.span.start - b.span.start)
  /** Those before, with the ends that they had and have now. */
  const earlier: { end: number; endNow: number }[] = []
  return found.map(({ span, from }) => {
    const { start, end, early } = span
    const { firstNow, then, now } = openings.find(({ first }) => first === from.first)!
    // A number that a child sets gives back what the studio has taken, and moves nothing else.
    const by = cause === 'number' ? clamp(now - then, 0, from.ahead) : now - then
    const wanted = Math.max(0, from.wanted + by)
    let startNow = wanted
    for (const other of earlier) {
      const shared = Math.max(0, other.end - start)
      if (shared <= early) startNow = Math.max(startNow, other.endNow - shared)
    }
    earlier.push({ end, endNow: startNow + end - start })
    const to = { first: firstNow, opens: now, start: startNow, wanted, ahead: Math.max(0, from.ahead - by) }
    return { span, from, to }
  })
}

/** Whether it has to wait for room, or longer than before. */
export const isHeldUp = ({ from, to }: Kept) => to.start - to.wanted > from.start - from.wanted + 0.001
