// Metal that rings, from a music box's comb to the bell in the tower.
import { rand } from '../../../core/chance'
import { fmTone, midiHz, noise, type Path, tone } from '../../blocks'
import { buzz, lengthOf, placed, type Recipe, shaped } from '../kit'
import { struck } from './props'

/** One pure note of a bell. Two of them close together beat. */
function partial(c: BaseAudioContext, out: AudioNode, t: number, f: number, loudness: Path) {
  buzz(c, t, lengthOf(loudness), 'sine', f).connect(shaped(c, out, t, loudness))
}

const TRIANGLE: [f: number, level: number, half: number][] = [
  [2050, 0.03, 0.2], [4190, 0.12, 0.3], [5630, 0.06, 0.25],
  [6310, 0.08, 0.28], [8420, 0.05, 0.2], [10480, 0.03, 0.14],
]

export const triangle: Recipe = (c, out, t, p) => {
  for (const [f, level, half] of TRIANGLE) {
    partial(c, out, t, f * p, struck(level, 1.7, half))
    partial(c, out, t, 1.0016 * f * p, struck(0.6 * level, 1.7, half))
  }
  noise(c, out, t, { dur: 0.01, gain: 0.15, hp: 5000 })
}

export const cowbell: Recipe = (c, out, t, p) => {
  for (const [at, v, dur] of [[0, 0.8, 0.16], [0.2, 0.6, 0.1], [0.3, 0.7, 0.14], [0.5, 1, 0.35]]) {
    for (const f of [545, 815]) {
      tone(c, out, t + at, {
        type: 'square', f: f * p, dur, gain: 0.3 * v, attack: 0.001, bp: { f: 830 * p, q: 3 },
      })
    }
    noise(c, out, t + at, { dur: 0.01, gain: 0.15 * v, bp: 2500 })
  }
}

/** Six bells on a harness, at a trot. */
export const sleighBells: Recipe = (c, out, t, p) => {
  const harness = [-0.5, 0, 0.5].map(pan => placed(c, out, t, pan))
  for (let step = 0; step < 6; step++) {
    const at = t + 0.2 * step
    const v = step % 2 ? 0.7 : 1
    for (const strap of [...harness, ...harness]) {
      const f = rand(2600, 5200) * p
      const jolt = at + rand(0.035)
      tone(c, strap, jolt, { f, dur: rand(0.14, 0.28), gain: 0.13 * v, attack: 0.001 })
      tone(c, strap, jolt, { f: 2.4 * f, dur: 0.06, gain: 0.045 * v, attack: 0.001 })
    }
    noise(c, out, at, { dur: 0.06, gain: 0.2 * v, hp: 7000 })
  }
}

const TOWER_BELL: [multiple: number, level: number, half: number][] = [
  [0.5, 0.2, 0.9], [1, 0.26, 0.7], [1.2, 0.16, 0.55], [1.5, 0.08, 0.4], [2, 0.18, 0.4],
  [2.5, 0.06, 0.25], [2.67, 0.07, 0.25], [3, 0.05, 0.2], [4.1, 0.05, 0.15], [5.4, 0.03, 0.1],
]

export const bigBell: Recipe = (c, out, t, p) => {
  for (const [multiple, level, half] of TOWER_BELL) {
    const f = 196 * p * multiple
    partial(c, out, t, f, struck(0.45 * level, 3.5, half))
    partial(c, out, t, 1.0025 * f + 0.4, struck(0.3 * level, 3.5, half))
  }
  // The clapper.
  noise(c, out, t, { dur: 0.04, gain: 0.2, bp: 1400 })
  noise(c, out, t, { dur: 0.015, gain: 0.12, hp: 4000 })
}

/** MIDI numbers. */
const LULLABY: [note: number, low?: number][] = [
  [84, 72], [88], [91], [88, 67], [91], [96], [95, 71], [91], [88], [84, 72],
]

export const musicBox: Recipe = (c, out, t, p) => {
  const tooth = { ratio: 3.5, index2: 0.05, attack: 0.002 }
  let at = t
  for (const [i, [note, low]] of LULLABY.entries()) {
    const f = midiHz(note) * p
    fmTone(c, out, at, { ...tooth, f, index: 1.4, dur: 0.9, gain: 0.24 })
    tone(c, out, at, { f: 2 * f, dur: 0.5, gain: 0.07, attack: 0.002 })
    noise(c, out, at, { dur: 0.004, gain: 0.1, hp: 6000 })
    if (low) fmTone(c, out, at, { ...tooth, f: midiHz(low) * p, index: 1, dur: 0.95, gain: 0.14 })
    // The spring runs down.
    at += 0.19 + 0.009 * Math.max(0, i - 4) ** 2
  }
}
