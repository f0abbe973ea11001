// Everybody on the page "Around Europe", in its order. Saved movies name them by their ids.
// No outfit spells out a country's flag in its colours: keep to that when adding or recolouring one.
import type { ToonSpec } from '../../rig'
import { boots, C, coat, HAIR, HANDS_ON_HIPS, LIFT, PLAY, SKIN } from '../kit'
import { CLOG_YELLOW } from './shoes'

const [S1, S2, S3, S4, S5, S6] = SKIN

/** The upper two show over an instrument and the arms that play it. */
const HIGH_BUTTONS = [0.2, 0.35, 0.5, 0.65]
const CASTANETS = { type: 'folk-castanets', scale: 1.2 }

const BEST_KNOWN: ToonSpec[] = [
  {
    id: 'folk-scottish-piper', name: 'Scottish piper', build: 'adult', skin: S1,
    hair: { style: 'short', color: HAIR.red, low: 0.08, locks: true }, hat: { type: 'folk-tam', color: C.navy, band: 'check', pom: C.red, lift: 7 },
    outfit: {
      top: C.black, sleeves: 'long', skirt: { color: C.red, len: 0.42, flare: 10 }, socks: C.cream, shoes: C.black,
      deco: [{ type: 'double-buttons', color: C.silver }, { type: 'belt', color: C.bark, buckle: C.silver }],
    },
    extras: [
      { type: 'folk-skirt', tartan: [C.forest, C.yellow], pleats: true }, 'folk-sporran',
      { type: 'short-beard', color: HAIR.red }, { type: 'folk-bagpipes', color: C.red, check: C.forest },
    ],
    hands: PLAY,
  },
  {
    id: 'folk-dutch-girl', name: 'Dutch girl with tulips', skin: S1,
    hair: { style: 'plaits', color: HAIR.blond, tie: C.red, low: 0.17, below: true, longer: true }, hat: { type: 'folk-lace-cap', lift: 4 },
    outfit: {
      top: C.blue, skirt: { color: C.blue, len: 0.62, flare: 22 }, socks: C.white, shoes: CLOG_YELLOW, deco: ['collar'],
    },
    extras: [
      { type: 'folk-skirt', stripes: [C.navy, null] },
      { type: 'folk-apron', color: C.white, lace: C.ice, band: C.pink },
      { type: 'folk-shoes', kind: 'clogs' }, { type: 'necklace', color: C.red, pendant: false, drop: 17, down: 8 },
    ],
    held: { r: { type: 'folk-bunch', kind: 'tulips' } },
    hands: LIFT,
  },
  {
    id: 'folk-lederhosen-boy', name: 'Boy in lederhosen', skin: S3,
    hair: { style: 'side', color: HAIR.sandy, low: 0.13, locks: true }, hat: { type: 'folk-alpine-hat', lift: 7 }, marks: [{ type: 'freckles' }],
    outfit: {
      top: C.white, bottom: C.brown, shorts: true, socks: C.cream, shoes: C.bark,
      deco: [{ type: 'checks', color: C.red }, 'folk-lederhosen'],
    },
    held: { r: { type: 'folk-food', kind: 'pretzel' } },
    hands: { l: 'hip', r: 'lift' },
  },
  {
    id: 'folk-dirndl-girl', name: 'Girl in a dirndl', skin: S2,
    hair: { style: 'braids', color: HAIR.blond, tie: C.pink },
    outfit: {
      top: C.forest, sleeveColor: C.white, skirt: { color: C.forest, len: 0.62, flare: 24 },
      socks: C.white, shoes: C.black, deco: [{ type: 'folk-bodice', laces: C.pink }],
    },
    extras: [{ type: 'folk-apron', color: C.rose, bow: C.rose, lace: C.white }],
    held: { r: { type: 'bouquet', colors: [C.white, C.sky, C.white] } },
    hands: { r: 'out' },
  },
  {
    id: 'folk-gondolier', name: 'Gondolier', build: 'adult', skin: S5,
    hair: { style: 'short', color: HAIR.black, low: 0.08, locks: true }, hat: { type: 'folk-boater', band: C.red, tails: true, lift: 7 },
    outfit: {
      top: C.white, sleeves: 'long', bottom: C.black, shoes: C.black, deco: [{ type: 'stripes', color: C.navy }],
    },
    extras: [{ type: 'waist-sash', color: C.red }],
    held: { r: { type: 'paddle', color: C.tan } },
    hands: { l: 'hip', r: 'curtsey' },
  },
  {
    id: 'folk-castanet-dancer', name: 'Dancer with castanets', build: 'slim', skin: S5,
    hair: { style: 'bun', color: HAIR.black }, hat: { type: 'folk-hair-flower', color: C.red },
    outfit: {
      top: C.pink, skirt: { color: C.pink, len: 0.95, flare: 32, wavy: true }, shoes: C.black,
      deco: [{ type: 'spots', color: C.white }],
    },
    extras: [{ type: 'folk-skirt', dots: C.white }, 'earrings', 'lashes'],
    held: { r: CASTANETS, l: CASTANETS },
    hands: { l: 'hip', r: 'up' },
  },
  {
    id: 'folk-kokoshnik-girl', name: 'Russian girl in a kokoshnik', skin: S1,
    hair: { style: 'braids', color: HAIR.blond, tie: C.red, before: true }, hat: 'folk-kokoshnik',
    outfit: {
      top: C.red, sleeves: 'long', sleeveColor: C.white, skirt: { color: C.red, len: 0.95, flare: 22 }, shoes: C.red,
      deco: [{ type: 'trim', color: C.gold }],
    },
    extras: [
      {
        type: 'folk-skirt', count: 9, stripes: [null, null, null, null, C.gold, null, null, null, null],
        bands: [C.gold],
      },
    ],
    held: 'folk-nesting-doll',
    hands: { r: 'curtsey' },
  },
  {
    id: 'folk-royal-guard', name: 'Royal guard', build: 'adult', skin: S2,
    hair: { style: 'short', color: HAIR.brown, low: 0.08, locks: true }, hat: { type: 'bearskin', lift: 7 },
    outfit: {
      top: C.red, sleeves: 'long', bottom: C.navy, shoes: C.black, gloves: C.white,
      deco: [
        { type: 'collar', color: C.navy }, { type: 'buttons', color: C.gold },
        { type: 'belt', color: C.white, buckle: C.gold },
      ],
    },
  },
  {
    id: 'folk-greek-guard', name: 'Greek guard', build: 'adult', skin: S5,
    hair: { style: 'short', color: HAIR.black, low: 0.08, locks: true }, hat: { type: 'folk-tassel-cap', lift: 7 },
    outfit: {
      top: C.white, sleeves: 'long', skirt: { color: C.white, len: 0.36, flare: 26, wavy: true },
      bottom: C.white, shoes: C.red, deco: [{ type: 'waistcoat', color: C.navy, buttons: C.gold }],
    },
    extras: [{ type: 'folk-skirt', pleats: true }, { type: 'folk-shoes', kind: 'pompoms' }, 'moustache'],
  },
  {
    id: 'folk-alphorn-player', name: 'Alphorn player', build: 'adult', skin: S3,
    hair: { style: 'short', color: HAIR.brown, low: 0.08, locks: true },
    hat: { type: 'folk-alpine-hat', color: C.black, band: C.red, flower: C.white, lift: 7 },
    outfit: {
      top: C.white, sleeves: 'long', bottom: '#f2c14e', shorts: true, socks: C.white, shoes: C.black,
      deco: [{ type: 'waistcoat', color: C.red, buttons: C.gold, rows: HIGH_BUTTONS, side: 'left' }],
    },
    held: 'folk-alphorn',
    hands: { l: 'clasp', r: 'clasp' },
  },
  {
    id: 'folk-painter', name: 'Painter in a beret', build: 'adult', skin: S3,
    hair: { style: 'short', color: HAIR.dark, low: 0.08, locks: true }, hat: { type: 'beret', color: C.black, lift: 7 },
    outfit: {
      top: C.cream, sleeves: 'long', skirt: { color: C.cream, len: 0.4, flare: 14 }, bottom: C.navy, shoes: C.black,
      deco: [{ type: 'patches', colors: [C.red, C.blue, C.yellow] }],
    },
    extras: [{ type: 'moustache', curly: true }, { type: 'bow-tie', color: C.red }],
    held: { r: 'brush', l: 'palette' },
    hands: LIFT,
  },
  {
    id: 'folk-dutch-boy', name: 'Dutch boy with a cheese', skin: S2,
    hair: { style: 'bangs', color: HAIR.flaxen }, hat: { type: 'flat-cap', color: C.black, lift: 11 },
    outfit: {
      top: C.white, sleeveStripes: C.red, bottom: C.black, socks: C.black, shoes: C.black,
      deco: [{ type: 'vstripes', color: C.red }, { type: 'waistcoat', color: C.black, buttons: C.silver }],
    },
    extras: [{ type: 'folk-shoes', kind: 'clogs' }],
    held: { r: { type: 'folk-food', kind: 'cheese' } },
    hands: { l: 'hip', r: 'lift' },
  },
]

