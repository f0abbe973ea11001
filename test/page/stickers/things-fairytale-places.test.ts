// An actor that changes its look must stay where it is, and a house must stand on the ground.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import { thingById } from '../../../app/code/stickers/things'
import { GROUND, H, W } from '../../../app/code/stickers/things/kit'
import { boxOf, fingerprint } from '../pictures'

function sheet(id: string, look: string) {
  const made = makeCanvas(W, H, { willReadFrequently: true })
  thingById(id)!.draw(pen(made.ctx), look)
  return made
}

test.each([
  ['talking-tree', 'grumpy', 186, 230, 108, 116],
  ['rapunzels-tower', 'plait', 190, 118, 130, 306],
])('%s stays the same around what changes in %s', (id, look, x, y, w, h) => {
  const [plain, changed] = ['', look].map(shown => {
    const { canvas, ctx } = sheet(id, shown)
    ctx.clearRect(x, y, w, h)
    return fingerprint(canvas)
  })
  expect(changed).toBe(plain)
})

test.each(['straw-house', 'stick-house'])('%s rests on the ground, standing or blown down', id => {
  for (const look of ['', 'blown-down']) {
    const [, , , bottom] = boxOf(sheet(id, look).canvas)!
    expect(Math.abs(bottom - GROUND)).toBeLessThanOrEqual(5)
  }
})
