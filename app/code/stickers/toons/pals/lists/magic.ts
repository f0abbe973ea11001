// The Dinosaurs and magic page: animals of long ago, dragons, unicorns and their kind, and soft toys come to
// life. The title screen's baby dragon lives here.
import { addPals, type Change, CLOTHES, kin, type PalBase } from '../kit'
import {
  baby, BEAK, beakAndEye, bigBill, bird, bowtie, CREAM, GOLD, longBeak, openArms, pawsOnHips, PINK, RED,
  scarf, shaggy, spreadWinged, stance, WHITE,
} from './coats'
import { foal, HORSE, horseNose, mane } from './farm'
import '../../starters'
import './jungle'
import './pets'

const TREX: PalBase = {
  fur: '#3fa88a', belly: '#ffe9a8', toes: false, build: 'big', headShape: 'pear',
  shape: { headRx: 76, headRy: 62, armLen: 36, hand: 9, limb: 16, neck: 4 }, face: { eyeY: -16 },
  muzzle: { type: 'croc', color: '#5fc0a2' }, marks: [{ type: 'scutes' }], tail: { type: 'dino' },
}

const TRICERATOPS: PalBase = {
  fur: '#f0a04b', belly: '#fff0c9', toes: false, build: 'big', face: { eyeGap: 32 },
  muzzle: { type: 'croc', color: '#f5b96e', teeth: false, wide: 0.5 }, tail: { type: 'dino' },
  extras: [{ type: 'pal-frill', edge: '#ffe08a', inner: '#e0782a' }, { type: 'pal-nosehorn', style: 'tri' }],
}

const LONG_NECK: PalBase = {
  fur: '#5fa8e0', belly: '#cfe9ff', toes: false, build: 'big',
  shape: { neck: -62, headRx: 66, headRy: 50, legH: 46, torsoW: 58, hipW: 68, belly: 4, armLen: 62 },
  face: { eyeY: -8 }, muzzle: { type: 'smile' }, tail: { type: 'dino' },
  marks: [{ type: 'spots', color: '#3f86c4' }],
  extras: [{ type: 'pal-neck', width: 46, flare: 16, belly: '#cfe9ff' }],
}

const skinWings = (color: string, size = 1) => ({ type: 'pal-wings', style: 'skin', color, size })

const featherWings = (color: string, color2: string, size = 1) =>
  ({ type: 'pal-wings', style: 'feather', color, color2, size })

export const dragon = (fur: string, belly: string, wings: string, horns = 'dragon'): PalBase => ({
  fur, belly, toes: false, build: 'big', headShape: 'pear', face: { eyeY: -12 },
  ears: { type: 'fins', color: wings }, muzzle: { type: 'croc', color: belly, wide: 0.6 },
  marks: [{ type: 'scutes' }], tail: { type: 'dragon', tip: wings },
  extras: [
    skinWings(wings),
    { type: 'pal-horns', style: horns, color: belly },
    { type: 'pal-spines', color: wings, count: 3, size: 20, from: -112, to: -68 },
  ],
})

/** Small wings are all that it keeps of a dragon's extras. */
export const hatchling = (wings: string): Change => ({
  build: 'tiny', face: { eyeY: -6 }, onlyExtras: [skinWings(wings, 0.62)],
})

/** Its hooves and its tail take the first colour of its mane. */
const unicorn = (fur: string, colors: readonly string[], horn = GOLD): PalBase => ({
  ...HORSE, fur, paw: colors[0], muzzle: horseNose(PINK), tail: { type: 'horse', color: colors[0] },
  extras: [{ type: 'pal-mane', colors, parted: true }, { type: 'pal-unicorn', color: horn }],
})

const RAINBOW = ['#ff4f9f', GOLD, '#3fb8ff', '#8f5bff']

const TEDDY: PalBase = kin('bear', 'teddy', 'Teddy bear', openArms, {
  fur: '#d9a05b', belly: '#f3dcc0', build: 'pal',
  ears: { type: 'round', inner: '#f3dcc0' }, marks: [{ type: 'stitches', color: '#ff8fc4' }],
})

