// The knights and soldiers who guard the castle, in the order of their page. Saved movies name them by their ids.
import type { ToonSpec } from '../../rig'
import { belt, BOOTS, C, type CoatOfArms, HAIR, LIFT, shirt, SKIN } from '../kit'
import { DARK_BELT, knightIn, MAIL, surcoatOf, tabardOf } from './outfits'

const [S1, S2, S3, S4, S5, S6] = SKIN

const LION: CoatOfArms = { color: C.red, charge: 'lion', ink: C.gold }
const EAGLE: CoatOfArms = { color: C.gold, charge: 'eagle', ink: C.black }
const ROSE: CoatOfArms = { color: C.white, charge: 'rose', ink: C.red }
const STAG: CoatOfArms = { color: C.forest, charge: 'stag', ink: C.white }

export const KNIGHTS: ToonSpec[] = [
  {
    id: 'court-knight-lion', name: 'Lion knight', build: 'adult', skin: S3,
    hair: { style: 'short', color: HAIR.brown }, hat: { type: 'knight-helmet', plume: C.red },
    outfit: { ...knightIn(C.red, C.gold), deco: [surcoatOf(LION), DARK_BELT] },
    extras: ['pauldrons'],
    held: { r: 'court-blade', l: { type: 'court-shield', ...LION } },
    hands: LIFT,
  },
  {
    id: 'court-knight-eagle', name: 'Eagle knight', build: 'adult', skin: S5,
    hair: { style: 'short', color: HAIR.black },
    outfit: { ...knightIn(C.gold), deco: ['chainmail', tabardOf(EAGLE), 'belt'] },
    extras: ['short-beard', 'pauldrons'],
    held: { r: 'court-mace', l: { type: 'court-shield', ...EAGLE } },
    hands: LIFT,
  },
  {
    id: 'court-knight-dragon', name: 'Dragon knight', skin: S2,
    hair: { style: 'short', color: HAIR.dark }, hat: { type: 'knight-helmet', plume: C.violet },
    outfit: { ...MAIL, deco: ['court-plate', 'belt'] },
    held: { r: 'court-battle-axe', l: { type: 'court-shield', color: C.violet, charge: 'dragon', ink: C.gold } },
    hands: { r: 'up' },
  },
  {
    id: 'court-knight-rose', name: 'Rose knight', build: 'adult', skin: S1,
    hair: { style: 'long', color: HAIR.blond }, hat: { type: 'knight-helmet', plume: C.pink },
    outfit: {
      ...MAIL, skirt: { color: C.white, len: 0.4, flare: 8, trim: C.red }, deco: [surcoatOf(ROSE), belt(C.red)],
    },
    extras: ['lashes', 'pauldrons'],
    held: { r: 'court-blade', l: { type: 'court-shield', ...ROSE, split: 'chief', color2: C.red } },
    hands: { r: 'fwd' },
  },
  {
    id: 'court-knight-stag', name: 'Stag knight', build: 'adult', skin: S4,
    hair: { style: 'short', color: HAIR.auburn }, hat: { type: 'knight-helmet', plume: C.white },
    outfit: { ...knightIn(C.forest), deco: [surcoatOf(STAG), DARK_BELT] },
    extras: [{ type: 'short-beard', color: HAIR.auburn }, 'pauldrons'],
    held: { r: 'court-spear', l: { type: 'court-shield', shape: 'round', ...STAG, rim: C.gold } },
    hands: { r: 'fwd' },
  },
  {
    id: 'court-jouster', name: 'Jousting knight', build: 'adult', skin: S2,
    hair: { style: 'short', color: HAIR.blond }, hat: { type: 'court-great-helm', plume: C.blue },
    outfit: {
      ...knightIn(C.blue), deco: [surcoatOf({ color: C.blue, split: 'checks', color2: C.yellow }), 'belt'],
    },
    extras: ['pauldrons'],
    held: {
      r: { type: 'court-lance', stripe: C.blue, pennant: C.yellow },
      l: { type: 'court-shield', color: C.blue, split: 'chevron', color2: C.yellow },
    },
    hands: { r: 'fwd' },
  },
  {
    id: 'court-old-knight', name: 'Old knight', build: 'adult', skin: S2,
    hair: { style: 'sides', color: HAIR.white },
    outfit: { ...MAIL, deco: [{ type: 'court-plate', trim: C.gold }, DARK_BELT] },
    extras: [{ type: 'beard', long: true }, 'brows', { type: 'cape', color: C.navy }],
    held: {
      r: 'walking-stick',
      l: {
        type: 'court-shield', color: C.navy, split: 'bars', color2: C.sky, charge: 'bear', ink: C.white, scale: 1.25,
      },
    },
    hands: { l: 'low', r: 'fwd' },
  },
  {
    id: 'court-squire', name: 'Squire', skin: S3,
    hair: { style: 'messy', color: HAIR.brown }, marks: [{ type: 'freckles' }],
    outfit: { ...shirt(C.red), bottom: C.brown, ...BOOTS, deco: [tabardOf({ ...LION, size: 13 }), 'belt'] },
    held: { r: 'court-helmet', l: { type: 'court-shield', ...LION } },
    hands: { r: 'lift' },
  },
  {
    id: 'court-halberdier', name: 'Halberdier', build: 'adult', skin: S3,
    hair: { style: 'short', color: HAIR.dark }, hat: 'court-kettle-hat',
    outfit: {
      ...shirt(C.red), bottom: C.red, shoes: C.bark, deco: [{ type: 'vstripes', color: C.yellow }, 'armor', 'belt'],
    },
    extras: ['moustache'],
    held: 'court-halberd',
    hands: { l: 'hip', r: 'fwd' },
  },
  {
    id: 'court-crossbowman', name: 'Crossbowman', build: 'adult', skin: S1,
    hat: { type: 'hood', color: C.steel },
    outfit: {
      ...MAIL,
      deco: [
        surcoatOf({ color: C.navy, split: 'chief', color2: C.gold, charge: 'tower', ink: C.white }), DARK_BELT,
      ],
    },
    extras: [{ type: 'moustache', color: HAIR.sandy }],
    held: 'court-crossbow',
    hands: { r: 'lift' },
  },
  {
    id: 'court-watchman', name: 'Night watchman', build: 'adult', skin: S2,
    hair: { style: 'short', color: HAIR.grey }, hat: { type: 'court-liripipe', color: C.navy },
    outfit: { ...shirt(C.slate), bottom: C.black, ...BOOTS, deco: ['belt'] },
    extras: [{ type: 'cloak', color: C.navy }, { type: 'moustache', color: HAIR.grey }],
    held: { r: 'court-spear', l: 'lantern' },
    hands: { l: 'lift', r: 'fwd' },
  },
  {
    id: 'court-gatekeeper', name: 'Gatekeeper', build: 'adult', skin: S6, shape: { belly: 10 },
    hair: { style: 'short', color: HAIR.dark }, hat: { type: 'court-kettle-hat', color: C.grey },
    outfit: {
      ...shirt(C.brown), bottom: C.brown, ...BOOTS,
      deco: [
        surcoatOf({ color: C.blue, split: 'fess', color2: C.slate, charge: 'tower', ink: C.yellow }), DARK_BELT,
      ],
    },
    extras: [{ type: 'short-beard', color: HAIR.dark }],
    held: { r: { type: 'court-spear', band: C.blue }, l: 'court-keys' },
    hands: { r: 'fwd' },
  },
]
