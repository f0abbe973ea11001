// Whooshes, feet and bounces.
import { rand } from '../../../core/chance'
import { type Path, tone } from '../../blocks'
import { flutterInto, glide, hiss, type Recipe, rap, thump, tick, times } from '../kit'

/** A racing car, whose note drops as it goes by. */
export const zoomPast: Recipe = (c, out, t, p) => {
  const pitch = times([[0, 640], [0.38, 615], [0.62, 400], [1.15, 370]], p)
  const shape: Path = [[0, 0], [0.35, 0.45], [0.5, 1], [0.7, 0.4], [1.15, 0]]
  const passing = (coming: number, closest: number, gone: number): Path =>
    [[0, coming], [0.5, closest], [1.15, gone]]

  glide(c, out, t, { pitch, shape, bands: [[passing(900, 2600, 600), 1]], gain: 0.45 })
  // Not quite an octave below, so that the two churn.
  glide(c, out, t, { pitch: times(pitch, 0.502), shape, bands: [[passing(500, 1400, 400), 1]], gain: 0.35 })
  hiss(c, out, t, { shape, band: passing(1200, 3500, 700), q: 0.8, gain: 0.3 })
}

/** Down through the air and up again. */
export const swoop: Recipe = (c, out, t, p) => {
  const dive = (from: number, bottom: number, to: number): Path => [[0, from], [0.35, bottom], [0.75, to]]
  hiss(c, out, t, {
    shape: [[0, 0], [0.3, 1], [0.5, 0.9], [0.75, 0]], band: times(dive(2600, 600, 2000), p), q: 2, gain: 1,
  })
  hiss(c, out, t, { shape: dive(0, 0.5, 0), band: dive(5000, 1500, 4000), gain: 0.35 })
  tone(c, out, t, { fcurve: times(dive(520, 170, 400), p), dur: 0.76, gain: 0.05, attack: 0.25, hold: 0.3 })
}

export const zipUp: Recipe = (c, out, t, p) => {
  const teeth = flutterInto(c, out, t, 0.56, { type: 'square', rate: [55, 190] })
  hiss(c, teeth, t, {
    shape: [[0, 0], [0.03, 0.7], [0.45, 1], [0.55, 0]],
    band: times([[0, 1400], [0.55, 5200]], p), q: 2.5, gain: 0.9,
  })

  // It stops at the chin.
  tone(c, out, t + 0.55, { type: 'triangle', f: 2400 * p, dur: 0.035, gain: 0.2, attack: 0.001 })
  tick(c, out, t + 0.55, 3500, 0.5, 0.03)
}

export const footsteps: Recipe = (c, out, t, p) => {
  for (let step = 0; step < 4; step++) {
    const f = (step % 2 ? 150 : 170) * p

    const heel = t + 0.48 * step + rand(0.02)
    tone(c, out, heel, { f, f2: 0.6 * f, dur: 0.07, gain: 0.35, attack: 0.001 })
    rap(c, out, heel, 6 * f, 4.4 * f, 0.03, 0.3)
    tick(c, out, heel, 1800, 0.85, 0.04)

    const sole = heel + 0.1
    tone(c, out, sole, { f: 1.5 * f, f2: f, dur: 0.04, gain: 0.12 })
    hiss(c, out, sole, { shape: [[0, 0], [0.004, 1], [0.03, 0.3], [0.06, 0]], band: 2600, q: 0.9, gain: 0.5 })
  }
}

/** Somebody runs up and away again: the nearer, the louder and brighter. */
export const runningFeet: Recipe = (c, out, t, p) => {
  for (let step = 0, at = t; step <= 12; step++, at += 0.108 + rand(0.012)) {
    const near = 0.2 + 0.8 * Math.sin((Math.PI * step) / 12)
    const f = (step % 2 ? 160 : 185) * p
    tone(c, out, at, { f, f2: 0.55 * f, dur: 0.06, gain: 0.35 * near, attack: 0.001 })
    rap(c, out, at, 3.2 * f, 2 * f, 0.035, 0.2 * near)
    hiss(c, out, at, {
      shape: [[0, 0], [0.003, 1], [0.025, 0.35], [0.06, 0]], band: 1500 + 900 * near, q: 0.9, gain: 0.9 * near,
    })
  }
}

/** Every bounce is sooner, softer and a little higher than the last. */
export const ballBounce: Recipe = (c, out, t, p) => {
  for (let bounce = 0, at = t; bounce < 9; bounce++) {
    const flight = 0.4 * 0.74 ** bounce
    const v = 0.86 ** bounce
    const f = 190 * p * 1.04 ** bounce
    tone(c, out, at, { f: 1.6 * f, f2: 0.8 * f, dur: 0.05 + 0.18 * flight, gain: 0.5 * v, attack: 0.002 })
    rap(c, out, at, 3 * f, 2.2 * f, 0.04, 0.2 * v)
    tick(c, out, at, 1300, 0.5 * v, 0.03)
    at += flight
  }
}

/** The springs squeak up as they are squashed, and down as they let go. */
export const bedSprings: Recipe = (c, out, t, p) => {
  const squeak = (at: number, from: number, to: number, dur: number, gain: number) =>
    glide(c, out, at, {
      pitch: times([[0, from], [dur, to]], p),
      shape: [[0, 0], [0.015, 1], [0.7 * dur, 0.8], [dur, 0]],
      bands: [[2100, 8, 1], [3300, 8, 0.6]],
      gain,
    })

  for (const jump of [0, 0.44, 0.88]) {
    thump(c, out, t + jump, { f: 115, dur: 0.16, gain: 0.3, slap: 0.3, slapHz: 500 })
    squeak(t + jump + 0.01, 620, 1050, 0.15, 1.4)
    squeak(t + jump + 0.22, 980, 560, 0.17, 1.1)
  }
}

/** A ruler is flicked on the edge of a desk, and drawn in while it buzzes. */
export const rulerTwang: Recipe = (c, out, t, p) => {
  tick(c, out, t, 1200, 0.6, 0.04)
  glide(c, out, t, {
    pitch: times([[0, 32], [0.25, 48], [0.6, 95], [0.9, 240], [1, 420]], p),
    shape: [[0, 0], [0.005, 1], [0.5, 0.75], [0.9, 0.45], [1.03, 0]],
    bands: [[650, 1.5, 1], [1900, 2.5, 0.5]],
    gain: 0.9,
  })
}
