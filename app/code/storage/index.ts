// Keeps the open project on disk without ever asking, and opens, copies and throws away projects.
// Saves, sounds and cut-outs go through one queue, so that no two writes ever meet.
//
// Opening a project fills the rooms that show it: stage, sprites and sounds. None of them may import
// this module; what must be finished before a save says so through `beforeFlush`.
import type { ImportResult } from '../../../main/channels'
import { awaitBuffer, clearBuffers, loadAhead, preload, setAssetLoader, setBuffer } from '../audio/clips'
import { emit, on } from '../core/bus'
import { reset } from '../core/history'
import { set, state } from '../core/state'
import { randInt } from '../core/util'
import { finishPending, refreshStage } from '../paint/engine'
import { Movie } from '../model/movie'
import {
  type ActorPainter,
  hasChanges,
  nothingSaved,
  readMovie,
  readPictures,
  readSoundFiles,
  rememberAsLast,
  setCoverActors,
  writeAssets,
  writeProject,
  type Saved,
} from './project-files'
import { BeyondLimits } from './limits'
import { unpackCanvas } from './sheet-files'

/** A save waits for this pause in the work, in ms… */
const PAUSE = 1400
/** …but steady work can't put it off for longer than this. */
const LONGEST_WAIT = 5000

/** The open project's place on disk. A save keeps the one it began with, whatever is opened meanwhile. */
interface Place extends Saved {
  /** Why the last save failed; null when it worked. */
  failure: unknown
  /** Thrown away: nothing may bring its folder back. */
  gone: boolean
}

const newPlace = (saved = nothingSaved()): Place => ({ ...saved, failure: null, gone: false })

let place = newPlace()

// ---------------------------------------------------------------- the queue

let queue: Promise<unknown> = Promise.resolve()

/** Runs a step when all before it have ended, well or badly. */
function enqueue<T>(step: () => Promise<T>): Promise<T> {
  const done = queue.then(step)
  queue = done.catch(() => {})
  return done
}

/** While somebody waits to tell the child themselves, failures aren't announced. */
let quiet = 0
let announced = 0

function announceFailure(error: unknown) {
  announced++
  emit('save:failed', error)
}

function failed(where: Place, error: unknown) {
  console.error('Saving failed:', error)
  const first = !where.failure
  where.failure = error ?? new Error('Saving failed')
  if (first && !quiet) announceFailure(error)
}

// ---------------------------------------------------------------- saving

let wait: ReturnType<typeof setTimeout> | undefined
/** When the oldest change was made that no save has picked up. */
let oldest: number | null = null

function touched() {
  emit('save:dirty')
  const now = performance.now()
  oldest ??= now
  clearTimeout(wait)
  wait = setTimeout(save, Math.min(PAUSE, oldest + LONGEST_WAIT - now))
}

/** Whether the open project has anything that is not on disk. */
export const unsaved = () => state.movie !== null && !place.gone && hasChanges(state.movie, place)

/** Saves what changed, behind whatever is being written. Completes when the queue is done. */
export function save(): Promise<unknown> {
  oldest = null
  const { movie } = state
  const mine = place
  if (!movie || !(unsaved() || mine.failure)) return queue
  enqueue(async () => {
    if (mine.gone) return
    try {
      await writeProject(movie, mine)
      mine.failure = null
      if (mine !== place) return
      emit('saved')
      // What was painted meanwhile is still to come, and must not look saved.
      if (unsaved()) emit('save:dirty')
    } catch (error) {
      failed(mine, error)
    }
  })
  return queue
}

const finishers = new Set<() => unknown>()

/**
 * Has something finished before the project is saved for good: a line that is being typed, a take that is
 * being recorded. The save waits for it. The answer takes it off again.
 */
export function beforeFlush(finish: () => unknown): () => void {
  finishers.add(finish)
  return () => {
    finishers.delete(finish)
  }
}

async function saveAll(): Promise<boolean> {
  clearTimeout(wait)
  for (const finish of [...finishers, finishPending]) {
    try {
      await finish()
    } catch (error) {
      console.error('Something could not be finished before saving:', error)
    }
  }
  for (;;) {
    const mine = place
    await save()
    // Sounds and cut-outs may have joined the queue meanwhile, and the child may have painted on.
    await queue
    // Another project may have been opened: it counts from now on.
    if (mine === place && (mine.failure || !unsaved())) return !mine.failure
  }
}

/** Saves everything now; false when something could not be saved, which has then been announced. */
export async function flush(): Promise<boolean> {
  const before = announced
  const safe = await saveAll()
  // Only autosaves keep quiet while a failure lasts.
  if (!safe && announced === before && !quiet) announceFailure(place.failure)
  return safe
}

async function flushQuietly(): Promise<boolean> {
  quiet++
  try {
    return await saveAll()
  } finally {
    quiet--
  }
}

