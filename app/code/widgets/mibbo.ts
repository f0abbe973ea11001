// The mascot's talking: a line in its speech bubble and, at the same time, in its recorded voice.
import { type MascotLine, mibboFile, mibboGroup, mibboLine } from '../audio/mibbo-lines'
import { speakFile } from '../audio/voice'
import { pick } from '../core/chance'
import { say, tipsHushed } from './bubble'

export interface TalkOptions {
  /** The element that the bubble points from; the studio's mascot when left out. */
  anchor?: Element | null
  ms?: number
}

/** The line that each group gave last, so that it doesn't come twice in a row. */
const lastOf = new Map<string, string>()

/** Says one line by its id, or another one of a group each time. */
export function mibboSays(idOrGroup: string, { anchor, ms }: TalkOptions = {}): MascotLine | null {
  const line = mibboLine(idOrGroup) ?? nextOf(idOrGroup)
  if (!line) return null
  say(line.text, ms || bubbleMs(line.text), { anchor })
  // A lesson speaks with the same voice, and would be cut off.
  if (!tipsHushed()) void speakFile(mibboFile(line.id), { text: line.text })
  return line
}

function nextOf(group: string): MascotLine | null {
  const lines = mibboGroup(group)
  if (!lines.length) return null
  const fresh = lines.length > 1 ? lines.filter(line => line.id !== lastOf.get(group)) : lines
  const line = pick(fresh)
  lastOf.set(group, line.id)
  return line
}

/** How long a bubble with these words stays up, so that a slow reader gets through. */
export function bubbleMs(text: string): number {
  return Math.max(2600, text.split(/\s+/).length * 380 + 1400)
}
