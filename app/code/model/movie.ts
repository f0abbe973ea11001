// The open project: a flipbook of frames on shared backgrounds, with its actors, soundtrack and beats.
// Whoever changes it calls `touch`, which wakes the autosave.
import { emit } from '../core/bus'
import { DEFAULT_BPM, DEFAULT_FPS, H, MAX_FRAMES, MAX_HOLD, MAX_MOVIE_SECONDS, W } from '../core/config'
import { LASTING } from '../core/graphics'
import { sillyName } from '../core/names'
import { type Rle, rleDecode, rleEncode } from '../core/rle'
import { type Ctx, clamp, isRecord, listOf, makeCanvas, uid } from '../core/util'
import type { Actor, BeatPattern, Clip, TrackSample } from './records'

export const THUMB_W = 192
export const THUMB_H = 108

/** One pixel buffer serves every sheet that is painted: unpacked here, then put down in one step. */
const scratch = new ImageData(W, H)
const scratchPixels = new Uint32Array(scratch.data.buffer)

/** A part of a sheet, in whole pixels. */
export interface Part {
  x: number
  y: number
  w: number
  h: number
}

const WHOLE: Part = { x: 0, y: 0, w: W, h: H }

/** One drawing sheet of W by H pixels. */
export class Layer {
  readonly id: string
  /** The picture, shared and never changed in place; null while the sheet is empty. */
  rle: Rle | null = null
  rev = 0

  constructor(id = uid('l')) {
    this.id = id
  }

  get empty() {
    return this.rle === null
  }

  set(rle: Rle | null) {
    this.rle = rle
    this.rev++
  }

  /**
   * Takes the picture that stands on a drawing surface. Reading it back is the dear part: who knows that
   * only one part differs from this sheet says so.
   */
  capture(ctx: Ctx, { x, y, w, h }: Part = WHOLE) {
    const { data } = ctx.getImageData(x, y, w, h)
    const pixels = new Uint32Array(data.buffer, data.byteOffset, w * h)
    if (pixels.length === scratchPixels.length) {
      this.set(rleEncode(pixels))
      return
    }
    rleDecode(this.rle, scratchPixels)
    for (let row = 0; row < h; row++) {
      scratchPixels.set(pixels.subarray(row * w, (row + 1) * w), (y + row) * W + x)
    }
    this.set(rleEncode(scratchPixels))
  }

  /** Replaces what stands on a drawing surface by this picture. */
  paint(ctx: Ctx) {
    if (!this.rle) {
      ctx.clearRect(0, 0, W, H)
      return
    }
    rleDecode(this.rle, scratchPixels)
    ctx.putImageData(scratch, 0, 0)
  }
}

/** One page of the flipbook. */
export class Frame {
  readonly id: string
  /** How many ticks it stays on screen. */
  hold = 1
  /** Who has said so: a child, or the scene that this frame is by itself. */
  heldBy?: 'child' | 'scene'
  bgId: string
  readonly cel: Layer
  thumb: HTMLCanvasElement | null = null
  thumbKey = ''

  constructor(bgId: string, id = uid('f')) {
    this.id = id
    this.bgId = bgId
    this.cel = new Layer(id)
  }
}

export class Movie {
  id = uid('m')
  name = sillyName()
  mode: 'movie' | 'picture'
  created = Date.now()
  modified = this.created
  rev = 0
  actorsRev = 0
  /** Flipbook ticks per second. */
  fps = DEFAULT_FPS
  loopFlip = true
  captions = true
  bpm = DEFAULT_BPM
  /** Also holds backgrounds that lost their last frame, which an undo may bring back. */
  backdrops = new Map<string, Layer>()
  frames: Frame[] = []
  actors: Actor[] = []
  clips: Clip[] = []
  beats: Record<string, BeatPattern> = {}

  constructor({ blank = true, mode = 'movie' as Movie['mode'] } = {}) {
    this.mode = mode
    if (blank) this.frames.push(new Frame(this.addBackdrop().id))
  }

  addBackdrop(id = uid('b')): Layer {
    const sheet = new Layer(id)
    this.backdrops.set(id, sheet)
    return sheet
  }

  backdropOf(frame: Frame): Layer | undefined {
    return this.backdrops.get(frame.bgId)
  }

  /** The picture behind a frame. Frames that follow each other on the same one are a scene. */
  sceneryOf(frame: Frame): Rle | null {
    return this.backdropOf(frame)?.rle ?? null
  }

  touch(label = 'movie') {
    this.rev++
    if (label === 'actors') this.actorsRev++
    this.modified = Date.now()
    emit('movie:touch', label)
  }

