// What the magic brushes that draw things have in common.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'

export const GOLD = '#ffd23f'
export const WHITE = '#ffffff'

/** Draws a thing at its place, turned. */
export function at(ctx: Ctx, x: number, y: number, angle: number, draw: () => void) {
  ctx.save()
  ctx.translate(x, y)
  ctx.rotate(angle)
  draw()
  ctx.restore()
}

export function ellipse(ctx: Ctx, x: number, y: number, rx: number, ry: number, angle = 0) {
  ctx.beginPath()
  ctx.ellipse(x, y, rx, ry, angle, 0, TAU)
}
