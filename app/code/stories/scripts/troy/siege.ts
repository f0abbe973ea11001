// The fourth and fifth chapters of the Tale of Troy: the city and its people, and the years that nobody wins.
import type { ActorAction, StoryScene } from '../../script'
import { chapterCard, GATE, GROUND as G, seesInCloud, WALL } from './staging'

export const THE_WALLS_OF_TROY: StoryScene[] = [
  chapterCard(4, 'The Walls of Troy', { gate: { at: [640, 650], size: 1.1 } }),
  {
    bg: 'greek-troy',
    // The gate of the picture stands open, so that people can come in by it.
    set: {
      dust: { at: [640, 482], size: 1.45, look: 'gateway', dance: 'none' },
      parisPrince: { at: [590, G + 20], look: 'happy+aside', dance: 'walk' },
      helen: { at: [475, G + 20], look: 'happy+aside', dance: 'walk' },
      trojanA: { at: [355, G - 50], look: '+aside', dance: 'march' },
      trojanB: { at: [905, G - 50], look: '+aside', dance: 'march', flip: true },
    },
    lines: [
      {
        say: 'And this was Troy. Its walls were high, and nobody had ever broken in.',
        hold: 0.8,
        do: [
          { who: 'parisPrince', move: [705, G + 10], to: 0.22 },
          { who: 'helen', move: [590, G + 10], to: 0.22 },
          { who: 'parisPrince', move: [688, 492], size: 0.72, from: 0.26, to: 0.5 },
          { who: 'helen', move: [600, 492], size: 0.72, from: 0.26, to: 0.5 },
          { who: 'parisPrince', look: 'wave', from: 0.5 },
          { who: 'parisPrince', hide: true, from: 0.84 },
          { who: 'helen', hide: true, from: 0.84 },
          { who: 'dust', hide: true, from: 0.84 },
          { sfx: 'castleDoor', at: 0.84, gain: 0.35 },
        ],
      },
    ],
  },
  {
    bg: 'troy-before-the-war',
    // They come up the stairs, and look at each other before they look at the sea.
    set: { priam: [1010, G], hecuba: [880, G] },
    lines: [
      {
        say: 'Up onto the wall came kind old King Priam, with his queen.',
        do: [
          { who: 'priam', move: [400, G], to: 0.75 },
          { who: 'hecuba', move: [265, G], to: 0.75 },
          { who: 'priam', look: 'happy+aside', flip: true, from: 0.75 },
          { who: 'priam', dance: 'nod', from: 0.78, to: 1 },
          { who: 'hecuba', look: 'happy+aside', from: 0.75 },
        ],
      },
      {
        say: 'Then came their son Hector, the bravest man in Troy, with his wife and baby.',
        hold: 0.7,
        do: [
          { who: 'priam', flip: false },
          { who: 'hector', enter: 'right', at: [690, G], flip: true, to: 0.5 },
          { who: 'andromache', enter: 'right', at: [835, G + 5], from: 0.08, to: 0.58 },
          { who: 'hector', look: 'happy+aside', flip: false, from: 0.62 },
          { who: 'andromache', look: 'happy', from: 0.6 },
        ],
      },
      {
        // Their hands point out over the battlements, where the sea is.
        say: 'Then they looked out to sea. Oh no! It was full of ships!',
        do: [
          { sfx: 'troyHorn', gain: 0.35 },
          { who: 'fleet', show: [-80, 236], size: 2.4, look: 'far' },
          { who: 'fleet', move: [270, 236], steady: true, to: 0.6 },
          { who: 'hector', look: 'surprised+aside', flip: true },
          { who: 'hector', look: 'surprised+point+aside', from: 0.3 },
          { who: 'priam', look: 'surprised+aside', flip: true },
          { who: 'hecuba', look: 'surprised+aside', flip: true },
          // Both arms stay with the baby.
          { who: 'andromache', look: 'scared+rest+aside', flip: true },
        ],
      },
      {
        by: 'priam',
        say: 'There are so many of them! What shall we do, my son?',
        do: [
          { who: 'priam', look: 'sad+rest+aside', flip: false },
          { who: 'hecuba', look: 'scared+rest+aside', flip: false },
          { who: 'hector', look: '+aside', from: 0.3 },
        ],
      },
      {
        by: 'hector',
        say: 'Let them come, Father. Our walls are strong, and I will keep you safe.',
        do: [
          { who: 'hector', move: [600, G], to: 0.14 },
          { who: 'hector', look: 'point', flip: true },
          { ...seesInCloud(600, 0.15, 'guarded'), size: 1.15 },
          { who: 'priam', look: '+aside', from: 0.5 },
          { who: 'hecuba', look: '+aside', from: 0.5 },
          { who: 'andromache', move: [735, G + 5], from: 0.1, to: 0.3 },
          { who: 'andromache', look: '+aside', from: 0.6 },
        ],
      },
      {
        by: 'cassandra',
        say: 'Listen to me! Send Helen home, or our city will burn!',
        do: [
          { who: 'dust', hide: true },
          { who: 'cassandra', enter: 'right', at: [895, G], dance: 'run', flip: true, to: 0.18 },
          { who: 'cassandra', look: 'scared+surprised+aside' },
          { who: 'cassandra', look: 'scared+point+aside', flip: false, from: 0.42 },
          { who: 'hector', look: 'surprised+rest+aside', flip: false, from: 0.1 },
          { who: 'andromache', look: 'surprised+rest+aside', flip: false, from: 0.1 },
          // The two of whom she speaks have come after her: she points at them, and then sees what they will bring.
          { who: 'helen', enter: 'right', at: [1070, G], flip: true, from: 0.15, to: 0.4 },
          { who: 'parisPrince', enter: 'right', at: [1190, G], flip: true, from: 0.15, to: 0.45 },
          { who: 'helen', look: 'sad+aside', from: 0.3 },
          { who: 'parisPrince', look: 'surprised+rest+aside', from: 0.3 },
          seesInCloud(895, 0.5, 'burning'),
        ],
      },
      {
        say: 'That was Cassandra. She was always right, but nobody ever believed her.',
        hold: 1,
        do: [
          // They laugh at her and wave her away, and then they leave her standing there with what she knows.
          { who: 'hector', look: 'happy+wave+aside', flip: false },
          { who: 'andromache', look: 'happy+rest+aside', flip: false },
          { who: 'priam', look: 'happy+wave+aside', flip: false },
          { who: 'hecuba', look: 'happy+aside', flip: false },
          { who: 'helen', look: 'happy+aside' },
          { who: 'parisPrince', look: 'happy+wave+aside' },
          { who: 'cassandra', look: 'surprised+aside', to: 0.42 },
          { who: 'helen', exit: 'right', flip: false, from: 0.4, to: 0.68 },
          { who: 'parisPrince', exit: 'right', flip: false, from: 0.4, to: 0.6 },
          ...['hector', 'andromache', 'priam', 'hecuba'].map((who): ActorAction => ({ who, flip: true, from: 0.42 })),
          { who: 'hecuba', move: [190, G], from: 0.42, to: 0.72 },
          { who: 'priam', move: [310, G], from: 0.42, to: 0.72 },
          { who: 'hector', move: [440, G], from: 0.42, to: 0.72 },
          { who: 'andromache', move: [560, G + 5], from: 0.42, to: 0.72 },
          { who: 'cassandra', look: 'sad+tears', from: 0.5 },
        ],
      },
    ],
  },
]

