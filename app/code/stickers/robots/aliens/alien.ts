// A whole alien: a big head on a little space suit, with two or four arms, on legs, tentacles or a blob.
import type { Ctx, Point } from '../../../core/util'
import { type Pen, pen } from '../../kit'
import { tilted } from '../../things/kit/frames'
import { type ArmPoints, armPoints, bendPoint, heading } from '../parts/arms'
import { drawBody } from '../parts/bodies'
import { BODY_INFO, type BodyBox, bodyBox } from '../parts/body-shapes'
import { helmet } from '../parts/extras'
import { headBox } from '../parts/head-shapes'
import { dome, lerp2, nodding } from '../parts/pieces'
import { type ArmPose, drawZzz, poseFor, type RobotPose } from '../poses'
import { CENTRE, GROUND, onSide, SIDES } from '../sheet'
import { alienHead, headBack } from './heads'
import type { AlienSpec } from './maker'

/** Each is drawn from the ground under the alien; `hip` is the height of the body's lower edge. */
const LEGS: Record<AlienSpec['legs']['type'], (g: Pen, a: AlienSpec, hip: number, P: RobotPose) => void> = {
  legs(g, { legs, body, colors: C }, hip, P) {
    for (const side of SIDES) {
      const [x, lift] = [side * Math.min(legs.gap, 0.6 * body.w), onSide(P.feet, side)]
      g.limb([[x, hip - 6], [x + 2 * side, -12 - lift]], 15, C.body2)
      dome(g, x + 6 * side, -lift, 20, 14, C.accent)
    }
  },
  tentacles(g, { skin }, hip, P) {
    g.limb([[0, hip - 8], [-5, -22], [8, -8], [20, -13]], 12, skin)
    for (const side of SIDES) {
      const lift = onSide(P.feet, side)
      g.limb([[13 * side, hip - 8], [24 * side, -22], [40 * side, -8 - 0.4 * lift], [60 * side, -13 - lift]], 12, skin)
    }
  },
  blob(g, { body, skin }, hip, { feet: [left, right] }) {
    const w = 0.7 * body.w
    g.blob([
      [-w, hip - 12], [w, hip - 12], [w + 22 + right, -9], [w + 6, 0], [-w - 6, 0], [-w - 22 - left, -9],
    ], skin, { tension: 0.7 })
  },
}

/** The first `t` of a bent limb, as a bent limb. */
const cutLimb = ([a, b, c]: ArmPoints, t: number) => [a, lerp2(a, b, t), bendPoint(a, b, c, t)]

function alienArm(g: Pen, { arms, skin, colors: C }: AlienSpec, shoulder: Point, side: number, pose: ArmPose) {
  const points = armPoints(shoulder, side, pose, arms.len)
  const [, elbow, hand] = points
  g.limb(points, arms.width, skin)
  if (arms.sleeves) g.limb(cutLimb(points, 0.42), arms.width + 3, C.body, { cap: 'butt', roundStart: true })
  g.at(...hand, () => {
    if (arms.hand !== 'three') return g.circle(0, 4, 10.5, arms.hand === 'mitten' ? C.accent : skin, { lw: 4.5 })
    for (const x of [-7.5, 0, 7.5]) g.circle(x, 11, 5.2, skin, { lw: 3.6 })
    g.circle(0, 2, 8.8, skin, { lw: 4 })
  }, { rot: heading(elbow, hand) - Math.PI / 2 })
}

/** A second pair of arms keeps below the first. */
const LOWER: Partial<Record<ArmPose, ArmPose>> = { up: 'out', wave: 'low', out: 'low', fwd: 'low' }

function alienArms(g: Pen, a: AlienSpec, B: BodyBox, P: RobotPose) {
  const [wide, down] = BODY_INFO[a.body.shape].shoulder
  const [reach, y] = [B.w * wide, B.top + Math.min(B.h * down, 26) + 5]
  for (const side of SIDES) {
    const pose = onSide(P.arms, side)
    if (a.arms.count === 4) alienArm(g, a, [B.x + side * (reach + 3), y + 22], side, LOWER[pose] ?? pose)
    // Straight up, the hands would vanish into its big head.
    alienArm(g, a, [B.x + side * reach, y], side, pose === 'up' ? 'high' : pose)
  }
}

export function paintAlien(ctx: Ctx, a: AlienSpec, look: string) {
  const [g, P] = [pen(ctx, { lw: a.lw }), poseFor(a, look)]
  const B = bodyBox(CENTRE, GROUND - a.legs.h, a.body)
  const H = headBox(CENTRE, B.top + 9 - a.head.ry, a.head.rx, a.head.ry)

  g.at(CENTRE, GROUND, () => LEGS[a.legs.type](g, a, -a.legs.h, P))
  tilted(g, CENTRE, B.bottom, P.lean ?? 0, () => {
    drawBody(g, a, B, P)
    nodding(g, H, P, () => {
      headBack(g, a, H, P)
      alienHead(g, a, H, P)
      if (a.bubble) helmet(g, H, a.colors.trim)
    })
    alienArms(g, a, B, P)
    if (P.zzz) drawZzz(g, H.x + 0.9 * H.rx + 16, H.top - 4)
  })
}
