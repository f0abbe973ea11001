// The jungle: insects all around, and one voice after another from deep among the trees.
import { type Formant, noise, tone, voiceTone } from '../../blocks'
import { fadeOut, hallInto, placed, type Recipe, shaped, times } from '../kit'
import { bubbles, ragged } from './props'

/** A whine around `f` Hz, chopped `rate` times a second. */
function cicadas(c: BaseAudioContext, out: AudioNode, t: number, f: number, rate: number) {
  const loudness = ragged([[0, 0], [0.4, 0.6], [1.2, 1], [2, 0.5], [2.9, 1], [4, 0.6]], 0.3, 0.15)
  // Both noises play into this one gain, so they swell together. The path is drawn on each call,
  // which lets the insects on the left and right drift apart.
  const swell = shaped(c, out, t, loudness)
  const drone = { dur: 3.95, attack: 0.05, hold: 3.8 }
  noise(c, swell, t, { ...drone, gain: 0.25, bp: { f, q: 5 }, am: { rate, depth: 1, type: 'square' } })
  // A fainter second band, higher and chopped faster: for 5200 Hz and 95 a second it lies at 7280
  // Hz with 142.5 a second.
  noise(c, swell, t, { ...drone, gain: 0.1, bp: { f: 1.4 * f, q: 6 }, am: { rate: 1.5 * rate, depth: 1 } })
}

/** Six whoops, each higher, louder and sooner than the last. */
function gibbon(c: BaseAudioContext, out: AudioNode, t: number, p: number) {
  const whoop = { dur: 0.15, attack: 0.02, hold: 0.07 }
  // The gaps shrink from 0.25 to 0.13 s. A whoop lasts 0.15 s, so the last two overlap a little.
  // The first starts at 640 Hz and the last at 990, before `p`, and each leaps to 1.9 times its
  // start.
  for (const [k, at] of [0, 0.25, 0.47, 0.66, 0.82, 0.95].entries()) {
    const fcurve = times([[0, 1], [0.09, 1.9], [0.13, 1.7]], (640 + 70 * k) * p)
    tone(c, out, t + at, { ...whoop, fcurve, gain: 0.15 + 0.012 * k })
    tone(c, out, t + at, { ...whoop, type: 'triangle', fcurve: times(fcurve, 2), gain: 0.03 })
  }
}

function toucan(c: BaseAudioContext, out: AudioNode, t: number, p: number) {
  for (let knock = 0; knock < 5; knock++) {
    tone(c, out, t + 0.14 * knock, { f: 980 * p, f2: 900 * p, dur: 0.05, gain: 0.12, attack: 0.002 })
  }
}

/**
 * The square chopping, 75 times a second, roughens the squawk. `p` moves the pitch but not the
 * filter at 2400 Hz.
 */
function parrot(c: BaseAudioContext, out: AudioNode, t: number, p: number) {
  tone(c, out, t, {
    type: 'sawtooth', fcurve: times([[0, 800], [0.06, 1150], [0.3, 850]], p),
    dur: 0.32, gain: 0.34, attack: 0.02, hold: 0.2,
    bp: { f: 2400, q: 2 }, am: { rate: 75, depth: 0.8, type: 'square' },
  })
}

const OO: Formant[] = [[380, 4, 1], [800, 5, 0.4]]
const AH: Formant[] = [[900, 4, 1], [1400, 5, 0.6]]
/**
 * Calls start 0.17 s apart in `monkey`, and the longest here lasts 0.16 s, so they stay separate.
 * The last two switch to the higher bands of `AH` as the pitch jumps.
 */
const HOOTS: [hz: number, dur: number, mouth: Formant[]][] = [
  [380, 0.1, OO], [400, 0.1, OO], [430, 0.1, OO], [560, 0.13, AH], [600, 0.16, AH],
]

function monkey(c: BaseAudioContext, out: AudioNode, t: number, p: number) {
  for (const [k, [hz, dur, formants]] of HOOTS.entries()) {
    voiceTone(c, out, t + 0.17 * k, { f: hz * p, f2: 1.15 * hz * p, dur, gain: 0.55, attack: 0.02, formants })
  }
}

/**
 * The voices take turns: gibbon from 0.2 to 1.3 s, toucan from 1.5 to 2.1, parrot from 2.3 to 2.6,
 * monkey from 2.85 to 3.7. A longer call would run into the next one. The insects and drips carry
 * on underneath.
 */
export const jungle: Recipe = (c, out, t, p) => {
  const near = fadeOut(c, out, t, 4, 0.5)
  cicadas(c, placed(c, near, t, -0.7), t, 5200, 95)
  cicadas(c, placed(c, near, t, 0.7), t, 5900, 110)

  // The hall feeds `near`, so the distant voices echo but still obey the common fade. The cicadas
  // skip it and sound close.
  const canopy = hallInto(c, near, { seconds: 1.4, wet: 0.8 })
  const far = (pan: number) => placed(c, canopy, t, pan)
  gibbon(c, far(-0.5), t + 0.2, p)
  toucan(c, far(0.4), t + 1.5, p)
  parrot(c, far(0.7), t + 2.3, p)
  monkey(c, far(-0.25), t + 2.85, p)
  // The leaves drip.
  bubbles(c, far(0.1), t, { dur: 3.8, rate: 4, f: [900, 2200], ms: [25, 50], rise: 0.6, gain: 0.09 })
}
