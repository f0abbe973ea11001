// The fourth and fifth chapters of the Tale of Troy: the city and its people, and the years that nobody wins.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G, WALL } from './staging'

export const THE_WALLS_OF_TROY: StoryScene[] = [
  chapterCard(4, 'The Walls of Troy', { gate: { at: [640, 650], size: 1.1 } }),
  {
    bg: 'greek-troy',
    set: { trojanA: { at: [440, G], dance: 'march' }, trojanB: { at: [840, G], dance: 'march' } },
    lines: [
      {
        say: 'And this was Troy. Its walls were high, its gates were strong, and nobody had ever broken in.',
        do: [{ sfx: 'castleDoor', at: 0.45, gain: 0.35 }],
      },
    ],
  },
  {
    bg: 'troy-on-the-walls',
    set: { hecuba: [250, G], priam: [400, G], hector: [700, G], andromache: [850, G + 5] },
    lines: [
      {
        say: 'Priam was the king, a kind old man. There he is, next to his queen.',
        do: [
          { who: 'priam', dance: 'nod', from: 0.1, to: 0.6 },
          { who: 'hecuba', look: 'happy', from: 0.75 },
        ],
      },
      {
        say: 'Here was their son Hector, the bravest man in Troy, with his wife and his baby.',
        do: [
          { who: 'hector', look: 'wave', from: 0.15, to: 0.6 },
          { who: 'hector', look: 'happy', from: 0.6 },
          { who: 'andromache', look: 'happy', from: 0.65 },
        ],
      },
      {
        say: 'What was that? They looked out, and the sea was full of ships!',
        do: [
          { sfx: 'troyHorn', gain: 0.35 },
          { who: 'hector', look: 'surprised', from: 0.1 },
          { who: 'priam', look: 'surprised', from: 0.2 },
          { who: 'hecuba', look: 'surprised', from: 0.25 },
          { who: 'andromache', look: 'scared', from: 0.55 },
        ],
      },
      {
        by: 'priam',
        say: 'There are so many of them! What shall we do, my son?',
        do: [{ who: 'priam', look: 'think' }],
      },
      {
        by: 'hector',
        say: 'Let them come, Father. Our walls are strong, and I will keep you safe.',
        do: [
          { who: 'hector', look: 'point', flip: true },
          { who: 'hecuba', look: '', from: 0.6 },
        ],
      },
      {
        by: 'cassandra',
        say: 'Listen to me! Send Helen home, or the city will fall!',
        do: [
          { who: 'cassandra', enter: 'right', at: [1060, G], dance: 'run', to: 0.2 },
          { who: 'cassandra', look: 'scared', dance: 'shake', from: 0.2 },
          { who: 'andromache', look: 'surprised', from: 0.25 },
        ],
      },
      {
        say: 'That was Cassandra. She always knew what would happen, but nobody ever believed her.',
        do: [
          { who: 'priam', look: 'think' },
          { who: 'hector', look: '', flip: false },
          { who: 'hector', dance: 'nod', from: 0.6, to: 0.95 },
          { who: 'andromache', look: '', from: 0.5 },
          { who: 'cassandra', look: 'sad', dance: 'none', from: 0.62 },
        ],
      },
    ],
  },
]

