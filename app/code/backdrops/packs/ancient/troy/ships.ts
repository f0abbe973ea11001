// The black ships of the Greeks, afloat and hauled up, and the tents of their camp seen from far off.
import type { Ctx } from '../../../../core/canvas'
import type { Point } from '../../../../core/points'
import type { LineWidth, ScenePainter } from '../../../painter'
import { path, plump, pole, solid, strokes, stud, times } from '../../../scenery/buildings'
import { BRONZE, SHIP_BLACK } from './props'

const SHIP_RED = '#d9573f'
const WOOD = '#8a5a35'
const ROPE = '#b89a6a'
const PUPIL = '#2a2638'

interface ShipOptions {
  sail?: 'full' | 'furled'
  cloth?: string
  stripe?: string
  oars?: boolean
}

/** Its bow points right, to Troy; (x, y) is the middle of its waterline, and it is 430 long at size 1. */
export function blackShip(s: ScenePainter, x: number, y: number, size: number, options: ShipOptions = {}) {
  const { sail = 'full', cloth = '#fff3d6', stripe, oars = true } = options
  const dark = s.edge(SHIP_BLACK, 0.16)
  s.placed(x, y, { size }, L => {
    strokes(s, [[0, -246, 172, -104], [0, -246, -190, -146]], ROPE, L(2.5))
    pole(s, [[0, -40], [0, -252]], WOOD, L(7))
    if (sail === 'full') fullSail(s, L, cloth, stripe)
    else furledSail(s, L, cloth)

    const post = { smooth: true, edge: dark }
    pole(s, [[-150, -40], [-190, -74], [-202, -120], [-186, -154], [-162, -150]], SHIP_BLACK, L(12), post)
    pole(s, [[150, -42], [168, -70], [172, -104]], SHIP_BLACK, L(10), post)
    stud(s, 172, -108, 8, '#e9b949', L(2.5))

    path(s, hull, SHIP_BLACK, { line: L(4), edge: dark })
    s.shape([[194, -14], [230, -8], [226, 2], [194, 2]], BRONZE, { line: L(2.5) })
    strokes(s, [[-166, -40, 158, -40]], s.shade(SHIP_BLACK, 0.24), L(5))
    strokes(s, [[-150, -18, 92, -18], [-134, -7, 150, -7]], s.shade(SHIP_BLACK, 0.1), 2.5)
    path(s, cheek, SHIP_RED, { line: L(2.5) })
    s.ellipse(136, -26, 15, 9, '#ffffff', { line: 2, edge: dark })
    s.circle(139, -26, 5.5, PUPIL)
    if (!oars) return

    const ports = times(11, i => -112 + 22 * i)
    for (const port of ports) s.circle(port, -28, 4.4, PUPIL)
    strokes(s, ports.map(port => [port, -28, port - 18, 26]), '#e0c08f', L(3.5))
    strokes(s, ports.map(port => [port - 13, 11, port - 18, 26]), '#e0c08f', 7)
  })
}

function hull(ctx: Ctx) {
  ctx.moveTo(-172, -46)
  ctx.lineTo(156, -46)
  ctx.quadraticCurveTo(170, -26, 218, -10)
  ctx.lineTo(214, 0)
  ctx.lineTo(150, 4)
  ctx.lineTo(-118, 4)
  ctx.quadraticCurveTo(-160, -6, -172, -46)
}

function cheek(ctx: Ctx) {
  ctx.moveTo(92, -40)
  ctx.lineTo(156, -40)
  ctx.quadraticCurveTo(170, -24, 190, -14)
  ctx.quadraticCurveTo(140, -2, 92, -14)
  ctx.closePath()
}

function fullSail(s: ScenePainter, L: LineWidth, cloth: string, stripe?: string) {
  const outline = (ctx: Ctx) => {
    ctx.moveTo(-92, -228)
    ctx.lineTo(92, -228)
    ctx.quadraticCurveTo(110, -160, 90, -92)
    ctx.quadraticCurveTo(0, -74, -90, -92)
    ctx.quadraticCurveTo(-110, -160, -92, -228)
  }
  /** Lines down the sail, bellying with it. */
  const down = (places: number[], color: string, line: number) =>
    path(s, ctx => {
      for (const dx of places) {
        ctx.moveTo(dx, -230)
        ctx.quadraticCurveTo(1.16 * dx + 8, -160, dx, -76)
      }
    }, null, { line, edge: color })

  strokes(s, [[-90, -92, -120, -44], [90, -92, 70, -44]], ROPE, 2.5)
  solid(s, outline, cloth, () => {
    if (stripe) down([-60, 0, 60], stripe, 26)
    down([-75, -45, -15, 15, 45, 75], s.edge(cloth, 0.1), 2.5)
    s.blob([
      [104, -240], [72, -216], [70, -140], [30, -108], [-96, -100], [-60, -60], [130, -70],
    ], '#6a4a4a', { alpha: 0.12 })
  }, { line: L(3), edge: s.edge(cloth, 0.24) })
  pole(s, [[-102, -230], [102, -230]], WOOD, L(6))
}

/** Gathered up under the yard, and sagging between its ties. */
function furledSail(s: ScenePainter, L: LineWidth, cloth: string) {
  const ties = [-64, -22, 22, 64]
  plump(s, ctx => {
    let last = -98
    ctx.moveTo(98, -228)
    ctx.lineTo(last, -228)
    for (const tie of [...ties, 98]) {
      ctx.bezierCurveTo(last + 2, -200, tie - 2, -200, tie, tie === 98 ? -228 : -214)
      last = tie
    }
  }, cloth, 5, { line: L(3), edge: s.edge(cloth, 0.24) })
  pole(s, [[-106, -228], [106, -228]], WOOD, L(6))
  strokes(s, ties.map(tie => [tie, -233, tie, -212]), ROPE, L(3))
}

/** A ship hauled up on the beach, 64 long at size 1; (x, y) is the middle of its keel. */
export function farShip(s: ScenePainter, x: number, y: number, size: number) {
  s.placed(x, y, { size }, () => {
    strokes(s, [[0, -6, 1, -36]], '#7a6248', 2.5)
    strokes(s, [[-14, -31, 16, -32]], '#f8eed6', 4.5)
    path(s, ctx => {
      ctx.moveTo(-24, -19)
      ctx.bezierCurveTo(-35, -20, -32, 0, -18, 0)
      ctx.lineTo(33, 0)
      ctx.lineTo(25, -5)
      ctx.lineTo(26, -14)
      ctx.lineTo(22, -9)
      ctx.lineTo(-20, -9)
      ctx.quadraticCurveTo(-31, -13, -24, -19)
    }, '#3d3550', { line: 2, edge: '#2a2338' })
    strokes(s, [[-18, -6, 22, -6]], '#c8504a', 1.6)
  })
}

/** 26 wide and 16 high at size 1; (x, y) is the middle of its foot. */
export function farTent(s: ScenePainter, x: number, y: number, size: number, color = '#fbf1da') {
  const peaked = (left: number, right: number, h: number): Point[] =>
    [[x + left * size, y], [x, y - h * size], [x + right * size, y]]
  s.ellipse(x + 4 * size, y + 1, 14 * size, 2.4 * size, '#6a5a30', { alpha: 0.14 })
  s.shape(peaked(-13, 13, 16), color, { line: 2, edge: '#c9b48a' })
  s.shape(peaked(5, 12, 15), s.edge(color, 0.08))
  s.shape(peaked(-3.5, 3.5, 8), '#8a6a52')
  strokes(s, [[x, y - 19 * size, x, y - 8 * size]], '#c9b48a', 1.5)
}