  get ticks() {
    return this.frames.reduce((sum, frame) => sum + frame.hold, 0)
  }

  get flipSeconds() {
    return this.ticks / this.fps
  }

  frameStart(index: number) {
    let ticks = 0
    for (let i = 0; i < index && i < this.frames.length; i++) ticks += this.frames[i].hold
    return ticks / this.fps
  }

  frameIndexAt(seconds: number) {
    const total = this.ticks
    // A time that was computed as a frame's start must land on that frame in spite of rounding.
    let tick = Math.floor(Math.max(seconds, 0) * this.fps + 1e-6)
    if (tick >= total) {
      if (!this.loopFlip) return this.frames.length - 1
      // Only the last scene goes on: short scenes that took turns would flash over the whole picture.
      const start = this.lastSceneStart
      tick = start + ((tick - total) % (total - start))
    }
    for (let i = 0; i < this.frames.length; i++) {
      tick -= this.frames[i].hold
      if (tick < 0) return i
    }
    return this.frames.length - 1
  }

  /** The tick at which the scene begins that is on stage at the flipbook's end. */
  private get lastSceneStart() {
    const { frames } = this
    const scenery = this.sceneryOf(frames[frames.length - 1])
    const before = frames.findLastIndex(frame => this.sceneryOf(frame) !== scenery)
    return frames.slice(0, before + 1).reduce((sum, frame) => sum + frame.hold, 0)
  }

  get clipsEnd() {
    return this.clips.reduce((end, clip) => Math.max(end, clip.start + clip.dur), 0)
  }

  get actorsEnd() {
    return this.actors.reduce((end, actor) => Math.max(end, actor.track.at(-1)?.t ?? 0), 0)
  }

  get duration() {
    return Math.max(this.flipSeconds, this.clipsEnd, this.actorsEnd, 1 / this.fps)
  }

  /** The movie's index as it is written to movie.json. */
  toJSON() {
    return {
      app: 'marblot',
      version: 2,
      id: this.id,
      name: this.name,
      mode: this.mode,
      created: this.created,
      modified: this.modified,
      width: W,
      height: H,
      fps: this.fps,
      loopFlip: this.loopFlip,
      bpm: this.bpm,
      captions: this.captions,
      backdrops: [...new Set(this.frames.map(frame => frame.bgId))],
      frames: this.frames.map(({ id, hold, heldBy, bgId }) => ({ id, hold, heldBy, bgId })),
      actors: this.actors,
      clips: this.clips,
      beats: this.beats,
    }
  }

  /** A movie from its parsed index. Whatever is missing or wrong is repaired; sheets are empty. */
  static fromJSON(index: Record<string, unknown>): Movie {
    const movie = new Movie({ blank: false, mode: index.mode === 'picture' ? 'picture' : 'movie' })
    if (index.id !== undefined) movie.id = String(index.id)
    if (typeof index.name === 'string' && index.name.trim()) movie.name = index.name
    movie.created = Number(index.created) || Date.now()
    movie.modified = Number(index.modified) || Date.now()
    movie.fps = clamp(Number(index.fps) || DEFAULT_FPS, 1, 60)
    movie.bpm = clamp(Number(index.bpm) || DEFAULT_BPM, 40, 240)
    movie.loopFlip = index.loopFlip !== false
    movie.captions = index.captions !== false

    for (const id of listOf(index.backdrops).map(String).filter(isFileName)) movie.addBackdrop(id)
    const taken = new Set<string>()
    for (const entry of listOf(index.frames).filter(isRecord)) {
      const bgId =
        typeof entry.bgId === 'string' && movie.backdrops.has(entry.bgId)
          ? entry.bgId
          : movie.addBackdrop().id
      // Two frames must never share one drawing file.
      const id = String(entry.id ?? '')
      const frame = new Frame(bgId, isFileName(id) && !taken.has(id) ? id : undefined)
      frame.hold = clamp(Math.round(Number(entry.hold) || 1), 1, MAX_HOLD)
      if (entry.heldBy === 'child' || entry.heldBy === 'scene') frame.heldBy = entry.heldBy
      taken.add(frame.id)
      movie.frames.push(frame)
    }
    if (!movie.frames.length) movie.frames.push(new Frame(movie.addBackdrop().id))

    // An actor may be pinned to the very last frame of a slow flipbook.
    const latest = Math.max(MAX_MOVIE_SECONDS, movie.flipSeconds)
    movie.actors = listOf(index.actors)
      .filter(isRecord)
      .filter(actor => actor.kind)
      .map(actor => readActor(actor, latest))
    movie.clips = listOf(index.clips).filter(isRecord).map(readClip)
    if (isRecord(index.beats)) movie.beats = index.beats as Movie['beats']
    return movie
  }
}

