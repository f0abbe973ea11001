// What several people of the fairy tales have on.
import type { ToonOutfit, ToonSkirt } from '../../rig'
import { C } from '../kit'

export const BOOTS = { socks: C.bark, shoes: C.bark }

/** Round and rosy. */
export const NOSE = { type: 'nose', color: '#f4a07e', size: 9 }

export const FROWN = 'fairy-frown-brows'

/** Top and skirt of one cloth. With a short skirt it is a tunic. */
export const dress = (color: string, skirt: Omit<ToonSkirt, 'color'>): ToonOutfit => ({
  top: color,
  skirt: { color, ...skirt },
})

/** The same with long sleeves. */
export const gown: typeof dress = (color, skirt) => ({ ...dress(color, skirt), sleeves: 'long' })
