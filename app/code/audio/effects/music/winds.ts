// Flute, kazoo, accordion and harmonica. Notes are MIDI numbers.
import { crunchInto, type Formant, midiHz, noise, type Path, voiceTone } from '../../blocks'
import { filterInto, placed, type Recipe, times, valueAt, wobble } from '../kit'
import { held } from './props'

/**
 * Each recipe schedules a short tune on the audio clock from `t`, with `p` multiplying the
 * frequency of its notes. Helpers turn one note into several layers that share its timing: `flute`
 * adds a quiet octave and breath noise, and `reeds` stacks detuned squares on a sawtooth. A recipe
 * first builds the nodes its notes run into, such as a crunch, a left and a right place or a
 * moving filter, and then loops over its melody.
 */
function breath(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number, v: number) {
  noise(c, out, t, { dur: dur + 0.06, gain: 0.035 * v, attack: 0.01, hold: 0.6 * dur, bp: { f: 2 * f, q: 2 } })
}

function flute(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number, v: number) {
  held(c, out, t, dur, 0.06, { f, gain: 0.26 * v, attack: 0.025 })
  held(c, out, t, dur, 0.06, { type: 'triangle', f: 2 * f, gain: 0.03 * v, attack: 0.025 })
  breath(c, out, t, f, dur, v)
}

/** Shakes a second. */
const TRILL_SPEED: Path = [[0, 9], [0.92, 16]]

/**
 * The pitch of a trill that begins on its upper note. A square wave on the frequency would fall short of both
 * notes: it is scaled so that the ripples at its edges, and not its flat parts, reach 1.
 */
function trill(high: number, low: number, dur: number): Path {
  // Each half of a shake puts down two points at one pitch, the second 1 ms before the next half
  // begins. That makes a staircase with very short slides; with one point per half the pitch would
  // glide all the time. At the start the speed is 9, so the first half lasts 0.5 / 9 = 0.056 s; at
  // speed 16 it is down to 0.031 s.
  const path: [number, number][] = []
  for (let i = 0, at = 0; at < dur; i++) {
    const f = i % 2 ? low : high
    path.push([at, f])
    at += 0.5 / valueAt(TRILL_SPEED, at)
    path.push([at - 0.001, f])
  }
  return path
}

export const fluteTrill: Recipe = (c, out, t, p) => {
  const hz = (note: number) => midiHz(note) * p
  flute(c, out, t, hz(76), 0.07, 0.8)
  flute(c, out, t + 0.09, hz(79), 0.07, 0.9)

  // 1.02 is the 0.95 and the 0.07 handed to `held` below, added up. The three change together.
  const fcurve = trill(hz(83), hz(81), 1.02)
  held(c, out, t + 0.18, 0.95, 0.07, { fcurve, gain: 0.26, attack: 0.03 })
  // Doubling the finished path, rather than making a second trill, keeps the octave changing note
  // at the same instants.
  held(c, out, t + 0.18, 0.95, 0.07, { type: 'triangle', fcurve: times(fcurve, 2), gain: 0.035, attack: 0.03 })
  breath(c, out, t + 0.18, hz(81), 0.95, 1)

  flute(c, out, t + 1.17, hz(88), 0.16, 1)
}

const KAZOO: Formant[] = [[1100, 2, 1], [2500, 3, 0.7], [600, 2, 0.5]]

export const kazooTune: Recipe = (c, out, t, p) => {
  const paper = crunchInto(c, out, { amount: 3, tone: 4500, gain: 0.3 })
  // `dur` is the sung length, and 0.05 s is added for the tail. Notes start 0.17 s apart and last
  // 0.13 + 0.05 = 0.18 s, so each runs slightly into the next.
  const hum = (dur: number) => ({ dur: dur + 0.05, gain: 0.5, attack: 0.02, hold: 0.8 * dur, formants: KAZOO })
  for (const [i, note] of [72, 72, 76, 72].entries()) {
    // Each note scoops up from 0.9 of its pitch: 72 is 523 Hz, so it starts near 471 Hz and
    // arrives after 0.05 s.
    voiceTone(c, paper, t + 0.17 * i, { ...hum(0.13), fcurve: times([[0, 0.9], [0.05, 1]], midiHz(note) * p) })
  }

  // The last note wavers, and runs out of puff.
  const f = midiHz(79) * p
  voiceTone(c, paper, t + 0.68, {
    ...hum(0.75), fcurve: times([[0, 0.9], [0.06, 1], [0.55, 1], [0.75, 0.8]], f),
    vib: { rate: 6, depth: 0.012 * f },
  })
}

