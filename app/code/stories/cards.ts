// A story's title cards: big words in the colours of sweets, each a little askew, and a quiet line under them.
import type { Ctx } from '../core/canvas'
import { INK, W } from '../core/config'
import { wrap } from '../export/captions'
import type { TitleCard } from './script'

const COLORS = ['#ffd23f', '#ff6fb5', '#2fe0c5', '#ff8a3d', '#7fd4ff']
const TILT = 0.025

const titleFont = (size: number) => `${size}px "Titan One", Fredoka, sans-serif`

export function drawCard(ctx: Ctx, { title, sub, y = 250, size = 92 }: TitleCard) {
  ctx.save()
  ctx.textAlign = 'center'
  ctx.textBaseline = 'middle'
  ctx.lineJoin = 'round'

  ctx.font = titleFont(size)
  const lines = title.split('\n').flatMap(piece => wrap(ctx, piece, W - 240))
  const lineHeight = Math.round(size * 1.13)
  const middleOf = (line: number) => y + (line - (lines.length - 1) / 2) * lineHeight
  const words = lines.flatMap((line, i) => centred(ctx, line).map(word => ({ ...word, y: middleOf(i) })))
  for (const [i, word] of words.entries()) {
    ctx.save()
    ctx.translate(word.x, word.y)
    ctx.rotate(i % 2 ? TILT : -TILT)
    outlined(ctx, word.text, size, COLORS[i % COLORS.length])
    ctx.restore()
  }

  if (sub) subtitle(ctx, sub, middleOf(lines.length - 1) + size * 0.62 + 34)
  ctx.restore()
}

/** The words of a line with the x of their middles. */
function centred(ctx: Ctx, line: string) {
  const space = ctx.measureText(' ').width
  const words = line.split(' ').map(text => ({ text, width: ctx.measureText(text).width }))
  let left = (W - words.reduce((sum, { width }) => sum + width + space, -space)) / 2
  return words.map(({ text, width }) => {
    const x = left + width / 2
    left += width + space
    return { text, x }
  })
}

function outlined(ctx: Ctx, text: string, size: number, fill: string) {
  ctx.lineWidth = Math.max(6, size * 0.2)
  ctx.strokeStyle = INK
  ctx.strokeText(text, 0, 0)
  ctx.fillStyle = fill
  ctx.fillText(text, 0, 0)
}

function subtitle(ctx: Ctx, text: string, top: number) {
  ctx.font = '600 40px Fredoka, sans-serif'
  ctx.lineWidth = 9
  ctx.strokeStyle = '#ffffff'
  ctx.fillStyle = INK
  for (const [i, line] of wrap(ctx, text, W - 400).entries()) {
    ctx.strokeText(line, W / 2, top + i * 50)
    ctx.fillText(line, W / 2, top + i * 50)
  }
}
