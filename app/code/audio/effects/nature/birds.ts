// Birds at dawn, in the wood and over the meadow. What plays into a hall is far away; the rest is near.
import { rand, randInt } from '../../../core/chance'
import { noise, type Path, tone } from '../../blocks'
import { fadeOut, hallInto, hiss, placed, type Recipe, rap, times } from '../kit'
import { bothSides, patter, ragged } from './props'

/** Whistled notes, each gliding between two pitches; the `gap` after one is 0.03 s unless given. */
type Phrase = readonly (readonly [from: number, to: number, dur: number, gap?: number])[]

/**
 * Plays the notes one after another by moving its own copy of `t` past each note and its gap; the
 * caller's time is unchanged. The gap after the last note has no effect. The attack is 0.01 s
 * except for notes shorter than 0.03 s, where a third of the note keeps it from taking up the
 * whole length.
 */
function birdSong(c: BaseAudioContext, out: AudioNode, t: number, phrase: Phrase, gain: number, p: number) {
  for (const [from, to, dur, gap = 0.03] of phrase) {
    tone(c, out, t, { f: from * p, f2: to * p, dur, gain, attack: Math.min(0.01, dur / 3), hold: 0.45 * dur })
    t += dur + gap
  }
}

// ---------------------------------------------------------------- dawn

const BLACKBIRD: Phrase = [
  [1900, 2300, 0.16, 0.04], [2500, 2100, 0.14, 0.06], [1750, 1800, 0.2, 0.04],
  [2200, 2900, 0.12, 0.02], [3400, 2600, 0.07, 0.02], [3900, 3100, 0.05],
]
const BLACKBIRD_AGAIN: Phrase = [
  [2300, 1900, 0.18, 0.05], [1800, 2400, 0.15, 0.04],
  [2600, 2650, 0.12, 0.05], [2000, 1700, 0.22], [3600, 4200, 0.05],
]
const ROBIN: Phrase = [
  [5200, 4300, 0.06], [4600, 5600, 0.05], [6000, 5000, 0.08, 0.05],
  [3800, 4400, 0.1, 0.02], [5400, 5300, 0.1, 0.04], [4800, 3600, 0.07, 0.02], [4100, 4900, 0.06],
]
/**
 * Two notes and the default gap take 0.1 + 0.03 + 0.11 = 0.24 s. The calls in `dawnChorus` start
 * 0.3 s apart, which leaves a short breath between them.
 */
const GREAT_TIT: Phrase = [[4300, 4200, 0.1], [3300, 3250, 0.11]]
/** It tumbles downstairs, ever faster, and ends with a flourish. */
const CHAFFINCH: Phrase = [
  ...Array.from({ length: 9 }, (_, k): Phrase[number] => [
    5400 - 240 * k, 4600 - 240 * k, 0.055 - 0.002 * k, 0.03 - 0.002 * k,
  ]),
  [3000, 4200, 0.06, 0.01], [4200, 2800, 0.09],
]
/**
 * Unlike a `Phrase`, each note has its own start, which allows the long rest after 1.57 s. The
 * last two notes are the first two again, 2.25 s later.
 */
const WOOD_PIGEON: [at: number, hz: number, dur: number][] = [
  [0.45, 470, 0.25], [0.8, 520, 0.42], [1.32, 460, 0.25], [2.7, 470, 0.25], [3.05, 520, 0.42],
]

/**
 * Soloists sing at fixed times so that their phrases can be told apart, and a crowd of random
 * chirps fills in behind them. The latest random start is about 3.7 s and those notes last at most
 * 0.1 s, so they end within the 4 s.
 */
