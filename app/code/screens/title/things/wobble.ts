// The springs and the small arithmetic with which the kingdom's things move.
import { clamp } from '../../../core/numbers'

/** A poke adds to one of the speeds, and `settle` brings the thing back to rest. */
export interface Wobble {
  /** Squash: above 0 wider and lower. */
  sq: number
  sqv: number
  /** Twist. */
  tw: number
  twv: number
}

type Springs = readonly [squashPull: number, squashDrag: number, twistPull: number, twistDrag: number]

const STURDY: Springs = [190, 9, 140, 7]

export const wobbly = (): Wobble => ({ sq: 0, sqv: 0, tw: 0, twv: 0 })

export function settle(w: Wobble, dt: number, springs = STURDY) {
  w.sqv += (-springs[0] * w.sq - springs[1] * w.sqv) * dt
  w.sq += w.sqv * dt
  w.twv += (-springs[2] * w.tw - springs[3] * w.twv) * dt
  w.tw += w.twv * dt
}

/** The value moved towards its goal by at most `step`. */
export const towards = (value: number, goal: number, step: number) => value + clamp(goal - value, -step, step)

/** How far above the ground something is, upward negative, and its speed. */
interface Hop {
  hop: number
  hopV: number
}

export function fall(thing: Hop, pull: number, dt: number) {
  thing.hopV += pull * dt
  thing.hop = Math.min(0, thing.hop + thing.hopV * dt)
  if (thing.hop === 0) thing.hopV = 0
}