const WEST: ToonSpec[] = [
  // The British Isles
  {
    id: 'folk-welsh-lady', name: 'Welsh lady in a tall hat', build: 'adult', skin: S1,
    hair: { style: 'curls', color: HAIR.grey, pressed: true, before: 'frill' }, hat: { type: 'folk-welsh-hat', lift: 10 },
    outfit: { top: C.maroon, sleeves: 'long', skirt: { color: C.grey, len: 0.86, flare: 20 }, shoes: C.black },
    extras: [
      { type: 'folk-skirt', tartan: [C.black, C.white] }, { type: 'folk-apron', color: C.white },
      { type: 'cloak', color: C.red },
    ],
    held: { r: { type: 'folk-bunch', kind: 'daffodils' } },
  },
  {
    id: 'folk-irish-dancer', name: 'Irish dancer', skin: S1,
    hair: { style: 'longcurly', color: HAIR.red }, hat: { type: 'tiara', color: C.silver, gem: C.green },
    marks: [{ type: 'freckles' }],
    outfit: {
      top: C.green, sleeves: 'long', skirt: { color: C.green, len: 0.5, flare: 34 }, socks: C.white, shoes: C.black,
      deco: [{ type: 'folk-embroidery', base: C.gold, colors: [C.green, C.white], collar: false }],
    },
    extras: [
      { type: 'cape', color: C.gold }, { type: 'folk-skirt', bands: [C.gold] },
      { type: 'folk-shoes', kind: 'laces' },
    ],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'folk-morris-dancer', name: 'Morris dancer', build: 'adult', skin: S2,
    hair: { style: 'curly', color: HAIR.sandy, low: 0.12 }, hat: { type: 'straw-hat', band: C.green, flower: C.red, lift: 12 },
    outfit: { top: C.white, sleeves: 'long', bottom: C.white, shoes: C.black, deco: ['folk-cross-sashes'] },
    extras: ['short-beard', { type: 'folk-shoes', kind: 'bells' }],
    held: { r: 'folk-hanky', l: 'folk-hanky' },
    hands: { l: 'up', r: 'up' },
  },

  // France
  {
    id: 'folk-breton-girl', name: 'Girl from Brittany', skin: S2,
    hair: { style: 'bangs', color: HAIR.auburn }, hat: { type: 'folk-lace-cap', kind: 'tall' },
    outfit: {
      top: C.black, sleeves: 'long', skirt: { color: C.black, len: 0.7, flare: 20 }, socks: C.white, shoes: C.black,
      deco: [{ type: 'folk-embroidery', colors: [C.orange, C.gold] }],
    },
    extras: [{ type: 'folk-apron', color: C.white, lace: C.ice }],
    held: 'pan',
    hands: LIFT,
  },
  {
    id: 'folk-accordion-player', name: 'Accordion player', build: 'adult', skin: S4,
    hair: { style: 'short', color: HAIR.brown, low: 0.08, locks: true }, hat: { type: 'flat-cap', color: C.slate, lift: 7 },
    outfit: {
      top: C.white, sleeves: 'long', sleeveStripes: C.navy, bottom: C.black, shoes: C.black,
      deco: [{ type: 'stripes', color: C.navy }],
    },
    extras: [{ type: 'neckerchief', color: C.red, woggle: false }, 'moustache', 'folk-accordion'],
    hands: HANDS_ON_HIPS,
  },

  // Spain and Portugal
  {
    id: 'folk-spanish-guitarist', name: 'Spanish guitarist', build: 'adult', skin: S6,
    hair: { style: 'short', color: HAIR.black, low: 0.08, locks: true }, hat: { type: 'folk-boater', color: C.black, band: C.slate, lift: 7 },
    outfit: {
      top: C.white, sleeves: 'long', bottom: C.black, shoes: C.black,
      deco: [{ type: 'waistcoat', color: C.black, buttons: C.silver, rows: HIGH_BUTTONS }],
    },
    extras: [{ type: 'waist-sash', color: C.red }, { type: 'guitar', color: '#d9a05b' }],
    hands: { l: 'lift', r: 'play' },
  },
  {
    id: 'folk-portuguese-dancer', name: 'Portuguese folk dancer', skin: S4,
    hair: { style: 'bun', color: HAIR.dark }, hat: { type: 'folk-hair-flower', color: C.gold, middle: C.red },
    outfit: {
      top: C.red, sleeveColor: C.white, skirt: { color: C.red, len: 0.62, flare: 26 }, socks: C.white, shoes: C.black,
      deco: [{ type: 'folk-bodice', laces: C.gold }],
    },
    extras: [
      { type: 'folk-skirt', stripes: [C.orange, null], bands: [C.black] },
      { type: 'folk-apron', color: C.black, flowers: [C.red, C.gold, C.pink], lace: C.gold },
      { type: 'necklace', color: C.gold, drop: 10, down: 3 }, 'earrings',
    ],
    held: { r: 'folk-hanky' },
    hands: { l: 'hip', r: 'up' },
  },
]

