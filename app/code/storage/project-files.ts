// The files of one project's folder: what a save writes, and how a movie is read back from them. When
// that happens is storage's part.
import { clipKey, getBuffer, playsFile, weighSound } from '../audio/clips'
import { encodeWav } from '../audio/recorder'
import { type Ctx, makeCanvas } from '../core/canvas'
import { W } from '../core/config'
import { graphics } from '../core/graphics'
import type { Rle } from '../core/rle'
import { getSprite, hasSprite, registerSprite } from '../stickers/sprites'
import { indexFile } from './index-file'
import { BeyondLimits, checkAmount, checkIndex, checkPicture } from './limits'
import type { Layer } from '../model/layer'
import { Movie } from '../model/movie'
import { drawFrame, THUMB_H, THUMB_W } from '../model/pictures'
import type { Actor } from '../model/records'
import { shotAt } from '../model/shots'
import { packCanvas, packSheet, unpackCanvas, unpackSheet } from './sheet-files'

/** What is on disk for a project, and what is still on its way there. */
export interface Saved {
  /** Whether there is an index on disk. */
  indexed: boolean
  /** The movie's revision that needs no other index than the one on disk; -1 while there is none. */
  metaRev: number
  /** The revision of each sheet on disk, by the name of its file without ".png". */
  layers: Map<string, number>
  thumbKey: string
  /** Sounds and cut-out pictures that are not on disk yet, by their path in the project's folder. */
  assets: Map<string, Uint8Array | HTMLCanvasElement | AudioBuffer>
}

export const nothingSaved = (): Saved => ({
  indexed: false,
  metaRev: -1,
  layers: new Map(),
  thumbKey: '',
  assets: new Map(),
})

/** Every sheet that frames use, by the name of its file without ".png". */
function sheetsOf(movie: Movie): Map<string, Layer> {
  const sheets = new Map<string, Layer>()
  for (const frame of movie.frames) {
    sheets.set(`frames/${frame.id}`, frame.cel)
    const bg = movie.backdropOf(frame)
    if (bg) sheets.set(`backdrops/${bg.id}`, bg)
  }
  return sheets
}

export function hasChanges(movie: Movie, saved: Saved): boolean {
  if (movie.rev !== saved.metaRev || saved.assets.size) return true
  for (const [key, sheet] of sheetsOf(movie)) if (saved.layers.get(key) !== sheet.rev) return true
  return false
}

/** Works on so many at a time. After a failure no more are begun, and it is told when the rest have ended. */
async function inLanes<T>(items: Iterable<T>, lanes: number, work: (item: T) => Promise<void>) {
  const left = [...items].reverse()
  const failures: unknown[] = []
  const lane = async () => {
    while (left.length && !failures.length) await work(left.pop()!).catch(error => failures.push(error))
  }
  await Promise.all(Array.from({ length: lanes }, lane))
  if (failures.length) throw failures[0]
}

// ---------------------------------------------------------------- writing

/** Each file mostly waits, for the shell and for the disk, and a story that is taken has hundreds. */
const WRITERS = 8

/**
 * Writes what changed since the last time. The order keeps the folder whole whenever the program may be
 * killed: a picture is there before an index names it, and goes only after an index that can spare it.
 * Fails at the first step that fails; the next call does the rest.
 */
