import { beforeEach, expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { nextFrame } from '../../../app/code/core/time'
import { canUndo, undo } from '../../../app/code/model/history'
import { set, setVariant } from '../../../app/code/model/state'
import { finishPending, stage } from '../../../app/code/paint/engine'
import { drawShape } from '../../../app/code/tools/shapes/outlines'
import { SHAPES } from '../../../app/code/tools/shapes'
import { Hand, openStage } from '../hand'
import { boxOf, fingerprint } from '../pictures'

const mouse = new Hand()

beforeEach(() => {
  finishPending()
  openStage()
  setVariant('shape', 'oval')
  set('shapeFilled', false)
  set('color', '#ff3b3b')
  set('sizeIndex', 2)
  set('tool', 'shape')
})

function draw(id: string, [ax, ay, bx, by]: number[], filled = true, size = 9) {
  const { canvas, ctx } = makeCanvas(400, 300)
  drawShape(ctx, id, { x: ax, y: ay }, { x: bx, y: by }, '#2f6bff', size, filled)
  return canvas
}

test('filled shapes fill the dragged box, whichever corner the drag began at', () => {
  expect(SHAPES.length).toBeGreaterThanOrEqual(38)
  for (const { id, open } of SHAPES) {
    const there = draw(id, [50, 50, 350, 250])
    const back = draw(id, [350, 250, 50, 50])
    const follows = ['arrow', 'wave', 'blockarrow'].includes(id)
    expect([id, fingerprint(there) !== fingerprint(back)]).toEqual([id, follows])
    if (open) continue
    const [left, top, right, bottom] = boxOf(there)!
    const gaps = [(left - 50) / 300, (top - 50) / 200, (350 - right) / 300, (250 - bottom) / 200]
    expect(Math.min(...gaps), id).toBeGreaterThan(-0.01)
    expect(Math.max(...gaps), id).toBeLessThan(0.2)
  }
})

test('open shapes are strokes as wide as the brush, others are outlined thinner, and the ring keeps its hole', () => {
  const column = (canvas: HTMLCanvasElement, x: number) => {
    const { data } = canvas.getContext('2d')!.getImageData(x, 0, 1, 300)
    let ink = 0
    for (let y = 0; y < 300; y++) ink += data[y * 4 + 3] / 255
    return Math.round(ink * 10) / 10
  }
  const level = [50, 150, 350, 150]
  expect(column(draw('line', level, true, 20), 200)).toBe(20)
  expect(column(draw('rect', [50, 50, 350, 250], false, 20), 200)).toBe(28)
  expect(column(draw('rect', [50, 50, 350, 250], false, 4), 200)).toBe(6)
  expect(column(draw('ring', [50, 50, 350, 250]), 200)).toBeCloseTo(96, 0)
  // A level drag has no height, but a wave still swings 20 pixels up and down.
  const [, top, , bottom] = boxOf(draw('wave', level, true, 4))!
  expect([top, bottom]).toEqual([128, 172])
})

test('a drag shows the shape ahead and lands it as one step; a click paints nothing', async () => {
  mouse.down([300, 300])
  mouse.move([500, 400])
  await nextFrame()
  const ahead = boxOf(stage.canvas.overlay)
  expect([ahead, boxOf(stage.canvas.cel)]).toEqual([[293, 293, 507, 407], null])
  mouse.up([505, 400])
  expect([boxOf(stage.canvas.overlay), boxOf(stage.canvas.cel)]).toEqual([null, ahead])
  undo()
  mouse.stroke([
    [300, 300],
    [304, 303],
  ])
  expect([boxOf(stage.canvas.cel), canUndo()]).toEqual([null, false])
})
