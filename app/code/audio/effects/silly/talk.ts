// Laughing, calling and talking without words.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { cartoonVoice, type Recipe, times } from '../kit'
import { say } from './vowels'

/** Quick little bursts that climb and then tumble down, each after a puff of breath. */
export const giggle: Recipe = (c, out, t, p) => {
  let at = t
  for (const [i, f] of [560, 640, 700, 660, 600, 540, 480, 430].entries()) {
    const dur = i < 7 ? 0.075 : 0.13
    noise(c, out, at, { dur: 0.04, gain: 0.06, attack: 0.015, hp: 2500 })
    cartoonVoice(c, out, at + 0.02, {
      pitch: times([[0, 1.06], [dur, 0.9]], f * rand(0.96, 1.04) * p),
      shape: [[0, 0], [0.012, 1], [0.6 * dur, 0.8], [dur, 0]],
      mouths: [[620, 3, 0.7], [2700, 4, 1.6], [3500, 5, 0.6]],
      breath: 0.3, gain: 0.6 * (1 - 0.05 * i),
    })
    at += 0.112 + 0.006 * i + rand(0.012)
  }
}

/** A belly laugh, which slows and sinks as the breath runs out. */
export const bigLaugh: Recipe = (c, out, t, p) => {
  let at = t
  for (const [i, f] of [300, 330, 300, 270, 245, 225, 205, 190].entries()) {
    const dur = 0.11 + 0.006 * i
    noise(c, out, at, { dur: 0.06, gain: 0.08, attack: 0.02, bp: 1400 })
    cartoonVoice(c, out, at + 0.035, {
      pitch: times([[0, 1.08], [dur, 0.86]], f * rand(0.96, 1.04) * p),
      shape: [[0, 0], [0.02, 1], [0.55 * dur, 0.85], [dur, 0]],
      mouths: say([[0, 'ah'], [dur, 'uh']]),
      breath: 0.35, gain: 1.3 * (1 - 0.07 * i),
    })
    at += 0.178 + 0.012 * i + rand(0.014)
  }
}

export const uhOh: Recipe = (c, out, t, p) => {
  cartoonVoice(c, out, t, {
    pitch: times([[0, 380], [0.17, 370]], p),
    shape: [[0, 0], [0.02, 1], [0.13, 0.9], [0.17, 0]],
    mouths: say([[0, 'uh']]),
    gain: 0.95,
  })
  cartoonVoice(c, out, t + 0.27, {
    pitch: times([[0, 300], [0.1, 294], [0.45, 262]], p),
    shape: [[0, 0], [0.025, 1], [0.25, 0.85], [0.48, 0]],
    mouths: say([[0, 'oh'], [0.25, 'oh'], [0.45, 'oo']]),
    gain: 1,
  })
}

export const wow: Recipe = (c, out, t, p) => {
  cartoonVoice(c, out, t, {
    pitch: times([[0, 210], [0.3, 400], [0.5, 380], [0.85, 190]], p),
    shape: [[0, 0], [0.08, 0.6], [0.3, 1], [0.6, 0.8], [0.88, 0]],
    mouths: say([[0, 'oo'], [0.12, 'oo'], [0.33, 'ah'], [0.55, 'ah'], [0.85, 'oo']]),
    breath: 0.15, gain: 1.2,
  })
}

/** Three voices slide gently down together, on a major chord. */
export const aww: Recipe = (c, out, t, p) => {
  for (const [at, lift, v] of [[0, 1, 1], [0.03, 1.26, 0.7], [0.05, 0.75, 0.7]]) {
    cartoonVoice(c, out, t + at, {
      pitch: times([[0, 350], [0.15, 392], [0.6, 370], [1.25, 300]], p * lift),
      shape: [[0, 0], [0.12, 1], [0.7, 0.85], [1.28, 0]],
      mouths: say([[0, 'aw'], [0.8, 'aw'], [1.25, 'oh']]),
      vib: { rate: 5, depth: 4 }, breath: 0.2, gain: 0.7 * v,
    })
  }
}

/** A hum with the mouth shut, which turns up at the end like a question. */
export const hmm: Recipe = (c, out, t, p) => {
  cartoonVoice(c, out, t, {
    pitch: times([[0, 215], [0.15, 200], [0.5, 205], [0.85, 340]], p),
    shape: [[0, 0], [0.07, 1], [0.6, 0.9], [0.8, 1], [0.88, 0]],
    mouths: [
      [[[0, 270], [0.5, 270], [0.85, 380]], 3, 1],
      [[[0, 540], [0.5, 540], [0.85, 760]], 4, 0.4],
      [1050, 6, 0.25],
      [2300, 6, 0.1],
    ],
    breath: 0.05, gain: 0.75,
  })
}

export const yooHoo: Recipe = (c, out, t, p) => {
  // The y is the second formant, sliding down from an ee.
  cartoonVoice(c, out, t, {
    pitch: times([[0, 440], [0.06, 494], [0.3, 494]], p),
    shape: [[0, 0], [0.04, 1], [0.24, 0.9], [0.31, 0]],
    mouths: [[[[0, 400], [0.3, 480]], 4, 1], [[[0, 2600], [0.12, 1000], [0.3, 950]], 6, 0.6], [3000, 6, 0.2]],
    gain: 0.65,
  })

  noise(c, out, t + 0.34, { dur: 0.07, gain: 0.07, attack: 0.03, bp: 900 })
  cartoonVoice(c, out, t + 0.4, {
    pitch: times([[0, 405], [0.05, 392], [0.6, 386]], p),
    shape: [[0, 0], [0.04, 1], [0.4, 0.9], [0.62, 0]],
    mouths: say([[0, 'oo']]),
    vib: { rate: 5.5, depth: 6 }, gain: 0.72,
  })
}

/** The tune wanders, and drops at the full stop. */
export const blahBlah: Recipe = (c, out, t, p) => {
  const blah = (at: number, dur: number, f: number) =>
    cartoonVoice(c, out, t + at, {
      pitch: times([[0, 0.95], [0.4 * dur, 1.08], [dur, 0.88]], f * p),
      shape: [[0, 0], [0.03, 0.5], [0.4 * dur, 1], [0.8 * dur, 0.7], [dur, 0]],
      mouths: say([[0, 'mm'], [0.4 * dur, 'ah'], [dur, 'uh']]),
      gain: 1.3,
    })
  for (const [at, dur] of [[0, 0.16], [0.2, 0.15], [0.38, 0.22], [0.68, 0.15], [0.86, 0.15]]) {
    blah(at, dur, rand(190, 275))
  }
  blah(1.04, 0.3, 175)
}

/** A whistle with two fingers in the mouth: a puff of air, a fast climb and a sharp stop. */
export const phweet: Recipe = (c, out, t, p) => {
  noise(c, out, t, { dur: 0.1, gain: 0.08, hp: 4000 })
  tone(c, out, t, {
    fcurve: times([[0, 1250], [0.08, 1500], [0.32, 3000], [0.5, 3150], [0.56, 2700]], p),
    dur: 0.6, gain: 0.2, attack: 0.04, hold: 0.5, vib: { rate: 22, depth: 25 },
  })
  noise(c, out, t, { dur: 0.56, gain: 0.18, attack: 0.02, hold: 0.4, bp: { f: 1500 * p, f2: 3200 * p, q: 6 } })
}
