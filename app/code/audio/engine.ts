// The sound system: the one live audio context with its buses, and the blocks from which every effect,
// instrument and tune is made. A block schedules itself on any context, live or offline, and ends by itself.
import { rand, TAU } from '../core/util'

export const SAMPLE_RATE = 48000

interface SoundSystem {
  /** Its clock times the soundtrack. */
  ctx: AudioContext | null
  master: GainNode | null
  /** Buttons, tools and brushes. */
  ui: GainNode | null
  /** The soundtrack, and whatever is tried out for it. */
  movie: GainNode | null
}

/** Empty until `initAudio` has run. */
export const audio: SoundSystem = { ctx: null, master: null, ui: null, movie: null }

// ---------------------------------------------------------------- the live graph

export function initAudio(): SoundSystem {
  const ctx = openContext()
  const limiter = new DynamicsCompressorNode(ctx, {
    threshold: -10,
    knee: 8,
    ratio: 14,
    attack: 0.003,
    release: 0.18,
  })
  limiter.connect(ctx.destination)
  const bus = (gain: number, into: AudioNode) => {
    const node = new GainNode(ctx, { gain })
    node.connect(into)
    return node
  }
  const master = bus(0.9, limiter)
  Object.assign(audio, { ctx, master, ui: bus(1, master), movie: bus(1, master) })

  // A browser lets sound begin at a press. Capturing at the window comes before every other handler.
  const press = () => wake(ctx)
  for (const event of ['pointerdown', 'keydown']) window.addEventListener(event, press, { capture: true })
  wake(ctx)
  return audio
}

function openContext() {
  try {
    return new AudioContext({ latencyHint: 'interactive', sampleRate: SAMPLE_RATE })
  } catch {
    return new AudioContext({ latencyHint: 'interactive' })
  }
}

function wake(ctx: AudioContext) {
  if (ctx.state === 'suspended') ctx.resume().catch(() => {})
  if (navigator.userActivation.hasBeenActive) watchClock(ctx)
}

/** How long a sound device may take to start: wireless ones are slow. */
const PATIENCE = 5000

const watched = new WeakSet<AudioContext>()

/**
 * Movies follow the context's clock, which stands still when the sound device doesn't work. The sound
 * then plays to no device until another one turns up.
 */
function watchClock(ctx: AudioContext & { setSinkId?: (sink: string | object) => Promise<void> }) {
  if (watched.has(ctx) || !ctx.setSinkId) return
  watched.add(ctx)
  const before = ctx.currentTime
  setTimeout(() => {
    if (ctx.currentTime !== before) return
    ctx.setSinkId?.({ type: 'none' }).catch(() => {})
    ctx.resume().catch(() => {})
    const retry = () => {
      watched.delete(ctx)
      ctx.setSinkId?.('').catch(() => {})
    }
    navigator.mediaDevices?.addEventListener('devicechange', retry, { once: true })
  }, PATIENCE)
}

/** Both glide, so that a volume slider never crackles. */
export const setMasterVolume = (v: number) => glideTo(audio.master, v)
export const setUiVolume = (v: number) => glideTo(audio.ui, v)

function glideTo(bus: GainNode | null, v: number) {
  bus?.gain.setTargetAtTime(v, bus.context.currentTime, 0.02)
}

// ---------------------------------------------------------------- parameters over time
// A value set for a time takes hold with the next 128 samples: nodes are made with the value that they
// begin with, or the first moment of a note would have another pitch.

export const midiHz = (note: number) => 440 * 2 ** ((note - 69) / 12)

/** Points of a value over time, in seconds from the start of the sound. */
export type Path = readonly (readonly [seconds: number, value: number])[]

/** Leads a parameter in straight lines from point to point. */
export function curve(param: AudioParam, t: number, points: Path) {
  points.forEach(([seconds, value], i) => {
    if (i) param.linearRampToValueAtTime(value, t + seconds)
    else param.setValueAtTime(value, t + seconds)
  })
}

/** The quietest level that still counts; exponential ramps can't reach 0. */
const SILENT = 0.0001

/** A straight rise, a hold and a geometric fall to silence at t + dur. */
export function envelope(param: AudioParam, t: number, peak: number, attack: number, dur: number, hold = 0) {
  const rise = Math.min(attack, dur / 2)
  // Silent from the clock's beginning: a sound that begins between two samples would otherwise let one
  // through at full level, and that is a click.
  param.setValueAtTime(0, 0)
  param.setValueAtTime(SILENT, t)
  param.linearRampToValueAtTime(peak, t + rise)
  if (hold > 0) param.setValueAtTime(peak, t + Math.min(rise + hold, 0.95 * dur))
  param.exponentialRampToValueAtTime(SILENT, t + dur)
}

