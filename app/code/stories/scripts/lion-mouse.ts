// The Lion and the Mouse: a big lion lets a little mouse go, and she gnaws him out of a net.
import type { Position, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'
import { BUBBLE, bubble } from './bubbles'

const MORAL = 'A little friend can be a big help.'

/** Where the lion lies on his side, and where his feet are when he gets up. */
const BED: Position = [770, 652]
const UP: Position = [800, 600]
/** Where the end of his arm is, and where her feet dangle when his paw is round her. */
const PAW: Position = [908, 502]
const CAUGHT: Position = [926, 520]
/** Under the tree with the hunter's net in its leaves. */
const TRAP: Position = [940, 600]

export default {
  id: 'lion-mouse',
  title: 'The Lion and the Mouse',
  moral: MORAL,
  icon: '🦁',
  tune: 'jungle',
  tuneGain: 0.19,
  cast: {
    bubble: BUBBLE,
    // The lion that she speaks of.
    friend: { sticker: 'toon:lion' },
    lion: { sticker: 'toon:lion', size: 1.45 },
    net: { sticker: 'thing:film-net', size: 1.1 },
    // Herself, as she tells it.
    helper: { sticker: 'toon:mouse' },
    zzz: { sticker: 'thing:zzz', size: 0.5, idle: 'float' },
    mouse: { sticker: 'toon:mouse', size: 0.9 },
    // The lion's, in front of her. It is among the net's pictures.
    paw: { sticker: 'thing:film-net', size: 0.33 },
    heart: { sticker: 'thing:heart' },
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
      set: { lion: { at: BED, turn: 0.25, look: 'sleep+rest' }, zzz: { at: [960, 430], dance: 'float' } },
      lines: [
        {
          say: 'One hot day, a great big lion was having a great big sleep.',
          do: [{ sfx: 'snore', at: 0.3, gain: 0.45 }],
        },
        {
          say: 'Along came a little mouse in a hurry. She ran right over his head!',
          do: [
            { who: 'mouse', look: '+aside' },
            { who: 'mouse', enter: 'left', at: [570, 655], dance: 'run', to: 0.38 },
            // Over his legs and his belly, and up onto his cheek.
            { who: 'mouse', move: [720, 462], arc: 50, dance: 'run', from: 0.4, to: 0.54 },
            { who: 'mouse', move: [855, 408], arc: 30, dance: 'run', from: 0.54, to: 0.66 },
            { who: 'mouse', dance: 'hop', from: 0.66, to: 0.78 },
            { who: 'mouse', move: [1050, 610], arc: 60, dance: 'run', from: 0.78, to: 0.94 },
            { who: 'zzz', hide: true, from: 0.66 },
            { sfx: 'boing', at: 0.4, gain: 0.5 },
            { sfx: 'squeak', at: 0.74, gain: 0.5 },
          ],
        },
        {
          say: 'The lion woke up with a roar! He caught the mouse and held her tight.',
          do: [
            { who: 'lion', look: 'angry+claws+aside' },
            { who: 'lion', move: UP, turn: -0.25, dance: 'none', to: 0.1 },
            { sfx: 'lionRoar', at: 0.08, gain: 0.6 },
            { who: 'mouse', look: 'scared+aside', flip: true, dance: 'shake' },
            { who: 'lion', look: 'angry+grip+aside', from: 0.45 },
            { who: 'mouse', show: CAUGHT, from: 0.45 },
            { who: 'paw', show: PAW, look: 'paw', from: 0.45 },
          ],
        },
        {
          say: '“Please let me go!” squeaked the mouse. “One day I will help you!”',
          do: [
            { who: 'mouse', look: 'sad+aside', dance: 'none', talk: true },
            // He is in trouble, and she gnaws him free.
            ...bubble([955, 384], {
              friend: { by: [-36, 78], size: 0.76, look: 'sad+tears' },
              net: { by: [-36, 90], size: 0.58, look: 'over' },
              helper: { by: [90, 86], size: 0.6, look: 'angry+rope+aside', flip: true },
            }, { size: 1.45, from: 0.1, to: 1.1 }),
            { who: 'net', look: 'opened', from: 0.5 },
            { who: 'friend', look: 'happy+aside', from: 0.5 },
            { sfx: 'mouseSqueaks', at: 0.02, gain: 0.4 },
          ],
        },
        {
          say: 'The lion laughed. “A little thing like you? Help me?” But he let her go.',
          do: [
            { who: 'lion', look: 'happy+grip+aside', to: 0.76 },
            { who: 'lion', look: 'happy+high+aside', from: 0.76 },
            { who: 'lion', talk: true, from: 0.31, to: 0.7 },
            { sfx: 'bigLaugh', at: 0.02, gain: 0.45 },
            { who: 'mouse', look: 'surprised+aside', to: 0.76 },
            { who: 'paw', hide: true, from: 0.76 },
            // He has put her down, and she waves to him.
            { who: 'mouse', show: [965, 612], size: 0.9, look: 'happy+high+aside', flip: true, from: 0.76 },
            { who: 'mouse', look: 'happy+aside', flip: false, from: 0.92 },
            { who: 'mouse', exit: 'right', dance: 'run', from: 0.92, to: 1.13 },
          ],
        },
      ],
    },
    {
      bg: 'savanna',
      set: { lion: { at: [250, 600], look: '+aside' }, net: { at: [990, 278], size: 0.45 } },
      lines: [
        {
          say: 'The next day, along came the lion. He did not see the net in the tree.',
          hold: 0.1,
          do: [
            { who: 'lion', move: TRAP, to: 0.85 },
            { who: 'net', dance: 'wiggle', from: 0.7 },
            { sfx: 'swoop', at: 0.86, gain: 0.6 },
          ],
        },
        {
          say: 'Down came the net! He pushed and he pulled, but he could not get out.',
          do: [
            { who: 'net', dance: 'none' },
            { who: 'net', move: [TRAP[0], 626], size: 1.1, to: 0.14 },
            { who: 'net', look: 'over', from: 0.14 },
            { sfx: 'thud', at: 0.14, gain: 0.6 },
            { who: 'lion', look: 'surprised' },
            { who: 'lion', look: 'angry', from: 0.3 },
            { who: 'lion', dance: 'shake', from: 0.2 },
          ],
        },
        {
          say: 'He roared as loud as a lion can. Would anybody come and help?',
          do: [
            { sfx: 'lionRoar', at: 0.05, gain: 0.6 },
            { who: 'lion', look: 'angry+claws', dance: 'shake', to: 0.5 },
            { who: 'lion', look: 'sad+tears', dance: 'none', from: 0.5 },
          ],
        },
        {
          say: 'Somebody did! The little mouse came, as fast as her legs could carry her.',
          do: [
            { who: 'mouse', look: 'surprised+aside' },
            { who: 'mouse', enter: 'right', at: [1182, 618], size: 1.1, dance: 'run', flip: true, to: 0.7 },
            { who: 'lion', look: 'surprised+rest+aside', from: 0.6 },
            { sfx: 'mouseSqueaks', at: 0.5, gain: 0.4 },
          ],
        },
        {
          say: 'Nibble, nibble, nibble went her sharp little teeth, until there was a hole.',
          do: [
            { who: 'mouse', look: '+aside' },
            { who: 'mouse', move: [1112, 630], to: 0.12 },
            { who: 'mouse', look: 'angry+rope+aside', dance: 'nod', from: 0.12 },
            { who: 'lion', look: '+down+aside' },
            { sfx: 'munch', at: 0.25, gain: 0.5 },
            { sfx: 'chatter', at: 0.6, gain: 0.4 },
            { who: 'net', look: 'opened', from: 0.6 },
            { who: 'lion', look: 'happy+aside', from: 0.65 },
          ],
        },
        {
          say: 'Off came the net! The lion was free, and they both jumped for joy.',
          do: [
            { sfx: 'rulerTwang', at: 0.02, gain: 0.6 },
            // He tosses it over his shoulder.
            { who: 'net', move: [600, 630], size: 0.9, arc: 190, turn: -1, to: 0.24 },
            { who: 'net', look: 'heap', from: 0.22 },
            { who: 'lion', look: 'happy+aside' },
            { who: 'lion', dance: 'cheer', from: 0.3 },
            { who: 'mouse', look: 'happy+aside', dance: 'none' },
            { who: 'mouse', dance: 'jump', from: 0.3 },
          ],
        },
        {
          say: '“Thank you, little friend,” said the lion. “I was wrong to laugh.”',
          hold: 0.9,
          do: [
            { who: 'lion', dance: 'none', look: 'happy+beg+down+aside' },
            { who: 'mouse', dance: 'none', look: '+up+aside' },
            { who: 'lion', talk: true, to: 0.65 },
            { who: 'heart', show: [1080, 380], size: 0.35, dance: 'pulse', from: 0.3 },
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
