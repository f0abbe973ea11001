// How the Tale of Troy ends: the horse opens, the city falls, and those who are left go looking for home.
import type { ActorAction, Position, StoryScene } from '../../script'
import { chapterCard, GATE, GROUND as G, HORSE, inLove, ISLAND, seesInside } from './staging'

/** Short enough for one line of the last card: a second would go behind the horse. */
export const MORAL = 'A small quarrel can grow into a big war.'

/** Down the ladder under the horse, and away from it. */
const climbsDown = (who: string, from: number, to: Position): ActorAction[] => [
  { who, show: [620, 550], size: 0.55, from },
  { who, move: [620, 650], size: 0.85, from, to: from + 0.2 },
  { who, move: to, size: 1, from: from + 0.2, to: from + 0.48 },
]

/** From the ships up the beach. */
const comesAshore = (who: string, from: number, x: number): ActorAction[] => [
  { who, show: [838, 612], size: 0.72, look: '+aside', from },
  { who, move: [x, 668], size: 0.85, from, to: from + 0.24 },
]

/** Through the open gate, and gone. */
const marchesIn = (who: string, from: number, to: number, size = 0.85): ActorAction[] => [
  { who, move: [640, 590], size, dance: 'march', from, to },
  { who, hide: true, from: to + 0.01 },
]

/** Out of the burning city, near enough for everybody to see the face, and away to the right. */
const goesAway = (who: string, from: number, x: number, look = 'sad+aside'): ActorAction[] => [
  { who, show: [690, 496], size: 0.78, look, from },
  { who, move: [x, G + 10], size: 1.2, steady: true, from, to: from + 0.4 },
  { who, exit: 'right', steady: true, from: from + 0.4, to: from + 1.1 },
]

