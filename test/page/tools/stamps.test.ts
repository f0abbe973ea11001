import { beforeEach, expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { canUndo, undo } from '../../../app/code/model/history'
import { set, state } from '../../../app/code/model/state'
import { finishPending, stage } from '../../../app/code/paint/engine'
import '../../../app/code/tools/stamps'
import { registerSprite } from '../../../app/code/stickers/sprites'
import { Hand, openStage } from '../hand'
import { boxOf } from '../pictures'

const mouse = new Hand()
const post = makeCanvas(40, 100)
post.ctx.fillRect(0, 0, 40, 100)
registerSprite('cut', 'post', post.canvas)

beforeEach(() => {
  finishPending()
  openStage()
  set('playing', false)
  set('sizeIndex', 0)
  set('sticker', { kind: 'cut', ref: 'post' })
  set('tool', 'stamp')
})

const middles = () => {
  const row = stage.ctx.cel.getImageData(0, 300, 1280, 1).data
  const edges: number[] = []
  for (let x = 1; x < 1280; x++) if (row[x * 4 + 3] > 127 !== row[x * 4 - 1] > 127) edges.push(x)
  return edges.flatMap((x, i) => (i % 2 ? Math.round((edges[i - 1] + x) / 2) : []))
}

test('a click stamps once, a drag a row of copies, each one step', () => {
  mouse.stroke([[300, 300]])
  expect(middles()).toEqual([300])
  undo()
  mouse.stroke(
    [
      [100, 300],
      [500, 300],
    ],
    400,
  )
  expect(middles()).toHaveLength(7) // one about every 60 pixels
  undo()
  expect([boxOf(stage.canvas.cel), canUndo()]).toEqual([null, false])

  set('sticker', { kind: 'cut', ref: 'nothing' })
  mouse.stroke([[300, 300]])
  expect([boxOf(stage.canvas.cel), canUndo()]).toEqual([null, false])
})

test('the ghost follows the pointer, grows with the wheel, and leaves when a movie plays', () => {
  const ghost = () => {
    const box = boxOf(stage.canvas.overlay)
    return box && [Math.round((box[0] + box[2]) / 2), box[3] - box[1]]
  }
  const turn = (deltaY: number) => stage.hit.dispatchEvent(new WheelEvent('wheel', { deltaY, ...at }))
  mouse.move([300, 300])
  const { left, top, width } = stage.canvas.cel.getBoundingClientRect()
  const at = { clientX: left + (300 * width) / 1280, clientY: top + (300 * width) / 1280 }
  expect(ghost()).toEqual([300, 70])
  turn(-100)
  expect([state.sizeIndex, ghost()]).toEqual([1, [300, 120]])
  turn(100)
  turn(100)
  expect([state.sizeIndex, ghost()]).toEqual([0, [300, 70]])
  for (let i = 0; i < 24; i++) turn(-10)
  expect(state.sizeIndex).toBe(2)
  set('playing', true)
  expect(ghost()).toBe(null)
  turn(-100)
  expect(ghost()).toBe(null)
})
