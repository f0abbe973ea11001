// The Town Mouse and the Country Mouse: the town has cake, but it also has a cat.
import type { Position, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'Better plain and safe than fancy and scared.'

/** The foot of the mouse hole that is painted on the dining room's wall. */
const HOLE: Position = [876, 482]

export default {
  id: 'town-country-mouse',
  title: 'The Town Mouse and the Country Mouse',
  moral: MORAL,
  icon: '🐭',
  tune: 'happy-carousel',
  cast: {
    bread: { sticker: 'thing:plain-table', size: 1.35 },
    feast: { sticker: 'thing:feast-table', size: 1.5 },
    country: { sticker: 'toon:country-mouse', size: 1.25 },
    town: { sticker: 'toon:town-mouse', size: 1.25 },
    cat: { sticker: 'toon:cat', size: 1.6 },
  },
  scenes: [
    titlePage('The Town Mouse\nand the\nCountry Mouse', {
      set: { town: { at: [170, 612], size: 1.2 }, country: { at: [1110, 612], size: 1.2 } },
      do: [
        { who: 'town', look: 'wave' },
        { who: 'country', look: 'wave', from: 0.4 },
      ],
    }),
    {
      bg: 'country-cottage',
      set: { bread: [560, 614], country: [810, 600] },
      lines: [
        {
          say: 'A little mouse lived in a little house, far out in the country.',
          do: [{ who: 'country', dance: 'wave', from: 0.3, to: 0.9 }],
        },
        {
          say: 'Who was that at the door? It was her cousin, all the way from town!',
          do: [
            { sfx: 'knockKnock', at: 0, gain: 0.55 },
            { who: 'town', enter: 'left', at: [300, 600], from: 0.25, to: 0.9 },
            { who: 'country', look: 'happy', from: 0.5 },
          ],
        },
        {
          say: '“Come in and eat with me!” She showed him the good, plain bread.',
          do: [
            { who: 'country', talk: true, to: 0.4 },
            { who: 'country', look: 'point', flip: true, from: 0.4, to: 1 },
          ],
        },
        {
          say: '“Is that all? Come to town with me. We have cake every day!”',
          do: [
            { who: 'town', look: 'think', to: 0.3 },
            { who: 'town', talk: true },
            { who: 'town', look: 'cheer', from: 0.6, to: 1 },
          ],
        },
      ],
    },
    {
      bg: 'country-road',
      lines: [
        {
          say: 'So off they went, one behind the other, down the long road to town.',
          do: [
            { sfx: 'footsteps', at: 0.1, gain: 0.45 },
            { who: 'town', enter: 'left', at: [840, 600], steady: true },
            { who: 'country', enter: 'left', at: [560, 600], steady: true, from: 0.08 },
          ],
        },
      ],
    },
    {
      bg: 'town-dining-room',
      set: { feast: [560, 628] },
      lines: [
        {
          say: 'They came into a great big room, in a great big house. And what a dinner!',
          do: [
            { who: 'town', enter: 'right', at: [930, 606], size: 0.95, to: 0.55 },
            { who: 'country', enter: 'right', at: [1095, 606], size: 0.95, from: 0.1, to: 0.65 },
            { who: 'country', look: 'surprised', from: 0.7 },
            { sfx: 'wow', at: 0.72, gain: 0.45 },
          ],
        },
        {
          say: 'Up to the table! They had a bit of this, and a bit of that.',
          do: [
            { who: 'country', look: 'happy' },
            { who: 'town', move: [430, 458], arc: 190, dance: 'none', to: 0.25 },
            { who: 'country', move: [715, 458], arc: 150, dance: 'none', from: 0.05, to: 0.3 },
            { who: 'town', dance: 'hop', from: 0.4, to: 1 },
            { who: 'country', dance: 'hop', from: 0.45, to: 1 },
            { sfx: 'munch', at: 0.45, gain: 0.5 },
            { sfx: 'munch', at: 0.72, gain: 0.5 },
          ],
        },
        {
          say: 'Then the door flew open, and in jumped a great big hungry cat!',
          do: [
            { sfx: 'doorSlam', at: 0.25, gain: 0.6 },
            { who: 'cat', enter: 'left', at: [230, 630], dance: 'jump', from: 0.3, to: 0.65 },
            { who: 'town', look: 'scared', from: 0.4 },
            { who: 'country', look: 'scared', from: 0.45 },
            { sfx: 'meow', at: 0.62, gain: 0.6 },
          ],
        },
        {
          say: 'Run! Run to the hole in the wall! They got there just in time.',
          do: [
            { sfx: 'mouseSqueaks', at: 0.02, gain: 0.45 },
            { who: 'town', move: HOLE, size: 0.24, dance: 'run', from: 0.15, to: 0.5 },
            { who: 'town', hide: true, from: 0.52 },
            { who: 'country', move: HOLE, size: 0.24, dance: 'run', from: 0.2, to: 0.56 },
            { who: 'country', hide: true, from: 0.58 },
            // Her face in the hole.
            { who: 'country', show: [HOLE[0], HOLE[1] + 2], size: 0.17, look: 'scared', dance: 'shake', from: 0.6 },
            { who: 'cat', move: [740, 630], dance: 'run', from: 0.3, to: 0.75 },
            { who: 'cat', look: 'angry', from: 0.75 },
          ],
        },
        {
          say: 'They kept as quiet as two mice can, until the cat went away.',
          do: [
            { sfx: 'heartbeat', at: 0.1, gain: 0.6 },
            { who: 'cat', exit: 'left', from: 0.2 },
          ],
        },
        {
          say: 'They came out. “Your cake is nice, but your cat is not. I am going home!”',
          do: [
            { who: 'country', show: HOLE, look: '', dance: 'none' },
            { who: 'country', move: [960, 606], size: 0.95, to: 0.16 },
            { who: 'town', show: HOLE, look: '', from: 0.04 },
            { who: 'town', move: [1110, 606], size: 0.95, from: 0.04, to: 0.22 },
            { who: 'country', talk: true, from: 0.22 },
            { who: 'town', look: 'sad', from: 0.6 },
          ],
        },
      ],
    },
    {
      bg: 'country-cottage',
      set: { bread: [560, 614], country: { at: [810, 600], look: 'happy' } },
      lines: [
        {
          say: 'Home again! No cake, and no cat. Her bread had never tasted so good.',
          hold: 1,
          do: [{ who: 'country', dance: 'cheer', from: 0.3, to: 0.85 }],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        country: { at: [510, 612], size: 1.2, look: 'happy' },
        town: { at: [780, 612], size: 1.2, look: 'wave' },
      },
    }),
  ],
} satisfies StoryScript
