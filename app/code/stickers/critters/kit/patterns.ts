// Stripes, spots and patches, to be painted `inside` an animal. Chance comes from fixed seeds and is drawn
// in a fixed order: saved movies would otherwise open with their spots in other places.
import { traceSpline } from '../../../core/canvas'
import { seeded } from '../../../core/chance'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { INK, lineOn, type Pen } from '../../kit'
import { isDark } from './faces'
import { blob, type CritterShape } from './shapes'

/** A wide dashed line along the points: each dash is a stripe across a tail, a leg or a body. */
export function bands(
  { ctx }: Pen,
  points: readonly Point[],
  width: number,
  color: string,
  dash: readonly number[],
  offset = 0,
) {
  ctx.save()
  ctx.beginPath()
  traceSpline(ctx, points)
  ctx.setLineDash(dash)
  ctx.lineDashOffset = offset
  ctx.lineCap = 'butt'
  ctx.lineWidth = width
  ctx.strokeStyle = color
  ctx.stroke()
  ctx.restore()
}

/** Whether even a line of ink would be lost on this coat. */
export const isBlack = (coat: string) => lineOn(coat) !== INK

/** Such as a wing's vein: bolder on a dark coat, and white on a black one. */
export function faintLine(g: Pen, points: readonly Point[], coat: string, lw: number, alpha: number) {
  if (isBlack(coat)) g.line(points, '#ffffff', lw, { alpha: alpha - 0.08 })
  else g.line(points, INK, lw, { alpha: isDark(coat) ? alpha + 0.14 : alpha })
}

export type Box = readonly [left: number, top: number, right: number, bottom: number]

/** Calls `spot` all over the box, about `step` apart, with random numbers to draw its size from. */
export function scatter(
  seed: number,
  [left, top, right, bottom]: Box,
  step: number,
  spot: (x: number, y: number, chance: () => number) => void,
) {
  const chance = seeded(seed)
  const jitter = () => (chance() - 0.5) * step * 0.55
  for (let y = top, row = 0; y <= bottom; y += step * 0.84, row++)
    for (let x = row % 2 ? left + step / 2 : left; x <= right; x += step)
      spot(x + jitter(), y + jitter(), chance)
}

/** An uneven patch, like a cow's. */
export function lumpy(
  x: number,
  y: number,
  radius: number,
  chance: () => number,
  color?: string,
  squash = 1,
): CritterShape {
  const points = Array.from({ length: 7 }, (_, i): Point => {
    const angle = (i / 7) * TAU + 0.5 * chance()
    const reach = radius * (0.72 + 0.5 * chance())
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * squash]
  })
  return blob(points, color)
}
