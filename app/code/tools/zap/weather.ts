// Zaps that melt the page or blow it away.
import type { Ctx } from '../../core/canvas'
import { H, W } from '../../core/config'
import { TAU } from '../../core/numbers'
import type { Run } from './effect'

/** Narrow strips of the page run down by different lengths. */
export const melt: Run = (ctx, src, _old, dice) => {
  const [slow, quick] = [dice() * TAU, dice() * TAU]
  for (let x = 0; x < W; x += 4) {
    const sag = 70 + 55 * Math.sin(x / 90 + slow) + 30 * Math.sin(x / 31 + quick)
    ctx.drawImage(src, x, 0, 4, H, x, 0, 4, H + Math.max(0, sag))
  }
}

export function wind(ctx: Ctx, src: HTMLCanvasElement) {
  for (let i = 14; i > 0; i--) {
    ctx.globalAlpha = 0.32 * (1 - i / 15)
    ctx.drawImage(src, i * 9, 0)
  }
  ctx.globalAlpha = 1
  ctx.drawImage(src, 0, 0)
}
