// Wild animals.
import { crunchInto, echoInto, noise, type Path, tone } from '../../blocks'
import { cartoonVoice, flutterInto, type Recipe, times, type Voice } from '../kit'

/** A deep, rough bellow that swells, holds and sinks, with a growl rattling under it. */
export const lionRoar: Recipe = (c, out, t, p) => {
  const rattle = flutterInto(c, out, t, 2.2, { type: 'sawtooth', rate: [27, 19], depth: 0.5 })
  cartoonVoice(c, crunchInto(c, rattle, { amount: 5, tone: 2600, gain: 0.52 }), t, {
    pitch: times([[0, 78], [0.3, 132], [0.9, 118], [2.1, 60]], p),
    shape: [[0, 0], [0.12, 0.35], [0.4, 1], [1.1, 0.85], [2.15, 0]],
    mouths: [
      [[[0, 320], [0.4, 640], [1.2, 560], [2.1, 300]], 2, 1],
      [[[0, 900], [0.4, 1250], [2.1, 800]], 3, 0.6],
      [2500, 3, 0.2],
    ],
    breath: 0.8, gain: 1,
  })
  noise(c, out, t, {
    dur: 2.1, gain: 0.2, attack: 0.35, hold: 0.7, lp: { f: 900, f2: 200 }, am: { rate: 23, depth: 0.6 },
  })
}

/** A slow, bubbling growl that opens into a short roar. */
export const bearGrowl: Recipe = (c, out, t, p) => {
  cartoonVoice(c, crunchInto(c, out, { amount: 4, tone: 1800, gain: 0.55 }), t, {
    pitch: times([[0, 62], [0.9, 70], [1.15, 118], [1.4, 104], [1.8, 58]], p),
    shape: [[0, 0], [0.15, 0.5], [0.9, 0.6], [1.15, 1], [1.45, 0.9], [1.84, 0]],
    mouths: [
      [[[0, 260], [0.9, 300], [1.15, 620], [1.8, 320]], 2, 1],
      [[[0, 700], [0.9, 760], [1.15, 1150], [1.8, 700]], 3, 0.5],
    ],
    rasp: { rate: [21, 30], depth: 0.95 }, breath: 0.6, gain: 1.2,
  })
}

/** A quick climb, a long note and a slow droop; a second wolf answers from far away. */
export const wolfHowl: Recipe = (c, out, t, p) => {
  const hills = echoInto(c, out, { time: 0.28, feedback: 0.25, wet: 0.22 })
  const howl = (at: number, f: number, dur: number, gain: number) => {
    const pitch = times([[0, 0.55], [0.12, 0.64], [0.25 * dur, 1], [0.68 * dur, 1.03], [dur, 0.7]], f)
    const shape: Path = [[0, 0], [0.15, 0.6], [0.25 * dur, 1], [0.7 * dur, 0.9], [dur, 0]]
    const note = { pitch, shape, vib: { rate: 5.5, depth: 0.008 * f } }
    cartoonVoice(c, hills, at, { ...note, type: 'sine', gain })
    // The mouth rides on the note's overtones, so its colour stays the same all the way.
    cartoonVoice(c, hills, at, {
      ...note, mouths: [[times(pitch, 2), 3, 1], [times(pitch, 3.1), 4, 0.5]], breath: 0.15, gain: 0.8 * gain,
    })
  }
  howl(t, 500 * p, 2.2, 0.25)
  howl(t + 0.85, 640 * p, 1.5, 0.05)
}

/** A trumpet blast that leaps up, blares with a brassy rattle and tails off. */
export const elephant: Recipe = (c, out, t, p) => {
  cartoonVoice(c, crunchInto(c, out, { amount: 3, tone: 5000, gain: 0.4 }), t, {
    pitch: times([[0, 300], [0.1, 520], [0.3, 630], [0.9, 590], [1.25, 510], [1.45, 360]], p),
    shape: [[0, 0], [0.05, 0.9], [0.3, 1], [1, 0.9], [1.48, 0]],
    mouths: [[[[0, 900], [0.2, 1500], [1.45, 1000]], 2, 1], [[[0, 2000], [0.2, 3000], [1.45, 2200]], 3, 0.8]],
    rasp: { rate: 34, depth: 0.45 }, vib: { rate: 34, depth: 30 }, breath: 0.35, gain: 0.8,
  })
}

