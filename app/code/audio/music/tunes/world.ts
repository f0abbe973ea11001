// Tunes from around the world.
import type { Tune } from '../notation'

/** Two trumpets side by side, with three blasts at the halfway mark. Then the first one shows off alone. */
const carnivalParade: Tune = {
  id: 'world-carnival',
  cat: 'world',
  name: 'Carnival Parade',
  icon: '🎺',
  bpm: 112,
  prog: [
    'C', 'C', 'G7', 'G7',
    'G7', 'G7', 'C', 'C',
    'F', 'F', 'C', 'C',
    'G7', 'G7', 'C', 'G7',
  ],
  lead: {
    voice: 'brass',
    echo: 0.1,
    notes: `
      e5:2 g5:2 a5:3 b5:1 c6:4 -:4 | e5:2 g5:2 a5:3 b5:1 d6:2 c6:2 g5:2 -:2 |
      d5:2 f5:2 g5:3 a5:1 b5:4 -:4 | d5:2 f5:2 g5:3 a5:1 c6:2 b5:2 g5:2 -:2 |
      d6:2 d6:2 c6:3 a5:1 b5:4 -:4 | b5:2 b5:2 a5:3 f5:1 g5:2 a5:2 b5:2 d6:2 |
      e6:2 e6:2 d6:3 b5:1 c6:4 -:4 | c6:2 -:2 c6:2 -:2 c6:4 -:4 |

      a5:4 a5:2 c6:2 d6:4 c6:4 | a5:6 g5:2 f5:4 -:4 |
      g5:4 g5:2 a5:2 d6:4 c6:4 | g5:6 f5:2 e5:4 -:4 |
      f5:4 f5:2 g5:2 b5:4 d6:4 | d6:2 c6:2 b5:2 a5:2 b5:2 a5:2 f5:2 d5:2 |
      e5:2 g5:2 a5:3 b5:1 c6:4 -:4 | -:2 f5:2 g5:2 b5:2 -:2 d6:2 b5:2 g5:2`,
  },
  lead2: {
    voice: 'brass',
    gain: 0.55,
    notes: `
      c5:2 e5:2 f5:3 g5:1 e5:4 -:4 | c5:2 e5:2 f5:3 g5:1 g5:2 e5:2 e5:2 -:2 |
      b4:2 d5:2 d5:3 f5:1 g5:4 -:4 | b4:2 d5:2 d5:3 f5:1 a5:2 g5:2 d5:2 -:2 |
      b5:2 b5:2 a5:3 f5:1 g5:4 -:4 | g5:2 g5:2 f5:3 d5:1 d5:2 f5:2 g5:2 b5:2 |
      c6:2 c6:2 b5:3 g5:1 g5:4 -:4 | [e5 g5]:2 -:2 [e5 g5]:2 -:2 [e5 g5]:4 -:4 |

      -:16 | -:16 | -:16 | -:16 |
      -:16 | -:16 |
      c5:2 e5:2 f5:3 g5:1 e5:4 -:4 | -:2 b4:2 d5:2 g5:2 -:2 b5:2 g5:2 d5:2`,
  },
  bass: { voice: 'bass', style: 'latin' },
  chords: { voice: 'piano', style: 'bossa', gain: 0.4 },
  drums: {
    kick: 'x-------x-------',
    conga: '------xx------xx',
    bongo: '--x-------x-----',
    clave: 'x--x--x---x-x---',
    cowbell: 'x---o---x---o---',
    shaker: 'x-x-x-x-x-x-x-x-',
  },
  fill: {
    tom: '--------x-x-xx--',
    lowtom: '--------------xx',
  },
}

