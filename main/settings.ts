// The few choices that outlive a run.
import { copyFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { AppSettings } from './channels'
import { APP_TITLE, LEGACY_TITLE } from './config'
import { atomicWrite } from './files'
import { chosenDataRoot, folders, programData } from './folders'

const FILE = 'settings.json'

let settings: AppSettings = {}
let writing: Promise<void> = Promise.resolve()

export const getSettings = () => settings

export const settingsFolder = () => (chosenDataRoot() ? folders.data : programData(APP_TITLE))
const settingsFile = () => join(settingsFolder(), FILE)

/** Takes over the settings of version 0.1 when there are none yet. */
export function adoptLegacySettings() {
  const legacy = join(programData(LEGACY_TITLE), FILE)
  if (chosenDataRoot() || existsSync(settingsFile()) || !existsSync(legacy)) return
  try {
    mkdirSync(settingsFolder(), { recursive: true })
    copyFileSync(legacy, settingsFile())
  } catch {
    // This run starts with fresh settings.
  }
}

export function loadSettings() {
  settings = readSettings()
}

function readSettings(): AppSettings {
  try {
    const stored: unknown = JSON.parse(readFileSync(settingsFile(), 'utf8'))
    if (!isRecord(stored)) return {}
    // Versions up to 0.4.1 kept the title screen's secrets.
    const { titleSecrets: _, ...kept } = stored as AppSettings & { titleSecrets?: unknown }
    return kept
  } catch {
    return {}
  }
}

/** Completes when the settings as they are now have been written, or could not be. */
function saveSettings(): Promise<void> {
  const text = JSON.stringify(settings, null, 2)
  writing = writing
    .then(() => atomicWrite(settingsFile(), text))
    .catch(error => console.error('Could not save settings:', error))
  return writing
}

/** Changes some settings and saves them all. */
export async function changeSettings(patch: Partial<AppSettings>): Promise<AppSettings> {
  if (isRecord(patch)) {
    settings = { ...settings, ...patch }
    await saveSettings()
  }
  return settings
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)
