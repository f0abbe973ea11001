// The Tortoise and the Hare: the fast one takes a nap, and the slow one takes the cup.
import type { ActorAction, Position, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'
import { BUBBLE, bubble } from './bubbles'

const MORAL = 'Slow and steady wins the race.'

/** Where the hare leans on the trunk of the oak. */
const NAP: Position = [308, 612]

/** The dust that the hare leaves behind him, on his left (-1) or his right. */
const puffs = (side: number, from: number, to: number): ActorAction[] => [
  { who: 'dust', flip: side > 0, from },
  { who: 'dust', ride: 'hare', by: [150 * side, -10], from, to },
  { who: 'dust', hide: true, from: to + 0.02 },
]

export default {
  id: 'tortoise-hare',
  title: 'The Tortoise and the Hare',
  moral: MORAL,
  icon: '🐢',
  tune: 'bouncy',
  tuneGain: 0.2,
  cast: {
    bubble: BUBBLE,
    start: { sticker: 'thing:start-flag', size: 1.5 },
    finish: { sticker: 'thing:film-finish-line', size: 2.2, look: 'ribbon' },
    trophy: { sticker: 'thing:trophy', size: 0.75 },
    // They watch from the grass behind the road.
    bear: { sticker: 'toon:bear', size: 1.05 },
    mouse: { sticker: 'toon:mouse', size: 0.95 },
    fox: { sticker: 'toon:fox', size: 1 },
    dust: { sticker: 'emoji:💨', size: 0.7 },
    hare: { sticker: 'toon:hare-racer', size: 1.35 },
    tortoise: { sticker: 'toon:tortoise', size: 1.35 },
    zzz: { sticker: 'thing:zzz', size: 0.5, idle: 'float' },
    // What they speak of.
    snail: { sticker: 'emoji:🐌' },
    slow: { sticker: 'toon:tortoise' },
    fast: { sticker: 'toon:hare-racer' },
    flag: { sticker: 'thing:finish-line' },
  },
  scenes: [
    titlePage('The Tortoise\nand the Hare', {
      set: { tortoise: { at: [185, 612], size: 1.25 }, hare: { at: [1100, 612], size: 1.2 } },
      do: [
        { who: 'hare', dance: 'cheer' },
        { who: 'tortoise', look: 'wave' },
      ],
    }),
    {
      bg: 'meadow',
      set: { hare: { at: [300, 600], look: '+aside' }, tortoise: { at: [960, 620], look: '+aside', flip: true } },
      lines: [
        {
          say: 'The hare was fast. Zoom! There he went. Zoom! Back he came!',
          do: [
            // Past the tortoise, out of sight, and there again.
            { who: 'hare', exit: 'right', dance: 'run', steady: true, from: 0.3, to: 0.5 },
            ...puffs(-1, 0.3, 0.5),
            { who: 'hare', look: 'happy+aside+mirrored', flip: true, from: 0.6 },
            { who: 'hare', enter: 'right', at: [300, 600], dance: 'run', steady: true, from: 0.6, to: 0.8 },
            ...puffs(1, 0.6, 0.8),
            { who: 'hare', look: 'happy+aside', flip: false, from: 0.84 },
            { who: 'tortoise', look: 'surprised+aside', from: 0.42 },
            { sfx: 'zoomPast', at: 0.3, gain: 0.5 },
            { sfx: 'zoomPast', at: 0.64, gain: 0.5 },
          ],
        },
        {
          say: 'He laughed at the poor old tortoise. “You’re as slow as a snail!”',
          do: [
            { who: 'hare', look: 'happy+point+aside' },
            { who: 'hare', talk: true, from: 0.58 },
            ...bubble([375, 300], {
              slow: { by: [-57, 70], size: 0.82, look: 'walk1+aside' },
              snail: { by: [64, 64], size: 0.5, flip: true },
            }, { size: 1.25, from: 0.55 }),
            { who: 'tortoise', look: '+aside', to: 0.6 },
            { who: 'tortoise', look: 'sad+aside', from: 0.6 },
          ],
        },
        {
          say: 'But the tortoise only smiled. “Then let’s have a race, just you and me!”',
          do: [
            { who: 'hare', look: '+aside' },
            { who: 'tortoise', look: '+aside' },
            { who: 'tortoise', talk: true, from: 0.5 },
            ...bubble([895, 370], {
              flag: { by: [0, 84], size: 0.92 },
              fast: { by: [-40, 84], size: 0.5, look: 'run1' },
              slow: { by: [36, 84], size: 0.5, look: 'run2' },
            }, { size: 1.4, flip: true, from: 0.48 }),
            { who: 'hare', look: 'surprised+aside', from: 0.6 },
            { sfx: 'boing', at: 0.62, gain: 0.5 },
          ],
        },
      ],
    },
    {
      bg: 'race-track',
      set: {
        start: [165, 612],
        hare: { at: [400, 622], look: '+aside' },
        tortoise: { at: [560, 634], look: '+aside' },
        fox: { at: [786, 546], look: '+aside', flip: true },
        bear: { at: [896, 540], look: '+aside', flip: true },
        mouse: { at: [988, 526], look: '+aside', flip: true },
      },
      lines: [
        {
          say: 'All their friends came to watch. The fox called out, “Ready! Steady! Go!”',
          do: [
            { who: 'bear', dance: 'cheer', to: 0.5 },
            { who: 'mouse', dance: 'hop', from: 0.1, to: 0.6 },
            { who: 'hare', look: '+aside+run1', from: 0.5 },
            { who: 'tortoise', look: 'happy+aside+run1', from: 0.5 },
            { who: 'fox', talk: true, from: 0.57 },
            { who: 'fox', look: 'wave+aside', from: 0.5, to: 0.85 },
            { who: 'fox', look: 'cheer+aside', from: 0.85 },
            { sfx: 'beep', at: 0.62, gain: 0.5 },
            { sfx: 'beep', at: 0.76, gain: 0.5 },
            { sfx: 'beepGo', at: 0.9, gain: 0.5 },
          ],
        },
        {
          say: 'Off went the hare! The tortoise took one step. And then another.',
          do: [
            { who: 'hare', look: 'happy+aside' },
            { who: 'hare', exit: 'right', dance: 'run', steady: true, to: 0.42 },
            ...puffs(-1, 0, 0.42),
            { sfx: 'zoomPast', at: 0, gain: 0.6 },
            ...['fox', 'bear', 'mouse'].map(who => ({ who, look: 'surprised+aside', flip: false, from: 0.15 })),
            ...['fox', 'bear', 'mouse'].map(who => ({ who, look: '+aside', flip: true, from: 0.5 })),
            { who: 'tortoise', look: '+aside' },
            { who: 'tortoise', move: [650, 634], steady: true, from: 0.3 },
          ],
        },
      ],
    },
    {
      bg: 'oak-glade',
      lines: [
        {
          say: 'Soon the hare was far, far ahead. He looked back. No tortoise anywhere!',
          do: [
            { who: 'hare', look: 'happy+aside' },
            { who: 'hare', enter: 'left', at: [480, 610], dance: 'run', steady: true, to: 0.4 },
            { who: 'hare', look: '+peer+aside+mirrored', flip: true, from: 0.42 },
          ],
        },
        {
          say: '“I have time for a little nap,” he said. And soon he was fast asleep.',
          do: [
            { who: 'hare', look: 'sleep+cheer+mirrored', to: 0.34 },
            { who: 'hare', talk: true, to: 0.34 },
            { sfx: 'yawn', at: 0.1, gain: 0.5 },
            { who: 'hare', move: NAP, look: '+aside+mirrored', from: 0.34, to: 0.54 },
            { who: 'hare', look: 'sleep+sit+hug+mirrored', from: 0.54 },
            { who: 'zzz', show: [420, 372], from: 0.62 },
            { sfx: 'snore', at: 0.8, gain: 0.45 },
          ],
        },
        {
          say: 'Step by step, along came the tortoise. Step by step, he went right past.',
          hold: 2.3,
          do: [
            { who: 'tortoise', look: '+aside' },
            { who: 'tortoise', enter: 'left', at: [720, 630], steady: true, to: 0.84 },
            { who: 'tortoise', exit: 'right', steady: true, from: 0.84, to: 1.5 },
          ],
        },
        {
          say: 'Then the hare woke up. Oh dear! He had slept much too long!',
          do: [
            { who: 'zzz', hide: true },
            { who: 'hare', look: 'surprised+aside', flip: false, from: 0.05 },
            { sfx: 'boing', at: 0.05, gain: 0.5 },
            ...bubble([400, 320], {
              flag: { by: [0, 66], size: 0.66 },
              slow: { by: [0, 66], size: 0.42, look: 'walk1+aside' },
            }, { look: 'think', size: 1.3, from: 0.4 }),
            { who: 'hare', look: 'scared+aside', from: 0.45 },
          ],
        },
      ],
    },
    {
      bg: 'race-track',
      set: {
        finish: [1000, 626],
        bear: { at: [312, 548], look: '+aside' },
        mouse: { at: [408, 550], look: '+aside' },
        fox: { at: [206, 552], look: '+aside' },
        tortoise: { at: [600, 634], look: '+aside' },
      },
      lines: [
        {
          say: 'The tortoise was nearly there. The hare ran and ran, as fast as he could!',
          do: [
            { who: 'tortoise', move: [680, 634], steady: true, to: 1.07 },
            { who: 'hare', look: 'scared+hot+aside', from: 0.25 },
            { who: 'hare', enter: 'left', at: [525, 624], dance: 'run', from: 0.25, to: 0.98 },
            { sfx: 'runningFeet', at: 0.25, gain: 0.5 },
          ],
        },
        {
          say: 'But the hare was too late. The tortoise won, and everybody cheered!',
          hold: 1.6,
          do: [
            // He runs through the ribbon as it is told.
            { who: 'tortoise', move: [790, 634], steady: true, to: 0.5 },
            { who: 'finish', look: 'won', from: 0.5 },
            { who: 'tortoise', look: 'happy+aside', from: 0.5 },
            { who: 'tortoise', move: [1000, 634], steady: true, from: 0.5, to: 0.76 },
            { who: 'hare', look: 'scared+hot+aside' },
            { who: 'hare', move: [600, 624], dance: 'run', to: 0.36 },
            { who: 'hare', look: 'sad+hot+aside', from: 0.36 },
            { who: 'tortoise', dance: 'cheer', from: 0.76 },
            { who: 'bear', dance: 'cheer', from: 0.55 },
            { who: 'fox', dance: 'cheer', from: 0.55 },
            { who: 'mouse', look: 'cheer+aside', dance: 'jump', from: 0.55 },
            { sfx: 'fanfare', at: 0.5, gain: 0.2 },
            { sfx: 'applause', at: 0.7, gain: 0.34 },
          ],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        tortoise: { at: [470, 612], size: 1.15, dance: 'cheer' },
        trophy: [640, 604],
        hare: { at: [810, 612], size: 1.1, look: 'happy' },
      },
      do: [{ who: 'hare', look: 'wave', from: 0.5 }],
    }),
  ],
} satisfies StoryScript
