// The sounds of a film in the theatre, each at hand shortly before it is due and let go once it has been heard.
// All of a long film's would take half a gigabyte, and making them at once would hold up its first pictures.
import {
  awaitBuffer,
  clipKey,
  decode,
  forgetBuffer,
  getBuffer,
  letTunesGo,
  loadBuffer,
  setBuffer,
} from '../../audio/clips'
import type { Clip } from '../../model/records'
import type { SoundFile } from '../../storage'
import type { StoryBuild } from '../../stories'

/** In seconds of the film. A tune is made in one, on a crowded machine in ten. */
const AHEAD = 30
/** So far the film moves on before somebody looks again. */
const STEP = 0.5

export function soundsAhead({ movie, ...built }: StoryBuild) {
  const sounds: SoundFile[] = built.sounds
  const clipOf = ({ ref }: SoundFile) => ({ kind: 'file', ref }) as const
  const recordings = new Map(sounds.map(sound => [clipKey(clipOf(sound)), sound]))
  // The open project may be a copy of this story, with recordings of the same names.
  const own = sounds.map(sound => ({ key: clipKey(clipOf(sound)), buffer: getBuffer(clipOf(sound)) }))
  for (const { key } of own) forgetBuffer(key)

  let wanted = new Map<string, Clip>()
  let lookedAt = Number.NEGATIVE_INFINITY
  /** Only one is made at a time: the film needs the other cores. */
  let making: Promise<unknown> = Promise.resolve()

  function get(key: string, clip: Clip) {
    const recording = recordings.get(key)
    if (recording?.buffer) setBuffer(key, recording.buffer)
    else if (recording) awaitBuffer(key, decode(recording.bytes)).catch(complain)
    else making = making.then(() => (wanted.has(key) ? loadBuffer(clip, movie) : null)).catch(complain)
  }

  /** Called again and again with the film's time. */
  function keepUp(t: number) {
    if (Math.abs(t - lookedAt) < STEP) return
    lookedAt = t
    const before = wanted
    const due = movie.clips.filter(({ start, dur }) => start < t + AHEAD && start + dur > t)
    wanted = new Map(due.sort((a, b) => a.start - b.start).map(clip => [clipKey(clip), clip]))
    for (const key of before.keys()) if (recordings.has(key) && !wanted.has(key)) forgetBuffer(key)
    letTunesGo(wanted)
    for (const [key, clip] of wanted) if (!before.has(key)) get(key, clip)
  }

  keepUp(0)
  // Their files take a thirtieth of the room.
  for (const sound of sounds) sound.buffer = undefined

  return {
    keepUp,
    end() {
      wanted.clear()
      for (const { key, buffer } of own) {
        if (buffer) setBuffer(key, buffer)
        else forgetBuffer(key)
      }
    },
  }
}

const complain = (error: unknown) => console.error('A story sound could not be made:', error)
