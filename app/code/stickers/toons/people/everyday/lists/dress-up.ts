// Onesies, fancy dress and the people of holidays, in the order of their page.
import type { PartChoice, ToonOutfit, ToonSpec } from '../../../rig'
import {
  BOOTS, belt, boots, C, dress, HAIR, HANDS_ON_HIPS, HUG, LIFT, LIFT_BOTH, PINK, SKIN,
  shirt, shorts, tunic,
} from '../../kit'

const [S1, S2, S3, S4, S5, S6] = SKIN

const BANDAGE = '#f3ead2'
const DUSK = '#6a6680'

const ELF_EARS = { type: 'elf' }

/** One garment from the neck to the ankles. */
const onePiece = (color: string): ToonOutfit => ({ ...shirt(color), bottom: color, waist: false })

/** An animal suit: one colour from hood to feet, and a tummy. */
const suit = (color: string, tummy: string, hood: PartChoice, changes: ToonOutfit = {}) => ({
  hat: { type: 'animal-hood', color, ...hood },
  outfit: { ...onePiece(color), shoes: color, gloves: color, deco: { type: 'belly', color: tummy }, ...changes },
})

/** All that a hood shows of the hair. */
const fringe = (color: string) => ({ style: 'short', color })

export const DRESS_UP: ToonSpec[] = [
  // Animal onesies
  {
    id: 'dress-cat', name: 'Cat onesie', skin: S2, hair: fringe(HAIR.red),
    ...suit('#ff9d4d', '#ffe2c2', { animal: 'cat', nose: C.pink }),
    marks: [{ type: 'whiskers' }], tail: { type: 'cat', color: '#ff9d4d' },
    hands: LIFT,
  },
  {
    id: 'dress-bear', name: 'Bear onesie', skin: S5, hair: fringe(HAIR.black),
    ...suit('#9a6a3f', '#d9b88f', { animal: 'bear', inner: '#d9b88f', nose: C.bark }),
    tail: { type: 'puff', color: '#9a6a3f' },
    hands: LIFT_BOTH,
  },
  {
    id: 'dress-tiger', name: 'Tiger onesie', skin: S3, hair: fringe(HAIR.dark),
    ...suit('#ff9d2e', C.cream, { animal: 'bear', inner: C.cream, stripes: C.bark }),
    tail: { type: 'cat', color: '#ff9d2e' },
    hands: LIFT_BOTH,
  },
  {
    id: 'dress-unicorn', name: 'Unicorn onesie', skin: S1, hair: fringe(HAIR.pink),
    ...suit(C.white, '#ffd9ec', { animal: 'horn' }),
    tail: { type: 'bushy', color: C.rose, tip: C.purple },
  },
  {
    id: 'dress-frog', name: 'Frog onesie', skin: S4, hair: fringe(HAIR.black),
    ...suit('#58c947', '#d9f5a8', { animal: 'frog' }),
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'dress-panda', name: 'Panda onesie', skin: S6, hair: fringe(HAIR.black),
    ...suit(C.white, C.white, { animal: 'bear', ear: C.black, inner: DUSK, patches: C.black, nose: C.black }, {
      sleeveColor: C.black, bottom: C.black, shoes: C.black, gloves: C.black,
    }),
  },
  {
    id: 'dress-fox', name: 'Fox onesie', skin: S2, hair: fringe(HAIR.sandy),
    ...suit('#f08a2e', C.cream, { animal: 'cat', inner: C.cream, nose: C.bark }),
    tail: { type: 'bushy', color: '#f08a2e', tip: C.cream },
    hands: { l: 'hip' },
  },
  {
    id: 'dress-shark', name: 'Shark onesie', skin: S3, hair: fringe(HAIR.brown),
    ...suit('#6f8fb5', '#e6eef5', { animal: 'fin', teeth: true }),
    tail: { type: 'stub', color: '#6f8fb5' },
  },
  {
    id: 'dress-penguin', name: 'Penguin onesie', skin: S5, hair: fringe(HAIR.black),
    ...suit(C.black, C.white, { beak: C.orange }, { shoes: C.orange }),
    hands: { l: 'low', r: 'low' },
  },
  {
    id: 'dress-lion', name: 'Lion onesie', skin: S4, hair: fringe(HAIR.dark),
    ...suit('#f5b942', '#ffe7a8', { animal: 'mane', nose: C.wood }),
    tail: { type: 'cat', color: '#f5b942' },
    hands: LIFT_BOTH,
  },
  {
    id: 'dress-mouse', name: 'Mouse onesie', skin: S1, hair: fringe(HAIR.blond),
    ...suit('#b9bcc9', '#f1f2f6', { animal: 'mouse', nose: C.pink }),
    tail: { type: 'thin', color: PINK },
    held: 'cheese',
    hands: LIFT,
  },

  // Halloween
  {
    id: 'dress-ghost', name: 'Ghost costume', skin: S3, humanEars: false, shape: { armLen: 58, hand: 10, limb: 18 },
    outfit: { ...dress(C.white, { len: 0.9, flare: 20, wavy: true }), sleeves: 'long', shoes: C.red, gloves: C.white },
    extras: ['ghost-head'],
    held: 'pumpkin-bucket',
    hands: { r: 'out' },
  },
  {
    id: 'dress-vampire', name: 'Vampire costume', skin: S1,
    hair: { style: 'peak', color: HAIR.black },
    outfit: {
      ...shirt(C.black), bottom: C.black, shoes: C.black,
      deco: { type: 'coat', shirt: C.white, deep: 0.56, wide: 1.4, buttons: false },
    },
    extras: ['fangs', { type: 'collar-cape', color: C.black, lining: C.red }, { type: 'bow-tie', color: C.red, down: 6 }],
  },
  {
    id: 'dress-mummy', name: 'Mummy costume', skin: S4, humanEars: false,
    outfit: { ...onePiece(BANDAGE), shoes: BANDAGE, gloves: BANDAGE, deco: 'bandages' },
    extras: ['mummy-head'],
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'dress-skeleton', name: 'Skeleton costume', skin: S2, humanEars: false,
    outfit: { ...onePiece(C.black), shoes: C.black, gloves: C.white, deco: 'bones' },
    extras: ['skull-head'],
    hands: { l: 'lift', r: 'down' },
  },
  {
    id: 'dress-pumpkin', name: 'Pumpkin costume', skin: S5,
    hair: { style: 'bob', color: HAIR.dark }, hat: 'stalk-cap',
    outfit: { ...shirt(C.orange), bottom: C.forest, shoes: C.orange },
    extras: ['pumpkin-suit'],
    hands: { l: 'up', r: 'up' },
  },
  {
    id: 'dress-witch', name: 'Witch costume', skin: S3,
    hair: { style: 'plaits', color: HAIR.dark, tie: C.orange, before: true, low: 0.17 }, hat: { type: 'witch-hat', band: C.orange, lift: 4 },
    outfit: {
      ...dress(C.black, { len: 0.5, flare: 20, wavy: true }), bottom: C.orange, shoes: C.black,
      deco: { type: 'motif', shape: 'moon', color: C.orange },
    },
    held: { r: { type: 'broom', kind: 'up' }, l: 'pumpkin-bucket' },
    hands: { r: 'out' },
  },
  {
    id: 'dress-black-cat', name: 'Black cat costume', skin: S6,
    hair: { style: 'bob', color: HAIR.black }, hat: { type: 'cat-ears', color: C.black },
    marks: [{ type: 'whiskers', color: C.white }], tail: { type: 'cat', color: C.black },
    outfit: { ...onePiece(C.black), shoes: C.black, gloves: C.black, deco: { type: 'belly', color: DUSK } },
    extras: [{ type: 'bow-tie', color: C.pink }],
    hands: LIFT,
  },
  {
    id: 'dress-bat', name: 'Bat costume', skin: S2,
    hair: { style: 'bangs', color: HAIR.brown }, hat: { type: 'cat-ears', color: C.black, inner: C.purple },
    outfit: {
      ...shirt(C.purple), bottom: C.black, shoes: C.black, deco: { type: 'motif', shape: 'moon', color: C.yellow },
    },
    extras: ['bat-wings', 'fangs'],
  },
  {
    id: 'dress-monster', name: 'Monster costume', skin: S3, hair: fringe(HAIR.dark),
    ...suit(C.teal, C.lime, { animal: 'horns', spots: C.violet }),
    tail: { type: 'stub', color: C.teal },
    hands: { l: 'up', r: 'up' },
  },
  {
    id: 'dress-trick', name: 'Trick-or-treater', skin: S4,
    hair: { style: 'messy', color: HAIR.auburn }, marks: [{ type: 'eye-mask', color: C.purple }],
    outfit: { ...shirt(C.orange), bottom: C.black, shoes: C.lime, deco: { type: 'stripes', color: C.black } },
    extras: [{ type: 'cape', color: C.violet }],
    held: { r: 'pumpkin-bucket', l: { type: 'lollipop', color: C.lime } },
  },

  // Christmas
  {
    id: 'dress-santa', name: 'Santa', build: 'adult', skin: S2, shape: { belly: 16 },
    hair: { style: 'curly', color: HAIR.white, low: 0.14 }, hat: { type: 'santa-hat', lift: 6 }, marks: [{ type: 'rosy' }],
    outfit: {
      ...tunic(C.red, 0.24, 10, C.white), bottom: C.red, ...boots(C.black), gloves: C.white, deco: ['trim', 'belt'],
    },
    extras: ['beard', { type: 'sack', side: 'left' }],
    held: 'bell',
    hands: LIFT,
  },
  {
    id: 'dress-mrs-claus', name: 'Mrs Claus', build: 'adult', skin: S1,
    hair: { style: 'bun', color: HAIR.white, up: 12 },
    hat: { type: 'bonnet', color: C.red }, marks: [{ type: 'rosy' }],
    outfit: { ...tunic(C.red, 0.8, 18, C.white), shoes: C.black },
    extras: ['glasses', 'apron'],
    held: { r: 'mug', l: 'cookie' },
  },
  {
    id: 'dress-elf', name: "Santa's elf", skin: S5, ears: ELF_EARS,
    hair: { style: 'short', color: HAIR.flaxen, low: 0.16 }, hat: { type: 'pointed-cap', color: C.green, bell: true, lift: 2 },
    marks: [{ type: 'rosy' }],
    outfit: {
      ...dress(C.green, { len: 0.3, flare: 12, wavy: true }), sleeves: 'long', bottom: C.red, shoes: C.green,
      deco: 'belt',
    },
    extras: [{ type: 'ruff', color: C.red }],
    held: { r: 'present', l: 'candy-cane' },
  },
  {
    id: 'dress-elf-2', name: "Santa's elf", skin: S1, ears: ELF_EARS,
    hair: { style: 'plaits', color: HAIR.red, tie: C.green, low: 0.17, longer: true }, hat: { type: 'santa-hat', color: C.green, bell: true, lift: 4 },
    outfit: {
      ...dress(C.red, { len: 0.34, flare: 14, wavy: true }), sleeves: 'long', bottom: C.green, shoes: C.red,
      deco: { type: 'pompoms', colors: [C.white], gap: 20.5 },
    },
    held: { r: 'hammer', l: { type: 'toy', kind: 'car', color: C.sky } },
  },
  {
    id: 'dress-reindeer', name: 'Reindeer costume', skin: S4, hair: fringe(HAIR.black),
    ...suit('#a8743a', '#f3dcc0', { animal: 'antlers', inner: '#f3dcc0' }),
    tail: { type: 'puff', color: '#f3dcc0' },
    extras: [{ type: 'nose', color: C.red }],
    held: 'bell',
    hands: LIFT,
  },
  {
    id: 'dress-tree', name: 'Christmas tree costume', skin: S2,
    hair: { style: 'pigtails', color: HAIR.brown, tie: C.red }, hat: 'star-band',
    outfit: { ...shirt(C.forest), bottom: C.brown, shoes: C.red },
    extras: ['tree-suit'],
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'dress-star', name: 'Star costume', skin: S6,
    hair: { style: 'curls', color: HAIR.black },
    outfit: { ...onePiece(C.gold), bottom: C.navy, shoes: C.gold },
    extras: ['star-suit'],
    held: 'wand',
    hands: { l: 'up', r: 'up' },
  },
  {
    id: 'dress-carol', name: 'Carol singer', skin: S3,
    hair: { style: 'long', color: HAIR.auburn, low: 0.2 }, hat: { type: 'beanie', color: C.red, pom: C.white, stripe: C.white, lift: 4 },
    marks: [{ type: 'rosy' }],
    outfit: { ...tunic(C.forest, 0.5, 14, C.white), bottom: C.cream, ...BOOTS, gloves: C.red, deco: { type: 'double-buttons', down: 11, gap: 18, apart: 11 } },
    extras: [{ type: 'scarf', color: C.red, aside: 3 }],
    held: { r: { type: 'book', color: C.red }, l: 'lantern' },
    hands: { l: 'fwd' },
  },
  {
    id: 'dress-jumper', name: 'Kid in a Christmas jumper', skin: S5,
    hair: { style: 'cowlick', color: HAIR.sandy }, hat: 'antlers',
    outfit: {
      ...shirt(C.red), bottom: C.denim, shoes: C.white,
      deco: [{ type: 'zigzag', color: C.white, at: 0.36 }, { type: 'motif', shape: 'tree', color: C.green, size: 23, down: 12 }],
    },
    held: { r: { type: 'stocking', scale: 1.3 }, l: { type: 'bauble', scale: 1.3 } },
    hands: { l: 'out', r: 'out' },
  },

  // Spring and Easter
  {
    id: 'dress-bunny', name: 'Easter bunny costume', skin: S2, hair: fringe(HAIR.brown),
    ...suit(C.white, '#ffd9ec', { animal: 'bunny', nose: C.rose }),
    tail: { type: 'puff', color: '#ffd9ec' },
    held: { r: { type: 'basket', full: 'eggs' } },
    hands: { r: 'out' },
  },
  {
    id: 'dress-chick', name: 'Chick costume', skin: S5, hair: fringe(HAIR.black),
    ...suit(C.yellow, C.lemon, { animal: 'comb', beak: C.orange }, { shoes: C.orange }),
    held: 'easter-egg',
    hands: { l: 'low', r: 'low' },
  },
  {
    id: 'dress-egg-hunter', name: 'Egg hunter', skin: S3,
    hair: { style: 'pigtails', color: HAIR.dark, tie: C.yellow }, hat: 'bunny-ears',
    outfit: { ...dress(C.lilac, { len: 0.5, flare: 20 }), shoes: C.white, deco: { type: 'flowers', color: C.white } },
    held: { r: { type: 'basket', full: 'eggs' }, l: { type: 'easter-egg', color: C.pink, color2: C.white } },
  },
  {
    id: 'dress-flower', name: 'Flower costume', skin: S4,
    hair: { style: 'bangs', color: HAIR.blond }, hat: { type: 'petals', color: C.rose },
    outfit: {
      ...onePiece(C.green), shoes: C.brown, gloves: C.lime, deco: { type: 'motif', shape: 'leaf', color: C.lime },
    },
    extras: [{ type: 'tutu', color: C.lime }],
  },
  {
    id: 'dress-bee', name: 'Bee costume', skin: S6, shape: { belly: 10 },
    hair: { style: 'buns', color: HAIR.black }, hat: { type: 'boppers', color: C.yellow },
    outfit: {
      ...shirt(C.yellow), sleeveColor: C.black, bottom: C.black, waist: false, shoes: C.yellow,
      deco: { type: 'stripes', color: C.black },
    },
    extras: ['bug-wings'],
    held: 'flower',
    hands: LIFT,
  },
  {
    id: 'dress-ladybird', name: 'Ladybird costume', skin: S2,
    hair: { style: 'bob', color: HAIR.black }, hat: { type: 'boppers', color: C.red }, marks: [{ type: 'rosy' }],
    outfit: {
      ...shirt(C.red), sleeveColor: C.black, bottom: C.black, waist: false, shoes: C.red,
      deco: [
        { type: 'spots', color: C.black, places: [[-17, 27, 7], [17, 27, 7], [-20, 50, 7], [20, 50, 7], [-17, 73, 7], [17, 73, 7]] },
        { type: 'zip', color: C.black },
      ],
    },
    extras: [{ type: 'butterfly-wings', color: C.red, spots: C.black }],
  },
  {
    id: 'dress-butterfly', name: 'Butterfly costume', skin: S5,
    hair: { style: 'curls', color: HAIR.brown }, hat: { type: 'boppers', color: C.pink },
    outfit: { ...onePiece(C.violet), shoes: C.pink, deco: { type: 'stripes', color: C.lilac } },
    extras: [{ type: 'butterfly-wings', color: C.orange, spots: C.lemon }],
  },
  {
    id: 'dress-strawberry', name: 'Strawberry costume', skin: S1, shape: { belly: 12 },
    hair: { style: 'bangs', color: HAIR.red }, hat: 'stalk-cap',
    outfit: { top: C.red, bottom: C.green, shoes: C.forest },
    extras: ['strawberry-suit', { type: 'ruff', color: C.green }],
    hands: { l: 'up', r: 'out' },
  },
  {
    id: 'dress-sun', name: 'Sunshine costume', skin: S6,
    hair: { style: 'short', color: HAIR.brown }, hat: { type: 'petals', shape: 'ray', color: C.yellow },
    outfit: {
      ...shirt(C.orange), bottom: C.yellow, shoes: C.orange, deco: { type: 'motif', shape: 'smile', color: C.yellow },
    },
    extras: ['sunglasses'],
    hands: { l: 'out', r: 'out' },
  },

  // Birthdays
  {
    id: 'dress-birthday', name: 'Birthday kid', skin: S3,
    hair: { style: 'curls', color: HAIR.dark }, hat: 'party',
    outfit: {
      top: C.yellow, ...shorts(C.violet), shoes: C.white,
      deco: { type: 'motif', shape: 'text', text: 6, color: C.pink, size: 20 },
    },
    held: { l: { type: 'party-balloon', color: C.sky } },
  },
  {
    id: 'dress-birthday-2', name: 'Birthday kid with a cake', skin: S1,
    hair: { style: 'long', color: HAIR.sandy }, hat: 'crown',
    outfit: { ...dress(C.teal, { len: 0.5, flare: 24, trim: C.white }), socks: C.white, shoes: C.pink },
    held: { r: { type: 'cake', scale: 1.35 } },
    hands: HUG,
  },
  {
    id: 'dress-party', name: 'Party kid', skin: S6,
    hair: { style: 'coils', color: HAIR.black }, hat: { type: 'party', color: C.green },
    outfit: { ...shirt(C.purple), bottom: C.orange, shoes: C.white, deco: 'stars' },
    extras: [{ type: 'bow-tie', color: C.lime }],
    held: 'party-popper',
    hands: LIFT,
  },
  {
    id: 'dress-present', name: 'Kid with a present', skin: S4,
    hair: { style: 'sidepony', color: HAIR.black, tie: C.red }, hat: { type: 'bow', color: C.red },
    outfit: { ...dress(C.rose, { len: 0.45, flare: 20, wavy: true }), bottom: C.white, shoes: C.red, deco: 'collar' },
    held: { r: { type: 'present', scale: 1.4 } },
    hands: HUG,
  },

  // Dressing up
  {
    id: 'dress-robot', name: 'Robot costume', skin: S2,
    hat: 'box-head',
    outfit: { ...shirt(C.grey), bottom: C.grey, shoes: C.steel, gloves: C.silver },
    extras: ['box-suit'],
    hands: { l: 'fwd', r: 'fwd' },
  },
  {
    id: 'dress-alien', name: 'Alien costume', skin: S5, hair: fringe(HAIR.black),
    ...suit(C.lime, '#e2f7b0', { animal: 'feelers', inner: C.yellow }, { shoes: C.silver, gloves: C.silver }),
    held: { r: { type: 'toy', kind: 'rocket', color: C.white } },
    hands: LIFT,
  },
  {
    id: 'dress-dino', name: 'Dinosaur costume', skin: S1, hair: fringe(HAIR.sandy),
    ...suit('#3fbf6a', '#ffe9a8', { animal: 'spikes', teeth: true, inner: C.orange }, {
      deco: ['scales', { type: 'belly', color: '#ffe9a8' }],
    }),
    tail: { type: 'stub', color: '#3fbf6a' },
    hands: LIFT_BOTH,
  },
  {
    id: 'dress-astronaut', name: 'Astronaut costume', skin: S3, shape: { foot: [24, 13] },
    hair: { style: 'short', color: HAIR.dark }, hat: 'space-helmet',
    outfit: { ...shirt(C.white), bottom: C.white, ...boots(C.sky), gloves: C.sky, deco: { type: 'panel', down: 14 } },
    extras: [{ type: 'backpack', color: C.silver }],
    held: { r: { type: 'toy', kind: 'rocket', color: C.red } },
    hands: LIFT,
  },
  {
    id: 'dress-hero', name: 'Super kid', skin: S2,
    hair: { style: 'spiky', color: HAIR.brown }, marks: [{ type: 'eye-mask', color: C.red }],
    outfit: {
      ...onePiece(C.sky), ...boots(C.red),
      deco: [{ type: 'trunks', color: C.red }, { type: 'crest', shape: 'star', color: C.red, back: C.yellow, down: 4 }],
    },
    extras: [{ type: 'cape', color: C.red }],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'dress-hero-2', name: 'Super kid', skin: S6,
    hair: { style: 'pony', color: HAIR.black, tie: C.yellow }, marks: [{ type: 'eye-mask', color: C.purple }],
    outfit: {
      ...shirt(C.purple), skirt: { color: C.yellow, len: 0.3, flare: 16 }, bottom: C.purple, ...boots(C.yellow),
      gloves: C.yellow, deco: { type: 'crest', shape: 'bolt', color: C.purple, back: C.yellow, down: 6 },
    },
    extras: [{ type: 'cape', color: C.teal }],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'dress-hero-3', name: 'Super kid', skin: S4,
    hair: { style: 'quiff', color: HAIR.red }, marks: [{ type: 'eye-mask', color: C.green }],
    outfit: {
      top: C.green, ...shorts(C.navy), ...boots(C.orange), gloves: C.orange,
      deco: [{ type: 'crest', shape: 'heart', color: C.red, back: C.white, down: 7, scale: 0.88 }, belt(C.orange)],
    },
    extras: [{ type: 'collar-cape', color: C.orange, lining: C.yellow }],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'dress-cowboy', name: 'Cowboy', skin: S2,
    hair: { style: 'short', color: HAIR.brown, low: 0.13, locks: true }, hat: { type: 'cowboy', lift: 4 },
    outfit: {
      ...shirt(C.red), sleeveChecks: C.black, bottom: C.denim, ...BOOTS,
      deco: [
        'checks', { type: 'waistcoat', color: C.brown, buttons: false },
        { type: 'badge', shape: 'star', at: 0.46 }, 'belt',
      ],
    },
    extras: [{ type: 'neckerchief', color: C.yellow, woggle: false }],
    held: 'rope',
    hands: { l: 'hip' },
  },
  {
    id: 'dress-cowgirl', name: 'Cowgirl', skin: S5,
    hair: { style: 'plaits', color: HAIR.black, tie: C.red, low: 0.17 }, hat: { type: 'cowboy', color: C.cream, band: C.red, lift: 4 },
    outfit: {
      ...shirt(C.sky), skirt: { color: C.tan, len: 0.4, flare: 18, wavy: true }, ...boots(C.red),
      deco: [{ type: 'waistcoat', color: C.tan, buttons: false }, { type: 'badge', shape: 'star', at: 0.46 }, 'belt'],
    },
    extras: [{ type: 'neckerchief', color: C.red, woggle: false }],
    held: { l: 'rope' },
  },
  {
    id: 'dress-pirate', name: 'Pirate costume', skin: S3,
    hair: { style: 'side', color: HAIR.sandy, low: 0.13, locks: true }, hat: { type: 'bandana', color: C.black, lift: 6 },
    outfit: { top: C.white, ...shorts(C.black), ...BOOTS, deco: { type: 'stripes', color: C.red } },
    extras: ['eye-patch', 'earrings', { type: 'waist-sash', color: C.gold }],
    held: { r: { type: 'toy', kind: 'boat', color: C.brown } },
  },
  {
    id: 'dress-princess', name: 'Dress-up princess', skin: S4,
    hair: { style: 'pigtails', color: HAIR.black, tie: C.pink }, hat: 'tiara',
    outfit: {
      ...dress(C.pink, { len: 0.65, flare: 32, wavy: true, trim: C.gold }), bottom: C.denim, shoes: C.white,
      deco: { type: 'hearts', color: C.white, from: 0.4 },
    },
    extras: [{ type: 'cape', color: C.lilac }, { type: 'necklace', drop: 12, down: 10 }],
  },
  {
    id: 'dress-knight', name: 'Knight on a hobby horse', skin: S1,
    hair: { style: 'short', color: HAIR.blond }, hat: { type: 'knight-helmet', plume: C.yellow },
    outfit: {
      ...shirt(C.grey), bottom: C.steel, shoes: C.red,
      deco: { type: 'tabard', color: C.yellow, emblem: 'crown', ink: C.red, down: 9 },
    },
    held: { r: 'hobby-horse', l: { type: 'shield', color: C.yellow, emblem: 'heart', ink: C.red } },
    hands: { r: 'fwd' },
  },
  {
    id: 'dress-fairy', name: 'Dress-up fairy', skin: S2,
    hair: { style: 'bob', color: HAIR.red }, hat: { type: 'tiara', gem: C.pink },
    outfit: { top: C.lilac, bottom: C.mint, waist: false, ...boots(C.yellow), deco: 'heart' },
    extras: [{ type: 'fairy-wings', color: C.rose }, { type: 'tutu', color: C.purple }],
    held: 'wand',
    hands: LIFT,
  },
  {
    id: 'dress-ninja', name: 'Ninja costume', skin: S3,
    hat: 'ninja-hood',
    outfit: {
      ...shirt(C.black), bottom: C.black, shoes: C.black,
      deco: [{ type: 'wrap', color: '#5a5670' }, { type: 'obi', color: C.red }],
    },
    hands: { l: 'fwd', r: 'lift' },
  },
  {
    id: 'dress-magician', name: 'Little magician', skin: S5,
    hair: { style: 'curls', color: HAIR.dark, pressed: true, low: 0.14 }, hat: { type: 'tophat', band: C.purple, lift: 4 },
    outfit: {
      ...shirt(C.white), bottom: C.black, shoes: C.black, gloves: C.white,
      deco: { type: 'waistcoat', color: C.purple, rows: [0.6, 0.76], open: 12 },
    },
    extras: [{ type: 'cape', color: C.red }, { type: 'bow-tie', color: C.red, down: 6 }],
    held: { r: 'wand', l: 'cards' },
    hands: LIFT,
  },

  // Festivals
  {
    id: 'dress-lantern', name: 'Kid with a lantern', skin: S3,
    hair: { style: 'buns', color: HAIR.black },
    outfit: { ...tunic(C.red, 0.3, 8, C.gold), bottom: C.red, shoes: C.black, deco: { type: 'wrap', color: C.gold } },
    held: { r: { type: 'lantern', color: C.red } },
    hands: { r: 'fwd' },
  },
  {
    id: 'dress-sparkler', name: 'Kid with a sparkler', skin: S1,
    hair: { style: 'side', color: HAIR.red, low: 0.13, locks: true },
    hat: { type: 'beanie', color: C.orange, pom: C.yellow, lift: 4 },
    outfit: { ...shirt(C.navy), bottom: C.slate, ...boots(C.green), gloves: C.orange, deco: { type: 'zip', down: 14 } },
    extras: [{ type: 'scarf', color: C.teal }],
    held: 'sparkler',
    hands: LIFT,
  },
  {
    id: 'dress-valentine', name: 'Kid with a big heart', skin: S4,
    hair: { style: 'quiff', color: HAIR.dark }, marks: [{ type: 'rosy' }],
    outfit: { top: C.white, ...shorts(C.pink), socks: C.white, shoes: C.red },
    held: { r: { type: 'big-heart', scale: 1.5 }, l: { type: 'party-balloon', shape: 'heart', color: C.pink } },
    hands: { l: 'lift', r: 'hug' },
  },
  {
    id: 'dress-festival-lamp', name: 'Kid with a festival lamp', skin: S6,
    hair: { style: 'long', color: HAIR.black }, hat: { type: 'flower-crown', colors: [C.orange, C.yellow] },
    outfit: {
      top: C.orange, skirt: { color: C.pink, len: 0.95, flare: 28, trim: C.gold }, shoes: C.gold,
    },
    extras: [{ type: 'necklace', drop: 12, pendant: false }],
    held: 'clay-lamp',
    hands: HUG,
  },
  {
    id: 'dress-pancake', name: 'Pancake flipper', skin: S2,
    hair: { style: 'cowlick', color: HAIR.blond },
    outfit: { top: C.green, bottom: C.denim, shoes: C.red },
    extras: [{ type: 'apron', color: C.lemon }],
    held: { r: { type: 'pan', scale: 1.2 } },
    hands: LIFT,
  },
]
