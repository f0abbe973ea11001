// Swords and shields.
import { rand } from '../../../core/chance'
import { crunchInto, noise, tone } from '../../blocks'
import {
  clash, flutterInto, hiss, PLATE, PURE, placed, type Recipe, rap, ring, steel, swish, thump, tick, times,
} from '../kit'

export const swordClash: Recipe = (c, out, t, p) => {
  clash(c, out, t, { f: 640 * p, dur: 1.2, gain: 0.14 })
  // The blades slide apart.
  hiss(c, out, t + 0.015, {
    shape: [[0, 0], [0.01, 1], [0.1, 0.45], [0.2, 0]], band: [[0, 5000], [0.2, 7800]], q: 3, gain: 0.3,
  })
}

/** It rasps up out of the scabbard, and sings when it is free. */
export const swordDraw: Recipe = (c, out, t, p) => {
  const scabbard = flutterInto(c, out, t, 0.5, { type: 'sawtooth', rate: [70, 150], depth: 0.5 })
  hiss(c, scabbard, t, {
    shape: [[0, 0], [0.05, 0.3], [0.36, 1], [0.46, 0]], band: [[0, 2400 * p], [0.46, 7000 * p]], q: 4, gain: 0.9,
  })
  hiss(c, out, t, {
    shape: [[0, 0], [0.1, 0.3], [0.38, 1], [0.47, 0]], band: [[0, 4500], [0.47, 10000]], q: 2, gain: 0.2,
  })
  tone(c, out, t + 0.1, { f: 2600 * p, f2: 5200 * p, dur: 0.36, gain: 0.04, attack: 0.25 })

  const free = t + 0.43
  steel(c, out, free, 1180 * p, 0.8, 0.06)
  for (const [f, beating, gain] of [[5200, 9, 0.05], [6850, 14, 0.03]]) {
    ring(c, out, free, f * p, PURE, 0.75, gain)
    ring(c, out, free, f * p + beating, [[1, 0.7, 0.9]], 0.75, gain)
  }
}

/** A cut to the right, and a slower one back. */
export const swordSwish: Recipe = (c, out, t, p) => {
  for (const [at, dur, lift, to] of [[0, 0.22, 1, 0.7], [0.36, 0.32, 0.8, -0.7]]) {
    swish(c, out, t + at, dur, { from: -to, to, lift: lift * p })
    const whistle = times([[0, 1900], [0.55 * dur, 3700], [dur, 2500]], lift * p)
    tone(c, out, t + at, { fcurve: whistle, dur, gain: 0.035, attack: 0.45 * dur })
  }
}

const BLOWS: [at: number, f: number, dur: number, v: number, pan: number][] = [
  [0.16, 600, 0.5, 0.8, -0.3],
  [0.5, 730, 0.45, 0.7, 0.3],
  [0.94, 560, 0.4, 0.85, -0.2],
  [1.12, 810, 0.4, 0.6, 0.35],
  [1.72, 640, 1.1, 1, 0],
]

export const swordFight: Recipe = (c, out, t, p) => {
  for (const [at, f, dur, v, pan] of BLOWS) {
    clash(c, placed(c, out, t, pan), t + at, { f: f * p, dur, gain: 0.14 * v })
  }

  swish(c, out, t, 0.16, { lift: 0.9, gain: 0.5 })
  swish(c, out, t + 0.74, 0.18, { from: 0.7, to: -0.7, gain: 0.5 })
  swish(c, out, t + 1.5, 0.2, { lift: 1.1, gain: 0.6 })

  for (const foot of [0.34, 0.66, 1.3, 1.42]) {
    hiss(c, out, t + foot, { shape: [[0, 0], [0.01, 1], [0.05, 0.4], [0.1, 0]], band: 1700, q: 0.8, gain: 0.25 })
    tone(c, out, t + foot, { f: 150, f2: 90, dur: 0.06, gain: 0.15, attack: 0.002 })
  }

  // After the last blow the blades slide apart.
  hiss(c, out, t + 1.74, {
    shape: [[0, 0], [0.01, 1], [0.15, 0.5], [0.3, 0]], band: [[0, 4600], [0.3, 7600]], q: 3, gain: 0.3,
  })
}

/** The boards boom, the boss rings and the straps rattle. */
export const shieldBash: Recipe = (c, out, t, p) => {
  const boards = crunchInto(c, out, { amount: 2, tone: 2600, gain: 0.5 })
  thump(c, boards, t, { f: 130 * p, dur: 0.3, gain: 0.55, knock: 0.9, slap: 0.8, slapHz: 900 })
  rap(c, out, t, 310 * p, 250 * p, 0.16, 0.3)

  ring(c, out, t, 430 * p, PLATE, 0.65, 0.12)
  noise(c, out, t, { dur: 0.03, gain: 0.25, attack: 0.001, hp: 2500 })

  for (let i = 0; i < 5; i++) {
    tick(c, out, t + 0.07 + 0.04 * i + rand(0.012), rand(1800, 3200), 0.35 * (1 - i / 6), 0.02)
  }
}
