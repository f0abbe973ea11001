// What the scenery of rooms, houses and storybook things is drawn with: outlines of any form, poles, stars
// and hearts, and soft light.
import { type Ctx, traceHeart } from '../../../core/canvas'
import { H, W } from '../../../core/config'
import { lerp, TAU } from '../../../core/numbers'
import { type Point, starPoints } from '../../../core/points'
import { type EdgeOptions, type Paint, paintPath, type ScenePainter, softly } from '../../painter'
import { lightFalls } from '../../painter/sunlight'

/** Adds an outline to the path being built, and paints nothing. */
export type Trace = (ctx: Ctx) => void

/** The outline through the corners. */
export const polygon =
  (corners: readonly Point[]): Trace =>
  ctx => {
    for (const [x, y] of corners) ctx.lineTo(x, y)
    ctx.closePath()
  }

export const oval = (x: number, y: number, rx: number, ry = rx, turn = 0): Trace => ctx => ctx.ellipse(x, y, rx, ry, turn, 0, TAU)

/** From its top left corner. */
export const box = (x: number, y: number, w: number, h: number, radius: number | number[] = 0): Trace => ctx => ctx.roundRect(x, y, w, h, radius)

/** Any outline, filled and edged. Without a colour only the edge shows, in the edge colour named. */
export function path(s: ScenePainter, trace: Trace, color: Paint, options?: EdgeOptions) {
  s.ctx.beginPath()
  trace(s.ctx)
  paintPath(s.ctx, color, options)
}

/** A solid thing: its colour, the light and shade that `forms` paints inside it, and its edge over both. */
export function solid(
  s: ScenePainter,
  trace: Trace,
  color: string,
  forms: () => void,
  { line = 4, edge = s.edge(color), alpha }: EdgeOptions = {},
) {
  s.ctx.save()
  if (alpha !== undefined) s.ctx.globalAlpha *= alpha
  path(s, trace, color)
  s.clip(trace, forms)
  path(s, trace, null, { line, edge })
  s.ctx.restore()
}

/** A plump thing lit from above and from the sun's side, with a rim of shade `deep` wide on the other. */
export const plump = (
  s: ScenePainter,
  trace: Trace,
  color: string,
  deep: number,
  options?: EdgeOptions,
  forms?: () => void,
) =>
  solid(
    s,
    trace,
    s.edge(color, 0.09),
    () => {
      s.ctx.save()
      s.ctx.translate(-deep * lightFalls(s.ctx), -deep)
      path(s, trace, color)
      s.ctx.restore()
      forms?.()
    },
    { edge: s.edge(color), ...options },
  )

/** A straight or smooth line with a darker rim: posts, masts, pipes, legs, stalks. */
export function pole(
  s: ScenePainter,
  points: readonly Point[],
  color: string,
  width = 10,
  { smooth = false, edge = s.edge(color) }: { smooth?: boolean; edge?: string } = {},
) {
  s.line(points, edge, width + 5, { smooth })
  s.line(points, color, width, { smooth })
}

/** A slender point whose base has its middle on (x, y): an icicle for `dir` 1, a thorn for -1. */
export function spike(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  dir: 1 | -1 = 1,
  options: EdgeOptions = {},
) {
  const tip = y + h * dir
  const bend = y + h * dir * 0.5
  solid(
    s,
    ctx => {
      ctx.moveTo(x - w / 2, y)
      ctx.quadraticCurveTo(x - 0.12 * w, bend, x, tip)
      ctx.quadraticCurveTo(x + 0.12 * w, bend, x + w / 2, y)
      ctx.closePath()
    },
    color,
    () =>
      path(
        s,
        ctx => {
          ctx.moveTo(x + 0.12 * w, y)
          ctx.quadraticCurveTo(x + 0.02 * w, bend, x, tip)
          ctx.lineTo(x + w / 2, tip)
          ctx.lineTo(x + w / 2, y)
        },
        s.edge(color, 0.08),
      ),
    options,
  )
}

