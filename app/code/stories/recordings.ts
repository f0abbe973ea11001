// Fetches the packaged recordings of a story. A line that has none, or one in its old words, goes unheard.
import { decode } from '../audio/clips'
import type { SoundFile } from '../storage'
import { guessSeconds, NARRATION_FOLDER, NARRATION_WORDS, type NarrationLine } from './narration'

/** A recording; its ref is the name of its file. */
export type StorySound = Required<SoundFile>

export interface SpokenLine extends NarrationLine {
  sound: StorySound | null
  seconds: number
}

/** The shortest word takes more bytes than this: fewer only keep a recording's place. */
const SMALLEST = 200

let words: Promise<Record<string, string> | null> | undefined

/** The words of each recording by its file's name; null when the list can't be had. */
function recordedWords() {
  words ??= fetch(`${NARRATION_FOLDER}/${NARRATION_WORDS}`)
    .then(answer => answer.json())
    .then(list => list.lines ?? null)
    .catch(() => null)
  return words
}

async function fetchNarration(file: string): Promise<StorySound | null> {
  try {
    const answer = await fetch(`${NARRATION_FOLDER}/${file}`)
    const bytes = new Uint8Array(await answer.arrayBuffer())
    return answer.ok && bytes.length >= SMALLEST ? { ref: file, bytes, buffer: await decode(bytes) } : null
  } catch {
    return null
  }
}

/** The lines with their recordings and lengths. All are asked for at once: a long film has a hundred. */
export async function withRecordings(
  lines: readonly NarrationLine[],
  problems: string[],
  progress: (done: number) => void,
): Promise<SpokenLine[]> {
  const listed = await recordedWords()
  let done = 0
  return Promise.all(
    lines.map(async line => {
      const isStale = (listed?.[line.file] ?? line.text) !== line.text
      if (isStale) problems.push(`the recording ${line.file} says something else now (run npm run voices)`)
      const sound = isStale ? null : await fetchNarration(line.file)
      progress(++done / lines.length)
      return { ...line, sound, seconds: sound?.buffer.duration ?? guessSeconds(line.text) }
    }),
  )
}
