// The stickers of one kind as the sticker book lists them, in all their looks.
import { makeCanvas } from '../../app/code/core/canvas'
import { CATEGORIES } from '../../app/code/stickers/catalog'
import { drawSpriteCell, getSprite, kindInfo, spriteLooks, spriteName } from '../../app/code/stickers/sprites'
import type { SheetItem, SheetSize, SheetSource } from './sources'

const PAGE_WIDTH = 1920
const CELL = 120

/**
 * At full and half size each lies on its whole sheet, with a line at the `ground` that it stands on. The `unlisted`
 * come last.
 */
export function bookSheets(kind: string, ground?: number, unlisted: () => string[] = () => []) {
  return (size: SheetSize): SheetSource => {
    const { w, h, draw } = kindInfo(kind)!
    const scale = size === 'full' ? 1 : 0.55
    const [width, height] = size === 'small' ? [CELL, CELL] : [Math.round(w * scale), Math.round(h * scale)]

    function show(ctx: CanvasRenderingContext2D, ref: string | number, look: string) {
      if (size === 'small') return drawSpriteCell(ctx.canvas, getSprite(kind, ref, look))
      const sheet = makeCanvas(w, h, { willReadFrequently: true })
      draw(sheet.ctx, ref, look)
      ctx.scale(scale, scale)
      ctx.fillStyle = '#b4d2ee'
      if (ground) ctx.fillRect(0, ground, w, 2)
      ctx.imageSmoothingQuality = 'high'
      ctx.drawImage(sheet.canvas, 0, 0)
    }

    const pictures = (ref: string | number, title: string, group: string) =>
      ['', ...spriteLooks(kind, ref).filter(Boolean)].map((look): SheetItem => {
        const id = String(ref)
        return {
          name: look ? `${id} ${look}` : id,
          id,
          title,
          group,
          look,
          draw: ctx => show(ctx, ref, look),
        }
      })

    return {
      width,
      height,
      columns: Math.floor(PAGE_WIDTH / width),
      background: '#cfe8ff',
      items: () => [
        ...CATEGORIES.flatMap(tab =>
          tab.groups.flatMap(group =>
            group.items
              .filter(item => item.kind === kind)
              .flatMap(({ ref, name }) => pictures(ref, name, `${tab.id} ${group.name}`)),
          ),
        ),
        ...unlisted().flatMap(ref => pictures(ref, spriteName(kind, ref), 'unlisted')),
      ],
    }
  }
}
