// The scene painter's paper patterns, each laid over the whole picture.
import { H, W } from '../../core/config'
import { TAU } from '../../core/numbers'
import { paintPath, type Shapes } from './shapes'

export interface DotsOptions {
  gap?: number
  radius?: number
  /** Sets every other row between the dots of the one above. */
  stagger?: boolean
}

const DIAGONAL = Math.hypot(W, H)

/** Calls `draw` for every place of a grid over the whole picture, every other row shifted by half a gap. */
function scatter(gapX: number, gapY: number, draw: (x: number, y: number, row: number, column: number) => void) {
  for (let row = 0, y = gapY / 2; y < H + gapY / 2; row++, y += gapY)
    for (let column = 0, x = row % 2 ? 0 : gapX / 2; x < W + gapX / 2; column++, x += gapX) draw(x, y, row, column)
}

export function papers({ ctx, fill, rect }: Shapes) {
  function stripes(colors: readonly string[], width = 80, angle = 0) {
    ctx.save()
    ctx.translate(W / 2, H / 2)
    ctx.rotate(angle)
    rect(-DIAGONAL, -DIAGONAL, DIAGONAL * 2, DIAGONAL * 2, colors[0])
    // Each reaches a pixel under the next, or slanted stripes would show a hair of what lies below.
    for (let i = 0, x = -DIAGONAL; x < DIAGONAL; i++, x += width)
      rect(x, -DIAGONAL, width + 1, DIAGONAL * 2, colors[i % colors.length])
    ctx.restore()
  }

  function dots(color: string, { gap = 80, radius = 16, stagger = true }: DotsOptions = {}) {
    ctx.beginPath()
    let row = 0
    for (let y = gap / 2; y < H + gap; y += stagger ? gap * 0.866 : gap) {
      for (let x = stagger && row % 2 ? gap : gap / 2; x < W + gap; x += gap) {
        ctx.moveTo(x + radius, y)
        ctx.arc(x, y, radius, 0, TAU)
      }
      row++
    }
    paintPath(ctx, color)
  }

  function checks(a: string, b: string, size = 80) {
    fill(a)
    ctx.beginPath()
    for (let row = 0; row * size < H; row++)
      for (let column = (row + 1) % 2; column * size < W; column += 2)
        ctx.rect(column * size, row * size, size, size)
    paintPath(ctx, b)
  }

  /** Rays from (x, y) to beyond the picture's corners. */
  function burst(x: number, y: number, colors: readonly string[], rays = 16) {
    fill(colors[0])
    for (let i = 0; i < rays; i++) {
      ctx.beginPath()
      ctx.moveTo(x, y)
      ctx.arc(x, y, DIAGONAL, (i / rays) * TAU, ((i + 1) / rays) * TAU + 0.004)
      paintPath(ctx, colors[i % colors.length])
    }
  }

  return { stripes, dots, checks, burst, scatter }
}