const ITALY: ToonSpec[] = [
  {
    id: 'folk-carnival-lady', name: 'Lady at the carnival', build: 'adult', skin: S2,
    hair: { style: 'curls', color: HAIR.auburn, low: 0.13 },
    outfit: {
      top: C.purple, sleeves: 'long', skirt: { color: C.purple, len: 1, flare: 34, wavy: true }, shoes: C.gold,
      deco: [{ type: 'trim', color: C.gold }],
    },
    extras: [
      { type: 'folk-skirt', bands: [C.gold], flowers: C.gold }, { type: 'necklace', color: C.white, pendant: C.pink, down: 6 },
      { type: 'folk-carnival-mask', color: C.teal, plume: C.pink, gem: C.pink },
    ],
    held: { r: { type: 'fan', color: C.gold } },
    hands: LIFT,
  },
  {
    id: 'folk-carnival-gentleman', name: 'Gentleman at the carnival', build: 'adult', skin: S4,
    hair: { style: 'famous-wig', color: HAIR.white }, hat: 'folk-tricorn',
    outfit: {
      ...coat(C.maroon), bottom: C.white, shoes: C.black,
      deco: [{ type: 'coat', shirt: C.white, buttons: C.gold }, 'ruffles'],
    },
    extras: [{ type: 'folk-carnival-mask', color: C.white }, { type: 'cloak', color: C.black, open: true }],
    held: 'walking-stick',
    hands: { r: 'fwd' },
  },
  {
    id: 'folk-pizza-maker', name: 'Pizza maker', build: 'adult', skin: S5,
    hair: { style: 'curly', color: HAIR.black }, hat: { type: 'chef-hat', lift: 8 },
    outfit: { top: C.white, bottom: C.black, shoes: C.black },
    extras: [
      { type: 'moustache', curly: true }, { type: 'neckerchief', color: C.red, woggle: false },
      { type: 'apron', kind: 'waist' },
    ],
    held: { r: { type: 'folk-food', kind: 'pizza', scale: 1.2 } },
    hands: { r: 'lift' },
  },
]

