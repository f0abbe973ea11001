// Papers ruled all over with one shape: dots, stripes, checks, zigzags, waves, cells and rays.
import { H, W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { pool, times } from '../../../scenery/buildings'

export function polkaDots(s: ScenePainter) {
  s.fill('#ff8fc4')
  // Begun one dot further left, or every other row would lack its half dot on the edge.
  s.placed(-110, 0, {}, () => s.dots('rgba(255,255,255,0.85)', { gap: 110, radius: 24 }))
}

export const stripes = (s: ScenePainter) => s.stripes(['#bff0dc', '#e6faf2'], 80)

export const candyStripes = (s: ScenePainter) => s.stripes(['#ff9fb8', '#fff3f6'], 72, -Math.PI / 4)

export function picnicChecks(s: ScenePainter) {
  const dye = '#ff8f9f'
  s.fill('#fff7f7')
  for (let x = 0; x < W; x += 160) s.rect(x, 0, 80, H, dye, { alpha: 0.45 })
  for (let y = 40; y < H; y += 160) s.rect(0, y, W, 80, dye, { alpha: 0.45 })
}

/** Strips across the picture, from above it to below it; `edge` says how far down a strip's top is pushed at x. */
function bands(s: ScenePainter, colors: readonly string[], height: number, edge: (x: number, row: number) => number) {
  for (let row = 0, y = -height; y < H + height; row++, y += height) {
    const top = times(W / 10 + 3, (i): Point => [10 * i - 10, y + edge(10 * i - 10, row)])
    s.shape([[-10, H + 10], ...top, [W + 10, H + 10]], colors[row % colors.length])
  }
}

export const zigzags = (s: ScenePainter) =>
  bands(s, ['#ffe9a8', '#ffd6b8', '#ffc9dc', '#dccbff', '#c4e2ff', '#c6f2dc'], 90, x => Math.abs((x % 120) - 60))

export const waves = (s: ScenePainter) =>
  bands(s, ['#bfe9ff', '#a3deff', '#8ad2fb', '#a3deff'], 72, (x, row) => 20 * Math.sin(x / 46 + 1.6 * row))

export function honeycomb(s: ScenePainter) {
  const across = Math.sqrt(3) * 64
  s.fill('#f7c04a')
  for (let row = 0; row < 9; row++)
    for (let column = 0; column < 13; column++)
      honeyCell(s, (column + (row % 2) / 2) * across, 96 * row, s.pick(['#ffe08a', '#ffd874', '#ffe69a']))
}

function honeyCell(s: ScenePainter, x: number, y: number, honey: string) {
  /** Counted from the lowest corner, up the right side. */
  const corner = (i: number, reach = 59): Point => [x + reach * Math.sin((i / 6) * TAU), y + reach * Math.cos((i / 6) * TAU)]
  s.shape(times(6, i => corner(i)), honey)
  // The wax wall shades the honey under it, and the honey gleams on the other side.
  s.shape([corner(2), corner(3), corner(4), corner(5), corner(5, 54), corner(4, 49), corner(3, 49)], '#f0a92e', { alpha: 0.25 })
  s.line([corner(0.35, 40), corner(1, 44), corner(1.45, 39)], '#fffbe6', 4, { alpha: 0.6 })
}

export function comicBurst(s: ScenePainter) {
  s.burst(640, 360, ['#ffd23f', '#ffb020'], 20)
  pool(s, 640, 360, 440, 320, '255,246,200', 0.85)
}
