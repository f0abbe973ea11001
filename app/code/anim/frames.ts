// Every change to the flipbook. Each is one undoable step and leaves the playhead on its frame.
import { play as playSound } from '../audio/effects'
import { emit } from '../core/bus'
import { FPS_CHOICES, MAX_FRAMES, MAX_HOLD } from '../core/config'
import { newestChange, push, pushChange } from '../core/history'
import { clamp } from '../core/numbers'
import { state } from '../core/state'
import type { Layer } from '../model/layer'
import { Frame, type Movie } from '../model/movie'
import { finishPending } from '../paint/engine'
import { say } from '../widgets/bubble'
import { inStep } from './in-step'
import { goToFrame, stop } from './player'
import { isSet, type Stay, stands, stayOf, staysIn } from './scenes'

/** The open movie, with nothing playing and no paint still landing. */
function movieToChange(): Movie {
  stop()
  finishPending()
  return state.movie!
}

function changed(movie: Movie, index: number) {
  movie.touch('frames')
  emit('frames:changed')
  goToFrame(index)
}

/**
 * Gives the movie other frames as one step, which leads from one of them to another. `frame` is the one that comes or
 * goes, and `left` the one that is left for a new scene.
 */
function replace(
  movie: Movie,
  label: string,
  frames: Frame[],
  [from, to]: [number, number],
  frame: Frame,
  left?: Frame,
) {
  const before = movie.frames
  const isLong = isSet(frame)
  const show = (frames: Frame[], stays: Stay[], index: number) => {
    for (const [i, frame] of frames.entries()) Object.assign(frame, stays[i])
    movie.frames = frames
    changed(movie, index)
  }
  const staysBefore = before.map(stayOf)
  const stays = staysIn(frames, before, movie.fps, left)
  let putBack = () => {}
  const redo = () => {
    putBack = inStep(movie, () => show(frames, stays, to), left ? 'scene' : 'frame', isLong)
  }
  const undo = () => {
    show(before, staysBefore, from)
    putBack()
  }
  redo()
  push({ label, undo, redo })
}

// ---------------------------------------------------------------- adding

function isFull(movie: Movie): boolean {
  if (movie.frames.length < MAX_FRAMES) return false
  playSound('bonk')
  say('Wow, that is the longest flipbook ever! It cannot get any longer.')
  return true
}

/** Puts a frame after the current one, which may be `left` for a new scene. */
function insert(movie: Movie, frame: Frame, label: string, left?: Frame) {
  const here = state.frameIndex
  replace(movie, label, movie.frames.toSpliced(here + 1, 0, frame), [here, here + 1], frame, left)
  emit('frame:added', frame)
}

export function addFrame() {
  const movie = movieToChange()
  if (!isFull(movie)) insert(movie, new Frame(movie.frames[state.frameIndex].bgId), 'add frame')
}

export function duplicateFrame() {
  const movie = movieToChange()
  if (isFull(movie)) return
  const original = movie.frames[state.frameIndex]
  const copy = new Frame(original.bgId)
  Object.assign(copy, stayOf(original))
  copy.cel.set(original.cel.rle)
  insert(movie, copy, 'copy frame')
}

/** Starts a scene: a new frame on a background of its own. */
export function addScene() {
  const movie = movieToChange()
  if (isFull(movie)) return
  insert(movie, new Frame(movie.addBackdrop().id), 'new scene', movie.frames[state.frameIndex])
}

/** Gives the picture on the stage a scene of its own on that background; the others of its scene keep theirs. */
export function partScene(backdrop: Layer) {
  const movie = movieToChange()
  const { frames, fps } = movie
  const index = state.frameIndex
  const before = frames.map(frame => ({ ...stayOf(frame), bgId: frame.bgId }))
  const show = (all: typeof before) => {
    for (const [i, frame] of frames.entries()) Object.assign(frame, all[i])
    changed(movie, index)
  }
  frames[index].bgId = backdrop.id
  const after = staysIn(frames, before, fps).map((stay, i) => ({ ...stay, bgId: frames[i].bgId }))
  let putBack = () => {}
  const redo = () => {
    // Nobody has come on before the first scene, to sit it out.
    putBack = inStep(movie, () => show(after), index ? 'scene' : 'frame')
  }
  const undo = () => {
    show(before)
    putBack()
  }
  redo()
  push({ label: 'new scene', undo, redo })
}

// ---------------------------------------------------------------- taking away and moving

/** Removes the current frame; the only one is wiped instead. */
export function deleteFrame() {
  const movie = movieToChange()
  const index = state.frameIndex
  if (movie.frames.length === 1) wipe(movie, movie.frames[0])
  else replace(movie, 'delete frame', movie.frames.toSpliced(index, 1), [index, index], movie.frames[index])
}

function wipe(movie: Movie, { cel }: Frame) {
  const drawing = cel.rle
  if (!drawing) {
    playSound('bonk')
    return
  }
  const show = (rle: typeof drawing | null) => {
    cel.set(rle)
    changed(movie, 0)
  }
  show(null)
  push({ label: 'clear frame', undo: () => show(drawing), redo: () => show(null) })
}

export function moveFrame(from: number, to: number) {
  const movie = movieToChange()
  const end = clamp(to, 0, movie.frames.length - 1)
  if (end === from) return
  const move = (a: number, b: number) => {
    movie.frames.splice(b, 0, ...movie.frames.splice(a, 1))
    changed(movie, b)
  }
  move(from, end)
  push({ label: 'move frame', undo: () => move(end, from), redo: () => move(from, end) })
}

// ---------------------------------------------------------------- timing

/**
 * Applies a new value and records how to go back to the old one. A change that `goesOn` with the one before it
 * joins its step.
 */
function adjust<T>(
  label: string,
  of: object,
  [before, after]: [T, T],
  apply: (value: T) => void,
  goesOn = false,
) {
  const movie = state.movie!
  const putBack = inStep(movie, () => apply(after))
  const newest = goesOn && newestChange(label, of)
  if (newest) {
    newest.after = after
    return
  }
  const undo = () => {
    apply(before)
    putBack()
  }
  pushChange({ label, of, after }, undo, value => void inStep(movie, () => apply(value)))
}

/** Holds the current frame for more ticks, or fewer; false at the limit. */
export function changeHold(step: number, goesOn = false): boolean {
  const movie = movieToChange()
  const frame = movie.frames[state.frameIndex]
  const hold = clamp(frame.hold + step, 1, MAX_HOLD)
  if (hold === frame.hold) {
    playSound('bonk')
    return false
  }
  const apply = (stay: Stay) => {
    Object.assign(frame, stay)
    changed(movie, movie.frames.indexOf(frame))
  }
  adjust('hold', frame, [stayOf(frame), { hold, heldBy: 'child' }], apply, goesOn)
  return true
}

/** Steps through the speeds on offer; false at the last one. */
export function changeSpeed(step: number, goesOn = false): boolean {
  const movie = movieToChange()
  const known = FPS_CHOICES.indexOf(movie.fps)
  const place = known < 0 ? FPS_CHOICES.indexOf(8) : known
  const fps = FPS_CHOICES[clamp(place + step, 0, FPS_CHOICES.length - 1)]
  if (fps === movie.fps) {
    playSound('bonk')
    return false
  }
  const apply = (value: number) => {
    const index = state.frameIndex
    movie.fps = value
    for (const frame of movie.frames) if (frame.heldBy === 'scene') Object.assign(frame, stands(value))
    movie.touch('speed')
    emit('frames:changed')
    goToFrame(index)
  }
  adjust('speed', movie, [movie.fps, fps], apply, goesOn)
  return true
}
