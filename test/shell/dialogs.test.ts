// A file chooser never leaves the studio waiting for something that nobody can see.
import { execFileSync, spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { readFileSync, writeFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { askForFile, setOwner } from '../../main/desktop/dialogs'
import { isRunning } from '../../main/desktop/system'
import { temporaryFolder } from './place'

vi.setConfig({ testTimeout: 60_000 })
const soon = <T>(check: () => T) => vi.waitFor(check, { timeout: 20_000 })

const never = () => new Promise<never>(() => {})
const ask = () => askForFile({ title: 'Pick one', filter: null })

test.each([
  ['its window closes', never, () => setOwner(null)],
  ['a press on the window would hide it', async () => {}, () => {}],
])('a chooser is cancelled when %s', async (_, pressed, happen) => {
  const folder = temporaryFolder()
  const program = `#!/bin/sh\necho $$ > '${folder}/new'\nmv '${folder}/new' '${folder}/pid'\nexec sleep 100\n`
  writeFileSync(join(folder, 'zenity'), program, { mode: 0o755 })
  vi.stubEnv('PATH', folder + delimiter + process.env.PATH)
  vi.stubEnv('XDG_CURRENT_DESKTOP', '')
  vi.stubEnv('DISPLAY', '')
  setOwner({ pid: process.pid, pick: never, pressed })
  const picked = ask()
  const pid = await soon(() => Number(readFileSync(join(folder, 'pid'), 'utf8')))
  happen()
  expect(await picked).toBeNull()
  await soon(() => expect(isRunning(pid)).toBe(false))
})

const hasDesktop = ['Xvfb', 'openbox', 'zenity', 'xprop'].every(
  name => spawnSync('which', [name]).status === 0,
)

test.skipIf(!hasDesktop)('the desktop is told which window a chooser belongs to', async () => {
  const start = (program: string, ...args: string[]) => {
    const child = spawn(program, args, { stdio: ['ignore', 'pipe', 'ignore'] })
    onTestFinished(() => void child.kill())
    return child
  }
  const xprop = (...args: string[]) => execFileSync('xprop', args, { encoding: 'utf8', stdio: 'pipe' })
  const [display] = await once(start('Xvfb', '-displayfd', '1', '-noreset').stdout, 'data')
  vi.stubEnv('DISPLAY', `:${Number(display)}`)
  vi.stubEnv('GDK_BACKEND', 'x11')
  vi.stubEnv('XDG_CURRENT_DESKTOP', '')
  start('openbox')
  await soon(() => expect(xprop('-root', '_NET_CLIENT_LIST')).toContain('WINDOW'))
  const studio = start('zenity', '--info')
  const window = await soon(() => xprop('-root', '_NET_CLIENT_LIST').match(/0x\w+/)![0])

  setOwner({ pid: studio.pid!, pick: never, pressed: never })
  onTestFinished(() => setOwner(null))
  void ask()
  await soon(() => expect(xprop('-name', 'Pick one', 'WM_TRANSIENT_FOR')).toContain(window))
})
