// The Ant and the Grasshopper: one works all summer and one plays, and in winter they share.
import type { StoryAction, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'There is a time to work and a time to play.'

/** The ant brings a sack across the field and puts it away in her hill. */
const CARRY: StoryAction[] = [
  { who: 'ant', enter: 'left', at: [925, 600], steady: true, to: 0.92 },
  { who: 'sack', ride: 'ant', by: [56, -26], dance: 'walk', to: 0.92 },
  { who: 'sack', hide: true, from: 0.94 },
]

/** One tap on the ant's door, from this moment of a line. */
const knock = (from: number): StoryAction[] => [
  { who: 'grasshopper', turn: 0.03, from, to: from + 0.04 },
  { who: 'grasshopper', turn: -0.03, from: from + 0.04, to: from + 0.08 },
]

export default {
  id: 'ant-grasshopper',
  title: 'The Ant and the Grasshopper',
  moral: MORAL,
  icon: '🐜',
  tune: 'happy-hoedown',
  tuneGain: 0.38,
  cast: {
    anthill: { sticker: 'thing:anthill', size: 1.3 },
    grasshopper: { sticker: 'toon:grasshopper', size: 1.3 },
    ant: { sticker: 'toon:ant', size: 1.05 },
    sack: { sticker: 'thing:grain-sack', size: 0.42 },
  },
  scenes: [
    titlePage('The Ant and\nthe Grasshopper', {
      set: { ant: { at: [175, 612], size: 1.15 }, grasshopper: { at: [1105, 612], size: 1.2 } },
      do: [
        { who: 'ant', look: 'wave' },
        { who: 'grasshopper', dance: 'rock' },
      ],
    }),
    {
      bg: 'summer-field',
      weather: 'music',
      set: { grasshopper: { at: [560, 600], dance: 'rock' }, anthill: [1065, 612] },
      lines: [
        { say: 'All summer long, the grasshopper made music and danced in the sun.' },
        { say: 'All summer long, the ant carried food to her home, one bag at a time.', do: CARRY },
        {
          say: '“Why work on such a lovely day?” he called. “Come and dance with me!”',
          do: [
            { who: 'grasshopper', talk: true },
            { who: 'grasshopper', look: 'wave', from: 0.5, to: 1 },
          ],
        },
        {
          say: '“Winter is coming,” said the ant. “You should put some food away too.”',
          do: [
            { who: 'ant', talk: true },
            { who: 'ant', look: 'point', from: 0.5, to: 1 },
          ],
        },
        {
          say: 'But he just laughed and jumped up and down. So she went back to work.',
          do: [
            { sfx: 'giggle', at: 0.05, gain: 0.45 },
            { who: 'grasshopper', dance: 'jump', from: 0.1, to: 0.6 },
            { who: 'ant', exit: 'left', flip: true, from: 0.4 },
          ],
        },
      ],
    },
    {
      bg: 'autumn-field',
      weather: 'leaves',
      set: { grasshopper: { at: [400, 600], dance: 'rock' }, anthill: [1065, 612] },
      lines: [{ say: 'The leaves came down. Still he played, and still she worked and worked.', do: CARRY }],
    },
    {
      bg: 'winter-field',
      weather: 'snow',
      set: { anthill: { at: [1010, 612], look: 'snow' } },
      lines: [
        {
          say: 'Then came the snow. The grasshopper had nothing to eat. He was so cold!',
          do: [
            { sfx: 'wind', at: 0, gain: 0.35 },
            // He shivers along: the steps of a walk would put the smile back on his face.
            { who: 'grasshopper', enter: 'left', at: [380, 600], dance: 'shake', from: 0.15, to: 0.85 },
            { who: 'grasshopper', look: 'sad', from: 0.15 },
            { who: 'grasshopper', dance: 'shake', from: 0.86 },
          ],
        },
        {
          say: 'He went to the ant’s little house, and he knocked. Was she at home?',
          do: [
            { who: 'grasshopper', move: [900, 622], dance: 'shake', to: 0.55 },
            // He reaches out, leans on the door twice, and steps back to wait.
            { who: 'grasshopper', look: 'sad+point', from: 0.6, to: 0.84 },
            ...knock(0.62),
            ...knock(0.7),
            { who: 'grasshopper', move: [760, 600], dance: 'shake', from: 0.84, to: 1.05 },
            { sfx: 'knockKnock', at: 0.66, gain: 0.6 },
          ],
        },
        {
          say: '“I should have listened to you. Please, may I have something to eat?”',
          do: [{ who: 'grasshopper', talk: true }],
        },
        {
          say: 'Out came the ant. She thought for a while. And then she began to smile.',
          do: [
            { sfx: 'doorCreak', at: 0.02, gain: 0.5 },
            { who: 'ant', show: [1005, 606], from: 0.05 },
            { who: 'ant', move: [905, 606], from: 0.05, to: 0.22 },
            { who: 'ant', look: 'think', from: 0.1, to: 0.55 },
            { who: 'ant', look: 'happy', from: 0.55 },
          ],
        },
        {
          say: '“I have enough for two. Play me a song, and help me next summer!”',
          do: [
            { who: 'ant', talk: true },
            // One of the bags of summer.
            { who: 'sack', show: [962, 608], from: 0.04 },
            { who: 'sack', move: [838, 610], arc: 30, from: 0.08, to: 0.3 },
            { who: 'grasshopper', dance: 'none' },
            { who: 'grasshopper', look: 'happy', from: 0.35 },
          ],
        },
        {
          say: 'So he played, and she danced. It was the best winter they ever had.',
          hold: 1.2,
          do: [
            // The look with the fiddle held high.
            { who: 'grasshopper', look: 'wave', dance: 'rock' },
            { who: 'grasshopper', move: [690, 600], dance: 'rock', to: 0.15 },
            { who: 'ant', dance: 'cheer', from: 0.2 },
            { sfx: 'applause', at: 0.75, gain: 0.35 },
          ],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        ant: { at: [490, 612], size: 1.1, dance: 'cheer' },
        grasshopper: { at: [790, 612], size: 1.15, dance: 'rock' },
      },
    }),
  ],
} satisfies StoryScript
