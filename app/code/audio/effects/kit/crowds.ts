// Many people at once: armies, feasts and audiences.
import { pick, rand } from '../../../core/chance'
import { type Formant, type Path, voiceTone } from '../../blocks'
import { lengthOf, steady, times } from './paths'
import { placed, shaped } from './routes'
import { hiss } from './sources'
import { flickerInto } from './wobbles'

/** Five vowels for the `formants` of people who chatter. */
export const TALK: readonly (readonly Formant[])[] = [
  [[700, 5, 1], [1200, 6, 0.6]],
  [[420, 5, 1], [2000, 6, 0.5]],
  [[460, 5, 1], [900, 6, 0.5]],
  [[600, 5, 1], [1700, 6, 0.5]],
  [[320, 5, 1], [900, 6, 0.4]],
]

export interface Shout {
  f: number
  /** The voice climbs to this many times `f`. */
  rise: number
  dur: number
  gain: number
  /** Multiplies the mouth's frequencies: above 1 for smaller people. */
  size: number
}

/** One drawn-out "yaay". */
export function shout(c: BaseAudioContext, out: AudioNode, t: number, { f, rise, dur, gain, size }: Shout) {
  const top = f * rise
  voiceTone(c, out, t, {
    fcurve: [[0, f], [0.25 * dur, top], [0.7 * dur, 0.97 * top], [dur, 0.8 * top]],
    vib: { rate: rand(4.5, 7), depth: 0.02 * f },
    dur, gain, attack: 0.15 * dur, hold: 0.5 * dur,
    formants: [[780 * size, 4, 1], [1250 * size, 5, 0.6], [2600 * size, 6, 0.3]],
    fromFormants: [[550 * size], [1900 * size]],
    glide: 0.4,
  })
}

export interface Crowd {
  /** The loudness of the roar, not of the shouts; its last point is the end. */
  swell: Path
  /** How many shouts stand out, and between which pitches they begin. */
  voices: number
  low?: number
  high?: number
  /** The part of the length in which shouts begin. */
  spread?: number
  gain?: number
  /** Deals the shouts to the six seats in turn, as in an army's line, and not by chance. */
  inTurn?: boolean
}

/** A roar from both sides, with single shouts in it. */
export function crowd(c: BaseAudioContext, out: AudioNode, t: number, o: Crowd) {
  const { swell, voices, low = 150, high = 460, spread = 0.6, gain = 1, inTurn = false } = o
  const len = lengthOf(swell)
  for (const side of [-0.6, 0.6]) {
    const roar = flickerInto(c, shaped(c, placed(c, out, t, side), t, times(swell, gain)), t, len, 4, 0.3)
    hiss(c, roar, t, { shape: steady(len), band: 1000, q: 0.5, gain: 0.2 })
    hiss(c, roar, t, { shape: steady(len), band: 2600, gain: 0.08 })
  }

  const seats = [-0.9, -0.5, -0.15, 0.15, 0.5, 0.9].map(pan => placed(c, out, t, pan))
  for (let i = 0; i < voices; i++) {
    const at = rand(len * spread)
    shout(c, inTurn ? seats[i % seats.length] : pick(seats), t + at, {
      f: rand(low, high),
      rise: rand(1.15, 1.45),
      dur: Math.min(rand(0.7, 1.3), len - at - 0.05),
      gain: rand(0.1, 0.2) * gain,
      size: rand(0.85, 1.2),
    })
  }
}

/** Six seats across a theatre or a stadium, from left to right, to `pick` from. */
export const stalls = (c: BaseAudioContext, out: AudioNode, t: number) =>
  [-0.9, -0.55, -0.2, 0.2, 0.55, 0.9].map(pan => placed(c, out, t, pan))

/** A man or a woman of the audience: the pitch of the voice, and the `size` for `say`. */
export const someone = () =>
  rand() < 0.5 ? { f: rand(105, 160), size: rand(0.88, 1) } : { f: rand(195, 300), size: rand(1.04, 1.18) }
