// Keeps actors and sounds in step when the flipbook's frames come, go or stay longer. Pins hold on to their
// frames; what is recorded, and what sounds, keeps its time, and only waits while a new scene is on.
import { emit } from '../core/bus'
import { clamp } from '../core/numbers'
import type { Frame, Movie } from '../model/movie'
import type { Actor, TrackSample } from '../model/records'
import { PIN_GAP, toMs, trackPose } from './actors/tracks'

/** When a frame shows, in seconds. */
interface Turn {
  frame: Frame
  t0: number
  t1: number
}

function turnsOf({ frames, fps }: Movie): Turn[] {
  let ticks = 0
  return frames.map(frame => ({ frame, t0: ticks / fps, t1: (ticks += frame.hold) / fps }))
}

/** The pins after their frames have got other turns. One whose frame is gone goes to the next that is left. */
function followFrames(track: TrackSample[], then: readonly Turn[], now: readonly Turn[]): TrackSample[] {
  const turns = new Map(now.map(turn => [turn.frame, turn]))
  const whenNow = (t: number) => {
    const i = then.findLastIndex(({ t0 }) => t0 < t + PIN_GAP)
    const { frame, t0, t1 } = then[i]
    if (t > t1) return t - t1 + now.at(-1)!.t1
    const turn = turns.get(frame)
    if (turn) return turn.t0 + clamp((t - t0) / (t1 - t0), 0, 1) * (turn.t1 - turn.t0)
    return then.slice(i).flatMap(({ frame }) => turns.get(frame) ?? [])[0]?.t0
  }
  const moved = track.flatMap(pin => {
    const t = whenNow(pin.t)
    return t === undefined ? [] : { ...pin, t: toMs(t) }
  })
  // What was pinned to the next frame itself holds there.
  return moved.filter(({ t }, i) => !(moved[i + 1]?.t - t < PIN_GAP))
}

/** A stretch in which nothing goes on. */
interface Pause {
  at: number
  seconds: number
}

const isAfter = (t: number, { at }: Pause) => t > at - PIN_GAP

/** The recorded moves with a pause, in which the actor stays where it is. */
function pauseMoves(actor: Actor, pause: Pause): TrackSample[] {
  const { track } = actor
  const before = track.filter(({ t }) => !isAfter(t, pause))
  const after = track.slice(before.length).map(sample => ({ ...sample, t: toMs(sample.t + pause.seconds) }))
  if (!before.length || !after.length || after[0].cut) return [...before, ...after]
  const { x, y, s, r, f } = trackPose(actor, pause.at)
  const still = [pause.at, pause.at + pause.seconds].map(t => ({ t: toMs(t), x, y, s, r, f }))
  return [...before, ...still.filter(({ t }) => t < after[0].t), ...after]
}

const isSame = (a: readonly TrackSample[], b: readonly TrackSample[]) =>
  a === b || (a.length === b.length && a.every(({ t }, i) => t === b[i].t))

/**
 * Makes a change to the frames and keeps the rest in step with them. `scene` is the index of a scene that the
 * change puts in. The answer puts actors and sounds back.
 */
export function inStep(movie: Movie, change: () => void, scene = movie.frames.length): () => void {
  const then = turnsOf(movie)
  change()
  const now = turnsOf(movie)
  const pause = then[scene] && { at: then[scene].t0, seconds: now.at(-1)!.t1 - then.at(-1)!.t1 }

  const moves = movie.actors.flatMap(actor => {
    const before = actor.track
    const isPinned = before.every(sample => sample.k)
    const after = isPinned ? followFrames(before, then, now) : pause ? pauseMoves(actor, pause) : before
    return isSame(before, after) ? [] : { actor, before, after }
  })
  const waiting = movie.clips.filter(({ start }) => pause && isAfter(start, pause))
  const starts = waiting.map(({ start }) => start)

  const put = (track: 'before' | 'after', wait: number) => {
    for (const move of moves) move.actor.track = move[track]
    for (const [i, clip] of waiting.entries()) clip.start = starts[i] + wait
    if (moves.length) movie.touch('actors')
    if (moves.length) emit('actors:changed')
    if (waiting.length) emit('clips:changed')
  }
  put('after', pause?.seconds ?? 0)
  return () => put('before', 0)
}
