// What actors do in each scene. A track runs through the whole film: it is cut where something has changed, and joined
// again so that every picture shows them as before.
import { clamp } from '../../core/numbers'
import type { Movie } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { isEverInSight, placeAway } from '../actors/entrance'
import { indexAt, openWith, PIN_GAP, pinInForce, stageAt, toMs } from '../actors/tracks'
import type { Parcel } from './retime'
import { MOMENT, onAt, type Picture, type SceneTime, type Scene } from './scenes'

/** What an actor does in a scene: its recorded moves, and the places that it has on the pictures. */
export function actIn({ from, to, pictures }: Scene, track: readonly TrackSample[]) {
  const [first, end] = [from, to].map(t => indexAt(track, t - MOMENT) + 1)
  const all = track.slice(first, end)
  const moves = all.filter(({ k }) => !k)
  // Who only stands there may have a place on a picture without a pin.
  const isPlace = ({ t }: TrackSample) => Math.abs(t - onAt(pictures, t).from) < PIN_GAP
  return moves.every(isPlace) ? { moves: [], places: all } : { moves, places: all.filter(({ k }) => k) }
}

type Act = Parcel & ReturnType<typeof actIn>

/** Whether somebody is in the middle of these moves. */
const isAmid = (moves: readonly TrackSample[], t: number) => {
  const i = indexAt(moves, t)
  return i >= 0 && i < moves.length - 1 && !moves[i + 1].cut
}

/** A film whose scenes have been laid out anew. */
export interface Layout {
  parcels: readonly Parcel[]
  scenes: readonly Scene[]
  /** Where a pin is now that was there then, if its picture is left. */
  placeOf: (t: number) => SceneTime | undefined
  /** Whether a picture was dragged. */
  isDragged: boolean
}

/** Moves what every actor does to where its scene or its picture is now. */
export function moveActors(movie: Movie, layout: Layout) {
  const { actors } = movie
  const openings = openingsOf(layout)
  const seen = layout.parcels.some(({ scene }) => scene < 0) ? actors.filter(isEverInSight) : []
  for (const actor of actors.filter(({ track }) => track.length)) {
    const then = { ...actor }
    const acts = layout.parcels.map(parcel => ({ ...parcel, ...actIn(parcel, actor.track) }))
    actor.track = follow(actor, layout, acts)
    // Twice, since a place may set whoever glides moving on the pictures before it.
    for (const opening of actor.glide ? [...openings, ...openings] : openings)
      openPicture(actor, then, opening, acts)
  }
  // Whoever was in no other scene goes with one that is gone.
  movie.actors = actors.filter(actor => !seen.includes(actor) || isEverInSight(actor))
}

type Opening = ReturnType<typeof openingsOf>[number]

/** The pictures that have left their scene or have others beside them now, and how the film and the next scene open. */
function openingsOf({ parcels, scenes }: Layout) {
  const [then, now] = [parcels, scenes].map(row => row.flatMap(({ pictures }) => pictures))
  const indexThen = new Map(then.map(({ frame }, i) => [frame, i]))
  const openings = now.map((picture, i) => {
    const index = indexThen.get(picture.frame) ?? -1
    const was: Picture | undefined = then[index]
    const isBeside = (by: number) => then[index + by]?.frame === now[i + by]?.frame
    const isSame = was && parcels[was.scene].scene === picture.scene && isBeside(-1) && isBeside(1)
    return { ...picture, was, isSame }
  })
  const changed = new Set(openings.flatMap(({ scene, isSame }) => (isSame ? [] : [0, scene + 1])))
  return openings.filter(({ scene, after, isSame }) => !isSame || (!after && changed.has(scene)))
}

/** Lets an actor be on a picture as it was there before. In the scene in which it runs, that is left to the run. */
function openPicture(actor: Actor, then: Actor, opening: Opening, acts: readonly Act[]) {
  const { from: t, scene, after, was } = opening
  const [pinThen, pinNow] = [was && pinInForce(then, was.from), pinInForce(actor, t)]
  const run = runIn(scene, acts)
  if (run && (after || pinThen) && isAmid(run.moves, run.from + after - run.after)) return
  const ran = was && !pinThen && isAmid(acts[was.scene].moves, was.from)
  if (after && run && (ran || !(pinThen ?? pinNow))) return
  // Who runs in a scene opens it as the run does. In a new one it is as the one before has left it, or waits if it came on
  // only for that.
  const home = (!after && !pinThen && run) || was
  const before = acts.findLast(one => !after && one.scene === scene - 1)
  const away = !home && before && placeAway(then, before)
  const stage = home ? stageAt(then, home.from) : away && { pose: away }
  if (!stage) return
  // A jump that has opened something else there goes: where one is still needed, it is made anew.
  const isOld = (sample: TrackSample, i: number) => i > 0 && sample.cut && Math.abs(sample.t - t) < MOMENT
  const flies = actor.glide && after > 0 && pinThen
  const track = flies && was?.after ? actor.track : actor.track.filter((sample, i) => !isOld(sample, i))
  const isPin = (after > 0 || !run) && Boolean(pinThen ?? pinNow)
  actor.track = openWith({ ...actor, track }, t, stage, !flies, isPin)
}

/** The run in a scene, if there is one now. */
const runIn = (scene: number, acts: readonly Act[]) =>
  acts.find(act => act.scene === scene && act.moves.length > 0)

/** How a track goes on: recorded moves keep to the time of their scene, and pins to their picture. */
function follow({ track }: Actor, { scenes, placeOf, isDragged }: Layout, acts: readonly Act[]) {
  const timeOf = ({ scene, after }: SceneTime) => scenes[scene].from + after
  const moved = acts.flatMap(act => {
    if (act.scene < 0) return []
    const by = timeOf(act) - act.from
    const moves = act.moves.map(sample => at(sample, sample.t + by))
    const pins = act.places.flatMap(sample => {
      const place = placeOf(sample.t)
      // In the scene in which somebody runs now, no jump opens a picture any more.
      const isOpening = !moves.length && (sample.cut || !sample.t)
      if (!place || (isOpening && place.after && runIn(place.scene, acts))) return []
      if (isDragged) return at(sample, timeOf(place))
      // In the middle of a run it keeps to that, and elsewhere it overtakes no move.
      const t = sample.t + by
      if (isAmid(moves, t)) return at(sample, t)
      const i = indexAt(moves, t)
      const next = moves[i + 1]?.t ?? Number.POSITIVE_INFINITY
      return at(sample, clamp(timeOf(place), moves[i]?.t ?? 0, next - MOMENT))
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
