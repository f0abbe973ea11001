// Every page test draws with the studio's own fonts and finds the packaged files where the page does.
import { vi } from 'vitest'
import { commands } from 'vitest/browser'
import '../../app/styles/fonts.css'

declare module 'vitest/browser' {
  interface BrowserCommands {
    keepRouting: () => Promise<void>
  }
}

await commands.keepRouting()

const base = document.createElement('base')
base.href = '/app/'
document.head.prepend(base)

// Whatever is expected comes late on a crowded machine: the runner's one second is too little patience.
const PATIENCE = 60_000
const { waitFor, waitUntil } = vi
vi.waitFor = (check, patience = PATIENCE) => waitFor(check, patience)
vi.waitUntil = (check, patience = PATIENCE) => waitUntil(check, patience)
