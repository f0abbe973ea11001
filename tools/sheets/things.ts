// Every thing of the sticker book in each of its looks, on its ground line.
import { pen } from '../../app/code/stickers/kit'
import { GROUND, H, W } from '../../app/code/stickers/thing-kit'
import { allThingIds, thingById } from '../../app/code/stickers/things'
import type { SheetSource } from './sources'

const SCALE = 0.5

export default {
  width: W * SCALE,
  height: H * SCALE,
  columns: 8,
  items: () =>
    allThingIds().flatMap(id =>
      ['', ...(thingById(id)?.looks ?? [])].map(look => ({
        name: look ? `${id} ${look}` : id,
        draw: ctx => {
          ctx.scale(SCALE, SCALE)
          ctx.fillStyle = '#e6e0f4'
          ctx.fillRect(0, GROUND, W, 2)
          thingById(id)?.draw(pen(ctx), look)
        },
      })),
    ),
} satisfies SheetSource