// ---------------------------------------------------------------- leaving a project

let askAnyway: () => Promise<boolean> = async () => false

/** Sets the question that is asked when a project with unsaved work is to be left: true goes on anyway. */
export function setLeaveQuestion(ask: () => Promise<boolean>) {
  askAnyway = ask
}

/** Whether the shell holds a window open that the child has closed. */
let windowWaits = false

async function askToGoOn(): Promise<boolean> {
  // The question may stand for long.
  if (windowWaits) await mb.app.stayOpen()
  windowWaits = false
  return askAnyway()
}

let leaving: Promise<boolean> | null = null

/**
 * Whoever replaces the open project or quits asks this first, and stops when the answer is false. Playing
 * ends, takes land in their own project and everything is saved; when that fails, the child is asked.
 */
export function mayLeave(): Promise<boolean> {
  leaving ??= (async () => {
    emit('player:stop')
    return (await flushQuietly()) || (await askToGoOn())
  })().finally(() => {
    leaving = null
  })
  return leaving
}

const coming = new Set<Promise<unknown>>()

/** The window stays for what is about to become the child's own project, and for saving it. */
export function keepOpenFor<T>(project: Promise<T>): Promise<T> {
  const settled = project.catch(() => {}).finally(() => coming.delete(settled))
  coming.add(settled)
  return project
}

/** The shell closes a page that says nothing for five seconds, and one picture may take as long on a busy computer. */
const SIGN = 1000
/** Nothing takes so long, in ms: whatever never ends may not keep the window for ever. */
const ENDLESS = 600_000

/** Tells the shell again and again that the page is at work, until the answer is called. */
function askForTime(): () => void {
  const tell = () => mb.app.stillSaving().catch(() => {})
  const telling = setInterval(tell, SIGN)
  setTimeout(clearInterval, ENDLESS, telling)
  void tell()
  return () => clearInterval(telling)
}

/** The window is to be closed. */
async function close() {
  windowWaits = true
  emit('player:stop')
  const stopAsking = askForTime()
  let safe: boolean
  do {
    await Promise.all(coming)
    safe = await flushQuietly()
  } while (coming.size)
  stopAsking()
  if (!safe) {
    if (await mayLeave()) await mb.app.quit()
    return
  }
  windowWaits = false
  await mb.app.readyToClose()
}

// ---------------------------------------------------------------- sounds and cut-outs

async function saveAsset(path: string, data: Uint8Array | HTMLCanvasElement) {
  const { movie } = state
  if (!movie) return
  const mine = place
  // Until it is written it counts as unsaved, and every save tries again.
  mine.assets.set(path, data)
  await enqueue(async () => {
    const failure = mine.gone ? null : await writeAssets(movie.id, mine)
    if (failure) failed(mine, failure)
  })
}

/** Writes a sound file into the open project. */
export const writeAudioAsset = (ref: string, bytes: Uint8Array) => saveAsset(`audio/${ref}`, bytes)

/** `answered` notes the sounds that were looked for and answered, be it that they are missing. */
async function readSound(id: string, ref: string, answered?: Set<string>): Promise<Uint8Array> {
  const bytes = await mb.projects.read(id, `audio/${ref}`)
  answered?.add(ref)
  if (!bytes) throw new Error(`Missing sound file ${ref}`)
  return bytes
}

function loadSoundsFrom(id: string, where: Place) {
  setAssetLoader(async ref => {
    const waiting = where.assets.get(`audio/${ref}`)
    return waiting instanceof Uint8Array ? waiting : readSound(id, ref)
  })
}

// ---------------------------------------------------------------- the open project

function makeOpen(movie: Movie, next: Place, sounds = new Map<string, Promise<AudioBuffer>>()) {
  finishPending()
  // What was changed after the last flush still belongs to the project that is left.
  if (state.movie?.rev) save()
  clearTimeout(wait)

  place = next
  clearBuffers()
  loadSoundsFrom(movie.id, next)
  for (const [key, sound] of sounds) awaitBuffer(key, sound).catch(() => {})
  state.movie = movie
  state.frameIndex = state.time = 0
  state.selectedActor = state.selectedClip = null
  set('layer', 'cel')
  reset()
  refreshStage()
  emit('movie:opened', movie)
  emit('time', 0)
}

/** Starts a project. Whatever was open is not saved by this: `mayLeave` comes first, here and below. */
export function newMovie(mode: Movie['mode'] = 'movie', name = ''): Movie {
  const movie = new Movie({ mode })
  if (name) movie.name = name
  makeOpen(movie, newPlace({ ...nothingSaved(), metaRev: movie.rev }))
  return movie
}

export interface SoundFile {
  ref: string
  bytes: Uint8Array
  /** Its sound, where it is at hand. */
  buffer?: AudioBuffer
}

