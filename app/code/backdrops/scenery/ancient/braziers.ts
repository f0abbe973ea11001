// Bowls of fire.
import type { Ctx } from '../../../core/canvas'
import type { Point } from '../../../core/points'
import { flame, path, pole, pool } from '../buildings'
import { from, solid } from '../buildings/outline'
import type { ScenePainter } from '../../painter'

/** A bronze bowl of fire on three legs, about 180 tall with its flames. */
export function brazier(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  {
    metal = '#a8743a',
    glow = true,
    rgb = '255,180,80',
  }: { metal?: string; glow?: boolean; rgb?: string } = {},
) {
  const k = size
  const at = from(x, y, k)
  if (glow) pool(s, ...at(0, 146), 170 * k, 170 * k, rgb, 0.55)

  const [dark, gleam] = [s.edge(metal, 0.14), s.shade(metal, 0.36)]
  const leg = (side: number) => {
    const bend = (dx: number): Point[] => LEG.map(([out, up]): Point => at(out * side + dx, up))
    pole(s, bend(0), metal, 8 * k, { smooth: true })
    s.line(bend(-2).slice(1, 3), gleam, 2 * k)
    s.circle(...at(48 * side, 6), 6 * k, metal, { line: 2.5 })
    s.circle(...at(48 * side - 2, 8), 2 * k, gleam)
  }
  pole(s, [at(0, 100), at(0, 14)], dark, 7 * k)
  s.circle(...at(0, 12), 5.5 * k, dark, { line: 2.5, edge: s.edge(metal, 0.26) })
  s.ellipse(...at(0, 58), 27 * k, 6 * k, null, { line: 5 * k + 4, edge: s.edge(metal) })
  s.ellipse(...at(0, 58), 27 * k, 6 * k, null, { line: 5 * k - 1, edge: metal })
  leg(-1)
  leg(1)

  s.ellipse(...at(0, 134), 52 * k, 10 * k, s.edge(metal, 0.5))
  for (const [dx, up, tall] of [
    [-24, 126, 40],
    [24, 126, 42],
    [0, 124, 56],
  ])
    flame(s, ...at(dx, up), tall * k)

  const [rx, ry] = [54 * k, 11 * k]
  const front = (ctx: Ctx) => ctx.ellipse(...at(0, 134), rx, ry, 0, Math.PI, 0, true)
  solid(
    s,
    ctx => {
      front(ctx)
      ctx.bezierCurveTo(...at(50, 104), ...at(24, 92), ...at(0, 92))
      ctx.bezierCurveTo(...at(-24, 92), ...at(-50, 104), ...at(-54, 134))
    },
    metal,
    () => {
      s.blob([at(22, 130), at(18, 106), at(-16, 92), at(30, 80), at(70, 110), at(60, 136)], dark)
      s.line([at(-40, 118), at(-33, 108), at(-22, 101)], gleam, 5 * k, { smooth: true })
      s.ellipse(...at(0, 134), rx, ry + 9 * k, null, { line: 2.5 * k, edge: s.edge(metal, 0.24) })
    },
  )
  // The rim, its end towards the light the brightest.
  path(s, front, null, { line: 8 * k + 4, edge: s.edge(metal) })
  path(s, front, null, { line: 8 * k - 1, edge: s.shade(metal, 0.22) })
  s.line([at(-44, 127), at(-28, 124.5), at(-10, 123.5)], s.shade(metal, 0.6), 2.5 * k, { smooth: true })
}

/** A leg's course from the bowl to its foot. */
const LEG: Point[] = [[18, 104], [23, 62], [32, 28], [46, 6]]
