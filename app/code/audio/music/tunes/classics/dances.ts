// Old tunes for the feet, from the ballroom to the village square.
import type { Tune } from '../../notation'

/** Six times the strings rise and the glockenspiel joins their answer; the close holds notes over bar lines. */
export const blueDanube: Tune = {
  id: 'classic-blue-danube',
  cat: 'classics',
  name: 'The Blue Danube',
  icon: '⛵',
  bpm: 160,
  beats: 3,
  prog: [
    'C', 'C', 'C', 'C', 'C', 'G7', 'G7', 'G7',
    'G7', 'G7', 'G7', 'G7', 'G7', 'C', 'C', 'C',
    'C', 'C', 'C', 'C', 'C', 'F6', 'F6', 'F6',
    'Dm', 'G7', 'G7', 'C', 'C', 'F', 'G', 'C',
  ],
  lead: {
    voice: 'strings',
    echo: 0.1,
    gain: 1.8,
    notes: `
      c5:4 e5:4 g5:4 | g5:8 [e6 g6]:4 | [e6 g6]:8 [c6 e6]:4 | [c6 e6]:8 c5:4 |
      c5:4 e5:4 g5:4 | g5:8 [d6 g6]:4 | [d6 g6]:8 [d6 f6]:4 | [d6 f6]:8 b4:4 |
      b4:4 d5:4 a5:4 | a5:8 [f6 a6]:4 | [f6 a6]:8 [d6 f6]:4 | [d6 f6]:8 b4:4 |
      b4:4 d5:4 a5:4 | a5:8 [e6 a6]:4 | [e6 a6]:8 [c6 e6]:4 | [c6 e6]:8 c5:4 |

      c5:4 e5:4 g5:4 | c6:8 [e6 c7]:4 | [e6 c7]:8 [e6 g6]:4 | [e6 g6]:8 c5:4 |
      c5:4 e5:4 g5:4 | c6:8 [f6 c7]:4 | [f6 c7]:8 [f6 a6]:4 | [f6 a6]:8 d5:4 |
      d5:4 f5:4 a5:4 | a5:16 | f#5:4 g5:4 | e6:16 |
      c6:4 e5:4 | e5:8 d5:4 | a5:8 g5:4 | c5:6 -:2 c5:4`,
  },
  lead2: {
    voice: 'glock',
    gain: 0.35,
    notes: `
      -:12 | -:8 [e6 g6]:4 | [e6 g6]:8 [c6 e6]:4 | [c6 e6]:8 -:4 |
      -:12 | -:8 [d6 g6]:4 | [d6 g6]:8 [d6 f6]:4 | [d6 f6]:8 -:4 |
      -:12 | -:8 [f6 a6]:4 | [f6 a6]:8 [d6 f6]:4 | [d6 f6]:8 -:4 |
      -:12 | -:8 [e6 a6]:4 | [e6 a6]:8 [c6 e6]:4 | [c6 e6]:8 -:4 |

      -:12 | -:8 [e6 c7]:4 | [e6 c7]:8 [e6 g6]:4 | [e6 g6]:8 -:4 |
      -:12 | -:8 [f6 c7]:4 | [f6 c7]:8 [f6 a6]:4 | [f6 a6]:8 -:4 |
      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12`,
  },
  bass: { voice: 'upright', style: 'waltz', gain: 0.8 },
  chords: { voice: 'piano', style: 'waltz', gain: 0.45 },
}

