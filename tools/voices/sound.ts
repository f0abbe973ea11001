// Makes the sound of a sentence: a pulse for each period of the pitch, sent through the throat's smooth
// spectrum, with noise mixed in band by band.
import type { Character } from './characters'
import { HOP, type Speech } from './models'
import { chance, SIZE, transform } from './numbers'

export const SAMPLE_RATE = 24000

const HALF = SIZE / 2

/** How voiced the bands around these frequencies are, for a model that doesn't say. */
const BANDS = [500, 1500, 3000, 5000, 7000]
const USUALLY_VOICED = [0.97, 0.85, 0.62, 0.5, 0.42]

/** What each frequency takes from a frame's cepstrum, worked out once for a sentence. */
function throatOf(speech: Speech, voice: Character) {
  const order = speech.spectrum[0].length
  const top = (speech.rate / 2) * 0.86
  const weights = new Float64Array((HALF + 1) * order)
  const lift = new Float64Array(HALF + 1)
  const source = new Float64Array(HALF + 1)
  for (let k = 0; k <= HALF; k++) {
    let hz = (k * SAMPLE_RATE) / SIZE / voice.size
    source[k] = hz
    if (hz > top) {
      // Above the model's own band stands its mirror image, falling off.
      lift[k] = (-(hz - top) / 1000) * 0.5
      hz = Math.max(top * 0.55, 2 * top - hz)
    }
    const w = (2 * Math.PI * hz) / speech.rate
    const warped = w + 2 * Math.atan((speech.alpha * Math.sin(w)) / (1 - speech.alpha * Math.cos(w)))
    for (let i = 0; i < order; i++) {
      weights[k * order + i] = Math.cos(i * warped) * (i > 1 ? 1 + voice.sharp : 1)
    }
  }
  return { order, weights, lift, source }
}

/** How periodic the sound is at a frequency, from the strengths of the five bands. */
function periodic(strengths: number[], hz: number) {
  let band = 0
  while (band < 4 && hz > BANDS[band + 1]) band++
  if (band === 4) return strengths[4] * Math.max(0.3, 1 - (hz - 7000) / 9000)
  const u = Math.max(0, Math.min(1, (hz - BANDS[band]) / (BANDS[band + 1] - BANDS[band])))
  return strengths[band] * (1 - u) + strengths[band + 1] * u
}

export function sound(speech: Speech, pitch: number[], voice: Character): Float64Array {
  const { order, weights, lift, source } = throatOf(speech, voice)
  const length = speech.frames * HOP * SAMPLE_RATE
  const out = new Float64Array(Math.ceil(length) + SIZE)
  const luck = chance()
  const level = new Float64Array(SIZE)
  const phase = new Float64Array(SIZE)
  const re = new Float64Array(SIZE)
  const im = new Float64Array(SIZE)
  const share = new Float64Array(HALF + 1)

  /** Puts one frequency and its mirror image down. */
  const put = (k: number, x: number, y: number) => {
    re[k] = x
    im[k] = y
    if (k > 0 && k < HALF) {
      re[SIZE - k] = x
      im[SIZE - k] = -y
    }
  }
  const addAt = (at: number) => {
    im[0] = im[HALF] = 0
    transform(re, im, true)
    for (let i = 0; i < SIZE; i++) out[at + i] += re[i]
  }

  for (let t = 0, odd = false; t < length - 1; odd = !odd) {
    const frame = Math.min(speech.frames - 1, Math.floor(t / SAMPLE_RATE / HOP))
    const hz = pitch[frame]
    const period = hz ? SAMPLE_RATE / hz : SAMPLE_RATE * HOP
    const cepstrum = speech.spectrum[frame]
    const hiss = hz && speech.voiced // the flite models hiss in their vowels

    for (let k = 0; k <= HALF; k++) {
      let sum = lift[k]
      for (let i = 0, at = k * order; i < order; i++) sum += cepstrum[i] * weights[at + i]
      if (hiss && source[k] > 5000) sum -= ((source[k] - 5000) / 1000) * 0.28
      level[k] = level[(SIZE - k) % SIZE] = sum
    }

    // The phase that goes with the spectrum when every pulse starts at once.
    phase.fill(0)
    transform(level, phase, true)
    for (let i = 1; i < HALF; i++) {
      level[i] *= 2
      level[SIZE - i] = 0
    }
    phase.fill(0)
    transform(level, phase)

    const strengths = speech.voiced?.[frame] ?? USUALLY_VOICED
    const edge = edgeOf(pitch, frame)
    for (let k = 0; k <= HALF; k++) {
      const air = 1 - voice.breath * Math.min(1, source[k] / 1500)
      share[k] = Math.max(0, Math.min(0.995, periodic(strengths, source[k]) * air)) * edge
    }

    const at = Math.floor(t)
    if (hz) {
      const growl = (odd ? -1 : 1) * voice.growl * (0.8 + 0.4 * luck.uniform())
      const gain = Math.sqrt(period) * (1 + growl)
      for (let k = 0; k <= HALF; k++) {
        const size = Math.exp(level[k]) * share[k] * gain
        const turn = phase[k] - (2 * Math.PI * k * (t - at)) / SIZE
        put(k, size * Math.cos(turn), size * Math.sin(turn))
      }
      addAt(at)
    }

    re.fill(0)
    im.fill(0)
    const samples = Math.min(HALF, Math.floor(t + period) - at)
    for (let i = 0; i < samples; i++) re[i] = luck.normal()
    transform(re, im)
    for (let k = 0; k <= HALF; k++) {
      const size = Math.exp(level[k]) * Math.sqrt(1 - share[k] ** 2)
      const x = Math.cos(phase[k]) * size
      const y = Math.sin(phase[k]) * size
      put(k, re[k] * x - im[k] * y, re[k] * y + im[k] * x)
    }
    addAt(at)
    t += period
  }
  return out
}

