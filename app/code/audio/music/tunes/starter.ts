// The first ten tunes of the jukebox; the packs add theirs behind them.
import type { Tune } from '../notation'

const tunes: Tune[] = [
  {
    id: 'bouncy',
    cat: 'happy',
    name: 'Bouncy Bop',
    icon: '🎈',
    bpm: 126,
    prog: ['C', 'C', 'F', 'G', 'C', 'Am', ['F', 'G'], 'C'],
    lead: {
      voice: 'bleep',
      echo: 0.18,
      notes: `
        g5:2 a5:2 g5:2 c6:4 b5:2 a5:2 g5:2 | f5:4 e5:2 d5:2 e5:4 -:4 |
        a5:2 b5:2 a5:2 d6:4 c6:2 b5:2 a5:2 | c6:4 b5:2 a5:2 b5:4 -:4 |
        g5:2 a5:2 g5:2 c6:4 b5:2 a5:2 g5:2 | c6:2 d6:2 c6:2 e6:4 d6:2 c6:2 b5:2 |
        a5:2 g5:2 a5:2 c6:2 b5:2 a5:2 b5:2 d6:2 | c6:4 g5:2 b5:2 c6:4 -:4`,
    },
    bass: { voice: 'bass', style: 'oom' },
    chords: { voice: 'marimba', style: 'stab', gain: 0.5 },
    drums: {
      kick: 'x-------x-------',
      snare: '----x-------x-o-',
      hat: 'x-o-x-o-x-o-x-o-',
    },
  },
  {
    id: 'spooky',
    cat: 'spooky',
    name: 'Spooky Sneak',
    icon: '👻',
    bpm: 96,
    prog: ['Am', 'Am', 'Dm', 'Am', 'F', 'E', 'Am', 'E'],
    lead: {
      voice: 'pluck',
      echo: 0.3,
      notes: `
        a5:2 -:2 c6:2 -:2 b5:4 a5:4 | e5:2 -:2 a5:2 -:2 c6:2 b5:2 a5:4 |
        d6:2 -:2 f6:2 -:2 e6:4 d6:4 | c6:2 b5:2 a5:2 g#5:2 a5:4 -:4 |
        c6:2 -:2 a5:2 -:2 b5:4 c6:4 | b5:2 -:2 g#5:2 -:2 a5:4 b5:4 |
        a5:2 -:2 c6:2 -:2 b5:4 a5:4 | g#5:2 a5:2 g#5:2 f5:2 e5:4 -:4`,
    },
    bass: { voice: 'tuba', style: 'sneak' },
    chords: { voice: 'organ', style: 'pad', gain: 0.3 },
    drums: {
      kick: 'x---------o-----',
      rim: '----x-------x-o-',
      shaker: 'x-o-x-o-x-o-x-o-',
    },
  },
  {
    id: 'disco',
    cat: 'dance',
    name: 'Space Disco',
    icon: '🪐',
    bpm: 120,
    prog: ['Dm', 'Bb', 'F', 'C', 'Dm', 'Bb', 'F', 'C'],
    lead: {
      voice: 'bleep',
      echo: 0.28,
      notes: `
        a5:4 d6:2 c6:2 -:2 a5:2 g5:2 a5:2 | bb5:4 d6:2 c6:2 -:2 bb5:2 a5:2 g5:2 |
        a5:4 c6:2 bb5:2 -:2 a5:2 g5:2 f5:2 | a5:4 g5:2 e5:2 g5:4 -:4 |
        a5:4 d6:2 c6:2 -:2 a5:2 g5:2 a5:2 | bb5:4 d6:2 c6:2 -:2 bb5:2 a5:2 bb5:2 |
        c6:4 f6:2 e6:2 -:2 d6:2 c6:2 d6:2 | d6:4 c6:2 a5:2 g5:4 -:4`,
    },
    bass: { voice: 'bass', style: 'disco' },
    chords: { voice: 'pluck', style: 'arp16', gain: 0.35 },
    drums: {
      kick: 'x---x---x---x---',
      clap: '----X-------X---',
      openhat: '--x---x---x---x-',
      hat: 'x--ox--ox--ox--o',
    },
  },
  {
    id: 'jungle',
    cat: 'world',
    name: 'Jungle Jam',
    icon: '🐒',
    bpm: 104,
    prog: ['G', 'G', 'G', 'G', 'G', 'G', 'G', 'G'],
    lead: {
      voice: 'marimba',
      echo: 0.15,
      notes: `
        g5:2 b5:2 c6:2 d6:4 c6:2 b5:4 | a5:2 b5:2 a5:2 g5:4 e5:2 d5:4 |
        g5:2 b5:2 c6:2 d6:4 f6:2 e6:4 | d6:2 c6:2 a5:2 g5:6 -:4 |
        d6:2 d6:2 d6:2 e6:4 d6:2 c6:4 | c6:2 c6:2 c6:2 d6:4 c6:2 b5:4 |
        g5:2 b5:2 c6:2 d6:4 c6:2 b5:4 | b5:2 a5:2 f5:2 g5:4 -:2 g5:2 -:2`,
    },
    bass: { voice: 'bass', style: 'jungle' },
    drums: {
      kick: 'x-----o-x-------',
      tom: '---o--x----o--o-',
      lowtom: '----o-------x---',
      shaker: 'X-o-x-o-X-o-x-o-',
      cowbell: 'x--o--x---o-x---',
    },
  },
  {
    id: 'sleepy',
    cat: 'calm',
    name: 'Sleepy Clouds',
    icon: '☁️',
    bpm: 76,
    prog: ['F', 'Dm', 'Bb', 'C', 'F', 'Dm', ['Bb', 'C'], 'F'],
    lead: {
      voice: 'bell',
      echo: 0.3,
      notes: `
        a5:6 bb5:2 a5:4 f5:4 | a5:4 g5:4 f5:8 | f5:6 g5:2 f5:4 d5:4 | f5:4 e5:4 g5:8 |
        a5:6 bb5:2 a5:4 f5:4 | a5:4 c6:4 d6:8 | c6:4 bb5:4 a5:4 g5:4 | f5:12 -:4`,
    },
    bass: { voice: 'bass', style: 'whole', gain: 0.7 },
    chords: { voice: 'pluck', style: 'slow', gain: 0.4 },
    drums: { shaker: 'X---x---X---x---' },
  },
  {
    id: 'robot',
    cat: 'game',
    name: 'Robot Rock',
    icon: '🤖',
    bpm: 138,
    prog: ['Em', 'Em', 'G', 'D', 'Em', 'Em', 'C', 'D'],
    lead: {
      voice: 'bleep',
      echo: 0.15,
      notes: `
        e5:2 e5:2 b5:2 a5:2 g5:4 a5:2 b5:2 | c6:4 b5:2 g5:2 e5:4 -:4 |
        g5:2 g5:2 d6:2 c6:2 b5:4 c6:2 d6:2 | b5:4 a5:2 f#5:2 a5:4 -:4 |
        e5:2 e5:2 b5:2 a5:2 g5:4 a5:2 b5:2 | b5:2 b5:2 d6:2 d6:2 e6:4 d6:2 b5:2 |
        c6:4 b5:2 a5:2 g5:4 e5:4 | f#5:2 f#5:2 g5:2 g5:2 a5:4 -:4`,
    },
    bass: { voice: 'bass', style: 'riff' },
    chords: { voice: 'organ', style: 'backbeat', gain: 0.4 },
    drums: {
      kick: 'x-----x-x-------',
      snare: '----x-------x---',
      hat: 'x-x-x-x-x-x-x-xo',
    },
  },
  {
    id: 'pirate',
    cat: 'adventure',
    name: 'Pirate Jig',
    icon: '🏴‍☠️',
    bpm: 132,
    prog: ['Dm', 'Dm', 'C', 'Dm', 'F', 'C', ['Dm', 'A'], 'Dm'],
    lead: {
      voice: 'whistle',
      echo: 0.12,
      notes: `
        a5:4 a5:2 a5:2 f5:2 e5:2 d5:4 | f5:2 g5:2 a5:2 c6:2 b5:4 a5:4 |
        g5:4 g5:2 g5:2 e5:2 d5:2 c5:4 | d5:2 e5:2 f5:2 g5:2 a5:4 -:4 |
        c6:4 c6:2 d6:2 c6:2 bb5:2 a5:4 | g5:4 a5:2 b5:2 c6:4 g5:4 |
        a5:2 g5:2 f5:2 d5:2 f5:2 e5:2 c#5:4 | d5:6 -:2 d5:2 e5:2 f5:2 g5:2`,
    },
    bass: { voice: 'tuba', style: 'oom' },
    chords: { voice: 'organ', style: 'stab', gain: 0.4 },
    drums: {
      kick: 'x-------x-------',
      rim: '----X-------X-o-',
      shaker: 'x-o-X-o-x-o-X-o-',
    },
  },
  {
    id: 'funky',
    cat: 'silly',
    name: 'Funky Frog',
    icon: '🐸',
    bpm: 100,
    swing: 0.22,
    prog: ['G7', 'G7', 'C7', 'G7', 'G7', 'G7', 'C7', 'G7'],
    lead: {
      voice: 'kazoo',
      echo: 0.1,
      notes: `
        g5:2 a5:2 bb5:1 b5:3 d6:4 -:4 | c6:2 b5:2 g5:2 f5:2 g5:4 -:4 |
        c6:2 d6:2 eb6:1 e6:3 c6:4 -:4 | d6:2 c6:2 b5:2 a5:2 g5:4 -:4 |
        g5:2 a5:2 bb5:1 b5:3 d6:4 -:4 | d6:2 e6:2 f6:2 d6:2 b5:4 -:4 |
        d6:2 c6:2 bb5:2 a5:2 g5:4 e5:4 | f5:2 g5:2 a5:2 bb5:1 b5:1 g5:4 -:4`,
    },
    bass: { voice: 'bass', style: 'funk' },
    chords: { voice: 'organ', style: 'funk', gain: 0.4 },
    drums: {
      kick: 'x--o------x-----',
      snare: '----x--o----x---',
      hat: 'x-ooo-oox-ooo-oo',
      cowbell: 'x-------x---o---',
    },
  },
  {
    id: 'march',
    cat: 'adventure',
    name: 'Victory March',
    icon: '🏆',
    bpm: 116,
    prog: ['C', 'F', 'C', 'G', 'C', 'F', ['C', 'G'], 'C'],
    lead: {
      voice: 'organ',
      echo: 0.1,
      notes: `
        g5:3 g5:1 c6:4 e6:4 d6:2 c6:2 | d6:4 c6:2 b5:2 a5:8 | g5:3 g5:1 e6:4 d6:4 c6:4 | b5:2 c6:2 b5:2 a5:2 g5:4 -:4 |
        g5:3 g5:1 c6:4 e6:4 d6:2 c6:2 | f6:4 e6:2 d6:2 c6:4 d6:4 | e6:4 d6:2 c6:2 c6:4 b5:4 | c6:4 g5:2 g5:2 c6:4 -:4`,
    },
    bass: { voice: 'tuba', style: 'march' },
    chords: { voice: 'piano', style: 'backbeat', gain: 0.45 },
    drums: {
      kick: 'x-------x-------',
      snare: '----x-oo----x-xx',
      crash: 'x---------------',
    },
    drumGain: 0.7,
  },
  {
    id: 'chip',
    cat: 'game',
    name: 'Pixel Chase',
    icon: '🕹️',
    bpm: 150,
    prog: ['Am', 'F', 'C', 'G', 'Am', 'F', 'C', 'G'],
    lead: {
      voice: 'bleep',
      echo: 0.2,
      notes: `
        a5:2 b5:2 c6:2 a5:2 e6:4 d6:2 c6:2 | d6:2 c6:2 b5:2 a5:2 c6:4 f5:4 |
        g5:2 a5:2 b5:2 g5:2 c6:4 b5:2 c6:2 | d6:4 c6:2 b5:2 d6:4 -:4 |
        e6:2 e6:2 d6:2 c6:2 d6:2 c6:2 b5:2 a5:2 | f6:4 e6:2 d6:2 c6:4 a5:4 |
        g5:2 a5:2 b5:2 g5:2 d6:4 c6:2 b5:2 | b5:2 a5:2 b5:2 c6:2 d6:4 -:4`,
    },
    bass: { voice: 'bass', style: 'pulse' },
    chords: { voice: 'pluck', style: 'arp16', gain: 0.3 },
    drums: {
      kick: 'x---x---x---x---',
      snare: '----x-------x---',
      hat: 'x-o-x-o-x-o-x-o-',
    },
  },
]

export default tunes
