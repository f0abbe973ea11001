// The packaged speech: recordings, and lists of the words that each of them says.

/** The shortest word takes more bytes than this: fewer only keep a recording's place. */
const LARGEST_EMPTY = 200

type Words = Record<string, string>

const lists = new Map<string, Promise<Words | null>>()

/** The words of each recording, by its path from the list's folder; null when the list can't be had. */
export function recordedWords(list: string): Promise<Words | null> {
  let words = lists.get(list)
  if (!words) lists.set(list, (words = fetchWords(list)))
  return words
}

const fetchWords = (list: string): Promise<Words | null> =>
  fetch(list)
    .then(answer => answer.json())
    .then(file => file?.lines ?? null)
    .catch(() => null)

/** A recording's file, or null when there is none. */
export async function fetchRecording(url: string): Promise<Uint8Array<ArrayBuffer> | null> {
  const answer = await fetch(url)
  const bytes = answer.ok ? new Uint8Array(await answer.arrayBuffer()) : null
  return bytes && bytes.length > LARGEST_EMPTY ? bytes : null
}
