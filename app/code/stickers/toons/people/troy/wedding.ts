// The wedding where the quarrel began: the goddesses, the sea nymph, her king and their baby, in the order of
// their page. Saved movies and the film of Troy name them by their ids.
import type { ToonSpec } from '../../rig'
import { robe } from '../ancient/outfits'
import { C, HAIR, LIFT, SKIN } from '../kit'
import { chiton, GOLD_CHITON, GOLD_SANDALS } from './outfits'

const [S1, S2, S3, S4] = SKIN

const NIGHTSHADE = '#5a2d8a'
const PEACOCK = '#1f97b5'

export const WEDDING: ToonSpec[] = [
  {
    id: 'troy-eris', name: 'Eris', build: 'slim', skin: S4,
    hair: { style: 'longcurly', color: HAIR.black },
    outfit: {
      top: NIGHTSHADE, skirt: { color: NIGHTSHADE, len: 1, flare: 16 },
      deco: chiton({ border: C.lime, belt: C.lime, pins: C.lime }),
    },
    extras: [
      { type: 'troy-zigzag-hem', trim: C.lime }, { type: 'troy-look', brows: 'sly', mouth: 'smirk' }, 'lashes',
    ],
    held: 'troy-golden-apple',
    hands: LIFT,
  },
  {
    id: 'troy-hera', name: 'Hera', build: 'adult', skin: S2,
    hair: { style: 'long', color: HAIR.dark }, hat: { type: 'troy-polos', color: C.gold, gem: PEACOCK },
    outfit: { top: PEACOCK, skirt: { color: PEACOCK, len: 1, flare: 16, trim: C.gold }, deco: GOLD_CHITON },
    extras: ['troy-peacock', 'lashes', 'earrings', GOLD_SANDALS],
    held: { r: { type: 'sceptre', gem: PEACOCK, scale: 1.5 } },
    hands: LIFT,
  },
  {
    id: 'troy-aphrodite', name: 'Aphrodite', build: 'adult', skin: S1,
    hair: { style: 'longcurly', color: HAIR.blond, between: 0.8 },
    hat: { type: 'flower-crown', colors: [C.rose, C.white, C.pink], lift: 5 },
    outfit: {
      top: C.rose, skirt: { color: C.rose, len: 1, flare: 16, trim: C.white },
      deco: chiton({ border: C.white, belt: C.gold }),
    },
    extras: ['lashes', 'earrings', GOLD_SANDALS],
    held: { r: { type: 'fairy-rose', color: C.pink }, l: 'troy-dove' },
  },
  {
    id: 'troy-thetis', name: 'Thetis', build: 'slim', skin: S2, hands: { l: 'out', r: 'lift' },
    hair: { style: 'wavy', color: '#36c2a0' }, hat: 'troy-shell-crown',
    outfit: { top: C.sky, skirt: { color: C.sky, len: 1, flare: 18 }, deco: ['troy-ripples'] },
    extras: ['troy-ripples', 'lashes', { type: 'necklace', color: C.white, pendant: '#ffc2d6', down: 7 }],
  },
  {
    id: 'troy-baby-achilles', name: 'Baby Achilles', build: 'tiny', skin: S1,
    hair: { style: 'curls', color: HAIR.blond }, marks: [{ type: 'rosy' }],
    outfit: { deco: ['navel', 'nappy'] },
  },
  {
    id: 'troy-peleus', name: 'King Peleus', build: 'adult', skin: S3, hands: { l: 'hip', r: 'lift' },
    hair: { style: 'curly', color: HAIR.brown, between: 0.8 }, hat: { type: 'flower-crown', colors: [C.white, C.sky, C.yellow], lift: 7 },
    outfit: robe(C.white, C.blue, { deco: chiton({ border: C.blue, belt: C.blue, down: 22 }) }),
    extras: [
      { type: 'short-beard', color: HAIR.brown }, { type: 'rome-drape', color: C.blue, border: C.white },
      GOLD_SANDALS,
    ],
  },
]
