// The colours that several keepsakes share.

/** The blue of painted pottery and tiles. */
export const DELFT = '#2f5fc4'