/** With the Black Forest. */
const ALPS: ToonSpec[] = [
  {
    id: 'folk-heidi', name: 'Heidi the goat girl', skin: S4,
    hair: { style: 'curls', color: HAIR.dark }, marks: [{ type: 'rosy' }],
    outfit: {
      top: C.blue, sleeveColor: C.white, skirt: { color: C.blue, len: 0.6, flare: 22 },
      deco: [{ type: 'folk-bodice', laces: C.white }],
    },
    extras: [{ type: 'folk-apron', color: C.cream, len: 0.42 }, 'folk-little-goat'],
    held: { r: { type: 'flower', color: C.white } },
    hands: { r: 'fwd' },
  },
  {
    id: 'folk-alpine-grandfather', name: 'Grandfather from the Alps', build: 'adult', skin: S2,
    hair: { style: 'sides', color: HAIR.white },
    hat: { type: 'folk-alpine-hat', color: C.brown, band: C.forest, feather: false },
    outfit: {
      top: C.white, sleeves: 'long', bottom: C.brown, shoes: C.bark,
      deco: [{ type: 'waistcoat', color: C.forest, buttons: C.silver }],
    },
    extras: ['beard', 'brows'],
    held: { r: 'walking-stick', l: { type: 'folk-food', kind: 'cheese' } },
    hands: { r: 'fwd' },
  },
  {
    id: 'folk-black-forest-girl', name: 'Black Forest girl', build: 'slim', skin: S1,
    hair: { style: 'braids', color: HAIR.brown, tie: C.black, low: 0.26 }, hat: { type: 'folk-pompom-hat', lift: 4 },
    outfit: {
      top: C.black, sleeveColor: C.white, skirt: { color: C.black, len: 0.72, flare: 22 },
      socks: C.white, shoes: C.black, deco: [{ type: 'folk-bodice', laces: C.red }],
    },
    extras: [{ type: 'folk-apron', color: C.ice, lace: C.white }],
    held: { r: { type: 'basket', full: 'apples' } },
  },
  {
    id: 'folk-chimney-sweep', name: 'Lucky chimney sweep', build: 'slim', skin: S2,
    hair: { style: 'messy', color: HAIR.sandy, pressed: true, low: 0.14 }, hat: { type: 'tophat', band: C.slate, lift: 4 },
    marks: [{ type: 'rosy' }],
    outfit: {
      top: C.black, sleeves: 'long', bottom: C.black, shoes: C.black,
      deco: [{ type: 'double-buttons', color: C.gold }, { type: 'badge', shape: 'leaf', color: C.green, at: 0.24, size: 8 }],
    },
    extras: [{ type: 'folk-shoes', kind: 'laces', color: C.white }],
    held: 'folk-sweep-brush',
    hands: { l: 'hip', r: 'fwd' },
  },
]

