// What shows that a thing is rushing to the right: the streaks and the dust that it leaves behind.
import { C, GROUND, type Lump, type Pen, puff } from '../kit'

export type Streak = readonly [left: number, y: number, right: number]

/** Each streak climbs by `rise` from its left end to its right. */
export function streaks(g: Pen, rise: number, list: readonly Streak[]) {
  for (const [left, y, right] of list) g.limb([[left, y], [right, y - rise]], 7, C.white, { lw: 4.5 })
}

export function dust(g: Pen, lumps: readonly Lump[]) {
  puff(g, lumps, C.cream, { lw: 5, floor: GROUND })
}
