// Rides behind a horse and on rails.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { clop, filterInto, flickerInto, full, handBell, type Partials, ping, type Recipe, shaped } from '../kit'

const CROSSING_GONG: Partials = [[1, 1, 1], [2.4, 0.5, 0.6], [3.9, 0.3, 0.4], [5.3, 0.14, 0.25]]
const TRAM_GONG: Partials = [[1, 1, 1], [2, 0.25, 0.7], [2.76, 0.4, 0.5], [5.4, 0.15, 0.25]]

/** Five clip-clops with a tinkling harness, and wheels on gravel. */
export const horseCart: Recipe = (c, out, t, p) => {
  const cart = shaped(c, out, t, [[0, 0], [0.15, 1], [2.2, 1], [2.55, 0]])
  noise(c, flickerInto(c, cart, t, 2.6, 12, 0.5), t, { ...full(2.57), gain: 0.2, lp: 380, rate: 0.6 })
  noise(c, flickerInto(c, cart, t, 2.6, 25, 0.5), t, { ...full(2.57), gain: 0.06, bp: { f: 1400, q: 0.8 } })

  for (let step = 0; step < 5; step++) {
    const at = t + 0.06 + 0.5 * step
    clop(c, out, at, 1150 * p, 1)
    clop(c, out, at + 0.17, 800 * p, 0.85)
    for (let i = 0; i < 3; i++) ping(c, out, at + rand(0.1), { f: rand(4200, 6500), dur: 0.09, gain: 0.025 })
  }
}

/** CHUFF chuff Chuff chuff: one turn of the wheels. */
const CHUFFS = [1, 0.62, 0.8, 0.62]

/** It pulls out of the station, ever faster. */
export const steamTrain: Recipe = (c, out, t, p) => {
  for (let n = 0, at = 0.02, gap = 0.37; at + 0.8 * gap < 2.7; n++, at += gap, gap = Math.max(0.105, 0.9 * gap)) {
    const v = CHUFFS[n % CHUFFS.length]
    const dur = 0.8 * gap
    const chuff = shaped(c, out, t + at, [[0, 0], [0.018, v], [0.4 * dur, 0.5 * v], [dur, 0]])
    const steam = full(dur + 0.02, 0.004)
    noise(c, chuff, t + at, { ...steam, gain: 0.5, bp: { f: 750 * p, f2: 450 * p, q: 0.8 } })
    noise(c, chuff, t + at, { ...steam, gain: 0.45, lp: 320 })
    noise(c, chuff, t + at, { ...steam, gain: 0.07, hp: 3500 })
  }
  noise(c, out, t, { dur: 2.75, gain: 0.02, attack: 0.1, hold: 2.2, hp: 5000 })
}

/** From inside the carriage: two pairs of wheels cross each of three joints in the rails. */
export const clickety: Recipe = (c, out, t, p) => {
  const carriage = shaped(c, out, t, [[0, 0], [0.25, 1], [2.1, 1], [2.55, 0]])
  noise(c, flickerInto(c, carriage, t, 2.6, 18, 0.4), t, { ...full(2.57), gain: 0.25, lp: 300, rate: 0.6 })
  noise(c, flickerInto(c, carriage, t, 2.6, 30, 0.4), t, { ...full(2.57), gain: 0.12, bp: { f: 520, q: 0.7 } })
  noise(c, carriage, t, { ...full(2.57), gain: 0.05, bp: { f: 2600, q: 0.7 } })

  for (const joint of [0.1, 0.94, 1.78]) {
    for (const [wheel, v] of [[0, 1], [0.09, 0.8], [0.3, 0.9], [0.39, 0.7]]) {
      const at = t + joint + wheel
      tone(c, carriage, at, { f: 150 * p, f2: 80 * p, dur: 0.07, gain: 0.3 * v })
      tone(c, carriage, at, { type: 'triangle', f: 420 * p, f2: 260 * p, dur: 0.05, gain: 0.3 * v })
      noise(c, carriage, at, { dur: 0.035, gain: 0.6 * v, bp: { f: 950, q: 1.5 } })
      noise(c, carriage, at, { dur: 0.01, gain: 0.2 * v, bp: { f: 3600, q: 3 } })
    }
  }
}

/** Two bells take turns. */
export const crossingBell: Recipe = (c, out, t, p) => {
  for (let i = 0; i < 8; i++) {
    const at = t + 0.26 * i
    handBell(c, out, at, (i % 2 ? 830 : 780) * p, 0.45, 0.17, CROSSING_GONG)
    noise(c, out, at, { dur: 0.01, gain: 0.1, bp: 2500 })
  }
}

/** The driver's pedal clicks just before each ding. */
export const tramBell: Recipe = (c, out, t, p) => {
  for (const at of [t, t + 0.21]) {
    noise(c, out, at, { dur: 0.015, gain: 0.15, bp: 1200 })
    handBell(c, out, at + 0.01, 1320 * p, 0.72, 0.2, TRAM_GONG)
  }
}

/** The chain hauls it up, ever more slowly; a moment's hush at the top, and down it goes. */
export const rollerCoaster: Recipe = (c, out, t, p) => {
  for (let at = 0, gap = 0.105; at < 1.5; at += gap, gap *= 1.045) {
    noise(c, out, t + at, { dur: 0.022, gain: 0.4, bp: { f: 1700, q: 3 } })
    tone(c, out, t + at, { type: 'triangle', f: 330 * p, f2: 220 * p, dur: 0.035, gain: 0.25 })
  }
  tone(c, out, t, { type: 'sawtooth', f: 72, dur: 1.55, gain: 0.045, attack: 0.05, hold: 1.4, lp: 500 })

  const top = t + 1.72
  const drop = shaped(c, out, top, [[0, 0], [0.25, 0.3], [0.75, 1], [1.05, 0.8], [1.42, 0]])
  const wind = filterInto(c, drop, top, 'bandpass', [[0, 300], [0.8, 2300], [1.42, 900]], 1.2)
  noise(c, wind, top, { ...full(1.45), gain: 0.6 })
  noise(c, flickerInto(c, drop, top, 1.45, 60, 0.5), top, { ...full(1.45), gain: 0.5, lp: 420, rate: 0.6 })
  tone(c, drop, top, { ...full(1.45), type: 'sawtooth', f: 55 * p, f2: 190 * p, gain: 0.15, lp: 700 })
  for (let at = 1.8, gap = 0.14; at < 3; at += gap, gap = Math.max(0.045, 0.85 * gap)) {
    noise(c, drop, t + at, { dur: 0.02, gain: 0.25, bp: { f: 1200, q: 2 } })
  }
}
