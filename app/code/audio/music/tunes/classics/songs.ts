// Songs that have been sung for generations, at bedsides and in the street.
import type { Tune } from '../../notation'

/** Two eighths at the end of a bar rock each phrase into the next, and the last into the first. */
export const cradleSong: Tune = {
  id: 'classic-cradle-song',
  cat: 'classics',
  name: 'Cradle Song',
  icon: '🧸',
  bpm: 80,
  beats: 3,
  prog: [
    'C', 'C', 'G7', 'G7',
    'G7', 'G7', 'G7', 'C',
    'F', 'C', 'F', 'C',
    'F', 'C', 'G7', 'C',
  ],
  lead: {
    voice: 'musicbox',
    echo: 0.25,
    gain: 1.2,
    notes: `
      g5:6 e5:2 e5:4 | g5:4 -:4 e5:2 g5:2 | c6:4 b5:6 a5:2 | a5:4 g5:4 d5:2 e5:2 |
      f5:4 d5:4 d5:2 e5:2 | f5:4 -:4 d5:2 f5:2 | b5:2 a5:2 g5:4 b5:4 | c6:4 -:4 c5:2 c5:2 |

      c6:8 a5:2 f5:2 | g5:8 e5:2 c5:2 | f5:4 g5:4 a5:4 | g5:8 c5:2 c5:2 |
      c6:8 a5:2 f5:2 | g5:8 e5:2 c5:2 | f5:4 e5:4 d5:4 | c5:8 e5:2 e5:2`,
  },
  bass: { voice: 'soft', style: 'waltz', gain: 0.6 },
  chords: { voice: 'harp', style: 'waltzArp', gain: 0.3 },
}

/** In six-eight time. The verse has a C where the refrain has a C sharp. */
export const greensleeves: Tune = {
  id: 'classic-greensleeves',
  cat: 'classics',
  name: 'Greensleeves',
  icon: '💚',
  bpm: 84,
  beats: 3,
  prog: [
    'Em', 'D', 'Em', 'B',
    'Em', 'D', ['Em', 'B'], 'Em',
    'G', 'D', 'Em', 'B',
    'G', 'D', ['Em', 'B'], 'Em',
  ],
  lead: {
    voice: 'flute',
    echo: 0.2,
    gain: 0.9,
    notes: `
      g5:4 a5:2 b5:3 c6:1 b5:2 | a5:4 f#5:2 d5:3 e5:1 f#5:2 |
      g5:4 e5:2 e5:3 d#5:1 e5:2 | f#5:4 d#5:2 b4:4 e5:2 |
      g5:4 a5:2 b5:3 c6:1 b5:2 | a5:4 f#5:2 d5:3 e5:1 f#5:2 |
      g5:3 f#5:1 e5:2 d#5:3 c#5:1 d#5:2 | e5:6 e5:6 |

      d6:6 d6:3 c#6:1 b5:2 | a5:4 f#5:2 d5:3 e5:1 f#5:2 |
      g5:4 e5:2 e5:3 d#5:1 e5:2 | f#5:4 d#5:2 b4:6 |
      d6:6 d6:3 c#6:1 b5:2 | a5:4 f#5:2 d5:3 e5:1 f#5:2 |
      g5:3 f#5:1 e5:2 d#5:3 c#5:1 d#5:2 | e5:6 e5:4 e5:2`,
  },
  bass: { voice: 'upright', style: 'waltz', gain: 0.6 },
  chords: { voice: 'guitar', style: 'waltzArp', gain: 0.4 },
}

