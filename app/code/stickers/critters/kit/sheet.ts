// The sheet that every animal is drawn on, facing left.

export const SHEET_W = 600
export const SHEET_H = 460

/** Feet stand on this line, so that all looks of an animal line up. */
export const GROUND = 420
