// Tunes for ghosts, witches, black cats and skeletons.
import type { Tune } from '../notation'

/** It plays by itself while a clock ticks. Halfway through, somebody begins to hum along. */
const hauntedMusicBox: Tune = {
  id: 'spooky-musicbox',
  cat: 'spooky',
  name: 'Haunted Music Box',
  icon: '🕯️',
  bpm: 108,
  beats: 3,
  prog: [
    'Bm', 'Bm', 'Em', 'F#7',
    'Bm', 'Bm', ['Em', 'F#7'], 'Bm',
    'G', 'D', 'Em', 'F#7',
    'Bm', 'Em', 'Bm', 'F#7',
  ],
  lead: {
    voice: 'musicbox',
    echo: 0.3,
    notes: `
      f#6:6 e#6:2 f#6:2 d6:2 | b5:8 d6:4 | e6:6 d#6:2 e6:2 b5:2 | c#6:8 a#5:4 |
      f#6:6 e#6:2 f#6:2 d6:2 | b5:4 c#6:4 d6:4 | e6:4 g6:2 f#6:2 a#5:4 | b5:8 -:4 |

      g5:4 b5:4 d6:4 | f#6:4 d6:4 a5:4 | g5:4 b5:4 e6:4 | c#6:4 a#5:4 f#5:4 |
      f#6:6 e#6:2 f#6:2 d6:2 | e6:6 d#6:2 e6:2 b5:2 | d6:4 b5:4 f#5:4 | a#5:4 c#6:4 e6:4`,
  },
  lead2: {
    voice: 'choir',
    gain: 0.35,
    notes: `
      -:12 | -:12 | -:12 | -:12 |
      -:12 | -:12 | -:12 | -:12 |

      d5:12 | f#5:12 | e5:12 | f#5:8 e5:4 |
      d5:12 | g5:12 | f#5:12 | e5:8 -:4`,
  },
  bass: { voice: 'sub', style: 'waltz', gain: 0.4 },
  chords: { voice: 'pluck', style: 'waltz', gain: 0.3 },
  drums: { rim: 'x---x---x---' },
}

/** The clarinet stirs round one note. Where it stops to taste, the harpsichord cackles. */
const bubblingCauldron: Tune = {
  id: 'spooky-cauldron',
  cat: 'spooky',
  name: 'Bubbling Cauldron',
  icon: '🧙',
  bpm: 100,
  prog: [
    'Fm', 'Fm', 'Gb', 'C7',
    'Fm', 'Fm', ['Gb', 'C7'], 'Fm',
    'Bbm', 'Fm', 'Db', 'C7',
    'Fm', 'Fm', ['Gb', 'C7'], ['Fm', 'C7'],
  ],
  lead: {
    voice: 'clarinet',
    echo: 0.2,
    notes: `
      c5:2 db5:2 c5:2 b4:2 bb4:4 ab4:4 | f4:2 ab4:2 g4:2 bb4:2 c5:2 b4:2 c5:4 |
      bb4:2 b4:2 bb4:2 a4:2 ab4:4 gb4:4 | g4:2 e4:2 c4:4 -:8 |
      c5:2 db5:2 c5:2 b4:2 bb4:4 ab4:4 | f4:2 g4:2 ab4:2 c5:2 f5:2 e5:2 f5:4 |
      db5:2 c5:2 bb4:2 gb4:2 g4:2 bb4:2 g4:2 e4:2 | f4:4 -:12 |

      db5:6 c5:2 eb5:4 db5:4 | c5:6 b4:2 c5:4 ab4:4 |
      f4:2 gb4:2 ab4:2 db5:2 f5:2 eb5:2 db5:4 | c5:2 -:2 c4:2 -:10 |
      c5:2 db5:2 c5:2 b4:2 bb4:4 ab4:4 | f4:2 ab4:2 g4:2 bb4:2 c5:2 b4:2 c5:4 |
      db5:2 c5:2 bb4:2 gb4:2 g4:2 bb4:2 g4:2 e4:2 | f4:4 -:6 c4:2 e4:2 g4:2`,
  },
  lead2: {
    voice: 'harpsi',
    gain: 1.2,
    notes: `
      c6:2 db6:2 c6:2 b5:2 bb5:4 ab5:4 | f5:2 ab5:2 g5:2 bb5:2 c6:2 b5:2 c6:4 |
      bb5:2 b5:2 bb5:2 a5:2 ab5:4 gb5:4 | g5:2 e5:2 c5:4 c6:1 c6:1 bb5:1 bb5:1 g5:2 -:2 |
      c6:2 db6:2 c6:2 b5:2 bb5:4 ab5:4 | f5:2 g5:2 ab5:2 c6:2 f6:2 e6:2 f6:4 |
      db6:2 c6:2 bb5:2 gb5:2 g5:2 bb5:2 g5:2 e5:2 | f5:4 -:4 c6:1 c6:1 ab5:1 ab5:1 f5:2 -:2 |

      db6:6 c6:2 eb6:4 db6:4 | c6:6 b5:2 c6:4 ab5:4 |
      f5:2 gb5:2 ab5:2 db6:2 f6:2 eb6:2 db6:4 | c6:2 -:2 c5:2 -:2 e6:1 e6:1 c6:1 c6:1 bb5:2 -:2 |
      c6:2 db6:2 c6:2 b5:2 bb5:4 ab5:4 | f5:2 ab5:2 g5:2 bb5:2 c6:2 b5:2 c6:4 |
      db6:2 c6:2 bb5:2 gb5:2 g5:2 bb5:2 g5:2 e5:2 | f5:4 -:6 c5:2 e5:2 g5:2`,
  },
  bass: { voice: 'bass', style: 'tango', gain: 0.7 },
  chords: { voice: 'pluck', style: 'stab', gain: 0.5 },
  drums: {
    kick: 'x-------x-------',
    bongo: '--x--xo---x--xo-',
    shaker: 'o-o-o-o-o-o-o-o-',
    rim: '----x-------x---',
  },
  fill: {
    bongo: 'x-xx-xx-xxx-xxxx',
    tom: '------------x-x-',
  },
  drumGain: 0.8,
}

