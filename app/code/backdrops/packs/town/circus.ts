// The circus: its big top at the end of a sandy path, between a wagon and the ticket booth.
import type { Ctx } from '../../../core/canvas'
import { H } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { block, bunting, pane, path, pennant, plump, polygon, pool, SIDES, type Stroke, solid, star, strokes, stud, times, pipe } from '../../scenery/buildings'
import { grit } from './grounds'
import { CREAM, FAR_HILL, LAWN, SHADE, sun, TUFT, WOOD, houseShadow, YELLOW } from './props'
import { shaded, footShadow } from '../../scenery/light'
import { fairClouds } from '../../scenery/nature'

const SAND = '#f0d9a8'
const INSIDE = '#4a3a5e'

export function circusTent(s: ScenePainter) {
  s.sky('#7fd0ff', '#e6f7ff')
  sun(s, 150, 96, 48)
  fairClouds(s, [[420, 80, 0.8], [1060, 110, 1]])

  s.hills(430, 70, FAR_HILL, { bumps: 2.2, line: 0 })
  s.ground(456, LAWN)
  pool(s, 640, 600, 620, 120, '214,245,150', 0.4)
  const way = (ctx: Ctx) => {
    ctx.moveTo(590, 470)
    ctx.lineTo(690, 470)
    ctx.quadraticCurveTo(716, 600, 900, H + 4)
    ctx.lineTo(380, H + 4)
    ctx.quadraticCurveTo(564, 600, 590, 470)
  }
  solid(s, way, SAND, () => grit(s, 480, H, SAND, 200), { edge: '#d4bb86' })

  for (const x of [22, 1258]) {
    footShadow(s, x, 474, 16)
    pipe(s, [[x, 470], [x, 236]], WOOD, 8)
    stud(s, x, 230, 8, YELLOW, 2)
  }
  bigTop(s, 640, 476, 720, 380)
  // Tied to the ring at the top, in front of the roof, so that no flag hides behind it.
  bunting(s, 22, 240, 620, 98, { sag: 46, size: 24 })
  bunting(s, 660, 98, 1258, 240, { sag: 46, size: 24, colors: ['#59d86b', '#4db8ff', '#b98cff', '#ff5b5b', '#ffd23f'] })
  for (const x of [620, 660]) stud(s, x, 98, 4, '#8a7a9a')
  wagon(s)
  ticketBooth(s)
  s.grass(12, TUFT, { x0: 0, x1: 380, y0: 530, y1: 712 })
  s.grass(12, TUFT, { x0: 900, x1: 1280, y0: 530, y1: 712 })
}

function bigTop(s: ScenePainter, x: number, y: number, w: number, h: number, colors = ['#f0605a', CREAM]) {
  const [top, eaves, dark] = [y - h, y - 0.3 * h, s.edge(colors[0])]
  houseShadow(s, x - w / 2, x + w / 2, y, 18)
  pennant(s, x, top + 4, YELLOW, { pole: 50, size: 36 })

  solid(s, ctx => ctx.rect(x - w / 2, eaves, w, y - eaves), colors[0], () => {
    for (let i = 0; i < 10; i++) {
      const left = x + ((i - 5) * w) / 10
      s.rect(left, eaves, w / 10 + 0.5, y - eaves, colors[i % 2])
      s.shape([[left + 0.07 * w, eaves], [left + 0.085 * w, y], [left + 0.06 * w, y]], SHADE, { alpha: 0.06 })
    }
    shaded(s, x + 0.3 * w, eaves, w, h, 0.08)
    shaded(s, x - w / 2, eaves, w, 48, 0.12)
  }, { edge: dark })

  /** The cloth between two seams, counted from -5 to 5. It sags on its way down from the mast. */
  const panel = (a: number, b: number) => (ctx: Ctx) => {
    const bend = (seam: number): Point => [x + 0.04 * w * seam, top + 0.48 * h]
    ctx.moveTo(x + 4.4 * a, top)
    ctx.quadraticCurveTo(...bend(a), x + 0.108 * w * a, eaves)
    ctx.lineTo(x + 0.108 * w * b, eaves)
    ctx.quadraticCurveTo(...bend(b), x + 4.4 * b, top)
    ctx.closePath()
  }
  for (let i = 0; i < 10; i++) path(s, panel(i - 5, i - 4), colors[i % 2])
  path(s, panel(2.5, 5), SHADE, { alpha: 0.09 })
  path(s, panel(-4, -2), '#ffffff', { alpha: 0.12 })
  path(s, panel(-5, 5), null, { line: 4, edge: dark })
  block(s, x - 28, top - 5, 56, 14, YELLOW, { radius: 6 })

  entrance(s, x, y, w, h, dark, colors)
  for (let i = 0; i < 10; i++) {
    const middle = x + 0.108 * w * (i - 4.5)
    plump(s, ctx => ctx.arc(middle, eaves, 0.054 * w, 0, Math.PI), colors[(i + 1) % 2], 4, { line: 3, edge: dark })
    star(s, middle, eaves + 19, 10, i % 2 ? YELLOW : colors[0])
  }
  pipe(s, [[x - 0.54 * w, eaves], [x + 0.54 * w, eaves]], YELLOW, 5)
}