/** A calypso: long, long, short on two steel pans, and a reply that comes in off the beat. */
const islandBreeze: Tune = {
  id: 'world-island',
  cat: 'world',
  name: 'Island Breeze',
  icon: '🏝️',
  bpm: 96,
  prog: [
    'Bb', 'Eb', 'F7', 'Bb',
    'Bb', 'Eb', 'F7', 'Bb',
    'Gm', 'Cm', 'F7', 'Bb',
    'Eb', 'Bb', 'F7', ['Bb', 'F7'],
  ],
  lead: {
    voice: 'steel',
    echo: 0.15,
    gain: 2,
    notes: `
      d6:3 c6:3 bb5:2 c6:2 bb5:2 -:4 | -:2 g5:2 a5:1 bb5:1 c6:2 bb5:4 -:4 |
      c6:3 c6:3 bb5:2 a5:2 f5:2 g5:2 a5:2 | bb5:2 f5:2 d5:4 -:8 |
      d6:3 c6:3 bb5:2 c6:2 bb5:2 -:4 | -:2 g5:2 a5:1 bb5:1 c6:2 bb5:4 -:4 |
      c6:3 d6:3 c6:2 a5:2 bb5:2 a5:2 f5:2 | bb5:4 d6:2 c6:2 bb5:4 -:4 |

      bb5:4 a5:2 g5:2 d6:4 -:2 d6:2 | c6:4 bb5:2 a5:2 g5:4 -:2 g5:2 |
      a5:4 g5:2 f5:2 c6:4 -:2 a5:2 | bb5:2 a5:2 bb5:2 c6:2 d6:4 -:4 |
      eb6:3 d6:3 c6:2 c6:2 bb5:2 -:4 | -:2 f5:2 a5:1 bb5:1 c6:2 d6:4 -:4 |
      c6:3 c6:3 bb5:2 a5:2 f5:2 g5:2 a5:2 | bb5:2 a5:2 bb5:4 a5:2 c6:2 eb6:2 c6:2`,
  },
  lead2: {
    voice: 'steel',
    gain: 1.1,
    notes: `
      bb5:3 a5:3 f5:2 a5:2 f5:2 -:4 | -:16 | a5:3 a5:3 g5:2 f5:2 c5:2 eb5:2 f5:2 | -:16 |
      bb5:3 a5:3 f5:2 a5:2 f5:2 -:4 | -:16 | -:16 | -:16 |

      -:16 | -:16 | -:16 | -:16 |
      bb5:3 bb5:3 g5:2 g5:2 g5:2 -:4 | -:16 | a5:3 a5:3 g5:2 f5:2 c5:2 eb5:2 f5:2 | -:16`,
  },
  bass: { voice: 'tuba', style: 'offbeat', gain: 0.9 },
  chords: { voice: 'guitar', style: 'stab', gain: 0.45 },
  drums: {
    kick: 'x-----o-x-----o-',
    rim: '----x-------x---',
    shaker: 'xoxoxoxoxoxoxoxo',
    bongo: '---o-----o-o----',
  },
  fill: {
    bongo: '---o----x-xx-xx-',
    conga: '--------------xx',
  },
}

