// Tunes of a video game: its title, its big monster and its level under water.
import type { Tune } from '../notation'

/** For two players: together at first, taking turns in the middle, and up a level by C and D at the end. */
const pressStart: Tune = {
  id: 'game-title',
  cat: 'game',
  name: 'Press Start',
  icon: '🎮',
  bpm: 132,
  prog: [
    'E', 'E', 'A', 'B',
    'E', 'C#m7', 'A', 'B',
    'A', 'B', 'G#m', 'C#m',
    'A', 'B', ['C', 'D'], ['E', 'B'],
  ],
  lead: {
    voice: 'bleep',
    echo: 0.15,
    notes: `
      e6:4 b5:2 a5:1 b5:1 c#6:4 -:2 b5:2 | g#5:2 a5:2 g#5:2 f#5:2 e5:4 -:4 |
      c#6:4 a5:2 g#5:1 a5:1 b5:4 -:2 c#6:2 | d#6:2 c#6:2 b5:2 a5:2 f#5:4 -:2 b5:2 |
      e6:4 b5:2 a5:1 b5:1 c#6:4 -:2 b5:2 | g#5:2 a5:2 g#5:2 b5:2 c#6:4 -:4 |
      c#6:3 b5:1 a5:4 -:2 a5:2 b5:2 c#6:2 | d#6:3 c#6:1 b5:4 -:2 b5:2 c#6:2 d#6:2 |

      e6:2 c#6:2 a5:4 -:8 | d#6:2 b5:2 f#5:4 -:8 | d#6:2 b5:2 g#5:4 -:8 | c#6:2 g#5:2 e5:4 -:8 |
      a5:2 b5:2 c#6:4 -:2 c#6:2 b5:2 a5:2 | b5:2 c#6:2 d#6:4 -:2 d#6:2 c#6:2 b5:2 |
      c6:2 c6:1 c6:1 g5:2 c6:2 d6:2 d6:1 d6:1 a5:2 d6:2 | e6:6 b5:2 a5:2 b5:2 c#6:2 d#6:2`,
  },
  lead2: {
    voice: 'clarinet',
    gain: 0.45,
    notes: `
      b5:4 g#5:2 f#5:1 g#5:1 a5:4 -:2 g#5:2 | e5:2 f#5:2 e5:2 d#5:2 b4:4 -:4 |
      a5:4 e5:2 e5:1 f#5:1 g#5:4 -:2 a5:2 | b5:2 a5:2 f#5:2 f#5:2 d#5:4 -:2 f#5:2 |
      b5:4 g#5:2 f#5:1 g#5:1 a5:4 -:2 g#5:2 | e5:2 f#5:2 e5:2 g#5:2 g#5:4 -:4 |
      a5:3 g#5:1 e5:4 -:2 e5:2 g#5:2 a5:2 | b5:3 a5:1 f#5:4 -:2 f#5:2 a5:2 b5:2 |

      -:8 c#6:2 a5:2 e5:4 | -:8 b5:2 f#5:2 d#5:4 | -:8 b5:2 g#5:2 d#5:4 | -:8 g#5:2 e5:2 c#5:4 |
      e5:2 g#5:2 a5:4 -:2 a5:2 g#5:2 e5:2 | f#5:2 a5:2 b5:4 -:2 b5:2 a5:2 f#5:2 |
      g5:2 g5:1 g5:1 e5:2 g5:2 a5:2 a5:1 a5:1 f#5:2 a5:2 | g#5:6 g#5:2 f#5:2 g#5:2 a5:2 b5:2`,
  },
  bass: { voice: 'soft', style: 'bounce', gain: 1.3 },
  chords: { voice: 'bleep', style: 'arp16', gain: 0.3 },
  drums: {
    kick: 'X-----x-X-----x-',
    snare: '----x-------x---',
    hat: 'x-x-x-x-x-x-x-x-',
  },
  fill: { snare: '----x-----x-xxxx' },
  drumGain: 0.8,
}

