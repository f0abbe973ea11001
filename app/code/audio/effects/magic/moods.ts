// A few bars that tell what kind of place this is: wonderful, wicked, puzzling or haunted.
import { echoInto, fmTone, noise, sharedWave, tone } from '../../blocks'
import { full, jitter, mouthInto, OOH, ping, type Recipe, roomInto, shaped, sing, throbInto } from '../kit'
import { chime, sparkles } from './chimes'

/** Old wood creaks open, and behind it a choir holds G major. */
export const magicDoor: Recipe = (c, out, t, p) => {
  const creak = shaped(c, out, t, [[0, 0], [0.05, 0.8], [0.5, 0.6], [0.8, 1], [0.95, 0]])
  const wood = mouthInto(c, creak, t, [[980 * p, 6, 1], [2350 * p, 7, 0.7], [520 * p, 4, 0.5]])
  const hinge = tone(c, wood, t, {
    ...full(0.97), type: 'sawtooth', fcurve: [[0, 30], [0.25, 46], [0.42, 38], [0.7, 72], [0.95, 120]],
    gain: 0.9, hp: 350,
  })
  jitter(c, hinge.frequency, t, 0.97, 18, 7)

  const beyond = roomInto(c, out, t, { size: 1, wet: 1.3, end: 2.25 })
  sing(c, beyond, t + 0.85, {
    notes: [392, 493.88, 587.33, 783.99].map(f => f * p), dur: 1.25, gain: 0.16, attack: 0.35, release: 0.5,
  })
  for (const [at, f, shimmer] of [[1, 1568, 4], [1.16, 1975.5, 5.7], [1.32, 2349.3, 7.4]]) {
    chime(c, beyond, t + at, f * p, { dur: 0.8, gain: 0.07, shimmer })
  }
  sparkles(c, beyond, t + 1.2, { count: 7, span: 0.6, lo: 3500 * p, hi: 7000 * p, gain: 0.035, dur: 0.2 })
}

/** Ooh-aah in D major, with a halo above it. */
export const magicChoir: Recipe = (c, out, t, p) => {
  const chapel = roomInto(c, out, t, { size: 1.3, wet: 1.4, end: 2.35 })
  sing(c, chapel, t, {
    notes: [220, 293.66, 369.99, 440, 587.33].map(f => f * p),
    dur: 2, gain: 0.22, attack: 0.45, release: 0.6, from: OOH, open: 0.7,
  })
  for (const f of [1174.66, 1760]) {
    tone(c, chapel, t + 0.3, {
      f: f * p, dur: 1.6, gain: 0.02, attack: 0.5, hold: 0.5, am: { rate: 4, depth: 0.5 },
    })
  }
}

/** Sour bells step down in minor thirds, and a tritone sinks into the ground. */
export const curse: Recipe = (c, out, t, p) => {
  let at = t
  for (const [i, f] of [880, 739.99, 622.25, 523.25, 440, 369.99, 311.13].entries()) {
    fmTone(c, out, at, { f: f * p, ratio: 1.41, index: 2.2, index2: 0.3, dur: 0.5, gain: 0.16 })
    at += 0.11 * 1.07 ** i
  }
  noise(c, out, t, { dur: 1.7, gain: 0.07, attack: 0.3, hold: 0.6, lp: { f: 1800, f2: 150 } })

  for (const [f, gain] of [[110, 0.16], [155.56, 0.16], [220, 0.05], [311.13, 0.05]]) {
    tone(c, out, t + 0.7, {
      type: 'sawtooth', f: f * p, f2: 0.55 * f * p, dur: 1.15, gain, attack: 0.08, hold: 0.5,
      lp: { f: 1500, f2: 350 }, am: { rate: 7, depth: 0.5 },
    })
  }
  tone(c, out, t + 0.85, { f: 90 * p, f2: 38 * p, dur: 0.4, gain: 0.25 })
}

/** Up one diminished chord and down another: seconds and Hz. */
const TIPTOES = [
  [0, 659.25], [0.17, 783.99], [0.34, 932.33], [0.51, 1108.73],
  [0.74, 1046.5], [0.91, 880], [1.08, 739.99], [1.25, 622.25],
]

/** It ends on a note that answers nothing. */
export const mystery: Recipe = (c, out, t, p) => {
  const fade = shaped(c, out, t, [[0, 1], [2.1, 1], [2.35, 0]])
  const echo = echoInto(c, fade, { time: 0.19, feedback: 0.35, wet: 0.4 })
  const note = (at: number, f: number, dur: number, gain: number) => {
    ping(c, echo, at, { f, dur, gain })
    ping(c, echo, at, { f: 4 * f, dur: 0.3 * dur, gain: 0.15 * gain })
    fmTone(c, echo, at, { f, ratio: 3.5, index: 1.2, index2: 0.05, dur, gain: 0.5 * gain })
  }
  for (const [at, f] of TIPTOES) note(t + at, f * p, 0.45, 0.16)
  note(t + 1.5, 932.33 * p, 0.8, 0.18)

  tone(c, fade, t, {
    type: 'triangle', f: 164.81 * p, dur: 2.3, gain: 0.045, attack: 0.3, hold: 1.5, am: { rate: 3, depth: 0.4 },
  })
}

/** A diminished chord piles up, and the full organ answers in D minor. */
export const spookyOrgan: Recipe = (c, out, t, p) => {
  const crypt = roomInto(c, out, t, { size: 1.3, wet: 1.3, end: 2.35 })
  const tremulant = throbInto(c, crypt, t, 2.3, { rate: 5.6, depth: 0.18 })
  const stops = sharedWave(c, 'spooky organ', () => ({ imag: [0, 1, 0.7, 0.4, 0.3, 0, 0.14, 0, 0.1] }))
  const pipe = (at: number, f: number, dur: number, gain: number) => {
    tone(c, tremulant, at, { f: f * p, dur, gain, attack: 0.02, hold: dur - 0.14 }).setPeriodicWave(stops)
    noise(c, crypt, at, { dur: 0.05, gain: 0.03, bp: 1800 })
  }
  for (const [i, f] of [293.66, 349.23, 415.3, 493.88].entries()) pipe(t + 0.1 * i, f, 0.56 - 0.1 * i, 0.07)
  for (const f of [73.42, 146.83, 220, 293.66, 349.23, 440]) pipe(t + 0.6, f, 1.5, 0.055)
}
