// The Greeks, and the gods, heroes and monsters of their myths, in the order of their page. Saved movies and
// the film of Troy name them by their ids.
import type { ToonSpec } from '../../rig'
import { C, HAIR, LIFT_BOTH, SKIN } from '../kit'
import { BRASS, BRONZE, LEATHER, TYRIAN } from './materials'
import { kilt, tunic } from './outfits'

const [S1, S2, S3, S4, S5, S6] = SKIN

const CLAY = '#f0b98a'

export const GREEKS: ToonSpec[] = [
  {
    id: 'greek-philosopher', name: 'Philosopher', build: 'adult', skin: S4,
    hair: { style: 'sides', color: HAIR.white },
    outfit: { skirt: { color: C.cream, len: 0.92, flare: 8 }, deco: [{ type: 'rome-toga', color: C.cream }] },
    extras: ['beard', { type: 'rome-drape', color: C.cream }, 'rome-sandals'],
    held: { r: 'walking-stick', l: 'scroll' },
    hands: { l: 'lift', r: 'fwd' },
  },
  {
    id: 'greek-soldier', name: 'Greek soldier', skin: S5,
    hair: { style: 'short', color: HAIR.black }, hat: { type: 'greek-helmet', crest: C.blue },
    outfit: { top: C.white, skirt: kilt(C.white, C.blue), socks: BRONZE, deco: ['greek-breastplate'] },
    extras: ['rome-sandals'],
    held: { r: 'rome-spear', l: { type: 'rome-shield', shape: 'round', color: C.blue, scale: 1.3 } },
    hands: { l: 'fwd', r: 'fwd' },
  },
  {
    id: 'greek-spartan', name: 'Spartan', build: 'adult', skin: S3,
    hair: { style: 'long', color: HAIR.dark, flare: 12 }, hat: 'greek-helmet',
    outfit: tunic(C.red, { socks: BRONZE, deco: [{ type: 'greek-breastplate', strips: C.maroon }] }),
    extras: [{ type: 'cape', color: C.red }, 'rome-sandals'],
    held: {
      r: 'rome-spear', l: { type: 'rome-shield', shape: 'round', color: BRASS, emblem: 'lambda', ink: C.red, scale: 1.3 },
    },
    hands: { r: 'fwd' },
  },
  {
    id: 'greek-young-conqueror', name: 'Young conqueror', build: 'slim', skin: S2,
    hair: { style: 'curly', color: HAIR.sandy }, hat: { type: 'circlet', lift: 7 },
    outfit: {
      top: C.white, skirt: kilt(C.white, TYRIAN), socks: C.silver,
      deco: [{ type: 'greek-breastplate', color: C.silver, strips: TYRIAN, trim: C.gold }],
    },
    extras: [{ type: 'cape', color: TYRIAN }, 'rome-sandals'],
    held: 'sword',
    hands: { l: 'hip', r: 'up' },
  },
  {
    id: 'greek-discus-thrower', name: 'Discus thrower', skin: S5,
    hair: { style: 'short', pressed: true, color: HAIR.black },
    outfit: {
      skirt: kilt(C.white),
      deco: [{ type: 'rome-toga', color: C.white }, { type: 'belt', color: C.red }],
    },
    extras: [{ type: 'headband', color: C.red }, 'rome-sandals'],
    held: { r: { type: 'greek-discus', scale: 1.5 } },
    hands: { l: 'out', r: 'lift' },
  },
  {
    id: 'greek-torch-runner', name: 'Torch runner', skin: S2,
    hair: { style: 'braids', color: HAIR.auburn, tie: C.sky }, hat: 'laurel',
    outfit: {
      top: C.white, sleeves: 'none', skirt: { color: C.white, len: 0.34, flare: 10, trim: C.sky },
      deco: [{ type: 'greek-chiton', belt: C.sky }],
    },
    extras: ['rome-sandals'],
    held: { r: { type: 'fire-torch', scale: 1.2 } },
    hands: { r: 'up' },
  },
  {
    id: 'greek-actor', name: 'Greek actor', build: 'slim', skin: S3,
    hair: { style: 'curly', color: HAIR.dark },
    outfit: {
      top: C.orange, sleeves: 'long', skirt: { color: C.orange, len: 0.95, flare: 10, trim: TYRIAN },
      deco: [{ type: 'greek-chiton', border: TYRIAN, belt: TYRIAN }],
    },
    extras: ['rome-sandals'],
    held: {
      r: { type: 'stage-mask', kind: 'comedy', stick: false, color: CLAY, ribbon: TYRIAN, scale: 1.15 },
      l: { type: 'stage-mask', kind: 'tragedy', stick: false, color: CLAY, ribbon: TYRIAN, scale: 1.15 },
    },
    hands: LIFT_BOTH,
  },
  {
    id: 'greek-fable-teller', name: 'Fable teller', skin: S6,
    hair: { style: 'sides', color: HAIR.grey },
    outfit: {
      top: C.tan, skirt: { color: C.tan, len: 0.5, flare: 8 },
      deco: [{ type: 'greek-chiton', belt: LEATHER, pins: false }],
    },
    extras: [{ type: 'short-beard', color: HAIR.grey }, 'rome-sandals'],
    held: { r: { type: 'scroll', scale: 1.3 }, l: { type: 'pet', kind: 'rabbit', color: '#c9a36a', scale: 1.05 } },
    hands: { l: 'fwd', r: 'lift' },
  },
  {
    id: 'greek-bard', name: 'Bard', build: 'adult', skin: S3,
    hair: { style: 'curls', color: HAIR.white, low: 0.1 }, face: { eyeY: 6 },
    outfit: {
      top: C.blue, skirt: { color: C.blue, len: 1, flare: 10, trim: C.white },
      deco: [{ type: 'greek-chiton', border: C.white, belt: C.white, down: 20 }],
    },
    extras: [
      'beard', { type: 'headband', color: C.white, lift: 11 }, { type: 'rome-drape', color: C.sand, narrow: 4 },
      'rome-sandals',
    ],
    held: { r: 'lyre', l: 'walking-stick' },
    hands: { l: 'fwd' },
  },
  {
    id: 'greek-mathematician', name: 'Mathematician with dividers', skin: S2, shape: { torsoH: 89 },
    hair: { style: 'sides', color: HAIR.grey },
    outfit: {
      top: C.olive, skirt: { color: C.olive, len: 0.9, flare: 8, trim: C.cream },
      deco: [{ type: 'greek-chiton', belt: C.cream, down: 13 }],
    },
    extras: [{ type: 'short-beard', color: HAIR.grey }, 'rome-sandals'],
    held: { r: 'greek-dividers', l: 'scroll' },
    hands: { r: 'fwd' },
  },
]

