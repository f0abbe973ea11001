// The Fox and the Crow: sweet words win a piece of cheese.
import type { Position, StoryScript } from '../script'
import { lastPage, titlePage } from './book-pages'

const MORAL = 'Sweet words are not always true.'

/** On the old oak's long branch. */
const BRANCH: Position = [545, 258]
/** From the crow's feet to the cheese, whose tip is in her beak. */
const BEAK: Position = [27, -72]

export default {
  id: 'fox-crow',
  title: 'The Fox and the Crow',
  moral: MORAL,
  icon: '🦊',
  tune: 'funky',
  tuneGain: 0.2,
  poster: { bg: 'oak-glade', set: { crow: BRANCH, cheese: [572, 186], fox: [820, 600] } },
  cast: {
    crow: { sticker: 'toon:crow', size: 0.95 },
    fox: { sticker: 'toon:fox', size: 1.4 },
    cheese: { sticker: 'thing:cheese', size: 0.2 },
  },
  scenes: [
    titlePage('The Fox\nand the Crow', {
      set: { fox: { at: [185, 612], size: 1.25 }, crow: { at: [1100, 612], size: 1.15 } },
      do: [
        { who: 'fox', look: 'wave' },
        { who: 'crow', dance: 'hop' },
      ],
    }),
    {
      bg: 'oak-glade',
      lines: [
        {
          say: 'A black crow found some cheese. She flew with it to the old oak tree.',
          do: [
            { who: 'crow', enter: 'right', at: BRANCH, from: 0.05, to: 0.8, dance: 'float', arc: 70 },
            { who: 'crow', look: 'cheer', to: 0.8 },
            { who: 'cheese', ride: 'crow', by: BEAK, from: 0.05, to: 0.8, dance: 'float' },
          ],
        },
        {
          say: 'What a lovely piece of cheese! And it was all for her.',
          do: [{ who: 'crow', look: 'happy' }],
        },
        {
          say: 'Along came a hungry fox. He looked at the cheese, and he made a plan.',
          do: [
            { who: 'fox', enter: 'right', at: [820, 600], to: 0.5 },
            { who: 'fox', look: 'think', from: 0.6 },
            { sfx: 'hmm', at: 0.62, gain: 0.5 },
          ],
        },
        {
          say: '“Good morning, dear Crow! What bright eyes! What beautiful wings!”',
          do: [
            // Turned round, so that he waves and points up at the branch.
            { who: 'fox', flip: true, talk: true },
            { who: 'fox', look: 'wave', to: 0.45 },
            { who: 'fox', look: 'point', from: 0.5 },
          ],
        },
        {
          say: '“If only you could sing, you would be the queen of all the birds!”',
          do: [
            { who: 'fox', look: '', talk: true },
            { who: 'fox', look: 'cheer', from: 0.55, to: 1 },
          ],
        },
        {
          say: 'How proud she felt! She opened her mouth to sing. Down went the cheese!',
          do: [
            { who: 'crow', look: 'cheer', from: 0.1, to: 0.55 },
            // Her beak stays open for the whole song.
            { who: 'crow', look: 'talk', from: 0.55, to: 1 },
            { sfx: 'caw', at: 0.62, gain: 0.6 },
            { sfx: 'caw', at: 0.8, gain: 0.6 },
            { who: 'cheese', move: [620, 596], turn: 1, from: 0.64, to: 0.94 },
          ],
        },
        {
          say: 'The fox was quick. One step, one bite, and the cheese was all gone.',
          do: [
            { who: 'crow', look: 'surprised' },
            { who: 'crow', look: 'sad', from: 0.6 },
            { who: 'fox', look: '' },
            { who: 'fox', move: [720, 600], to: 0.3 },
            { who: 'fox', look: 'happy', from: 0.45 },
            { who: 'cheese', move: [730, 490], arc: 40, from: 0.3, to: 0.4 },
            { who: 'cheese', hide: true, from: 0.42 },
            { sfx: 'munch', at: 0.42, gain: 0.5 },
            { sfx: 'gulp', at: 0.75, gain: 0.5 },
          ],
        },
        {
          say: '“Thank you for the song. But the cheese was much better!” And off he ran.',
          hold: 0.9,
          do: [
            { sfx: 'giggle', at: 0.04, gain: 0.45 },
            { who: 'fox', talk: true, to: 0.8 },
            { who: 'fox', look: 'point', from: 0.45, to: 0.8 },
            { who: 'fox', exit: 'right', dance: 'run', flip: false, from: 0.84 },
          ],
        },
      ],
    },
    lastPage(MORAL, { set: { crow: { at: [640, 612], size: 1.15, look: 'think' } } }),
  ],
} satisfies StoryScript
