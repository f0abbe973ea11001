// Casting: most spells gather, go off and leave some glitter behind.
import { noise, tone } from '../../blocks'
import { full, type Recipe, shaped, throbInto, times, wobble } from '../kit'
import { chime, sparkles } from './chimes'

/** A flick of the wrist, and a ting at the tip. */
export const wandZing: Recipe = (c, out, t, p) => {
  tone(c, out, t, { type: 'triangle', f: 600 * p, f2: 3400 * p, dur: 0.2, gain: 0.14, attack: 0.03, hold: 0.12 })
  noise(c, out, t, { dur: 0.22, gain: 0.1, attack: 0.1, bp: { f: 1800, f2: 7500, q: 1.5 } })

  chime(c, out, t + 0.17, 2637 * p, { dur: 0.8, gain: 0.2, shimmer: 14 })
  chime(c, out, t + 0.17, 3951 * p, { dur: 0.55, gain: 0.08 })
  sparkles(c, out, t + 0.28, { count: 6, span: 0.4, lo: 3200 * p, hi: 6500 * p, gain: 0.045, dur: 0.16 })
}

/** A fifth swirls upwards, ever faster, and bursts into A major. */
export const spell: Recipe = (c, out, t, p) => {
  const dur = 1.08
  const rate = [5, 17] as const
  for (const [multiple, gain] of [[1, 0.15], [1.5, 0.06]]) {
    const fcurve = times([[0, 300], [0.5, 420], [0.85, 640], [1.05, 1050]], multiple * p)
    const { frequency } = tone(c, out, t, { type: 'triangle', fcurve, dur, gain, attack: 0.2, hold: 0.82 })
    wobble(c, frequency, t, dur, { rate, depth: [6 * multiple, 45 * multiple] })
  }
  const swirl = throbInto(c, out, t, dur, { rate, depth: 0.9 })
  noise(c, swirl, t, { dur, gain: 0.26, attack: 0.5, hold: 0.5, bp: { f: 350, f2: 3200, q: 3 } })

  const burst = t + dur
  noise(c, out, burst, { dur: 0.14, gain: 0.2, hp: 3000 })
  for (const [f, gain] of [[1760, 0.15], [2217.5, 0.1], [2637, 0.1]]) {
    chime(c, out, burst, f * p, { dur: 0.58, gain })
  }
  sparkles(c, out, t + 1.14, { count: 8, span: 0.34, lo: 3000 * p, hi: 7000 * p, gain: 0.05, dur: 0.16 })
}

/** Two voices flick to and fro against each other as they climb; then a pop, and there it stands in C major. */
export const transform: Recipe = (c, out, t, p) => {
  const dur = 1.02
  const flick = { type: 'square', rate: [14, 28] } as const
  const morph = shaped(c, out, t, [[0, 0], [0.05, 0.7], [0.9, 1], [1, 0]])
  for (const [multiple, gain, cents] of [[1, 0.2, 260], [1.5, 0.08, -260]]) {
    const { detune } = tone(c, morph, t, {
      ...full(dur), type: 'triangle', f: 260 * multiple * p, f2: 1750 * multiple * p, gain,
    })
    wobble(c, detune, t, dur, { ...flick, depth: cents })
  }
  noise(c, throbInto(c, morph, t, dur, { ...flick, depth: 0.9 }), t, {
    ...full(dur), gain: 0.1, bp: { f: 900, f2: 5200, q: 3 },
  })

  tone(c, out, t + 1, { f: 420 * p, f2: 1500 * p, dur: 0.07, gain: 0.3 })
  noise(c, out, t + 1, { dur: 0.09, gain: 0.16, hp: 4000 })
  for (const [f, gain] of [[1046.5, 0.13], [1318.5, 0.1], [1568, 0.1], [2093, 0.1]]) {
    chime(c, out, t + 1.02, f * p, { dur: 0.55, gain })
  }
  sparkles(c, out, t + 1.1, { count: 6, span: 0.25, lo: 3000 * p, hi: 6500 * p, gain: 0.04, dur: 0.15 })
}