/** The four reeds of one key, tuned a little apart. */
function reeds(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number, v: number) {
  // Cents, not hertz. At 440 Hz the outer two lie near 437 and 443.6 Hz, and beat slowly against
  // the middle one.
  for (const detune of [-12, 0, 14]) {
    held(c, out, t, dur, 0.06, {
      type: 'square', f, detune, gain: 0.06 * v, attack: 0.03, bp: { f: 1600, q: 0.8 },
    })
  }
  held(c, out, t, dur, 0.06, { type: 'sawtooth', f, gain: 0.04 * v, attack: 0.03, lp: 3000 })
}

const WALTZ_BARS = [{ bass: 48, chord: [52, 55, 60] }, { bass: 43, chord: [53, 55, 59] }]
/**
 * Start and length are in beats. The last note ends on beat 6, where the closing chord comes in.
 */
const WALTZ_TUNE: [note: number, start: number, beats: number][] = [
  [76, 0, 1], [79, 1, 1], [84, 2, 1],
  [83, 3, 1.5], [81, 4.5, 0.5], [79, 5, 1],
]

export const accordion: Recipe = (c, out, t, p) => {
  const beat = 0.27
  const [buttons, keys] = [placed(c, out, t, -0.4), placed(c, out, t, 0.4)]
  // `start` counts beats but `dur` is in seconds, so callers multiply their lengths by `beat`
  // themselves.
  const press = (hand: AudioNode, notes: number[], start: number, dur: number, v: number) => {
    for (const note of notes) reeds(c, hand, t + start * beat, midiHz(note) * p, dur, v)
  }

  for (const [bar, { bass, chord }] of WALTZ_BARS.entries()) {
    press(buttons, [bass], 3 * bar, 0.7 * beat, 1.3)
    for (const after of [1, 2]) press(buttons, chord, 3 * bar + after, 0.4 * beat, 0.65)
  }
  // A tenth of each note is left silent to part it from the next: 1.5 beats take 0.405 s and sound
  // for 0.365 s.
  for (const [note, start, beats] of WALTZ_TUNE) press(keys, [note], start, 0.9 * beats * beat, 1.4)
  press(buttons, [48, 52, 55, 60], 6, 0.5, 1)
  press(keys, [84], 6, 0.5, 1.1)

  // The bellows.
  noise(c, out, t, { dur: 2.3, gain: 0.015, attack: 0.1, hold: 1.8, bp: { f: 900, q: 0.6 } })
}

/** A note is bent up from `bend` times its pitch. */
const BLUES: [note: number, at: number, dur: number, bend: number][] = [
  [74, 0, 0.4, 0.94], [71, 0.46, 0.18, 1], [74, 0.68, 0.18, 1], [67, 0.9, 0.85, 0.97],
]

export const harmonica: Recipe = (c, out, t, p) => {
  // Cupped hands open and close.
  const wah = filterInto(c, out, t, 'bandpass', 1500, 1.2)
  wobble(c, wah.frequency, t, 1.8, { rate: 5.5, depth: 700 })

  for (const [note, at, dur, bend] of BLUES) {
    // The bend is a ratio, so it suits any note: 74 is 587 Hz, and from 0.94 it climbs from 552 Hz
    // in 0.12 s. A bend of 1 gives a level path.
    const reed = { fcurve: times([[0, bend], [0.12, 1]], midiHz(note) * p), attack: 0.03 }
    for (const detune of [-6, 6]) held(c, wah, t + at, dur, 0.07, { ...reed, type: 'square', detune, gain: 0.2 })
    held(c, wah, t + at, dur, 0.07, { ...reed, type: 'sawtooth', gain: 0.14 })
    // The breath goes to `out` and not to `wah`, so the moving filter leaves it alone.
    noise(c, out, t + at, { dur: dur + 0.07, gain: 0.012, attack: 0.03, hold: 0.7 * dur, bp: 3000 })
  }
}
