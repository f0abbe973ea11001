// High mountains seen from near by.
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { lightFalls } from '../../painter/sunlight'
import { polygon, solid } from '../buildings/outline'

/** In the mountain's width from its middle, and in its height. */
const CRAGS = {
  outline: [
    [-0.5, 0], [-0.36, 0.3], [-0.31, 0.35], [-0.22, 0.6], [-0.17, 0.64], [-0.07, 0.9], [0, 1],
    [0.08, 0.86], [0.12, 0.82], [0.2, 0.58], [0.25, 0.55], [0.36, 0.26], [0.5, 0],
  ],
  snow: [
    [-0.3, 1.1], [-0.3, 0.6], [-0.2, 0.56], [-0.13, 0.64], [-0.11, 0.53], [-0.04, 0.67], [0.02, 0.54],
    [0.07, 0.66], [0.14, 0.55], [0.16, 0.62], [0.3, 0.58], [0.3, 1.1],
  ],
  shade: [[0, 1], [-0.015, 0.84], [0.035, 0.72], [0.005, 0.56], [0.08, 0.4], [0.05, 0.24], [0.13, 0], [0.6, 0], [0.3, 1]],
  gullies: [
    [[-0.18, 0.54], [-0.19, 0.44], [-0.15, 0.34], [-0.2, 0.08], [-0.1, 0.34], [-0.145, 0.46]],
    [[-0.31, 0.35], [-0.34, 0.06], [-0.27, 0.22]],
    [[-0.04, 0.42], [-0.07, 0.26], [-0.05, 0.06], [-0.02, 0.26]],
    [[0.25, 0.55], [0.22, 0.36], [0.29, 0.1], [0.27, 0.34]],
  ] as Point[][],
} satisfies Record<string, Point[] | Point[][]>

/** A `peak` near enough to show its shoulders and gullies. */
export function craggyPeak(s: ScenePainter, x: number, y: number, w: number, h: number, color: string, { lean = 0, snow = '#ffffff' } = {}) {
  const at = (points: readonly Point[]) => points.map(([dx, up]): Point => [x + (dx + lean * up) * w, y - up * h])
  const lee = CRAGS.shade.map(([dx, up]): Point => [dx * lightFalls(s.ctx), up])
  solid(s, polygon(at(CRAGS.outline)), color, () => {
    s.shape(at(CRAGS.snow), snow)
    for (const dark of [lee, ...CRAGS.gullies]) s.shape(at(dark), '#4f6fb0', { alpha: 0.2 })
  }, { line: 0 })
}
