// The colours that several parts of four-legged animals fall back to.

/** Of horns, tusks and claws. */
export const CREAM = '#f6ecd0'
export const LEATHER = '#8a5a34'
export const BRASS = '#ffd23f'
export const WHITE = '#ffffff'

/** The colour of a setting that may also be `true`, for the usual one. */
export const colorOr = (setting: string | true, usual: string) => (setting === true ? usual : setting)
