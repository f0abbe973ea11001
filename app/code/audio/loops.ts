// Renders a score into a sound that repeats without a seam: whatever still rings at its end is laid over
// its beginning. Most notes of a tune come again and again, so each different one is rendered once, with its
// place in the mixer and its echoes, and laid down wherever it is played.
import { nextTurn } from '../core/util'
import type { LoopScore, MusicEvent } from './arranger'
import { SAMPLE_RATE } from './engine'
import { buildBus, ECHO_FEEDBACK, playEvent } from './mixer'
import { soundLength } from './sfx'

/** How long a note or hit may sound after its length. */
const RING_SECONDS = 1.5
const TARGET_PEAK = 0.8
/** Below this peak a loop counts as silent. */
const SILENCE = 0.0001

export async function renderLoop(score: LoopScore): Promise<AudioBuffer> {
  const length = Math.round(score.seconds * SAMPLE_RATE)
  const loop = new AudioBuffer({ length, numberOfChannels: 2, sampleRate: SAMPLE_RATE })
  await Promise.all(
    inBatches(sortEvents(score), score).map(async batch => {
      const first = batch.map(([event]) => event)
      const sounds = await inTurn(() => renderSounds(first, score))
      for (const [i, events] of batch.entries()) {
        for (const { t } of events) {
          layOver(loop, sounds[i], Math.round(t * SAMPLE_RATE))
          await pause()
        }
      }
    }),
  )
  await level(loop)
  return loop
}

// ---------------------------------------------------------------- sounds

/** No two strokes on a real drum are alike, and one hiss repeated would rattle like a machine. */
const TAKES = 4

/** The events that can be heard, those that sound the same together. */
function sortEvents({ events, seconds }: LoopScore): MusicEvent[][] {
  const sorted = new Map<string, MusicEvent[]>()
  let hits = 0
  for (const event of events) {
    if (event.t >= seconds - 1e-9) continue
    const take = 'drum' in event ? hits++ % TAKES : 0
    const key = JSON.stringify({ ...event, t: take })
    const alike = sorted.get(key)
    if (alike) alike.push(event)
    else sorted.set(key, [event])
  }
  return [...sorted.values()]
}

/**
 * A context takes longer to set up than a sound to render, and sounds one after the other would slow each
 * other down: they are rendered side by side, in channels of their own.
 */
const BATCH = 8

function inBatches(sorted: MusicEvent[][], score: LoopScore): MusicEvent[][][] {
  const list = sorted.toSorted(([a], [b]) => secondsOf(a, score) - secondsOf(b, score))
  return Array.from({ length: Math.ceil(list.length / BATCH) }, (_, i) =>
    list.slice(i * BATCH, (i + 1) * BATCH),
  )
}

type Sound = [left: Float32Array, right: Float32Array]

async function renderSounds(events: MusicEvent[], score: LoopScore): Promise<Sound[]> {
  const channels = 2 * events.length
  const seconds = Math.max(...events.map(event => secondsOf(event, score)))
  const ctx = new OfflineAudioContext(channels, Math.ceil(seconds * SAMPLE_RATE), SAMPLE_RATE)
  const merger = new ChannelMergerNode(ctx, { numberOfInputs: channels })
  merger.connect(ctx.destination)
  for (const [i, event] of events.entries()) {
    await pause()
    // Always stereo: an echo alone would otherwise end up in the left channel.
    const out = new GainNode(ctx, { channelCount: 2, channelCountMode: 'explicit' })
    const splitter = new ChannelSplitterNode(ctx, { numberOfOutputs: 2 })
    out.connect(splitter)
    for (const side of [0, 1]) splitter.connect(merger, side, 2 * i + side)
    playEvent(ctx, buildBus(event.bus, ctx, out, score.echo, score.echoTime), event, 0)
  }
  const buffer = await ctx.startRendering()
  return events.map((_, i) => trim(buffer.getChannelData(2 * i), buffer.getChannelData(2 * i + 1)))
}

/** How long the event and its echoes can be heard at most. */
function secondsOf(event: MusicEvent, { echo, echoTime }: LoopScore) {
  let seconds = RING_SECONDS
  if ('dur' in event) seconds += event.dur
  if ('silly' in event) seconds += soundLength(event.silly)
  if (event.bus === 'lead' && echo > 0) {
    seconds += echoTime * Math.max(1, Math.log(0.001 / echo) / Math.log(ECHO_FEEDBACK))
  }
  return seconds
}

const INAUDIBLE = 0.0001

/** Leaves out the silence at the end. */
function trim(left: Float32Array, right: Float32Array): Sound {
  let end = left.length
  while (end && Math.abs(left[end - 1]) < INAUDIBLE && Math.abs(right[end - 1]) < INAUDIBLE) end--
  return [left.subarray(0, end), right.subarray(0, end)]
}

// ---------------------------------------------------------------- the loop
// A minute of music is millions of additions: plain loops over typed arrays.

/** Adds a sound, going round as often as needed. */
function layOver(loop: AudioBuffer, sound: Sound, start: number) {
  for (const [channel, samples] of sound.entries()) {
    const whole = loop.getChannelData(channel)
    for (let done = 0, at = start % whole.length; done < samples.length; at = 0) {
      // Two plain arrays of the same length are added twice as fast as one with an offset into the other.
      const to = whole.subarray(at, at + samples.length - done)
      const from = samples.subarray(done, done + to.length)
      for (let i = 0; i < from.length; i++) to[i] += from[i]
      done += to.length
    }
  }
}

/** Brings the loudest sample to the level that all music has. */
async function level(loop: AudioBuffer) {
  const blocks = [0, 1].flatMap(channel => blocksOf(loop.getChannelData(channel)))
  let peak = 0
  for (const block of blocks) {
    for (let i = 0; i < block.length; i++) peak = Math.max(peak, Math.abs(block[i]))
    await pause()
  }
  if (peak <= SILENCE) return
  const gain = TARGET_PEAK / peak
  for (const block of blocks) {
    for (let i = 0; i < block.length; i++) block[i] *= gain
    await pause()
  }
}

function blocksOf(samples: Float32Array, size = 1 << 18) {
  const count = Math.ceil(samples.length / size)
  return Array.from({ length: count }, (_, i) => samples.subarray(i * size, (i + 1) * size))
}

// ---------------------------------------------------------------- leaving others room

/** So many batches render at the same time, of all loops together. */
const LANES = 4
let busy = 0
const waiting: (() => void)[] = []

async function inTurn<T>(work: () => Promise<T>): Promise<T> {
  if (busy < LANES) busy++
  else await new Promise<void>(go => waiting.push(go))
  try {
    return await work()
  } finally {
    const next = waiting.shift()
    if (next) next()
    else busy--
  }
}

/** So long music may hold the page at a time, in ms: a movie may be playing. */
const STRETCH = 3
let lastTurn = 0

/** Lets the page do something else whenever it is time. */
async function pause() {
  if (performance.now() - lastTurn < STRETCH) return
  await nextTurn()
  lastTurn = performance.now()
}
