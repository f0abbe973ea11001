// Water that breaks, runs, falls, drips and boils.
import { rand } from '../../../core/chance'
import { echoInto, noise, type Path, tone } from '../../blocks'
import { anywhere, fadeOut, hallInto, hiss, placed, type Recipe, times } from '../kit'
import { blorp, bothSides, bubbles, patter, ragged, swelling } from './props'

export const waves: Recipe = (c, out, t) => {
  const beach = fadeOut(c, out, t, 4, 0.5)
  // The foam of the wave before.
  hiss(c, placed(c, beach, t, 0.5), t, {
    shape: [[0, 0], [0.15, 1], [1.2, 0]], band: 3500, q: 0.4, rate: 0.5, gain: 0.12,
  })

  // The next one rises, and breaks.
  hiss(c, beach, t, {
    shape: [[0, 0], [0.5, 0.15], [1.3, 0.7], [1.55, 1], [1.8, 0.5], [2.2, 0]],
    kind: 'lowpass', band: [[0, 180], [1.3, 900], [1.6, 2200], [2.2, 600]], rate: 0.5, gain: 0.5,
  })
  hiss(c, beach, t + 1.35, {
    shape: [[0, 0], [0.18, 1], [0.5, 0.5], [1.2, 0]],
    band: [[0, 900], [0.2, 2400], [1.2, 1400]], q: 0.5, gain: 0.35,
  })

  const backwash = placed(c, beach, t, [[1.5, -0.6], [4, 0.6]])
  hiss(c, backwash, t + 1.5, {
    shape: ragged([[0, 0], [0.25, 1], [1, 0.55], [2.5, 0]], 0.25, 0.05),
    band: [[0, 1800], [2.5, 3800]], q: 0.4, rate: 0.5, gain: 0.33,
  })
  patter(c, backwash, t + 1.6, {
    dur: 2.3, rate: 500, ms: [0.4, 2], hp: 3000, lp: 9000, gain: 0.22, shape: s => (1 - s / 2.3) ** 1.5,
  })
}

export const brook: Recipe = (c, out, t, p) => {
  const stream = fadeOut(c, out, t, 3.6, 0.6)
  const shape = swelling(0.4, 3.6)
  for (const bank of bothSides(c, stream, 0.6)) {
    bubbles(c, bank, t, {
      dur: 3.6, rate: 70, f: [500 * p, 3200 * p], ms: [12, 55], rise: 0.5, gain: 0.3,
      shape: ragged(shape, 0.6, 0.25),
    })
  }
  bubbles(c, stream, t, {
    dur: 3.6, rate: 14, f: [220 * p, 600 * p], ms: [50, 110], rise: 0.8, gain: 0.3, shape,
  })
  hiss(c, stream, t, { shape: ragged(shape, 0.3, 0.15), band: 2400 * p, q: 0.5, rate: 0.6, gain: 0.1 })
}

export const waterfall: Recipe = (c, out, t, p) => {
  const gorge = fadeOut(c, out, t, 3.6, 0.7)
  const shape = swelling(0.6, 3.6)
  // The roar, the plunge under it, and the foam.
  hiss(c, gorge, t, { shape: ragged(shape, 0.15, 0.07), kind: 'lowpass', band: 1400 * p, rate: 0.8, gain: 0.5 })
  hiss(c, gorge, t, { shape: ragged(shape, 0.3, 0.1), band: 160 * p, q: 0.8, rate: 0.3, gain: 0.6 })
  bubbles(c, gorge, t, { dur: 3.6, rate: 60, f: [300 * p, 1500 * p], ms: [20, 80], rise: 0.5, gain: 0.1, shape })
  for (const mist of bothSides(c, gorge, 0.7)) {
    hiss(c, mist, t, {
      shape: ragged(shape, 0.35, 0.09), kind: 'highpass', band: 2500 * p, rate: 0.6, gain: 0.13,
    })
  }
}

const DRIPS: [at: number, hz: number, gain: number, pan: number][] = [
  [0.05, 1250, 0.3, -0.5], [0.62, 980, 0.22, 0.6], [0.98, 1560, 0.26, -0.1],
  [1.75, 1100, 0.3, 0.4], [2.2, 1400, 0.2, -0.7],
]

