// The packaged speech: recordings, and lists of the words that each of them says.

/** The shortest word takes more bytes than this: fewer only keep a recording's place. */
const LARGEST_EMPTY = 200

type Words = Record<string, string>

const lists = new Map<string, Words>()

/** The words of each recording, by its path from the list's folder; null when the list can't be had just now. */
export async function recordedWords(list: string): Promise<Words | null> {
  try {
    const words: Words = lists.get(list) ?? (await (await fetch(list)).json()).lines
    lists.set(list, words)
    return words
  } catch (error) {
    console.error('Could not load the words of the recordings:', error)
    return null
  }
}

/** A recording's file, or null when there is none. */
export async function fetchRecording(url: string): Promise<Uint8Array<ArrayBuffer> | null> {
  const answer = await fetch(url)
  const bytes = answer.ok ? new Uint8Array(await answer.arrayBuffer()) : null
  return bytes && bytes.length > LARGEST_EMPTY ? bytes : null
}
