// The smith's anvil, and the fires of forge and torch.
import { rand } from '../../../core/chance'
import { tone } from '../../blocks'
import {
  anywhere, BAR, flickerInto, flutterInto, glide, hiss, type Recipe, ring, shaped, steady, thump, tick,
} from '../kit'

/** Three times a dull blow on the hot iron, and two bright bounces on the bare anvil. */
export const anvil: Recipe = (c, out, t, p) => {
  const blow = (at: number) => {
    thump(c, out, at, { f: 160, dur: 0.12, gain: 0.3, knock: 0.8, slap: 0.8, slapHz: 1600 })
    ring(c, out, at, 1150 * p, BAR, 0.16, 0.14)
    ring(c, out, at, 2480 * p, BAR, 0.3, 0.05)
    for (let spark = 0; spark < 5; spark++) {
      tick(c, anywhere(c, out, 0.6), at + 0.02 + rand(0.15), rand(5000, 9000), rand(0.08, 0.2), 0.01)
    }
  }
  const bounce = (at: number, v: number, dur: number) => {
    ring(c, out, at, 2480 * p, BAR, dur, 0.2 * v)
    ring(c, out, at, 2497 * p, [[1, 0.6, 0.9]], dur, 0.2 * v)
    ring(c, out, at, 3720 * p, [[1, 0.35, 0.6]], dur, 0.2 * v)
    tick(c, out, at, 4500, 0.3 * v, 0.012)
  }

  for (const [bar, first, second] of [[0, 0.45, 0.45], [0.62, 0.45, 0.45], [1.24, 0.5, 0.65]]) {
    blow(t + bar)
    bounce(t + bar + 0.22, 0.6, first)
    bounce(t + bar + 0.34, 0.4, second)
  }
}

/** A fire spits `count` times within `span` seconds. */
function spit(c: BaseAudioContext, out: AudioNode, t: number, span: number, count: number) {
  for (let i = 0; i < count; i++) tick(c, out, t + rand(span), rand(2500, 6000), rand(0.1, 0.3), 0.012)
}

/** The leather creaks, the air wheezes out, and the fire roars up. */
function squeeze(c: BaseAudioContext, out: AudioNode, t: number) {
  glide(c, out, t, {
    pitch: [[0, 50], [0.25, 75]],
    shape: [[0, 0], [0.04, 1], [0.2, 0.6], [0.28, 0]],
    bands: [[650, 6, 1], [1500, 8, 0.5]],
    gain: 0.5, shake: 0.2,
  })

  hiss(c, out, t, {
    shape: [[0, 0], [0.25, 0.7], [0.75, 1], [1, 0]], band: [[0, 350], [0.6, 1000], [1, 500]], q: 1.4, gain: 0.5,
  })
  hiss(c, out, t, {
    shape: [[0, 0], [0.3, 0.5], [0.75, 1], [1, 0]],
    band: [[0, 2000], [0.7, 3600], [1, 2200]], q: 1.2, gain: 0.08,
  })

  const fire = flickerInto(c, out, t, 1.5, 22, 0.5)
  hiss(c, fire, t + 0.2, {
    shape: [[0, 0], [0.5, 1], [0.8, 0.8], [1.25, 0]],
    band: [[0, 400], [0.55, 1300], [1.25, 500]], q: 0.7, gain: 0.45,
  })
  hiss(c, fire, t + 0.2, {
    shape: [[0, 0], [0.5, 1], [1.2, 0]], kind: 'lowpass', band: 260, gain: 0.5, rate: 0.5,
  })
  spit(c, out, t + 0.4, 0.8, 8)
}

export const forgeBellows: Recipe = (c, out, t) => {
  const coals = flickerInto(c, out, t, 3.4, 9, 0.5)
  hiss(c, coals, t, {
    shape: [[0, 0], [0.2, 1], [3, 1], [3.35, 0]], kind: 'lowpass', band: 300, gain: 0.25, rate: 0.6,
  })
  squeeze(c, out, t + 0.15)
  squeeze(c, out, t + 1.65)
}

export const torch: Recipe = (c, out, t) => {
  // The rag catches.
  tone(c, out, t, { f: 140, f2: 50, dur: 0.3, gain: 0.4 })
  hiss(c, out, t, {
    shape: [[0, 0], [0.03, 1], [0.12, 0.6], [0.3, 0]],
    band: [[0, 300], [0.15, 2400], [0.3, 900]], q: 0.8, gain: 0.5,
  })

  const flame = shaped(c, out, t, [[0, 0], [0.15, 1], [0.5, 0.6], [1.7, 0.5], [2.25, 0]])
  const flap = flutterInto(c, flame, t, 2.3, { rate: [13, 9], depth: 0.7 })
  const shape = steady(2.25)
  hiss(c, flickerInto(c, flap, t, 2.3, 14, 0.5), t, { shape, band: 700, q: 0.7, gain: 0.35 })
  hiss(c, flickerInto(c, flap, t, 2.3, 7, 0.6), t, { shape, kind: 'lowpass', band: 230, gain: 0.5, rate: 0.5 })
  hiss(c, flickerInto(c, flame, t, 2.3, 30, 0.5), t, { shape, band: 4200, q: 0.8, gain: 0.05 })
  spit(c, out, t + 0.3, 1.7, 9)
}
