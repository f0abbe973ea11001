// What movies rely on in the food, the odds and ends, and the things of the house.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import { thingById } from '../../../app/code/stickers/things'
import { CX, H, W } from '../../../app/code/stickers/things/kit'
import { boxOf, fingerprint } from '../pictures'

type Box = [x: number, y: number, w: number, h: number]

function sheet(id: string, look = '') {
  const made = makeCanvas(W, H, { willReadFrequently: true })
  thingById(id)!.draw(pen(made.ctx), look)
  return made
}

test.each<[string, string, Box]>([
  ['soup', 'steam', [150, 70, 144, 136]],
  ['birthday-cake', 'lit', [126, 54, 228, 68]],
  ['pumpkin', 'lantern', [148, 232, 184, 160]],
  ['television', 'on', [80, 150, 312, 202]],
  ['alarm-clock', 'ring', [50, 30, 380, 110]],
  ['door', 'open', [130, 44, 220, 380]],
  ['present', 'open', [80, 0, 400, 256]],
])('%s %s is the plain picture but for what changes', (id, look, box) => {
  const [plain, changed] = ['', look].map(each => {
    const { canvas, ctx } = sheet(id, each)
    ctx.clearRect(...box)
    return fingerprint(canvas)
  })
  expect(changed).toBe(plain)
})

test.each<[string, string, string, Box]>([
  ['beside the slice', 'pizza', '', [318, 239, 4, 2]],
  ['in the bite', 'cookies', '', [316, 356, 24, 20]],
  ['between the halves', 'egg', 'cracked', [250, 240, 12, 12]],
])('nothing shows %s: %s %s', (_, id, look, box) => {
  const { data } = sheet(id, look).ctx.getImageData(...box)
  expect(data.some(Boolean)).toBe(false)
})

test.each([
  ['', [true, false, false]],
  ['amber', [false, true, false]],
  ['green', [false, false, true]],
])('the traffic light "%s" lights one lamp', (look, lit) => {
  const { ctx } = sheet('traffic-light', look)
  const isBright = (y: number) => Math.max(...ctx.getImageData(CX, y, 1, 1).data.slice(0, 3)) > 200
  expect([84, 176, 268].map(isBright)).toEqual(lit)
})

test('the lower half of the cracked egg stays where the egg stood', () => {
  const [whole, cracked] = ['', 'cracked'].map(look => {
    const { canvas, ctx } = sheet('egg', look)
    ctx.clearRect(0, 0, W, 334)
    return boxOf(canvas)
  })
  expect(cracked).toEqual(whole)
})

test("the kite's tail leaves room for the sticker's border", () => {
  const [, , , bottom] = boxOf(sheet('kite').canvas)!
  expect(bottom).toBeLessThanOrEqual(425)
})
