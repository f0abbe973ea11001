// Doors, floorboards and the bells of a house.
import { crunchInto, noise, type Path, tone } from '../../blocks'
import { flutterInto, glide, hiss, type Partials, type Recipe, rap, ring, thump, tick, times } from '../kit'

export const knockKnock: Recipe = (c, out, t, p) => {
  const knock = (at: number, v: number) => {
    tone(c, out, at, { f: 240 * p, f2: 170 * p, dur: 0.12, gain: 0.32 * v, attack: 0.001 })
    rap(c, out, at, 620 * p, 480 * p, 0.06, 0.36 * v)
    tone(c, out, at, { f: 1150 * p, f2: 950 * p, dur: 0.03, gain: 0.16 * v, attack: 0.001 })
    tick(c, out, at, 1600, 0.7 * v)
  }
  knock(t, 0.9)
  knock(t + 0.24, 1)
}

/** The latch clicks, and the hinge groans open by fits and starts. */
export const doorCreak: Recipe = (c, out, t, p) => {
  const pitch = times(
    [[0, 38], [0.25, 52], [0.45, 47], [0.7, 78], [0.9, 70], [1.2, 118], [1.35, 105], [1.65, 190]], p,
  )
  const shape: Path = [
    [0, 0], [0.06, 0.5], [0.25, 0.8], [0.45, 0.45], [0.7, 0.9], [0.9, 0.55], [1.2, 1], [1.5, 0.8], [1.68, 0],
  ]
  tick(c, out, t, 2200, 0.4, 0.03)
  glide(c, out, t, {
    pitch, shape,
    bands: [[[[0, 820], [1.65, 1100]], 9, 1], [[[0, 1900], [1.65, 2500]], 12, 0.8], [3400, 10, 0.4]],
    gain: 2.4,
  })

  // With its levels squared, the squeal comes through only where the groan is loudest.
  glide(c, out, t, {
    pitch: times(pitch, 7.03),
    shape: shape.map(([at, level]) => [at, level ** 2]),
    bands: [[[[0, 2600], [1.65, 3600]], 14]],
    gain: 0.5,
  })
}

export const doorSlam: Recipe = (c, out, t, p) => {
  // The swing.
  hiss(c, out, t, { shape: [[0, 0], [0.13, 0.6], [0.16, 0]], band: [[0, 300], [0.15, 1100]], gain: 0.5 })

  // The bang and the latch.
  const frame = crunchInto(c, out, { amount: 2, tone: 3000, gain: 0.48 })
  thump(c, frame, t + 0.16, { f: 120 * p, dur: 0.32, gain: 0.6, knock: 0.7, slap: 0.7, slapHz: 900 })
  noise(c, out, t + 0.165, { dur: 0.03, gain: 0.3, attack: 0.001, hp: 2500 })
  rap(c, out, t + 0.17, 1900, 1500, 0.04, 0.2)

  // It rattles on its hinges.
  for (const [at, gain] of [[0.3, 0.22], [0.38, 0.15], [0.45, 0.1], [0.51, 0.07], [0.56, 0.05]]) {
    thump(c, out, t + at, { f: 140 * p, dur: 0.1, gain, slap: 0.8, slapHz: 900 })
  }
}

/** A foot comes down on a loose board, and lifts again. */
export const floorCreak: Recipe = (c, out, t, p) => {
  thump(c, out, t, { f: 120, dur: 0.1, gain: 0.2, slap: 0.3 })
  glide(c, out, t, {
    pitch: times([[0, 60], [0.12, 95], [0.3, 88], [0.45, 130]], p),
    shape: [[0, 0], [0.03, 0.9], [0.3, 0.7], [0.47, 0]],
    bands: [[620, 8, 1], [1500, 10, 0.7], [2600, 10, 0.3]],
    gain: 2,
  })
  glide(c, out, t + 0.6, {
    pitch: times([[0, 120], [0.15, 85], [0.42, 48]], p),
    shape: [[0, 0], [0.03, 0.7], [0.25, 0.6], [0.45, 0]],
    bands: [[560, 8, 1], [1350, 10, 0.7]],
    gain: 2,
  })
}

const DOOR_CHIME: Partials = [[1, 1, 1], [2, 0.15, 0.7], [2.76, 0.3, 0.5], [5.4, 0.12, 0.25]]
const PHONE_BELL: Partials = [[1, 1, 1], [2.71, 0.4, 0.5]]
const ALARM_BELL: Partials = [[1, 1, 1], [2.4, 0.3, 0.4]]

/** E, and the C below it. */
export const doorbell: Recipe = (c, out, t, p) => {
  for (const [at, f, dur] of [[0, 659.25, 0.8], [0.42, 523.25, 1.12]]) {
    ring(c, out, t + at, f * p, DOOR_CHIME, dur, 0.26)
    tick(c, out, t + at, 3000, 0.25, 0.02)
  }
}

/** A clapper flies between two bells, and the last stroke on each rings on. */
export const phoneRing: Recipe = (c, out, t, p) => {
  for (const [start, ringsOn] of [[0, 0.2], [0.6, 0.55]]) {
    for (let stroke = 0; stroke < 11; stroke++) {
      const at = t + start + 0.04 * stroke
      ring(c, out, at, (stroke % 2 ? 1480 : 1245) * p, PHONE_BELL, stroke < 9 ? 0.16 : ringsOn, 0.18)
      tick(c, out, at, 4500, 0.2, 0.012)
    }
  }
}

/** Tick, tick, and off it goes, shaking on the bedside table. */
export const alarmClock: Recipe = (c, out, t, p) => {
  for (const at of [t, t + 0.25]) {
    tone(c, out, at, { f: 1900, dur: 0.03, gain: 0.3, attack: 0.001 })
    tick(c, out, at, 3800, 0.4, 0.02)
  }

  const alarm = t + 0.5
  for (let stroke = 0; stroke < 40; stroke++) {
    ring(c, out, alarm + 0.03 * stroke, (stroke % 2 ? 2350 : 2020) * p, ALARM_BELL, stroke < 38 ? 0.1 : 0.2, 0.2)
  }
  const shaking = flutterInto(c, out, alarm, 1.25, { type: 'square', rate: 33 })
  hiss(c, shaking, alarm, { shape: [[0, 0], [0.02, 1], [1.17, 1], [1.22, 0]], band: 900, gain: 0.25 })
}
