// The gates, doors and iron of a castle.
import { rand } from '../../../core/chance'
import { crunchInto, echoInto, noise } from '../../blocks'
import {
  anywhere, BAR, fadeOut, flutterInto, glide, hiss, link, PLATE, placed, plateClink, type Recipe, rap, ring,
  roomInto, shaped, steady, thump, tick, times, wobble,
} from '../kit'

export const drawbridge: Recipe = (c, out, t, p) => {
  // A chain runs out on either side, while the windlass groans.
  const sides = [-0.5, 0.5].map(pan => placed(c, out, t, pan))
  for (let i = 0, at = 0; at < 2.25; i++, at += 0.075 + rand(0.02)) {
    link(c, sides[i % 2], t + at, rand(700, 1100) * p, rand(0.07, 0.11), 0.12)
    if (i % 4 === 0) thump(c, out, t + at, { f: 170, dur: 0.08, gain: 0.14, slap: 0.6, slapHz: 1200 })
  }
  glide(c, out, t + 0.15, {
    pitch: [[0, 58], [0.5, 44], [0.9, 50], [1.5, 36], [2.1, 27]],
    shape: [[0, 0], [0.1, 0.7], [0.5, 1], [0.9, 0.6], [1.5, 1], [2, 0.7], [2.15, 0]],
    bands: [[380, 6, 1], [860, 8, 0.8], [1650, 9, 0.35]],
    gain: 1.6, shake: 0.15,
  })

  const bank = crunchInto(c, out, { amount: 2.5, tone: 2200, gain: 0.55 })
  thump(c, bank, t + 2.4, { f: 66 * p, dur: 0.75, gain: 0.7, knock: 0.9, slap: 0.9, slapHz: 600 })
  rap(c, out, t + 2.4, 210 * p, 150 * p, 0.2, 0.25)
  for (const [at, gain] of [[2.56, 0.2], [2.68, 0.13], [2.78, 0.08]]) {
    thump(c, out, t + at, { f: 120, dur: 0.1, gain, slap: 0.8, slapHz: 800 })
  }

  // The chains go slack and the dust settles.
  for (let i = 0; i < 6; i++) {
    link(c, out, t + 2.5 + 0.11 * i + rand(0.03), rand(800, 1300) * p, 0.07 * (1 - i / 8), 0.14)
  }
  hiss(c, out, t + 2.42, {
    shape: [[0, 0], [0.05, 1], [0.4, 0.4], [1, 0]], band: [[0, 2600], [1, 900]], q: 0.7, gain: 0.07,
  })
}

export const portcullis: Recipe = (c, out, t, p) => {
  const gateway = roomInto(c, out, t, { size: 1.1, wet: 0.9, end: 2.35 })

  // The catch is knocked out, and the grille rattles down ever faster.
  tick(c, gateway, t, 2400, 0.6, 0.025)
  rap(c, gateway, t, 700 * p, 500 * p, 0.04, 0.3)
  const loose = t + 0.12
  const fall = shaped(c, gateway, loose, [[0, 0], [0.05, 0.5], [0.75, 1], [0.8, 0]])
  const rattle = flutterInto(c, fall, loose, 0.85, { type: 'square', rate: [26, 62] })
  hiss(c, rattle, loose, { shape: steady(0.8), band: [[0, 1500], [0.8, 2600]], q: 2.5, gain: 1.4 })
  glide(c, rattle, loose, {
    pitch: [[0, 60], [0.8, 150]], shape: [[0, 0.6], [0.8, 1]], bands: [[900, 4, 1], [2100, 5, 0.6]], gain: 1,
  })
  hiss(c, fall, loose, { shape: steady(0.8), kind: 'lowpass', band: 320, gain: 0.4, rate: 0.6 })

  const down = t + 0.93
  const stones = crunchInto(c, gateway, { amount: 2.2, tone: 3200, gain: 0.4 })
  thump(c, stones, down, { f: 78 * p, dur: 0.55, gain: 0.7, knock: 1, slap: 1, slapHz: 1100 })
  ring(c, gateway, down, 196 * p, PLATE, 1.3, 0.1)
  ring(c, gateway, down, 311 * p, BAR, 1, 0.07)
  noise(c, gateway, down, { dur: 0.05, gain: 0.4, attack: 0.001, hp: 2500 })

  // It bounces, and shudders in its grooves.
  for (const [at, gain] of [[1, 0.5], [1.05, 0.35], [1.12, 0.2]]) {
    tick(c, gateway, t + at, 1800, gain, 0.03)
    link(c, gateway, t + at, rand(500, 800) * p, 0.2 * gain, 0.2)
  }
  const shudder = flutterInto(c, gateway, t + 0.96, 0.5, { type: 'square', rate: [34, 22] })
  hiss(c, shudder, t + 0.96, { shape: [[0, 0], [0.02, 1], [0.2, 0.4], [0.45, 0]], band: 2300, q: 3, gain: 0.5 })
}

