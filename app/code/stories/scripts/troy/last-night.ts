// How the Tale of Troy ends: the horse opens, the city falls, and those who are left go looking for home.
import type { ActorAction, StoryScene } from '../../script'
import { chapterCard, GROUND as G, inLove, seesInCloud, seesInside } from './staging'

/** Short enough for one line of the last card: a second would go behind the horse. */
export const MORAL = 'A small quarrel can grow into a big war.'

/** Into the open gate, growing smaller, and gone. */
const marchesIn = (who: string, x: number, from: number, to: number): ActorAction[] => [
  { who, move: [x, 480], size: 0.42, dance: 'march', from, to },
  { who, hide: true, from: to + 0.01 },
]

/** Out of the open gate, near enough for everybody to see the face, and away to the right. */
const goesAway = (who: string, from: number, look = 'sad+aside'): ActorAction[] => [
  { who, show: [640, 492], size: 0.4, look, from },
  { who, move: [700, G + 5], size: 1.25, steady: true, from, to: from + 0.34 },
  { who, exit: 'right', steady: true, from: from + 0.34, to: from + 1 },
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
      trojanA: { at: [960, G + 5], look: 'sleep' },
      trojanB: { at: [1120, G + 10], look: 'sleep' },
    },
    lines: [
      {
        say: 'The children were in bed. Everybody was asleep. Then the secret door opened.',
        do: [
          { sfx: 'snore', gain: 0.35 },
          seesInside(610, 470, 0.1),
          { who: 'clangA', hide: true, from: 0.66 },
          { sfx: 'trapdoor', at: 0.7, gain: 0.45 },
          { who: 'horse', look: 'hatch', from: 0.72 },
        ],
      },
      {
        say: 'Down came Odysseus. Down came his men, as quiet as mice.',
        do: [
          { sfx: 'tiptoe', at: 0.1, gain: 0.4 },
          { who: 'greekA', show: [614, 505], size: 0.42 },
          { who: 'greekA', move: [614, 575], size: 0.5, to: 0.2 },
          { who: 'greekA', move: [340, G + 10], size: 1, from: 0.2, to: 0.5 },
          { who: 'greekA', look: '+aside', from: 0.5 },
          { who: 'odysseus', show: [614, 505], size: 0.42, from: 0.3 },
          { who: 'odysseus', move: [614, 575], size: 0.5, from: 0.3, to: 0.5 },
          { who: 'odysseus', move: [490, G + 5], size: 1, from: 0.5, to: 0.8 },
          { who: 'odysseus', look: '+aside', flip: true, from: 0.8 },
        ],
      },
      {
        by: 'odysseus',
        say: 'Do not wake them up! Now run and open the gate.',
        hold: 0.9,
        do: [
          { who: 'odysseus', look: '+aside', flip: true },
          { who: 'odysseus', look: 'point+aside', flip: true, from: 0.4 },
          // To the great gate behind him.
          { who: 'greekA', flip: true, from: 0.45 },
          { who: 'greekA', move: [112, 500], size: 0.66, dance: 'run', from: 0.5, to: 0.95 },
          { who: 'greekA', look: 'cheer', from: 0.97 },
        ],
      },
    ],
  },
  {
    bg: 'troy-gates-night',
    tail: 0.1,
    set: { myrmidon: { at: [95, G + 10], look: '+aside' } },
    lines: [
      {
        say: 'Outside, the Greek army had come creeping back in the dark.',
        do: [
          { sfx: 'tiptoe', at: 0.1, gain: 0.4 },
          ...['agamemnon', 'menelaus', 'ajax'].map(who => ({ who, look: '+aside' })),
          { who: 'myrmidon', move: [525, G + 10], steady: true, to: 0.8 },
          { who: 'agamemnon', enter: 'left', at: [400, G], steady: true, to: 0.88 },
          { who: 'menelaus', enter: 'left', at: [275, G + 15], steady: true, from: 0.2, to: 0.96 },
          { who: 'ajax', enter: 'left', at: [122, G + 5], size: 1.4, steady: true, from: 0.55, to: 1 },
        ],
      },
    ],
  },
  {
    bg: 'troy-gates-night-open',
    lead: 0.1,
    set: {
      // He has opened it, and waves them in.
      greekA: { at: [640, 485], size: 0.45, look: 'wave' },
      agamemnon: { at: [400, G], look: '+aside' },
      menelaus: { at: [275, G + 15], look: '+aside' },
      myrmidon: { at: [525, G + 10], look: '+aside' },
      ajax: { at: [122, G + 5], size: 1.4, look: '+aside' },
    },
    lines: [
      {
        say: 'The great gates opened. And after ten long years, the Greeks walked in.',
        hold: 0.8,
        do: [
          { sfx: 'castleDoor', gain: 0.4 },
          { sfx: 'legionMarch', at: 0.3, gain: 0.35 },
          { who: 'greekA', hide: true, from: 0.55 },
          ...marchesIn('myrmidon', 640, 0.25, 0.8),
          ...marchesIn('agamemnon', 620, 0.35, 0.9),
          ...marchesIn('menelaus', 660, 0.45, 1),
          { who: 'ajax', move: [560, 560], size: 0.85, dance: 'march', from: 0.5, to: 1.15 },
          // Before long the city burns.
          { who: 'tools', show: [1170, 224], size: 0.6, look: 'fire', dance: 'pulse', from: 0.9 },
        ],
      },
    ],
  },
  {
    bg: 'troy-dawn-smoke',
    weather: 'embers',
    every: 4,
    tune: 'troy-lament',
    // He looks for his wife among all those who come out.
    set: { menelaus: { at: [250, G + 5], size: 1.25, look: 'sad+aside+empty' } },
    lines: [
      {
        // They are all safe: nobody need ask what became of the baby.
        say: 'By morning Troy had fallen. Its people went away, and the war was over.',
        hold: 2.4,
        do: [
          { sfx: 'cityFire', gain: 0.25 },
          ...goesAway('hecuba', 0),
          ...goesAway('priam', 0.12),
          ...goesAway('andromache', 0.3, 'sad+tears+aside'),
          ...goesAway('cassandra', 0.95),
          { who: 'helen', show: [640, 492], size: 0.4, look: 'sad+aside', flip: true, from: 0.42 },
          { who: 'helen', move: [480, G + 5], size: 1.25, steady: true, from: 0.42, to: 0.72 },
          { who: 'menelaus', look: 'surprised+aside+empty', from: 0.5 },
          { who: 'menelaus', look: '+aside+empty', from: 0.78 },
          // She takes his hand. Nobody laughs beside those who cry.
          { who: 'menelaus', move: [275, G + 5], dance: 'none', from: 0.76, to: 0.9 },
          { who: 'helen', move: [415, G + 5], dance: 'none', from: 0.76, to: 0.9 },
          { who: 'helen', look: '+aside', from: 0.88 },
        ],
      },
    ],
  },
]

