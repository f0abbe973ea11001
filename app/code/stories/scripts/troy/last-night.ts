// How the Tale of Troy ends: the horse opens, the city falls, and those who are left go looking for home.
import type { ActorAction, StoryScene } from '../../script'
import { chapterCard, GROUND as G } from './staging'

/** Short enough for one line of the last card: a second would go behind the horse. */
export const MORAL = 'A small quarrel can grow into a big war.'

/** Into the open gate, growing smaller, and gone. */
const marchesIn = (who: string, x: number, from: number, to: number): ActorAction[] => [
  { who, move: [x, 480], size: 0.42, dance: 'march', from, to },
  { who, hide: true, from: to + 0.01 },
]

export const THE_LAST_NIGHT: StoryScene[] = [
  chapterCard(8, 'The Last Night of Troy', { horse: { at: [640, 650], size: 1.3, look: 'hatch' } }),
  {
    bg: 'troy-city-night',
    weather: 'stars',
    every: 4,
    tune: 'troy-horse',
    set: {
      horse: [640, 610],
      girl: { at: [230, G + 20], look: 'sleep' },
      trojanA: { at: [960, G + 15], look: 'sleep' },
      trojanB: { at: [1120, G + 20], look: 'sleep' },
    },
    lines: [
      {
        say: 'The whole city was asleep. Then, very slowly, the secret door opened.',
        do: [
          { sfx: 'snore', gain: 0.35 },
          { sfx: 'trapdoor', at: 0.7, gain: 0.45 },
          { who: 'horse', look: 'hatch', from: 0.72 },
        ],
      },
      {
        say: 'Down came Odysseus. Down came his men, as quiet as mice.',
        do: [
          { sfx: 'tiptoe', at: 0.1, gain: 0.4 },
          { who: 'odysseus', show: [640, 470], size: 0.55 },
          { who: 'odysseus', move: [480, G + 10], size: 1, dance: 'none', to: 0.4 },
          { who: 'odysseus', look: 'happy', from: 0.4 },
          { who: 'greekA', show: [640, 470], size: 0.55, from: 0.3 },
          { who: 'greekA', move: [780, G + 15], size: 1, dance: 'none', from: 0.3, to: 0.7 },
        ],
      },
      {
        by: 'odysseus',
        say: 'Do not wake them up! Now run and open the gate.',
        do: [
          { who: 'odysseus', look: 'point', flip: true, from: 0.4 },
          { who: 'greekA', exit: 'left', dance: 'run', from: 0.55, to: 1.12 },
        ],
      },
    ],
  },
  {
    bg: 'troy-gates-night',
    tail: 0.1,
    lines: [
      {
        say: 'Outside, the Greek army had come creeping back in the dark.',
        do: [
          { sfx: 'tiptoe', at: 0.1, gain: 0.4 },
          { who: 'greekB', enter: 'left', at: [460, G + 10], to: 0.8 },
          { who: 'agamemnon', enter: 'left', at: [330, G], from: 0.16, to: 0.88 },
          { who: 'menelaus', enter: 'left', at: [200, G + 15], from: 0.34, to: 0.96 },
        ],
      },
    ],
  },
  {
    bg: 'troy-gates-night-open',
    lead: 0.1,
    set: { agamemnon: [330, G], menelaus: [200, G + 15], greekB: [460, G + 10] },
    lines: [
      {
        say: 'The great gates opened. And after ten long years, the Greeks walked in.',
        hold: 0.8,
        do: [
          { sfx: 'castleDoor', gain: 0.4 },
          { sfx: 'legionMarch', at: 0.3, gain: 0.35 },
          ...marchesIn('greekB', 640, 0.25, 0.8),
          ...marchesIn('agamemnon', 620, 0.35, 0.9),
          ...marchesIn('menelaus', 660, 0.45, 1),
        ],
      },
    ],
  },
  {
    bg: 'troy-dawn-smoke',
    weather: 'embers',
    every: 4,
    tune: 'troy-lament',
    lines: [
      {
        say: 'By morning the sky was full of smoke. Troy had fallen. The war was over.',
        hold: 1.4,
        do: [{ sfx: 'cityFire', gain: 0.25 }],
      },
    ],
  },
]

