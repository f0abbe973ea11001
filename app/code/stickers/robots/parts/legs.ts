// The bases that walk, hop and rock.
import { clamp, lerp } from '../../../core/numbers'
import { mid, type Point, plus, span } from '../../../core/points'
import { INK, type Pen } from '../../kit'
import type { LegLine } from '../layout'
import type { RobotPose } from '../poses'
import { onSide, SIDES } from '../sheet'
import type { Base, FootType, LegStyle, RobotColors } from '../spec'
import { telescope } from './arms'
import { band, dome, halfOval, rivet, shaped, spring, wire } from './pieces'

type Leg = readonly [hip: Point, knee: Point, ankle: Point]

export const LEG_STYLES: Record<LegStyle, (g: Pen, leg: Leg, w: number, C: RobotColors) => void> = {
  tube(g, [hip, knee, ankle], w, C) {
    g.limb([hip, knee], w, C.limb)
    g.limb([knee, ankle], 0.92 * w, C.limb)
    g.circle(...knee, 0.54 * w, C.joint, { lw: 4.5 })
  },
  piston(g, [hip, knee, ankle], w, C) {
    // On a short leg the cylinder ends higher up, or it would hide the rod.
    const end = mid(hip, knee, clamp((span(hip, ankle) - w / 2 - 14) / span(hip, knee), 0.2, 1))
    g.limb([knee, ankle], 0.5 * w, C.trim)
    g.limb([hip, end], w, C.limb)
  },
  telescopic: (g, [hip, , ankle], w, C) => telescope(g, hip, ankle, w, C, [0.36, 0.7], [0.8, 0.58]),
  spring(g, [hip, , ankle], w, C) {
    const [from, to] = [plus(hip, [0, 9]), plus(ankle, [0, -5])]
    wire(g, [hip, from], C.trim) // into a body that is round below
    spring(g, from, to, 1.2 * w, Math.max(3, Math.round(span(hip, ankle) / 13)), C.trim)
  },
  stilt(g, [hip, knee, ankle], w, C) {
    g.limb([hip, knee], 0.5 * w, C.limb, { lw: 5 })
    g.limb([knee, ankle], 0.5 * w, C.limb, { lw: 5 })
    g.circle(...knee, 0.46 * w, C.joint, { lw: 4.2 })
  },
}

/** Each is drawn as the right foot, `w` long and `h` high, with its sole under the ankle at (0, 0). */
export const FEET: Record<FootType, (g: Pen, w: number, h: number, C: RobotColors) => void> = {
  block: (g, w, h, C) => g.rect(3 - w / 2, -h, w, h, Math.min(8, 0.4 * h), C.foot),
  dome: (g, w, h, C) => dome(g, 4, 0, w / 2, h, C.foot),
  boot: (g, w, h, C) => g.rect(-0.34 * w, -h, w, h, Math.min(11, 0.46 * h), C.foot),
  disc(g, w, h, C) {
    const thick = Math.min(7, h / 2)
    g.ellipse(0, -thick, w / 2, thick, C.foot)
  },
  ball: (g, _, h, C) => g.circle(2, -0.56 * h, 0.56 * h, C.foot),
  skate(g, w, h, C) {
    g.rect(3 - w / 2, -h, w, h - 8, 5, C.foot)
    for (const side of SIDES) g.circle(3 + side * 0.28 * w, -6, 6, C.tyre, { lw: 4 })
  },
}

/** From the middle to each of two legs: under the body where there is room, but never nearer than `least`. */
export const stance = (gap: number, most: number, least: number) => clamp(gap, least, Math.max(least, most))

export function twoLegs(g: Pen, base: Base<'legs2' | 'dangle'>, C: RobotColors, L: LegLine, P: RobotPose) {
  const { width, footW, footH } = base
  const ground = L.hipY + base.h
  const gap = stance(base.gap, L.aw - width / 2 - 2, width / 2 + 3)
  // The left one is mirrored, coils and all.
  for (const side of SIDES)
    g.at(L.cx, 0, () => {
      const lift = onSide(P.feet, side)
      const hip: Point = [gap, L.hipY - 6]
      const ankle: Point = [gap + base.splay - (lift ? 3 : 0), ground - footH - lift + 4]
      const [x, y] = mid(hip, ankle)
      LEG_STYLES[base.style](g, [hip, [x + base.bend + lift / 2, y], ankle], width, C)
      g.at(ankle[0], ground - lift, () => FEET[base.foot](g, footW, footH, C))
    }, { sx: side })
}

