// What the sea leaves on the sand.
import { type Ctx, traceSpline } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import { type Point, starPoints } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { strokes, times } from '../buildings/blocks'
import { path, plump } from '../buildings/outline'
import { shadow } from './ground'

/** Lies flat round (x, y); unturned, one arm points up. */
export function starfish(s: ScenePainter, x: number, y: number, r: number, color: string, turn = 0) {
  const arms = (down: number) => (ctx: Ctx) => traceSpline(ctx, starPoints(x, y + down, r, 0.46 * r, 5, turn - Math.PI / 2), true)
  path(s, arms(4), '#5a3a10', { alpha: 0.16 })
  plump(s, arms(0), color, 0.1 * r, { line: 2.5 })
  const spot = s.shade(color, 0.55)
  s.circle(x, y, 0.12 * r, spot)
  for (const a of times(5, i => turn + (i / 5) * TAU))
    for (const reach of [0.36, 0.64]) s.circle(x + Math.sin(a) * reach * r, y - Math.cos(a) * reach * r, 0.07 * r, spot)
}

/** A ribbed fan that opens upwards from its hinge at (x, y). */
export function shell(s: ScenePainter, x: number, y: number, r: number, color: string, ridges = 3) {
  const rim = (i: number, reach = r): Point => {
    const a = Math.PI * (1.19 + (0.62 * i) / (ridges + 1))
    return [x + Math.cos(a) * reach, y + Math.sin(a) * reach]
  }
  const edge = s.edge(color, 0.26)
  shadow(s, x + 2, y + 1, 0.9 * r, 0.24 * r, 0.16, '#5a3a10')
  s.rect(x - 0.32 * r, y - 0.26 * r, 0.64 * r, 0.36 * r, s.edge(color, 0.08), { line: 2, edge, radius: 2 })
  path(s, ctx => {
    ctx.moveTo(x, y)
    ctx.lineTo(...rim(0))
    for (let i = 0; i <= ridges; i++) ctx.quadraticCurveTo(...rim(i + 0.5, 1.32 * r), ...rim(i + 1))
    ctx.closePath()
  }, color, { line: 2, edge })
  strokes(s, times(ridges, i => [x, y, ...rim(i + 1)]), s.edge(color, 0.16), 1.5)
}
