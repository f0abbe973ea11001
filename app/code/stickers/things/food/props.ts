// What the food shares: the colours of bread, and the edges of what drips and what frills.
import type { Ctx, Point } from '../kit'

export const CRUST = '#d99548'
export const CRUMB = '#fff3dc'
export const BUN = '#e8a84e'

/** The pale of a crust where it was slashed before baking. */
export const SLASH = '#f7dca4'

/** Adds a band of icing or honey from `top` down to `hang`; `drops` are its drips' lowest points, from the left. */
export function traceDrips(
  ctx: Ctx, left: number, right: number, top: number, hang: number, drops: readonly Point[], half = 14,
) {
  ctx.moveTo(left, top)
  ctx.lineTo(right, top)
  ctx.lineTo(right, hang)
  for (const [x, bottom] of drops.toReversed()) {
    ctx.lineTo(x + half, hang)
    ctx.arc(x, bottom - half, half, 0, Math.PI)
    ctx.lineTo(x - half, hang)
  }
  ctx.lineTo(left, hang)
  ctx.closePath()
}

/** Adds a band of lettuce, ham or cloth whose scallops hang below `hang`, shallow and deep by turns. */
export function traceFrill(
  ctx: Ctx, left: number, right: number, top: number, hang: number, deep: number, count: number,
) {
  ctx.moveTo(left, top)
  ctx.lineTo(right, top)
  ctx.lineTo(right, hang)
  const wide = (right - left) / count
  for (let i = 0; i < count; i++) {
    const dip = i % 2 ? deep : 0.72 * deep
    ctx.quadraticCurveTo(right - (i + 0.5) * wide, hang + 2 * dip, right - (i + 1) * wide, hang)
  }
  ctx.closePath()
}
