// What actors do in each scene. A track runs through the whole film: it is cut where scenes begin, and joined again so
// that each of them shows what it has shown before.
import type { Actor, TrackSample } from '../../model/records'
import { placeAway } from '../actors/entrance'
import { arriveBy, indexAt, openWith, PIN_GAP, stageAt, toMs } from '../actors/tracks'
import type { Box } from './retime'
import { type Scene, SLACK } from './scenes'

/** A scene ends so much after its last move, or that would lie in the next one. */
export const TAIL = 0.001

/** The first sample that belongs to a scene which begins then. */
const firstFrom = (track: readonly TrackSample[], t: number) => indexAt(track, t - 2 * SLACK) + 1

/** When the last move in a scene is over. Neither pins are moves, nor how somebody opens it. */
export function lastMoveIn({ from, to }: Scene, track: readonly TrackSample[]): number {
  const begin = firstFrom(track, from + PIN_GAP)
  for (let i = firstFrom(track, to) - 1; i >= begin; i--) if (!track[i].k) return track[i].t + TAIL
  return from
}

/** A film whose scenes have been laid out anew. */
interface Film {
  boxes: readonly Box[]
  scenes: readonly Scene[]
  /** When a pin is due that was there then. */
  due: (t: number) => number
}

/** Moves what every actor does to where its scene is now. */
export function moveActors(actors: readonly Actor[], film: Film) {
  const openings = openingsOf(film)
  // Before anybody has moved, or nobody would know who stands where.
  const stages = actors.map(actor => openings.map(({ then, before }) => stageFor(actor, then, before)))
  for (const [i, actor] of actors.entries()) {
    if (!actor.track.length) continue
    if (openings.length) for (const { to } of film.boxes) actor.track = arriveBy(actor, to)
    actor.track = follow(actor.track, film)
    for (const [j, { t }] of openings.entries()) {
      const stage = stages[i][j]
      if (stage) actor.track = openWith(actor, t, stage)
    }
  }
}

/** Where every scene opens, if their order isn't as before; `then` is when it has opened, unless it is new. */
function openingsOf({ boxes, scenes }: Film) {
  if (boxes.length === scenes.length && boxes.every(({ now }, i) => now === i)) return []
  const turns = boxes.flatMap(({ pictures }) => pictures)
  return scenes.map(({ from: t, pictures }, i) => {
    const scene = boxes.find(({ now }) => now === i) ?? turns.find(({ frame }) => frame === pictures[0].frame)
    return { t, then: scene?.from, before: boxes.findLast(({ now }) => now === i - 1) }
  })
}

/** How an actor opens a scene. In a new one it is as the scene before has left it, or waits if it was there for that. */
function stageFor(actor: Actor, then: number | undefined, before: Box | undefined) {
  if (then !== undefined) return stageAt(actor, then)
  const pose = before && placeAway(actor, before.from)
  return pose && { pose }
}

function follow(track: TrackSample[], { boxes, due }: Film): TrackSample[] {
  const moved = boxes.flatMap(({ now, opens, from, to }) => {
    if (now < 0) return []
    const own = track.slice(firstFrom(track, from), firstFrom(track, to))
    return own.map(sample => at(sample, sample.k ? due(sample.t) : opens + sample.t - from))
  })
  moved.sort((a, b) => a.t - b.t)
  // What was pinned to a picture itself holds there, and not what comes from the one before it that is gone.
  const whole = moved.filter(({ t, k }, i) => !(k && moved[i + 1]?.k && moved[i + 1].t - t < PIN_GAP))
  return whole.length === track.length && whole.every((sample, i) => sample === track[i]) ? track : whole
}

function at(sample: TrackSample, seconds: number): TrackSample {
  const t = toMs(seconds)
  return t === sample.t ? sample : { ...sample, t }
}