export const caveDrips: Recipe = (c, out, t, p) => {
  const cave = fadeOut(c, out, t, 3.6, 0.5)
  const vault = hallInto(c, cave, { seconds: 1.8, wet: 1.4, tone: 3500 })
  const echo = echoInto(c, vault, { time: 0.31, feedback: 0.4, wet: 0.45 })
  for (const [at, hz, gain, pan] of DRIPS) {
    const pool = placed(c, echo, t, pan)
    const f = hz * p * rand(0.96, 1.04)
    tone(c, pool, t + at, {
      fcurve: times([[0, 0.6], [0.03, 1], [0.14, 1.07]], f), dur: 0.16, gain, attack: 0.002,
    })
    tone(c, pool, t + at, { f: 2.4 * f, f2: 2.9 * f, dur: 0.04, gain: 0.3 * gain, attack: 0.002 })
    noise(c, pool, t + at, { dur: 0.006, gain: 0.25 * gain, hp: 3000 })
  }
  // A draught.
  hiss(c, cave, t, {
    shape: ragged(swelling(0.5, 3.6), 0.4, 0.3), kind: 'lowpass', band: 300, rate: 0.4, gain: 0.12,
  })
}

export const mud: Recipe = (c, out, t, p) => {
  const bog = fadeOut(c, out, t, 2.8, 0.4)
  hiss(c, bog, t, {
    shape: ragged(swelling(0.3, 2.8), 0.5, 0.12), kind: 'lowpass', band: 300, rate: 0.25, gain: 0.3,
  })
  bubbles(c, bog, t, { dur: 2.8, rate: 10, f: [160 * p, 520 * p], ms: [60, 140], rise: 1, gain: 0.25 })
  for (let at = 0.05; at < 2.4; at += rand(0.12, 0.38)) {
    blorp(c, anywhere(c, bog, 0.6), t + at, rand(95, 190) * p, rand(0.1, 0.2), rand(0.25, 0.4))
  }
}

export const geyser: Recipe = (c, out, t, p) => {
  const spring = fadeOut(c, out, t, 3.8, 0.5)
  // It comes to the boil underground.
  hiss(c, spring, t, {
    shape: ragged([[0, 0], [0.3, 0.3], [1.3, 1], [1.5, 0]], 0.4, 0.07),
    kind: 'lowpass', band: [[0, 120], [1.3, 300]], rate: 0.2, gain: 0.9,
  })
  bubbles(c, spring, t, {
    dur: 1.4, rate: 45, f: [150 * p, 800 * p], ms: [25, 90], rise: 0.9, gain: 0.3, shape: s => (s / 1.4) ** 2,
  })

  const burst = t + 1.3
  const jet: Path = [[0, 0], [0.12, 0.7], [0.4, 1], [1.3, 0.8], [1.8, 0.35], [2.4, 0]]
  tone(c, spring, burst, { f: 90, f2: 35, dur: 0.5, gain: 0.33 })
  hiss(c, spring, burst, {
    shape: ragged(jet, 0.25, 0.05),
    band: times([[0, 300], [0.45, 2600], [1.6, 2000], [2.4, 1200]], p), q: 0.6, rate: 0.6, gain: 0.4,
  })
  hiss(c, spring, burst, {
    shape: ragged(jet, 0.3, 0.06),
    kind: 'lowpass', band: times([[0, 300], [0.45, 1100], [2.4, 600]], p), rate: 0.6, gain: 0.47,
  })

  // Steam, and the drops that come back down.
  hiss(c, spring, t + 1.4, {
    shape: [[0, 0], [0.3, 1], [1.3, 0.7], [2.2, 0]], kind: 'highpass', band: 3500, rate: 0.5, gain: 0.18,
  })
  for (const side of bothSides(c, spring, 0.7)) {
    patter(c, side, t + 2, {
      dur: 1.7, rate: 160, ms: [0.5, 3], hp: 2000, lp: 8000, gain: 0.32,
      shape: s => Math.min(1, s / 0.5) * (1 - s / 1.7),
    })
  }
}