/** The chorus twice, in six-eight time; the second time a violin sings along underneath. */
export const funiculi: Tune = {
  id: 'classic-funiculi',
  cat: 'classics',
  name: 'Funiculi, Funicula',
  icon: '🚞',
  bpm: 150,
  beats: 3,
  prog: [
    'Bb7', 'Bb7', 'Ab', 'Bb', 'Bb7', 'Bb7', 'Ab', 'Eb',
    'G7', 'Cm', 'G', 'Cm', 'Fm7', 'Eb', 'Bb7', 'Eb',
    'Bb7', 'Bb7', 'Ab', 'Bb', 'Bb7', 'Bb7', 'Ab', 'Eb',
    'G7', 'Cm', 'G', 'Cm', 'Fm7', 'Eb', 'Bb7', 'Eb',
  ],
  lead: {
    voice: 'accordion',
    echo: 0.1,
    gain: 2.3,
    notes: `
      d6:6 c6:2 -:4 | d6:6 c6:2 -:4 | eb6:4 d6:2 c6:4 eb6:2 | bb5:12 |
      d6:6 c6:2 -:4 | d6:6 c6:2 -:4 | eb6:4 d6:2 c6:4 eb6:2 | g5:10 g5:2 |
      g5:4 g5:2 g5:4 g5:2 | g5:4 g5:2 g5:4 g5:2 | g5:4 g5:2 g5:4 g5:2 | eb6:12 |
      f6:4 eb6:2 c6:4 eb6:2 | bb5:4 g5:2 g5:4 ab5:2 | bb5:4 ab5:2 g5:4 f5:2 | eb5:4 -:8 |

      d6:6 c6:2 -:4 | d6:6 c6:2 -:4 | eb6:4 d6:2 c6:4 eb6:2 | bb5:12 |
      d6:6 c6:2 -:4 | d6:6 c6:2 -:4 | eb6:4 d6:2 c6:4 eb6:2 | g5:10 g5:2 |
      g5:4 g5:2 g5:4 g5:2 | g5:4 g5:2 g5:4 g5:2 | g5:4 g5:2 g5:4 g5:2 | eb6:12 |
      f6:4 eb6:2 c6:4 eb6:2 | bb5:4 g5:2 g5:4 ab5:2 | bb5:4 ab5:2 g5:4 f5:2 | eb5:4 -:8`,
  },
  lead2: {
    voice: 'violin',
    gain: 0.9,
    notes: `
      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 |
      -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 | -:12 |

      bb5:6 ab5:2 -:4 | bb5:6 ab5:2 -:4 | c6:4 bb5:2 ab5:4 c6:2 | f5:12 |
      bb5:6 ab5:2 -:4 | bb5:6 ab5:2 -:4 | c6:4 bb5:2 ab5:4 c6:2 | eb5:10 eb5:2 |
      f5:4 f5:2 f5:4 f5:2 | eb5:4 eb5:2 eb5:4 eb5:2 | g5:4 g5:2 g5:4 g5:2 | c6:12 |
      c6:4 c6:2 ab5:4 c6:2 | g5:4 eb5:2 eb5:4 f5:2 | f5:4 f5:2 eb5:4 d5:2 | eb5:4 -:8`,
  },
  bass: { voice: 'tuba', style: 'waltz', gain: 0.8 },
  chords: { voice: 'guitar', style: 'waltzArp', gain: 0.4 },
  drums: { tamb: 'x-o-o-x-o-o-' },
  drumGain: 0.8,
}

/** Four bars of dancing in a ring, then two in which the dancers bow. */
export const avignon: Tune = {
  id: 'classic-avignon',
  cat: 'classics',
  name: "Sur le Pont d'Avignon",
  icon: '🌉',
  bpm: 108,
  prog: [
    ['G', 'D'], ['G', 'D'], ['Em', 'D'], 'G', ['G', 'Am'], ['G', 'Am'],
    ['G', 'D'], ['G', 'D'], ['Em', 'D'], 'G', ['G', 'Am'], ['G', 'Am'],
  ],
  lead: {
    voice: 'flute',
    echo: 0.12,
    gain: 0.9,
    notes: `
      g5:2 g5:2 g5:4 a5:2 a5:2 a5:4 | b5:2 c6:2 d6:2 g5:2 f#5:2 g5:2 a5:2 d5:2 |
      g5:2 g5:2 g5:4 a5:2 a5:2 a5:4 | b5:2 c6:2 d6:2 g5:2 a5:2 f#5:2 g5:4 |
      g5:3 g5:1 g5:3 g5:1 a5:4 g5:2 -:2 | g5:3 g5:1 g5:3 g5:1 a5:4 g5:2 -:2 |

      g5:2 g5:2 g5:4 a5:2 a5:2 a5:4 | b5:2 c6:2 d6:2 g5:2 f#5:2 g5:2 a5:2 d5:2 |
      g5:2 g5:2 g5:4 a5:2 a5:2 a5:4 | b5:2 c6:2 d6:2 g5:2 a5:2 f#5:2 g5:4 |
      g5:3 g5:1 g5:3 g5:1 a5:4 g5:2 -:2 | g5:3 g5:1 g5:3 g5:1 a5:4 g5:2 -:2`,
  },
  bass: { voice: 'upright', style: 'oom', gain: 0.7 },
  chords: { voice: 'accordion', style: 'stab', gain: 0.8 },
  drums: { tamb: '--x---x---x---x-' },
  drumGain: 0.7,
}