/** A blues on soft paws: wait for a beat, creep up, freeze. */
const midnightProwl: Tune = {
  id: 'spooky-prowl',
  cat: 'spooky',
  name: 'Midnight Prowl',
  icon: '🐈',
  bpm: 96,
  swing: 0.25,
  prog: [
    'Dm7', 'Dm7', 'Dm7', 'Dm7',
    'Gm7', 'Gm7', 'Dm7', 'Dm7',
    'A7', 'Gm7', 'Dm7', 'A7',
  ],
  lead: {
    voice: 'epiano',
    echo: 0.25,
    notes: `
      -:4 f5:1 g5:1 g#5:1 a5:3 g5:2 f5:2 -:2 | -:4 e5:3 f5:1 d5:2 c5:1 a4:1 d5:2 -:2 |
      -:4 a4:1 c5:1 c#5:1 d5:3 f5:2 g5:3 g#5:1 | a5:3 g5:1 f5:2 e5:2 f5:1 d5:3 -:4 |

      -:4 bb5:1 c6:1 c#6:1 d6:3 c6:2 bb5:2 -:2 | -:4 a5:3 bb5:1 g5:2 f5:1 d5:1 g5:2 -:2 |
      -:4 a4:1 c5:1 c#5:1 d5:3 f5:2 g5:3 g#5:1 | a5:2 d5:2 -:12 |

      c#6:2 bb5:2 a5:2 g5:2 bb5:2 a5:2 g5:2 e5:2 | bb5:2 a5:2 g5:2 f5:2 ab5:2 g5:2 f5:2 d5:2 |
      -:4 a5:1 ab5:1 g5:2 f5:3 c5:1 d5:2 -:2 | -:4 a4:2 c#5:2 e5:2 g5:2 a5:1 -:3`,
  },
  bass: { voice: 'upright', style: 'walk', gain: 0.6 },
  chords: { voice: 'organ', style: 'charleston', gain: 0.18 },
  drums: {
    snap: '----x-------x---',
    ride: 'x---x--ox---x--o',
    kick: 'o---------o-----',
  },
  fill: {
    ride: 'x---x--ox---x---',
    rim: '------------x-xx',
  },
}

/** A rattle on one note, then stiff steps. In the seventh bar the skeleton falls down the stairs. */
const rattlingBones: Tune = {
  id: 'spooky-bones',
  cat: 'spooky',
  name: 'Rattling Bones',
  icon: '🦴',
  bpm: 128,
  prog: [
    'Cm', ['G7', 'Cm'], 'Fm', 'G7',
    'Cm', ['G7', 'Cm'], ['Fm', 'G7'], 'Cm',
    'Ab', 'Eb', 'Fm', 'G7',
    'Cm', 'Fm', ['Cm', 'G7'], ['Cm', 'G7'],
  ],
  lead: {
    voice: 'marimba',
    echo: 0.18,
    notes: `
      c6:1 c6:1 c6:2 b5:2 c6:2 d6:2 eb6:2 c6:4 | d6:2 -:2 b5:2 -:2 c6:2 -:2 g5:4 |
      ab5:1 ab5:1 ab5:2 g5:2 ab5:2 c6:2 bb5:2 ab5:4 | g5:2 f#5:2 g5:2 ab5:2 g5:2 f5:2 d5:4 |
      c6:1 c6:1 c6:2 b5:2 c6:2 d6:2 eb6:2 c6:4 | d6:2 -:2 b5:2 -:2 c6:2 -:2 g5:4 |
      f6:2 eb6:2 d6:2 c6:2 ab5:2 g5:2 f5:2 d5:2 | c5:4 -:4 c5:1 c5:1 c5:2 -:4 |

      eb6:2 -:2 db6:2 -:2 c6:2 bb5:2 ab5:4 | bb5:2 -:2 ab5:2 -:2 g5:2 f5:2 eb5:4 |
      ab5:2 -:2 g5:2 -:2 f5:2 g5:2 ab5:4 | g5:1 g5:1 g5:2 f#5:2 g5:2 a5:2 b5:2 d6:4 |
      c6:1 c6:1 c6:2 b5:2 c6:2 d6:2 eb6:2 c6:4 | ab5:1 ab5:1 ab5:2 g5:2 ab5:2 c6:2 bb5:2 ab5:4 |
      c6:2 eb6:2 d6:2 c6:2 b5:2 ab5:2 g5:2 d5:2 | c5:4 -:4 g5:1 g5:1 g5:2 b5:2 d6:2`,
  },
  bass: { voice: 'upright', style: 'bounce', gain: 0.75 },
  chords: { voice: 'choir', style: 'pad', gain: 0.5 },
  drums: {
    kick: 'x-------o-------',
    wood: 'x--x--x---x-x---',
    rim: '----x-------x---',
    shaker: 'o-ooo-ooo-ooo-oo',
  },
  fill: { wood: 'x-xxx-xxx-xxxxxx' },
  drumGain: 0.7,
}

export default [hauntedMusicBox, bubblingCauldron, midnightProwl, rattlingBones]
