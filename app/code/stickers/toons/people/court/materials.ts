// What the things of a castle are made of.

/** Polished, as helmets are. */
export const ARMOUR = '#c9d2de'
export const BRASS = '#e8c04a'
export const OAK = '#b5803f'
export const VELVET = '#c0283f'
