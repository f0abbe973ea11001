// The magic river: glowing water in a cave, with stepping stones that lead towards its waterfall.
import { type Ctx, traceSpline } from '../../../../core/canvas'
import { H } from '../../../../core/config'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import {
  crystal, floorShadow, path, pool, solid, sparkle, spike, strokes, times, vignette,
} from '../../../scenery/buildings'
import {
  blendDown, boulder, clump, type Lump, land, lilyPad, mist, onLand, ribbon, ridge, shadow, shine, streak,
} from '../../../scenery/nature'
import { pebble } from './props'

const ROCK = '#4c519e'
const ROCK_EDGE = '#353a80'
const GLOW = '127,245,224'
const [MINT, LILAC] = ['#8ff5e6', '#d7a6ff']

export function magicRiver(s: ScenePainter) {
  farWall(s)
  cleft(s)
  for (const [x, h] of [[250, 70], [282, 44], [1020, 60], [1060, 80]])
    spike(s, x, 376, 0.7 * h, h + 8, '#6066b2', -1, { line: 3, edge: ROCK_EDGE })
  for (const [x, y, w, h] of [
    [120, 382, 220, 70], [370, 380, 170, 50], [520, 380, 120, 40],
    [930, 380, 140, 46], [1110, 386, 160, 66], [1270, 384, 160, 70],
  ])
    boulder(s, x, y, w, h, '#6066b2', ROCK_EDGE)
  river(s)
  roof(s)
  sideWall(s, [[-60, -40], [110, 30], [90, 230], [150, 330], [110, 440], [60, 520], [-60, 560]], -1)
  sideWall(s, [[1340, -40], [1170, 30], [1196, 220], [1150, 340], [1190, 450], [1230, 520], [1340, 560]], 1)
  nearBank(s)
  vignette(s, '20,16,60', 0.35, 0.5) // before the crystals, which shine in the dark

  for (const [x, y, w, h, color, lean] of [
    [60, 640, 40, 110, MINT, -8], [100, 654, 32, 76, LILAC, 6], [30, 664, 28, 60, MINT, -4],
    [1210, 648, 40, 110, LILAC, 8], [1170, 660, 30, 70, MINT, -6], [1250, 668, 28, 64, MINT, 4],
  ] as const) {
    shine(s, x, y - h / 2, h, color, 0.35)
    shadow(s, x, y, 0.8 * w, 0.2 * w, 0.3, ROCK_EDGE)
    crystal(s, x, y, w, h, color, lean)
  }
  for (const [x, y, r] of [
    [380, 300, 9], [520, 230, 12], [900, 260, 10], [1000, 330, 8],
    [300, 420, 7], [860, 340, 7], [620, 300, 8], [1080, 240, 9],
  ])
    sparkle(s, x, y, r, '#e8fffb')
}

function farWall(s: ScenePainter) {
  s.fill('#3f448f')
  s.blob([
    [-60, 420], [-40, 120], [220, 96], [480, 80], [760, 70], [1060, 86], [1330, 120], [1340, 420],
  ], '#5e64b4')
  // Slabs of rock, each with the river's light on its upper edge.
  for (const [x, y, w, h] of [
    [230, 200, 90, 44], [420, 250, 110, 50], [520, 170, 60, 30],
    [190, 290, 60, 26], [950, 220, 80, 40], [1090, 280, 80, 34],
  ])
    s.placed(x, y, { dir: x < 724 ? 1 : -1 }, () => {
      const top: Point[] = [[-w, 0.1 * h], [-0.5 * w, -0.5 * h], [0.4 * w, -0.6 * h], [w, -0.1 * h]]
      s.shape([...top, [0.7 * w, 0.5 * h], [-0.4 * w, 0.6 * h]], '#575dac')
      s.line(top.slice(1), '#6e75c4', 4)
    })
  pool(s, 724, 300, 540, 320, GLOW, 0.42)
}

const CLEFT: Point[] = [
  [596, 384], [606, 330], [600, 284], [626, 244], [634, 204], [680, 180], [720, 156],
  [756, 176], [798, 190], [812, 236], [844, 272], [840, 326], [854, 384],
]

