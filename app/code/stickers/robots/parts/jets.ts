// The bases that fly, and the flame that jetpacks and saucers burn too.
import { hexToRgb, isLight, isPale, rgbToHex } from '../../../core/colors'
import type { Point } from '../../../core/points'
import { INK, lighter, type Pen } from '../../kit'
import type { LegLine } from '../layout'
import type { RobotPose } from '../poses'
import { SIDES } from '../sheet'
import type { Base, RobotColors } from '../spec'
import { stance } from './legs'
import { CREAM, FLAT, lamp, OFF, ORANGE, roundedPoly, taper, WHITE, wash, wire, YELLOW } from './pieces'

/** Burns downwards from (x, y), where it is `w` wide to either side. */
export function flame(g: Pen, x: number, y: number, w: number, len: number, plasma = false) {
  if (len < 6) return
  const [outer, middle, core] = plasma ? ['#3fd0ff', '#a8f0ff', WHITE] : [ORANGE, YELLOW, CREAM]
  const tongue = (color: string, lw: number, points: number[][]) =>
    g.blob(points.map(([a, b]) => [x + a * w, y + b * len]), color, { lw, tension: 0.8 })
  tongue(outer, Math.min(5, 0.46 * w), [[-1, 0], [1, 0], [0.66, 0.5], [0, 1], [-0.66, 0.5]])
  tongue(middle, 0, [[-0.56, 0], [0.56, 0], [0.32, 0.36], [0, 0.66], [-0.32, 0.36]])
  tongue(core, 0, [[-0.24, 0], [0.24, 0], [0, 0.32]])
}

export function hover(g: Pen, base: Base<'hover'>, C: RobotColors, { cx, hipY, ground, aw }: LegLine, P: RobotPose) {
  const w = base.jetW * (base.twin ? 0.7 : 1)
  const [top, bottom] = [hipY - 5, hipY + base.h]
  const middle = (hipY + 1 + bottom) / 2 // of what shows under the body
  for (const x of base.twin ? [cx - aw / 2, cx + aw / 2] : [cx]) {
    flame(g, x, bottom - 4, 0.8 * w, (ground - bottom - 4) * P.jet, base.plasma)
    roundedPoly(g, taper(x, top, 0.7 * w, bottom, w), 4, C.trim)
    g.line([[x - 0.8 * w, middle], [x + 0.8 * w, middle]], INK, Math.min(2.8, base.h / 6), { alpha: 0.5 })
  }
}

export function rings(g: Pen, { h }: Base<'rings'>, C: RobotColors, { cx, hipY, ground, aw }: LegLine, P: RobotPose) {
  // A tiny bot's plate is so thin that a thick outline would leave no paint.
  g.rect(cx - 0.66 * aw, hipY - 6, 1.32 * aw, Math.max(h, 10) + 6, 5, C.trim, { lw: Math.min(5, h / 1.5) })
  const top = hipY + h + 11
  for (let i = 0; i < 3; i++) {
    const t = (i + (P.step === 2 ? 0.4 : 0)) / 3
    const fading = { lw: 3.6, alpha: (P.off ? 0.5 : 1) - 0.4 * t }
    g.ellipse(cx, top + (ground - top - 8) * t, aw * (0.92 - 0.5 * t), 7 - 3 * t, P.off ? OFF : C.glow, fading)
  }
}

/** The colour of a cone of light: a pale one is deeper there, or it would not be seen on paper. */
function beam(glow: string): string {
  if (!isPale(glow)) return glow
  const [r, g, b] = hexToRgb(glow === WHITE ? CREAM : glow).map(v => 255 - 2.4 * (255 - v))
  return rgbToHex(r, g, b)
}

export function disc(g: Pen, _: Base<'disc'>, C: RobotColors, { cx, hipY, ground, aw }: LegLine, P: RobotPose) {
  const [w, y] = [Math.max(aw + 50, 104), hipY + 5] // Its edge shows beyond the hands.
  if (!P.off) g.poly(taper(cx, y + 8, 0.5 * w, ground - 3, 0.82 * w), beam(C.glow), wash(P.step === 2 ? 0.26 : 0.36))
  g.ellipse(cx, y, w, 16, C.accent)
  g.ellipse(cx, y - 5, 0.88 * w, 8, lighter(C.accent, isLight(C.accent) ? 0.5 : 0.22), FLAT)
  for (let i = -2; i <= 2; i++) {
    const blinked = P.step === 2 && i % 2 !== 0
    lamp(g, cx + 0.195 * w * i, y + 5 - 1.6 * Math.abs(i), 4.4, i % 2 ? C.light : WHITE, !P.off && !blinked, 3)
  }
}

/** Two legs in jet boots. */
export function rockets(g: Pen, base: Base<'rockets'>, C: RobotColors, L: LegLine, P: RobotPose) {
  const w = base.width
  const gap = stance(base.gap, L.aw - w / 2, 0.6 * w)
  const sole = L.hipY + base.h
  for (const x of [L.cx - gap, L.cx + gap]) {
    flame(g, x, sole - 4, 0.6 * w, (L.ground - sole - 4) * P.jet, base.plasma)
    g.limb([[x, L.hipY - 6], [x, sole - 16]], w, C.limb)
    roundedPoly(g, taper(x, sole - 18, 0.5 * w, sole, 0.86 * w), 4, C.foot)
  }
}

/** A helicopter's. */
export function skids(g: Pen, { h }: Base<'skids'>, C: RobotColors, { cx, hipY, aw }: LegLine) {
  const y = hipY + h - 6
  for (const side of SIDES) wire(g, [[cx + side * 0.5 * aw, hipY - 4], [cx + side * (0.5 * aw + 10), y]], C.trim, 5.5)
  // Its ends curl up beyond the hands, which would hide them.
  const end = Math.max(aw + 42, 94)
  const runner: Point[] = [
    [cx - end, y - 20], [cx - end + 16, y - 2], [cx - 0.5 * aw, y],
    [cx + 0.5 * aw, y], [cx + end - 16, y - 2], [cx + end, y - 20],
  ]
  g.limb(runner, 8, C.limb, { lw: 4.5 })
}
