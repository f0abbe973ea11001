// On the water and under it.
import { rand } from '../../../core/chance'
import { crunchInto, echoInto, noise, type Path, tone } from '../../blocks'
import {
  bubble, engine, filterInto, flickerInto, full, jitter, mouthInto, ping, placed, type Recipe, shaped, times,
} from '../kit'

/** A low F twice, its fifth and its octave: Hz, level and cents. */
const SHIP_HORNS = [[87.31, 0.5, -5], [87.31, 0.5, 6], [130.81, 0.2, 0], [174.61, 0.15, 3]]

export const shipHorn: Recipe = (c, out, t, p) => {
  const fade = shaped(c, out, t, [[0, 1], [2.25, 1], [2.55, 0]])
  const harbour = echoInto(c, fade, { time: 0.4, feedback: 0.3, wet: 0.22 })
  const flare = mouthInto(c, harbour, t, [[330, 0.8, 1], [900, 1.5, 0.35]])
  const blare = crunchInto(c, flare, { amount: 3, tone: 2500, gain: 0.42 })

  const blast = { dur: 1.75, attack: 0.15, hold: 1.25 }
  const pressure: Path = [[0, 0.95], [0.18, 1], [1.45, 1], [1.75, 0.93]]
  for (const [f, gain, detune] of SHIP_HORNS) {
    tone(c, blare, t, { ...blast, type: 'sawtooth', fcurve: times(pressure, f * p), gain, detune })
  }
  noise(c, harbour, t, { ...blast, gain: 0.04, bp: { f: 500, q: 0.8 } })
}

/** The outboard motor burbles, opens up and leaves to the right, with its wash behind it. */
export const motorboat: Recipe = (c, out, t, p) => {
  const lake = placed(c, out, t, [[0, -0.2], [1, 0], [2.5, 0.6]])
  const near = shaped(c, lake, t, [[0, 0], [0.08, 0.8], [1, 1], [1.7, 0.7], [2.5, 0]])
  const underWater = filterInto(c, near, t, 'lowpass', [[0, 600], [1, 1400], [2.5, 900]])
  engine(c, underWater, t, {
    revs: times([[0, 15], [0.5, 19], [1.1, 44], [2.5, 62]], p),
    dur: 2.5, gain: 0.4, lump: 0.9, rasp: 0.4, bright: 2500, grit: 4, body: 200,
  })
  for (let i = 0; i < 6; i++) bubble(c, near, t + 0.05 + 0.09 * i + rand(0.03), rand(260, 520) * p, { gain: 0.14 })

  const wash = shaped(c, lake, t, [[0, 0], [0.9, 0.2], [1.5, 1], [2.5, 0]])
  noise(c, flickerInto(c, wash, t, 2.5, 8, 0.5), t, { ...full(2.5, 0.02), gain: 0.1, hp: 2200 })
}

/** Twice the oars creak, dip, pull and drip. */
export const rowing: Recipe = (c, out, t, p) => {
  for (const stroke of [t, t + 1.38]) {
    const swing = shaped(c, out, stroke, [[0, 0], [0.04, 1], [0.24, 0.8], [0.3, 0]])
    const rowlock = mouthInto(c, swing, stroke, [[620 * p, 6, 1], [1500 * p, 7, 0.7]])
    const creak = tone(c, rowlock, stroke, {
      ...full(0.32), type: 'sawtooth', fcurve: [[0, 34], [0.15, 52], [0.3, 44]], gain: 0.7, hp: 300,
    })
    jitter(c, creak.frequency, stroke, 0.32, 20, 8)

    const dip = stroke + 0.34
    tone(c, out, dip, { f: 420 * p, f2: 170 * p, dur: 0.07, gain: 0.3 })
    noise(c, out, dip, { dur: 0.12, gain: 0.25, lp: 1500 })
    for (let i = 0; i < 3; i++) {
      bubble(c, out, stroke + 0.4 + 0.05 * i + rand(0.02), rand(500, 900) * p, { gain: 0.1 })
    }

    const pull = stroke + 0.42
    const effort = shaped(c, out, pull, [[0, 0], [0.25, 1], [0.45, 0.7], [0.62, 0]])
    const water = filterInto(c, effort, pull, 'bandpass', [[0, 500], [0.3, 1400], [0.62, 600]])
    noise(c, flickerInto(c, water, pull, 0.65, 16, 0.5), pull, { ...full(0.64), gain: 0.5 })

    for (let i = 0; i < 4; i++) {
      ping(c, out, stroke + 1.06 + 0.07 * i + rand(0.02), { f: rand(1800, 3200) * p, dur: 0.07, gain: 0.05 })
    }
  }
}

/** Two pings echo through the deep, over the hum of the hull. */
export const sonar: Recipe = (c, out, t, p) => {
  const deep = shaped(c, out, t, [[0, 1], [2.4, 1], [2.75, 0]])
  const hull = { dur: 2.75, attack: 0.3, hold: 2 }
  noise(c, deep, t, { ...hull, gain: 0.12, lp: 260, rate: 0.5 })
  tone(c, deep, t, { ...hull, type: 'sawtooth', f: 98, gain: 0.03, lp: 500 })
  for (let i = 0; i < 4; i++) bubble(c, deep, t + rand(0.2, 2.3), rand(300, 700), { gain: 0.05 })

  const seabed = echoInto(c, filterInto(c, deep, t, 'lowpass', 3200), { time: 0.34, feedback: 0.45, wet: 0.45 })
  for (const at of [t + 0.1, t + 1.45]) {
    ping(c, seabed, at, { f: 985 * p, f2: 955 * p, dur: 0.8, gain: 0.3 })
    ping(c, seabed, at, { f: 1970 * p, dur: 0.3, gain: 0.05 })
    noise(c, seabed, at, { dur: 0.012, gain: 0.08, bp: 2000 })
  }
}
