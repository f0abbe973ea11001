// The royal family and the people of their court, in the order of their page. Saved movies name them by their ids.
import type { ToonSpec } from '../../rig'
import { belt, BOOTS, C, gown, HAIR, LIFT, LIFT_BOTH, shirt, SKIN, tunic } from '../kit'
import { VELVET } from './materials'
import { DARK_BELT, MAIL, surcoatOf, tabardOf } from './outfits'

const [S1, S2, S3, S4, S5, S6] = SKIN

/** An empress's stars, which her mantle would cover further up. */
const BELOW_MANTLE = [[0.02, 0.58], [-0.84, 0.69], [0.84, 0.7], [-0.44, 0.87], [0.46, 0.88]]

/** The first is the picture on the People tab, so it has to be a splendid king. */
export const ROYALS: ToonSpec[] = [
  {
    id: 'court-high-king', name: 'High king', build: 'adult', skin: S2,
    hair: { style: 'long', color: HAIR.white }, hat: 'king-crown',
    outfit: {
      ...gown(C.blue, 16, C.gold), shoes: C.gold, deco: [{ type: 'trim', color: C.gold }, belt(C.gold, C.red)],
    },
    extras: ['beard', { type: 'court-mantle', color: VELVET, low: 14 }],
    held: { r: 'sceptre', l: 'court-orb' },
    hands: LIFT,
  },
  {
    id: 'court-queen', name: 'Queen in her mantle', build: 'adult', skin: S1,
    hair: { style: 'wavy', color: HAIR.auburn }, hat: { type: 'crown', gem: C.sky },
    outfit: { ...gown(VELVET, 26, C.gold), shoes: C.gold, deco: [belt(C.gold, C.sky)] },
    extras: [{ type: 'court-mantle', color: C.blue }, 'earrings', 'lashes'],
    held: { r: { type: 'sceptre', gem: C.sky }, l: { type: 'flower', color: C.red } },
  },
  {
    id: 'court-emperor', name: 'Emperor', build: 'adult', skin: S5,
    hair: { style: 'short', color: HAIR.black }, hat: 'court-imperial-crown',
    outfit: {
      ...gown(C.violet, 14, C.gold), shoes: C.gold,
      deco: [surcoatOf({ color: C.gold, charge: 'eagle', ink: C.black, size: 19, down: 10 }), belt(C.violet)],
    },
    extras: ['short-beard', { type: 'cape', color: C.violet }, { type: 'fur-collar', flecks: true }],
    held: { r: 'court-blade', l: 'court-orb' },
    hands: LIFT,
  },
  {
    id: 'court-empress', name: 'Empress', build: 'adult', skin: S3,
    hair: { style: 'longcurly', color: HAIR.dark, low: 0.12 },
    hat: { type: 'court-imperial-crown', velvet: C.violet, gem: C.pink, lift: 4 },
    outfit: {
      ...gown(C.white, 30, C.gold), sleeveColor: C.gold, shoes: C.gold,
      deco: [{ type: 'stars', color: C.gold, places: BELOW_MANTLE }, belt(C.gold, C.pink)],
    },
    extras: [{ type: 'court-mantle', color: C.purple, gem: C.pink }, 'earrings', 'lashes'],
    held: { r: { type: 'sceptre', gem: C.pink }, l: { type: 'fan', color: C.lilac } },
    hands: { r: 'hip' },
  },
  {
    id: 'court-old-king', name: 'Old king', build: 'adult', skin: S1, shape: { belly: 8 },
    hair: { style: 'sides', color: HAIR.white }, hat: { type: 'crown', gem: C.green },
    outfit: { ...gown(C.forest, 14, C.gold), shoes: C.maroon, deco: [belt(C.gold, C.green)] },
    extras: [
      { type: 'beard', long: true }, 'brows', { type: 'cape', color: VELVET }, { type: 'fur-collar', flecks: true },
    ],
    held: { r: 'walking-stick', l: 'court-goblet' },
    hands: { l: 'lift', r: 'fwd' },
  },
  {
    id: 'court-boy-king', name: 'Boy king', skin: S4,
    hair: { style: 'cowlick', color: HAIR.sandy }, hat: 'king-crown',
    outfit: { ...tunic(C.purple, 0.4, 10, C.gold), bottom: C.white, shoes: C.red, deco: [belt(C.gold)] },
    extras: [{ type: 'court-mantle', color: VELVET }],
    held: { r: 'sceptre', l: { type: 'teddy', aside: 48 } },
    hands: { l: 'hug', r: 'lift' },
  },
  {
    id: 'court-warrior-princess', name: 'Warrior princess', build: 'adult', skin: S2,
    hair: { style: 'braids', color: HAIR.red, tie: C.sky, before: true }, hat: { type: 'tiara', gem: C.sky },
    outfit: {
      ...MAIL, skirt: { color: C.sky, len: 0.5, flare: 12, trim: C.gold },
      deco: [{ type: 'court-plate', trim: C.gold }, belt(C.gold)],
    },
    extras: ['lashes', { type: 'cape', color: C.sky }],
    held: {
      r: { type: 'court-blade', shine: true },
      l: { type: 'court-shield', color: C.sky, charge: 'crown', ink: C.gold },
    },
    hands: { r: 'up' },
  },
  {
    // The title screen's frog turns into him.
    id: 'court-quest-prince', name: 'Prince on a quest', build: 'slim', skin: S5,
    hair: { style: 'side', color: HAIR.dark }, hat: { type: 'circlet', gem: C.green },
    outfit: { ...shirt(C.green), bottom: C.tan, ...BOOTS, deco: [DARK_BELT] },
    extras: [{ type: 'cloak', color: C.maroon, bow: C.gold }, 'satchel'],
    held: { r: 'court-blade', l: { type: 'court-map', scale: 1.4 } },
    hands: { l: 'lift', r: 'lift' },
  },
]

