// Where everything lives that the shell writes.
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { APP_TITLE, LEGACY_TITLE, testVariable } from './config'
import { applicationData, documentsFolder } from './desktop/system'
import { isDiskFull } from './files'

/** The folders of this run, fixed by `openFolders`. `missed` is where the data should be, if it can't be written. */
export const folders = { data: '', movies: '', exports: '', thrownAway: '', missed: null as string | null }

export function openFolders() {
  const wanted = wantedFolders()
  folders.data = resolveDataRoot(wanted)
  folders.missed = wanted.length && !wanted.includes(folders.data) ? wanted[0] : null
  folders.movies = join(folders.data, 'Movies')
  folders.exports = join(folders.data, 'Exports')
  folders.thrownAway = join(folders.data, 'Thrown Away')
  mkdirSync(folders.movies, { recursive: true })
}

/** The data root that the environment asks for. */
export const chosenDataRoot = () =>
  process.env.MARBLOT_DATA_DIR ? resolve(process.env.MARBLOT_DATA_DIR) : null

/** A program's own folder among the user's application data. */
export function programData(title: string): string {
  const home = testVariable('HOME')
  return home ? join(resolve(home), 'AppData', title) : applicationData(title)
}

export function documents(): string | null {
  const home = testVariable('HOME')
  return home ? join(resolve(home), 'Documents') : documentsFolder()
}

/** The folders that are meant for the data. */
function wantedFolders(): string[] {
  const chosen = chosenDataRoot()
  return chosen ? [chosen] : documentsCandidates()
}

export const spareFolder = () => join(programData(APP_TITLE), 'Library')

/** The first of them that can be written to, or else one that always should be. */
export function resolveDataRoot(wanted = wantedFolders()): string {
  const root = [...wanted, spareFolder()].find(isWritableDir)
  if (!root) throw new Error(`${APP_TITLE} could not find a folder it is allowed to save into.`)
  return root
}

function documentsCandidates(): string[] {
  const folder = documents()
  if (!folder) return []
  const wanted = join(folder, APP_TITLE)
  const legacy = join(folder, LEGACY_TITLE)
  if (existsSync(wanted) || !existsSync(legacy)) return [wanted]
  try {
    renameSync(legacy, wanted)
    return [wanted]
  } catch {
    // Something holds the old folder open: it serves once more.
    return [legacy, wanted]
  }
}

function isWritableDir(dir: string): boolean {
  const probe = join(dir, `.probe-${process.pid}`)
  try {
    mkdirSync(dir, { recursive: true })
    writeFileSync(probe, 'ok')
    rmSync(probe)
    return true
  } catch (error) {
    // On a full disk the folder still holds the child's projects: no other may take its place.
    if (!isDiskFull(error) || !existsSync(dir)) return false
    rmSync(probe, { force: true })
    return true
  }
}
