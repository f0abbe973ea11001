// Themes from the concert hall and the opera.
import type { Tune } from '../../notation'

/** The last phrase comes in a beat early, so its B is held over the bar line. */
export const odeToJoy: Tune = {
  id: 'classic-ode-to-joy',
  cat: 'classics',
  name: 'Ode to Joy',
  icon: '🎆',
  bpm: 116,
  prog: [
    'G', 'D7', 'G', ['G', 'D'],
    'G', 'D7', 'G', ['D7', 'G'],
    ['D', 'G'], ['D', 'G'], ['D', 'Em'], ['A7', 'D'],
    'G', 'D7', 'G', ['D7', 'G'],
  ],
  lead: {
    voice: 'brass',
    echo: 0.12,
    notes: `
      b5:4 b5:4 c6:4 d6:4 | d6:4 c6:4 b5:4 a5:4 | g5:4 g5:4 a5:4 b5:4 | b5:6 a5:2 a5:8 |
      b5:4 b5:4 c6:4 d6:4 | d6:4 c6:4 b5:4 a5:4 | g5:4 g5:4 a5:4 b5:4 | a5:6 g5:2 g5:8 |

      a5:4 a5:4 b5:4 g5:4 | a5:4 b5:2 c6:2 b5:4 g5:4 | a5:4 b5:2 c6:2 b5:4 a5:4 | g5:4 a5:4 d5:4 b5:8 |
      b5:4 c6:4 d6:4 | d6:4 c6:4 b5:4 a5:4 | g5:4 g5:4 a5:4 b5:4 | a5:6 g5:2 g5:8`,
  },
  bass: { voice: 'tuba', style: 'march', gain: 0.8 },
  chords: { voice: 'strings', style: 'pad', gain: 0.45 },
  drums: { timpani: 'x-------o-------', crash: 'x---------------' },
  fill: { timpani: 'x-------x---x-x-' },
  drumGain: 0.6,
}

/** Two bare lines on tiptoe: the theme low, the theme high, and then its turn to F sharp major. */
export const mountainKing: Tune = {
  id: 'classic-mountain-king',
  cat: 'classics',
  name: 'In the Hall of the Mountain King',
  icon: '⛰️',
  bpm: 138,
  prog: [
    'Bm', 'Bm', 'Bm', 'D',
    'Bm', 'Bm', 'Bm', 'D',
    'F#', ['Daug', 'F#'], 'F#', ['Daug', 'F#'],
    'F#', ['Daug', 'F#'], 'F#', ['Daug', 'F#'],
  ],
  lead: {
    voice: 'pluck',
    echo: 0.2,
    gain: 1.8,
    notes: `
      b4:2 c#5:2 d5:2 e5:2 f#5:2 d5:2 f#5:4 | e#5:2 c#5:2 e#5:4 e5:2 c5:2 e5:4 |
      b4:2 c#5:2 d5:2 e5:2 f#5:2 d5:2 f#5:2 b5:2 | a5:2 f#5:2 d5:2 f#5:2 a5:8 |
      b5:2 c#6:2 d6:2 e6:2 f#6:2 d6:2 f#6:4 | e#6:2 c#6:2 e#6:4 e6:2 c6:2 e6:4 |
      b5:2 c#6:2 d6:2 e6:2 f#6:2 d6:2 f#6:2 b6:2 | a6:2 f#6:2 d6:2 f#6:2 a6:8 |

      f#5:2 g#5:2 a#5:2 b5:2 c#6:2 a#5:2 c#6:4 | d6:2 a#5:2 d6:4 c#6:2 a#5:2 c#6:4 |
      f#5:2 g#5:2 a#5:2 b5:2 c#6:2 a#5:2 c#6:4 | d6:2 a#5:2 d6:4 c#6:8 |
      f#5:2 g#5:2 a#5:2 b5:2 c#6:2 a#5:2 c#6:4 | d6:2 a#5:2 d6:4 c#6:2 a#5:2 c#6:4 |
      f#5:2 g#5:2 a#5:2 b5:2 c#6:2 a#5:2 c#6:4 | d6:2 a#5:2 d6:4 c#6:8`,
  },
  lead2: {
    voice: 'clarinet',
    gain: 0.7,
    notes: `
      b2:2 -:2 f#3:2 -:2 b2:2 -:2 f#3:2 -:2 | b2:2 -:2 f#3:2 -:2 b2:2 -:2 f#3:2 -:2 |
      b2:2 -:2 f#3:2 -:2 b2:2 -:2 f#3:2 -:2 | d3:2 -:2 a3:2 -:2 d3:2 -:2 a3:2 -:2 |
      b2:2 -:2 f#3:2 -:2 b2:2 -:2 f#3:2 -:2 | b2:2 -:2 f#3:2 -:2 b2:2 -:2 f#3:2 -:2 |
      b2:2 -:2 f#3:2 -:2 b2:2 -:2 f#3:2 -:2 | d3:2 -:2 a3:2 -:2 d3:2 -:2 a3:2 -:2 |

      f#3:2 -:2 c#4:2 -:2 f#3:2 -:2 c#4:2 -:2 | d3:2 -:2 a#3:2 -:2 f#3:2 -:2 c#4:2 -:2 |
      f#3:2 -:2 c#4:2 -:2 f#3:2 -:2 c#4:2 -:2 | d3:2 -:2 a#3:2 -:2 f#3:2 -:2 c#4:2 -:2 |
      f#3:2 -:2 c#4:2 -:2 f#3:2 -:2 c#4:2 -:2 | d3:2 -:2 a#3:2 -:2 f#3:2 -:2 c#4:2 -:2 |
      f#3:2 -:2 c#4:2 -:2 f#3:2 -:2 c#4:2 -:2 | d3:2 -:2 a#3:2 -:2 f#3:2 -:2 c#4:2 -:2`,
  },
}

