// The animals of the farmyard, in book order.
import type { CritterSpec } from '../plans'
import {
  BLACK, CAT, COW, CREAM, DARK_BROWN, DOG, DUCK, GOAT, HEN, HORSE, hair, INKY, LLAMA, make, PIG, SHEEP, TAN,
  tabby, tabbyBack, WHITE,
} from './families'

// The castle's donkey, the golden ram and the golden goose are made from these three.

export const DONKEY = make(HORSE, 'donkey', 'Donkey', {
  fur: '#9c98a6',
  body: { len: 124, front: 46, back: 46 },
  legs: { len: 84, w: 16 },
  neck: { len: 62, ang: 46, w0: 32, w1: 22 },
  head: { r: 26, muzzle: { len: 52, drop: 46, r1: 0.72, color: WHITE, from: 0.5 } },
  ears: { type: 'long', size: 1.25, wide: 1.2, lean: 8 },
  mane: { type: 'short', color: '#4a4658' },
  tail: { type: 'tuft', tip: { color: '#4a4658' } },
  marks: [{ type: 'belly', color: WHITE, depth: 0.3 }],
})

/**
 * A ram is a sheep with a longer body and horns, and whatever is not set here comes from SHEEP.
 * The entry has two readers: FARM lists it as it stands, and the golden ram in myths.ts passes it
 * to make as a family. The golden ram names only a colour for its horns, so the type, the size of
 * 1.35 and the at of 10 come from here, as do the body measures. A change to any of these alters
 * both animals. The colour '#c9a35b' stays with the farm's ram, because the golden one lays
 * '#e0a82a' over it.
 */
export const RAM = make(SHEEP, 'ram', 'Ram', {
  body: { len: 110, front: 50, back: 50 },
  horns: { type: 'ram', size: 1.35, color: '#c9a35b', at: 10 },
})

/**
 * The fur is not set here, so it comes from DUCK. The golden goose in myths.ts is made from this
 * entry and changes fur, wing, tail and marks. The long neck, the tilt of the body, the orange
 * beak and the leg length are therefore shared: a neck len other than 86 would show on both geese.
 * The wing colour is not shared, since the golden goose lays '#e8960f' over '#e9e4ee'. This entry
 * already carries the id 'goose', which does no harm as a family, because make writes the new id
 * and name after the mixed settings.
 */
export const GOOSE = make(DUCK, 'goose', 'Goose', {
  body: { len: 146, deep: 94, tilt: 12 },
  head: { r: 25 },
  neck: { len: 86, ang: 80, w: 22, w0: 46, bend: 0.14 },
  beak: { len: 32, color: '#ff8a3d' },
  wing: { color: '#e9e4ee' },
  legs: { len: 40 },
})

/**
 * Order of changes decides the result. The patchy horse takes hair(BLACK) first, which colours
 * forelock, mane and tail, and then its own tail colour, so it ends with a black forelock and mane
 * and a white tail. Lists go by the same rule: the barn cat's marks win over those from tabby, so
 * tabbyBack is named again beside the chest, or the body would lose its stripes. A null, as for
 * the calf's horns or the chick's comb and wattle, goes without a part. The turkey is a plain
 * object with no family under it, so it names its plan and its whole build itself.
 */
