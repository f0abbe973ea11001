// Keeps actors and sounds in step when the flipbook's frames come, go or stay longer.
import { TRACKS } from '../audio/clips'
import { MAX_LATENCY } from '../audio/recorder'
import { emit } from '../core/bus'
import type { Movie } from '../model/movie'
import type { Clip } from '../model/records'
import { sitOutNewScene } from './actors/entrance'
import { followFrames, followScenes, isPinned } from './actors/follow'
import { PIN_GAP } from './actors/tracks'
import { type Cause, isHeldUp, type Kept, keepPlaces, type Place } from './keep-place'
import { type Opening, openingsOf, turnsOf } from './turns'

/** Where the last change has left each sound. */
const places = new WeakMap<Clip, Place>()

/** A voice lies before the moment at which its recording began, by the time that speakers and microphone take. */
const spanOf = (clip: Clip) => ({
  clip,
  start: clip.start,
  end: clip.start + clip.dur,
  early: clip.kind === 'rec' ? MAX_LATENCY : PIN_GAP,
  known: places.get(clip),
})

/** What is recorded, and what sounds, in its new places. */
function follow({ actors, clips }: Movie, openings: readonly Opening[], cause: Cause) {
  const moves = actors.filter(actor => !isPinned(actor)).map(actor => followScenes(actor, openings, cause))
  const sounds = TRACKS.flatMap(({ id }) =>
    keepPlaces(clips.filter(({ track }) => track === id).map(spanOf), openings, cause),
  )
  return { moves, sounds, isWhole: ![...sounds, ...moves.flatMap(({ kept }) => kept)].some(isHeldUp) }
}

function putSounds(sounds: readonly Kept<ReturnType<typeof spanOf>>[], place: 'from' | 'to') {
  const isMoved = sounds.some(sound => sound.span.clip.start !== sound[place].start)
  for (const { span, ...kept } of sounds) {
    span.clip.start = kept[place].start
    places.set(span.clip, kept[place])
  }
  if (isMoved) emit('clips:changed')
}

function tellActors(movie: Movie) {
  movie.touch('actors')
  emit('actors:changed')
}

/**
 * Makes a change to the frames and keeps the rest in step with them. The answer puts actors and sounds back. What
 * goes on under a frame that `isLong` stays when that is thrown away; then what comes after it does so, too, or a
 * story's words would no longer fit its moves.
 */
export function inStep(
  movie: Movie,
  change: () => void,
  cause: Cause = 'number',
  isLong = false,
): () => void {
  const then = turnsOf(movie)
  change()
  const now = turnsOf(movie)

  const openings = openingsOf(then, now)
  const isLater = openings.some(({ then, now }) => now !== then)
  let followed = isLater ? follow(movie, openings, cause) : { moves: [], sounds: [], isWhole: true }
  if (isLong && !followed.isWhole) followed = follow(movie, openings, 'number')

  const actors = [...movie.actors]
  const before = actors.map(({ track }) => track)
  for (const actor of actors.filter(isPinned)) actor.track = followFrames(actor, then, now)
  for (const { actor, track } of followed.moves) actor.track = track
  if (cause === 'scene') sitOutNewScene()
  if (actors.some(({ track }, i) => track !== before[i])) tellActors(movie)
  putSounds(followed.sounds, 'to')
  return () => {
    const isMoved = actors.some(({ track }, i) => track !== before[i])
    for (const [i, actor] of actors.entries()) actor.track = before[i]
    if (isMoved) tellActors(movie)
    putSounds(followed.sounds, 'from')
  }
}
