// Fetches the packaged recordings of a story. A line that has none, or one in its old words, goes unheard.
import { decode } from '../audio/clips'
import { fetchRecording, recordedWords } from '../audio/speech'
import type { SoundFile } from '../storage'
import { guessSeconds, NARRATION_FOLDER, NARRATION_WORDS, type NarrationLine } from './narration'

/** A recording; its ref is the name of its file. */
export type StorySound = Required<SoundFile>

export interface SpokenLine extends NarrationLine {
  sound: StorySound | null
  seconds: number
}

async function fetchNarration(file: string): Promise<StorySound | null> {
  try {
    const bytes = await fetchRecording(`${NARRATION_FOLDER}/${file}`)
    return bytes && { ref: file, bytes, buffer: await decode(bytes) }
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
  const listed = await recordedWords(`${NARRATION_FOLDER}/${NARRATION_WORDS}`)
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
