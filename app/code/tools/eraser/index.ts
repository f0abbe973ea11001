// The eraser: a round rubber, and four playful ways to clear the whole sheet.
import { play } from '../../audio/effects'
import { emit } from '../../core/bus'
import { H, W } from '../../core/config'
import { brushSize, state } from '../../core/state'
import { makeCanvas, rand } from '../../core/util'
import { confetti, shake } from '../../widgets/fx'
import { note, row, wide } from '../../widgets/optionkit'
import { say } from '../../widgets'
import {
  activeCanvas,
  activeLayer,
  clearOverlay,
  commit,
  finishPending,
  paint,
  registerTool,
  type StagePoint,
  setPending,
  stage,
} from '../../paint/engine'
import { Extent } from '../../paint/extent'
import { WIPES, type Wipe } from './wipes'

const eraserSize = () => Math.max(14, brushSize() * 1.7)

/** The stroke in progress: where the rubber was last, and where it has been. */
let rubbing: { size: number; last: StagePoint; extent: Extent } | null = null

function rub(a: StagePoint, b: StagePoint, size: number) {
  const { ctx } = paint
  ctx.save()
  ctx.globalCompositeOperation = 'destination-out'
  ctx.lineWidth = size
  ctx.lineCap = 'round'
  ctx.beginPath()
  ctx.moveTo(a.x, a.y)
  ctx.lineTo(b.x + 0.01, b.y) // a line of no length has no round ends
  ctx.stroke()
  ctx.restore()
}

function wipe({ ms, sound, smash, begin }: Wipe) {
  emit('player:stop') // the frame that the child sees is the one to wipe
  finishPending()
  if (activeLayer().empty) {
    play('bonk')
    say(state.layer === 'bg' ? 'The background is already empty!' : 'This page is already clean!')
    return
  }
  const shot = makeCanvas(W, H)
  shot.ctx.drawImage(activeCanvas(), 0, 0)
  paint.ctx.clearRect(0, 0, W, H)
  commit('wipe')

  const draw = begin()
  const { overlay } = paint
  const start = performance.now()
  let animation = 0
  const frame = (now: number) => {
    const u = Math.max(0, now - start) / ms
    clearOverlay()
    if (u >= 1) {
      setPending(null)
      return
    }
    overlay.save()
    draw(overlay, shot.canvas, u)
    overlay.restore()
    animation = requestAnimationFrame(frame)
  }
  // The sheet is clean already: whoever comes in between only ends the show.
  setPending(() => {
    cancelAnimationFrame(animation)
    clearOverlay()
  })
  animation = requestAnimationFrame(frame)

  play(sound)
  if (smash) {
    shake(stage.el, 1.4)
    confetti(40)
  }
}

registerTool({
  id: 'eraser',
  loop: 'rub',
  cursor: () => ({ ring: eraserSize() }),

  down(p) {
    const size = eraserSize()
    rubbing = { size, last: p, extent: new Extent(size / 2 + 1).add(p) }
    rub(p, p, size)
  },

  move(p) {
    if (!rubbing) return
    rub(rubbing.last, p, rubbing.size)
    rubbing.last = p
    rubbing.extent.add(p)
    if (p.speed! > 1800 && rand() < 0.03) play('squeak', { gain: 0.35, pitch: rand(0.8, 1.3), minGap: 0.3 })
  },

  up() {
    if (!rubbing) return
    const { extent } = rubbing
    rubbing = null
    commit('erase', null, state.layer, extent.part)
  },

  options(body) {
    body.append(
      note('Rub things out with the eraser. Pick a size below.'),
      note('Or wipe the whole page:'),
      ...WIPES.map(one =>
        row(
          wide({
            icon: one.emoji,
            label: one.name,
            tip: 'Wipe the whole page',
            sound: null,
            onClick: () => wipe(one),
          }),
        ),
      ),
    )
  },
})
