// Where new actors come on: beside those who stand there already, and only in the scene on stage when moves count
// for "This frame".
import { H, W } from '../../core/config'
import { state } from '../../core/state'
import type { Actor, TrackSample } from '../../model/records'
import { onAt, type Stretch, scenesOf } from '../scenes/scenes'
import { basePose } from './poses'
import { spriteOf } from './sprites'
import { indexAt, isSamePose, PIN_GAP, type Pose, ownPose, roundTime } from './tracks'

type Place = Pick<Pose, 'x' | 'y'>

/** Room for the borders of two stickers, in stage pixels. */
const GAP = 30
/** How far apart the places are that are tried, in stage pixels. */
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
  const box = boxOf(actor, ownPose(actor))
  const reach = Math.max(0, (W - box.w) / 2)
  const steps = Array.from({ length: Math.floor(reach / STEP) + 1 }, (_, i) => i * STEP)
  const places = rows(box).flatMap(y => steps.flatMap(by => [by, -by].map(dx => ({ x: W / 2 + dx, y }))))
  Object.assign(actor, freest(box, places, state.time))
}

const isInSight = ({ x, y, w, h }: Box) =>
  Math.abs(x - W / 2) < (W + w) / 2 && Math.abs(y - H / 2) < (H + h) / 2

export const isEverInSight = (actor: Actor) =>
  (actor.track.length ? actor.track : [ownPose(actor)]).some(pose => isInSight(boxOf(actor, pose)))

/** A place in the wings, at the height of that pose and free at that moment. */
function wingsFor(actor: Actor, pose: Pose, t: number): Pose {
  const box = boxOf(actor, pose)
  const wings = [W + box.w / 2 + GAP, -box.w / 2 - GAP]
  const places = rows(box).flatMap(y => wings.map(x => ({ x, y })))
  return { ...pose, ...freest(box, places, t) }
}

/** A pin that an actor jumps to. On the very first frame it tells who has come on with that scene. */
const jumpTo = (t: number, { x, y, s, r, f }: Pose): TrackSample => ({
  t: roundTime(t),
  ...{ x, y, s, r, f },
  cut: true,
  k: 1,
})

/** Lets a newcomer come on with the scene on stage, and wait in the wings before and after it. */
export function joinScene(actor: Actor) {
  const movie = state.movie!
  const now = movie.frameStart(state.frameIndex)
  const { from, to } = onAt(scenesOf(movie), now)
  const isLast = to === Number.POSITIVE_INFINITY
  const here = ownPose(actor)
  const away = wingsFor(actor, here, from || isLast ? 0 : to)
  actor.track = [
    ...(from ? [jumpTo(0, away)] : []),
    jumpTo(from, here),
    // It is pinned to its frame, too: see `newcomerIn`.
    ...(now > from ? [jumpTo(now, here)] : []),
    ...(isLast ? [] : [jumpTo(to, away)]),
  ]
}

/**
 * The two pins of a newcomer who has come on with a scene and stands there as on the frame on which it was added. They
 * are one place until the child parts them.
 */
export function newcomerIn({ track }: Actor, { from, to }: Stretch): TrackSample[] {
  const i = track.findIndex(({ t }) => t > from - PIN_GAP)
  const pair = track.slice(i, i + 2)
  const [first, second] = pair
  const isOne = second?.t < to - PIN_GAP && pair.every(({ k, cut }) => k && cut) && isSamePose(first, second)
  return isOne ? pair : []
}

/** Whether it waits in the wings but for that scene. */
function comesOnWith(actor: Actor, { from, to }: Stretch): boolean {
  const i = indexAt(actor.track, from)
  const [before, here] = [actor.track[i - 1], actor.track[i]]
  // Whoever has come on with a later scene was in the wings before it.
  if (!here?.cut || (from && !before)) return false
  if (from - here.t > PIN_GAP || !isInSight(boxOf(actor, here))) return false
  const other = before ?? (to < Number.POSITIVE_INFINITY && basePose(actor, to))
  return (before ?? here).k === 1 && !(other && isInSight(boxOf(actor, other)))
}

/** Where an actor waits while a new scene is on stage, if it has come on with the one before. */
export const placeAway = (actor: Actor, before: Stretch): Pose | undefined =>
  comesOnWith(actor, before) ? wingsFor(actor, basePose(actor, before.from), before.from) : undefined