export interface StarOptions extends EdgeOptions {
  /** How far the inner corners lie from the middle, in radii. */
  inner?: number
  points?: number
  rot?: number
}

export const star = (
  s: ScenePainter,
  x: number,
  y: number,
  radius: number,
  color: Paint,
  { inner = 0.46, points = 5, rot, ...rest }: StarOptions = {},
) => s.shape(starPoints(x, y, radius, radius * inner, points, rot), color, rest)

/** A four-pointed glint. */
export const sparkle = (
  s: ScenePainter,
  x: number,
  y: number,
  radius: number,
  color = '#ffffff',
  alpha = 0.95,
) => star(s, x, y, radius, color, { inner: 0.2, points: 4, alpha })

export const heart = (
  s: ScenePainter,
  x: number,
  y: number,
  size: number,
  color: Paint,
  options?: EdgeOptions,
) => path(s, ctx => traceHeart(ctx, x, y, size), color, options)

/** A soft oval of light, or of shade when its colour is dark. The colour is "red,green,blue". */
export function pool(
  s: ScenePainter,
  x: number,
  y: number,
  rx: number,
  ry: number,
  rgb = '255,240,180',
  alpha = 0.5,
) {
  const light = s.ctx.createRadialGradient(0, 0, 0, 0, 0, rx)
  softly(light, opacity => `rgba(${rgb},${alpha * opacity})`)
  s.ctx.save()
  s.ctx.translate(x, y)
  s.ctx.scale(1, ry / rx)
  s.ctx.fillStyle = light
  s.ctx.fillRect(-rx, -rx, rx * 2, rx * 2)
  s.ctx.restore()
}

/** Shades the picture towards its corners: caves, streets at night, old paper. */
export function vignette(s: ScenePainter, rgb = '27,16,53', alpha = 0.3, inner = 0.4) {
  const reach = Math.hypot(W, H) / 2
  const shade = s.ctx.createRadialGradient(W / 2, H / 2, reach * inner, W / 2, H / 2, reach)
  softly(shade, opacity => `rgba(${rgb},${alpha * (1 - opacity)})`)
  s.rect(0, 0, W, H, shade)
}

/** The height at x of a line such as `hills` returns; before its first point the first span runs on. */
export function groundAt(points: readonly Point[], x: number): number {
  if (points.length === 1) return points[0][1]
  const i = points.findIndex((point, at) => at > 0 && point[0] >= x)
  if (i < 0) return points[points.length - 1][1]
  const [[x0, y0], [x1, y1]] = [points[i - 1], points[i]]
  return lerp(y0, y1, (x - x0) / Math.max(1, x1 - x0))
}

/** Points measured from (x, y), the second number upwards, in units of k. */
export const from =
  (x: number, y: number, k: number) =>
  (dx: number, up: number): Point => [x + dx * k, y - up * k]

/** A round pipe or rail with light along it. */
export function pipe(s: ScenePainter, points: readonly Point[], color: string, width: number, smooth = false) {
  pole(s, points, color, width, { smooth })
  s.line(points.map(([x, y]): Point => [x - 0.2 * width * lightFalls(s.ctx), y - 0.2 * width]), s.shade(color, 0.45), 0.26 * width, { smooth })
}

/** A thing of white china or linen, whose shade is blue where `plump` would make it grey. */
export const china = (s: ScenePainter, trace: Trace, deep: number, { line = 4, edge = '#b9d6e6' }: EdgeOptions = {}) =>
  solid(s, trace, '#e1edf6', () => s.placed(-deep * lightFalls(s.ctx), -deep, {}, () => path(s, trace, '#ffffff')), { line, edge })

/** The outline of an opening with a round top, from its top left corner. */
export const arched = (x: number, y: number, w: number, h: number) => box(x, y, w, h, [w / 2, w / 2, 0, 0])

/** The corners of a diamond that reaches `rx` to either side of its middle and `ry` up and down. */
export const diamond = (x: number, y: number, rx: number, ry = rx): Point[] => [[x, y - ry], [x + rx, y], [x, y + ry], [x - rx, y]]
