// The clothes that people of many packs have in common, for spreading into an outfit.
import type { PartChoice, ToonOutfit, ToonSkirt } from '../../rig'
import { C } from './colors'

export const shirt = (top: string): ToonOutfit => ({ top, sleeves: 'long' })

export const shorts = (bottom: string): ToonOutfit => ({ bottom, shorts: true })

/** Top and skirt of one cloth. */
export const dress = (color: string, skirt: Omit<ToonSkirt, 'color'>): ToonOutfit => ({
  top: color, skirt: { color, ...skirt },
})

/** A shirt that goes on as a skirt of the same cloth: also a coat, or a robe. */
export const tunic = (color: string, len: number, flare: number, trim?: string): ToonOutfit => ({
  ...shirt(color), skirt: { color, len, flare, trim },
})

/** A long coat, parted in front below the waist. Its lapels are a decoration. */
export const coat = (color: string, len = 0.34, flare = 10, trim?: string): ToonOutfit => ({
  ...shirt(color), skirt: { color, len, flare, trim, open: true },
})

/** It reaches the ankles. */
export const gown = (color: string, flare: number, trim?: string) => tunic(color, 1, flare, trim)

/** Socks cover the shins, so with shoes of their colour they are boots. */
export const boots = (color: string): ToonOutfit => ({ socks: color, shoes: color })

export const BOOTS = boots(C.bark)

export const belt = (color: string, buckle?: string): PartChoice => ({ type: 'belt', color, buckle })
