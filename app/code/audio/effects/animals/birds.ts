// Birds of the woods, the shore and the jungle.
import { echoInto, noise, tone } from '../../blocks'
import { cartoonVoice, type Recipe, times } from '../kit'

/** Four soft, breathy hoots, and the last one sags. */
export const owlHoot: Recipe = (c, out, t, p) => {
  const trees = echoInto(c, out, { time: 0.21, feedback: 0.22, wet: 0.22 })
  const f = 392 * p
  const hoot = (at: number, dur: number, v: number, sag = 0.95) => {
    const fcurve = times([[0, 0.92], [0.05, 1], [0.6 * dur, 1], [dur, sag]], f)
    tone(c, trees, at, { fcurve, dur, gain: 0.33 * v, attack: 0.045, hold: 0.5 * dur })
    tone(c, trees, at, { fcurve: times(fcurve, 2), dur, gain: 0.04 * v, attack: 0.05, hold: 0.4 * dur })
    noise(c, trees, at, { dur: 0.9 * dur, gain: 0.03 * v, attack: 0.04, hold: 0.4 * dur, bp: { f: 2 * f, q: 2 } })
  }
  hoot(t, 0.34, 0.9)
  hoot(t + 0.52, 0.16, 0.7)
  hoot(t + 0.72, 0.2, 0.8)
  hoot(t + 1.12, 0.7, 1, 0.86)
}

/** Three rough shouts through the nose. */
export const caw: Recipe = (c, out, t, p) => {
  for (const [at, lift] of [[0, 1], [0.31, 0.96], [0.64, 0.92]]) {
    cartoonVoice(c, out, t + at, {
      pitch: times([[0, 520], [0.05, 640], [0.14, 590], [0.26, 430]], p * lift),
      shape: [[0, 0], [0.025, 1], [0.17, 0.85], [0.27, 0]],
      mouths: [[[[0, 1300], [0.07, 1700], [0.26, 1300]], 3, 1], [2700, 4, 0.7], [800, 3, 0.35]],
      rasp: { rate: 88, depth: 0.8 }, breath: 0.5, gain: 0.9,
    })
  }
}

/** Two long cries, and the laughing run after them. */
export const seagull: Recipe = (c, out, t, p) => {
  const cry = (at: number, dur: number, top: number, v: number) =>
    cartoonVoice(c, out, at, {
      pitch: times([[0, 0.6], [0.18 * dur, 1], [0.55 * dur, 0.96], [dur, 0.62]], top * p),
      shape: [[0, 0], [0.12 * dur, 1], [0.6 * dur, 0.9], [dur, 0]],
      mouths: [[[[0, 1400], [0.2 * dur, 2000], [dur, 1400]], 4, 1], [3200, 5, 0.6], [1100, 4, 0.3]],
      rasp: { rate: 70, depth: 0.3 }, gain: 1.1 * v,
    })
  cry(t, 0.5, 1280, 1)
  cry(t + 0.58, 0.42, 1330, 0.95)
  for (let i = 0; i < 5; i++) cry(t + 1.06 + 0.17 * i, 0.15, 1250 - 50 * i, 0.9 - 0.1 * i)
}

/** Two scratchy squawks and a cheerful pair of whistles. */
export const parrot: Recipe = (c, out, t, p) => {
  for (const [at, dur, v] of [[0, 0.4, 1], [0.48, 0.22, 0.8]]) {
    cartoonVoice(c, out, t + at, {
      pitch: times([[0, 800], [0.25 * dur, 1500], [0.6 * dur, 1350], [dur, 950]], p),
      shape: [[0, 0], [0.03, 1], [0.7 * dur, 0.9], [dur, 0]],
      mouths: [[[[0, 1800], [0.3 * dur, 2600], [dur, 1900]], 2.5, 1], [3600, 4, 0.7]],
      rasp: { rate: 62, depth: 0.95 }, breath: 0.8, gain: 0.9 * v,
    })
  }
  tone(c, out, t + 0.8, { f: 1500 * p, f2: 2700 * p, dur: 0.16, gain: 0.2, attack: 0.02, hold: 0.09 })
  tone(c, out, t + 0.98, { f: 1800 * p, f2: 3300 * p, dur: 0.2, gain: 0.2, attack: 0.02, hold: 0.12 })
}

/** Two bursts on a hollow tree, each slowing a little as it goes. */
export const woodpecker: Recipe = (c, out, t, p) => {
  const trees = echoInto(c, out, { time: 0.13, feedback: 0.15, wet: 0.1 })
  const peck = (at: number, v: number) => {
    tone(c, trees, at, { f: 1150 * p, f2: 780 * p, dur: 0.03, gain: 0.5 * v, attack: 0.001 })
    tone(c, trees, at, { f: 430 * p, f2: 330 * p, dur: 0.035, gain: 0.22 * v, attack: 0.001 })
    noise(c, trees, at, { dur: 0.012, gain: 0.25 * v, attack: 0.001, bp: { f: 2600, q: 1.5 } })
  }
  for (let i = 0, at = t; i < 13; at += 0.045 + 0.0012 * i, i++) {
    peck(at, i > 9 ? 0.8 : Math.min(1, 0.5 + 0.12 * i))
  }
  for (let i = 0, at = t + 0.85; i < 9; at += 0.047 + 0.0015 * i, i++) {
    peck(at, Math.min(1, 0.6 + 0.1 * i))
  }
}
