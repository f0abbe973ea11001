// Which files belong to a project. A recording or a picture that the child has taken out again stays in the project's
// folder, for an undo: it is neither packed nor copied, and goes when the project is next opened.
import { readdir, rm } from 'node:fs/promises'
import { basename, join, relative, sep } from 'node:path'
import { isTemporary } from './files'
import { outlineOf } from './project-index'
import type { PackEntry } from './zip'

export const INDEX = 'movie.json'
const COVER = 'thumb.png'

const PROJECT_ENTRY = /^(movie\.json|thumb\.png|(frames|backdrops|cutouts|audio)\/[A-Za-z0-9._-]{1,120})$/

/** "audio/." would be unpacked as a file where that folder must stand. */
export const belongs = (name: string) =>
  PROJECT_ENTRY.test(name) && !/\/\.\.?$/.test(name) && !isTemporary(name)

/** A project's own members are records in its lists: frames, actors and clips. */
const RECORDS = 3

/** Every text and number in a part of an index. */
const wordsIn = (part: unknown): string[] =>
  part && typeof part === 'object' ? Object.values(part).flatMap(wordsIn) : [String(part)]

async function lookThrough(dir: string) {
  const found = await readdir(dir, { recursive: true, withFileTypes: true }).catch(() => [])
  const files: PackEntry[] = found
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name))
    .map(file => ({ name: relative(dir, file).split(sep).join('/'), file }))
    .filter(({ name }) => belongs(name))
  if (!files.some(({ name }) => name === INDEX)) throw new Error('That project has not been saved yet')
  const { members } = await outlineOf(join(dir, INDEX), RECORDS)
  // A sound goes by the name of its file, a picture by that without its extension.
  const words = new Set(wordsIn(members))
  const isNamed = ({ name }: PackEntry) =>
    name === INDEX || name === COVER || words.has(basename(name)) || words.has(basename(name, '.png'))
  return { members, files, isNamed }
}

/** What belongs to a project, the index first, so that a damaged file shows at once. */
export async function listProjectFiles(dir: string): Promise<PackEntry[]> {
  const { files, isNamed } = await lookThrough(dir)
  return files
    .filter(isNamed)
    .sort((a, b) => Number(b.name === INDEX) - Number(a.name === INDEX) || a.name.localeCompare(b.name))
}

/** The index that this version writes. Another one may name its files in another way. */
const VERSION = 2

/** Deletes what the index doesn't name any more. Whoever asks for it has read all of the index without a fault. */
export async function clearUnnamed(dir: string) {
  const { members, files, isNamed } = await lookThrough(dir)
  const { version, frames } = members
  if (version !== VERSION || !Array.isArray(frames) || !frames.length) return
  for (const entry of files) if (!isNamed(entry)) await rm(entry.file, { force: true })
}
