// What the warriors of both sides wear, and the pieces of dress that nearly everybody here has.
import type { PartChoice, ToonOutfit } from '../../rig'
import { BRONZE } from '../ancient/materials'
import { kilt } from '../ancient/outfits'
import { C } from '../kit'

interface Plate {
  color?: string
  /** The leather strips under the breastplate, and the band along its lower edge. */
  strips?: string
  trim?: string
  /** The band along the tunic's edge. */
  hem?: string
  shins?: string
}

/** A breastplate and shin guards, bronze unless given, over a short tunic. */
export const armour = (cloth: string, { hem, shins = BRONZE, ...plate }: Plate): ToonOutfit => ({
  top: cloth, skirt: kilt(cloth, hem), socks: shins, deco: [{ type: 'greek-breastplate', ...plate }],
})

export const chiton = (choices: PartChoice) => [{ type: 'greek-chiton', ...choices }]

export const GOLD_CHITON = chiton({ border: C.gold, belt: C.gold })

export const GOLD_SANDALS = { type: 'rome-sandals', color: C.gold }