export const THE_LAST_NIGHT: StoryScene[] = [
  chapterCard(8, 'The Last Night of Troy', { horse: { at: [640, 650], size: 1.3, look: 'hatch' } }),
  {
    bg: 'troy-city-night',
    weather: 'stars',
    every: 4,
    tune: 'troy-horse',
    set: {
      horse: { at: [656, 664], size: HORSE },
      trojanA: { at: [1040, G + 15], look: 'sleep' },
      trojanB: { at: [1172, G + 20], look: 'sleep' },
    },
    lines: [
      {
        say: 'Everybody in Troy was fast asleep. Then, very softly, the secret door opened.',
        do: [
          { sfx: 'snore', gain: 0.35 },
          seesInside(618, 488, 0.1, 1.05),
          { who: 'clangA', hide: true, from: 0.66 },
          { sfx: 'trapdoor', at: 0.7, gain: 0.45 },
          { who: 'horse', look: 'hatch', from: 0.72 },
        ],
      },
      {
        say: 'Down came Odysseus. Down came his men, as quiet as mice.',
        do: [
          { sfx: 'tiptoe', at: 0.1, gain: 0.4 },
          ...climbsDown('odysseus', 0, [385, G + 20]),
          { who: 'odysseus', look: '+aside', from: 0.48 },
          ...climbsDown('greekA', 0.3, [255, G + 25]),
          { who: 'greekA', look: '+aside', from: 0.78 },
          ...climbsDown('greekB', 0.52, [130, G + 30]),
          { who: 'greekB', look: '+aside', from: 1 },
        ],
      },
      {
        by: 'odysseus',
        say: 'Don’t wake them up! Now run and open the gate.',
        hold: 0.9,
        do: [
          { who: 'odysseus', look: '+call+aside', flip: true },
          { who: 'odysseus', look: 'point+aside', flip: true, from: 0.4 },
          // To the great gate, by which the horse came in.
          { who: 'greekB', move: [72, 508], size: 0.5, dance: 'run', flip: true, from: 0.5, to: 0.9 },
          { who: 'greekA', move: [162, 508], size: 0.5, dance: 'run', flip: true, from: 0.52, to: 0.95 },
          ...['greekA', 'greekB'].map(who => ({ who, look: 'cheer', from: 0.97 })),
        ],
      },
    ],
  },
  {
    bg: 'troy-bay-night',
    lead: 1.4,
    tail: 0.1,
    set: {
      fleet: { at: [250, 580], size: 1.2, look: 'near' },
      island: ISLAND,
      // He lights a fire for them: it is time.
      tools: { at: [1200, 650], size: 0.58, look: 'fire', dance: 'pulse' },
      sinon: { at: [1090, 668], size: 0.85, look: 'wave', flip: true },
    },
    lines: [
      {
        say: 'Outside, in the dark, the Greek ships had come creeping back.',
        hold: 0.8,
        do: [
          { sfx: 'tiptoe', at: 0.1, gain: 0.4 },
          { who: 'fleet', move: [620, 600], size: 1.5, steady: true, to: 0.55 },
          ...comesAshore('agamemnon', 0.5, 990),
          ...comesAshore('menelaus', 0.62, 890),
        ],
      },
    ],
  },
  {
    bg: 'troy-gates-night',
    lead: 0.6,
    set: {
      gate: { ...GATE, look: 'night' },
      agamemnon: { at: [400, G], look: '+aside' },
      menelaus: { at: [275, G + 15], look: '+aside' },
      ajax: { at: [138, G + 5], size: 1.35, look: '+aside' },
    },
    lines: [
      {
        say: 'The great gate opened. And after ten long years, in walked the Greeks.',
        hold: 1.6,
        do: [
          { sfx: 'castleDoor', at: 0.1, gain: 0.4 },
          { sfx: 'legionMarch', at: 0.3, gain: 0.35 },
          // He has opened it, and waves them in.
          { who: 'gate', look: 'night-open', from: 0.14 },
          { who: 'greekA', show: [640, 592], size: 0.85, look: 'wave', from: 0.14 },
          { who: 'greekA', hide: true, from: 0.62 },
          ...marchesIn('agamemnon', 0.34, 0.7),
          ...marchesIn('menelaus', 0.44, 0.88),
          ...marchesIn('ajax', 0.54, 1.04, 1.12),
          // Before long the city burns: there are flames on its tower.
          { who: 'tools', show: [828, 146], size: 0.42, look: 'fire', dance: 'pulse', from: 0.88 },
        ],
      },
    ],
  },
  {
    bg: 'troy-dawn-smoke',
    weather: 'embers',
    every: 4,
    tune: 'troy-lament',
    lead: 0.8,
    lines: [
      {
        // They are all safe: nobody need ask what became of the baby.
        say: 'By morning Troy was burning. Its people had to leave, and the war was over.',
        hold: 1.8,
        do: [
          { sfx: 'cityFire', gain: 0.25 },
          ...goesAway('priam', 0, 950),
          ...goesAway('hecuba', 0.14, 800),
          ...goesAway('andromache', 0.28, 640, 'sad+tears+aside'),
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
    lead: 1.6,
    // He has thought of her for ten years.
    set: {
      shipA: { at: [190, 580], size: 1.4 },
      menelaus: { at: [480, G + 10], size: 1.3, look: 'sad+aside+empty' },
      dust: { at: [480, 330], size: 0.95, look: 'thought', dance: 'none' },
      helen: { at: [480, 256], size: 0.8, dance: 'none' },
    },
    lines: [
      {
        say: 'Paris had died, and Helen was sad. “Come home,” said Menelaus. And she did.',
        hold: 2,
        do: [
          { who: 'dust', hide: true, from: 0.27 },
          { who: 'helen', look: 'sad+aside', from: 0.28 },
          { who: 'helen', enter: 'right', at: [650, G + 10], size: 1.3, flip: true, from: 0.28, to: 0.54 },
          { who: 'menelaus', look: 'surprised+aside+empty', from: 0.32 },
          { who: 'menelaus', look: 'happy+hug+aside', from: 0.56 },
          { who: 'helen', look: 'happy+hug+aside', from: 0.58 },
          { ...inLove(565, 0.58), show: [565, 330], size: 0.6 },
          // Hand in hand on board, and away.
          ...['shipA', 'menelaus', 'helen', 'clangA'].map(who => ({ who, hide: true, from: 1 })),
          { who: 'ship', show: [225, 505], size: 1.55, flip: true, from: 1 },
          { who: 'ship', exit: 'left', steady: true, from: 1.15, to: 1.9 },
          { who: 'menelaus', show: [200, 410], size: 0.58, look: 'happy+empty', from: 1 },
          { who: 'menelaus', ride: 'ship', by: [-36, -116], dance: 'still', from: 1, to: 1.9 },
          { who: 'helen', show: [260, 410], size: 0.58, look: 'wave', flip: false, from: 1 },
          { who: 'helen', ride: 'ship', by: [40, -116], dance: 'still', from: 1, to: 1.9 },
          { who: 'clangA', show: [225, 250], size: 0.42, from: 1 },
          { who: 'clangA', ride: 'ship', by: [0, -270], dance: 'still', from: 1, to: 1.9 },
        ],
      },
    ],
  },
  {
    bg: 'troy-dawn-smoke',
    tune: 'troy-theme',
    lead: 1.2,
    set: {
      // The old man can't walk any further.
      anchises: { at: [620, G + 15], size: 1.5, look: 'sad+sit+empty' },
      aeneas: { at: [830, G + 15], size: 1.5, look: 'sad+bareheaded+empty+aside', flip: true },
      ascanius: { at: [430, G + 20], size: 1.5, look: 'sad+aside+empty' },
    },
    lines: [
      {
        say: 'Aeneas carried his old father out of Troy. His little boy walked beside them.',
        hold: 0.9,
        do: [
          { who: 'aeneas', move: [700, G + 15], to: 0.16 },
          { who: 'anchises', hide: true, from: 0.18 },
          { who: 'aeneas', look: 'sad+aside+carrying+bareheaded', from: 0.18 },
          { who: 'aeneas', move: [440, G + 15], size: 1.6, steady: true, from: 0.34, to: 1.15 },
          { who: 'ascanius', flip: true, from: 0.34 },
          { who: 'ascanius', move: [190, G + 20], size: 1.6, steady: true, from: 0.34, to: 1.15 },
        ],
      },
    ],
  },
  {
    bg: 'troy-new-land',
    set: {
      ship: { at: [1110, 665], size: 2, flip: true },
      ascanius: { at: [1014, 515], size: 0.68, look: '+aside+empty', flip: true, dance: 'none' },
      aeneas: { at: [1110, 515], size: 0.68, look: 'point+aside+empty+bareheaded', flip: true, dance: 'none' },
      anchises: { at: [1198, 515], size: 0.68, look: '+aside', flip: true, dance: 'none' },
      // What they look for.
      dust: { at: [1110, 345], size: 0.8, look: 'home', dance: 'none' },
    },
    lines: [
      {
        say: 'They found a ship and sailed far, far away to look for a new home.',
        hold: 2,
        do: [
          { sfx: 'shipCreak', at: 0.1, gain: 0.35 },
          { who: 'ship', move: [880, 665], dance: 'still', steady: true, to: 0.8 },
          ...([['ascanius', -96, -150], ['aeneas', 0, -150], ['anchises', 88, -150], ['dust', 0, -320]] as const).map(
            ([who, dx, dy]): ActorAction => ({ who, ride: 'ship', by: [dx, dy], dance: 'still', to: 0.82 }),
          ),
          { who: 'dust', hide: true, from: 0.84 },
          ...([['anchises', 352], ['aeneas', 468], ['ascanius', 580]] as const).flatMap(([who, x]) => [
            { who, show: [x, G + 20] as const, size: 1.05, flip: false, from: 0.86 },
            { who, look: who === 'aeneas' ? 'cheer+empty+bareheaded' : 'cheer+empty', from: 0.86 },
          ]),
          { who: 'tools', show: [202, 606], size: 1.4, look: 'half-built', from: 0.86 },
          { who: 'tools', look: 'house', from: 1.12 },
        ],
      },
    ],
  },
  {
    bg: 'troy-new-city',
    weather: 'days',
    every: 8,
    lead: 0.2,
    // Where the first house stands, and those who built it.
    set: {
      tools: { at: [202, 606], size: 1.4, look: 'house' },
      anchises: { at: [352, G + 20], size: 1.05, look: 'happy+empty' },
      aeneas: { at: [468, G + 20], size: 1.05, look: 'happy+empty+bareheaded' },
      ascanius: { at: [580, G + 20], size: 1.05, look: 'happy+empty' },
    },
    lines: [
      {
        say: 'Many, many years later, their children’s children built a city called Rome.',
        hold: 1.4,
        do: [
          // Days and nights go by, the people change, and there are more and more houses.
          ...['anchises', 'aeneas', 'ascanius'].map(who => ({ who, hide: true, from: 0.35 })),
          { who: 'tools', show: [290, 610], size: 1.75, look: 'village', from: 0.35 },
          { who: 'tools', show: [350, 612], size: 2, look: 'rome', from: 0.73 },
          { who: 'clangB', show: [520, 674], size: 1.25, look: 'romans', dance: 'breathe', from: 0.73 },
          { who: 'eagle', show: [136, 680], size: 1.15, from: 0.73 },
          { who: 'eagle', dance: 'pulse', from: 0.8, to: 1.2 },
          { sfx: 'romanHorn', at: 0.95, gain: 0.4 },
        ],
      },
    ],
  },
  {
    bg: 'troy-days-at-sea',
    weather: 'days',
    every: 6,
    set: {
      ship: { at: [640, 680], size: 1.6, flip: true },
      odysseus: { at: [640, 560], size: 0.68, look: 'sad+aside', flip: true, dance: 'none' },
    },
    lines: [
      {
        say: 'And Odysseus? It took him ten years to get home. But that’s another story.',
        hold: 2.4,
        do: [
          // Day after day, and night after night, past one island after another.
          ...[0, 0.33].flatMap((from): ActorAction[] => [
            { who: 'island', show: [-220, 560], from },
            { who: 'island', move: [1580, 560], steady: true, from, to: from + 0.32 },
          ]),
          { sfx: 'seagull', at: 0.3, gain: 0.3 },
          // Those who wait for him.
          { who: 'dust', show: [640, 352], size: 1, look: 'waiting', dance: 'still', from: 0.66 },
          { who: 'odysseus', look: 'happy', from: 0.8 },
        ],
      },
    ],
  },
  {
    bg: 'paper-greek-key',
    card: { title: 'The End', sub: MORAL, y: 200 },
    tune: 'troy-theme',
    lead: 1.6,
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
        hold: 2.4,
        do: [
          ...['horse', 'hector', 'achilles', 'patroclus', 'priam'].map(who => ({ who, hide: true })),
          // Two children want one apple: first they quarrel, and it grows.
          { who: 'girl', show: [515, 610], size: 1.2, look: 'angry+aside+empty' },
          { who: 'boy', show: [765, 610], size: 1.2, look: 'angry+aside+empty', flip: true },
          { who: 'apple', show: [640, 606], size: 0.58 },
          { who: 'cloud', show: [640, 606], size: 0.4, from: 0.24 },
          { who: 'cloud', size: 1.25, from: 0.24, to: 0.48 },
          { who: 'cloud', hide: true, from: 0.56 },
          // Then there is half for each of them.
          { who: 'girl', look: 'happy+aside+empty', from: 0.56 },
          { who: 'boy', look: 'happy+aside+empty', from: 0.56 },
          { who: 'apple', look: 'halves', from: 0.56 },
          { who: 'apple', dance: 'pulse', from: 0.7 },
          { ...inLove(640, 0.75), show: [640, 450], size: 0.45 },
          { sfx: 'theEnd', at: 0.75, gain: 0.35 },
          // And those who fought take their bow beside them.
          { who: 'hector', show: [280, 608], size: 1, dance: 'bow', from: 0.9 },
          { who: 'achilles', show: [1000, 608], size: 1, dance: 'bow', from: 0.9 },
        ],
      },
    ],
  },
]
