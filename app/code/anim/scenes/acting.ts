// What actors do in each scene. A track runs through the whole film: it is cut where something has changed, and joined
// again so that every picture shows them as before.
import { clamp } from '../../core/numbers'
import type { Movie } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { isEverInSight, placeAway } from '../actors/entrance'
import { indexAt, openWith, PIN_GAP, pinInForce, stageAt, toMs } from '../actors/tracks'
import type { Parcel } from './retime'
import { onAt, type SceneTime, type Scene, SLACK } from './scenes'

/** What an actor does in a scene: its recorded moves, and the places that it has on the pictures. */
export function actIn({ from, to, pictures }: Scene, track: readonly TrackSample[]) {
  const [first, end] = [from, to].map(t => indexAt(track, t - 2 * SLACK) + 1)
  const places = track.slice(first, end)
  const moves = places.filter(({ k }) => !k)
  // Who only stands there may have a place on a picture without a pin.
  const isPlace = ({ t }: TrackSample) => Math.abs(t - onAt(pictures, t).from) < PIN_GAP
  return moves.every(isPlace) ? { moves: [], places } : { moves, places: places.filter(({ k }) => k) }
}

type Act = Parcel & ReturnType<typeof actIn>

/** Whether somebody is in the middle of these moves. */
const isAmid = (moves: readonly TrackSample[], t: number) => {
  const i = indexAt(moves, t)
  return i >= 0 && i < moves.length - 1 && !moves[i + 1].cut
}

/** A film whose scenes have been laid out anew. */
interface Film {
  parcels: readonly Parcel[]
  scenes: readonly Scene[]
  timeOf: (place: SceneTime) => number
  /** Where a pin is now that was there then, if its picture is left. */
  pin: (t: number) => SceneTime | undefined
  /** Whether a picture was dragged. */
  isDragged: boolean
}

/** Moves what every actor does to where its scene or its picture is now. */
export function moveActors(movie: Movie, film: Film) {
  const { actors } = movie
  const openings = openingsOf(film)
  const seen = film.parcels.some(({ scene }) => scene < 0) ? actors.filter(isEverInSight) : []
  for (const actor of actors.filter(({ track }) => track.length)) {
    const then = { ...actor }
    const acts = film.parcels.map(parcel => ({ ...parcel, ...actIn(parcel, actor.track) }))
    actor.track = follow(actor, film, acts)
    // Twice, since a place may set whoever glides moving on the pictures before it.
    for (const opening of actor.glide ? [...openings, ...openings] : openings)
      openPicture(actor, then, opening, acts)
  }
  // Whoever was in no other scene goes with one that is gone.
  movie.actors = actors.filter(actor => !seen.includes(actor) || isEverInSight(actor))
}

type Opening = ReturnType<typeof openingsOf>[number]

/** The pictures that have left their scene or have others beside them now, and how the film and the next scene open. */
function openingsOf({ parcels, scenes }: Film) {
  const [then, now] = [parcels, scenes].map(row => row.flatMap(({ pictures }) => pictures))
  const turns = new Map(then.map(({ frame }, i) => [frame, i]))
  const openings = now.map((picture, i) => {
    const turn = turns.get(picture.frame) ?? Number.NaN
    const was = then[turn]
    const isBeside = (by: number) => then[turn + by]?.frame === now[i + by]?.frame
    const isSame = was && parcels[was.scene].scene === picture.scene && isBeside(-1) && isBeside(1)
    return { ...picture, was, isSame }
  })
  const changed = new Set(openings.flatMap(({ scene, isSame }) => (isSame ? [] : [0, scene + 1])))
  return openings.filter(({ scene, after, isSame }) => !isSame || (!after && changed.has(scene)))
}

/** Puts an actor there when the picture opens, as it was on it before. In the scene in which it runs, that is left to the run. */
function openPicture(actor: Actor, then: Actor, opening: Opening, acts: readonly Act[]) {
  const { from: t, scene, after, was } = opening
  const [pin, pinNow] = [was && pinInForce(then, was.from), pinInForce(actor, t)]
  const run = runIn(scene, acts)
  if (run && (after || pin) && isAmid(run.moves, run.from + after - run.after)) return
  const ran = was && !pin && isAmid(acts[was.scene].moves, was.from)
  if (after && run && (ran || !(pin ?? pinNow))) return
  // Who runs in a scene opens it as the run does. In a new one it is as the one before has left it, or waits if it came on
  // only for that.
  const home = (!after && !pin && run) || was
  const before = acts.findLast(one => !after && one.scene === scene - 1)
  const away = !home && before && placeAway(then, before)
  const stage = home ? stageAt(then, home.from) : away && { pose: away }
  if (!stage) return
  // What has opened another scene or picture there may say nothing new any more.
  const isOld = ({ t: at, cut }: TrackSample, i: number) => i > 0 && cut && Math.abs(at - t) < 2 * SLACK
  const flies = actor.glide && after > 0 && pin
  const track = flies && was?.after ? actor.track : actor.track.filter((sample, i) => !isOld(sample, i))
  const isPin = (after > 0 || !run) && Boolean(pin ?? pinNow)
  actor.track = openWith({ ...actor, track }, t, stage, !flies, isPin)
}

/** The run in a scene, if there is one now. */
const runIn = (scene: number, acts: readonly Act[]) =>
  acts.find(act => act.scene === scene && act.moves.length > 0)

/** How a track goes on: recorded moves keep to the time of their scene, and pins to their picture. */
function follow({ track }: Actor, { timeOf, pin, isDragged }: Film, acts: readonly Act[]) {
  const moved = acts.flatMap(act => {
    if (act.scene < 0) return []
    const by = timeOf(act) - act.from
    const moves = act.moves.map(sample => at(sample, sample.t + by))
    const pins = act.places.flatMap(sample => {
      const place = pin(sample.t)
      // How somebody has opened a picture is over in the scene in which it runs now.
      const isOpening = !moves.length && (sample.cut || !sample.t)
      if (!place || (isOpening && place.after && runIn(place.scene, acts))) return []
      if (isDragged) return at(sample, timeOf(place))
      // In the middle of a run it keeps to that, and elsewhere it overtakes no move.
      const t = sample.t + by
      if (isAmid(moves, t)) return at(sample, t)
      const i = indexAt(moves, t)
      const next = moves[i + 1]?.t ?? Number.POSITIVE_INFINITY
      return at(sample, clamp(timeOf(place), moves[i]?.t ?? 0, next - 2 * SLACK))
    })
    return [...moves, ...pins]
  })
  // At the same moment, a place ends a run, and the next run that place.
  const rank = ({ k, cut }: TrackSample) => (k ? 1 : cut ? 2 : 0)
  moved.sort((a, b) => a.t - b.t || rank(a) - rank(b))
  return moved.length === track.length && moved.every((sample, i) => sample === track[i]) ? track : moved
}

function at(sample: TrackSample, seconds: number): TrackSample {
  const t = toMs(seconds)
  return t === sample.t ? sample : { ...sample, t }
}
