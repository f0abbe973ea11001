// A film on the audio clock: where it is now, and its soundtrack.
import { startClips } from '../../audio/clips'
import { audio } from '../../audio/engine'
import type { Movie } from '../../model/movie'

/** The sound is scheduled this far ahead, in seconds, so that its first sample is never late. */
const LEAD_IN = 0.1

export class Reel {
  playing = false
  /** Where playing began, or where the film rests. */
  private mark = 0
  /** The audio clock's time at which the mark sounds. */
  private startedAt = 0
  private sound: ReturnType<typeof startClips> | null = null
  /** How long the frames of a movie that only repeats have been playing before this round. */
  private danced = 0

  constructor(private readonly movie: Movie) {}

  /** The movie time. The picture waits at its start until the sound is there. */
  get time() {
    return this.playing ? this.mark + Math.max(0, audio.ctx!.currentTime - this.startedAt) : this.mark
  }

  /** The time that dances keep: they run on while the frames of a movie without moves repeat. */
  get danceTime() {
    return this.time + this.danced
  }

  play(from: number) {
    this.rest(from)
    const ctx = audio.ctx!
    this.startedAt = ctx.currentTime + LEAD_IN
    this.sound = startClips(ctx, audio.movie!, this.movie, from, this.startedAt)
    this.playing = true
  }

  /** Begins the next round. Without sound there is nothing to wait for: the flipbook keeps its rhythm. */
  playAgain(duration: number) {
    if (this.movie.clips.length || !this.playing) {
      this.play(0)
      return
    }
    const past = Math.floor(this.time / duration) * duration
    this.startedAt += past - this.mark
    this.mark = 0
    if (!this.movie.actorsEnd) this.danced += past
  }

  rest(at = this.time) {
    this.sound?.stop()
    this.sound = null
    this.mark = at
    this.playing = false
  }
}
