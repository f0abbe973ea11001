// The gods and shield-maidens of the north, and its trolls and little folk, in the order of their page. Saved
// movies name them by their ids.
import type { ToonSpec } from '../../rig'
import { MAIL } from '../court/outfits'
import { belt, BOOTS, C, HAIR, LIFT, shirt, SKIN, tunic } from '../kit'

const [S1, S2, S3, S4] = SKIN

const BUCKLED = belt(C.bark, C.gold)
const ROUND_SHIELD = { type: 'legend-shield', shape: 'round' }
const STORM_BLUE = '#4a5a8a'
const IN_A_ROW = [[-0.78, 0.84, 0.2], [0.47, 0.82, -0.25], [-0.16, 0.76, 0.1]]

export const NORSE: ToonSpec[] = [
  {
    id: 'legend-thor', name: 'Thor', build: 'adult', skin: S1, shape: { torsoW: 52, hipW: 46, limb: 26 },
    hair: { style: 'long', color: HAIR.red },
    outfit: {
      ...tunic(C.blue, 0.3, 8), sleeves: 'short', bottom: C.brown, ...BOOTS, gloves: C.steel, deco: [BUCKLED],
    },
    extras: [{ type: 'beard', color: HAIR.red }, { type: 'fur-collar', color: C.tan }],
    held: { r: 'legend-hammer', l: { ...ROUND_SHIELD, color: C.red, split: 'quarters', color2: C.white } },
    hands: LIFT,
  },
  {
    id: 'legend-odin', name: 'Odin', build: 'adult', skin: S2,
    hair: { style: 'long', color: HAIR.grey, low: 0.24 }, hat: { type: 'court-wide-hat', color: STORM_BLUE, droop: true, lift: 4 },
    outfit: { ...tunic('#7d93c9', 0.9, 12), shoes: C.bark, deco: [BUCKLED] },
    extras: [
      { type: 'beard', color: HAIR.grey, long: true }, 'eye-patch', { type: 'cape', color: STORM_BLUE },
      'legend-raven-pair',
    ],
    held: { r: { type: 'court-spear', color: C.gold } },
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'legend-loki', name: 'Loki', build: 'adult', skin: S2, shape: { torsoW: 38, hipW: 34, limb: 19 },
    hair: { style: 'messy', color: HAIR.red, spikes: true },
    outfit: {
      ...shirt(C.orange), bottom: C.black, shoes: C.black,
      deco: [{ type: 'motif', shape: 'fire', color: C.yellow }, belt(C.violet)],
    },
    extras: [
      { type: 'troy-look', brows: 'sly', mouth: 'smirk' }, { type: 'collar-cape', color: C.violet, lining: C.orange },
    ],
    held: { r: { type: 'fish', color: '#9fd0ff', scale: 1.25, back: 16 } },
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'legend-valkyrie', name: 'Valkyrie', build: 'adult', skin: S1,
    hair: { style: 'braids', color: HAIR.blond, tie: C.gold, before: true, low: 0.33 }, hat: { type: 'legend-winged-helm', lift: 4 },
    outfit: {
      ...MAIL, skirt: { color: C.white, len: 0.6, flare: 14, trim: C.gold },
      deco: ['chainmail', { type: 'armor', color: '#f2cf5c' }, 'belt'],
    },
    extras: ['lashes', { type: 'cape', color: C.sky }],
    held: { r: 'court-spear', l: { ...ROUND_SHIELD, color: C.sky, rim: C.gold } },
    hands: { r: 'fwd' },
  },
  {
    id: 'legend-shield-maiden', name: 'Shield-maiden', build: 'adult', skin: S3,
    hair: { style: 'braids', color: HAIR.red, tie: C.blue, before: true, turns: 9 },
    outfit: { ...tunic(C.teal, 0.45, 10, C.yellow), bottom: C.brown, ...BOOTS, deco: [BUCKLED] },
    extras: [{ type: 'fur-collar', color: C.tan, over: true }],
    held: { r: 'court-battle-axe', l: { ...ROUND_SHIELD, color: C.yellow, split: 'quarters', color2: C.red } },
    hands: { r: 'fwd' },
  },
]

const PELT = '#b5803f'
const LONG_BEARD = { type: 'beard', long: true }

