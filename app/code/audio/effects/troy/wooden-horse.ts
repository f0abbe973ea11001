// The wooden horse: pulled into the city by day, and opened by night.
import { rand } from '../../../core/chance'
import {
  anywhere, clack, fadeOut, flickerInto, flutterInto, glide, hiss, placed, type Recipe, roomInto, shaped, steady,
  thump, times,
} from '../kit'

/** Wheels as tall as a man grind slowly over the stones. */
export const woodenWheels: Recipe = (c, out, t, p) => {
  const level = shaped(c, fadeOut(c, out, t, 4.6, 0.6), t, [[0, 0], [0.4, 1], [4.6, 1]])
  const road = placed(c, level, t, [[0, -0.35], [4.6, 0.35]])
  const shape = steady(4.6)
  hiss(c, flickerInto(c, road, t, 4.6, 5, 0.5), t, { shape, kind: 'lowpass', band: 150, gain: 0.45, rate: 0.35 })
  const grinding = flutterInto(c, road, t, 4.6, { rate: 6, depth: 0.6 })
  hiss(c, grinding, t, { shape, band: 420, q: 1.2, gain: 0.18, rate: 0.6 })

  // Once in each turn a peg in the rim meets the road, on the left and then on the right.
  for (const [late, pan] of [[0, -0.5], [0.21, 0.5]]) {
    const wheel = placed(c, road, t, pan)
    for (let turn = 0.1; turn < 4.4; turn += 0.62) {
      thump(c, wheel, t + turn + late + rand(0.03), {
        f: rand(70, 85) * p, dur: 0.3, gain: 0.24, knock: 0.9, slap: 0.6, slapHz: 650,
      })
    }
  }

  for (const axle of [0.15, 1.65, 3.1]) {
    glide(c, road, t + axle, {
      pitch: times([[0, 26], [0.4, 34], [0.8, 30], [1.25, 38]], p),
      shape: [[0, 0], [0.25, 0.7], [0.6, 1], [0.9, 0.6], [1.2, 0.9], [1.35, 0]],
      bands: [[380, 6, 1], [880, 8, 0.8], [1700, 9, 0.35]],
      gain: 1.2, shake: 0.2,
    })
  }
  for (const timber of [0.9, 2.5, 3.8]) {
    glide(c, anywhere(c, road, 0.4), t + timber, {
      pitch: times([[0, 150], [0.15, 210], [0.3, 180]], p),
      shape: [[0, 0], [0.04, 1], [0.25, 0.6], [0.32, 0]],
      bands: [[1500, 9, 1], [2800, 11, 0.5]],
      gain: 0.4, shake: 0.15,
    })
  }
}

export const trapdoor: Recipe = (c, out, t, p) => {
  const belly = roomInto(c, out, t, { size: 0.7, wet: 0.6, end: 2.95 })

  // A wooden bolt is slid back.
  hiss(c, belly, t, {
    shape: [[0, 0], [0.02, 1], [0.14, 0.7], [0.18, 0]], band: [[0, 1800], [0.18, 2600]], q: 2, gain: 0.25,
  })
  clack(c, belly, t + 0.19, 820 * p, 0.35)

  // The door creaks open, swings down, bangs and bounces.
  glide(c, belly, t + 0.35, {
    pitch: times([[0, 48], [0.3, 70], [0.45, 62], [0.7, 95]], p),
    shape: [[0, 0], [0.06, 0.7], [0.3, 1], [0.45, 0.6], [0.65, 1], [0.72, 0]],
    bands: [[[[0, 800], [0.7, 1100]], 8, 1], [[[0, 1900], [0.7, 2500]], 10, 0.7], [500, 6, 0.3]],
    gain: 1.1, shake: 0.15,
  })
  thump(c, belly, t + 1.1, { f: 120 * p, dur: 0.3, gain: 0.24, knock: 1, slap: 0.6, slapHz: 1100 })
  clack(c, belly, t + 1.1, 360 * p, 0.22)
  clack(c, belly, t + 1.24, 380 * p, 0.12)
  clack(c, belly, t + 1.32, 380 * p, 0.06)

  // A rope ladder unrolls, ever more slowly.
  hiss(c, belly, t + 1.45, {
    shape: [[0, 0], [0.1, 1], [0.5, 0.6], [0.6, 0]], band: [[0, 2200], [0.6, 900]], q: 0.9, gain: 0.25,
  })
  let at = t + 1.47
  for (let rung = 0; rung < 9; rung++) {
    clack(c, anywhere(c, belly, 0.25), at, rand(1050, 1300) * p * (1 - 0.03 * rung), 0.22)
    at += 0.06 + 0.004 * rung
  }

  // It bumps the ground, out in the open, and swings against the wood.
  thump(c, out, at + 0.03, { f: 140, dur: 0.15, gain: 0.25, knock: 0.8, slap: 0.7, slapHz: 900 })
  clack(c, belly, at + 0.35, 900 * p, 0.1)
  clack(c, belly, at + 0.65, 900 * p, 0.06)
}
