// What grown-ups do with a child's work.
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { painted, scribble } from './paint'
import { startStudio } from './studio'

test('a project goes to another computer in one file, and opens there whatever stands in its way', async () => {
  const studio = await startStudio({ env: { MARBLOT_TEST_EXPORT_DIR: 'stick' } })
  const button = (name: string) => studio.page.getByRole('button', { name, exact: true })
  const isOpen = (dialog: string) => studio.page.getByRole('dialog', { name: dialog }).isVisible()
  const projects = () => studio.page.locator('.movie-card').count()

  await scribble(studio, 200)
  await studio.page.keyboard.press('n')
  await scribble(studio, 300)
  const before = await painted(studio)
  await button('My Stuff').click()
  await studio.page.locator('[data-tip^="Save it as a file"]').click()
  await button('Done').click()

  const stick = join(studio.data, '../stick')
  const [file] = readdirSync(stick)
  await studio.restart({
    env: { MARBLOT_DATA_DIR: join(studio.data, '../elsewhere'), MARBLOT_TEST_PROJECT: join(stick, file) },
  })
  expect(await painted(studio)).not.toEqual(before)
  await button('My Stuff').click()
  await button('Load from a file').click()
  await expect.poll(() => painted(studio)).toEqual(before)
  await expect.poll(() => isOpen('My Stuff')).toBe(false)

  // The same file from the file manager, while My Stuff is open.
  await scribble(studio, 400)
  await button('My Stuff').click()
  await expect.poll(projects).toBe(1)
  await studio.page.evaluate(() => {
    mb.projects.importPending = mb.projects.importFile
    __page.receive('app:open-project-file', [])
  })
  await expect.poll(() => painted(studio)).toEqual(before)
  await expect.poll(() => isOpen('My Stuff')).toBe(false)
  await button('My Stuff').click()
  await expect.poll(projects).toBe(2)
})
