// A data folder of its own for each test of the shell.
import { spawnSync } from 'node:child_process'
import { mkdtempSync, readdirSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { onTestFinished, vi } from 'vitest'
import { openFolders } from '../../main/folders'

export function temporaryFolder(): string {
  // A folder may be called anything.
  const folder = mkdtempSync(join(tmpdir(), 'marblot.png-test-'))
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** Opens the shell's folders in a new place, which is the answer. */
export function openPlace(): string {
  const folder = temporaryFolder()
  vi.stubEnv('MARBLOT_DATA_DIR', folder)
  openFolders()
  return folder
}

/** Every file and folder below, by its path. */
export const everything = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map(path => path.replaceAll('\\', '/'))
    .sort()

/** The number of a process that has just ended. */
export const endedProcess = () => spawnSync(process.execPath, ['-v']).pid
