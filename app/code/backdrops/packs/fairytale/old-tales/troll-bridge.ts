// A stone bridge over a gorge, and somebody in the dark under it.
import { type Point, traceSpline } from '../../../../core/util'
import type { ScenePainter } from '../../../painter'
import { block, cobbles, farPines, floorShadow, oval, path, plump, pool, ribbon, solid, strokes, times, vine, wall } from '../../../scenery/buildings'
import { eyes } from '../../../scenery/fairytale'
import { blendDown, land, mist, ridge, shadedCloud } from '../../../scenery/nature'
import { INK, ledgeShade } from '../../../scenery/light'

const STONE = '#b5aec6'
const EDGE = '#8a82a4'
const ROCK = '#9c93a6'
const ROAD = '#d9cfbc'

const smooth = (points: readonly Point[]) => (ctx: CanvasRenderingContext2D) => traceSpline(ctx, points, true)

export function trollBridge(s: ScenePainter) {
  s.sky('#9fd3f5', '#e3f3fa', '#fff3dc')
  shadedCloud(s, 260, 96, 1)
  shadedCloud(s, 940, 70, 0.8)
  // Only between the cliffs, or tips of others would peep over them.
  s.clip(ctx => ctx.rect(250, 0, 810, s.H), () => s.mountains(440, 340, '#a9a4d0'))
  gorge(s)

  wall(s, 436, 506, STONE, { kind: 'stones', size: 74, second: '#a59dbb' })
  coping(s, 422, 20)
  for (const x of [200, 640, 1080]) {
    block(s, x - 26, 394, 52, 112, s.shade(STONE, 0.03), { line: 4, edge: EDGE })
    strokes(s, [[x - 24, 434, x + 24, 434], [x - 24, 470, x + 24, 470], [x + 4, 434, x + 4, 470]], EDGE, 2.5)
    block(s, x - 32, 382, 64, 18, s.shade(STONE, 0.07), { line: 4, edge: EDGE, radius: 5 })
  }

  s.rect(0, 504, s.W, 134, ROAD)
  floorShadow(s, 504, 530)
  s.line([[0, 504], [s.W, 504]], '#b5a88f', 5)
  cobbles(s, 512, 626, ROAD, { count: 64 })

  wall(s, 634, s.H, '#a69ebc', { kind: 'stones', size: 92, second: '#968eae' })
  coping(s, 622, 20)
  darkArch(s)
  vine(s, 60, 640, 96, 726, { waves: 2, stem: '#5f9a55', flowers: [] })
  vine(s, 1230, 640, 1194, 726, { waves: 2, stem: '#5f9a55', flowers: [] })
}

function gorge(s: ScenePainter) {
  const valley = land(s, ridge([[300, 320], [480, 336], [640, 352], [800, 334], [1000, 316]]), blendDown(s, 330, 470, ['#cfe6dc', '#a9d6c4']), { line: 0, bottom: 470 })
  farPines(s, valley, [26, 42], '#8fbfae', { x0: 340, x1: 950, gap: 20, sink: 10, clearing: [610, 690] })
  farPines(s, 424, [44, 66], '#74b098', { x0: 400, x1: 890, gap: 28, clearing: [530, 760] })
  mist(s, 420, 60, '#ffffff', 0.5)
  ribbon(s, [[650, 354, 16], [600, 376, 30], [690, 402, 56], [650, 436, 130], [630, 480, 220]], '#7fc4e6', { line: 0 })

  cliff(s, [[-40, 276], [180, 272], [330, 300], [410, 390], [460, 520], [-40, 520]], [[90, 290], [210, 300], [310, 310]], 1)
  cliff(s, [[1320, 258], [1130, 256], [960, 290], [880, 380], [830, 520], [1320, 520]], [[1200, 280], [1080, 280], [980, 300]], -1)
  plump(s, smooth([[-40, 236], [190, 250], [340, 296], [300, 316], [150, 290], [-40, 290]]), '#86cc66', 6)
  plump(s, smooth([[1320, 216], [1120, 234], [950, 286], [990, 306], [1140, 274], [1320, 276]]), '#86cc66', 6)
  for (const [x, y, w] of [[120, 380, 110], [300, 420, 80], [1010, 390, 100], [1170, 440, 90], [1100, 330, 60]])
    s.line([[x, y], [x + 0.4 * w, y + 10], [x + 0.6 * w, y + 5], [x + w, y + 14]], s.edge(ROCK, 0.16), 4)
  for (const [x, y, size] of [[90, 262, 0.7], [220, 272, 0.5], [1080, 252, 0.55], [1200, 240, 0.75]]) s.tree(x, y, size, 'pine', { leaf: '#3f8f5b' })
}

/** A wall of the gorge that falls away to the side given, with a buttress of rock below each of the `crags`. */
const cliff = (s: ScenePainter, outline: readonly Point[], crags: readonly Point[], side: 1 | -1) =>
  solid(s, smooth(outline), ROCK, () => {
    for (const [x, y] of crags)
      s.placed(x, y, { dir: side }, () => {
        s.shape([[0, -20], [14, 50], [4, 84], [34, 170], [70, 170], [44, 90], [46, 40], [26, -20]], s.edge(ROCK, 0.1))
        s.shape([[0, -20], [14, 50], [4, 84], [34, 170], [10, 170], [-20, 90], [-12, 40], [-26, -20]], s.shade(ROCK, 0.14))
      })
    s.rect(0, 380, s.W, 90, blendDown(s, 380, 470, ['rgba(230,243,240,0)', 'rgba(230,243,240,0.55)']))
  }, { line: 5 })

/** The row of flat stones that tops a wall of the bridge. */
function coping(s: ScenePainter, y: number, h: number) {
  ledgeShade(s, 0, y + h, s.W, 8)
  for (let x = -24; x < s.W; x += 110) block(s, x, y, 110, h, s.shade(STONE, 0.05), { line: 3.5, edge: EDGE, radius: 5 })
}

function darkArch(s: ScenePainter) {
  solid(s, oval(640, 758, 322, 110), '#c9c2da', () =>
    strokes(s, times(19, i => [640, 830, 640 - 420 * Math.cos(((i + 2) * Math.PI) / 22), 830 - 260 * Math.sin(((i + 2) * Math.PI) / 22)]), EDGE, 3), { edge: EDGE })
  path(s, oval(640, 760, 298, 92), '#2a2444', { line: 4, edge: EDGE })
  pool(s, 700, 698, 90, 34, '120,150,110', 0.3)
  eyes(s, 700, 698, 10, -1)
  strokes(s, [[674, 680, 694, 686], [726, 680, 706, 686]], INK, 5)
}
