// The playhead and the clock that moves it. While a movie plays, each displayed frame asks the audio
// clock where the movie is, so that pictures and soundtrack can't drift apart.
import { startClips } from '../audio/clips'
import { audio } from '../audio/engine'
import { emit, on } from '../core/bus'
import { MAX_MOVIE_SECONDS } from '../core/config'
import { set, state } from '../core/state'
import { clamp } from '../core/util'
import type { Frame, Movie } from '../model/movie'
import { finishPending, refreshStage, stage } from '../paint/engine'

/** The sound is scheduled this far ahead, in seconds, so that its first sample is never late. */
const LEAD_IN = 0.07
/** A playhead this close to the end counts as at the end. */
export const END_MARGIN = 0.06

/** The pass that is playing: this movie time sounds at that time of the audio clock. */
let startMovieTime = 0
let startCtxTime = 0
let sound: ReturnType<typeof startClips> | null = null

let raf = 0
/** Where play was pressed, and where stop returns. */
let homeTime = 0
/** A recording plays on past the end of the movie. */
let endless = false
/** How long the frames of a movie that only repeats have been playing before this round. */
let danced = 0
/** The background on the stage; empty when it has to be painted whatever it is. */
let shownBg = ''

export const playStartTime = () => startMovieTime
export const playStartContextTime = () => startCtxTime

/** The time that dances keep: they run on while the frames of a movie without sounds or moves repeat. */
export const danceTime = () => state.time + danced

// ---------------------------------------------------------------- the stopped playhead

export function setTime(seconds: number, { refresh = false } = {}) {
  const { movie } = state
  if (!movie) return
  finishPending()
  state.time = clamp(seconds, 0, movie.duration)
  const index = movie.frameIndexAt(state.time)
  if (refresh || index !== state.frameIndex) {
    state.frameIndex = index
    shownBg = ''
    refreshStage()
    emit('frame:changed', index)
  }
  emit('time', state.time)
}

/** Moves the playhead to the start of a frame. */
export function goToFrame(index: number, { refresh = true } = {}) {
  const { movie } = state
  if (movie) setTime(movie.frameStart(clamp(index, 0, movie.frames.length - 1)), { refresh })
}

// ---------------------------------------------------------------- playing

/** Plays from the playhead. With `record` it plays on past the end, until it is stopped. */
export function play({ record = false } = {}) {
  const { movie } = state
  // While a take counts down or runs, only the take itself may play.
  if (!movie || state.playing || (state.recording && !record)) return
  finishPending()
  homeTime = state.time
  endless = record
  danced = 0
  shownBg = ''
  startSound(movie, !record && state.time >= movie.duration - END_MARGIN ? 0 : state.time)
  set('playing', true)
  emit('player:started')
  raf = requestAnimationFrame(tick)
}

function startSound(movie: Movie, from: number) {
  const ctx = audio.ctx!
  startMovieTime = from
  startCtxTime = ctx.currentTime + LEAD_IN
  sound = startClips(ctx, audio.movie!, movie, from, startCtxTime)
}

function tick() {
  const movie = state.movie!
  let t = startMovieTime + Math.max(0, audio.ctx!.currentTime - startCtxTime)
  const { duration } = movie
  if (endless ? t >= MAX_MOVIE_SECONDS : t >= duration && !state.repeat) {
    stop()
    return
  }
  if (!endless && t >= duration) t = startAgain(movie, t, duration)

  state.time = t
  const index = movie.frameIndexAt(t)
  if (index !== state.frameIndex || !shownBg) {
    state.frameIndex = index
    showFrame(movie, movie.frames[index])
    emit('frame:played', index)
  }
  emit('time', t)
  // A listener may have stopped it.
  if (state.playing) raf = requestAnimationFrame(tick)
}

/** Begins the next round; the answer is the movie time it begins with. */
function startAgain(movie: Movie, t: number, duration: number): number {
  if (movie.clips.length) {
    sound?.stop()
    startSound(movie, 0)
    return 0
  }
  // Without sound there is nothing to wait for: the flipbook keeps its rhythm from round to round.
  const rounds = Math.floor(t / duration)
  startCtxTime += rounds * duration - startMovieTime
  startMovieTime = 0
  danced = movie.actorsEnd ? 0 : danced + rounds * duration
  return t - rounds * duration
}

function showFrame(movie: Movie, frame: Frame) {
  const bg = movie.backdropOf(frame)
  // Frames of one scene share their background, and painting it is the dear part.
  const key = bg ? `${bg.id}:${bg.rev}` : 'none'
  if (key !== shownBg) {
    if (bg) bg.paint(stage.ctx.bg)
    else stage.ctx.bg.clearRect(0, 0, stage.canvas.bg.width, stage.canvas.bg.height)
    shownBg = key
  }
  frame.cel.paint(stage.ctx.cel)
}

/** Stops playing and returns the playhead to where play was pressed. */
export function stop() {
  if (!state.playing) return
  cancelAnimationFrame(raf)
  sound?.stop()
  sound = null
  danced = 0
  set('playing', false)
  emit('player:stopped', state.time)
  setTime(Math.min(homeTime, state.movie!.duration), { refresh: true })
}

export function toggle() {
  if (state.playing) stop()
  else play()
}

export function initPlayer() {
  on('player:stop', stop)
  on('frame:goto', index => goToFrame(index))
}
