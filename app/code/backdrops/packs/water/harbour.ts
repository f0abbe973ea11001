// A stone quay that looks across the harbour to the lighthouse on its headland.
import { traceSpline } from '../../../core/canvas'
import type { Point } from '../../../core/points'
import { block, pole, type Stroke, solid, strokes, stud, times } from '../../scenery/buildings'
import { birds, boulder, clump, fade, type Lump, lighthouse, puffs, sailboat, shadow, shimmer, shine, swell, tallShip, rowBoat } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { IRON, PALE_WOOD, waters } from './props'

const RED = '#e0584a'
const ROCK = '#9aa3b5'
const STONE = '#d9d2c7'

export function lighthouseHarbour(s: ScenePainter) {
  s.sky('#5fb8ff', '#b5e2ff', '#f2fbff')
  puffs(s, [[250, 134, 0.9, 1], [700, 90, 0.5, 2]])
  birds(s, [[560, 220, 0.9], [620, 196, 0.7], [500, 190, 0.6], [820, 260, 0.6]], '#5f7fa8')

  waters(s, 380, 580, ['#2f8fd6', '#3fa5e2', '#6fc5f0'], '#2a80c4')
  shimmer(s, 46, { y0: 392, y1: 570, alpha: 0.6 })
  tallShip(s, 360, 392, 0.22, { line: 1.5 })
  headland(s)
  lighthouse(s, 1090, 326, 0.82)
  s.house(1196, 326, 60, 36, { wall: '#fff4dc', roof: RED })
  breakwater(s)

  for (const [x, y, rx] of [[522, 472, 52], [761, 442, 36], [180, 520, 54]]) s.ellipse(x, y, rx, 0.12 * rx, '#1f6fb0', { alpha: 0.4, line: 2, edge: '#ffffff' })
  sailboat(s, 520, 470, 0.6, { hull: '#3f6fd0' })
  sailboat(s, 760, 440, 0.4, { hull: '#ff8a3d', line: 2 })
  rowBoat(s, 180, 520, 0.6, '#5fbf7a')
  swell(s, 540, '#86d3f5', { amp: 5, length: 170, phase: 0.2, bottom: 600, foam: '#d9f3ff', line: 3 })

  quay(s)
  for (const x of [130, 1150]) bollard(s, x)
  const rope: Point[] = [[118, 596], [70, 620], [20, 600], [-10, 612]]
  pole(s, rope, PALE_WOOD, 3, { smooth: true })
  s.line(rope, s.edge(PALE_WOOD, 0.14), 4, { smooth: true, dash: [2, 6], cap: 'butt' })
  for (const y of [589, 596]) s.rect(113, y, 34, 7, PALE_WOOD, { line: 2, radius: 3.5 })
}

function headland(s: ScenePainter) {
  const outline: Point[] = [[856, 472], [872, 420], [900, 396], [914, 364], [950, 340], [1040, 322], [1150, 320], [1240, 300], [1320, 300], [1320, 484], [1080, 482]]
  solid(s, ctx => traceSpline(ctx, outline, true, 0.4), ROCK, () => {
    for (const x of [940, 1040, 1140, 1236]) {
      s.shape([[x, 330], [x + 40, 330], [x + 22, 400], [x + 36, 420], [x + 20, 490], [x - 14, 490], [x + 2, 424], [x - 8, 402]], s.edge(ROCK, 0.11))
      s.shape([[x - 36, 340], [x, 330], [x - 8, 402], [x - 54, 430]], s.shade(ROCK, 0.18))
    }
    strokes(s, [[900, 420, 980, 428], [1000, 400, 1120, 408], [1160, 420, 1260, 428]], '#808aa0', 3, 0.7)
  })
  s.blob([
    [926, 356], [960, 332], [1040, 316], [1150, 314], [1240, 296], [1320, 296], [1320, 342], [1256, 350], [1220, 342],
    [1170, 356], [1120, 348], [1060, 360], [1010, 352], [966, 364],
  ], '#7fcf6a', { line: 4 })
  shadow(s, 1100, 328, 50, 6)
  boulder(s, 872, 480, 64, 36, ROCK)
  boulder(s, 1130, 488, 80, 34, ROCK)
  clump(s, times(19, (i): Lump => [836 + 25 * i, 484 + 0.4 * i + 2 * Math.sin(2.1 * i), 20, 5 + 2 * Math.sin(1.3 * i)]), '#eaf8ff', { line: 0 })
}

function breakwater(s: ScenePainter) {
  const stone = '#a9a39c'
  s.ellipse(150, 455, 190, 6, '#eaf8ff', { alpha: 0.8 })
  s.shape([[-10, 430], [310, 430], [330, 452], [-10, 452]], stone, { line: 3 })
  strokes(s, [[0, 442, 318, 442], ...times(16, (i): Stroke => [10 + 19 * i, i % 2 ? 442 : 432, 10 + 19 * i, i % 2 ? 451 : 442])], s.edge(stone, 0.16), 1.5)
  block(s, -10, 427, 322, 6, s.shade(stone, 0.25), { line: 2 })
  block(s, 286, 398, 14, 30, RED, { line: 2 })
  s.rect(287, 409, 12, 7, '#ffffff')
  shine(s, 293, 392, 22, '#ffe36e', 0.7)
  stud(s, 293, 392, 8, '#ffe36e', 2)
}

function quay(s: ScenePainter) {
  s.rect(0, 570, s.W, 150, STONE)
  for (const [row, [y0, y1, first, slant]] of [[588, 628, 60, 10], [628, 672, 140, 14], [672, 722, 40, 20]].entries())
    for (let i = -1; i <= 8; i++) {
      const x = first + 160 * i
      const tone = [0, 0.14, -0.03, 0.06][(3 * i + row + 4) % 4]
      s.shape([[x, y0], [x + 160, y0], [x + 160 - slant, y1], [x - slant, y1]], s.shade(STONE, tone), { line: 3, edge: '#c2baae' })
    }
  for (let x = -30; x < s.W; x += 110) block(s, x, 566, 110, 22, '#bdb5aa', { radius: 4 })
  fade(s, '#6a5f50', 640, 720, 0, 0.14)
}

function bollard(s: ScenePainter, x: number) {
  shadow(s, x + 6, 612, 36, 7)
  block(s, x - 14, 574, 28, 38, IRON, { radius: 6 })
  s.rect(x - 9, 582, 5, 24, s.shade(IRON, 0.2), { radius: 2 })
  block(s, x - 20, 566, 40, 14, '#6b6680', { radius: 7 })
}