/** A voice sets in and goes out over two frames. */
function edgeOf(pitch: number[], frame: number) {
  if (!pitch[frame]) return 0
  const before = pitch[frame - 1] ? (pitch[frame - 2] ? 2 : 1) : 0
  const after = pitch[frame + 1] ? (pitch[frame + 2] ? 2 : 1) : 0
  return Math.min(1, 0.5 + 0.25 * Math.min(before, after))
}

/** How long the lips stay shut within a word, as in "splash", in steps of 5 ms. */
const LONGEST_CLOSURE = 16

/** Takes the silence off both ends. */
export function trim(samples: Float64Array): Float64Array {
  const step = 120
  const loud: number[] = []
  for (let i = 0; i + step <= samples.length; i += step) loud.push(rms(samples, i, step))
  const floor = Math.max(...loud) * 0.02
  // Some sentences begin with a faint breath and a pause: only what lies close before the first vowel is a word.
  let first = loud.findIndex(level => level >= floor * 8)
  for (let i = first; i >= 0 && first - i <= LONGEST_CLOSURE; i--) if (loud[i] >= floor) first = i
  const last = loud.findLastIndex(level => level >= floor)
  const out = samples.slice(Math.max(0, first * step - 480), Math.min(samples.length, last * step + 1200))
  for (let i = 0; i < 240; i++) out[i] *= i / 240
  for (let i = 0; i < 960; i++) out[out.length - 1 - i] *= i / 960
  return out
}

function rms(samples: Float64Array, from: number, count: number) {
  let sum = 0
  for (let i = 0; i < count; i++) sum += samples[from + i] ** 2
  return Math.sqrt(sum / count)
}

/** Brings speech to one loudness, measured over its louder parts, with peaks between -5 and -3 dB. */
export function even(samples: Float64Array): Float64Array {
  let kept = 0
  let before = 0
  for (let i = 0; i < samples.length; i++) {
    kept = 0.985 * (kept + samples[i] - before) // takes out the rumble below the voice
    before = samples[i]
    samples[i] = kept
  }
  const window = 2400
  const power: number[] = []
  for (let i = 0; i + window <= samples.length; i += window / 2) power.push(rms(samples, i, window) ** 2)
  if (!power.length) power.push(rms(samples, 0, samples.length) ** 2)
  const loud = power.filter(p => p > Math.max(...power) * 0.03)
  const gain = 10 ** (-18.5 / 20) / Math.sqrt(loud.reduce((sum, p) => sum + p, 0) / loud.length)

  const knee = 0.45
  const room = 0.7 - knee
  const out = samples.map(sample => {
    const size = Math.abs(sample * gain)
    return Math.sign(sample) * (size <= knee ? size : knee + room * Math.tanh((size - knee) / room))
  })
  // A soft-spoken line still stands beside the others.
  const peak = out.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)
  return out.map(sample => sample * Math.max(1, 0.56 / peak))
}
