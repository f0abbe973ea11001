// Rubbing and cutting on a picture that pieces lie on.
import { beforeEach, expect, test, vi } from 'vitest'
import { initActors, insertActor, makeActor } from '../../../app/code/anim/actors'
import { makeCanvas } from '../../../app/code/core/canvas'
import { el } from '../../../app/code/core/elements'
import { canUndo, reset, undo } from '../../../app/code/core/history'
import { set, state } from '../../../app/code/core/state'
import { nextFrame } from '../../../app/code/core/time'
import type { Movie } from '../../../app/code/model/movie'
import { commit, finishPending, stage } from '../../../app/code/paint/engine'
import { registerSprite } from '../../../app/code/stickers/sprites'
import '../../../app/code/tools/eraser'
import '../../../app/code/tools/scissors'
import { Hand, openStage } from '../hand'

const board = makeCanvas(100, 80)
board.ctx.fillRect(0, 0, 100, 80)
registerSprite('cut', 'board', board.canvas)
document.body.append(el('div', { id: 'overlay' }))
openStage()
initActors()

const mouse = new Hand()
let movie: Movie

beforeEach(async () => {
  finishPending()
  movie = openStage()
  movie.mode = 'picture'
  stage.ctx.bg.fillRect(0, 0, 1280, 720)
  commit('scenery', null, 'bg')
  insertActor(makeActor('cut', 'board', 300, 300))
  await vi.waitFor(() => expect(stage.ctx.actors.getImageData(500, 412, 1, 1).data[3]).toBe(255))
  reset()
})

/** What is left of the scenery at these places, on the way across the piece. */
const left = (...places: number[]) => places.map(x => stage.ctx.bg.getImageData(x, 300, 1, 1).data[3] > 0)

const loopAround = (x: number) =>
  mouse.stroke(
    [
      [x - 90, 220],
      [x + 90, 220],
      [x + 90, 380],
      [x - 90, 380],
    ],
    3,
  )

test('nothing is rubbed out under a piece, and Mibbo tells once what to do with it', async () => {
  set('tool', 'eraser')
  const across = () =>
    mouse.stroke(
      [
        [200, 300],
        [400, 300],
      ],
      4,
    )
  across()
  expect(left(200, 300, 400)).toEqual([false, true, false])
  const bubbleAfterTap = async () => {
    mouse.down([300, 300])
    await nextFrame()
    await nextFrame()
    mouse.up([300, 300])
    return document.querySelector('.bubble')
  }
  const bubble = await bubbleAfterTap()
  expect(bubble?.textContent).toContain('send it home')
  expect(await bubbleAfterTap()).toBe(bubble)
  undo()
  expect([left(200, 300, 400), canUndo()]).toEqual([[true, true, true], false])

  // In a movie it moves on, and shows what is behind it.
  movie.mode = 'movie'
  set('layer', 'bg')
  across()
  expect(left(200, 300, 400)).toEqual([false, false, false])
  set('layer', 'cel')
})

test('a loop around a piece cuts nothing; one beside it leaves the page under it whole', () => {
  set('tool', 'scissors')
  loopAround(300)
  expect([movie.actors.length, state.tool, canUndo()]).toEqual([1, 'scissors', false])
  expect(document.querySelector('.bubble')!.textContent).toContain('send it home')
  loopAround(400)
  expect([movie.actors.length, left(320, 400)]).toEqual([2, [true, false]])
})