addPals('Dinosaurs and magic', [
  // Long ago
  kin(TREX, 'trex', 'T-rex', bigBill('rex', '#3fa88a', '#5fc0a2')),
  kin(TREX, 'trex-baby', 'Baby T-rex', bigBill('rex', '#7fd0a0', '#5fc0a2'), {
    fur: '#7fd0a0', build: 'tiny',
    shape: { armLen: 42, hand: 9, headRx: 68, headRy: 56, torsoW: 36, hipW: 44, neck: 8 },
  }),
  kin(TREX, 'trex-party', 'Party T-rex', CLOTHES.party('#3fb8ff', '#9be22d'), bigBill('rex', '#e0703a', '#f09a5a'), {
    fur: '#e0703a',
  }),
  kin(TREX, 'dino-egg', 'Baby dino in an egg', {
    fur: '#9be22d', belly: '#f6ffd0', build: 'tiny', shape: { armLen: 40, hand: 9, torsoW: 36, hipW: 41, limb: 17 }, face: { eyeY: -8 },
    muzzle: { type: 'croc', color: '#b8f060', teeth: false }, tail: undefined,
    hat: 'pal-shellcap', extras: ['pal-eggshell'],
  }),
  kin(TREX, 'raptor', 'Raptor', bigBill('raptor', '#e08a3a', '#f0a85a'), {
    fur: '#e08a3a', belly: '#fff0c9', build: 'slim',
    shape: { headRx: 62, headRy: 52, armLen: 50, hand: 9, limb: 15, hipW: 40, torsoH: 84, legH: 70 },
    marks: [{ type: 'stripes', color: '#8a3a1a' }],
    extras: [{ type: 'pal-crest', colors: ['#3fb8ff', RED, '#3fb8ff'], count: 3, len: 40, fan: 1 }],
  }),
  kin(TRICERATOPS, 'triceratops', 'Triceratops'),
  kin(TRICERATOPS, 'triceratops-baby', 'Baby triceratops', {
    fur: '#6f9ae8', belly: '#dbe8ff', build: 'tiny',
    muzzle: { type: 'croc', color: '#9ab8f0', teeth: false, wide: 0.5 },
    onlyExtras: [{ type: 'pal-frill', edge: GOLD, inner: '#4f7ad0' }, { type: 'pal-nosehorn', style: 'tri' }],
  }),
  {
    id: 'stegosaurus', name: 'Stegosaurus',
    fur: '#6fbf5a', belly: '#e6f7b0', toes: false, build: 'big', shape: { headRx: 66, headRy: 54, legH: 44 },
    face: { eyeY: -10 }, muzzle: { type: 'croc', teeth: false, wide: 0.5 }, marks: [{ type: 'scutes' }],
    tail: { type: 'dino', spikes: '#ff8a3d' },
    extras: ['pal-plates', { type: 'pal-spines', shape: 'plate', count: 2, size: 48, from: -91, to: -50 }],
  },
  kin(LONG_NECK, 'long-neck', 'Long-neck dinosaur'),
  kin(LONG_NECK, 'long-neck-baby', 'Baby long-neck', {
    fur: '#8fd84a', belly: '#f0ffc9', blush: true, build: 'pal',
    shape: { neck: -36, headRx: 60, headRy: 48, legH: 36, torsoW: 46, hipW: 54, torsoH: 76, belly: 2, armLen: 50 },
    marks: [{ type: 'spots', color: '#5fb02a' }],
    onlyExtras: [{ type: 'pal-neck', width: 40, flare: 12, belly: '#f0ffc9' }],
  }),
  {
    id: 'pterodactyl', name: 'Pterodactyl',
    ...spreadWinged, fur: '#d98f4e', belly: '#ffe2b0', toes: false, build: 'slim', feet: 'claws',
    shape: { headRx: 48, headRy: 41, neck: -22, legH: 46, torsoH: 84, torsoW: 30, hipW: 30, belly: 2 },
    ...longBeak('wedge', GOLD), extras: [
      { type: 'pal-wings', style: 'sail', color: '#f0c08a' }, { type: 'pal-neck', width: 24 },
      { type: 'pal-tube', color: '#e0703a', pointed: true }, ...beakAndEye('wedge', GOLD),
    ],
  },
  {
    id: 'ankylosaurus', name: 'Ankylosaurus',
    fur: '#c9a35b', belly: '#fff0c9', toes: false, build: 'big',
    shape: { headRx: 68, headRy: 54, legH: 44, torsoH: 88, torsoW: 50, hipW: 56, armLen: 62 },
    face: { eyeY: 0, eyeGap: 32, mouthY: 28 },
    muzzle: { type: 'croc', color: '#f0c67a', teeth: false, wide: 0.5 }, marks: [{ type: 'scutes' }],
    tail: { type: 'dino', club: '#8a6a3a' },
    extras: [{ type: 'pal-spikes', style: 'armour', color: '#8a6a3a', size: 20 }],
  },
  {
    id: 'crested-dino', name: 'Crested dinosaur',
    fur: '#e86a8a', belly: '#ffe0e8', toes: false, shape: { headRx: 64, headRy: 56 },
    face: { eyeY: -10 }, muzzle: { type: 'none' }, snouted: true, tail: { type: 'dino' },
    marks: [{ type: 'stripes', color: '#b83a6a' }],
    extras: [{ type: 'pal-tube', color: '#b83a6a' }, { type: 'pal-bill', style: 'spade', color: '#e86a8a', tip: '#ffb3c7' }],
  },
  kin('elephant', 'mammoth', 'Woolly mammoth', {
    fur: '#8a5a3c', belly: null, ears: { type: 'elephant', size: 0.66, inner: '#a8744e' }, tail: undefined,
    onlyExtras: [
      'pal-trunk', { type: 'pal-tusks', style: 'mammoth' }, { type: 'pal-ruff', color: '#6b4226', size: 98 }, { type: 'pal-ruff', color: '#9a6a48', size: 66 },
    ],
  }, shaggy('#6b4226')),
  kin('tiger', 'sabre-tooth', 'Sabre-tooth cat', openArms, {
    fur: '#d9a05b', belly: CREAM, shape: { neck: 6 }, marks: [{ type: 'spots', color: '#b07a3a' }], tail: { type: 'bob' },
    extras: [{ type: 'pal-tusks', style: 'sabre' }],
  }),
  {
    id: 'dodo', name: 'Dodo',
    ...bird, fur: '#8fa0b8', belly: '#d5dbe6', paw: GOLD, build: 'big',
    shape: { legH: 40, armLen: 50, headRx: 62, headRy: 56, torsoW: 46, hipW: 66, belly: 10 },
    ...longBeak('dodo', '#f0e0a0'), marks: [{ type: 'face', color: '#d5dbe6', aside: true }],
    tail: { type: 'puff', plumed: true }, hair: { style: 'wool', color: '#d5dbe6', tuft: true },
  },

  // Dragons
  kin(dragon('#e0352b', GOLD, '#ff8a3d'), 'dragon', 'Dragon'),
  kin(dragon('#4fb84a', '#f0ffb0', '#2f8a3a', 'cow'), 'dragon-green', 'Green dragon'),
  kin(dragon('#3f8ae8', '#cfe9ff', '#8f5bff', 'goat'), 'dragon-blue', 'Blue dragon', stance('hug', 'hug')),
  kin(dragon('#9a5ae0', '#ffd6f0', '#ff4f9f', 'ram'), 'dragon-purple', 'Purple dragon', stance('hip', 'low'), {
    ears: undefined, shape: { over: 80 }, face: { eyeGap: 20, eyeY: -10 },
  }),
  kin(dragon('#f2b83a', '#fff3c9', '#e0352b', 'bull'), 'dragon-gold', 'Golden dragon', pawsOnHips),
  kin(dragon('#dfeeff', WHITE, '#7fd4ff'), 'dragon-ice', 'Ice dragon', stance('hip', 'down'), {
    extras: [{ type: 'pal-cheeks', color: '#7fd4ff', size: 24 }],
  }),
  kin(dragon('#5a5fc0', '#b8bcf5', GOLD, 'knob'), 'dragon-starry', 'Starry dragon', stance('swing', 'swing'), {
    marks: [{ type: 'scutes' }, { type: 'spots', color: '#ffe066' }],
  }),
  kin(dragon('#ff8a5a', '#fff0c9', GOLD), 'dragon-baby', 'Baby dragon', hatchling(GOLD), {
    extras: [{ type: 'pal-horns', style: 'nub', color: '#fff0c9' }],
  }),
  kin(dragon('#3fb8a8', '#d9fff0', '#ff8a3d'), 'dragon-egg', 'Hatching dragon', hatchling('#ff8a3d'), {
    shape: { torsoW: 36, hipW: 41, limb: 17 }, tail: undefined, hat: 'pal-shellcap', extras: ['pal-eggshell'],
  }),
  kin(dragon('#4fb84a', '#f0ffb0', GOLD), 'dragon-wizard', 'Wizard dragon', {
    hat: { type: 'wizard', color: '#5b3bd6' }, held: { l: 'wand' },
    onlyExtras: [skinWings(GOLD), { type: 'cape', color: '#5b3bd6' }],
  }),

  // Unicorns and other creatures of magic
  kin(unicorn(WHITE, RAINBOW), 'unicorn', 'Unicorn'),
  kin(unicorn('#ffc2e0', ['#8f5bff', '#3fb8ff', WHITE]), 'unicorn-pink', 'Pink unicorn', openArms),
  kin(unicorn('#5a5fc0', [WHITE, '#7fd4ff', GOLD], WHITE), 'unicorn-night', 'Night unicorn', stance('swing', 'swing'), {
    muzzle: horseNose('#8a8fe0'), marks: [{ type: 'spots', color: '#ffe066' }],
  }),
  kin(unicorn('#d9f7ff', ['#ff8fc4', GOLD]), 'unicorn-baby', 'Baby unicorn', baby, foal),
  kin(HORSE, 'pegasus', 'Pegasus', mane('#7fb8ff'), {
    fur: WHITE, paw: '#7fb8ff', muzzle: horseNose('#e3d6dc'), extras: [featherWings(WHITE, '#cfe9ff')],
  }),
  kin(unicorn('#a8f0e0', ['#ff4f9f', '#8f5bff']), 'unicorn-wings', 'Winged unicorn', {
    extras: [featherWings(WHITE, '#ffd6ec')],
  }),
  {
    id: 'griffin', name: 'Griffin', shape: { headRx: 62, headRy: 58 },
    fur: '#f5b942', belly: '#ffe7a8', paw: BEAK, build: 'big', marks: [{ type: 'head', color: WHITE }],
    ...longBeak('eagle', BEAK), tail: { type: 'cow', tip: '#b0602a' },
    ears: { type: 'pointy', reach: 30, spread: 0.7, lean: 14, half: 16, color: WHITE, inner: '#e6e8ee' },
    extras: [
      ...beakAndEye('eagle', BEAK), featherWings('#b0602a', '#8a4a1c'),
      { type: 'pal-ruff', color: WHITE, size: 34 },
    ],
  },
  {
    id: 'phoenix', name: 'Phoenix',
    ...bird, ...spreadWinged, ...openArms, fur: '#ff5a2a', belly: GOLD, paw: GOLD, shape: { legH: 46 },
    muzzle: { type: 'hook', color: GOLD, size: 1.1 },
    tail: { type: 'rooster', colors: [GOLD, '#ff8a3d', '#ff3b4e', GOLD], low: true },
    extras: [
      featherWings('#ff8a3d', GOLD),
      { type: 'pal-crest', colors: [GOLD, '#ff8a3d', '#ff3b4e', '#ff8a3d', GOLD], count: 5, len: 50 },
    ],
  },
  kin('pig', 'pig-wings', 'Flying pig', { blush: true, extras: [featherWings(WHITE, '#ffe3ee', 0.8)] }),
  kin('mouse', 'mouse-fairy', 'Fairy mouse', CLOTHES.tutu('#b88cff', 0.58), {
    fur: '#f1f2f6', belly: null, held: 'wand', tail: { type: 'thin', low: true },
    extras: [{ type: 'wings', color: '#bfeaff' }],
  }),
  kin('rabbit-white', 'easter-bunny', 'Easter bunny', CLOTHES.waistcoat('#8f5bff', GOLD), {
    fur: CREAM, held: { l: { type: 'pal-egg', color: '#7fd4ff' }, r: { type: 'pal-egg', color: '#ff8fc4' } },
  }),

  // Soft toys
  kin(TEDDY, 'teddy', 'Teddy bear', bowtie(RED)),
  kin(TEDDY, 'teddy-pink', 'Pink teddy', openArms, {
    fur: '#ff9ec7', belly: '#ffe3ee', marks: [{ type: 'stitches', color: '#8f5bff' }],
    ears: { type: 'round', inner: '#ffe3ee' }, muzzle: { type: 'snout', color: '#ffe3ee', nose: '#b83a6a' },
    hat: { type: 'pal-bow', color: '#8f5bff' },
  }),
  kin(TEDDY, 'teddy-old', 'Old teddy', scarf('#3fb8a8'), {
    fur: '#a8845a', belly: '#d9c4a0', ears: { type: 'round', inner: '#d9c4a0' },
    marks: [{ type: 'patch', color: '#c9722e', sewn: true }, { type: 'stitches', color: '#5fa8e0' }],
  }),
  kin('rabbit-lop', 'toy-rabbit', 'Toy rabbit', bowtie('#ff8fc4'), {
    fur: '#a8d8ff', belly: WHITE, blush: true, ears: { type: 'lop', inner: WHITE },
    marks: [{ type: 'stitches', color: GOLD }],
  }),
  kin('monkey', 'sock-monkey', 'Sock monkey', {
    fur: '#9a8f86', belly: WHITE, paw: WHITE, marks: [{ type: 'stitches', color: RED }],
    ears: { type: 'monkey', inner: WHITE }, muzzle: { type: 'monkey', color: WHITE, wide: 0.6 },
    hat: { type: 'pal-beanie', color: RED },
  }),
])
