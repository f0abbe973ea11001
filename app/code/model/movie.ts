// The open project: a flipbook of frames on shared backgrounds, with its actors, soundtrack and beats.
// Whoever changes it calls `touch`, which wakes the autosave.
import { emit } from '../core/bus'
import { uid } from '../core/chance'
import { DEFAULT_BPM, DEFAULT_FPS, H, MAX_HOLD, MAX_MOVIE_SECONDS, W } from '../core/config'
import { isRecord, listOf } from '../core/json'
import { sillyName } from '../core/names'
import { clamp } from '../core/numbers'
import type { Rle } from '../core/rle'
import { Layer } from './layer'
import type { Actor, BeatPattern, Clip } from './records'
import { isFileName, readActor, readClip } from './repair'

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

/** An older studio opens no index of a newer one. */
export const INDEX_VERSION = 2

export class Movie {
  id = uid('m')
  name = sillyName()
  mode: 'movie' | 'picture'
  /** The id of the page that a picture shows, where that isn't the first. */
  page?: string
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

  /** Differs whenever the frame shows something else, apart from its actors. */
  sheetsKey(frame: Frame): string {
    return `${frame.cel.key}|${this.backdropOf(frame)?.key}`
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

  /** The moment with which it opens, and which its cover shows. */
  get opening() {
    const index = this.mode === 'picture' ? this.frames.findIndex(frame => frame.id === this.page) : 0
    return this.frameStart(Math.max(0, index))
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
    const backdrops = [...new Set(this.frames.map(frame => frame.bgId))]
    return {
      app: 'marblot',
      version: INDEX_VERSION,
      id: this.id,
      name: this.name,
      mode: this.mode,
      page: this.page,
      created: this.created,
      modified: this.modified,
      width: W,
      height: H,
      fps: this.fps,
      loopFlip: this.loopFlip,
      bpm: this.bpm,
      captions: this.captions,
      backdrops,
      ownBackdrops: backdrops.filter(id => this.backdrops.get(id)?.isOwn),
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
    if (typeof index.page === 'string') movie.page = index.page
    movie.created = Number(index.created) || Date.now()
    movie.modified = Number(index.modified) || Date.now()
    movie.fps = clamp(Number(index.fps) || DEFAULT_FPS, 1, 60)
    movie.bpm = clamp(Number(index.bpm) || DEFAULT_BPM, 40, 240)
    movie.loopFlip = index.loopFlip !== false
    movie.captions = index.captions !== false

    const own = listOf(index.ownBackdrops)
    for (const id of listOf(index.backdrops).map(String).filter(isFileName)) {
      movie.addBackdrop(id).isOwn = own.includes(id)
    }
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
