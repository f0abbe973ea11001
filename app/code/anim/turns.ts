// When frames and scenes show, before a change to the flipbook and after it.
import type { Frame, Movie } from '../model/movie'

/** When a frame shows, in seconds. */
export interface Turn {
  frame: Frame
  t0: number
  t1: number
}

export function turnsOf({ frames, fps }: Movie): Turn[] {
  let ticks = 0
  return frames.map(frame => ({ frame, t0: ticks / fps, t1: (ticks += frame.hold) / fps }))
}

/** When a scene begins, before a change and after it. `first` and `firstNow` are its first frames. */
export interface Opening {
  first: Frame
  firstNow: Frame
  then: number
  now: number
}

/** The scenes that there were. One that the change has parted in two counts as two. */
export function openingsOf(then: readonly Turn[], now: readonly Turn[]): Opening[] {
  const isFirst = (turns: readonly Turn[], i: number) => turns[i].frame.bgId !== turns[i - 1]?.frame.bgId
  const turns = new Map(now.map((turn, i) => [turn.frame, { ...turn, isFirst: isFirst(now, i) }]))
  return then.flatMap(({ frame, t0 }, i) => {
    const isParted = i > 0 && turns.get(frame)?.isFirst && turns.has(then[i - 1].frame)
    if (!isFirst(then, i) && !isParted) return []
    // What went on in a scene that is gone does so in the next.
    const heir = then.slice(i).flatMap(({ frame }) => turns.get(frame) ?? [])[0]
    return { first: frame, firstNow: heir?.frame ?? frame, then: t0, now: heir?.t0 ?? t0 }
  })
}
