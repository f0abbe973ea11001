// Every named sound as waveform and spectrogram, with the figures that show when one is too loud, too
// shrill, cut off or clicking. Levels are those of the sound as it is played, before the soundtrack
// evens them out.
import { noiseBuffer, SAMPLE_RATE } from '../../app/code/audio/engine'
import '../../app/code/audio/packs'
import { SOUNDS, type SoundRecipe, sfxById } from '../../app/code/audio/effects/registry'
import type { SheetSource } from './sources'

const WIDTH = 330
const WAVE = 50
const BANDS = 90
const FFT = 1024

/** Heard sound past its length, to find what is cut off. */
const TAIL = 0.4

export default {
  width: WIDTH,
  height: WAVE + BANDS + 32,
  columns: 4,
  background: '#f4f1ea',
  items: () =>
    [...SOUNDS].map(([name, recipe]) => ({
      name,
      group: sfxById(name)?.cat,
      draw: ctx => draw(ctx, name, recipe),
    })),
} satisfies SheetSource

export async function draw(ctx: CanvasRenderingContext2D, name: string, recipe: SoundRecipe) {
  const sound = await renderSound(recipe)
  const facts = study(sound, recipe.len)
  const mono = mix(sound)
  const perPixel = mono.length / WIDTH

  ctx.fillStyle = '#3b6fd4'
  for (let x = 0; x < WIDTH; x++) {
    const slice = mono.subarray(Math.floor(x * perPixel), Math.floor((x + 1) * perPixel))
    const size = slice.reduce((most, v) => Math.max(most, Math.abs(v)), 0)
    ctx.fillRect(x, WAVE / 2 - (size * WAVE) / 2, 1, Math.max(1, size * WAVE))
  }
  for (let x = 0; x < WIDTH; x += 2) {
    const power = spectrum(mono, Math.floor(x * perPixel) - FFT / 2)
    for (let y = 0; y < BANDS; y++) {
      // Eight octaves and a bit, from 50 Hz up.
      const hz = 50 * 2 ** ((8.6 * (BANDS - y)) / BANDS)
      const db = 10 * Math.log10(power[Math.min(FFT / 2 - 1, Math.round((hz * FFT) / SAMPLE_RATE))] + 1e-12)
      const heat = Math.min(1, Math.max(0, (db + 70) / 70))
      ctx.fillStyle = `hsl(${280 - 240 * heat} 90% ${heat * 60}%)`
      ctx.fillRect(x, WAVE + y, 2, 1)
    }
  }
  ctx.fillStyle = '#d4373b'
  ctx.fillRect((recipe.len / (recipe.len + TAIL)) * WIDTH, 0, 1, WAVE + BANDS)

  ctx.fillStyle = sfxById(name) ? '#000000' : '#7a5a00'
  ctx.font = '11px monospace'
  ctx.fillText(
    `${recipe.len} s  peak ${facts.peak.toFixed(2)}  loud ${facts.loudness.toFixed(1)} dB`,
    4,
    WAVE + BANDS + 12,
  )
  ctx.fillText(
    `centre ${facts.centre.toFixed(0)} Hz  end ${facts.end.toFixed(0)} dB  gone ${facts.gone.toFixed(2)} s`,
    4,
    WAVE + BANDS + 26,
  )
}

export async function renderSound({ len, fn }: SoundRecipe) {
  const ctx = new OfflineAudioContext(2, Math.ceil((len + TAIL) * SAMPLE_RATE), SAMPLE_RATE)
  noiseBuffer(ctx)
  fn(ctx, ctx.destination, 0.01, 1)
  return ctx.startRendering()
}

function mix(sound: AudioBuffer) {
  const [left, right] = [sound.getChannelData(0), sound.getChannelData(1)]
  return left.map((v, i) => (v + right[i]) / 2)
}

// ---------------------------------------------------------------- figures

/** `end` is the level just after the sound's length, `gone` the moment it falls below -60 dB for good. */
export function study(sound: AudioBuffer, len: number) {
  const mono = mix(sound)
  const at = Math.ceil((0.01 + len) * SAMPLE_RATE)
  let peak = 0
  let last = 0
  for (let i = 0; i < mono.length; i++) {
    const size = Math.abs(mono[i])
    if (size > peak) peak = size
    if (size > 0.001) last = i
  }
  const end = mono.subarray(at).reduce((most, v) => Math.max(most, Math.abs(v)), 1e-6)
  return {
    peak,
    end: 20 * Math.log10(end),
    gone: last / SAMPLE_RATE - 0.01,
    ...heard(mono),
  }
}

/** The loudest fifth of a second, weighted as ears hear it, and the middle of its spectrum. */
function heard(mono: Float32Array) {
  const weighted = weigh(mono)
  const window = 0.2 * SAMPLE_RATE
  let energy = 0
  let most = 0
  for (let i = 0; i < weighted.length; i++) {
    energy += weighted[i] ** 2 - (i < window ? 0 : weighted[i - window] ** 2)
    most = Math.max(most, energy)
  }
  let sum = 0
  let moment = 0
  for (let start = 0; start < mono.length; start += FFT / 2) {
    for (const [bin, power] of spectrum(mono, start).entries()) {
      sum += power
      moment += (power * bin * SAMPLE_RATE) / FFT
    }
  }
  return { loudness: 10 * Math.log10(most / window + 1e-12), centre: moment / (sum || 1) }
}

/** The K weighting of ITU-R BS.1770 at 48000 Hz: a raised treble, then a cut bass. */
export function weigh(x: Float32Array) {
  const shelf = biquad(
    x,
    [1.53512485958697, -2.69169618940638, 1.19839281085285],
    [-1.69065929318241, 0.73248077421585],
  )
  return biquad(shelf, [1, -2, 1], [-1.99004745483398, 0.99007225036621])
}

function biquad(x: Float32Array, [b0, b1, b2]: number[], [a1, a2]: number[]) {
  let [x1, x2, y1, y2] = [0, 0, 0, 0]
  return x.map(x0 => {
    const y = b0 * x0 + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
    ;[x2, x1, y2, y1] = [x1, x0, y1, y]
    return y
  })
}

/** The power of each frequency band in the samples from `start` on. */
export function spectrum(x: Float32Array, start: number): Float32Array {
  const re = new Float32Array(FFT)
  const im = new Float32Array(FFT)
  for (let i = 0; i < FFT; i++) {
    const hann = 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / FFT)
    re[reversed(i)] = (x[start + i] ?? 0) * hann
  }
  for (let size = 2; size <= FFT; size *= 2) {
    for (let from = 0; from < FFT; from += size) {
      for (let k = 0; k < size / 2; k++) {
        const angle = (-2 * Math.PI * k) / size
        const [a, b] = [from + k, from + k + size / 2]
        const [c, s] = [Math.cos(angle), Math.sin(angle)]
        const [tr, ti] = [re[b] * c - im[b] * s, re[b] * s + im[b] * c]
        ;[re[b], im[b], re[a], im[a]] = [re[a] - tr, im[a] - ti, re[a] + tr, im[a] + ti]
      }
    }
  }
  return Float32Array.from({ length: FFT / 2 }, (_, i) => (re[i] ** 2 + im[i] ** 2) / (FFT / 4) ** 2)
}

function reversed(i: number) {
  let out = 0
  for (let bit = 1; bit < FFT; bit *= 2, i >>= 1) out = out * 2 + (i & 1)
  return out
}
