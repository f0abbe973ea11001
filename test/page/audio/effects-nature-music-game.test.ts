// What the sweep over all sounds can't hear in these packs: their own blocks, and notes that must be right.
import { afterEach, beforeEach, expect, test } from 'vitest'
import { chip, crunchNoise, SQUARE, THIN } from '../../../app/code/audio/effects/game/props'
import type { Recipe } from '../../../app/code/audio/effects/kit'
import { bassSlide } from '../../../app/code/audio/effects/music/strings'
import { fluteTrill } from '../../../app/code/audio/effects/music/winds'
import { bubbles, patter, ragged, swelling } from '../../../app/code/audio/effects/nature/props'
import { midiHz } from '../../../app/code/audio/blocks'
import { seeded } from '../../../app/code/core/chance'
import { TAU } from '../../../app/code/core/numbers'
import { hear, loudest, RATE } from '../hear'

const { random } = Math
beforeEach(() => {
  Math.random = seeded(1)
})
afterEach(() => {
  Math.random = random
})

const part = (x: Float32Array, from: number, to: number) => x.subarray(from * RATE, to * RATE)
const played = (recipe: Recipe, seconds: number) => hear(seconds, c => recipe(c, c.destination, 0, 1))

/** From the first and the last time that the sound rises through 0. */
function pitchOf(x: Float32Array) {
  const rises = [...x.keys()].filter(i => x[i - 1] <= 0 && x[i] > 0)
  return ((rises.length - 1) * RATE) / (rises[rises.length - 1] - rises[0])
}

function strengthAt(x: Float32Array, hz: number) {
  const sum = (wave: typeof Math.sin) => x.reduce((all, v, i) => all + v * wave((TAU * hz * i) / RATE), 0)
  return Math.hypot(sum(Math.cos), sum(Math.sin)) / x.length
}

test.each([
  [SQUARE, [2, 4, 6, 8]],
  [undefined, [4, 8]],
  [THIN, [8]],
])('a console note of duty %s lacks the harmonics %j, and is level to its end', async (duty, missing) => {
  const x = await hear(0.3, c => chip(c, c.destination, 0, { f: 200, dur: 0.2, duty }))
  const harmonics = [1, 2, 3, 4, 5, 6, 7, 8]
  expect(harmonics.filter(n => strengthAt(part(x, 0.05, 0.15), 200 * n) < 0.001)).toEqual(missing)
  expect(loudest(part(x, 0.19, 0.2))).toBeCloseTo(loudest(part(x, 0.01, 0.02)), 2)
  expect(loudest(part(x, 0.215, 0.3))).toBeLessThan(0.001)
})

test("a console's bang grows coarser as it dies", async () => {
  const x = await hear(1, c =>
    crunchNoise(c, c.destination, 0, { dur: 1, from: 3, to: 70, gain: 1, end: 0.03 }),
  )
  const shortestHold = (from: number) => {
    const stretch = part(x, from, from + 0.01)
    const flips = [...stretch.keys()].filter(i => stretch[i - 1] * stretch[i] < 0)
    return Math.min(...flips.slice(1).map((at, i) => at - flips[i]))
  }
  expect([0, 0.5].map(shortestHold)).toEqual([4, 37])
  expect(loudest(part(x, 0.97, 1))).toBeCloseTo(0.03, 3)
})

test('the sliding bass string dies away and does not break off', async () => {
  const x = await played(bassSlide, 1.5)
  const levels = Array.from({ length: 30 }, (_, i) => loudest(part(x, 1.2 + 0.01 * i, 1.21 + 0.01 * i)))
  const steepestFall = Math.max(...levels.slice(1).map((level, i) => levels[i] - level))
  expect(steepestFall / levels[0]).toBeLessThan(0.25)
  expect(levels[29]).toBeLessThan(0.001)
})

test('the flute trills in tune, from the upper note', async () => {
  const x = await played(fluteTrill, 0.3)
  const centsOff = (from: number, note: number) =>
    Math.abs(1200 * Math.log2(pitchOf(part(x, from, from + 0.04)) / midiHz(note)))
  expect(centsOff(0.19, 83)).toBeLessThan(4)
  expect(centsOff(0.24, 81)).toBeLessThan(4)
})

test('a ragged path keeps its ends, runs forwards and only ever dips', () => {
  const path = ragged(swelling(0.01, 4), 0.3, 0.1)
  expect([path[0], path[path.length - 1]].flat()).toEqual([0, 0, 4, 1])
  expect(path.every(([at], i) => i === 0 || at > path[i - 1][0])).toBe(true)
  const levels = path.slice(1, -1).map(([, level]) => level)
  expect(Math.min(...levels)).toBeCloseTo(0.7, 1)
  expect(Math.max(...levels)).toBeLessThanOrEqual(1)
})

test('a patter follows its shape from its own start, and is cut at its end', async () => {
  const shape = (s: number) => (s < 0.5 ? 0 : 1)
  const x = await hear(1.5, c =>
    patter(c, c.destination, 0.25, { dur: 1, rate: 600, ms: [5, 9], gain: 1, shape }),
  )
  expect(loudest(part(x, 0, 0.75))).toBe(0)
  expect(loudest(part(x, 0.75, 1.25))).toBeGreaterThan(0.5)
  expect(loudest(part(x, 1.251, 1.5))).toBe(0)
})

test('a bubble comes in without a click, and rises as it fades', async () => {
  // One middling bubble at 0.5 s: 1000 Hz, climbing by 0.65 of that over 0.1 s.
  Math.random = () => 0.5
  const x = await hear(1, c =>
    bubbles(c, c.destination, 0, { dur: 1, rate: 1, f: [500, 2000], ms: [50, 150], rise: 1, gain: 1 }),
  )
  expect(loudest(part(x, 0, 0.5003))).toBeLessThan(loudest(x) / 3)
  expect(pitchOf(part(x, 0.5, 0.52)) / 1065).toBeCloseTo(1, 1)
  expect(pitchOf(part(x, 0.58, 0.6)) / 1585).toBeCloseTo(1, 1)
  expect(loudest(part(x, 0.595, 1))).toBeLessThan(loudest(x) / 100)
})