export async function writeProject(movie: Movie, saved: Saved) {
  // A song too large for the disk must not keep the drawings from being saved.
  const failure = await writeAssets(movie.id, saved)

  // The child works on while this goes to disk. The index is that of now: a later one could name a frame
  // whose picture this save knows nothing of.
  const named = sheetsOf(movie)
  const metaRev = movie.rev
  const index = metaRev === saved.metaRev ? null : indexFile(movie)

  // Many frames of a story show the same picture, which is packed and sent to the shell once.
  const painted = new Map<Rle, [key: string, rev: number][]>()
  const wiped: [key: string, sheet: Layer][] = []
  for (const [key, sheet] of named) {
    const { rev, rle } = sheet
    if (saved.layers.get(key) === rev) continue
    if (!rle) wiped.push([key, sheet])
    else if (!painted.get(rle)?.push([key, rev])) painted.set(rle, [[key, rev]])
  }
  await inLanes(painted, WRITERS, async ([rle, places]) => {
    const files = places.map(([key]) => `${key}.png`)
    await mb.projects.write(movie.id, files, await packSheet(rle))
    for (const [key, rev] of places) saved.layers.set(key, rev)
  })

  const cover = coverKey(movie)
  if (cover !== saved.thumbKey) {
    await mb.projects.write(movie.id, 'thumb.png', await packCanvas(drawCover(movie)))
    saved.thumbKey = cover
  }

  // Somebody may have moved the folder away, or deleted it. Then this save has begun a new one.
  if (saved.indexed && !(await mb.projects.isSaved(movie.id))) {
    forgetSaved(movie, saved)
    return writeProject(movie, saved)
  }
  if (index) {
    await mb.projects.write(movie.id, 'movie.json', index)
    saved.indexed = true
    saved.metaRev = metaRev
    rememberAsLast(movie.id)
  }

  for (const [key, sheet] of wiped) {
    const { rev } = sheet
    if (!sheet.empty) continue
    await mb.projects.deleteFile(movie.id, `${key}.png`)
    saved.layers.set(key, rev)
  }
  for (const key of saved.layers.keys()) {
    // An undo may have brought the frame back since the index was written.
    if (named.has(key) || sheetsOf(movie).has(key)) continue
    await mb.projects.deleteFile(movie.id, `${key}.png`)
    saved.layers.delete(key)
  }
  if (failure) throw failure
}

/** Has everything written again that the page still holds. Of a sound that is not the file, but what it became. */
function forgetSaved(movie: Movie, saved: Saved) {
  const { assets } = saved
  for (const { kind, ref } of movie.actors) {
    const sprite = kind === 'cut' && getSprite(kind, ref)
    if (sprite) assets.set(`cutouts/${ref}.png`, sprite.canvas)
  }
  for (const clip of movie.clips.filter(playsFile)) {
    const path = `audio/${clip.ref}`
    const sound = getBuffer(clip)
    if (sound && !assets.has(path)) assets.set(path, sound)
  }
  Object.assign(saved, { ...nothingSaved(), assets })
}

async function fileOf(asset: Uint8Array | HTMLCanvasElement | AudioBuffer): Promise<Uint8Array> {
  if (asset instanceof AudioBuffer) return encodeWav(asset)
  return asset instanceof Uint8Array ? asset : packCanvas(asset)
}

/** Writes the sounds and cut-outs that wait; those that fail go on waiting, and the last error is the answer. */
export async function writeAssets(id: string, saved: Saved): Promise<unknown> {
  let failure: unknown = null
  await inLanes(saved.assets, WRITERS, async ([path, asset]) => {
    try {
      await mb.projects.write(id, path, await fileOf(asset))
      if (saved.assets.get(path) === asset) saved.assets.delete(path)
    } catch (error) {
      failure = error
    }
  })
  return failure
}

/** The shell reopens this project at the next start. */
export function rememberAsLast(id: string) {
  mb.settings.set({ lastMovie: id }).catch(error => console.error('Could not remember the project:', error))
}

function coverKey(movie: Movie): string {
  const { frame } = shotAt(movie, { time: movie.opening })
  return [graphics.era, movie.sheetsKey(frame), movie.actorsRev].join('|')
}

export type ActorPainter = (ctx: Ctx, movie: Movie, time: number) => void

let drawActors: ActorPainter = () => {}

/** Sets how a cover gets its actors: only the rooms above know how they stand. */
export function setCoverActors(draw: ActorPainter) {
  drawActors = draw
}

function drawCover(movie: Movie): HTMLCanvasElement {
  const { canvas, ctx } = makeCanvas(THUMB_W, THUMB_H, { willReadFrequently: true })
  ctx.imageSmoothingQuality = 'high'
  ctx.scale(THUMB_W / W, THUMB_W / W)
  const { frame, danceTime } = shotAt(movie, { time: movie.opening })
  drawFrame(ctx, movie, frame)
  try {
    drawActors(ctx, movie, danceTime)
  } catch (error) {
    // A sticker that can't be drawn must not keep the movie from being saved.
    console.error('Could not draw the actors of the cover:', error)
  }
  return canvas
}

// ---------------------------------------------------------------- reading

/** So many files are asked for at a time: the shell hands them over together. */
const READERS = 32

/** Reads a project's movie, without its pictures. */
export async function readMovie(id: string): Promise<Movie> {
  const file = await mb.projects.read(id, 'movie.json')
  if (!file) throw new Error('That project could not be found.')
  const index = JSON.parse(new TextDecoder().decode(file))
  checkIndex(index)
  const movie = Movie.fromJSON(index)
  // A copied folder's index may still name the project that it was copied from.
  movie.id = id
  return movie
}

