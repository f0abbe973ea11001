// What the wonder tales' stories rely on.
import { expect, test } from 'vitest'
import { petal } from '../../../app/code/backdrops/packs/fairytale/props'
import { paintedRose } from '../../../app/code/backdrops/packs/fairytale/wonder-tales/rose-trees'
import { parade } from '../../../app/code/backdrops/packs/fairytale/wonder-tales/streets'
import { hexToRgb } from '../../../app/code/core/colors'
import { at, paint } from './scenes'

test.each([
  ['white', [false, false]],
  ['red', [true, true]],
  ['half', [true, false]],
] as const)('a %s rose is red on its left and right: %j', (kind, red) => {
  paint(s => paintedRose(s, 200, 200, 60, kind))
  expect([150, 250].map(x => hexToRgb(at(x, 200))[1] < 100)).toEqual(red)
})

test.each([
  ['up', 0, 200, 120],
  ['to the right', Math.PI / 2, 280, 200],
])('a petal points %s', (_, angle, x, y) => {
  paint(s => petal(s, 200, 200, 100, 30, angle, '#ffb3cf'))
  expect(at(x, y)).not.toBe('')
  expect(at(400 - x, 400 - y)).toBe('')
})

test("no sky shows under the side towers of the emperor's palace", () => {
  paint(s => parade({ ...s, sky() {} }))
  for (const x of [486, 794])
    for (let y = 350; y < 476; y += 4) expect(at(x, y), `at ${x}, ${y}`).not.toBe('')
})
