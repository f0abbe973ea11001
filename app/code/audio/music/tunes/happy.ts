// Tunes for sunny days, parties and fairs.
import type { Tune } from '../notation'

/** Whistled on a walk. Whenever the whistler takes a breath, a glockenspiel chirps from above. */
const sunnyStroll: Tune = {
  id: 'happy-stroll',
  cat: 'happy',
  name: 'Sunny Stroll',
  icon: '🌞',
  bpm: 116,
  prog: [
    'G', 'G', 'C', 'G',
    'G', 'Em', 'Am', 'D7',
    'C', 'G', 'A7', 'D7',
    'G', 'Em', ['Am', 'D7'], ['G', 'D7'],
  ],
  lead: {
    voice: 'whistle',
    echo: 0.15,
    notes: `
      b5:3 a5:1 g5:2 a5:2 b5:4 d6:4 | c6:2 b5:2 g5:2 a5:2 b5:4 -:4 |
      c6:3 b5:1 a5:2 b5:2 c6:4 e6:4 | d6:2 c6:2 b5:4 -:8 |
      b5:3 a5:1 g5:2 a5:2 b5:4 d6:4 | b5:4 c6:2 d6:2 b5:4 g5:4 |
      c6:3 b5:1 a5:2 b5:2 c6:4 a5:4 | b5:2 a5:2 f#5:2 e5:2 d5:4 -:4 |

      e6:6 d6:2 c6:2 d6:2 c6:4 | d6:6 c6:2 b5:2 c6:2 b5:4 |
      a5:2 b5:2 c#6:2 d6:2 e6:4 c#6:2 a5:2 | c6:4 b5:2 g5:2 a5:4 -:4 |
      b5:3 a5:1 g5:2 a5:2 b5:4 d6:4 | b5:4 c6:2 d6:2 b5:4 g5:4 |
      c6:2 b5:2 c6:2 a5:2 g5:4 f#5:4 | g5:4 a5:2 b5:2 a5:4 -:4`,
  },
  lead2: {
    voice: 'glock',
    gain: 0.5,
    notes: `
      -:16 | -:12 g6:2 d6:2 | -:16 | -:8 g6:2 d6:2 g6:4 |
      -:16 | -:16 | -:16 | -:12 d6:2 f#6:2 |

      -:16 | -:16 | -:16 | -:12 a6:2 f#6:2 |
      -:16 | -:16 | -:16 | -:12 f#6:2 d6:2`,
  },
  bass: { voice: 'bass', style: 'walk', gain: 0.8 },
  chords: { voice: 'guitar', style: 'folk', gain: 0.4 },
  drums: {
    kick: 'x-------x-------',
    brush: '----x-------x---',
    shaker: 'o-x-o-x-o-x-o-x-',
  },
  fill: { brush: '----x-----x-x-x-' },
}

