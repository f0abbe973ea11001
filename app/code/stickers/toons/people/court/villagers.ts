// The folk who work in the castle and its village, in the order of their page. Saved movies name them by their ids.
import type { ToonSpec } from '../../rig'
import { belt, BOOTS, C, gown, HAIR, HANDS_ON_HIPS, LIFT, LIFT_BOTH, LIFT_LEFT, shirt, SKIN } from '../kit'
import { DARK_BELT } from './outfits'

const [S1, S2, S3, S4, S5, S6] = SKIN

const HOMESPUN = '#8a6a4a'
/** The lowest is sewn on clear of the buckle. */
const PATCHED = { type: 'patches', places: [[-0.5, 0.38, 0.2], [0.5, 0.56, -0.25], [-0.44, 0.77, 0.1]] }

const HOT_COCOA = { type: 'court-tankard', cocoa: C.brown, scale: 1.2 }

export const VILLAGERS: ToonSpec[] = [
  {
    id: 'court-blacksmith', name: 'Blacksmith', build: 'adult', skin: S5, shape: { torsoW: 50, limb: 25 },
    hat: { type: 'bandana', color: C.maroon, spots: false },
    outfit: { top: C.sand, sleeves: 'none', bottom: C.bark, shoes: C.black },
    extras: [{ type: 'short-beard', color: HAIR.black }, { type: 'apron', color: C.brown, pocket: false }],
    held: { r: 'hammer', l: 'court-tongs' },
    hands: LIFT,
  },
  {
    id: 'court-armourer', name: 'Armourer', build: 'adult', skin: S2,
    hair: { style: 'short', color: HAIR.sandy },
    outfit: { ...shirt(C.slate), bottom: C.brown, ...BOOTS, gloves: C.tan },
    extras: [{ type: 'apron', color: C.tan, pocket: false }, 'brows', { type: 'short-beard', color: HAIR.sandy }],
    held: { r: { type: 'hammer', scale: 1.4 }, l: { type: 'court-helmet', plume: false, scale: 1.2 } },
    hands: { l: 'hug', r: 'lift' },
  },
  {
    id: 'court-groom', name: 'Stable groom', skin: S4,
    hair: { style: 'short', color: HAIR.red }, hat: { type: 'flat-cap', color: C.tan },
    marks: [{ type: 'freckles' }],
    outfit: { ...shirt(C.cream), bottom: C.brown, ...BOOTS, deco: [{ type: 'waistcoat', color: C.green }] },
    held: { r: 'court-saddle', l: { type: 'carrot', scale: 1.5 } },
    hands: LIFT_LEFT,
  },
  {
    id: 'court-falconer', name: 'Falconer', build: 'adult', skin: S4,
    hair: { style: 'long', color: HAIR.dark }, hat: { type: 'robin-hat', color: C.brown, feather: C.white },
    outfit: { ...shirt(C.forest), bottom: C.tan, ...BOOTS, gloves: C.brown, deco: ['belt'] },
    extras: ['satchel', 'lashes'],
    held: { l: 'court-falcon' },
    hands: LIFT_LEFT,
  },
  {
    id: 'court-huntsman', name: 'Huntsman', build: 'adult', skin: S3,
    hair: { style: 'short', color: HAIR.brown }, hat: { type: 'court-wide-hat', color: C.forest, feather: C.red },
    outfit: { ...shirt(C.olive), bottom: C.brown, ...BOOTS, deco: [DARK_BELT] },
    extras: [{ type: 'short-beard', color: HAIR.brown }, { type: 'quiver', side: 'left' }],
    held: { r: { type: 'court-spear', band: C.red }, l: 'court-curved-horn' },
    hands: { r: 'fwd' },
  },
  {
    id: 'court-miller', name: 'Miller', build: 'adult', skin: S1, shape: { belly: 12 },
    hair: { style: 'curls', color: HAIR.flaxen, low: 0.14 },
    hat: { type: 'nightcap', color: C.white, fur: C.cream, linen: true, lift: 12 },
    outfit: { ...shirt('#f7dfa8'), bottom: C.sand, shoes: C.bark },
    extras: [{ type: 'moustache', color: HAIR.flaxen }, 'apron', 'court-sack'],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'court-innkeeper', name: 'Innkeeper', build: 'adult', skin: S2, shape: { belly: 26, torsoW: 48, hipW: 54 },
    hair: { style: 'sides', color: HAIR.brown }, marks: [{ type: 'rosy' }],
    outfit: { ...shirt(C.white), bottom: C.brown, shoes: C.bark, deco: [{ type: 'waistcoat', color: C.maroon }] },
    extras: [
      { type: 'moustache', curly: true, color: HAIR.brown }, { type: 'apron', kind: 'waist', color: C.cream },
    ],
    held: { r: HOT_COCOA, l: HOT_COCOA },
    hands: LIFT_BOTH,
  },
  {
    id: 'court-tailor', name: 'Tailor', build: 'adult', skin: S6,
    hair: { style: 'bun', color: HAIR.black },
    outfit: {
      ...shirt(C.lilac), skirt: { color: C.purple, len: 0.85, flare: 16 }, shoes: C.black, deco: [belt(C.purple)],
    },
    extras: ['glasses', 'court-tape'],
    held: { r: 'scissors', l: { type: 'basket', full: 'cloth', cloth: C.pink } },
    hands: { r: 'fwd' },
  },
  {
    id: 'court-merchant', name: 'Merchant', build: 'adult', skin: S5,
    hair: { style: 'short', color: HAIR.black },
    hat: { type: 'court-velvet-cap', color: C.teal, feather: C.yellow },
    outfit: {
      ...shirt(C.orange), skirt: { color: C.teal, len: 0.7, flare: 14, trim: C.gold }, bottom: C.black,
      shoes: C.black, deco: [belt(C.bark, C.gold)],
    },
    extras: [{ type: 'moustache', color: HAIR.black }, { type: 'fur-collar', color: C.tan }],
    held: { r: 'court-scales', l: { type: 'coin-bag', scale: 1.2 } },
    hands: LIFT,
  },
  {
    id: 'court-peasant', name: 'Farmer with a scythe', build: 'adult', skin: S4, shape: { zzz: [-124, -6] },
    hair: { style: 'short', color: HAIR.sandy }, hat: 'straw-hat',
    outfit: { ...shirt(C.sand), bottom: C.brown, shoes: C.bark, deco: [PATCHED, DARK_BELT] },
    extras: [{ type: 'short-beard', color: HAIR.sandy }],
    held: 'court-scythe',
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'court-monk', name: 'Monk writing a book', build: 'adult', skin: S2, shape: { belly: 10 },
    hair: { style: 'court-tonsure', color: HAIR.brown },
    outfit: { ...gown(HOMESPUN, 10), shoes: C.bark, deco: [{ type: 'obi', color: C.sand }] },
    held: {
      r: { type: 'quill', scale: 1.4 },
      l: { type: 'court-book', open: true, color: C.maroon, scale: 1.2 },
    },
    hands: { l: 'lift', r: 'fwd' },
  },
  {
    id: 'court-alchemist', name: 'Alchemist', build: 'adult', skin: S1,
    hair: { style: 'messy', color: HAIR.grey }, marks: [{ type: 'rosy' }],
    outfit: { ...gown(C.maroon, 12, C.gold), shoes: C.bark, deco: [belt(C.gold)] },
    extras: [
      'brows', 'glasses', { type: 'apron', color: C.tan, pocket: false, belt: C.gold },
    ],
    held: { r: { type: 'flask', color: C.lime, scale: 1.2 }, l: { type: 'potion', color: C.purple, scale: 1.2 } },
    hands: LIFT_BOTH,
  },
  {
    id: 'court-wanderer', name: 'Wanderer with a staff', build: 'adult', skin: S5, shape: { zzz: [-124, -6] },
    hair: { style: 'long', color: HAIR.sandy, cut: 14 }, hat: { type: 'court-wide-hat', color: HOMESPUN },
    outfit: { ...shirt(C.tan), bottom: C.brown, ...BOOTS, deco: ['belt'] },
    extras: [{ type: 'cloak', color: C.olive, down: 8 }, 'short-beard'],
    held: { r: { type: 'court-staff', top: 'bundle' } },
    hands: { l: 'hip', r: 'fwd' },
  },
]