export const TEN_LONG_YEARS: StoryScene[] = [
  chapterCard(5, 'Ten Long Years', { tentA: { at: [640, 650], size: 1.2 } }),
  {
    bg: 'troy-beach',
    set: { shipA: [260, 590], shipB: [520, 560], greekA: [760, G + 10] },
    lines: [
      {
        say: 'The Greeks came to the beach, and put up their tents. One! Two! Three!',
        do: [
          { who: 'greekA', move: [560, G + 15], from: 0.1, to: 0.45 },
          { sfx: 'hammering', at: 0.35, gain: 0.35 },
          { who: 'tentA', show: [900, 600], from: 0.62 },
          { sfx: 'poof', at: 0.62, gain: 0.35 },
          { who: 'tentB', show: [1100, 585], from: 0.76 },
          { sfx: 'poof', at: 0.76, gain: 0.35 },
          { who: 'tentAch', show: [690, 600], from: 0.9 },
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
        say: 'Here came the Greeks: left, right, left! And here came the Trojans.',
        do: [
          { sfx: 'troyHorn', gain: 0.3 },
          { sfx: 'legionMarch', at: 0.25, gain: 0.35 },
          { who: 'greekA', enter: 'left', at: [420, G], dance: 'march', to: 0.5 },
          { who: 'myrmidon', enter: 'left', at: [270, G + 15], dance: 'march', from: 0.1, to: 0.55 },
          { who: 'archerG', enter: 'left', at: [130, G - 5], dance: 'march', from: 0.22, to: 0.6 },
          { who: 'trojanA', enter: 'right', at: [860, G], dance: 'march', flip: true, from: 0.45, to: 0.9 },
          { who: 'trojanB', enter: 'right', at: [1010, G + 15], dance: 'march', flip: true, from: 0.55, to: 0.95 },
          { who: 'archerT', enter: 'right', at: [1150, G - 5], dance: 'march', flip: true, from: 0.66 },
        ],
      },
      {
        say: 'They ran at each other. Clang went the swords! Crash went the shields! And the arrows flew.',
        do: [
          { who: 'greekA', move: [580, G], dance: 'run', to: 0.2 },
          { who: 'trojanA', move: [700, G], dance: 'run', to: 0.2 },
          { who: 'cloud', show: [640, G], dance: 'none', from: 0.2 },
          { sfx: 'battleDin', at: 0.2, gain: 0.3 },
          { who: 'greekA', hide: true, from: 0.22 },
          { who: 'trojanA', hide: true, from: 0.22 },
          { who: 'clangA', show: [520, 380], from: 0.3 },
          { sfx: 'swordClash', at: 0.3, gain: 0.4 },
          { who: 'clangA', hide: true, from: 0.5 },
          { who: 'clangB', show: [800, 420], look: 'crash', from: 0.55 },
          { sfx: 'shieldBash', at: 0.55, gain: 0.4 },
          { who: 'archerG', look: 'point', from: 0.33 },
          { who: 'volleyG', show: [160, 330], move: [1500, 200], steady: true, from: 0.4 },
          { sfx: 'arrowVolley', at: 0.4, gain: 0.35 },
          { who: 'archerT', look: 'point', from: 0.53 },
          { who: 'volleyT', show: [1130, 300], move: [-220, 220], steady: true, from: 0.6, to: 1.2 },
        ],
      },
      {
        say: 'Look out! Here comes Hector, as fast as the wind!',
        hold: 0.3,
        do: [
          { who: 'clangB', hide: true },
          { who: 'cloud', hide: true },
          { who: 'greekA', show: [470, G], look: 'surprised' },
          { who: 'trojanA', show: [830, G], look: 'surprised' },
          // All make way: the chariot is drawn behind whoever stays.
          { who: 'archerT', move: [1150, 410], size: 0.5, dance: 'run', to: 0.1 },
          { who: 'trojanB', move: [1040, 415], size: 0.5, dance: 'run', from: 0.02, to: 0.14 },
          { who: 'trojanA', move: [920, 410], size: 0.5, dance: 'run', from: 0.08, to: 0.22 },
          { who: 'archerG', exit: 'left', dance: 'run', from: 0.22, to: 0.42 },
          { who: 'myrmidon', exit: 'left', dance: 'run', from: 0.24, to: 0.54 },
          { who: 'greekA', exit: 'left', dance: 'run', from: 0.26, to: 0.68 },
          { who: 'chariot', show: [1500, G + 5], flip: true },
          { who: 'chariot', move: [-300, G + 5], dance: 'run', steady: true, to: 1.05 },
          { who: 'hector', show: [1500, G], size: 0.72, look: 'point', flip: true },
          { who: 'hector', ride: 'chariot', by: [130, -66], dance: 'still', to: 1.05 },
          { who: 'dust', ride: 'chariot', by: [410, 5], dance: 'run', to: 1.05 },
          { sfx: 'chariotCharge', gain: 0.45 },
        ],
      },
    ],
  },
  {
    bg: 'greek-troy',
    lead: 0.2,
    set: {
      ram: [330, G + 25],
      greekA: [110, G + 15],
      greekB: [185, G + 30],
      trojanA: { at: [176, WALL], size: 0.36 },
      trojanB: { at: [1105, WALL], size: 0.36 },
    },
    lines: [
      {
        say: 'The Greeks ran at the gate with a great big log. Bonk! It did not even shake.',
        hold: 1.6,
        do: [
          { who: 'ram', move: [505, 555], dance: 'none', to: 0.55 },
          { who: 'greekA', move: [285, 545], dance: 'run', to: 0.55 },
          { who: 'greekB', move: [360, 560], dance: 'run', to: 0.55 },
          { who: 'clangA', show: [640, 420], look: 'bonk', from: 0.58 },
          { sfx: 'castleDoor', at: 0.58, gain: 0.4 },
          { sfx: 'boink', at: 0.62, gain: 0.45 },
          { who: 'greekA', look: 'surprised', from: 0.62 },
          { who: 'greekB', look: 'surprised', from: 0.62 },
          { who: 'ram', move: [360, G + 25], dance: 'none', arc: 30, from: 0.65, to: 1.1 },
          { who: 'greekA', move: [140, G + 15], dance: 'none', arc: 40, from: 0.65, to: 1.1 },
          { who: 'greekB', move: [215, G + 30], dance: 'none', arc: 40, from: 0.65, to: 1.1 },
          { who: 'trojanA', look: 'cheer', dance: 'jump', from: 0.7 },
          { who: 'trojanB', look: 'cheer', from: 0.7 },
          { who: 'trojanB', dance: 'jump', from: 0.72 },
        ],
      },
    ],
  },
  {
    bg: 'troy-plain-winter',
    weather: 'snow',
    lead: 0.3,
    tail: 0.1,
    set: {
      greekA: { at: [400, G], look: 'scared', dance: 'shake' },
      trojanB: { at: [900, G], look: 'scared', dance: 'shake' },
    },
    lines: [{ say: 'Winter came, and it was too cold to fight.', do: [{ sfx: 'icyWind', gain: 0.4 }] }],
  },
  {
    bg: 'troy-plain',
    weather: 'heat',
    lead: 0.1,
    set: { greekA: { at: [400, G], look: 'sleep' }, trojanB: { at: [900, G], look: 'sleep' } },
    lines: [
      {
        say: 'Summer came, and it was too hot. Nine years went by, and nobody won.',
        do: [{ sfx: 'snore', at: 0.35, gain: 0.4 }],
      },
    ],
  },
]