export const MYTHS: ToonSpec[] = [
  {
    id: 'greek-zeus', name: 'Zeus', build: 'adult', skin: S2,
    hair: { style: 'long', color: HAIR.white, low: 0.08 }, hat: { type: 'laurel', color: C.gold },
    outfit: {
      skirt: { color: C.white, len: 1, flare: 12, trim: C.gold },
      deco: [{ type: 'rome-toga', color: C.white, border: C.gold }],
    },
    extras: ['beard', { type: 'rome-drape', border: C.gold }, { type: 'rome-sandals', color: C.gold }],
    held: 'greek-thunderbolt',
  },
  {
    id: 'greek-athena', name: 'Athena', build: 'adult', skin: S3,
    hair: { style: 'long', color: HAIR.brown, flare: 12 }, hat: { type: 'greek-helmet', color: BRASS, crest: C.royal },
    outfit: {
      top: C.white, skirt: { color: C.white, len: 1, flare: 14, trim: C.royal },
      deco: [{ type: 'greek-breastplate', color: BRASS, strips: C.royal, scales: true }],
    },
    extras: ['lashes', { type: 'rome-sandals', color: C.gold }],
    held: { r: 'rome-spear', l: { type: 'greek-owl', scale: 1.25 } },
    hands: { r: 'fwd' },
  },
  {
    id: 'greek-hermes', name: 'Hermes', build: 'slim', skin: S2,
    hair: { style: 'curly', color: HAIR.sandy }, hat: { type: 'greek-winged-hat', lift: 9 },
    outfit: {
      top: C.white, skirt: kilt(C.white, C.sky),
      deco: [{ type: 'greek-chiton', border: C.sky, belt: C.sky, pins: false, down: 10 }],
    },
    extras: [{ type: 'cape', color: C.sky }, { type: 'rome-sandals', color: C.gold, wings: C.white }],
    held: 'scroll',
  },
  {
    id: 'greek-apollo', name: 'Apollo', skin: S1,
    hair: { style: 'curls', color: HAIR.blond, between: 0.78, low: 0.1 }, hat: 'laurel',
    outfit: {
      skirt: { color: C.white, len: 0.5, flare: 8, trim: C.gold },
      deco: [
        { type: 'rome-toga', color: C.white, border: C.gold },
        { type: 'belt', color: C.gold, buckle: C.orange },
      ],
    },
    extras: [{ type: 'rome-sandals', color: C.gold }],
    held: 'lyre',
    hands: { r: 'curtsey' },
  },
  {
    id: 'greek-artemis', name: 'Artemis', build: 'slim', skin: S4,
    hair: { style: 'sidepony', color: HAIR.dark, tie: C.silver },
    hat: { type: 'legend-moon-circlet', gem: C.white, diamond: true },
    outfit: {
      top: C.ice, sleeves: 'none', skirt: { color: C.ice, len: 0.3, flare: 10, trim: C.silver },
      deco: [{ type: 'greek-chiton', belt: C.silver, pins: C.silver }],
    },
    extras: ['quiver', { type: 'rome-sandals', tall: true }],
    held: 'archer-bow',
    hands: { r: 'curtsey' },
  },
  {
    id: 'greek-hercules', name: 'Hercules', build: 'big', skin: S4,
    hair: { style: 'short', color: HAIR.brown }, hat: { type: 'greek-lion-hood', mane: '#8a3f1a' },
    outfit: {
      skirt: { color: BRONZE, len: 0.5, flare: 10, wavy: true },
      deco: [{ type: 'one-shoulder', color: BRONZE, spots: false }, { type: 'belt', color: LEATHER }],
    },
    extras: [{ type: 'short-beard', color: HAIR.black }, 'rome-sandals'],
    held: 'greek-club',
    hands: { l: 'hip', r: 'lift' },
  },
  {
    id: 'greek-medusa', name: 'Medusa', shape: { zzz: [-10, -78] }, skin: '#c3e6a4',
    hair: { style: 'greek-snakes', color: HAIR.green },
    outfit: {
      top: C.purple, sleeves: 'none',
      skirt: { color: C.purple, len: 0.95, flare: 14, wavy: true, trim: C.gold },
      deco: ['greek-chiton'],
    },
    extras: ['lashes', 'earrings', { type: 'rome-sandals', color: C.gold }],
    held: 'mirror',
    hands: { r: 'fwd' },
  },
  {
    id: 'greek-icarus', name: 'Icarus', skin: S3,
    hair: { style: 'messy', color: HAIR.brown },
    outfit: {
      top: C.white, sleeves: 'none', skirt: kilt(C.white),
      deco: [{ type: 'braces', color: LEATHER }, { type: 'belt', color: LEATHER }],
    },
    extras: [{ type: 'angel-wings', color: '#fff3dd' }, 'rome-sandals'],
    hands: { l: 'up', r: 'up' },
  },
  {
    id: 'greek-midas', name: 'King Midas', build: 'adult', skin: S5, shape: { belly: 8 },
    hair: { style: 'curly', color: HAIR.brown }, hat: { type: 'crown', lift: 6 },
    outfit: {
      top: C.violet, sleeves: 'long', skirt: { color: C.violet, len: 1, flare: 12, trim: C.gold },
      gloves: C.gold,
      deco: [{ type: 'greek-chiton', down: 12 }],
    },
    extras: [{ type: 'short-beard', color: HAIR.brown }, { type: 'rome-sandals', color: C.gold }],
    held: { r: { type: 'flower', color: C.gold }, l: { type: 'apple', color: C.gold } },
    hands: LIFT_BOTH,
  },
]