/** Each phrase comes loud and then as an echo: the strings join the violin, then leave it alone. */
export const spring: Tune = {
  id: 'classic-spring',
  cat: 'classics',
  name: 'Spring',
  icon: '🌷',
  bpm: 100,
  prog: [
    'E', 'E', ['E', 'B'],
    'E', 'E', ['E', 'B'],
    'E', 'E', ['A', 'B7'],
    'E', 'E', ['E', 'A'], ['B7', 'E'],
  ],
  lead: {
    voice: 'violin',
    echo: 0.12,
    gain: 1.7,
    notes: `
      g#5:2 g#5:2 g#5:2 f#5:1 e5:1 b5:6 b5:1 a5:1 | g#5:2 g#5:2 g#5:2 f#5:1 e5:1 b5:6 b5:1 a5:1 |
      g#5:2 a5:1 b5:1 a5:2 g#5:2 f#5:2 d#5:2 b4:2 e5:2 |
      g#5:2 g#5:2 g#5:2 f#5:1 e5:1 b5:6 b5:1 a5:1 | g#5:2 g#5:2 g#5:2 f#5:1 e5:1 b5:6 b5:1 a5:1 |
      g#5:2 a5:1 b5:1 a5:2 g#5:2 f#5:4 -:2 e5:2 |

      b5:2 a5:1 g#5:1 a5:2 b5:2 c#6:2 b5:4 e5:2 | b5:2 a5:1 g#5:1 a5:2 b5:2 c#6:2 b5:4 e5:2 |
      c#6:2 b5:4 a5:2 g#5:2 f#5:1 e5:1 f#5:4 |
      e5:4 -:2 e5:2 b5:2 a5:1 g#5:1 a5:2 b5:2 | c#6:2 b5:4 e5:2 b5:2 a5:1 g#5:1 a5:2 b5:2 |
      c#6:2 b5:4 e5:2 c#6:2 b5:4 a5:2 | g#5:2 f#5:1 e5:1 f#5:4 e5:4 -:2 e5:2`,
  },
  lead2: {
    voice: 'strings',
    gain: 0.8,
    notes: `
      g#5:2 g#5:2 g#5:2 f#5:1 e5:1 b5:6 b5:1 a5:1 | g#5:2 g#5:2 g#5:2 f#5:1 e5:1 b5:6 b5:1 a5:1 |
      g#5:2 a5:1 b5:1 a5:2 g#5:2 f#5:2 d#5:2 b4:2 -:2 |
      -:16 | -:16 | -:14 e5:2 |

      b5:2 a5:1 g#5:1 a5:2 b5:2 c#6:2 b5:4 e5:2 | b5:2 a5:1 g#5:1 a5:2 b5:2 c#6:2 b5:4 e5:2 |
      c#6:2 b5:4 a5:2 g#5:2 f#5:1 e5:1 f#5:4 |
      e5:4 -:12 | -:16 | -:16 | -:14 e5:2`,
  },
  bass: { voice: 'upright', style: 'pulse', gain: 0.6 },
  chords: { voice: 'harpsi', style: 'four', gain: 0.45 },
}

