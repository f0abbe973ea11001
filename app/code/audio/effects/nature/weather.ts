// Rain, thunder, wind and hail.
import { rand } from '../../../core/chance'
import { lerp } from '../../../core/numbers'
import { noise, type Path, tone, voiceTone } from '../../blocks'
import { anywhere, fadeOut, hiss, placed, type Recipe, rap } from '../kit'
import { bothSides, bubbles, patter, ragged, raised, swelling } from './props'

export const rain: Recipe = (c, out, t, p) => {
  const garden = fadeOut(c, out, t, 4, 0.8)
  const shape = swelling(0.5, 4)
  for (const side of bothSides(c, garden, 0.7)) {
    hiss(c, side, t, { shape: ragged(shape, 0.3, 0.2), band: 3000 * p, q: 0.4, rate: 0.4, gain: 0.1 })
    patter(c, side, t, {
      dur: 4, rate: 160, ms: [0.5, 3], power: 2.5, hp: 1800 * p, lp: 7000 * p, gain: 0.4, shape,
    })
  }
  // Fat drops from the leaves.
  patter(c, garden, t, { dur: 4, rate: 60, ms: [2, 6], bp: { f: 1100 * p, q: 1.5 }, gain: 0.5, shape })

  const puddle = placed(c, garden, t, 0.3)
  bubbles(c, puddle, t, { dur: 4, rate: 7, f: [900 * p, 2600 * p], ms: [25, 60], rise: 0.6, gain: 0.14, shape })
}

export const downpour: Recipe = (c, out, t, p) => {
  const street = fadeOut(c, out, t, 4, 0.7)
  const sheets: Path = [[0, 0], [0.4, 0.8], [1.1, 1], [1.9, 0.7], [2.7, 1], [4, 0.8]]
  hiss(c, street, t, { shape: ragged(sheets, 0.2, 0.12), band: 1100 * p, q: 0.5, gain: 0.3 })
  hiss(c, street, t, { shape: ragged(sheets, 0.3, 0.08), band: 260 * p, q: 0.8, rate: 0.4, gain: 0.5 })
  for (const side of bothSides(c, street, 0.7)) {
    hiss(c, side, t, {
      shape: ragged(sheets, 0.25, 0.1), kind: 'highpass', band: 2800 * p, rate: 0.45, gain: 0.1,
    })
    patter(c, side, t, {
      dur: 4, rate: 480, ms: [0.5, 2.5], hp: 1500 * p, lp: 7000 * p, gain: 0.3, shape: sheets,
    })
  }

  const drain = placed(c, street, t, -0.4)
  bubbles(c, drain, t, {
    dur: 4, rate: 30, f: [500 * p, 2200 * p], ms: [20, 60], rise: 0.5, gain: 0.1, shape: sheets,
  })
}

export const thunderCrack: Recipe = (c, out, t) => {
  const sky = fadeOut(c, out, t, 3.4, 0.5)
  // The air tears.
  for (const [at, dur, gain] of [[0, 0.03, 0.26], [0.045, 0.07, 0.35], [0.1, 0.05, 0.32], [0.15, 0.14, 0.38]]) {
    noise(c, sky, t + at, { dur, gain, hp: 700 })
  }
  patter(c, sky, t, {
    dur: 0.45, rate: 260, ms: [1, 6], power: 1.5, hp: 1200, gain: 0.28, shape: s => 1 - s / 0.45,
  })

  const boom = t + 0.14
  tone(c, sky, boom, { f: 100, f2: 30, dur: 1, gain: 0.22 })
  noise(c, sky, boom, { dur: 1.4, gain: 0.3, rate: 0.5, lp: { f: 1400, f2: 80 } })

  const rolls: Path = [[0, 0], [0.25, 1], [0.7, 0.4], [1, 0.8], [1.5, 0.25], [1.9, 0.5], [2.5, 0.15], [3.4, 0]]
  hiss(c, placed(c, sky, t, [[0, -0.2], [1.2, 0.1], [3.4, 0.5]]), t, {
    shape: ragged(rolls, 0.3, 0.09),
    kind: 'lowpass', band: [[0, 500], [0.8, 220], [1.5, 320], [2.4, 140], [3.4, 90]], rate: 0.3, gain: 0.8,
  })
}

/** The harder it blows, the higher it sounds: from `calm` Hz to `wild`. */
const blown = (gusts: Path, calm: number, wild: number): Path =>
  gusts.map(([at, force]) => [at, lerp(calm, wild, force)])

export const gale: Recipe = (c, out, t, p) => {
  const moor = fadeOut(c, out, t, 4, 0.5)
  const gusts = ragged(
    [[0, 0], [0.2, 0.2], [0.9, 1], [1.6, 0.35], [2.2, 0.45], [2.9, 1], [3.5, 0.4], [4, 0.1]], 0.2, 0.12,
  )
  const band = (calm: number, wild: number) => blown(gusts, calm * p, wild * p)
  hiss(c, moor, t, { shape: gusts, kind: 'lowpass', band: band(250, 1100), rate: 0.6, gain: 0.8 })
  hiss(c, moor, t, { shape: raised(gusts, 1.5), band: band(1500, 3000), q: 0.5, rate: 0.5, gain: 0.12 })

  // Two howls cross each other, and come back.
  const howl = placed(c, moor, t, [[0, -0.8], [1.6, 0.7], [2.2, 0.8], [4, -0.7]])
  hiss(c, howl, t, { shape: raised(gusts, 1.5), band: band(330, 880), q: 14, rate: 0.3, gain: 1.9 })
  hiss(c, howl, t, { shape: raised(gusts, 2.5), band: band(1900, 3300), q: 25, gain: 0.7 })
  const answer = placed(c, moor, t, [[0, 0.5], [1.6, -0.5], [2.2, -0.6], [4, 0.5]])
  hiss(c, answer, t, { shape: raised(gusts, 2), band: band(520, 1500), q: 20, rate: 0.3, gain: 1.4 })
}

