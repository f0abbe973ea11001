// A whole alien: a big head on a little space suit, with two or four arms, on legs, tentacles or a blob.
import type { Ctx } from '../../../core/canvas'
import { heading, mid, type Point } from '../../../core/points'
import { darker, INK, type Pen, pen } from '../../kit'
import { tilted } from '../../things/kit/frames'
import { joined } from '../../things/kit/shapes'
import { type ArmPoints, armPoints, bendPoint, hangs, swung } from '../parts/arms'
import { drawBody } from '../parts/bodies'
import { BODY_INFO, type BodyBox, bodyBox } from '../parts/body-shapes'
import { helmet } from '../parts/extras'
import { headBox } from '../parts/head-shapes'
import { disc, dome, finer, nodding } from '../parts/pieces'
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
    // It glides on a foot that flows out to both sides, and has a frilled hem.
    const [w, l, r] = [0.66 * body.w, 0.66 * body.w + 30 + left, 0.66 * body.w + 30 + right]
    const foot: Point[] = [
      [-w, hip - 12], [w, hip - 12], [w + 6, -24], [r, -13], [r, -1], [0.5 * r, -3], [0, 0], [-0.5 * l, -3],
      [-l, -1], [-l, -13], [-w - 6, -24],
    ]
    g.blob(foot, skin, { tension: 0.8 })
    for (const x of [-0.62 * l, -0.2 * l, 0.2 * r, 0.62 * r])
      g.line([[0.8 * x, -17], [x, -7]], darker(skin, 0.2), 4)
  },
}

/** It covers the first part of the bent arm, and ends in a hem. */
function sleeve(g: Pen, [shoulder, elbow, hand]: ArmPoints, wide: number, color: string) {
  const long = 0.42
  const [bend, cuff] = [mid(shoulder, elbow, long), bendPoint(shoulder, elbow, hand, long)]
  g.limb([shoulder, bend, cuff], wide, color, { cap: 'butt', roundStart: true })
  g.at(...cuff, () => g.line([[0, -wide / 2], [0, wide / 2]], INK, 4.5), { rot: heading(bend, cuff) })
}

function alienArm(g: Pen, { arms, skin, colors: C }: AlienSpec, points: ArmPoints) {
  const [, elbow, hand] = points
  g.limb(points, arms.width, skin)
  if (arms.sleeves) sleeve(g, points, arms.width + 3, C.body)
  g.at(...hand, () => {
    if (arms.hand !== 'three') return g.circle(0, 4, 10.5, arms.hand === 'mitten' ? C.accent : skin, { lw: 4.5 })
    joined(g, [disc(-9.5, 9, 3.8), disc(0, 14, 3.8), disc(9.5, 9, 3.8), disc(0, 3, 8.4)], skin, { lw: 4 })
  }, { rot: heading(elbow, hand) - Math.PI / 2 })
}

/** A second pair of arms keeps below the first. */
const LOWER: Partial<Record<ArmPose, ArmPose>> = { up: 'out', wave: 'low', out: 'low', fwd: 'low' }

function alienArms(g: Pen, a: AlienSpec, B: BodyBox, P: RobotPose) {
  const [wide, down] = BODY_INFO[a.body.shape].shoulder
  const [reach, y] = [B.w * wide, B.top + Math.min(B.h * down, 26) + 5]
  const four = a.arms.count === 4
  for (const side of SIDES) {
    // Hanging arms fan out, so that the suit and every hand show, and none reaches the ground.
    const arm = (out: number, y: number, pose: ArmPose, fan: number) => {
      const len = hangs(pose) ? Math.min(a.arms.len, GROUND - 30 - y) : a.arms.len
      const points = armPoints([B.x + side * out, y], side, pose, len)
      alienArm(g, a, swung(points, hangs(pose) ? -side * fan : 0))
    }
    const pose = onSide(P.arms, side)
    const fan = 0.1 + 0.6 * (1 - wide)
    if (four) arm(reach + 3, y + 22, LOWER[pose] ?? pose, fan)
    // Straight up, the hands would vanish into its big head.
    arm(reach, y, pose === 'up' ? 'high' : pose, four ? fan + 0.4 : fan)
  }
}

export function paintAlien(ctx: Ctx, a: AlienSpec, look: string) {
  const [g, P] = [pen(ctx, { lw: a.lw }), poseFor(a, look)]
  const B = bodyBox(CENTRE, GROUND - a.legs.h, a.body)
  const H = headBox(CENTRE, B.top + 9 - a.head.ry, a.head.rx, a.head.ry)

  g.at(CENTRE, GROUND, () => LEGS[a.legs.type](finer(g), a, -a.legs.h, P))
  tilted(g, CENTRE, B.bottom, P.lean ?? 0, () => {
    drawBody(g, a, B, P, H.bottom + (a.bubble ? 19 : 3))
    nodding(g, H, P, () => {
      headBack(g, a, H, P)
      alienHead(g, a, H, P)
      // The helmet's collar stays under the chin, however wide the head.
      const r = Math.max(H.rx, H.ry) + 15
      if (a.bubble) helmet(g, H.x, H.bottom + 12 - r, r, a.colors.trim)
    })
    alienArms(finer(g), a, B, P)
    // Clear of what grows on its head, or of its helmet.
    const wide = a.eyes.style === 'stalk' || a.antennae.count > 1 || a.bubble
    if (P.zzz) drawZzz(g, H.x + 0.9 * H.rx + (wide ? 50 : 28), H.top - 4)
  })
}
