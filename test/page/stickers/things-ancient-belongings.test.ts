// What films rely on in the belongings of Rome and Greece.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import { thingById } from '../../../app/code/stickers/things'
import { GROUND, H, W } from '../../../app/code/stickers/things/kit'
import { boxOf, fingerprint } from '../pictures'

function sheet(id: string, look = '') {
  const made = makeCanvas(W, H, { willReadFrequently: true })
  thingById(id)!.draw(pen(made.ctx), look)
  return made
}

test.each([
  'roman-eagle-standard',
  'roman-banner',
  'roman-amphora',
  'greek-vase',
  'roman-scrolls',
  'roman-bust',
  'roman-statue',
  'roman-couch',
  'roman-sundial',
  'greek-pandoras-box',
])('%s stands on the ground line', id => {
  const [, , , bottom] = boxOf(sheet(id).canvas)!
  expect(bottom).toBeGreaterThanOrEqual(GROUND)
  expect(bottom).toBeLessThanOrEqual(GROUND + 7)
})

test("whoever is caught in the gladiator's net shows through it", () => {
  expect(thingById('roman-trident-net')!.lacy).toBe(true)
  const { data } = sheet('roman-trident-net').ctx.getImageData(280, 240, 114, 76)
  const clear = data.filter((alpha, i) => i % 4 === 3 && alpha === 0).length
  expect(clear / (data.length / 4)).toBeGreaterThan(0.25)
})

test("opening Pandora's box changes nothing below its lock", () => {
  const [shut, open] = ['', 'open'].map(look => {
    const { canvas, ctx } = sheet('greek-pandoras-box', look)
    ctx.clearRect(0, 0, W, 330)
    return fingerprint(canvas)
  })
  expect(open).toBe(shut)
})