/** It climbs, strikes the bow and flies across the deck as spray. */
function bigWave(c: BaseAudioContext, sea: AudioNode, t: number) {
  hiss(c, sea, t + 0.3, {
    shape: [[0, 0], [0.6, 0.3], [1.1, 0.7], [1.35, 1], [1.7, 0.5], [2.4, 0]],
    kind: 'lowpass', band: [[0, 150], [1.1, 700], [1.4, 2400], [2.4, 500]], rate: 0.5, gain: 0.55,
  })
  tone(c, sea, t + 1.6, { f: 70, f2: 35, dur: 0.5, gain: 0.3 })
  hiss(c, placed(c, sea, t, [[1.6, -0.2], [3.4, 0.6]]), t + 1.6, {
    shape: ragged([[0, 0], [0.15, 1], [0.7, 0.5], [1.8, 0]], 0.3, 0.05),
    band: [[0, 1800], [1.8, 3200]], q: 0.5, rate: 0.5, gain: 0.32,
  })
}

/** Its planks groan, and its bell swings by itself. */
function tossedShip(c: BaseAudioContext, sea: AudioNode, t: number) {
  const hull = placed(c, sea, t, 0.5)
  for (const [at, f, f2] of [[0.15, 22, 48], [2.75, 40, 20]]) {
    voiceTone(c, hull, t + at, {
      f, f2, dur: 0.6, gain: 0.6, attack: 0.1, hold: 0.3, vib: { rate: 6.3, depth: 3 },
      formants: [[900, 7, 1], [1500, 9, 0.6], [2300, 8, 0.3]],
    })
  }

  const bell = placed(c, sea, t, -0.5)
  for (const at of [0.55, 0.8, 3.1]) {
    tone(c, bell, t + at, { f: 1480, dur: 0.6, gain: 0.09, attack: 0.002 })
    tone(c, bell, t + at, { f: 2.76 * 1480, dur: 0.3, gain: 0.04, attack: 0.002 })
  }
}

export const seaStorm: Recipe = (c, out, t) => {
  const sea = fadeOut(c, out, t, 4, 0.5)
  const gusts = ragged([[0, 0], [0.3, 0.6], [1, 1], [1.8, 0.5], [2.6, 0.9], [3.4, 0.6], [4, 0.3]], 0.25, 0.1)
  hiss(c, sea, t, { shape: gusts, kind: 'lowpass', band: blown(gusts, 300, 1000), rate: 0.6, gain: 0.5 })
  const rigging = placed(c, sea, t, [[0, -0.6], [2, 0.6], [4, -0.4]])
  hiss(c, rigging, t, { shape: raised(gusts, 2), band: blown(gusts, 600, 1400), q: 16, rate: 0.3, gain: 1.2 })
  for (const side of bothSides(c, sea, 0.7)) {
    patter(c, side, t, { dur: 4, rate: 260, ms: [0.5, 2.5], hp: 2000, lp: 8000, gain: 0.22, shape: gusts })
  }

  bigWave(c, sea, t)
  tossedShip(c, sea, t)

  // Thunder, far off.
  hiss(c, sea, t + 2.3, {
    shape: ragged([[0, 0], [0.2, 1], [0.6, 0.5], [0.9, 0.8], [1.7, 0]], 0.3, 0.08),
    kind: 'lowpass', band: [[0, 300], [1.7, 100]], rate: 0.25, gain: 0.9,
  })
}

export const hail: Recipe = (c, out, t, p) => {
  const yard = fadeOut(c, out, t, 3.2, 0.6)
  const shape: Path = [[0, 0], [0.3, 1], [2.4, 1], [3.2, 0.4]]
  const shower = { dur: 3.2, power: 1.5, shape }
  for (const [pan, glass, roof] of [[-0.6, 2400, 900], [0.6, 2900, 780]]) {
    const side = placed(c, yard, t, pan)
    patter(c, side, t, { ...shower, rate: 55, ms: [2, 5], bp: { f: glass * p, q: 4 }, gain: 1.7 })
    patter(c, side, t, { ...shower, rate: 30, ms: [3, 8], bp: { f: roof * p, q: 5 }, gain: 3.4 })
  }
  hiss(c, yard, t, { shape: ragged(shape, 0.2, 0.1), band: 3500, q: 0.4, rate: 0.5, gain: 0.08 })

  // The big ones bounce twice.
  for (let stone = 0; stone < 14; stone++) {
    const ground = anywhere(c, yard, 0.8)
    const lands = t + rand(0.1, 2.7)
    const hop = rand(0.05, 0.09)
    const f = rand(1500, 2400) * p
    for (const [i, hops] of [0, 1, 1.6].entries()) {
      rap(c, ground, lands + hops * hop, f, 0.8 * f, 0.02, 0.28 * 0.55 ** i)
    }
  }
}
