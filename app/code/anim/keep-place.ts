// Sounds and recorded moves keep their place in their scene when the scenes before it get longer or shorter. One that
// would come to lie over what was over before it waits behind that, and takes its place once there is room.
import { clamp } from '../core/numbers'
import type { Frame } from '../model/movie'

/** What changes the flipbook: a number that the child sets, or a frame or a whole scene that comes or goes. */
export type Cause = 'number' | 'frame' | 'scene'

/** When a scene begins, before a change and after it. `first` and `firstNow` are its first frames. */
export interface Opening {
  first: Frame
  firstNow: Frame
  then: number
  now: number
}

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

/** The places before and after a change. */
export type Kept = Record<'from' | 'to', Place>

function sceneAt({ start, early }: Span, openings: readonly Opening[]): Opening {
  let i = openings.length - 1
  while (i > 0 && start < openings[i].then - Math.min(early, (openings[i].then - openings[i - 1].then) / 2))
    i--
  return openings[i]
}

/** Where these are after the change. They come in the order of their starts. */
export function keepPlaces(spans: readonly Span[], openings: readonly Opening[], cause: Cause): Kept[] {
  const scenes = new Map(openings.map(opening => [opening.first, opening]))
  /** Where the last of those that are over ends now, and those that still go on. */
  let free = 0
  let going: { end: number; endNow: number }[] = []
  return spans.map(span => {
    const { start, end, early, known } = span
    let scene = known && cause !== 'scene' && known.start === start ? scenes.get(known.first) : undefined
    if (scene?.then !== known?.opens) scene = undefined
    const { first, firstNow, then, now } = scene ?? sceneAt(span, openings)
    const from = scene && known ? known : { first, opens: then, start, wanted: start, ahead: 0 }

    // A number that a child sets gives back what the studio has taken, and moves nothing else.
    const by = cause === 'number' ? clamp(now - then, 0, from.ahead) : now - then
    const wanted = Math.max(0, from.wanted + by)
    for (const other of going) if (other.end <= start) free = Math.max(free, other.endNow)
    going = going.filter(other => other.end > start)
    let startNow = Math.max(wanted, free)
    for (const other of going) {
      const shared = other.end - start
      if (shared <= early) startNow = Math.max(startNow, other.endNow - shared)
    }
    going.push({ end, endNow: startNow + end - start })
    const ahead = Math.max(0, from.ahead - by)
    return { from, to: { first: firstNow, opens: now, start: startNow, wanted, ahead } }
  })
}

/** Whether it has to wait for room, or longer than before. */
export const isHeldUp = ({ from, to }: Kept) => to.start - to.wanted > from.start - from.wanted + 0.001
