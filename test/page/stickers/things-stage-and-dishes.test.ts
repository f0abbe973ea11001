// Where the players' things and the dishes of Europe are built of overlapping pieces, the joints must not show.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { INK, pen } from '../../../app/code/stickers/kit'
import { THING_GROUPS, thingById } from '../../../app/code/stickers/things'
import { C, H, W } from '../../../app/code/stickers/things/kit'

type Box = [x: number, y: number, w: number, h: number]

/** Whether the box is all of one colour, give or take the rounding where soft edges were painted over. */
function isAll(id: string, box: Box, colour: string): boolean {
  const [drawn, wanted] = [0, 1].map(() => makeCanvas(W, H, { willReadFrequently: true }).ctx)
  thingById(id)!.draw(pen(drawn), '')
  wanted.fillStyle = colour
  wanted.fillRect(...box)
  const { data } = wanted.getImageData(...box)
  return drawn.getImageData(...box).data.every((part, i) => Math.abs(part - data[i]) <= 2)
}

test.each<[string, string, Box, string]>([
  ['scenery-waves', 'the upright hides the sawn-off last wave', [431, 252, 8, 20], C.woodDark],
  ['scenery-tree', 'no edge parts crown from trunk', [236, 273, 8, 20], C.trunk],
  ['fondue', 'the cheese runs over the rim in one piece', [234, 210, 4, 80], C.gold],
  ['cheese-wheels', 'the red cheese shows below the missing wedge', [236, 208, 12, 16], '#ff7381'],
  ['pretzel', 'one arm has its own edge over the other', [230, 232, 2, 2], INK],
  ['stage-front', 'actors show between the curtains', [168, 210, 144, 72], 'transparent'],
])('%s: %s', (id, _, box, colour) => {
  expect(isAll(id, box, colour)).toBe(true)
})

test('the playhouse comes after the sights of Europe', () => {
  const { items } = THING_GROUPS.places.find(({ name }) => name === 'Around Europe')!
  const some = ['telephone-box', 'christmas-stall', 'globe-theatre']
  expect(items.map(item => item.ref).filter(ref => some.includes(String(ref)))).toEqual(some)
})