// ---------------------------------------------------------------- what a note is made of

/** A fixed frequency, or one that sweeps to `f2` by the end of the note. */
export type FilterSpec = number | { f: number; f2?: number; q?: number }

/** One note or burst; every block reads its own fields and has a default for each but the frequency. */
export interface NoteSpec {
  /** Frequency in Hz; may be left out where `fcurve` is given. */
  f?: number
  /** Frequency at the end of the note. */
  f2?: number
  /** Of a tone: 'lin' for a straight glide. Of a voice: the part of the note in which the mouth moves. */
  glide?: 'lin' | 'exp' | number
  fcurve?: Path
  /** In cents. */
  detune?: number
  vib?: { rate: number; depth: number }
  lp?: FilterSpec
  hp?: FilterSpec
  bp?: FilterSpec
  am?: { rate: number; depth: number; type?: OscillatorType }
  gain?: number
  attack?: number
  hold?: number
  dur?: number
  type?: OscillatorType
  /** Playback speed of the noise. */
  rate?: number
  /** The modulator's frequency in multiples of `f`, and its strength at the start and the end. */
  ratio?: number
  index?: number
  index2?: number
  /** Of a string, both 0 to 1. */
  bright?: number
  damp?: number
  /** The mouth: filters side by side, and where their frequencies start from. */
  formants?: readonly Formant[]
  fromFormants?: readonly (readonly number[])[]
}

export type Formant = readonly [hz: number, q: number, level: number]

/** Sources run a little longer than their envelopes, so that these end in silence. */
const OVERRUN = 0.1

function run(source: AudioScheduledSourceNode, t: number, dur: number) {
  source.start(t)
  source.stop(t + dur + OVERRUN)
}

function makeFilter(
  ctx: BaseAudioContext,
  type: BiquadFilterType,
  spec: FilterSpec,
  t: number,
  dur: number,
): BiquadFilterNode {
  const { f, f2, q } = typeof spec === 'number' ? { f: spec } : spec
  const filter = new BiquadFilterNode(ctx, { type, Q: q ?? 1, frequency: f })
  filter.frequency.setValueAtTime(f, t)
  if (f2) filter.frequency.exponentialRampToValueAtTime(Math.max(20, f2), t + dur)
  return filter
}

/** Leads a source through the note's filters and tremolo; the answer is the last node. */
export function chain(ctx: BaseAudioContext, source: AudioNode, o: NoteSpec, t: number, dur: number) {
  let last = source
  const add = <T extends AudioNode>(node: T): T => {
    last.connect(node)
    last = node
    return node
  }
  if (o.lp != null) add(makeFilter(ctx, 'lowpass', o.lp, t, dur))
  if (o.hp != null) add(makeFilter(ctx, 'highpass', o.hp, t, dur))
  if (o.bp != null) add(makeFilter(ctx, 'bandpass', o.bp, t, dur))
  if (o.am) {
    const { rate, depth, type } = o.am
    const level = add(new GainNode(ctx, { gain: 1 - depth / 2 }))
    swing(ctx, level.gain, rate, depth / 2, t, dur, type)
  }
  return last
}

/** The strength of a wave's nth harmonic. */
const HARMONICS: Record<Exclude<OscillatorType, 'custom'>, (n: number) => number> = {
  sine: n => (n === 1 ? 1 : 0),
  square: n => (n % 2) / n,
  sawtooth: n => (n % 2 ? 1 : -1) / n,
  triangle: n => ((n % 2) * (n % 4 === 1 ? 1 : -1)) / n ** 2,
}

const waves = new Map<string, PeriodicWave>()

/**
 * The wave of that name, made from its terms the first time. The browser works out the tables of a wave anew
 * for each context, up to 10 ms every time, and a tune is rendered in dozens of contexts: all of one rate
 * share the same wave.
 */
export function sharedWave(ctx: BaseAudioContext, name: string, terms: () => PeriodicWaveOptions) {
  const key = `${name} ${ctx.sampleRate}`
  let wave = waves.get(key)
  if (!wave) {
    wave = new PeriodicWave(ctx, terms())
    waves.set(key, wave)
  }
  return wave
}

