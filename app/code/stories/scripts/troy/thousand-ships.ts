// The third chapter of the Tale of Troy: Helen runs away with Paris, and the Greeks gather and set sail.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G, inLove, thinksOf } from './staging'

export const A_THOUSAND_SHIPS: StoryScene[] = [
  chapterCard(3, 'A Thousand Ships', { ship: { at: [640, 650], size: 1.1 } }),
  {
    bg: 'troy-sparta-hall',
    tune: 'court-lyre',
    // She is near at first. When the picture draws back, there is a husband.
    set: { helen: { at: [640, 880], size: 2.1 } },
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
        ],
      },
      {
        say: 'Soon he had to go on a trip. And Paris and Helen ran away to Troy.',
        hold: 0.8,
        do: [
          { who: 'menelaus', exit: 'left', to: 0.3 },
          { who: 'helen', look: '+aside' },
          // She had promised it.
          { who: 'aphrodite', enter: 'top', at: [640, 372], size: 0.9, flip: true, from: 0.22, to: 0.42 },
          { who: 'aphrodite', look: 'happy+point', dance: 'float', from: 0.4 },
          { who: 'parisPrince', move: [445, G], from: 0.3, to: 0.45 },
          { who: 'helen', look: 'happy+aside', from: 0.35 },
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
      menelaus: { at: [765, G + 5], look: 'angry+aside', flip: true },
    },
    lines: [
      {
        by: 'agamemnon',
        say: 'Kings of Greece, come with me! We will sail to Troy and bring Helen home!',
        do: [
          { sfx: 'troyHorn', gain: 0.3 },
          { who: 'agamemnon', look: 'point+aside', to: 0.7 },
          { who: 'agamemnon', look: 'cheer+aside', from: 0.7 },
          ...thinksOf('helen', 700, 0.4, 'sad'),
        ],
      },
      {
        say: 'Along came Odysseus, who was full of clever tricks.',
        hold: 0.15,
        do: [
          { who: 'helen', hide: true },
          { who: 'dust', hide: true },
          { who: 'agamemnon', look: 'happy+aside' },
          { who: 'odysseus', enter: 'left', at: [140, G + 5], to: 0.5 },
          { who: 'odysseus', look: 'wave', from: 0.5, to: 0.8 },
          { who: 'odysseus', look: 'think+aside', from: 0.8 },
        ],
      },
      {
        say: 'Along came Ajax, as big as a tower.',
        hold: 0.15,
        do: [
          { who: 'ajax', enter: 'left', at: [375, G + 10], size: 1.75, dance: 'stomp', to: 0.75 },
          // The ground shakes under the others.
          { who: 'agamemnon', look: 'surprised+aside', from: 0.2 },
          { who: 'agamemnon', dance: 'hop', from: 0.2, to: 0.75 },
          { who: 'menelaus', look: 'surprised+aside', from: 0.25 },
          { who: 'menelaus', dance: 'hop', from: 0.2, to: 0.75 },
          { who: 'odysseus', dance: 'hop', from: 0.2, to: 0.75 },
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
          ...thinksOf('baby', 940, 0.72, 'happy', 1.35),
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
      thetis: { at: [400, 525], size: 1.5, look: 'happy+point+aside' },
      baby: { at: [552, 480], size: 1.2, turn: 0.5, look: 'happy', dance: 'none' },
    },
    lines: [
      {
        say: 'When he was a baby, his mother dipped him in a magic river, by the heel.',
        do: [
          { who: 'baby', move: [552, 500], dance: 'none', from: 0.25, to: 0.4 },
          { who: 'clangA', show: [556, 526], size: 1, look: 'splash', from: 0.36 },
          { who: 'dust', show: [960, 480], size: 0.92, look: 'heel-in-hand', dance: 'still', from: 0.56 },
          { sfx: 'brook', at: 0.42, gain: 0.4 },
          { who: 'baby', look: 'cheer', from: 0.55 },
          { sfx: 'sparkleBurst', at: 0.8, gain: 0.4 },
        ],
      },
      {
        say: 'Now nothing could hurt him. But that one little heel had stayed dry.',
        hold: 0.9,
        do: [
          // The hero that he is going to be.
          { who: 'dust', show: [1020, 470], size: 0.95, look: 'thought', dance: 'still' },
          { who: 'achilles', show: [1020, 398], look: 'cheer', dance: 'still' },
          { who: 'achilles', hide: true, from: 0.44 },
          { sfx: 'xyloUp', at: 0.05, gain: 0.35 },
          // The same picture comes again when the arrow does.
          { who: 'dust', show: [1020, 460], size: 0.92, look: 'heel', dance: 'still', from: 0.44 },
          { who: 'dust', dance: 'pulse', from: 0.7, to: 1.1 },
          { who: 'thetis', look: 'surprised+point+aside', from: 0.6 },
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