/** The bright opening that the river falls from. */
function cleft(s: ScenePainter) {
  const opening = (ctx: Ctx) => traceSpline(ctx, CLEFT, false, 0.5)
  s.about(724, 384, { size: 1.12 }, () => path(s, opening, '#7f9ed8', { alpha: 0.6 })) // the light on its rim
  solid(s, opening, '#c4fcf2', () => {
    s.blend(['#f2fffb', '#c4fcf2', '#8ff0e4'], 156, 372)
    land(s, ridge([
      [590, 263], [690, 248], [770, 252], [860, 267],
    ]), '#7fd9d6', { line: 3, edge: '#5fbcc0', bottom: 390 })
    strokes(s, [
      [610, 300, 660, 294], [630, 340, 664, 338], [786, 292, 830, 298], [792, 334, 846, 338],
    ], '#68c6c8', 3)
    ribbon(s, [
      [724, 250, 70], [726, 300, 80], [722, 350, 92], [724, 384, 104],
    ], '#d6fffa', { line: 3, edge: '#9ff2ea' })
    strokes(s, [708, 725, 742].map(x => [x, 276, 724 + 1.3 * (x - 724), 356]), '#aef5ee', 4)
    strokes(s, [700, 716, 734, 750].map(x => [x, 262, 724 + 1.3 * (x - 724), 370]), '#ffffff', 3, 0.8)
    s.ellipse(724, 250, 39, 6, '#ffffff')
  }, { line: 6, edge: '#7c82cc' })
}

function river(s: ScenePainter) {
  const farSide = ridge([[-20, 374], [160, 382], [360, 372], [600, 380], [850, 376], [1060, 384], [1300, 374]])
  land(s, farSide, '#4fd6cc', { line: 0, bottom: 510 })
  s.line(farSide, '#d6fffa', 4, { alpha: 0.8 })
  onLand(s, farSide, () => floorShadow(s, 372, 430, 'rgba(214,255,248,0.4)'), 510)
  pool(s, 724, 392, 240, 46, '230,255,252', 0.7)
  currents(s)
  for (const [x, y, r] of [[700, 384, 14], [724, 380, 18], [752, 386, 13], [686, 392, 10], [766, 394, 10]])
    s.circle(x, y, r, '#ffffff', { alpha: 0.85 })
  mist(s, 392, 40, '#e8fffb', 0.5)
  mist(s, 464, 26, '#e8fffb', 0.2)
  for (const [x, y, w, h] of [
    [200, 382, 340, 22], [1060, 390, 300, 20], [420, 456, 260, 14], [900, 452, 240, 12],
  ])
    streak(s, x, y, w, h, '#f2fffd', 0.3)

  for (const [x, y, rx, flower] of [
    [180, 466, 34, '#fff3fb'], [250, 446, 24, ''], [1020, 470, 32, '#e8fffb'], [1130, 440, 26, '#ffd8f4'],
  ] as const)
    lilyPad(s, x, y, rx, '#5fbf9a', { flower })
  for (const [x, y, rx, ry] of [
    [812, 388, 26, 8], [764, 406, 32, 9], [706, 428, 38, 11], [638, 450, 46, 13], [560, 468, 56, 16],
  ]) {
    // The stream parts at each stone and closes again behind it.
    for (const [long, dy] of [[2.1, -0.2], [2.7, 0.9]])
      s.line([
        [x + 1.1 * rx, y + 0.4 * ry], [x, y + (0.4 + 1.5 * Math.sign(dy)) * ry], [x - long * rx, y + dy * ry],
      ], '#f2fffd', 0.24 * ry, { smooth: true, alpha: 0.45 })
    s.ellipse(x, y + 0.5 * ry, 1.25 * rx, 1.4 * ry, '#c8fff6', { alpha: 0.6 })
    s.ellipse(x, y + 0.4 * ry, rx, ry, '#6a6fbe', { line: 3, edge: ROCK_EDGE })
    s.ellipse(x, y, rx, ry, '#9297dc', { line: 3, edge: '#6a6fbe' })
    s.ellipse(x - 0.25 * rx, y - 0.25 * ry, 0.45 * rx, 0.32 * ry, '#b0b4ec')
  }
}

