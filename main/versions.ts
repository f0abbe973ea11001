// Two versions of the same project: which of them holds the other, and how the later one takes its place.
import { createReadStream, createWriteStream } from 'node:fs'
import { lstat, readFile, rm, stat, statfs, utimes } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { belongs, INDEX, RECORDS } from './contents'
import { makeFolder, moveFolder, replaceFile, temporaryFor } from './files'
import { fingerprint } from './fingerprint'
import { folders } from './folders'
import { outlineOf } from './project-index'
import type { PackEntry } from './zip'

export interface Index {
  name?: unknown
  modified?: unknown
  /** The files that it means, the pictures with their fingerprints; an older studio doesn't tell. */
  files?: Record<string, number | null>
  /** Pictures that it once meant, and that weren't there. */
  awaited?: Record<string, number>
  /** The sheets without a picture. */
  blank?: unknown
  saves?: Record<string, number> | null
}

export async function lookAt(path: string): Promise<{ members: Index; values: number }> {
  // A link may lead out of the project, and reading a pipe would wait for ever.
  if (!(await lstat(path)).isFile()) throw new Error('That is no index')
  return outlineOf(path, RECORDS)
}

export const readIndex = async (path: string) => (await lookAt(path)).members

/** A short name for a version. */
export const markOf = async (index: string) => (fingerprint(await readFile(index), true) >>> 0).toString(36)

/** Whether all that is in one version is in the other, too. Where no saves are noted, the date has to tell. */
export function isIn(one: Index, other: Index): boolean {
  const last = Object.keys(one.saves ?? {}).at(-1)
  if (last === undefined) return (Number(one.modified) || 0) <= (Number(other.modified) || 0)
  return (other.saves?.[last] ?? -1) >= one.saves![last]
}

/** Ends all copying: the window is closed, and the next start goes on with it. */
export const copying = new AbortController()

/** The system has four hands for files, and one that fetches something from the cloud may take minutes. */
const LANES = 3

/** Copies files, unless they take more than such a part of the room that is left. */
export async function copyInto(dir: string, files: PackEntry[], part = 0.9) {
  await checkRoom(files, part)
  for (let i = 0; i < files.length; i += LANES)
    await Promise.all(files.slice(i, i + LANES).map(({ name, file }) => copy(file, join(dir, name))))
}

async function copy(from: string, to: string) {
  await makeFolder(dirname(to))
  await pipeline(createReadStream(from), createWriteStream(to, { flush: true }), copying)
  // A parent looks for the newest film.
  const { atime, mtime } = await stat(from)
  await utimes(to, atime, mtime)
}

/** A child must be able to save meanwhile. */
async function checkRoom(files: PackEntry[], part: number) {
  let size = 0
  for (const { file } of files) size += (await stat(file)).size
  const disk = await statfs(folders.movies)
  // Some drives don't tell.
  if (disk.blocks && size > part * disk.bavail * disk.bsize)
    throw new Error('There is too little room for a copy')
}

/**
 * Adds files to a project, or puts others in their place. Nothing changes before all has been copied, which may take
 * long. The index comes last: it never names what isn't there.
 */
export async function addTo(project: string, files: PackEntry[]) {
  const versionNow = () => markOf(join(project, INDEX)).catch(() => null)
  const before = await versionNow()
  const copies = temporaryFor(project)
  try {
    await copyInto(copies, files)
    if ((await versionNow()) !== before) throw new Error('Somebody is just working on it')
    for (const { name } of [...files].sort((a, b) => Number(a.name === INDEX) - Number(b.name === INDEX)))
      await replaceFile(join(project, name), temporary => moveFolder(join(copies, name), temporary))
  } finally {
    await rm(copies, { recursive: true, force: true }).catch(() => {})
  }
}

/** Puts all of a later version in a project's place. */
export async function renew(project: string, files: PackEntry[], { blank }: Index) {
  await addTo(project, files)
  // What was wiped since would show again.
  for (const name of Array.isArray(blank) ? blank.map(sheet => `${sheet}.png`) : [])
    if (belongs(name) && !files.some(file => file.name === name))
      await rm(join(project, name), { force: true })
}