/** Ids name files. Any other could stand for the file of another sheet, or be left out of a project file. */
const isFileName = (id: string) => /^[\w.-]{1,116}$/.test(id)

/** Actors of older projects lack some fields. */
function readActor(entry: Record<string, unknown>, latest: number): Actor {
  return {
    ...entry,
    kind: typeof entry.kind === 'string' ? entry.kind : '',
    ref: typeof entry.ref === 'string' || typeof entry.ref === 'number' ? entry.ref : '',
    look: typeof entry.look === 'string' ? entry.look : '',
    dance: typeof entry.dance === 'string' ? entry.dance : 'none',
    glide: Boolean(entry.glide),
    track: readTrack(entry.track, latest),
  } as Actor
}

/** Poses are looked up by time: they must be whole and in their order. */
function readTrack(value: unknown, latest: number): TrackSample[] {
  return (listOf(value).filter(isRecord) as unknown as TrackSample[])
    .filter(({ t, x, y, s, r }) => [t, x, y, s, r].every(Number.isFinite))
    .map(sample => ({ ...sample, t: clamp(sample.t, 0, latest) }))
    .sort((a, b) => a.t - b.t)
}

/** In seconds, at one tick a second. A sound may be put to the very last frame. */
const LONGEST_FLIPBOOK = MAX_FRAMES * MAX_HOLD

/** The movie's length follows from its clips: one without a proper time and length would make it endless. */
function readClip(entry: Record<string, unknown>): Clip {
  const seconds = (value: unknown, otherwise: number) =>
    typeof value === 'number' && value >= 0 && value <= LONGEST_FLIPBOOK ? value : otherwise
  return { ...entry, start: seconds(entry.start, 0), dur: seconds(entry.dur, 1) } as Clip
}

// ---------------------------------------------------------------- unpacked sheets

const CANVAS_CACHE_SIZE = 14

interface Unpacked {
  sheet: Layer
  rev: number
  used: number
  canvas: HTMLCanvasElement
  ctx: Ctx
}

const unpacked: Unpacked[] = []
let uses = 0

/**
 * A sheet's picture for drawing or reading at once. It belongs to the cache: a later call may repaint
 * it with another sheet.
 */
export function layerCanvas(sheet: Layer | null | undefined): HTMLCanvasElement | null {
  if (!sheet || sheet.empty) return null
  // Found by the sheet itself: copied projects share ids, and revisions start again at each opening.
  let entry = unpacked.find(one => one.sheet === sheet)
  if (!entry) {
    if (unpacked.length < CANVAS_CACHE_SIZE) {
      entry = { sheet, rev: -1, used: 0, ...makeCanvas(W, H, { willReadFrequently: true }) }
      unpacked.push(entry)
    } else {
      entry = unpacked.reduce((oldest, one) => (one.used < oldest.used ? one : oldest))
      entry.sheet = sheet
      entry.rev = -1
    }
  }
  if (entry.rev !== sheet.rev) {
    sheet.paint(entry.ctx)
    entry.rev = sheet.rev
  }
  entry.used = ++uses
  return entry.canvas
}

/** One frame as the child sees it, without its actors. */
export function drawFrame(ctx: Ctx, movie: Movie, frame: Frame, { paper = true } = {}) {
  if (paper) {
    ctx.fillStyle = '#ffffff'
    ctx.fillRect(0, 0, W, H)
  }
  for (const sheet of [movie.backdropOf(frame), frame.cel]) {
    const picture = layerCanvas(sheet)
    if (picture) ctx.drawImage(picture, 0, 0)
  }
}

/** A frame's small picture, kept with the frame and redrawn when its drawing or background changed. */
export function frameThumb(movie: Movie, frame: Frame): HTMLCanvasElement {
  const bg = movie.backdropOf(frame)
  const key = `${frame.cel.rev}|${bg ? `${bg.id}|${bg.rev}` : ''}`
  frame.thumb ??= makeCanvas(THUMB_W, THUMB_H, LASTING).canvas
  if (frame.thumbKey !== key) {
    const ctx = frame.thumb.getContext('2d')!
    ctx.imageSmoothingQuality = 'high'
    ctx.setTransform(THUMB_W / W, 0, 0, THUMB_H / H, 0, 0)
    drawFrame(ctx, movie, frame)
    frame.thumbKey = key
  }
  return frame.thumb
}
