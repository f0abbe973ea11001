// The queen's chamber: her mirror on the wall, and the apple that she has made ready.
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { block, bottle, candle, curtain, flask, leaf, oval, panelling, plump, polygon, pool, solid, sparkle, strokes, stud, tiledFloor, vignette, wall, windowOn } from '../../../scenery/buildings'
import { table } from '../../../scenery/fairytale'
import { GOLD, RED } from '../../../scenery/kingdom'
import { turned } from '../../../scenery/kingdom/turned'
import { blendDown, clump, type Lump, shadow } from '../../../scenery/nature'
import { nightView } from '../props'

const GOLD_EDGE = '#b98a1f'
const PLUM = '#4a3058'
const CANDLESTICK: Point[] = [[30, 0], [30, 5], [10, 26], [6, 36], [12, 50], [6, 64], [6, 122], [12, 136], [6, 150], [6, 216], [11, 228], [6, 238], [26, 250], [26, 255]]

/** The stars in each window, in shares of its glass: clear of the bars, the moon and the hill. */
const STARS: Point[] = [
  [0.16, 0.2], [0.38, 0.1], [0.34, 0.26], [0.6, 0.09], [0.12, 0.43], [0.36, 0.4],
  [0.24, 0.55], [0.42, 0.61], [0.62, 0.44], [0.86, 0.4], [0.74, 0.58], [0.88, 0.74],
]

export function mirrorChamber(s: ScenePainter) {
  wall(s, 0, 500, '#5a3f7a', { kind: 'diamonds', second: '#6f5494', size: 96 })
  panelling(s, 384, 500, PLUM, { width: 160 })
  for (const x of [232, 928]) windowOn(s, x, 96, 120, 230, { view: nightView(s, STARS, x > 640), arch: true, bars: [2, 3], frame: '#3d2a4e', sill: false })

  tiledFloor(s, 500, '#51467c', '#463b6e', { size: 180, rows: 4, far: 2.4 })
  s.line([[0, 500], [s.W, 500]], '#33294f', 5)
  s.shape([[560, 520], [720, 520], [860, 730], [420, 730]], '#7a2a4a', { line: 3 })
  strokes(s, [[570, 520, 444, 730], [710, 520, 836, 730]], GOLD_EDGE, 3)
  block(s, 470, 478, 340, 44, '#6a5a94', { line: 4, radius: 4 })
  block(s, 520, 450, 240, 32, '#7a6aa4', { line: 4, radius: 4 })

  pool(s, 640, 250, 330, 340, '150,255,225', 0.4)
  frame(s)
  glass(s)
  for (const x of [390, 890]) {
    shadow(s, x + 4, 504, 38, 7, 0.3)
    turned(s, x, 502, 1, CANDLESTICK, GOLD)
    candle(s, x, 246, 1.3)
  }

  curtain(s, 0, 0, 210, 580, '#2f7a62')
  curtain(s, s.W, 0, 210, 580, '#2f7a62', { side: 'right' })
  shadow(s, 1046, 559, 104, 11, 0.3)
  table(s, 1040, 560, 190, 120, s.shade(PLUM, 0.12))
  bottle(s, 990, 440, 30, 64, '#8fe07a')
  flask(s, 1034, 440, 0.9, '#b98cff')
  apple(s)
  vignette(s, '20,8,40', 0.5, 0.42)
}

/** A point on an oval about the mirror's middle. */
const around = (angle: number, rx: number, ry: number): Point => [640 + rx * Math.cos(angle), 248 + ry * Math.sin(angle)]

function frame(s: ScenePainter) {
  const gilt = { edge: GOLD_EDGE }
  plump(s, polygon([[590, 76], [606, 30], [624, 52], [640, 14], [656, 52], [674, 30], [690, 76]]), GOLD, 3, gilt)
  for (const [x, y] of [[606, 28], [640, 12], [674, 28]]) stud(s, x, y, 5.5, GOLD, 2)
  plump(s, polygon([[600, 436], [680, 436], [700, 456], [580, 456]]), GOLD, 3, gilt)
  clump(s, Array.from({ length: 36 }, (_, i): Lump => [...around((i * TAU) / 36, 145, 193), 11]), s.edge(GOLD, 0.06), gilt)
  plump(s, oval(640, 248, 148, 196), GOLD, 5, { line: 3, ...gilt }, () => s.arc(640, 248, 141, 189, 0.9 * Math.PI, 1.55 * Math.PI, '#fff0b0', 4))
  for (let i = 0; i < 12; i++) stud(s, ...around((i * TAU) / 12 + 0.26, 133, 181), 7, i % 2 ? RED : '#59d8c8', 2)
  stud(s, 640, 44, 9, RED, 2.5)
}

function glass(s: ScenePainter) {
  solid(s, oval(640, 248, 118, 166), '#9fe0d0', () => {
    s.rect(520, 82, 240, 332, blendDown(s, 82, 414, ['#f2fffa', '#9fe0d0', '#5fa8b4']))
    s.shape([[560, 60], [610, 60], [540, 440], [490, 440]], '#ffffff', { alpha: 0.4 })
    s.shape([[640, 60], [660, 60], [590, 440], [570, 440]], '#ffffff', { alpha: 0.3 })
    s.ellipse(644, 253, 124, 172, null, { line: 18, edge: '#3f8a94', alpha: 0.25 })
  }, { edge: GOLD_EDGE })
  sparkle(s, 720, 150, 16)
  sparkle(s, 560, 330, 11)
}

function apple(s: ScenePainter) {
  plump(s, ctx => {
    ctx.moveTo(1090, 404)
    ctx.bezierCurveTo(1060, 386, 1062, 446, 1090, 439)
    ctx.bezierCurveTo(1118, 446, 1120, 386, 1090, 404)
  }, '#e0453a', 4, { line: 3 })
  s.ellipse(1080, 412, 4, 6, '#ff8f84', { rot: 0.5 })
  s.line([[1090, 402], [1096, 388]], '#5a3a2a', 4)
  leaf(s, 1094, 394, 18, -0.3)
}
