// The system's own dialogs for files, in front of the studio's window.
import { execFile } from 'node:child_process'
import { join } from 'node:path'

export interface FileDialog {
  title: string
  /** The kind of file that is offered: a name for it, and its extensions without the dot. */
  filter: { name: string; extensions: string[] } | null
  /** Asks for a place to write to, and begins with this folder and name. */
  save?: { folder: string; name: string }
}

/** A path; null when the dialog was cancelled, and undefined when there is no program that could show it. */
export type Picked = string | null | undefined

/** A dialog program and what it is told. */
type Call = [program: string, args: string[]]

function run([program, args]: Call): Promise<Picked> {
  return new Promise(resolve => {
    execFile(program, args, (error, stdout) => {
      if (!error) resolve(stdout.replace(/\r?\n$/, '') || null)
      // 1 is "Cancel", and the dialog's closed window.
      else resolve(error.code === 1 ? null : undefined)
    })
  })
}

/** The patterns heed capitals; the people who name files don't. */
const patterns = (extensions: string[]) =>
  extensions.flatMap(ext => [`*.${ext}`, `*.${ext.toUpperCase()}`]).join(' ')

function zenity({ title, filter, save }: FileDialog): Call {
  const args = ['--file-selection', `--title=${title}`]
  if (save) args.push('--save', '--confirm-overwrite', `--filename=${join(save.folder, save.name)}`)
  if (filter) args.push(`--file-filter=${filter.name} | ${patterns(filter.extensions)}`)
  return ['zenity', args]
}

function kdialog({ title, filter, save }: FileDialog): Call {
  const start = save ? join(save.folder, save.name) : '.'
  const args = ['--title', title, save ? '--getsavefilename' : '--getopenfilename', start]
  if (filter) args.push(`${filter.name} (${patterns(filter.extensions)})`)
  return ['kdialog', args]
}

let browserDialog: (extensions: string[]) => Promise<Picked> = async () => undefined

/** The open window lends its browser's dialog, for systems without a program of their own. */
export function offerBrowserDialog(show: typeof browserDialog) {
  browserDialog = show
}

let showing = false

/** Asks the user for a file. While one dialog stands, no other opens. */
export async function askForFile(dialog: FileDialog): Promise<Picked> {
  if (showing) return null
  showing = true
  try {
    const calls = [zenity(dialog), kdialog(dialog)]
    if (/KDE/i.test(process.env.XDG_CURRENT_DESKTOP ?? '')) calls.reverse()
    for (const call of process.platform === 'linux' ? calls : []) {
      const picked = await run(call)
      if (picked !== undefined) return picked
    }
    // It tells where a picked file is, but not where one is to be saved.
    return dialog.save ? undefined : await browserDialog(dialog.filter?.extensions ?? [])
  } finally {
    showing = false
  }
}

/** Tells the user something when there is no window that could. */
export async function showError(text: string) {
  console.error(text)
  const calls: Call[] = [
    ['zenity', ['--error', '--no-markup', `--text=${text}`]],
    ['kdialog', ['--error', text]],
  ]
  for (const call of calls) if ((await run(call)) !== undefined) return
}
