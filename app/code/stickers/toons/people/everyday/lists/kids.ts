// Ordinary children, in the order of their page of the sticker book.
import {
  boots, C, dress, HAIR, HANDS_ON_HIPS, HUG, LIFT, LIFT_BOTH, type PeopleList, SEATED, SKIN, shirt, shorts,
  tunic,
} from '../../kit'

/**
 * Destructuring goes by position, so S1 is whatever SKIN holds first and S6 whatever it holds
 * sixth. The order of SKIN therefore matters as much as its values: swapping its first two tones
 * would recolour kid-dino (S1) and kid-hearts (S2) with no edit here and no type error to show it.
 * A tone added at the end disturbs nobody, while one added at the front shifts everybody who is
 * given a tone below. The three bare ids at the top of the list take no tone from these names.
 */
const [S1, S2, S3, S4, S5, S6] = SKIN

/**
 * The order here is the order handed to addPeople, and a bare string such as 'kid-star' keeps a
 * place in it by id alone. Names may repeat, ids may not: 'School kid' is kid-school, kid-school-2
 * and kid-school-3. In an outfit the later key wins, so kid-sunhat puts sleeves: 'none' after
 * ...dress(...), where no sleeves from the helper can replace it. Matching colours are written out
 * twice: kid-hoodie-2 has C.teal for both hood and shirt, so change both together. Wheelchair
 * users need the pair of shape: SEATED and the wheelchair extra.
 */
