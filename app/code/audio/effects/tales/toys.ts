// The toy cupboard: a puppet with a telltale nose, tin soldiers and a nutcracker.
import { rand } from '../../../core/chance'
import { crunchInto, midiHz, noise, tone } from '../../blocks'
import {
  anywhere, clack, glide, hiss, type Partials, placed, type Recipe, rap, ring, shaped, thump, tick, times, wobble,
} from '../kit'

export const puppetClatter: Recipe = (c, out, t, p) => {
  // Three steps, each of which rattles all its joints.
  for (const [at, pan] of [[0, -0.3], [0.36, 0.3], [0.72, -0.1]]) {
    const foot = placed(c, out, t, pan)
    clack(c, foot, t + at, 300 * p, 0.45)
    thump(c, foot, t + at, { f: 160, dur: 0.08, gain: 0.08, knock: 0.6, slap: 0.4, slapHz: 1200 })
    for (let joint = 0; joint < 4; joint++) {
      clack(c, foot, t + at + 0.03 + 0.028 * joint + rand(0.01), rand(600, 1300) * p, rand(0.15, 0.25))
    }
  }

  // It falls in a heap, and its head drops last.
  thump(c, out, t + 1.12, { f: 140, dur: 0.12, gain: 0.13, knock: 0.8, slap: 0.5, slapHz: 1000 })
  for (let i = 0; i < 14; i++) {
    const along = i / 14
    const at = 1.1 + 0.6 * along ** 1.3 + rand(0.02)
    clack(c, anywhere(c, out, 0.6), t + at, rand(350, 1200) * p, 0.36 * (1 - 0.7 * along))
  }
  clack(c, out, t + 1.85, 420 * p, 0.28)
}

export const noseGrowing: Recipe = (c, out, t, p) => {
  // The wood creaks and stretches, to a slide whistle.
  glide(c, out, t, {
    pitch: times([[0, 40], [1.1, 140]], p),
    shape: [[0, 0], [0.08, 0.8], [1, 1], [1.15, 0]],
    bands: [[[[0, 700], [1.1, 1800]], 7, 1], [[[0, 1600], [1.1, 3600]], 9, 0.5]],
    gain: 1.2, shake: 0.15,
  })
  const slide = tone(c, out, t, {
    fcurve: times([[0, 400], [1.1, 1500]], p), dur: 1.15, gain: 0.12, attack: 0.05, hold: 1,
  })
  wobble(c, slide.frequency, t, 1.15, { rate: 6, depth: 10 })
  hiss(c, out, t, {
    shape: [[0, 0], [0.1, 1], [1.1, 1], [1.15, 0]], band: [[0, 800], [1.1, 3000]], q: 6, gain: 0.25,
  })

  // Twigs sprout from it, each higher than the last.
  for (const at of [0.35, 0.65, 0.9]) {
    tone(c, out, t + at, {
      f: (900 + 600 * at) * p, f2: (1800 + 900 * at) * p, dur: 0.05, gain: 0.2, attack: 0.003,
    })
    clack(c, out, t + at, (700 + 400 * at) * p, 0.06)
  }

  const stop = t + 1.15
  clack(c, out, stop, 500 * p, 0.2)
  const boing = tone(c, out, stop, { type: 'triangle', f: 260 * p, dur: 0.6, gain: 0.3, attack: 0.002 })
  wobble(c, boing.frequency, stop, 0.6, { rate: 13, depth: [70, 2] })
}

const TIN: Partials = [[1, 1, 1], [1.59, 0.6, 0.7], [2.14, 0.4, 0.5]]

function tinDrum(c: BaseAudioContext, out: AudioNode, t: number, v: number) {
  noise(c, out, t, { dur: 0.08, gain: 0.55 * v, attack: 0.001, bp: { f: 2600, q: 0.8 } })
  rap(c, out, t, 380, 300, 0.06, 0.45 * v)
  ring(c, out, t, 520, TIN, 0.12, 0.08 * v)
}