const NORTH: ToonSpec[] = [
  {
    id: 'folk-norwegian-girl', name: 'Norwegian girl with a fiddle', skin: S1,
    hair: { style: 'plaits', color: HAIR.flaxen, tie: C.red, short: true, before: 'right' },
    outfit: {
      top: C.red, sleeveColor: C.white, skirt: { color: C.black, len: 0.62, flare: 22 }, socks: C.white, shoes: C.black,
      deco: [
        { type: 'folk-bodice', laces: C.gold },
        { type: 'folk-embroidery', base: C.black, colors: [C.gold, C.green], collar: false, len: 0.6, apart: 20 },
      ],
    },
    extras: [
      { type: 'folk-skirt', bands: [C.red] }, { type: 'folk-apron', color: C.white, bands: [C.red], lace: C.white },
      { type: 'necklace', color: C.silver, pendant: C.silver, drop: 10, down: 3 },
    ],
    held: { r: { type: 'violin', scale: 1.3 } },
    hands: { l: 'play', r: 'lift' },
  },
  {
    id: 'folk-midsummer-girl', name: 'Swedish midsummer girl', skin: S2,
    hair: { style: 'long', color: HAIR.blond },
    hat: { type: 'folk-wreath', colors: [C.white, C.pink, C.lilac, C.red, C.white] },
    outfit: {
      top: C.white, sleeves: 'long', skirt: { color: C.white, len: 0.62, flare: 26, wavy: true }, shoes: C.pink,
      deco: [{ type: 'flowers', color: C.pink }],
    },
    extras: [{ type: 'folk-skirt', flowers: [C.pink, C.red, C.lilac] }],
    held: { r: { type: 'bouquet', colors: [C.white, C.pink, C.lilac] } },
    hands: { r: 'out' },
  },
  {
    id: 'folk-candle-crown-girl', name: 'Girl with a crown of candles', skin: S1,
    hair: { style: 'long', color: HAIR.flaxen }, hat: 'folk-candle-crown',
    outfit: { top: C.white, sleeves: 'long', skirt: { color: C.white, len: 1, flare: 16 }, shoes: C.white },
    extras: [{ type: 'waist-sash', color: C.red }],
    held: 'candle',
  },
  {
    id: 'folk-sami-herder', name: 'Sami reindeer herder', skin: S3,
    hair: { style: 'short', color: HAIR.dark, low: 0.13, locks: true }, hat: { type: 'folk-four-winds-hat', lift: 7 },
    outfit: {
      top: C.blue, sleeves: 'long', skirt: { color: C.blue, len: 0.52, flare: 16 }, bottom: C.slate, shoes: C.tan,
      deco: [
        { type: 'folk-embroidery', yoke: true, colors: [C.red, C.yellow] },
        { type: 'belt', color: C.bark, buckle: C.silver },
      ],
    },
    extras: [
      { type: 'folk-skirt', bands: [C.red, C.yellow, C.red] },
      { type: 'folk-shoes', kind: 'clogs', color: C.tan },
    ],
    held: 'rope',
    hands: LIFT,
  },
]

