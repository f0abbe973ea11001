// The farm's animals with hooves.
import { rand } from '../../../core/chance'
import { noise, tone } from '../../blocks'
import { cartoonVoice, flutterInto, type Recipe, rap, times, wobble } from '../kit'

/** A whinny that shakes its way down, then a flappy snort. */
export const neigh: Recipe = (c, out, t, p) => {
  // Loudness and pitch shake in step.
  const rate = [13, 7.5] as const
  const shaking = flutterInto(c, out, t + 0.22, 1.1, { rate, depth: [0.25, 0.8] })
  const whinny = cartoonVoice(c, shaking, t, {
    pitch: times([[0, 640], [0.07, 1060], [0.3, 980], [0.8, 720], [1.3, 410]], p),
    shape: [[0, 0], [0.04, 0.8], [0.25, 1], [0.95, 0.8], [1.32, 0]],
    mouths: [[[[0, 1200], [0.2, 1650], [1.3, 1050]], 3.5, 1], [[[0, 2900], [1.3, 2300]], 5, 0.5]],
    breath: 0.3, gain: 1.3,
  })
  wobble(c, whinny.frequency, t + 0.22, 1.1, { rate, depth: [30 * p, 70 * p] })

  noise(c, out, t + 1.24, {
    dur: 0.3, gain: 0.22, attack: 0.03, hold: 0.12,
    bp: { f: 750, q: 0.7 }, am: { type: 'square', rate: 27, depth: 1 },
  })
}

/** A walk on a hard road: a high clip and a lower clop. */
export const clipClop: Recipe = (c, out, t, p) => {
  const horseshoe = (at: number, f: number, v: number) => {
    tone(c, out, at, { f, f2: 0.7 * f, dur: 0.09, gain: 0.45 * v, attack: 0.001 })
    rap(c, out, at, 2.3 * f, 1.9 * f, 0.035, 0.2 * v)
    noise(c, out, at, { dur: 0.03, gain: 0.4 * v, attack: 0.001, bp: { f: 2.4 * f, q: 2 } })
    // The weight of the horse.
    tone(c, out, at, { f: 130, f2: 70, dur: 0.06, gain: 0.2 * v, attack: 0.002 })
  }
  for (let stride = 0; stride < 4; stride++) {
    const at = t + 0.42 * stride
    horseshoe(at + rand(0.012), rand(660, 690) * p, 1)
    horseshoe(at + 0.17 + rand(0.012), rand(500, 530) * p, 0.9)
  }
}

/** Two snorting grunts, each from a deep mouth to a pinched one. */
export const oink: Recipe = (c, out, t, p) => {
  for (const [at, lift, dur] of [[0, 1, 0.27], [0.38, 1.18, 0.36]]) {
    cartoonVoice(c, out, t + at, {
      pitch: times([[0, 105], [0.6 * dur, 150], [dur, 132]], p * lift),
      shape: [[0, 0], [0.025, 1], [0.7 * dur, 0.9], [dur, 0]],
      mouths: [[[[0, 480], [0.45 * dur, 700], [0.8 * dur, 1900]], 3, 1], [1050, 4, 0.5]],
      rasp: { rate: 43, depth: 0.85 }, breath: 0.5, gain: 1,
    })
  }
}

export const baa: Recipe = (c, out, t, p) => {
  const trembling = flutterInto(c, out, t + 0.08, 1, { rate: 17, depth: 0.75 })
  cartoonVoice(c, trembling, t, {
    pitch: times([[0, 205], [0.1, 268], [0.6, 258], [1, 215]], p),
    shape: [[0, 0], [0.05, 1], [0.75, 0.9], [1.03, 0]],
    mouths: [[[[0, 420], [0.09, 780]], 4, 1], [[[0, 1200], [0.09, 1750]], 6, 0.8], [2800, 8, 0.25]],
    vib: { rate: 17, depth: 9 }, breath: 0.12, gain: 1.1,
  })
}

/** Higher than the sheep, and more broken up. */
export const goat: Recipe = (c, out, t, p) => {
  const stammer = flutterInto(c, out, t + 0.1, 0.78, { type: 'triangle', rate: 10.5, depth: 0.95 })
  cartoonVoice(c, stammer, t, {
    pitch: times([[0, 340], [0.08, 445], [0.5, 425], [0.82, 350]], p),
    shape: [[0, 0], [0.04, 0.5], [0.1, 1], [0.62, 0.9], [0.85, 0]],
    mouths: [[[[0, 320], [0.1, 640]], 4, 1], [[[0, 1300], [0.1, 2050]], 5, 1.3], [3000, 8, 0.3]],
    breath: 0.1, gain: 1.2,
  })
}

/** Twice a squeaky breath in and a big honk out. */
export const heehaw: Recipe = (c, out, t, p) => {
  for (const [bray, v] of [[0, 1], [0.98, 0.85]]) {
    cartoonVoice(c, out, t + bray, {
      pitch: times([[0, 560], [0.07, 760], [0.26, 890]], p),
      shape: [[0, 0], [0.04, 0.8], [0.22, 1], [0.28, 0]],
      mouths: [[1500, 4, 0.8], [2900, 5, 1]],
      rasp: { rate: 75, depth: 0.6 }, breath: 0.4, gain: 0.8 * v,
    })
    cartoonVoice(c, out, t + bray + 0.33, {
      pitch: times([[0, 300], [0.08, 270], [0.5, 205]], p),
      shape: [[0, 0], [0.04, 1], [0.35, 0.9], [0.55, 0]],
      mouths: [[[[0, 700], [0.5, 560]], 3, 1], [[[0, 1250], [0.5, 1000]], 4, 0.7], [2500, 5, 0.25]],
      rasp: { rate: 48, depth: 0.5 }, gain: 1.3 * v,
    })
  }
}