function basicWave(ctx: BaseAudioContext, type: OscillatorType) {
  const strength = HARMONICS[type as keyof typeof HARMONICS]
  return sharedWave(ctx, type, () => ({
    imag: Float32Array.from({ length: 2049 }, (_, n) => (n ? strength(n) : 0)),
  }))
}

/** A PeriodicWave has no members: without `object`, any misspelt name would pass for one. */
export type Wave = OscillatorType | (PeriodicWave & object)

/** An oscillator on a shared wave, made with the frequency that it begins on. */
export function oscillator(ctx: BaseAudioContext, wave: Wave, frequency: number) {
  const periodicWave = typeof wave === 'string' ? basicWave(ctx, wave) : wave
  return new OscillatorNode(ctx, { periodicWave, frequency })
}

/** Adds a wave to a parameter: vibrato and tremolo. */
function swing(
  ctx: BaseAudioContext,
  param: AudioParam,
  rate: number,
  depth: number,
  t: number,
  dur: number,
  type?: OscillatorType,
) {
  const wave = oscillator(ctx, type || 'sine', rate)
  wave.connect(new GainNode(ctx, { gain: depth })).connect(param)
  run(wave, t, dur)
}

/** The loudness of a note, into `out`; `usual` holds the block's own defaults. */
function shaped(
  ctx: BaseAudioContext,
  out: AudioNode,
  t: number,
  dur: number,
  o: NoteSpec,
  usual: { gain: number; attack: number; hold?: number },
) {
  const level = new GainNode(ctx)
  const hold = o.hold ?? usual.hold
  envelope(level.gain, t, o.gain ?? usual.gain, o.attack ?? usual.attack, dur, hold)
  level.connect(out)
  return level
}

/** The pitch of `tone` and `voiceTone`. */
function pitched(ctx: BaseAudioContext, t: number, dur: number, o: NoteSpec, wave: OscillatorType) {
  const f = o.f ?? o.fcurve?.[0]?.[1] ?? 440
  const source = oscillator(ctx, o.type || wave, f)
  const { frequency } = source
  frequency.setValueAtTime(f, t)
  if (o.f2) {
    if (o.glide === 'lin') frequency.linearRampToValueAtTime(o.f2, t + dur)
    else frequency.exponentialRampToValueAtTime(Math.max(1, o.f2), t + dur)
  }
  if (o.fcurve) curve(frequency, t, o.fcurve)
  if (o.vib) swing(ctx, frequency, o.vib.rate, o.vib.depth, t, dur)
  run(source, t, dur)
  return source
}

// ---------------------------------------------------------------- blocks
// Each takes the context, the node to play into and the start on the context's clock, and answers its
// source, which the caller may bend, give another wave or lead elsewhere.

/** One note of an oscillator. */
export function tone(ctx: BaseAudioContext, out: AudioNode, t: number, o: NoteSpec): OscillatorNode {
  const dur = o.dur ?? 0.2
  const source = pitched(ctx, t, dur, o, 'sine')
  if (o.detune) source.detune.value = o.detune
  chain(ctx, source, o, t, dur).connect(shaped(ctx, out, t, dur, o, { gain: 0.3, attack: 0.005 }))
  return source
}

const noiseBuffers = new Map<number, AudioBuffer>()

/** Two seconds of hiss, made once and shared by all contexts of the same rate. */
export function noiseBuffer(ctx: BaseAudioContext): AudioBuffer {
  let buffer = noiseBuffers.get(ctx.sampleRate)
  if (!buffer) {
    buffer = ctx.createBuffer(1, 2 * ctx.sampleRate, ctx.sampleRate)
    const samples = buffer.getChannelData(0)
    for (let i = 0; i < samples.length; i++) samples[i] = Math.random() * 2 - 1
    noiseBuffers.set(ctx.sampleRate, buffer)
  }
  return buffer
}

/** A burst of hiss. */
export function noise(ctx: BaseAudioContext, out: AudioNode, t: number, o: NoteSpec): AudioBufferSourceNode {
  const dur = o.dur ?? 0.2
  const source = new AudioBufferSourceNode(ctx, {
    buffer: noiseBuffer(ctx),
    loop: true,
    playbackRate: o.rate || 1,
  })
  chain(ctx, source, o, t, dur).connect(shaped(ctx, out, t, dur, o, { gain: 0.3, attack: 0.002 }))
  source.start(t, rand(1.5))
  source.stop(t + dur + OVERRUN)
  return source
}

