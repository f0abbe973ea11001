// The Lion and the Mouse: a big lion lets a little mouse go, and she gnaws him out of a net.
import type { StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'A little friend can be a big help.'

export default {
  id: 'lion-mouse',
  title: 'The Lion and the Mouse',
  moral: MORAL,
  icon: '🦁',
  tune: 'jungle',
  tuneGain: 0.19,
  cast: {
    lion: { sticker: 'toon:lion', size: 1.45 },
    net: { sticker: 'thing:net', size: 1.9 },
    mouse: { sticker: 'toon:mouse', size: 0.8 },
  },
  scenes: [
    titlePage('The Lion\nand the Mouse', {
      set: { lion: { at: [185, 612], size: 1.25 }, mouse: { at: [1100, 612], size: 0.95 } },
      do: [
        { who: 'lion', look: 'wave' },
        { who: 'mouse', dance: 'hop' },
      ],
    }),
    {
      bg: 'savanna',
      set: { lion: { at: [1000, 600], dance: 'sleep' } },
      lines: [
        {
          say: 'One hot day, a great big lion was having a great big sleep.',
          do: [{ sfx: 'snore', at: 0.3, gain: 0.45 }],
        },
        {
          say: 'Along came a little mouse in a hurry. She jumped right over his head!',
          do: [
            { who: 'mouse', enter: 'left', at: [700, 600], dance: 'run', to: 0.5 },
            { who: 'mouse', move: [1215, 600], arc: 440, dance: 'none', from: 0.55, to: 0.92 },
            { sfx: 'boing', at: 0.55, gain: 0.5 },
            { sfx: 'squeak', at: 0.74, gain: 0.5 },
          ],
        },
        {
          say: 'The lion woke up with a roar. He caught her, and he held her tight.',
          do: [
            { who: 'lion', dance: 'none', look: 'angry' },
            { sfx: 'lionRoar', at: 0.08, gain: 0.6 },
            { who: 'mouse', look: 'scared', from: 0.2 },
            // Up onto the paw that he holds out.
            { who: 'lion', look: 'angry+point', from: 0.5 },
            { who: 'mouse', move: [1116, 456], arc: 40, dance: 'none', from: 0.45, to: 0.6 },
            { who: 'mouse', dance: 'shake', from: 0.6 },
          ],
        },
        {
          say: '“Please let me go! If you do, then one day I will help you.”',
          do: [
            { who: 'mouse', talk: true },
            { sfx: 'mouseSqueaks', at: 0.02, gain: 0.4 },
          ],
        },
        {
          say: 'He laughed. “A little thing like you? Help me?” But he let her go.',
          do: [
            { who: 'lion', look: 'happy' },
            // His paw drops as he laughs.
            { who: 'mouse', move: [1165, 600], dance: 'none', to: 0.08 },
            { who: 'lion', talk: true, from: 0.2, to: 0.7 },
            { sfx: 'bigLaugh', at: 0.02, gain: 0.45 },
            { who: 'mouse', dance: 'none', look: 'happy', from: 0.72 },
            { who: 'mouse', exit: 'right', dance: 'run', from: 0.8 },
          ],
        },
      ],
    },
    {
      bg: 'savanna',
      set: { lion: [330, 600] },
      lines: [
        {
          say: 'The next day, the lion went for a walk. He did not look up.',
          hold: 0.1,
          do: [
            { who: 'lion', move: [640, 600], to: 0.85 },
            { sfx: 'swoop', at: 0.86, gain: 0.6 },
          ],
        },
        {
          say: 'Down came a net! He pushed and he pulled, but he could not get out.',
          do: [
            { who: 'net', enter: 'top', at: [640, 640], to: 0.22 },
            { sfx: 'thud', at: 0.22, gain: 0.6 },
            { who: 'lion', look: 'scared', from: 0.22 },
            { who: 'lion', dance: 'shake', from: 0.3 },
          ],
        },
        {
          say: 'He roared as loud as a lion can. Would anybody come to help?',
          do: [
            { sfx: 'lionRoar', at: 0.05, gain: 0.6 },
            // The look with the mouth wide open.
            { who: 'lion', look: 'surprised', to: 0.55 },
          ],
        },
        {
          say: 'Somebody did! It was the little mouse, as fast as her legs could go.',
          do: [
            { who: 'mouse', enter: 'right', at: [1030, 610], dance: 'run', flip: true, from: 0.1, to: 0.9 },
            { sfx: 'mouseSqueaks', at: 0.5, gain: 0.4 },
          ],
        },
        {
          say: 'She went to work with her sharp little teeth, until she had made a hole.',
          do: [
            { who: 'mouse', move: [830, 624], to: 0.2 },
            { who: 'mouse', dance: 'nod', from: 0.2, to: 1 },
            { sfx: 'munch', at: 0.25, gain: 0.5 },
            { sfx: 'chatter', at: 0.6, gain: 0.4 },
            { who: 'net', look: 'torn', from: 0.7 },
          ],
        },
        {
          say: 'Off came the net! The lion was free, and they both jumped for joy.',
          do: [
            { sfx: 'rulerTwang', at: 0.02, gain: 0.6 },
            { who: 'net', move: [230, 622], size: 0.8, turn: -0.06, arc: 150, from: 0.05, to: 0.4 },
            { who: 'lion', dance: 'none', look: 'happy', from: 0.05 },
            { who: 'lion', dance: 'cheer', from: 0.45 },
            { who: 'mouse', dance: 'jump', from: 0.45 },
          ],
        },
        {
          say: '“Thank you, little friend. I was wrong to laugh.” How proud she was!',
          hold: 0.9,
          do: [
            { who: 'lion', dance: 'none' },
            { who: 'mouse', dance: 'none' },
            { who: 'lion', talk: true, to: 0.65 },
            { who: 'mouse', look: 'cheer', from: 0.65 },
          ],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        lion: { at: [500, 612], size: 1.15, look: 'happy' },
        mouse: { at: [790, 612], size: 0.95, dance: 'cheer' },
      },
    }),
  ],
} satisfies StoryScript
