// The Pets page: cats, dogs, rabbits, small furry ones, birds, a tortoise and a gecko.
import { addPals, type Change, CLOTHES, eyes, kin, type PalBase } from '../kit'
import {
  baby, BEAK, bird, BLACK, bowtie, collar, CREAM, DARK, GOLD, GREY, lashed, NIGHT, NOSE, openArms, PADS,
  pawsApart, pawsOnHips, pawsTogether, pawsUp, PINK, RED, stance, tousled, WHITE, wideEyed, wings,
} from './coats'
import '../../starters'

const white: Change = { fur: WHITE, belly: null }
const blackAndWhite: Change = { fur: BLACK, belly: WHITE, paw: WHITE }

const CAT: PalBase = {
  fur: '#ff9d4d', belly: '#ffe2c2',
  ears: { type: 'cat', inner: PINK }, muzzle: { type: 'cat' }, tail: { type: 'cat' },
}

export const blackCat: Change = { fur: BLACK, belly: null, muzzle: { type: 'cat', color: '#5a5266' } }
const calico: Change = { ...white, marks: [{ type: 'calico' }], tail: { type: 'cat', color: '#f08a2e' } }
const tuxedo: Change = { ...blackAndWhite, muzzle: { type: 'cat', color: WHITE } }

const DOG: PalBase = {
  fur: '#c98d52', belly: '#f3dcc0',
  ears: { type: 'floppy', color: '#8a5a2b' }, muzzle: { type: 'snout' }, tail: { type: 'dog' },
}

const labrador: Change = { fur: '#f0c060', belly: '#ffe9b0', ears: { type: 'floppy', color: '#d9a03c' } }

const sausage: Change = {
  fur: '#9a5a32', belly: '#c98d52', headShape: 'wedge', face: { eyeY: -4, eyeGap: 20, mouthY: 38 },
  shape: { headRx: 56, headRy: 54, torsoH: 170, torsoW: 31, hipW: 36, legH: 36, armLen: 50, limb: 19 },
  ears: { type: 'floppy', color: '#6b3a1c', size: 0.94 }, muzzle: { type: 'snout', color: '#c98d52' },
}

const RABBIT: PalBase = {
  ...white, ears: { type: 'bunny' }, muzzle: { type: 'bunny' }, tail: { type: 'puff' },
}

const HAMSTER: PalBase = {
  fur: '#f0b060', belly: WHITE, paw: PINK, build: 'tiny', headShape: 'pear',
  ears: { type: 'tiny', inner: PINK }, muzzle: { type: 'hamster' },
}

/** Stout, and all of a piece: its head is as wide as the rest of it. */
const GUINEA_PIG: PalBase = {
  ...white, paw: PINK, headShape: 'pear',
  shape: { headRx: 74, headRy: 60, legH: 22, torsoH: 72, torsoW: 58, hipW: 66, belly: 6, armLen: 46, neck: 24 },
  face: { eyeGap: 36, eyeY: -2 },
  ears: { type: 'petal' }, muzzle: { type: 'hamster', color: CREAM },
  marks: [{ type: 'calico', color: '#e8943a', color2: '#6b4a3a' }],
}

const MOUSE: PalBase = {
  ...white, paw: PINK, build: 'tiny',
  ears: { type: 'round', size: 1.35, inner: PINK },
  muzzle: { type: 'cat', color: WHITE }, tail: { type: 'thin' },
}

/** Its face runs out into a long nose, which a mouse's doesn't. */
const RAT: PalBase = {
  fur: '#8d93a6', belly: '#d5d9e2', paw: PINK, build: 'slim', headShape: 'wedge',
  shape: { headRx: 60, headRy: 64, legH: 52, torsoW: 36, hipW: 46, belly: 4 },
  face: { eyeY: -4, eyeGap: 25, mouthY: 44 },
  ears: { type: 'round', size: 1.15, inner: PINK }, muzzle: { type: 'cat', color: '#d5d9e2' },
  tail: { type: 'thin' },
}

const FERRET: PalBase = {
  fur: '#e6d3b4', belly: CREAM, paw: '#5a3a2a', build: 'slim', headShape: 'wedge',
  shape: { torsoH: 124, legH: 36, headRx: 58, headRy: 54, hipW: 40 }, face: { eyeY: -4, eyeGap: 23, mouthY: 33 },
  ears: { type: 'tiny', inner: PINK }, muzzle: { type: 'cat', color: WHITE },
  tail: { type: 'cat', color: '#5a3a2a' }, marks: [{ type: 'eyes', color: '#6b4a3a' }],
}