/** The monster leans in by a half step and strikes downwards; the hero runs up its tail. */
const bossBattle: Tune = {
  id: 'game-boss',
  cat: 'game',
  name: 'Boss Battle',
  icon: '🐲',
  bpm: 160,
  prog: [
    'Cm', 'Cm', 'Ab', 'G',
    'Cm', 'Cm', 'Ab', 'G',
    'Fm', 'Fm', 'Cm', 'Cm',
    'Ab', 'Bb', 'Cm', 'G',
  ],
  lead: {
    voice: 'bleep',
    echo: 0.12,
    notes: `
      g5:4 ab5:2 g5:2 f#5:2 g5:2 eb5:4 | c5:2 d5:2 eb5:2 g5:2 c6:4 -:4 |
      c6:4 db6:2 c6:2 b5:2 c6:2 ab5:4 | b4:2 d5:2 f5:2 g5:2 b5:4 -:4 |
      g5:4 ab5:2 g5:2 f#5:2 g5:2 eb5:4 | c5:2 d5:2 eb5:2 g5:2 c6:2 d6:2 eb6:4 |
      eb6:2 db6:2 c6:2 bb5:2 ab5:2 bb5:2 c6:2 ab5:2 | g5:2 ab5:2 b5:2 d6:2 c6:2 b5:2 d6:4 |

      db6:3 c6:3 ab5:2 -:2 f5:2 g5:2 ab5:2 | bb5:3 ab5:3 f5:2 -:2 e5:2 f5:2 g5:2 |
      ab5:3 g5:3 eb5:2 -:2 f#5:2 g5:2 b5:2 | c6:2 b5:2 c6:2 d6:2 eb6:2 d6:2 c6:2 bb5:2 |
      ab5:4 bb5:2 c6:2 eb6:4 c6:4 | bb5:4 c6:2 d6:2 f6:4 d6:4 |
      g5:2 ab5:2 g5:2 f#5:2 g5:2 eb5:2 g5:2 c6:2 | d6:2 c6:2 b5:2 ab5:2 g5:2 ab5:2 g5:2 f5:2`,
  },
  lead2: {
    voice: 'synth',
    gain: 1.2,
    notes: `
      eb5:4 f5:2 eb5:2 d5:2 eb5:2 c5:4 | g4:2 b4:2 c5:2 eb5:2 g5:4 -:4 |
      ab5:4 bb5:2 ab5:2 g5:2 ab5:2 eb5:4 | g4:2 b4:2 d5:2 d5:2 g5:4 -:4 |
      eb5:4 f5:2 eb5:2 d5:2 eb5:2 c5:4 | g4:2 b4:2 c5:2 eb5:2 g5:2 b5:2 c6:4 |
      c5:8 eb5:8 | d5:8 f5:8 |

      -:16 | -:16 |
      -:16 | eb5:2 f5:2 eb5:2 d5:2 c5:2 d5:2 eb5:2 f5:2 |
      eb5:4 g5:2 ab5:2 c6:4 ab5:4 | f5:4 a5:2 bb5:2 d6:4 bb5:4 |
      eb5:2 f5:2 eb5:2 d5:2 eb5:2 c5:2 eb5:2 g5:2 | b5:2 ab5:2 g5:2 f5:2 d5:2 f5:2 d5:2 d5:2`,
  },
  bass: { voice: 'bass', style: 'gallop' },
  chords: { voice: 'strings', style: 'pad', gain: 0.5 },
  drums: {
    kick: 'X---X---X---X---',
    snare: '----X-------X---',
    hat: 'x-xxx-xxx-xxx-xx',
    crash: 'x---------------',
  },
  fill: { snare: 'x-x-x-x-xxxxxxxx' },
}

/** The flute swims up in slow strokes and sinks again; the glockenspiel is its bubbles. */
const bubbleReef: Tune = {
  id: 'game-reef',
  cat: 'game',
  name: 'Bubble Reef',
  icon: '🐠',
  bpm: 96,
  prog: [
    'Gm7', 'C', 'Gm7', 'Csus2',
    'Gm7', 'C', 'Ebmaj7', 'F',
    'Bbmaj7', 'F', 'Ebmaj7', 'D',
    'Gm7', 'C', 'Ebmaj7', ['F', 'D'],
  ],
  lead: {
    voice: 'flute',
    echo: 0.3,
    gain: 0.7,
    notes: `
      d5:4 g5:4 bb5:6 a5:2 | g5:8 f5:4 e5:4 | f5:4 g5:4 a5:6 bb5:2 | c6:4 g5:8 -:4 |
      d5:4 g5:4 bb5:6 a5:2 | g5:8 f5:4 e5:4 | g5:4 a5:4 bb5:6 c6:2 | c6:8 a5:4 -:4 |

      d6:6 c6:2 a5:4 bb5:4 | c6:6 bb5:2 g5:4 a5:4 | bb5:6 a5:2 f5:4 g5:4 | f#5:4 g5:4 a5:4 -:4 |
      d5:4 g5:4 bb5:6 a5:2 | g5:6 a5:2 f5:4 e5:4 | g5:4 a5:4 bb5:6 c6:2 | c6:4 a5:4 f#5:4 a5:4`,
  },
  lead2: {
    voice: 'glock',
    gain: 0.7,
    notes: `
      -:16 | -:4 c6:1 e6:1 g6:1 -:9 | -:16 | -:12 g5:1 c6:1 d6:1 g6:1 |
      -:16 | -:4 c6:1 e6:1 g6:1 -:9 | -:16 | -:12 a5:1 c6:1 f6:1 a6:1 |

      -:16 | -:16 | -:16 | -:12 f#5:1 a5:1 d6:1 f#6:1 |
      -:16 | -:16 | -:16 | -:16`,
  },
  bass: { voice: 'soft', style: 'half', gain: 0.8 },
  chords: { voice: 'marimba', style: 'arp16', gain: 0.3 },
  drums: {
    kick: 'x---------x-----',
    rim: '----x-------x---',
    shaker: '--x---x---x---x-',
  },
  drumGain: 0.6,
}

export default [pressStart, bossBattle, bubbleReef]
