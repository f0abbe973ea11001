// The system's own dialogs for files, in front of the studio's window.
import { execFile } from 'node:child_process'
import { join } from 'node:path'

export interface FileDialog {
  title: string
  /** What the dialog offers: a name for the kind of file, and its extensions without the dot. */
  filter: { name: string; extensions: string[] } | null
  /** Asks for a place to write to, and begins with this folder and name. */
  save?: { folder: string; name: string }
}

/** A dialog program, and what it is told. */
type Program = [command: string, args: string[]]

/** `undefined` when the program is not there. */
type Picked = string | null | undefined

function ask([command, args]: Program): Promise<Picked> {
  return new Promise(resolve => {
    execFile(command, args, (error, stdout) => {
      if (!error) resolve(stdout.replace(/\r?\n$/, '') || null)
      // 1 is "Cancel" and the closed window.
      else resolve(error.code === 1 ? null : undefined)
    })
  })
}

function zenity({ title, filter, save }: FileDialog): Program {
  const args = ['--file-selection', `--title=${title}`]
  if (save) args.push('--save', '--confirm-overwrite', `--filename=${join(save.folder, save.name)}`)
  if (filter) args.push(`--file-filter=${filter.name} | ${patterns(filter.extensions)}`)
  return ['zenity', args]
}

function kdialog({ title, filter, save }: FileDialog): Program {
  const start = save ? join(save.folder, save.name) : '.'
  const args = ['--title', title, save ? '--getsavefilename' : '--getopenfilename', start]
  if (filter) args.push(`${filter.name} (${patterns(filter.extensions)})`)
  return ['kdialog', args]
}

/** The patterns heed capitals, the people who name files don't. */
const patterns = (extensions: string[]) =>
  extensions.flatMap(ext => [`*.${ext}`, `*.${ext.toUpperCase()}`]).join(' ')

let browserDialog: (dialog: FileDialog) => Promise<string | null> = async () => null

/** The open window offers its browser's dialogs, for systems that have no program for them. */
export function offerBrowserDialog(show: typeof browserDialog) {
  browserDialog = show
}

let showing = false

/** The picked path, or null. While one dialog stands, no other opens. */
export async function askForFile(dialog: FileDialog): Promise<string | null> {
  if (showing) return null
  showing = true
  try {
    return await show(dialog)
  } finally {
    showing = false
  }
}

async function show(dialog: FileDialog): Promise<string | null> {
  const programs = [zenity(dialog), kdialog(dialog)]
  if (/KDE/i.test(process.env.XDG_CURRENT_DESKTOP ?? '')) programs.reverse()
  for (const program of process.platform === 'linux' ? programs : []) {
    const picked = await ask(program)
    if (picked !== undefined) return picked
  }
  return browserDialog(dialog)
}

/** Tells the user something when there is no window that could. */
export async function showError(text: string) {
  console.error(text)
  for (const program of [
    ['zenity', ['--error', `--text=${text}`]],
    ['kdialog', ['--error', text]],
  ] satisfies Program[]) {
    if ((await ask(program)) !== undefined) return
  }
}