type Call = Pick<Voice, 'mouths' | 'rasp'>

const HOOT: Call = { mouths: [[430, 4, 1], [900, 5, 0.5]] }
const SHRIEK: Call = { mouths: [[1050, 3.5, 1], [1700, 4, 0.7], [3000, 5, 0.3]], rasp: { rate: 70, depth: 0.4 } }

/** Low hoots that speed up into excited shrieks. */
export const monkey: Recipe = (c, out, t, p) => {
  const call = (kind: Call, at: number, f: number, dur: number, gain: number) =>
    cartoonVoice(c, out, at, {
      ...kind,
      pitch: times([[0, 0.8], [0.5 * dur, 1.1], [dur, 0.9]], f * p),
      shape: [[0, 0], [0.02, 1], [0.6 * dur, 0.9], [dur, 0]],
      gain,
    })
  call(HOOT, t, 400, 0.13, 0.7)
  call(HOOT, t + 0.2, 430, 0.13, 0.78)
  call(HOOT, t + 0.39, 470, 0.13, 0.85)
  for (let i = 0, at = t + 0.6; i < 6; at += 0.15 - 0.008 * i, i++) {
    call(SHRIEK, at, 720 + 70 * i, i < 5 ? 0.1 : 0.28, 0.65 + 0.04 * i)
  }
}

/** A long hiss, and the dry rattle of the tail. */
export const snakeHiss: Recipe = (c, out, t) => {
  noise(c, out, t, {
    dur: 1.3, gain: 0.3, attack: 0.25, hold: 0.6,
    hp: 3500, bp: { f: 6500, f2: 5200, q: 1.2 }, am: { rate: 5, depth: 0.25 },
  })
  noise(c, out, t + 0.05, { dur: 1.2, gain: 0.12, attack: 0.3, hold: 0.5, bp: { f: 9000, q: 3 } })
  noise(c, out, t + 0.7, {
    dur: 0.82, gain: 0.7, attack: 0.08, hold: 0.5,
    bp: { f: 3800, q: 3 }, am: { type: 'square', rate: 42, depth: 1 },
  })
}

/** A huge growl, a screech that rides on it, and a rumble in the ground. */
export const dinoRoar: Recipe = (c, out, t, p) => {
  const jaws = crunchInto(c, out, { amount: 6, tone: 3200, gain: 0.4 })
  cartoonVoice(c, jaws, t, {
    pitch: times([[0, 48], [0.4, 82], [1.2, 70], [2.3, 36]], p),
    shape: [[0, 0], [0.1, 0.5], [0.4, 1], [1.4, 0.8], [2.4, 0]],
    mouths: [[[[0, 220], [0.4, 520], [2.3, 200]], 1.5, 1], [[[0, 700], [0.4, 1000], [2.3, 600]], 2.5, 0.5]],
    rasp: { rate: [24, 15], depth: 0.8 }, breath: 1, gain: 0.9,
  })
  cartoonVoice(c, jaws, t + 0.15, {
    pitch: times([[0, 420], [0.25, 780], [0.9, 690], [1.7, 300]], p),
    shape: [[0, 0], [0.2, 0.8], [0.9, 0.7], [1.75, 0]],
    mouths: [[[[0, 1000], [0.3, 1700], [1.7, 800]], 2, 1], [2800, 3, 0.5]],
    rasp: { rate: 41, depth: 0.7 }, breath: 0.7, gain: 0.5,
  })
  tone(c, out, t, { f: 72, f2: 40, dur: 2.4, gain: 0.12, attack: 0.3, hold: 1 })
}