/** The water runs from the fall and from the right, past the stones, and away to the left. */
function currents(s: ScenePainter) {
  for (const [color, bands] of [
    ['#36bfc0', [
      [[1320, 420, 10], [1120, 428, 20], [900, 436, 16], [700, 452, 24], [430, 448, 26], [180, 436, 20], [-40, 446, 22]],
      [[1320, 468, 12], [1080, 478, 14], [860, 470, 16], [640, 482, 12], [380, 480, 18], [120, 464, 16], [-40, 476, 20]],
    ]],
    ['#a5f6ea', [
      [[690, 403, 14], [600, 408, 26], [460, 414, 28], [260, 404, 22], [-40, 412, 26]],
      [[1320, 444, 14], [1100, 454, 16], [880, 452, 10], [690, 468, 14], [420, 466, 18], [160, 452, 14], [-40, 460, 18]],
    ]],
  ] as const)
    for (const band of bands)
      ribbon(s, band, color, { line: 0 })
  for (const [x, y, long] of [
    [515, 406, 90], [250, 452, 150], [400, 432, 130], [250, 484, 120],
    [860, 418, 110], [1010, 442, 150], [1150, 404, 90], [870, 482, 130],
  ])
    s.line([
      [x - long / 2, y + 5], [x - long / 6, y - 2], [x + long / 6, y + 4], [x + long / 2, y - 3],
    ], '#ffffff', 3.5, { smooth: true, alpha: 0.85 })
}

/** Pointed rocks hang from it, each with a drop of light at its tip. */
function roof(s: ScenePainter) {
  const hanging = [
    [140, 50, 130], [190, 50, 80], [300, 64, 150], [420, 44, 70], [520, 56, 110], [620, 40, 60],
    [860, 52, 90], [960, 66, 130], [1062, 44, 70], [1110, 42, 90], [1170, 70, 150],
  ]
  const ceiling = times(34, (i): Lump => [40 * i - 10, 40, 34, 16 + 9 * Math.sin(2.1 * i)])
  clump(s, ceiling, ROCK, { edge: ROCK_EDGE })
  for (const [i, [x, w, long]] of hanging.entries()) {
    const light = ['#9ffff0', '#ffc8f4', '#fff2a8'][i % 3]
    spike(s, x, 40, w, long + 6, ROCK, 1, { edge: ROCK_EDGE })
    shine(s, x, 50 + long, 44, light, 0.6)
    s.circle(x, 50 + long, 6, '#ffffff')
    s.circle(x, 50 + long, 4, light)
  }
  clump(s, ceiling, ROCK, { line: 0 })
  s.blend([s.edge(ROCK, 0.14), ROCK], 0, 44)
}

/** `side` is -1 for the left wall and 1 for the right one. */
function sideWall(s: ScenePainter, points: readonly Point[], side: number) {
  const outline = (ctx: Ctx) => traceSpline(ctx, points, true)
  solid(s, outline, '#6870bc', () => {
    s.placed(12 * side, 0, {}, () => path(s, outline, ROCK))
    s.placed(70 * side, 10, {}, () => path(s, outline, s.edge(ROCK, 0.1)))
    for (const [x, y] of points.slice(2, 5))
      s.line([
        [x + 10 * side, y - 30], [x + 44 * side, y - 18], [x + 66 * side, y - 34],
      ], ROCK_EDGE, 3, { alpha: 0.6 })
  }, { line: 5, edge: ROCK_EDGE })
}

function nearBank(s: ScenePainter) {
  const brink = ridge([[-20, 498], [200, 486], [420, 494], [640, 486], [860, 494], [1080, 486], [1300, 494]])
  land(s, brink, blendDown(s, 484, H, ['#8287d2', '#6d72c0', '#5c61b0']), { line: 0 })
  s.line(brink, '#c8fff6', 5, { alpha: 0.8 })
  s.line(brink.map(([x, y]): Point => [x, y + 9]), '#9297dc', 8)
  pool(s, 700, 520, 520, 70, GLOW, 0.3)
  for (const [x, y, long] of [
    [200, 566, 260], [700, 604, 320], [420, 664, 260], [980, 652, 280], [1080, 566, 160],
  ])
    s.line([[x - long / 2, y], [x, y + 6], [x + long / 2, y]], '#5a5fac', 4, { alpha: 0.6 })
  for (const [x, y, rx] of [
    [150, 540, 16], [178, 552, 10], [330, 610, 12], [880, 560, 14],
    [906, 570, 9], [1060, 620, 12], [560, 690, 14], [760, 530, 10],
  ])
    pebble(s, x, y, rx, 0.45 * rx, '#9da2e2', '#6a6fbe', '#5a5fac')
}
