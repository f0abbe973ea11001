// What the films rely on in the two country roads, between which a story cuts with nobody moving.
import { expect, test } from 'vitest'
import { hexToRgb } from '../../../app/code/core/colors'
import { W } from '../../../app/code/core/config'
import { countryRoad } from '../../../app/code/backdrops/packs/outdoors/roads'
import { at, paint } from './scenes'

const ROADS = [
  ['country-road', false],
  ['frosty-road', true],
] as const

test.each(ROADS)('on %s nothing but snowflakes is in the sky above y 350', (id, cold) => {
  const bare = paint(s => countryRoad({ ...s, sky() {}, speckle() {} }, { cold }), id)
  expect(Math.floor(bare.findIndex(pixel => pixel !== 0) / W)).toBeGreaterThanOrEqual(350)
})

test.each(ROADS)('on %s walkers have dry road under their feet', (id, cold) => {
  paint(s => countryRoad({ ...s, speckle() {} }, { cold }), id)
  for (const y of [602, 630, 646])
    for (let x = 330; x <= 890; x += 10) {
      const [red, , blue] = hexToRgb(at(x, y))
      expect(red - blue, `earth at ${x}, ${y}`).toBeGreaterThan(10)
    }
})

test('the signpost, the milestone and the cottage stay put when the frost goes', () => {
  const [summer, frost] = ROADS.map(([id, cold]) => {
    paint(s => countryRoad({ ...s, speckle() {} }, { cold }), id)
    return [at(1170, 550), at(1100, 464), at(1246, 502), at(100, 554), at(748, 460), at(748, 484)]
  })
  expect(frost).toEqual(summer)
})
