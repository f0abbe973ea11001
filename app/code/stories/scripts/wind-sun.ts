// The North Wind and the Sun: which of them can get a traveller out of his cloak?
import type { Position, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'It is strong to be gentle.'

/** Where the two hang in the sky. */
const WIND: Position = [250, 310]
const SUN: Position = [1030, 360]

export default {
  id: 'wind-sun',
  title: 'The North Wind and the Sun',
  moral: MORAL,
  icon: '🌞',
  tune: 'world-island',
  poster: { bg: 'frosty-road', set: { wind: { at: WIND, look: 'blow' }, sun: SUN, traveller: [640, 600] } },
  cast: {
    sun: { sticker: 'thing:sun-face', size: 1.25 },
    wind: { sticker: 'thing:north-wind', size: 1.3, flip: true },
    cloak: { sticker: 'thing:cloak', size: 0.42 },
    traveller: { sticker: 'toon:traveller', size: 1.3 },
    warm: { sticker: 'toon:traveller-warm', size: 1.3 },
  },
  scenes: [
    titlePage('The North Wind\nand the Sun', {
      set: {
        wind: { at: [185, 560], size: 1.1, dance: 'float' },
        sun: { at: [1100, 570], size: 1.1, dance: 'pulse' },
      },
    }),
    {
      bg: 'frosty-road',
      set: { wind: WIND, sun: SUN },
      lines: [
        {
          say: 'High in the sky lived the cold North Wind. And next door lived the Sun.',
          do: [
            { who: 'wind', dance: 'nod', to: 0.55 },
            { who: 'sun', dance: 'nod', from: 0.5, to: 1 },
          ],
        },
        {
          say: '“I am stronger than you!” said the Wind. “We shall see,” said the Sun.',
          do: [
            { who: 'wind', look: 'angry', dance: 'pulse', to: 0.5 },
            { who: 'sun', look: 'happy', from: 0.55 },
            { who: 'sun', dance: 'nod', from: 0.55, to: 1 },
          ],
        },
        {
          say: 'Just then a man came down the road, in a long, warm cloak.',
          do: [
            { sfx: 'footsteps', at: 0.05, gain: 0.4 },
            { who: 'traveller', enter: 'left', at: [520, 600], steady: true, to: 0.92 },
          ],
        },
        {
          say: '“Which of us can make him take it off?” said the Sun. “You may go first.”',
          do: [{ who: 'sun', dance: 'nod' }],
        },
      ],
    },
    {
      bg: 'frosty-road',
      weather: 'gale',
      set: { wind: { at: WIND, look: 'blow', dance: 'pulse' }, sun: SUN, traveller: [520, 600] },
      lines: [
        {
          say: 'The Wind began to blow. The air was full of ice and snow!',
          do: [
            { sfx: 'gale', at: 0, gain: 0.45 },
            { who: 'traveller', look: 'scared', dance: 'shake', from: 0.15 },
          ],
        },
        {
          say: 'But the harder he blew, the harder the man held on to his cloak.',
          do: [
            { sfx: 'wind', at: 0, gain: 0.45 },
            // The look with both fists at the edges of his cloak.
            { who: 'traveller', look: 'angry' },
            { who: 'traveller', move: [690, 600], dance: 'shake', steady: true },
          ],
        },
      ],
    },
    {
      bg: 'frosty-road',
      tail: 0.1,
      set: { wind: { at: WIND, look: 'tired' }, sun: SUN, traveller: [690, 600] },
      lines: [
        {
          say: 'At last the Wind was out of breath. He could not blow any more.',
          do: [
            { sfx: 'slideDown', at: 0.1, gain: 0.45 },
            { who: 'wind', size: 1.05, from: 0.1, to: 0.6 },
          ],
        },
        {
          say: '“My turn,” said the Sun. And softly, gently, she began to shine.',
          hold: 0.1,
          do: [
            { who: 'sun', look: 'shine', from: 0.35 },
            { sfx: 'shimmer', at: 0.35, gain: 0.45 },
            { who: 'sun', size: 1.5, from: 0.35 },
          ],
        },
      ],
    },
    {
      bg: 'country-road',
      weather: 'heat',
      lead: 0.2,
      set: {
        wind: { at: WIND, size: 1.05, look: 'tired' },
        sun: { at: SUN, size: 1.5, look: 'shine', dance: 'pulse' },
        traveller: [690, 600],
      },
      lines: [
        {
          say: 'The snow melted away. The man felt warm, and then he felt warmer.',
          do: [{ who: 'traveller', look: 'think', from: 0.35 }],
        },
        {
          say: 'Soon he was much too hot. “What a day!” And off came the cloak!',
          do: [
            { who: 'traveller', talk: true, from: 0.42, to: 0.6 },
            { who: 'traveller', hide: true, from: 0.7 },
            { who: 'warm', show: [690, 600], look: 'happy', from: 0.7 },
            { who: 'cloak', show: [855, 606], from: 0.7 },
            { sfx: 'zip', at: 0.7, gain: 0.5 },
          ],
        },
        {
          say: 'He sat down for a rest, and let the sun shine on his face.',
          do: [{ who: 'warm', look: 'sit', from: 0.2 }],
        },
        {
          say: 'And all she had done was smile. The Sun was the winner!',
          hold: 1.2,
          do: [
            { who: 'sun', look: 'happy' },
            { sfx: 'tada', at: 0.55, gain: 0.4 },
          ],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        sun: { at: [470, 606], size: 1.3, look: 'happy', dance: 'pulse' },
        warm: { at: [800, 612], size: 1.1, look: 'wave' },
      },
    }),
  ],
} satisfies StoryScript
