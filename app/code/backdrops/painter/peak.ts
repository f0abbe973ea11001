// A far mountain, for the painter's own ranges and for the single peaks of the scenery.
import { lerp } from '../../core/numbers'
import type { Point } from '../../core/points'
import type { MaybeColor, Shapes } from './shapes'
import { lightFalls } from './sunlight'

interface Peak {
  left: Point
  tip: Point
  right: Point
  color: string
  snow?: MaybeColor
  /** How far down from the tip the snow reaches. */
  capped?: number
  line?: number
}

/** Where each side has a shoulder: how far up, and how far out in the mountain's width. */
const SHOULDERS = {
  left: [[0.24, 0.006], [0.32, -0.012], [0.54, 0.008], [0.63, -0.014], [0.84, 0.006]],
  right: [[0.9, 0.004], [0.74, -0.012], [0.66, 0.008], [0.44, -0.01], [0.36, 0.01], [0.14, -0.004]],
}

/** The ridge between light and shade, from the tip down: away from the light in the mountain's width, and down. */
const RIDGE = [[0, 0], [-0.012, 0.14], [0.03, 0.3], [0.008, 0.45], [0.055, 0.62], [0.03, 0.78], [0.09, 1.02]]

/** Places across the snow's torn hem, and how far below or above its line each of them lies. */
const HEM = [[0, 0.05], [0.1, -0.2], [0.24, 0.2], [0.36, -0.14], [0.5, 0.28], [0.62, -0.1], [0.74, 0.22], [0.88, -0.2], [1, 0.02]]

/** Clefts in the rock: away from the light in the mountain's width, and from where to where in its height. */
const GULLIES = [[-0.1, 0.38, 0.74], [-0.2, 0.56, 0.94], [0.2, 0.52, 0.88]]

export function farPeak(
  { ctx, clip, edge, shape }: Pick<Shapes, 'ctx' | 'clip' | 'edge' | 'shape'>,
  { left, tip, right, color, snow, capped = 0, line = 0 }: Peak,
) {
  const [w, h] = [right[0] - left[0], left[1] - tip[1]]
  const fall = lightFalls(ctx)
  const from = (dx: number, down: number): Point => [tip[0] + fall * dx * w, tip[1] + down * h]
  const side = ([x, y]: Point, dir: number) => ([up, out]: number[]): Point => [lerp(x, tip[0], up) + dir * out * w, lerp(y, tip[1], up)]
  const outline = [left, ...SHOULDERS.left.map(side(left, -1)), tip, ...SHOULDERS.right.map(side(right, 1)), right]
  shape(outline, color)
  clip(
    ctx => {
      for (const corner of outline) ctx.lineTo(...corner)
    },
    () => {
      if (snow) {
        const deep = capped / h
        const [x0, x1] = [lerp(tip[0], left[0], 1.4 * deep), lerp(tip[0], right[0], 1.4 * deep)]
        const hem = HEM.map(([u, down]): Point => [lerp(x0, x1, u), tip[1] + capped * (1 + down)])
        shape([[x0, tip[1] - 9], ...hem, [x1, tip[1] - 9]], snow)
      }
      const lee: Point[] = [...RIDGE.map(([dx, down]) => from(dx, down)), from(1, 1.02), from(1, 0)]
      const clefts = GULLIES.map(([dx, top, foot]) => [from(dx, top), from(dx + 0.02, lerp(top, foot, 0.5)), from(dx - 0.012, foot), from(dx - 0.02, lerp(top, foot, 0.4))])
      for (const dark of [lee, ...clefts]) shape(dark, '#4f6fb0', { alpha: 0.18 })
    },
  )
  if (line > 0) shape(outline, null, { line, edge: edge(color) })
}
