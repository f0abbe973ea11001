// The referee, the crowd and the horn of a big match.
import { pick, rand } from '../../../core/chance'
import { crunchInto, noise, tone, voiceTone } from '../../blocks'
import { fadeOut, placed, type Recipe, shaped, shout, stalls, times } from '../kit'

/** How often the pea goes round in a second. */
const PEA = 39

/** A short blast and a long one. */
export const refWhistle: Recipe = (c, out, t, p) => {
  for (const [at, dur] of [[0, 0.16], [0.28, 0.9]]) {
    const blast = { dur: dur + 0.03, attack: 0.012, hold: dur - 0.02 }
    for (const [f, gain] of [[2850, 0.2], [3050, 0.12]]) {
      tone(c, out, t + at, {
        ...blast, gain,
        fcurve: times([[0, 0.93], [0.04, 1], [dur - 0.06, 1], [dur, 0.9]], f * p),
        vib: { rate: PEA, depth: 170 },
        am: { rate: PEA, depth: 0.6 },
      })
    }
    noise(c, out, t + at, { ...blast, gain: 0.07, bp: { f: 3000 * p, q: 2 } })
  }
}

/** Anybody, big or small, cheers from any seat. */
function fan(c: BaseAudioContext, seats: AudioNode[], t: number, dur: number, gain: number) {
  shout(c, pick(seats), t, { f: rand(190, 480), rise: rand(1.15, 1.45), dur, gain, size: rand(0.85, 1.2) })
}

export const crowdCheer: Recipe = (c, out, t) => {
  const ground = fadeOut(c, out, t, 3, 0.5)
  for (const side of [-0.6, 0.6]) {
    const roar = shaped(c, placed(c, ground, t, side), t, [[0, 0], [0.35, 1], [1.9, 0.8], [2.95, 0]])
    noise(c, roar, t, { dur: 3, hold: 2.9, gain: 0.22, bp: { f: 1100, q: 0.5 } })
    noise(c, roar, t, { dur: 3, hold: 2.9, gain: 0.09, bp: 2700 })
  }

  const seats = stalls(c, ground, t)
  for (let i = 0; i < 20; i++) fan(c, seats, t + rand(1.7), rand(0.7, 1.2), rand(0.12, 0.22))
  for (let whistle = 0; whistle < 3; whistle++) {
    tone(c, pick(seats), t + rand(0.3, 1.8), {
      fcurve: times([[0, 1], [0.15, 1.5], [0.4, 1.2]], rand(1900, 2600)),
      dur: 0.45, gain: 0.05, attack: 0.03, hold: 0.25,
    })
  }
  for (let clap = 0; clap < 90; clap++) {
    const at = rand(0.4, 2.7)
    const eager = Math.min(1, (2.9 - at) / 0.8)
    noise(c, pick(seats), t + at, {
      dur: 0.022, gain: rand(0.05, 0.14) * eager, bp: { f: rand(900, 2600), q: 1.2 },
    })
  }
}

/** Fourteen voices sink from ah to oh, over a murmur. */
export const crowdAww: Recipe = (c, out, t) => {
  const ground = fadeOut(c, out, t, 1.9)
  const seats = stalls(c, ground, t)
  for (let i = 0; i < 14; i++) {
    const size = rand(0.85, 1.2)
    const f = rand(160, 430)
    const dur = rand(1.2, 1.75)
    voiceTone(c, pick(seats), t + rand(0.18), {
      fcurve: times([[0, 1.05], [0.15, 1.1], [dur, rand(0.62, 0.75)]], f),
      vib: { rate: rand(4, 6), depth: 0.012 * f },
      dur, gain: rand(0.13, 0.23), attack: 0.1, hold: 0.65 * dur,
      formants: [[480 * size, 4, 1], [850 * size, 5, 0.5], [2500 * size, 6, 0.2]],
      fromFormants: [[800 * size], [1200 * size]],
      glide: 0.8,
    })
  }
  noise(c, ground, t, { dur: 1.8, gain: 0.12, attack: 0.15, hold: 0.9, bp: { f: 700, f2: 400, q: 0.6 } })
}

export const goalHorn: Recipe = (c, out, t, p) => {
  const ground = fadeOut(c, out, t, 2.3)
  const horn = crunchInto(c, ground, { amount: 3, tone: 2200, gain: 0.34 })
  for (const f of [147, 185, 220]) {
    const fcurve = times([[0, 0.92], [0.08, 1], [1.4, 1], [1.6, 0.94]], f * p)
    for (const detune of [-8, 7]) {
      tone(c, horn, t, { type: 'sawtooth', fcurve, detune, dur: 1.65, gain: 0.16, attack: 0.05, hold: 1.4 })
    }
  }

  noise(c, ground, t + 0.2, { dur: 2.05, gain: 0.16, attack: 0.5, hold: 1, bp: { f: 1100, q: 0.5 } })
  const seats = stalls(c, ground, t)
  for (let i = 0; i < 8; i++) fan(c, seats, t + rand(0.3, 1.2), rand(0.6, 1), rand(0.08, 0.15))
}
