// What actors do in each scene. A track runs through the whole film: it is cut where scenes begin, and joined again so
// that each of them shows what it has shown before.
import type { Movie } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { isEverInSight, placeAway } from '../actors/entrance'
import { arriveBy, indexAt, openWith, PIN_GAP, stageAt, toMs } from '../actors/tracks'
import type { Box, Place } from './retime'
import { type Scene, SLACK, type Stretch } from './scenes'

/** A scene ends this many seconds after its last move, or that would lie in the next one. */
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
  timeOf: (place: Place) => number
  /** Where a pin is now that was there then, if it still is. */
  pin: (t: number) => Place | undefined
}

/** Moves what every actor does to where its scene is now. */
export function moveActors(movie: Movie, film: Film) {
  const { actors } = movie
  const openings = openingsOf(film)
  // Before anybody has moved, or nobody would know who stands where.
  const stages = actors.map(actor => openings.map(opening => stageFor(actor, opening)))
  const seen = actors.filter(isEverInSight)
  for (const [i, actor] of actors.entries()) {
    if (!actor.track.length) continue
    if (openings.length) for (const { to } of film.boxes) actor.track = arriveBy(actor, to)
    actor.track = follow(actor.track, film)
    for (const [j, { t }] of openings.entries()) {
      const stage = stages[i][j]
      if (stage) actor.track = openWith(actor, t, stage)
    }
  }
  // Whoever was in no other scene goes with one that is gone.
  movie.actors = actors.filter(actor => isEverInSight(actor) || !seen.includes(actor))
}

/** A scene that opens then, as what it has been and with which picture, unless that is new. */
interface Opening {
  t: number
  box?: Box
  picture?: Stretch
  /** What comes before it now. */
  before?: Box
}

/** How the scenes open, if their order isn't as before. */
function openingsOf({ boxes, scenes }: Film): Opening[] {
  if (boxes.length === scenes.length && boxes.every(({ scene }, i) => scene === i)) return []
  const turns = new Map(boxes.flatMap(({ pictures }) => pictures.map(picture => [picture.frame, picture])))
  return scenes.map(({ from: t, pictures }, i) => ({
    t,
    box: boxes.find(({ scene }) => scene === i),
    picture: turns.get(pictures[0].frame),
    before: boxes.findLast(({ scene }) => scene === i - 1),
  }))
}

/** How an actor opens a scene. In a new one it is as the scene before has left it, or waits if it was there for that. */
function stageFor(actor: Actor, { box, picture, before }: Opening) {
  // Who moves begins as before, and who doesn't is where its picture has it.
  if (box && lastMoveIn(box, actor.track) > box.from) return stageAt(actor, box.from)
  if (picture) return stageAt(actor, picture.from)
  const pose = before && placeAway(actor, before.from)
  return pose && { pose }
}

function follow(track: TrackSample[], { boxes, timeOf, pin }: Film): TrackSample[] {
  const moved: TrackSample[] = []
  for (const box of boxes.filter(({ scene }) => scene >= 0)) {
    const { scene, from, to } = box
    const by = timeOf(box) - from
    // Nobody opens a scene any more that has been joined to another.
    const isJoined = boxes.find(one => one.scene === scene) !== box && lastMoveIn(box, track) === from
    for (const sample of track.slice(firstFrom(track, from), firstFrom(track, to))) {
      const place = sample.k && pin(sample.t)
      if (place) moved.push(at(sample, timeOf(place)))
      else if (!sample.k && !isJoined) moved.push(at(sample, sample.t + by))
    }
  }
  moved.sort((a, b) => a.t - b.t)
  // What was pinned to a picture itself holds there, and not what comes from the one before it that is gone.
  const whole = moved.filter(({ t, k }, i) => !(k && moved[i + 1]?.k && moved[i + 1].t - t < PIN_GAP))
  return whole.length === track.length && whole.every((sample, i) => sample === track[i]) ? track : whole
}

function at(sample: TrackSample, seconds: number): TrackSample {
  const t = toMs(seconds)
  return t === sample.t ? sample : { ...sample, t }
}
