// The projects on disk: one folder each, which the page reaches only by a well-formed id and a path inside it.
import { copyFile, readdir, realpath, rename, rm, stat } from 'node:fs/promises'
import { basename, dirname, join, resolve, sep } from 'node:path'
import type { Data, MovieMeta } from './channels'
import { clearUnnamed, INDEX, listProjectFiles } from './contents'
import { moveToBin } from './desktop/system'
import { FileBytes } from './desktop/transfer'
import { atomicWrite, exists, isTemporary, makeFolder, replaceFile } from './files'
import { folders } from './folders'
import { changeIndex, outlineOf } from './project-index'

const ID_RE = /^[A-Za-z0-9_-]{1,80}$/

export function projectDir(id: unknown): string {
  if (typeof id !== 'string' || !ID_RE.test(id)) throw new Error('Bad project id')
  return join(folders.movies, id)
}

export function projectFile(id: unknown, rel: unknown): string {
  const dir = projectDir(id)
  if (typeof rel !== 'string' || !rel || rel.length > 200) throw new Error('Bad file name')
  const full = resolve(dir, rel)
  if (!full.startsWith(dir + sep)) throw new Error('Bad file path')
  return full
}

const isMissing = (error: unknown) => (error as NodeJS.ErrnoException).code === 'ENOENT'

/** Where a path leads once its links are followed, as far as it exists. */
const realPlace = (path: string): Promise<string> =>
  realpath(path).catch(async error => {
    if (!isMissing(error) || dirname(path) === path) throw error
    return join(await realPlace(dirname(path)), basename(path))
  })

/** Fails when a link leads the path out of the project's folder. That folder itself may be a link. */
async function keepInside(id: string, path: string) {
  const [dir, real] = await Promise.all([projectDir(id), path].map(realPlace))
  if (!(real + sep).startsWith(dir + sep)) throw new Error('Bad file path')
}

async function placeToRead(id: string, rel: string): Promise<string> {
  const full = projectFile(id, rel)
  await keepInside(id, full)
  return full
}

/** A file that is itself a link is replaced or deleted, and never followed: only its folder counts. */
async function placeToChange(id: string, rel: string): Promise<string> {
  const full = projectFile(id, rel)
  await keepInside(id, dirname(full))
  return full
}

/** The name in an index, as far as anything could show it. */
export const nameOf = ({ name }: { name?: unknown }) =>
  typeof name === 'string' ? name.slice(0, 200) : 'My Project'

/** All projects, newest first. One whose index can't be read is left out. */
export async function listProjects(): Promise<MovieMeta[]> {
  const names = await readdir(folders.movies).catch(() => [])
  const metas = await Promise.all(names.filter(name => ID_RE.test(name)).map(readMovieMeta))
  return metas.filter(meta => meta !== null).sort((a, b) => b.modified - a.modified)
}

/** What is known of each project, and which file says so. */
const known = new Map<string, { stamp: string; meta: MovieMeta }>()

async function readMovieMeta(id: string): Promise<MovieMeta | null> {
  try {
    const file = await placeToRead(id, 'movie.json')
    const found = await stat(file)
    // Reading a pipe would wait for ever.
    if (!found.isFile()) return null
    const stamp = [found.ino, found.size, found.mtimeMs].join()
    const before = known.get(id)
    if (before?.stamp === stamp) return before.meta

    const { members: index } = await outlineOf(file)
    const count = (list: unknown) => (Array.isArray(list) ? Number(list[0]) : 0)
    const meta: MovieMeta = {
      id,
      name: nameOf(index),
      modified: Number(index.modified) || 0,
      frames: count(index.frames),
      actors: count(index.actors),
      clips: count(index.clips),
      mode: index.mode === 'picture' ? 'picture' : 'movie',
    }
    known.set(id, { stamp, meta })
    return meta
  } catch {
    return null
  }
}

/** Whether a project's index is on disk. */
export const isSaved = async (id: string) => exists(await placeToRead(id, 'movie.json'))

/** One file's bytes, or null when there is no such file. */
export async function readProjectFile(id: string, rel: string): Promise<FileBytes | null> {
  const full = await placeToRead(id, rel)
  try {
    return (await stat(full)).isFile() ? new FileBytes(full) : null
  } catch (error) {
    if (isMissing(error)) return null
    throw error
  }
}

/** Writes the same bytes to one file or to several. */
export async function writeProjectFile(id: string, rel: string | string[], data: Data) {
  const places = await Promise.all([rel].flat().map(one => placeToChange(id, one)))
  for (const place of places) await atomicWrite(place, data)
}

export async function deleteProjectFile(id: string, rel: string) {
  await rm(await placeToChange(id, rel), { force: true })
}

export async function listProjectFolder(id: string, rel: string): Promise<string[]> {
  try {
    return (await readdir(await placeToRead(id, rel))).filter(name => !isTemporary(name))
  } catch {
    return []
  }
}

/** Throws a project away, so that a grown-up can rescue it. */
export async function removeProject(id: string) {
  const dir = projectDir(id)
  if (!(await exists(dir))) return
  try {
    await moveToBin(dir)
  } catch (error) {
    console.warn('No recycle bin takes a project, so it stays in a folder of ours:', error)
    await moveAside(dir)
  }
}

/**
 * Takes no room on the disk, but for the folder itself: where there is none for that, the project lies beside it. Under
 * each of these names it is a project again as soon as somebody moves it back.
 */
async function moveAside(dir: string) {
  const place = await makeFolder(folders.thrownAway).then(
    () => join(folders.thrownAway, basename(dir)),
    () => join(folders.data, `Thrown-Away-${basename(dir)}`),
  )
  await rename(dir, (await exists(place)) ? `${place}-${Date.now().toString(36)}` : place)
}

/** Deletes what was taken out of a project. Whoever asks has read all of it, and no undo needs it any more. */
export const tidyProject = (id: string) => clearUnnamed(projectDir(id))

/** Copies a whole project, under a new name, to an id that must be free. Half a copy never stays. */
export async function duplicateProject(fromId: string, toId: string, name: string) {
  const from = projectDir(fromId)
  const to = projectDir(toId)
  if (await exists(to)) throw new Error('That project is there already')
  // Of a folder that is a link, the copy would be one more link to the same files.
  const real = await realpath(from)
  const files = await listProjectFiles(real)
  await replaceFile(to, async dir => {
    for (const { name: path, file } of files) {
      await makeFolder(dirname(join(dir, path)))
      await copyFile(file, join(dir, path))
    }
    const index = join(dir, INDEX)
    await changeIndex(index, (await outlineOf(index)).values, { id: toId, name, modified: Date.now() })
  })
}
