// A dragon, a ghost, a genie, and a witch on her way.
import { rand } from '../../../core/chance'
import { crunchInto, noise, type Path, tone } from '../../blocks'
import {
  filterInto, flickerInto, full, jitter, mouthInto, placed, type Recipe, roomInto, shaped, throbInto, times,
  wobble,
} from '../kit'
import { chime, sparkles } from './chimes'

/** Two rough voices side by side, and one an octave below: wave, multiple of the pitch, level. */
const DRAGON_CORDS = [['sawtooth', 1, 0.5], ['sawtooth', 1.012, 0.3], ['square', 0.5, 0.25]] as const

/** From a torn throat, through a rattle and jaws that open and close. */
export const dragonRoar: Recipe = (c, out, t, p) => {
  const dur = 1.9
  const roar = shaped(c, out, t, [[0, 0], [0.12, 1], [1.2, 0.85], [dur, 0]])
  const jaws = mouthInto(c, crunchInto(c, roar, { amount: 2.2, tone: 6000, gain: 0.5 }), t, [
    [[[0, 300], [0.3, 900], [1.2, 700], [dur, 320]], 1.8, 1],
    [[[0, 800], [0.3, 2000], [1.2, 1600], [dur, 900]], 2.5, 0.7],
    [150, 0.7, 0.2],
  ])
  const rattle = throbInto(c, jaws, t, dur, { type: 'sawtooth', rate: [30, 19], depth: 0.7 })
  const throat = crunchInto(c, rattle, { amount: 6, tone: 5000, gain: 0.6 })

  const pitch: Path = [[0, 72], [0.22, 120], [0.8, 104], [1.4, 82], [dur, 52]]
  for (const [type, multiple, gain] of DRAGON_CORDS) {
    const cord = tone(c, throat, t, { ...full(dur, 0.02), type, fcurve: times(pitch, multiple * p), gain })
    jitter(c, cord.frequency, t, dur, 16, 5 * multiple)
  }
  noise(c, throat, t, { ...full(dur, 0.02), gain: 0.3, bp: { f: 700, q: 0.5 } })

  // Hot breath takes over as the voice tires.
  noise(c, roar, t, { dur, gain: 0.12, attack: 0.9, hold: 0.3, bp: { f: 1500, f2: 2600, q: 0.8 } })
}

/** A whump, and a long crackling flame with a growl in it. */
export const dragonFire: Recipe = (c, out, t) => {
  tone(c, out, t, { f: 150, f2: 45, dur: 0.3, gain: 0.45 })
  noise(c, out, t, { dur: 0.18, gain: 0.3, lp: 900 })

  const flame = shaped(c, out, t, [[0, 0], [0.07, 1], [1.25, 0.9], [1.95, 0]])
  const breath = full(1.95, 0.02)
  noise(c, flickerInto(c, flame, t, 2, 24, 0.45), t, { ...breath, gain: 0.4, bp: { f: 500, f2: 1100, q: 0.7 } })
  noise(c, flickerInto(c, flame, t, 2, 11, 0.6), t, { ...breath, gain: 0.6, lp: 250, rate: 0.5 })
  noise(c, flickerInto(c, flame, t, 2, 40, 0.5), t, { ...breath, gain: 0.1, bp: { f: 4500, q: 0.8 } })
  tone(c, flame, t, {
    type: 'sawtooth', f: 88, f2: 64, dur: 1.3, gain: 0.3, attack: 0.05, hold: 0.6,
    lp: 700, am: { type: 'sawtooth', rate: 27, depth: 0.8 },
  })

  for (let i = 0; i < 14; i++) {
    noise(c, out, t + rand(0.25, 1.75), { dur: rand(0.008, 0.02), gain: rand(0.08, 0.22), hp: 2200 })
  }
}

/** Woo-oo-oo? It ends on a question, so that nobody is frightened. */
export const ghost: Recipe = (c, out, t, p) => {
  const dur = 1.95
  const attic = roomInto(c, out, t, { size: 1.1, wet: 1.6, end: 2.25 })
  const moan = shaped(c, attic, t, [[0, 0], [0.25, 0.7], [0.95, 1], [1.5, 0.75], [1.8, 0.65], [dur, 0]])
  const pitch = times([[0, 340], [0.45, 540], [0.95, 610], [1.45, 430], [1.7, 385], [dur, 470]], p)

  const hoot = tone(c, moan, t, { ...full(dur, 0.02), fcurve: pitch, gain: 0.26 })
  wobble(c, hoot.frequency, t, dur, { rate: 5.6, depth: [3, 20] })
  const octave = tone(c, moan, t, { ...full(dur, 0.02), type: 'triangle', fcurve: times(pitch, 2.005), gain: 0.03 })
  wobble(c, octave.frequency, t, dur, { rate: 5.6, depth: [6, 40] })

  const breath = filterInto(c, moan, t, 'bandpass', times(pitch, 2), 6)
  noise(c, breath, t, { ...full(dur, 0.02), gain: 0.5 })
}

/** Up a snake charmer's scale on D: Hz and seconds. */
const FLOURISH = [[587.33, 0.07], [622.25, 0.07], [739.99, 0.07], [783.99, 0.07], [880, 0.09], [1174.66, 0.38]]

/** Smoke curls out of the lamp, and a reed pipe presents him. */
export const genie: Recipe = (c, out, t, p) => {
  const smoke = shaped(c, out, t, [[0, 0], [0.6, 0.7], [0.92, 1], [1, 0]])
  noise(c, flickerInto(c, smoke, t, 1, 14, 0.4), t, { ...full(1.02), gain: 0.3, bp: { f: 260, f2: 2800, q: 2.5 } })
  const curl = tone(c, smoke, t, { ...full(1.02), type: 'triangle', f: 140 * p, f2: 900 * p, gain: 0.2 })
  wobble(c, curl.frequency, t, 1.02, { rate: 6.5, depth: [2, 28] })

  let at = t + 0.98
  for (const [f, length] of FLOURISH) {
    tone(c, out, at, {
      type: 'square', f: f * p, dur: length + 0.03, gain: 0.22, attack: 0.008, hold: 0.75 * length,
      bp: { f: 1500, q: 2 }, vib: length > 0.2 ? { rate: 7, depth: 14 } : undefined,
    })
    at += length
  }
  chime(c, out, t + 1.37, 4186 * p, { dur: 0.4, gain: 0.07 })
}

/** It whistles past from left to right, and its glitter hangs in the middle. */
export const broomstick: Recipe = (c, out, t, p) => {
  const sky = placed(c, out, t, [[0, -0.7], [0.5, -0.4], [0.9, 0.4], [1.5, 0.7]])
  const near = shaped(c, sky, t, [[0, 0], [0.45, 0.35], [0.72, 1], [1, 0.4], [1.5, 0]])
  const air = filterInto(c, near, t, 'bandpass', [[0, 500], [0.72, 2600], [1.5, 500]], 1.6)
  noise(c, air, t, { ...full(1.52), gain: 0.7 })
  const twigs = tone(c, near, t, {
    ...full(1.52), fcurve: times([[0, 1500], [0.6, 1620], [0.9, 1250], [1.5, 1050]], p), gain: 0.11,
  })
  wobble(c, twigs.frequency, t, 1.52, { rate: 9, depth: 45 })

  sparkles(c, out, t + 0.85, { count: 8, span: 0.5, lo: 3000 * p, hi: 6500 * p, gain: 0.04, dur: 0.16 })
}