/** A bell or a piece of metal: a modulator shakes the note's frequency, most strongly at its start. */
export function fmTone(
  ctx: BaseAudioContext,
  out: AudioNode,
  t: number,
  o: NoteSpec & { f: number },
): OscillatorNode {
  const dur = o.dur ?? 0.5
  const ratio = o.ratio ?? 2
  const index = o.index ?? 3
  const carrier = oscillator(ctx, o.type || 'sine', o.f)
  const modulator = oscillator(ctx, 'sine', o.f * ratio)
  for (const [{ frequency }, times] of [[carrier, 1] as const, [modulator, ratio] as const]) {
    frequency.setValueAtTime(o.f * times, t)
    if (o.f2) frequency.exponentialRampToValueAtTime(Math.max(1, o.f2 * times), t + dur)
  }
  const depth = new GainNode(ctx, { gain: o.f * index })
  depth.gain.setValueAtTime(o.f * index, t)
  depth.gain.exponentialRampToValueAtTime(Math.max(0.01, o.f * (o.index2 ?? index * 0.1)), t + dur)
  modulator.connect(depth).connect(carrier.frequency)

  chain(ctx, carrier, o, t, dur).connect(shaped(ctx, out, t, dur, o, { gain: 0.3, attack: 0.003 }))
  run(carrier, t, dur)
  run(modulator, t, dur)
  return carrier
}

/** A voice: a buzz through the filters of a mouth, by default in an open ah. */
export function voiceTone(ctx: BaseAudioContext, out: AudioNode, t: number, o: NoteSpec): OscillatorNode {
  const dur = o.dur ?? 0.5
  const source = pitched(ctx, t, dur, o, 'sawtooth')
  const level = shaped(ctx, out, t, dur, o, { gain: 0.4, attack: 0.03, hold: dur * 0.4 })
  const moved = t + dur * (typeof o.glide === 'number' ? o.glide : 0.6)
  for (const [i, [hz, q, strength]] of (o.formants ?? AH).entries()) {
    const from = o.fromFormants?.[i]?.[0] ?? hz
    const filter = new BiquadFilterNode(ctx, { type: 'bandpass', Q: q, frequency: from })
    filter.frequency.setValueAtTime(from, t)
    if (from !== hz) filter.frequency.linearRampToValueAtTime(hz, moved)
    source
      .connect(filter)
      .connect(new GainNode(ctx, { gain: strength }))
      .connect(level)
  }
  return source
}

const AH: readonly Formant[] = [
  [700, 5, 1],
  [1200, 6, 0.6],
  [2600, 8, 0.3],
]

// ---------------------------------------------------------------- strings

interface PluckedString {
  buffer: AudioBuffer
  /** Samples in the ring from which it was made. */
  ring: number
}

const pluckCache = new Map<string, PluckedString>()

/** A plucked string. */
export function pluck(
  ctx: BaseAudioContext,
  out: AudioNode,
  t: number,
  o: NoteSpec & { f: number },
): AudioBufferSourceNode {
  const dur = o.dur ?? 1
  const gain = o.gain ?? 0.4
  const { buffer, ring } = stringFor(ctx.sampleRate, o.f, dur, o.bright ?? 0.6, o.damp ?? 0.3)
  // Averaging neighbours makes a string sound half a sample shorter than its ring, and the ring is a
  // whole number of samples: the difference to the wanted pitch is made up in cents.
  const detune = 1200 * Math.log2((o.f * (ring - 0.5)) / ctx.sampleRate)
  const source = new AudioBufferSourceNode(ctx, { buffer, detune })
  const level = new GainNode(ctx)
  level.gain.setValueAtTime(0, 0)
  level.gain.setValueAtTime(gain, t)
  level.gain.setValueAtTime(gain, t + 0.7 * dur)
  level.gain.linearRampToValueAtTime(SILENT, t + dur)
  chain(ctx, source, o, t, dur).connect(level).connect(out)
  source.start(t)
  source.stop(t + dur + 0.05)
  return source
}

