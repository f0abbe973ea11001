// The page of grown-ups: after the workers come performers, superheroes and a family.
import type { ToonSpec } from '../../../rig'
import {
  belt, boots, C, dress, HAIR, HANDS_ON_HIPS, HUG, LIFT, SEATED, SKIN, shirt, shorts,
} from '../../kit'
import { WORKERS } from './workers'

/**
 * Tones are taken from SKIN by position, so S1 is SKIN[0] and S5 is SKIN[4]. The order of that
 * list is therefore part of the contract: inserting a tone at the front would shift every toon
 * below by one, with the dancer on S5 getting the tone that S4 names today, and no id or name
 * would show the change. All six tones are used below. Where an extra draws a second person, the
 * tone has to be passed again, as the dad's baby sling does with its own S5.
 */
const [S1, S2, S3, S4, S5, S6] = SKIN

/**
 * Outfits are built by spreading a kit helper first and then writing single keys after it, because
 * in an object literal the later key wins. The dancer spreads dress(C.red, ...) and then sets
 * sleeves to 'none'; with the spread moved below, any sleeves value from the helper would replace
 * it. Parts can be a bare string or an object with a type and settings, as with 'lashes' and the
 * curly moustache. The second clown's spots are placed by hand around the braces, so changing
 * either means checking the other. The guitar is an extra, not a held item, so its playing pose
 * comes from hands alone.
 */
const PERFORMERS: ToonSpec[] = [
  {
    id: 'job-dancer', name: 'Dancer', build: 'adult', skin: S5,
    hair: { style: 'bun', color: HAIR.black }, hat: { type: 'bow', color: C.red },
    outfit: {
      ...dress(C.red, { len: 0.9, flare: 40, wavy: true, trim: C.black }), sleeves: 'none', shoes: C.black,
      deco: 'spots',
    },
    extras: ['earrings', 'lashes'],
    held: { r: { type: 'fan', color: C.yellow } },
    hands: LIFT,
  },
  {
    id: 'job-clown', name: 'Clown', build: 'adult', skin: S1, shape: { foot: [30, 14] },
    hair: { style: 'curls', color: HAIR.red }, hat: { type: 'party', color: C.sky }, marks: [{ type: 'clown' }],
    outfit: {
      ...shirt(C.yellow), bottom: C.sky, waist: false, shoes: C.red,
      deco: [{ type: 'half', color: C.pink }, { type: 'pompoms', colors: [C.red, C.blue, C.green], down: 16 }],
    },
    extras: ['nose', 'ruff'],
    held: { l: { type: 'party-balloon', color: C.red } },
  },
  {
    id: 'job-clown-2', name: 'Clown', build: 'adult', skin: S5, shape: { foot: [30, 14] },
    hair: { style: 'pigtails', color: HAIR.blue, tie: C.yellow }, marks: [{ type: 'clown', color: C.yellow }],
    outfit: {
      top: C.white, bottom: C.purple, shoes: C.yellow,
      deco: [
        {
          type: 'spots', color: C.red, // clear of the braces
          places: [[1, 46, 8], [30, 50, 7], [-30, 58, 7], [-2, 72, 8], [30, 78, 7], [-30, 86, 7]],
        },
        'braces',
      ],
    },
    extras: ['nose', { type: 'bow-tie', color: C.yellow }],
    held: 'juggling-balls',
    hands: LIFT,
  },
  {
    id: 'job-magician', name: 'Magician', build: 'adult', skin: S3,
    hair: { style: 'peak', color: HAIR.black, low: 0.14 }, hat: { type: 'tophat', lift: 4 },
    outfit: {
      ...shirt(C.black), bottom: C.black, shoes: C.black, gloves: C.white,
      deco: { type: 'coat', shirt: C.white, deep: 0.5, wide: 1.4 },
    },
    extras: [{ type: 'cape', color: C.red }, { type: 'bow-tie', color: C.red }, 'moustache'],
    held: { r: 'star-wand', l: { type: 'rabbit-hat', scale: 1.35 } },
    hands: LIFT,
  },
  {
    id: 'job-strongman', name: 'Strong man', build: 'adult', skin: S2,
    shape: { torsoW: 58, limb: 29, hand: 18, armLen: 84 },
    outfit: { ...shorts(C.red), shoes: C.black, deco: { type: 'one-shoulder', color: C.yellow, spots: C.brown } },
    extras: [{ type: 'moustache', curly: true, color: HAIR.black }],
    held: { r: { type: 'dumbbell', kind: 'globes' } },
    hands: { l: 'hip', r: 'up' },
  },
  {
    id: 'job-ringmaster', name: 'Ringmaster', build: 'adult', skin: S4,
    hair: { style: 'wavy', color: HAIR.auburn, low: 0.13, locks: true }, hat: { type: 'tophat', band: C.gold, lift: 6 },
    outfit: {
      ...shirt(C.red), bottom: C.white, ...boots(C.black), gloves: C.white,
      deco: { type: 'double-buttons', bars: C.gold },
    },
    extras: ['epaulettes', 'lashes'],
    held: { r: { type: 'megaphone', color: C.gold } },
    hands: LIFT,
  },
  {
    id: 'job-pop-star', name: 'Pop star', build: 'adult', skin: S6,
    hair: { style: 'longtails', color: HAIR.pink, tie: C.gold },
    outfit: {
      top: C.violet, sleeves: 'none', skirt: { color: C.pink, len: 0.4, flare: 24, wavy: true, trim: C.gold },
      socks: C.white, shoes: C.gold, deco: { type: 'stars', color: C.gold },
    },
    extras: ['earrings', 'lashes'],
    held: { r: { type: 'microphone', scale: 1.4 } },
    hands: LIFT,
  },
  {
    id: 'job-rock-star', name: 'Rock star', build: 'adult', skin: S1,
    hair: { style: 'longbangs', color: HAIR.black },
    outfit: {
      top: C.black, sleeves: 'none', bottom: C.black, shoes: C.red,
      deco: { type: 'badge', shape: 'bolt', color: C.yellow, size: 16 },
    },
    extras: ['sunglasses', { type: 'guitar', kind: 'electric' }],
    hands: { l: 'lift', r: 'play' },
  },
  {
    id: 'job-violinist', name: 'Violin player', build: 'adult', skin: S3,
    hair: { style: 'sidepony', color: HAIR.black, tie: C.white },
    outfit: { ...dress(C.forest, { len: 1, flare: 20 }), shoes: C.black },
    extras: [{ type: 'necklace', color: C.white, pendant: false }, 'lashes'],
    held: { r: { type: 'violin', scale: 1.1 } },
    hands: { l: 'play', r: 'lift' },
  },
]