/** Two strains in fast six-eight time that twirl down to D; the banjo joins in as each comes again. */
export const tarantella: Tune = {
  id: 'classic-tarantella',
  cat: 'classics',
  name: 'Tarantella',
  icon: '💃',
  bpm: 190,
  beats: 3,
  prog: [
    'Dm', 'Dm', ['Dm', 'Bb'], ['Bb', 'F'], ['F', 'C'], ['C', 'Dm'], ['Dm', 'A7'], ['A7', 'Dm'],
    'Dm', 'Dm', ['Dm', 'Bb'], ['Bb', 'F'], ['F', 'C'], ['C', 'Dm'], ['Dm', 'A7'], ['A7', 'Dm'],
    'Dm', ['Gm', 'Dm'], ['Dm', 'C'], ['A7', 'Dm'], 'Dm', ['Gm', 'Dm'], ['Dm', 'C'], ['A7', 'Dm'],
    'Dm', ['Gm', 'Dm'], ['Dm', 'C'], ['A7', 'Dm'], 'Dm', ['Gm', 'Dm'], ['Dm', 'C'], ['A7', 'Dm'],
  ],
  lead: {
    voice: 'violin',
    echo: 0.08,
    gain: 1.8,
    notes: `
      d6:4 d6:2 a5:4 a5:2 | d6:4 d6:2 a5:4 a5:2 | a5:4 a5:2 bb5:4 bb5:2 | bb5:2 c6:2 bb5:2 a5:4 a5:2 |
      a5:2 bb5:2 a5:2 g5:4 g5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:6 |
      d6:4 d6:2 a5:4 a5:2 | d6:4 d6:2 a5:4 a5:2 | a5:4 a5:2 bb5:4 bb5:2 | bb5:2 c6:2 bb5:2 a5:4 a5:2 |
      a5:2 bb5:2 a5:2 g5:4 g5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:6 |

      d5:4 e5:2 f5:4 f5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:4 d5:2 |
      d5:4 e5:2 f5:4 f5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:6 |
      d5:4 e5:2 f5:4 f5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:4 d5:2 |
      d5:4 e5:2 f5:4 f5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:6`,
  },
  lead2: {
    voice: 'banjo',
    gain: 0.7,
    notes: `
      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 |
      d6:4 d6:2 a5:4 a5:2 | d6:4 d6:2 a5:4 a5:2 | a5:4 a5:2 bb5:4 bb5:2 | bb5:2 c6:2 bb5:2 a5:4 a5:2 |
      a5:2 bb5:2 a5:2 g5:4 g5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:6 |

      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 |
      d5:4 e5:2 f5:4 f5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:4 d5:2 |
      d5:4 e5:2 f5:4 f5:2 | g5:2 a5:2 g5:2 f5:4 f5:2 | f5:2 g5:2 f5:2 e5:4 e5:2 | e5:2 f5:2 e5:2 d5:6`,
  },
  bass: { voice: 'tuba', style: 'waltz', gain: 0.8 },
  chords: { voice: 'guitar', style: 'charleston', gain: 0.45 },
  drums: { tamb: 'X-o-o-x-o-o-', lowtom: 'x-----x-----' },
  fill: { tamb: 'X-o-o-x-x-x-' },
  drumGain: 0.65,
}

/** The accordion stands in for the bagpipe's chanter and the organ for its drone, so the chord never changes. */
export const scotlandTheBrave: Tune = {
  id: 'classic-scotland-brave',
  cat: 'classics',
  name: 'Scotland the Brave',
  icon: '🦄',
  bpm: 92,
  prog: [
    'D', 'D', 'D', 'D', 'D', 'D', 'D', 'D',
    'D', 'D', 'D', 'D', 'D', 'D', 'D', 'D',
  ],
  lead: {
    voice: 'accordion',
    echo: 0.08,
    gain: 2.5,
    notes: `
      d5:4 d5:3 e5:1 f#5:2 d5:2 f#5:2 a5:2 | d6:4 d6:3 c#6:1 d6:2 a5:2 f#5:2 d5:2 |
      g5:4 b5:3 g5:1 f#5:2 a5:2 f#5:2 d5:2 | e5:4 a5:3 b5:1 a5:2 g5:2 f#5:2 e5:2 |
      d5:4 d5:3 e5:1 f#5:2 d5:2 f#5:2 a5:2 | d6:4 d6:3 c#6:1 d6:2 a5:2 f#5:2 d5:2 |
      g5:4 b5:3 g5:1 f#5:2 a5:2 f#5:2 d5:2 | e5:4 d5:3 e5:1 d5:8 |

      e6:4 e6:3 e6:1 e6:2 c#6:2 a5:4 | d6:4 f#6:3 e6:1 d6:2 b5:2 a5:4 |
      d6:4 d6:3 d6:1 c#6:4 d6:3 c#6:1 | b5:2 d6:2 c#6:2 b5:2 a5:2 g5:2 f#5:2 e5:2 |
      d5:4 d5:3 e5:1 f#5:2 d5:2 f#5:2 a5:2 | d6:4 d6:3 c#6:1 d6:2 a5:2 f#5:2 d5:2 |
      g5:4 b5:3 g5:1 f#5:2 a5:2 d6:2 f#6:2 | e6:2 a5:2 b5:2 c#6:2 d6:8`,
  },
  bass: { voice: 'organ', style: 'drone', gain: 1 },
  drums: { kick: 'X-------x-------', snare: 'x--ox-o-x--ox-oo' },
  fill: { snare: 'x-xxx-xxx-xxxxxx' },
  drumGain: 0.55,
}

