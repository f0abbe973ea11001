// Pins hold on to their frames: they move along when frames come, go or stay longer. Whoever has been recorded
// keeps to the time, as the sounds do.
import { emit } from '../../core/bus'
import { clamp } from '../../core/util'
import type { Frame, Movie } from '../../model/movie'
import type { TrackSample } from '../../model/records'
import { PIN_GAP } from './tracks'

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

/** The track after its frames have got other turns. A pin whose frame is gone goes to the next that is left. */
function follow(track: readonly TrackSample[], then: readonly Turn[], now: readonly Turn[]): TrackSample[] {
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
    return t === undefined ? [] : { ...pin, t: Math.round(t * 1000) / 1000 }
  })
  // What was pinned to the next frame itself holds there.
  return moved.filter(({ t }, i) => !(moved[i + 1]?.t - t < PIN_GAP))
}

/** Makes a change to the frames, and the pins move along. The answer puts the pins back. */
export function withPins(movie: Movie, change: () => void): () => void {
  const then = turnsOf(movie)
  change()
  const now = turnsOf(movie)
  const moves = movie.actors.flatMap(actor => {
    const before = actor.track
    if (!before.every(sample => sample.k)) return []
    const after = follow(before, then, now)
    const isSame = after.length === before.length && after.every(({ t }, i) => t === before[i].t)
    return isSame ? [] : { actor, before, after }
  })
  const put = (which: 'before' | 'after') => {
    if (!moves.length) return
    for (const move of moves) move.actor.track = move[which]
    movie.touch('actors')
    emit('actors:changed')
  }
  put('after')
  return () => put('before')
}
