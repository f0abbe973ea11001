// The Boy Who Cried Wolf: twice for fun, and the third time nobody comes.
import type { Position, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'Tell the truth, and people will believe you.'

const FLOCK: Record<string, Position> = { sheep1: [545, 552], sheep2: [775, 574], sheep3: [990, 556] }

export default {
  id: 'boy-wolf',
  title: 'The Boy Who Cried Wolf',
  moral: MORAL,
  icon: '🐺',
  tune: 'pirate',
  tuneGain: 0.18,
  cast: {
    sheep1: { sticker: 'toon:sheep', size: 0.82 },
    sheep3: { sticker: 'toon:sheep', size: 0.82 },
    // Lowest on the slope, and so in front of the other two.
    sheep2: { sticker: 'toon:sheep', size: 0.82 },
    boy: { sticker: 'toon:shepherd-boy', size: 1.2 },
    man: { sticker: 'toon:villager-man', size: 1.25 },
    woman: { sticker: 'toon:villager-woman', size: 1.25 },
    wolf: { sticker: 'toon:wolf', size: 1.35 },
  },
  scenes: [
    titlePage('The Boy Who\nCried Wolf', {
      set: { boy: { at: [185, 612], size: 1.2 }, wolf: { at: [1100, 612], size: 1.15 } },
      do: [{ who: 'boy', look: 'wave' }],
    }),
    {
      bg: 'hillside-pasture',
      set: { boy: [200, 600], ...FLOCK },
      lines: [
        {
          say: 'Once there was a boy who took care of three little sheep.',
          do: [
            { sfx: 'baa', at: 0.4, gain: 0.5 },
            { who: 'sheep2', dance: 'hop', from: 0.4, to: 0.75 },
          ],
        },
        {
          say: 'He counted them, and he counted them again. There was nothing else to do.',
          do: [
            { who: 'boy', look: 'think', from: 0.1 },
            { sfx: 'yawn', at: 0.55, gain: 0.5 },
            { who: 'boy', look: 'sad', from: 0.6 },
          ],
        },
        {
          say: 'Then he thought of a trick. “Help! Help! A wolf is coming!”',
          do: [
            { sfx: 'ding', at: 0.08, gain: 0.45 },
            { who: 'boy', look: 'surprised', from: 0.08 },
            { who: 'boy', look: 'cheer', from: 0.4 },
            { who: 'boy', talk: true, from: 0.42 },
          ],
        },
        {
          say: 'The people of the village came running, all the way up the hill.',
          do: [
            { sfx: 'runningFeet', at: 0, gain: 0.5 },
            { who: 'man', enter: 'right', at: [400, 612], dance: 'run', flip: true, look: 'surprised', to: 0.75 },
            { who: 'woman', enter: 'right', at: [660, 612], dance: 'run', flip: true, look: 'surprised', from: 0.1, to: 0.9 },
          ],
        },
        {
          say: 'But there was no wolf at all! The boy laughed and laughed. They did not.',
          do: [
            { who: 'man', look: 'think', to: 0.4 },
            { who: 'woman', look: 'surprised', to: 0.45 },
            { who: 'boy', look: 'happy', from: 0.3 },
            { who: 'boy', dance: 'bounce', from: 0.45, to: 1 },
            { sfx: 'giggle', at: 0.45, gain: 0.5 },
            { who: 'man', look: 'angry', from: 0.4 },
            { who: 'woman', look: 'angry', from: 0.45 },
          ],
        },
      ],
    },
    {
      bg: 'hillside-pasture',
      set: { boy: [200, 600], ...FLOCK },
      lines: [
        {
          say: '“Help! A wolf!” he cried the next day. And up the hill they ran again.',
          do: [
            { who: 'boy', look: 'cheer', to: 0.5 },
            { who: 'boy', talk: true, to: 0.28 },
            { sfx: 'runningFeet', at: 0.4, gain: 0.5 },
            { who: 'man', enter: 'right', at: [400, 612], dance: 'run', flip: true, look: 'surprised', from: 0.4, to: 0.85 },
            { who: 'woman', enter: 'right', at: [660, 612], dance: 'run', flip: true, look: 'surprised', from: 0.45, to: 0.95 },
            { who: 'boy', look: 'happy', from: 0.6 },
          ],
        },
        {
          say: 'Now they were very angry. “Another trick! Next time we will not come.”',
          do: [
            { who: 'man', look: 'angry' },
            { who: 'woman', look: 'angry' },
            { who: 'woman', talk: true, from: 0.35 },
          ],
        },
      ],
    },
    {
      bg: 'hillside-pasture',
      set: { boy: [200, 600], ...FLOCK },
      lines: [
        {
          say: 'One day, somebody came up the hill. Somebody big and gray and hungry.',
          do: [
            { sfx: 'wolfHowl', at: 0.02, gain: 0.3 },
            { who: 'wolf', enter: 'right', at: [1150, 600], steady: true, from: 0.3, to: 0.7 },
            { who: 'boy', look: 'surprised', from: 0.6 },
            { who: 'sheep3', look: 'scared', from: 0.7 },
            { who: 'sheep2', look: 'scared', from: 0.8 },
            { who: 'sheep1', look: 'scared', from: 0.9 },
          ],
        },
        {
          say: '“Help! A wolf! A real wolf! Please come, this time it is true!”',
          do: [
            // He stays surprised: scared, he would hold his crook across his face.
            { who: 'boy', talk: true },
            { who: 'sheep1', dance: 'shake' },
            { who: 'sheep2', dance: 'shake' },
            { who: 'sheep3', dance: 'shake' },
            { who: 'wolf', look: 'happy', from: 0.3 },
          ],
        },
      ],
    },
    {
      bg: 'village',
      set: { man: [470, 610], woman: [810, 610] },
      lines: [
        {
          say: 'The people shook their heads. “That boy and his tricks!” And nobody came.',
          do: [
            { who: 'man', dance: 'nod', to: 0.36 },
            { who: 'woman', dance: 'nod', from: 0.05, to: 0.36 },
            { who: 'man', look: 'angry', from: 0.36 },
            { who: 'man', talk: true, from: 0.38, to: 0.75 },
            { who: 'woman', look: 'think', from: 0.4 },
          ],
        },
      ],
    },
    {
      bg: 'hillside-pasture',
      // The wolf has got between the boy and his flock, so that the chase leads away from the boy.
      set: { boy: { at: [170, 600], look: 'surprised' }, ...FLOCK, wolf: { at: [400, 600], look: 'happy' } },
      lines: [
        {
          say: 'The three little sheep ran far away. And the wolf went after them.',
          do: [
            { sfx: 'baa', at: 0.03, gain: 0.5 },
            { sfx: 'baa', at: 0.3, gain: 0.5 },
            { who: 'sheep3', exit: 'right', dance: 'run', from: 0.05, to: 0.5 },
            { who: 'sheep2', exit: 'right', dance: 'run', from: 0.1, to: 0.6 },
            { who: 'sheep1', exit: 'right', dance: 'run', from: 0.15, to: 0.7 },
            { who: 'wolf', exit: 'right', dance: 'run', from: 0.4, to: 1 },
          ],
        },
        {
          say: 'The boy was all alone on the hill, and he was very sorry.',
          do: [
            { who: 'boy', look: 'sad' },
            { sfx: 'pianoSad', at: 0.1, gain: 0.45 },
          ],
        },
        {
          say: 'Then the man came by. “No more tricks? Good. Let us go and find your sheep.”',
          hold: 0.9,
          do: [
            { who: 'man', enter: 'right', at: [470, 606], to: 0.3 },
            { who: 'man', talk: true, from: 0.34 },
            { who: 'boy', look: '', from: 0.85 },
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
      say: 'They found every one. And from that day on, the boy told the truth.',
      do: [
        { who: 'boy', look: 'wave', from: 0.5 },
        { sfx: 'baa', at: 0.8, gain: 0.4 },
      ],
    }),
  ],
} satisfies StoryScript