/** Written in three beats for the sake of the twelve steps, which are danced as four groups of three. */
const cloverJig: Tune = {
  id: 'world-jig',
  cat: 'world',
  name: 'Clover Jig',
  icon: '🍀',
  bpm: 90,
  beats: 3,
  prog: [
    'D', ['G', 'A'], 'D', ['Em', 'A'],
    'D', ['G', 'A'], 'D', ['A', 'D'],
    'Bm', ['G', 'A'], 'D', ['Em', 'A'],
    'Bm', ['G', 'A'], ['D', 'A'], ['D', 'A'],
  ],
  lead: {
    voice: 'whistle',
    echo: 0.1,
    gain: 0.85,
    notes: `
      a5:2 f#5:1 g5:1 a5:1 b5:1 a5:2 f#5:1 d5:3 | g5:1 a5:1 b5:1 d6:2 c#6:1 b5:1 a5:1 g5:1 e5:3 |
      a5:2 f#5:1 g5:1 a5:1 b5:1 a5:2 f#5:1 d5:3 | e5:1 f#5:1 g5:1 b5:2 g5:1 f#5:1 e5:1 c#5:1 a4:3 |
      a5:2 f#5:1 g5:1 a5:1 b5:1 a5:2 f#5:1 d5:3 | g5:1 a5:1 b5:1 d6:2 c#6:1 b5:1 a5:1 g5:1 e5:3 |
      a5:2 f#5:1 g5:1 a5:1 b5:1 a5:2 f#5:1 b5:1 d6:1 e6:1 | c#6:1 b5:1 a5:1 g5:2 e5:1 d5:3 -:3 |

      d6:2 c#6:1 b5:1 c#6:1 d6:1 c#6:2 b5:1 f#5:3 | b5:1 c#6:1 d6:1 e6:2 d6:1 c#6:2 b5:1 a5:3 |
      a5:2 b5:1 a5:1 f#5:1 g5:1 a5:2 b5:1 d6:3 | e6:1 d6:1 c#6:1 b5:2 g5:1 a5:1 b5:1 c#6:1 a5:3 |
      d6:2 c#6:1 b5:1 c#6:1 d6:1 c#6:2 b5:1 f#5:3 | b5:1 c#6:1 d6:1 e6:2 d6:1 c#6:2 b5:1 a5:3 |
      f#5:1 a5:1 b5:1 a5:2 f#5:1 e5:1 g5:1 e5:1 c#5:2 e5:1 | d5:3 -:1 a4:1 d5:1 e5:1 f#5:1 g5:1 e5:1 f#5:1 g5:1`,
  },
  lead2: {
    voice: 'violin',
    gain: 1.2,
    notes: `
      -:12 | -:12 | -:12 | -:12 |
      -:12 | -:12 | -:12 | -:12 |

      d5:2 c#5:1 b4:1 c#5:1 d5:1 c#5:2 b4:1 f#4:3 | b4:1 c#5:1 d5:1 e5:2 d5:1 c#5:2 b4:1 a4:3 |
      a4:2 b4:1 a4:1 f#4:1 g4:1 a4:2 b4:1 d5:3 | e5:1 d5:1 c#5:1 b4:2 g4:1 a4:1 b4:1 c#5:1 a4:3 |
      d5:2 c#5:1 b4:1 c#5:1 d5:1 c#5:2 b4:1 f#4:3 | b4:1 c#5:1 d5:1 e5:2 d5:1 c#5:2 b4:1 a4:3 |
      f#4:1 a4:1 b4:1 a4:2 f#4:1 e4:1 g4:1 e4:1 c#4:2 e4:1 | d4:3 -:9`,
  },
  bass: { voice: 'bass', style: 'waltz' },
  chords: { voice: 'guitar', style: 'charleston', gain: 0.5 },
  drums: {
    lowtom: 'X-ox-oX-ox-o',
    tamb: '---x-----x--',
    stomp: 'x-----x-----',
  },
  fill: { lowtom: 'X-ox-oX-oxxx' },
  drumGain: 0.8,
}

/** On the scale E, F, G sharp, A, B, C, D, whose wide second step is the desert. The bells are the camels'. */
const desertCaravan: Tune = {
  id: 'world-caravan',
  cat: 'world',
  name: 'Desert Caravan',
  icon: '🐫',
  bpm: 92,
  prog: [
    'E', 'E', 'F', 'E',
    'E', 'E7', 'Dm6', 'E',
    'Am', 'Am', 'F', 'E',
    'E', 'E', 'Dm6', 'F',
  ],
  lead: {
    voice: 'clarinet',
    echo: 0.2,
    notes: `
      b5:6 c6:1 b5:1 a5:4 b5:4 | g#5:2 a5:2 g#5:2 f5:2 e5:4 -:4 |
      a5:6 b5:1 a5:1 g#5:4 a5:4 | b5:2 a5:2 g#5:2 f5:2 g#5:4 -:4 |
      b5:6 c6:1 b5:1 a5:4 b5:4 | g#5:2 a5:2 b5:4 -:2 d6:2 e6:2 d6:2 |
      c6:6 b5:2 a5:4 f5:4 | e5:2 f5:2 g#5:2 f5:2 e5:4 -:4 |

      e6:4 f6:1 e6:1 d6:2 d6:4 c6:4 | c6:2 b5:2 a5:2 g#5:2 a5:4 -:4 |
      c6:6 d6:2 b5:4 a5:4 | b5:2 c6:2 a5:2 b5:2 g#5:4 -:4 |
      b5:6 c6:1 b5:1 a5:4 b5:4 | g#5:2 a5:2 g#5:2 f5:2 e5:4 -:4 |
      d5:4 e5:2 f5:2 a5:4 g#5:4 | a5:4 g#5:2 a5:2 b5:4 c6:4`,
  },
  bass: { voice: 'bass', style: 'sneak' },
  chords: { voice: 'guitar', style: 'strum', gain: 0.45 },
  drums: {
    lowtom: 'X-------X-------',
    bongo: '--x---x-----x-x-',
    tamb: '----x-------x---',
    sleigh: 'X-X-X-X-X-X-X-X-',
  },
  fill: { bongo: '--x---x---x-xxxx' },
}

export default [carnivalParade, islandBreeze, cloverJig, desertCaravan]