/** The high E outlasts its bar, and the three phrases that come down from it each start an eighth late. */
export const toreadorSong: Tune = {
  id: 'classic-toreador',
  cat: 'classics',
  name: 'Toreador Song',
  icon: '🐂',
  bpm: 104,
  prog: [
    'F', 'F', ['C7', 'F'], ['G7', 'C'],
    'Gm', 'Dm', ['Am', 'E7'], 'A',
    'Gm7', ['C7', 'F'], ['F', 'C7'], 'F',
  ],
  lead: {
    voice: 'brass',
    echo: 0.1,
    notes: `
      c6:4 d6:3 c6:1 a5:4 a5:4 | a5:3 g5:1 a5:3 bb5:1 a5:8 | bb5:4 g5:3 c6:1 a5:8 | f5:4 d5:3 g5:1 c5:8 |
      g5:8 g5:2 d6:2 c6:2 bb5:2 | a5:2 g5:2 a5:2 bb5:2 a5:8 | e5:4 a5:4 a5:4 g#5:3 b5:1 | e6:18 |

      d6:0.75 e6:0.5 d6:0.75 c#6:2 d6:2 g5:2 a5:2 bb5:6 |
      a5:0.75 bb5:0.5 a5:0.75 f5:2 d6:2 c6:6 -:2 |
      -:2 f5:0.75 g5:0.5 f5:0.75 c5:2 bb5:2 a5:4 g5:4 | f5:12 -:4`,
  },
  bass: { voice: 'tuba', style: 'march', gain: 0.9 },
  chords: { voice: 'brass', style: 'backbeat', gain: 0.3 },
  drums: { kick: 'X-------x-------', snare: '----x--o----x---', crash: 'x---------------' },
  fill: { snare: '----x--o--x-xxxx' },
  drumGain: 0.6,
}

/** A bar here is two of the rondo's own. The second piano plays the right hand's lower notes. */
export const turkishMarch: Tune = {
  id: 'classic-turkish-march',
  cat: 'classics',
  name: 'Turkish March',
  icon: '🥁',
  bpm: 126,
  prog: [
    'Am', 'Am', 'Em', ['B7', 'E'],
    'Am', 'Am', 'Em', ['B7', 'C'],
    ['C', 'G7'], ['C', 'G7'], ['Am', 'E7'], ['Am', 'E'],
  ],
  lead: {
    voice: 'piano',
    echo: 0.08,
    gain: 1.3,
    notes: `
      c5:2 -:2 d5:1 c5:1 b4:1 c5:1 e5:2 -:2 f5:1 e5:1 d#5:1 e5:1 |
      b5:1 a5:1 g#5:1 a5:1 b5:1 a5:1 g#5:1 a5:1 c6:4 a5:2 c6:2 |
      b5:2 a5:2 g5:2 a5:2 b5:2 a5:2 g5:2 a5:2 | b5:2 a5:2 g5:2 f#5:2 e5:4 b4:1 a4:1 g#4:1 a4:1 |

      c5:2 -:2 d5:1 c5:1 b4:1 c5:1 e5:2 -:2 f5:1 e5:1 d#5:1 e5:1 |
      b5:1 a5:1 g#5:1 a5:1 b5:1 a5:1 g#5:1 a5:1 c6:4 a5:2 c6:2 |
      b5:2 a5:2 g5:2 a5:2 b5:2 a5:2 g5:2 a5:2 | b5:2 a5:2 g5:2 f#5:2 e5:4 e5:2 f5:2 |

      g5:2 g5:2 a5:1 g5:1 f5:1 e5:1 d5:4 e5:2 f5:2 | g5:2 g5:2 a5:1 g5:1 f5:1 e5:1 d5:4 c5:2 d5:2 |
      e5:2 e5:2 f5:1 e5:1 d5:1 c5:1 b4:4 c5:2 d5:2 | e5:2 e5:2 f5:1 e5:1 d5:1 c5:1 b4:4 b4:1 a4:1 g#4:1 a4:1`,
  },
  lead2: {
    voice: 'piano',
    gain: 0.8,
    notes: `
      -:16 | -:16 | -:2 f#5:2 e5:2 f#5:2 -:2 f#5:2 e5:2 f#5:2 | -:2 f#5:2 e5:2 d#5:2 -:8 |
      -:16 | -:16 | -:2 f#5:2 e5:2 f#5:2 -:2 f#5:2 e5:2 f#5:2 | -:2 f#5:2 e5:2 d#5:2 -:4 c5:2 d5:2 |

      e5:2 e5:2 -:4 b4:2 g4:2 c5:2 d5:2 | e5:2 e5:2 -:4 b4:4 a4:2 b4:2 |
      c5:2 c5:2 -:4 g#4:2 e4:2 a4:2 b4:2 | c5:2 c5:2 -:4 g#4:4 -:4`,
  },
  bass: { voice: 'bass', style: 'oom', gain: 0.6 },
  chords: { voice: 'piano', style: 'alberti', gain: 0.35 },
  drums: { kick: 'x---o---x---o---', triangle: '--o-------o-----' },
  drumGain: 0.5,
}

