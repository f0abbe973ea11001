// A child's work survives whatever ends the studio.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { SHELL } from './launch'
import { painted, scribble } from './paint'
import { startStudio } from './studio'

test('two drawings and a background are there again after the power went', async () => {
  const studio = await startStudio()
  await scribble(studio, 200)
  await studio.page.keyboard.press('n')
  await scribble(studio, 300)
  await studio.page.getByText('Background', { exact: true }).click()
  await scribble(studio, 400)
  const before = await painted(studio)
  expect(new Set(before).size).toBe(before.length)
  await studio.page.waitForFunction(() => !document.querySelector('.is-dirty'))
  // Which project was open last is noted just after.
  await vi.waitFor(() => expect(existsSync(join(studio.data, 'settings.json'))).toBe(true))

  await studio.restart()
  expect(await painted(studio)).toEqual(before)
})

test('closing the window saves the last stroke first', async () => {
  const studio = await startStudio()
  await scribble(studio, 200)
  const before = await painted(studio)
  await studio.close()
  await studio.restart()
  expect(await painted(studio)).toEqual(before)
  expect(before[0]).not.toBe(0)
})

test('a long save is not cut off; a page that does nothing is', async () => {
  const studio = await startStudio()
  await scribble(studio, 200)
  await studio.page.evaluate(() => {
    mb.app.readyToClose = () => new Promise(() => {})
    const saving = setInterval(() => mb.projects.write('m1', 'audio/long', 'la'), 1000)
    setTimeout(clearInterval, 6500, saving)
  })
  const start = performance.now()
  await studio.close()
  // Six seconds of writing, and then the shell's patience.
  expect(performance.now() - start).toBeGreaterThan(10_500)
  expect(performance.now() - start).toBeLessThan(20_000)
})

test('a start that is called off ends at once, and never closes a window that has opened since', async () => {
  const home = mkdtempSync(join(tmpdir(), 'marblot-start-'))
  const env = { ...process.env, MARBLOT_TEST: '1', MARBLOT_TEST_HIDDEN: '1', MARBLOT_DATA_DIR: home }
  const shell = spawn(process.execPath, [SHELL], { env })
  const ended = once(shell, 'exit')
  await vi.waitFor(() => expect(existsSync(join(home, 'Movies'))).toBe(true), {
    timeout: 20_000,
    interval: 5,
  })
  const asked = performance.now()
  shell.kill('SIGTERM')
  expect(await ended).toEqual([0, null])
  expect(performance.now() - asked).toBeLessThan(4000)
  rmSync(home, { recursive: true })
})
