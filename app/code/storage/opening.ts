// Makes a project the open one, be it new, built in memory or read from the disk. That fills the rooms that show it:
// stage, sprites and sounds.
import { awaitBuffer, clearBuffers, loadAhead, preload, setAssetLoader, setBuffer } from '../audio/clips'
import { emit } from '../core/bus'
import { reset } from '../core/history'
import { setAll, state } from '../core/state'
import { Movie } from '../model/movie'
import { finishPending, refreshStage } from '../paint/engine'
import { BeyondLimits } from './limits'
import { nothingSaved, readMovie, readPictures, readSoundFiles, rememberAsLast } from './project-files'
import { allWritten, enqueue, moveTo, newPlace, type Place, writeAudioAsset } from './saving'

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

function makeOpen(movie: Movie, next: Place, sounds = new Map<string, Promise<AudioBuffer>>()) {
  finishPending()
  moveTo(next)
  clearBuffers()
  loadSoundsFrom(movie.id, next)
  for (const [key, sound] of sounds) awaitBuffer(key, sound).catch(() => {})
  const time = movie.opening
  const frameIndex = movie.frameIndexAt(time)
  setAll({ movie, frameIndex, time, selectedActor: null, selectedClip: null, layer: 'cel' })
  reset()
  refreshStage()
  emit('movie:opened', movie)
  emit('time', time)
}

/** Projects that came out of a file and have not been opened yet. */
export const unpacked = new Set<string>()

/** Those of whose damage somebody has been told. */
const lamented = new Set<string>()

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
  const [{ saved, damaged }] = await Promise.all([readPictures(movie, progress), files])
  return { movie, saved, damaged, sounds: sounds ?? loadSounds(), answered }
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
  await allWritten()
  const isNew = unpacked.delete(id)
  const { movie, saved, damaged, sounds, answered } = await readProject(id, progress, soundsLater).catch(
    async error => {
      // It would stand in My Stuff for good, and never open.
      if (isNew && error instanceof BeyondLimits) await mb.projects.remove(id).catch(() => {})
      throw error
    },
  )
  makeOpen(movie, newPlace(saved), sounds)
  rememberAsLast(id)
  // No undo reaches back to what was taken out before. Whatever comes next is written after this.
  enqueue(() => mb.projects.tidy(id)).catch(error => console.error('Could not tidy the project:', error))
  if (damaged.size && !lamented.has(id)) {
    lamented.add(id)
    emit('movie:damaged', movie.name)
  }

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
