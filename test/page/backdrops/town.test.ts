// What a film relies on in the village, the mood of the snowman, and colours that must not get lost.
import { expect, test } from 'vitest'
import { hexToRgb } from '../../../app/code/core/colors'
import { toyShop } from '../../../app/code/backdrops/packs/indoors/shops'
import { village } from '../../../app/code/backdrops/packs/town/village'
import { christmasStreet } from '../../../app/code/backdrops/packs/town/christmas'
import { circusTent } from '../../../app/code/backdrops/packs/town/circus'
import { racingCircuit } from '../../../app/code/backdrops/packs/town/sports'
import { trainStation } from '../../../app/code/backdrops/packs/town/train-station'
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

test.each([
  ['the red lamp of the railway signal', trainStation, 1200, 204, 0],
  ['the red lamp at the race', racingCircuit, 1044, 216, 0],
  ['the red roof of the ticket booth', circusTent, 1146, 384, 0],
  ['the green lamp of the railway signal', trainStation, 1200, 238, 1],
  ['the flag nearest to the top of the circus', circusTent, 603, 116, 1],
  ["the flag above the post of the toy shop's shelves", toyShop, 948, 58, 0],
] as const)('%s shows', (_, draw, x, y, channel) => {
  paint(draw)
  const color = hexToRgb(at(x, y))
  const rest = color.filter((_value, i) => i !== channel)
  expect(color[channel] - Math.max(...rest)).toBeGreaterThan(90)
})
