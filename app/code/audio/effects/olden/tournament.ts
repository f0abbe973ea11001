// Knights' horses, and the joust.
import { rand } from '../../../core/chance'
import { crunchInto, noise, tone } from '../../blocks'
import {
  anywhere, CUP, crowd, fadeOut, gallop, hiss, PLATE, passingBy, placed, type Recipe, rap, ring, snort, thump,
  tick,
} from '../kit'

export const gallopPast: Recipe = (c, out, t) => {
  const { near, where } = passingBy({ closest: 1.5, linger: 0.5, speed: 0.8, far: 0.12 })
  gallop(c, out, t, { to: 3, stride: 0.38, near, where })

  // While it is close, its breath and its harness are heard too.
  for (const at of [0.9, 1.28, 1.66, 2.04]) {
    const horse = placed(c, out, t, where(at))
    hiss(c, horse, t + at + 0.2, { shape: [[0, 0], [0.04, 1], [0.14, 0]], band: 900, gain: 0.25 * near(at) })
    for (let i = 0; i < 3; i++) ring(c, horse, t + at + rand(0.3), rand(2800, 4800), CUP, 0.1, 0.03 * near(at))
  }
}

/** It snorts, stamps twice, shakes its harness and snorts again. */
export const warHorse: Recipe = (c, out, t) => {
  snort(c, out, t, 0.6, 0.6)

  for (const [at, v] of [[0.74, 1], [1.06, 0.8]]) {
    thump(c, out, t + at, { f: 85, dur: 0.22, gain: 0.42 * v, knock: 0.9, slap: 0.9, slapHz: 700 })
    tone(c, out, t + at, { f: 520, f2: 360, dur: 0.06, gain: 0.2 * v, attack: 0.001 })
  }
  for (let i = 0; i < 9; i++) {
    ring(c, anywhere(c, out, 0.3), t + 1 + rand(0.45), rand(2600, 5200), CUP, rand(0.1, 0.22), rand(0.06, 0.11))
  }

  snort(c, out, t + 1.42, 0.42, 0.45)
}

export const joust: Recipe = (c, out, t) => {
  // A knight charges from either end.
  const near = (s: number) => 0.2 + 0.8 * Math.min(1, s / 1.9) ** 1.5
  gallop(c, out, t, { to: 1.9, stride: 0.36, near, where: s => -0.9 + 0.42 * s })
  gallop(c, out, t, { from: 0.13, to: 1.9, stride: 0.34, near, where: s => 0.9 - 0.42 * s })

  // A lance breaks on a shield, and the splinters fly.
  const hit = t + 2
  const shield = crunchInto(c, out, { amount: 2, tone: 3500, gain: 0.34 })
  thump(c, shield, hit, { f: 115, dur: 0.3, gain: 0.6, knock: 1, slap: 1, slapHz: 1300 })
  noise(c, out, hit, { dur: 0.06, gain: 0.3, attack: 0.001, bp: { f: 2200, q: 0.7 } })
  rap(c, out, hit, 950, 380, 0.07, 0.3)
  ring(c, out, hit, 390, PLATE, 0.5, 0.1)
  for (let i = 0; i < 12; i++) {
    const splinter = anywhere(c, out, 0.6)
    const at = hit + 0.03 + rand(0.42) ** 1.3
    tick(c, splinter, at, rand(1200, 3600), rand(0.2, 0.5), 0.02)
    tone(c, splinter, at, {
      type: 'triangle', f: rand(500, 1100), dur: 0.03, gain: rand(0.05, 0.14), attack: 0.001,
    })
  }

  // The winner rides on, to cheers.
  gallop(c, out, t, {
    from: 2.12, to: 2.9, stride: 0.36, near: s => 0.6 - 0.55 * (s - 2.1), where: s => 0.1 + 0.9 * (s - 2.1),
  })
  crowd(c, fadeOut(c, out, t, 4.7, 0.5), t + 2.15, {
    swell: [[0, 0], [0.3, 1], [1.5, 0.85], [2.5, 0]], voices: 16, gain: 1.7,
  })
}
