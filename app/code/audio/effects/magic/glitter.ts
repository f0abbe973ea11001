// Kind magic: whatever twinkles, rings and glows.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { full, GLASS, ping, type Recipe, roomInto, shaped, times, wobble } from '../kit'
import { chime, sparkles } from './chimes'

/** A handful drifts down, and thins out as it falls. */
export const fairyDust: Recipe = (c, out, t, p) => {
  const grains = 34
  for (let i = 0; i < grains; i++) {
    const along = i / grains
    const at = t + 1.15 * along ** 1.25 + rand(0.025)
    const f = (6800 - 3600 * along) * rand(0.88, 1.12) * p
    const gain = 0.085 * (1 - 0.65 * along)
    ping(c, out, at, { f, dur: rand(0.22, 0.4), gain })
    if (i % 3 === 0) ping(c, out, at, { f: 1.5 * f, dur: 0.12, gain: 0.3 * gain })
  }
  noise(c, out, t, { dur: 1.2, gain: 0.025, attack: 0.1, hold: 0.5, hp: 7000, am: { rate: 13, depth: 0.6 } })
}

/** A flash of C major, with sparks flying off it. */
export const sparkleBurst: Recipe = (c, out, t, p) => {
  noise(c, out, t, { dur: 0.1, gain: 0.22, hp: 5000 })
  for (const f of [2093, 2637, 3136, 4186]) chime(c, out, t, f * p, { dur: 0.5, gain: 0.08 })

  const sparks = 22
  for (let i = 0; i < sparks; i++) {
    const along = i / sparks
    ping(c, out, t + 0.03 + 0.72 * along ** 1.6 + rand(0.015), {
      f: rand(2600, 8000) * p, dur: rand(0.12, 0.26), gain: 0.07 * (1 - 0.7 * along),
    })
  }
  tone(c, out, t + 0.05, { f: 5200 * p, f2: 2400 * p, dur: 0.7, gain: 0.03, attack: 0.05 })
}

/** Eight high notes, each twinkling at its own speed, lift by nearly a semitone. */
export const shimmer: Recipe = (c, out, t, p) => {
  const end = 2.15
  const glow = shaped(c, out, t, [[0, 0], [0.5, 1], [1.4, 1], [end, 0]])
  for (const note of [1318.5, 1975.5, 2637, 2960, 3322.4, 3951, 4434.9, 5274]) {
    const late = rand(0.25)
    const f = note * rand(0.997, 1.003) * p
    tone(c, glow, t + late, {
      ...full(end - late, 0.05), f, f2: 1.05 * f, gain: 0.045, am: { rate: rand(2.5, 8), depth: 0.95 },
    })
  }
  noise(c, glow, t, { ...full(end, 0.05), gain: 0.02, hp: 8000, am: { rate: 6, depth: 0.7 } })
  sparkles(c, glow, t + 0.3, { count: 12, span: 1.5, lo: 3500 * p, hi: 8000 * p, gain: 0.035, dur: 0.24 })
}

/** A beater is run along 26 bars, from the lowest to the highest. */
export const bellTree: Recipe = (c, out, t, p) => {
  for (let bar = 0; bar <= 25; bar++) {
    const at = t + 0.034 * bar + rand(0.006)
    const f = 1250 * 4.4 ** (bar / 25) * rand(0.99, 1.01) * p
    ping(c, out, at, { f, dur: 0.9, gain: 0.055 })
    if (2.76 * f < 15000) ping(c, out, at, { f: 2.76 * f, dur: 0.3, gain: 0.018 })
    noise(c, out, at, { dur: 0.008, gain: 0.02, hp: 6000 })
  }
}

export const crystal: Recipe = (c, out, t, p) => {
  const cave = roomInto(c, out, t, { size: 1.2, wet: 1.2, end: 2.15 })
  for (const [at, f, gain, beats] of [[0, 1568, 0.2, 4], [0.24, 2093, 0.18, 5.5], [0.48, 3136, 0.15, 7.5]]) {
    chime(c, cave, t + at, f * p, { dur: 1.45, gain, shimmer: beats, partials: GLASS })
    noise(c, cave, t + at, { dur: 0.012, gain: 0.05, hp: 5000 })
  }
}

/** Bells hurry up the chord of C major, and it blooms at the top. */
export const wish: Recipe = (c, out, t, p) => {
  const room = roomInto(c, out, t, { size: 1, wet: 1, end: 2.35 })
  let at = t
  for (const [i, f] of [523.25, 659.25, 783.99, 1046.5, 1318.5, 1568].entries()) {
    chime(c, room, at, f * p, { dur: 0.9, gain: 0.14 })
    at += 0.2 * 0.86 ** i
  }
  for (const [f, gain, beats] of [[2093, 0.13, 5], [2637, 0.08, 6.5], [3136, 0.07, 8.5]]) {
    chime(c, room, at, f * p, { dur: 1.4, gain, shimmer: beats })
  }
  sparkles(c, room, at + 0.1, { count: 10, span: 0.9, lo: 3500 * p, hi: 7500 * p, gain: 0.04, dur: 0.2 })

  for (const f of [261.63, 392, 523.25]) {
    tone(c, room, t + 0.3, { type: 'triangle', f: f * p, dur: 1.9, gain: 0.05, attack: 0.6, hold: 0.7 })
  }
}

/** Open fifths on C: Hz, level, and how often in a second each beats against its twin. */
const WARMTH = [[261.63, 0.07, 1.1], [392, 0.06, 1.9], [523.25, 0.06, 2.6], [784, 0.03, 3.4]]

export const heal: Recipe = (c, out, t, p) => {
  const room = roomInto(c, out, t, { size: 1, wet: 1, end: 1.95 })
  const glow = shaped(c, room, t, [[0, 0], [0.7, 1], [1.2, 1], [1.85, 0]])
  const long = full(1.9, 0.02)
  for (const [f, gain, beats] of WARMTH) {
    tone(c, glow, t, { ...long, f: f * p, gain })
    tone(c, glow, t, { ...long, f: f * p + beats, gain: 0.6 * gain })
  }
  tone(c, glow, t, { ...long, type: 'sawtooth', f: 130.81 * p, gain: 0.07, lp: { f: 250, f2: 2200 } })
  noise(c, glow, t, { ...long, gain: 0.012, hp: 8000 })

  for (const [i, f] of [1046.5, 1318.5, 1568, 2093].entries()) {
    chime(c, room, t + 0.2 + 0.24 * i, f * p, { dur: 0.95, gain: 0.09 })
  }
}

/** It whistles down the sky with a tail of sparks above it, and lands with a ting. */
export const shootingStar: Recipe = (c, out, t, p) => {
  const [high, low] = [3400, 950]
  const star = tone(c, out, t, {
    fcurve: times([[0, high], [0.25, 2700], [1.1, low]], p), dur: 1.15, gain: 0.14, attack: 0.04, hold: 0.55,
  })
  wobble(c, star.frequency, t, 1.15, { rate: 11, depth: 25 })
  noise(c, out, t, { dur: 1.1, gain: 0.05, attack: 0.05, hold: 0.4, bp: { f: 7000, f2: 2000, q: 1.5 } })

  for (let i = 0; i < 16; i++) {
    const at = 0.08 + 0.062 * i + rand(0.02)
    const f = high * (low / high) ** (at / 1.1) * rand(1.4, 2.6) * p
    ping(c, out, t + at, { f, dur: rand(0.15, 0.3), gain: 0.05 * (1 - i / 22) })
  }
  chime(c, out, t + 1.12, 2093 * p, { dur: 0.36, gain: 0.07 })
}
