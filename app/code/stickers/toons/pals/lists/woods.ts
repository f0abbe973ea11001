// The Woods and fields page: from bears and deer down to the small folk in the grass. The title screen's frog
// lives here.
import { addPals, CLOTHES, eyes, kin, type PalBase } from '../kit'
import {
  baby, BEAK, bird, BLACK, CREAM, DARK, GOLD, GREY, HOOF, legless, longBeak, NIGHT, NOSE, openArms, PADS,
  pawsOnHips, pawsTogether, pawsUp, PINK, RED, scarf, spreadWinged, underside, WHITE, wideEyed,
} from './coats'
import '../../starters'

const DEER: PalBase = {
  fur: '#c98d52', belly: '#f6e6d2', paw: HOOF, toes: false, build: 'slim', headShape: 'wedge',
  shape: { headRx: 62, headRy: 62 }, face: { eyeY: -4, eyeGap: 27, mouthY: 38 },
  ears: { type: 'deer' }, muzzle: { type: 'long', color: '#f6e6d2', nose: NOSE, wide: 0.5 },
  tail: { type: 'puff' },
}

const SQUIRREL: PalBase = {
  fur: '#d9652a', belly: CREAM, shape: { legH: 44 },
  ears: { type: 'tufted', tuft: '#a8431a', inner: PINK }, muzzle: { type: 'hamster', color: CREAM },
  tail: { type: 'squirrel', tip: '#f08a4e' },
}

const HEDGEHOG: PalBase = {
  fur: '#e8c9a0', belly: CREAM, build: 'tiny', extras: ['pal-spikes'], headShape: 'wedge',
  shape: { headRx: 58, headRy: 56 }, face: { eyeY: 0, eyeGap: 22, mouthY: 36 },
  ears: { type: 'tiny', inner: PINK, low: true },
  muzzle: { type: 'cat', color: CREAM, nose: NOSE, whiskers: false },
}

const BADGER: PalBase = {
  fur: '#6f7488', belly: BLACK, paw: DARK, build: 'big', headShape: 'wedge',
  shape: { headRx: 74, headRy: 70 }, face: { eyeRim: true, eyeY: -2, eyeGap: 30, mouthY: 46 },
  ears: { type: 'tiny', color: DARK, inner: WHITE }, muzzle: { type: 'snout', color: WHITE },
  marks: [{ type: 'head', color: WHITE }, { type: 'badger', color: DARK }],
  tail: { type: 'bob', tip: '#6f7488' },
}

const RACCOON: PalBase = {
  fur: '#8d93a6', belly: '#e6e8ee', paw: DARK, headShape: 'pear', face: { eyeRim: true },
  ears: { type: 'cat', inner: WHITE }, muzzle: { type: 'mask', color: WHITE },
  marks: [{ type: 'eyes', color: DARK }], tail: { type: 'ring', tip: DARK },
}

const BEAVER: PalBase = {
  fur: '#8a5a3c', belly: '#c9a37a', paw: '#5a3a22', shape: { hipW: 54, legH: 44 },
  ears: { type: 'tiny' }, muzzle: { type: 'beaver', color: '#d9b88f' }, tail: { type: 'beaver' },
}

const OTTER: PalBase = {
  fur: '#8a6a4a', belly: '#f3dcc0', build: 'slim', shape: { torsoH: 112, hipW: 42, legH: 40, headRy: 54 },
  ears: { type: 'tiny', size: 0.8 }, muzzle: { type: 'cat', color: '#f3dcc0', nose: NOSE },
  marks: [{ type: 'chin', color: '#f3dcc0', size: 1.15 }], tail: { type: 'thick' },
}

const OWL: PalBase = {
  ...bird, fur: '#a8744e', belly: '#e8c9a0', paw: BEAK, shape: { legH: 36 }, face: { eyeSize: 1.25 },
  ears: { type: 'pointy', reach: 30, spread: 0.72, lean: 14, half: 17, inner: '#8a5a3c' },
  muzzle: { type: 'owl', color: '#f3dcc0' }, tail: { type: 'feathers', color: '#8a5a3c' },
  marks: [{ type: 'spots', color: '#8a5a3c' }],
}

