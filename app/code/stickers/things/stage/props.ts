// The colours that the players' things share.

/** The red of a stage curtain. */
export const VELVET = '#e8324a'

/** The pale face of the mask that weeps. */
export const TRAGEDY = '#8fb4ff'

export const BLUSH = '#ff8fb0'
