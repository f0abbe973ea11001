// Where new actors come on: beside those who stand there already, and only in the scene on stage when moves count
// for "This frame".
import { H, W } from '../../core/config'
import { state } from '../../core/state'
import type { Actor, TrackSample } from '../../model/records'
import { basePose } from './poses'
import { spriteOf } from './sprites'
import { type Pose, restOf, toMs } from './tracks'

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

/** Lets a newcomer come on with the scene on stage, and wait in the wings before and after it. */
export function joinScene(actor: Actor) {
  const { movie, frameIndex } = state
  const { frames } = movie!
  const isElsewhere = ({ bgId }: { bgId: string }) => bgId !== frames[frameIndex].bgId
  const first = frames.slice(0, frameIndex).findLastIndex(isElsewhere) + 1
  const next = frames.findIndex((frame, i) => i > frameIndex && isElsewhere(frame))
  if (!first && next < 0) return

  const pin = (index: number, pose: Pose): TrackSample => ({
    t: toMs(movie!.frameStart(index)),
    ...pose,
    ...(index && { cut: true }),
    k: 1,
  })
  const here = restOf(actor)
  const box = boxOf(actor, here)
  const wings = [W + box.w / 2 + GAP, -box.w / 2 - GAP]
  const places = rows(box).flatMap(y => wings.map(x => ({ x, y })))
  const away = { ...here, ...freest(box, places, movie!.frameStart(first ? 0 : next)) }
  actor.track = [
    pin(0, first ? away : here),
    ...(first ? [pin(first, here)] : []),
    ...(next < 0 ? [] : [pin(next, away)]),
  ]
}
