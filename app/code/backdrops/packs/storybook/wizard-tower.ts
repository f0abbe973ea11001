// The round room at the top of a wizard's tower, by night.
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import {
  block,
  candle,
  cauldron,
  lamplight,
  oval,
  path,
  plump,
  pole,
  polygon,
  pool,
  shelf,
  solid,
  sparkle,
  star,
  starryNight,
  strokes,
  stud,
  times,
  vignette,
  wall,
  windowOn,
} from '../../scenery/buildings'
import type { ScenePainter } from '../../painter'
import { CREAM } from './props'
import { footShadow } from '../../scenery/light'

const DUSKY_WOOD = '#5a4a86'
const BRASS = '#e9b949'
const POTIONS = ['#ff8fd0', '#7fe07a', '#59e0d0', '#ffd23f', '#b98cff', '#ff8a5b']

/** They float, with nothing under them. */
const CANDLES: Point[] = [[430, 150], [800, 120], [90, 130], [1236, 110]]

export function wizardTower(s: ScenePainter) {
  wall(s, 0, 540, '#7a6aa8', { kind: 'stones', size: 96, second: '#6a5a98' })
  for (const [x, y] of CANDLES) lamplight(s, x, y - 44, 130, '255,170,80', 0.2)
  floor(s)
  shelf(s, 880, 316, 320, { wood: DUSKY_WOOD, things: 'mixed', colors: POTIONS })
  shelf(s, 880, 196, 320, { wood: DUSKY_WOOD, things: 'bottles', colors: POTIONS })
  windowOn(s, 540, 96, 200, 270, {
    arch: true, frame: '#b9a8e0', thick: 12,
    view: starryNight(s, { sky: ['#141a55', '#3a3f9a'], stars: 22, low: 0.88, arched: true, moon: [0.78, 0.34], radius: 26 }),
  })

  // Turned round, to look out of the window.
  s.about(810, 0, { dir: -1 }, () => telescope(s))
  skyMap(s)
  for (const [x, y] of CANDLES) candle(s, x, y, 0.9)
  crystalBall(s)
  chalkRing(s)

  spellBook(s, 134, 646, 1.2)
  footShadow(s, 1130, 654, 90)
  cauldron(s, 1130, 654, 1.2)
  vignette(s, '20,10,50', 0.42, 0.5)
}

/** Flagstones laid in rings, as the wall runs. */
function floor(s: ScenePainter) {
  const color = '#a99cd2'
  /** A place on a ring that lies `down` in front of the wall, from 0 at the left to 1 at the right. */
  const on = (down: number, u: number): Point => [640 + (u - 0.5) * (1300 + 5 * down), 540 + down - (208 + 0.9 * down) * u * (1 - u)]
  const ring = (down: number) => times(21, i => on(down, i / 20))
  const rings = [0, 44, 110, 200, 320]
  solid(s, polygon([...ring(0), [1290, 730], [-10, 730]]), color, () => {
    const joint = s.edge(color, 0.06)
    for (const [row, down] of rings.slice(1).entries()) {
      s.line(ring(down), joint, 3)
      strokes(s, times(12, i => (i + (row % 2) / 2) / 11).map(u => [...on(rings[row], u), ...on(down, u)]), joint, 3)
    }
    s.line(ring(0), '#1b1035', 36, { alpha: 0.1 })
  }, { line: 5, edge: DUSKY_WOOD })
}

function telescope(s: ScenePainter) {
  footShadow(s, 810, 502, 44)
  strokes(s, [[810, 420, 780, 500], [810, 420, 810, 504], [810, 420, 840, 500]], '#4a3f72', 6)
  pole(s, [[764, 459], [780, 442]], s.edge(BRASS, 0.12), 8)
  pole(s, [[776, 446], [862, 350]], BRASS, 18)
  s.line([[776, 439], [852, 354]], s.shade(BRASS, 0.5), 4)
  strokes(s, [[787, 420, 801, 432], [823, 380, 837, 392]], s.edge(BRASS, 0.25), 4)
  pole(s, [[856, 356], [872, 338]], '#ffd98a', 24)
  s.ellipse(877, 333, 13, 6, '#bfe6ff', { rot: 0.73, line: 3, edge: s.edge(BRASS) })
  stud(s, 811, 416, 7, '#4a3f72')
}

