// Roads that wind away into the kingdom.
import { lerp, type Point, TAU } from '../../../core/util'
import { path } from '../buildings'
import type { ScenePainter } from '../../painter'

/** A road's middle, nearest first, with half its width at every point. */
export type RoadLine = readonly (readonly [x: number, y: number, half: number])[]

export interface RoadLineOptions {
  /** Where it leaves the picture's bottom, and where it vanishes. */
  x?: number
  farX?: number
  farY?: number
  nearW?: number
  farW?: number
  /** How far it swings to the side on its way. */
  sway?: number
  steps?: number
}

export const roadLine = (
  { W, H }: ScenePainter,
  {
    x = W / 2,
    farX = W / 2,
    farY = 400,
    nearW = 420,
    farW = 16,
    sway = 120,
    steps = 48,
  }: RoadLineOptions = {},
): [x: number, y: number, half: number][] =>
  Array.from({ length: steps + 1 }, (_, i) => {
    const u = i / steps
    return [
      lerp(x, farX, u) + Math.sin(1.5 * Math.PI * u) * sway * (1 - u),
      lerp(H + 12, farY, u),
      lerp(nearW, farW, u ** 0.7) / 2,
    ]
  })

export interface RoadOptions {
  /** Cobbled. */
  stones?: boolean
  edge?: string
  /** The colour of a margin along both sides. */
  verge?: string | null
}

/** Paints a road along its line. */
export function road(
  s: ScenePainter,
  line: RoadLine,
  color: string,
  { stones = false, edge = s.edge(color, 0.16), verge = null }: RoadOptions = {},
) {
  const side = (sign: number) => line.map(([x, y, half]): Point => [x + half * sign, y])
  const outline = [...side(-1), ...side(1).toReversed()]
  if (verge) {
    s.ctx.save()
    s.ctx.lineCap = 'butt' // the verge ends where the road does
    for (const sign of [-1, 1]) s.line(side(sign), verge, 16)
    s.ctx.restore()
  }
  s.shape(outline, color, { line: 4, edge })
  if (stones)
    s.clip(
      ctx => {
        for (const corner of outline) ctx.lineTo(...corner)
        ctx.closePath()
      },
      () => cobblesAlong(s, line, s.edge(color, 0.12)),
    )
}

/** Rows of rounded stones that shrink and crowd together with the distance. */
function cobblesAlong(s: ScenePainter, line: RoadLine, color: string) {
  const near = line[0][1]
  let next = near
  for (const [x, y, half] of line.slice(0, -1)) {
    if (y > next || half < 14) continue
    const size = Math.max(3, 0.09 * half)
    const count = Math.max(2, Math.round((2 * half) / (2.6 * size)))
    const shift = Math.round((near - y) / 10) % 2 ? 0.25 : 0.75
    path(
      s,
      ctx => {
        for (let j = 0; j < count; j++) {
          const middle = x - half + ((j + shift) / count) * 2 * half
          ctx.moveTo(middle - 1.15 * size, y)
          ctx.ellipse(middle, y, 1.15 * size, 0.5 * size, 0, Math.PI, TAU)
        }
      },
      null,
      { line: Math.max(1.5, 0.3 * size), edge: color },
    )
    next = y - Math.max(5, 1.1 * size)
  }
}
