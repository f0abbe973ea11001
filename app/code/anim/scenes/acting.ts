// What actors do in each scene. A track runs through the whole film: it is cut where something has changed, and joined
// again so that every picture shows them as before.
import { clamp } from '../../core/numbers'
import type { Movie } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { isEverInSight, placeAway } from '../actors/entrance'
import { indexAt, isStill, isPinned, openWith, stageAt } from '../actors/tracks'
import type { Parcel, Part } from './retime'
import { MOMENT, onAt, type Picture, type Scene, type SceneTime, type Stretch } from './scenes'

/** What a track has between these moments. */
const samplesIn = (track: readonly TrackSample[], { from, to }: Stretch) =>
  track.slice(indexAt(track, from - MOMENT) + 1, indexAt(track, to - MOMENT) + 1)

/** When the last move of everybody who runs between these moments is over. */
export const lastMoves = (actors: readonly Actor[], stretch: Stretch) =>
  actors.flatMap(({ track }) => samplesIn(track, stretch).findLast(({ k }) => !k)?.t ?? [])

type Act = ReturnType<typeof actIn>

/** What an actor does in a part of the film: its recorded moves, and the places that it has on the pictures. */
function actIn(part: Part, track: readonly TrackSample[]) {
  const all = samplesIn(track, part)
  return { ...part, all, moves: all.filter(({ k }) => !k) }
}

/** A film whose scenes have been laid out anew. */
export interface Layout {
  parcels: readonly Parcel[]
  scenes: readonly Scene[]
  /** Where something is now that began then, if its picture is left. */
  placeOf: (t: number, part?: Part) => SceneTime | undefined
  /** Whether a picture was dragged. */
  isDragged: boolean
}

/** Moves what every actor does to where its scene or its picture is now. */
export function moveActors(movie: Movie, layout: Layout) {
  const { actors } = movie
  const { parcels } = layout
  const parts = parcels.flatMap(parcel => parcel.parts)
  const openings = openingsOf(layout)
  const seen = parcels.some(({ scene }) => scene < 0) ? actors.filter(isEverInSight) : []
  for (const actor of actors.filter(({ track }) => track.length)) {
    for (const { from } of parts) partAt(actor, from)
    const then = { ...actor }
    const acts = parts.map(part => actIn(part, actor.track))
    // Nobody is in two places: what comes into the middle of a run is led by that.
    const isLed = (act: Act, { from, scene, after, moves }: Act) =>
      scene === act.scene && isMoving(moves, from + act.after - after)
    for (const act of acts) if (acts.some(run => run !== act && isLed(act, run))) act.scene = -1
    actor.track = follow(actor, layout, acts)
    // Twice, since a place may set whoever glides moving on the pictures before it.
    for (const opening of actor.glide ? [...openings, ...openings] : openings)
      openPicture(actor, then, opening, acts)
  }
  // Whoever was in no other scene goes with one that is gone.
  movie.actors = actors.filter(actor => !seen.includes(actor) || isEverInSight(actor))
}

/** Whether a recorded move is under way. */
export function isMoving(track: readonly TrackSample[], t: number) {
  const i = indexAt(track, t)
  return i >= 0 && i < track.length - 1 && !isStill(track[i], track[i + 1], false)
}

/** Parts a run that goes on over that moment. */
export function partAt(actor: Actor, t: number) {
  if (!isMoving(actor.track, t - MOMENT)) return
  const here = stageAt(actor, t)
  actor.track = openWith(actor, t - MOMENT, stageAt(actor, t - MOMENT), false, false)
  actor.track = openWith(actor, t, here, true, false)
}

type Opening = ReturnType<typeof openingsOf>[number]

/** The pictures that have others beside them now, and how the next scene opens. */
function openingsOf({ parcels, scenes }: Layout) {
  const [then, now] = [parcels, scenes].map(row => row.flatMap(({ pictures }) => pictures))
  const indexThen = new Map(then.map(({ frame }, i) => [frame, i]))
  const openings = now.map((picture, i) => {
    const index = indexThen.get(picture.frame) ?? -1
    const was: Picture | undefined = then[index]
    const isBeside = (by: number) => then[index + by]?.frame === now[i + by]?.frame
    const before = was || picture.after ? undefined : parcels.findLast(one => one.scene === picture.scene - 1)
    return { ...picture, was, before, isSame: was && isBeside(-1) && isBeside(1) }
  })
  const changed = new Set(openings.flatMap(({ scene, isSame }) => (isSame ? [] : scene + 1)))
  return openings.filter(({ scene, after, isSame }) => !isSame || (!after && changed.has(scene)))
}

/** Lets an actor be on a picture as it was there before, unless a run leads it there. */
function openPicture(actor: Actor, then: Actor, opening: Opening, acts: readonly Act[]) {
  const { from: t, scene, after, before, was } = opening
  const home = acts.find(act => act.scene === scene && Math.abs(act.after - after) < MOMENT)
  const act = was && !home && onAt(acts, was.from)
  const isLed = act && act.scene === scene && lastMoves([then], act).some(last => last > was!.from - MOMENT)
  if (act && (act.scene < 0 || isLed)) return
  // In a new scene it is as the one before has left it, or waits if it came on only for that.
  const away = before && placeAway(then, before)
  const stage = was ? stageAt(then, (home ?? was).from) : away && { pose: away }
  if (!stage) return
  const isJump = (at: number) => (one: TrackSample, i: number) =>
    i > 0 && one.cut && Math.abs(one.t - at) < MOMENT
  // Whoever glides flies there, too, unless it has jumped there in the middle of its scene.
  const flies = actor.glide && after > 0 && !(was?.after && then.track.some(isJump(was.from)))
  // A jump that has opened something else there goes: where one is still needed, it is made anew.
  const isOld = isJump(t)
  const track = actor.track.filter((one, i) => !isOld(one, i))
  const isPin = was !== undefined && isPinned(then, was.from)
  actor.track = openWith({ ...actor, track }, t, stage, !flies, isPin)
}

/** How a track goes on: recorded moves keep to the time of their part, and pins to their picture. */
function follow({ track }: Actor, { scenes, placeOf }: Layout, acts: readonly Act[]) {
  const timeOf = (place?: SceneTime) => place && scenes[place.scene].from + place.after
  const moved = acts.flatMap(act => {
    const { all, moves } = act
    const inPart = (t: number) => timeOf(placeOf(t, act))
    return all.flatMap(sample => {
      const { t, k } = sample
      if (!k) return at(sample, inPart(t))
      const place = timeOf(placeOf(t))
      // In the middle of a run a pin keeps to that, and elsewhere it overtakes no move.
      if (place !== undefined && isMoving(moves, t)) return at(sample, inPart(t) ?? place)
      const i = indexAt(moves, t)
      const [before, next] = [i, i + 1].map(one => moves[one] && inPart(moves[one].t))
      return at(sample, place && clamp(place, before ?? 0, (next ?? Number.POSITIVE_INFINITY) - MOMENT))
    })
  })
  moved.sort((a, b) => a.t - b.t)
  return moved.length === track.length && moved.every((sample, i) => sample === track[i]) ? track : moved
}

/** The sample at that moment, if there is one. */
function at(sample: TrackSample, seconds: number | undefined): TrackSample | [] {
  if (seconds === undefined) return []
  // So fine that no change of speed, however often, leads it astray.
  const t = Math.round(seconds * 1e6) / 1e6
  return t === sample.t ? sample : { ...sample, t }
}