const BIRD: PalBase = {
  ...bird, ...wideEyed, paw: BEAK, build: 'tiny', shape: { legH: 30 },
  muzzle: { type: 'beak', color: BEAK, size: 0.8 },
}

const FROG: PalBase = {
  fur: '#5fc04a', belly: '#d9f7a8', toes: false, face: { eyeSize: 0, eyeY: -46, eyeGap: 38 },
  shape: {
    headRx: 78, headRy: 54, torsoW: 42, hipW: 56, torsoH: 72, legH: 34, belly: 6, legGap: 28, foot: [28, 12],
  },
  muzzle: { type: 'frog' }, extras: ['pal-popeyes'],
}

const BUG: PalBase = {
  belly: null, toes: false, build: 'tiny', ears: { type: 'feelers' }, muzzle: { type: 'smile' },
}

/** Thin arms, and a small chest over the hind end. */
const flier = (shape: PalBase['shape'] = {}) =>
  legless({ torsoH: 44, torsoW: 30, hipW: 28, legH: 66, seatH: 54, limb: 12, hand: 8, armLen: 44, ...shape })

const BEE: PalBase = {
  ...BUG, fur: GOLD, ears: { type: 'feelers', tip: GOLD }, shape: flier(),
  extras: [{ type: 'pal-wings', style: 'bee' }, underside('abdomen', { sting: true, wide: 40 })],
}

/** Clear of the arms. */
const LADYBIRD_SPOTS = [[-14, 25, 6], [12, 23, 6], [-2, 37, 6], [16, 40, 6], [-16, 47, 6], [3, 54, 6]]

const butterfly = (
  id: string, name: string, body: string, color: string, color2: string, spot: string, kind = '',
) =>
  kin(BUG, id, name, {
    fur: body, ears: { type: 'feelers', tip: color },
    shape: flier({ torsoW: 22, hipW: 18, torsoH: 56, legH: 84, seatH: 72, headRx: 52, headRy: 48 }),
    extras: [
      { type: 'pal-wings', style: 'butterfly', color, color2, spot, kind },
      underside('abdomen', { band: color, wide: 22 }),
    ],
  })

