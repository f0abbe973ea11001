// What the fables rely on in their props, and the holes of the treasure pack.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import { thingById } from '../../../app/code/stickers/things'
import { H, W } from '../../../app/code/stickers/things/kit'

type Box = [left: number, top: number, right: number, bottom: number]

function pixels(id: string, look: string, [left, top, right, bottom]: Box = [0, 0, W, H]) {
  const { ctx } = makeCanvas(W, H, { willReadFrequently: true })
  thingById(id)!.draw(pen(ctx), look)
  return new Uint32Array(ctx.getImageData(left, top, right - left, bottom - top).data.buffer)
}

test.each<[string, string, string, Box]>([
  ['under the banner', 'finish-line', '', [62, 140, 418, 396]],
  ['over the branch', 'oak-tree', '', [362, 0, 410, 250]],
  ["where the lion's face is", 'net', '', [222, 264, 258, 286]],
  ['down to the ground', 'net', 'torn', [220, 320, 260, H]],
  ['in its ring', 'key', '', [140, 285, 170, 315]],
  ['in its ring', 'spanner', '', [110, 296, 132, 318]],
  ['between its jaws', 'spanner', '', [372, 78, 392, 98]],
])('nothing shows %s: %s %s', (_, id, look, box) => {
  expect(pixels(id, look, box).some(Boolean)).toBe(false)
})

test.each<[string, string, Box]>([
  ['pitcher', 'half', [146, 60, 334, 404]],
  ['pitcher', 'full', [146, 60, 334, 404]],
  ['net', 'torn', [130, 196, 350, H]],
  ['candle', 'out', [154, 26, 326, 198]],
  ['cauldron', 'bubbling', [140, 36, 350, 292]],
])('%s %s is the plain picture but for what changes', (id, look, [left, top, right, bottom]) => {
  const plain = pixels(id, '')
  const strays = pixels(id, look).filter((pixel, i) => {
    const [x, y] = [i % W, Math.floor(i / W)]
    return pixel !== plain[i] && (x < left || x >= right || y < top || y >= bottom)
  })
  expect(strays.length).toBe(0)
})
