// A Norwegian fjord between steep snowy walls, with painted cabins and a landing stage on the near shore.
import { W } from '../../../core/config'
import type { Point } from '../../../core/util'
import { block, firRow, polygon, solid, strokes, times } from '../../scenery/buildings'
import { woodenHouse } from '../../scenery/europe'
import { clump, craggyPeak, fade, land, mist, puff, ribbon, ridge, sailboat, shadow, shimmer, groundedRock, rowBoat } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foreground, SHADE, UNDER, afloat } from './props'

const ROCK = '#6f86ad'
const WATERLINE = 402
const LEFT_WALL: Point[] = [[-20, 150], [70, 96], [150, 132], [230, 222], [300, 250], [380, 340], [480, 402], [-20, 402]]
const RIGHT_WALL: Point[] = [[1300, 86], [1210, 60], [1120, 112], [1040, 100], [960, 204], [880, 250], [800, 340], [700, 402], [1300, 402]]

export function norwegianFjord(s: ScenePainter) {
  s.sky('#5aa6ee', '#a5d4f7', '#edf6fb')
  puff(s, 430, 96, 0.6, '#ffffff', { kind: 2, shadow: UNDER })
  puff(s, 700, 156, 0.45, '#ffffff', { kind: 0, shadow: UNDER })
  craggyPeak(s, 560, WATERLINE, 420, 210, '#bccbe8')
  craggyPeak(s, 740, WATERLINE, 320, 150, '#c7d4ee', { lean: 0.08 })
  mist(s, 394, 26, '#ffffff', 0.5)
  walls(s)

  waterfall(s)

  s.rect(0, WATERLINE, W, 190, '#4b97cf')
  fade(s, '#2f5f9a', WATERLINE, 462, 0.4, 0)
  s.about(0, WATERLINE, { squash: -0.36 }, () => {
    for (const wall of [LEFT_WALL, RIGHT_WALL]) s.shape(wall, '#2f5f9a', { alpha: 0.22 })
  })
  s.line([[0, WATERLINE], [W, WATERLINE]], '#3f7fb5', 3)
  clump(s, [[980, 398, 16, 11], [1011, 394, 22, 16], [1042, 398, 17, 12], [1012, 405, 60, 7]], '#ffffff', { line: 0, alpha: 0.9 })
  shimmer(s, 56, { y0: 420, y1: 556, alpha: 0.4 })
  sailboat(s, 610, 446, 0.3, { hull: '#ffffff', line: 1.5 })

  block(s, 330, 532, 270, 13, '#c9a472', { radius: 3 })
  strokes(s, times(12, i => [360 + 20 * i, 534, 360 + 20 * i, 543]), '#a8845a', 1.5)
  for (const x of [420, 500, 588]) block(s, x - 5, 526, 10, 42, '#b08a5a', { line: 2.5, radius: 3 })
  s.line([[590, 536], [602, 550], [618, 548]], '#e9d6b0', 2, { smooth: true })
  afloat(s, 664, 566, 50)
  rowBoat(s, 664, 566, 0.6, '#e9b44a')

  foreground(s, [[-20, 566], [300, 550], [660, 584], [1000, 550], [1300, 540]], '#7fc56a', { patch: ['#92d27c', 640, 645], deepen: ['#2f7f4f', 610, 0.14] })
  shadow(s, 190, 606, 210, 14)
  shadow(s, 290, 582, 84, 8)
  woodenHouse(s, 214, 580, 138, 84, { wall: '#e9b44a', across: 1 })
  woodenHouse(s, 30, 604, 180, 108)
  shadow(s, 1170, 620, 130, 12)
  woodenHouse(s, 1080, 616, 176, 104)
  s.grass(30, '#57a852', { x0: 380, x1: 1060, y0: 600, y1: 714 })
  groundedRock(s, 940, 640, 150, 76, '#a9adbd', SHADE)
  groundedRock(s, 400, 690, 110, 52, '#b3b7c6', SHADE)
  s.flowers(8, { x0: 400, x1: 1000, y0: 650, y1: 712, colors: ['#ffffff', '#b98cff', '#ffe36e'] })
}

