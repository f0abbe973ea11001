// A deck of a space station, with a wide window on the Earth.
import type { Ctx } from '../../../core/canvas'
import { block, polygon, pool, SIDES, type Stroke, solid, strokes, stud, times } from '../../scenery/buildings'
import { fade, planet, shine, streak } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { sparkles } from './props'

const SEAM = '#b5c0d6'
const FRAME = '#97a3bf'
const STEEL = '#6f7b9a'
const DESK = '#a9b5cf'

export function spaceStation(s: ScenePainter) {
  s.fill('#cfd8e8')
  strokes(s, [...times(9, (i): Stroke => [160 * i, 0, 160 * i, 560]), [0, 40, s.W, 40]], SEAM, 3)
  for (const x of [80, 400, 880, 1200]) {
    pool(s, x, 34, 110, 70, '255,251,224', 0.7)
    s.rect(x - 50, 12, 100, 16, '#fffbe0', { line: 3, edge: SEAM, radius: 8 })
  }
  for (const x of [80, 1200]) airVent(s, x, 200)
  wideWindow(s)
  deck(s)
  for (const dir of SIDES) s.about(640, 0, { dir }, () => controlDesk(s))
}

function airVent(s: ScenePainter, x: number, y: number) {
  block(s, x - 46, y, 92, 76, '#bfc9de', { radius: 10, edge: FRAME })
  strokes(s, times(4, i => [x - 28, y + 17 + 13 * i, x + 26, y + 17 + 13 * i]), '#8793b0', 5)
}

function wideWindow(s: ScenePainter) {
  const glass = (ctx: Ctx) => ctx.roundRect(228, 92, 824, 366, 44)
  s.rect(202, 68, 888, 430, SEAM, { radius: 70 })
  solid(s, ctx => ctx.roundRect(196, 60, 888, 430, 70), '#b0bbd3', () => s.rect(204, 68, 888, 430, FRAME, { radius: 66 }), { line: 5, edge: s.edge(FRAME) })
  solid(s, glass, '#07071f', () => {
    view(s)
    s.shape([[300, 92], [370, 92], [270, 458], [228, 458], [228, 360]], '#ffffff', { alpha: 0.08 })
    s.shape([[420, 92], [450, 92], [350, 458], [320, 458]], '#ffffff', { alpha: 0.08 })
  }, { line: 6, edge: STEEL })
  for (const [x, y] of [[330, 76], [640, 76], [950, 76], [212, 275], [1068, 275], [330, 474], [640, 474], [950, 474]])
    stud(s, x, y, 6, '#dfe6f2', 2)
}

function view(s: ScenePainter) {
  s.blend(['#07071f', '#141446', '#2a2f78'], 92, 458)
  shine(s, 420, 200, 240, '#6a4fe0', 0.35)
  s.stars(130, { y0: 92, y1: 440 })
  planet(s, 880, 190, 34, '#e9e6f2', { craters: '#cfcbdd', shadow: 0.3 })
  sparkles(s, [[380, 170, 10], [640, 130, 8]])

  // The air lies round the Earth in a thin bright skin.
  for (const reach of [790, 768, 752, 740]) s.circle(640, 1100, reach, '#8fd0ff', { alpha: 0.1 })
  solid(s, ctx => ctx.arc(640, 1100, 730, 0, 2 * Math.PI), '#3f8fe6', () => {
    s.blob([[330, 440], [420, 392], [480, 400], [520, 398], [528, 416], [560, 430], [516, 444], [500, 470], [380, 480]], '#5fc46a')
    s.blob([[700, 400], [756, 398], [800, 388], [900, 420], [860, 470], [740, 460], [752, 432], [712, 422]], '#5fc46a')
    for (const [x, y, w] of [[460, 420, 150], [640, 386, 120], [830, 440, 170], [300, 452, 110], [980, 448, 120]])
      streak(s, x, y, w, 12, '#ffffff', 0.85)
  }, { line: 5, edge: '#bfe6ff' })
}

function deck(s: ScenePainter) {
  s.rect(0, 512, s.W, 50, '#b3bfd6')
  s.rect(0, 524, s.W, 9, '#ffa13d')
  s.rect(0, 560, s.W, 160, '#8f9bb8')
  pool(s, 640, 610, 480, 70, '191,230,255', 0.3)
  strokes(s, [...times(9, (i): Stroke => [40 + 150 * i, 560, 268 * i - 432, 720]), [0, 600, s.W, 600], [0, 654, s.W, 654]], '#7d89a8', 3)
  strokes(s, [[0, 560, s.W, 560]], STEEL, 5)
  fade(s, '#2a3050', 600, 720, 0, 0.16)
}

/** The one on the left. */
function controlDesk(s: ScenePainter) {
  s.shape([[-10, 660], [176, 620], [150, 590], [-10, 600]], '#2a3050', { alpha: 0.18 })
  solid(s, polygon([[-10, 404], [150, 428], [150, 610], [-10, 640]]), DESK, () => {
    s.shape([[-10, 404], [150, 428], [150, 438], [-10, 417]], s.shade(DESK, 0.35))
    s.shape([[138, 436], [150, 438], [150, 610], [-10, 640], [-10, 622], [138, 600]], s.edge(DESK, 0.1))
  })
  solid(s, polygon([[20, 440], [126, 452], [126, 520], [20, 516]]), '#22305e', () => {
    strokes(s, [...times(3, (i): Stroke => [46 + 27 * i, 440, 46 + 27 * i, 520]), [20, 466, 126, 474], [20, 492, 126, 497]], '#33467c', 1.5)
    shine(s, 72, 480, 60, '#5fe6d6', 0.25)
    s.line([[34, 492], [58, 470], [82, 486], [110, 468]], '#5fe6d6', 3)
  }, { line: 3, edge: STEEL })
  for (const [x, y, color] of [
    [40, 550, '#ff6b6b'], [72, 552, '#ffd23f'], [104, 554, '#5fd98a'],
    [40, 584, '#5fb8ff'], [72, 586, '#ff6b6b'], [104, 588, '#ffd23f'],
  ] as const)
    stud(s, x, y, 9, color, 2)
}