/** A stroke at `t`, with two light ones just before it. */
function ruff(c: BaseAudioContext, out: AudioNode, t: number, v: number) {
  tinDrum(c, out, t - 0.05, 0.4 * v)
  tinDrum(c, out, t - 0.025, 0.5 * v)
  tinDrum(c, out, t, v)
}

function fife(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number) {
  const level = shaped(c, out, t, [[0, 0], [0.015, 1], [0.8 * dur, 0.8], [dur, 0]])
  const held = { dur, attack: 0.002, hold: dur }
  tone(c, level, t, { ...held, type: 'triangle', f, gain: 0.18 })
  tone(c, level, t, { ...held, f: 2 * f, gain: 0.04 })
  hiss(c, level, t, { shape: [[0, 1], [0.03, 0.3], [dur, 0.3]], band: 2 * f, q: 3, gain: 0.3 })
}

const FIFE_TUNE: [midiNote: number, start: number, length: number][] = [
  [91, 0, 2], [86, 2, 1], [91, 3, 1],
  [95, 4, 2], [91, 6, 2],
  [96, 8, 1], [95, 9, 1], [93, 10, 1], [90, 11, 1],
  [91, 12, 3],
]

/** The drummer counts them in, and off they go. */
export const toyMarch: Recipe = (c, out, t, p) => {
  const unit = 0.15
  const march = t + 0.7

  const drummer = placed(c, out, t, 0.35)
  ruff(c, drummer, t + 0.1, 0.9)
  tinDrum(c, drummer, t + 0.4, 0.7)
  for (const bar of [0, 4, 8, 12]) {
    ruff(c, drummer, march + bar * unit, 0.85)
    tinDrum(c, drummer, march + (bar + 2) * unit, 0.65)
  }
  tinDrum(c, drummer, march + 15 * unit, 0.5)
  ruff(c, drummer, march + 16 * unit, 1)

  const fifer = placed(c, out, t, -0.25)
  for (const [note, start, length] of FIFE_TUNE) {
    fife(c, fifer, march + start * unit, midiHz(note) * p, 0.85 * length * unit)
  }
}

export const nutcracker: Recipe = (c, out, t, p) => {
  // His jaw opens, takes the nut, and squeezes.
  glide(c, out, t, {
    pitch: times([[0, 50], [0.3, 80]], p),
    shape: [[0, 0], [0.04, 0.8], [0.28, 1], [0.32, 0]],
    bands: [[900, 6, 1], [2000, 8, 0.5]],
    gain: 0.9, shake: 0.15,
  })
  clack(c, out, t + 0.4, 500 * p, 0.25)
  glide(c, out, t + 0.45, {
    pitch: times([[0, 60], [0.2, 110]], p),
    shape: [[0, 0], [0.04, 0.6], [0.2, 1], [0.23, 0]],
    bands: [[1100, 7, 1], [2500, 8, 0.5]],
    gain: 0.9, shake: 0.2,
  })

  const crack = t + 0.68
  const shell = crunchInto(c, out, { amount: 2.5, tone: 4000, gain: 0.45 })
  thump(c, shell, crack, { f: 200 * p, dur: 0.1, gain: 0.32, knock: 1, slap: 1, slapHz: 2500 })
  noise(c, out, crack, { dur: 0.03, gain: 0.45, attack: 0.001, hp: 2000 })
  rap(c, out, crack, 1400 * p, 600 * p, 0.04, 0.25)
  for (let i = 0; i < 9; i++) {
    const bit = anywhere(c, out, 0.6)
    const at = t + 0.72 + rand(0.4) ** 1.3
    tick(c, bit, at, rand(2500, 5000), rand(0.1, 0.25), 0.015)
    if (i % 2) clack(c, bit, at, rand(1200, 2000) * p, 0.05)
  }

  // He snaps his teeth.
  clack(c, out, t + 1.18, 480 * p, 0.2)
  clack(c, out, t + 1.28, 520 * p, 0.16)
}
