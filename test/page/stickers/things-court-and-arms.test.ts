// What movies rely on in the royal court and the armoury: holes to look through, candles that go out and
// leave all else as it was, and the way the battering ram faces.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import { thingById } from '../../../app/code/stickers/things'
import { GROUND, H, W } from '../../../app/code/stickers/things/kit'
import { boxOf } from '../pictures'

type Box = [x: number, y: number, w: number, h: number]

function sheet(id: string, look = '') {
  const made = makeCanvas(W, H, { willReadFrequently: true })
  thingById(id)!.draw(pen(made.ctx), look)
  return made
}

const pixels = (id: string, look: string, box: Box) => sheet(id, look).ctx.getImageData(...box).data

test.each<[string, string, Box]>([
  ['village-stocks', 'head hole', [212, 188, 56, 56]],
  ['village-stocks', 'left hand hole', [114, 202, 28, 28]],
  ['village-stocks', 'right hand hole', [338, 202, 28, 28]],
  ['iron-cage', 'bars', [212, 160, 16, 100]],
])('an actor shows through the %s at its %s', (id, _, hole) => {
  expect(thingById(id)!.lacy).toBe(true)
  expect(pixels(id, '', hole).some(Boolean)).toBe(false)
})

test.each<[string, Box, Box]>([
  ['candelabra', [56, 100, 8, 8], [0, 170, W, H - 170]],
  ['chandelier', [100, 150, 8, 8], [0, 284, W, H - 284]],
])('the %s, blown out, loses its glow and stays the same below the flames', (id, glow, below) => {
  expect(pixels(id, '', glow).some(Boolean)).toBe(true)
  expect(pixels(id, 'out', glow).some(Boolean)).toBe(false)
  expect(pixels(id, 'out', below).join()).toBe(pixels(id, '', below).join())
})

test('the battering ram rolls on the ground line with its iron head to the right', () => {
  expect(boxOf(sheet('battering-ram').canvas)![3]).toBe(GROUND + 4)
  const [red, , blue] = pixels('battering-ram', '', [430, 248, 1, 1])
  expect(blue).toBeGreaterThan(red)
})
