// The animals that live with people, in book order.
import type { CritterSpec } from '../plans'
import {
  BLACK, CAT, CREAM, collar, DARK_BROWN, DOG, GINGER, GREY, HORSE, hair, INKY, MOUSE, make, PARROT, RABBIT,
  SONGBIRD, TAN, tabby, WEASEL, WHITE,
} from './families'

/**
 * Shared coat colours, kept as constants where several parts or animals must match. RUST is the
 * terrier's hood, saddle and tail, which have to agree to look like one coat, and it is also the
 * beagle's whole fur and the puppy's ears. A new shade for the terrier therefore recolours the
 * beagle from head to foot. POINTS, on the next line, belongs to the Siamese cat alone, where it
 * joins the socks, face, ears and tail. Neither is exported, so a change to them stays within the
 * animals of this list and those made from them.
 */
const RUST = '#b5713a'
const POINTS = '#5a4336'

/** The huskies of the snow are made from this one. */
export const HUSKY = make(DOG, 'husky', 'Husky', {
  fur: '#8088a0',
  legs: { sock: { color: WHITE, from: 0 } },
  head: {
    muzzle: { color: WHITE, from: 0.2 }, eye: { color: '#2f7fd0' },
    marks: [{ type: 'cheek', color: WHITE, size: 0.8 }],
  },
  ears: { type: 'point', size: 1, inner: WHITE },
  tail: { type: 'curl', tip: { color: WHITE, from: 0.5 } },
  marks: [{ type: 'belly', color: WHITE, depth: 0.45 }, { type: 'chest', color: WHITE }],
})

/**
 * Named apart from the list because it is used twice: as an entry of its own and as the family of
 * the patchy guinea pig, which comes just before it in PETS. A const must be set before it is
 * read, so it has to stay above the list. The patchy one brings its own fur, ear colour and marks,
 * and its hood takes the place of the blaze. From here it keeps the low, thick body, the head r of
 * 36 with its muzzle, the ear size of 0.7 and the missing tail, so reshaping this animal reshapes
 * both.
 */
const BROWN_GUINEA_PIG = make(MOUSE, 'guinea-pig-brown', 'Brown guinea pig', {
  fur: '#a8683a',
  body: { len: 76, front: 46, back: 50 },
  legs: { len: 14, w: 15 },
  neck: { len: 38, ang: 6, w0: 42, w1: 36 },
  head: { r: 36, muzzle: { len: 26, drop: 6, r0: 0.86, r1: 0.5 }, marks: [{ type: 'blaze' }] },
  ears: { size: 0.7 },
  tail: { type: 'none' },
  marks: [{ type: 'band', color: WHITE, from: 0.34, to: 0.56, round: 30 }],
})

/**
 * The green budgie is also the family of the blue one, which changes four colours and no measure.
 * Its head gives just a white colour, so the r of 31 and the violet cheek mark still come from
 * here, as do the beak, the legs and the tail len of 80. Changing the fur here touches the green
 * bird alone, while changing the beak or the cheek touches both. The parrot and the cockatoo are
 * made from PARROT directly, so nothing set here reaches them; what all four share has to be
 * changed in that family instead.
 */
const BUDGIE = make(PARROT, 'budgie', 'Budgie', {
  fur: '#7fd44a',
  body: { len: 96, deep: 70, tilt: 50 },
  head: { r: 31, color: '#ffe14d', marks: [{ type: 'cheek', color: '#8f5bff', size: 0.6 }] },
  beak: { len: 14, deep: 0.6, color: '#ffb020' },
  wing: { color: '#5f9a3a' },
  tail: { len: 80, color: '#3f8fd0' },
  legs: { color: '#c9a0b0' },
})

/**
 * Two animals use this build, and the spotty pony lays a second hair over the first. Here
 * hair('#fff0c9') makes forelock, mane and tail pale; there hair(DARK_BROWN) sets the same three
 * colours, so none of the pale one is left. The head given here has r and muzzle but no forelock,
 * so it does not undo the one from hair. The spotty pony also puts WHITE over TAN, yet keeps the
 * body, legs, neck and head measures. The horses in farm.ts start from HORSE itself, so they do
 * not follow changes made here.
 */
const PONY = make(HORSE, 'pony', 'Pony', hair('#fff0c9'), {
  fur: TAN,
  body: { len: 122, front: 48, back: 48 },
  legs: { len: 74, w: 19 },
  neck: { len: 62, ang: 50, w0: 36, w1: 23 },
  head: { r: 26, muzzle: { len: 50 } },
})

