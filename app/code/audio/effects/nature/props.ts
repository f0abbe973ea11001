// What the sounds of nature share: unsteady paths for the kit's `hiss`, and swarms of drops and bubbles.
import { rand } from '../../../core/chance'
import { lerp, TAU } from '../../../core/numbers'
import { chain, type NoteSpec, noise, type Path, tone } from '../../blocks'
import { computed, gainInto, lengthOf, placed, valueAt } from '../kit'

// ---------------------------------------------------------------- paths and places

/** The same loudness, but dipping by chance by up to `depth`, about every `step` seconds. Never twice alike. */
export function ragged(path: Path, depth: number, step: number): Path {
  const end = lengthOf(path)
  const dips: [number, number][] = []
  for (let at = step * rand(0.5, 1); at < end - step / 2; at += step * rand(0.6, 1.4)) {
    dips.push([at, valueAt(path, at) * (1 - rand(depth))])
  }
  return [[0, valueAt(path, 0)], ...dips, [end, valueAt(path, end)]]
}

/** Comes in over `rise` seconds, and stays until `dur`. */
export const swelling = (rise: number, dur: number): Path => [[0, 0], [rise, 1], [dur, 1]]

/** The higher the power, the more a layer is heard only at the loudest moments. */
export const raised = (path: Path, power: number): Path => path.map(([at, value]) => [at, value ** power])

/** A place on the left and one on the right. */
export const bothSides = (c: BaseAudioContext, out: AudioNode, width: number) =>
  [placed(c, out, 0, -width), placed(c, out, 0, width)]

// ---------------------------------------------------------------- swarms
// Up to 600 events a second would be thousands of nodes: they are added up in one buffer, in loops that
// allocate nothing.

interface Swarm extends Pick<NoteSpec, 'hp' | 'lp' | 'bp'> {
  dur: number
  /** Events a second. */
  rate: number
  /** The shortest and the longest of them, in milliseconds. */
  ms: readonly [number, number]
  /** The higher, the more of them are faint. */
  power?: number
  /** The loudness, from 0 to 1, over the seconds since the swarm began. */
  shape?: Path | ((seconds: number) => number)
  gain: number
}

const TOO_FAINT = 0.002

/** Lets `add` write each event into the samples, at a moment and a loudness drawn by chance. */
function swarm(
  c: BaseAudioContext, out: AudioNode, t: number, o: Swarm,
  add: (samples: Float32Array, start: number, level: number) => void,
) {
  const { dur, rate, power = 2, shape = () => 1, gain } = o
  const source = computed(c, t, dur, samples => {
    for (let left = Math.round(rate * dur); left > 0; left--) {
      const at = rand(dur)
      const level = (typeof shape === 'function' ? shape(at) : valueAt(shape, at)) * rand() ** power
      if (level >= TOO_FAINT) add(samples, Math.floor(at * c.sampleRate), level)
    }
  })
  chain(c, source, o, t, dur).connect(gainInto(c, out, gain))
}

/** Clicks: drops, hailstones, sparks, splinters. */
export function patter(c: BaseAudioContext, out: AudioNode, t: number, o: Swarm) {
  swarm(c, out, t, o, (samples, start, level) => {
    const length = Math.max(2, Math.round((rand(o.ms[0], o.ms[1]) * c.sampleRate) / 1000))
    const count = Math.min(length, samples.length - start)
    for (let i = 0; i < count; i++) {
      const left = 1 - i / length
      samples[start + i] += (2 * Math.random() - 1) * level * left * left
    }
  })
}

interface Bubbles extends Swarm {
  /** The pitches of the biggest and of the smallest. */
  f: readonly [number, number]
  /** How far a pitch may climb, in parts of itself. */
  rise: number
}

/** Samples over which a bubble comes in, so that it does not click. */
const ONSET = 60

/** Rising chirps: the bigger the bubble, the lower and the longer. */
export function bubbles(c: BaseAudioContext, out: AudioNode, t: number, o: Bubbles) {
  const [low, high] = o.f
  swarm(c, out, t, { power: 1.5, ...o }, (samples, start, level) => {
    const size = rand()
    const step = (TAU * high * (low / high) ** size) / c.sampleRate
    const length = Math.round((lerp(o.ms[0], o.ms[1], size) * rand(0.7, 1.3) * c.sampleRate) / 1000)
    const climb = (o.rise * rand(0.3, 1)) / length
    const decay = Math.exp(-5 / length)
    const count = Math.min(length, samples.length - start)
    for (let i = 0, phase = 0; i < count; i++, level *= decay) {
      phase += step * (1 + climb * i)
      samples[start + i] += Math.sin(phase) * level * Math.min(1, i / ONSET)
    }
  })
}

/** One big, slow bubble of mud or lava, which swells and pops. */
export function blorp(c: BaseAudioContext, out: AudioNode, t: number, f: number, dur: number, gain: number) {
  const swell = { dur, attack: 0.3 * dur, hold: 0.3 * dur }
  tone(c, out, t, { ...swell, f, f2: 2.4 * f, gain })
  tone(c, out, t, { ...swell, type: 'triangle', f: 2 * f, f2: 4.8 * f, gain: 0.3 * gain })

  const pop = t + 0.8 * dur
  noise(c, out, pop, { dur: 0.03, gain: 0.6 * gain, lp: 1500 })
  tone(c, out, pop, { f: 5 * f, f2: 2.5 * f, dur: 0.04, gain: 0.5 * gain })
}
