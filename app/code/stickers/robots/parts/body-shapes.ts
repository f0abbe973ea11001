// The outlines of robots' bodies, and where shoulders, hips and chest lie on each.
import type { Ctx } from '../../../core/canvas'
import { traceBox } from '../../kit'
import type { Body, BodyShape } from '../spec'
import { traceCan, traceChamfer } from './head-shapes'
import { taper, traceRounded } from './pieces'

export interface BodyBox {
  x: number
  y: number
  /** Half its width, but its whole height. */
  w: number
  h: number
  top: number
  bottom: number
}

export function bodyBox(x: number, bottom: number, { w, h }: Pick<Body, 'w' | 'h'>): BodyBox {
  return { x, y: bottom - h / 2, w, h, top: bottom - h, bottom }
}

/** Widths are fractions of the body's half width, and drops from its top are fractions of its height. */
interface BodyInfo {
  shoulder: readonly [wide: number, down: number]
  hip: number
  chest: readonly [down: number, wide: number]
  row: readonly [down: number, wide: number]
}

export const BODY_INFO: Record<BodyShape, BodyInfo> = {
  box: { shoulder: [1, 0.16], hip: 1, chest: [0.4, 0.68], row: [0.78, 0.66] },
  slim: { shoulder: [1, 0.16], hip: 0.9, chest: [0.38, 0.72], row: [0.74, 0.66] },
  can: { shoulder: [1, 0.18], hip: 1, chest: [0.42, 0.7], row: [0.76, 0.66] },
  barrel: { shoulder: [0.94, 0.16], hip: 0.82, chest: [0.42, 0.7], row: [0.76, 0.62] },
  round: { shoulder: [0.84, 0.22], hip: 0.62, chest: [0.44, 0.6], row: [0.76, 0.44] },
  pear: { shoulder: [0.62, 0.14], hip: 0.92, chest: [0.5, 0.54], row: [0.8, 0.64] },
  vee: { shoulder: [1, 0.14], hip: 0.58, chest: [0.36, 0.64], row: [0.74, 0.4] },
  trapezoid: { shoulder: [0.68, 0.14], hip: 0.96, chest: [0.5, 0.54], row: [0.8, 0.68] },
  egg: { shoulder: [0.74, 0.2], hip: 0.7, chest: [0.5, 0.6], row: [0.8, 0.54] },
  bell: { shoulder: [0.68, 0.24], hip: 0.96, chest: [0.46, 0.5], row: [0.8, 0.68] },
  chamfer: { shoulder: [0.98, 0.2], hip: 0.74, chest: [0.44, 0.64], row: [0.76, 0.58] },
  segmented: { shoulder: [1, 0.14], hip: 0.66, chest: [0.3, 0.68], row: [0.86, 0.42] },
}

function box(ctx: Ctx, { x, top, w, h }: BodyBox, round: number) {
  traceBox(ctx, x - w, top, 2 * w, h, round * Math.min(w, h / 2))
}

function barrel(ctx: Ctx, { x, top, bottom, w, h }: BodyBox) {
  const [t, r] = [0.8 * w, Math.min(12, 0.14 * h)]
  // The left side is the right one, upside down.
  for (const [s, from, to] of [[1, top, bottom], [-1, bottom, top]]) {
    ctx.lineTo(x + s * (t - r), from)
    ctx.quadraticCurveTo(x + s * t, from, x + s * (t + 3), from + s * r)
    ctx.bezierCurveTo(
      x + s * 1.1 * w, from + s * 0.34 * h, x + s * 1.1 * w, from + s * 0.66 * h, x + s * (t + 3), to - s * r,
    )
    ctx.quadraticCurveTo(x + s * t, to, x + s * (t - r), to)
  }
  ctx.closePath()
}

function pear(ctx: Ctx, { x, y, top, bottom, w }: BodyBox) {
  const n = 0.56 * w
  ctx.moveTo(x + n - 12, top)
  ctx.quadraticCurveTo(x + n, top, x + n + 2, top + 12)
  ctx.bezierCurveTo(x + n + 6, y, x + w + 4, y, x + w, bottom - 22)
  ctx.quadraticCurveTo(x + w - 2, bottom, x + w - 24, bottom)
  ctx.lineTo(x - w + 24, bottom)
  ctx.quadraticCurveTo(x - w + 2, bottom, x - w, bottom - 22)
  ctx.bezierCurveTo(x - w - 4, y, x - n - 6, y, x - n - 2, top + 12)
  ctx.quadraticCurveTo(x - n, top, x - n + 12, top)
  ctx.closePath()
}

function egg(ctx: Ctx, { x, top, w, h }: BodyBox) {
  ctx.moveTo(x, top)
  ctx.bezierCurveTo(x + 0.75 * w, top, x + 1.05 * w, top + 0.42 * h, x + w, top + 0.66 * h)
  ctx.bezierCurveTo(x + 0.92 * w, top + 1.113 * h, x - 0.92 * w, top + 1.113 * h, x - w, top + 0.66 * h)
  ctx.bezierCurveTo(x - 1.05 * w, top + 0.42 * h, x - 0.75 * w, top, x, top)
  ctx.closePath()
}

function bell(ctx: Ctx, { x, top, bottom, w, h }: BodyBox) {
  const n = Math.min(0.66 * w, 0.6 * h)
  const waist = top + n + (h - n) * 0.45
  ctx.moveTo(x + w - 9, bottom)
  ctx.quadraticCurveTo(x + w, bottom, x + w - 3, bottom - 9)
  ctx.quadraticCurveTo(x + n + 3, waist, x + n, top + n)
  ctx.arc(x, top + n, n, 0, Math.PI, true)
  ctx.quadraticCurveTo(x - n - 3, waist, x - w + 3, bottom - 9)
  ctx.quadraticCurveTo(x - w, bottom, x - w + 9, bottom)
  ctx.closePath()
}

/** A chest and a pelvis, with room for a waist between them. */
function segmented(ctx: Ctx, { x, top, w, h }: BodyBox) {
  traceBox(ctx, x - w, top, 2 * w, 0.6 * h, 0.3 * Math.min(w, 0.3 * h))
  traceBox(ctx, x - 0.7 * w, top + 0.7 * h, 1.4 * w, 0.3 * h, 10)
}

export const BODY_SHAPES: Record<BodyShape, (ctx: Ctx, B: BodyBox) => void> = {
  box: (ctx, B) => box(ctx, B, 0.3),
  slim: (ctx, B) => box(ctx, B, 0.56),
  can: (ctx, B) => traceCan(ctx, B.x, B.top, B.bottom, B.w, Math.min(11, 0.1 * B.h)),
  barrel,
  round: (ctx, B) => ctx.ellipse(B.x, B.y, B.w, B.h / 2, 0, 0, 2 * Math.PI),
  pear,
  vee: (ctx, B) => traceRounded(ctx, taper(B.x, B.top, B.w, B.bottom, 0.58 * B.w), 15),
  trapezoid: (ctx, B) => traceRounded(ctx, taper(B.x, B.top, 0.62 * B.w, B.bottom, B.w), 15),
  egg,
  bell,
  chamfer: (ctx, B) => traceChamfer(ctx, B.x, B.top, B.bottom, B.w, 0.42 * Math.min(B.w, B.h / 2)),
  segmented,
}
