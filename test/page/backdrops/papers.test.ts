// What the papers promise beyond covering the sheet: room for a film's titles, and patterns that fit.
import { expect, test } from 'vitest'
import { H, W } from '../../../app/code/core/config'
import { greekKey } from '../../../app/code/backdrops/packs/paper/olden/greek-key'
import { mosaicColor } from '../../../app/code/backdrops/packs/paper/olden/mosaic'
import { planks } from '../../../app/code/backdrops/packs/paper/plain/surfaces'
import { at, ctx, paint } from './scenes'

test('the Greek key border leaves only pale cream where the titles of a film go', () => {
  paint(greekKey)
  const { data } = ctx.getImageData(122, 122, W - 244, H - 244)
  expect(data.every(channel => channel >= 0xcd)).toBe(true)
  expect([at(120, 360), at(1159, 360)], 'the thin rule').toEqual(['#c4683f', '#c4683f'])
})

test.each([
  [5, 5, 'dark'],
  [15, 360, 'cream'],
  [65, 65, 'red'],
  [35, 65, 'dark'],
  [115, 360, 'red'],
  [640, 360, 'cream'],
])('the stone of the mosaic at %i, %i is %s', (x, y, stone) => {
  expect(mosaicColor(x, y)).toBe(stone)
})

test('the waves of the mosaic run one way round, so it is the same upside down', () => {
  const odd: number[][] = []
  for (let y = 5; y < H; y += 10)
    for (let x = 5; x < W; x += 10) if (mosaicColor(x, y) !== mosaicColor(W - x, H - y)) odd.push([x, y])
  expect(odd).toEqual([])
})

test('the grain of the planks runs on to the right edge', () => {
  paint(planks, 'paper-planks')
  const tones = new Set(Array.from({ length: 17 }, (_, i) => at(W - 1, 22 + i)))
  expect(tones.size).toBeGreaterThan(1)
})