export const AFTER_THE_WAR: StoryScene[] = [
  {
    bg: 'troy-beach',
    chapter: 'After the War',
    tune: 'troy-ida',
    set: { shipA: [300, 590] },
    lines: [
      {
        say: 'Helen and her king made friends again, and they went home to Sparta.',
        do: [
          { who: 'menelaus', enter: 'right', at: [620, G], to: 0.65 },
          { who: 'helen', enter: 'right', at: [760, G + 5], from: 0.08, to: 0.7 },
          { who: 'menelaus', look: 'happy', from: 0.65 },
          { who: 'helen', look: 'happy', from: 0.7 },
        ],
      },
    ],
  },
  {
    bg: 'troy-plain',
    tune: 'troy-theme',
    lines: [
      {
        say: 'A Trojan called Aeneas got away, with his old father on his back and his little boy at his side.',
        do: [
          { who: 'aeneas', enter: 'right', at: [520, G], steady: true, flip: true, from: 0.1, to: 0.9 },
          { who: 'anchises', show: [1500, G], size: 0.68 },
          { who: 'anchises', ride: 'aeneas', by: [58, -104], dance: 'still', from: 0.1 },
          { who: 'ascanius', enter: 'right', at: [690, G + 10], steady: true, from: 0.15, to: 0.95 },
        ],
      },
    ],
  },
  {
    bg: 'troy-open-sea',
    lines: [
      {
        say: 'He found a ship, and he sailed far away to look for a new home.',
        do: [
          { sfx: 'shipCreak', at: 0.1, gain: 0.35 },
          { who: 'ship', show: [1500, 620], flip: true },
          { who: 'ship', move: [-300, 620], dance: 'rock', steady: true, to: 1.1 },
          { who: 'aeneas', show: [1500, 560], size: 0.42 },
          { who: 'aeneas', ride: 'ship', by: [10, -95], dance: 'still', to: 1.1 },
        ],
      },
    ],
  },
  {
    bg: 'roman-forum',
    lead: 0.2,
    set: { eagle: [640, 650] },
    lines: [
      {
        say: 'Long, long after, his children’s children built a great city. Its name was Rome.',
        hold: 1.4,
        do: [
          { who: 'eagle', dance: 'pulse', from: 0.75, to: 1.2 },
          { sfx: 'romanHorn', at: 0.95, gain: 0.4 },
        ],
      },
    ],
  },
  {
    bg: 'troy-open-sea',
    set: { island: [1060, 560] },
    lines: [
      {
        say: 'And Odysseus? His way home took ten years. But that is another story.',
        hold: 1,
        do: [
          { who: 'ship', show: [1450, 620], flip: true },
          { who: 'ship', move: [560, 620], dance: 'rock', steady: true, to: 0.6 },
          { who: 'ship', move: [-300, 620], steady: true, from: 0.75, to: 1.2 },
          { who: 'odysseus', show: [1450, 560], size: 0.42 },
          { who: 'odysseus', ride: 'ship', by: [10, -95], dance: 'still', to: 1.2 },
          { sfx: 'seagull', at: 0.3, gain: 0.3 },
          { who: 'odysseus', look: 'wave', from: 0.6 },
        ],
      },
    ],
  },
  {
    bg: 'paper-greek-key',
    card: { title: 'The End', sub: MORAL, y: 200 },
    tune: 'troy-theme',
    set: {
      horse: { at: [640, 600], size: 1.3 },
      hector: { at: [400, 604], size: 0.9, dance: 'bow' },
      achilles: { at: [880, 604], size: 0.9, dance: 'bow' },
      patroclus: { at: [1040, 604], size: 0.85, dance: 'wave' },
      priam: { at: [250, 604], size: 0.85, look: 'happy' },
    },
    lines: [
      {
        say: `${MORAL} So if you have an apple, share it!`,
        hold: 2,
        do: [{ sfx: 'theEnd', at: 0.75, gain: 0.35 }],
      },
    ],
  },
]
