// Every page test draws with the studio's own fonts and finds the packaged files where the page does.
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
