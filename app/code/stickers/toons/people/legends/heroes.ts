// King Arthur's court, Robin Hood's band and the heroes of old stories, in the order of their page. Saved
// movies name them by their ids.
import type { ToonOutfit, ToonSpec } from '../../rig'
import { ARMOUR, VELVET } from '../court/materials'
import { armour, DARK_BELT, knightIn, surcoatOf, tabardOf } from '../court/outfits'
import { belt, BOOTS, C, type CoatOfArms, gown, HAIR, LIFT, LIFT_BOTH, LIFT_LEFT, NO_LEGS, shirt, SKIN, tunic } from '../kit'

const [S1, S2, S3, S4, S5, S6] = SKIN

const EXCALIBUR = { type: 'court-blade', shine: true }
const ARTHURS_ARMS: CoatOfArms = { color: C.blue, charge: 'crown', count: 3, ink: C.gold }
const RED_BENDS: CoatOfArms = { color: C.white, split: 'bends', color2: C.red }
const MOSS = '#2f7a3a'
/** Eight moons on a wizard's robe, clear of his beard. */
const ROUND_BEARD = [
  [-1.04, 0.36], [0.94, 0.36], [-0.64, 0.56], [0.62, 0.54], [-1.04, 0.78], [-0.34, 0.81], [0.36, 0.79], [1.04, 0.76],
]
/** For a black moustache over a beard as black. */
const ON_BLACK = '#57433a'

export const ROUND_TABLE: ToonSpec[] = [
  {
    id: 'legend-king-arthur', name: 'King Arthur', build: 'adult', skin: S3,
    hair: { style: 'short', color: HAIR.brown }, hat: { type: 'crown', gem: C.red },
    outfit: {
      ...knightIn(C.blue, C.gold),
      deco: [surcoatOf({ ...ARTHURS_ARMS, down: 13 }), belt(C.bark, C.gold)],
    },
    extras: ['short-beard', { type: 'cape', color: C.red, down: 12 }],
    held: { r: EXCALIBUR },
    hands: { r: 'up' },
  },
  {
    id: 'legend-merlin', name: 'Merlin', build: 'adult', skin: S2,
    hair: { style: 'long', color: HAIR.white }, hat: { type: 'laurel', color: '#4f9a3a' },
    outfit: {
      ...gown('#33407a', 14, C.silver), shoes: C.bark,
      deco: [{ type: 'moons', color: C.silver, places: ROUND_BEARD }, belt(C.silver, C.teal)],
    },
    extras: [{ type: 'beard', long: true }, 'brows', 'legend-owl'],
    held: { r: { type: 'magic-staff', top: 'crystal', gem: C.teal, color: C.wood } },
    hands: { l: 'out', r: 'fwd' },
  },
  {
    id: 'legend-guinevere', name: 'Queen Guinevere', build: 'adult', skin: S1,
    hair: { style: 'long', color: HAIR.auburn }, hat: { type: 'crown', gem: C.sky },
    outfit: { ...gown('#e0507e', 26, C.gold), shoes: C.gold, deco: [belt(C.gold, C.sky)] },
    extras: ['lashes', { type: 'necklace', color: C.gold, pendant: C.sky }],
    held: { r: { type: 'flower', color: C.white } },
    hands: LIFT,
  },
  {
    id: 'legend-lancelot', name: 'Sir Lancelot', build: 'adult', skin: S4,
    hair: { style: 'short', color: HAIR.dark }, hat: { type: 'knight-helmet', plume: C.white },
    outfit: { ...knightIn(C.white), deco: [surcoatOf(RED_BENDS), DARK_BELT] },
    extras: ['pauldrons'],
    held: { r: 'court-blade', l: { type: 'legend-shield', ...RED_BENDS } },
  },
  {
    id: 'legend-galahad', name: 'Sir Galahad', build: 'adult', skin: S1,
    hair: { style: 'side', color: HAIR.blond, locks: true },
    outfit: {
      ...knightIn(C.white, C.gold), deco: [surcoatOf({ color: C.white, charge: 'sun', ink: C.gold }), belt(C.gold)],
    },
    extras: [{ type: 'cape', color: C.sky }],
    held: { r: 'court-blade', l: { type: 'court-goblet', shine: true } },
    hands: LIFT_LEFT,
  },
  {
    id: 'legend-green-knight', name: 'Green Knight', build: 'adult', skin: '#c6eeb0',
    shape: { torsoW: 52, hipW: 48, limb: 26 },
    hair: { style: 'long', color: MOSS },
    outfit: {
      ...tunic('#5fd06a', 0.4, 10, C.gold), bottom: MOSS, shoes: C.forest, gloves: C.green,
      deco: [belt(C.gold, C.forest)],
    },
    extras: [{ type: 'beard', color: MOSS }, { type: 'brows', color: MOSS }],
    held: { r: { type: 'court-battle-axe', color: '#c8f0b0', handle: C.forest }, l: 'legend-holly' },
    hands: { l: 'low', r: 'lift' },
  },
  {
    id: 'legend-morgan-le-fay', name: 'Morgan le Fay', build: 'adult', skin: S2,
    hair: { style: 'longbangs', color: HAIR.black }, hat: 'legend-moon-circlet',
    outfit: { ...gown('#2f7a6e', 24, C.silver), shoes: C.black, deco: [{ type: 'moons', color: C.silver }] },
    extras: ['lashes', { type: 'collar-cape', color: C.maroon, lining: C.gold, high: true }],
    held: { r: { type: 'court-falcon', kind: 'raven' } },
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'legend-lady-of-the-lake', name: 'Lady of the lake', build: 'adult', skin: S1, shape: NO_LEGS,
    hair: { style: 'longbangs', color: HAIR.flaxen },
    hat: { type: 'flower-crown', colors: [C.white, C.ice, C.white] },
    outfit: {
      ...shirt(C.ice), skirt: { color: C.ice, len: 1, flare: 20, wavy: true, trim: C.white },
      deco: [belt(C.silver, C.sky)],
    },
    extras: ['lashes', 'legend-ripples'],
    held: { r: EXCALIBUR },
    hands: { r: 'up' },
  },
]