/**
 * Each hero combines an eye mask, a crest, and boots and gloves in one shared colour, so
 * recolouring a hero means changing both boots(...) and gloves: the star hero has C.gold in each.
 * The crest takes a color and a back, and these need to differ. The star hero shows why: its crest
 * is C.violet on a C.violet shirt, so the C.gold back is what contrasts with the shirt. The
 * lightning and star heroes, whose shirt and bottom match, also pass waist: false, while the leaf
 * and flame heroes use two colours and leave it out. Extras and hands may be omitted, as the leaf
 * and flame heroes show.
 */
const SUPERHEROES: ToonSpec[] = [
  {
    id: 'hero-bolt', name: 'Lightning hero', build: 'adult', skin: S2,
    hair: { style: 'quiff', color: HAIR.brown }, marks: [{ type: 'eye-mask', color: C.blue }],
    outfit: {
      ...shirt(C.blue), bottom: C.blue, waist: false, ...boots(C.red), gloves: C.red,
      deco: [{ type: 'crest', shape: 'bolt', color: C.red, back: C.yellow }, belt(C.yellow, C.red)],
    },
    extras: [{ type: 'cape', color: C.red }],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'hero-star', name: 'Star hero', build: 'adult', skin: S5,
    hair: { style: 'wavy', color: HAIR.blond }, marks: [{ type: 'eye-mask', color: C.violet }],
    outfit: {
      ...shirt(C.violet), bottom: C.violet, waist: false, ...boots(C.gold), gloves: C.gold,
      deco: { type: 'crest', shape: 'star', color: C.violet, back: C.gold },
    },
    extras: [{ type: 'cape', color: C.gold, clasp: C.violet }],
    hands: { l: 'hip', r: 'up' },
  },
  {
    id: 'hero-leaf', name: 'Leaf hero', build: 'adult', skin: S3,
    hair: { style: 'messy', color: HAIR.green }, marks: [{ type: 'eye-mask', color: C.forest }],
    outfit: {
      ...shirt(C.green), bottom: C.forest, ...boots(C.lime), gloves: C.lime,
      deco: [{ type: 'crest', shape: 'leaf', color: C.forest, back: C.lime }, belt(C.brown)],
    },
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'hero-flame', name: 'Flame hero', build: 'adult', skin: S6,
    hair: { style: 'short', color: HAIR.black }, hat: { type: 'hood', color: C.orange, peak: true },
    marks: [{ type: 'eye-mask', color: C.red }],
    outfit: {
      ...shirt(C.orange), bottom: C.red, ...boots(C.yellow), gloves: C.yellow,
      deco: { type: 'crest', shape: 'fire', color: C.red, back: C.yellow, down: 11 },
    },
    extras: [{ type: 'collar-cape', color: C.maroon, lining: C.yellow }],
  },
  {
    id: 'hero-heart', name: 'Heart hero', build: 'adult', skin: S1,
    hair: { style: 'longtails', color: HAIR.pink, tie: C.sky },
    hat: 'tiara', marks: [{ type: 'eye-mask', color: C.pink }],
    outfit: {
      ...shirt(C.sky), skirt: { color: C.pink, len: 0.36, flare: 16 }, bottom: C.sky, ...boots(C.pink), gloves: C.pink,
      deco: { type: 'crest', shape: 'heart', color: C.pink, back: C.white },
    },
    extras: [{ type: 'cape', color: C.pink }],
    hands: HANDS_ON_HIPS,
  },
]

