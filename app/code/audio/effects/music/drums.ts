// Drums, cymbals and things to shake. `v` is a stroke's loudness, 1 as designed.
import { rand } from '../../../core/chance'
import { fmTone, noise, tone } from '../../blocks'
import { fadeOut, hallInto, placed, type Recipe, rap, times, timp } from '../kit'
import { kick } from './props'

function snare(c: BaseAudioContext, out: AudioNode, t: number, v: number, p = 1) {
  rap(c, out, t, 240 * p, 180 * p, 0.16, 0.4 * v)
  tone(c, out, t, { f: 345 * p, f2: 290 * p, dur: 0.1, gain: 0.22 * v, attack: 0.001 })
  // The wires, and the stick.
  noise(c, out, t, { dur: 0.32, gain: 0.4 * v, bp: { f: 4200 * p, q: 0.6 } })
  noise(c, out, t, { dur: 0.2, gain: 0.18 * v, hp: 7000 })
  noise(c, out, t, { dur: 0.012, gain: 0.35 * v, hp: 2000 })
}

function tom(c: BaseAudioContext, out: AudioNode, t: number, f: number, v: number) {
  tone(c, out, t, {
    fcurve: times([[0, 1.5], [0.05, 1], [0.4, 0.85]], f), dur: 0.45, gain: 0.6 * v, attack: 0.002,
  })
  tone(c, out, t, { type: 'triangle', f: 2.3 * f, f2: 1.7 * f, dur: 0.1, gain: 0.14 * v, attack: 0.002 })
  noise(c, out, t, { dur: 0.015, gain: 0.2 * v, bp: 2200 })
}

function crash(c: BaseAudioContext, out: AudioNode, t: number, v: number, dur: number) {
  fmTone(c, out, t, { f: 1280, ratio: 1.47, index: 9, index2: 3, dur: 0.8 * dur, gain: 0.07 * v, hp: 3000 })
  fmTone(c, out, t, { f: 2130, ratio: 2.31, index: 7, index2: 2, dur: 0.6 * dur, gain: 0.05 * v, hp: 4000 })
  fmTone(c, out, t, { f: 415, ratio: 1.63, index: 5, index2: 1, dur: 0.35 * dur, gain: 0.07 * v, hp: 500 })
  noise(c, out, t, { dur, hold: 0.06 * dur, gain: 0.3 * v, lp: { f: 15000, f2: 5000 }, hp: 3200 })
  noise(c, out, t, { dur: 0.03, gain: 0.3 * v, hp: 2500 })
}

export const bassDrum: Recipe = (c, out, t, p) => {
  const boom = times([[0, 150], [0.05, 76], [0.5, 58]], p)
  const skin = times([[0, 300], [0.05, 152], [0.4, 116]], p)
  tone(c, out, t, { fcurve: boom, dur: 0.65, gain: 0.5, attack: 0.003 })
  tone(c, out, t, { type: 'triangle', fcurve: skin, dur: 0.45, gain: 0.3, attack: 0.003 })
  noise(c, out, t, { dur: 0.05, gain: 0.3, lp: 1200 })
  noise(c, out, t, { dur: 0.5, gain: 0.5, rate: 0.3, bp: { f: 190 * p, q: 0.8 } })
}

export const snareDrum: Recipe = (c, out, t, p) => snare(c, out, t, 0.8, p)

/** Two strokes on each, from the small one on the left to the big one on the right. */
const TOMS: [f: number, v: number, pan: number][] = [
  [230, 0.5, -0.6], [230, 0.55, -0.6], [170, 0.5, 0], [170, 0.55, 0], [120, 0.6, 0.6], [120, 0.65, 0.6],
]

export const drumFill: Recipe = (c, out, t) => {
  const step = (n: number) => t + 0.105 * n
  const stand = placed(c, out, t, -0.2)
  for (const [i, v] of [0.45, 0.32, 0.45, 0.55].entries()) snare(c, stand, step(i), v)
  for (const [i, [f, v, pan]] of TOMS.entries()) tom(c, placed(c, out, t, pan), step(4 + i), f, v)
  kick(c, out, step(10), 0.5)
  crash(c, placed(c, out, t, -0.25), step(10), 0.8, 1.1)
}

export const cymbal: Recipe = (c, out, t) => crash(c, out, t, 1.05, 2.15)

/** A roll that quickens and swells, then both drums at once. */
export const timpani: Recipe = (c, out, t, p) => {
  const hall = hallInto(c, fadeOut(c, out, t, 2.7), { seconds: 1.2, wet: 1 })
  const f = 130.8 * p
  const drum = placed(c, hall, t, -0.3)
  const roll = 1.45
  for (let at = 0, gap = 0.085; at < roll; at += gap, gap = Math.max(0.052, 0.965 * gap)) {
    timp(c, drum, t + at, f, 0.11 + 0.35 * (at / roll) ** 1.5, 0.4)
  }

  timp(c, drum, t + 1.52, f, 0.9, 1.1)
  timp(c, placed(c, hall, t, 0.4), t + 1.52, 0.75 * f, 0.55, 0.95)
  noise(c, hall, t + 1.52, { dur: 0.3, gain: 0.2, lp: 600 })
}

/** The little cymbals in a tambourine's rim. */
function jingle(c: BaseAudioContext, out: AudioNode, t: number, v: number, dur: number) {
  noise(c, out, t, { dur, gain: 0.2 * v, attack: 0.008, hp: 6500 })
  for (let i = 0; i < 4; i++) {
    noise(c, out, t + rand(0.02), { dur: dur * rand(0.6, 1), gain: 0.5 * v, bp: { f: rand(7000, 11000), q: 9 } })
  }
}

export const tambourine: Recipe = (c, out, t) => {
  for (const [at, v] of [[0, 0.6], [0.11, 0.4], [0.22, 0.6], [0.33, 0.4], [0.66, 0.6], [0.77, 0.4]]) {
    jingle(c, out, t + at, v, 0.1)
  }
  for (const slap of [t + 0.44, t + 0.88]) {
    jingle(c, out, slap, 1, 0.3)
    tone(c, out, slap, { f: 210, f2: 140, dur: 0.07, gain: 0.3 })
    noise(c, out, slap, { dur: 0.03, gain: 0.25, bp: 800 })
  }
}

const MARACAS = [
  { pan: -0.5, seeds: 5600, shakes: [[0, 1], [0.225, 0.5], [0.45, 0.6], [0.6, 1], [0.9, 0.6], [1.05, 1.1]] },
  { pan: 0.5, seeds: 7600, shakes: [[0.15, 0.6], [0.3, 1], [0.525, 0.5], [0.75, 0.9], [0.975, 0.5]] },
]

export const maracas: Recipe = (c, out, t) => {
  for (const { pan, seeds, shakes } of MARACAS) {
    const hand = placed(c, out, t, pan)
    for (const [at, v] of shakes) {
      noise(c, hand, t + at, { dur: 0.07, gain: 0.36 * v, attack: 0.014, bp: { f: seeds, q: 1.2 } })
      noise(c, hand, t + at, { dur: 0.05, gain: 0.15 * v, attack: 0.014, bp: 3000 })
    }
  }
  // The seeds settle.
  noise(c, out, t + 1.05, { dur: 0.3, gain: 0.12, attack: 0.05, bp: 6500, am: { rate: 34, depth: 0.8 } })
}