export const FARM: readonly CritterSpec[] = [
  make(HORSE, 'horse', 'Brown horse', hair('#3d2a22'), { legs: { sock: { color: '#3d2a22', from: 0.2 } } }),
  make(HORSE, 'horse-black', 'Black horse', hair(INKY), { fur: BLACK, head: { marks: [{ type: 'star' }] } }),
  make(HORSE, 'horse-white', 'White horse', hair('#d9d6e0'), { fur: WHITE, legs: { footColor: '#8a8894' } }),
  make(HORSE, 'horse-chestnut', 'Chestnut horse', hair('#e3873a'), {
    fur: '#c8642a', legs: { sock: { color: WHITE, from: 0.5 } }, head: { marks: [{ type: 'blaze' }] },
  }),
  make(HORSE, 'horse-patchy', 'Patchy horse', hair(BLACK), {
    fur: WHITE,
    head: { marks: [{ type: 'hood', color: BLACK, size: 0.8 }] },
    tail: { color: WHITE },
    marks: [{ type: 'patches', color: BLACK, n: 3, seed: 2, size: 1.2 }],
  }),
  make(HORSE, 'horse-golden', 'Golden horse', hair(WHITE), {
    fur: '#e3b04b', legs: { sock: { color: WHITE, from: 0.35 } }, head: { marks: [{ type: 'blaze' }] },
  }),
  make(HORSE, 'horse-dapple', 'Dapple-grey horse', hair('#5a5868'), {
    fur: '#b8bcc8',
    legs: { sock: { color: '#5a5868', from: 0.3 } },
    marks: [{ type: 'spots', color: '#e9ebf2', step: 26, size: [5, 8] }],
  }),
  make(HORSE, 'cart-horse', 'Cart horse', hair(BLACK), {
    fur: '#6b4a34',
    body: { len: 150, front: 58, back: 58 },
    legs: { len: 100, w: 24, sock: { color: WHITE, from: 0.3 }, pom: { color: WHITE, size: 0.9 } },
    neck: { w0: 44, w1: 26 },
    head: { r: 28, marks: [{ type: 'blaze' }] },
  }),
  make(HORSE, 'foal', 'Foal', {
    fur: '#c98d52',
    body: { len: 100, front: 38, back: 38, sag: 2 },
    legs: { len: 104, w: 13 },
    neck: { len: 60, ang: 56, w0: 26, w1: 18 },
    head: { r: 24, muzzle: { len: 44 }, eye: { size: 1.15 } },
    mane: { type: 'short', color: '#8a5a34' },
    tail: { size: 0.55, color: '#8a5a34' },
  }),
  DONKEY,

  make(COW, 'cow', 'Cow', {
    head: { marks: [{ type: 'hood', color: BLACK }] },
    ears: { color: BLACK, at: 42 },
    tail: { tip: { color: BLACK } },
    marks: [{ type: 'patches', color: BLACK, n: 4, seed: 6, size: 1.15 }],
    extras: ['udder'],
  }),
  make(COW, 'cow-brown', 'Brown cow', {
    fur: '#b5793c',
    head: { muzzle: { tip: CREAM } },
    tail: { tip: { color: DARK_BROWN } },
    marks: [{ type: 'belly', color: '#d9a05e', depth: 0.3 }],
    extras: ['udder'],
  }),
  make(COW, 'highland-cow', 'Highland cow', {
    fur: '#c8752e',
    shag: { size: 14 },
    legs: { len: 60, w: 21 },
    head: { forelock: '#e09040', muzzle: { tip: '#e8c9a0' } },
    horns: { type: 'yak', size: 1.2, at: 7 },
    tail: { tip: { color: '#e09040' } },
  }),
  make(COW, 'bull', 'Bull', {
    fur: '#5a4038',
    body: { len: 150, front: 62, back: 54 },
    neck: { ang: 18, w0: 48, w1: 32 },
    head: { r: 30, ring: true, muzzle: { tip: '#d9b0a0' } },
    horns: { type: 'bull' },
    tail: { tip: { color: BLACK } },
  }),
  make(COW, 'calf', 'Calf', {
    fur: '#d9a05e',
    body: { len: 100, front: 40, back: 42, sag: 3 },
    legs: { len: 72, w: 15, sock: { color: WHITE, from: 0.5 } },
    neck: { len: 46, ang: 34, w0: 28, w1: 22 },
    head: { r: 26, muzzle: { len: 34 }, eye: { size: 1.15 }, marks: [{ type: 'blaze' }] },
    horns: null,
  }),

  make(PIG, 'pig', 'Pig'),
  make(PIG, 'pig-spotty', 'Spotty pig', { marks: [{ type: 'patches', color: '#5a4a52', n: 3, seed: 14 }] }),
  make(PIG, 'piglet', 'Piglet', {
    body: { len: 74, front: 40, back: 42, sag: 4 },
    legs: { len: 26, w: 17 },
    neck: { len: 28, w0: 36, w1: 30 },
    head: { r: 34, muzzle: { len: 28 }, eye: { size: 1.15 } },
  }),

  make(SHEEP, 'sheep', 'Sheep'),
  make(SHEEP, 'sheep-black', 'Black-faced sheep', { fur: BLACK }),
  make(SHEEP, 'lamb', 'Lamb', {
    body: { len: 66, front: 34, back: 36 },
    wool: { size: 12, n: 16 },
    legs: { len: 48, w: 12 },
    neck: { len: 36, ang: 44, w0: 24, w1: 20 },
    head: { r: 23, muzzle: { len: 26 }, eye: { size: 1.15 }, tuft: { size: 1 } },
  }),
  RAM,
  make(GOAT, 'goat', 'Goat'),
  make(GOAT, 'goat-brown', 'Brown goat', {
    fur: '#a8743a',
    legs: { sock: { color: DARK_BROWN, from: 0.2 } },
    marks: [{ type: 'belly', color: CREAM, depth: 0.3 }],
  }),
  make(GOAT, 'kid', 'Baby goat', {
    body: { len: 76, front: 32, back: 32 },
    legs: { len: 54, w: 12 },
    neck: { len: 40 },
    head: {
      r: 22, muzzle: { len: 28 }, beard: false, eye: { size: 1.15 }, marks: [{ type: 'hood', color: TAN }],
    },
    ears: { color: TAN },
    horns: { type: 'kid', size: 1.3 },
    marks: [{ type: 'patches', color: TAN, n: 2, seed: 6, size: 1.3 }],
  }),

  make(HEN, 'hen', 'Hen', { wing: { color: '#9a5a2a' }, tail: { color: '#8a4a22' } }),
  make(HEN, 'hen-white', 'White hen', { fur: WHITE, wing: { color: '#e9e4ee' }, tail: { color: '#e9e4ee' } }),
  make(HEN, 'hen-black', 'Speckled hen', {
    fur: BLACK,
    wing: { color: INKY },
    tail: { color: INKY },
    marks: [{ type: 'speckles', color: WHITE, step: 19 }],
  }),
  make(HEN, 'rooster', 'Rooster', {
    fur: '#c8642a',
    body: { len: 128, deep: 100, tilt: 22 },
    head: { r: 28, color: '#f0a030' },
    neck: { len: 44, color: '#f0a030' },
    comb: { size: 1.3 },
    wattle: { size: 1.3 },
    wing: { color: '#8a3a22' },
    tail: { type: 'plume', len: 84, ang: -20, colors: ['#2f6a4a', '#34324a', '#3f8a7a'] },
    legs: { len: 48 },
  }),
  make(HEN, 'chick', 'Chick', {
    fur: '#ffd94d',
    body: { len: 84, deep: 78, tilt: 10 },
    head: { r: 35, eye: { size: 1.1 } },
    neck: { len: 0 },
    beak: { len: 15, color: '#ff8a3d' },
    comb: null,
    wattle: null,
    wing: { color: '#f0b82a', size: 0.7 },
    tail: { type: 'stub', len: 18, ang: -30, color: '#f0b82a' },
    legs: { len: 20, color: '#ff8a3d', toe: 12, thigh: false },
  }),
  make(DUCK, 'duck', 'Duck', { wing: { color: '#e9e4ee' } }),
  make(DUCK, 'duckling', 'Duckling', {
    fur: '#ffe14d',
    body: { len: 90, deep: 70, tilt: 8 },
    head: { r: 33, eye: { size: 1.1 } },
    neck: { len: 12 },
    beak: { len: 24, color: '#ff8a3d' },
    wing: { color: '#f0c22a', size: 0.7 },
    tail: { len: 20 },
    legs: { len: 16, toe: 14 },
  }),
  GOOSE,
  {
    id: 'turkey', name: 'Turkey', plan: 'bird', fur: '#6b4a34', fly: false,
    body: { len: 130, deep: 110, tilt: 10 },
    head: { r: 22, color: '#e87a8a' },
    neck: { len: 46, ang: 72, w: 18, w0: 40, color: '#e87a8a', bend: 0.1 },
    beak: { type: 'cone', len: 16, deep: 0.5, color: '#ffc21f' },
    wattle: { size: 1.5 },
    wing: { color: '#8a5a34', tip: '#f6ecd0' },
    tail: { type: 'wheel', len: 100, ang: -30, color: '#8a5a34', band: '#f6ecd0' },
    legs: { len: 40, w: 6.5, color: '#e09a8a', toe: 16, thigh: true },
  },

  make(LLAMA, 'llama', 'Llama', {
    fur: '#c58a4f',
    wool: { size: 11, neck: true },
    neck: { w0: 28, w1: 20 },
    head: { muzzle: { color: CREAM, from: 0.3 } },
  }),
  make(LLAMA, 'alpaca', 'Alpaca', {
    fur: CREAM,
    wool: { size: 14, n: 16, neck: true },
    legs: { len: 62, w: 17 },
    neck: { len: 100, ang: 82, w0: 24 },
    head: { tuft: { size: 1.9 } },
    ears: { tall: 1.95, wide: 1.15 },
  }),
  make(DOG, 'sheepdog', 'Sheepdog', {
    fur: BLACK,
    legs: { sock: { color: WHITE, from: 0.2 } },
    head: { muzzle: { color: WHITE, from: 0.3 }, marks: [{ type: 'blaze' }] },
    ears: { type: 'fold', size: 0.9 },
    tail: { type: 'bushy', size: 0.75, tip: { color: WHITE } },
    marks: [{ type: 'chest', color: WHITE }],
  }),
  make(CAT, 'barn-cat', 'Barn cat', tabby('#6b5846'), {
    fur: '#a08a70',
    legs: { sock: { color: WHITE, from: 0.4 } },
    marks: [tabbyBack('#6b5846'), { type: 'chest', color: WHITE }],
  }),
]
