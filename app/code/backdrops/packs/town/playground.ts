// The playground: swings, a climbing dome and a slide round a soft floor that is left free to play on.
import type { Ctx } from '../../../core/canvas'
import { W } from '../../../core/config'
import { lerp, TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { block, from, path, pole, pool, SIDES, type Stroke, solid, strokes, stud, times, pipe } from '../../scenery/buildings'
import { band, fairClouds } from '../../scenery/nature'
import { grit } from './grounds'
import { DAY, FAR_HILL, LAWN, STEEL, sun, TUFT, YELLOW } from './props'
import { footShadow } from '../../scenery/light'

const FRAME = '#ff5b5b'
const BLUE = '#4db8ff'
const FLOOR = '#f4bd77'

/** Where grass grows: beside the soft floor, clear of the swings and the slide. */
const TUFTS = [
  [14, 502], [46, 513], [196, 510], [232, 500], [264, 508], [440, 477], [472, 482],
  [806, 481], [850, 484], [1046, 492], [1080, 504], [1112, 488], [1216, 482], [1250, 491],
]

export function playground(s: ScenePainter) {
  s.sky(DAY)
  sun(s, 1140, 96, 46)
  fairClouds(s, [[260, 110, 1], [760, 80, 0.8]])

  s.hills(430, 70, FAR_HILL, { bumps: 2.5, line: 0 })
  for (const [x, size, kind] of [
    [452, 0.66, 'poplar'], [40, 0.98, 'round'],
    [580, 0.82, 'round'], [846, 0.8, 'blossom'], [1230, 1.04, 'round'],
  ] as const)
    s.tree(x, 452, size, kind)
  s.ground(450, LAWN)
  s.fence(0, W, 462, { height: 40, gap: 26 })
  for (const [x, y] of TUFTS) s.grass(1, TUFT, { x0: x, x1: x + 1, y0: y, y1: y + 1 })

  solid(s, ctx => ctx.ellipse(640, 650, 600, 170, 0, 0, TAU), FLOOR, () => {
    pool(s, 630, 630, 480, 110, '255,232,180', 0.55)
    grit(s, 484, 720, FLOOR, 150)
    s.ellipse(640, 650, 600, 170, null, { line: 20, edge: '#eda963' })
  }, { line: 5 })
  climbingDome(s, 650, 500, 210, 104)
  swings(s, 250, 548, 0.96)
  slide(s, 930, 560)
}

function swings(s: ScenePainter, x: number, y: number, k: number) {
  const at = from(x, y, k)
  for (const side of SIDES) {
    footShadow(s, ...at(116 * side, 14), 16)
    footShadow(s, ...at(186 * side, -5), 20)
    pole(s, [at(150 * side, 250), at(116 * side, 18)], s.edge(FRAME, 0.08), 11 * k)
    pole(s, [at(174 * side, 84), at(127 * side, 94)], s.edge(FRAME, 0.08), 5 * k)
    pipe(s, [at(150 * side, 250), at(186 * side, 0)], FRAME, 11 * k)
  }
  for (const [dx, color] of [[-64, BLUE], [64, YELLOW]] as const) {
    footShadow(s, ...at(dx, 4), 34)
    for (const side of SIDES) {
      const chain = [at(dx + 24 * side, 250), at(dx + 24 * side, 78)]
      s.line(chain, '#6b7280', 3)
      s.line(chain, '#6b7280', 6, { dash: [3, 10] })
    }
    block(s, ...at(dx - 32, 80), 64 * k, 13 * k, color, { radius: 5 })
  }
  pipe(s, [at(-162, 250), at(162, 250)], FRAME, 12 * k)
  for (const side of SIDES) stud(s, ...at(150 * side, 250), 9, YELLOW, 2)
}

function slide(s: ScenePainter, x: number, y: number) {
  const at = from(x, y, 1)
  footShadow(s, x + 130, y + 4, 180, 13)
  pole(s, [at(306, 16), at(306, 0)], FRAME, 8)
  // The chute's far side, its bed, and its near side.
  const chute = (dx: number, up: number) =>
    [[84, 214], [112, 204], [170, 146], [236, 58], [276, 29], [322, 22]].map(([cx, cy]) => at(cx + dx, cy + up))
  pole(s, chute(12, 13), s.edge(YELLOW, 0.06), 8, { smooth: true, edge: s.edge(YELLOW) })
  band(s, chute(11, 10), chute(-4, -8), '#ffe98a', { line: 3, edge: s.edge(YELLOW) })
  s.line(chute(5, 3).slice(1, 5), '#ffffff', 4, { smooth: true, alpha: 0.7 })
  pole(s, chute(-5, -9), YELLOW, 11, { smooth: true })
  pipe(s, [at(80, 212), at(80, 0)], FRAME, 9)

  const rail = (foot: number, v: number): Point => at(lerp(foot, foot + 32, v), 256 * v)
  strokes(s, times(5, (i): Stroke => [...rail(-20, (i + 1) / 7), ...rail(26, (i + 1) / 7)]), STEEL, 6)
  for (const foot of [-20, 26]) pipe(s, [rail(foot, 0), rail(foot, 1)], FRAME, 8)
  pole(s, [at(58, 256), at(76, 258), at(88, 244), at(89, 218)], FRAME, 6, { smooth: true })
  block(s, ...at(8, 220), 86, 13, FRAME, { radius: 4 })
}

function climbingDome(s: ScenePainter, x: number, y: number, w: number, h: number, color = BLUE) {
  const ARCHES = [1, 0.6, 0.22]
  const levels = [0.45, 0.8].map(v => ({ line: y - v * h, half: (w / 2) * Math.sqrt(1 - v * v) }))
  const bars = (ctx: Ctx) => {
    for (const share of ARCHES) {
      ctx.moveTo(x - (share * w) / 2, y)
      ctx.ellipse(x, y, (share * w) / 2, h, 0, Math.PI, TAU)
    }
    for (const { line, half } of levels) {
      ctx.moveTo(x - half, line)
      ctx.lineTo(x + half, line)
    }
  }
  footShadow(s, x - 10, y + 4, 0.58 * w, 9)
  path(s, bars, null, { line: 10, edge: s.edge(color) })
  path(s, bars, null, { line: 6, edge: color })
  s.placed(-1, -1, {}, () => path(s, bars, null, { line: 1.5, edge: s.shade(color, 0.5) }))
  for (const { line, half } of levels)
    for (const share of ARCHES) for (const side of SIDES) stud(s, x + side * share * half, line, 5, YELLOW, 1.5)
}
