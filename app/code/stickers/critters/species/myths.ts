// The beasts of European legend, in book order.
import type { CritterSpec } from '../plans'
import type { QuadSettings } from '../quad/settings'
import { BLACK, CREAM, DEER, DOG, FOX, HORSE, hair, LIZARD, make, WHITE } from './families'
import { GOOSE, RAM } from './farm'

/**
 * Without an id or name this is no species yet; make adds them for the three dragons built on it.
 * All three share the body, legs, sit, scale and at, so a change there moves them together. Other
 * values reach fewer: the red fur, the wing colour and the tail's arrow colour stay with the
 * fire-breather alone, while the neck len of 92 holds for it and the ice dragon, and the
 * three-headed one uses 148. The type annotation keeps words such as 'lie' and 'claw' from
 * widening to string, and it makes the changes passed to make be checked as QuadSettings.
 */
const GREAT_DRAGON: QuadSettings = {
  fur: '#c8322e', sit: 'lie', scale: 0.92, at: [30],
  body: { len: 112, front: 52, back: 52 },
  legs: { len: 58, w: 25, thigh: 1.5, foot: 'claw', gap: 30 },
  neck: { len: 92, ang: 60, w0: 38, w1: 25, blend: true },
  head: {
    r: 30, muzzle: { len: 56, drop: 14, r0: 0.9, r1: 0.6, mouth: 0.85 }, nose: 'nostril', teeth: true,
    eye: { size: 1.05 },
  },
  horns: { type: 'dragon', color: '#ffd23f', size: 1.15 },
  tail: { type: 'thick', len: 140, rise: 50, arrow: '#ffd23f' },
  back: { type: 'spikes', color: '#ffd23f', size: 24, n: 8 },
  wings: { type: 'bat', color: '#8a1f2e', size: 1.45 },
  marks: [{ type: 'belly', color: '#ffc85a', depth: 0.34 }],
}

/** Its wings are its only forelimbs. */
const WYVERN: QuadSettings = {
  fur: '#4a9a4a', stance: 'biped', at: [10],
  body: { len: 100, front: 38, back: 46, pitch: 30 },
  legs: { hind: 84, w: 22, thigh: 1.8, haunch: true, foot: 'long', footLen: 40, claws: true, arm: false, gap: 28 },
  neck: { len: 80, ang: 52, w0: 32, w1: 24, blend: true },
  head: { r: 27, muzzle: { len: 50, drop: 10, r0: 0.9, r1: 0.6, mouth: 0.85 }, nose: 'nostril', teeth: true },
  horns: { type: 'dragon', color: '#f6ecd0' },
  tail: { type: 'thick', len: 150, fat: 0.7, rise: 10, arrow: '#e8383a' },
  back: { type: 'spikes', color: '#e8383a', size: 22, n: 8 },
  wings: { type: 'bat', color: '#b6e04a', size: 1.25, back: 0.15 },
  marks: [{ type: 'belly', color: '#e3f0a0', depth: 0.36 }],
}

/**
 * Entries in heads come on top of the animal's own neck and head: the three-headed dragon lists
 * two, Cerberus two and the hydra four, which makes five for the hydra. RAM and GOOSE are read
 * while this list is being built, so farm.ts must have run first; an import from here into farm.ts
 * would close a circle and could leave them unset. The empty marks of the white stag win over any
 * that DEER brings, and the hippogriff's null mane drops the horse's. A collar's chain takes
 * either true, as on Fenrir, or a colour, as on the golden unicorn.
 */