/**
 * Relatives often come in pairs with the same name, so the id is what tells them apart: both mums
 * are 'Mum', but one is fam-mum and the other fam-mum-2. Some settings belong together and should
 * change together. The second grandma joins the SEATED shape to a wheelchair with a lap value and
 * a book marked lap: true. The first dad repeats S5 and HAIR.brown inside the sling, so a new tone
 * for him does not reach the baby. White beards, brows and moustaches likewise carry their own
 * colour, and the second grandpa has no hair entry at all. The babies use the 'tiny' build, the
 * others 'adult'.
 */
const FAMILY: ToonSpec[] = [
  {
    id: 'fam-mum', name: 'Mum', build: 'adult', skin: S2,
    hair: { style: 'wavy', color: HAIR.brown },
    outfit: { ...dress(C.teal, { len: 0.7, flare: 20 }), shoes: C.red, deco: 'spots' },
    extras: ['lashes'],
    held: { r: { type: 'bag', kind: 'shopping', color: C.red, shape: 'star', scale: 1.4 } },
  },
  {
    id: 'fam-mum-2', name: 'Mum', build: 'adult', skin: S6,
    hair: { style: 'topknot', color: HAIR.black, tie: C.yellow },
    outfit: { ...shirt(C.purple), bottom: C.denim, shoes: C.white, deco: { type: 'stripes', color: C.white } },
    extras: ['earrings', 'lashes'],
    held: { r: { type: 'bottle', scale: 1.6 }, l: { type: 'teddy', scale: 1.5 } },
    hands: LIFT,
  },
  {
    id: 'fam-dad', name: 'Dad', build: 'adult', skin: S5,
    hair: { style: 'short', color: HAIR.brown },
    outfit: { ...shirt(C.red), sleeveChecks: C.black, bottom: C.denim, shoes: C.bark, deco: 'checks' },
    extras: ['short-beard', { type: 'baby-sling', color: C.yellow, skin: S5, hair: HAIR.brown }],
    hands: HUG,
  },
  {
    id: 'fam-dad-2', name: 'Dad', build: 'adult', skin: S1,
    hair: { style: 'cowlick', color: HAIR.dark }, marks: [{ type: 'stubble' }],
    outfit: {
      ...shirt(C.forest), bottom: C.tan, shoes: C.brown, deco: { type: 'zigzag', color: C.white, color2: C.red },
    },
    extras: ['glasses'],
    held: { r: { type: 'mug', color: C.red, scale: 1.6 } },
    hands: LIFT,
  },
  {
    id: 'fam-grandma', name: 'Grandma', build: 'adult', skin: S2,
    hair: { style: 'bun', color: HAIR.white },
    outfit: {
      ...shirt(C.lilac), skirt: { color: C.maroon, len: 0.8, flare: 16 }, shoes: C.brown,
      deco: { type: 'coat', shirt: C.white },
    },
    extras: ['glasses', { type: 'necklace', color: C.white, pendant: false }],
    held: { r: 'cookie', l: 'rolling-pin' },
    hands: LIFT,
  },
  {
    id: 'fam-grandma-2', name: 'Grandma', build: 'adult', skin: S5, shape: SEATED,
    hair: { style: 'curls', color: HAIR.grey },
    outfit: { ...shirt(C.pink), skirt: { color: C.violet, len: 0.45, flare: 2 }, shoes: C.black, deco: 'buttons' },
    extras: [{ type: 'wheelchair', color: C.teal, lap: 0.8 }, 'glasses'],
    held: { r: { type: 'book', color: C.yellow, lap: true } },
    hands: HUG,
  },
  {
    id: 'fam-grandpa', name: 'Grandpa', build: 'adult', skin: S4,
    hair: { style: 'sides', color: HAIR.white },
    outfit: {
      ...shirt(C.olive), bottom: C.brown, shoes: C.bark,
      deco: [{ type: 'coat', shirt: C.lemon, deep: 0.34, wide: 1.2 }, 'pockets'],
    },
    extras: ['glasses', { type: 'moustache', color: HAIR.white }],
    held: 'walking-stick',
    hands: { r: 'fwd' },
  },
  {
    id: 'fam-grandpa-2', name: 'Grandpa', build: 'adult', skin: S2,
    outfit: { ...shirt(C.white), bottom: C.slate, shoes: C.brown, deco: 'braces' },
    extras: [{ type: 'short-beard', color: HAIR.white }, { type: 'brows', color: HAIR.white }],
    held: { r: { type: 'toy', kind: 'boat', color: C.red, scale: 1.6 } },
    hands: LIFT,
  },
  {
    id: 'fam-baby', name: 'Baby', build: 'tiny', skin: S3,
    hair: { style: 'tuft', color: HAIR.dark },
    outfit: { deco: 'nappy' },
    held: 'rattle',
    hands: LIFT,
  },
  {
    id: 'fam-baby-2', name: 'Baby', build: 'tiny', skin: S6,
    hair: { style: 'curls', color: HAIR.sandy, before: true }, hat: { type: 'bonnet', color: C.lemon, ribbon: C.yellow, lift: 7 },
    outfit: { ...shirt(C.lemon), bottom: C.lemon, shoes: C.lemon, deco: 'baby-bib' },
    held: 'bottle',
    hands: { r: 'lift' },
  },
  {
    id: 'fam-bride', name: 'Bride', build: 'adult', skin: S3,
    hair: { style: 'bangs', color: HAIR.dark }, hat: 'veil',
    outfit: { ...dress(C.white, { len: 1, flare: 36, wavy: true, trim: C.rose }), shoes: C.white },
    extras: ['necklace', 'lashes'],
    held: { r: { type: 'bouquet', down: 12 } },
    hands: { l: 'clasp', r: 'clasp' },
  },
  {
    id: 'fam-groom', name: 'Groom', build: 'adult', skin: S1,
    hair: { style: 'side', color: HAIR.sandy, low: 0.13, locks: true }, hat: { type: 'tophat', color: C.navy, band: C.rose, lift: 6 },
    outfit: {
      ...shirt(C.navy), bottom: C.grey, shoes: C.black, gloves: C.white,
      deco: [
        { type: 'coat', shirt: C.white, deep: 0.5, wide: 1.4 },
        { type: 'badge', shape: 'flower', color: C.pink },
      ],
    },
    extras: [{ type: 'bow-tie', color: C.pink }],
    held: { r: { type: 'flower', color: C.red } },
    hands: { l: 'hip', r: 'lift' },
  },
]

/**
 * Joins the groups once, when the module loads, into a new array that still points at the same
 * spec objects, so changing a spec through JOBS changes it in its group too. Nothing is sorted or
 * deduplicated: position here is list order, and an id repeated across groups would appear twice.
 * After the workers come 9 performers, 5 heroes and 12 relatives, so with n workers the dancer is
 * at index n, the lightning hero at n + 9, the first mum at n + 14 and the groom at n + 25. A new
 * group must be spread in here to be exported, since the three arrays above are private to the
 * module.
 */
export const JOBS = [...WORKERS, ...PERFORMERS, ...SUPERHEROES, ...FAMILY]
