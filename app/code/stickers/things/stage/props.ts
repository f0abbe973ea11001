// The colours that the players' things share.

/** The red of a stage curtain. */
export const VELVET = '#e8324a'

export const BLUSH = '#ff8fb0'