/** The long notes can't wait and come half a beat early. Brass joins in for the middle. */
const birthdayBounce: Tune = {
  id: 'happy-party',
  cat: 'happy',
  name: 'Birthday Bounce',
  icon: '🎂',
  bpm: 138,
  prog: [
    'D', 'G', 'D', 'A7',
    'D', 'G', ['Em', 'A7'], 'D',
    'G', 'D', 'G', ['E7', 'A7'],
    'D', 'G', ['D', 'A7'], ['D', 'A7'],
  ],
  lead: {
    voice: 'piano',
    echo: 0.12,
    gain: 1.2,
    notes: `
      f#5:2 f#5:2 g5:2 a5:4 d6:2 a5:4 | g5:2 g5:2 a5:2 b5:4 d6:2 b5:4 |
      a5:2 a5:2 b5:2 d6:4 a5:2 f#5:4 | b5:2 a5:2 g5:2 e5:4 -:6 |
      f#5:2 f#5:2 g5:2 a5:4 d6:2 a5:4 | g5:2 g5:2 a5:2 b5:4 c#6:2 d6:4 |
      e6:2 c#6:2 d6:2 b5:2 a5:2 b5:2 g5:2 e5:2 | f#5:4 -:6 a5:2 b5:2 c#6:2 |

      d6:6 c#6:2 b5:4 g5:4 | a5:6 g5:2 f#5:4 a5:4 |
      b5:6 c#6:2 d6:4 b5:4 | d6:4 c#6:2 b5:2 b5:4 a5:4 |
      f#5:2 f#5:2 g5:2 a5:4 d6:2 a5:4 | g5:2 g5:2 a5:2 b5:4 c#6:2 d6:4 |
      d6:2 b5:2 c#6:2 a5:2 g5:2 a5:2 f#5:2 e5:2 | d5:4 -:6 a4:2 b4:2 c#5:2`,
  },
  lead2: {
    voice: 'brass',
    gain: 0.6,
    notes: `
      -:16 | -:16 | -:16 | -:16 |
      -:16 | -:16 | -:16 | -:16 |

      d5:6 c#5:2 b4:4 g4:4 | a4:6 g4:2 f#4:4 a4:4 | b4:6 c#5:2 d5:4 b4:4 | d5:4 c#5:2 b4:2 b4:4 a4:4 |
      -:16 | -:16 | -:16 | -:16`,
  },
  bass: { voice: 'bass', style: 'bounce', gain: 0.8 },
  chords: { voice: 'brass', style: 'charleston', gain: 0.35 },
  drums: {
    kick: 'X---x---X---x---',
    clap: '----x-------x---',
    tamb: 'o-x-o-x-o-x-o-x-',
  },
  fill: {
    clap: '----x-----x-x-x-',
    snare: '------------o-xx',
  },
  drumGain: 0.7,
}

/** The banjo pecks like a hen. The fiddle plays along, and drops to a harmony for the last four bars. */
const barnyardHop: Tune = {
  id: 'happy-hoedown',
  cat: 'happy',
  name: 'Barnyard Hop',
  icon: '🐔',
  bpm: 144,
  prog: [
    'A', 'A', 'D', 'A',
    'A', 'A', 'E', 'A',
    'D', 'A', 'E', 'A',
    'D', 'A', 'E7', ['A', 'E7'],
  ],
  lead: {
    voice: 'banjo',
    notes: `
      c#6:2 c#6:1 c#6:1 d6:2 c#6:2 b5:2 c#6:2 a5:4 | a5:2 b5:2 a5:2 f#5:2 e5:4 -:4 |
      d6:2 d6:1 d6:1 e6:2 d6:2 c#6:2 d6:2 a5:4 | c#6:2 b5:2 a5:2 b5:2 a5:4 -:4 |
      c#6:2 c#6:1 c#6:1 d6:2 c#6:2 b5:2 c#6:2 a5:4 | a5:2 b5:2 a5:2 f#5:2 a5:2 c#6:2 e6:4 |
      e6:2 c#6:2 b5:2 a5:2 g#5:2 f#5:2 g#5:2 b5:2 | a5:4 c#6:2 b5:2 a5:4 -:4 |

      a5:4 d6:4 f#6:2 e6:2 d6:2 c#6:2 | a5:4 c#6:4 e6:2 d6:2 c#6:2 b5:2 |
      g#5:4 b5:4 d6:2 c#6:2 b5:2 g#5:2 | a5:2 b5:2 c#6:2 b5:2 c#6:4 -:4 |
      a5:4 d6:4 f#6:2 e6:2 d6:2 c#6:2 | a5:4 c#6:4 e6:2 d6:2 c#6:2 b5:2 |
      b5:2 g#5:2 a5:2 b5:2 d6:2 c#6:2 b5:2 g#5:2 | a5:4 g#5:2 f#5:2 e5:4 -:4`,
  },
  lead2: {
    voice: 'violin',
    gain: 1.2,
    notes: `
      c#6:4 d6:2 c#6:2 b5:2 c#6:2 a5:4 | a5:2 b5:2 a5:2 f#5:2 e5:4 -:4 |
      d6:4 e6:2 d6:2 c#6:2 d6:2 a5:4 | c#6:2 b5:2 a5:2 b5:2 a5:4 e6:2 c#6:2 |
      c#6:4 d6:2 c#6:2 b5:2 c#6:2 a5:4 | a5:2 b5:2 a5:2 f#5:2 a5:2 c#6:2 e6:4 |
      e6:2 c#6:2 b5:2 a5:2 g#5:2 f#5:2 g#5:2 b5:2 | a5:4 c#6:2 b5:2 a5:4 c#6:2 e6:2 |

      a5:4 d6:4 f#6:2 e6:2 d6:2 c#6:2 | a5:4 c#6:4 e6:2 d6:2 c#6:2 b5:2 |
      g#5:4 b5:4 d6:2 c#6:2 b5:2 g#5:2 | a5:2 b5:2 c#6:2 b5:2 c#6:4 -:4 |
      f#5:4 a5:4 d6:2 c#6:2 b5:2 a5:2 | e5:4 a5:4 c#6:2 b5:2 a5:2 g#5:2 |
      g#5:2 e5:2 f#5:2 g#5:2 b5:2 a5:2 g#5:2 e5:2 | c#5:4 b4:2 a4:2 g#4:4 -:4`,
  },
  bass: { voice: 'upright', style: 'oom', gain: 0.6 },
  chords: { voice: 'piano', style: 'stab', gain: 0.3 },
  drums: {
    stomp: 'x-------x-------',
    clap: '----x-------x---',
    tamb: '--o---o---o---o-',
  },
  fill: {
    clap: '----x-------x-xx',
    stomp: 'x-------x-x-----',
  },
  drumGain: 0.85,
}

