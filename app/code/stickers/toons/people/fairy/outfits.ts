// What several people of the fairy tales have on.
import { dress } from '../kit'

/** Round and rosy. */
export const NOSE = { type: 'nose', color: '#f4a07e', size: 9 }

export const FROWN = 'fairy-frown-brows'

/** A dress with long sleeves. */
export const gown: typeof dress = (color, skirt) => ({ ...dress(color, skirt), sleeves: 'long' })
