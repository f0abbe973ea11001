// The third chapter of the Tale of Troy: Helen runs away with Paris, and the Greeks gather and set sail.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G, inLove, seesInCloud, thinksOf } from './staging'

export const A_THOUSAND_SHIPS: StoryScene[] = [
  chapterCard(3, 'A Thousand Ships', { ship: { at: [640, 650], size: 1.1 } }),
  {
    bg: 'troy-sparta-hall',
    tune: 'court-lyre',
    // She is near at first. When the picture draws back, there is a husband.
    set: { helen: { at: [640, 665], size: 1.7 } },
    lines: [
      {
        say: 'Helen was the most beautiful woman of all. Her husband was King Menelaus.',
        do: [
          { who: 'helen', look: 'wave', from: 0.1, to: 0.45 },
          { who: 'helen', move: [340, G], size: 1, dance: 'none', from: 0.5, to: 0.7 },
          { who: 'menelaus', enter: 'left', at: [205, G], from: 0.5, to: 0.8 },
          { who: 'helen', look: '+aside', flip: true, from: 0.7 },
          { who: 'menelaus', look: 'happy+aside', from: 0.72 },
          inLove(272, 0.74),
        ],
      },
      {
        say: 'One day Prince Paris came to visit, and the king made him welcome.',
        hold: 0.7,
        do: [
          { sfx: 'heraldCall', gain: 0.3 },
          { who: 'clangA', hide: true },
          { who: 'helen', flip: false },
          { who: 'parisPrince', enter: 'right', at: [520, G], flip: true, to: 0.55 },
          { who: 'parisPrince', look: '+aside' },
          // With his sword at his side.
          { who: 'menelaus', look: 'happy+aside' },
          { who: 'menelaus', dance: 'bow', from: 0.5, to: 1 },
          { who: 'parisPrince', look: 'happy+aside', from: 0.7 },
          // No longer the shepherd that he was.
          ...thinksOf('paris', 560, 0.58),
          { who: 'sheep', show: [660, 326], size: 0.4, dance: 'still', from: 0.58 },
        ],
      },
      {
        say: 'Soon he had to go on a trip. And Paris and Helen ran away to Troy.',
        hold: 0.8,
        do: [
          { who: 'paris', hide: true },
          { who: 'sheep', hide: true },
          { who: 'dust', hide: true },
          { who: 'menelaus', look: 'wave', to: 0.22 },
          { who: 'menelaus', exit: 'left', from: 0.18, to: 0.36 },
          { who: 'helen', look: 'wave+aside', flip: true, to: 0.3 },
          { who: 'helen', flip: false, from: 0.34 },
          // She had promised it, and touches Helen with her rose.
          { who: 'aphrodite', enter: 'top', at: [212, G - 5], from: 0.3, to: 0.46 },
          { who: 'aphrodite', look: 'happy+point+aside', from: 0.42 },
          { who: 'parisPrince', move: [460, G], from: 0.3, to: 0.45 },
          { who: 'helen', look: 'happy+aside', from: 0.44 },
          { who: 'parisPrince', flip: false, from: 0.58 },
          { who: 'parisPrince', exit: 'right', dance: 'run', steady: true, from: 0.58, to: 1.02 },
          { who: 'helen', exit: 'right', dance: 'run', steady: true, from: 0.58, to: 1.08 },
          inLove(392, 0.42),
          { who: 'clangA', ride: 'helen', by: [52, -232], dance: 'pulse', from: 0.42, to: 1.08 },
        ],
      },
    ],
  },
  {
    bg: 'troy-sparta-hall',
    lead: 0.2,
    lines: [
      {
        say: 'The king came home. No Helen! He stamped, and he ran to his big brother.',
        do: [
          { who: 'menelaus', enter: 'left', at: [380, G], to: 0.18 },
          { who: 'menelaus', look: 'surprised+aside', from: 0.18, to: 0.42 },
          ...thinksOf('helen', 380, 0.2),
          { who: 'helen', hide: true, from: 0.78 },
          { who: 'dust', hide: true, from: 0.78 },
          { who: 'menelaus', look: 'angry', from: 0.4 },
          { who: 'menelaus', talk: true, from: 0.42, to: 0.76 },
          { who: 'menelaus', dance: 'stomp', from: 0.42, to: 0.72 },
          { sfx: 'giantStomps', at: 0.42, gain: 0.4 },
          { who: 'menelaus', flip: true, from: 0.76 },
          { who: 'menelaus', exit: 'left', dance: 'run', steady: true, from: 0.76, to: 1.1 },
        ],
      },
    ],
  },
  {
    bg: 'troy-greek-harbour',
    tune: 'troy-theme',
    set: {
      agamemnon: { at: [640, G], size: 1.08, flip: true },
      menelaus: { at: [830, G + 5], look: 'angry+aside', flip: true },
    },
    lines: [
      {
        by: 'agamemnon',
        say: 'Kings of Greece, come with me! We will sail to Troy and bring Helen home!',
        do: [
          { sfx: 'troyHorn', gain: 0.3 },
          // To the ships. His brother thinks of the far city, and of who is there.
          { who: 'agamemnon', look: 'angry+point+aside' },
          seesInCloud(830, 0.08, 'city'),
          { who: 'parisPrince', show: [870, 330], size: 0.62, dance: 'still', from: 0.08 },
          { who: 'helen', show: [795, 330], size: 0.62, dance: 'still', from: 0.08 },
        ],
      },
      {
        say: 'Along came Odysseus, who was full of clever tricks.',
        hold: 0.15,
        do: [
          { who: 'helen', hide: true },
          { who: 'parisPrince', hide: true },
          { who: 'dust', hide: true },
          { who: 'agamemnon', look: 'happy+wave+aside', to: 0.75 },
          { who: 'agamemnon', look: 'happy+aside' },
          { who: 'menelaus', move: [765, G + 5], to: 0.3 },
          { who: 'menelaus', look: '+aside' },
          { who: 'odysseus', enter: 'left', at: [440, G + 5], to: 0.45 },
          { who: 'odysseus', look: 'wave', from: 0.5, to: 0.8 },
          { who: 'odysseus', look: 'think+aside', from: 0.8 },
        ],
      },
      {
        say: 'Along came Ajax, as big as a tower.',
        hold: 0.15,
        do: [
          { who: 'ajax', enter: 'left', at: [215, G + 10], size: 1.75, dance: 'stomp', to: 0.4 },
          // The ground shakes under the others.
          { who: 'agamemnon', look: 'surprised+aside', from: 0.2 },
          { who: 'agamemnon', dance: 'hop', from: 0.15, to: 0.45 },
          { who: 'menelaus', look: 'surprised+aside', from: 0.25 },
          { who: 'menelaus', dance: 'hop', from: 0.15, to: 0.45 },
          { who: 'odysseus', dance: 'hop', from: 0.15, to: 0.45 },
          { sfx: 'giantStomps', gain: 0.4 },
        ],
      },
      {
        say: 'And here came Achilles, the greatest hero, with his friend Patroclus.',
        hold: 0.9,
        do: [
          { who: 'agamemnon', look: 'happy+aside', flip: false },
          { who: 'menelaus', look: 'happy+aside', flip: false },
          { who: 'odysseus', look: '+aside' },
          { who: 'achilles', enter: 'right', at: [940, G], size: 1.12, flip: true, to: 0.3 },
          { who: 'achilles', look: 'wave', from: 0.3 },
          { sfx: 'crowdCheer', at: 0.3, gain: 0.3 },
          { who: 'patroclus', enter: 'right', at: [1090, G + 5], flip: true, from: 0.35, to: 0.65 },
          { who: 'patroclus', look: 'happy+aside', from: 0.65 },
          // He remembers, and so we come to the river.
          seesInCloud(940, 0.7),
          { who: 'baby', show: [990, 328], size: 1.1, look: 'happy', dance: 'still', from: 0.7 },
          { who: 'thetis', show: [890, 328], size: 0.95, look: 'happy+aside', dance: 'still', from: 0.7 },
        ],
      },
    ],
  },
  {
    bg: 'troy-river-styx',
    weather: 'mist',
    every: 4,
    tune: 'court-forest',
    // She stands at the water's edge, and has him by one foot.
    set: {
      thetis: { at: [400, 525], size: 1.5, look: 'point+aside' },
      baby: { at: [552, 480], size: 1.2, turn: 0.5, look: 'happy', dance: 'none' },
    },
    lines: [
      {
        say: 'When he was a baby, his mother dipped him in a magic river, by the heel.',
        do: [
          { who: 'baby', move: [552, 500], dance: 'none', from: 0.25, to: 0.4 },
          { who: 'clangA', show: [556, 526], size: 1, look: 'splash', from: 0.36 },
          { who: 'dust', show: [960, 480], size: 0.92, look: 'heel-in-hand', dance: 'still', from: 0.5 },
          { sfx: 'brook', at: 0.42, gain: 0.4 },
          // Out he comes, and shines all over.
          { who: 'clangA', hide: true, from: 0.8 },
          { who: 'baby', move: [552, 470], dance: 'none', from: 0.8, to: 0.88 },
          { who: 'baby', look: 'cheer', from: 0.8 },
          { who: 'dust', show: [552, 545], size: 0.8, look: 'magic', dance: 'still', from: 0.82 },
          { sfx: 'sparkleBurst', at: 0.8, gain: 0.4 },
        ],
      },
      {
        say: 'Now nothing could hurt him. But that one little heel had stayed dry.',
        hold: 0.9,
        do: [
          { who: 'baby', show: [640, 560], look: 'happy' },
          { who: 'baby', turn: 0.5, to: 0.05 },
          { who: 'dust', show: [640, 635], size: 0.85, look: 'magic', dance: 'still' },
          // A stone falls from the roof of the cave, and bounces off him.
          { who: 'clangB', show: [640, 60], size: 0.5, look: 'pebble', dance: 'still' },
          { who: 'clangB', move: [640, 385], steady: true, to: 0.13 },
          { who: 'clangB', move: [860, 560], arc: 190, turn: 1, steady: true, from: 0.13, to: 0.36 },
          { who: 'clangA', show: [640, 400], size: 0.42, look: 'bonk', from: 0.13 },
          { who: 'clangA', hide: true, from: 0.34 },
          { who: 'baby', look: 'cheer', from: 0.16 },
          { who: 'thetis', look: 'happy+aside', from: 0.2 },
          { sfx: 'xyloUp', at: 0.05, gain: 0.35 },
          // The same picture comes again when the arrow does.
          { who: 'dust', show: [1020, 460], size: 0.92, look: 'heel', dance: 'still', from: 0.44 },
          { who: 'dust', dance: 'pulse', from: 0.85, to: 1.1 },
          // There the next stone hurts.
          { who: 'clangB', show: [1230, 120], from: 0.52 },
          { who: 'clangB', move: [1112, 372], steady: true, from: 0.52, to: 0.64 },
          { who: 'clangA', show: [1100, 400], size: 0.5, look: 'ouch', from: 0.64 },
          { who: 'clangB', move: [1225, 560], arc: 60, turn: 1, steady: true, from: 0.64, to: 0.84 },
          { who: 'clangA', hide: true, from: 0.9 },
          { who: 'baby', look: 'sad+tears', from: 0.64 },
          { who: 'thetis', look: 'surprised+aside', from: 0.64 },
        ],
      },
    ],
  },
  {
    bg: 'troy-open-sea',
    tune: 'troy-voyage',
    // The kings sail in front, and the sea is full of ships as far as anybody can see.
    set: {
      fleet: { at: [760, 425], size: 4, look: 'far' },
      shipA: { at: [900, 570], size: 1.1, look: 'sailing' },
      shipB: { at: [560, 520], size: 0.8, look: 'rowing' },
      ship: { at: [180, 660], size: 1.6 },
    },
    lines: [
      {
        say: 'So a thousand ships sailed over the sea.',
        hold: 0.2,
        do: [
          { who: 'fleet', move: [820, 425], steady: true, to: 1.9 },
          { who: 'shipA', move: [1120, 570], steady: true, dance: 'still', to: 1.9 },
          { who: 'shipB', move: [760, 520], steady: true, dance: 'still', to: 1.9 },
          { who: 'ship', move: [480, 660], steady: true, dance: 'still', to: 1.9 },
          { who: 'agamemnon', show: [200, 540], size: 0.52, look: 'point' },
          { who: 'agamemnon', ride: 'ship', by: [40, -112], dance: 'still', to: 1.9 },
          { who: 'menelaus', show: [200, 540], size: 0.48 },
          { who: 'menelaus', ride: 'ship', by: [-40, -112], dance: 'still', to: 1.9 },
          { sfx: 'shipCreak', gain: 0.35 },
          { sfx: 'seagull', at: 0.85, gain: 0.35 },
        ],
      },
      { wait: 2.2, do: [{ sfx: 'rowing', gain: 0.5 }] },
    ],
  },
]
