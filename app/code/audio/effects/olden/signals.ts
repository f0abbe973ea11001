// Horns and drums that call from far away.
import { echoInto, midiHz, noise, type Path, tone } from '../../blocks'
import { bigDrum, fadeOut, glide, hiss, horn, placed, type Recipe, roomInto, tick, times } from '../kit'

const HUNTING_CALL: [note: number, start: number, length: number][] = [
  [65, 0, 0.7], [65, 1, 0.7], [65, 2, 0.7], [69, 3, 2.5],
  [69, 6, 0.7], [69, 7, 0.7], [69, 8, 0.7], [72, 9, 2.5],
  [72, 12, 0.7], [69, 13, 0.7], [65, 14, 0.7], [72, 15, 5],
]

/** Mellow, from somewhere among the trees. */
export const huntingHorn: Recipe = (c, out, t, p) => {
  const unit = 0.105
  const woods = roomInto(c, out, t, { size: 1.6, wet: 1, end: 2.55 })
  for (const [note, start, length] of HUNTING_CALL) {
    const at = t + start * unit
    const f = midiHz(note) * p
    const dur = length * unit
    horn(c, woods, at, {
      path: [[0, 0.94 * f], [0.04, f]],
      blow: [[0, 0], [0.03, 0.9], [0.6 * dur, 0.7], [dur, 0.6], [dur + 0.06, 0]],
      bright: 2.2, gain: 0.3, vib: length > 3 ? 0.008 : 0,
    })
    tone(c, woods, at, { f, dur: dur + 0.06, gain: 0.08, attack: 0.03, hold: 0.7 * dur })
  }
}

const DRUM_TALK: [start: number, drum: 'low' | 'high', v: number][] = [
  [0, 'low', 1], [2, 'high', 0.5], [3, 'high', 0.6],
  [4, 'low', 1], [6, 'high', 0.5], [7, 'high', 0.6],
  [8, 'low', 1], [10, 'low', 1.05],
  [12, 'low', 1.2],
]

/** Two great drums answer each other across the camp, and end together. */
export const warDrums: Recipe = (c, out, t) => {
  const unit = 0.19
  const camp = roomInto(c, out, t, { size: 1.3, wet: 0.6, end: 3.15 })
  const drums = {
    low: { place: placed(c, camp, t, -0.35), f: 68, stick: 900 },
    high: { place: placed(c, camp, t, 0.35), f: 100, stick: 1300 },
  }
  for (const [start, drum, v] of DRUM_TALK) {
    const { place, f, stick } = drums[drum]
    const at = t + start * unit
    bigDrum(c, place, at, f, 0.8 * v)
    noise(c, place, at, { dur: 0.012, gain: 0.25 * v, hp: 1800 })
    tick(c, place, at, stick, 0.5 * v, 0.03)
  }
  bigDrum(c, drums.high.place, t + 12 * unit, drums.high.f, 0.8)
}

/** One hollow note that wavers up into place, swells, and sags as the breath runs out. */
export const vikingHorn: Recipe = (c, out, t, p) => {
  const fjord = echoInto(c, fadeOut(c, out, t, 2.9, 0.4), { time: 0.45, feedback: 0.3, wet: 0.25 })
  const note = times([[0, 0.8], [0.25, 1.02], [0.45, 1], [1.6, 1], [2, 0.9]], 185 * p)
  const shape: Path = [[0, 0], [0.2, 0.6], [0.7, 1], [1.4, 0.8], [2, 0]]
  for (const [tune, gain] of [[1, 0.5], [1.006, 0.36]]) {
    glide(c, fjord, t, {
      pitch: times(note, tune), shape, bands: [[420, 2, 1], [900, 2.5, 0.9], [1700, 3, 0.5]], gain, shake: 0.015,
    })
  }
  tone(c, fjord, t, { fcurve: note, dur: 2, gain: 0.06, attack: 0.3, hold: 1 })
  hiss(c, fjord, t, { shape, band: 1100, gain: 0.04 })
}