export const AFTER_THE_WAR: StoryScene[] = [
  {
    bg: 'troy-after-the-war',
    chapter: 'After the War',
    tune: 'troy-ida',
    set: { shipA: [300, 590] },
    lines: [
      {
        say: 'Helen and her king made friends again, and they went home to Sparta.',
        hold: 1.1,
        do: [
          // Hand in hand from Troy to the ship, and away.
          { who: 'menelaus', show: [690, G], flip: true, look: 'happy+aside+empty' },
          { who: 'helen', show: [802, G], flip: true, look: 'happy+aside' },
          inLove(746, 0.05),
          { who: 'menelaus', move: [480, G], steady: true, from: 0.1, to: 0.6 },
          { who: 'helen', move: [592, G], steady: true, from: 0.1, to: 0.6 },
          { who: 'clangA', move: [536, 398], steady: true, from: 0.1, to: 0.6 },
          ...['shipA', 'menelaus', 'helen', 'clangA'].map(who => ({ who, hide: true, from: 0.65 })),
          { who: 'ship', show: [225, 480], size: 1.3, flip: true, from: 0.65 },
          { who: 'ship', exit: 'left', steady: true, from: 0.78, to: 1.6 },
          { who: 'menelaus', show: [260, 410], size: 0.5, look: 'happy+empty', from: 0.65 },
          { who: 'menelaus', ride: 'ship', by: [-30, -96], dance: 'still', from: 0.65, to: 1.5 },
          { who: 'helen', show: [320, 410], size: 0.5, look: 'wave', flip: false, from: 0.65 },
          { who: 'helen', ride: 'ship', by: [32, -96], dance: 'still', from: 0.65, to: 1.5 },
          { who: 'clangA', show: [290, 270], size: 0.4, from: 0.65 },
          { who: 'clangA', ride: 'ship', by: [0, -232], dance: 'still', from: 0.65, to: 1.5 },
        ],
      },
    ],
  },
  {
    bg: 'troy-dawn-smoke',
    tune: 'troy-theme',
    lines: [
      {
        say: 'Aeneas of Troy got away too, with his old father on his back and his little boy.',
        hold: 0.6,
        do: [
          // Out of the gate, and away from it.
          { who: 'aeneas', look: 'sad+aside+carrying' },
          { who: 'aeneas', show: [650, G + 5], size: 1.35, flip: true },
          { who: 'aeneas', move: [360, G + 5], steady: true, to: 1.2 },
          { who: 'ascanius', look: 'sad+aside' },
          { who: 'ascanius', show: [850, G + 10], size: 1.2, flip: true },
          { who: 'ascanius', move: [560, G + 10], steady: true, to: 1.2 },
        ],
      },
    ],
  },
  {
    bg: 'troy-open-sea',
    lines: [
      {
        say: 'They found a ship, and they sailed far away to look for a new home.',
        hold: 0.8,
        do: [
          { sfx: 'shipCreak', at: 0.1, gain: 0.35 },
          { who: 'ship', show: [1150, 665], size: 2.3, flip: true },
          { who: 'ship', move: [130, 665], dance: 'still', steady: true, to: 1.2 },
          { who: 'aeneas', show: [1150, 560], size: 0.78, look: 'point+aside+empty', flip: true },
          { who: 'aeneas', ride: 'ship', by: [0, -172], dance: 'still', to: 1.2 },
          { who: 'anchises', show: [1150, 560], size: 0.72, look: 'happy' },
          { who: 'anchises', ride: 'ship', by: [100, -174], dance: 'still', to: 1.2 },
          { who: 'ascanius', show: [1150, 560], size: 0.72, look: 'cheer' },
          { who: 'ascanius', ride: 'ship', by: [-112, -174], dance: 'still', to: 1.2 },
        ],
      },
    ],
  },
  {
    bg: 'roman-forum',
    lead: 0.2,
    set: {
      eagle: { at: [640, 625], size: 1.25 },
      tools: { at: [1010, 610], size: 1.25, look: 'half-built' },
      ascanius: { at: [830, G + 10], size: 1.1, look: '+aside' },
      girl: { at: [420, G], look: 'happy+aside+empty' },
      boy: { at: [290, G + 10], look: 'happy+aside+empty' },
    },
    lines: [
      {
        say: 'Long, long after, his children’s children built a great city. Its name was Rome.',
        hold: 1.4,
        do: [
          // A boy who looks just like Ascanius builds the last house of it.
          ...[0.05, 0.18, 0.31, 0.44].map(from => ({ who: 'ascanius', look: 'point+aside', from, to: from + 0.07 })),
          { who: 'ascanius', dance: 'nod', to: 0.58 },
          { who: 'tools', look: 'house', from: 0.6 },
          { who: 'ascanius', look: 'cheer', from: 0.64 },
          { who: 'girl', look: 'cheer+empty', from: 0.7 },
          { who: 'boy', look: 'cheer+empty', from: 0.74 },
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
          { who: 'ship', show: [1200, 665], size: 2.1, flip: true },
          { who: 'ship', move: [500, 665], dance: 'still', steady: true, to: 0.7 },
          { who: 'ship', move: [250, 665], steady: true, from: 0.7, to: 1.25 },
          { who: 'odysseus', show: [1200, 560], size: 0.85, look: '+aside', flip: true },
          { who: 'odysseus', ride: 'ship', by: [0, -158], dance: 'still', to: 1.25 },
          { sfx: 'seagull', at: 0.3, gain: 0.3 },
          // Where he wants to be.
          { ...seesInCloud(500, 0.3, 'home'), size: 0.72 },
          { who: 'dust', ride: 'ship', by: [0, -335], dance: 'still', from: 0.3, to: 1.25 },
          { who: 'odysseus', look: 'wave', from: 0.75 },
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
        do: [
          // The children who have heard the tale have understood it.
          { who: 'girl', show: [560, 612], size: 0.62, look: 'happy+aside+empty', from: 0.5 },
          { who: 'boy', show: [720, 612], size: 0.62, look: 'happy+aside+empty', flip: true, from: 0.5 },
          { who: 'apple', show: [640, 604], size: 0.42, from: 0.5 },
          // Half for each of them.
          { who: 'apple', look: 'halves', from: 0.7 },
          { who: 'apple', dance: 'pulse', from: 0.7 },
          { sfx: 'theEnd', at: 0.75, gain: 0.35 },
        ],
      },
    ],
  },
]
