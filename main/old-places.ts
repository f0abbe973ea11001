// The documents don't always stay where they are: OneDrive takes them in and lets them go again, and on Linux their name
// follows the desktop's language. Work lives in the documents: what was left elsewhere is copied there, and stays where
// it was, too.
import { readdir, readFile, realpath, rm, stat } from 'node:fs/promises'
import { basename, join, parse } from 'node:path'
import { APP_TITLE, testVariable } from './config'
import { allIn, INDEX } from './contents'
import { system } from './desktop/systems'
import { atomicWrite, exists, freePath, isTemporary, replaceFile } from './files'
import { chosenDataRoot, folders, spareFolder } from './folders'
import { freeNameAmong } from './free-name'
import { changeIndex, outlineOf } from './project-index'
import { isProjectId, listProjects, nameOf, projectDir } from './projects'
import { versionDir } from './set-aside'
import { changeSettings, getSettings } from './settings'
import { addTo, copyInto, isIn, markOf, readIndex, renew } from './versions'
import type { PackEntry } from './zip'

/** Where everything has been kept, the latest place last. */
const places = () => getSettings().places ?? []

/** Whoever chooses a folder for one start, or has no documents just now, has moved nothing. */
const isInDocuments = () => !chosenDataRoot() && folders.data !== spareFolder()

const haveMoved = () => isInDocuments() && places().at(-1) !== folders.data

/** Whether this project, or a later version of it, may lie in an old place. */
export const mayBeElsewhere = async (id: string) =>
  haveMoved() || (id !== '' && isInDocuments() && !(await exists(join(folders.movies, id, INDEX))))

/** Remembers where everything is kept now. */
export async function noteHome() {
  if (haveMoved())
    await changeSettings({ places: [...places().filter(place => place !== folders.data), folders.data] })
}

/** What has come is noted beside it: should all of it be taken away, the note goes, too. */
const NOTE = 'Copied here.json'

/**
 * Copies what was left in old places, or of that only the project `first`, which is about to be opened. The answer is
 * the places of which something could not come.
 */
export async function fetchWork(first?: string): Promise<string[]> {
  if (!isInDocuments()) return []
  const home = await realpath(folders.data).catch(() => null)
  const former = testVariable('HOME') ? null : system.formerDocuments()
  const note = join(folders.data, NOTE)
  // After a move, some of what had come may be missing.
  if (haveMoved()) await rm(note, { force: true }).catch(() => {})
  const noted = await readFile(note, 'utf8')
    .then(JSON.parse)
    .catch(() => [])
  const known = new Set<string>(Array.isArray(noted) ? noted : [])
  const { size } = known
  const left: string[] = []
  for (const place of new Set([...(former ? [join(former, APP_TITLE)] : []), ...places()])) {
    // One that is away has its turn when it is back.
    const real = await realpath(place).catch(() => home)
    if (real !== home && !(await fetchFrom(place, known, first))) left.push(place)
  }
  if (known.size > size) await atomicWrite(note, JSON.stringify([...known], null, 1)).catch(() => {})
  if (first === undefined) await noteHome()
  return left
}

/** False when something could not come. */
async function fetchFrom(place: string, known: Set<string>, first?: string): Promise<boolean> {
  let all = true
  for (const folder of first === undefined ? ['Movies', 'Exports', 'Thrown Away'] : ['Movies']) {
    const names = await readdir(join(place, folder)).catch(error => {
      // A Mac asks the parents first.
      if (['EACCES', 'EPERM'].includes(error.code)) all = false
      return []
    })
    for (const name of names.filter(name => (first === undefined ? isProjectId(name) : name === first)))
      await fetch(place, folder, name, known, first !== undefined).catch(error => {
        console.error('Could not copy from where the documents were:', place, folder, name, error)
        all = false
      })
  }
  return all
}

async function fetch(place: string, folder: string, name: string, known: Set<string>, isFirst: boolean) {
  const thing = join(folder, name)
  // Without its index, a project was thrown away there or is still on its way.
  const index = join(thing, folder === 'Movies' ? INDEX : '')
  const found = await stat(join(place, index)).catch(() => null)
  if (!found) return
  // OneDrive keeps no parts of a second.
  const version = `${folder}/${name} ${Math.floor(found.mtimeMs / 1000)}`
  const partly = `${version} in part`
  // What has come and was thrown away here stays away, unless somebody goes on with it there.
  if (known.has(version) || (known.has(partly) && !(await exists(join(folders.data, index))))) return
  const files = await filesOf(join(place, thing))
  const isWhole = folder === 'Movies' ? await bringProject(name, files, isFirst) : await bring(thing, files)
  known.add(isWhole ? version : partly)
}

/** All files of a folder, or the one file itself. */
async function filesOf(path: string): Promise<PackEntry[]> {
  if ((await stat(path)).isFile()) return [{ name: '', file: path }]
  return (await allIn(path)).filter(({ name }) => !isTemporary(basename(name)))
}

/** Brings a finished picture or film, or a project that was thrown away. */
async function bring(thing: string, files: PackEntry[]): Promise<boolean> {
  const to = join(folders.data, thing)
  const { dir, name: stem, ext } = parse(to)
  for (const { name, file } of files) {
    if (await isSame(file, join(to, name))) continue
    await replaceFile(await freePath(dir, { stem, ext }), temporary => copyInto(temporary, files))
    break
  }
  return true
}

async function isSame(one: string, other: string): Promise<boolean> {
  const [a, b] = await Promise.all([one, other].map(file => stat(file).catch(() => null)))
  return a?.size === b?.size && (await readFile(one)).equals(await readFile(other))
}

// ---------------------------------------------------------------- projects

/** Brings a project, or what is new in it. False when some of its files were still missing there. */
async function bringProject(id: string, files: PackEntry[], isFirst: boolean): Promise<boolean> {
  const to = projectDir(id)
  const index = files.find(({ name }) => name === INDEX)!.file
  const versions = [index, join(to, INDEX)].map(path => readIndex(path).catch(() => null))
  const [theirs, ours] = await Promise.all(versions)
  const areHere = await Promise.all(files.map(({ name }) => exists(join(to, name))))
  const lacking = files.filter((_, i) => !areHere[i])

  if (!(await exists(to))) await replaceFile(to, dir => copyInto(dir, files))
  // Somebody may just be moving it here.
  else if (lacking.some(({ name }) => name === INDEX)) await addTo(to, lacking)
  else if (!theirs || (ours && isIn(theirs, ours)))
    await addTo(
      to,
      lacking.filter(({ name }) => Object.hasOwn(ours?.files ?? {}, name)),
    )
  else if (ours && isIn(ours, theirs)) await renew(to, files, theirs)
  else await keepBoth(id, index, files, isFirst)

  return Object.keys(theirs?.files ?? {}).every(name => files.some(file => file.name === name))
}

/** Somebody has gone on with either version: this one becomes a project of its own. */
async function keepBoth(id: string, index: string, files: PackEntry[], isFirst: boolean) {
  const place = versionDir(id, await markOf(index))
  if (!(await exists(place)))
    await replaceFile(place, async dir => {
      await copyInto(dir, files)
      const copy = join(dir, INDEX)
      const { members, values } = await outlineOf(copy)
      const name = freeNameAmong(nameOf(members), await listProjects())
      // The child hears of it as soon as it opens.
      await changeIndex(copy, values, { name, untold: true })
    })
  // It is the one that was open here.
  if (isFirst) await changeSettings({ lastMovie: basename(place) })
}
