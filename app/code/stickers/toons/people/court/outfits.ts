// The clothes that many people of castles and legends have in common, for spreading into an outfit.
import type { PartChoice, ToonOutfit } from '../../rig'
import { C, type CoatOfArms } from '../kit'

export const shirt = (top: string): ToonOutfit => ({ top, sleeves: 'long' })

/** A shirt that goes on as a skirt of the same cloth. */
export const tunic = (color: string, len: number, flare: number, trim?: string): ToonOutfit => ({
  ...shirt(color), skirt: { color, len, flare, trim },
})

/** It reaches the ankles. */
export const gown = (color: string, flare: number, trim?: string) => tunic(color, 1, flare, trim)

export const BOOTS: ToonOutfit = { socks: C.bark, shoes: C.bark }

/** Steel from the neck to the toes. */
export const armour = (color: string): ToonOutfit => ({
  ...shirt(color), bottom: C.steel, shoes: C.slate, gloves: color,
})

export const MAIL = armour(C.grey)

/** Mail, and the hem of the surcoat that is worn over it. */
export const knightIn = (color: string, trim?: string): ToonOutfit => ({
  ...MAIL, skirt: { color, len: 0.34, flare: 6, trim },
})

export const belt = (color: string, buckle?: string): PartChoice => ({ type: 'belt', color, buckle })

export const DARK_BELT = belt(C.bark)

export const surcoatOf = (arms: CoatOfArms): PartChoice => ({ type: 'court-surcoat', ...arms })

/** Only a strip down the front. */
export const tabardOf = (arms: CoatOfArms) => surcoatOf({ ...arms, narrow: true })
