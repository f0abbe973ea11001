// Eating, drinking and bad table manners.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { flutterInto, type Recipe, times } from '../kit'

/** A wet, flapping blast that slows as the puff runs out. */
export const raspberry: Recipe = (c, out, t, p) => {
  noise(c, out, t, { dur: 0.03, gain: 0.3, hp: 1500 })

  const tongue = flutterInto(c, out, t, 0.9, { type: 'square', rate: [34, 17] })
  const puff = { dur: 0.9, attack: 0.01, hold: 0.72 }
  noise(c, tongue, t, { ...puff, gain: 0.4, bp: { f: 900, f2: 500, q: 0.8 } })
  tone(c, tongue, t, { ...puff, type: 'sawtooth', f: 150 * p, f2: 95 * p, gain: 0.3, bp: 600 })
  noise(c, tongue, t, { dur: 0.85, gain: 0.12, attack: 0.01, hold: 0.65, hp: 3500 })
}

/** The last of a drink gurgles up a straw, and the lips smack. */
export const slurp: Recipe = (c, out, t, p) => {
  const straw = flutterInto(c, out, t, 0.65, { type: 'square', rate: [30, 52], depth: 0.9 })
  noise(c, straw, t, { dur: 0.62, gain: 0.7, attack: 0.08, hold: 0.4, bp: { f: 500 * p, f2: 2400 * p, q: 3.5 } })
  noise(c, straw, t, { dur: 0.6, gain: 0.12, attack: 0.1, hold: 0.4, hp: 4000 })
  for (let bubble = 0; bubble < 6; bubble++) {
    const f = (500 + 130 * bubble + rand(120)) * p
    tone(c, out, t + 0.06 + 0.09 * bubble + rand(0.03), { f, f2: 1.7 * f, dur: 0.06, gain: 0.12 })
  }

  tone(c, out, t + 0.72, { f: 500 * p, f2: 1500 * p, dur: 0.05, gain: 0.2, attack: 0.02 })
  noise(c, out, t + 0.765, { dur: 0.03, gain: 0.25, hp: 2500 })
}

/** A swallow that dips down and pops back up. */
export const gulp: Recipe = (c, out, t, p) => {
  tone(c, out, t, {
    fcurve: times([[0, 260], [0.09, 130], [0.14, 150], [0.24, 560]], p),
    dur: 0.28, gain: 0.38, attack: 0.015, hold: 0.2,
  })
  tone(c, out, t, {
    type: 'triangle', fcurve: times([[0, 520], [0.09, 260], [0.24, 1120]], p),
    dur: 0.26, gain: 0.08, attack: 0.02, hold: 0.17,
  })
  noise(c, out, t + 0.1, { dur: 0.05, gain: 0.1, lp: 500 })
  tone(c, out, t + 0.27, { f: 180 * p, f2: 90 * p, dur: 0.08, gain: 0.25 })
}

const CHEWS: [at: number, level: number, crisp: number][] = [
  [0, 1, 1.5], [0.34, 0.75, 1], [0.6, 0.7, 0.9], [0.86, 0.6, 0.8], [1.12, 0.5, 0.7],
]

/** One big bite, then chewing: each time a spray of tiny cracks over the thump of the jaw. */
export const munch: Recipe = (c, out, t, p) => {
  for (const [at, v, crisp] of CHEWS) {
    tone(c, out, t + at, { f: 170 * p, f2: 95 * p, dur: 0.07, gain: 0.22 * v })
    for (let crack = 0; crack < Math.round(9 * crisp); crack++) {
      noise(c, out, t + at + rand(0.12 * crisp), {
        dur: rand(0.01, 0.025), gain: rand(0.5, 1.1) * v, attack: 0.001, bp: { f: rand(1400, 5200), q: 1.5 },
      })
    }
  }
}

/** A long breath while the skin stretches thinner and higher, then a pop and a sticky splat. */
export const gumPop: Recipe = (c, out, t, p) => {
  noise(c, out, t, { dur: 1.02, gain: 0.14, attack: 0.3, hold: 0.62, bp: { f: 500, f2: 1100, q: 1.5 } })
  tone(c, out, t + 0.1, {
    f: 240 * p, f2: 620 * p, dur: 0.93, gain: 0.12, attack: 0.3, hold: 0.58, vib: { rate: 11, depth: 14 },
  })

  tone(c, out, t + 1.05, { f: 1000 * p, f2: 130 * p, dur: 0.09, gain: 0.5, attack: 0.001 })
  noise(c, out, t + 1.05, { dur: 0.03, gain: 0.35, attack: 0.001, hp: 1200 })
  noise(c, out, t + 1.08, { dur: 0.25, gain: 0.18, lp: { f: 2500, f2: 300 } })
}
