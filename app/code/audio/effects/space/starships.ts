// Ships that take off, fly past and jump to the stars.
import { rand } from '../../../core/chance'
import { noise, type Path, tone } from '../../blocks'
import { filterInto, flickerInto, full, placed, type Recipe, shaped, throbInto, times } from '../kit'
import { beep } from './hardware'

/** Wave, multiple of the pitch, level. */
const WARP_COILS = [
  ['sawtooth', 1, 0.16], ['sawtooth', 1.007, 0.16], ['square', 2, 0.05], ['triangle', 0.5, 0.2],
] as const

/** It winds up through three octaves, throbbing ever faster, and is gone in a streak. */
export const warpDrive: Recipe = (c, out, t, p) => {
  const build = shaped(c, out, t, [[0, 0], [0.15, 0.5], [1.7, 1], [1.82, 0]])
  const pulse = throbInto(c, build, t, 1.85, { rate: [5, 34], depth: 0.7 })
  for (const [type, multiple, gain] of WARP_COILS) {
    tone(c, pulse, t, {
      ...full(1.85, 0.02), type, f: 62 * multiple * p, f2: 500 * multiple * p, gain, lp: { f: 500, f2: 5000 },
    })
  }
  noise(c, build, t, { ...full(1.85, 0.02), gain: 0.1, bp: { f: 800, f2: 7000, q: 2 } })

  tone(c, out, t + 1.8, { f: 220 * p, f2: 40 * p, dur: 0.5, gain: 0.5 })
  noise(c, out, t + 1.8, { dur: 0.35, gain: 0.3, attack: 0.01, bp: { f: 600, f2: 9000, q: 1.2 } })

  const streak = { dur: 0.7, attack: 0.02, hold: 0.2 }
  tone(c, out, t + 1.85, { ...streak, type: 'triangle', f: 5200 * p, f2: 1300 * p, gain: 0.08 })
  tone(c, out, t + 1.85, { ...streak, f: 3900 * p, f2: 900 * p, gain: 0.06 })
}

/** The stars stretch, there is a boom, and a long tunnel falls away. */
export const hyperspace: Recipe = (c, out, t, p) => {
  const stretch = shaped(c, out, t, [[0, 0], [0.3, 0.4], [0.44, 1], [0.48, 0]])
  tone(c, stretch, t, { ...full(0.5), type: 'sawtooth', f: 180 * p, f2: 5200 * p, gain: 0.24, lp: 9000 })
  tone(c, stretch, t, { ...full(0.5), f: 270 * p, f2: 7800 * p, gain: 0.14 })
  noise(c, stretch, t, { ...full(0.5), gain: 0.3, bp: { f: 500, f2: 9000, q: 2 } })

  const jump = t + 0.45
  tone(c, out, jump, { f: 170 * p, f2: 32 * p, dur: 0.7, gain: 0.38 })
  noise(c, out, jump, { dur: 0.3, gain: 0.3, lp: { f: 4000, f2: 200 } })

  const fade = shaped(c, out, jump, [[0, 1], [0.5, 0.6], [1.45, 0]])
  const tunnel = throbInto(c, fade, jump, 1.5, { rate: [22, 5], depth: 0.5 })
  for (const f of [660, 990, 1485]) {
    tone(c, tunnel, jump, {
      ...full(1.48), type: 'sawtooth', f: f * p, f2: 0.15 * f * p, gain: 0.15, lp: { f: 7000, f2: 400 },
    })
  }
  noise(c, tunnel, jump, { ...full(1.48), gain: 0.45, bp: { f: 6000, f2: 300, q: 1.5 } })
}

/** Wave, Hz, level. */
const THRUSTERS = [
  ['sawtooth', 110, 0.22], ['sawtooth', 110.9, 0.22], ['square', 220, 0.1], ['sawtooth', 221.5, 0.14],
] as const

/** From left to right, and its pitch drops as it passes. */
export const flyBy: Recipe = (c, out, t, p) => {
  const flight = full(2.1, 0.02)
  const passing: Path = [[0, 1.16], [0.8, 1.14], [1.05, 1], [1.3, 0.86], [2.1, 0.84]]
  const sky = placed(c, out, t, [[0, -0.75], [0.8, -0.45], [1.25, 0.45], [2.1, 0.75]])
  const near = shaped(c, sky, t, [[0, 0], [0.5, 0.12], [0.85, 0.45], [1.05, 1], [1.3, 0.4], [1.7, 0.12], [2.1, 0]])

  const hull = filterInto(c, near, t, 'lowpass', [[0, 700], [0.85, 1600], [1.05, 4500], [1.4, 1200], [2.1, 500]])
  const pulse = throbInto(c, hull, t, 2.1, { rate: 13, depth: 0.5 })
  for (const [type, f, gain] of THRUSTERS) {
    tone(c, pulse, t, { ...flight, type, fcurve: times(passing, f * p), gain })
  }
  tone(c, near, t, { ...flight, fcurve: times(passing, 1400 * p), gain: 0.05 })

  const rush = filterInto(c, near, t, 'bandpass', [[0, 500], [1.05, 2000], [2.1, 400]], 1.2)
  noise(c, rush, t, { ...flight, gain: 0.35 })
}

/** Three short beeps and a long one, and the rocket climbs on a crackling flame. */
export const liftOff: Recipe = (c, out, t, p) => {
  for (const at of [0, 0.45, 0.9]) beep(c, out, t + at, 880 * p, 0.15, 0.1)
  beep(c, out, t + 1.35, 1320 * p, 0.45, 0.1)

  const lit = t + 1.3
  const burn = shaped(c, out, lit, [[0, 0], [0.25, 0.7], [0.9, 1], [1.3, 0.7], [1.85, 0]])
  const flame = flickerInto(c, burn, lit, 1.9, 40, 0.45)
  noise(c, flame, lit, { ...full(1.87), gain: 0.5, bp: { f: 250, f2: 1600, q: 0.8 } })
  noise(c, flame, lit, { ...full(1.87), gain: 0.6, lp: 220, rate: 0.4 })
  tone(c, burn, lit, { ...full(1.87), type: 'sawtooth', f: 55 * p, f2: 160 * p, gain: 0.2, lp: 500 })
  for (let i = 0; i < 22; i++) {
    noise(c, burn, t + 1.35 + rand(1.7), { dur: rand(0.01, 0.03), gain: rand(0.1, 0.3), hp: 1500 })
  }
}
