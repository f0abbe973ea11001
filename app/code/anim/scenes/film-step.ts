// Steps that change a film as a whole: its pictures, sounds and actors hang together. Each keeps the film as it was before
// it and after it, so that undo and redo are exact.
import { emit } from '../../core/bus'
import { canRedo, newestStep, push } from '../../core/history'
import { state } from '../../core/state'
import { setTime } from '../player'

/** Frames, sounds or actors in their order, each with what is in it. Tracks are never changed in place. */
const keep = <T extends object>(records: readonly T[]) => new Map(records.map(one => [one, { ...one }]))
type Kept = ReadonlyMap<object, object>

const filmNow = ({ fps, bpm, frames, clips, actors } = state.movie!) => ({
  fps,
  bpm,
  frames: keep(frames),
  clips: keep(clips),
  actors: keep(actors),
})
type Film = ReturnType<typeof filmNow>

const putBack = (kept: Kept) => [...kept].map(([one, fields]) => Object.assign(one, fields))

function putFilm({ fps, bpm, frames, clips, actors }: Film) {
  const lists = { frames: putBack(frames), clips: putBack(clips), actors: putBack(actors) }
  Object.assign(state.movie!, { fps, bpm, ...lists })
}

function isSame(a: Kept, b: Kept): boolean {
  const [now, then] = [a, b].map(kept => [...kept.values()].flatMap(fields => Object.values(fields)))
  return now.length === then.length && now.every((value, i) => value === then[i])
}

/** Tells the studio that a part of the movie has changed. */
export function announce(part: 'frames' | 'clips' | 'actors') {
  state.movie!.touch(part)
  emit(`${part}:changed`)
}

/** Shows the movie as that film has it. The stage goes to that frame, or else keeps its picture. */
function show(film: Film, index?: number) {
  const was = filmNow()
  const movie = state.movie!
  const { time, frameIndex } = state
  const sheets = movie.sheetsKey(movie.frames[frameIndex])
  const into = index === undefined ? time - movie.frameStart(frameIndex) : 0

  putFilm(film)
  for (const actor of movie.actors) if (!was.actors.has(actor)) actor._born = performance.now()
  for (const part of ['actors', 'clips', 'frames'] as const) {
    // At another speed, everything has another time.
    if (film.fps !== was.fps || !isSame(film[part], was[part])) announce(part)
  }

  if (state.playing) return
  const place = Math.min(index ?? frameIndex, movie.frames.length - 1)
  const start = movie.frameStart(place)
  const isOn = movie.frameIndexAt(start + into) === place
  const refresh = movie.sheetsKey(movie.frames[place]) !== sheets
  setTime(isOn ? start + into : start, { refresh })
}

/**
 * Makes a change as one step; false when that has nothing to change and takes it back. It leads from one frame to
 * another, or else the stage keeps its picture. What `goesOn` with the step before it, as a held key, a held button and a
 * spinning wheel do, joins that: dozens of steps would push the child's paintings out of the history.
 */
export function filmStep(
  label: string,
  change: () => unknown,
  { from, to, goesOn = false }: { from?: number; to?: number; goesOn?: boolean } = {},
): boolean {
  const before = filmNow()
  const isMade = change() !== false
  const after = filmNow()
  putFilm(before)
  if (!isMade) return false

  const redo = () => show(after, to)
  redo()
  const newest = newestStep()
  if (goesOn && !canRedo() && newest?.label === label) newest.redo = redo
  else push({ label, undo: () => show(before, from), redo })
  return true
}
