// A tree that is felled, and one that the wind only plays with.
import { rand } from '../../../core/chance'
import { noise, type Path, tone, voiceTone } from '../../blocks'
import { fadeOut, hiss, placed, type Recipe } from '../kit'
import { patter, ragged } from './props'

/**
 * Tells a tree's fall as a fixed timetable in seconds from `t`: creaking until 1.05, the swish of
 * the crown from 1, the landing at 1.92, then a bounce and settling twigs. `leaves` instead lets
 * one path of gusts drive all its layers. Both recipes play through a single fade at the end.
 */
export const timber: Recipe = (c, out, t) => {
  const wood = fadeOut(c, out, t, 3.2, 0.4)
  // The trunk creaks, and gives way.
  voiceTone(c, wood, t, {
    fcurve: [[0, 14], [0.5, 30], [0.85, 75], [1.05, 130]], vib: { rate: 6.3, depth: 4 },
    dur: 1.05, gain: 1.2, attack: 0.05, hold: 0.9,
    formants: [[1100, 6, 1], [2300, 8, 0.6], [520, 4, 0.5]],
  })
  // The snaps get louder and closer together, 0.28 and then 0.19 s apart, as the creak climbs.
  // Each is a 30 ms knock with an 8 ms click on top for a sharp edge.
  for (const [at, gain] of [[0.5, 0.35], [0.78, 0.45], [0.97, 0.6]]) {
    noise(c, wood, t + at, { dur: 0.03, gain, bp: 1800 })
    noise(c, wood, t + at, { dur: 0.008, gain: 0.6 * gain, hp: 4000 })
  }

  // The crown moves across until 1.9 s and is used again after the landing, so the twigs settle
  // where it fell.
  const crown = placed(c, wood, t, [[1, -0.7], [1.9, 0.4]])
  hiss(c, crown, t + 1, {
    shape: [[0, 0], [0.2, 0.2], [0.9, 1], [1, 0]], band: [[0, 2200], [0.95, 500]], q: 1.2, rate: 0.6, gain: 0.55,
  })
  patter(c, crown, t + 1, { dur: 1, rate: 250, ms: [1, 6], hp: 1500, lp: 8000, gain: 0.28, shape: s => s ** 2 })

  // The swish peaks 0.9 s after its start at 1 s and is cut off by 2 s. Landing at 1.92 puts the
  // crash over that cut.
  const lands = t + 1.92
  tone(c, wood, lands, { f: 85, f2: 30, dur: 0.6, gain: 0.35 })
  tone(c, wood, lands, { type: 'triangle', f: 190, f2: 70, dur: 0.3, gain: 0.3 })
  noise(c, wood, lands, { dur: 0.5, gain: 0.6, rate: 0.6, lp: { f: 1800, f2: 150 } })
  noise(c, wood, lands, { dur: 0.12, gain: 0.3, bp: 700 })

  // It bounces once, and its twigs come to rest.
  tone(c, wood, t + 2.22, { f: 110, f2: 45, dur: 0.3, gain: 0.25 })
  // Thins out quickly, to a quarter after 0.6 s, and ends at 3.15 s, just inside the scene.
  patter(c, crown, t + 1.95, {
    dur: 1.2, rate: 220, ms: [1, 8], bp: { f: 2400, q: 0.7 }, gain: 0.8, shape: s => (1 - s / 1.2) ** 2,
  })
  for (const about of [2.1, 2.32, 2.62]) {
    noise(c, crown, t + about + rand(-0.05, 0.05), {
      dur: 0.02, gain: rand(0.15, 0.3), bp: { f: rand(1400, 2600), q: 1.5 },
    })
  }
}

export const leaves: Recipe = (c, out, t, p) => {
  const tree = fadeOut(c, out, t, 2.8, 0.4, 1.3)
  const puffs: Path = [[0, 0], [0.35, 1], [0.8, 0.25], [1.2, 0.9], [1.7, 0.2], [2.1, 0.7], [2.8, 0]]
  for (const [pan, rustle] of [[-0.7, 3000], [0.7, 3500]]) {
    const bough = placed(c, tree, t, pan)
    // One draw per side, shared by the hiss and the clicks. The sides flutter separately, but
    // their big gusts coincide because both come from `puffs`.
    const shape = ragged(puffs, 0.5, 0.04)
    // There are no pitched notes here, so `p` shifts the filters instead.
    hiss(c, bough, t, { shape, band: rustle * p, q: 0.5, rate: 0.5, gain: 0.2 })
    patter(c, bough, t, { dur: 2.8, rate: 190, ms: [1, 6], hp: 2000 * p, lp: 8000, gain: 0.3, shape })
  }
  hiss(c, tree, t, { shape: ragged(puffs, 0.3, 0.06), band: 600 * p, q: 0.6, rate: 0.4, gain: 0.1 })
}