/** Everybody plays the opening call; then the violin has the tune, with its trills and grace notes. */
export const nightMusic: Tune = {
  id: 'classic-night-music',
  cat: 'classics',
  name: 'A Little Night Music',
  icon: '🌃',
  bpm: 132,
  prog: [
    'G', 'G', 'D7', 'D7',
    'G', 'D7', 'G', 'D7', 'G', ['G', 'D'],
    ['G', 'C'], ['D7', 'G'], 'D7', 'G',
  ],
  lead: {
    voice: 'violin',
    echo: 0.1,
    gain: 1.6,
    notes: `
      [d4 b4 g5]:4 -:2 d5:2 g5:4 -:2 d5:2 | g5:2 d5:2 g5:2 b5:2 d6:4 -:4 |
      c6:4 -:2 a5:2 c6:4 -:2 a5:2 | c6:2 a5:2 f#5:2 a5:2 d5:4 -:4 |

      [d4 b4 g5]:2 -:2 g5:6 b5:2 a5:2 g5:2 | a5:0.5 g5:0.5 a5:0.5 g5:0.5 f#5:2 f#5:6 a5:2 c6:2 f#5:2 |
      a5:2 g5:2 g5:6 b5:2 a5:2 g5:2 | a5:0.5 g5:0.5 a5:0.5 g5:0.5 f#5:2 f#5:6 a5:2 c6:2 f#5:2 |
      g5:2 g5:2 g5:0.5 f#5:1.5 e5:1 f#5:1 g5:2 g5:2 b5:0.5 a5:1.5 g5:1 a5:1 |
      b5:2 b5:2 d6:0.5 c6:1.5 b5:1 c6:1 d6:4 -:4 |

      d5:8 e5:8 | d5:0.5 c5:3.5 c5:4 c5:0.5 b4:3.5 b4:4 |
      b4:0.5 a4:3.5 a4:4 g4:2 f#4:2 e4:2 f#4:2 | g4:2 -:2 a4:2 -:2 b4:2 -:6`,
  },
  lead2: {
    voice: 'strings',
    gain: 0.9,
    notes: `
      g4:4 -:2 d4:2 g4:4 -:2 d4:2 | g4:2 d4:2 g4:2 b4:2 d5:4 -:4 |
      c5:4 -:2 a4:2 c5:4 -:2 a4:2 | c5:2 a4:2 f#4:2 a4:2 d4:4 -:4 |

      -:16 | -:16 | -:16 | -:16 | -:16 | -:16 |
      -:16 | -:16 | -:16 | -:16`,
  },
  bass: { voice: 'upright', style: 'oom', gain: 0.6 },
  chords: { voice: 'strings', style: 'eight', gain: 0.4 },
}