/** Between the two armies, where it grows while they wait. */
const TREE = { at: [640, 590] } as const

/** How many seconds each season of the years of waiting lasts. */
const SEASON = 1.875

/** Far enough from the road to be seen over whoever drives there. */
const ROADSIDE = 512

/** Greeks and Trojans, as they march to meet each other. */
const ARMIES = ['greekA', 'myrmidon', 'archerG', 'trojanA', 'trojanB', 'archerT']

export const TEN_LONG_YEARS: StoryScene[] = [
  chapterCard(5, 'Ten Long Years', { tentA: { at: [640, 650], size: 1.2 } }),
  {
    bg: 'troy-beach',
    set: { shipA: [195, 590], shipB: { at: [420, 515], size: 0.7 }, agamemnon: [470, G + 5], greekA: [820, G + 10], greekB: [700, G + 15] },
    lines: [
      {
        say: 'The Greeks landed on the beach and put up their tents. One! Two! Three!',
        hold: 0.9,
        do: [
          { who: 'agamemnon', look: 'point' },
          { who: 'greekA', move: [700, G + 15], from: 0.1, to: 0.45 },
          { who: 'greekA', look: 'cheer', from: 0.9 },
          { who: 'greekB', move: [590, G + 20], from: 0.1, to: 0.4 },
          { who: 'greekB', look: 'cheer', from: 0.9 },
          { sfx: 'hammering', at: 0.35, gain: 0.35 },
          { who: 'tentA', show: [985, 600], from: 0.4 },
          { sfx: 'poof', at: 0.4, gain: 0.35 },
          { who: 'tentB', show: [1138, 590], from: 0.7 },
          { sfx: 'poof', at: 0.7, gain: 0.35 },
          { who: 'tentAch', show: [815, 600], from: 0.9 },
          { sfx: 'poof', at: 0.9, gain: 0.35 },
        ],
      },
    ],
  },
  {
    bg: 'troy-plain',
    weather: 'dust',
    every: 4,
    tune: 'troy-battle',
    lines: [
      {
        say: 'Left, right, left, came the Greeks! Left, right, left, came the Trojans!',
        do: [
          { sfx: 'troyHorn', gain: 0.3 },
          { sfx: 'legionMarch', at: 0.25, gain: 0.35 },
          { who: 'greekA', enter: 'left', at: [420, G], dance: 'march', to: 0.5 },
          { who: 'myrmidon', enter: 'left', at: [270, G + 15], dance: 'march', from: 0.1, to: 0.55 },
          { who: 'archerG', enter: 'left', at: [130, G - 5], dance: 'march', from: 0.22, to: 0.6 },
          { who: 'trojanA', enter: 'right', at: [860, G], dance: 'march', flip: true, from: 0.45, to: 0.9 },
          { who: 'trojanB', enter: 'right', at: [1010, G + 15], dance: 'march', flip: true, from: 0.55, to: 0.95 },
          { who: 'archerT', enter: 'right', at: [1150, G - 5], dance: 'march', flip: true, from: 0.66 },
          ...ARMIES.map(who => ({ who, look: 'angry+aside' })),
        ],
      },
      {
        say: 'Clang went the swords! Crash went the shields! Whoosh went the arrows!',
        hold: 0.7,
        do: [
          { who: 'greekA', move: [580, G], dance: 'run', to: 0.15 },
          { who: 'trojanA', move: [700, G], dance: 'run', to: 0.15 },
          { who: 'cloud', show: [640, G], dance: 'none', from: 0.15 },
          { sfx: 'battleDin', at: 0.15, gain: 0.3 },
          { who: 'greekA', hide: true, from: 0.17 },
          { who: 'trojanA', hide: true, from: 0.17 },
          { who: 'myrmidon', look: 'surprised+aside', from: 0.2 },
          { who: 'trojanB', look: 'surprised+aside', from: 0.2 },
          { who: 'clangA', show: [520, 380], from: 0.05 },
          { sfx: 'swordClash', at: 0.05, gain: 0.4 },
          { who: 'clangA', hide: true, from: 0.33 },
          { who: 'clangB', show: [790, 420], look: 'crash', from: 0.4 },
          { sfx: 'shieldBash', at: 0.4, gain: 0.4 },
          { who: 'clangB', hide: true, from: 0.7 },
          { who: 'archerG', look: 'angry+point', from: 0.55 },
          { who: 'volleyG', show: [260, 480], size: 0.8, move: [1500, 180], steady: true, from: 0.66, to: 1.18 },
          { sfx: 'arrowVolley', at: 0.66, gain: 0.35 },
          { who: 'archerT', look: 'angry+point', from: 0.6 },
          { who: 'volleyT', show: [1020, 480], size: 0.8, move: [-220, 180], steady: true, from: 0.72, to: 1.22 },
        ],
      },
      {
        say: 'Look out! Here comes Hector, as fast as the wind!',
        hold: 0.3,
        do: [
          { who: 'cloud', hide: true },
          { who: 'greekA', show: [540, G] },
          // The road is free for him, and nobody's face is behind his horses.
          { who: 'trojanA', show: [860, ROADSIDE], size: 0.85, look: 'cheer' },
          { who: 'trojanB', show: [985, ROADSIDE], size: 0.85 },
          { who: 'archerT', show: [1105, ROADSIDE], size: 0.85 },
          { who: 'trojanB', look: 'cheer' },
          { who: 'archerT', look: 'cheer' },
          { who: 'greekA', look: 'scared+aside' },
          { who: 'myrmidon', look: 'scared+aside' },
          { who: 'archerG', look: 'scared+aside' },
          { who: 'archerG', exit: 'left', dance: 'run', from: 0.16, to: 0.36 },
          { who: 'myrmidon', exit: 'left', dance: 'run', from: 0.18, to: 0.48 },
          { who: 'greekA', exit: 'left', dance: 'run', from: 0.2, to: 0.62 },
          { who: 'chariot', show: [1500, G + 45], size: 1.15, flip: true },
          { who: 'chariot', move: [-300, G + 45], dance: 'run', steady: true, to: 1.05 },
          { who: 'hector', show: [1500, G], size: 0.9, look: 'point+aside', flip: true },
          { who: 'hector', ride: 'chariot', by: [146, -118], dance: 'still', to: 1.05 },
          { who: 'dust', show: [1900, G + 45] },
          { who: 'dust', ride: 'chariot', by: [380, 0], dance: 'run', to: 1.05 },
          { sfx: 'chariotCharge', gain: 0.45 },
        ],
      },
    ],
  },
  {
    bg: 'greek-troy-wall',
    lead: 0.2,
    set: {
      gate: GATE,
      ram: [250, G + 25],
      greekA: [110, G + 15],
      greekB: [185, G + 30],
      parisPrince: { at: [590, WALL], size: 0.7 },
      archerT: { at: [690, WALL], size: 0.7 },
    },
    lines: [
      {
        say: 'Up ran the Greeks with a battering ram. Bonk! The gate did not even shake.',
        hold: 1.6,
        do: [
          { who: 'ram', move: [505, 630], dance: 'none', to: 0.55 },
          { who: 'greekA', look: 'angry+aside', to: 0.6 },
          { who: 'greekB', look: 'angry+aside', to: 0.6 },
          { who: 'greekA', move: [335, 620], dance: 'run', to: 0.55 },
          { who: 'greekB', move: [415, 640], dance: 'run', to: 0.55 },
          { who: 'clangA', show: [668, 540], size: 0.6, look: 'bonk', from: 0.58 },
          { who: 'clangA', hide: true, from: 0.86 },
          { sfx: 'castleDoor', at: 0.58, gain: 0.4 },
          { sfx: 'boink', at: 0.62, gain: 0.45 },
          { who: 'greekA', look: 'surprised', from: 0.62 },
          { who: 'greekB', look: 'surprised', from: 0.62 },
          { who: 'ram', move: [300, G + 25], dance: 'none', arc: 30, from: 0.65, to: 1.1 },
          { who: 'greekA', move: [100, G + 15], dance: 'none', arc: 40, from: 0.65, to: 1.1 },
          { who: 'greekB', move: [175, G + 30], dance: 'none', arc: 40, from: 0.65, to: 1.1 },
          { who: 'parisPrince', look: 'cheer', dance: 'hop', from: 0.7 },
          { who: 'archerT', look: 'cheer', from: 0.7 },
          { who: 'archerT', dance: 'hop', from: 0.72 },
        ],
      },
    ],
  },
  {
    bg: 'troy-plain-snowfall',
    weather: 'snow',
    lead: 0.3,
    tail: 0.1,
    set: {
      tools: { ...TREE, size: 0.9, look: 'winter' },
      greekA: { at: [360, G + 15], size: 1.25, look: '+cold+aside', dance: 'shake' },
      trojanB: { at: [920, G + 15], size: 1.25, look: '+cold+aside', dance: 'shake', flip: true },
    },
    lines: [{ say: 'Winter came, and it was too cold to fight.', do: [{ sfx: 'icyWind', gain: 0.4 }] }],
  },
  {
    bg: 'troy-plain',
    weather: 'seasons',
    every: SEASON * 8,
    lead: 0.1,
    set: {
      tools: { ...TREE, size: 0.9, look: 'summer' },
      greekA: { at: [360, G + 15], size: 1.25, look: 'sad+sit+hot+hungry' },
      trojanB: { at: [920, G + 15], size: 1.25, look: 'sad+sit+hot+hungry', flip: true },
    },
    lines: [
      {
        say: 'Summer came, and it was too hot. Nine years went by, and nobody won.',
        hold: 2.4,
        do: [
          { sfx: 'snore', at: 0.45, gain: 0.4 },
          // The tree between them grows with every season, and so do their beards.
          { who: 'tools', size: 1.6, steady: true, from: 0.29, to: 1.25 },
          ...['autumn', 'winter', 'spring', 'summer'].map(
            (look, i): ActorAction => ({ who: 'tools', look, from: 0.29 + 0.305 * i }),
          ),
          ...['greekA', 'trojanB'].flatMap((who): ActorAction[] => [
            { who, look: 'sleep', from: 0.29 },
            { who, look: 'sleep+bearded', from: 0.595 },
          ]),
        ],
      },
    ],
  },
]
