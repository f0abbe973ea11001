// Noises around the house: little machines, water, mud and wrapping.
import { pick, rand } from '../../../core/chance'
import { echoInto, noise, tone } from '../../blocks'
import { flutterInto, glide, hiss, type Recipe, rap, ring, thump, tick, times } from '../kit'

/** The shutter opens and shuts, and a motor winds the film on. */
export const cameraSnap: Recipe = (c, out, t, p) => {
  noise(c, out, t, { dur: 0.02, gain: 0.4, attack: 0.001, hp: 2500 })
  rap(c, out, t, 1700 * p, 1100 * p, 0.02, 0.2)
  tone(c, out, t + 0.03, { f: 240, f2: 150, dur: 0.04, gain: 0.25 })

  noise(c, out, t + 0.09, { dur: 0.03, gain: 0.35, attack: 0.001, hp: 1800 })
  rap(c, out, t + 0.09, 1300 * p, 900 * p, 0.025, 0.2)

  const cogs = flutterInto(c, out, t + 0.18, 0.42, { type: 'square', rate: 75, depth: 0.8 })
  glide(c, cogs, t + 0.18, {
    pitch: times([[0, 150], [0.08, 230], [0.3, 240], [0.4, 170]], p),
    shape: [[0, 0], [0.03, 1], [0.32, 0.9], [0.42, 0]],
    bands: [[2200, 1.5, 1], [900, 2, 0.5]],
    gain: 0.4,
  })
}

/** A typewriter: ten keys, the bell at the end of the line, and the carriage runs back. */
export const typing: Recipe = (c, out, t, p) => {
  let at = t
  for (const pause of [0.08, 0.07, 0.11, 0.07, 0.09, 0.15, 0.07, 0.08, 0.1, 0]) {
    const key = rand(650, 800) * p
    rap(c, out, at, key, 0.6 * key, 0.035, 0.25)
    tone(c, out, at, { f: 190, f2: 120, dur: 0.03, gain: 0.2, attack: 0.001 })
    tick(c, out, at, 2800, 0.85, 0.03)
    at += pause + rand(0.015)
  }

  ring(c, out, t + 0.98, 2100 * p, [[1, 1, 1], [2.76, 0.3, 0.5]], 0.5, 0.2)

  const ratchet = flutterInto(c, out, t + 1.1, 0.3, { type: 'square', rate: [70, 120] })
  hiss(c, ratchet, t + 1.1, {
    shape: [[0, 0], [0.03, 1], [0.24, 0.8], [0.3, 0]], band: [[0, 1800], [0.3, 3200]], q: 1.5, gain: 0.6,
  })
  thump(c, out, t + 1.41, { f: 200, dur: 0.1, gain: 0.3, slapHz: 1500 })
}

/** Everything climbs as the glass fills. */
export const pourWater: Recipe = (c, out, t, p) => {
  hiss(c, out, t, {
    shape: [[0, 0], [0.08, 0.8], [1.6, 1], [1.85, 0]], band: [[0, 1800], [1.85, 3200]], q: 0.7, gain: 0.2,
  })
  hiss(c, out, t, {
    shape: [[0, 0], [0.1, 1], [1.6, 1], [1.85, 0]], band: times([[0, 380], [1.85, 1250]], p), q: 6, gain: 0.7,
  })

  for (let drop = 0; drop < 46; drop++) {
    const at = 0.04 + rand(1.75)
    const f = (350 + 420 * at + rand(350)) * p
    tone(c, out, t + at, {
      f, f2: f * rand(1.3, 1.9), dur: rand(0.03, 0.07), gain: rand(0.05, 0.18), attack: 0.004,
    })
  }
}

