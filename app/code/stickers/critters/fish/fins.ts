// The fins of fish: on the tail, on the back, under the belly and at the side.
import { lerp, type Point } from '../../../core/util'
import { darker, INK, type Pen } from '../../kit'
import { blob, FLAT, inside, paintMerged, plus, poly, rad } from '../kit'
import { evenly, type FishFrame } from './body'
import type { DorsalType, Fish, FishTailType } from './settings'

const finColor = (fish: Fish) => fish.fins.color || darker(fish.fur, 0.12)

const ray = (g: Pen, from: Point, to: Point) => g.line([from, to], INK, 3.2, { alpha: 0.28 })

// ---------------------------------------------------------------- the tail

/** From the top of its root round to the bottom, in its own length and depth. */
export const TAILS: Record<FishTailType, readonly Point[]> = {
  fork: [[0.6, -0.42], [1, -0.5], [0.56, 0], [1, 0.5], [0.6, 0.42]],
  fan: [[0.7, -0.46], [1, -0.2], [1, 0.2], [0.7, 0.46]],
  moon: [[0.44, -0.26], [1, -0.5], [0.66, 0], [1, 0.5], [0.44, 0.26]],
  shark: [[0.5, -0.34], [1.1, -0.64], [0.64, -0.04], [0.84, 0.36], [0.36, 0.16]],
  veil: [[0.5, -0.48], [1, -0.62], [0.82, -0.08], [1.02, 0.52], [0.5, 0.56]],
  round: [[0.5, -0.4], [1, 0], [0.5, 0.4]],
}

export function drawTailFin(g: Pen, { fish, k, deep, swing, P, half }: FishFrame) {
  const { type, ang = 0, color = finColor(fish), tip } = fish.tail
  if (type === 'none') return
  const [L, D] = [fish.tail.len * k, fish.tail.deep * k]
  const root = (lerp(...half(1), 0.5) * deep) / 2
  const at = ([x, y]: Point): Point => [x * L, y * D]
  const soft = type === 'veil' || type === 'round' || type === 'fan'
  const fin = [blob([[-8, -root], ...TAILS[type].map(at), [-8, root]], color, soft ? 0.95 : 0.55)]

  const draw = () => {
    paintMerged(g, fin)
    inside(g, fin, () => {
      for (const side of [-1, 1]) ray(g, at([0.3, 0.1 * side]), at([0.78, 0.26 * side]))
      if (tip) g.rect(0.66 * L, -200, 200, 400, 0, tip, FLAT)
    })
  }
  g.at(...P(0.98, 0), draw, { rot: rad(ang + 15 * swing) })
}

// ---------------------------------------------------------------- the back

/** Where a back fin stands: from A to B, which are `d` apart, and `hi` tall. */
interface Ridge {
  A: Point
  B: Point
  d: number
  hi: number
}

/** The edge of each between its two feet. */
export const DORSALS: Record<DorsalType, (ridge: Ridge, frame: FishFrame) => Point[]> = {
  fin: ({ A, B, d, hi }, { k }) => [plus(A, [0.34 * d, -hi]), [B[0] + 6 * k, (A[1] + B[1] - hi) / 2]],
  shark: ({ A, B, d, hi }) => [
    plus(A, [0.56 * d, -0.6 * hi]), plus(A, [1.3 * d, -hi]), plus(B, [0.04 * d, -0.32 * hi]),
  ],
  tall: ({ A, B, d, hi }) => [
    plus(A, [0.3 * d, -0.7 * hi]), plus(A, [1.5 * d, -hi]), plus(B, [0.2 * d, -0.3 * hi]),
  ],
  long: ({ hi }, { fish: { dorsal }, back }) =>
    evenly(dorsal.at, dorsal.to, 12, (along, share) =>
      plus(back(along), [0, -0.5 - 0.5 * Math.sin(Math.PI * share)], hi),
    ),
  spiky({ B, hi }, { fish: { dorsal }, back }) {
    const zigzag = evenly(dorsal.at, dorsal.to, 2 * (dorsal.n || 5), back).slice(0, -1)
    return [...zigzag.map((foot, i) => plus(foot, i % 2 ? [4, -hi] : [0, -0.4 * hi])), plus(B, [0, -0.3 * hi])]
  },
}

export function drawBackFin(g: Pen, frame: FishFrame) {
  const { fish, k, back } = frame
  const { type, at, to, high, color = finColor(fish), tip } = fish.dorsal
  if (type === 'none') return
  const [A, B, hi] = [back(at), back(to), high * k]
  const sunk = (foot: Point) => plus(foot, [0, 14 * k])
  const edge = [sunk(A), ...DORSALS[type]({ A, B, d: B[0] - A[0], hi }, frame), sunk(B)]
  const fin = [type === 'spiky' ? poly(edge, color) : blob(edge, color, type === 'fin' ? 0.9 : 0.6)]
  paintMerged(g, fin)
  inside(g, fin, () => {
    if (tip) g.rect(-400, A[1] - 1.4 * hi, 800, 0.66 * hi, 0, tip, FLAT)
    if (type === 'shark' || hi < 20) return
    const feet = evenly(at, to, Math.ceil((B[0] - A[0]) / 22), back).slice(1, -1)
    for (const foot of feet) ray(g, foot, plus(foot, [0.3, -0.72], hi))
  })
}

// ---------------------------------------------------------------- the small fins

export function drawBellyFins(g: Pen, { fish, k, belly }: FishFrame) {
  const fin = (along: number, s: number, front: number, tips: Point[], rear: number) => {
    const edge: Point[] = [[front * s, -8], ...tips.map(tip => plus([0, 0], tip, s)), [rear * s, -8]]
    return s && blob(edge.map(point => plus(belly(along), point)), finColor(fish), 0.85)
  }
  paintMerged(g, [
    fin(0.42, 26 * k * fish.fins.pelvic, -0.3, [[0.5, 0.9], [1.1, 0.5]], 0.6),
    fin(0.72, 22 * k * fish.fins.anal, -0.5, [[0.3, 0.9], [1.1, 0.3]], 0.7),
  ])
}

const SIDE_FIN: readonly Point[] = [[-0.2, -0.24], [0.6, -0.1], [1.2, 0.34], [0.6, 0.56], [-0.1, 0.2]]

export function drawSideFin(g: Pen, { fish, pose, k, swing, P }: FishFrame) {
  const { pectoral, at = [0.36, 0.3], ang = 0.5, sideColor = finColor(fish) } = fish.fins
  if (!pectoral) return
  const flap = 0.24 * swing - (pose.eyes === 'wide' ? 0.5 : 0)
  const fin = blob(SIDE_FIN.map(point => plus([0, 0], point, 30 * k * pectoral)), sideColor, 0.7)
  g.at(...P(...at), () => paintMerged(g, [fin], { lw: 5.5 }), { rot: ang + flap })
}
