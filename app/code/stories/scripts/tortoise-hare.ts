// The Tortoise and the Hare: the fast one takes a nap, and the slow one takes the cup.
import type { StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'Slow and steady wins the race.'

export default {
  id: 'tortoise-hare',
  title: 'The Tortoise and the Hare',
  moral: MORAL,
  icon: '🐢',
  tune: 'bouncy',
  tuneGain: 0.2,
  cast: {
    start: { sticker: 'thing:start-flag', size: 1.5 },
    finish: { sticker: 'thing:finish-line', size: 2.2 },
    trophy: { sticker: 'thing:trophy', size: 0.75 },
    bear: { sticker: 'toon:bear', size: 1.35 },
    mouse: { sticker: 'toon:mouse', size: 1.1 },
    fox: { sticker: 'toon:fox', size: 1.25 },
    hare: { sticker: 'toon:hare-racer', size: 1.35 },
    tortoise: { sticker: 'toon:tortoise', size: 1.35 },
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
      set: { hare: [300, 600], tortoise: [960, 600] },
      lines: [
        {
          say: 'The hare was fast. He ran all the way there, and all the way back!',
          do: [
            { who: 'hare', move: [1120, 600], dance: 'run', from: 0.3, to: 0.6 },
            { who: 'hare', move: [300, 600], dance: 'run', flip: true, from: 0.64, to: 0.95 },
            { who: 'hare', flip: false, from: 0.95 },
            { sfx: 'zoomPast', at: 0.3, gain: 0.5 },
            { sfx: 'zoomPast', at: 0.64, gain: 0.5 },
          ],
        },
        {
          say: 'He laughed at the poor old tortoise. “You are as slow as a stone!”',
          do: [
            { who: 'hare', look: 'happy' },
            { who: 'hare', look: 'happy+point', from: 0.45 },
            { who: 'hare', talk: true, from: 0.55 },
            { who: 'tortoise', look: 'sad', from: 0.65 },
          ],
        },
        {
          say: 'But the tortoise only smiled. “Then let us have a race, you and I!”',
          do: [
            { who: 'hare', look: 'happy' },
            { who: 'tortoise', look: 'happy' },
            // Where the race is to go.
            { who: 'tortoise', look: 'happy+point', from: 0.5 },
            { who: 'tortoise', talk: true, from: 0.45 },
            { who: 'hare', look: 'surprised', from: 0.6 },
            { sfx: 'boing', at: 0.62, gain: 0.5 },
          ],
        },
      ],
    },
    {
      bg: 'race-track',
      set: {
        start: [165, 612],
        hare: [400, 600],
        tortoise: [590, 600],
        fox: [835, 585],
        bear: [1025, 560],
        mouse: [1175, 590],
      },
      lines: [
        {
          say: 'All their friends came to watch. The fox called out. “Ready? Steady? Go!”',
          do: [
            { who: 'bear', dance: 'cheer', to: 0.5 },
            { who: 'mouse', dance: 'hop', from: 0.1, to: 0.6 },
            { who: 'fox', talk: true, from: 0.5 },
            { who: 'fox', look: 'cheer', from: 0.55 },
            { sfx: 'beep', at: 0.62, gain: 0.5 },
            { sfx: 'beep', at: 0.76, gain: 0.5 },
            { sfx: 'beepGo', at: 0.9, gain: 0.5 },
          ],
        },
        {
          say: 'Off went the hare! The tortoise took one step. And then one more.',
          do: [
            { who: 'hare', exit: 'right', dance: 'run', to: 0.28 },
            { sfx: 'zoomPast', at: 0, gain: 0.6 },
            { who: 'fox', look: '', from: 0.3 },
            { who: 'tortoise', move: [690, 604], steady: true, from: 0.35 },
          ],
        },
      ],
    },
    {
      bg: 'oak-glade',
      lines: [
        {
          say: 'Soon the hare was far, far ahead. He stopped under a tree to think.',
          do: [
            { who: 'hare', enter: 'left', at: [450, 600], dance: 'run', to: 0.55 },
            { who: 'hare', look: 'think', from: 0.7 },
          ],
        },
        {
          say: '“I have time for a little nap.” And soon he was fast asleep.',
          do: [
            { who: 'hare', talk: true, to: 0.45 },
            { sfx: 'yawn', at: 0.3, gain: 0.5 },
            { who: 'hare', dance: 'sleep', from: 0.62 },
            { sfx: 'snore', at: 0.8, gain: 0.45 },
          ],
        },
        {
          say: 'Step by step, along came the tortoise. Step by step, he went right past.',
          do: [
            { who: 'tortoise', enter: 'left', at: [720, 612], steady: true, to: 0.55 },
            { who: 'tortoise', exit: 'right', steady: true, from: 0.55 },
          ],
        },
        {
          say: 'Then the hare woke up. It was very late! He had forgotten the race!',
          do: [
            { who: 'hare', dance: 'none' },
            { who: 'hare', look: 'surprised', from: 0.05 },
            { sfx: 'boing', at: 0.05, gain: 0.5 },
            { who: 'hare', look: 'scared', from: 0.7 },
          ],
        },
      ],
    },
    {
      bg: 'race-track',
      set: { finish: [1000, 614], bear: [130, 565], mouse: [275, 590], fox: [420, 575], tortoise: [650, 600] },
      lines: [
        {
          say: 'The tortoise was almost there. The hare ran as he had never run before!',
          do: [
            { who: 'tortoise', move: [860, 600], steady: true },
            { who: 'hare', enter: 'left', at: [570, 600], dance: 'run', look: 'surprised', from: 0.25, to: 0.95 },
            { sfx: 'runningFeet', at: 0.25, gain: 0.5 },
          ],
        },
        {
          say: 'But he was too late. The tortoise won, and everybody cheered!',
          hold: 1.6,
          do: [
            { who: 'tortoise', move: [1000, 600], steady: true, to: 0.35 },
            { who: 'tortoise', dance: 'cheer', from: 0.36 },
            { who: 'bear', dance: 'cheer', from: 0.36 },
            { who: 'fox', dance: 'cheer', from: 0.36 },
            { who: 'mouse', dance: 'jump', from: 0.36 },
            { who: 'hare', look: 'sad', from: 0.4 },
            { sfx: 'fanfare', at: 0.36, gain: 0.3 },
            { sfx: 'applause', at: 0.7, gain: 0.4 },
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
