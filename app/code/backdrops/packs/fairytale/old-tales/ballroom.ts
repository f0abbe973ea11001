// The palace ballroom, with the great staircase that the guests come down.
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { block, chandelier, curtain, path, pool, SIDES, solid, strokes, stud, tiledFloor, wall, windowOn, pipe, arched } from '../../../scenery/buildings'
import { crown, GOLD, RED } from '../../../scenery/kingdom'
import { turned } from '../../../scenery/kingdom/turned'
import { shadow } from '../../../scenery/nature'
import { ledgeShade } from '../../../scenery/light'
import { nightView } from '../props'

const MARBLE = '#fff8ec'
const VEIN = '#decdb0'
const MARBLE_EDGE = '#c9b28a'
const DARK_RED = '#a8263c'
const BALUSTER: Point[] = [[7, 0], [7, 6], [3.5, 10], [7, 26], [3, 58], [6, 70], [6, 78]]

/** The stars in each window, in shares of its glass: clear of the curtains, the bars, the moon and the hill. */
const STARS: Point[] = [
  [0.3, 0.07], [0.42, 0.12], [0.26, 0.19], [0.37, 0.26], [0.59, 0.06], [0.7, 0.09], [0.58, 0.16], [0.6, 0.28],
  [0.21, 0.38], [0.4, 0.37], [0.31, 0.45], [0.14, 0.51], [0.41, 0.53], [0.25, 0.57], [0.36, 0.62],
  [0.6, 0.41], [0.75, 0.37], [0.84, 0.48], [0.67, 0.5], [0.78, 0.58], [0.59, 0.61],
  [0.28, 0.72], [0.72, 0.74], [0.9, 0.71],
]

export function ballroom(s: ScenePainter) {
  wall(s, 0, 504, '#f8ead2', { kind: 'stripes', second: '#f4e1c0', size: 80 })
  pool(s, 640, 400, 420, 260, '214,170,110', 0.4)
  ledgeShade(s, 0, 28, s.W, 6)
  block(s, -10, -6, 1300, 34, '#f0d9a8')
  for (let x = 12; x < s.W; x += 32) s.rect(x, 10, 16, 10, GOLD, { radius: 2 })

  for (const x of [70, 1040]) {
    windowOn(s, x, 86, 170, 340, { view: nightView(s, STARS, x > 640), arch: true, bars: [2, 3], frame: MARBLE, sill: false })
    curtain(s, x - 30, 60, 66, 420, '#3f6fb0', { folds: 2 })
    curtain(s, x + 200, 60, 66, 420, '#3f6fb0', { folds: 2, side: 'right' })
    pipe(s, [[x - 38, 60], [x + 208, 60]], GOLD, 6)
    for (const end of [x - 42, x + 212]) stud(s, end, 60, 8, GOLD, 2)
  }
  tiledFloor(s, 504, '#fbf0dc', '#ecd9b8', { size: 190, rows: 4, far: 2.4 })
  s.line([[0, 504], [s.W, 504]], VEIN, 5)

  doors(s)
  staircase(s)
  for (const dir of SIDES) s.about(640, 0, { dir }, () => handrail(s))
  s.ellipse(640, 566, 230, 30, RED, { line: 4, edge: DARK_RED })
  s.ellipse(640, 566, 196, 22, null, { line: 4, edge: GOLD })
  s.ellipse(640, 566, 150, 13, null, { line: 2, edge: DARK_RED })

  const gleams = [[170, 600, 120], [250, 650, 80], [1060, 610, 130], [990, 668, 90], [420, 690, 70], [860, 700, 80]]
  strokes(s, gleams.map(([x, y, long]) => [x, y, x + long, y]), '#ffffff', 5, 0.6)
  for (const x of [380, 900]) {
    // Its candles keep clear of the curtains.
    chandelier(s, x + (x < 640 ? 45 : -45), 120, 0.74)
    pool(s, x, 600, 240, 70, '255,244,200', 0.35)
  }
}

function doors(s: ScenePainter) {
  const outline = arched(562, 92, 156, 220)
  path(s, outline, null, { line: 20, edge: VEIN })
  solid(s, outline, '#3f5f9a', () => {
    for (const [x, round] of [[582, [44, 3, 3, 3]], [653, [3, 44, 3, 3]]] as const) {
      s.rect(x, 122, 45, 82, '#4d70ae', { line: 2, edge: GOLD, radius: [...round] })
      s.rect(x, 236, 45, 52, '#4d70ae', { line: 2, edge: GOLD, radius: 3 })
    }
  }, { line: 12, edge: MARBLE })
  path(s, outline, null, { line: 3, edge: GOLD })
  s.line([[640, 96], [640, 310]], GOLD, 4)
  for (const x of [626, 654]) stud(s, x, 220, 6, GOLD)
  crown(s, 640, 82, 46)
}

function staircase(s: ScenePainter) {
  shadow(s, 640, 532, 340, 12, 0.1)
  // The wall under the landing and the rails, which the balusters stand on.
  s.shape([[464, 310], [816, 310], [956, 500], [956, 530], [324, 530], [324, 500]], '#efdfc2', { line: 3, edge: MARBLE_EDGE })
  block(s, 456, 300, 368, 16, MARBLE, { edge: MARBLE_EDGE })
  for (let i = 0; i < 9; i++) {
    const [y, half] = [312 + 24 * i, 150 + 15 * i]
    s.rect(640 - half, y, 2 * half, 26, i % 2 ? MARBLE : '#f4e8d2', { line: 3, edge: VEIN })
    s.rect(642 - half, y + 1, 2 * half - 4, 5, MARBLE_EDGE, { alpha: 0.45 })
  }
  solid(s, ctx => {
    for (const [x, y] of [[590, 312], [690, 312], [730, 530], [550, 530]]) ctx.lineTo(x, y)
  }, RED, () => {
    for (let i = 0; i < 9; i++) {
      s.rect(540, 312 + 24 * i, 200, 10, s.shade(RED, 0.14))
      if (i) s.rect(540, 310.5 + 24 * i, 200, 3, DARK_RED)
    }
    strokes(s, [[596, 312, 558, 530], [684, 312, 722, 530]], GOLD, 4)
  }, { line: 0 })
}

/** The rail right of the stairs. */
function handrail(s: ScenePainter) {
  s.line([[786, 312], [936, 528]], MARBLE_EDGE, 18)
  s.line([[786, 312], [936, 528]], MARBLE, 13)
  for (let i = 0; i < 8; i++) {
    const u = 0.09 + 0.112 * i
    turned(s, 800 + 130 * u, 330 + 190 * u, 1, BALUSTER, MARBLE, 2)
  }
  pipe(s, [[796, 250], [936, 444]], GOLD, 11)
  for (const [x, top, w, h, r] of [[940, 430, 32, 106, 17], [792, 236, 26, 80, 13]]) {
    block(s, x - w / 2, top, w, h, MARBLE, { edge: MARBLE_EDGE })
    s.rect(x - 0.22 * w, top + 20, 0.44 * w, h - 38, null, { line: 2, edge: GOLD, radius: 3 })
    for (const y of [top, top + h - 9]) block(s, x - w / 2 - 4, y, w + 8, 9, MARBLE, { line: 2, edge: MARBLE_EDGE, radius: 2 })
    stud(s, x, top - 0.8 * r, r, GOLD, 3)
  }
}
