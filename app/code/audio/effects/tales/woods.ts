// In the winter woods and under the mountain: dwarfs, a troll, a dragon and the wind.
import { rand } from '../../../core/chance'
import { crunchInto, echoInto, midiHz, tone } from '../../blocks'
import {
  anywhere, BAR, chime, fadeOut, flickerInto, flutterInto, GLASS, glide, hiss, jitter, placed, type Recipe, ring,
  roomInto, say, shaped, steady, thump, tick, times, voice, whistle,
} from '../kit'

const PICKS = [{ pan: -0.45, f: 2050 }, { pan: 0.45, f: 1720 }]

const WORK_SONG: [midiNote: number, beats: number][] = [
  [86, 1], [90, 1], [93, 2],
  [90, 1], [91, 1], [88, 2],
  [85, 1], [88, 1], [86, 3],
]

/** Two of them strike in turn, and a third whistles. */
export const dwarfsMine: Recipe = (c, out, t, p) => {
  const mine = echoInto(c, fadeOut(c, out, t, 4, 0.4), { time: 0.23, feedback: 0.35, wet: 0.3 })

  for (let i = 0; i < 9; i++) {
    const { pan, f } = PICKS[i % 2]
    const rock = placed(c, mine, t, pan)
    const at = t + 0.4 * i + rand(0.015)
    ring(c, rock, at, f * p, BAR, 0.4, 0.17)
    tick(c, rock, at, 3500, 0.35, 0.02)
    thump(c, rock, at, { f: 180, dur: 0.08, gain: 0.12, knock: 0.8, slap: 0.6, slapHz: 1500 })
    for (let chip = 0; chip < 3; chip++) {
      tick(c, rock, at + 0.06 + rand(0.15), rand(1500, 3500), rand(0.05, 0.12), 0.015)
    }
  }

  const beat = 0.2
  let at = t + 0.6
  for (const [note, beats] of WORK_SONG) {
    whistle(c, mine, at, midiHz(note) * p, 0.85 * beats * beat, 0.65)
    at += beats * beat
  }
}

const TROLL_HEAD = 0.75

/** "Grrr. Raaah! Hmph." */
export const trollGrowl: Recipe = (c, out, t, p) => {
  const cave = roomInto(c, out, t, { size: 1.3, wet: 0.5, end: 2.45 })
  const throat = crunchInto(c, cave, { amount: 2, tone: 3500, gain: 0.5 })

  voice(c, throat, t, {
    pitch: times([[0, 70], [0.5, 82], [0.85, 76]], p),
    shape: [[0, 0], [0.15, 0.7], [0.6, 1], [0.9, 0]],
    mouths: say([[0, 'oh'], [0.9, 'uh']], TROLL_HEAD),
    rasp: { rate: [22, 26], depth: 0.9 }, breath: 0.3, gain: 2.2,
  })

  voice(c, throat, t + 1, {
    pitch: times([[0, 90], [0.2, 140], [0.55, 125], [0.8, 100]], p),
    shape: [[0, 0], [0.06, 1], [0.55, 0.9], [0.82, 0]],
    mouths: say([[0, 'uh'], [0.2, 'ah'], [0.82, 'aw']], TROLL_HEAD),
    rasp: { rate: 28, depth: 0.6 }, breath: 0.25, gain: 2.4,
  })

  hiss(c, cave, t + 1.95, { shape: [[0, 0], [0.02, 1], [0.08, 0]], band: 900, q: 0.8, gain: 0.15 })
  voice(c, throat, t + 2, {
    pitch: times([[0, 95], [0.25, 75]], p),
    shape: [[0, 0], [0.03, 1], [0.15, 0.7], [0.28, 0]],
    mouths: say([[0, 'uh'], [0.1, 'mm'], [0.28, 'mm']], TROLL_HEAD),
    rasp: { rate: 24, depth: 0.7 }, breath: 0.4, gain: 2,
  })
}

/** In with a rattle, and out with a little fire. */
export const dragonSnore: Recipe = (c, out, t, p) => {
  const breathIn = shaped(c, out, t, [[0, 0], [0.4, 0.5], [1.3, 1], [1.5, 0]])
  const rattle = flutterInto(c, breathIn, t, 1.5, { type: 'sawtooth', rate: [16, 21], depth: 1 })
  hiss(c, rattle, t, { shape: steady(1.5), band: [[0, 400], [1.5, 900]], q: 1.2, gain: 0.6 })
  glide(c, rattle, t, {
    pitch: times([[0, 42], [1.5, 55]], p), shape: steady(1.5), bands: [[300, 2, 1], [700, 3, 0.6]], gain: 0.9,
  })

  const [turn, dur] = [t + 1.7, 1.8]
  const breathOut = shaped(c, out, turn, [[0, 0], [0.12, 1], [0.8, 0.8], [dur, 0]])
  hiss(c, flickerInto(c, breathOut, turn, dur, 10, 0.4), turn, {
    shape: steady(dur), band: [[0, 1300], [dur, 400]], q: 0.8, gain: 0.6,
  })
  hiss(c, breathOut, turn, { shape: steady(dur), kind: 'lowpass', band: 300, gain: 0.6, rate: 0.4 })
  const purr = tone(c, breathOut, turn, {
    type: 'sawtooth', f: 55 * p, f2: 42 * p,
    dur, gain: 0.2, attack: 0.05, hold: dur, lp: 500, am: { rate: 9, depth: 0.7 },
  })
  jitter(c, purr.frequency, turn, dur, 6, 3)

  // The flame catches, and crackles.
  tone(c, out, t + 1.72, { f: 140, f2: 50, dur: 0.25, gain: 0.25 })
  for (let i = 0; i < 9; i++) {
    tick(c, anywhere(c, out, 0.5), t + 1.8 + rand(1.2), rand(2500, 6000), rand(0.08, 0.2), 0.012)
  }
}

/** It whistles past from left to right. */
export const icyWind: Recipe = (c, out, t, p) => {
  const across = placed(c, out, t, [[0, -0.6], [3.5, 0.6]])
  const swell = shaped(c, across, t, [[0, 0], [0.6, 0.8], [1.5, 1], [2.6, 0.8], [3.5, 0]])
  const wind = flickerInto(c, swell, t, 3.5, 2.5, 0.45)
  const shape = steady(3.5)
  const howl = times([[0, 700], [0.8, 1250], [1.6, 950], [2.4, 1550], [3.5, 800]], p)
  const whine = times([[0, 1100], [1.2, 1800], [2.2, 1400], [3.5, 2000]], p)
  hiss(c, wind, t, { shape, band: howl, q: 9, gain: 2.2 })
  hiss(c, wind, t, { shape, band: whine, q: 12, gain: 1.2 })
  hiss(c, wind, t, { shape, band: 450, q: 0.6, gain: 0.3 })
  hiss(c, wind, t, { shape, band: 6000, q: 0.8, gain: 0.05 })

  // Icicles tinkle, and the frost crackles.
  for (let i = 0; i < 12; i++) {
    chime(c, anywhere(c, out, 0.8), t + rand(0.3, 2.9), rand(3500, 6500) * p, {
      parts: GLASS, dur: rand(0.3, 0.6), gain: rand(0.03, 0.06),
    })
  }
  for (let i = 0; i < 16; i++) {
    tick(c, anywhere(c, out, 0.8), t + rand(0.2, 3.2), rand(4000, 8000), rand(0.05, 0.15), 0.01)
  }
}
