// Swords and bows.
import { fmTone, noise, type Path, tone } from '../../blocks'
import { pluck } from '../../strings'
import { steel } from './bells'
import { thump, tick } from './knocks'
import { times } from './paths'
import { placed } from './routes'
import { hiss } from './sources'

/** Two blades meet. */
export function clash(c: BaseAudioContext, out: AudioNode, t: number, { f = 640, dur = 0.8, gain = 0.15 } = {}) {
  const attack = 0.001
  noise(c, out, t, { dur: 0.025, gain: 1.5 * gain, attack, hp: 3000 })
  noise(c, out, t, { dur: 0.08, gain: 1.2 * gain, attack, bp: { f: 4300, q: 0.8 } })
  tone(c, out, t, { type: 'triangle', f: 0.75 * f, f2: 0.5 * f, dur: 0.05, gain: 1.4 * gain, attack })

  steel(c, out, t, f, dur, gain)
  steel(c, out, t, 1.19 * f, 0.75 * dur, 0.7 * gain)
  fmTone(c, out, t, { f: 3.1 * f, ratio: 1.41, index: 5, index2: 0.3, dur: 0.16, gain: 0.7 * gain, attack })
}

/** Something cuts the air on its way between two places; `lift` raises its pitch. */
export function swish(
  c: BaseAudioContext, out: AudioNode, t: number, dur: number,
  { from = -0.7, to = 0.7, lift = 1, gain = 0.8 } = {},
) {
  const across = placed(c, out, t, [[0, from], [dur, to]])
  const arc = (start: number, top: number, end: number): Path => [[0, start], [0.55 * dur, top], [dur, end]]
  const shape = arc(0, 1, 0)
  hiss(c, across, t, { shape, band: times(arc(900, 4200, 1500), lift), q: 2.2, gain })
  hiss(c, across, t, { shape, band: arc(5000, 9000, 6000), gain: 0.2 * gain })
}

/** A bowstring is let go. */
export function twang(c: BaseAudioContext, out: AudioNode, t: number, f: number, gain: number) {
  const am = { rate: 70, depth: 0.7 }
  pluck(c, out, t, { f, dur: 0.25, gain: 1.2 * gain, bright: 0.7, damp: 0.9 })
  tone(c, out, t, { type: 'triangle', f: 1.5 * f, f2: f, dur: 0.14, gain: 0.8 * gain, attack: 0.001, am })
  tick(c, out, t, 2400, gain, 0.02)
}

/** An arrow hits wood, and quivers for `quiver` seconds. */
export function thunk(
  c: BaseAudioContext, out: AudioNode, t: number, { f = 170, gain = 0.5, quiver = 0.5 } = {},
) {
  thump(c, out, t, { f, dur: 0.13, gain, knock: 0.9, slap: 0.5, slapHz: 1200 })
  if (!quiver) return
  tone(c, out, t + 0.01, {
    type: 'triangle', f: 1.45 * f, f2: 1.3 * f, dur: quiver,
    gain: 0.3 * gain, attack: 0.004, hold: 0.35 * quiver, am: { rate: 31, depth: 1 },
  })
}