export const castleDoor: Recipe = (c, out, t, p) => {
  const hall = roomInto(c, out, t, { size: 1.6, wet: 1, end: 3.75 })

  // The iron ring is turned, and the hinges groan.
  link(c, hall, t, 620 * p, 0.12, 0.25)
  glide(c, hall, t + 0.12, {
    pitch: times([[0, 24], [0.4, 34], [0.7, 30], [1.1, 48], [1.35, 42], [1.7, 66]], p),
    shape: [[0, 0], [0.08, 0.6], [0.4, 0.9], [0.7, 0.5], [1.1, 1], [1.35, 0.6], [1.6, 0.9], [1.72, 0]],
    bands: [[[[0, 420], [1.7, 560]], 6, 1], [[[0, 900], [1.7, 1250]], 8, 0.9], [1750, 9, 0.45]],
    gain: 2, shake: 0.2,
  })

  // It pushes the air before it, and booms shut.
  hiss(c, hall, t + 2.05, { shape: [[0, 0], [0.2, 0.7], [0.25, 0]], band: [[0, 200], [0.25, 800]], gain: 0.4 })
  const oak = crunchInto(c, hall, { amount: 2.5, tone: 2400, gain: 0.36 })
  thump(c, oak, t + 2.3, { f: 60 * p, dur: 0.9, gain: 0.75, knock: 0.9, slap: 0.8, slapHz: 650 })
  rap(c, hall, t + 2.3, 190 * p, 130 * p, 0.25, 0.18)

  const latch = t + 2.62
  thump(c, hall, latch, { f: 150 * p, dur: 0.12, gain: 0.25, slap: 0.8, slapHz: 1200 })
  link(c, hall, latch, 540 * p, 0.08, 0.3)
}

export const dungeonDoor: Recipe = (c, out, t, p) => {
  const passages = echoInto(c, fadeOut(c, out, t, 3.4, 0.5), { time: 0.31, feedback: 0.4, wet: 0.3 })
  const vault = roomInto(c, passages, t, { size: 1.3, wet: 1.1, end: 3.35 })

  // The key scrapes in and turns, and the bolt shoots back.
  for (const at of [0, 0.08]) {
    hiss(c, vault, t + at, { shape: [[0, 0], [0.01, 1], [0.05, 0]], band: 3600, q: 2, gain: 0.3 })
  }
  rap(c, vault, t + 0.26, 1300 * p, 900 * p, 0.03, 0.3)
  tick(c, vault, t + 0.26, 2600, 0.5, 0.02)
  thump(c, vault, t + 0.4, { f: 170 * p, dur: 0.1, gain: 0.3, slap: 0.8, slapHz: 1400 })
  link(c, vault, t + 0.4, 480 * p, 0.08, 0.25)

  const rustyHinge = glide(c, vault, t + 0.62, {
    pitch: times([[0, 250], [0.3, 400], [0.5, 350], [0.85, 560], [1.1, 690]], p),
    shape: [[0, 0], [0.05, 0.6], [0.3, 1], [0.5, 0.5], [0.85, 1], [1.05, 0.7], [1.12, 0]],
    bands: [[[[0, 1700], [1.1, 2500]], 10, 1], [[[0, 2900], [1.1, 3900]], 12, 0.8], [900, 6, 0.3]],
    gain: 1.5,
  })
  wobble(c, rustyHinge.frequency, t + 0.62, 1.12, { rate: [9, 17], depth: [4, 22] })

  const clang = t + 1.95
  const iron = crunchInto(c, vault, { amount: 2, tone: 3500, gain: 0.38 })
  thump(c, iron, clang, { f: 82 * p, dur: 0.45, gain: 0.7, knock: 1, slap: 1, slapHz: 1300 })
  ring(c, vault, clang, 150 * p, PLATE, 1.2, 0.12)
  ring(c, vault, clang, 262 * p, BAR, 0.9, 0.08)
  noise(c, vault, clang, { dur: 0.04, gain: 0.35, attack: 0.001, hp: 2200 })
}

/** Shaken twice, then let down link by link into a heap. */
export const chains: Recipe = (c, out, t, p) => {
  for (const [start, spread, links, v] of [[0, 0.22, 8, 0.8], [0.4, 0.25, 9, 1]]) {
    thump(c, out, t + start, { f: 150, dur: 0.1, gain: 0.12 * v, slap: 0.4, slapHz: 1500 })
    for (let i = 0; i < links; i++) {
      const at = t + start + rand(spread)
      link(c, anywhere(c, out, 0.5), at, rand(750, 1900) * p, rand(0.05, 0.11) * v, rand(0.07, 0.16))
    }
  }

  let at = t + 0.85
  for (let i = 0; i < 13; i++) {
    link(c, out, at, (1700 - 60 * i) * rand(0.9, 1.1) * p, 0.1 * (1 - i / 20))
    at += 0.035 * 1.05 ** i
  }
  thump(c, out, at + 0.02, { f: 120, dur: 0.16, gain: 0.25, slap: 0.6, slapHz: 1000 })
}

export const knightWalk: Recipe = (c, out, t, p) => {
  for (let i = 0; i < 4; i++) {
    const leg = placed(c, out, t, i % 2 ? 0.25 : -0.25)
    const step = t + 0.56 * i + rand(0.02)

    // The boot comes down, and plates and mail after it.
    thump(c, leg, step, { f: 100 * p, dur: 0.16, gain: 0.3, knock: 0.8, slap: 0.7, slapHz: 800 })
    for (let plate = 0; plate < 4; plate++) {
      plateClink(c, leg, step + 0.01 + 0.022 * plate + rand(0.012), rand(520, 1250) * p, rand(0.08, 0.15))
    }
    hiss(c, leg, step + 0.01, {
      shape: [[0, 0], [0.01, 1], [0.06, 0.4], [0.16, 0]], band: 5200, q: 1.2, gain: 0.25,
    })

    // The knee bends for the next step.
    plateClink(c, leg, step + 0.27 + rand(0.03), rand(900, 1500) * p, 0.04, 0.1)
    hiss(c, leg, step + 0.26, { shape: [[0, 0], [0.02, 0.6], [0.1, 0]], band: 6000, q: 1.5, gain: 0.12 })
  }
}