/** A fairground organ: the tune dips by a half step and rises again, like the horses. */
const carouselRide: Tune = {
  id: 'happy-carousel',
  cat: 'happy',
  name: 'Carousel Ride',
  icon: '🎠',
  bpm: 150,
  beats: 3,
  prog: [
    'F', 'F', 'Gm', 'C7',
    'F', 'F', 'C7', 'F',
    'Bb', 'F', 'G7', 'C7',
    'F', 'Dm', ['Gm', 'C7'], ['F', 'C7'],
  ],
  lead: {
    voice: 'organ',
    echo: 0.1,
    notes: `
      c6:4 b5:2 c6:2 a5:4 | f5:4 a5:4 c6:4 | d6:4 c#6:2 d6:2 bb5:4 | g5:4 bb5:4 e6:4 |
      f6:8 c6:4 | a5:4 g#5:2 a5:2 c6:4 | bb5:4 g5:4 e5:4 | f5:8 -:4 |

      d6:8 f6:4 | c6:8 a5:4 | b5:4 d6:4 f6:4 | e6:4 c6:4 bb5:4 |
      c6:4 b5:2 c6:2 a5:4 | d5:4 f5:4 a5:4 | bb5:4 a5:2 g5:2 e5:4 | f5:4 -:2 g5:2 a5:2 bb5:2`,
  },
  lead2: {
    voice: 'glock',
    gain: 0.8,
    notes: `
      a5:4 g#5:2 a5:2 f5:4 | c5:4 f5:4 a5:4 | bb5:4 a5:2 bb5:2 g5:4 | e5:4 g5:4 c6:4 |
      a5:12 | f5:4 e5:2 f5:2 a5:4 | g5:4 e5:4 c5:4 | c5:8 -:4 |

      bb5:8 d6:4 | a5:8 f5:4 | g5:4 b5:4 d6:4 | c6:4 g5:4 g5:4 |
      a5:4 g#5:2 a5:2 f5:4 | a4:4 d5:4 f5:4 | g5:4 f5:2 e5:2 c5:4 | c5:4 -:2 e5:2 f5:2 g5:2`,
  },
  bass: { voice: 'organ', style: 'waltz', gain: 1.5 },
  chords: { voice: 'accordion', style: 'waltz', gain: 1 },
  drums: {
    kick: 'X-----------',
    snare: '----o---o---',
    crash: 'x-----------',
  },
  fill: { snare: '----o---x-xx' },
  drumGain: 0.8,
}

export default [sunnyStroll, birthdayBounce, barnyardHop, carouselRide]