/** It starts hopefully, sputters downwards and ends in a plop. */
export const fizzle: Recipe = (c, out, t, p) => {
  for (const [i, f] of [523.25, 659.25, 783.99, 1046.5].entries()) {
    tone(c, out, t + 0.055 * i, { type: 'triangle', f: f * p, dur: 0.2, gain: 0.14 })
  }

  const wrong = t + 0.24
  const sputter = throbInto(c, out, wrong, 0.8, { type: 'square', rate: [24, 6], depth: 1 })
  const droop = tone(c, sputter, wrong, {
    type: 'triangle', f: 1100 * p, f2: 170 * p, dur: 0.8, gain: 0.2, attack: 0.01, hold: 0.55,
  })
  wobble(c, droop.frequency, wrong, 0.8, { rate: [16, 5], depth: [20, 60] })
  noise(c, sputter, wrong, { dur: 0.8, gain: 0.1, attack: 0.01, hold: 0.5, bp: { f: 2500, f2: 500, q: 1.2 } })

  noise(c, out, t + 1.06, { dur: 0.14, gain: 0.25, lp: { f: 2500, f2: 300 } })
  tone(c, out, t + 1.06, { f: 190 * p, f2: 80 * p, dur: 0.16, gain: 0.3 })
}

export const poof: Recipe = (c, out, t, p) => {
  const puff = shaped(c, out, t, [[0, 0], [0.02, 1], [0.1, 0.7], [0.3, 0.2], [0.52, 0]])
  noise(c, puff, t, { ...full(0.55, 0.005), gain: 0.4, lp: { f: 4500, f2: 350 } })
  noise(c, puff, t, { ...full(0.55, 0.005), gain: 0.08, hp: 3500 })
  tone(c, out, t, { f: 170 * p, f2: 55 * p, dur: 0.22, gain: 0.3 })
  sparkles(c, out, t + 0.22, { count: 5, span: 0.3, lo: 2800 * p, hi: 5200 * p, gain: 0.06, dur: 0.2 })
}

/** It is sucked away, and the hole closes with a pop. */
export const vanish: Recipe = (c, out, t, p) => {
  const rush = shaped(c, out, t, [[0, 0.02], [0.2, 0.1], [0.42, 0.35], [0.58, 1], [0.62, 0]])
  const whirl = tone(c, rush, t, { ...full(0.66), type: 'triangle', f: 240 * p, f2: 2600 * p, gain: 0.22 })
  wobble(c, whirl.frequency, t, 0.66, { rate: [8, 40], depth: [10, 120] })
  noise(c, rush, t, { ...full(0.66), gain: 0.25, bp: { f: 600, f2: 7000, q: 2 } })

  tone(c, out, t + 0.62, { f: 900 * p, f2: 180 * p, dur: 0.09, gain: 0.35 })
  noise(c, out, t + 0.64, { dur: 0.3, gain: 0.05, attack: 0.02, hp: 5000 })
  sparkles(c, out, t + 0.68, { count: 4, span: 0.12, lo: 3500 * p, hi: 6000 * p, gain: 0.04, dur: 0.13 })
}

/** A clock ticks ever faster and higher, until we drop out in another time. */
export const timeWarp: Recipe = (c, out, t, p) => {
  for (let n = 0, at = 0, gap = 0.25; at < 1.7; n++, at += gap, gap *= 0.87) {
    const f = (n % 2 ? 1100 : 1500) * (1 + (1.4 * at) / 1.7) * p
    tone(c, out, t + at, { f, dur: 0.035, gain: 0.2 })
    noise(c, out, t + at, { dur: 0.02, gain: 0.09, bp: { f: 2 * f, q: 3 } })
  }

  const warp = shaped(c, out, t, [[0, 0], [0.5, 0.25], [1.3, 0.7], [1.72, 1], [1.78, 0]])
  const whirl = tone(c, warp, t, { ...full(1.8), type: 'triangle', f: 196 * p, f2: 1568 * p, gain: 0.13 })
  wobble(c, whirl.frequency, t, 1.8, { rate: [3, 14], depth: [4, 90] })
  noise(c, warp, t, { ...full(1.8), gain: 0.14, bp: { f: 300, f2: 5000, q: 4 } })

  tone(c, out, t + 1.76, { type: 'triangle', f: 3200 * p, f2: 140 * p, dur: 0.3, gain: 0.25, hold: 0.1 })
  chime(c, out, t + 1.8, 1568 * p, { dur: 0.36, gain: 0.08 })
}
