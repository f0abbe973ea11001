// How the Tale of Troy begins: the bard, the apple at the gods' wedding, and the shepherd who must give it away.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G, inLove, seesInCloud, thinksOf } from './staging'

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
        do: [
          { who: 'bard', look: 'wave', to: 0.5 },
          { sfx: 'troyHorn', gain: 0.35 },
        ],
      },
    ],
  },
  {
    bg: 'greek-theatre',
    weather: 'music',
    every: 4,
    // The children look up at the bard.
    set: {
      bard: { at: [640, 560], size: 1.05, dance: 'sway' },
      girl: { at: [400, G - 5], look: 'sit+aside' },
      boy: { at: [880, G - 5], look: 'sit+aside', flip: true },
    },
    lines: [
      {
        say: 'Long ago in Greece, children sat under the sky to hear an old man sing.',
        do: [
          { who: 'bard', talk: true, from: 0.15 },
          // With the lyre held up.
          { who: 'bard', look: 'wave', from: 0.3 },
          { sfx: 'lyre', at: 0.05, gain: 0.4 },
        ],
      },
      {
        say: 'His best song was about a great war. And it all began with one golden apple.',
        hold: 0.9,
        do: [
          { who: 'bard', talk: true },
          // What he sings of.
          { who: 'dust', show: [640, 316], size: 0.72, look: 'thought', dance: 'still', from: 0.62 },
          { who: 'apple', show: [640, 212], size: 0.5, dance: 'float', from: 0.62 },
          { sfx: 'shimmer', at: 0.62, gain: 0.4 },
          { who: 'girl', look: 'surprised+aside', from: 0.65, to: 0.85 },
          { who: 'boy', look: 'surprised+aside', from: 0.65, to: 0.85 },
          { who: 'girl', look: 'cheer+aside', from: 0.85 },
          { who: 'boy', look: 'cheer+aside', from: 0.85 },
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
    // Bride and groom dance in front of the table, and everybody watches them.
    set: {
      table: [640, 590],
      peleus: { at: [588, G + 10], look: 'happy+aside' },
      thetis: { at: [692, G + 10], look: 'happy+aside', flip: true },
      athena: { at: [195, G], look: '+aside' },
      hera: { at: [325, G - 5], look: '+aside' },
      aphrodite: { at: [850, G - 5], look: '+aside', flip: true },
      zeus: { at: [962, G], look: '+aside', flip: true },
      hermes: { at: [1074, G + 10], look: '+aside', flip: true },
    },
    lines: [
      {
        say: 'Up in the clouds, the gods had a wedding. Everybody was invited!',
        do: [
          { who: 'peleus', dance: 'sway' },
          { who: 'thetis', dance: 'sway' },
          inLove(640, 0.1),
          { who: 'zeus', look: 'happy+aside' },
          { who: 'hermes', look: 'cheer+aside' },
          { sfx: 'feastHall', gain: 0.3 },
        ],
      },
      {
        say: 'Well, almost everybody. Nobody had asked Eris, because she loved a quarrel.',
        hold: 0.8,
        do: [
          { who: 'hermes', look: '+aside' },
          // All look the other way.
          { who: 'eris', enter: 'right', at: [1212, G + 20], flip: true, to: 0.25 },
          { who: 'eris', look: 'angry+aside', from: 0.15 },
          { who: 'eris', dance: 'stomp', from: 0.3, to: 0.6 },
          { who: 'apple', show: [1300, 560], size: 0.36 },
          { who: 'apple', ride: 'eris', by: [-46, -46], to: 1.4 },
        ],
      },
      {
        say: 'In she crept, and rolled a golden apple. Its note said, “For the fairest.”',
        hold: 0.7,
        do: [
          { who: 'clangA', hide: true },
          { who: 'eris', move: [1180, G + 20], dance: 'walk', to: 0.12 },
          { sfx: 'tiptoe', gain: 0.4 },
          { who: 'eris', look: 'happy+point', from: 0.12, to: 0.45 },
          { who: 'apple', ride: 'eris', by: [-46, -46], to: 0.13 },
          { who: 'apple', move: [640, 410], size: 0.42, turn: -2, steady: true, arc: 120, from: 0.14, to: 0.4 },
          { sfx: 'appleRoll', at: 0.2, gain: 0.45 },
          { who: 'eris', look: 'happy', from: 0.45 },
          { who: 'eris', exit: 'right', dance: 'run', flip: false, from: 0.74, to: 1 },
          { sfx: 'giggle', at: 0.45, gain: 0.35 },
          // Large enough for its note to be read.
          { who: 'apple', move: [640, 396], size: 1.1, from: 0.48, to: 0.6 },
          { who: 'apple', dance: 'pulse', from: 0.7, to: 1.1 },
          { who: 'peleus', dance: 'none', from: 0.42 },
          { who: 'thetis', dance: 'none', from: 0.42 },
          { who: 'peleus', look: 'surprised+rest+aside', from: 0.42 },
          { who: 'thetis', look: 'surprised+rest+aside', from: 0.42 },
        ],
      },
      {
        // The apple goes from hand to hand.
        by: 'hera',
        say: 'The fairest? That is me! I am the queen of the gods.',
        do: [
          { who: 'hera', move: [400, G], to: 0.12 },
          { who: 'hera', look: 'happy+point' },
          // Room for those who are going to reach for it.
          { who: 'aphrodite', move: [912, G - 5], from: 0.1, to: 0.3 },
          { who: 'zeus', move: [1022, G], from: 0.1, to: 0.3 },
          { who: 'hermes', move: [1130, G + 10], from: 0.1, to: 0.3 },
          { who: 'apple', move: [508, 522], size: 0.36, to: 0.14 },
          { who: 'athena', look: 'surprised+aside', from: 0.2 },
        ],
      },
      {
        by: 'athena',
        say: 'No, it is mine! I know more than all of you.',
        do: [
          { who: 'athena', look: 'angry+point+aside' },
          { who: 'hera', look: 'angry+point+aside', flip: true },
          { who: 'hera', move: [410, G], to: 0.1 },
          { who: 'apple', move: [300, 522], arc: 40, to: 0.12 },
        ],
      },
      {
        by: 'aphrodite',
        say: 'But I am the goddess of love. Of course it is for me!',
        do: [
          { who: 'aphrodite', look: 'happy+point+empty+aside' },
          { who: 'apple', move: [804, 522], arc: 150, to: 0.18 },
          { who: 'hera', look: 'surprised+aside', flip: false, from: 0.1 },
          { who: 'athena', look: 'surprised+aside', from: 0.1 },
          { who: 'hera', look: 'angry+aside', from: 0.5 },
          { who: 'athena', look: 'angry+aside', from: 0.5 },
        ],
      },
      {
        say: 'They argued and they argued, until great Zeus had a pain in his head.',
        hold: 0.7,
        do: [
          { who: 'hera', look: 'angry+point+aside' },
          { who: 'hera', dance: 'shake', to: 1 },
          { who: 'hera', talk: true },
          { who: 'athena', dance: 'shake', to: 1 },
          { who: 'aphrodite', look: 'angry+point+empty+aside' },
          { who: 'aphrodite', dance: 'shake', to: 1 },
          { who: 'apple', dance: 'shake', to: 1 },
          { sfx: 'chatter', gain: 0.35 },
          { who: 'peleus', look: 'sad+aside', from: 0.1 },
          { who: 'thetis', look: 'sad+aside', from: 0.1 },
          { who: 'hermes', look: 'surprised+rest+aside', from: 0.2 },
          // His eyes are shut, and his hands at his head.
          { who: 'zeus', look: 'rest+scared', from: 0.4 },
          { who: 'zeus', dance: 'pulse', from: 0.55, to: 1 },
        ],
      },
      {
        by: 'zeus',
        say: 'That is enough! Go with Hermes and find a man called Paris. He can choose!',
        hold: 0.8,
        do: [
          { sfx: 'thunderCrack', gain: 0.4 },
          { who: 'hera', look: 'surprised+aside' },
          { who: 'athena', look: 'surprised+aside' },
          { who: 'aphrodite', look: 'surprised+aside', flip: false },
          { who: 'zeus', look: 'angry+cheer' },
          { who: 'hermes', move: [1222, G + 10], from: 0.1, to: 0.28 },
          // He takes the apple away from them, and gives it to Hermes.
          { who: 'zeus', look: 'angry+point', flip: false, from: 0.28 },
          { who: 'apple', move: [1124, 522], arc: 150, from: 0.26, to: 0.42 },
          { who: 'hermes', flip: true, from: 0.3 },
          { who: 'hermes', look: 'happy+point+aside', from: 0.4 },
          ...thinksOf('paris', 1022, 0.42, '', 0.9),
          { who: 'sheep', show: [1127, 326], size: 0.4, dance: 'still', from: 0.42 },
          { who: 'aphrodite', look: 'think+aside', from: 0.6 },
          { who: 'hera', look: 'think+aside', from: 0.65 },
          { who: 'athena', look: 'think+aside', from: 0.65 },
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
    set: {
      paris: { at: [420, G], look: '+aside' },
      sheep: { at: [610, G + 5], size: 0.55, dance: 'nod' },
      lamb: { at: [735, G + 8], size: 0.42 },
    },
    lines: [
      {
        say: 'Paris was a prince of Troy. But he lived on a hill, and looked after sheep.',
        do: [
          // The city where he was born, and the clothes that he left there.
          seesInCloud(420, 0.05, 'city'),
          { who: 'parisPrince', show: [420, 330], size: 0.72, look: 'wave', dance: 'still', from: 0.05 },
          { who: 'parisPrince', hide: true, from: 0.46 },
          { who: 'dust', hide: true, from: 0.46 },
          { who: 'paris', look: 'sit+aside', from: 0.55 },
          { sfx: 'meadow', gain: 0.25 },
          { sfx: 'baa', at: 0.95, gain: 0.45 },
        ],
      },
      {
        say: 'Then down from the sky came Hermes, and one, two, three goddesses!',
        hold: 0.7,
        do: [
          { who: 'hermes', enter: 'top', at: [590, G - 10], flip: true, from: 0.1, to: 0.55 },
          { who: 'hera', enter: 'top', at: [820, G], flip: true, from: 0.35, to: 0.75 },
          { who: 'athena', enter: 'top', at: [980, G], flip: true, from: 0.45, to: 0.85 },
          { who: 'aphrodite', enter: 'top', at: [1140, G], flip: true, from: 0.55, to: 0.95 },
          { sfx: 'goddessAppear', at: 0.35, gain: 0.28 },
          { who: 'paris', look: 'surprised+aside', from: 0.3 },
          { who: 'sheep', exit: 'left', dance: 'run', from: 0.2, to: 0.7 },
          { who: 'lamb', exit: 'left', dance: 'run', from: 0.22, to: 0.78 },
        ],
      },
      {
        say: 'Hermes said, “Good morning! Here is an apple. Please give it to the fairest.”',
        do: [
          { who: 'hermes', look: '+aside' },
          { who: 'hermes', talk: true, from: 0.1 },
          // The crook changes hands, to leave the one on this side free.
          { who: 'paris', look: '+aside', flip: true, from: 0.3 },
          { who: 'hermes', look: 'point+aside', from: 0.35, to: 0.8 },
          { who: 'apple', show: [512, 548], size: 0.28, from: 0.4 },
          { who: 'apple', move: [464, 592], arc: 20, from: 0.75, to: 0.9 },
          { who: 'paris', look: 'happy', from: 0.85 },
          // All three want it.
          ...['hera', 'athena', 'aphrodite'].map(who => ({ who, look: 'happy+point+aside', from: 0.72 })),
        ],
      },
      {
        by: 'hera',
        say: 'Give it to me, and you will be the greatest king of all.',
        hold: 1,
        do: [
          { who: 'hermes', move: [235, G - 15], to: 0.3 },
          { who: 'hermes', flip: false, from: 0.3 },
          { who: 'paris', look: '' },
          { who: 'hera', move: [600, G], to: 0.15 },
          { who: 'hera', look: 'point+aside', flip: true, from: 0.15 },
          { who: 'athena', look: '+aside' },
          { who: 'aphrodite', look: '+aside' },
          seesInCloud(680, 0.4, 'crown'),
          { who: 'parisPrince', show: [680, 346], size: 0.86, look: 'happy+empty', dance: 'still', from: 0.4 },
        ],
      },
      {
        by: 'athena',
        say: 'Give it to me, and you will win every battle.',
        hold: 1,
        do: [
          { who: 'dust', hide: true },
          { who: 'parisPrince', hide: true },
          { who: 'hera', look: '+aside' },
          { who: 'athena', move: [735, G], to: 0.15 },
          { who: 'athena', look: 'cheer+aside', from: 0.45, to: 1.1 },
          seesInCloud(790, 0.4, 'victory'),
          { who: 'parisPrince', show: [785, 340], size: 0.86, look: 'cheer+empty', dance: 'still', from: 0.4 },
          // Whoever he fights loses.
          { who: 'greekA', show: [885, 340], size: 0.55, look: 'scared+rest', dance: 'still', from: 0.4 },
        ],
      },
      {
        by: 'aphrodite',
        say: 'Give it to me, and the most beautiful woman in the world will love you.',
        hold: 1,
        do: [
          { who: 'dust', hide: true },
          { who: 'parisPrince', hide: true },
          { who: 'greekA', hide: true },
          { who: 'aphrodite', move: [980, G], to: 0.12 },
          { who: 'aphrodite', look: 'happy+aside', from: 0.12 },
          { who: 'aphrodite', dance: 'sway', from: 1, to: 1.1 },
          seesInCloud(1020, 0.3),
          { who: 'helen', show: [1020, 330], size: 1.02, look: 'wave', from: 0.3 },
        ],
      },
      {
        by: 'paris',
        say: 'Let me think. A crown? A battle? No, I choose love. The apple is yours!',
        do: [
          { who: 'helen', hide: true },
          { who: 'dust', hide: true },
          { who: 'paris', look: 'think+rest', to: 0.5 },
          { who: 'paris', look: 'happy+point', from: 0.5 },
          // Over the heads of the other two, into her hand.
          { who: 'apple', move: [1042, 428], size: 0.36, arc: 200, from: 0.6, to: 0.9 },
          { who: 'aphrodite', look: 'cheer+empty', from: 0.8 },
          { who: 'hera', look: 'surprised+aside', flip: false, from: 0.68 },
          { who: 'athena', look: 'surprised+aside', flip: false, from: 0.74 },
          { sfx: 'sparkleBurst', at: 0.95, gain: 0.35 },
        ],
      },
      {
        say: 'Hera and Athena stamped their feet and flew away. They were very cross.',
        hold: 0.8,
        do: [
          { who: 'aphrodite', look: 'cheer+empty' },
          { who: 'hera', look: 'angry+aside' },
          { who: 'hera', dance: 'stomp', from: 0.1, to: 0.4 },
          { who: 'athena', look: 'angry+aside' },
          { who: 'athena', dance: 'stomp', from: 0.1, to: 0.42 },
          // They shake their fists at him before they go.
          { who: 'hera', move: [590, 330], dance: 'none', flip: true, from: 0.42, to: 0.6 },
          { who: 'hera', look: 'angry+cheer+aside', from: 0.58 },
          { who: 'athena', move: [745, 330], dance: 'none', flip: true, from: 0.45, to: 0.64 },
          { who: 'athena', look: 'angry+cheer+aside', from: 0.62 },
          { who: 'hera', exit: 'top', from: 1, to: 1.2 },
          { who: 'athena', exit: 'top', from: 1.02, to: 1.22 },
          { sfx: 'swoop', at: 0.45, gain: 0.4 },
          { who: 'paris', look: 'scared+aside', from: 0.45 },
        ],
      },
    ],
  },
]
