// Noses, from a cat's pink dot to an elephant's trunk with the tusks beside it.
import type { Point } from '../../../../core/points'
import { darker, INK, lighter, type Pen } from '../../../kit'
import {
  type Chain, type CritterPose, capsule, FLAT, isDark, MOUTH, type MouthMode, mid, paintMerged, plus, span, TONGUE,
  taper, turn,
} from '../../kit'
import { CREAM } from '../colors'
import { INNER } from '../lines'
import type { QuadHead } from '../settings'
import { from, type HeadFrame } from './frame'
import { faceLine, GAPES } from './mouth'

export function drawNose(
  g: Pen,
  { P, r1, drop, fur, lips }: HeadFrame,
  { nose, noseColor, noseSize }: QuadHead,
) {
  const rot = -drop

  if (nose === 'dot' || nose === 'pink') {
    const at = P(0.8 * r1, -0.38 * r1)
    const size = r1 * (nose === 'dot' ? 0.44 : 0.3) * (noseSize || 1)
    const [rx, ry] = [Math.max(4.5, size), Math.max(4, 0.84 * size)]
    if (nose === 'pink') return g.ellipse(...at, rx, ry, noseColor || TONGUE, { lw: 3, rot })
    g.ellipse(...at, rx, ry, noseColor || INK, { lw: 0, rot })
    g.shine(...plus(at, [-1.5, -2]), Math.max(1.6, 0.14 * r1), Math.max(1.2, 0.1 * r1), -0.3, 0.6)
  }

  if (nose === 'nostril') {
    const [rx, ry] = [Math.max(2.4, 0.13 * r1), Math.max(3.4, 0.2 * r1)]
    const hole = isDark(lips) ? lighter(lips, 0.3) : INK
    g.ellipse(...P(0.5 * r1, -0.22 * r1), rx, ry, hole, { lw: 0, rot, alpha: 0.8 })
  }

  if (nose === 'pig') {
    g.ellipse(...P(0.8 * r1, -0.05 * r1), 0.46 * r1, 0.92 * r1, noseColor || darker(fur, 0.1), { lw: 4.5, rot })
    for (const hole of [-0.3, 0.3])
      g.ellipse(...P(0.82 * r1, (hole - 0.05) * r1), 0.13 * r1, 0.2 * r1, INK, { lw: 0, rot, alpha: 0.75 })
  }
}

/** They stick out from behind the muzzle: across it they would scribble over nose and mouth. */
export function whiskers(g: Pen, { P, r1, k }: HeadFrame) {
  const root = P(0.4 * r1, 0.1 * r1)
  for (const end of from(root, 0.6 * r1 + 25 * k, [[-1, -0.2], [-1.02, 0.2], [-0.82, 0.58]]))
    g.line([root, plus(mid(root, end), [0, -2 * k]), end], INK, 2.4, { smooth: true })
}

// ---------------------------------------------------------------- trunk and tusks

const TRUNK_LENGTH = 92

const TRUNKS: Record<'up' | 'down' | 'limp' | 'rest', readonly Point[]> = {
  up: [[0, 0], [-24, 8], [-52, -6], [-60, -36], [-46, -56]],
  down: [[0, 0], [-12, 26], [-10, 58], [-18, 82], [-36, 90]],
  limp: [[0, 0], [-14, 20], [-22, 42], [-34, 58], [-52, 62]],
  rest: [[0, 0], [-14, 12], [-40, 16], [-62, 6], [-56, -10]],
}

/** It is raised to trumpet, hangs straight from a bowed head, and curls on the ground while its owner lies. */
export function trunkShape({ tip, r1, k, fur }: HeadFrame, len: number | undefined, pose: CritterPose): Chain {
  const raised = GAPES[pose.mouth] > 0 || pose.head === 'up'
  const held = raised ? 'up' : pose.eyes === 'sad' ? 'limp' : 'down'
  const points = TRUNKS[pose.gait === 'lie' ? 'rest' : held]
  return taper(from(tip, ((len || TRUNK_LENGTH) * k) / TRUNK_LENGTH, points), [r1, 0.46 * r1], fur)
}

/** All four lie below the tusk, where there is one. A curled one hangs lower. */
export function trunkCreases(g: Pen, { r1 }: HeadFrame, { points }: Chain, tusks: QuadHead['tusks']) {
  const places = tusks?.curl ? [0.6, 0.7, 0.8, 0.9] : tusks ? [0.42, 0.53, 0.64, 0.75] : [0.3, 0.45, 0.6, 0.75]
  for (const t of places) {
    const i = Math.round(t * (points.length - 1))
    const [dx, dy] = plus(points[i + 1], points[i], -1)
    const out = (0.7 * r1 * (1 - 0.54 * t)) / span(points[i], points[i + 1])
    g.line([plus(points[i], [-dy, dx], out), plus(points[i], [-dy, dx], 0.1 * out)], INK, 3, { alpha: 0.35 })
  }
}

/** Lets the trunk run out of the brow in one line. */
export const trunkBridge = ({ R, r1, fur }: HeadFrame, { points }: Chain) =>
  capsule([-0.3 * R, 0.05 * R], 0.68 * R, points[6], 0.87 * r1, fur)

export function mouthUnderTrunk(g: Pen, H: HeadFrame, mode: MouthMode) {
  const at = (points: readonly Point[]) => from(H.tip, H.r1, points)
  const corner = mode === 'frown' ? 0.75 : mode === 'flat' ? 0.35 : -0.1
  if (GAPES[mode])
    g.blob(at([[0.7, 0.4], [1.4, 0.25], [2, -0.15], [1.65, 0.95]]), MOUTH, { lw: 4, tension: 0.8 })
  else g.line(at([[0.7, 0.45], [1.4, 0.38], [1.9, corner]]), faceLine(H), 4 * H.ks, { smooth: true })
}

/** They grow from beside the trunk. Lying down lifts them, or they would stick in the ground. */
export function longTusk(g: Pen, H: HeadFrame, { tusks }: QuadHead, pose: CritterPose, side: 'near' | 'far') {
  if (!tusks) return
  const { P, r1, k, fur } = H
  const near = side === 'near'
  const curve: Point[] = [[0, 0], [-0.28, 0.62], [-0.8, 0.72], [-1.05, tusks.curl ? 0.2 : 0.46]]
  const lifted = curve.map(point => turn(point, pose.gait === 'lie' ? 0.55 : near ? 0 : 0.1))
  const points = from(P(0.1 * r1, (near ? 0.5 : -0.3) * r1), (tusks.len || 46) * k, lifted)
  paintMerged(g, [taper(points, [(near ? 0.36 : 0.34) * r1, 1.5], near ? CREAM : darker(CREAM, 0.12))], INNER)
  if (!near) return
  // The lip hangs over its root, or it would seem stuck on the cheek.
  const [x, y] = plus(points[0], [0.1 * r1, -0.34 * r1])
  g.circle(x, y, 0.62 * r1, fur, FLAT)
  g.path(ctx => ctx.arc(x, y, 0.62 * r1, 0.08 * Math.PI, 0.92 * Math.PI), null, { lw: 4 })
}
