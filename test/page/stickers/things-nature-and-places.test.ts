// What movies rely on in the scenery and the vehicles: looks that leave the rest alone, feet on the ground, and
// clouds that hide what is behind them.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import { thingById } from '../../../app/code/stickers/things'
import { GROUND, H, W } from '../../../app/code/stickers/things/kit'
import { boxOf, fingerprint } from '../pictures'

type Box = [x: number, y: number, w: number, h: number]

function sheet(id: string, look = '') {
  const made = makeCanvas(W, H, { willReadFrequently: true })
  thingById(id)!.draw(pen(made.ctx), look)
  return made
}

const opacities = (id: string, look: string, box: Box) =>
  new Set(
    sheet(id, look)
      .ctx.getImageData(...box)
      .data.filter((_, i) => i % 4 === 3),
  )

test.each<[string, string, Box]>([
  ['gate', 'open', [84, 196, 330, 216]],
  ['street-lamp', 'on', [140, 10, 200, 200]],
  ['castle-gate', 'open', [176, 254, 128, 172]],
  ['lighthouse', 'on', [20, 50, 440, 136]],
  ['rocket', 'fly', [170, 290, 140, 136]],
  ['flying-saucer', 'beam', [88, 190, 304, 240]],
])('%s, %s, differs from its plain picture in one place only', (id, look, place) => {
  const [plain, changed] = ['', look].map(name => {
    const { canvas, ctx } = sheet(id, name)
    ctx.clearRect(...place)
    return fingerprint(canvas)
  })
  expect(changed).toBe(plain)
})

test('an actor can walk through the open gate', () => {
  expect(opacities('gate', 'open', [184, 0, 200, H])).toEqual(new Set([0]))
})

test.each<[string, Box]>([
  ['cloud', [130, 250, 226, 50]],
  ['cloud-small', [166, 250, 154, 42]],
  ['cloud-long', [96, 230, 296, 40]],
  ['rain-cloud', [130, 180, 224, 44]],
  ['rainbow', [46, 340, 94, 36]],
])('no sky shows through the base of %s', (id, base) => {
  expect(opacities(id, '', base)).toEqual(new Set([255]))
})

test.each([
  'bare-tree',
  'cactus',
  'hot-air-balloon',
  'cart',
  'wheelbarrow',
  'sledge',
  'car',
  'bus',
  'train-engine',
  'bicycle',
  'scooter',
])('%s rests on the ground line', id => {
  const [, , , bottom] = boxOf(sheet(id).canvas)!
  expect(Math.abs(bottom - (GROUND + 2))).toBeLessThanOrEqual(2)
})
