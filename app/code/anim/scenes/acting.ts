// What actors do in each scene. A track runs through the whole film: it is cut where something has changed, and joined
// again so that every picture shows them as before.
import { clamp } from '../../core/numbers'
import type { Movie } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { isEverInSight, placeAway } from '../actors/entrance'
import { indexAt, isPinned, isRunning, openWith, PIN_GAP, stageAt, toMs } from '../actors/tracks'
import type { Parcel } from './retime'
import { type SceneTime, type Scene, SLACK } from './scenes'

/** The first sample that belongs to a scene which begins then. */
const firstFrom = (track: readonly TrackSample[], t: number) => indexAt(track, t - 2 * SLACK) + 1

/** When a scene's last move is over, which must not lie in the next one. Neither pins are moves, nor how somebody opens it. */
export function lastMoveIn({ from, to }: Scene, track: readonly TrackSample[]): number {
  const begin = firstFrom(track, from + PIN_GAP)
  for (let i = firstFrom(track, to) - 1; i >= begin; i--) if (!track[i].k) return track[i].t + 2 * SLACK
  return from
}

/** A film whose scenes have been laid out anew. */
interface Film {
  parcels: readonly Parcel[]
  scenes: readonly Scene[]
  timeOf: (place: SceneTime) => number
  /** Where a pin is now that was there then, if its picture is left. */
  pin: (t: number) => SceneTime | undefined
}

/** Moves what every actor does to where its scene or its picture is now. */
export function moveActors(movie: Movie, film: Film) {
  const { actors } = movie
  const openings = openingsOf(film)
  const isDragged = openings.some(({ isBack }) => isBack)
  const seen = film.parcels.some(({ scene }) => scene < 0) ? actors.filter(isEverInSight) : []
  for (const actor of actors.filter(({ track }) => track.length)) {
    const then = { ...actor }
    actor.track = follow(actor.track, film, isDragged)
    for (const opening of openings) openPicture(actor, then, opening, film)
  }
  // Whoever was in no other scene goes with one that is gone.
  movie.actors = actors.filter(actor => !seen.includes(actor) || isEverInSight(actor))
}

type Opening = ReturnType<typeof openingsOf>[number]

/** The pictures that have another one before or after them now, and how the film and the next scene open. */
function openingsOf({ parcels, scenes }: Film) {
  const then = parcels.flatMap(({ pictures, scene: home }) => pictures.map(picture => ({ ...picture, home })))
  const now = scenes.flatMap(({ pictures }) => pictures)
  const turns = new Map(then.map(({ frame }, i) => [frame, i]))
  const turn = (i: number) => (now[i] ? (turns.get(now[i].frame) ?? Number.NaN) : i < 0 ? -1 : then.length)
  const isSeam = (i: number) => turn(i) !== turn(i - 1) + 1 || then[turn(i - 1)]?.home !== now[i - 1]?.scene
  const changed = new Set(now.flatMap(({ scene }, i) => (isSeam(i) ? [0, scene + 1] : [])))
  return now
    .map((picture, i) => ({ ...picture, was: then[turn(i)], isBack: turn(i) < turn(i - 1) }))
    .filter(({ scene, after }, i) => isSeam(i) || isSeam(i + 1) || (!after && changed.has(scene)))
}

/** Puts an actor there when the picture opens. Within a scene, whoever is led by recorded moves is left to them. */
function openPicture(actor: Actor, then: Actor, opening: Opening, { parcels }: Film) {
  const { from: t, scene, after, was, isBack } = opening
  // What has been written there before may say nothing new any more.
  const isFresh = ({ t: at, cut }: TrackSample, i: number) => !i || !cut || Math.abs(at - t) > PIN_GAP
  const now = { ...actor, track: actor.track.every(isFresh) ? actor.track : actor.track.filter(isFresh) }
  const isLed = was && !isPinned(then, was.from)
  if (after && (isRunning(now, t) || (isLed && (isRunning(then, was.from) || !isPinned(now, t))))) return
  // Who runs in a scene begins as before, and who is pinned is where the picture has it. In a new scene it is as the one
  // before has left it, or waits if it came on only for that.
  const run = parcels.find(one => !after && one.scene === scene && lastMoveIn(one, then.track) > one.from)
  const home = was && !isLed ? was : (run ?? was)
  const before = parcels.findLast(parcel => !after && parcel.scene === scene - 1)
  const away = !home && before && placeAway(then, before.from)
  const stage = home ? stageAt(then, home.from) : away && { pose: away }
  const [jumps, isPin] = [!after || isBack || !actor.glide, after > 0 || !(run || isLed)]
  if (stage) actor.track = openWith(now, t, stage, jumps, isPin)
}

/** How a track goes on: recorded moves keep to the time of their scene, and pins to their picture. */
function follow(track: TrackSample[], { parcels, timeOf, pin }: Film, isDragged: boolean) {
  const moved = parcels.flatMap(parcel => {
    if (parcel.scene < 0) return []
    const samples = track.slice(firstFrom(track, parcel.from), firstFrom(track, parcel.to))
    // How somebody has opened a scene is over when that is joined to another.
    const runs = lastMoveIn(parcel, track) > parcel.from
    const isOver = () => !runs && parcels.some(one => one !== parcel && one.scene === parcel.scene)
    const by = timeOf(parcel) - parcel.from
    const moves = samples.flatMap(sample => (sample.k || isOver() ? [] : at(sample, sample.t + by)))
    const pins = samples.flatMap(sample => {
      const place = sample.k && pin(sample.t)
      if (!place) return []
      if (isDragged || place.scene !== parcel.scene) return at(sample, timeOf(place))
      // In the middle of a run it keeps to that, and elsewhere it overtakes no move.
      const i = indexAt(moves, sample.t + by)
      const [last, next] = [moves[i], moves[i + 1]]
      if (last && next && !next.cut) return at(sample, sample.t + by)
      return at(sample, clamp(timeOf(place), last?.t ?? 0, (next?.t ?? Number.POSITIVE_INFINITY) - 2 * SLACK))
    })
    return [...moves, ...pins]
  })
  moved.sort((a, b) => a.t - b.t)
  return moved.length === track.length && moved.every((sample, i) => sample === track[i]) ? track : moved
}

function at(sample: TrackSample, seconds: number): TrackSample {
  const t = toMs(seconds)
  return t === sample.t ? sample : { ...sample, t }
}