/**
 * HUSKY, BUDGIE, PONY and BROWN_GUINEA_PIG are listed by name, so their place in the book is set
 * here and not by where they are declared. The collar helper gives a type and a colour; the
 * greyhound writes its collar out in full because it adds a tag. The ginger and grey cats set no
 * marks after tabby, so its stripes stand. Legs may share one len or differ: the dachshund gives
 * front 26 and hind 32, the bulldog a len of 30 with hind 44. The tortoise names no plan, like the
 * other four-legged settings, while the goldfish must say 'fish'.
 */
export const PETS: readonly CritterSpec[] = [
  make(DOG, 'labrador', 'Labrador', { ears: { color: '#d4a853' }, extras: collar('#ff4757') }),
  make(DOG, 'labrador-black', 'Black labrador', {
    fur: BLACK, ears: { color: INKY }, extras: collar('#3fb8ff'),
  }),
  make(DOG, 'labrador-chocolate', 'Chocolate labrador', {
    fur: '#7a4a2e', ears: { color: DARK_BROWN }, extras: collar('#5fd45a'),
  }),
  make(DOG, 'dachshund', 'Sausage dog', {
    fur: '#a0522d',
    body: { len: 162, front: 37, back: 31, arch: -5, sag: -7 },
    legs: { front: 26, hind: 32, w: 17, thigh: 1.5, gap: 20 },
    neck: { len: 54, ang: 50, w0: 27, w1: 20 },
    head: { r: 30, muzzle: { len: 48, drop: 14, r0: 0.6, r1: 0.38 }, eye: { size: 1.1 } },
    ears: { size: 1.25, wide: 1.15, color: '#7c3d1f' },
    tail: { type: 'whip', size: 1.1 },
    marks: [{ type: 'chest', color: '#d9924a' }],
    extras: collar('#ffd23f'),
  }),
  make(DOG, 'poodle', 'Poodle', {
    fur: WHITE,
    wool: { size: 15, n: 15, to: 0.6 },
    body: { len: 104, front: 42, back: 29 },
    legs: { len: 80, w: 13, thigh: 1.3, pom: { size: 1.25 } },
    neck: { len: 70, ang: 60, w0: 22, w1: 17 },
    head: { r: 30, muzzle: { len: 50, drop: 2, r0: 0.56, r1: 0.34 }, noseSize: 1.3, tuft: { size: 1.5 } },
    ears: { size: 1.35, wide: 1.2 },
    tail: { type: 'pom' },
  }),
  make(DOG, 'dalmatian', 'Dalmatian', {
    fur: WHITE,
    head: { marks: [{ type: 'spots' }] },
    ears: { color: BLACK },
    marks: [{ type: 'spots', step: 27, size: [4, 7.5] }],
    extras: collar('#ff4757'),
  }),
  make(DOG, 'bulldog', 'Bulldog', {
    fur: '#d9a05e',
    body: { len: 88, front: 54, back: 38 },
    legs: { len: 30, hind: 44, w: 25, thigh: 1.35, gap: 28, bendF: 1.05, sock: { color: WHITE, from: 0 } },
    neck: { len: 42, ang: 26, w0: 44, w1: 38 },
    head: { r: 44, facing: { type: 'bulldog', color: WHITE } },
    ears: { color: '#a8683a' },
    tail: { type: 'stub' },
    marks: [{ type: 'chest', color: WHITE }, { type: 'belly', color: WHITE, depth: 0.3 }],
  }),
  HUSKY,
  make(DOG, 'corgi', 'Corgi', {
    fur: '#e8923c',
    body: { len: 116, front: 40, back: 40 },
    legs: { len: 20, w: 18, thigh: 1.3, gap: 20, sock: { color: WHITE, from: 0 } },
    neck: { len: 48, ang: 52, w0: 34, w1: 27 },
    head: {
      r: 33, muzzle: { len: 37, r1: 0.38, color: WHITE, from: 0.3 },
      marks: [{ type: 'blaze' }, { type: 'cheek', color: WHITE }],
    },
    ears: { type: 'point', size: 1.3, at: 20 },
    tail: { type: 'puff', size: 0.9, color: WHITE },
    marks: [{ type: 'chest', color: WHITE, size: 1.15 }, { type: 'belly', color: WHITE, depth: 0.32 }],
  }),
  make(DOG, 'terrier', 'Terrier', {
    fur: WHITE,
    body: { len: 82, front: 34, back: 31 },
    legs: { len: 50, w: 15, thigh: 1.4 },
    neck: { len: 44, ang: 52, w0: 24, w1: 20 },
    head: {
      r: 28, muzzle: { len: 36, drop: 8, r0: 0.72, r1: 0.5 },
      marks: [{ type: 'hood', color: RUST }],
    },
    ears: { type: 'button', size: 0.9, color: '#8a5a34' },
    tail: { type: 'dog', size: 0.85, fat: 1.15, color: RUST, tip: { color: WHITE } },
    marks: [{ type: 'saddle', color: RUST, depth: 0.5, from: 0.58, to: 0.78 }],
    extras: collar('#3fb8ff'),
  }),
  make(DOG, 'beagle', 'Beagle', {
    fur: RUST,
    body: { len: 104, front: 39, back: 35 },
    legs: { len: 52, w: 17, thigh: 1.45, sock: { color: WHITE, from: 0 } },
    neck: { len: 44, ang: 46 },
    head: { muzzle: { len: 36, r1: 0.52, color: WHITE, from: 0.35 }, marks: [{ type: 'blaze' }] },
    ears: { size: 1.3, wide: 1.25, color: '#8a4a22' },
    tail: { type: 'dog', size: 1.15, color: BLACK, tip: { color: WHITE, from: 0.6 } },
    marks: [
      { type: 'saddle', color: BLACK, depth: 0.56, from: 0.3, to: 0.85 },
      { type: 'belly', color: WHITE, depth: 0.28 }, { type: 'chest', color: WHITE },
    ],
  }),
  make(DOG, 'shepherd-dog', 'Shepherd dog', {
    fur: '#cf8f45',
    body: { len: 132, front: 47, back: 37 },
    legs: { front: 82, hind: 74, w: 18, bend: 1.12, hock: 0.22 },
    neck: { len: 52, ang: 48, w0: 34, w1: 26 },
    head: { muzzle: { len: 45, r1: 0.42, color: BLACK, from: 0.4 } },
    ears: { type: 'point', size: 1.15, tall: 1.1, color: DARK_BROWN },
    tail: { type: 'brush', size: 0.95, color: BLACK },
    marks: [{ type: 'saddle', color: BLACK, depth: 0.62, from: 0.25, to: 0.92 }],
  }),
  make(DOG, 'pug', 'Pug', {
    fur: '#ecd2a0',
    body: { len: 68, front: 39, back: 36 },
    legs: { len: 34, w: 16, thigh: 1.35, gap: 19 },
    neck: { len: 42, ang: 48, w0: 33, w1: 30 },
    head: { r: 40, facing: { type: 'pug', color: '#6b5a5e' } },
    ears: { color: '#4a4050' },
    tail: { type: 'screw' },
  }),
  make(DOG, 'chihuahua', 'Chihuahua', {
    fur: '#e3b57a',
    body: { len: 58, front: 26, back: 22 },
    legs: { len: 42, w: 10, thigh: 1.5, gap: 14 },
    neck: { len: 44, ang: 58, w0: 18, w1: 15 },
    head: {
      r: 31, muzzle: { len: 30, drop: 22, r0: 0.5, r1: 0.3, color: CREAM, from: 0.55 }, eye: { size: 1.2 },
    },
    ears: { type: 'point', size: 1.4, wide: 1.2, at: 30, lean: 0.45 },
    tail: { type: 'dog', size: 0.9, fat: 0.75 },
    marks: [{ type: 'chest', color: CREAM }],
    extras: collar('#ff5ab0'),
  }),
  make(DOG, 'greyhound', 'Greyhound', {
    fur: '#a5a9b8',
    body: { len: 128, front: 45, back: 29, arch: 13, sag: -18 },
    legs: { front: 92, hind: 104, w: 12, thigh: 2 },
    neck: { len: 70, ang: 58, w0: 24, w1: 17, blend: true },
    head: { r: 25, muzzle: { len: 50, drop: 20, r0: 0.66, r1: 0.34, mouth: 0.5 }, eye: { size: 1.05 } },
    ears: { type: 'point', size: 0.6, wide: 1.4, lean: 1.1, at: 36, far: false },
    tail: { type: 'whip', size: 1.5 },
    marks: [{ type: 'chest', color: WHITE }],
    extras: [{ type: 'collar', color: '#8f5bff', tag: '#ffd23f' }],
  }),
  make(DOG, 'puppy', 'Puppy', {
    fur: '#f0d08c',
    body: { len: 62, front: 31, back: 31, sag: 3 },
    legs: { len: 32, w: 17, thigh: 1.25, ankle: 1.05, sock: { color: WHITE, from: 0.6 } },
    neck: { len: 38, ang: 50, w0: 24, w1: 22 },
    head: {
      r: 36, muzzle: { len: 30, drop: 18, r0: 0.62, r1: 0.44, color: WHITE, from: 0.5 }, eye: { size: 1.1 },
      marks: [{ type: 'patch', color: TAN, size: 1.05 }],
    },
    ears: { size: 1, wide: 1.1, at: 38, color: RUST },
    tail: { type: 'dog', size: 0.75, fat: 1.2 },
    marks: [{ type: 'chest', color: WHITE }],
  }),

  make(CAT, 'cat-ginger', 'Ginger cat', tabby('#d9731a'), { extras: collar('#3fb8ff') }),
  make(CAT, 'cat-black', 'Black cat', {
    fur: BLACK, head: { eye: { white: '#ffe14d' } }, extras: collar('#ff4757'),
  }),
  make(CAT, 'cat-white', 'White cat', {
    fur: WHITE, head: { eye: { color: '#2fa86a' } }, extras: collar('#ff5ab0'),
  }),
  make(CAT, 'cat-grey', 'Grey cat', tabby('#666c80'), { fur: GREY }),
  make(CAT, 'cat-tuxedo', 'Black and white cat', {
    fur: BLACK,
    legs: { sock: { color: WHITE, from: 0 } },
    head: { muzzle: { color: WHITE, from: 0.85 }, eye: { white: '#ffe14d' } },
    marks: [{ type: 'chest', color: WHITE }, { type: 'belly', color: WHITE, depth: 0.3 }],
  }),
  make(CAT, 'cat-calico', 'Patchy cat', {
    fur: WHITE,
    head: { marks: [{ type: 'cap', color: GINGER }, { type: 'hood', color: BLACK, size: 0.5 }] },
    ears: { color: GINGER },
    tail: { color: BLACK },
    marks: [
      { type: 'patches', color: GINGER, n: 3, seed: 10 },
      { type: 'patches', color: BLACK, n: 2, seed: 24, size: 0.8 },
    ],
  }),
  make(CAT, 'cat-siamese', 'Siamese cat', {
    fur: CREAM,
    legs: { sock: { color: POINTS, from: 0 } },
    head: { marks: [{ type: 'face', color: POINTS, size: 0.5 }], eye: { color: '#2f7fd0', white: '#ffffff' } },
    ears: { color: POINTS, inner: false },
    tail: { color: POINTS },
  }),
  make(CAT, 'kitten', 'Kitten', {
    fur: '#c9c4d4',
    body: { len: 52, front: 26, back: 28 },
    legs: { len: 28, w: 13, thigh: 1.3, sock: { color: WHITE, from: 0.4 } },
    neck: { len: 34, ang: 46, w0: 21, w1: 20 },
    head: {
      r: 35, muzzle: { r1: 0.34 }, eye: { size: 1.15 }, marks: [{ type: 'cheek', color: WHITE, size: 0.5 }],
    },
    ears: { size: 0.9, wide: 1.1 },
    tail: { size: 0.7, fat: 1.3, tip: { color: WHITE, from: 0.78 } },
    marks: [{ type: 'chest', color: WHITE }],
  }),

  make(RABBIT, 'rabbit-white', 'White rabbit', { fur: WHITE, head: { eye: { color: '#d9506a' } } }),
  make(RABBIT, 'rabbit-grey', 'Grey rabbit', {
    fur: GREY,
    head: { marks: [{ type: 'blaze' }] },
    marks: [
      { type: 'belly', color: WHITE, depth: 0.3 },
      { type: 'band', color: WHITE, from: 0, to: 0.36, round: 30 },
    ],
  }),
  make(RABBIT, 'rabbit-lop', 'Floppy-eared rabbit', {
    fur: '#c9a27a',
    ears: { type: 'flop', size: 1.75, wide: 1.05, at: 36, color: '#a8825a' },
    marks: [{ type: 'belly', color: CREAM, depth: 0.3 }],
  }),
  make(MOUSE, 'hamster', 'Hamster', {
    fur: '#e9b56a',
    body: { len: 44, front: 44, back: 48 },
    legs: { len: 14, w: 14 },
    neck: { len: 34, ang: 10, w0: 42, w1: 34 },
    head: { r: 34, muzzle: { len: 24, drop: 8, r0: 0.82, r1: 0.4 }, marks: [{ type: 'cheek', color: WHITE }] },
    ears: { size: 0.75 },
    tail: { type: 'none' },
    marks: [{ type: 'belly', color: WHITE, depth: 0.5 }],
  }),
  make(BROWN_GUINEA_PIG, 'guinea-pig', 'Guinea pig', {
    fur: WHITE,
    head: { marks: [{ type: 'hood', color: GINGER }] },
    ears: { color: GINGER },
    marks: [
      { type: 'patches', color: GINGER, n: 1, seed: 3, size: 1.5 },
      { type: 'patches', color: BLACK, n: 1, seed: 4, size: 1.1 },
    ],
  }),
  BROWN_GUINEA_PIG,
  make(MOUSE, 'mouse-white', 'White mouse', {
    fur: WHITE, body: { len: 54, front: 38 }, head: { eye: { color: '#d9506a' } }, ears: { size: 1.75 },
  }),
  make(MOUSE, 'rat', 'Rat', {
    fur: '#8a8494',
    body: { len: 96, front: 34, back: 46, arch: 6 },
    neck: { len: 46, w0: 30, w1: 23 },
    head: { r: 26, muzzle: { len: 42 } },
    ears: { size: 1.1 },
    tail: { size: 1.25, fat: 1.15, rings: { color: '#e88fb0', n: 12 } },
  }),
  make(WEASEL, 'ferret', 'Ferret', {
    fur: CREAM,
    legs: { sock: { color: DARK_BROWN, from: 0 } },
    head: { eye: { at: [-0.2, -0.3] }, marks: [{ type: 'mask', color: DARK_BROWN }] },
    ears: { size: 0.95, at: 34 },
    tail: { type: 'bushy', size: 0.7, color: DARK_BROWN },
  }),

  {
    id: 'tortoise', name: 'Tortoise', fur: '#8fcf5a', sit: 'lie',
    body: { len: 84, front: 34, back: 36 },
    legs: { len: 22, w: 24, thigh: 1, foot: 'pad', gap: 30 },
    neck: { len: 58, ang: 22, w0: 20, w1: 17, blend: true },
    head: { r: 21, muzzle: { len: 14, drop: 10, r0: 0.86, r1: 0.74 }, nose: 'none', eye: { at: [-0.12, -0.36] } },
    tail: { type: 'point', size: 0.6 },
    shell: { color: '#8a5f2c', high: 1.7, low: 0.72, rim: '#c99a55' },
  },
  {
    id: 'goldfish', name: 'Goldfish', plan: 'fish', fur: '#ff9a2a',
    body: { len: 170, deep: 110 },
    tail: { type: 'veil', len: 84, deep: 120, color: '#ffb85a' },
    dorsal: { type: 'fin', at: 0.3, to: 0.7, high: 40, color: '#ffb85a' },
    fins: { color: '#ffb85a', at: [0.43, 0.3] },
    eye: { at: [0.18, -0.1], size: 1.15 }, mouthAt: [0.03, 0.3], gillAt: 0.31,
    marks: [{ type: 'belly', color: '#ffd9a0', from: 0.4 }, { type: 'scales', from: 0.37 }],
  },

  BUDGIE,
  make(BUDGIE, 'budgie-blue', 'Blue budgie', {
    fur: '#6fc4f5', head: { color: WHITE }, wing: { color: '#5a8fc8' }, tail: { color: '#2f4a9a' },
  }),
  make(PARROT, 'parrot', 'Parrot', {
    head: {
      marks: [{ type: 'cap', color: '#e8383a', size: 0.42 }, { type: 'cheek', color: '#ffe14d', size: 1.2 }],
    },
    wing: { tip: '#e8383a' },
    tail: { type: 'fan', len: 64, tip: '#e8383a' },
  }),
  make(PARROT, 'cockatoo', 'Cockatoo', {
    fur: WHITE,
    crest: { color: '#ffd23f', size: 1.1 },
    beak: { color: '#5a5868' },
    wing: { color: '#ece8f0' },
    tail: { type: 'fan', len: 56, color: '#ece8f0' },
  }),
  make(SONGBIRD, 'canary', 'Canary', {
    fur: '#ffe14d',
    body: { len: 108, deep: 72, tilt: 34 },
    head: { r: 28 },
    beak: { len: 19, deep: 0.7, color: '#f5a070' },
    wing: { color: '#f0c22a', tip: '#fff3b8' },
    tail: { len: 54, color: '#f0c22a' },
    legs: { len: 28, color: '#e09a8a' },
  }),

  PONY,
  make(PONY, 'pony-spotty', 'Spotty pony', hair(DARK_BROWN), {
    fur: WHITE,
    head: { marks: [{ type: 'hood', color: '#8a5a34', size: 0.8 }] },
    marks: [{ type: 'patches', color: '#8a5a34', n: 3, seed: 40, size: 1.1 }],
  }),
]