addPals('Woods and fields', [
  // Foxes, wolves and bears
  kin('fox', 'fox-silver', 'Silver fox', {
    fur: '#5b6070', belly: '#d5d9e2', paw: NIGHT, ears: { type: 'point', tip: NIGHT, inner: '#d5d9e2' },
    muzzle: { type: 'mask', color: '#e6e8ee' }, tail: { type: 'bushy', tip: WHITE },
  }),
  kin('fox', 'fox-cub', 'Fox cub', pawsUp, baby),
  kin('fox', 'fox-scarf', 'Fox in a scarf', CLOTHES.winter('#2fbf9a')),
  kin('wolf', 'wolf-black', 'Black wolf', pawsOnHips, eyes('#ffe066'), {
    fur: BLACK, belly: '#6a6378', paw: DARK, ears: { type: 'point', inner: '#6a6378' },
    muzzle: { type: 'mask', color: '#6a6378', fangs: true }, tail: { type: 'bushy', tip: '#6a6378' },
  }),
  kin('wolf', 'wolf-cub', 'Wolf cub', baby, { muzzle: { type: 'mask', color: '#e6e8ee' } }),
  kin('bear', 'bear-black', 'Black bear', pawsOnHips, {
    fur: BLACK, belly: '#6a6378', muzzle: { type: 'snout', color: '#d9b88f' },
  }),
  kin('bear', 'bear-cub', 'Bear cub', openArms, baby, wideEyed),
  kin('bear', 'bear-honey', 'Bear with honey', { fur: '#c98d52', belly: '#f3dcc0', held: 'pal-honey' }),
  kin('bear', 'bear-rucksack', 'Camping bear', {
    hat: { type: 'pal-cap', color: '#2fbf4a' }, extras: [{ type: 'pal-rucksack', color: '#ff8a3d' }],
  }),

  // Deer
  kin(DEER, 'deer', 'Deer', { extras: ['pal-antlers'] }),
  kin(DEER, 'doe', 'Mother deer', { fur: '#d9a05b' }),
  kin(DEER, 'fawn', 'Fawn', baby, { marks: [{ type: 'spots', color: WHITE }] }),
  kin(DEER, 'moose', 'Moose', {
    fur: '#6b4a32', belly: null, build: 'big', headShape: 'pear',
    muzzle: { type: 'long', color: '#8a6a4a', wide: 0.74 },
    face: { eyeY: -10 }, shape: { headRx: 64, headRy: 70, zzz: [1, -9] }, tail: undefined,
    extras: [
      { type: 'pal-antlers', style: 'moose', color: '#d9b88f' }, { type: 'pal-goatee', color: '#4a3222' },
    ],
  }),

  // Smaller beasts
  kin(SQUIRREL, 'squirrel', 'Red squirrel', pawsUp),
  kin(SQUIRREL, 'squirrel-grey', 'Grey squirrel', pawsUp, {
    fur: GREY, belly: WHITE, ears: { type: 'pointy', reach: 42, half: 22, inner: PINK },
    tail: { type: 'squirrel', tip: '#d5d9e2' },
  }),
  kin(SQUIRREL, 'squirrel-acorn', 'Squirrel with an acorn', scarf('#2fbf4a'), {
    fur: '#c9722e', held: 'pal-acorn',
  }),
  kin(SQUIRREL, 'chipmunk', 'Chipmunk', pawsUp, {
    fur: '#c98d52', build: 'tiny', shape: {}, ears: { type: 'tiny', inner: PINK },
    marks: [{ type: 'chipmunk' }],
    tail: { type: 'squirrel', size: 0.72, color: '#a8743a', tip: '#4a2c1e' },
  }),
  kin(SQUIRREL, 'dormouse', 'Sleepy dormouse', pawsUp, {
    fur: '#e8a86a', build: 'tiny', shape: {}, ears: { type: 'round', inner: PINK },
    tail: { type: 'squirrel', size: 0.6, tip: '#f0c08a' }, hat: { type: 'pal-nightcap', color: '#8f5bff' },
  }),
  kin(HEDGEHOG, 'hedgehog', 'Hedgehog'),
  kin(HEDGEHOG, 'hedgehog-apple', 'Hedgehog with an apple', { held: 'pal-apple', blush: true }),
  kin(BADGER, 'badger', 'Badger'),
  kin(BADGER, 'badger-old', 'Old badger', CLOTHES.waistcoat('#2f7a5a', WHITE), {
    held: 'pal-stick', extras: [{ type: 'glasses', color: GOLD }], face: { eyeRim: true, eyeY: -6, mouthY: 46 },
  }),
  kin(RACCOON, 'raccoon', 'Raccoon', pawsTogether),
  kin(RACCOON, 'raccoon-wizard', 'Wizard raccoon', CLOTHES.wizard('#5b3bd6')),
  {
    id: 'skunk', name: 'Skunk',
    fur: BLACK, belly: WHITE, paw: DARK, marks: [{ type: 'blaze' }],
    ears: { type: 'tiny', inner: PINK }, muzzle: { type: 'cat', color: '#6a6378' }, tail: { type: 'skunk' },
  },
  kin(BEAVER, 'beaver', 'Beaver'),
  kin(BEAVER, 'beaver-builder', 'Busy beaver', CLOTHES.dungarees('#3f6bd8', RED), {
    hat: { type: 'pal-cap', color: GOLD }, held: { r: { type: 'pal-stick', knob: '#8a5a2b' } },
  }),
  kin(OTTER, 'otter', 'Otter', pawsTogether),
  kin(OTTER, 'otter-fish', 'Otter with a fish', { held: 'pal-fish', blush: true }),
  {
    id: 'mole', name: 'Mole',
    fur: '#5a5266', belly: '#6f6880', paw: PINK, build: 'tiny', headShape: 'wedge',
    shape: { hand: 15, headRx: 60, headRy: 58 }, held: { l: 'pal-digger', r: 'pal-digger' },
    face: { eyeSize: 0.6, eyeY: -12, eyeRim: true, mouthY: 38 },
    muzzle: { type: 'snout', color: '#8a8299', nose: '#ff7aa8', size: 0.8 },
    extras: [{ type: 'glasses', color: GOLD }],
  },
  {
    id: 'lynx', name: 'Lynx',
    fur: '#d9a86a', belly: CREAM, marks: [{ type: 'dots', color: '#8a5a3c' }],
    ears: { type: 'tufted', inner: CREAM }, muzzle: { type: 'cat', color: CREAM },
    tail: { type: 'bob', tip: NIGHT },
    extras: [{ type: 'pal-cheeks', color: CREAM }],
  },
  {
    id: 'boar', name: 'Wild boar',
    fur: '#7a5a4a', belly: '#9a7a66', paw: NOSE, toes: false, build: 'big', headShape: 'wedge',
    shape: { headRx: 72, headRy: 68 }, face: { eyeY: -10, eyeGap: 28, mouthY: 40 },
    ears: { type: 'pig', inner: '#5a4036' }, muzzle: { type: 'pig', color: '#c9a39a' },
    tail: { type: 'curl' },
    extras: [{ type: 'pal-mane', style: 'bristles', color: '#4a3222' }, { type: 'pal-tusks', style: 'boar' }],
  },

  // Birds and a bat
  kin(OWL, 'owl', 'Owl'),
  kin(OWL, 'owl-barn', 'Barn owl', {
    fur: '#e8b86a', belly: WHITE, ears: undefined, muzzle: { type: 'owl', color: WHITE },
    marks: [{ type: 'face', color: WHITE, size: 1.1 }], tail: { type: 'feathers', color: '#c9953c' },
  }),
  kin(OWL, 'owl-wise', 'Wise owl', {
    hat: 'pal-grad', held: { l: { type: 'book', color: RED } }, extras: ['glasses'],
  }),
  kin(BIRD, 'robin', 'Robin', {
    fur: '#a07a52', belly: '#ff5a3c', paw: HOOF, marks: [{ type: 'chin', color: '#ff5a3c', size: 1.35 }],
    muzzle: { type: 'beak', color: HOOF, size: 0.8 }, tail: { type: 'feathers', color: '#6b4a32' },
  }),
  kin(BIRD, 'bluebird', 'Bluebird', {
    fur: '#4a9cf0', belly: GOLD, tail: { type: 'feathers', color: '#2456a8' },
    extras: [{ type: 'pal-crest', color: '#4a9cf0', count: 3, len: 30 }],
  }),
  kin(BIRD, 'woodpecker', 'Woodpecker', longBeak('long', GREY), {
    fur: DARK, belly: WHITE, paw: GREY, build: 'slim', shape: { legH: 44 },
    marks: [{ type: 'face', color: WHITE, aside: true }],
    tail: { type: 'feathers', color: NIGHT },
    extras: [{ type: 'pal-crest', color: '#ff3b4e', count: 3, len: 40, fan: 0.9 }],
  }),
  {
    id: 'bat', name: 'Bat',
    ...spreadWinged, fur: '#7a6a9a', belly: '#b0a4c9', build: 'tiny',
    ears: { type: 'bat', inner: '#ffb3cf' },
    face: { eyeGap: 27, eyeY: -4, mouthY: 30 },
    muzzle: { type: 'snout', color: '#b0a4c9', size: 0.85, fangs: true },
    extras: [{ type: 'pal-wings', style: 'skin', color: '#5a4a7a' }],
  },

  // Frogs and a snail
  kin(FROG, 'frog', 'Frog'),
  kin(FROG, 'frog-tree', 'Tree frog', {
    fur: '#9be22d', belly: '#f6ffd0', paw: '#ff8a3d', build: 'slim', held: PADS,
    shape: { headRx: 66, headRy: 52, torsoH: 84, hipW: 40, legH: 56, foot: [27, 11], hand: 14 },
    face: { eyeSize: 0, eyeY: -44, eyeGap: 34, eyeColor: '#e0352b' },
  }),
  kin(FROG, 'toad', 'Toad', {
    fur: '#a8935a', belly: '#e8dcb0', build: 'big', shape: { legH: 40, headRx: 82, headRy: 58 },
    marks: [{ type: 'spots', color: '#7a6a3a' }], face: { eyeSize: 0, eyeY: -54, eyeGap: 38 },
  }),
  {
    id: 'snail', name: 'Snail',
    fur: '#f0c89a', belly: null, toes: false, blush: true,
    shape: legless({
      legH: 30, seatH: 24, armLen: 40, limb: 16, hand: 9, headRx: 58, headRy: 46, hipW: 22,
    }),
    face: { eyeSize: 0, eyeY: -78, eyeGap: 28, mouthY: 10, mouthSize: 1.28 },
    muzzle: { type: 'smile' },
    extras: ['pal-snail', underside('sole'), { type: 'pal-popeyes', stalk: true, size: 21, eye: 1.1 }],
  },

  // Bugs
  kin(BEE, 'bee', 'Bee'),
  kin(BEE, 'bumblebee', 'Bumblebee', {
    fur: '#ffc21a', blush: true,
    shape: flier({ headRx: 66, headRy: 58, torsoW: 38, hipW: 38, legH: 74, seatH: 60 }),
    onlyExtras: [
      { type: 'pal-wings', style: 'bee' }, underside('abdomen', { wide: 56 }),
      { type: 'pal-ruff', color: '#ffe38a', size: 30 },
    ],
  }),
  kin(BEE, 'bee-queen', 'Queen bee', {
    ears: { type: 'feelers', tip: GOLD, upright: true }, hat: 'crown', held: 'wand',
  }),
  kin(BUG, 'ladybird', 'Ladybird', eyes(WHITE), {
    fur: DARK, blush: true, ears: { type: 'feelers', tip: '#ff3b4e' },
    shape: { torsoW: 36, hipW: 44, limb: 13, hand: 9 },
    outfit: { top: '#ff3b4e', sleeves: 'none', deco: { type: 'spots', color: NIGHT, places: LADYBIRD_SPOTS } },
    extras: [{ type: 'pal-wings', style: 'cases', color: '#ff3b4e' }],
  }),
  butterfly('butterfly-blue', 'Blue butterfly', '#6a5acd', '#4ab8ff', '#8f5bff', WHITE),
  butterfly('butterfly-orange', 'Orange butterfly', '#74503c', '#ff9d2e', GOLD, WHITE, 'monarch'),
  butterfly('butterfly-pink', 'Pink butterfly', '#b05ad0', '#ff8fc4', GOLD, '#fff36b', 'swallowtail'),
  kin(BUG, 'caterpillar', 'Caterpillar', {
    fur: '#8fd84a', blush: true, ears: { type: 'feelers', tip: '#ff8a3d' },
    shape: legless({
      torsoH: 50, legH: 78, seatH: 70, torsoW: 22, hipW: 18, limb: 12, hand: 8, armLen: 42,
      headRx: 62, headRy: 56,
    }),
    extras: [underside('balls', { color2: '#5fb02a' })],
  }),
  kin(BUG, 'firefly', 'Firefly', {
    fur: '#5a4a7a', belly: '#fff36b', ears: { type: 'feelers', tip: '#fff36b' },
    shape: flier(),
    extras: [
      { type: 'pal-wings', style: 'bee', color: '#d9f7ff' },
      underside('abdomen', { glow: '#fff36b', band: '#f2c14a', wide: 38 }),
    ],
  }),
  kin(BUG, 'spider', 'Friendly spider', {
    fur: '#7a5acd', belly: '#a890f0', blush: true, ears: undefined,
    shape: legless({
      legH: 92, seatH: 84, torsoH: 20, torsoW: 34, hipW: 30, neck: 26, limb: 11, hand: 8, armLen: 56,
      headRx: 62, headRy: 52,
    }),
    face: { eyeGap: 24, eyeSize: 1.15, mouthY: 28 },
    marks: [{ type: 'chin', color: '#a890f0' }], hands: { l: 'out', r: 'out' },
    extras: [underside('feet'), { type: 'pal-spider', spot: '#ff9ec7' }],
  }),
])