function skyMap(s: ScenePainter) {
  const stars: Point[] = [[206, 190], [236, 168], [270, 186], [262, 226], [226, 240], [296, 252]]
  s.circle(256, 222, 90, '#1b1035', { alpha: 0.2 })
  s.circle(250, 214, 86, '#232a6a', { line: 9, edge: BRASS })
  s.arc(250, 214, 86, 86, 1.05 * Math.PI, 1.45 * Math.PI, s.shade(BRASS, 0.55), 3)
  s.arc(250, 214, 74, 74, 0, TAU, BRASS, 5, { dash: [1.5, 11.4], cap: 'butt', alpha: 0.6 })
  s.line([...stars.slice(0, 5), stars[0]], '#9fb6ff', 2.5, { alpha: 0.8 })
  s.line([stars[3], stars[5]], '#9fb6ff', 2.5, { alpha: 0.8 })
  for (const [x, y] of stars) star(s, x, y, 8, '#ffe98a', { points: 4, inner: 0.35 })
}

function crystalBall(s: ScenePainter) {
  footShadow(s, 390, 532, 52)
  block(s, 384, 452, 12, 76, DUSKY_WOOD)
  s.ellipse(390, 484, 11, 8, DUSKY_WOOD, { line: 3 })
  s.shape([[356, 532], [424, 532], [404, 516], [376, 516]], DUSKY_WOOD, { line: 3 })
  block(s, 326, 440, 128, 15, '#6a5a98', { line: 4, radius: 5 })

  pool(s, 390, 396, 90, 90, '127,208,255', 0.6)
  block(s, 368, 428, 44, 13, BRASS, { line: 2.5, radius: 4 })
  solid(s, oval(390, 398, 36), '#cfeeff', () => {
    pool(s, 404, 414, 42, 34, '170,140,255', 0.7)
    sparkle(s, 402, 404, 9)
  }, { line: 3, edge: '#7fb8e6' })
  s.arc(384, 394, 18, 18, 0.9 * Math.PI, 1.9 * Math.PI, '#ffffff', 4, { alpha: 0.8 })
}

function chalkRing(s: ScenePainter) {
  pool(s, 640, 622, 210, 52, '127,240,230', 0.22)
  s.ellipse(640, 622, 250, 62, null, { line: 5, edge: '#7ff0e6', alpha: 0.55 })
  s.ellipse(640, 622, 196, 48, null, { line: 3, edge: '#7ff0e6', alpha: 0.55 })
  for (let i = 0; i < 8; i++) {
    const a = (i / 8) * TAU
    star(s, 640 + 223 * Math.cos(a), 622 + 55 * Math.sin(a), 9, '#bffff8', { points: 4, inner: 0.3, alpha: 0.8 })
  }
}

/** An open book that glows on its lectern. */
function spellBook(s: ScenePainter, x: number, y: number, k = 1) {
  const wood = '#6a4a34'
  footShadow(s, x, y, 56 * k)
  s.placed(x, y, { size: k }, () => {
    const line = 3 / k
    plump(s, polygon([[-40, 0], [40, 0], [26, -16], [-26, -16]]), wood, 3, { line })
    block(s, -8, -120, 16, 108, wood, { line })
    for (const up of [24, 92]) plump(s, oval(0, -up, 14, 7), wood, 2, { line })
    s.shape([[-66, -112], [66, -140], [66, -126], [-66, -98]], '#7a5a40', { line })

    pool(s, 0, -176, 120, 90, '160,240,255', 0.6)
    s.shape([[-64, -112], [64, -140], [64, -195], [0, -180], [-64, -167]], '#8a2f5a', { line })
    // Each page rises in a curve from the spine.
    for (const [edge, foot, paper] of [[-58, -118, CREAM], [58, -146, '#fbeed6']] as const)
      path(s, ctx => {
        ctx.moveTo(0, -130)
        ctx.quadraticCurveTo(0.35 * edge, foot / 2 - 76, edge, foot)
        ctx.lineTo(edge, foot - 52)
        ctx.quadraticCurveTo(0.35 * edge, foot / 2 - 132, 0, -184)
        ctx.closePath()
      }, paper, { line, edge: '#c9b08a' })
    for (const down of [0, 12, 24]) strokes(s, [[-48, down - 162, -12, down - 172], [12, down - 176, 48, down - 186]], '#b9a6d6', 3)
    s.line([[0, -130], [2, -108]], '#e0584a', 4, { cap: 'butt' })
    sparkle(s, 22, -222, 14, '#bff4ff')
    sparkle(s, -32, -208, 10, '#fff6c4')
  })
}