/** Reads its sound files, by their refs, and weighs them before any is decoded. One that fails is left to its clip. */
export async function readSoundFiles(movie: Movie, read: (ref: string) => Promise<Uint8Array>) {
  const files = new Map<string, Promise<Uint8Array>>()
  let seconds = 0
  const different = new Map(movie.clips.filter(playsFile).map(clip => [clipKey(clip), clip]))
  await inLanes(different.values(), READERS, async ({ ref }) => {
    const file = files.get(ref) ?? read(ref)
    files.set(ref, file)
    const weight = await file.then(weighSound).catch(() => 0)
    checkAmount('seconds of sound', (seconds += weight))
  })
  return files
}

/** Reads its drawings, backgrounds and cut-outs. `progress` hears fractions that stay below 1. */
export async function readPictures(movie: Movie, progress: (done: number) => void) {
  const saved: Saved = { ...nothingSaved(), indexed: true, metaRev: movie.rev }
  /** The pictures that could not be read. */
  const damaged = new Set<string>()
  await readSheets(movie, saved, damaged, progress)
  await readCutouts(movie, damaged)
  return { saved, damaged }
}

const skip = (key: string, damaged: Set<string>) => (error: unknown) => {
  if (error instanceof BeyondLimits) throw error
  damaged.add(key)
  console.error('Skipping a damaged picture:', key, error)
}

async function readSheets(
  movie: Movie,
  saved: Saved,
  damaged: Set<string>,
  progress: (done: number) => void,
) {
  const unpack = sharedCodes()
  const sheets = sheetsOf(movie)
  let done = 0
  await inLanes(sheets, READERS, async ([key, sheet]) => {
    const png = await mb.projects.read(movie.id, `${key}.png`)
    if (png) await unpack(png).then(rle => sheet.set(rle), skip(key, damaged))
    saved.layers.set(key, sheet.rev)
    progress(++done / (sheets.size + 1))
  })
}

/** Unpacks sheets so that equal files become one shared code, which saving packs only once. */
function sharedCodes() {
  const seen = new Map<string, ReturnType<typeof unpackSheet>[]>()
  let pixels = 0
  return async (png: Uint8Array): Promise<Rle | null> => {
    const print = fingerprint(png)
    const alike = seen.get(print) ?? []
    seen.set(print, alike)
    for (const one of alike) {
      const twin = await one.catch(() => null)
      if (twin && sameBytes(twin.png, png)) return twin.rle
    }
    const sheet = unpackSheet(png)
    alike.push(sheet)
    const { rle } = await sheet
    checkAmount('pixels of drawings', (pixels += rle?.length ?? 0))
    return rle
  }
}

/** The length with a 32-bit FNV-1a hash of every seventh byte. */
function fingerprint(bytes: Uint8Array): string {
  let hash = 2166136261
  for (let i = 0; i < bytes.length; i += 7) hash = Math.imul(hash ^ bytes[i], 16777619)
  return `${bytes.length}:${hash}`
}

function sameBytes(a: Uint8Array, b: Uint8Array): boolean {
  if (a.length !== b.length) return false
  for (let i = 0; i < a.length; i++) if (a[i] !== b[i]) return false
  return true
}

/** Brings back the pictures of cut-out actors; an actor whose picture is gone leaves the movie. */
async function readCutouts(movie: Movie, damaged: Set<string>) {
  const isLost = ({ kind, ref }: Actor) => kind === 'cut' && !hasSprite(kind, ref)
  const files = new Map<string, Uint8Array>()
  let pixels = 0
  // They are weighed before the first is unpacked: a picture that takes 64 MB can be a file of 200 bytes.
  await inLanes(new Set(movie.actors.filter(isLost).map(({ ref }) => String(ref))), READERS, async ref => {
    const png = await mb.projects.read(movie.id, `cutouts/${ref}.png`)
    if (!png) return
    try {
      checkAmount('pixels of cut-outs', (pixels += checkPicture(png)))
      files.set(ref, png)
    } catch (error) {
      skip(`cutouts/${ref}`, damaged)(error)
    }
  })
  for (const [ref, png] of files) {
    const picture = await unpackCanvas(png).catch(skip(`cutouts/${ref}`, damaged))
    if (picture) registerSprite('cut', ref, picture)
  }
  movie.actors = movie.actors.filter(actor => !isLost(actor))
}
