// What the film of the town mouse and the country mouse relies on in their two homes.
import { expect, test } from 'vitest'
import { isLight } from '../../../app/code/core/colors'
import { countryCottage, townDiningRoom } from '../../../app/code/backdrops/packs/indoors/mice'
import { at, paint } from './scenes'

test('the mice vanish at the foot of the mouse hole', () => {
  paint(townDiningRoom, 'town-dining-room')
  const dark = ([x, y]: number[]) => !isLight(at(x, y))
  expect(
    [
      [876, 476],
      [876, 430],
      [858, 470],
      [890, 470],
    ].filter(dark),
  ).toHaveLength(4)
  expect(
    [
      [876, 484],
      [876, 416],
      [844, 470],
      [908, 470],
    ].filter(dark),
  ).toEqual([])
})

test.each([
  ['town-dining-room', townDiningRoom, 0, 1279],
  ['country-cottage', countryCottage, 310, 1000],
] as const)('nothing stands on the floor of %s where the mice walk', (id, draw, left, right) => {
  paint(s => draw({ ...s, speckle() {} }), id)
  for (const y of [496, 540, 606, 628])
    for (let x = left; x <= right; x += 3) expect(isLight(at(x, y)), `floor at ${x}, ${y}`).toBe(true)
})