/** Makes a movie that was built in memory the open project, with its sound files. */
export function adoptMovie(movie: Movie, sounds: readonly SoundFile[] = []): Movie {
  makeOpen(movie, newPlace())
  for (const { ref, bytes, buffer } of sounds) {
    if (buffer) setBuffer(`file:${ref}`, buffer)
    writeAudioAsset(ref, bytes)
  }
  movie.touch('adopted')
  emit('clips:changed')
  return movie
}

async function readProject(id: string, progress: (done: number) => void, soundsLater: boolean) {
  const movie = await readMovie(id)
  const answered = new Set<string>()
  const files = readSoundFiles(movie, ref => readSound(id, ref, answered))
  const loadSounds = () => loadAhead(movie, async ref => (await files).get(ref)!)
  // Long songs take as long as hundreds of drawings: who waits for both gets them at the same time.
  const sounds = soundsLater ? null : loadSounds()
  const [saved] = await Promise.all([readPictures(movie, progress), files])
  return { movie, saved, sounds: sounds ?? loadSounds(), answered }
}

/**
 * Opens a saved project. When that fails, the one that was open stays. With `soundsLater` it doesn't wait for
 * the sounds to be decoded and made, which takes longest in a long film.
 */
export async function openMovie(
  id: string,
  progress = (_done: number) => {},
  { soundsLater = false } = {},
): Promise<Movie> {
  // It may be the very project that is still being written.
  await queue
  const isNew = unpacked.delete(id)
  const { movie, saved, sounds, answered } = await readProject(id, progress, soundsLater).catch(
    async error => {
      // It would stand in My Stuff for good, and never open.
      if (isNew && error instanceof BeyondLimits) await mb.projects.remove(id).catch(() => {})
      throw error
    },
  )
  makeOpen(movie, newPlace(saved), sounds)
  rememberAsLast(id)

  const heard = preload(movie).then(silent => {
    // A file that could not be read this once may be there next time: its clip stays, silent.
    const lost = new Set(silent.filter(clip => answered.has(clip.ref)))
    movie.clips = movie.clips.filter(clip => !lost.has(clip))
    if (state.movie === movie) emit('clips:changed')
  })
  if (!soundsLater) await heard
  progress(1)
  return movie
}

// ---------------------------------------------------------------- all projects

export const listMovies = () => mb.projects.list()

/** A project's cover, or null when it has none. */
export async function movieThumb(id: string): Promise<HTMLCanvasElement | null> {
  const png = await mb.projects.read(id, 'thumb.png')
  return png && unpackCanvas(png).catch(() => null)
}

/** Moves a project to the recycle bin. When it is the open one, another must be opened next. */
export async function deleteMovie(id: string) {
  const mine = id === state.movie?.id ? place : null
  if (mine) mine.gone = true
  try {
    await enqueue(() => mb.projects.remove(id))
  } catch (error) {
    if (mine) mine.gone = false
    throw error
  }
}

/** Copies a project under a new name; the answer is the copy's id. */
export function duplicateMovie(id: string, name: string): Promise<string> {
  return enqueue(async () => {
    const copy = `m${Date.now().toString(36)}${randInt(0, 1295).toString(36)}`
    await mb.projects.duplicate(id, copy)
    try {
      const index = JSON.parse(new TextDecoder().decode((await mb.projects.read(copy, 'movie.json'))!))
      Object.assign(index, { id: copy, name, modified: Date.now() })
      await mb.projects.write(copy, 'movie.json', JSON.stringify(index))
    } catch (error) {
      await mb.projects.remove(copy).catch(() => {})
      throw error
    }
    return copy
  })
}

/** Packs a project into one file; null when the grown-up picked no place for it. */
export async function exportProject(id: string, name: string): Promise<string | null> {
  if (id !== state.movie?.id) await queue
  else if (!(await flushQuietly()))
    throw new Error('The project could not be saved', { cause: place.failure })
  return mb.projects.exportFile(id, name)
}

/** Projects that came out of a file and have not been opened yet. */
const unpacked = new Set<string>()

async function noteUnpacked(coming: Promise<ImportResult | null>) {
  const file = await coming
  if (file && 'id' in file) unpacked.add(file.id)
  return file
}

/** Lets a grown-up pick a project file and unpacks it as a new project. */
export async function importProject() {
  await queue
  return noteUnpacked(mb.projects.importFile())
}

/** Unpacks the project file that the shell holds, if there is one. */
export const importPending = () => noteUnpacked(mb.projects.importPending())

/** Ties saving to the movie, the window and the shell. Called once, at start-up. */
export function initStorage(drawActors: ActorPainter) {
  setCoverActors(drawActors)
  on('movie:touch', touched)
  on('asset:cut', (id, picture) => {
    saveAsset(`cutouts/${id}.png`, picture)
  })
  addEventListener('blur', save)
  mb.app.onBeforeClose(close)
}
