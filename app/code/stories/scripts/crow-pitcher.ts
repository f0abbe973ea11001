// The Crow and the Pitcher: pebble by pebble, a thirsty crow brings the water up to her beak.
import type { Position, StoryAction, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'Little by little, the job is done.'

/** From the crow's feet to the pebble that she carries. */
const BEAK: Position = [4, -92]

/** The pitcher is taller than she is. Fluttering here, she has her beak at its mouth. */
const RIM: Position = [705, 462]

/** The crow fetches a pebble and drops it in, between the moments `a` and `b` of a line. */
function trip(pebble: string, a: number, b: number): StoryAction[] {
  const at = (u: number) => a + (b - a) * u
  return [
    { who: 'crow', move: [430, 600], dance: 'run', flip: true, from: at(0), to: at(0.26) },
    { who: pebble, ride: 'crow', by: BEAK, dance: 'run', from: at(0.3), to: at(0.7) },
    { who: 'crow', move: [640, 600], dance: 'run', flip: false, from: at(0.36), to: at(0.68) },
    { who: pebble, move: [762, 348], arc: 110, from: at(0.7), to: at(0.86) },
    { who: pebble, move: [762, 545], from: at(0.86), to: at(0.97) },
    { sfx: 'pop', at: at(0.95), gain: 0.5 },
    { who: pebble, hide: true, from: at(0.98) },
  ]
}

export default {
  id: 'crow-pitcher',
  title: 'The Crow and the Pitcher',
  moral: MORAL,
  icon: '🏺',
  tune: 'sleepy',
  tuneGain: 0.17,
  cast: {
    pile: { sticker: 'thing:pebbles', size: 0.5 },
    pitcher: { sticker: 'thing:pitcher', size: 1.2 },
    crow: { sticker: 'toon:crow', size: 1.15 },
    pebble1: { sticker: 'thing:pebble', size: 0.13 },
    pebble2: { sticker: 'thing:pebble', size: 0.13 },
    pebble3: { sticker: 'thing:pebble', size: 0.13 },
  },
  scenes: [
    titlePage('The Crow and\nthe Pitcher', {
      set: { crow: { at: [185, 612], size: 1.15 }, pitcher: { at: [1100, 612], size: 1.25 } },
      do: [{ who: 'crow', look: 'wave' }],
    }),
    {
      bg: 'dry-garden',
      weather: 'heat',
      // With its handle counted in, the pitcher's middle lies to the right of its neck.
      set: { pitcher: [771, 606], pile: [300, 614] },
      lines: [
        {
          say: 'One hot, hot day, a crow came flying into a dry old garden.',
          do: [
            { who: 'crow', enter: 'left', at: [520, 600], dance: 'float', arc: 150, from: 0.15, to: 0.95 },
            // The look with the wings spread.
            { who: 'crow', look: 'surprised', to: 0.95 },
          ],
        },
        {
          say: 'Poor crow! She had not had a drop to drink all day.',
          do: [
            { who: 'crow', look: 'sad' },
            { sfx: 'caw', at: 0.3, gain: 0.4 },
          ],
        },
        {
          say: 'But what was that? A tall pitcher! And there was water at the bottom!',
          do: [
            { who: 'crow', look: 'surprised', from: 0.1, to: 0.5 },
            { who: 'crow', move: [625, 600], dance: 'hop', from: 0.15, to: 0.45 },
            { who: 'crow', look: 'happy', from: 0.5 },
          ],
        },
        {
          say: 'She flew to the top to drink, but the water was too far down. Oh dear.',
          do: [
            { who: 'crow', look: 'surprised', dance: 'fly', from: 0.1, to: 0.94 },
            { who: 'crow', move: RIM, turn: 0.07, dance: 'fly', from: 0.1, to: 0.35 },
            { who: 'crow', move: [625, 600], turn: -0.07, dance: 'fly', from: 0.8, to: 0.94 },
            { who: 'crow', look: 'sad', from: 0.94 },
            { sfx: 'uhOh', at: 0.82, gain: 0.45 },
          ],
        },
        {
          say: 'She looked at the water. She looked at the stones. She had an idea!',
          do: [
            { who: 'crow', look: 'think' },
            { who: 'crow', flip: true, from: 0.35 },
            { who: 'crow', look: 'surprised', from: 0.68 },
            { sfx: 'ding', at: 0.68, gain: 0.5 },
            { who: 'crow', dance: 'jump', from: 0.7, to: 1 },
          ],
        },
        {
          say: 'She took one little stone, and she tossed it into the water.',
          do: [{ who: 'crow', look: '' }, ...trip('pebble1', 0, 0.9)],
        },
        {
          say: 'She got a second stone, and down it fell. Then she went to get one more.',
          do: [
            ...trip('pebble2', 0.05, 0.52),
            { who: 'pitcher', look: 'half', from: 0.52 },
            ...trip('pebble3', 0.54, 1),
          ],
        },
        {
          say: 'With every stone the water came up, and up, all the way to the top!',
          do: [
            { sfx: 'slideUp', at: 0.4, gain: 0.4 },
            { who: 'pitcher', look: 'full', from: 0.6 },
            { who: 'crow', look: 'happy', from: 0.6 },
            { who: 'crow', dance: 'hop', from: 0.6, to: 1 },
          ],
        },
        {
          say: 'At last she could have a long, cool drink of water. What a clever crow!',
          hold: 1.2,
          do: [
            { who: 'crow', move: [655, 600], to: 0.15 },
            { who: 'crow', look: 'cheer', dance: 'fly', from: 0.15, to: 0.9 },
            // Tipped further than before, so that her beak meets the water.
            { who: 'crow', move: [738, 462], turn: 0.13, dance: 'fly', from: 0.15, to: 0.3 },
            { sfx: 'slurp', at: 0.3, gain: 0.5 },
            { sfx: 'gulp', at: 0.5, gain: 0.5 },
            { who: 'crow', move: [625, 600], turn: -0.13, dance: 'fly', from: 0.8, to: 0.9 },
            { who: 'crow', dance: 'cheer', from: 0.9 },
          ],
        },
      ],
    },
    lastPage(MORAL, {
      set: {
        crow: { at: [520, 612], size: 1.15, dance: 'cheer' },
        pitcher: { at: [790, 612], size: 1.1, look: 'full' },
      },
    }),
  ],
} satisfies StoryScript
