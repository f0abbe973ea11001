// What the ancient world is made of.

export const STEEL = '#c9d2de'
export const BLADE = '#e3ebf2'
export const BRONZE = '#e0a04a'
export const BRASS = '#f2cf5c'
export const LEATHER = '#8a5a2b'
export const HIDE = '#c98d52'
export const WOOD = '#a8743a'

/** The purple of rulers. */
export const TYRIAN = '#a23bb5'
