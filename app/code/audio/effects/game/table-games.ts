// Dice, cards, a prize wheel and a kitchen timer.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { placed, type Recipe, shaped } from '../kit'
import { ding, knock } from './props'

/** Four shakes in the hand, then two dice bounce across the table. */
export const diceRoll: Recipe = (c, out, t) => {
  const click = (into: AudioNode, at: number, v: number) => knock(c, into, t + at, rand(2200, 3600), v, 0.02)
  for (const shake of [0, 0.13, 0.26, 0.39]) {
    for (let i = 0; i < 4; i++) click(out, shake + 0.022 * i + rand(0.012), rand(0.25, 0.5))
  }

  for (const [thrown, pan] of [[0.62, -0.45], [0.67, 0.45]]) {
    const die = placed(c, out, t, pan)
    let gap = rand(0.14, 0.18)
    for (let bounce = 0, at = thrown; bounce < 8 && at < 1.6; bounce++) {
      const v = 0.85 ** bounce
      click(die, at, 0.9 * v)
      tone(c, die, t + at, { f: 260, f2: 180, dur: 0.04, gain: 0.22 * v })
      at += gap
      gap *= rand(0.75, 0.95)
    }
  }
}

export const cardShuffle: Recipe = (c, out, t) => {
  // The two halves are riffled into each other, ever faster.
  const halves = [placed(c, out, t, -0.5), placed(c, out, t, 0.5)]
  for (let card = 0, at = 0; at < 0.55; card++) {
    noise(c, halves[card % 2], t + at, {
      dur: 0.008, gain: 0.35 + 0.35 * at, bp: { f: 3200 * rand(0.85, 1.15), q: 1.2 },
    })
    at += Math.max(0.007, 0.024 * 0.955 ** card) * rand(0.8, 1.2)
  }

  // They cascade, and the pack is squared on the table.
  noise(c, out, t + 0.7, {
    dur: 0.32, gain: 0.45, attack: 0.08, hold: 0.1,
    bp: { f: 3800, f2: 1800 }, am: { rate: 70, depth: 0.8, type: 'sawtooth' },
  })
  knock(c, out, t + 1.12, 480, 0.6, 0.04)
  knock(c, out, t + 1.24, 520, 0.7, 0.04)
}

/** As many as pass the pointer in three seconds. */
const PEGS = 23

export const wheelSpin: Recipe = (c, out, t) => {
  let at = t
  for (let peg = 0; peg < PEGS; peg++) {
    const winner = peg === PEGS - 1
    knock(c, out, at, peg % 2 ? 1900 : 2100, winner ? 1 : 0.55 + (0.3 * peg) / PEGS, 0.03)
    tone(c, out, at, { f: 600, f2: 500, dur: 0.03, gain: winner ? 0.2 : 0.1 })
    at += 0.045 * 1.09 ** peg
  }

  const whirr = shaped(c, out, t, [[0, 0], [0.05, 1], [1.5, 0.4], [2.9, 0]])
  noise(c, whirr, t, { dur: 3, gain: 0.08, hold: 2.9, bp: { f: 900, f2: 300 } })
}

/** The clock ticks faster and faster, and its bell goes off. */
export const timesUp: Recipe = (c, out, t, p) => {
  for (const [i, at] of [0, 0.3, 0.55, 0.75, 0.9, 1].entries()) {
    knock(c, out, t + at, i % 2 ? 1300 : 1700, 0.5 + 0.06 * i, 0.03)
  }
  for (let strike = 0; strike < 14; strike++) {
    const at = t + 1.1 + 0.045 * strike
    ding(c, out, at, 2100 * p, 0.75, 0.14)
    noise(c, out, at, { dur: 0.008, gain: 0.14, hp: 4000 })
  }
  ding(c, out, t + 1.73, 2100 * p, 0.8, 0.16)
}