const EAST: ToonSpec[] = [
  {
    id: 'folk-krakow-dancer', name: 'Dancer from Krakow', build: 'slim', skin: S2,
    hair: { style: 'short', color: HAIR.sandy, low: 0.13, locks: true }, hat: { type: 'folk-peacock-cap', lift: 7 },
    outfit: {
      top: C.white, sleeves: 'long', skirt: { color: C.navy, len: 0.34, flare: 10 }, bottom: C.red, ...boots(C.black),
      deco: [{ type: 'waistcoat', color: C.navy, buttons: C.gold }, { type: 'belt', color: C.white, buckle: C.gold }],
    },
    hands: { l: 'hip', r: 'up' },
  },
  {
    id: 'folk-polish-girl', name: 'Polish girl in stripes', skin: S1,
    hair: { style: 'braids', color: HAIR.blond, tie: C.red },
    outfit: {
      top: C.black, sleeveColor: C.white, skirt: { color: C.orange, len: 0.86, flare: 30 }, ...boots(C.red),
      deco: [{ type: 'flowers', color: C.pink }],
    },
    extras: [
      { type: 'folk-skirt', count: 12, stripes: [C.green, C.purple, null, C.red], bands: [C.black] },
      { type: 'necklace', color: C.red, pendant: false, drop: 14, down: 3 },
    ],
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'folk-ukrainian-girl', name: 'Ukrainian girl with ribbons', skin: S2,
    hair: { style: 'braids', color: HAIR.brown, tie: C.red },
    hat: {
      type: 'folk-wreath', colors: [C.red, C.pink, C.orange, C.white, C.red], ribbons: [C.red, C.pink, C.orange, C.red],
    },
    outfit: {
      top: C.white, sleeves: 'long', skirt: { color: C.red, len: 0.62, flare: 24 }, ...boots(C.red),
      deco: [{ type: 'folk-embroidery', colors: [C.red, C.black] }],
    },
    extras: [
      { type: 'folk-skirt', bands: [C.black] },
      { type: 'folk-apron', color: C.white, bands: [C.red, C.black], len: 0.42 },
      { type: 'necklace', color: C.red, pendant: false, drop: 14, down: 4 },
    ],
    hands: { l: 'out', r: 'hip' },
  },
  {
    id: 'folk-balalaika-boy', name: 'Boy with a balalaika', skin: S2,
    hair: { style: 'bangs', color: HAIR.sandy }, hat: { type: 'folk-fur-hat', up: true, color: C.slate, lift: 10 },
    outfit: {
      top: C.red, sleeves: 'long', skirt: { color: C.red, len: 0.3, flare: 8 }, bottom: C.navy, ...boots(C.black),
      deco: [{ type: 'folk-embroidery', colors: [C.gold, C.white], front: false }],
    },
    extras: ['folk-balalaika'],
    hands: { l: 'lift', r: 'play' },
  },
  {
    id: 'folk-rose-picker', name: 'Bulgarian rose picker', skin: S4,
    hair: { style: 'plaits', color: HAIR.dark, tie: C.pink },
    hat: { type: 'folk-hair-flower', color: C.pink, middle: C.rose },
    outfit: {
      top: C.white, sleeves: 'long', skirt: { color: C.black, len: 0.62, flare: 20 }, socks: C.white, shoes: C.black,
      deco: [{ type: 'folk-embroidery', colors: [C.red, C.gold] }],
    },
    extras: [{ type: 'folk-apron', color: C.red, stripes: [C.maroon, null], lace: C.gold }],
    held: { r: { type: 'basket', full: 'flowers' } },
  },
  {
    id: 'folk-greek-dancer', name: 'Greek island dancer', skin: S5,
    hair: { style: 'long', color: HAIR.black, low: 0.08 },
    hat: { type: 'folk-tassel-cap', color: C.red, tassel: C.gold, lift: 6 },
    outfit: {
      top: C.white, sleeves: 'long', skirt: { color: C.white, len: 0.95, flare: 24 }, shoes: C.red,
      deco: [{ type: 'waistcoat', color: C.maroon, buttons: C.gold }],
    },
    extras: [{ type: 'folk-skirt', bands: [C.gold, C.maroon] }, { type: 'necklace', color: C.gold, down: 3 }],
    held: { r: 'folk-hanky' },
    hands: { l: 'hip', r: 'out' },
  },
]

export const LANDS = [...BEST_KNOWN, ...WEST, ...ITALY, ...ALPS, ...NORTH, ...EAST]
