// What movies rely on in the instruments and keepsakes of Europe: looks that stay in place, feet, and eye holes.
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
  ['metronome', 'tock', 150, 74, 180, 256],
  ['cuckoo-clock', 'cuckoo', 162, 94, 124, 66],
])('%s, %s, moves one part and keeps its size', (id, look, x, y, w, h) => {
  const [plain, changed] = ['', look].map(name => {
    const { canvas, ctx } = sheet(id, name)
    const box = boxOf(canvas)
    ctx.clearRect(x, y, w, h)
    return { box, rest: fingerprint(canvas) }
  })
  expect(changed).toEqual(plain)
})

test.each(['folk-harp', 'kettle-drums', 'harpsichord', 'metronome', 'music-stand'])('%s stands', id => {
  const [, , , bottom] = boxOf(sheet(id).canvas)!
  expect(Math.abs(bottom - GROUND)).toBeLessThanOrEqual(6)
})

test('an actor can look through the carnival mask', () => {
  const { ctx } = sheet('carnival-mask')
  const covered = (x: number) => ctx.getImageData(x - 15, 218, 30, 14).data.some(Boolean)
  expect([156, 216, 276].map(covered)).toEqual([false, true, false])
})
