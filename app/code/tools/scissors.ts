// The scissors: a loop around something painted lifts it off the page, or copies it, as an actor.
import {
  extractActor,
  insertActor,
  joinScene,
  makeActor,
  pinning,
  selectActor,
  stageIsFull,
} from '../anim/actors'
import { play } from '../audio/effects'
import { emit } from '../core/bus'
import { type Ctx, makeCanvas, tracePoly } from '../core/canvas'
import { uid } from '../core/chance'
import { H, INK, W } from '../core/config'
import { clamp } from '../core/numbers'
import type { Point } from '../core/points'
import { set, setVariant, state } from '../core/state'
import { registerSprite, trimCanvas } from '../stickers/sprites'
import { burst } from '../widgets/fx'
import { choice, note } from '../widgets/optionkit'
import { say } from '../widgets'
import { activeCanvas, clearOverlay, commit, paint, registerTool, type StagePoint } from '../paint/engine'

/** Fewer points than this are no loop. */
const FEWEST_POINTS = 6
/** The least that is worth cutting out, across and down. */
const SMALLEST = 12

let loop: StagePoint[] | null = null

function trace(ctx: Ctx, points: readonly StagePoint[]) {
  tracePoly(
    ctx,
    points.map(({ x, y }): Point => [x, y]),
  )
}

/** Shows the loop with dashes that march along it. */
function showLoop(points: readonly StagePoint[]) {
  const { overlay } = paint
  clearOverlay()
  if (points.length < 2) return
  overlay.save()
  trace(overlay, points)
  overlay.fillStyle = 'rgba(63,184,255,0.18)'
  overlay.fill()
  overlay.lineWidth = 5
  overlay.lineJoin = 'round'
  overlay.strokeStyle = '#ffffff'
  overlay.stroke()
  overlay.setLineDash([12, 10])
  overlay.lineDashOffset = -performance.now() / 30
  overlay.strokeStyle = INK
  overlay.stroke()
  overlay.restore()
}

function refuse(why: string) {
  play('bonk')
  say(why)
}

function cutOut(points: readonly StagePoint[], release: StagePoint) {
  if (stageIsFull()) return
  const xs = points.map(({ x }) => x)
  const ys = points.map(({ y }) => y)
  const left = clamp(Math.floor(Math.min(...xs)), 0, W)
  const top = clamp(Math.floor(Math.min(...ys)), 0, H)
  const w = clamp(Math.ceil(Math.max(...xs)), 0, W) - left
  const h = clamp(Math.ceil(Math.max(...ys)), 0, H) - top
  if (w < SMALLEST || h < SMALLEST) {
    refuse('Draw a bigger loop around the thing you want to cut out.')
    return
  }

  const piece = makeCanvas(w, h, { willReadFrequently: true })
  piece.ctx.translate(-left, -top)
  trace(piece.ctx, points)
  piece.ctx.clip()
  piece.ctx.drawImage(activeCanvas(), 0, 0)
  const picture = trimCanvas(piece.canvas, 1)
  if (!picture) {
    refuse('There is nothing inside that loop. Draw something first!')
    return
  }

  const id = uid('cut')
  registerSprite('cut', id, picture)
  const actor = makeActor(
    'cut',
    id,
    left + picture.trimX + picture.width / 2,
    top + picture.trimY + picture.height / 2,
  )
  if (state.variant.scissors === 'cut') erase(points)
  if (pinning()) joinScene(actor)
  insertActor(actor)
  commit('cut out', { undo: () => extractActor(actor), redo: () => insertActor(actor) })
  emit('asset:cut', id, picture)

  play('snip')
  play('boing', { delay: 0.12, gain: 0.7 })
  burst(release.cx, release.cy, { count: 18, speed: 420, size: 10 })
  // A change of tool may have closed the loop: then the child has chosen already.
  if (state.tool === 'scissors') set('tool', 'actors')
  selectActor(actor)
  say('You made an actor! Drag it around, or pick a dance for it.')
}

/** Takes the loop's inside off the sheet, with a thin rim, so that no outline stays behind. */
function erase(points: readonly StagePoint[]) {
  const { ctx } = paint
  ctx.save()
  ctx.globalCompositeOperation = 'destination-out'
  trace(ctx, points)
  ctx.fill()
  ctx.lineWidth = 2
  ctx.stroke()
  ctx.restore()
}

export const scissors = registerTool({
  id: 'scissors',
  icon: 'scissors',
  label: 'Scissors',
  tip: 'Cut out a drawing to make an actor',
  loop: 'crayon',
  cursor: () => ({ icon: 'scissors', hot: [0.5, 0.1] }), // the tip of the blades

  down(p) {
    loop = [p]
  },

  move(p) {
    if (!loop) return
    loop.push(p)
    if (loop.length % 14 === 0) play('snip', { gain: 0.5, minGap: 0.12 })
  },

  tick() {
    if (loop) showLoop(loop)
  },

  up(p) {
    if (!loop) return
    const points = loop
    loop = null
    clearOverlay()
    if (points.length < FEWEST_POINTS) say('Draw a loop all the way around something to cut it out.')
    else cutOut(points, p)
  },

  leave() {
    loop = null
    clearOverlay()
  },

  options(body) {
    body.append(
      note('Draw a loop around part of your drawing. Snip! It becomes an actor you can move.'),
      choice(
        [
          { id: 'cut', label: 'Cut it out', tip: 'Lift it right off the page' },
          { id: 'copy', label: 'Make a copy', tip: 'Leave the drawing where it is' },
        ],
        state.variant.scissors,
        id => setVariant('scissors', id),
      ),
    )
  },
})