/** Where eyes and mouth usually are, such a nose would cover them. */
const BIG_NOSED = { mouthY: 43, eyeGap: 29 }

export const LITTLE_FOLK: ToonSpec[] = [
  {
    id: 'legend-troll', name: 'Troll', build: 'big', skin: '#9ab87a', face: BIG_NOSED, ears: { type: 'elf' },
    hair: { style: 'messy', color: '#4a6a3a' }, hat: 'legend-horns',
    outfit: { top: C.tan, bottom: C.brown, deco: ['patches', 'belt'] },
    extras: [{ type: 'nose', color: '#b7d08f', size: 14 }, 'legend-tusks', 'legend-tail', 'brows'],
    held: 'legend-club',
    hands: LIFT,
  },
  {
    id: 'legend-ogre', name: 'Ogre', build: 'big', skin: '#a9b8d6', shape: { belly: 16 }, face: BIG_NOSED,
    ears: { type: 'elf' },
    hair: { style: 'sides', color: HAIR.dark, curl: true }, marks: [{ type: 'rosy' }],
    outfit: {
      skirt: { color: PELT, len: 0.45, flare: 12, wavy: true }, deco: [{ type: 'one-shoulder', color: PELT }],
    },
    extras: [{ type: 'nose', color: '#94a6cc', size: 14 }, 'legend-tusks', 'brows', 'earrings'],
    held: { r: { type: 'spoon', color: '#c9a36a', scale: 1.4 }, l: { type: 'bucket', color: C.slate } },
  },
  {
    id: 'legend-goblin', name: 'Goblin', build: 'tiny', skin: '#bcd46a', face: { mouthY: 39, eyeGap: 26 },
    ears: { type: 'elf' }, hair: { style: 'tuft', color: HAIR.black },
    outfit: {
      ...shirt(C.brown), bottom: C.olive, shoes: C.bark,
      deco: [{ type: 'patches', scale: 0.67, places: IN_A_ROW }, belt(C.bark)],
    },
    extras: [{ type: 'nose', color: '#a2bf4a', size: 12 }, { type: 'troy-look', brows: 'sly', mouth: 'smirk' }],
    held: { r: 'lantern', l: 'coin-bag' },
    hands: { l: 'curtsey', r: 'lift' },
  },
  {
    id: 'legend-garden-gnome', name: 'Garden gnome', build: 'tiny', skin: S2, shape: { belly: 8 },
    hat: { type: 'pointed-cap', color: C.red }, marks: [{ type: 'rosy' }],
    outfit: { ...shirt(C.blue), bottom: C.green, shoes: C.brown, deco: [BUCKLED] },
    extras: [LONG_BEARD, { type: 'nose', color: C.peach, size: 9 }],
    held: 'fishing-rod',
    hands: { l: 'hip', r: 'lift' },
  },
  {
    id: 'legend-garden-gnome-2', name: 'Garden gnome', build: 'tiny', skin: S4, shape: { belly: 8 },
    hat: { type: 'pointed-cap', color: C.blue }, marks: [{ type: 'rosy' }],
    outfit: { ...shirt(C.red), bottom: C.yellow, shoes: C.brown, deco: [BUCKLED] },
    extras: ['legend-toadstool', LONG_BEARD, { type: 'nose', color: '#f4a07e', size: 9 }],
    held: { r: { type: 'watering-can', color: C.green } },
    hands: { l: 'hip' },
  },
  {
    id: 'legend-house-gnome', name: 'House gnome', build: 'tiny', skin: S2, face: { mouthY: 39 },
    hat: 'legend-tomte-cap',
    outfit: { ...shirt(C.slate), bottom: C.slate, shoes: C.bark },
    extras: [LONG_BEARD],
    held: 'lantern',
    hands: LIFT,
  },
  {
    id: 'legend-pixie', name: 'Pixie', build: 'tiny', skin: S1, ears: { type: 'elf' },
    hair: { style: 'bob', color: HAIR.flaxen, low: 0.17 }, hat: { type: 'legend-bell-cap', lift: 4 },
    outfit: {
      top: C.lime, sleeves: 'none', skirt: { color: C.green, len: 0.35, flare: 14, wavy: true }, bottom: C.forest,
      shoes: C.forest,
    },
    held: { r: { type: 'flower', color: C.yellow } },
    hands: { l: 'out', r: 'out' },
  },
]