export const tapDrip: Recipe = (c, out, t, p) => {
  const sink = echoInto(c, out, { time: 0.09, feedback: 0.3, wet: 0.25 })
  const drip = (at: number, f: number, v: number) => {
    const fcurve = times([[0, 1], [0.012, 0.55], [0.07, 1.35]], f)
    tone(c, sink, at, { fcurve, dur: 0.11, gain: 0.4 * v, attack: 0.001 })
    tone(c, sink, at, { f: 2.5 * f, f2: 3.5 * f, dur: 0.03, gain: 0.06 * v, attack: 0.001 })
    noise(c, sink, at, { dur: 0.008, gain: 0.08, hp: 4000 })
  }
  drip(t + 0.02, 1500 * p, 1)
  drip(t + 0.6, 1750 * p, 0.8)
  drip(t + 1.15, 1150 * p, 1)
}

/** The cork squeaks and pops, the bottle hums, and the lemonade fizzes. */
export const corkPop: Recipe = (c, out, t, p) => {
  tone(c, out, t, {
    fcurve: times([[0, 620], [0.07, 900], [0.1, 700], [0.17, 1150]], p),
    dur: 0.19, gain: 0.14, attack: 0.02, hold: 0.14, am: { rate: 45, depth: 0.6 },
  })

  tone(c, out, t + 0.22, { f: 620 * p, f2: 150 * p, dur: 0.07, gain: 0.6, attack: 0.001 })
  tick(c, out, t + 0.22, 1300, 0.8, 0.03)
  tone(c, out, t + 0.23, { f: 235 * p, dur: 0.22, gain: 0.3, attack: 0.004 })

  const fizz = flutterInto(c, out, t + 0.25, 0.5, { rate: 23, depth: 0.5 })
  hiss(c, fizz, t + 0.25, { shape: [[0, 0], [0.04, 1], [0.2, 0.7], [0.5, 0]], band: 6500, q: 0.7, gain: 0.22 })
}

/** A boot sinks into the mud, is sucked at, and comes free. */
export const squelch: Recipe = (c, out, t, p) => {
  hiss(c, out, t, {
    shape: [[0, 0], [0.03, 1], [0.2, 0.5], [0.3, 0.6], [0.55, 0.9], [0.62, 0]],
    band: [[0, 1400], [0.2, 450], [0.3, 500], [0.6, 2400]], q: 5, gain: 1.2,
  })
  hiss(c, out, t, {
    shape: [[0, 0], [0.02, 1], [0.25, 0.3], [0.6, 0]], kind: 'lowpass', band: 700, q: 0.7, gain: 0.3,
  })
  for (let bubble = 0; bubble < 6; bubble++) {
    const f = rand(250, 700) * p
    tone(c, out, t + 0.05 + rand(0.5), { f, f2: 1.8 * f, dur: 0.05, gain: 0.14 })
  }
  tone(c, out, t + 0.6, { f: 300 * p, f2: 900 * p, dur: 0.07, gain: 0.3, attack: 0.003 })
}

/** The fibres snap one by one, ever faster and higher. */
export const paperRip: Recipe = (c, out, t, p) => {
  hiss(c, out, t, {
    shape: [[0, 0], [0.04, 0.5], [0.5, 0.8], [0.68, 1], [0.74, 0]],
    band: times([[0, 1600], [0.74, 4200]], p), q: 0.9, gain: 0.16,
  })
  for (let at = 0; at < 0.72; at += rand(0.003, 0.014) * (1.3 - at)) {
    noise(c, out, t + at, {
      dur: rand(0.004, 0.012), gain: rand(0.25, 0.9), attack: 0.001,
      bp: { f: (2000 + 3500 * at + rand(1500)) * p, q: 1.5 },
    })
  }
}

export const bubbleWrap: Recipe = (c, out, t, p) => {
  for (let at = 0.02; at < 1.25; at += pick([0.07, 0.1, 0.13, 0.2]) + rand(0.03)) {
    const f = rand(900, 1700) * p
    const pop = { gain: 0.5 * rand(0.5, 1), attack: 0.001 }
    tone(c, out, t + at, { ...pop, f, f2: 0.3 * f, dur: 0.035 })
    noise(c, out, t + at, { ...pop, dur: 0.012, bp: { f: 2.2 * f, q: 0.8 } })
  }
  for (let crinkle = 0; crinkle < 24; crinkle++) {
    tick(c, out, t + rand(1.25), rand(4000, 8000), rand(0.1, 0.3), 0.012)
  }
}