/** The way in: the wall's two middle stripes are tied back as flaps. */
function entrance(s: ScenePainter, x: number, y: number, w: number, h: number, dark: string, stripes: readonly string[]) {
  const at = (dx: number, up: number): Point => [x + dx * w, y - up * h]
  solid(s, ctx => ctx.rect(...at(-0.1, 0.3), 0.2 * w, 0.3 * h), INSIDE, () => pool(s, x, y, 70, 50, '255,200,110', 0.6), { edge: dark })
  for (const [i, side] of SIDES.entries()) {
    const cloth = stripes[i]
    plump(s, ctx => {
      ctx.moveTo(...at(0, 0.3))
      ctx.quadraticCurveTo(...at(0.01 * side, 0.13), ...at(0.08 * side, 0.08))
      ctx.lineTo(...at(0.072 * side, 0))
      ctx.lineTo(...at(0.1 * side, 0))
      ctx.lineTo(...at(0.1 * side, 0.3))
      ctx.closePath()
    }, cloth, 4, { line: 3, edge: dark })
    s.line([at(0.04 * side, 0.24), at(0.055 * side, 0.15), at(0.086 * side, 0.09)], s.edge(cloth, 0.14), 2.5, { smooth: true })
    s.line([at(0.077 * side, 0.075), at(0.1 * side, 0.085)], YELLOW, 6)
  }
}

function wagon(s: ScenePainter) {
  const blue = '#4db8ff'
  footShadow(s, 140, 508, 112, 10)
  for (const x of [96, 204]) {
    s.circle(x, 482, 26, '#e0584a', { line: 4 })
    s.circle(x, 482, 19, '#9a3a34')
    strokes(s, times(10, (i): Stroke => [x, 482, x + 19 * Math.cos((i * TAU) / 10), 482 + 19 * Math.sin((i * TAU) / 10)]), CREAM, 2.5)
    stud(s, x, 482, 9, YELLOW)
  }
  solid(s, ctx => ctx.roundRect(50, 386, 200, 86, 8), blue, () => {
    strokes(s, times(11, (i): Stroke => [66 + 17 * i, 386, 66 + 17 * i, 472]), s.edge(blue, 0.08), 2)
    s.rect(50, 459, 200, 13, '#e0584a')
    shaded(s, 50, 386, 200, 15, 0.14)
    shaded(s, 238, 401, 12, 72)
  })
  plump(s, ctx => {
    ctx.moveTo(38, 392)
    ctx.quadraticCurveTo(150, 340, 262, 392)
    ctx.closePath()
  }, YELLOW, 6)
  for (const x of [82, 172]) pane(s, x, 408, 46, 40, { frame: YELLOW, sill: false })
  star(s, 150, 428, 13, CREAM)
}

function ticketBooth(s: ScenePainter) {
  footShadow(s, 1142, 493, 76, 9)
  solid(s, ctx => ctx.rect(1086, 392, 120, 100), '#ffa13d', () => {
    for (const x of [1116, 1176]) s.rect(x, 392, 30, 100, CREAM)
    shaded(s, 1086, 392, 120, 14, 0.14)
    shaded(s, 1194, 406, 12, 90, 0.08)
  }, { edge: '#c9742a' })
  s.rect(1108, 412, 76, 40, INSIDE, { line: 3, radius: 6 })
  ticket(s, 1146, 432)
  block(s, 1100, 452, 92, 9, WOOD, { line: 2, radius: 3 })
  pennant(s, 1146, 344, '#4db8ff', { pole: 30, size: 24 })
  solid(s, polygon([[1070, 396], [1146, 340], [1222, 396]]), '#ff5b5b', () => {
    s.shape([[1098, 396], [1146, 340], [1126, 396]], '#ff8a80')
    s.shape([[1176, 396], [1146, 340], [1222, 396]], SHADE, { alpha: 0.12 })
  })
}

/** The sign in the booth's window: a ticket with its notches, its stub and a star. */
function ticket(s: ScenePainter, x: number, y: number) {
  s.placed(x, y, { turn: -0.06, size: 0.58 }, () => {
    plump(s, ctx => {
      ctx.moveTo(-46, -22)
      ctx.lineTo(46, -22)
      ctx.arc(46, 0, 8, -Math.PI / 2, Math.PI / 2, true)
      ctx.lineTo(46, 22)
      ctx.lineTo(-46, 22)
      ctx.arc(-46, 0, 8, Math.PI / 2, -Math.PI / 2, true)
      ctx.closePath()
    }, YELLOW, 3, { line: 3, edge: '#b9802a' })
    s.line([[22, -17], [22, 17]], '#b9802a', 3, { dash: [4, 6] })
    star(s, -9, 1, 15, '#e0584a')
  })
}
