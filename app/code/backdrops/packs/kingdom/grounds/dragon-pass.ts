// The dragon's pass: a path between two cliffs, and high in one of them a smoking cave full of gold.
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { bat, firShadow, goldPile, plump, polygon, pool, smoke, solid, spike, strokes } from '../../../scenery/buildings'
import { band, boulder, land, mist, onLand, peak, ridge } from '../../../scenery/nature'
import { footShadow } from '../../../scenery/light'

const ROCK = '#6f6290'
const ROCK_EDGE = '#544874'

interface Cliff {
  outline: Point[]
  lit: Point[][]
  shaded: Point[][]
  strata: Point[][]
}

const CLIFFS: Cliff[] = [
  {
    outline: [[-20, 720], [-20, 40], [140, 20], [260, 120], [330, 260], [380, 420], [460, 470], [500, 560], [440, 720]],
    lit: [
      [[140, 20], [260, 120], [330, 260], [240, 240], [180, 120]],
      [[330, 260], [380, 420], [340, 400], [296, 320]],
      [[380, 420], [460, 470], [500, 560], [420, 540], [396, 480]],
    ],
    shaded: [
      [[-20, 40], [70, 30], [96, 120], [60, 200], [84, 300], [40, 420], [70, 600], [-20, 620]],
      [[120, 380], [210, 398], [262, 388], [240, 470], [270, 580], [150, 590], [156, 470]],
      [[60, 200], [150, 222], [190, 214], [172, 290], [120, 270]],
    ],
    strata: [
      [[60, 200], [150, 222], [190, 214], [250, 230], [264, 290]],
      [[120, 380], [210, 398], [262, 388], [340, 400], [330, 470]],
    ],
  },
  {
    outline: [[1300, 720], [1300, 60], [1120, 30], [1000, 140], [960, 300], [880, 420], [820, 470], [780, 560], [860, 720]],
    lit: [
      [[1120, 30], [1000, 140], [960, 300], [1060, 260], [1100, 140]],
      [[960, 300], [880, 420], [930, 400], [984, 340]],
      [[880, 420], [820, 470], [780, 560], [850, 540], [872, 480]],
    ],
    shaded: [
      [[1300, 60], [1220, 46], [1204, 140], [1250, 250], [1236, 420], [1200, 600], [1300, 620]],
      [[1010, 416], [1090, 406], [1140, 422], [1110, 490], [1126, 590], [1010, 580], [1034, 490]],
    ],
    strata: [
      [[1010, 214], [1040, 220], [1056, 246]],
      [[1204, 226], [1240, 250], [1290, 244]],
      [[944, 470], [930, 400], [1010, 416], [1090, 406], [1140, 422], [1200, 420]],
    ],
  },
]

export function dragonPass(s: ScenePainter) {
  s.blend(['#4a3a7a', '#a86a8a', '#f2a07a'], 0, 420)
  s.sun(500, 250, 50, '#ffd9a0')
  peak(s, 640, 410, 540, 270, '#8a7aa8', { snow: '#efe6ff' })
  peak(s, 360, 420, 420, 180, '#7a6a98', { snow: null })
  peak(s, 940, 420, 440, 200, '#7a6a98', { snow: null })
  mist(s, 400, 40, '#f2c0a8', 0.45)
  const farEnd = land(s, ridge([[-20, 400], [420, 408], [620, 398], [860, 410], [1300, 400]]), '#9a84a0', { line: 0 })
  land(s, ridge([[-20, 440], [440, 444], [600, 466], [800, 450], [1300, 440]]), '#917a98', { line: 3 })

  for (const { outline, lit, shaded, strata } of CLIFFS)
    solid(s, polygon(outline), ROCK, () => {
      for (const face of lit) s.shape(face, '#8a78a6')
      for (const face of shaded) s.shape(face, '#635684')
      for (const crack of strata) s.line(crack, ROCK_EDGE, 4)
    }, { edge: ROCK_EDGE })
  cave(s)

  land(s, ridge([[-20, 600], [300, 560], [640, 520], [980, 560], [1300, 600]]), '#a8909a', { line: 4 })
  onLand(s, farEnd, () => band(s,
    [[380, 730], [486, 630], [556, 540], [586, 470], [622, 434], [618, 390]],
    [[900, 730], [836, 630], [742, 540], [690, 470], [662, 434], [640, 390]],
    '#c9b4a8', { line: 4, edge: '#ad9694' }))
  for (const [x, y, w] of [[520, 680, 30], [780, 650, 24], [600, 580, 18], [700, 548, 14], [640, 490, 11], [806, 690, 16]]) boulder(s, x, y, w, 0.45 * w, '#b8a29e', '#a08a8c')

  for (const [x, y, w, h] of [[120, 690, 150, 90], [1170, 700, 170, 100], [330, 600, 70, 40], [960, 610, 80, 46]]) {
    footShadow(s, x, y, w / 2)
    boulder(s, x, y, w, h, '#8f80aa', '#6a5e88')
  }
  firShadow(s, 440, 546, 0.5, '#3f3a62')
  firShadow(s, 860, 546, 0.45, '#3f3a62')
  bat(s, 520, 140, 1, '#2a2050')
  bat(s, 470, 170, 0.7, '#2a2050')
  s.speckle(18, '#ffcf8a', { x0: 1030, x1: 1230, y0: 200, y1: 340, size: [2, 4], alpha: 0.8 })
}

function cave(s: ScenePainter) {
  solid(s, ctx => {
    ctx.moveTo(1040, 338)
    ctx.quadraticCurveTo(1050, 220, 1130, 214)
    ctx.quadraticCurveTo(1210, 220, 1220, 338)
    ctx.closePath()
  }, '#2a2040', () => {
    pool(s, 1130, 304, 90, 56, '255,170,80', 0.6)
    for (const [x, y, h] of [[1084, 226, 34], [1112, 210, 30], [1150, 210, 36], [1180, 228, 32]]) spike(s, x, y, 22, h, '#5c5080')
  }, { line: 5, edge: '#4a3f68' })
  goldPile(s, 1130, 334, 120, 40)
  smoke(s, [[1130, 184, 20], [1150, 148, 26], [1134, 108, 32], [1160, 62, 26]], '#c9b9d9', 0.6)
  plump(s, polygon([[1020, 336], [1240, 336], [1250, 350], [1206, 358], [1170, 376], [1120, 362], [1070, 372], [1010, 350]]), '#7f72a0', 8, { line: 3, edge: ROCK_EDGE })
  // Something with claws has climbed up here.
  strokes(s, [[1060, 452, 1044, 506], [1078, 454, 1062, 514], [1096, 458, 1082, 510]], '#453a62', 5)
}