export const MYTH: readonly CritterSpec[] = [
  make(GREAT_DRAGON, 'castle-dragon', 'Fire-breathing dragon', {
    head: { breath: { type: 'fire' }, eye: { white: '#ffe14d' } },
  }),
  make(GREAT_DRAGON, 'ice-dragon', 'Ice dragon', {
    fur: '#e3f1ff',
    head: { breath: { type: 'frost' }, eye: { color: '#2f7fd0' } },
    horns: { color: '#7fd4ff' },
    tail: { arrow: '#7fd4ff' },
    back: { color: '#7fd4ff', size: 20 },
    wings: { color: '#9fdcff' },
    marks: [{ type: 'belly', color: WHITE, depth: 0.34 }],
  }),
  make(WYVERN, 'wyvern', 'Wyvern'),
  make(GREAT_DRAGON, 'dragon-three-headed', 'Three-headed dragon', {
    fur: '#6a9a3a',
    neck: { len: 148, ang: 46, w0: 28, w1: 18 },
    head: { r: 25, muzzle: { len: 46 } },
    heads: [
      { ang: 88, len: 192, bend: 0.1, eyes: 'angry', mouth: 'frown' },
      { ang: 4, len: 122, bend: -0.1, mouth: 'grin', front: true },
    ],
    horns: { color: '#f6ecd0', size: 0.7 },
    tail: { arrow: '#e0762a' },
    back: { color: '#e0762a' },
    wings: { color: '#e0762a', size: 1.2 },
    marks: [{ type: 'belly', color: '#f0e9a0', depth: 0.34 }],
  }),
  make(LIZARD, 'hydra', 'Hydra', {
    fur: '#2f9a9a', at: [44], scale: 0.9,
    body: { len: 100, front: 50, back: 50 },
    legs: { len: 34, w: 26 },
    neck: { len: 180, ang: 61, w0: 22, w1: 14, blend: true },
    head: { r: 20, muzzle: { len: 30, drop: 10, r0: 0.9, r1: 0.62 }, teeth: true, eye: { size: 0.95 } },
    heads: [
      { ang: 42, len: 164, at: [10, 0], bend: 0.1, backwards: true },
      { ang: 91, len: 196, bend: -0.1, eyes: 'angry', mouth: 'frown' },
      { ang: 27, len: 184, bend: 0.1, mouth: 'grin' },
      { ang: 0, len: 142, bend: -0.12, eyes: 'happy', front: true },
    ],
    tail: { len: 150, rise: 16, fat: 0.7 },
    marks: [
      { type: 'spots', color: '#1f7a7a', seed: 9, step: 30, size: [5, 9] },
      { type: 'belly', color: '#c8f0e0', depth: 0.34 },
    ],
  }),

  make(DOG, 'cerberus', 'Cerberus', {
    fur: BLACK, at: [10],
    body: { len: 120, front: 52, back: 42 },
    legs: { len: 70, w: 21 },
    neck: { len: 134, ang: 56, w0: 27, w1: 20 },
    head: {
      r: 28, muzzle: { len: 36, r0: 0.72, r1: 0.52, color: '#8a6a4a', from: 0.3 }, eye: { white: '#ffe14d' },
    },
    // Asleep, each chin lies on the neck in front of it.
    heads: [
      { ang: 66, len: 126, at: [16, 0], backwards: true, rest: [4.3, -3.5], eyes: 'angry', mouth: 'frown' },
      { ang: -16, len: 123, rest: [1.3, -1.6], mouth: 'grin', front: true },
    ],
    ears: { type: 'point', size: 0.8 },
    tail: { type: 'whip', size: 1.2 },
    extras: [{ type: 'collar', color: '#e8383a', at: 0.44, studs: '#ffd23f' }],
  }),
  make(HORSE, 'hippogriff', 'Hippogriff', {
    fur: '#a8743a',
    legs: { fore: { foot: 'claw', footColor: BLACK, sock: { color: '#ffc21f', from: 0.1 } } },
    neck: { color: CREAM },
    head: {
      r: 27, color: CREAM, muzzle: { len: 4, r0: 0.5, r1: 0.3 }, nose: 'none', mouth: false,
      beak: { type: 'hook', len: 32, deep: 0.8, color: '#ffc21f' }, eye: { at: [-0.3, -0.16] },
    },
    ears: { type: 'point', size: 0.75, color: CREAM, inner: false },
    mane: null,
    tail: { color: '#5a3d2b' },
    wings: { type: 'feather', color: '#d9a05e', size: 1.05 },
    marks: [{ type: 'chest', color: CREAM, size: 1.75 }],
  }),
  make(HORSE, 'unicorn-black', 'Black unicorn', hair('#8f5bff'), {
    fur: '#34324a', legs: { footColor: '#c9ccd6' }, horns: { type: 'unicorn', color: '#c9ccd6' },
  }),
  make(DEER, 'white-stag', 'White stag', {
    fur: WHITE,
    body: { len: 126, front: 46, back: 44 },
    legs: { footColor: '#e0a82a' },
    neck: { w0: 32, w1: 20 },
    horns: { type: 'stag', size: 1.4, color: '#ffd23f' },
    marks: [],
  }),
  make(RAM, 'golden-ram', 'Ram with the golden fleece', {
    fur: '#f6ecd0',
    body: { color: '#ffc92e' },
    neck: { color: '#ffc92e' },
    head: { tuft: { color: '#ffc92e' } },
    horns: { color: '#e0a82a' },
    tail: { color: '#ffc92e' },
    legs: { footColor: '#e0a82a' },
  }),
  make(FOX, 'fenrir', 'Fenrir the giant wolf', {
    fur: '#5a5a6e', scale: 1.12,
    body: { len: 130, front: 50, back: 40 },
    legs: { len: 80, w: 18 },
    neck: { len: 48, ang: 34, w0: 38, w1: 30 },
    head: {
      r: 33, muzzle: { len: 46, r1: 0.38 }, eye: { white: '#ffe14d' },
      marks: [{ type: 'cheek', color: '#9a9aae' }],
    },
    ears: { size: 0.95 },
    tail: { size: 1, tip: { color: BLACK, from: 0.6 } },
    back: { type: 'ridge', color: BLACK, from: 0.05, to: 0.5, size: 11 },
    marks: [{ type: 'belly', color: '#9a9aae', depth: 0.26 }],
    extras: [{ type: 'collar', color: '#8a8894', chain: true }],
  }),
  make(HORSE, 'sleipnir', 'Eight-legged horse', hair('#5a5868'), {
    fur: '#b8bcc8',
    body: { len: 168 },
    legs: { pairs: 2, w: 14, thigh: 1.6, gap: 31, pairGap: 62, hock: 0, footColor: '#5a5868', sock: { color: '#f4f2f8', from: 0.45 } },
  }),

  { id: 'kraken', name: 'Kraken', plan: 'odd', body: 'kraken' },
  {
    id: 'loch-ness-monster', name: 'Loch Ness monster', plan: 'odd', body: 'serpent',
    fur: '#4a7a6a', belly: '#a8d0b0', fin: false, solid: true, humps: [[-34, 62, 36], [68, 48, 30], [148, 32, 20]],
  },
  {
    id: 'basilisk', name: 'Basilisk', plan: 'odd', body: 'snake',
    fur: '#2f9a5a', mark: '#1f6a4a', pattern: 'diamonds', belly: '#f0e9a0', crest: '#e8383a', eye: '#ffe14d',
  },
  { id: 'frog-crowned', name: 'Frog with a crown', plan: 'odd', body: 'frog', crown: true },

  {
    id: 'firebird', name: 'Firebird', plan: 'bird', fur: '#ffb020', at: [-50],
    body: { len: 112, deep: 74, tilt: 26 },
    head: { r: 23 },
    neck: { len: 62, ang: 76, w: 16, w0: 34, bend: 0.14 },
    beak: { type: 'cone', len: 18, deep: 0.5, color: '#ff5a2a' },
    crest: { type: 'fan', size: 0.9, color: '#ff5a2a', dots: '#ffd23f' },
    wing: { color: '#ff7a2a', tip: '#ff4757', span: 1.2 },
    tail: { type: 'train', len: 190, ang: -14, color: '#ff4757', eye: '#ffd23f', pupil: '#ff8a3d' },
    legs: { len: 48, w: 6, color: '#ffd23f', toe: 15 },
    marks: [{ type: 'belly', color: '#ffe14d' }],
  },
  make(GOOSE, 'golden-goose', 'Golden goose', {
    fur: '#ffbf1f',
    wing: { color: '#e8960f' },
    tail: { color: '#e8960f' },
    marks: [{ type: 'belly', color: '#ffe27a', size: 0.26 }],
  }),
  make(HORSE, 'unicorn-golden', 'Unicorn with a gold chain', hair('#ffc92e'), {
    fur: WHITE,
    legs: { footColor: '#e0a82a' },
    horns: { type: 'unicorn', color: '#ffd23f' },
    extras: [{ type: 'collar', color: '#ffd23f', chain: '#ffd23f', links: 6 }],
  }),
]
