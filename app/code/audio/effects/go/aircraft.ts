// What flies. All but the balloon pass overhead from left to right.
import { curve, noise, type Path, tone } from '../../blocks'
import { engine, filterInto, flickerInto, full, gainInto, placed, type Recipe, shaped, times } from '../kit'

export const helicopter: Recipe = (c, out, t, p) => {
  const sky = placed(c, out, t, [[0, -0.6], [2.7, 0.6]])

  // The blades slap loudest and brightest right above us.
  for (let at = 0; at < 2.62; at += 0.082) {
    const overhead = 0.3 + 0.7 * Math.max(0, 1 - Math.abs(at - 1.35) / 1.35)
    const near = overhead * Math.min(1, at / 0.2 + 0.2, (2.62 - at) / 0.3 + 0.1)
    noise(c, sky, t + at, {
      dur: 0.078, gain: 0.8 * near, attack: 0.004, hold: 0.014, lp: { f: 700 + 1500 * overhead, f2: 220 },
    })
    tone(c, sky, t + at, { f: 78 * p, f2: 46 * p, dur: 0.07, gain: 0.16 * near })
  }

  const drone = shaped(c, sky, t, [[0, 0], [0.2, 0.3], [1.35, 1], [2.4, 0.3], [2.7, 0]])
  const flight = full(2.7, 0.02)
  tone(c, drone, t, {
    ...flight, type: 'sawtooth', f: 108 * p, gain: 0.1, lp: 1100, am: { rate: 24.4, depth: 0.5 },
  })
  tone(c, drone, t, { ...flight, f: 3100 * p, f2: 2700 * p, gain: 0.012 })
  noise(c, drone, t, { ...flight, gain: 0.05, bp: { f: 2200, q: 0.7 }, am: { rate: 12.2, depth: 0.8 } })
}

/** Its two engines never quite agree, and so they throb. */
export const propPlane: Recipe = (c, out, t, p) => {
  const sky = placed(c, out, t, [[0, -0.7], [0.9, -0.4], [1.5, 0.4], [2.5, 0.7]])
  const near = shaped(c, sky, t, [[0, 0], [0.6, 0.3], [1.15, 1], [1.5, 0.6], [2.5, 0]])
  const air = filterInto(c, near, t, 'lowpass', [[0, 800], [1.15, 3200], [1.6, 1300], [2.5, 500]])
  const passing: Path = [[0, 1.12], [0.95, 1.1], [1.2, 1], [1.45, 0.9], [2.5, 0.88]]
  for (const rate of [104, 107.5]) {
    engine(c, air, t, {
      revs: times(passing, rate * p), dur: 2.5, gain: 0.3, lump: 0.35, rasp: 0.25, bright: 4000, body: 300,
    })
  }
}

/** The whine comes first, then the roar, and the rumble stays behind. */
export const jet: Recipe = (c, out, t, p) => {
  const sky = placed(c, out, t, [[0, -0.6], [1, -0.3], [1.5, 0.3], [2.9, 0.6]])
  const flight = full(2.9, 0.02)

  const whine = shaped(c, sky, t, [[0, 0], [0.5, 0.6], [1, 1], [1.4, 0.2], [1.8, 0]])
  const turbine = times([[0, 3900], [0.9, 3800], [1.3, 2900], [1.8, 2600]], p)
  tone(c, whine, t, { ...full(1.85, 0.02), fcurve: turbine, gain: 0.03 })
  tone(c, whine, t, { ...full(1.85, 0.02), type: 'triangle', fcurve: times(turbine, 1.5), gain: 0.012 })

  const near = shaped(c, sky, t, [[0, 0], [0.7, 0.3], [1.15, 1], [1.6, 0.7], [2.9, 0]])
  const air = filterInto(c, near, t, 'lowpass', [[0, 3000], [1, 8000], [1.4, 3500], [2.9, 350]])
  const roar = flickerInto(c, air, t, 2.9, 50, 0.3)
  noise(c, roar, t, { ...flight, gain: 0.5 })
  // Its echo off the ground comes ever later, which sweeps a comb of notches down through the roar.
  const ground = new DelayNode(c, { maxDelayTime: 0.05, delayTime: 0.0003 })
  curve(ground.delayTime, t, [[0, 0.0003], [1.1, 0.001], [2.9, 0.007]])
  roar.connect(ground).connect(gainInto(c, air, 0.8))

  const rumble = shaped(c, sky, t, [[0, 0], [1, 0.2], [1.5, 1], [2.9, 0]])
  noise(c, flickerInto(c, rumble, t, 2.9, 30, 0.5), t, { ...flight, gain: 0.7, lp: 240, rate: 0.5 })
}

/** The pilot light hisses, and twice the gas catches with a whump. */
export const burner: Recipe = (c, out, t) => {
  noise(c, out, t, { dur: 2.35, gain: 0.02, attack: 0.05, hold: 2, hp: 4500 })

  for (const [at, dur] of [[t + 0.05, 1.1], [t + 1.45, 0.85]]) {
    tone(c, out, at, { f: 115, f2: 50, dur: 0.14, gain: 0.3 })
    const flame = shaped(c, out, at, [[0, 0], [0.04, 1], [dur - 0.14, 0.9], [dur, 0]])
    const gas = full(dur + 0.02)
    noise(c, flickerInto(c, flame, at, dur, 30, 0.35), at, { ...gas, gain: 0.55, bp: { f: 650, q: 0.6 } })
    noise(c, flickerInto(c, flame, at, dur, 14, 0.5), at, { ...gas, gain: 0.6, lp: 260, rate: 0.5 })
    noise(c, flickerInto(c, flame, at, dur, 50, 0.4), at, { ...gas, gain: 0.12, bp: { f: 3500, q: 0.7 } })
  }
}
