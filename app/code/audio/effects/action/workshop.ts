// Tools at work.
import { crunchInto, noise } from '../../blocks'
import { flutterInto, glide, hiss, type Partials, type Recipe, ring, thump, times } from '../kit'

const NAIL: Partials = [[1, 1, 1], [1.52, 0.6, 0.7], [2.9, 0.3, 0.4]]

/** A tap and three blows: the nail rings higher as less of it stands out. */
export const hammering: Recipe = (c, out, t, p) => {
  for (const [at, v, f] of [[0, 0.5, 1900], [0.36, 1, 2050], [0.72, 1, 2250], [1.08, 1.1, 2500]]) {
    ring(c, out, t + at, f * p, NAIL, 0.16, 0.18 * v)
    thump(c, out, t + at, { f: 150, dur: 0.11, gain: 0.24 * v, slap: 0.65, slapHz: 1300 })
  }
}

export const sawing: Recipe = (c, out, t, p) => {
  for (const stroke of [0, 0.6, 1.2]) {
    const push = t + stroke
    hiss(c, flutterInto(c, out, push, 0.3, { type: 'sawtooth', rate: 62, depth: 0.9 }), push, {
      shape: [[0, 0], [0.05, 0.8], [0.2, 1], [0.3, 0]],
      band: times([[0, 900], [0.15, 1500], [0.3, 1000]], p), q: 1.5, gain: 0.8,
    })

    const pull = push + 0.32
    hiss(c, flutterInto(c, out, pull, 0.24, { type: 'sawtooth', rate: 80, depth: 0.8 }), pull, {
      shape: [[0, 0], [0.05, 0.6], [0.16, 0.7], [0.24, 0]],
      band: times([[0, 1900], [0.24, 1400]], p), q: 1.5, gain: 0.55,
    })
  }
}

/** It spins up, labours while it bites, breaks through and runs down. */
export const drill: Recipe = (c, out, t, p) => {
  const grit = crunchInto(c, out, { amount: 3, tone: 4500, gain: 0.3 })
  glide(c, grit, t, {
    pitch: times([[0, 90], [0.18, 430], [0.4, 450], [0.5, 340], [1.05, 325], [1.15, 440], [1.42, 110]], p),
    shape: [[0, 0], [0.05, 0.6], [0.4, 0.7], [0.5, 1], [1.05, 1], [1.15, 0.7], [1.45, 0]],
    bands: [[1300, 1.2, 1], [3200, 2, 0.6]],
    gain: 0.7,
  })
  hiss(c, out, t + 0.48, { shape: [[0, 0], [0.04, 1], [0.55, 1], [0.62, 0]], band: 3500, q: 1.2, gain: 0.2 })
}

export const sweeping: Recipe = (c, out, t, p) => {
  for (let stroke = 0; stroke < 3; stroke++) {
    const at = t + 0.55 * stroke
    const bristles = flutterInto(c, out, at, 0.45, { type: 'sawtooth', rate: 48 + 5 * stroke, depth: 0.5 })
    hiss(c, bristles, at, {
      shape: [[0, 0], [0.1, 1], [0.3, 0.7], [0.45, 0]],
      band: times([[0, 3800], [0.45, 1800]], p), q: 0.8, gain: 0.45 - 0.04 * stroke,
    })
    hiss(c, out, at, { shape: [[0, 0], [0.08, 1], [0.4, 0]], band: 6500, gain: 0.08 })
  }
}

/** Three times the blades slide, click shut and open again. */
export const scissors: Recipe = (c, out, t, p) => {
  for (const snip of [t, t + 0.3, t + 0.6]) {
    hiss(c, out, snip, {
      shape: [[0, 0], [0.07, 0.6], [0.1, 1], [0.115, 0]],
      band: times([[0, 3000], [0.11, 7500]], p), q: 2, gain: 0.35,
    })

    ring(c, out, snip + 0.1, 3300 * p, [[1, 1, 1], [1.47, 0.6, 0.7]], 0.07, 0.2)
    noise(c, out, snip + 0.1, { dur: 0.012, gain: 0.3, attack: 0.001, hp: 4000 })

    hiss(c, out, snip + 0.16, {
      shape: [[0, 0], [0.04, 0.4], [0.09, 0]], band: [[0, 6000], [0.09, 3500]], q: 2, gain: 0.14,
    })
  }
}