/** A jig with a low part and a high part; the fiddle joins in an octave below as each comes again. */
export const irishWasherwoman: Tune = {
  id: 'classic-irish-washerwoman',
  cat: 'classics',
  name: 'The Irish Washerwoman',
  icon: '🧺',
  bpm: 180,
  beats: 3,
  prog: [
    'G', 'G', 'Am', ['Am', 'D'], 'G', 'G', ['Am', 'D'], 'G',
    'G', 'G', 'Am', ['Am', 'D'], 'G', 'G', ['Am', 'D'], 'G',
    'G', 'G', 'D', 'D', ['C', 'G'], ['C', 'G'], ['Am', 'D'], 'G',
    'G', 'G', 'D', 'D', ['C', 'G'], ['C', 'G'], ['Am', 'D'], 'G',
  ],
  lead: {
    voice: 'whistle',
    echo: 0.1,
    gain: 0.85,
    notes: `
      b5:2 g5:2 g5:2 d5:2 g5:2 g5:2 | b5:2 g5:2 b5:2 d6:2 c6:2 b5:2 |
      c6:2 a5:2 a5:2 e5:2 a5:2 a5:2 | c6:2 a5:2 c6:2 e6:2 d6:2 c6:2 |
      b5:2 g5:2 g5:2 d5:2 g5:2 g5:2 | b5:2 g5:2 b5:2 d6:2 c6:2 b5:2 |
      c6:2 b5:2 c6:2 a5:2 d6:2 c6:2 | b5:2 g5:2 g5:2 g5:6 |

      b5:2 g5:2 g5:2 d5:2 g5:2 g5:2 | b5:2 g5:2 b5:2 d6:2 c6:2 b5:2 |
      c6:2 a5:2 a5:2 e5:2 a5:2 a5:2 | c6:2 a5:2 c6:2 e6:2 d6:2 c6:2 |
      b5:2 g5:2 g5:2 d5:2 g5:2 g5:2 | b5:2 g5:2 b5:2 d6:2 c6:2 b5:2 |
      c6:2 b5:2 c6:2 a5:2 d6:2 c6:2 | b5:2 g5:2 g5:2 g5:6 |

      g6:2 d6:2 g6:2 g6:2 d6:2 g6:2 | g6:2 d6:2 g6:2 b6:2 a6:2 g6:2 |
      f#6:2 d6:2 f#6:2 f#6:2 d6:2 f#6:2 | f#6:2 d6:2 f#6:2 a6:2 g6:2 f#6:2 |
      e6:2 g6:2 g6:2 d6:2 g6:2 g6:2 | c6:2 g6:2 g6:2 b5:2 g6:2 g6:2 |
      c6:2 b5:2 c6:2 a5:2 d6:2 c6:2 | b5:2 g5:2 g5:2 g5:6 |

      g6:2 d6:2 g6:2 g6:2 d6:2 g6:2 | g6:2 d6:2 g6:2 b6:2 a6:2 g6:2 |
      f#6:2 d6:2 f#6:2 f#6:2 d6:2 f#6:2 | f#6:2 d6:2 f#6:2 a6:2 g6:2 f#6:2 |
      e6:2 g6:2 g6:2 d6:2 g6:2 g6:2 | c6:2 g6:2 g6:2 b5:2 g6:2 g6:2 |
      c6:2 b5:2 c6:2 a5:2 d6:2 c6:2 | b5:2 g5:2 g5:2 g5:6`,
  },
  lead2: {
    voice: 'violin',
    gain: 1.1,
    notes: `
      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 |

      b4:2 g4:2 g4:2 d4:2 g4:2 g4:2 | b4:2 g4:2 b4:2 d5:2 c5:2 b4:2 |
      c5:2 a4:2 a4:2 e4:2 a4:2 a4:2 | c5:2 a4:2 c5:2 e5:2 d5:2 c5:2 |
      b4:2 g4:2 g4:2 d4:2 g4:2 g4:2 | b4:2 g4:2 b4:2 d5:2 c5:2 b4:2 |
      c5:2 b4:2 c5:2 a4:2 d5:2 c5:2 | b4:2 g4:2 g4:2 g4:6 |

      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 |

      g5:2 d5:2 g5:2 g5:2 d5:2 g5:2 | g5:2 d5:2 g5:2 b5:2 a5:2 g5:2 |
      f#5:2 d5:2 f#5:2 f#5:2 d5:2 f#5:2 | f#5:2 d5:2 f#5:2 a5:2 g5:2 f#5:2 |
      e5:2 g5:2 g5:2 d5:2 g5:2 g5:2 | c5:2 g5:2 g5:2 b4:2 g5:2 g5:2 |
      c5:2 b4:2 c5:2 a4:2 d5:2 c5:2 | b4:2 g4:2 g4:2 g4:6`,
  },
  bass: { voice: 'upright', style: 'waltz', gain: 0.8 },
  chords: { voice: 'guitar', style: 'charleston', gain: 0.45 },
  drums: { lowtom: 'X-o-o-x-o-o-', tamb: '------x-----' },
  fill: { lowtom: 'X-o-o-x-x-x-' },
  drumGain: 0.7,
}

