// The emoji pages of the sticker book, with the names that children see.
import { EMOJI_ANIMALS } from '../../app/code/stickers/critters/emoji'
import { FOOD_GROUPS, PLACES_GROUPS, STUFF_GROUPS } from '../../app/code/stickers/emoji'
import { drawSpriteCell, getSprite } from '../../app/code/stickers/sprites'
import type { SheetSource } from './sources'

export default {
  width: 110,
  height: 84,
  columns: 16,
  items: () =>
    [EMOJI_ANIMALS, ...FOOD_GROUPS, ...STUFF_GROUPS, ...PLACES_GROUPS]
      .flatMap(group => group.items)
      .map(({ kind, ref, name }) => ({
        name,
        draw: ctx => {
          const cell = document.createElement('canvas')
          cell.width = cell.height = 84
          drawSpriteCell(cell, getSprite(kind, ref))
          ctx.drawImage(cell, 13, 0)
        },
      })),
} satisfies SheetSource
