// Records the child's voice while the movie plays, and puts it on the soundtrack where it was spoken.
import { clipKey, makeClip, setBuffer, stopAudition } from '../audio/clips'
import { play as playSound } from '../audio/effects'
import {
  cancelRecording,
  encodeWav,
  latencySeconds,
  openMic,
  startRecording,
  stopRecording,
} from '../audio/recorder'
import { levelVoice } from '../audio/voice-level'
import { emit, on } from '../core/bus'
import { uid } from '../core/chance'
import { MAX_RECORD_SECONDS } from '../core/config'
import { set, state } from '../core/state'
import { beforeFlush, writeAudioAsset } from '../storage'
import { cancelCountdown, countdown, say } from '../widgets/bubble'
import { confetti } from '../widgets/fx'
import { messageDialog } from '../widgets/modals'
import { play, playStartContextTime, playStartTime, stop } from './player'
import { readOldWords } from './scenes/old-words'
import { onAt, SLACK, scenesOf } from './scenes/scenes'
import { addClip, turnToSpeak } from './soundtrack'

interface VoiceTake {
  phase: 'opening' | 'counting' | 'running' | 'closing'
  /** The movie time at which its playing began. */
  start: number
  /** Whether it goes on behind the words of its scene, which waits for it. */
  isAwaited: boolean
  calledOff: boolean
  /** Undo takes it back, or a dialog tells of it: nobody cheers. */
  quiet: boolean
}

let voiceTake: VoiceTake | null = null
let limit: ReturnType<typeof setTimeout> | undefined
/** Whether the last take has landed on the soundtrack, once that is known. */
let landed: Promise<boolean> = Promise.resolve(false)

export const voiceTakeStart = () => (voiceTake?.phase === 'running' ? voiceTake.start : null)

/** The Record button: starts a take, calls it off while it counts down, ends it while it runs. */
export async function toggleVoiceRecording() {
  if (voiceTake) {
    if (voiceTake.phase === 'counting') callOff()
    else if (voiceTake.phase === 'running') stop()
    return
  }
  if (state.recording || !state.movie) return
  stop()
  stopAudition()

  const mine: VoiceTake = { phase: 'opening', start: 0, isAwaited: false, calledOff: false, quiet: false }
  voiceTake = mine
  const mic = await openMic()
  // Until the microphone answers, the child may begin something else.
  if (!mic.ok || mine.calledOff || state.recording) {
    voiceTake = null
    if (mic.ok) cancelRecording()
    else if (!mine.calledOff) await tellNoMicrophone(mic.reason)
    return
  }
  stop()
  mine.phase = 'counting'
  set('recording', 'voice')
  set('timelineTab', 'sound')
  const go = await countdown(3)
  if (mine.calledOff) return
  if (go) begin(mine)
  else callOff()
}

function tellNoMicrophone(reason: string) {
  return messageDialog({
    title: 'No microphone',
    emoji: '🎤',
    text:
      reason === 'no-mic'
        ? 'Marblot could not find a microphone. Ask a grown-up to plug one in.'
        : "The microphone is switched off for this app. Ask a grown-up to allow it in the computer's privacy settings.",
  })
}

/** Gives up a take that has not begun. The microphone closes as soon as it has answered. */
function callOff() {
  if (voiceTake?.phase !== 'opening' && voiceTake?.phase !== 'counting') return
  voiceTake.calledOff = true
  if (voiceTake.phase === 'opening') return
  voiceTake = null
  cancelCountdown()
  cancelRecording()
  set('recording', null)
}

function begin(mine: VoiceTake) {
  const movie = state.movie!
  const from = turnToSpeak()
  // Who goes on behind the words of a scene sees that one until the last word, as everybody will.
  mine.isAwaited = from > state.time
  const until = mine.isAwaited ? onAt(scenesOf(movie), from).to - 2 * SLACK : Number.POSITIVE_INFINITY
  // No other words that are under way sound into the microphone.
  const clips = movie.clips.filter(
    ({ track, start }) => track === 'music' || (start < until && (track !== 'voice' || start >= from)),
  )
  play({ record: true, from, clips, until: Math.max(from, until) })
  mine.phase = 'running'
  mine.start = playStartTime()
  // The recorder keeps sound from the very moment at which the movie sounds.
  startRecording(playStartContextTime())
  limit = setTimeout(stop, MAX_RECORD_SECONDS * 1000)
  emit('voice:started')
}

async function finishVoiceTake(mine: VoiceTake): Promise<boolean> {
  mine.phase = 'closing'
  clearTimeout(limit)
  // Asked while the microphone is open, or its own share is missing.
  const latency = latencySeconds()
  const sound = await takeSound().finally(() => {
    voiceTake = null
    set('recording', null)
    emit('voice:stopped')
  })
  if (sound) landVoice(sound, mine, latency)
  if (!mine.quiet) answer(sound !== null)
  return sound !== null
}

function answer(hasLanded: boolean) {
  if (hasLanded) {
    playSound('tada')
    confetti(60)
  } else say('That was too quick! Hold on a little longer next time.')
}

/** Ends the take without a cheer, or calls it off. The answer says whether it has landed. */
function end(): Promise<boolean> {
  callOff()
  stop()
  if (voiceTake?.phase !== 'closing') return Promise.resolve(false)
  voiceTake.quiet = true
  return landed
}

/** For Undo, since a take that hasn't landed yet is newer than the whole history: ends it; null when there is none. */
export const takeToUndo = () => (voiceTake && !voiceTake.calledOff ? end() : null)

/** The microphone was pulled out: what it has heard is kept. */
async function loseMicrophone() {
  if (!(await end())) return tellNoMicrophone('no-mic')
  const text =
    'The microphone has gone! What you said before is in your movie. Ask a grown-up to plug it in again.'
  return messageDialog({ title: 'No microphone', emoji: '🎤', text })
}

async function takeSound() {
  const sound = await stopRecording()
  if (sound) await levelVoice(sound)
  return sound
}

/** Puts a take where it was sung; what would lie before its scene is skipped. */
function landVoice(sound: AudioBuffer, { start: sungAt, isAwaited }: VoiceTake, latency: number) {
  const start = Math.max(sungAt - latency, onAt(scenesOf(state.movie!), sungAt).from)
  const offset = latency - (sungAt - start)
  const ref = `${uid('rec')}.wav`
  const dur = Math.max(0.1, sound.duration - offset)
  const clip = makeClip({ track: 'voice', kind: 'rec', ref, name: 'My voice', icon: '🎤', start, dur })
  clip.offset = offset
  if (isAwaited) clip.over = false
  writeAudioAsset(ref, encodeWav(sound))
  setBuffer(clipKey(clip), sound)
  addClip(clip)
}

export function initRecording() {
  on('player:stopped', () => {
    if (voiceTake?.phase !== 'running') return
    landed = finishVoiceTake(voiceTake).catch(error => {
      console.error('The take was lost:', error)
      return false
    })
  })
  on('microphone:lost', loseMicrophone)
  // A dialog or another project ends what hasn't begun.
  on('state:busy', busy => {
    if (busy) callOff()
  })
  on('movie:opened', callOff)
  on('movie:opened', readOldWords)
  on('movie:mode', callOff) // a picture has no button that would stop it
  beforeFlush(() => {
    callOff()
    if (voiceTake?.phase === 'running') stop()
    return landed
  })
}
