// The outlines of robots' heads, and where their edges run, for all that is stuck on them.
import type { Ctx } from '../../../core/canvas'
import { clamp, TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { type Corners, type Tracer, traceBox } from '../../kit'
import type { HeadShape } from '../spec'
import { taper, traceRounded } from './pieces'

export interface HeadBox {
  x: number
  y: number
  rx: number
  ry: number
  top: number
  bottom: number
}

export function headBox(x: number, y: number, rx: number, ry: number): HeadBox {
  return { x, y, rx, ry, top: y - ry, bottom: y + ry }
}

export const shrink = (H: HeadBox, d: number) => headBox(H.x, H.y, H.rx - d, H.ry - d)

/** Adds a box with its corners cut off by `c` along each edge. Bodies come in this shape too. */
export function traceChamfer(ctx: Ctx, x: number, top: number, bottom: number, w: number, c: number) {
  const corners: Point[] = [
    [x - w + c, top], [x + w - c, top], [x + w, top + c], [x + w, bottom - c],
    [x + w - c, bottom], [x - w + c, bottom], [x - w, bottom - c], [x - w, top + c],
  ]
  traceRounded(ctx, corners, 5)
}

/** Adds a tin can whose lid and base bulge by `e`. */
export function traceCan(ctx: Ctx, x: number, top: number, bottom: number, w: number, e: number) {
  ctx.ellipse(x, top + e, w, e, 0, Math.PI, TAU)
  ctx.ellipse(x, bottom - e, w, e, 0, 0, Math.PI)
  ctx.closePath()
}

/** How far a can's lid bulges, as a fraction of the head's half height. */
export const LID = 0.16

const domeCorner = ({ rx, ry }: HeadBox) => Math.max(4, Math.min(rx, 2 * ry - 12))

function box(ctx: Ctx, { x, top, rx, ry }: HeadBox, corners: Corners) {
  traceBox(ctx, x - rx, top, 2 * rx, 2 * ry, corners)
}

export const HEAD_SHAPES: Record<HeadShape, (ctx: Ctx, H: HeadBox) => void> = {
  box: (ctx, H) => box(ctx, H, 0.3 * Math.min(H.rx, H.ry)),
  wide: (ctx, H) => box(ctx, H, 0.5 * H.ry),
  tall: (ctx, H) => box(ctx, H, 0.4 * H.rx),
  tv: (ctx, H) => box(ctx, H, 0.22 * Math.min(H.rx, H.ry)),
  pill: (ctx, H) => box(ctx, H, H.ry),
  dome: (ctx, H) => box(ctx, H, [domeCorner(H), domeCorner(H), 11, 11]),
  round: (ctx, H) => ctx.ellipse(H.x, H.y, H.rx, H.ry, 0, 0, TAU),
  bucket: (ctx, H) => traceRounded(ctx, taper(H.x, H.top, H.rx, H.bottom, 0.72 * H.rx), 13),
  cone: (ctx, H) => traceRounded(ctx, taper(H.x, H.top, 0.6 * H.rx, H.bottom, H.rx), 13),
  chamfer: (ctx, H) => traceChamfer(ctx, H.x, H.top, H.bottom, H.rx, 0.44 * Math.min(H.rx, H.ry)),
  can: (ctx, H) => traceCan(ctx, H.x, H.top, H.bottom, H.rx, LID * H.ry),
}

export const headOutline = (shape: HeadShape, H: HeadBox): Tracer => ctx => HEAD_SHAPES[shape](ctx, H)

/** How far a circle of radius r has fallen away from its tangent, `along` it. */
const fall = (r: number, along: number) => r - Math.sqrt(r ** 2 - clamp(along, 0, r) ** 2)

/** The height of the head's top edge, `dx` to either side of its middle. */
export function headTop(shape: HeadShape, H: HeadBox, dx: number): number {
  const off = Math.abs(dx)
  const drop = fall(1, Math.min(0.98, off / H.rx))
  if (shape === 'round') return H.top + H.ry * drop
  if (shape === 'can') return H.top + LID * H.ry * drop
  if (shape !== 'dome' && shape !== 'pill') return H.top
  const r = shape === 'pill' ? H.ry : domeCorner(H)
  return H.top + fall(r, off - (H.rx - r))
}

/** Half the head's width, `dy` below its middle. */
export function headSide(shape: HeadShape, H: HeadBox, dy: number): number {
  const v = clamp(dy / H.ry, -0.96, 0.96)
  if (shape === 'round') return H.rx * Math.sqrt(1 - v ** 2)
  if (shape === 'bucket') return H.rx * (1 - 0.14 * (v + 1))
  if (shape === 'cone') return H.rx * (0.6 + 0.2 * (v + 1))
  if (shape === 'pill') return H.rx - H.ry * fall(1, Math.abs(v))
  if (shape === 'dome' && v < 0) return H.rx - fall(domeCorner(H), domeCorner(H) - H.ry - dy)
  return H.rx
}
