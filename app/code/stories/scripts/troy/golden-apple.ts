// How the Tale of Troy begins: the bard, the apple at the gods' wedding, and the shepherd who must give it away.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G } from './staging'

export const PROLOGUE: StoryScene[] = [
  {
    bg: 'paper-greek-key',
    chapter: 'Prologue',
    // A longer subtitle would go behind the horse.
    card: { title: 'The Tale\nof Troy', sub: 'A very, very old story', y: 240, size: 104 },
    set: { horse: { at: [1010, 600], size: 1.45 }, bard: { at: [260, 604], size: 0.95 } },
    lines: [
      {
        say: 'This is the tale of Troy: of an apple, a city and a wooden horse.',
        hold: 1.1,
        do: [{ sfx: 'troyHorn', gain: 0.35 }],
      },
    ],
  },
  {
    bg: 'greek-theatre',
    weather: 'music',
    every: 4,
    set: {
      bard: { at: [640, 560], size: 1.05, dance: 'sway' },
      girl: { at: [330, G + 20], look: 'sit' },
      boy: { at: [960, G + 20], look: 'sit' },
    },
    lines: [
      {
        say: 'Long ago in Greece, children sat under the sky to hear an old man sing.',
        do: [{ sfx: 'lyre', at: 0.05, gain: 0.4 }],
      },
      {
        say: 'His best song was about a great war. And it all began with one golden apple.',
        hold: 0.9,
        do: [
          { who: 'apple', show: [640, 300], size: 0.6, dance: 'float', from: 0.62 },
          { sfx: 'shimmer', at: 0.62, gain: 0.4 },
          { who: 'girl', look: 'surprised', from: 0.65 },
          { who: 'boy', look: 'surprised', from: 0.65 },
        ],
      },
    ],
  },
]

export const THE_GOLDEN_APPLE: StoryScene[] = [
  chapterCard(1, 'The Golden Apple', { apple: { at: [640, 600], size: 0.8, dance: 'float' } }),
  {
    bg: 'troy-olympus-feast',
    weather: 'petals',
    every: 6,
    tune: 'troy-olympus',
    set: {
      table: [640, 590],
      peleus: [165, G + 10],
      thetis: [265, G + 10],
      hera: [375, G],
      athena: [520, G + 5],
      zeus: [800, G],
      aphrodite: [975, G + 5],
      hermes: [1170, G + 10],
    },
    lines: [
      {
        say: 'Up in the clouds, the gods had a wedding. Everybody was invited!',
        do: [
          { who: 'peleus', dance: 'waltz' },
          { who: 'thetis', dance: 'waltz' },
          { who: 'zeus', look: 'happy' },
          { sfx: 'feastHall', gain: 0.3 },
        ],
      },
      {
        say: 'Well, almost everybody. Nobody had asked Eris, because she loved a quarrel.',
        do: [
          { who: 'eris', enter: 'left', at: [65, G + 25], from: 0.15, to: 0.45 },
          { who: 'eris', look: 'angry', from: 0.45 },
          { who: 'peleus', dance: 'none', from: 0.35 },
          { who: 'thetis', dance: 'none', from: 0.35 },
        ],
      },
      {
        say: 'So in she came, on her toes. She rolled an apple along the table, and she ran. It had a note on it: “For the fairest.”',
        do: [
          { who: 'eris', move: [620, G + 25], dance: 'walk', to: 0.25 },
          { sfx: 'tiptoe', gain: 0.4 },
          { who: 'apple', show: [560, 435], size: 0.42, from: 0.3 },
          { who: 'apple', move: [700, 435], turn: 2, steady: true, from: 0.3, to: 0.55 },
          { sfx: 'appleRoll', at: 0.3, gain: 0.45 },
          { who: 'eris', look: 'happy', from: 0.4 },
          { who: 'eris', exit: 'left', dance: 'run', from: 0.55, to: 0.8 },
          { sfx: 'giggle', at: 0.58, gain: 0.35 },
          { who: 'apple', dance: 'pulse', from: 0.75 },
        ],
      },
      {
        by: 'hera',
        say: 'The fairest? That is me! I am the queen of the gods.',
        do: [{ who: 'hera', look: 'point' }],
      },
      {
        by: 'athena',
        say: 'No, it is mine! I know more than all of you.',
        do: [
          { who: 'athena', look: 'angry' },
          { who: 'hera', look: 'angry', from: 0.2 },
        ],
      },
      {
        by: 'aphrodite',
        say: 'But I am the goddess of love. Of course it is for me!',
        do: [
          { who: 'aphrodite', look: 'happy' },
          { who: 'aphrodite', dance: 'sway', from: 0.8, to: 1.1 },
        ],
      },
      {
        say: 'They argued and they argued, until great Zeus had a pain in his head.',
        do: [
          { who: 'hera', dance: 'shake', to: 1 },
          { who: 'athena', dance: 'shake', to: 1 },
          { who: 'aphrodite', look: 'angry' },
          { who: 'aphrodite', dance: 'shake', to: 1 },
          { sfx: 'chatter', gain: 0.35 },
          { who: 'zeus', look: 'angry', from: 0.5 },
          { who: 'zeus', dance: 'pulse', from: 0.55, to: 1 },
        ],
      },
      {
        by: 'zeus',
        say: 'That is enough! Go with Hermes and find a man called Paris. He can choose!',
        do: [
          { sfx: 'thunderCrack', gain: 0.4 },
          { who: 'hera', look: 'surprised', to: 0.5 },
          { who: 'athena', look: 'surprised', to: 0.5 },
          { who: 'aphrodite', look: 'surprised', to: 0.5 },
          { who: 'zeus', look: 'point', from: 0.25 },
          { who: 'hermes', look: 'wave', from: 0.35 },
        ],
      },
    ],
  },
]