/** The pedlars' song as it is sung, climbing through its first two chords. All three lines end alike. */
export const korobeiniki: Tune = {
  id: 'classic-korobeiniki',
  cat: 'classics',
  name: 'Korobeiniki',
  icon: '🪆',
  bpm: 132,
  prog: [
    'B', 'Em', 'B7', 'Em',
    'Am', 'Em', 'B7', 'Em',
    'Am', 'Em', 'B7', 'Em',
  ],
  lead: {
    voice: 'accordion',
    echo: 0.1,
    gain: 2.5,
    notes: `
      b4:6 d#5:2 f#5:4 d#5:2 b4:2 | e5:6 g5:2 b5:4 a5:2 g5:2 | f#5:6 g5:2 a5:4 b5:4 | g5:4 e5:4 e5:8 |
      c6:6 d6:2 e6:4 d6:2 c6:2 | b5:6 c6:2 b5:4 a5:2 g5:2 | f#5:6 g5:2 a5:4 b5:4 | g5:4 e5:4 e5:8 |
      c6:6 d6:2 e6:4 d6:2 c6:2 | b5:6 c6:2 b5:4 a5:2 g5:2 | f#5:6 g5:2 a5:4 b5:4 | g5:4 e5:4 e5:8`,
  },
  bass: { voice: 'upright', style: 'oom', gain: 0.7 },
  chords: { voice: 'banjo', style: 'stab', gain: 0.35 },
  drums: { kick: 'x-------x-------', tamb: '----x-------x---' },
  fill: { tamb: '----x-----x-x-x-' },
  drumGain: 0.7,
}

/** A round: the glockenspiel follows the flute once through, two bars behind. */
export const frereJacques: Tune = {
  id: 'classic-frere-jacques',
  cat: 'classics',
  name: 'Frere Jacques',
  icon: '🔔',
  bpm: 112,
  prog: [
    'F', 'F', 'F', 'F', 'F', 'F', 'F', 'F',
    'F', 'F', 'F', 'F', 'F', 'F', 'F', 'F',
  ],
  lead: {
    voice: 'flute',
    echo: 0.15,
    gain: 0.9,
    notes: `
      f5:4 g5:4 a5:4 f5:4 | f5:4 g5:4 a5:4 f5:4 | a5:4 bb5:4 c6:8 | a5:4 bb5:4 c6:8 |
      c6:2 d6:2 c6:2 bb5:2 a5:4 f5:4 | c6:2 d6:2 c6:2 bb5:2 a5:4 f5:4 | f5:4 c5:4 f5:8 | f5:4 c5:4 f5:8 |

      f5:4 g5:4 a5:4 f5:4 | f5:4 g5:4 a5:4 f5:4 | a5:4 bb5:4 c6:8 | a5:4 bb5:4 c6:8 |
      c6:2 d6:2 c6:2 bb5:2 a5:4 f5:4 | c6:2 d6:2 c6:2 bb5:2 a5:4 f5:4 | f5:4 c5:4 f5:8 | f5:4 c5:4 f5:8`,
  },
  lead2: {
    voice: 'glock',
    gain: 0.7,
    notes: `
      -:16 | -:16 |
      f6:4 g6:4 a6:4 f6:4 | f6:4 g6:4 a6:4 f6:4 | a6:4 bb6:4 c7:8 | a6:4 bb6:4 c7:8 |
      c7:2 d7:2 c7:2 bb6:2 a6:4 f6:4 | c7:2 d7:2 c7:2 bb6:2 a6:4 f6:4 | f6:4 c6:4 f6:8 | f6:4 c6:4 f6:8 |
      -:16 | -:16 | -:16 | -:16 | -:16 | -:16`,
  },
  bass: { voice: 'soft', style: 'oom', gain: 0.6 },
  chords: { voice: 'harp', style: 'arp8', gain: 0.3 },
  drums: { wood: 'x---o---x---o---' },
  drumGain: 0.5,
}
