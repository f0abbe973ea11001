// The witch, the villain, the giant, and the big bad wolf at work.
import { rand } from '../../../core/chance'
import type { Path } from '../../blocks'
import {
  anywhere, clack, flickerInto, glide, hiss, type Mouth, placed, type Recipe, roomInto, say, teacup, thump,
  times, voice,
} from '../kit'

/** Pinched and nasal; opening it draws its two lower bands together by `open` Hz each. */
const witchMouth = (open: number): Mouth => [[420 + open, 4, 0.8], [2500 - open, 6, 1.4], [3500, 7, 0.6]]

/** She squeals up, cackles downwards and trails off. */
export const witchCackle: Recipe = (c, out, t, p) => {
  voice(c, out, t, {
    pitch: times([[0, 520], [0.4, 900], [0.46, 860]], p),
    shape: [[0, 0], [0.05, 0.7], [0.38, 1], [0.48, 0]],
    mouths: witchMouth(0),
    rasp: { rate: 62, depth: 0.5 }, breath: 0.25, gain: 0.9,
  })

  for (const [i, f] of [880, 820, 760, 700, 640].entries()) {
    const at = t + 0.6 + 0.13 * i + rand(0.01)
    hiss(c, out, at, { shape: [[0, 0], [0.015, 1], [0.03, 0]], band: 2800, q: 0.8, gain: 0.12 })
    voice(c, out, at + 0.025, {
      pitch: times([[0, 1.05], [0.09, 0.93]], f * p),
      shape: [[0, 0], [0.012, 1], [0.06, 0.8], [0.095, 0]],
      mouths: witchMouth(150),
      rasp: { rate: 68, depth: 0.45 }, breath: 0.3, gain: 0.9,
    })
  }

  voice(c, out, t + 1.32, {
    pitch: times([[0, 820], [0.15, 880], [0.9, 600]], p),
    shape: [[0, 0], [0.04, 1], [0.6, 0.7], [0.92, 0]],
    mouths: [[[[0, 640], [0.9, 520]], 4, 0.8], [[[0, 2200], [0.9, 1800]], 6, 1.4], [3400, 7, 0.5]],
    vib: { rate: [9, 6], depth: [30 * p, 60 * p] },
    rasp: { rate: [64, 40], depth: 0.5 }, breath: 0.3, gain: 1,
  })
}

/** "Mmwa, ha ha ha ha, haaa", in a stone hall. */
export const wickedLaugh: Recipe = (c, out, t, p) => {
  const hall = roomInto(c, out, t, { size: 1.8, wet: 1, end: 3.35 })
  const aitch = (at: number, gain: number) =>
    hiss(c, hall, t + at, { shape: [[0, 0], [0.03, 1], [0.06, 0]], band: 1400, q: 0.7, gain })

  voice(c, hall, t, {
    pitch: times([[0, 140], [0.3, 150], [0.58, 135]], p),
    shape: [[0, 0], [0.08, 0.6], [0.3, 0.7], [0.4, 1], [0.58, 0]],
    mouths: say([[0, 'mm'], [0.3, 'mm'], [0.4, 'ah'], [0.58, 'aw']]),
    rasp: { rate: 38, depth: 0.25 }, breath: 0.15, gain: 1.6,
  })

  for (const [i, f] of [128, 120, 112, 104].entries()) {
    const at = 0.8 + 0.34 * i
    aitch(at, 0.12)
    voice(c, hall, t + at + 0.05, {
      pitch: times([[0, 1.1], [0.2, 0.88]], f * p),
      shape: [[0, 0], [0.02, 1], [0.12, 0.8], [0.21, 0]],
      mouths: say([[0, 'ah'], [0.2, 'uh']]),
      rasp: { rate: 34, depth: 0.3 }, breath: 0.25, gain: 1.7,
    })
  }

  aitch(2.12, 0.14)
  voice(c, hall, t + 2.17, {
    pitch: times([[0, 120], [0.15, 112], [1.05, 78]], p),
    shape: [[0, 0], [0.04, 1], [0.6, 0.8], [1.08, 0]],
    mouths: say([[0, 'ah'], [0.6, 'ah'], [1.05, 'aw']]),
    vib: { rate: 5, depth: 3 },
    rasp: { rate: [34, 24], depth: 0.35 }, breath: 0.25, gain: 1.8,
  })
}

const GIANT_HEAD = 0.8

const GIANT_WORDS = [
  { f: 104, mouths: say([[0, 'ee']], GIANT_HEAD) },
  { f: 98, mouths: say([[0, 'ah'], [0.15, 'ah'], [0.4, 'ee']], GIANT_HEAD) },
  { f: 87, mouths: say([[0, 'oh']], GIANT_HEAD) },
  { f: 73, mouths: say([[0, 'uh'], [0.25, 'uh'], [0.45, 'mm']], GIANT_HEAD) },
]

