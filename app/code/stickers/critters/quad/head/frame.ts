// The measures of a four-legged head. It is drawn about the centre of its skull, with the nose to the left.
import { clamp } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import { isDark, plus, rad, span, turn } from '../../kit'
import type { Quad } from '../settings'

export interface HeadFrame {
  k: number
  /** A factor on line widths, which grow less than the head does. */
  ks: number
  /** The skull's radius, upright and lengthwise. */
  R: number
  rx: number
  /** The muzzle: the centres and radii of its root and its nose end, how far apart they are, and its slope. */
  base: Point
  tip: Point
  r0: number
  r1: number
  reach: number
  drop: number
  /** Along the muzzle towards the nose, and across it towards the chin. */
  u: Point
  n: Point
  /** The point `along` and `across` the muzzle, from its nose end unless another start is named. */
  P(along: number, across: number, from?: Point): Point
  eyeAt: Point
  eyeSize: number
  /** The colours of the head, of its muzzle and of the very end of that. */
  fur: string
  snout: string
  lips: string
}

export function headFrame({ head, fur: coat }: Quad, k: number): HeadFrame {
  const { muzzle, eye } = head
  const R = head.r * k
  const rx = R * (head.long || 1)
  const drop = rad(muzzle.drop)
  const [u, n] = [turn([-1, 0], -drop), turn([0, 1], -drop)]
  // Even a cat's muzzle peeps out of the skull, or its face would be a ball with a nose painted on.
  const long = Math.max(muzzle.len * k, head.beak || head.trunk ? 0 : rx + (0.14 - muzzle.r1) * R)
  const [base, tip] = [plus([0, 0], u, 0.2 * R), plus([0, 0], u, long)]
  const fur = head.color || coat
  // A pale face leaves the nose end in the fur, a dark one is all round the mouth.
  const mask = head.marks?.find(({ type, color }) => type === 'face' && color && isDark(color))
  return {
    k,
    ks: clamp(R / 34, 0.72, 1.15),
    R,
    rx,
    base,
    tip,
    r0: muzzle.r0 * R,
    r1: muzzle.r1 * R,
    reach: Math.max(1, span(base, tip)),
    drop,
    u,
    n,
    P: (along, across, from = tip) => plus(plus(from, u, along), n, across),
    eyeAt: eye?.at ? plus([0, 0], eye.at, R) : [-0.3 * rx, -0.2 * R],
    eyeSize: (eye?.size || 1) * clamp(R / 31, 0.86, 1.3),
    fur,
    snout: muzzle.color || fur,
    lips: muzzle.tip || mask?.color || muzzle.color || fur,
  }
}

/** A point on the skull's edge, `degrees` back from its top. */
export const earRoot = (R: number, rx: number, degrees: number): Point =>
  [Math.sin(rad(degrees)) * rx, -Math.cos(rad(degrees)) * R]

/** Points given in units of `size`, from an origin. */
export const from = (origin: Point, size: number, points: readonly Point[]) =>
  points.map(point => plus(origin, point, size))
