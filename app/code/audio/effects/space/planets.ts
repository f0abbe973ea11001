// On other worlds: what falls there, who talks there, and how one walks.
import { pick, rand } from '../../../core/chance'
import { type Formant, noise, type Path, tone, voiceTone } from '../../blocks'
import { flickerInto, full, type Recipe, shaped, wobble } from '../kit'

/** It whistles down in flames and lands, and bits of rock patter after it. */
export const meteor: Recipe = (c, out, t, p) => {
  const fall = shaped(c, out, t, [[0, 0.05], [0.8, 0.4], [1.45, 1], [1.52, 0]])
  const flames = flickerInto(c, fall, t, 1.55, 35, 0.4)
  noise(c, flames, t, { ...full(1.55), gain: 0.75, bp: { f: 3500, f2: 400 } })
  noise(c, flames, t, { ...full(1.55), gain: 0.5, lp: 300, rate: 0.5 })
  tone(c, fall, t, { ...full(1.55), f: 2200 * p, f2: 350 * p, gain: 0.16 })

  const landed = t + 1.5
  tone(c, out, landed, { f: 120 * p, f2: 30 * p, dur: 0.6, gain: 0.4 })
  const blast = shaped(c, out, landed, [[0, 1], [0.08, 0.7], [0.3, 0.3], [0.65, 0]])
  noise(c, blast, landed, { ...full(0.68, 0.003), gain: 0.4, lp: { f: 2500, f2: 120 } })
  for (let bit = 0; bit < 6; bit++) {
    noise(c, out, t + 1.62 + rand(0.4), { dur: 0.03, gain: rand(0.05, 0.14), bp: { f: rand(300, 1200), q: 1.5 } })
  }
}

/** Ee, oo, ah and eh, more or less. */
const ALIEN_VOWELS: readonly (readonly Formant[])[] = [
  [[350, 6, 1], [2600, 8, 0.7]],
  [[400, 6, 1], [900, 7, 0.6]],
  [[900, 5, 1], [1500, 7, 0.6]],
  [[600, 6, 1], [2100, 8, 0.6]],
]

/** The length of each word, and of the pause after it. */
const WORDS = [[0.13, 0.03], [0.1, 0.02], [0.18, 0.06], [0.12, 0.02], [0.1, 0.03], [0.16, 0.08], [0.32, 0]]

/** Seven gargled words, and it is always a question. */
export const alienTalk: Recipe = (c, out, t, p) => {
  let at = t
  let lastVowel = pick(ALIEN_VOWELS)
  for (const [i, [dur, pause]] of WORDS.entries()) {
    const f = rand(240, 420) * p
    const vowel = pick(ALIEN_VOWELS)
    const bend = i === WORDS.length - 1 ? 1.9 : pick([0.7, 0.85, 1.3, 1.6])
    voiceTone(c, out, at, {
      f, f2: bend * f, dur, gain: 0.5, attack: 0.015, hold: dur / 2, vib: { rate: 32, depth: 0.06 * f },
      formants: vowel, fromFormants: lastVowel, glide: 0.5,
    })
    lastVowel = vowel
    at += dur + pause + rand(0.02)
  }
}

/** When the boots land, how long they then float, and how hard the landing is. */
const HOPS = [[0, 0.74, 1], [0.76, 0.56, 0.75], [1.34, 0.42, 0.55], [1.78, 0.3, 0.4]]

/** Each hop is a puff of dust, a boing, and a note that flies up and comes down as the jumper does. */
export const moonBounce: Recipe = (c, out, t, p) => {
  for (const [landing, float, hard] of HOPS) {
    const at = t + landing
    tone(c, out, at, { f: 95 * p, f2: 48 * p, dur: 0.12, gain: 0.3 * hard })
    noise(c, out, at, { dur: 0.14, gain: 0.07 * hard, attack: 0.01, lp: 900 })

    const boing = Math.min(0.42, float)
    const spring = tone(c, out, at, { f: 150 * p, f2: 125 * p, dur: boing, gain: 0.3 * hard })
    wobble(c, spring.frequency, at, boing, { rate: [15, 5], depth: [70 * hard * p, 4] })

    const height = 520 * hard
    const arc: Path = Array.from({ length: 9 }, (_, i) => {
      const along = i / 8
      return [along * float, (330 + 4 * height * along * (1 - along)) * p]
    })
    tone(c, out, at + 0.03, {
      fcurve: arc, dur: float - 0.04, gain: 0.13 * (0.5 + 0.5 * hard), attack: 0.25 * float, hold: 0.35 * float,
    })
  }
}
