// Fire on the ground and under it: a campfire, a volcano, and the earth that it shakes.
import { rand } from '../../../core/chance'
import { noise, type Path, tone } from '../../blocks'
import { anywhere, fadeOut, hiss, placed, type Recipe, valueAt } from '../kit'
import { blorp, bothSides, patter, ragged, swelling } from './props'

/**
 * Builds rumbling scenes from beds of filtered noise, with clicks and short tones on top. Each
 * recipe opens with a fade and sends its layers through it, so they end together. Loudness paths
 * count seconds from the start of their own layer, not of the scene. `ragged` is called afresh for
 * each bed, which makes the beds flicker apart though they follow one underlying swell. The
 * volcano leaves its blast to `eruption`, started 1.3 s in.
 */
export const campfire: Recipe = (c, out, t) => {
  const fire = fadeOut(c, out, t, 4, 0.7)
  const shape = swelling(0.4, 4)
  // The flames, and the sap that boils.
  hiss(c, fire, t, { shape: ragged(shape, 0.7, 0.07), band: 250, q: 0.7, rate: 0.35, gain: 0.3 })
  hiss(c, fire, t, { shape: ragged(shape, 0.6, 0.1), kind: 'lowpass', band: 110, rate: 0.15, gain: 0.15 })
  hiss(c, fire, t, { shape: ragged(shape, 0.6, 0.06), band: 700, q: 0.6, rate: 0.5, gain: 0.1 })
  hiss(c, fire, t, { shape: ragged(shape, 0.8, 0.12), kind: 'highpass', band: 4000, rate: 0.5, gain: 0.07 })

  for (const sparks of bothSides(c, fire, 0.6)) {
    patter(c, sparks, t, { dur: 4, rate: 35, ms: [0.4, 3], power: 2.5, hp: 1200, lp: 9000, gain: 0.55, shape })
  }
  // The crack and the thump of a pop share one place, moment and loudness, so that they are heard
  // as a single event.
  for (let pop = 0; pop < 7; pop++) {
    const log = anywhere(c, fire, 0.5)
    const at = t + rand(0.2, 3.5)
    const gain = rand(0.3, 0.6)
    noise(c, log, at, { dur: 0.015, gain, bp: { f: rand(1500, 4000), q: 2 } })
    tone(c, log, at, { f: rand(160, 260), f2: 70, dur: 0.03, gain: 0.4 * gain })
  }
}

/** The blast, then the roar of the plume and the hiss of its ash. */
function eruption(c: BaseAudioContext, out: AudioNode, t: number) {
  tone(c, out, t, { f: 95, f2: 26, dur: 1.2, gain: 0.26 })
  noise(c, out, t, { dur: 1.8, gain: 0.42, rate: 0.6, lp: { f: 3000, f2: 150 } })
  noise(c, out, t, { dur: 0.5, gain: 0.35, bp: { f: 800, q: 0.6 } })

  // `volcano` starts this at 1.3 s, so the 2.7 s paths run out at 4 s, where the scene ends.
  hiss(c, out, t, {
    shape: ragged([[0, 0], [0.1, 1], [1.2, 0.6], [2.7, 0]], 0.35, 0.07),
    band: [[0, 500], [0.5, 1400], [2.7, 500]], q: 0.5, rate: 0.6, gain: 0.5,
  })
  hiss(c, out, t, {
    shape: ragged([[0, 0], [0.1, 1], [1.5, 0.6], [2.7, 0]], 0.4, 0.08),
    kind: 'lowpass', band: 260, rate: 0.25, gain: 0.55,
  })
  hiss(c, out, t + 0.05, {
    shape: [[0, 0], [0.15, 1], [2.2, 0]], kind: 'highpass', band: 2500, rate: 0.5, gain: 0.12,
  })
}