/** Notes that differ too little to be told apart share one string. */
function stringFor(rate: number, f: number, dur: number, bright: number, damp: number): PluckedString {
  const tenths = Math.round(10 * dur)
  const key = [Math.round(4 * f), tenths, Math.round(10 * bright), Math.round(20 * damp), rate].join(':')
  let string = pluckCache.get(key)
  if (!string) {
    if (pluckCache.size > 400) pluckCache.clear()
    const ring = Math.max(2, Math.round(rate / f))
    // Long enough for the longest note with this key at the highest pitch with this key.
    const speed = Math.max(1, ((f + 0.25) * (ring - 0.5)) / rate)
    const length = Math.ceil(((tenths + 0.5) / 10) * speed * rate)
    string = { buffer: makeString(rate, ring, length, bright, damp), ring }
    pluckCache.set(key, string)
  }
  return string
}

/** A ring of noise that loses a little of its sharpness on every round (Karplus and Strong, 1983). */
function makeString(rate: number, ring: number, length: number, bright: number, damp: number) {
  const buffer = new AudioBuffer({ length, sampleRate: rate })
  const samples = buffer.getChannelData(0)
  const round = new Float32Array(ring)
  let s = 0
  for (let i = 0; i < ring; i++) round[i] = s += (Math.random() * 2 - 1 - s) * (0.25 + 0.75 * bright)
  steady(round)

  const decay = 0.994 + 0.0055 * (1 - damp)
  for (let i = 0, a = 0; i < length; i++) {
    const next = a + 1 === ring ? 0 : a + 1
    samples[i] = round[a]
    round[a] = ((round[a] + round[next]) / 2) * decay
    a = next
  }
  return buffer
}

/**
 * By chance one draw of noise has a strong fundamental and the next hardly any, and the notes of a melody
 * would come and go. Gives the lowest harmonics the strength that they have on average, and takes out the
 * standing part, which is never heard but as a thump.
 */
function steady(round: Float32Array) {
  const ring = round.length
  for (let harmonic = 0; harmonic < Math.min(4, ring / 2); harmonic++) {
    const angle = (harmonic * TAU) / ring
    let re = 0
    let im = 0
    for (let i = 0; i < ring; i++) {
      re += round[i] * Math.cos(angle * i)
      im += round[i] * Math.sin(angle * i)
    }
    const change = harmonic ? (2 / ring) * (Math.sqrt(ring / 3) / Math.hypot(re, im) - 1) : -1 / ring
    for (let i = 0; i < ring; i++) {
      round[i] += change * (re * Math.cos(angle * i) + im * Math.sin(angle * i))
    }
  }
}

// ---------------------------------------------------------------- effects to play into

/** Repeats whatever is played into the node that it answers. */
export function echoInto(
  ctx: BaseAudioContext,
  out: AudioNode,
  o: { time?: number; feedback?: number; wet?: number } = {},
): GainNode {
  const time = o.time ?? 0.25
  const input = new GainNode(ctx)
  const delay = new DelayNode(ctx, { maxDelayTime: Math.max(1, time + 0.1), delayTime: time })
  input.connect(out)
  input.connect(delay)
  delay.connect(new GainNode(ctx, { gain: Math.min(0.85, o.feedback ?? 0.4) })).connect(delay)
  delay.connect(new GainNode(ctx, { gain: o.wet ?? 0.5 })).connect(out)
  return input
}

/** Overdrives whatever is played into the node that it answers. */
export function crunchInto(
  ctx: BaseAudioContext,
  out: AudioNode,
  o: { amount?: number; tone?: number; gain?: number } = {},
): WaveShaperNode {
  const amount = o.amount ?? 6
  const input = new WaveShaperNode(ctx, {
    curve: Float32Array.from({ length: 1024 }, (_, i) => Math.tanh(amount * ((2 * i) / 1023 - 1))),
  })
  input
    .connect(new BiquadFilterNode(ctx, { type: 'lowpass', frequency: o.tone ?? 3000 }))
    .connect(new GainNode(ctx, { gain: o.gain ?? 0.3 }))
    .connect(out)
  return input
}

// ---------------------------------------------------------------- levels

export function measure(buffer: AudioBuffer) {
  let peak = 0
  let sum = 0
  for (let channel = 0; channel < buffer.numberOfChannels; channel++) {
    const samples = buffer.getChannelData(channel)
    for (let i = 0; i < samples.length; i++) {
      const size = Math.abs(samples[i])
      if (size > peak) peak = size
      sum += size * size
    }
  }
  const count = Math.max(1, buffer.length * buffer.numberOfChannels)
  return { peak, rms: Math.sqrt(sum / count), seconds: buffer.duration }
}
