// The other heads of a hydra or a three-headed dog, each on a neck of its own and in its own mood.
import type { Pen } from '../../kit'
import {
  type CritterPose, type CritterShape, capsule, FLAT, GROUND, inside, paintMerged, plus, rad, taper,
} from '../kit'
import { drawCollar } from './gear'
import { headOn } from './head'
import { neckLength, onNeck } from './necks'
import type { ExtraHead, Quad } from './settings'
import { carriage, chinBelow, type Neck, type QuadSkeleton, reachOut } from './skeleton'

export function extraNeck(sk: QuadSkeleton, { neck, head }: Quad, extra: ExtraHead, pose: CritterPose): Neck {
  const { ang = neck.ang, len = neck.len, tilt = 0, at = [0, 0], rest = [0.5, -1.4] } = extra
  const N0 = plus(sk.N0, at, sk.k)
  if (sk.resting) return { ...sk, N0, HC: plus(sk.HC, rest, sk.R) }
  const { raise, nod } = carriage(pose)
  const [x, y] = reachOut(N0, len * sk.k, ang + raise)
  const nose = (head.tilt ?? 0) + tilt + nod
  const lowest = GROUND - Math.max(sk.R, chinBelow(head, sk.k, nose))
  return { ...sk, N0, HC: [x, Math.min(y, lowest)], headRot: -rad(nose) }
}

function neckShape(neck: Neck, bend: number, color: string): CritterShape {
  const { N0, HC, nb, nh } = neck
  if (!bend) return capsule(N0, nb, HC, nh, color)
  const bow = bend * neckLength(neck)
  return taper([N0, onNeck(neck, 0.64, -bow), onNeck(neck, 0.28, 0.6 * bow), HC], [nb, nh], color)
}

export function drawExtraHead(
  g: Pen,
  sk: QuadSkeleton,
  spec: Quad,
  extra: ExtraHead,
  pose: CritterPose,
  color: string,
  torso: CritterShape,
) {
  const mood: CritterPose = {
    ...pose,
    eyes: pose.eyes === 'open' ? (extra.eyes ?? 'open') : pose.eyes,
    mouth: pose.mouth === 'smile' ? (extra.mouth ?? 'smile') : pose.mouth,
  }
  const neck = extraNeck(sk, spec, extra, pose)
  const throat = neckShape(neck, extra.bend ?? 0, color)
  const head = headOn(g, spec, sk.k, mood, neck)

  if (head.blends) head.back()
  paintMerged(g, [throat, ...head.shapes])
  // Rubs out the outline that the neck's root has left on the shoulder.
  if (extra.front) inside(g, [torso], () => g.circle(...neck.N0, neck.nb + g.lw + 1, color, FLAT))
  for (const gear of spec.extras ?? [])
    if (gear !== 'udder' && gear.type === 'collar') drawCollar(g, neck, sk.k, gear, [throat])
  head.finish()
}