export const dawnChorus: Recipe = (c, out, t, p) => {
  // The hall plays into the fade, not the other way round, so its echoes die away with the birds.
  const garden = hallInto(c, fadeOut(c, out, t, 4, 0.5, 1.4), { seconds: 1.2, wet: 0.7 })
  const perch = (pan: number) => placed(c, garden, t, pan)
  // `map` also passes an index, which `perch` ignores because it takes one parameter. A second
  // parameter there would receive that index.
  const [blackbird, robin, tit, finch, pigeon] = [-0.5, 0.6, 0.2, -0.2, -0.8].map(perch)

  birdSong(c, blackbird, t + 0.1, BLACKBIRD, 0.12, p)
  birdSong(c, blackbird, t + 2.35, BLACKBIRD_AGAIN, 0.12, p)
  birdSong(c, robin, t + 0.95, ROBIN, 0.08, p)
  // A robin never sings quite the same thing twice.
  birdSong(c, robin, t + 3.05, [...ROBIN.slice(3), ...ROBIN.slice(0, 3)], 0.08, 1.04 * p)
  for (const at of [1.5, 1.8, 2.1, 2.4]) birdSong(c, tit, t + at, GREAT_TIT, 0.07, p)
  birdSong(c, finch, t + 2, CHAFFINCH, 0.07, p)
  for (const [at, hz, dur] of WOOD_PIGEON) {
    tone(c, pigeon, t + at, {
      f: hz * p, f2: 0.93 * hz * p, dur, gain: 0.08, attack: 0.06, hold: 0.4 * dur, am: { rate: 24, depth: 0.3 },
    })
  }

  // Four places are made once and dealt out in turn by the `% 4` below, instead of one for each
  // chirp.
  const hedge = [-0.9, -0.3, 0.4, 0.9].map(perch)
  for (let sparrow = 0; sparrow < 9; sparrow++) {
    // Each chirp leaps to 1.4 times its pitch and drops below where it began: from 3400 Hz to 4760
    // and then 3060, within 0.06 s.
    tone(c, hedge[sparrow % 4], t + rand(3.6), {
      fcurve: times([[0, 1], [0.025, 1.4], [0.06, 0.9]], rand(3000, 3800) * p),
      dur: 0.07, gain: rand(0.025, 0.06), attack: 0.008,
    })
  }
  // These are quieter than the sparrows, 0.025 at the loudest where a sparrow starts at 0.025. The
  // end pitch is drawn from 0.75 to 1.3 times the first, so some glide down and some up.
  for (let neighbour = 0; neighbour < 28; neighbour++) {
    const f = rand(2600, 6500) * p
    const dur = rand(0.04, 0.1)
    tone(c, hedge[neighbour % 4], t + rand(3.7), {
      f, f2: f * rand(0.75, 1.3), dur, gain: rand(0.01, 0.025), attack: 0.01, hold: 0.4 * dur,
    })
  }
}

// ---------------------------------------------------------------- the wood

/** Thirteen blows, which slow down and tire. */
function woodpecker(c: BaseAudioContext, trunk: AudioNode, t: number, p: number) {
  for (let k = 0; k < 13; k++) {
    // The squared term widens the gaps, from 0.048 s between the first two blows to 0.061 s
    // between the last two. The final blow falls at about 0.65 s.
    const at = t + 0.047 * k + 0.0006 * k * k
    // The last blow, at k = 12, has 0.94 ** 12, or about 0.48 of the first one's strength.
    const v = 0.94 ** k
    rap(c, trunk, at, 950 * p, 700 * p, 0.025, 0.32 * v)
    noise(c, trunk, at, { dur: 0.012, gain: 0.13 * v, bp: { f: 1700, q: 2 } })
  }
}

/**
 * Two notes a major third apart, 587 down to 466 Hz. Each has a faint octave above it that stops
 * after 0.8 of the length, so the end of the note is the plainer tone.
 */
function cuckoo(c: BaseAudioContext, out: AudioNode, t: number, p: number) {
  for (const [at, hz, dur] of [[0, 587, 0.16], [0.24, 466, 0.32]]) {
    tone(c, out, t + at, { f: hz * p, dur, gain: 0.11, attack: 0.03, hold: 0.5 * dur })
    tone(c, out, t + at, { f: 2 * hz * p, dur: 0.8 * dur, gain: 0.02, attack: 0.03 })
  }
}

const WARBLER: Phrase = [[3200, 3900, 0.07], [3900, 3000, 0.08, 0.05], [3500, 3600, 0.12]]
const WARBLER_AGAIN: Phrase = [
  [3900, 3000, 0.08, 0.04], [3200, 3900, 0.07], [4200, 3400, 0.06], [3500, 3600, 0.14],
]

