// The picture that stands for a story on the shelf.
import { backdropThumb, renderBackdrop, THUMB_W } from '../backdrops/library'
import { makeCanvas } from '../core/canvas'
import { H, W } from '../core/config'
import { TAU } from '../core/numbers'
import { LASTING } from '../model/graphics'
import { drawSprite, getSprite } from '../stickers/sprites'
import { unitOf } from './part'
import { parseSticker, placeOf, type StoryScript } from './script'

export function poster(story: StoryScript, width = THUMB_W): HTMLCanvasElement {
  const { bg = '', set = {} } =
    story.poster ??
    story.scenes.find(({ card, set = {} }) => !card && Object.keys(set).length) ??
    story.scenes[0]
  const { canvas, ctx } = makeCanvas(width, Math.round((width * H) / W), LASTING)
  ctx.imageSmoothingQuality = 'high'
  ctx.fillStyle = '#fff6e0'
  ctx.fillRect(0, 0, width, canvas.height)
  // Enlarged, the picker's small picture would be blurred.
  const scenery = width > THUMB_W ? renderBackdrop(bg) : backdropThumb(bg)
  if (scenery) ctx.drawImage(scenery, 0, 0, width, canvas.height)

  ctx.scale(width / W, width / W)
  for (const [key, place] of Object.entries(set)) {
    const entry = story.cast[key]
    if (!entry) continue
    const { at, size = entry.size ?? 1, look = entry.look, flip = entry.flip, turn = 0 } = placeOf(place)
    const { kind, ref } = parseSticker(entry.sticker)
    const plain = getSprite(kind, ref)
    const sprite = getSprite(kind, ref, look)
    if (!plain || !sprite) continue
    const height = sprite.h * unitOf(kind, plain) * size
    drawSprite(ctx, sprite, at[0], at[1] - height / 2, height, { flip, rot: turn * TAU })
  }
  return canvas
}
