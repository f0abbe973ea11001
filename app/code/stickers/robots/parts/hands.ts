// Robots' hands. Each is drawn for an arm 16 wide, hanging down from its wrist at (0, 0).
import { clamp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { INK, type Pen, pen } from '../../kit'
import { joined } from '../../things/kit/shapes'
import { SIDES } from '../sheet'
import type { Arms, HandType, RobotColors } from '../spec'
import { disc, polar, RED, SILVER, taper, WHITE } from './pieces'

/** `inner` is the side that the thumb is on. */
export const HANDS: Record<HandType, (g: Pen, C: RobotColors, inner: number) => void> = {
  claw(g, C) {
    g.rect(-9, -8, 18, 14, 3, C.joint, { lw: 0.8 * g.lw })
    for (const s of SIDES) g.limb([[6 * s, 6], [19 * s, 13], [6 * s, 28]], 6.5, C.hand, { lw: 0.8 * g.lw })
  },
  grabber(g, C) {
    for (const d of [-9, 0, 9]) g.limb([[0.8 * d, 6], [1.3 * d, 22]], 6, C.hand, { lw: 0.8 * g.lw })
    g.rect(-12, -5, 24, 13, 4, C.joint)
  },
  magnet(g) {
    g.limb([[-11, 24], [-11, 9], [-6, 1], [6, 1], [11, 9], [11, 24]], 9, RED, { cap: 'butt' })
    for (const s of SIDES) g.rect(11 * s - 6.6, 18, 13.2, 9, 2, SILVER)
  },
  mitten(g, C, inner) {
    joined(g, [disc(11 * inner, 5, 4.6), disc(0, 10, 10.5)], C.hand, { lw: 0.9 * g.lw })
  },
  ball: (g, C) => g.circle(0, 8, 11, C.hand),
  sucker(g, C) {
    g.limb([[0, 0], [0, 12]], 5, C.joint)
    g.poly(taper(0, 11, 7, 25, 13), '#ff6b6b')
  },
  clamp(g, C) {
    for (const s of SIDES) g.rect(9 * s - 4.5, 4, 9, 23, 3, C.hand)
    g.rect(-13, -5, 26, 12, 4, C.joint)
  },
  fist(g, C) {
    g.rect(-15, -3, 30, 29, 10, C.hand)
    for (const s of SIDES) g.line([[5 * s, 15], [5 * s, 25]], INK, 0.6 * g.lw, { alpha: 0.7 })
  },
  glove(g, C, inner) {
    const fingers = [-8, 0, 8].map(x => disc(x, x ? 19 : 21, 4.4))
    joined(g, [...fingers, disc(12 * inner, 8, 4.4), disc(0, 10, 11)], WHITE, { lw: 0.85 * g.lw })
    for (const s of SIDES) g.line([[4 * s, 17], [4 * s, 23]], INK, 2)
    g.rect(-11, -7, 22, 9, 3, C.accent, { lw: 0.8 * g.lw })
  },
  nub: (g, C) => g.circle(0, 3, 7.5, C.hand),
}

export const handScale = ({ width, handSize = 1 }: Arms) => clamp(width / 16, 0.55, 2.4) * handSize

/** The middle of the hand, where it grips a tool. */
export const palm = (arms: Arms, wrist: Point, angle: number) => polar(...wrist, 13 * handScale(arms), angle)

export function drawHand(g: Pen, arms: Arms, C: RobotColors, hand: Point, angle: number, side: number) {
  const s = handScale(arms)
  // Hanging or raised, the thumb is on the body's side; held out level, it is on top.
  const inner = Math.sin(angle) >= 0.6 ? -side : side
  const fine = pen(g.ctx, { lw: Math.min(g.lw, 4.8 / Math.sqrt(s)) })
  g.at(...hand, () => HANDS[arms.hand](fine, C, inner), { rot: angle - Math.PI / 2, s })
}