/** The two lines are the player's two hands. */
export const minuetInG: Tune = {
  id: 'classic-minuet-g',
  cat: 'classics',
  name: 'Minuet in G',
  icon: '🎹',
  bpm: 126,
  beats: 3,
  prog: [
    'G', 'G', 'C', 'G',
    'Am', 'G', ['D', 'G'], 'D7',
    'G', 'G', 'C', 'G',
    ['Am', 'D7'], 'G', ['Am', 'D7'], 'G',
  ],
  lead: {
    voice: 'harpsi',
    gain: 1.3,
    notes: `
      d5:4 g4:2 a4:2 b4:2 c5:2 | d5:4 g4:4 g4:4 | e5:4 c5:2 d5:2 e5:2 f#5:2 | g5:4 g4:4 g4:4 |
      c5:4 d5:2 c5:2 b4:2 a4:2 | b4:4 c5:2 b4:2 a4:2 g4:2 | f#4:4 g4:2 a4:2 b4:2 g4:2 | b4:0.5 a4:11.5 |

      d5:4 g4:2 a4:2 b4:2 c5:2 | d5:4 g4:4 g4:4 | e5:4 c5:2 d5:2 e5:2 f#5:2 | g5:4 g4:4 g4:4 |
      c5:4 d5:2 c5:2 b4:2 a4:2 | b4:4 c5:2 b4:2 a4:2 g4:2 | a4:4 b4:2 a4:2 g4:2 f#4:2 | g4:12`,
  },
  lead2: {
    voice: 'harpsi',
    gain: 1,
    notes: `
      [g3 b3 d4]:8 a3:4 | b3:12 | c4:12 | b3:12 |
      a3:12 | g3:12 | d4:4 b3:4 g3:4 | d4:4 d3:2 c4:2 b3:2 a3:2 |

      b3:8 a3:4 | g3:4 b3:4 g3:4 | c4:12 | b3:4 c4:2 b3:2 a3:2 g3:2 |
      a3:8 f#3:4 | g3:8 b3:4 | c4:4 d4:4 d3:4 | g3:8 g2:4`,
  },
  bass: { voice: 'upright', style: 'waltz', gain: 0.45 },
}

/** The chorus four times, its last A already the first syllable of the next. An accordion joins half way. */
export const kalinka: Tune = {
  id: 'classic-kalinka',
  cat: 'classics',
  name: 'Kalinka',
  icon: '🍒',
  bpm: 150,
  prog: [
    'A7', ['A7', 'Dm'], 'A7', ['A7', 'Dm'],
    'A7', ['A7', 'Dm'], 'A7', ['A7', 'Dm'],
    'A7', ['A7', 'Dm'], 'A7', ['A7', 'Dm'],
    'A7', ['A7', 'Dm'], 'A7', ['A7', 'Dm'],
  ],
  lead: {
    voice: 'banjo',
    echo: 0.1,
    gain: 1.6,
    notes: `
      g5:4 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:2 a5:2 |
      g5:3 f5:1 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:4 |
      g5:4 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:2 a5:2 |
      g5:3 f5:1 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:4 |

      g5:4 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:2 a5:2 |
      g5:3 f5:1 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:4 |
      g5:4 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:2 a5:2 |
      g5:3 f5:1 e5:2 f5:2 g5:4 e5:2 f5:2 | g5:4 f5:2 e5:2 d5:4 a5:4`,
  },
  lead2: {
    voice: 'accordion',
    gain: 1.6,
    notes: `
      -:16 | -:16 | -:16 | -:16 | -:16 | -:16 | -:16 | -:16 |

      g4:4 e4:2 f4:2 g4:4 e4:2 f4:2 | g4:4 f4:2 e4:2 d4:4 a4:2 a4:2 |
      g4:3 f4:1 e4:2 f4:2 g4:4 e4:2 f4:2 | g4:4 f4:2 e4:2 d4:4 a4:4 |
      g4:4 e4:2 f4:2 g4:4 e4:2 f4:2 | g4:4 f4:2 e4:2 d4:4 a4:2 a4:2 |
      g4:3 f4:1 e4:2 f4:2 g4:4 e4:2 f4:2 | g4:4 f4:2 e4:2 d4:4 a4:4`,
  },
  bass: { voice: 'tuba', style: 'oom', gain: 0.65 },
  chords: { voice: 'guitar', style: 'stab', gain: 0.4 },
  drums: { kick: 'x-------x-------', tamb: '--x---x---x---x-' },
  fill: { tamb: '--x---x---x-xxxx' },
  drumGain: 0.6,
}
