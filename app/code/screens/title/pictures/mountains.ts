// The kingdom's mountains: four pale ones far away, and the big one with the dragon's cave.
import { rgba, type ScenePainter } from '../../../backdrops/painter'
import { solid } from '../../../backdrops/scenery/buildings/outline'
import { blendDown, farTree, peak } from '../../../backdrops/scenery/nature'
import type { Ctx } from '../../../core/canvas'
import type { Point } from '../../../core/points'
import { CAVE, DRAGON_PEAK, PEAK_FOOT, type PEAKS, SHOULDER } from './places'

const SNOW = '#f4f6ff'
const HAZE = '#d9e6fa'

interface Mountain {
  x: number
  y: number
  w: number
  h: number
  color: string
  lean?: number
  snowLine?: number
}

/** Spurs that run down its faces, in widths from the middle and heights from the foot. */
const LIT_SPURS: Point[][] = [
  [[-0.12, 0.62], [-0.2, 0.44], [-0.19, 0.37], [-0.31, 0.14], [-0.15, 0.33], [-0.155, 0.43]],
  [[-0.04, 0.56], [-0.085, 0.36], [-0.07, 0.28], [-0.14, 0.04], [-0.03, 0.25], [-0.05, 0.36]],
]
const DARK_SPURS: Point[][] = [
  [[0.01, 0.66], [-0.015, 0.5], [0.03, 0.4], [0, 0.24], [0.07, 0], [0.11, 0], [0.06, 0.5]],
  [[0.13, 0.56], [0.16, 0.4], [0.15, 0.32], [0.26, 0.08], [0.2, 0.31], [0.195, 0.41]],
]

function crag(s: ScenePainter, { x, y, w, h, color, lean = 0, snowLine }: Mountain) {
  peak(s, x, y, w, h, color, { snow: SNOW, lean, snowLine })
  const placed = (spur: Point[]) => spur.map(([dx, up]): Point => [x + (dx + lean * up) * w, y - up * h])
  for (const spur of LIT_SPURS) s.shape(placed(spur), s.shade(color, 0.16))
  s.shape(placed(DARK_SPURS[0]), s.edge(color, 0.06))
  s.shape(placed(DARK_SPURS[1]), s.edge(color, 0.12))
}

/** Lies about the feet of all that has been painted. */
function mist(s: ScenePainter, { x, y, w, h }: Mountain) {
  s.ctx.globalCompositeOperation = 'source-atop'
  s.rect(x - w, y - 0.6 * h, 2 * w, h, blendDown(s, y - 0.6 * h, y, [rgba(HAZE, 0), rgba(HAZE, 0.7)]))
  s.ctx.globalCompositeOperation = 'source-over'
}

export function farMountain(s: ScenePainter, row: (typeof PEAKS)[number]) {
  const mountain = { ...row, y: PEAK_FOOT }
  const { x, y, w, h, color } = mountain
  for (const side of [-1, 1]) {
    const high = s.range(0.58, 0.78) * h
    peak(s, x + side * 0.26 * w, y, 0.48 * w, high, s.shade(color, 0.14), { snow: SNOW, snowLine: 0.2 })
  }
  crag(s, mountain)
  mist(s, mountain)
}

export function dragonPeak(s: ScenePainter) {
  crag(s, { ...SHOULDER, color: s.edge(DRAGON_PEAK.color, 0.02), snowLine: 0.11 })
  crag(s, { ...DRAGON_PEAK, snowLine: 0.2 })
  mist(s, DRAGON_PEAK)

  const firs = [
    [1122, 366, 24], [1136, 358, 18], [1296, 452, 30], [1318, 488, 36], [1342, 512, 30], [1300, 504, 26],
  ]
  for (const [x, y, h] of firs) farTree(s, x, y, h, '#7193c4', { kind: 'pine', line: 0, trunk: '#6f7fc0' })

  cave(s)
}

function cave(s: ScenePainter) {
  const { x, y, w, h } = CAVE
  const rim = { line: 3, edge: '#7383c9' }

  const rock = (points: Point[], color: string) => s.shape(points.map(([dx, up]) => [x + dx, y - up]), color)
  rock([[-48, -4], [-45, 26], [-33, 46], [-12, 57], [12, 55], [33, 44], [44, 22], [46, -4]], '#7886cd')
  rock([[-48, -4], [-45, 26], [-33, 46], [-12, 57], [-6, 46], [-26, 36], [-34, 18]], '#a0ade9')
  rock([[-42, -2], [42, -2], [28, -20], [18, -15], [4, -30], [-10, -16], [-24, -21]], '#7f8ed6')

  const mouth = (ctx: Ctx) => {
    ctx.moveTo(x - w / 2, y)
    ctx.lineTo(x - w / 2, y - 0.45 * h)
    ctx.quadraticCurveTo(x - w / 2, y - h, x, y - h)
    ctx.quadraticCurveTo(x + w / 2, y - h, x + w / 2, y - 0.45 * h)
    ctx.lineTo(x + w / 2, y)
    ctx.closePath()
  }
  const depths = () => s.ellipse(x + 2, y - 4, 0.4 * w, 0.78 * h, '#2e2850')
  solid(s, mouth, '#423c74', depths, { line: 4, edge: '#5a68b0' })
  s.line([[x + 9, y - h], [x + 14, y - h - 4], [x + 12, y - h - 8]], '#5a68b0', 2)

  s.ellipse(x, y + 3, 0.72 * w, 6, '#aab4ea', rim)
  const stones = (points: Point[]) => s.blob(points.map(([dx, dy]) => [x + dx * w, y + dy]), '#a6b0ea', rim)
  stones([[-0.86, 4], [-0.84, -12], [-0.62, -18], [-0.44, -6], [-0.42, 4]])
  stones([[0.4, 4], [0.46, -10], [0.66, -14], [0.84, -4], [0.86, 4]])
}
