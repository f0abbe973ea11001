// Brings a recorded voice to the level at which everybody speaks in the studio: a child's own is softer, and would
// drown in the music.
import { heardSteps, STEP } from './loudness'

/** The mean square of a sound's samples, as ears weigh them, from its level in LUFS. */
const power = (lufs: number) => 10 ** ((lufs + 0.691) / 10)

const SPEECH = power(-17)
/** What is softer is silence. */
const SILENCE = power(-70)
/** What is louder is more than a room in which nobody speaks. */
const ROOM = power(-45)
/** No peak comes out higher. */
const CEILING = 0.9

/** In steps: one moment of listening, and how far it is from one to the next. */
const MOMENT = 40
const HOP = 10

/**
 * Changes the samples of a take. It is lifted by no more than its voice stands out from the room, so that a take in
 * which nobody speaks stays as it is.
 */
export function levelVoice(sound: AudioBuffer) {
  const energy = heardSteps(sound)
  const { speech, room } = listen(energy)
  if (!speech) return
  const wanted = Math.min(SPEECH, speech ** 2 / Math.min(room, ROOM))

  const peaks = peaksOf(sound)
  let lift = Math.sqrt(wanted / speech)
  let gains = heldDown(peaks, lift)
  // What the peaks lose, the rest makes up for.
  for (let i = 0; i < 2; i++) {
    const now = listen(energy.map((heard, step) => heard * gains[step] ** 2)).speech
    lift *= Math.sqrt(wanted / now)
    gains = heldDown(peaks, lift)
  }
  for (let channel = 0; channel < sound.numberOfChannels; channel++)
    glide(sound.getChannelData(channel), gains)
}

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1)

/** How strong the speech is between its pauses (0 when there is none), and how strong the room is in them. */
function listen(energy: Float64Array) {
  const moments: number[] = []
  for (let from = 0; !from || from + MOMENT <= energy.length; from += HOP) {
    const moment = energy.subarray(from, from + MOMENT)
    moments.push(moment.reduce((sum, heard) => sum + heard, 0) / (moment.length * STEP))
  }
  const sounding = moments.filter(heard => heard > SILENCE)
  const pause = mean(sounding) / 10
  return {
    speech: mean(sounding.filter(heard => heard > pause)),
    room: moments.toSorted((a, b) => a - b)[Math.floor(moments.length / 10)],
  }
}

// ---------------------------------------------------------------- peaks

/** The loudest sample of each step. */
function peaksOf(sound: AudioBuffer) {
  const peaks = new Float32Array(Math.ceil(sound.length / STEP))
  for (let channel = 0; channel < sound.numberOfChannels; channel++) {
    const samples = sound.getChannelData(channel)
    for (let step = 0; step < peaks.length; step++) {
      const end = Math.min((step + 1) * STEP, samples.length)
      let most = peaks[step]
      for (let i = step * STEP; i < end; i++) most = Math.max(most, Math.abs(samples[i]))
      peaks[step] = most
    }
  }
  return peaks
}

/** In so many steps the gain goes down ahead of a peak, and up again behind it. */
const EASE = 4

/**
 * The gain at the beginning of each step, and at the end of the last: the lift, but less around a peak that it would
 * take too high. The peak keeps its shape, where cutting it off would crackle.
 */
function heldDown(peaks: Float32Array, lift: number): Float32Array {
  const lowest = peaks.map(peak => Math.min(lift, CEILING / peak))
  const around = (values: Float32Array, from: number, to: number) =>
    values.subarray(Math.max(0, from), Math.max(0, to))
  const low = Float32Array.from({ length: peaks.length + 1 }, (_, edge) =>
    Math.min(...around(lowest, edge - 1 - EASE, edge + 1 + EASE)),
  )
  return low.map((_, edge) => mean([...around(low, edge - EASE, edge + 1 + EASE)]))
}

function glide(samples: Float32Array, gains: Float32Array) {
  for (let step = 0; step < gains.length - 1; step++) {
    const from = step * STEP
    const end = Math.min(from + STEP, samples.length)
    const change = (gains[step + 1] - gains[step]) / STEP
    for (let i = from; i < end; i++) samples[i] *= gains[step] + change * (i - from)
  }
}
