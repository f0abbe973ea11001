// The beat that dancers keep: that of the music which sounds just then, from its own first beat on, or else the
// movie's tempo.
import { holdTempo, tuneById } from '../audio/music'
import type { Movie } from '../model/movie'

export interface Beat {
  bpm: number
  /** When its first beat sounds, in seconds. */
  from: number
  /** The beat that the dancers have kept until a moment ago, and since when they change over. */
  before?: { beat: Beat; since: number }
}

/** How long dancers take from one beat, or one dance, to the next, in seconds. */
export const CHANGE_OVER = 0.18

interface Music extends Beat {
  to: number
}

/** The movie's music, in the order in which it begins. Nobody knows the beat of a song from the computer. */
export function musicOf({ clips, beats }: Pick<Movie, 'clips' | 'beats'>): Music[] {
  const bpmOf = ({ kind, ref }: Movie['clips'][number]) => {
    if (kind === 'tune') return tuneById(ref)?.bpm
    return kind === 'beat' && beats[ref] ? holdTempo(beats[ref].bpm) : undefined
  }
  return clips
    .flatMap(clip => {
      const bpm = bpmOf(clip)
      return bpm ? { bpm, from: clip.start, to: clip.start + clip.dur } : []
    })
    .sort((a, b) => a.from - b.from)
}

/**
 * The beat at a moment. The dancers change over just before new music begins, to be there on its first beat. Of
 * two pieces that sound at once, they follow the one that has begun last.
 */
export function beatAt(movie: Pick<Movie, 'bpm' | 'clips' | 'beats'>, t: number): Beat {
  const music = musicOf(movie)
  const own: Music = { bpm: movie.bpm, from: 0, to: Infinity }
  const keptAt = (t: number) => music.findLast(({ from, to }) => from - CHANGE_OVER <= t && t < to) ?? own
  const [kept, earlier] = [keptAt(t), keptAt(t - CHANGE_OVER)]
  if (kept === earlier) return kept
  const since = kept.from > t ? kept.from - CHANGE_OVER : earlier.to
  return { ...kept, before: { beat: earlier, since } }
}
