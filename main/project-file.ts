// Whole projects in one file each, for spare copies and other computers.
import { readdir } from 'node:fs/promises'
import { join, relative, resolve, sep } from 'node:path'
import type { ImportResult } from './channels'
import { APP_TITLE, IS_TEST, PROJECT_EXT, testVariable } from './config'
import { askForFile } from './desktop/dialogs'
import { askForPlace, savedElsewhere } from './exports'
import { cleanStem, exists, isDiskFull, isTemporary, replaceFile } from './files'
import { documents, folders } from './folders'
import { changeIndex, outlineOf } from './project-index'
import { nameOf, projectDir } from './projects'
import { extractZip, type PackEntry, writeZip } from './zip'

const INDEX = 'movie.json'
const EXT = `.${PROJECT_EXT}`
const KIND = `${APP_TITLE} project`

const PROJECT_ENTRY = /^(movie\.json|thumb\.png|(frames|backdrops|cutouts|audio)\/[A-Za-z0-9._-]{1,120})$/

/** "audio/." would be unpacked as a file where that folder must stand. */
const belongs = (name: string) => PROJECT_ENTRY.test(name) && !/\/\.\.?$/.test(name) && !isTemporary(name)

/** Packs a project into a file of the grown-up's choice; null when they chose none. */
export async function exportProject(id: string, suggestedName: string): Promise<string | null> {
  const dir = projectDir(id)
  const name = { stem: cleanStem(String(suggestedName ?? ''), 'My Project'), ext: EXT }
  const target = IS_TEST
    ? resolve(testVariable('EXPORT_DIR') ?? folders.exports, name.stem + name.ext)
    : await askForPlace('Save this project as a file', documents(), name, KIND)
  if (!target) return null
  const entries = (await exists(dir)) ? await listProjectFiles(dir) : []
  if (entries[0]?.name !== INDEX) throw new Error('That project has not been saved yet')
  await writeZip(target, entries)
  savedElsewhere.add(target)
  return target
}

/** What belongs to a project, the index first, so that a damaged file shows at once. */
async function listProjectFiles(dir: string): Promise<PackEntry[]> {
  const found = await readdir(dir, { recursive: true, withFileTypes: true })
  return found
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name))
    .map(file => ({ name: relative(dir, file).split(sep).join('/'), file }))
    .filter(({ name }) => belongs(name))
    .sort((a, b) => Number(b.name === INDEX) - Number(a.name === INDEX) || a.name.localeCompare(b.name))
}

const newProjectId = () => `m${Date.now().toString(36)}${Math.floor(Math.random() * 36 ** 4).toString(36)}`

/** Unpacks a project file as a new project, which is there whole or not at all. */
export async function importProjectFile(file: string): Promise<ImportResult> {
  const id = newProjectId()
  try {
    return await replaceFile(projectDir(id), async dir => {
      await extractZip(file, dir, { accept: belongs })
      const path = join(dir, INDEX)
      const { members, values } = await outlineOf(path)
      if (!Array.isArray(members?.frames)) throw new Error('No project inside')
      await changeIndex(path, values, { id, modified: Date.now() })
      return { id, name: nameOf(members) }
    })
  } catch (error) {
    console.error('Could not open the project file:', error)
    return { error: isDiskFull(error) ? 'disk-full' : 'bad-file' }
  }
}

/** Lets a grown-up pick a project file, and unpacks it; null when they picked none. */
export async function pickAndImportProject(): Promise<ImportResult | null> {
  const file = IS_TEST
    ? testVariable('PROJECT')
    : await askForFile({
        title: 'Pick a project file',
        filter: { name: KIND, extensions: [PROJECT_EXT] },
        folder: documents(),
      })
  return file ? importProjectFile(file) : null
}
