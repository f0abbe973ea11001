// The shapes tool: a shape grows with the drag, singing higher the larger it gets, and lands as paint.
import { play, type SoundLoop, startLoop } from '../../audio/effects'
import type { Ctx } from '../../core/canvas'
import { set, setVariant, state } from '../../model/state'
import { burst } from '../../widgets/fx'
import { choice, pagedGrid } from '../../widgets/optionkit'
import { clearOverlay, commit, paint, registerTool, type StagePoint } from '../../paint/engine'
import { drawShape, SHAPES } from './outlines'

export { SHAPES } from './outlines'

/** A drag up to this long is only a click. */
const CLICK = 6

interface Drag {
  start: StagePoint
  end: StagePoint
  /** The end that the overlay shows. */
  shown: StagePoint
  tone: SoundLoop
}

let drag: Drag | null = null

const length = ({ start, end }: Drag) => Math.hypot(end.x - start.x, end.y - start.y)

function draw(ctx: Ctx, { start, end }: Drag) {
  drawShape(ctx, state.variant.shape, start, end, paint.color, paint.size, state.shapeFilled)
}

export const shapes = registerTool({
  id: 'shape',
  icon: 'shapes',
  label: 'Shapes',
  tip: 'Stretch out a shape',
  cursor: () => ({ icon: 'plus', hot: [0.5, 0.5] }),

  down(p) {
    drag = { start: p, end: p, shown: p, tone: startLoop('stretch') }
    play('bloop', { pitch: 1.2 })
  },

  move(p) {
    if (!drag) return
    drag.end = p
    drag.tone.set(length(drag))
  },

  tick() {
    if (!drag || drag.shown === drag.end) return
    drag.shown = drag.end
    clearOverlay()
    draw(paint.overlay, drag)
  },

  up(p) {
    if (!drag) return
    const done = drag
    drag = null
    done.tone.stop()
    clearOverlay()
    if (length(done) <= CLICK) return
    draw(paint.ctx, done)
    commit('shape')
    play('pop', { pitch: 0.8 })
    burst(p.cx, p.cy, { count: 8, colors: [paint.color, '#ffffff'], size: 7 })
  },

  options(body) {
    const shapes = pagedGrid('shape', SHAPES, {
      current: () => state.variant.shape,
      inPaint: true,
      draw(canvas, { id }) {
        const s = canvas.width
        const from = { x: 0.16 * s, y: 0.18 * s }
        const to = { x: 0.84 * s, y: 0.82 * s }
        const size = (id === 'spiral' ? 0.055 : 0.12) * s // a thick spiral's turns run into one blot
        drawShape(canvas.getContext('2d')!, id, from, to, state.color, size, state.shapeFilled)
      },
      onPick: id => setVariant('shape', id),
    })
    const filling = choice(
      [
        { id: 'empty', label: 'Outline', tip: 'Just the outline' },
        { id: 'full', label: 'Filled in', tip: 'Coloured all the way in' },
      ],
      state.shapeFilled ? 'full' : 'empty',
      id => {
        set('shapeFilled', id === 'full')
        shapes.redraw()
      },
    )
    body.append(shapes, filling)
    return shapes
  },
})
