// Vehicles with a job to do: lorries, a bus, a tractor, a police car and the ice-cream van.
import { crunchInto, echoInto, fmTone, midiHz, noise, type Path, tone } from '../../blocks'
import { engine, filterInto, full, jitter, mouthInto, ping, type Recipe, shaped, times } from '../kit'

/** Two horns a major third apart, each a little out of tune with itself: Hz and cents. */
const AIR_HORNS = [[185, -6], [185, 7], [233.1, -5], [233.1, 6]]

/** A short blast and a long one. */
export const lorryHorn: Recipe = (c, out, t, p) => {
  const blare = crunchInto(c, out, { amount: 2.5, tone: 4500, gain: 0.5 })
  const flare = mouthInto(c, blare, t, [[850, 1, 1], [2100, 2, 0.35]])
  for (const [at, dur] of [[0, 0.26], [0.42, 1.2]]) {
    const pressure: Path = [[0, 0.92], [0.05, 1], [dur - 0.1, 1], [dur, 0.94]]
    for (const [f, detune] of AIR_HORNS) {
      tone(c, flare, t + at, {
        type: 'sawtooth', fcurve: times(pressure, f * p), detune, dur, gain: 0.22, attack: 0.03, hold: dur - 0.14,
      })
    }
    noise(c, out, t + at, { dur: Math.min(dur, 0.5), gain: 0.05, attack: 0.02, hp: 3000 })
  }
}

/** The brakes squeal, the air is let out of them, and the doors open. */
export const airBrakes: Recipe = (c, out, t, p) => {
  const slowing = shaped(c, out, t, [[0, 0.8], [0.6, 0.5], [1.5, 0.35], [1.62, 0]])
  engine(c, slowing, t, {
    revs: times([[0, 48], [0.6, 26], [1.65, 24]], p), dur: 1.65, gain: 0.2, lump: 0.7, body: 180,
  })

  const braking = shaped(c, out, t, [[0, 0], [0.1, 1], [0.45, 0.8], [0.62, 0]])
  const pads = filterInto(c, braking, t, 'bandpass', 1650 * p, 7)
  const squeal = tone(c, pads, t, { ...full(0.64), type: 'sawtooth', f: 1680 * p, f2: 1520 * p, gain: 0.25 })
  jitter(c, squeal.frequency, t, 0.64, 30, 25)
  noise(c, pads, t, { ...full(0.64), gain: 0.5 })

  const stopped = t + 0.66
  const air = shaped(c, out, stopped, [[0, 0], [0.012, 1], [0.1, 0.6], [0.5, 0.12], [0.75, 0]])
  noise(c, air, stopped, { ...full(0.77, 0.003), gain: 0.5, lp: { f: 12000, f2: 3000 }, hp: 1800 })
  noise(c, out, stopped, { dur: 0.16, gain: 0.3, lp: 600 })

  noise(c, out, t + 1.45, { dur: 0.18, gain: 0.15, hp: 3000 })
}

export const reversing: Recipe = (c, out, t, p) => {
  const idling = shaped(c, out, t, [[0, 0], [0.1, 1], [2.05, 1], [2.25, 0]])
  engine(c, idling, t, { revs: times([[0, 24], [2.3, 25]], p), dur: 2.27, gain: 0.16, lump: 0.8, body: 170 })

  const beeper = filterInto(c, out, t, 'bandpass', 2500, 1.5)
  for (let i = 0; i < 4; i++) {
    tone(c, beeper, t + 0.08 + 0.55 * i, { type: 'square', f: 1245 * p, dur: 0.3, gain: 0.3, hold: 0.27 })
  }
}

/** One cylinder bangs, strong and weak in turn, and picks up a little speed; the bonnet rattles. */
export const tractor: Recipe = (c, out, t, p) => {
  for (let n = 0, at = 0, gap = 0.118; at < 2.25; n++, at += gap, gap = Math.max(0.098, 0.99 * gap)) {
    const strong = n % 2 === 0
    const fade = Math.min(1, (2.3 - at) / 0.4)
    const v = (strong ? 1 : 0.6) * fade
    tone(c, out, t + at, {
      type: 'sawtooth', f: (strong ? 92 : 105) * p, f2: 52 * p, dur: 0.1, gain: 0.45 * v, lp: 900,
    })
    noise(c, out, t + at, { dur: 0.08, gain: 0.6 * v, bp: { f: 430, q: 1.2 } })
    noise(c, out, t + at, { dur: 0.015, gain: 0.14 * fade, bp: { f: 1900, q: 2 } })
    if (strong) tone(c, out, t + at + 0.02, { type: 'triangle', f: 2300, dur: 0.03, gain: 0.05 * fade })
  }
  noise(c, out, t, {
    dur: 2.35, gain: 0.03, attack: 0.05, hold: 1.9, bp: { f: 3000, q: 0.8 }, am: { rate: 8.5, depth: 0.6 },
  })
}

/** Half a second of each, twice over. */
const inTurn = (nee: number, naw: number): Path => [
  [0, nee], [0.5, nee], [0.53, naw], [1, naw], [1.03, nee], [1.5, nee], [1.53, naw], [2, naw],
]

/** The siren really says it: its mouth changes from ee to aw with the note. */
export const neeNaw: Recipe = (c, out, t, p) => {
  const level = shaped(c, out, t, [[0, 0], [0.03, 1], [1.95, 1], [2.03, 0]])
  const mouth = mouthInto(c, level, t, [[inTurn(420, 700), 3, 1], [inTurn(2300, 1050), 4, 0.7]])
  const siren = { ...full(2.05), fcurve: inTurn(587.33 * p, 440 * p) }
  tone(c, mouth, t, { ...siren, type: 'sawtooth', gain: 0.42 })
  tone(c, mouth, t, { ...siren, type: 'square', gain: 0.08, detune: 6 })
}

/** Each note, where it starts and how long it is, both in short notes. */
const VAN_TUNE = [
  [76, 0, 1], [79, 1, 1], [84, 2, 1.5], [79, 3.5, 1], [81, 4.5, 1], [77, 5.5, 1], [74, 6.5, 2.5],
  [76, 9, 1], [79, 10, 1], [84, 11, 1.5], [88, 12.5, 1], [86, 13.5, 1], [83, 14.5, 1], [84, 15.5, 3],
]
const SHORT_NOTE = 0.17

/** Worn chimes that drift out of tune, through a small loudspeaker in a street. */
export const iceCream: Recipe = (c, out, t, p) => {
  const fade = shaped(c, out, t, [[0, 1], [3.2, 1], [3.45, 0]])
  const street = echoInto(c, fade, { time: 0.13, feedback: 0.2, wet: 0.2 })
  const loudspeaker = filterInto(c, street, t, 'bandpass', 2300, 0.7)
  for (const [note, position, length] of VAN_TUNE) {
    const at = t + SHORT_NOTE * position
    const dur = SHORT_NOTE * length
    const f = midiHz(note + 0.09 * Math.sin(0.8 * position)) * p
    fmTone(c, loudspeaker, at, { f, ratio: 3.5, index: 1.6, index2: 0.05, dur: dur + 0.3, gain: 0.3 })
    ping(c, loudspeaker, at, { f: 2 * f, dur: dur + 0.2, gain: 0.08 })
  }
}