export const THE_JUDGEMENT_OF_PARIS: StoryScene[] = [
  chapterCard(2, 'The Judgement\nof Paris', {
    sheep: { at: [570, 640], size: 0.85 },
    lamb: { at: [730, 645], size: 0.7 },
  }),
  {
    bg: 'troy-mount-ida',
    tune: 'troy-ida',
    set: { paris: { at: [420, G], look: 'sit' }, sheep: { at: [760, 650], dance: 'nod' }, lamb: [950, 660] },
    lines: [
      {
        say: 'Paris was a prince of Troy. But he lived on a hill, and looked after sheep.',
        do: [
          { sfx: 'meadow', gain: 0.25 },
          { sfx: 'baa', at: 0.95, gain: 0.45 },
        ],
      },
      {
        say: 'Then down from the sky came Hermes, and one, two, three goddesses!',
        do: [
          { who: 'hermes', enter: 'top', at: [640, G - 10], from: 0.1, to: 0.55 },
          { who: 'hera', enter: 'top', at: [820, G], from: 0.35, to: 0.75 },
          { who: 'athena', enter: 'top', at: [980, G], from: 0.45, to: 0.85 },
          { who: 'aphrodite', enter: 'top', at: [1140, G], from: 0.55, to: 0.95 },
          { sfx: 'goddessAppear', at: 0.35, gain: 0.28 },
          { who: 'paris', look: 'surprised', from: 0.3 },
          { who: 'sheep', exit: 'right', dance: 'run', flip: true, from: 0.3, to: 0.65 },
          { who: 'lamb', exit: 'right', dance: 'run', flip: true, from: 0.35, to: 0.7 },
        ],
      },
      {
        say: 'Hermes said, “Good morning! Here is an apple. Please give it to the fairest.”',
        do: [
          { who: 'hermes', move: [590, G - 10], to: 0.15 },
          { who: 'hermes', talk: true, from: 0.15 },
          { who: 'paris', look: '', from: 0.3 },
          // From hand to hand, below the faces.
          { who: 'apple', show: [570, 590], size: 0.34, from: 0.4 },
          { who: 'apple', move: [418, 600], arc: 60, from: 0.75 },
        ],
      },
      {
        by: 'hera',
        say: 'Give it to me, and you will be the greatest king of all.',
        do: [
          { who: 'hera', move: [760, G], to: 0.15 },
          { who: 'hera', look: 'point', flip: true, from: 0.15 },
        ],
      },
      {
        by: 'athena',
        say: 'Give it to me, and you will win every battle.',
        do: [
          { who: 'hera', look: '' },
          { who: 'athena', move: [930, G], to: 0.15 },
          { who: 'athena', look: 'cheer', from: 0.45, to: 1.1 },
        ],
      },
      {
        by: 'aphrodite',
        say: 'Give it to me, and the most beautiful woman in the world will love you.',
        do: [
          { who: 'aphrodite', move: [1100, G], to: 0.12 },
          { who: 'aphrodite', look: 'happy', dance: 'sway', from: 0.12 },
        ],
      },
      {
        by: 'paris',
        say: 'Let me think. A crown? A battle? No, I choose love. The apple is yours!',
        do: [
          { who: 'paris', look: 'think', to: 0.55 },
          { who: 'paris', look: 'happy', from: 0.55 },
          { who: 'aphrodite', dance: 'none', from: 0.6 },
          { who: 'apple', move: [1095, 590], arc: 280, from: 0.6, to: 0.95 },
          { sfx: 'sparkleBurst', at: 0.95, gain: 0.4 },
        ],
      },
      {
        say: 'Aphrodite had won! The other two stamped their feet and flew away. They would not forget this.',
        do: [
          { who: 'aphrodite', look: 'cheer' },
          { who: 'apple', ride: 'aphrodite', by: [-2, -225] },
          { who: 'hera', look: 'angry' },
          { who: 'hera', dance: 'stomp', from: 0.15, to: 0.45 },
          { who: 'hera', exit: 'top', from: 0.45, to: 0.7 },
          { who: 'athena', look: 'angry' },
          { who: 'athena', dance: 'stomp', from: 0.15, to: 0.45 },
          { who: 'athena', exit: 'top', from: 0.5, to: 0.75 },
          { sfx: 'swoop', at: 0.45, gain: 0.4 },
          { who: 'paris', look: 'surprised', from: 0.5 },
        ],
      },
    ],
  },
]