/** Room for all eight stars on an astronomer's chest. */
const BELOW_BEARD = [
  [-0.86, 0.29], [0.82, 0.31], [-0.02, 0.44], [0.86, 0.59], [-0.84, 0.57], [0.1, 0.72], [-0.62, 0.87], [0.7, 0.88],
]

export const COURTIERS: ToonSpec[] = [
  {
    id: 'court-chamberlain', name: 'Lord chamberlain', build: 'adult', skin: S2,
    hair: { style: 'sides', color: HAIR.grey }, hat: { type: 'court-velvet-cap', color: C.black, feather: C.white },
    outfit: { ...gown(C.maroon, 12, C.black), shoes: C.black, deco: [{ type: 'trim', color: '#5a3520' }] },
    extras: [{ type: 'short-beard', color: HAIR.grey }, 'court-chain'],
    held: { r: { type: 'court-staff', color: C.white, top: 'knob', len: 0.9 }, l: { type: 'scroll', scale: 1.4 } },
    hands: { l: 'lift', r: 'fwd' },
  },
  {
    id: 'court-lady-in-waiting', name: 'Lady-in-waiting', build: 'adult', skin: S4,
    hair: { style: 'plaits', color: HAIR.brown, tie: C.gold, before: true, low: 0.08 }, hat: { type: 'circlet', gem: C.teal },
    outfit: {
      ...gown(C.teal, 22, C.white), sleeveColor: C.mint, shoes: C.white,
      deco: [{ type: 'ruffles', down: 22 }, belt(C.gold, C.white)],
    },
    extras: ['lashes', { type: 'necklace', color: C.white, pendant: C.teal, drop: 13 }],
    held: {
      r: { type: 'fan', color: C.white, scale: 1.4 },
      l: { type: 'pet', kind: 'dog', color: C.cream, aside: 33, scale: 1.2 },
    },
    hands: { l: 'hug', r: 'fwd' },
  },
  {
    id: 'court-page', name: 'Page with the crown', skin: S1,
    hair: { style: 'bob', color: HAIR.flaxen, low: 0.17 }, hat: { type: 'court-velvet-cap', color: C.royal, feather: C.white, lift: 4 },
    outfit: {
      ...shirt(C.royal), bottom: C.white, shoes: C.royal, deco: [{ type: 'half', color: C.white }, belt(C.gold)],
    },
    held: { r: { type: 'court-cushion', color: VELVET, scale: 1.2 } },
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'court-trumpeter', name: 'Royal trumpeter', build: 'adult', skin: S6,
    hair: { style: 'bob', color: HAIR.dark, low: 0.17 }, hat: { type: 'court-velvet-cap', color: C.blue, feather: C.yellow, lift: 4 },
    outfit: {
      ...shirt(C.blue), bottom: C.blue, shoes: C.bark,
      deco: [surcoatOf({ color: C.blue, split: 'quarters', color2: C.gold }), 'belt'],
    },
    held: { r: { type: 'court-trumpet', banner: { color: C.blue, charge: 'fleur', count: 3, ink: C.gold } } },
    hands: { l: 'hip', r: 'lift' },
  },
  {
    id: 'court-jester', name: 'Jester with a puppet', build: 'slim', skin: S2,
    hat: { type: 'jester-hat', color: C.green, color2: C.red, band: C.yellow },
    outfit: {
      ...shirt(C.green), sleeveColor: C.red, bottom: C.red, shoes: C.green,
      deco: [{ type: 'diamonds', color: C.yellow }],
    },
    extras: [{ type: 'ruff', color: C.white }],
    held: { r: { type: 'court-marotte', color: C.green, color2: C.red, scale: 1.2 } },
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'court-jester-lute', name: 'Jester with a lute', build: 'adult', skin: S5,
    hat: { type: 'jester-hat', color: C.purple, color2: C.orange, band: C.yellow },
    outfit: { ...shirt(C.purple), bottom: C.orange, shoes: C.purple, deco: [{ type: 'half', color: C.orange }] },
    extras: ['ruff', 'court-lute'],
    hands: { l: 'lift', r: 'play' },
  },
  {
    id: 'court-jester-kid', name: 'Little jester', skin: S1,
    hat: { type: 'jester-hat', color: C.sky, color2: C.pink, band: C.white }, marks: [{ type: 'rosy' }],
    outfit: { ...shirt(C.pink), bottom: C.sky, shoes: C.pink, deco: [{ type: 'checks', color: C.white }] },
    extras: [{ type: 'ruff', color: C.yellow }],
    held: { r: 'bell', l: 'bell' },
    hands: LIFT_BOTH,
  },
  {
    id: 'court-astronomer', name: 'Royal astronomer', build: 'adult', skin: S2,
    hair: { style: 'sides', color: HAIR.white }, hat: { type: 'court-velvet-cap', color: C.navy, gem: C.sky },
    outfit: {
      ...gown(C.navy, 14, C.yellow), shoes: C.bark, deco: [{ type: 'stars', color: C.yellow, places: BELOW_BEARD }, belt(C.yellow)],
    },
    extras: [{ type: 'beard', color: HAIR.white }, 'glasses'],
    held: { r: { type: 'telescope', color: C.gold }, l: { type: 'scroll', color: C.ice } },
    hands: LIFT,
  },
  {
    id: 'court-painter', name: 'Court painter', build: 'adult', skin: S4,
    hair: { style: 'curly', color: HAIR.auburn, low: 0.06 }, hat: { type: 'beret', color: C.maroon, lift: 16 },
    outfit: {
      ...shirt(C.cream), bottom: C.maroon, ...BOOTS,
      deco: [{ type: 'patches', places: [[-0.66, 0.47, 0.2], [0.5, 0.53, -0.25], [-0.4, 0.78, 0.1]] }, DARK_BELT],
    },
    extras: [{ type: 'moustache', curly: true, color: HAIR.auburn }, { type: 'neckerchief', color: C.yellow }],
    held: { r: { type: 'brush', color: C.blue }, l: 'palette' },
    hands: { r: 'fwd' },
  },
  {
    id: 'court-cook', name: 'Royal cook', build: 'adult', skin: S1, shape: { belly: 24, torsoW: 48, hipW: 54 },
    hair: { style: 'short', color: HAIR.red, low: 0.13, locks: true }, hat: { type: 'chef-hat', lift: 4 }, marks: [{ type: 'rosy' }],
    outfit: { ...shirt(C.white), bottom: C.brown, shoes: C.bark },
    extras: [{ type: 'moustache', color: HAIR.red }, { type: 'apron', color: C.cream }],
    held: { r: 'court-roast', l: { type: 'spoon', color: C.wood } },
    hands: LIFT,
  },
  {
    id: 'court-steward', name: 'Steward with the keys', build: 'adult', skin: S3,
    hair: { style: 'part', color: HAIR.brown, low: 0.08 }, hat: { type: 'court-velvet-cap', color: C.forest, lift: 8 },
    outfit: {
      ...tunic(C.forest, 0.6, 10, C.gold), bottom: C.black, shoes: C.black,
      deco: [{ type: 'trim', color: C.gold }, DARK_BELT],
    },
    extras: ['glasses'],
    held: { r: { type: 'court-keys', scale: 1.6 }, l: { type: 'court-book', color: C.red, scale: 1.3 } },
    hands: LIFT,
  },
  {
    id: 'court-messenger', name: 'Royal messenger', build: 'slim', skin: S1,
    hair: { style: 'spiky', color: HAIR.blond, low: 0.08 }, hat: { type: 'robin-hat', color: C.red, feather: C.yellow, lift: 16 },
    outfit: {
      ...shirt(C.white), bottom: C.red, ...BOOTS,
      deco: [tabardOf({ color: C.red, charge: 'crown', ink: C.gold }), 'belt'],
    },
    held: { r: 'court-letter', l: 'court-curved-horn' },
    hands: { r: 'lift' },
  },
  {
    id: 'court-treasurer', name: 'Royal treasurer', build: 'adult', skin: S6, shape: { belly: 10 },
    hair: { style: 'sides', color: HAIR.dark }, hat: { type: 'court-velvet-cap', color: C.purple, gem: C.green },
    outfit: { ...gown(C.purple, 12, C.gold), shoes: C.black, deco: [{ type: 'trim', color: C.gold }] },
    extras: ['glasses', { type: 'short-beard', color: HAIR.dark }, { type: 'fur-collar', color: C.tan }],
    held: { r: { type: 'coin-bag', scale: 1.4 }, l: { type: 'court-chest', scale: 1.3 } },
    hands: { l: 'curtsey', r: 'curtsey' },
  },
  {
    id: 'court-gardener', name: 'Royal gardener', build: 'adult', skin: S5,
    hair: { style: 'plaits', color: HAIR.sandy, tie: C.pink, before: true, low: 0.17 }, hat: { type: 'straw-hat', band: C.pink, lift: 4 },
    outfit: { ...shirt(C.lime), skirt: { color: C.forest, len: 0.8, flare: 18 }, shoes: C.bark },
    extras: [{ type: 'apron', kind: 'waist', color: C.tan }],
    held: { r: { type: 'watering-can', color: C.green }, l: { type: 'basket', full: 'flowers' } },
  },
]
