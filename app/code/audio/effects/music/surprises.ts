// Music for the moment when everybody turns round. Notes are MIDI numbers, with the basses on the right.
import { rand } from '../../../core/chance'
import { midiHz, noise, tone } from '../../blocks'
import { fadeOut, hallInto, placed, type Recipe, timp } from '../kit'
import { brass, held } from './props'

interface Bowing {
  dur: number
  v: number
  attack: number
  release: number
  /** The top of the sound at its start and at its end, in Hz. */
  bright?: number
  dark?: number
  /** A trembling bow. */
  shiver?: boolean
}

/** The strings of one desk dig into a note. */
function bowed(c: BaseAudioContext, out: AudioNode, t: number, f: number, o: Bowing) {
  const { dur, v, attack, release, bright = 5000, dark = 1500, shiver } = o
  const am = shiver ? { rate: 13, depth: 0.7 } : undefined
  for (const detune of [-10, 9]) {
    held(c, out, t, dur, release, {
      type: 'sawtooth', f, detune, gain: 0.08 * v, attack, lp: { f: bright, f2: dark }, am,
    })
  }
}

/** How many seconds late strings and winds come in, as players do. The winds leave out the top note. */
const HIT: [note: number, strings: number, winds?: number][] = [
  [38, 0, 0.008], [50, 0.004, 0.001], [57, 0.009, 0.006], [62, 0.002, 0.011],
  [65, 0.011, 0.002], [69, 0.006, 0.009], [74, 0.001, 0.004], [81, 0.008],
]

export const orchHit: Recipe = (c, out, t, p) => {
  const hz = (note: number) => midiHz(note) * p
  const hall = hallInto(c, fadeOut(c, out, t, 1.4), { seconds: 1.3, wet: 2 })
  for (const [i, [note, strings, winds]] of HIT.entries()) {
    const f = hz(note)
    bowed(c, placed(c, hall, t, 0.7 - 0.2 * i), t + strings, f, {
      dur: 0.2, v: 1, attack: 0.008, release: 0.3, bright: 6000, dark: 1200,
    })
    if (!winds) continue
    held(c, hall, t + winds, 0.18, 0.25, {
      type: 'square', f, gain: 0.04, attack: 0.012, lp: { f: 3000, f2: 700 },
    })
  }

  // Kettle drum, cymbal and piccolo.
  timp(c, hall, t, hz(50), 0.4, 0.6)
  noise(c, hall, t, { dur: 0.6, gain: 0.12, hp: 5000 })
  tone(c, hall, t, { f: hz(86), dur: 0.3, gain: 0.05, attack: 0.01, hold: 0.1 })
}

function stab(c: BaseAudioContext, hall: AudioNode, t: number, chord: number[], v: number) {
  for (const [i, f] of chord.entries()) {
    bowed(c, placed(c, hall, t, 0.6 - 0.4 * i), t + rand(0.01), f, {
      dur: 0.16, v: 1.5 * v, attack: 0.01, release: 0.2, bright: 4500, dark: 1400,
    })
    brass(c, hall, t, f, { dur: 0.16, gain: 0.07 * v, bright: 4 })
  }
  timp(c, hall, t, chord[0], 0.4 * v, 0.6)
}

export const dunDunDun: Recipe = (c, out, t, p) => {
  const hz = (note: number) => midiHz(note) * p
  const hall = hallInto(c, fadeOut(c, out, t, 3), { seconds: 1.4, wet: 1.2 })
  stab(c, hall, t, [50, 57, 62, 65].map(hz), 0.9)
  stab(c, hall, t + 0.42, [49, 55, 58, 64].map(hz), 1)

  const doom = t + 0.84
  const trembling = { dur: 1.75, release: 0.3, shiver: true }
  for (const [i, f] of [38, 45, 50, 53, 57].map(hz).entries()) {
    bowed(c, placed(c, hall, t, 0.7 - 0.3 * i), doom + rand(0.01), f, {
      ...trembling, v: 1.4, attack: 0.02, bright: 3500, dark: 1100,
    })
    brass(c, hall, doom, f, { dur: 1.7, gain: 0.06, bright: 3.5 })
  }
  bowed(c, placed(c, hall, t, -0.7), doom, hz(74), { ...trembling, v: 0.7, attack: 0.3 })

  // The drum rolls away under a swelling cymbal.
  timp(c, hall, doom, hz(50), 0.6, 1)
  for (let at = 0; at < 1.5; at += 0.07) timp(c, hall, t + 1 + at, hz(50), 0.2 * (1 - at / 1.6), 0.3)
  noise(c, hall, doom, { dur: 1.9, gain: 0.05, attack: 0.9, hp: 5000 })
}

/** The record's speed as the hand pushes, pulls, pushes and drags it to a stop. */
const SCRATCHES: [at: number, dur: number, from: number, to: number][] = [
  [0, 0.12, 0.35, 2.6], [0.14, 0.1, 2.2, 0.3], [0.28, 0.09, 0.5, 2.4], [0.4, 0.3, 2.4, 0.12],
]

export const recordScratch: Recipe = (c, out, t, p) => {
  for (const [at, dur, from, to] of SCRATCHES) {
    const move = { dur: dur + 0.02, attack: 0.012, hold: 0.7 * dur }
    const sweep = (hz: number) => ({ f: hz * from * p, f2: hz * to * p })
    const groove = noise(c, out, t + at, {
      ...move, gain: 0.6, rate: 0.6 * from, bp: { ...sweep(1000), q: 1.5 },
    })
    groove.playbackRate.setValueAtTime(0.6 * from, t + at).exponentialRampToValueAtTime(0.6 * to, t + at + dur)
    tone(c, out, t + at, { ...move, ...sweep(240), type: 'sawtooth', gain: 0.3, bp: sweep(800) })
  }
}