const LINCOLN_GREEN = '#4caf50'

export const SHERWOOD: ToonSpec[] = [
  {
    id: 'legend-robin-hood', name: 'Robin Hood', build: 'adult', skin: S4,
    hair: { style: 'short', color: HAIR.brown }, hat: { type: 'court-liripipe', color: C.forest },
    outfit: {
      ...shirt(LINCOLN_GREEN), skirt: { color: LINCOLN_GREEN, len: 0.3, flare: 8, wavy: true }, bottom: C.brown,
      ...BOOTS, deco: [DARK_BELT],
    },
    extras: ['short-beard', { type: 'cape', color: C.forest }, { type: 'quiver', side: 'left' }],
    held: { r: 'legend-golden-arrow', l: 'legend-bow' },
    hands: { l: 'out' },
  },
  {
    id: 'legend-maid-marian', name: 'Maid Marian', build: 'adult', skin: S2,
    hair: { style: 'longcurly', color: HAIR.auburn, between: 0.8 }, hat: { type: 'flower-crown', lift: 5 },
    outfit: { ...tunic(C.forest, 0.95, 22, C.gold), shoes: C.bark, deco: [belt(C.gold)] },
    extras: ['lashes', { type: 'quiver', out: 22 }],
    held: { r: { type: 'legend-golden-arrow', color: C.tan, feather: C.pink, shine: false }, l: 'legend-bow' },
    hands: { l: 'out', r: 'hip' },
  },
  {
    id: 'legend-little-john', name: 'Little John', build: 'adult', skin: S5,
    shape: { torsoW: 54, hipW: 50, limb: 27, torsoH: 118, legH: 124, headRx: 60 },
    hair: { style: 'messy', color: HAIR.dark },
    outfit: { ...tunic(C.olive, 0.3, 8), bottom: C.brown, ...BOOTS, deco: [DARK_BELT] },
    extras: ['short-beard', 'brows'],
    held: { r: { type: 'court-staff', len: 1.05 } },
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'legend-friar-tuck', name: 'Friar Tuck', build: 'adult', skin: S5,
    shape: { belly: 30, torsoW: 54, hipW: 68, headRx: 62 },
    hair: { style: 'court-tonsure', color: HAIR.brown }, marks: [{ type: 'rosy' }],
    outfit: { ...gown('#9a6a3a', 14), shoes: C.bark },
    extras: ['legend-rope-belt'],
    held: 'meat',
    hands: LIFT,
  },
  {
    id: 'legend-will-scarlet', name: 'Will Scarlet', build: 'adult', skin: S1,
    hair: { style: 'bob', color: HAIR.blond, low: 0.17 }, hat: { type: 'court-velvet-cap', color: C.red, feather: C.white, lift: 4 },
    outfit: { ...shirt(C.red), bottom: C.red, ...BOOTS, deco: [{ type: 'half', color: VELVET }, DARK_BELT] },
    extras: [{ type: 'scabbard', empty: true }],
    held: 'court-blade',
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'legend-sheriff', name: 'Sheriff of Nottingham', build: 'adult', skin: S6,
    hair: { style: 'short', color: HAIR.black }, hat: { type: 'court-velvet-cap', color: C.black, feather: C.red },
    outfit: {
      ...shirt(C.maroon), skirt: { color: C.black, len: 0.5, flare: 10, trim: C.gold }, bottom: C.black, ...BOOTS,
      deco: [{ type: 'trim', color: C.gold }],
    },
    extras: [
      { type: 'short-beard', color: HAIR.black }, { type: 'moustache', curly: true, color: ON_BLACK },
      'court-chain', { type: 'cape', color: C.black, down: -9 },
    ],
    held: { r: { type: 'coin-bag', scale: 1.3 }, l: { type: 'legend-wanted-scroll', scale: 1.5 } },
    hands: LIFT_BOTH,
  },
]