/** Each word is lower and louder than the last. */
export const feeFiFoFum: Recipe = (c, out, t, p) => {
  const kitchen = roomInto(c, out, t, { size: 1.5, wet: 0.6, end: 3.85 })
  for (const [i, { f, mouths }] of GIANT_WORDS.entries()) {
    const at = t + 0.1 + 0.85 * i
    const v = 0.8 + 0.08 * i

    // The F, then the vowel, doubled an octave up.
    hiss(c, kitchen, at, {
      shape: [[0, 0], [0.04, 1], [0.12, 0.6], [0.14, 0]], band: 1700, q: 0.7, gain: 0.25 * v,
    })
    for (const [multiple, gain] of [[1, 1.7], [2, 0.45]]) {
      voice(c, kitchen, at + 0.11, {
        pitch: times([[0, 1.08], [0.08, 1], [0.62, 0.9]], multiple * f * p),
        shape: [[0, 0], [0.04, 1], [0.4, 0.85], [0.62, 0]],
        mouths,
        rasp: { rate: 31, depth: 0.45 }, breath: 0.1, gain: gain * v,
      })
    }

    // The floor shakes, and the crockery with it.
    thump(c, kitchen, at + 0.13, { f: 52, dur: 0.5, gain: 0.26 * v, knock: 0.9, slap: 0.5, slapHz: 500 })
    for (let cup = 0; cup < 5; cup++) {
      teacup(c, anywhere(c, kitchen, 0.6), at + 0.16 + rand(0.25), rand(1800, 3200), rand(0.03, 0.06), 0.18)
    }
  }
}

const WOLF_HEAD = 0.85

function wolfBreathesIn(c: BaseAudioContext, out: AudioNode, t: number, p: number, dur: number) {
  hiss(c, out, t, {
    shape: [[0, 0], [0.3 * dur, 0.6], [0.9 * dur, 1], [dur, 0]], band: [[0, 500], [dur, 2400]], q: 1.2, gain: 0.3,
  })
  voice(c, out, t, {
    pitch: times([[0, 90], [dur, 110]], p),
    shape: [[0, 0], [0.5 * dur, 0.4], [0.9 * dur, 0.6], [dur, 0]],
    mouths: say([[0, 'oh'], [dur, 'uh']], WOLF_HEAD),
    rasp: { rate: 30, depth: 0.7 }, breath: 0.6, gain: 0.6,
  })
}

/** The house stands on the right. */
function wolfBlows(c: BaseAudioContext, out: AudioNode, t: number, p: number, dur: number, v: number) {
  const gust = placed(c, out, t, [[0, -0.2], [dur, 0.6]])
  hiss(c, flickerInto(c, gust, t, dur, 12, 0.3), t, {
    shape: [[0, 0], [0.03, 1], [0.4 * dur, 0.8], [dur, 0]], band: [[0, 1600], [dur, 500]], q: 0.8, gain: 0.7 * v,
  })
  hiss(c, gust, t, {
    shape: [[0, 0], [0.03, 1], [0.5 * dur, 0.6], [dur, 0]], kind: 'lowpass', band: 350, gain: 0.6 * v, rate: 0.5,
  })
  voice(c, gust, t, {
    pitch: times([[0, 130], [dur, 95]], p),
    shape: [[0, 0], [0.03, 1], [0.3 * dur, 0.5], [dur, 0]],
    mouths: say([[0, 'uh'], [dur, 'oo']], WOLF_HEAD),
    rasp: { rate: 40, depth: 0.6 }, breath: 0.8, gain: 0.9 * v,
  })
}

export const huffPuff: Recipe = (c, out, t, p) => {
  wolfBreathesIn(c, out, t, p, 0.42)
  wolfBlows(c, out, t + 0.46, p, 0.32, 0.8)

  wolfBreathesIn(c, out, t + 0.95, p, 0.42)
  wolfBlows(c, out, t + 1.41, p, 0.32, 0.85)

  wolfBreathesIn(c, out, t + 1.95, p, 0.55)
  wolfBlows(c, out, t + 2.55, p, 1.2, 1.1)
}

export const houseBlownDown: Recipe = (c, out, t, p) => {
  const gust = flickerInto(c, out, t, 1.3, 9, 0.4)
  const shape: Path = [[0, 0], [0.25, 0.7], [0.6, 1], [1, 0.6], [1.3, 0]]
  hiss(c, gust, t, { shape, band: [[0, 400], [0.5, 1400], [1.3, 600]], q: 0.9, gain: 0.55 })
  hiss(c, gust, t, { shape, kind: 'lowpass', band: 300, gain: 0.5, rate: 0.5 })

  // The timbers groan.
  glide(c, out, t + 0.35, {
    pitch: times([[0, 32], [0.3, 44], [0.5, 38], [0.7, 70]], p),
    shape: [[0, 0], [0.06, 0.7], [0.3, 1], [0.5, 0.6], [0.66, 1], [0.72, 0]],
    bands: [[480, 6, 1], [1150, 8, 0.7], [2100, 9, 0.3]],
    gain: 1.4, shake: 0.18,
  })

  // Down come the beams, the sticks and the thatch.
  for (const [at, f, gain] of [[1.08, 95, 0.36], [1.32, 120, 0.28], [1.62, 80, 0.3]]) {
    thump(c, anywhere(c, out, 0.4), t + at, { f: f * p, dur: 0.35, gain, knock: 1, slap: 0.7, slapHz: 900 })
  }
  for (let i = 0; i < 36; i++) {
    const along = i / 36
    const at = 1.08 + 1.1 * along ** 1.4 + rand(0.03)
    clack(c, anywhere(c, out, 0.8), t + at, rand(380, 950) * p, rand(0.08, 0.2) * (1 - 0.6 * along))
  }
  hiss(c, flickerInto(c, out, t + 1.05, 1.6, 30, 0.8), t + 1.05, {
    shape: [[0, 0], [0.05, 1], [0.6, 0.5], [1.5, 0]], band: [[0, 3500], [1.5, 2200]], q: 0.7, gain: 0.25,
  })

  const lastStick = placed(c, out, t, 0.5)
  clack(c, lastStick, t + 2.7, 700 * p, 0.2)
  clack(c, lastStick, t + 2.84, 760 * p, 0.09)
}