/** Meltwater winds down a gully from the snow, and falls over its lip into the fjord. */
function waterfall(s: ScenePainter) {
  const [water, rim] = ['#d9f0fc', '#a9d4f2']
  const rock = '#566b96'
  s.shape([[968, 262], [990, 238], [1040, 214], [1070, 196], [1100, 176], [1122, 150], [1140, 172], [1116, 206], [1098, 232], [1056, 250], [1052, 300], [1062, 402], [962, 402], [974, 320]], rock)
  s.shape([[968, 262], [990, 238], [1000, 250], [986, 312], [984, 402], [962, 402], [974, 320]], s.edge(rock, 0.08))
  ribbon(s, [[1122, 152, 3], [1128, 176, 6], [1102, 194, 8], [1070, 204, 10], [1084, 222, 15], [1040, 234, 20], [1012, 250, 28]], water, { line: 2, edge: rim })

  s.shape([[994, 252], [1030, 250], [1030, 322], [994, 322]], water, { line: 2, edge: rim })
  s.shape([[988, 322], [1036, 322], [1036, 366], [1042, 402], [980, 402], [988, 360]], water, { line: 2, edge: rim })
  s.shape([[995, 248], [1028, 246], [1028, 258], [996, 260]], water) // where it bends over the lip
  strokes(s, [[1004, 262, 1003, 312], [1018, 266, 1019, 308], [998, 334, 996, 388], [1012, 336, 1012, 392], [1027, 332, 1029, 384]], '#ffffff', 5)
  strokes(s, [[1011, 272, 1011, 314], [1004, 346, 1003, 390], [1020, 340, 1021, 376]], '#8fc8ee', 3)
  clump(s, [[992, 323, 10, 6], [1010, 320, 13, 8], [1030, 323, 10, 6]], '#ffffff', { line: 0 })
}

/** The two sides of the fjord: bare rock with gullies, snow above and woods at the foot. */
function walls(s: ScenePainter) {
  const gully = (x: number, y: number, long: number, lean: number) =>
    s.shape([[x, y], [x + 0.3 * lean - 9, y + 0.5 * long], [x + lean, y + long], [x + 0.3 * lean + 9, y + 0.45 * long]], '#3f4f86', { alpha: 0.18 })

  solid(s, polygon(LEFT_WALL), ROCK, () => {
    s.shape([[70, 96], [180, 250], [300, 402], [500, 402], [300, 96]], s.edge(ROCK, 0.08))
    for (const [x, y, long, lean] of [[46, 196, 130, -20], [120, 206, 120, 26], [232, 228, 110, 40], [302, 256, 90, 30]]) gully(x, y, long, lean)
    s.shape([[70, 96], [150, 132], [194, 182], [152, 168], [120, 198], [86, 160], [50, 188], [20, 126]], '#ffffff')
    s.shape([[70, 96], [150, 132], [194, 182], [152, 168], [130, 188]], '#dbe6f5')
  }, { line: 0 })
  solid(s, polygon(RIGHT_WALL), ROCK, () => {
    s.shape([[1210, 60], [1090, 250], [940, 402], [680, 402], [900, 60]], s.shade(ROCK, 0.1))
    for (const [x, y, long, lean] of [[1256, 190, 130, 10], [1164, 200, 130, -16], [1074, 186, 120, -20], [958, 212, 120, -26], [880, 256, 90, -24]]) gully(x, y, long, lean)
    s.shape([[1300, 40], [1040, 40], [1002, 148], [1040, 140], [1076, 178], [1120, 152], [1160, 192], [1210, 152], [1260, 182], [1300, 160]], '#ffffff')
    s.shape([[1210, 60], [1300, 80], [1300, 160], [1260, 182], [1210, 152], [1160, 192], [1150, 156]], '#dbe6f5')
  }, { line: 0 })

  const feet: Point[][] = [[[-20, 322], [140, 328], [330, 360], [506, 404]], [[684, 404], [860, 362], [1080, 332], [1300, 320]]]
  for (const through of feet) {
    const top = ridge(through)
    const [x0, x1] = [through[0][0] + 26, through[3][0] - 26]
    firRow(s, top, [0.1, 0.15], '#5f9f7c', { x0, x1, gap: 15, sink: 7 })
    land(s, top, '#5f9f7c', { line: 0, bottom: 408 })
    firRow(s, top, [0.1, 0.15], '#4f8f6e', { x0, x1, gap: 23, sink: 38 })
  }
}
