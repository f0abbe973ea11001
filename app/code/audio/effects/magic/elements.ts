// What a wizard throws and brews: fire, ice and things that bubble.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { bubble, flickerInto, full, type Recipe, shaped } from '../kit'
import { chime } from './chimes'

/** It comes roaring, bursts, and leaves embers. */
export const fireball: Recipe = (c, out, t, p) => {
  const flight = shaped(c, out, t, [[0, 0.1], [0.5, 0.6], [0.78, 1], [0.84, 0]])
  const flames = flickerInto(c, flight, t, 0.9, 30, 0.4)
  noise(c, flames, t, { ...full(0.86), gain: 0.6, bp: { f: 400, f2: 2200, q: 1.1 } })
  noise(c, flames, t, { ...full(0.86), gain: 0.5, lp: 300, rate: 0.5 })
  tone(c, flight, t, { ...full(0.86), type: 'sawtooth', f: 90 * p, f2: 240 * p, gain: 0.2, lp: 900 })

  tone(c, out, t + 0.8, { f: 160 * p, f2: 40 * p, dur: 0.45, gain: 0.4 })
  noise(c, out, t + 0.8, { dur: 0.48, gain: 0.4, lp: { f: 3000, f2: 150 } })
  for (let i = 0; i < 7; i++) {
    noise(c, out, t + 0.86 + rand(0.34), { dur: rand(0.008, 0.02), gain: rand(0.06, 0.16), hp: 2500 })
  }
}

/** Ice spreads, crackling ever thicker and higher, and sets with a glassy ring. */
export const freeze: Recipe = (c, out, t, p) => {
  const crackles = 40
  for (let i = 0; i < crackles; i++) {
    const along = (i / crackles) ** 0.7
    const at = t + 0.95 * along + rand(0.02)
    noise(c, out, at, {
      dur: rand(0.008, 0.025),
      gain: rand(0.4, 0.9) * (0.5 + 0.5 * along),
      bp: { f: rand(2500, 4500) * (1 + along), q: rand(2, 5) },
    })
    if (i % 2 === 0) {
      tone(c, out, at, { f: rand(2500, 4000) * (1 + 0.5 * along), f2: rand(4500, 6500), dur: 0.03, gain: 0.12 })
    }
  }
  for (const crack of [t + 0.3, t + 0.62, t + 0.85]) {
    noise(c, out, crack, { dur: 0.035, gain: 0.3, bp: { f: rand(1200, 1900), q: 2 } })
    tone(c, out, crack, { type: 'triangle', f: 950 * p, f2: 420 * p, dur: 0.035, gain: 0.14 })
  }

  const frost = shaped(c, out, t, [[0, 0], [0.92, 1], [1, 0]])
  noise(c, frost, t, { ...full(1.02), gain: 0.07, hp: { f: 3000, f2: 9000 } })
  tone(c, frost, t, { ...full(1.02), f: 1300 * p, f2: 4400 * p, gain: 0.04 })

  const solid = t + 0.97
  noise(c, out, solid, { dur: 0.04, gain: 0.2, bp: 2000 })
  for (const [f, gain, shimmer] of [[3520, 0.11, 6], [4186, 0.07, 8.5], [5274, 0.04, 11]]) {
    chime(c, out, solid, f * p, { dur: 0.6, gain, shimmer })
  }
}

/** It fizzes and bubbles, ever faster and higher, until it is ready. */
export const potion: Recipe = (c, out, t, p) => {
  const brewing = 1.75
  for (let at = 0; at < brewing; ) {
    const along = at / brewing
    bubble(c, out, t + at, rand(320, 520) * (1 + 1.3 * along) * p, {
      rise: rand(1.6, 2.3), dur: rand(0.07, 0.12), gain: rand(0.18, 0.3),
    })
    at += rand(0.05, 0.16) * (1.25 - 0.6 * along)
  }
  noise(c, out, t, { dur: 1.9, gain: 0.03, attack: 0.3, hold: 1.2, hp: 5500, am: { rate: 19, depth: 0.7 } })
  chime(c, out, t + 1.8, 2349.3 * p, { dur: 0.38, gain: 0.12 })
}

/** A thick brew simmers and steams, and fat bubbles burst with a splat. */
export const cauldron: Recipe = (c, out, t, p) => {
  const simmer = flickerInto(c, out, t, 2.6, 7, 0.6)
  noise(c, simmer, t, { dur: 2.55, gain: 0.3, attack: 0.3, hold: 1.8, lp: 420, rate: 0.6 })
  noise(c, out, t, { dur: 2.5, gain: 0.025, attack: 0.4, hold: 1.6, hp: 4000 })

  for (let at = 0.05; at < 2.2; at += rand(0.09, 0.26)) {
    const f = rand(95, 210) * p
    const dur = rand(0.13, 0.22)
    bubble(c, out, t + at, f, { rise: rand(1.7, 2.4), dur, gain: rand(0.3, 0.45) })
    bubble(c, out, t + at + 0.01, 2.1 * f, { rise: 1.6, dur: 0.6 * dur, gain: 0.16 })
    noise(c, out, t + at + 0.55 * dur, { dur: 0.04, gain: 0.1, bp: { f: rand(900, 1600), q: 1.5 } })
  }
}