export const KIDS: PeopleList = [
  'kid-star', 'kid-stripes', 'kid-dress',

  // Shirts and dresses
  {
    id: 'kid-rainbow', name: 'Rainbow kid', skin: S6,
    hair: { style: 'puffs', color: HAIR.black, tie: C.yellow },
    outfit: { top: C.white, ...shorts(C.purple), socks: C.yellow, shoes: C.red, deco: 'rainbow' },
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'kid-dino', name: 'Dinosaur fan', skin: S1,
    hair: { style: 'cowlick', color: HAIR.red }, marks: [{ type: 'freckles' }],
    outfit: { top: C.lemon, bottom: C.forest, shoes: C.orange, deco: 'dino' },
    hands: LIFT_BOTH,
  },
  {
    id: 'kid-rocket', name: 'Rocket kid', skin: S5,
    hair: { style: 'spiky', color: HAIR.brown },
    outfit: {
      top: C.navy, ...shorts(C.orange), shoes: C.white,
      deco: { type: 'motif', shape: 'rocket', size: 26, color: C.white },
    },
    hands: LIFT_BOTH,
  },
  {
    id: 'kid-flowers', name: 'Kid in a flowery dress', skin: S4,
    hair: { style: 'wavy', color: HAIR.black },
    outfit: { ...dress(C.sky, { len: 0.55, flare: 24, wavy: true, trim: C.white }), shoes: C.yellow, deco: 'flowers' },
  },
  {
    id: 'kid-hearts', name: 'Kid with hearts', skin: S2,
    hair: { style: 'sidepony', color: HAIR.sandy, tie: C.red },
    outfit: {
      top: C.white, skirt: { color: C.pink, len: 0.3, flare: 18 }, bottom: C.lilac, shoes: C.red,
      deco: { type: 'hearts', color: C.red },
    },
  },
  {
    id: 'kid-cat', name: 'Cat lover', skin: S3,
    hair: { style: 'longbangs', color: HAIR.dark }, hat: { type: 'cat-ears', color: C.orange },
    outfit: {
      ...shirt(C.mint), bottom: C.violet, shoes: C.white, deco: { type: 'motif', shape: 'cat', color: C.orange },
    },
    hands: LIFT_BOTH,
  },
  {
    id: 'kid-number', name: 'Kid in a number shirt', skin: S3,
    hair: { style: 'curls', color: HAIR.brown },
    outfit: { top: C.green, bottom: C.denim, shoes: C.white, deco: { type: 'number', text: 5 } },
  },
  {
    id: 'kid-smile', name: 'Smiley kid', skin: S6,
    hair: { style: 'afro', color: HAIR.black },
    outfit: {
      top: C.purple, ...shorts(C.teal), socks: C.white, shoes: C.yellow, deco: { type: 'motif', shape: 'smile' },
    },
    hands: LIFT,
  },
  {
    id: 'kid-mohawk', name: 'Kid with spiky hair', skin: S2,
    hair: { style: 'mohawk', color: HAIR.green },
    outfit: {
      top: C.black, sleeves: 'none', bottom: C.maroon, ...boots(C.black), deco: { type: 'star', color: C.lime },
    },
    hands: { l: 'hip', r: 'lift' },
  },
  {
    id: 'kid-blue-hair', name: 'Kid with blue hair', skin: S1,
    hair: { style: 'longtails', color: HAIR.blue, tie: C.pink },
    outfit: { ...shirt(C.orange), ...shorts(C.navy), socks: C.pink, shoes: C.white,
      deco: 'spots',
    },
  },
  {
    id: 'kid-bow', name: 'Kid with a bow', skin: S5,
    hair: { style: 'bob', color: HAIR.black }, hat: { type: 'bow', color: C.red, side: 'top', big: true },
    outfit: { ...dress(C.red, { len: 0.45, flare: 18 }), bottom: C.white, shoes: C.black, deco: 'collar' },
    hands: LIFT,
  },
  {
    id: 'kid-cap', name: 'Kid in a cap', skin: S6,
    hair: { style: 'short', color: HAIR.dark }, hat: { type: 'cap', color: C.red },
    outfit: {
      top: C.teal, ...shorts(C.black), shoes: C.orange, deco: { type: 'motif', shape: 'bolt', color: C.yellow },
    },
    held: 'skateboard',
  },
  {
    id: 'kid-cool', name: 'Cool kid', build: 'slim', skin: S3,
    hair: { style: 'quiff', color: HAIR.black },
    outfit: {
      ...shirt(C.red), bottom: C.black, shoes: C.white, deco: { type: 'coat', shirt: C.white, buttons: false },
    },
    extras: ['sunglasses'],
    hands: HANDS_ON_HIPS,
  },

  // Warm tops and dungarees
  {
    id: 'kid-hoodie', name: 'Kid in a hoodie', skin: S4,
    hair: { style: 'topknot', color: HAIR.black, tie: C.teal },
    outfit: { ...shirt(C.orange), bottom: C.denim, waist: false, shoes: C.white, deco: 'hoodie' },
  },
  {
    id: 'kid-hoodie-2', name: 'Kid in a hoodie', build: 'slim', skin: S1,
    hair: { style: 'short', color: HAIR.red }, hat: { type: 'hood', color: C.teal },
    outfit: { ...shirt(C.teal), bottom: C.black, waist: false, shoes: C.yellow, deco: 'hoodie' },
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'kid-headphones', name: 'Kid with headphones', skin: S6,
    hair: { style: 'coils', color: HAIR.black }, hat: { type: 'headphones', color: C.sky },
    outfit: { ...shirt(C.yellow), bottom: C.slate, shoes: C.sky, deco: { type: 'stripes', color: C.pink } },
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'kid-dungarees', name: 'Kid in dungarees', skin: S2,
    hair: { style: 'pigtails', color: HAIR.brown, tie: C.yellow },
    outfit: {
      top: C.white, sleeveStripes: C.red, bottom: C.denim, shoes: C.red, deco: [{ type: 'stripes', color: C.red }, 'bib'],
    },
    hands: { l: 'hip' },
  },
  {
    id: 'kid-toddler', name: 'Toddler', build: 'tiny', skin: S6,
    hair: { style: 'curls', color: HAIR.brown },
    outfit: { top: C.yellow, ...shorts(C.green), shoes: C.white, deco: 'bib' },
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'kid-jumper', name: 'Kid in a woolly jumper', skin: S1,
    hair: { style: 'messy', color: HAIR.flaxen },
    outfit: {
      ...shirt(C.maroon), bottom: C.tan, shoes: C.brown,
      deco: [{ type: 'zigzag', at: 0.28, color: C.cream }, { type: 'zigzag', at: 0.6, color: C.yellow }],
    },
    hands: { r: 'hip' },
  },
  {
    id: 'kid-cardigan', name: 'Kid in a cardigan', skin: S5,
    hat: { type: 'headscarf', color: C.rose },
    outfit: {
      ...shirt(C.lilac), skirt: { color: C.navy, len: 0.8, flare: 14 }, bottom: C.white, shoes: C.pink,
      deco: [{ type: 'coat', shirt: C.white, buttons: C.white }],
    },
  },
  {
    id: 'kid-tracksuit', name: 'Kid in a tracksuit', build: 'slim', skin: S6,
    hair: { style: 'short', color: HAIR.black },
    outfit: { ...shirt(C.red), bottom: C.red, shoes: C.white, deco: ['zip', 'side-stripes'] },
    hands: HANDS_ON_HIPS,
  },

  // Night clothes
  {
    id: 'kid-pyjamas', name: 'Kid in pyjamas', skin: S3,
    hair: { style: 'messy', color: HAIR.brown },
    outfit: { ...shirt(C.sky), bottom: C.sky, deco: { type: 'moons', color: C.yellow } },
    held: { l: { type: 'teddy', scale: 1.3 } },
  },
  {
    id: 'kid-pyjamas-2', name: 'Sleepy kid', skin: S5,
    hair: { style: 'curly', color: HAIR.dark }, hat: { type: 'nightcap', color: C.violet, fur: C.lilac, lift: 8 },
    outfit: { ...tunic(C.lilac, 0.8, 10), shoes: C.violet, deco: { type: 'motif', shape: 'moon' } },
    held: { l: 'candle' },
    hands: { l: 'fwd' },
  },
  {
    id: 'kid-gown', name: 'Kid in a dressing gown', skin: S1,
    hair: { style: 'bun', color: HAIR.blond },
    outfit: {
      ...tunic(C.rose, 0.6, 8), shoes: C.white,
      deco: [{ type: 'wrap', color: C.white }, { type: 'obi', color: C.pink }],
    },
    held: { r: { type: 'mug', scale: 1.5 } },
    hands: LIFT,
  },

  // Wet and cold weather
  {
    id: 'kid-raincoat', name: 'Kid in a raincoat', skin: S2,
    hair: { style: 'bangs', color: HAIR.brown }, hat: { type: 'souwester', lift: 13 },
    outfit: { ...tunic(C.yellow, 0.3, 8), bottom: C.denim, ...boots(C.red), deco: { type: 'buttons', color: C.blue } },
    held: { r: { type: 'closed-umbrella', color: C.red } },
    hands: { r: 'fwd' },
  },
  {
    id: 'kid-umbrella', name: 'Kid with an umbrella', skin: S5,
    hair: { style: 'short', color: HAIR.black }, hat: { type: 'hood', color: C.red },
    outfit: { ...tunic(C.red, 0.32, 8), bottom: C.navy, ...boots(C.yellow), deco: { type: 'zip', down: 9 } },
    extras: [{ type: 'umbrella', color: C.sky, color2: C.white }],
    held: 'umbrella-crook',
    hands: LIFT,
  },
  {
    id: 'kid-winter', name: 'Kid in a winter coat', skin: S1,
    hair: { style: 'long', color: HAIR.blond }, hat: { type: 'beanie', color: C.red, pom: C.white },
    outfit: {
      ...tunic(C.purple, 0.22, 6), bottom: C.navy, ...boots(C.brown), gloves: C.yellow,
      deco: [{ type: 'zip', down: 20 }, { type: 'pockets', down: 11 }],
    },
    extras: [{ type: 'scarf', color: C.yellow }],
    hands: LIFT,
  },
  {
    id: 'kid-snowball', name: 'Kid with a snowball', skin: S6,
    hair: { style: 'curls', color: HAIR.black }, hat: { type: 'earmuffs', color: C.red },
    outfit: {
      ...tunic(C.blue, 0.26, 8, C.white), bottom: C.slate, ...boots(C.red), gloves: C.red,
      deco: { type: 'double-buttons', down: 13, gap: 17 },
    },
    extras: [{ type: 'scarf', color: C.lime, aside: 12 }],
    held: { r: { type: 'snowball', scale: 1.5 } },
    hands: { r: 'out' },
  },
  {
    id: 'kid-parka', name: 'Kid in a parka', skin: S4,
    hair: { style: 'short', color: HAIR.dark }, hat: { type: 'hood', color: C.olive, trim: C.cream },
    outfit: { ...tunic(C.olive, 0.26, 6), bottom: C.denim, ...boots(C.bark), gloves: C.orange, deco: { type: 'zip', down: 9 } },
    held: { r: { type: 'mug', scale: 1.15 } },
    hands: { r: 'fwd' },
  },

  // Summer and the seaside
  {
    id: 'kid-swimsuit', name: 'Kid in a swimsuit', skin: S2,
    hair: { style: 'buns', color: HAIR.blond },
    outfit: { top: C.pink, sleeves: 'none', deco: { type: 'side-stripes', color: C.white } },
    extras: [{ type: 'swim-ring', color: C.yellow, duck: true, stripe: false }],
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'kid-trunks', name: 'Kid in swimming trunks', skin: S5,
    hair: { style: 'short', color: HAIR.blond, low: 0.14, locks: true },
    outfit: { ...shorts(C.orange), deco: 'trunks' },
    extras: [{ type: 'goggles', up: true, color: C.sky }],
    held: { r: { type: 'ball', kind: 'beach' } },
  },
  {
    id: 'kid-beach', name: 'Kid at the beach', skin: S1,
    hair: { style: 'bangs', color: HAIR.red }, hat: { type: 'bucket-hat', color: C.yellow, spots: C.white, lift: 13 },
    marks: [{ type: 'freckles' }],
    outfit: { top: C.white, ...shorts(C.red), deco: { type: 'stripes', color: C.sky } },
    held: { r: { type: 'bucket', color: C.sky, spade: C.yellow } },
  },
  {
    id: 'kid-snorkel', name: 'Snorkel kid', skin: S4, shape: { foot: [30, 13] },
    hair: { style: 'short', color: HAIR.dark },
    outfit: { top: C.teal, ...shorts(C.teal), shoes: C.lime, deco: { type: 'side-stripes', color: C.black } },
    extras: [{ type: 'dive-mask', color: C.yellow }],
  },
  {
    id: 'kid-sunhat', name: 'Kid in a sun hat', skin: S6,
    hair: { style: 'braids', color: HAIR.black, tie: C.orange, low: 0.26 },
    hat: { type: 'straw-hat', band: C.pink, flower: C.white, lift: 4 },
    outfit: {
      ...dress(C.orange, { len: 0.48, flare: 24, trim: C.white }), sleeves: 'none', shoes: C.white, deco: 'spots',
    },
    held: { r: { type: 'basket', full: 'flowers' } },
  },
  {
    id: 'kid-ice-cream', name: 'Kid with an ice cream', skin: S3,
    hair: { style: 'cowlick', color: HAIR.black },
    outfit: { top: C.lime, sleeves: 'none', ...shorts(C.blue), shoes: C.red, deco: 'stripes' },
    held: { r: { type: 'ice-cream', double: true, color: C.rose, color2: C.brown, scale: 1.2 } },
    hands: LIFT,
  },

  // School and party clothes
  {
    id: 'kid-school', name: 'School kid', skin: S6,
    hair: { style: 'short', color: HAIR.black }, hat: { type: 'patka', color: C.orange },
    outfit: {
      ...shirt(C.maroon), bottom: C.slate, shoes: C.black,
      deco: [{ type: 'coat', shirt: C.white, tie: C.navy, deep: 0.36 }, { type: 'badge', shape: 'shield', size: 8, side: 'left', at: 0.45 }],
    },
    extras: [{ type: 'satchel', color: C.tan }],
    held: { r: { type: 'book', color: C.green, scale: 1.5 } },
    hands: LIFT,
  },
  {
    id: 'kid-school-2', name: 'School kid', skin: S4,
    hair: { style: 'buns', color: HAIR.black },
    outfit: {
      top: C.white, skirt: { color: C.navy, len: 0.42, flare: 18 }, socks: C.white, shoes: C.black,
      deco: { type: 'tie', color: C.red, stripe: C.white },
    },
    extras: [{ type: 'backpack', color: C.red }],
    held: { r: { type: 'book', color: C.red } },
  },
  {
    id: 'kid-school-3', name: 'School kid', skin: S1,
    hair: { style: 'side', color: HAIR.blond },
    outfit: {
      ...shirt(C.forest), ...shorts(C.slate), socks: C.grey, shoes: C.black,
      deco: { type: 'tie', color: C.yellow, stripe: C.forest },
    },
    extras: ['glasses', 'satchel'],
    held: 'pencil',
    hands: LIFT,
  },
  {
    id: 'kid-backpack', name: 'Kid with a backpack', build: 'slim', skin: S4,
    hair: { style: 'pony', color: HAIR.auburn, tie: C.teal },
    outfit: { top: C.teal, ...shorts(C.khaki), socks: C.orange, shoes: C.brown, deco: 'checks' },
    extras: [{ type: 'backpack', color: C.orange }],
    held: 'burger',
  },
  {
    id: 'kid-party-dress', name: 'Kid in a party dress', skin: S5,
    hair: { style: 'longcurly', color: HAIR.auburn }, hat: { type: 'bow', color: C.yellow, big: true },
    outfit: {
      ...dress(C.purple, { len: 0.52, flare: 28, wavy: true, trim: C.gold }), shoes: C.gold,
      deco: { type: 'stars', color: C.gold },
    },
    held: 'cupcake',
  },
  {
    id: 'kid-smart', name: 'Kid in a smart suit', skin: S2,
    hair: { style: 'quiff', color: HAIR.brown },
    outfit: {
      ...shirt(C.navy), bottom: C.navy, shoes: C.black, deco: { type: 'coat', shirt: C.white, deep: 0.48, wide: 1.7 },
    },
    extras: [{ type: 'bow-tie', color: C.red }],
    held: { l: { type: 'present', scale: 1.35 } },
    hands: { l: 'lift', r: 'hip' },
  },

  // With glasses, hearing aids, wheels and a cane, and at play outdoors
  {
    id: 'kid-glasses', name: 'Kid with glasses', skin: S4,
    hair: { style: 'part', color: HAIR.black },
    outfit: { top: C.ice, bottom: C.brown, shoes: C.red, deco: { type: 'braces', color: C.red } },
    extras: [{ type: 'glasses', color: C.blue }],
    held: { r: { type: 'book', color: C.orange } },
    hands: HUG,
  },
  {
    id: 'kid-hearing-aid', name: 'Kid with a hearing aid', skin: S3,
    hair: { style: 'buns', color: HAIR.auburn },
    outfit: { ...dress(C.green, { len: 0.42, flare: 20 }), socks: C.white, shoes: C.pink, deco: 'heart' },
    extras: [{ type: 'hearing-aid', color: C.pink }],
  },
  {
    id: 'kid-hearing-aid-2', name: 'Kid with a hearing aid', skin: S6,
    hair: { style: 'flattop', color: HAIR.black },
    outfit: { top: C.orange, bottom: C.navy, shoes: C.white, deco: { type: 'badge', shape: 'star' } },
    extras: ['hearing-aid'],
    held: 'ball',
  },
  {
    id: 'kid-wheelchair', name: 'Kid in a wheelchair', skin: S2, shape: SEATED,
    hair: { style: 'pony', color: HAIR.brown, tie: C.yellow, bobbed: true },
    outfit: { top: C.teal, bottom: C.denim, shoes: C.red, deco: 'star' },
    extras: [{ type: 'wheelchair', color: C.purple }],
    hands: { l: 'low', r: 'low' },
  },
  {
    id: 'kid-wheelchair-2', name: 'Kid in a wheelchair', skin: S5, shape: SEATED,
    hair: { style: 'short', color: HAIR.brown },
    outfit: { ...shirt(C.yellow), bottom: C.black, waist: false, shoes: C.white, deco: { type: 'hoodie', up: 10 } },
    extras: [{ type: 'wheelchair', color: C.red, sport: true }],
    hands: { l: 'low', r: 'low' },
  },
  {
    id: 'kid-cane', name: 'Kid with a white cane', skin: S3,
    hair: { style: 'bob', color: HAIR.dark },
    outfit: { top: C.sky, bottom: C.tan, shoes: C.brown, deco: 'collar' },
    extras: ['sunglasses'],
    held: 'white-cane',
    hands: { r: 'fwd' },
  },
  {
    id: 'kid-flower', name: 'Kid with a flower', skin: S1,
    hair: { style: 'longcurly', color: HAIR.red }, marks: [{ type: 'freckles' }],
    outfit: { top: C.lemon, ...shorts(C.forest), ...boots(C.sky), deco: 'bib' },
    held: { r: { type: 'flower', color: C.pink } },
    hands: LIFT,
  },
  {
    id: 'kid-kite', name: 'Kid with a kite', skin: S4,
    hair: { style: 'spiky', color: HAIR.black },
    outfit: { ...shirt(C.royal), ...shorts(C.orange), socks: C.white, shoes: C.red, deco: 'zip' },
    held: 'kite',
    hands: { r: 'low' },
  },

  // With toys, pets and something to eat
  {
    id: 'kid-teddy', name: 'Toddler with a teddy', build: 'tiny', skin: S1,
    hair: { style: 'tuft', color: HAIR.blond },
    outfit: { top: C.sky, bottom: C.sky, deco: { type: 'pocket', side: 'left' } },
    held: { r: { type: 'teddy', aside: 33, up: 7 } },
    hands: { l: 'out', r: 'hug' },
  },
  {
    id: 'kid-robot-toy', name: 'Kid with a toy robot', skin: S6,
    hair: { style: 'locs', color: HAIR.black },
    outfit: { top: C.red, bottom: C.slate, shoes: C.yellow, deco: { type: 'motif', shape: 'bolt' } },
    held: { r: { type: 'toy', kind: 'robot', color: C.silver, scale: 1.3 } },
    hands: LIFT,
  },
  {
    id: 'kid-plane', name: 'Kid with a toy plane', skin: S2,
    hair: { style: 'messy', color: HAIR.sandy },
    outfit: { ...shirt(C.brown), ...shorts(C.khaki), socks: C.cream, shoes: C.bark, deco: [{ type: 'zip', down: 12 }, 'pockets'] },
    extras: [{ type: 'goggles', up: true, color: C.tan }, { type: 'scarf', color: C.white, aside: 12 }],
    held: { r: { type: 'toy', scale: 1.25 } },
    hands: { r: 'up' },
  },
  {
    id: 'kid-bubbles', name: 'Kid blowing bubbles', skin: S5,
    hair: { style: 'pigtails', color: HAIR.black, tie: C.teal },
    outfit: {
      ...dress(C.yellow, { len: 0.4, flare: 22, wavy: true }), shoes: C.teal, deco: { type: 'spots', color: C.sky },
    },
    held: { r: { type: 'bubble-wand', scale: 1.2 } },
    hands: LIFT,
  },
  {
    id: 'kid-windmill', name: 'Kid with a windmill', skin: S3,
    hair: { style: 'bangs', color: HAIR.black, low: 0.16 }, hat: { type: 'bucket-hat', color: C.teal, lift: 4 },
    outfit: {
      top: C.white, ...shorts(C.navy), socks: C.yellow, shoes: C.blue, deco: { type: 'braces', color: C.navy },
    },
    held: 'pinwheel',
    hands: LIFT,
  },
  {
    id: 'kid-kitten', name: 'Kid with a kitten', skin: S4,
    hair: { style: 'long', color: HAIR.sandy },
    outfit: {
      ...shirt(C.rose), bottom: C.slate, shoes: C.white,
      deco: { type: 'motif', shape: 'paw', color: C.white, size: 16 },
    },
    held: { r: { type: 'pet', kind: 'cat', aside: 24 } },
    hands: { r: 'hug' },
  },
  {
    id: 'kid-puppy', name: 'Kid with a puppy', skin: S5,
    hair: { style: 'curly', color: HAIR.black }, hat: { type: 'cap', color: C.yellow, lift: 8 },
    outfit: { ...shirt(C.green), sleeveChecks: C.black, bottom: C.denim, ...boots(C.red), deco: 'checks' },
    held: { r: { type: 'pet', kind: 'dog', color: C.cream } },
    hands: HUG,
  },
  {
    id: 'kid-lollipop', name: 'Kid with a lollipop', skin: S2,
    hair: { style: 'longtails', color: HAIR.pink, tie: C.yellow }, hat: 'unicorn-horn',
    outfit: { top: C.violet, ...shorts(C.denim), socks: C.white, shoes: C.pink, deco: 'heart' },
    held: { r: { type: 'lollipop', color: C.red } },
    hands: LIFT,
  },
  {
    id: 'kid-fair', name: 'Kid at the fair', skin: S1,
    hair: { style: 'plaits', color: HAIR.blond, tie: C.red },
    outfit: { top: C.pink, ...shorts(C.teal), shoes: C.white, deco: 'vstripes' },
    held: { r: 'candy-floss', l: { type: 'party-balloon', color: C.yellow } },
  },
  {
    id: 'kid-watermelon', name: 'Kid with a watermelon', skin: S3,
    hair: { style: 'topknot', color: HAIR.brown, tie: C.red },
    outfit: {
      top: C.ice, sleeves: 'none', ...shorts(C.green), shoes: C.yellow, deco: { type: 'stripes', color: C.sky },
    },
    held: { r: { type: 'watermelon', scale: 1.3 } },
    hands: HUG,
  },
  {
    id: 'kid-doughnut', name: 'Kid with a doughnut', skin: S4,
    hair: { style: 'curls', color: HAIR.sandy },
    outfit: { ...shirt(C.blue), bottom: C.tan, shoes: C.white, deco: { type: 'stars', color: C.white } },
    held: { r: { type: 'donut', scale: 1.35 } },
    hands: LIFT,
  },
  {
    id: 'kid-popcorn', name: 'Kid with popcorn', skin: S6,
    hair: { style: 'sidepony', color: HAIR.black, tie: C.yellow },
    outfit: {
      ...shirt(C.purple), skirt: { color: C.yellow, len: 0.32, flare: 16 }, bottom: C.black, shoes: C.red,
      deco: 'star',
    },
    held: { r: { type: 'popcorn', scale: 1.25 } },
    hands: HUG,
  },
  {
    id: 'kid-apple', name: 'Kid with an apple', skin: S2,
    hair: { style: 'side', color: HAIR.auburn }, marks: [{ type: 'freckles' }],
    outfit: { top: C.yellow, sleeveChecks: C.orange, bottom: C.olive, shoes: C.brown, deco: [{ type: 'checks', color: C.orange }, 'bib'] },
    held: { r: { type: 'apple', scale: 1.4 } },
    hands: LIFT,
  },
  {
    id: 'kid-tablet', name: 'Kid with a tablet', skin: S5,
    hair: { style: 'longbangs', color: HAIR.black },
    outfit: { ...shirt(C.lime), bottom: C.navy, waist: false, shoes: C.purple, deco: 'hoodie' },
    extras: [{ type: 'glasses', color: C.purple }],
    held: { r: { type: 'tablet', color: C.white } },
    hands: HUG,
  },
]
