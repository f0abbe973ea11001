// The timbers that houses are framed with.
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'

/** What all timbers of one house share. */
export interface Frame {
  s: ScenePainter
  beam: string
  thick: number
  line: number
  /** Paints one of the house's windows into a box. */
  pane: (x: number, y: number, w: number, h: number) => void
}

/** One timber from end to end, square cut, `k` times as thick as the others. */
export function frameBeam({ s, beam, thick, line }: Frame, [x0, y0]: Point, [x1, y1]: Point, k = 1) {
  const half = (thick * k) / 2
  const [dx, dy] = [x1 - x0, y1 - y0]
  const length = Math.hypot(dx, dy)
  const [nx, ny] = [(-dy / length) * half, (dx / length) * half]
  const side = (sign: number): Point[] => [
    [x0 + nx * sign, y0 + ny * sign],
    [x1 + nx * sign, y1 + ny * sign],
  ]
  s.shape([...side(1), ...side(-1).toReversed()], beam, { line })
  // Light along the edge that faces up, or to the left.
  const lit = ny * 2 + nx < 0 ? 0.45 : -0.45
  s.line(side(lit), s.shade(beam, 0.16), Math.max(1, 0.2 * thick))
}
