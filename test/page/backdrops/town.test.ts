// What a film relies on in the village, and the mood of the snowman.
import { expect, test } from 'vitest'
import { hexToRgb } from '../../../app/code/core/util'
import { village } from '../../../app/code/backdrops/packs/town/village'
import { christmasStreet } from '../../../app/code/backdrops/packs/town/christmas'
import { at, paint } from './scenes'

test.each(['village', 'another seed'])('the villagers have grass all round their feet (%s)', seed => {
  paint(village, seed)
  for (const feet of [470, 810])
    for (const x of [feet - 60, feet, feet + 60])
      for (const y of [560, 610, 640]) {
        const [red, green, blue] = hexToRgb(at(x, y))
        expect(green - Math.max(red, blue), `grass at ${x}, ${y}`).toBeGreaterThan(30)
      }
})

test('the snowman smiles', () => {
  paint(s => christmasStreet({ ...s, speckle() {} }))
  /** The height of the coal below his nose, at an x. */
  const coal = (x: number) => [428, 430, 432, 434, 436, 438].find(y => hexToRgb(at(x, y))[0] < 100)
  expect(coal(1115)).toBeLessThan(coal(1128)!)
})
