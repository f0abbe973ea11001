// Every ready-made background.
import '../../app/code/backdrops/packs'
import { BACKDROPS, paintBackdrop } from '../../app/code/backdrops/library'
import { H, W } from '../../app/code/core/config'
import { makeCanvas } from '../../app/code/core/util'
import type { SheetSize, SheetSource } from './sources'

const SIZES = {
  full: { scale: 1, columns: 1 },
  half: { scale: 0.5, columns: 3 },
  small: { scale: 0.25, columns: 6 },
}

const full = makeCanvas(W, H, { willReadFrequently: true })

export default (size: SheetSize): SheetSource => {
  const { scale, columns } = SIZES[size]
  return {
    width: W * scale,
    height: H * scale,
    columns,
    items: () =>
      BACKDROPS.map(({ id, name, cat }) => ({
        name: id,
        title: name,
        group: cat,
        draw: ctx => {
          paintBackdrop(full.ctx, id)
          ctx.imageSmoothingQuality = 'high'
          ctx.drawImage(full.canvas, 0, 0, W * scale, H * scale)
        },
      })),
  }
}
