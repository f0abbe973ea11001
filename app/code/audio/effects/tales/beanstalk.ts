// The beanstalk, and the giant's treasures at its top. Notes are MIDI numbers.
import { rand } from '../../../core/chance'
import { midiHz, tone } from '../../blocks'
import {
  anywhere, bok, chime, flickerInto, glide, harp, hiss, placed, type Recipe, roomInto, shaped, sparkles, steady,
  thump, times, voice, wobble,
} from '../kit'

export const beanstalk: Recipe = (c, out, t, p) => {
  // The stalk creaks as it shoots up, and a wobbly note climbs with it.
  glide(c, out, t, {
    pitch: times([[0, 28], [1.2, 55], [2.4, 120]], p),
    shape: [[0, 0], [0.15, 0.7], [1.2, 1], [2.3, 0.9], [2.45, 0]],
    bands: [[[[0, 450], [2.4, 1500]], 6, 1], [[[0, 1000], [2.4, 3000]], 8, 0.6]],
    gain: 1.3, shake: 0.2,
  })
  const climb = tone(c, out, t, {
    type: 'triangle', fcurve: times([[0, 140], [1.2, 330], [2.4, 880]], p),
    dur: 2.45, gain: 0.12, attack: 0.2, hold: 2.3,
  })
  wobble(c, climb.frequency, t, 2.45, { rate: [4, 9], depth: [5, 40] })

  // Leaves pop open, ever higher, nearer and faster, and rustle.
  for (let at = 0.2; at < 2.4; ) {
    const along = at / 2.4
    const f = (300 + 1100 * along) * rand(0.9, 1.1) * p
    const leaf = anywhere(c, out, 0.8)
    tone(c, leaf, t + at, { f, f2: 2.2 * f, dur: 0.05, gain: 0.12 + 0.18 * along, attack: 0.003 })
    hiss(c, leaf, t + at, {
      shape: [[0, 0], [0.005, 1], [0.06, 0]], band: 2500 + 2000 * along, gain: 0.08 + 0.1 * along,
    })
    at += 0.28 - 0.18 * along + rand(0.03)
  }
  hiss(c, flickerInto(c, out, t, 2.6, 25, 0.7), t, {
    shape: [[0, 0], [0.5, 0.4], [2.3, 1], [2.6, 0]], band: [[0, 2500], [2.5, 4500]], q: 0.8, gain: 0.12,
  })

  // Out through the clouds.
  chime(c, out, t + 2.5, 1760 * p, { dur: 0.8, gain: 0.14, shimmer: 5 })
  chime(c, out, t + 2.5, 2637 * p, { dur: 0.7, gain: 0.07 })
  sparkles(c, out, t + 2.6, { count: 6, span: 0.4, lo: 3000 * p, hi: 6000 * p, gain: 0.04 })
}

/** A bar of six eighths each on D, G and A, and the string that each eighth plucks. */
const HARP_BARS = [[50, 57, 62, 66, 69], [55, 62, 67, 71, 74], [57, 64, 69, 73, 76]]
const ROCKING = [0, 1, 2, 3, 4, 2]

const HARP_SONG: [note: number, start: number, eighths: number][] = [
  [78, 0, 5.5], [79, 6, 2.6], [83, 9, 2.6], [81, 12, 5.5], [78, 18, 8],
]

/** One note of a soft, high voice. */
function harpSings(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number) {
  const level = shaped(c, out, t, [[0, 0], [0.1, 1], [0.8 * dur, 0.85], [dur, 0]])
  const held = { dur, attack: 0.002, hold: dur }
  const note = tone(c, level, t, { ...held, f, gain: 0.07 })
  wobble(c, note.frequency, t, dur, { rate: 5.5, depth: [0, 0.013 * f] })
  tone(c, level, t, { ...held, type: 'triangle', f: 2 * f, gain: 0.008 })
  hiss(c, level, t, { shape: steady(dur), band: 2 * f, q: 4, gain: 0.08 })
}

/** It plays by itself, ends on a roll, and sings along. */
export const goldenHarp: Recipe = (c, out, t, p) => {
  const eighth = 0.12
  const room = roomInto(c, out, t, { size: 1.3, wet: 0.8, end: 3.55 })
  const play = (string: number, at: number, note: number, v: number, dur: number) =>
    harp(c, placed(c, room, t, -0.5 + 0.2 * string), t + at, midiHz(note) * p, v, dur)

  for (const [bar, chord] of HARP_BARS.entries()) {
    for (const [i, string] of ROCKING.entries()) {
      play(string, (6 * bar + i) * eighth, chord[string], i === 0 ? 1.5 : 1.15, 1.1)
    }
  }
  for (const [i, note] of [62, 69, 74, 78, 81, 86].entries()) play(i, 18 * eighth + 0.04 * i, note, 1.2, 1.2)

  for (const [note, start, eighths] of HARP_SONG) {
    harpSings(c, room, t + start * eighth, midiHz(note) * p, eighths * eighth)
  }
}

export const goldenEgg: Recipe = (c, out, t, p) => {
  // The goose fusses, and strains.
  bok(c, out, t, 0.7, p)
  bok(c, out, t + 0.17, 0.8, 1.05 * p)
  bok(c, out, t + 0.33, 0.85, 1.1 * p)
  voice(c, out, t + 0.5, {
    pitch: times([[0, 480], [0.3, 900], [0.38, 980]], p),
    shape: [[0, 0], [0.04, 0.6], [0.3, 1], [0.38, 0]],
    mouths: [[[[0, 1100], [0.38, 1800]], 3, 1], [3000, 5, 0.5]],
    rasp: { rate: 50, depth: 0.5 }, vib: { rate: 11, depth: 25 }, gain: 0.9,
  })

  // The egg plops into the straw, and rings.
  tone(c, out, t + 0.95, { f: 900 * p, f2: 260 * p, dur: 0.08, gain: 0.32, attack: 0.002 })
  thump(c, out, t + 0.96, { f: 200, dur: 0.1, gain: 0.15, knock: 0.6, slap: 0.4, slapHz: 1500 })
  hiss(c, out, t + 0.96, { shape: [[0, 0], [0.01, 1], [0.1, 0]], band: 3500, q: 0.8, gain: 0.08 })
  chime(c, out, t + 1.05, 2093 * p, { dur: 0.95, gain: 0.15, shimmer: 6 })
  chime(c, out, t + 1.09, 2637 * p, { dur: 0.75, gain: 0.07 })
  sparkles(c, out, t + 1.15, { count: 8, span: 0.5, lo: 3500 * p, hi: 7000 * p, gain: 0.04 })

  // She is proud of it.
  bok(c, out, t + 1.8, 0.8, 1.15 * p)
  bok(c, out, t + 1.95, 0.7, 1.05 * p)
}
