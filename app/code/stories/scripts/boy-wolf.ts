// The Boy Who Cried Wolf: twice for fun, and the third time nobody comes.
import type { ActorAction, Position, StoryAction, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'
import { BUBBLE, bubble } from './bubbles'

const MORAL = 'Tell the truth, and people will believe you.'

const FLOCK: Record<string, Position> = { sheep1: [645, 566], sheep2: [770, 590], sheep3: [880, 572] }

/** Over the boy's head. */
const OVER_BOY: Position = [265, 350]

/** He calls for help, and what he calls can be seen: the same picture whether it is true or not. */
const criesWolf = (from = 0, to = 1, look = 'surprised+call+aside'): ActorAction[] => [
  { who: 'boy', look, from },
  { who: 'boy', talk: true, from, to },
  ...bubble(OVER_BOY, { tale: { by: [0, 76], size: 0.8, look: 'angry+claws' } }, {
    look: 'shout', size: 1.35, from, to,
  }),
]

/** The man and the woman come up the hill, and stop beside the boy. */
const comeRunning = (from: number, to: number): StoryAction[] => [
  { sfx: 'runningFeet', at: from, gain: 0.5 },
  { who: 'man', look: 'scared+surprised+aside', from },
  { who: 'man', enter: 'right', at: [380, 628], dance: 'run', flip: true, from, to },
  { who: 'woman', look: 'scared+surprised+aside', from },
  { who: 'woman', enter: 'right', at: [530, 634], dance: 'run', flip: true, from, to: to + 0.06 },
]

export default {
  id: 'boy-wolf',
  title: 'The Boy Who Cried Wolf',
  moral: MORAL,
  icon: '🐺',
  tune: 'pirate',
  tuneGain: 0.18,
  cast: {
    bubble: BUBBLE,
    sheep1: { sticker: 'toon:sheep', size: 0.82 },
    sheep3: { sticker: 'toon:sheep', size: 0.82 },
    // Lowest on the slope, and so in front of the other two.
    sheep2: { sticker: 'toon:sheep', size: 0.82 },
    boy: { sticker: 'toon:shepherd-boy', size: 1.2 },
    woman: { sticker: 'toon:villager-woman', size: 1.25 },
    man: { sticker: 'toon:villager-man', size: 1.25 },
    wolf: { sticker: 'toon:wolf', size: 1.45 },
    // The wolf that he only speaks of, and the sheep that he thinks of.
    tale: { sticker: 'toon:wolf' },
    lost: { sticker: 'toon:sheep' },
  },
  scenes: [
    titlePage('The Boy Who\nCried Wolf', {
      set: { boy: { at: [185, 612], size: 1.2 }, wolf: { at: [1100, 612], size: 1.15 } },
      do: [{ who: 'boy', look: 'wave' }],
    }),
    {
      bg: 'hillside-pasture',
      set: { boy: { at: [200, 610], look: '+aside' }, ...FLOCK },
      lines: [
        {
          say: 'Once there was a boy who looked after three little sheep.',
          do: [
            { sfx: 'baa', at: 0.4, gain: 0.5 },
            { who: 'sheep2', dance: 'hop', from: 0.4, to: 0.75 },
          ],
        },
        {
          say: 'He counted them: one, two, three. And then there was nothing else to do.',
          do: [
            { who: 'boy', look: '+aside+point', to: 0.5 },
            ...['sheep1', 'sheep2', 'sheep3'].map((who, i) => ({ who, dance: 'hop', from: 0.2 + 0.1 * i, to: 0.3 + 0.1 * i })),
            { sfx: 'yawn', at: 0.55, gain: 0.5 },
            { who: 'boy', look: 'sleep+call', from: 0.5 },
          ],
        },
        {
          say: 'Then he thought of a trick. “Help! Help! A wolf is coming!”',
          do: [
            { sfx: 'ding', at: 0.05, gain: 0.45 },
            { who: 'boy', look: 'happy+call', to: 0.4 },
            ...bubble(OVER_BOY, { tale: { by: [0, 62], size: 0.68, look: 'happy' } }, { look: 'think', size: 1.2, to: 0.4 }),
            ...criesWolf(0.42, 1.1),
          ],
        },
        {
          say: 'The people from the village came running, all the way up the hill.',
          do: [{ who: 'boy', look: 'happy+call+aside' }, ...comeRunning(0, 0.6)],
        },
        {
          say: 'But there was no wolf at all! The boy laughed and laughed. Nobody else did.',
          do: [
            { who: 'man', look: 'surprised+aside', flip: false, to: 0.36 },
            { who: 'woman', look: 'think+aside', flip: false, to: 0.36 },
            { who: 'boy', look: 'happy+point+aside', dance: 'bounce', from: 0.3 },
            { sfx: 'giggle', at: 0.45, gain: 0.5 },
            { who: 'man', look: 'angry+aside', flip: true, from: 0.36 },
            { who: 'woman', look: 'angry+aside', flip: true, from: 0.4 },
          ],
        },
      ],
    },
    {
      bg: 'hillside-pasture',
      set: { boy: { at: [200, 610], look: '+aside' }, ...FLOCK },
      lines: [
        {
          say: '“Help! A wolf!” he cried the next day. And up the hill they ran again.',
          do: [
            ...criesWolf(0, 0.3),
            ...comeRunning(0.34, 0.7),
            { who: 'boy', look: 'happy+call+aside', from: 0.4 },
          ],
        },
        {
          say: 'Now they were very angry. “Another trick! Next time, we won’t come!”',
          do: [
            { who: 'boy', look: 'happy+point+aside' },
            { who: 'man', look: 'angry+aside' },
            { who: 'woman', look: 'angry+aside' },
            { who: 'woman', talk: true, from: 0.4 },
            // They turn their backs on him.
            { who: 'woman', flip: false, from: 0.6 },
            { who: 'man', flip: false, from: 0.64 },
            { who: 'woman', exit: 'right', from: 0.6, to: 1.3 },
            { who: 'man', exit: 'right', from: 0.64, to: 1.36 },
          ],
        },
      ],
    },
    {
      bg: 'hillside-pasture',
      set: { boy: { at: [200, 610], look: '+aside' }, ...FLOCK },
      lines: [
        {
          say: 'One day, somebody came up the hill. Somebody big and grey and hungry.',
          do: [
            { sfx: 'wolfHowl', at: 0.02, gain: 0.3 },
            { who: 'wolf', look: 'angry+sly+aside', from: 0.1 },
            { who: 'wolf', enter: 'right', at: [1040, 632], flip: true, steady: true, from: 0.1, to: 0.6 },
            { who: 'wolf', look: 'angry+claws+hungry+aside', from: 0.6 },
            { who: 'boy', look: 'surprised+aside', from: 0.5 },
            { who: 'sheep3', look: 'scared+aside', from: 0.45 },
            { who: 'sheep2', look: 'scared+aside', from: 0.52 },
            { who: 'sheep1', look: 'scared+aside', from: 0.6 },
          ],
        },
        {
          say: '“Help! A wolf! A real wolf! Please come! This time it’s true!”',
          do: [
            ...criesWolf(0, 1.1, 'surprised+cheer+tears+aside'),
            ...['sheep1', 'sheep2', 'sheep3'].map(who => ({ who, dance: 'shake' })),
            { who: 'wolf', move: [1015, 632], dance: 'none', steady: true },
          ],
        },
      ],
    },
    {
      bg: 'village',
      set: {
        man: { at: [560, 630], look: 'surprised+listen+aside', flip: true },
        woman: { at: [860, 630], look: 'surprised+listen+aside', flip: true },
      },
      lines: [
        {
          say: 'The people shook their heads. “That boy and his tricks!” And nobody came.',
          do: [
            // His cry comes from far away on the left.
            ...bubble([80, 440], {
              tale: { by: [0, 76], size: 0.8, look: 'angry+claws' },
            }, { look: 'shout', size: 1.35, to: 1.2 }),
            { who: 'man', look: 'angry+hug+aside', dance: 'wiggle', from: 0.06, to: 0.4 },
            { who: 'woman', look: 'angry+hug+aside', dance: 'wiggle', from: 0.1, to: 0.44 },
            { who: 'man', look: 'angry+hug+aside', talk: true, from: 0.43, to: 0.75 },
            { who: 'man', look: 'angry+hug+aside', flip: false, from: 0.75 },
            { who: 'woman', look: 'angry+hug+aside', from: 0.44 },
            { who: 'woman', flip: false, from: 0.78 },
          ],
        },
      ],
    },
    {
      bg: 'hillside-pasture',
      // The wolf has got between the boy and his flock, so that the chase leads away from the boy.
      set: {
        boy: { at: [150, 610], look: 'scared+surprised+aside' },
        sheep1: { at: [690, 580], look: 'scared+hot+aside' },
        sheep2: { at: [840, 620], look: 'scared+hot+aside' },
        sheep3: { at: [960, 575], look: 'scared+hot+aside' },
        wolf: { at: [420, 620], look: 'angry+claws+aside' },
      },
      lines: [
        {
          say: 'The three little sheep ran and ran. And the wolf ran after them.',
          do: [
            { sfx: 'baa', at: 0.03, gain: 0.5 },
            { sfx: 'baa', at: 0.3, gain: 0.5 },
            { who: 'sheep3', exit: 'right', dance: 'run', steady: true, to: 0.7 },
            { who: 'sheep2', exit: 'right', dance: 'run', steady: true, to: 0.9 },
            { who: 'sheep1', exit: 'right', dance: 'run', steady: true, to: 1 },
            { who: 'wolf', exit: 'right', dance: 'run', steady: true, to: 1.1 },
          ],
        },
        {
          say: 'The boy was all alone on the hill, and he was very sorry.',
          do: [
            { who: 'boy', look: 'sad+tears' },
            { who: 'boy', move: [420, 620], to: 0.2 },
            ...bubble([485, 365], { lost: { by: [0, 56], size: 0.62 } }, { look: 'think', size: 1.2, from: 0.3, to: 1.1 }),
            { sfx: 'pianoSad', at: 0.1, gain: 0.45 },
          ],
        },
        {
          say: 'At last the man came. “I chased the wolf away, and your sheep are safe!”',
          hold: 1.4,
          do: [
            { who: 'man', look: 'sad+aside' },
            { who: 'man', enter: 'right', at: [545, 630], flip: true, to: 0.24 },
            // A hand on the boy's shoulder.
            { who: 'man', look: 'sad+grip+aside', from: 0.24 },
            { who: 'man', talk: true, from: 0.34 },
            { who: 'man', look: 'happy+point+aside', flip: false, from: 0.62 },
            { who: 'boy', look: 'surprised+aside', from: 0.4 },
            { who: 'boy', look: 'happy+aside', from: 0.68 },
            // Off they go together, the way that the sheep went.
            { who: 'man', exit: 'right', steady: true, from: 0.86, to: 1.36 },
            { who: 'boy', exit: 'right', steady: true, from: 0.88, to: 1.44 },
          ],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        boy: { at: [390, 612], size: 1.15, look: 'happy' },
        sheep1: { at: [600, 612], size: 0.95 },
        sheep2: { at: [755, 612], size: 0.95 },
        sheep3: { at: [910, 612], size: 0.95 },
      },
      do: [
        { who: 'boy', look: 'wave', from: 0.5 },
        { sfx: 'baa', at: 0.8, gain: 0.4 },
      ],
    }),
  ],
} satisfies StoryScript
