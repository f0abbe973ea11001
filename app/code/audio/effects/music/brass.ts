// Trumpet, bugle, village band and air horn. Notes are MIDI numbers.
import { crunchInto, midiHz, noise, tone } from '../../blocks'
import { placed, type Recipe, times } from '../kit'
import { brass, held, kick } from './props'

type Call = [note: number, start: number, length: number][]

const CHARGE: Call = [
  [72, 0, 0.06], [72, 0.1, 0.06], [72, 0.2, 0.06], [79, 0.3, 0.26], [79, 0.62, 0.08], [79, 0.74, 0.08],
]

export const trumpetCharge: Recipe = (c, out, t, p) => {
  for (const [note, at, dur] of CHARGE) brass(c, out, t + at, midiHz(note) * p, { dur, gain: 0.2, bright: 6 })
  brass(c, out, t + 0.86, midiHz(84) * p, { dur: 0.75, gain: 0.22, bright: 6, vib: true })
  kick(c, out, t + 0.3, 0.5)
  kick(c, out, t + 0.86, 0.7)
}

/** In sixteenths. */
const WAKE_UP: Call = [
  [72, 0, 0.8], [76, 1, 0.8], [79, 2, 1.8], [79, 4, 1.7], [76, 6, 0.8], [79, 7, 0.8],
  [76, 8, 1.8], [72, 10, 1.7], [72, 12, 0.8], [76, 13, 0.8], [79, 14, 0.8], [76, 15, 0.8],
]

export const bugle: Recipe = (c, out, t, p) => {
  const unit = 0.105
  for (const [note, start, length] of WAKE_UP) {
    brass(c, out, t + start * unit, midiHz(note) * p, { dur: length * unit, gain: 0.22, bright: 3.5 })
  }
  brass(c, out, t + 16 * unit, midiHz(79) * p, { dur: 0.6, gain: 0.24, bright: 3.5, vib: true })
}

function tuba(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number, v: number) {
  const scoop = { fcurve: times([[0, 0.94], [0.04, 1]], f), attack: 0.03 }
  const lp = { f: Math.max(450, 10 * f), f2: Math.max(300, 6 * f) }
  held(c, out, t, dur, 0.08, { ...scoop, type: 'sawtooth', gain: 0.5 * v, lp })
  held(c, out, t, dur, 0.08, { ...scoop, gain: 0.14 * v })
  noise(c, out, t, { dur: 0.05, gain: 0.05 * v, lp: 500 })
}

export const oompah: Recipe = (c, out, t, p) => {
  const beat = (n: number) => t + 0.24 * n
  const [tubaPlayer, horns] = [placed(c, out, t, 0.35), placed(c, out, t, -0.4)]
  const pah = (at: number, chord: number[], dur: number, gain: number) => {
    for (const note of chord) brass(c, horns, at, midiHz(note) * p, { dur, gain, bright: 4 })
  }

  for (const [bar, oom] of [41, 36, 41].entries()) {
    tuba(c, tubaPlayer, beat(2 * bar), midiHz(oom) * p, 0.18, 0.6)
    pah(beat(2 * bar + 1), [57, 60, 65], 0.08, 0.22)
  }
  tuba(c, tubaPlayer, beat(6), midiHz(41) * p, 0.4, 0.65)
  pah(beat(6), [53, 57, 60, 65], 0.32, 0.12)
}

/** Short, short, long. */
export const airHorn: Recipe = (c, out, t, p) => {
  const horn = crunchInto(c, out, { amount: 4, tone: 3800, gain: 0.32 })
  for (const [at, dur] of [[0, 0.15], [0.21, 0.15], [0.42, 0.85]]) {
    const blast = { dur: dur + 0.04, attack: 0.01, hold: dur - 0.03 }
    for (const f of [452, 458, 570]) {
      const fcurve = times([[0, 0.88], [0.03, 1], [dur - 0.1, 1], [dur, 0.9]], f * p)
      tone(c, horn, t + at, { ...blast, type: 'sawtooth', fcurve, gain: 0.3 })
    }
    noise(c, out, t + at, { ...blast, gain: 0.03, bp: { f: 2500, q: 0.8 } })
  }
}
