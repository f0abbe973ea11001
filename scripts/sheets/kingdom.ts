// The pictures of the title screen's kingdom, each as large as its cell allows, with its box.
import { SPRITE_IDS, titleSprite } from '../../app/code/screens/title/pictures'
import type { SheetSource } from './sources'

const CELL = 310

export default {
  width: CELL,
  height: CELL,
  columns: 6,
  background: '#7fb0f0',
  items: () =>
    SPRITE_IDS.map(id => ({
      name: id,
      draw(ctx) {
        const { x0, y0, w, h, paint } = titleSprite(id)
        const k = (CELL - 10) / Math.max(w, h)
        ctx.translate(CELL / 2, CELL / 2)
        ctx.scale(k, k)
        ctx.translate(-x0 - w / 2, -y0 - h / 2)
        ctx.save()
        paint(ctx)
        ctx.restore()
        ctx.lineWidth = 1 / k
        ctx.strokeStyle = '#ffffff80'
        ctx.strokeRect(x0, y0, w, h)
      },
    })),
} satisfies SheetSource
