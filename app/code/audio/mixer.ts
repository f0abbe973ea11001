// The small mixer that all music goes through: five buses, each with its level and place, and an echo on
// the melody.
import type { BusName, MusicEvent } from './arranger'
import { DRUMS, playSilly, VOICES } from './instruments'

/** Places from -1, left, to 1, right. */
export const BUS_SETUP: Record<BusName, { gain: number; pan: number }> = {
  lead: { gain: 0.85, pan: 0.18 },
  lead2: { gain: 0.7, pan: -0.14 },
  chords: { gain: 0.8, pan: -0.25 },
  bass: { gain: 0.9, pan: 0 },
  drums: { gain: 0.8, pan: 0 },
}

export type Buses = Record<BusName, AudioNode>

export function buildBuses(ctx: BaseAudioContext, out: AudioNode, echo: number, echoTime: number): Buses {
  const bus = (name: BusName) => buildBus(name, ctx, out, echo, echoTime)
  return {
    lead: bus('lead'),
    lead2: bus('lead2'),
    chords: bus('chords'),
    bass: bus('bass'),
    drums: bus('drums'),
  }
}

/** How much of each echo is left in the next one. */
export const ECHO_FEEDBACK = 0.3

export function buildBus(
  name: BusName,
  ctx: BaseAudioContext,
  out: AudioNode,
  echo: number,
  echoTime: number,
): AudioNode {
  const { gain, pan } = BUS_SETUP[name] ?? BUS_SETUP.drums
  const bus = new GainNode(ctx, { gain })
  bus.connect(new StereoPannerNode(ctx, { pan })).connect(out)
  if (name === 'lead' && echo > 0) {
    // The echoes sound from the middle.
    const delay = new DelayNode(ctx, { maxDelayTime: 1.5, delayTime: Math.min(1.4, echoTime) })
    bus.connect(delay)
    delay.connect(new GainNode(ctx, { gain: ECHO_FEEDBACK })).connect(delay)
    delay.connect(new GainNode(ctx, { gain: echo })).connect(out)
  }
  return bus
}

/** Plays the event at `time`, whatever its own. */
export function scheduleEvent(ctx: BaseAudioContext, buses: Buses, event: MusicEvent, time: number) {
  playEvent(ctx, buses[event.bus] ?? buses.drums, event, time)
}

export function playEvent(ctx: BaseAudioContext, out: AudioNode, event: MusicEvent, time: number) {
  if ('drum' in event) DRUMS[event.drum](ctx, out, time, event.vel)
  else if ('silly' in event) playSilly(event.silly, ctx, out, time)
  else VOICES[event.voice](ctx, out, time, event.f, event.dur, event.vel)
}
