// The windmills of the Dutch polders and of the Spanish plains.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { from, path, polygon, solid } from '../buildings'
import type { MaybeColor, ScenePainter } from '../../painter'

const DOOR = '#6a4a3a'

/** Four arms r long round the hub at (x, y); without `cloth` they are bare frames. */
export function sails(
  s: ScenePainter,
  x: number,
  y: number,
  r: number,
  { wood = '#6b5140', cloth = '#fff3dc', turn = 0.5, line = 3 }: { wood?: string; cloth?: MaybeColor; turn?: number; line?: number } = {},
) {
  const lattice = (ctx: Ctx) => {
    ctx.rect(0.24 * r, -0.2 * r, 0.76 * r, 0.2 * r)
    for (let bar = 1; bar <= 4; bar++) {
      ctx.moveTo((0.24 + 0.152 * bar) * r, -0.2 * r)
      ctx.lineTo((0.24 + 0.152 * bar) * r, 0)
    }
    ctx.moveTo(0.24 * r, -0.1 * r)
    ctx.lineTo(r, -0.1 * r)
  }
  for (let arm = 0; arm < 4; arm++)
    s.placed(x, y, { turn: turn + (arm * TAU) / 4 }, () => {
      if (cloth) {
        s.rect(0.24 * r, -0.2 * r, 0.76 * r, 0.2 * r, cloth)
        s.rect(0.24 * r, -0.06 * r, 0.76 * r, 0.06 * r, s.edge(cloth, 0.09))
      }
      path(s, lattice, null, { line: 0.7 * line, edge: wood })
      s.line([[0, 0], [r, 0]], wood, 1.6 * line)
    })
  const hub = Math.max(3, 0.06 * r)
  s.circle(x, y, hub, wood)
  s.circle(x - 0.15 * hub, y - 0.15 * hub, 0.45 * hub, s.shade(wood, 0.4))
}

/** A door of planks with a round top, standing on (x, y). */
function millDoor(s: ScenePainter, x: number, y: number, w: number, h: number, line: number) {
  solid(s, ctx => ctx.roundRect(x - w / 2, y - h, w, h, [w / 2, w / 2, 0, 0]), DOOR, () => {
    for (const dx of [-w / 6, w / 6]) s.line([[x + dx, y - h], [x + dx, y]], s.edge(DOOR), 0.06 * w)
    s.circle(x + 0.28 * w, y - 0.42 * h, 0.07 * w, '#f2c14e')
  }, { line })
}

/** A thatched mill with a gallery round it, 258 tall at size 1 without its sails. */
export function dutchMill(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  { body = '#8f745c', base = '#f3ead8', cap = '#5f4c4a', turn = 0.5 } = {},
) {
  const k = size
  const at = from(x, y, k)
  const line = Math.max(1.5, 3.5 * k)
  /** An upright slice of the tower, between shares of its half width. */
  const slice = (left: number, right: number, top: number, half: number): Point[] =>
    [at(58 * left, 0), at(half * left, top), at(half * right, top), at(58 * right, 0)]

  // It has eight sides, of which three show.
  solid(s, polygon(slice(-1, 1, 212, 30)), body, () => {
    s.shape(slice(-1, -0.45, 212, 30), s.shade(body, 0.13))
    s.shape(slice(0.45, 1, 212, 30), s.edge(body, 0.13))
    for (let up = 128; up < 200; up += 16) s.line([at(-50, up), at(50, up)], s.edge(body), 1.5 * k, { alpha: 0.5 })
    s.rect(...at(-40, 212), 80 * k, 13 * k, s.edge(body, 0.3), { alpha: 0.5 })
  }, { line })
  solid(s, polygon(slice(-1, 1, 88, 46)), base, () => {
    s.shape(slice(0.45, 1, 88, 46), s.edge(base, 0.08))
    s.rect(...at(-58, 88), 116 * k, 12 * k, s.edge(base, 0.4), { alpha: 0.22 })
    for (const [dx, up] of [[-44, 20], [-34, 12], [-32, 50], [26, 56], [32, 24], [22, 15]])
      s.rect(...at(dx, up), 13 * k, 5.5 * k, s.edge(base, 0.14), { radius: 2 * k })
  }, { line })

  const railing = '#a8794e'
  for (const side of [-1, 1]) s.line([at(60 * side, 89), at(49 * side, 66)], railing, Math.max(1.2, 3.5 * k))
  for (let i = -3; i <= 3; i++) s.line([at(19 * i, 96), at(20 * i, 116)], s.shade(railing, 0.16), Math.max(1.2, 3 * k))
  s.line([at(-64, 117), at(64, 117)], s.shade(railing, 0.16), Math.max(1.5, 4 * k))
  s.rect(...at(-66, 98), 132 * k, 11 * k, '#c49a68', { line: 0.8 * line, radius: 2 })

  millDoor(s, x, y, 26 * k, 46 * k, 0.8 * line)
  const frame = s.edge(body, 0.24)
  s.rect(...at(-9, 172), 18 * k, 24 * k, '#fff3c4', { line: 0.7 * line, edge: frame, radius: 2 })
  s.line([at(0, 172), at(0, 148)], frame, 1.6 * k)
  s.line([at(-9, 160), at(9, 160)], frame, 1.6 * k)

  const hood = (ctx: Ctx) => {
    ctx.moveTo(...at(-36, 208))
    ctx.quadraticCurveTo(...at(-32, 262), ...at(6, 258))
    ctx.quadraticCurveTo(...at(40, 252), ...at(38, 208))
    ctx.closePath()
  }
  solid(s, hood, cap, () => s.ellipse(...at(-12, 238), 30 * k, 26 * k, s.shade(cap, 0.12)), { line })
  sails(s, ...at(0, 230), 152 * k, { turn, line: Math.max(1.4, 3 * k) })
}

/** A squat whitewashed mill under a pointed cap, 182 tall at size 1 without its sails. */
export function whiteMill(s: ScenePainter, x: number, y: number, size = 1, { wall = '#fffaf0', cap = '#5a5068', turn = 0.4 } = {}) {
  const k = size
  const at = from(x, y, k)
  const line = Math.max(1.5, 3.5 * k)

  solid(s, polygon([at(-38, 0), at(-31, 122), at(31, 122), at(38, 0)]), wall, () => {
    s.shape([at(8, 122), at(31, 122), at(38, 0), at(12, 0)], '#e9dcc6', { alpha: 0.8 })
    s.ellipse(...at(4, 118), 42 * k, 10 * k, '#cdbfa8', { alpha: 0.5 })
    // Stones show where the whitewash has worn off.
    for (const [dx, up] of [[-31, 14], [-24, 22], [-23, 8], [20, 40], [22, 12], [-24, 58]])
      s.rect(...at(dx, up), 9 * k, 4.5 * k, '#d9cbb2', { radius: 2 * k, alpha: 0.8 })
  }, { line, edge: '#cdbfa8' })
  solid(s, polygon([at(-38, 118), at(0, 182), at(38, 118)]), cap, () => {
    s.shape([at(0, 182), at(-30, 118), at(-12, 118)], s.shade(cap, 0.16))
    s.shape([at(0, 182), at(14, 118), at(38, 118)], s.edge(cap, 0.14))
  }, { line })

  millDoor(s, x, y, 18 * k, 34 * k, 0.7 * line)
  for (const [dx, up] of [[-22, 92], [14, 70]]) s.rect(...at(dx - 4, up), 8 * k, 11 * k, '#6f6a80', { radius: 2 })
  sails(s, ...at(0, 132), 104 * k, { turn, cloth: '', wood: '#7a6652', line: Math.max(1.4, 3 * k) })
}
