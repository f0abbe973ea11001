// The starter characters: each in all its looks, and last as the sticker that a child picks.
import '../../app/code/stickers/toon-pals-extras'
import { drawSprite, getSprite } from '../../app/code/stickers/sprites'
import { allToons, drawToon, LOOKS, SHEET_H, SHEET_W, type ToonSpec } from '../../app/code/stickers/toon'
import type { SheetItem, SheetSource } from './sources'
import '../../app/code/stickers/toons-core'

const SCALE = 0.5

/**
 * A falsy key, such as 0, gives the toon's id alone as the label; other looks are appended to it.
 */
const looks = (toon: ToonSpec): SheetItem[] =>
  [...LOOKS.keys()].map(look => ({
    name: look ? `${toon.id} ${look}` : toon.id,
    draw(ctx) {
      ctx.scale(SCALE, SCALE)
      drawToon(ctx, toon, look)
    },
  }))

const asSticker = (toon: ToonSpec): SheetItem => ({
  name: `${toon.id} sticker`,
  draw(ctx) {
    const sprite = getSprite('toon', toon.id)
    // Without a sprite the cell keeps its label but stays empty.
    if (!sprite) return
    ctx.scale(SCALE, SCALE)
    // The centre is given in full sheet units, as the scale above already halves them. At 0.9 of
    // its height the sticker keeps some room around it.
    drawSprite(ctx, sprite, SHEET_W / 2, SHEET_H / 2, sprite.h * 0.9, { diecut: true })
  },
})

export default {
  width: SHEET_W * SCALE,
  height: SHEET_H * SCALE,
  columns: 10,
  background: '#cfe8ff',
  items: () => allToons().flatMap(toon => [...looks(toon), asSticker(toon)]),
} satisfies SheetSource
