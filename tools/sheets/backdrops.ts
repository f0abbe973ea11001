// Every ready-made background, at half its size.
import { H, W } from '../../app/code/core/config'
import { makeCanvas } from '../../app/code/core/util'
import { BACKDROPS, paintBackdrop } from '../../app/code/paint/backdrops'
import type { SheetSource } from './sources'
import '../../app/code/paint/backdrops/packs'

const full = makeCanvas(W, H)

export default {
  width: W / 2,
  height: H / 2,
  columns: 3,
  items: () =>
    BACKDROPS.map(({ id }) => ({
      name: id,
      draw: ctx => {
        paintBackdrop(full.ctx, id)
        ctx.imageSmoothingQuality = 'high'
        ctx.drawImage(full.canvas, 0, 0, W / 2, H / 2)
      },
    })),
} satisfies SheetSource
