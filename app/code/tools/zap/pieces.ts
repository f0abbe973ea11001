// Zaps that move the page, or pieces and copies of it.
import type { Ctx } from '../../core/canvas'
import { H, W } from '../../core/config'
import { CX, CY, type Run, within } from './effect'

export const scaled =
  (factor: number): Run =>
  (ctx, src) =>
    ctx.drawImage(src, (W - W * factor) / 2, (H - H * factor) / 2, W * factor, H * factor)

/** Draws mirrored across the page's middle: -1 flips that direction. */
export function flip(ctx: Ctx, x: 1 | -1, y: 1 | -1, draw: () => void) {
  ctx.save()
  ctx.translate(x < 0 ? W : 0, y < 0 ? H : 0)
  ctx.scale(x, y)
  draw()
  ctx.restore()
}

export function echo(ctx: Ctx, src: HTMLCanvasElement) {
  for (let i = 4; i > 0; i--) {
    ctx.globalAlpha = 0.55 - 0.1 * i
    ctx.drawImage(src, -26 * i, -18 * i)
  }
  ctx.globalAlpha = 1
  ctx.drawImage(src, 0, 0)
}

export function tilt(ctx: Ctx, src: HTMLCanvasElement) {
  ctx.translate(CX, CY)
  ctx.rotate(-0.2)
  ctx.drawImage(src, -CX, -CY)
}

/** What leaves on the right comes back on the left. */
export function slide(ctx: Ctx, src: HTMLCanvasElement) {
  ctx.drawImage(src, W / 4, 0)
  ctx.drawImage(src, W / 4 - W, 0)
}

export const jumble: Run = (ctx, src, _old, dice) => {
  const [w, h] = [W / 4, H / 3]
  const tiles = Array.from({ length: 12 }, (_, i) => i)
  for (let i = tiles.length - 1; i > 0; i--) {
    const j = Math.floor(dice() * (i + 1))
    ;[tiles[i], tiles[j]] = [tiles[j], tiles[i]]
  }
  const x = (i: number) => (i % 4) * w
  const y = (i: number) => Math.floor(i / 4) * h
  for (const [place, tile] of tiles.entries()) {
    ctx.drawImage(src, x(tile), y(tile), w, h, x(place), y(place), w, h)
  }
}

/** Bands of the page slip sideways, some of them in other colours. */
export const glitch: Run = (ctx, src, _old, dice) => {
  const between = (a: number, b: number) => Math.round(a + (b - a) * dice())
  for (let y = 0; y < H; ) {
    const height = between(8, 46)
    const shift = dice() < 0.55 ? 0 : between(-70, 70)
    const filter = shift && dice() < 0.5 ? `hue-rotate(${between(40, 320)}deg)` : 'none'
    within(ctx, 0, y, W, height, () => {
      ctx.filter = filter
      ctx.drawImage(src, shift, 0)
    })
    y += height
  }
}

export function popArt(ctx: Ctx, src: HTMLCanvasElement) {
  for (const [x, y, turn] of [
    [0, 0, 0],
    [CX, 0, 90],
    [0, CY, 200],
    [CX, CY, 290],
  ]) {
    within(ctx, x, y, CX, CY, () => {
      ctx.filter = `hue-rotate(${turn}deg) saturate(1.5)`
      ctx.drawImage(src, x, y, CX, CY)
    })
  }
}

export function droste(ctx: Ctx, src: HTMLCanvasElement) {
  for (let k = 0; k < 5; k++) {
    const scale = 0.56 ** k
    ctx.drawImage(src, CX - CX * scale, CY - CY * scale, W * scale, H * scale)
  }
}

/** Scaled so that the page still stands on its bottom edge. */
export function standing(across: number, down: number): Run {
  return (ctx, src) => ctx.drawImage(src, CX - CX * across, H - H * down, W * across, H * down)
}
