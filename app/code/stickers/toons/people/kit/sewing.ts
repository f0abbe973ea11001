// What clothes are made with: pairs, straps, creases and rows of scales.
//
// Little of a body is ever seen. The chin hides its top, and hanging arms leave about 20 to each side of a
// child's middle and 28 of a grown-up's: what must be recognised is measured from the chin and kept that narrow.
import { isLight } from '../../../../core/colors'
import type { Point } from '../../../../core/points'
import { INK, lighter, type Lump, type Pen, puff } from '../../../kit'
import type { ToonMetrics, ToonParts } from '../../rig'

/** Drawn on the body and cut to it. */
export type Deco = ToonParts['deco']

export { FLAT } from '../../../kit'

/** Draws the right one of a pair, seen from the body's middle at the height y, and its mirror image. */
export function pair(g: Pen, m: ToonMetrics, y: number, draw: () => void) {
  g.at(m.cx, y, () => g.mirror(0, draw))
}

/** A band of cloth or leather with square ends. */
export function strap(g: Pen, points: readonly Point[], width: number, color: string, lw = 3.5) {
  g.limb(points, width, color, { lw, cap: 'butt' })
}

/** Faint lines on cloth or on a wing, as SVG path data. */
export function creases(g: Pen, d: string, alpha = 0.25, lw = 2.5) {
  g.path(d, null, { lw, ink: INK, alpha })
}

/** Sewn on over a hole, with stitches that one can see. */
export function patchAt(g: Pen, x: number, y: number, color: string, rot: number) {
  g.at(x, y, () => {
    g.rect(-9, -8, 18, 16, 3, color, { lw: 2.5 })
    creases(g, 'M-4 -11 V-5 M4 -11 V-5 M-4 5 V11 M4 5 V11', 0.7, 1.8)
    creases(g, 'M-5 0 H5', 0.6, 2)
  }, { rot })
}

/** A fluffy button. */
export function pompomAt(g: Pen, x: number, y: number, color: string) {
  const fluff = Array.from({ length: 8 }, (_, k): Lump => {
    const angle = (k * Math.PI) / 4
    return [x + 6 * Math.cos(angle), y + 6 * Math.sin(angle), 4.6]
  })
  puff(g, [...fluff, [x, y, 7]], color, { lw: 3 })
}

/** Creases that show on dark cloth too. */
export function folds(g: Pen, cloth: string, d: string, alpha = 0.3, lw = 2.5) {
  if (isLight(cloth)) creases(g, d, alpha, lw)
  else g.path(d, null, { lw, ink: lighter(cloth, 0.4), alpha: alpha + 0.3 })
}

/** Faint rows of little cups that interlock like bricks, from `top` down: chain mail, a fish's scales. */
export function arcRows(g: Pen, x: number, top: number, height: number, r: number, color = INK) {
  const { ctx } = g
  const lip = 0.15
  ctx.beginPath()
  for (let row = 0; 1.4 * r * row < height; row++)
    for (let column = -5; column <= 5; column++) {
      const cupX = x + r * (2 * column + (row % 2))
      const cupY = top + 1.4 * r * row
      ctx.moveTo(cupX + r * Math.cos(lip), cupY + r * Math.sin(lip))
      ctx.arc(cupX, cupY, r, lip, Math.PI - lip)
    }
  g.paint(null, { lw: 3, ink: color, alpha: 0.3 })
}
