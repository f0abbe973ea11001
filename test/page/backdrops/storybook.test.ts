// What the story films rely on in the storybook page, and what the pack's pictures depend on.
import { expect, test } from 'vitest'
import { W } from '../../../app/code/core/config'
import { backdropById } from '../../../app/code/backdrops/library'
import '../../../app/code/backdrops/packs/storybook'
import { storybookPage } from '../../../app/code/backdrops/packs/storybook/page'
import { paint, takes } from './scenes'

test('the middle of the page is bare paper, for titles and actors', () => {
  const page = paint(s => storybookPage({ ...s, speckle() {} }))
  const blue = (x: number, y: number) => (page[y * W + x] >> 16) & 255
  const nearCorner = (x: number, y: number) => Math.abs(x - 640) > 516 && Math.abs(y - 360) > 236
  // Paper only ever changes gently from one pixel to the next.
  const marks: string[] = []
  for (let y = 110; y < 611; y++)
    for (let x = 110; x < 1170; x++)
      if (!nearCorner(x, y) && Math.abs(blue(x, y) - blue(x + 1, y)) > 6) marks.push(`${x},${y}`)
  expect(marks.slice(0, 5)).toEqual([])
})

// A prop that began to take random numbers would move every hill and star that is painted after it.
test.each([
  ['castle-hill', 181],
  ['storybook-page', 240],
  ['enchanted-forest', 364],
  ['candy-land', 190],
  ['dragon-cave', 228],
  ['fairy-garden', 152],
  ['haunted-house', 304],
  ['pirate-deck', 24],
  ['treasure-island', 185],
  ['ice-palace', 647],
  ['gingerbread-village', 276],
  ['giants-table', 0],
  ['tournament', 154],
  ['witch-cottage', 276],
  ['mermaid-palace', 4],
  ['dinosaur-land', 4],
  ['toy-land', 6],
])('%s takes %i random numbers', (id, count) => {
  expect(takes(count, backdropById(id)!.draw)).toBe(true)
})