export const PARROT: PalBase = {
  ...bird, fur: '#2fbf4a', belly: '#9be22d', paw: '#8d93a6', shape: { legH: 44 },
  muzzle: { type: 'hook', color: BEAK, size: 1.25 }, tail: { type: 'feathers', color: RED },
  marks: [{ type: 'eyes', color: '#fff8e6' }],
}

const BUDGIE: PalBase = {
  ...bird, ...wideEyed, fur: '#5fb8ff', belly: '#9fd8ff', paw: PINK, build: 'tiny', shape: { legH: 30 },
  muzzle: { type: 'hook', color: GOLD, cere: '#5b7bff', size: 0.8 },
  tail: { type: 'feathers', color: '#2456a8' },
  marks: [{ type: 'head', color: WHITE }, { type: 'zebra', color: '#3a3f5c', breast: true }],
}

addPals('Pets', [
  // Cats
  kin(CAT, 'cat-tabby', 'Tabby cat', {
    fur: '#a8937a', belly: '#e6d9c4', marks: [{ type: 'stripes', color: '#5a4a3a' }],
  }),
  kin(CAT, 'cat-black', 'Black cat', pawsOnHips, blackCat, eyes('#ffe066')),
  kin(CAT, 'cat-white', 'White cat', white, lashed('#2f9ae8'), { extras: [{ type: 'pal-cheeks', size: 16 }] }),
  kin(CAT, 'cat-grey', 'Grey cat', stance('hip', 'down'), collar('#3fb8ff'), { fur: GREY, belly: '#d5d9e2' }),
  kin(CAT, 'cat-siamese', 'Siamese cat', lashed('#5fc8ff'), {
    fur: '#f3e6d0', belly: null, paw: '#6b4a3a', marks: [{ type: 'points', color: '#6b4a3a' }],
    ears: { type: 'pointy', reach: 46, spread: 0.6, half: 28, color: '#6b4a3a', inner: '#8a6a5a' },
    muzzle: { type: 'cat', color: '#7d5a48', nose: NOSE }, tail: { type: 'cat', color: '#6b4a3a' },
  }),
  kin(CAT, 'cat-calico', 'Calico cat', stance('hip', 'low'), calico),
  kin(CAT, 'cat-tuxedo', 'Black and white cat', tuxedo, { outfit: { socks: WHITE } }),
  kin(CAT, 'kitten', 'Kitten', stance('swing', 'swing'), baby, {
    fur: '#d5d9e2', belly: WHITE, marks: [{ type: 'stripes', color: GREY }], face: { eyeSize: 1.15 },
  }),
  kin(CAT, 'cat-witch', "Witch's cat", blackCat, eyes('#9be22d'), {
    hat: { type: 'wizard', color: '#3c3566' }, extras: [{ type: 'cape', color: '#7a4bd6' }],
  }),
  kin(CAT, 'cat-dress', 'Cat in a dress', calico, CLOTHES.dress('#3fb8ff', WHITE), {
    hat: { type: 'pal-flower', color: GOLD },
  }),
  kin(CAT, 'cat-pirate', 'Pirate cat', tuxedo, CLOTHES.pirate(), {
    ears: { type: 'pointy', reach: 78, half: 22, inner: PINK }, // to show above the hat
  }),

  // Dogs
  kin(DOG, 'dog-labrador', 'Labrador', pawsApart, labrador, collar('#3f6bd8')),
  kin(DOG, 'dog-spaniel', 'Spaniel', white, {
    ears: { type: 'floppy', color: '#b5713c', size: 1.3 }, tail: { type: 'dog', color: '#b5713c' },
    marks: [{ type: 'patch', color: '#b5713c' }, { type: 'spots', color: '#b5713c' }],
  }),
  kin(DOG, 'dog-dalmatian', 'Dalmatian', pawsOnHips, white, collar('#3f6bd8'), {
    ears: { type: 'floppy', color: BLACK }, muzzle: { type: 'snout', color: WHITE },
    marks: [{ type: 'dots', color: NIGHT }],
  }),
  kin(DOG, 'dog-poodle', 'Poodle', {
    fur: '#ffd6e6', belly: null, hair: { style: 'wool', color: '#ffb3d1' },
    ears: { type: 'floppy', color: '#ffb3d1', size: 1.15 }, muzzle: { type: 'snout', color: WHITE },
    tail: { type: 'puff', color: '#ffb3d1' },
    extras: [{ type: 'pal-ruff', style: 'curls', color: '#ffb3d1' }, { type: 'pal-pompoms', color: '#ffb3d1' }],
  }),
  kin(DOG, 'dog-bulldog', 'Bulldog', pawsOnHips, collar(DARK, 'none'), {
    fur: '#d9b38c', belly: WHITE, build: 'big', headShape: 'pear',
    marks: [{ type: 'blaze' }], tail: undefined,
    ears: { type: 'fold', size: 0.8 }, muzzle: { type: 'snout', color: WHITE, size: 1.35, fangs: true },
  }),
  kin(DOG, 'dog-husky', 'Husky', lashed('#5fc8ff'), {
    fur: '#7d8494', belly: WHITE, paw: WHITE, headShape: 'pear', marks: [{ type: 'brows' }],
    ears: { type: 'point', inner: WHITE }, muzzle: { type: 'mask', color: WHITE },
    tail: { type: 'bushy', tip: WHITE },
  }),
  kin(DOG, 'dog-corgi', 'Corgi', openArms, {
    fur: '#e89a4e', belly: WHITE, paw: WHITE, headShape: 'pear',
    shape: { legH: 34 }, marks: [{ type: 'blaze' }],
    ears: { type: 'point', inner: PINK }, muzzle: { type: 'mask', color: WHITE },
    tail: { type: 'puff', color: '#e89a4e' },
  }),
  kin(DOG, 'dog-terrier', 'Terrier', white, collar('#2fbf4a'), {
    ears: { type: 'fold', color: '#b5713c' }, muzzle: { type: 'snout', color: WHITE },
    marks: [{ type: 'patch', color: '#b5713c' }], extras: [{ type: 'pal-cheeks', color: WHITE, size: 14 }],
  }),
  kin(DOG, 'dog-sausage', 'Sausage dog', sausage),
  kin(DOG, 'dog-sheepdog', 'Sheepdog', {
    fur: GREY, belly: WHITE, paw: WHITE, hair: { style: 'curly', color: WHITE },
    ears: { type: 'floppy', color: GREY }, muzzle: { type: 'snout', color: WHITE },
    marks: [{ type: 'head', color: WHITE }], extras: [{ type: 'pal-cheeks', color: WHITE, hanging: true }],
  }),
  kin(DOG, 'dog-shepherd', 'Shepherd dog', {
    fur: '#d9a05b', build: 'big', headShape: 'pear',
    marks: [{ type: 'patch', color: BLACK, high: true }, { type: 'brows', color: BLACK, lone: true }], extras: [{ type: 'pal-saddle', color: BLACK }],
    ears: { type: 'point', tip: BLACK, inner: '#f3dcc0' }, muzzle: { type: 'snout', color: '#5a5266' },
    tail: { type: 'bushy', tip: BLACK },
  }),
  kin(DOG, 'dog-pug', 'Pug', {
    fur: '#e8c48a', belly: CREAM, build: 'tiny', headShape: 'pear', tail: { type: 'curl' },
    ears: { type: 'fold', color: BLACK, size: 0.8 },
    muzzle: { type: 'snout', color: '#5a5266', size: 1.2 }, face: { eyeY: -4, eyeGap: 28 },
  }),
  kin(DOG, 'puppy', 'Puppy', stance('out', 'low'), baby, {
    marks: [{ type: 'patch', color: '#8a5a2b' }], face: { eyeSize: 1.1, eyeGap: 24, eyeY: -2 },
  }),
  kin(DOG, 'dog-hero', 'Super dog', CLOTHES.hero(), { marks: [{ type: 'patch', color: '#8a5a2b' }] }),
  kin(DOG, 'dog-jumper', 'Dog in a jumper', sausage, CLOTHES.jumper(RED, WHITE)),
  kin(DOG, 'dog-ball', 'Dog with a ball', labrador, collar(RED), {
    held: { r: { type: 'pal-ball', color: '#2fbf4a' } },
  }),

  // Rabbits
  kin(RABBIT, 'rabbit-white', 'White rabbit'),
  kin(RABBIT, 'rabbit-grey', 'Grey rabbit', pawsUp, { fur: GREY, belly: '#e6e8ee' }),
  kin(RABBIT, 'rabbit-black', 'Black and white rabbit', openArms, blackAndWhite, { marks: [{ type: 'blaze' }] }),
  kin(RABBIT, 'rabbit-lop', 'Lop-eared rabbit', { fur: '#e8c48a', belly: CREAM, ears: { type: 'lop' } }),
  kin(RABBIT, 'rabbit-lop-spotty', 'Spotty rabbit', {
    ears: { type: 'lop', color: '#8a5a3c' },
    marks: [{ type: 'patch', color: '#8a5a3c' }, { type: 'spots', color: '#8a5a3c' }],
  }),
  kin(RABBIT, 'rabbit-baby', 'Baby rabbit', pawsUp, baby, {
    fur: '#c9a27a', belly: '#f6e6d2', ears: { type: 'bunny', size: 0.8 },
  }),
  kin(RABBIT, 'rabbit-dress', 'Rabbit in a dress', CLOTHES.dress('#8f5bff', GOLD), {
    fur: '#f6e6d2', hat: { type: 'pal-flower', color: '#ff4f9f' },
  }),
  kin(RABBIT, 'rabbit-magic', 'Magic rabbit', bowtie(RED), { hat: 'pal-tophat', held: 'wand' }),
  kin(RABBIT, 'rabbit-carrot', 'Rabbit with a carrot', CLOTHES.dungarees('#2fbf4a', GOLD), {
    marks: [{ type: 'patch', color: '#8a5a3c' }], held: 'carrot',
  }),

  // Small and furry
  kin(HAMSTER, 'hamster', 'Hamster', pawsUp),
  kin(HAMSTER, 'hamster-grey', 'Grey hamster', pawsUp, {
    fur: GREY, marks: [{ type: 'blaze' }],
  }),
  kin(GUINEA_PIG, 'guinea-pig', 'Guinea pig', tousled('#e8943a')),
  kin(GUINEA_PIG, 'guinea-pig-fluffy', 'Fluffy guinea pig', {
    fur: '#e8943a', belly: CREAM, marks: [{ type: 'blaze' }], hair: { style: 'curly', color: '#c9722e' },
    face: { eyeGap: 36, eyeY: 5 },
    extras: [{ type: 'pal-cheeks', color: '#e8943a' }],
  }),
  kin(MOUSE, 'mouse-white', 'White mouse', pawsUp),
  kin(MOUSE, 'mouse-brown', 'Brown mouse', pawsUp, {
    fur: '#b98a5a', belly: '#f6e6d2', muzzle: { type: 'cat', color: '#f6e6d2' },
  }),
  kin(RAT, 'rat', 'Rat', pawsUp),
  kin(RAT, 'rat-hooded', 'Black and white rat', white, {
    marks: [{ type: 'head', color: BLACK }],
    face: { eyeY: -4, eyeGap: 27, mouthY: 44, eyeRim: true },
    ears: { type: 'round', size: 1.25, color: BLACK, inner: PINK }, muzzle: { type: 'cat', color: '#6a6378' },
  }),
  kin(RAT, 'rat-pirate', 'Pirate rat', CLOTHES.pirate(), {
    ears: { type: 'round', size: 1.5, inner: PINK }, // to show beside the hat
  }),
  kin(FERRET, 'ferret', 'Ferret', pawsTogether),
  kin(FERRET, 'ferret-white', 'White ferret', white, pawsApart, collar('#8f5bff'), {
    blush: true, paw: PINK, marks: [], tail: { type: 'cat' },
  }),

  // Birds
  kin(PARROT, 'parrot-green', 'Green parrot', wings('#239c3a')),
  kin(PARROT, 'parrot-grey', 'Grey parrot', stance('down', 'out'), wings('#7d8494'), {
    fur: GREY, belly: '#c5c9d4',
  }),
  kin(PARROT, 'cockatoo', 'Cockatoo', {
    fur: WHITE, belly: '#fff8e6', marks: [], muzzle: { type: 'hook', color: BLACK, size: 1.1 },
    tail: { type: 'feathers', color: '#f1f2f6' }, extras: [{ type: 'pal-crest', color: GOLD }],
  }),
  kin(BUDGIE, 'budgie-blue', 'Blue budgie', wings('#58b2fb')),
  kin(BUDGIE, 'budgie-green', 'Green budgie', wings('#57c942'), {
    fur: '#5fd04a', belly: '#b6ec86', tail: { type: 'feathers', color: '#1f8a5a' },
    marks: [{ type: 'head', color: '#ffe066' }, { type: 'zebra', color: '#3a3f5c', breast: true }],
  }),

  // Scaly
  kin('tortoise', 'tortoise-pet', 'Pet tortoise', {
    fur: '#c9b05a', paw: '#b09a48', held: 'pal-bamboo', onlyExtras: [{ type: 'shell', color: '#4a7a3a' }],
  }),
  {
    id: 'gecko', name: 'Gecko',
    fur: '#7fd8a8', belly: '#d9f7e6', toes: false, build: 'slim', held: PADS,
    shape: { legH: 54, torsoH: 90, hipW: 40 },
    face: { eyeSize: 1.25, eyeGap: 32, eyeY: -10 },
    muzzle: { type: 'frog' }, tail: { type: 'dino' }, marks: [{ type: 'spots', color: '#ff8a3d' }],
  },
])