export const volcano: Recipe = (c, out, t) => {
  const mountain = fadeOut(c, out, t, 4, 0.6)
  // The grumble is still sounding when the blast comes at 1.3 s and reaches nothing only at 1.5 s,
  // so no hole opens between the two.
  const grumble: Path = [[0, 0], [0.3, 0.25], [1.25, 0.8], [1.5, 0]]
  hiss(c, mountain, t, {
    shape: ragged(grumble, 0.5, 0.06), kind: 'lowpass', band: [[0, 150], [1.3, 400]], rate: 0.2, gain: 0.9,
  })
  hiss(c, mountain, t, {
    shape: ragged(grumble, 0.6, 0.05), band: [[0, 250], [1.3, 500]], q: 0.7, rate: 0.4, gain: 0.5,
  })
  tone(c, mountain, t, { f: 38, f2: 60, dur: 1.4, gain: 0.12, attack: 1.2, am: { rate: 11, depth: 0.6 } })

  eruption(c, mountain, t + 1.3)

  // Rocks and lava come down.
  for (const slope of bothSides(c, mountain, 0.7)) {
    // Grows for 0.3 s while a slope pulls it down to nothing at 2.5 s: it is 0.88 at 0.3 s and 0.5
    // at 1.25 s. Begun at 1.4 s, it is over by 3.9 s.
    patter(c, slope, t + 1.4, {
      dur: 2.5, rate: 25, ms: [2, 10], bp: 900, gain: 0.55, shape: s => Math.min(1, s / 0.3) * (1 - s / 2.5),
    })
  }
  // Each bubble gets its own place, moment and pitch, so the five seldom coincide.
  for (let i = 0; i < 5; i++) blorp(c, anywhere(c, mountain, 0.7), t + rand(2.2, 3.4), rand(80, 130), 0.12, 0.16)
}

/** How often the ground shakes in a second. */
const TREMOR = 11

export const earthquake: Recipe = (c, out, t) => {
  const house = fadeOut(c, out, t, 3.8, 0.6)
  const swell: Path = [[0, 0], [0.9, 1], [2.5, 1], [3.8, 0]]
  // A function, so that each bed draws its own dips. One shared path would make the three pulse as
  // one.
  const rumble = () => ragged(swell, 0.7, 0.045)
  hiss(c, house, t, { shape: rumble(), kind: 'lowpass', band: 130, rate: 0.12, gain: 0.45 })
  hiss(c, house, t, { shape: rumble(), band: 270, q: 0.8, rate: 0.3, gain: 0.9 })
  hiss(c, house, t, { shape: rumble(), band: 600, q: 0.6, rate: 0.5, gain: 0.2 })
  tone(c, house, t, {
    f: 44, dur: 3.7, gain: 0.08, attack: 0.9, hold: 1.6,
    vib: { rate: 5, depth: 8 }, am: { rate: TREMOR, depth: 0.7 },
  })

  // Everything on the shelves rattles, and three things fall off.
  const shake = (s: number) => valueAt(swell, s) * (0.25 + 0.75 * Math.sin(TREMOR * Math.PI * s) ** 2)
  // In `shake`, a squared sine of 11 * π * s peaks 11 times a second, the same rate as the `am` of
  // the low tone above. It swings between 0.25 and 1, so the rattling thins out between shocks but
  // does not stop.
  for (const [pan, f, q] of [[-0.6, 2200, 2], [0.6, 3100, 3]]) {
    patter(c, placed(c, house, t, pan), t, {
      dur: 3.8, rate: 60, ms: [1, 5], bp: { f, q }, gain: 1, shape: shake,
    })
  }
  // Each fall may shift by 0.15 s either way. The times are at least 0.7 s apart, so the order
  // holds.
  for (const about of [1.1, 1.9, 2.6]) {
    const floor = anywhere(c, house, 0.6)
    const at = t + about + rand(-0.15, 0.15)
    tone(c, floor, at, { f: rand(110, 150), f2: 50, dur: 0.16, gain: 0.35 })
    noise(c, floor, at, { dur: 0.08, gain: 0.2, lp: 1500 })
  }
}
