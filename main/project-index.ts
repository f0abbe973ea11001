// Looks through a project's index without making anything of it. Recorded moves can make one megabytes long, and one
// from elsewhere may unpack from a few kilobytes into enough to hold up the whole shell.
import { createReadStream } from 'node:fs'

const [TEXT, ESCAPE, COMMA, BLANK] = Buffer.from('"\\, ')
const [OPEN_LIST, CLOSE_LIST, OPEN_RECORD, CLOSE_RECORD] = Buffer.from('[]{}')

/** Of an index's own members, which take a few hundred letters. */
const LONGEST_OUTLINE = 16 * 1024 * 1024

export interface Outline {
  /** The index's members, of which each list holds nothing but its length, and each record nothing at all. */
  members: Record<string, unknown>
  /** How many values stand in all of it: what it costs to make them. */
  values: number
}

/** Fails when the index is damaged, as far as that shows from outside its lists. */
export async function outlineOf(path: string): Promise<Outline> {
  const outline: Buffer[] = []
  let length = 0
  const keep = (bytes: Buffer) => {
    outline.push(bytes)
    if ((length += bytes.length) > LONGEST_OUTLINE) throw new Error('The index is too long')
  }

  let values = 0
  let depth = 0
  let inText = false
  let escaped = false
  /** The last sign outside of texts, blanks left out. */
  let last = 0
  let commas = 0
  for await (const piece of createReadStream(path, { highWaterMark: 2 ** 20 }) as AsyncIterable<Buffer>) {
    let from = 0
    for (let i = 0; i < piece.length; i++) {
      const sign = piece[i]
      if (inText) {
        if (escaped) escaped = false
        else if (sign === ESCAPE) escaped = true
        else if (sign === TEXT) inText = false
        continue
      }
      if (sign <= BLANK) continue
      if (sign === TEXT) inText = true
      else if (sign === COMMA) {
        values++
        if (depth === 2) commas++
      } else if (sign === OPEN_LIST || sign === OPEN_RECORD) {
        values++
        if (++depth === 2) {
          keep(piece.subarray(from, i))
          commas = 0
        }
      } else if (sign === CLOSE_LIST || sign === CLOSE_RECORD) {
        if (--depth === 1) {
          keep(Buffer.from(sign === CLOSE_RECORD ? '{}' : `[${last === OPEN_LIST ? 0 : commas + 1}]`))
          from = i + 1
        }
      }
      last = sign
    }
    if (depth < 2) keep(piece.subarray(from))
  }
  return { members: JSON.parse(Buffer.concat(outline).toString()), values }
}
