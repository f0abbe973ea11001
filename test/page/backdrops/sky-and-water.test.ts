// What a sweep over whole pictures can't see in the backgrounds of the sky and the water.
import { expect, test } from 'vitest'
import { H, W } from '../../../app/code/core/config'
import { openSky } from '../../../app/code/backdrops/packs/sky/days'
import { spaceStation } from '../../../app/code/backdrops/packs/sky/space-station'
import { beach, tropicalIsland } from '../../../app/code/backdrops/packs/water/beaches'
import { frozenLake } from '../../../app/code/backdrops/packs/water/ice'
import { mountainLake } from '../../../app/code/backdrops/packs/water/lakes'
import { jungleRiver, riverbank } from '../../../app/code/backdrops/packs/water/rivers'
import { waterfall } from '../../../app/code/backdrops/packs/water/waterfall'
import { paint } from './scenes'

test('the open sky is clear from side to side for whatever flies', () => {
  const clouds = paint(s => openSky({ ...s, sky() {} }))
  expect(clouds.subarray(151 * W, 540 * W).some(Boolean)).toBe(false)
})

test('the stars of the space station stay behind its window', () => {
  const [one, other] = ['one', 'other'].map(id => paint(spaceStation, id))
  const moved = [...one.keys()].filter(i => one[i] !== other[i]).map(i => [i % W, Math.floor(i / W)])
  expect(moved.length).toBeGreaterThan(0)
  expect(moved.filter(([x, y]) => x < 228 || x > 1052 || y < 92 || y > 458)).toEqual([])
})

test.each([
  ['beach', beach, 362],
  ['tropical-island', tropicalIsland, 382],
  ['riverbank', riverbank, 380],
  ['waterfall', waterfall, 156],
  ['mountain-lake', mountainLake, 412],
  ['frozen-lake', frozenLake, 446],
  ['jungle-river', jungleRiver, 406],
] as const)('in %s no sky shows between the water and its banks', (id, draw, horizon) => {
  const bare = paint(s => draw({ ...s, sky() {} }), id)
  expect(bare.subarray(horizon * W, H * W).every(pixel => pixel >>> 24 > 160)).toBe(true)
})
