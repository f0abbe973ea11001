// Trumpets and bells for kings and queens. Notes are MIDI numbers.
import { rand } from '../../../core/chance'
import { echoInto, midiHz, noise } from '../../blocks'
import { bell, bigDrum, fadeOut, placed, type Recipe, roomInto, timp, trumpet } from '../kit'

/** All four trumpeters keep to it, on the chords of C, F, G and C again. */
const FANFARE_RHYTHM: [start: number, length: number][] = [
  [0, 2.6], [3, 0.7], [4, 3.4],
  [8, 2.6], [11, 0.7], [12, 3.4],
  [16, 0.75], [17, 0.75], [18, 0.75], [19, 2.4],
  [22, 8],
]

const TRUMPETERS = [
  { pan: -0.6, v: 0.34, bright: 5.5, notes: [76, 76, 76, 77, 77, 77, 79, 79, 79, 83, 84] },
  { pan: -0.2, v: 0.26, bright: 5.5, notes: [72, 72, 72, 72, 72, 72, 74, 74, 74, 79, 79] },
  { pan: 0.2, v: 0.26, bright: 5.5, notes: [67, 67, 67, 69, 69, 69, 71, 71, 71, 74, 76] },
  { pan: 0.6, v: 0.26, bright: 4, notes: [48, 48, 48, 53, 53, 53, 55, 55, 55, 55, 60] },
]

const KETTLE_DRUMS: [start: number, note: number, v: number][] = [
  [0, 48, 0.42], [4, 48, 0.36],
  [8, 48, 0.42], [12, 48, 0.36],
  [16, 43, 0.3], [17, 43, 0.3], [18, 43, 0.33], [19, 43, 0.42],
  [22, 48, 0.55],
]

export const royalFanfare: Recipe = (c, out, t, p) => {
  const unit = 0.12
  const hall = roomInto(c, out, t, { size: 1.3, wet: 0.7, end: 3.75 })

  for (const [player, { pan, v, bright, notes }] of TRUMPETERS.entries()) {
    const place = placed(c, hall, t, pan)
    // Each a hair behind the one above, so that four are heard and not one.
    const late = 0.004 * player
    for (const [i, [start, length]] of FANFARE_RHYTHM.entries()) {
      const vib = i === notes.length - 1
      trumpet(c, place, t + start * unit + late, midiHz(notes[i]) * p, length * unit, v, { bright, vib })
    }
  }

  for (const [start, note, v] of KETTLE_DRUMS) timp(c, hall, t + start * unit, midiHz(note) * p, v, 0.8)
  for (let roll = 22.6; roll < 29; roll += 0.55) timp(c, hall, t + roll * unit, midiHz(48) * p, 0.14, 0.3)
}

const HERALD: [at: number, note: number, dur: number][] = [
  [0, 67, 0.2], [0.26, 72, 0.07], [0.36, 72, 0.07], [0.46, 76, 0.2], [0.72, 72, 0.07], [0.82, 79, 0.5],
]

export const heraldCall: Recipe = (c, out, t, p) => {
  const walls = echoInto(c, fadeOut(c, out, t, 1.7), { time: 0.27, feedback: 0.25, wet: 0.22 })
  for (const [at, note, dur] of HERALD) {
    trumpet(c, walls, t + at, midiHz(note) * p, dur, 0.4, { bright: 6, vib: dur > 0.4 })
  }
}

interface BrassPlayer {
  pan: number
  v: number
  bright: number
  notes: [note: number, start: number, beats: number][]
}

const PROCESSION: BrassPlayer[] = [
  {
    pan: -0.4, v: 0.36, bright: 5.5,
    notes: [
      [67, 0, 1.4], [72, 1.5, 0.42], [76, 2, 0.9], [74, 3, 0.9],
      [72, 4, 1.4], [76, 5.5, 0.42], [79, 6, 2.3],
    ],
  },
  {
    pan: 0.4, v: 0.27, bright: 5,
    notes: [
      [64, 0, 1.4], [67, 1.5, 0.42], [72, 2, 0.9], [71, 3, 0.9],
      [69, 4, 1.4], [72, 5.5, 0.42], [76, 6, 2.3],
    ],
  },
  {
    pan: -0.15, v: 0.24, bright: 3.5,
    notes: [[60, 0, 1.9], [67, 2, 0.9], [67, 3, 0.9], [65, 4, 1.9], [72, 6, 2.3]],
  },
  {
    pan: 0.15, v: 0.26, bright: 4.5,
    notes: [[48, 0, 1.9], [52, 2, 0.9], [55, 3, 0.9], [53, 4, 1.9], [48, 6, 2.3]],
  },
]

/** A slow march, with a cymbal on its last chord. */
export const kingArrives: Recipe = (c, out, t, p) => {
  const beat = 0.5
  const hall = roomInto(c, out, t, { size: 1.6, wet: 0.8, end: 4.55 })

  for (let i = 0; i <= 6; i++) bigDrum(c, hall, t + i * beat, 62, i % 2 ? 0.42 : 0.6)
  for (const upbeat of [3.75, 5.75]) bigDrum(c, hall, t + upbeat * beat, 62, 0.3)
  for (const [start, note] of [[0, 48], [2, 48], [3, 43], [4, 48], [6, 48]]) {
    timp(c, hall, t + start * beat, midiHz(note) * p, 0.35, 0.8)
  }

  for (const { pan, v, bright, notes } of PROCESSION) {
    const place = placed(c, hall, t, pan)
    for (const [note, start, beats] of notes) {
      trumpet(c, place, t + start * beat, midiHz(note) * p, beats * beat - 0.05, v, { bright, vib: beats > 2 })
    }
  }

  noise(c, hall, t + 6 * beat, { dur: 1.3, gain: 0.12, hp: 3500, lp: { f: 14000, f2: 5000 } })
}

/** From the treble on the left to the tenor on the right. */
const BELLS = [76, 74, 72, 71, 69, 67]
const TENOR = 5

/** Twice down the scale, then every other bell. */
const CHANGES = [
  [0, 1, 2, 3, 4, 5],
  [0, 1, 2, 3, 4, 5],
  [0, 2, 4, 1, 3, 5],
]

export const coronationBells: Recipe = (c, out, t, p) => {
  const fade = fadeOut(c, out, t, 4.9, 0.4)
  const tower = BELLS.map((_, k) => placed(c, fade, t, -0.6 + 0.24 * k))
  for (const [change, order] of CHANGES.entries()) {
    for (const [stroke, k] of order.entries()) {
      // The ringers rest for one stroke after each change.
      const at = (7 * change + stroke) * 0.17 + rand(0.012)
      bell(c, tower[k], t + at, midiHz(BELLS[k]) * p, 1.5, k === TENOR ? 0.13 : 0.1)
    }
  }
}
