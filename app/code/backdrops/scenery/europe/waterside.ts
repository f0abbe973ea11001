// Canals and harbours: a humped bridge, a mooring pole, a gondola and a fishing boat.
import type { Ctx } from '../../../core/canvas'
import { lerp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { from, path, polygon, solid } from '../buildings'
import type { ScenePainter } from '../../painter'

const GOLD = '#e9b949'

/** A footbridge of one arch, `rise` high, whose ends rest on the water line y. */
export function humpBridge(
  s: ScenePainter,
  x0: number,
  x1: number,
  y: number,
  { rise = 50, thick = 16, color = '#e6d3b6', line = 3 } = {},
) {
  const [foot, middle, bend] = [0.13 * (x1 - x0), (x0 + x1) / 2, y - 2 * (rise + thick)]
  const outline = (ctx: Ctx) => {
    ctx.moveTo(x0, y)
    ctx.quadraticCurveTo(middle, bend, x1, y)
    ctx.lineTo(x1 - foot, y)
    ctx.quadraticCurveTo(middle, y - 2 * rise, x0 + foot, y)
    ctx.closePath()
  }
  /** The point a share t of the way over a bow that is h high and starts `inset` from the ends. */
  const over = (t: number, inset: number, h: number): Point => [lerp(x0 + inset, x1 - inset, t), y - 4 * h * t * (1 - t)]
  const bow = (inset: number, h: number, up = 0, t0 = 0, t1 = 1) =>
    Array.from({ length: 25 }, (_, i): Point => {
      const [bx, by] = over(lerp(t0, t1, i / 24), inset, h)
      return [bx, by - up]
    })

  // A balustrade, or it would be only an arch.
  const rail = bow(0, rise + thick, 0.85 * thick, 0.05, 0.95)
  for (const [paint, rim] of [[s.edge(color), line], [s.shade(color, 0.3), 0]] as const) {
    for (const [i, [bx, by]] of rail.entries()) s.line([[bx, by], [bx, by + thick]], paint, (i % 6 ? 0.14 : 0.34) * thick + 0.7 * rim)
    s.line(rail, paint, 0.2 * thick + rim)
  }

  solid(s, outline, color, () => {
    s.line(bow(foot, rise), s.edge(color, 0.09), 1.1 * thick)
    s.line(bow(foot, rise), s.edge(color), 1.1 * thick, { dash: [1.3, thick], cap: 'butt' })
    s.line(bow(0.4 * foot, rise + 0.4 * thick, 0.3 * thick), s.shade(color, 0.3), Math.max(2, 0.24 * thick))
  }, { line })
}

/** A mooring post from y0 down to y1, wound with the first colour over the second, with a gold ball on top. */
export function stripedPole(
  s: ScenePainter,
  x: number,
  y0: number,
  y1: number,
  [stripe, ground]: readonly string[] = ['#e0453a', '#ffffff'],
  width = 16,
) {
  solid(s, ctx => ctx.roundRect(x - width / 2, y0, width, y1 - y0, 3), ground, () => {
    for (let y = y0 - width; y < y1 + width; y += 1.5 * width) {
      const at = from(x, y, width)
      s.shape([at(-1, -0.9), at(1, 0.5), at(1, -0.25), at(-1, -1.65)], stripe)
    }
    s.rect(x + 0.15 * width, y0, width, y1 - y0, '#2a2350', { alpha: 0.14 })
    s.rect(x - 0.3 * width, y0, 0.14 * width, y1 - y0, '#ffffff', { alpha: 0.35 })
  }, { line: 3, edge: s.edge(stripe, 0.14) })
  s.circle(x, y0 - 0.3 * width, 0.5 * width, '#f2c14e', { line: 2.5 })
  s.circle(x - 0.14 * width, y0 - 0.45 * width, 0.13 * width, '#fff3c4')
}

/** 323 long at size 1, afloat on y, its high prow to the right for `dir` 1 and to the left for -1. */
export function gondola(s: ScenePainter, x: number, y: number, size = 1, dir: 1 | -1 = 1, color = '#3f3a58') {
  const k = size
  const at = from(0, 0, k)
  const hull = (ctx: Ctx) => {
    ctx.moveTo(...at(-100, -6))
    ctx.quadraticCurveTo(...at(-140, -2), ...at(-150, 40))
    ctx.quadraticCurveTo(...at(-132, 12), ...at(-100, 12))
    ctx.lineTo(...at(96, 12))
    ctx.quadraticCurveTo(...at(140, 12), ...at(160, 58))
    ctx.quadraticCurveTo(...at(150, -2), ...at(96, -6))
    ctx.closePath()
  }
  s.placed(x, y, { dir }, () => {
    // The seat: a gilded back and a red cushion.
    s.rect(...at(-42, 36), 11 * k, 26 * k, '#c9483e', { line: 2, edge: GOLD, radius: [6 * k, 6 * k, 0, 0] })
    s.rect(...at(-34, 21), 40 * k, 10 * k, '#c9483e', { line: 2, radius: 4 })
    s.line([at(-28, 18), at(-6, 18)], s.shade('#c9483e', 0.3), 1.8 * k)

    solid(s, hull, color, () => {
      s.rect(...at(-150, 0), 310 * k, 8 * k, s.edge(color, 0.2))
      s.line([at(-141, 22), at(-126, 9), at(-100, 4.5), at(-60, 4.5), at(60, 4.5), at(100, 4.5), at(132, 12), at(151, 33)], s.shade(color, 0.2), 2 * k, { smooth: true })
    }, { line: 3, edge: s.edge(color, 0.1) })
    s.line([at(-104, 9), at(98, 9)], GOLD, 2.5 * k)
    s.arc(...at(-147, 42), 3.5 * k, 3.5 * k, Math.PI / 2, 2.1 * Math.PI, GOLD, 2.2 * k)

    // The iron on the prow: a blade over a comb.
    const steel = { line: 2, edge: '#8f97a8' }
    for (const tooth of [0, 1, 2]) s.rect(...at(157 - 1.2 * tooth, 59 - 7 * tooth), 15 * k, 4 * k, '#d5dbe6', { ...steel, line: 1.5, radius: k })
    const blade = (ctx: Ctx) => {
      ctx.moveTo(...at(153, 38))
      ctx.quadraticCurveTo(...at(158, 58), ...at(155, 70))
      ctx.quadraticCurveTo(...at(156, 82), ...at(173, 77))
      ctx.lineTo(...at(173, 64))
      ctx.quadraticCurveTo(...at(164, 66), ...at(162, 58))
      ctx.lineTo(...at(158, 38))
      ctx.closePath()
    }
    path(s, blade, '#d5dbe6', steel)
  })
}

export interface FishingBoatOptions {
  hull?: string
  stripe?: string
  house?: string
  flag?: string
  /** 1 turns its bow to the right, -1 to the left. */
  dir?: 1 | -1
}

/** A little boat with a wheelhouse and a mast, 158 long at size 1, afloat on y. */
export function fishingBoat(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  { hull = '#3f8fd0', stripe = '#ffffff', house = '#fff3dc', flag = '#e0453a', dir = 1 }: FishingBoatOptions = {},
) {
  const k = size
  const at = from(0, 0, k)
  const planking = (ctx: Ctx) => {
    ctx.moveTo(...at(-72, 26))
    ctx.lineTo(...at(86, 34))
    ctx.quadraticCurveTo(...at(72, -6), ...at(46, -8))
    ctx.lineTo(...at(-54, -8))
    ctx.quadraticCurveTo(...at(-70, -4), ...at(-72, 26))
    ctx.closePath()
  }
  s.placed(x, y, { dir }, () => {
    s.line([at(-12, 64), at(16, 82), at(82, 35)], '#8a6a4a', Math.max(1, 1.2 * k), { alpha: 0.7 })
    s.line([at(16, 30), at(16, 100)], '#8a6a4a', Math.max(2, 3.5 * k))
    s.shape([at(16, 100), at(40, 92), at(16, 84)], flag, { line: 1.5 })

    solid(s, polygon([at(-44, 26), at(-44, 62), at(-8, 62), at(-8, 26)]), house, () => {
      s.rect(...at(-44, 62), 36 * k, 6 * k, s.edge(house, 0.1))
      s.rect(...at(-44, 36), 36 * k, 10 * k, s.edge(house, 0.07))
    }, { line: 2.5 })
    s.rect(...at(-48, 65), 44 * k, 5.5 * k, s.edge(hull, 0.08), { line: 2, radius: 3 })
    s.rect(...at(-37, 55), 22 * k, 12 * k, '#9fd6f0', { line: 2, edge: s.edge(house, 0.3), radius: 2 })
    s.line([at(-32, 46), at(-28, 52)], '#ffffff', 2 * k, { alpha: 0.8 })

    solid(s, planking, hull, () => {
      s.shape([at(-80, 1), at(90, 6), at(90, -10), at(-80, -10)], s.edge(hull, 0.16))
      s.line([at(-80, 8), at(90, 14)], s.edge(hull, 0.12), 1.4 * k)
      s.line([at(-80, 24), at(90, 32.5)], s.shade(hull, 0.3), 5 * k)
      s.line([at(-67, 16), at(76, 22)], stripe, Math.max(2, 4 * k))
    }, { line: 3 })
    // A life ring.
    s.circle(...at(-26, 16), 7 * k, null, { line: 5.5 * k, edge: s.edge(hull, 0.26) })
    s.circle(...at(-26, 16), 7 * k, null, { line: 4 * k, edge: '#ffffff' })
    s.arc(...at(-26, 16), 7 * k, 7 * k, 0, 2 * Math.PI, '#ff7a45', 4 * k, { dash: [5.5 * k], cap: 'butt' })
  })
}
