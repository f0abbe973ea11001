// The sheet that robots, aliens and saucers are drawn on, from the front. Left and right are the viewer's.

export const SHEET_W = 680
export const SHEET_H = 520
export const CENTRE = 340
export const GROUND = 498

export type Side = -1 | 1

/** Left, then right: the order in which pairs are drawn and kept. */
export const SIDES = [-1, 1] as const

/** The left or the right one of a pair. */
export const onSide = <T>(pair: readonly [T, T], side: number): T => pair[side < 0 ? 0 : 1]
