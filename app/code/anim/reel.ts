// A movie on the audio clock: where it is now, and its soundtrack. The studio's player and the theatre each run
// one; pictures and sound keep the same clock, so they can't drift apart.
import { startClips } from '../audio/clips'
import { audio } from '../audio/engine'
import type { Movie } from '../model/movie'
import { type Moment, momentAt } from '../model/shots'

export class Reel {
  playing = false
  /** The movie time with which this round began, or at which the movie rests. */
  mark = 0
  /** The audio clock's time at which the mark sounds. */
  startedAt = 0
  /** How long the rounds before this one lasted. */
  before = 0
  private until = Number.POSITIVE_INFINITY
  private sound: ReturnType<typeof startClips> | null = null

  /** The sound is scheduled `leadIn` seconds ahead, so that its first sample is never late. */
  constructor(
    private readonly movie: Movie,
    private readonly leadIn: number,
  ) {}

  /** The movie time. The picture waits at its start until the sound is there. */
  get time() {
    if (!this.playing) return this.mark
    return Math.min(this.until, this.mark + Math.max(0, audio.ctx!.currentTime - this.startedAt))
  }

  get now(): Moment {
    return { time: this.time, before: this.before }
  }

  /** Plays the movie, or only some of its sounds. Its picture stands still from `until` on. */
  play(from: number, { clips = this.movie.clips, until = Number.POSITIVE_INFINITY } = {}) {
    this.before = 0
    this.until = until
    this.start(from, clips)
  }

  private start(from: number, clips = this.movie.clips) {
    this.stop(from)
    const ctx = audio.ctx!
    this.startedAt = ctx.currentTime + this.leadIn
    this.sound = startClips(ctx, audio.movie!, { clips }, from, this.startedAt)
    this.playing = true
  }

  /** Begins the next round, when the movie has come to its end. */
  playAgain() {
    const { before } = momentAt(this.movie, this.time)
    this.before += before
    if (this.movie.clips.length) {
      this.start(0)
      return
    }
    // Without sound there is nothing to wait for: the flipbook keeps its rhythm from round to round.
    this.startedAt += before - this.mark
    this.mark = 0
  }

  stop(at = this.time) {
    this.sound?.stop()
    this.sound = null
    this.mark = at
    this.playing = false
  }
}