/** The middle leg steps against the outer two. */
export function legs3(g: Pen, base: Base<'legs3'>, C: RobotColors, { cx, hipY, ground, aw }: LegLine, P: RobotPose) {
  const { width, footW, footH } = base
  for (const side of [0, -1, 1]) {
    const [x, sole] = [cx + side * (aw + 18), ground - P.feet[side ? 1 : 0]]
    g.limb([[cx + 0.6 * aw * side, hipY - 6], [x, sole - footH + 3]], width, C.limb)
    g.ellipse(x, sole - footH / 2, footW / 2, footH / 2, C.foot)
  }
}

/** How far beyond the body each pair's knees and toes are, and how high its knees: side by side they would be a comb,
 * and nearer the body hands would hide them. */
const SPREAD = [
  { knee: 62, toe: 50, up: 2 },
  { knee: 72, toe: 88, up: 42 },
  { knee: 92, toe: 136, up: 74 },
]

/** Legs that stand crosswise step together. */
export function spider(g: Pen, base: Base<'spider'>, C: RobotColors, { cx, hipY, ground, aw }: LegLine, P: RobotPose) {
  const w = base.width
  for (let k = base.pairs - 1; k >= 0; k--)
    for (const side of SIDES) {
      const lift = onSide(P.feet, k % 2 ? side : -side)
      const spread = SPREAD[k]
      const knee: Point = [cx + side * (aw + spread.knee), hipY - spread.up - 0.6 * lift]
      const toe: Point = [cx + side * (aw + spread.toe), ground - 0.95 * w - lift]
      // The shank bows outwards: straight, it would be a stilt.
      const bow: Point = [cx + side * (aw + Math.max(spread.knee, spread.toe) + 8), (knee[1] + toe[1]) / 2 - 6]
      g.limb([knee, bow, toe], 0.9 * w, C.limb)
      g.limb([[cx + 0.7 * aw * side, hipY - 8 - 5 * k], knee], 1.15 * w, C.limb)
      g.circle(...knee, 0.78 * w, C.joint, { lw: 4.5 })
      g.circle(...toe, 0.95 * w, C.foot, { lw: 4.5 })
    }
}

export function pogo(g: Pen, { h }: Base<'pogo'>, C: RobotColors, { cx, hipY, ground }: LegLine) {
  spring(g, [cx, hipY + 5], [cx, ground - 18], 28, Math.max(3, Math.round(h / 12)), C.trim)
  g.ellipse(cx, ground - 8, 30, 8, C.foot)
}

/** No legs at all. */
export function feet(g: Pen, { h, footW }: Base<'feet'>, C: RobotColors, L: LegLine, P: RobotPose) {
  const out = Math.max(footW / 2 + 2, 0.56 * L.aw)
  for (const side of SIDES) dome(g, L.cx + side * out, L.ground - onSide(P.feet, side) / 2, footW / 2, h + 9, C.foot)
}

/** The round bottom of a toy that won't fall over. */
export function roly(g: Pen, { h }: Base<'roly'>, C: RobotColors, { cx, hipY, aw }: LegLine) {
  shaped(g, halfOval(cx, hipY - 8, aw, -h - 8), C.accent, () => band(g, cx, hipY + 0.24 * h, 0.26 * h, C.accent2, 3.6))
}

export function pillars(g: Pen, base: Base<'pillars'>, C: RobotColors, L: LegLine, P: RobotPose) {
  const { width: w, footW, footH } = base
  const gap = stance(base.gap, L.aw - w / 2, w / 2 + 5)
  for (const side of SIDES) {
    const [x, top] = [L.cx + side * gap, L.ground - footH - onSide(P.feet, side)]
    g.rect(x - w / 2, L.hipY - 12, w, top - L.hipY + 20, 8, C.limb)
    g.rect(x - w / 2 - 5, (L.hipY + top) / 2 - 11, w + 10, 24, 9, C.accent, { lw: 5 })
    g.rect(x + 7 * side - footW / 2, top, footW, footH, 11, C.foot)
    for (const end of SIDES) rivet(g, x + 7 * side + end * 0.3 * footW, top + footH / 2)
  }
}

export function blocks(g: Pen, base: Base<'blocks'>, C: RobotColors, L: LegLine, P: RobotPose) {
  const { width: w, footW, footH } = base
  const gap = stance(base.gap, L.aw - w / 2, w / 2 + 3)
  for (const side of SIDES) {
    const [x, top] = [L.cx + side * gap, L.ground - footH - onSide(P.feet, side)]
    g.rect(x - w / 2, L.hipY - 10, w, top - L.hipY + 16, 4, C.limb)
    for (const y of [lerp(L.hipY, top, 0.42), lerp(L.hipY, top, 0.7)])
      g.line([[x - w / 2, y], [x + w / 2, y]], INK, 2.6, { alpha: 0.5 })
    g.rect(x + 4 * side - footW / 2, top, footW, footH, 5, C.foot)
  }
}
