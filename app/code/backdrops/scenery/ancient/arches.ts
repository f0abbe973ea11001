// Round-topped openings, and walls with openings right through them.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import { path } from '../buildings'
import type { Trace } from '../buildings/outline'
import { paintPath, type RectOptions, type ScenePainter } from '../../painter'

/** Adds an opening to the path being built; (x, y) is the middle of its foot. A low one is all curve. */
export function archPath(ctx: Ctx, x: number, y: number, w: number, h: number) {
  const rise = Math.min(w / 2, h)
  ctx.moveTo(x - w / 2, y)
  ctx.lineTo(x - w / 2, y - h + rise)
  ctx.ellipse(x, y - h + rise, w / 2, rise, 0, Math.PI, TAU)
  ctx.lineTo(x + w / 2, y)
  ctx.closePath()
}

export interface PiercedOptions {
  line?: number
  edge?: string
  /** How much of the wall's thickness shows round the inside of each opening. */
  depth?: number
  inside?: string
}

/** A wall that shows what was painted behind it through its openings. */
export function pierced(
  s: ScenePainter,
  outer: Trace,
  holes: Trace,
  color: string,
  { line = 4, edge = s.edge(color), depth = 0, inside = s.edge(color, 0.16) }: PiercedOptions = {},
) {
  if (depth > 0) s.clip(holes, () => path(s, holes, null, { line: depth * 2, edge: inside }))
  const { ctx } = s
  ctx.save()
  ctx.beginPath()
  outer(ctx)
  holes(ctx)
  ctx.fillStyle = color
  ctx.fill('evenodd')
  ctx.restore()
  paintPath(ctx, null, { line, edge })
}

/** A round-topped opening that shows how thick its wall is; (x, y) is the middle of its foot. */
export function archedHole(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  options?: RectOptions,
) {
  path(s, ctx => archPath(ctx, x, y, w, h), s.edge(color, 0.2), options)
  path(s, ctx => archPath(ctx, x + 0.08 * w, y - 1, 0.72 * w, h - 0.26 * w), color)
}
