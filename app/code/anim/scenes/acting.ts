// What actors do in each scene. A track runs through the whole film: it is cut where something has changed, and joined
// again so that every picture shows them as before.
import { clamp } from '../../core/numbers'
import type { Movie } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { isEverInSight, placeAway } from '../actors/entrance'
import { indexAt, pinInForce, isRunning, openWith, PIN_GAP, stageAt, toMs } from '../actors/tracks'
import type { Parcel } from './retime'
import { onAt, type SceneTime, type Scene, SLACK } from './scenes'

/** The first sample that belongs to a scene which begins then. */
const firstFrom = (track: readonly TrackSample[], t: number) => indexAt(track, t - 2 * SLACK) + 1

/**
 * When a scene's last move is over, which must not lie in the next one. Neither pins are moves, nor how somebody opens the
 * pictures where it only stands.
 */
export function lastMoveIn({ from, to, pictures }: Scene, track: readonly TrackSample[]) {
  const samples = track.slice(firstFrom(track, from), firstFrom(track, to)).filter(({ k }) => !k)
  const isPlace = ({ t }: TrackSample) => Math.abs(t - onAt(pictures, t).from) < PIN_GAP
  return samples.every(isPlace) ? from : samples[samples.length - 1].t + 2 * SLACK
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
    const runs = film.parcels.filter(parcel => lastMoveIn(parcel, actor.track) > parcel.from)
    actor.track = follow(actor, film, runs, isDragged)
    for (const opening of openings) openPicture(actor, then, opening, film, runs)
  }
  // Whoever was in no other scene goes with one that is gone.
  movie.actors = actors.filter(actor => !seen.includes(actor) || isEverInSight(actor))
}

type Opening = ReturnType<typeof openingsOf>[number]

/** The pictures that have another one before or after them now, and how the film and the next scene open. */
function openingsOf({ parcels, scenes }: Film) {
  const then = parcels.flatMap(parcel => parcel.pictures.map(picture => ({ ...picture, parcel })))
  const now = scenes.flatMap(({ pictures }) => pictures)
  const turns = new Map(then.map(({ frame }, i) => [frame, i]))
  const turn = (i: number) => (now[i] ? (turns.get(now[i].frame) ?? Number.NaN) : i < 0 ? -1 : then.length)
  const isSeam = (i: number) =>
    turn(i) !== turn(i - 1) + 1 || then[turn(i - 1)]?.parcel.scene !== now[i - 1]?.scene
  const changed = new Set(now.flatMap(({ scene }, i) => (isSeam(i) ? [0, scene + 1] : [])))
  return now
    .map((picture, i) => ({ ...picture, was: then[turn(i)], isBack: turn(i) < turn(i - 1) }))
    .filter(({ scene, after }, i) => isSeam(i) || isSeam(i + 1) || (!after && changed.has(scene)))
}

/** Puts an actor there when the picture opens, as it was on it before. In the scene in which it runs, that is left to the run. */
function openPicture(actor: Actor, then: Actor, opening: Opening, { parcels }: Film, runs: Parcel[]) {
  const { from: t, scene, after, was, isBack } = opening
  const [pin, pinNow] = [was && pinInForce(then, was.from), pinInForce(actor, t)]
  const isLed = was && runs.includes(was.parcel) && !(pin && pin.t > was.parcel.from - 2 * SLACK)
  const isLeft = isLed && was.parcel.scene === scene && (!pinNow || isRunning(then.track, was.from))
  if (after && (isLeft || runsAt(then, opening, runs))) return
  // Who runs in a scene begins as before, and who is pinned is where the picture has it. In a new scene it is as the one
  // before has left it, or waits if it came on only for that.
  const run = after ? undefined : runs.find(one => one.scene === scene)
  const home = was && !isLed ? was : (run ?? was)
  const before = parcels.findLast(parcel => !after && parcel.scene === scene - 1)
  const away = !home && before && placeAway(then, before)
  const stage = home ? stageAt(then, home.from) : away && { pose: away }
  if (!stage) return
  // What has been written there before may say nothing new any more.
  const isOld = ({ t: at, cut }: TrackSample, i: number) => i > 0 && cut && Math.abs(at - t) <= PIN_GAP
  const goesOn = actor.glide && after && was?.after
  const track = goesOn ? actor.track : actor.track.filter((sample, i) => !isOld(sample, i))
  const jumps = !after || isBack || isLed || !actor.glide
  actor.track = openWith({ ...actor, track }, t, stage, jumps, !run && Boolean(pin ?? pinNow))
}

/** Whether an actor runs there now. */
const runsAt = ({ track }: Actor, { scene, after }: SceneTime, runs: Parcel[]) =>
  runs.some(run => {
    const t = run.from + after - run.after
    return run.scene === scene && t >= run.from && isRunning(track.slice(0, firstFrom(track, run.to)), t)
  })

/** How a track goes on: recorded moves keep to the time of their scene, and pins to their picture. */
function follow(actor: Actor, { parcels, timeOf, pin }: Film, runs: Parcel[], isDragged: boolean) {
  const { track } = actor
  const moved = parcels.flatMap(parcel => {
    if (parcel.scene < 0) return []
    const samples = track.slice(firstFrom(track, parcel.from), firstFrom(track, parcel.to))
    const runsHere = runs.includes(parcel)
    const by = timeOf(parcel) - parcel.from
    const moves = samples.flatMap(sample => (sample.k || !runsHere ? [] : at(sample, sample.t + by)))
    const pins = samples.flatMap(sample => {
      const place = runsHere && !sample.k ? undefined : pin(sample.t)
      // How somebody has opened a picture is over where it runs now.
      const isOpening = !runsHere && (sample.cut || !sample.k || !sample.t)
      if (!place || (isOpening && runsAt(actor, place, runs))) return []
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