const GREEN_DRAGON: CoatOfArms = { color: C.gold, charge: 'dragon', ink: C.green }
const MUSKETEER: ToonOutfit = { ...shirt(C.white), bottom: C.slate, ...BOOTS, gloves: C.tan }
const KINGS_ARMS: CoatOfArms = { color: C.blue, charge: 'fleur', ink: C.white }
const KINGS_TABARD = tabardOf(KINGS_ARMS)
/** He sits on a thing as high as his legs would be, so he is equally tall in every look. */
const ASTRIDE = { ...NO_LEGS, legH: 138, seatH: 138 }
const RAPIER = { type: 'court-blade', kind: 'rapier' }

export const OLD_STORIES: ToonSpec[] = [
  {
    id: 'legend-william-tell', name: 'William Tell', build: 'adult', skin: S4,
    hair: { style: 'curly', color: HAIR.brown, low: 0.1 },
    hat: { type: 'court-wide-hat', color: C.olive, feather: C.red, lift: 11 },
    outfit: {
      ...shirt(C.white), bottom: C.brown, ...BOOTS,
      deco: [{ type: 'waistcoat', color: C.red, buttons: C.gold }, DARK_BELT],
    },
    extras: ['short-beard'],
    held: { r: { type: 'court-crossbow', bow: C.wood, color: '#a8743a' } },
    hands: { r: 'lift' },
  },
  {
    id: 'legend-tells-son', name: "Tell's son with the apple", skin: S3,
    hair: { style: 'bangs', color: HAIR.blond }, hat: 'legend-apple-on-head',
    outfit: {
      ...shirt(C.white), bottom: C.brown, shorts: true, socks: C.white, shoes: C.bark,
      deco: [{ type: 'braces', color: C.red }],
    },
  },
  {
    id: 'legend-dragon-slayer', name: 'Dragon slayer', build: 'adult', skin: S2,
    hair: { style: 'short', color: HAIR.sandy }, hat: { type: 'knight-helmet', plume: C.green },
    outfit: { ...knightIn(C.gold), deco: [surcoatOf(GREEN_DRAGON), DARK_BELT] },
    extras: ['pauldrons'],
    held: {
      r: { type: 'court-lance', stripe: C.green, pennant: C.gold },
      l: { type: 'legend-shield', ...GREEN_DRAGON },
    },
    hands: { r: 'fwd' },
  },
  {
    id: 'legend-maid-in-armour', name: 'Maid in armour', build: 'adult', skin: S2,
    hair: { style: 'bob', color: HAIR.dark },
    outfit: { ...armour(ARMOUR), deco: ['court-plate', DARK_BELT] },
    held: { r: { type: 'court-banner', color: C.white, charge: 'fleur', count: 3, ink: C.gold }, l: 'court-blade' },
    hands: { l: 'lift', r: 'fwd' },
  },
  {
    id: 'legend-don-quixote', name: 'Don Quixote', build: 'adult', skin: S4,
    shape: { torsoW: 36, hipW: 32, legH: 130, limb: 18, headRx: 48 },
    hair: { style: 'sides', color: HAIR.grey }, hat: 'legend-barber-basin',
    outfit: { ...armour('#9aa6b5'), deco: [{ type: 'court-plate', color: '#b9c3cf' }, DARK_BELT] },
    extras: [{ type: 'stage-goatee', color: HAIR.grey, long: true }, { type: 'brows', color: HAIR.grey }, { type: 'cape', color: C.maroon }],
    held: {
      r: { type: 'court-lance', color: C.wood, stripe: C.wood, pennant: false, guard: C.steel },
      l: { type: 'legend-shield', shape: 'round', color: C.sand, scale: 1.25 },
    },
    hands: { l: 'low', r: 'fwd' },
  },
  {
    id: 'legend-sancho-panza', name: 'Sancho Panza', build: 'adult', skin: S5,
    shape: { belly: 30, torsoW: 48, hipW: 56, legH: 92 },
    hair: { style: 'short', color: HAIR.black }, hat: { type: 'beret', color: C.brown },
    outfit: { ...shirt(C.tan), bottom: C.brown, shoes: C.bark },
    extras: ['short-beard', { type: 'waist-sash', color: C.red, knot: -2 }, { type: 'satchel', out: 5 }, 'legend-donkey'],
    held: 'cheese',
    hands: LIFT,
  },
  {
    id: 'legend-athos', name: 'Athos', build: 'adult', skin: S3,
    hair: { style: 'long', color: HAIR.dark, low: 0.28 }, hat: { type: 'plume-hat', color: C.black, plume: C.white, lift: 4 },
    outfit: { ...MUSKETEER, deco: [KINGS_TABARD, DARK_BELT] },
    extras: ['moustache', { type: 'cape', color: C.navy }, { type: 'scabbard', empty: true }],
    held: { r: RAPIER },
    hands: { r: 'up' },
  },
  {
    id: 'legend-porthos', name: 'Porthos', build: 'adult', skin: S5,
    shape: { belly: 28, torsoW: 50, hipW: 52, limb: 25, headRx: 62 },
    hair: { style: 'curls', color: HAIR.auburn, pressed: true, low: 0.16 }, hat: { type: 'plume-hat', color: C.maroon, plume: C.red, lift: 5 },
    outfit: { ...MUSKETEER, deco: [{ ...KINGS_TABARD, size: 12, down: 20, aside: 13 }, DARK_BELT, { type: 'sash', color: C.gold }] },
    extras: ['short-beard', { type: 'moustache', curly: true }, { type: 'cape', color: C.blue, down: 9 }],
    held: { r: RAPIER },
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'legend-aramis', name: 'Aramis', build: 'adult', skin: S1,
    hair: { style: 'longcurly', color: HAIR.blond, pressed: true, low: 0.16 }, hat: { type: 'plume-hat', color: C.royal, plume: C.rose, lift: 6 },
    outfit: { ...MUSKETEER, deco: [KINGS_TABARD, DARK_BELT] },
    extras: [{ type: 'moustache', curly: true }, { type: 'cape', color: C.sky }],
    held: { r: RAPIER, l: { type: 'flower', color: C.red } },
    hands: LIFT_LEFT,
  },
  {
    id: 'legend-guard-in-red', name: 'Guard in red', build: 'adult', skin: S2,
    hair: { style: 'long', color: HAIR.black, low: 0.24 }, hat: { type: 'plume-hat', color: C.black, plume: C.red, lift: 4 },
    outfit: { ...MUSKETEER, deco: [tabardOf({ color: C.red, charge: 'tower', ink: C.gold, down: 12 }), belt(C.black)] },
    extras: [
      'short-beard', { type: 'moustache', color: ON_BLACK }, { type: 'cape', color: C.red, down: 9 },
      { type: 'scabbard', empty: true },
    ],
    held: { r: RAPIER },
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'legend-tall-tale-baron', name: 'Baron of tall tales', build: 'adult', skin: S1,
    shape: { ...ASTRIDE, armLen: 84 },
    hair: { style: 'sides', color: HAIR.white }, hat: { type: 'pirate-hat', plain: true, color: C.navy },
    outfit: {
      ...tunic(C.red, 0.16, 10), bottom: C.white, ...BOOTS,
      deco: [{ type: 'coat', shirt: C.white, buttons: C.gold }],
    },
    extras: [{ type: 'moustache', curly: true, color: HAIR.brown }, 'epaulettes', 'legend-cannonball'],
    held: 'telescope',
    hands: { l: 'hip', r: 'lift' },
    lean: -0.1,
  },
  {
    id: 'legend-horn-knight', name: 'Knight with a horn', build: 'adult', skin: S6,
    hair: { style: 'short', color: HAIR.sandy }, hat: { type: 'hood', color: C.grey },
    outfit: {
      ...knightIn(C.red, C.gold),
      deco: [surcoatOf({ color: C.red, split: 'chief', color2: C.gold, charge: 'eagle', ink: C.gold }), DARK_BELT],
    },
    held: { r: 'court-blade', l: { type: 'legend-oliphant', scale: 1.1 } },
    hands: { l: 'face' },
  },
]
