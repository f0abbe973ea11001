// The bleeps and bangs of an old console, and the pinball table beside it.
import { midiHz, noise, tone } from '../../blocks'
import { placed, type Recipe } from '../kit'
import { chip, crunchNoise, ding, knock, SQUARE, THIN } from './props'

export const hit8bit: Recipe = (c, out, t, p) => {
  chip(c, out, t, { f: 520 * p, f2: 90 * p, dur: 0.16, gain: 0.13, duty: THIN })
  crunchNoise(c, out, t, { dur: 0.14, from: 5, to: 24, gain: 0.16 })
  chip(c, out, t + 0.19, { f: 150 * p, f2: 70 * p, dur: 0.09, gain: 0.1, duty: SQUARE })
}

/** A bang, and three flying bits. */
export const boom8bit: Recipe = (c, out, t) => {
  crunchNoise(c, out, t, { dur: 1, from: 3, to: 70, gain: 0.3, end: 0.03 })
  tone(c, out, t, { type: 'triangle', f: 140, f2: 30, dur: 0.5, gain: 0.3 })
  for (const at of [0.22, 0.4, 0.62]) crunchNoise(c, out, t + at, { dur: 0.1, from: 12, to: 30, gain: 0.12 })
}

export const pauseGame: Recipe = (c, out, t, p) => {
  for (const [i, [note, dur]] of [[83, 0.06], [79, 0.06], [83, 0.06], [86, 0.14]].entries()) {
    chip(c, out, t + 0.08 * i, { f: midiHz(note) * p, dur, gain: 0.17, duty: SQUARE })
  }
}

export const readySetGo: Recipe = (c, out, t, p) => {
  for (const at of [0, 0.5, 1]) {
    chip(c, out, t + at, { f: 440 * p, dur: 0.16, gain: 0.12, duty: SQUARE })
    tone(c, out, t + at, { type: 'triangle', f: 220 * p, dur: 0.2, gain: 0.15, hold: 0.14 })
  }

  const go = t + 1.5
  chip(c, out, go, { f: 880 * p, dur: 0.55, gain: 0.13, duty: SQUARE })
  chip(c, out, go, { f: 1320 * p, dur: 0.55, gain: 0.05 })
  tone(c, out, go, { type: 'triangle', f: 440 * p, dur: 0.6, gain: 0.15, hold: 0.5 })
}

const BUMPERS: [at: number, bell: number][] = [
  [0.16, 1568], [0.3, 1760], [0.42, 1976], [0.52, 2349], [0.74, 1760],
]

export const pinball: Recipe = (c, out, t, p) => {
  // The flipper.
  noise(c, out, t, { dur: 0.03, gain: 0.3, lp: 1800 })
  knock(c, out, t, 420, 0.8, 0.05)

  for (const [i, [at, bell]] of BUMPERS.entries()) {
    const bumper = placed(c, out, t, i % 2 ? 0.65 : -0.65)
    tone(c, bumper, t + at, { type: 'square', f: 95, dur: 0.05, gain: 0.14, lp: 900 })
    knock(c, bumper, t + at, 700, 0.55, 0.03)
    ding(c, bumper, t + at, bell * p, 0.8, 0.3)
  }

  // The score runs up.
  for (let i = 0; i < 9; i++) {
    chip(c, out, t + 0.9 + 0.05 * i, { f: (1200 + 110 * i) * p, dur: 0.03, gain: 0.07 })
  }
  ding(c, out, t + 1.36, 2637 * p, 0.3, 0.12)
}
