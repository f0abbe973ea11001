// The chariot track: two lanes round a long barrier, under crowded stands.
import type { Ctx } from '../../../../core/canvas'
import { H, W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import { MARBLE, pillar, SAND, tileRoof } from '../../../scenery/ancient'
import { block, path, plump, polygon, pool, SIDES, solid, strokes, stud, times } from '../../../scenery/buildings'
import { land, ridge, fairClouds } from '../../../scenery/nature'
import { farTemple, farUmbrellaPines, sandShadow, GOLD, OLD_GOLD, ROMAN_RED, SHADE, wreath } from './props'
import { spectators } from './tiers'
import { dolphin } from '../dolphin'

const STONE = '#eadbc0'
const DARK = '#c9b594'

export function chariotTrack(s: ScenePainter) {
  s.sky('#69b9f2', '#d6eeff')
  fairClouds(s, [[118, 62, 0.7], [1198, 78, 0.8]])
  land(s, ridge([[-20, 140], [260, 104], [560, 132], [900, 96], [1300, 138]]), '#b5d69c', { line: 0, bottom: 160 })
  farTemple(s, 930, 118, 130, 92)
  farUmbrellaPines(s, [[230, 124, 0.3], [300, 124, 0.24], [1090, 124, 0.28]])
  stands(s)

  s.rect(0, 362, W, H - 362, SAND)
  s.rect(0, 362, W, 68, s.edge(SAND, 0.04))
  s.rect(0, 362, W, 9, SHADE, { alpha: 0.12 })
  nearLane(s)

  s.rect(210, 424, 860, 14, '#96703c', { alpha: 0.14, radius: 7 })
  for (const x of [146, 1134]) turningPosts(s, x)
  block(s, 210, 374, 860, 52, '#f4e8d2', { line: 4, edge: DARK, radius: 6 })
  for (let i = 0; i < 7; i++) {
    const left = 238 + 118 * i
    block(s, left, 386, 96, 30, i % 2 ? '#4f7fb0' : ROMAN_RED, { line: 2.5, edge: GOLD, radius: 4 })
    if (i % 2) wreath(s, left + 48, 401, 9)
    else wheel(s, left + 48, 401)
    for (const side of SIDES) s.circle(left + 48 + 28 * side, 401, 3, GOLD)
  }
  obelisk(s)
  lapCounter(s, 410, '#f8eeda', (x, y) => s.placed(x - 7, y - 11, { turn: -1.1 }, () =>
    dolphin(s, 13, 5, 0.22, 1, { color: '#2f74b8', splash: false })))
  lapCounter(s, 870, ROMAN_RED, (x, y) =>
    plump(s, ctx => ctx.ellipse(x, y - 14, 10, 14, 0, 0, 2 * Math.PI), '#fff6e6', 3, { line: 2, edge: '#9a8460' }))
}

function stands(s: ScenePainter) {
  s.rect(0, 150, W, 50, '#b3a3ad')
  s.rect(0, 150, W, 16, '#9f8e9b')
  for (let x = 24; x < W; x += 56) pillar(s, x, 202, 10, 50, MARBLE, { flutes: 0, line: 2 })
  tileRoof(s, -20, 126, 1320, 26, '#e3a183', { gap: 28, line: 3 })
  s.rect(0, 200, W, 136, '#d6c3a2')
  spectators(s, () => 200, () => 332, { rows: 7, gap: 18, size: 8.4, aisle: x => 80 + 160 * Math.round((x - 80) / 160), apart: 160 })
  for (let x = 80; x < W; x += 160) {
    s.rect(x - 7, 202, 14, 130, '#c2ad8a')
    s.line([[x, 204], [x, 332]], '#e9dbc0', 10, { cap: 'butt', dash: [6, 3] })
  }
  // The dust of the race, which also lets the things on the barrier stand out against the crowd.
  s.blend(['rgba(232,208,176,0.12)', 'rgba(240,220,188,0.24)', 'rgba(246,230,196,0.4)'], 200, 330)
  block(s, -4, 326, W + 8, 36, STONE, { edge: DARK })
  strokes(s, times(15, i => [30 + 84 * i, 332, 30 + 84 * i, 358]), DARK, 3, 0.7)
}

function nearLane(s: ScenePainter) {
  pool(s, 640, 590, 640, 130, '255,244,208', 0.5)
  strokes(s, [[0, 430, W, 430]], '#d9bf86', 4, 0.7)
  // The teams go round and round: trodden sand, and in it the tracks of wheels, bend about the turning posts.
  const lap = (out: number, color: string, width: number, alpha = 1) => {
    const rx = 560 + 1.5 * out
    s.arc(640, 412, rx, 86 + out, 0, Math.PI, color, width, { alpha })
    s.arc(640, 412, rx, 28, Math.PI, 2 * Math.PI, color, 0.6 * width, { alpha })
  }
  lap(62, '#e6cc92', 44, 0.5)
  lap(176, '#e6cc92', 66, 0.5)
  for (const out of [48, 74, 156, 192])
    for (const [down, color, width] of [[3, '#faecc4', 4], [0, '#d9bb7c', 5]] as const) lap(out + down, color, width)
  s.speckle(110, '#dcc288', { y0: 448, y1: 716, alpha: 0.6, clear: [] })
}

function turningPosts(s: ScenePainter, x: number) {
  sandShadow(s, x + 6, 430, 82, 16)
  s.ellipse(x, 425, 78, 18, s.edge(STONE, 0.08), { line: 3, edge: DARK })
  s.ellipse(x, 416, 78, 16, '#f4e8d2', { line: 3, edge: DARK })
  for (const [middle, foot, tip] of [[x - 34, 414, 308], [x + 34, 414, 308], [x, 420, 300]]) {
    const cone = (ctx: Ctx) => {
      ctx.moveTo(middle - 13, foot)
      ctx.quadraticCurveTo(middle - 7, 330, middle, tip)
      ctx.quadraticCurveTo(middle + 7, 330, middle + 13, foot)
      ctx.quadraticCurveTo(middle, foot + 6, middle - 13, foot)
    }
    solid(s, cone, OLD_GOLD, () => {
      s.rect(middle + 2, tip, 12, 130, s.edge(OLD_GOLD, 0.09))
      strokes(s, [[middle - 6, foot - 8, middle - 3, tip + 34]], '#fbe6a4', 2.5)
      for (const up of [20, 46, 70]) s.arc(middle, foot - up, 14, 3, 0, Math.PI, '#b98a2a', 2.5)
    }, { line: 3 })
    stud(s, middle, tip - 2, 6, '#f6d67a', 2.5)
  }
}

function wheel(s: ScenePainter, x: number, y: number) {
  s.circle(x, y, 10, null, { line: 2.5, edge: GOLD })
  strokes(s, [[x - 10, y, x + 10, y], [x, y - 10, x, y + 10], [x - 7, y - 7, x + 7, y + 7], [x - 7, y + 7, x + 7, y - 7]], GOLD, 1.6)
}

function obelisk(s: ScenePainter) {
  const [granite, carved] = ['#e4b690', '#9a6444']
  solid(s, polygon([[622, 334], [631, 132], [649, 132], [658, 334]]), granite, () => {
    s.shape([[645, 132], [660, 132], [660, 334], [650, 334]], s.edge(granite, 0.09))
  }, { line: 3, edge: s.edge(granite, 0.34) })
  // Picture writing: a sun, water and an eye, twice over.
  for (const y of [160, 250]) {
    s.circle(639, y, 4, null, { line: 2, edge: carved })
    s.line(times(5, i => [633 + 3 * i, y + 28 + (i % 2) * 4]), carved, 2)
    s.ellipse(639, y + 60, 6.5, 3.5, null, { line: 2, edge: carved })
    s.circle(639, y + 60, 1.8, carved)
  }
  path(s, polygon([[631, 132], [640, 106], [649, 132]]), OLD_GOLD, { line: 2.5 })
  block(s, 608, 334, 64, 42, STONE, { edge: DARK })
  block(s, 603, 330, 74, 10, '#f4e8d2', { line: 2.5, edge: DARK, radius: 2 })
}

/** Seven tokens on a beam: one is taken down for each lap. */
function lapCounter(s: ScenePainter, x: number, screen: string, token: (x: number, y: number) => void) {
  for (const side of SIDES) pillar(s, x + 76 * side, 376, 14, 70, MARBLE, { flutes: 0, line: 2.5 })
  // A screen behind them, or they would be lost in the crowd.
  s.rect(x - 116, 244, 232, 56, screen, { line: 4, edge: '#8a6a48' })
  s.shape([[x - 130, 246], [x, 214], [x + 130, 246]], MARBLE, { line: 3, edge: '#8a6a48' })
  s.circle(x, 234, 6, OLD_GOLD, { line: 2 })
  for (let i = 6; i >= 0; i--) token(x - 93 + 31 * i, 296)
  block(s, x - 120, 296, 240, 12, MARBLE, { line: 3, edge: '#8a6a48', radius: 3 })
}