export const woodland: Recipe = (c, out, t, p) => {
  // `near` is the dry way out, and `far` is a hall that feeds into it. Both therefore share the
  // one fade at the end.
  const near = fadeOut(c, out, t, 4, 0.5, 1.2)
  const far = hallInto(c, near, { seconds: 1.2, wet: 0.6 })
  for (const foliage of bothSides(c, near, 0.7)) {
    // Drawn anew for each side, so left and right do not move in step. Within a side the hiss and
    // the clicks share it, and so rise and fall as one gust.
    const shape = ragged([[0, 0], [0.5, 0.6], [1.4, 1], [2.3, 0.4], [3.2, 0.8], [4, 0.5]], 0.4, 0.08)
    hiss(c, foliage, t, { shape, band: 3000, q: 0.5, rate: 0.5, gain: 0.06 })
    patter(c, foliage, t, { dur: 4, rate: 70, ms: [1, 6], power: 2.5, hp: 2000, lp: 8000, gain: 0.14, shape })
  }

  const [trunk, treetop, bush] = [-0.6, 0.7, 0.2].map(pan => placed(c, far, t, pan))
  for (const at of [0.35, 2.55]) woodpecker(c, trunk, t + at, p)
  // A call takes 0.24 + 0.32 = 0.56 s, so the first is over by 1.81 s, ahead of the second.
  for (const at of [1.25, 2.05]) cuckoo(c, treetop, t + at, p)
  birdSong(c, bush, t + 0.05, WARBLER, 0.07, p)
  birdSong(c, bush, t + 3.25, WARBLER_AGAIN, 0.07, p)

  // Somebody treads on a twig.
  noise(c, placed(c, near, t, -0.2), t + 3.1, { dur: 0.02, gain: 0.3, bp: { f: 2200, q: 1.5 } })
}

// ---------------------------------------------------------------- the meadow

/** It makes up a note, sings it a few times over, and makes up the next. */
function skylark(c: BaseAudioContext, sky: AudioNode, t: number, p: number) {
  // Both loops move the same `at`: the inner one by each note and 0.025 s, the outer one by a
  // further random pause. The inner limit is needed because a run may begin just before 3.5 s. No
  // note starts at 3.6 s or later, so the last ends before 3.7 s.
  for (let at = 0.1; at < 3.5; at += rand(0.12)) {
    const f = rand(3400, 5600) * p
    const f2 = f * rand(0.75, 1.35)
    const dur = rand(0.04, 0.09)
    for (let left = randInt(2, 5); left > 0 && at < 3.6; left--, at += dur + 0.025) {
      tone(c, sky, t + at, { f, f2, dur, gain: 0.1, attack: 0.008, hold: 0.4 * dur })
    }
  }
}

/** Its hum drops as it passes. */
const BUMBLEBEE: Path = [[0, 228], [0.75, 222], [1.05, 196], [1.7, 188]]

export const meadow: Recipe = (c, out, t, p) => {
  const near = fadeOut(c, out, t, 4, 0.5, 1.5)
  const far = hallInto(c, near, { seconds: 1, wet: 0.6 })
  skylark(c, placed(c, far, t, 0.3), t, p)

  // These times count from `t`, and the hum runs from 1 to 2.7 s, the same span. Its pitch falls
  // fastest between 1.75 and 2.05 s, around the moment the bee crosses the middle at 1.9 s. Shift
  // the one and the other has to follow.
  const flight = placed(c, near, t, [[1, -0.95], [1.9, 0], [2.7, 0.95]])
  // Two hums 9 Hz apart beat nine times a second. The 9 is added to each point and not multiplied
  // in, so the beating keeps its speed while the pitch drops.
  for (const wing of [0, 9]) {
    tone(c, flight, t + 1, {
      type: 'sawtooth', fcurve: BUMBLEBEE.map(([at, hz]) => [at, hz + wing]),
      dur: 1.7, gain: 0.17, attack: 0.85, bp: 700, am: { rate: 30, depth: 0.5 },
    })
  }

  // Three chirps of 0.2 s start 0.25 s apart, so one insect is busy for 0.7 s: from 0.45 to 1.15 s
  // on the left and from 2.95 to 3.65 s on the right.
  for (const [pan, at, f] of [[-0.6, 0.45, 7000], [0.6, 2.95, 7800]]) {
    const grasshopper = placed(c, near, t, pan)
    for (let chirp = 0; chirp < 3; chirp++) {
      noise(c, grasshopper, t + at + 0.25 * chirp, {
        dur: 0.2, gain: 0.08, attack: 0.03, hold: 0.12,
        bp: { f, q: 2 }, am: { rate: 60, depth: 1, type: 'square' },
      })
    }
  }

  for (const grass of bothSides(c, near, 0.7)) {
    const breeze = ragged([[0, 0], [0.8, 1], [1.8, 0.4], [2.8, 0.9], [4, 0.5]], 0.4, 0.1)
    hiss(c, grass, t, { shape: breeze, band: 2800, q: 0.4, rate: 0.5, gain: 0.07 })
  }
}
