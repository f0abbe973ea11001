// Small things that stand in the outdoor pictures.
import { type Point, TAU } from '../../../core/util'
import type { Lump } from '../helpers-a'
import { paintPath, type ScenePainter } from '../kit'

/** (x, y) is the middle of its base. */
// biome-ignore format: points read best in rows
export function clayPot(s: ScenePainter, x: number, y: number, k = 1) {
  s.shape([[x - 27 * k, y - 46 * k], [x + 27 * k, y - 46 * k], [x + 19 * k, y], [x - 19 * k, y]], '#d98a5a', { line: 3 })
  s.rect(x - 31 * k, y - 57 * k, 62 * k, 14 * k, '#e39a6a', { line: 3, radius: 4 * k })
}

/** A sunflower scorched by the sun, h tall, its head bowed to the right (1) or the left (-1). */
// biome-ignore format: points read best in rows
export function wiltedFlower(s: ScenePainter, x: number, y: number, h: number, side: 1 | -1 = 1) {
  const stem = '#b3a55a'
  const head: Point = [x + 0.34 * h * side, y - 0.78 * h]
  s.ellipse(x, y + 3, 30, 9, '#d6ae72', { line: 2 })
  for (const [u, d] of [[0.32, -1], [0.52, 1]]) {
    const ly = y - u * h
    s.blob([[x, ly], [x + 0.14 * h * d, ly + 0.02 * h], [x + 0.21 * h * d, ly + 0.17 * h], [x + 0.09 * h * d, ly + 0.1 * h]], '#b9ad5e', { line: 3 })
  }
  const stalk: Point[] = [[x, y + 2], [x + 0.02 * h * side, y - 0.6 * h], [x + 0.12 * h * side, y - h], [x + 0.27 * h * side, y - 0.94 * h], head]
  s.line(stalk, s.edge(stem), 14, { smooth: true })
  s.line(stalk, stem, 8, { smooth: true })
  for (let i = 0; i < 11; i++) {
    const a = (i / 11) * TAU
    s.ellipse(head[0] + Math.cos(a) * 0.09 * h, head[1] + Math.sin(a) * 0.09 * h, 0.05 * h, 0.026 * h, '#dba540', { rot: a, line: 2 })
  }
  s.circle(...head, 0.07 * h, '#8a5c34', { line: 3 })
}

/** Light on leaves: a dab on the side of each lump that faces the upper left, or the lower right. */
export function dabs(
  s: ScenePainter,
  lumps: readonly Lump[],
  color: string,
  { alpha, below = false }: { alpha?: number; below?: boolean } = {},
) {
  const towards = Math.PI * (below ? 0.3 : 1.3)
  const half = Math.PI * 0.42
  s.ctx.beginPath()
  for (const [x, y, r] of lumps) {
    const at = (a: number, reach: number): Point => [x + Math.cos(a) * r * reach, y + Math.sin(a) * r * reach]
    s.ctx.moveTo(...at(towards - half, 1))
    s.ctx.arc(x, y, r, towards - half, towards + half)
    s.ctx.bezierCurveTo(
      ...at(towards + half * 0.5, 0.55),
      ...at(towards - half * 0.5, 0.4),
      ...at(towards - half, 1),
    )
  }
  paintPath(s.ctx, color, { alpha })
}
