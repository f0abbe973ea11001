// Renders a score into a sound that repeats without a seam: whatever still rings at its end is laid over
// its beginning. A long tune in one offline context takes half a minute; in short pieces it takes a second.
import type { LoopScore, MusicEvent } from './arranger'
import { SAMPLE_RATE } from './engine'
import { buildBuses, scheduleEvent } from './mixer'

const SEGMENT_SECONDS = 2
/** The least that a piece goes on after its end, and the most. */
const TAIL_SECONDS = 2.5
const LONGEST_TAIL = 12
/** How long a note may sound after its length. */
const RING_SECONDS = 1.5
const TARGET_PEAK = 0.8
/** Below this peak a loop counts as silent. */
const SILENCE = 0.0001

export async function renderLoop(score: LoopScore): Promise<AudioBuffer> {
  const length = Math.round(score.seconds * SAMPLE_RATE)
  const loop = new AudioBuffer({ length, numberOfChannels: 2, sampleRate: SAMPLE_RATE })
  const segments = cutScore(score, loop.duration)
  await Promise.all(
    segments.map(async segment => {
      const sound = await inTurn(() => renderSegment(segment, score))
      layOver(loop, sound, Math.round(segment.start * SAMPLE_RATE))
    }),
  )
  await level(loop)
  return loop
}

// ---------------------------------------------------------------- pieces

interface Segment {
  start: number
  end: number
  events: MusicEvent[]
}

/** Half a hair: events that lie on a boundary but for rounding belong behind it. */
const HAIR = 1e-9

function cutScore({ events }: LoopScore, seconds: number): Segment[] {
  const segments: Segment[] = []
  for (let start = 0; start < seconds - 1e-6; start += SEGMENT_SECONDS) {
    segments.push({ start, end: Math.min(seconds, start + SEGMENT_SECONDS), events: [] })
  }
  for (const event of events) {
    if (event.t < seconds - HAIR) segments[Math.floor((event.t + HAIR) / SEGMENT_SECONDS)]?.events.push(event)
  }
  return segments.filter(segment => segment.events.length)
}

/** How long the piece's last sound outlasts it. */
function tailOf({ end, events }: Segment) {
  const last = Math.max(...events.map(event => event.t + ('dur' in event ? event.dur : 0)))
  return Math.min(LONGEST_TAIL, Math.max(TAIL_SECONDS, last + RING_SECONDS - end))
}

async function renderSegment(segment: Segment, { echo, echoTime }: LoopScore) {
  const { start, end, events } = segment
  const seconds = end - start + tailOf(segment)
  const ctx = new OfflineAudioContext(2, Math.ceil(seconds * SAMPLE_RATE), SAMPLE_RATE)
  const buses = buildBuses(ctx, ctx.destination, echo, echoTime)
  const pause = pacer()
  for (const event of events) {
    scheduleEvent(ctx, buses, event, Math.max(0, event.t - start))
    await pause()
  }
  return ctx.startRendering()
}

/** Adds a piece to the loop, going round as often as needed. */
function layOver(loop: AudioBuffer, sound: AudioBuffer, start: number) {
  for (const channel of [0, 1]) {
    const whole = loop.getChannelData(channel)
    const piece = sound.getChannelData(channel)
    for (let i = 0, at = start % whole.length; i < piece.length; i++) {
      whole[at] += piece[i]
      if (++at === whole.length) at = 0
    }
  }
}

/** Brings the loudest sample to the level that all music has. */
async function level(loop: AudioBuffer) {
  const pause = pacer()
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

/** So many pieces render at the same time, of all loops together. */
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

/** So long the music may hold the page at a time, in ms: a movie may be playing. */
const STRETCH = 6

/** Gives the function that lets the page do something else whenever it is time. */
function pacer() {
  let since = performance.now()
  return async () => {
    if (performance.now() - since < STRETCH) return
    await nextTurn()
    since = performance.now()
  }
}

/** Timers would wait for 4 ms, and for a second in a hidden window; a message comes at once. */
function nextTurn(): Promise<void> {
  return new Promise(done => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => {
      port1.close()
      done()
    }
    port2.postMessage(null)
  })
}
