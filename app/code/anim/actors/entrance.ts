// Where new actors come on: beside those who stand there already, and only in the scene on stage when moves count
// for "This frame".
import { H, W } from '../../core/config'
import { state } from '../../core/state'
import type { Actor, TrackSample } from '../../model/records'
import { basePose } from './poses'
import { spriteOf } from './sprites'
import { indexAt, PIN_GAP, type Pose, restOf, toMs, trackPose } from './tracks'

type Place = Pick<Pose, 'x' | 'y'>

/** Room for the borders of two stickers, in stage pixels. */
const GAP = 30
/** Places are tried so far apart. */
const STEP = 20

interface Box extends Place {
  w: number
  h: number
}

function boxOf(actor: Actor, { x, y, s }: Pose): Box {
  const sprite = spriteOf(actor)
  return { x, y, w: (sprite?.w ?? 0) * s, h: (sprite?.h ?? 0) * s }
}

/** How much two of them cover each other. */
const shared = (a: Box, b: Box) =>
  Math.max(0, (a.w + b.w) / 2 + GAP - Math.abs(a.x - b.x)) *
  Math.max(0, (a.h + b.h) / 2 + GAP - Math.abs(a.y - b.y))

/** The first of the places in which the newcomer covers the least of the others at that moment. */
function freest(newcomer: Box, places: readonly Place[], t: number): Place {
  const others = state.movie!.actors.map(actor => boxOf(actor, basePose(actor, t)))
  const crowding = places.map(place =>
    others.reduce((sum, other) => sum + shared({ ...newcomer, ...place }, other), 0),
  )
  return places[crowding.indexOf(Math.min(...crowding))]
}

/** Heights to stand at: that one first, then the ground, then the top. */
const rows = ({ y, h }: Box) => [y, Math.max(y, H - h / 2), Math.min(y, h / 2)]

/** Puts a newcomer in the middle, or else as near to it as there is room. */
export function standFree(actor: Actor) {
  const box = boxOf(actor, restOf(actor))
  const reach = Math.max(0, (W - box.w) / 2)
  const steps = Array.from({ length: Math.floor(reach / STEP) + 1 }, (_, i) => i * STEP)
  const places = rows(box).flatMap(y => steps.flatMap(by => [by, -by].map(dx => ({ x: W / 2 + dx, y }))))
  Object.assign(actor, freest(box, places, state.time))
}

const isInSight = ({ x, y, w, h }: Box) =>
  Math.abs(x - W / 2) < (W + w) / 2 && Math.abs(y - H / 2) < (H + h) / 2

/** A place in the wings, at the height of that pose and free at that moment. */
function wingsFor(actor: Actor, pose: Pose, t: number): Pose {
  const box = boxOf(actor, pose)
  const wings = [W + box.w / 2 + GAP, -box.w / 2 - GAP]
  const places = rows(box).flatMap(y => wings.map(x => ({ x, y })))
  return { ...pose, ...freest(box, places, t) }
}

/** The first frame of that frame's scene, and of the next scene; -1 when there is none. */
function sceneAround(index: number) {
  const { frames } = state.movie!
  const isElsewhere = ({ bgId }: { bgId: string }) => bgId !== frames[index].bgId
  const first = frames.slice(0, index).findLastIndex(isElsewhere) + 1
  const next = frames.findIndex((frame, i) => i > index && isElsewhere(frame))
  return { first, next }
}

/** A pin that an actor jumps to. On the very first frame it tells who has come on with that scene. */
const jumpTo = (t: number, { x, y, s, r, f }: Pose): TrackSample => ({
  t: toMs(t),
  ...{ x, y, s, r, f },
  cut: true,
  k: 1,
})

/** Lets a newcomer come on with the scene on stage, and wait in the wings before and after it. */
export function joinScene(actor: Actor) {
  const movie = state.movie!
  const { first, next } = sceneAround(state.frameIndex)
  const here = restOf(actor)
  const away = wingsFor(actor, here, movie.frameStart(first ? 0 : next))
  actor.track = [
    ...(first ? [jumpTo(0, away)] : []),
    jumpTo(movie.frameStart(first), here),
    ...(next < 0 ? [] : [jumpTo(movie.frameStart(next), away)]),
  ]
}

/** Whether it has waited in the wings for the scene that begins there. */
function comesOnAt(actor: Actor, t: number): boolean {
  const i = indexAt(actor.track, t)
  const [before, here] = [actor.track[i - 1], actor.track[i]]
  if (!here?.cut || t - here.t > PIN_GAP || !isInSight(boxOf(actor, here))) return false
  return !before || (before.k === 1 && !isInSight(boxOf(actor, before)))
}

/** Lets those who have come on with the scene before wait while the new one is on stage. */
export function sitOutNewScene() {
  const { movie, frameIndex } = state
  const { first } = sceneAround(frameIndex - 1)
  const [before, start, end] = [first, frameIndex, frameIndex + 1].map(i => movie!.frameStart(i))
  for (const actor of movie!.actors.filter(actor => comesOnAt(actor, before))) {
    const { track } = actor
    const later = track.slice(indexAt(track, end - PIN_GAP) + 1)
    const isBack = frameIndex === movie!.frames.length - 1 || later[0]?.t < end + PIN_GAP
    actor.track = [
      ...track.slice(0, indexAt(track, start) + 1),
      jumpTo(start, wingsFor(actor, trackPose(actor, start), start)),
      ...(isBack ? [] : [jumpTo(end, trackPose(actor, end))]),
      ...later,
    ]
  }
}
