// Crickets, an owl and frogs after dark.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { buzz, fadeOut, hallInto, hiss, lengthOf, placed, type Recipe, shaped } from '../kit'
import { bubbles, ragged, swelling } from './props'

/**
 * Builds two night scenes out of calls that repeat over soft noise. A record of this type tells
 * `cricket` when, how often and how loudly to chirp. That function writes all the wing strokes
 * into one loudness path and plays a single sine through it, instead of starting a tone for each
 * stroke. Both recipes use it, sending close voices straight to the fade and distant ones through
 * a hall that ends in the same fade.
 */
interface Cricket {
  f: number
  /** Strokes of the wing in one chirp. */
  pulses: number
  /** Seconds from chirp to chirp, roughly, and to the first one. */
  every: number
  /**
   * Has to be less than `LAST_CHIRP`, or the chirp loop does not run and there are no strokes to
   * play.
   */
  from: number
  gain: number
}

/** No cricket begins a chirp later than this. */
const LAST_CHIRP = 3.7

function cricket(c: BaseAudioContext, out: AudioNode, t: number, { f, pulses, every, from, gain }: Cricket) {
  const strokes: [number, number][] = []
  // Each wait varies by up to 5 percent, so the chirping is not mechanical. A chirp has to fit
  // well inside `every` for the points to stay in order: four pulses take 3 * 0.034 + 0.024 =
  // 0.126 s.
  for (let chirp = from; chirp < LAST_CHIRP; chirp += every * rand(0.95, 1.05)) {
    for (let i = 0; i < pulses; i++) {
      const at = chirp + 0.034 * i
      // Up in 7 ms, down in 17, then 10 ms of silence before the next stroke at 34.
      strokes.push([at, 0], [at + 0.007, gain], [at + 0.024, 0])
    }
  }
  // Stroke times count from `t`, but the sine starts only at the first chirp. Its length is
  // therefore the time of the last stroke less `from`.
  buzz(c, t + from, lengthOf(strokes) - from, 'sine', f).connect(shaped(c, out, t, strokes))
}

export const nightCrickets: Recipe = (c, out, t, p) => {
  const near = fadeOut(c, out, t, 4, 0.5, 1.4)
  const far = hallInto(c, near, { seconds: 1.2, wet: 0.7 })
  cricket(c, placed(c, near, t, -0.3), t, { f: 4300 * p, pulses: 3, every: 0.42, from: 0.05, gain: 0.2 })
  cricket(c, placed(c, far, t, 0.7), t, { f: 4750 * p, pulses: 4, every: 0.57, from: 0.25, gain: 0.09 })
  cricket(c, placed(c, far, t, -0.8), t, { f: 3900 * p, pulses: 2, every: 0.31, from: 0.12, gain: 0.05 })
  // A tree cricket trills without a pause, in the night air.
  tone(c, placed(c, near, t, 0.4), t, {
    f: 2900 * p, dur: 3.9, gain: 0.04, attack: 0.5, hold: 2.8, am: { rate: 43, depth: 1 },
  })
  hiss(c, near, t, {
    shape: ragged(swelling(0.5, 4), 0.3, 0.3), kind: 'lowpass', band: 500, rate: 0.5, gain: 0.05,
  })

  const owl = placed(c, far, t, 0.5)
  // Two hoots, a short and a long one, 0.12 s apart. Both sink from 400 to 372 Hz.
  for (const [at, dur] of [[1.5, 0.2], [1.82, 0.5]]) {
    tone(c, owl, t + at, {
      f: 400 * p, f2: 372 * p, dur, gain: 0.06, attack: 0.05, hold: 0.5 * dur, vib: { rate: 5, depth: 4 },
    })
  }
}

/**
 * The three intervals differ, so the calls keep falling into new patterns, and `pondNight` varies
 * each wait by up to 7 percent more.
 */
const PEEPERS = [
  { f: 2750, every: 0.62, from: 0.1, gain: 0.1, pan: -0.6 },
  { f: 3020, every: 0.78, from: 0.35, gain: 0.07, pan: 0.5 },
  { f: 2580, every: 0.9, from: 0.5, gain: 0.06, pan: 0.1 },
]

/** A frog jumps in. */
function plop(c: BaseAudioContext, out: AudioNode, t: number) {
  // The splash is a quick order of events: a falling thud, a rising gulp that starts 0.02 s before
  // the thud ends, then about 15 bubbles that thin out to nothing over 0.5 s.
  tone(c, out, t, { f: 420, f2: 140, dur: 0.09, gain: 0.32 })
  noise(c, out, t, { dur: 0.18, gain: 0.09, bp: { f: 1500, q: 0.8 } })
  tone(c, out, t + 0.07, { f: 180, f2: 520, dur: 0.09, gain: 0.27 })
  bubbles(c, out, t + 0.08, {
    dur: 0.5, rate: 30, f: [500, 1600], ms: [20, 50], rise: 0.6, gain: 0.13, shape: s => 1 - s / 0.5,
  })
}

export const pondNight: Recipe = (c, out, t, p) => {
  const near = fadeOut(c, out, t, 4, 0.5)
  const far = hallInto(c, near, { seconds: 1.2, wet: 0.7 })
  for (const { f, every, from, gain, pan } of PEEPERS) {
    const peeper = placed(c, far, t, pan)
    // No peep starts at 3.7 s or later and each lasts 0.12 s, so the last is done before 4 s.
    for (let at = from; at < 3.7; at += every * rand(0.93, 1.07)) {
      tone(c, peeper, t + at, { f: f * p, f2: 1.12 * f * p, dur: 0.12, gain, attack: 0.015, hold: 0.06 })
    }
  }

  const treeFrog = placed(c, far, t, 0.75)
  // The croaks come in pairs, 0.2 s apart. Each lasts 0.14 s, which leaves a small gap inside the
  // pair.
  for (const at of [0.7, 0.9, 2, 2.2, 3.1, 3.3]) {
    tone(c, treeFrog, t + at, {
      type: 'square', f: 1150 * p, f2: 1300 * p, dur: 0.14, gain: 0.16, hold: 0.09,
      bp: { f: 1700, q: 2 }, am: { rate: 48, depth: 1, type: 'square' },
    })
  }

  const bullfrog = placed(c, near, t, -0.4)
  for (const at of [0.25, 2.45]) {
    tone(c, bullfrog, t + at, {
      type: 'sawtooth', f: 112 * p, f2: 92 * p, dur: 0.5, gain: 0.45, attack: 0.04, hold: 0.3,
      bp: { f: 380, q: 1.5 }, am: { rate: 26, depth: 0.9 },
    })
  }

  cricket(c, placed(c, far, t, -0.9), t, { f: 4500 * p, pulses: 3, every: 0.5, from: 0.2, gain: 0.04 })
  const lapping = ragged([[0, 0], [0.6, 1], [1.3, 0.3], [2.2, 1], [3, 0.3], [4, 0.8]], 0.3, 0.2)
  hiss(c, near, t, { shape: lapping, band: 700, q: 0.6, rate: 0.5, gain: 0.05 })
  plop(c, placed(c, near, t, 0.25), t + 1.6)
}
