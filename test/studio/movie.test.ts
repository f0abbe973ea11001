// A first movie, made as a child makes it: with the pointer on what is seen, and a few keys.
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test, vi } from 'vitest'
import { type Studio, startStudio } from './studio'

const press = (page: Page, name: string) => page.locator(`button:has-text("${name}"):visible`).first().click()

/** Drags through places on the paper, given as shares of its width and height. */
async function dragOnPaper(page: Page, ...places: [number, number][]) {
  const paper = (await page.locator('.paper').boundingBox())!
  for (const [i, [x, y]] of places.entries()) {
    await page.mouse.move(paper.x + x * paper.width, paper.y + y * paper.height, { steps: 5 })
    if (i === 0) await page.mouse.down()
  }
  await page.mouse.up()
}

/** Waits until nothing is unsaved, and the studio knows which project to open next time. */
async function saved({ page, data }: Studio) {
  await page.waitForFunction(() => !document.querySelector('.is-dirty'))
  await vi.waitFor(() => expect(existsSync(join(data, 'settings.json'))).toBe(true))
}

/** Every frame by the ink on it and how long it stays. */
const flipbook = (page: Page) =>
  page.evaluate(() => __mb!.state.movie!.frames.map(({ cel, hold }) => [cel.rle?.length ?? 0, hold]))

test('a flipbook is painted, held, put in another order, watched and kept', async () => {
  const studio = await startStudio()
  const { page } = studio
  await dragOnPaper(page, [0.2, 0.2], [0.3, 0.3])
  await page.keyboard.press('n')
  await dragOnPaper(page, [0.2, 0.5], [0.6, 0.6])
  await press(page, 'Copy')
  await dragOnPaper(page, [0.2, 0.8], [0.8, 0.9])
  for (let i = 0; i < 15; i++) await page.locator('.reel-side .stepper button').last().click()
  const [first, second, third] = await flipbook(page)
  expect([first[1], second[1], third[1]]).toEqual([1, 1, 16])
  expect(new Set([0, first[0], second[0], third[0]]).size).toBe(4)

  const boxes = await Promise.all(
    [0, 2].map(async nth => (await page.locator('.filmstrip .frame').nth(nth).boundingBox())!),
  )
  await page.mouse.move(boxes[0].x + 40, boxes[0].y + 30)
  await page.mouse.down()
  await page.mouse.move(boxes[1].x + boxes[1].width - 5, boxes[1].y + 30, { steps: 6 })
  await page.mouse.up()
  expect(await flipbook(page)).toEqual([second, third, first])
  await page.keyboard.press('Control+z')
  expect(await flipbook(page)).toEqual([first, second, third])

  await press(page, 'Show Time!')
  await page.waitForSelector('.showtime.is-open')
  await page.keyboard.press('Escape')
  await page.waitForSelector('.showtime', { state: 'detached' })

  await saved(studio)
  await studio.restart()
  expect(await flipbook(studio.page)).toEqual([first, second, third])
  await press(studio.page, 'My Stuff')
  await expect.poll(() => studio.page.locator('.movie-card').innerText()).toContain('3 frames · today')
})
