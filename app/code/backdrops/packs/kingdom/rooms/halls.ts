// The two rooms where the court gathers: the throne room and the great hall, laid for a feast.
import type { ScenePainter } from '../../../painter'
import { block, box, column, curtain, floorShadow, paving, plump, polygon, pool, SIDES, solid, strokes, stud, tiledFloor, timber, times, valance, wall, diamond } from '../../../scenery/buildings'
import type { Trace } from '../../../scenery/buildings/outline'
import {
  BEAM, BLUE, candlestick, castleArchPath, colouredGlass, crown, dish, emblem, GOLD, goblet, lancet, RED, ringLight, shield, standard,
  tankard, tapestry, throne,
} from '../../../scenery/kingdom'
import { CREAM, ceilingBeam } from '../props'
import { OAK, steps, turnedLeg } from './fittings'
import { INK, underShade, footShadow } from '../../../scenery/light'

const ROYAL_BLUE = '#34479a'
const WOVEN_BLUE = '#4e63bd'

export function royalThroneRoom(s: ScenePainter) {
  wall(s, 0, 476, '#eadbb9', { kind: 'stones', size: 112, second: '#d9c69e' })
  s.rect(0, 0, 1280, 28, '#d9c69e')
  for (let x = 20; x < 1280; x += 40) s.shape(diamond(x, 12, 9, 6), '#f6ead2')
  underShade(s, 0, 34, 1280, 26, 0.14)
  block(s, -6, 24, 1292, 10, GOLD, { line: 2.5 })
  tiledFloor(s, 476, '#f6ead2', '#e2cfa8', { size: 170, rows: 5 })

  const glass = colouredGlass(s, ['#ff9fb0', '#ffd98a', '#8fd0ff', '#a8e6b0'], { jewel: RED, across: 3 })
  for (const x of [186, 974]) lancet(s, x, 84, 120, 300, { view: glass, frame: '#b9a67e', thick: 9 })
  standard(s, 120, 90, 86, 236, ROYAL_BLUE, { sign: 'fleur' })
  standard(s, 1160, 90, 86, 236, ROYAL_BLUE, { sign: 'crown' })

  clothOfState(s)
  footShadow(s, 640, 481, 290)
  steps(s, 25, '#bda883', [[352, 455, '#f1e6d2'], [392, 432, '#f8f0e0'], [432, 410, '#fffaf0']])
  solid(s, box(586, 410, 108, 70), ROYAL_BLUE, () => {
    for (const y of [410, 432, 454]) s.rect(586, y, 108, 7, WOVEN_BLUE)
    strokes(s, [[586, 432, 694, 432], [586, 454, 694, 454]], s.edge(ROYAL_BLUE, 0.1), 3)
    strokes(s, [[602, 410, 602, 480], [678, 410, 678, 480]], GOLD, 4)
  }, { line: 3 })
  for (const x of [566, 714]) throne(s, x, 412, 0.66)
  canopy(s)

  solid(s, polygon([[586, 478], [694, 478], [900, 722], [380, 722]]), ROYAL_BLUE, () => {
    for (const [y, size] of [[512, 30], [570, 46], [658, 68]]) s.about(640, y, { squash: 0.42 }, () => emblem(s, 'fleur', 640, y, size, WOVEN_BLUE))
    strokes(s, [[602, 480, 420, 722], [678, 480, 860, 722]], GOLD, 5)
  })
  for (const x of [350, 930]) {
    footShadow(s, x, 484, 36)
    candlestick(s, x, 484, 0.92, { arms: 3, tall: 250 })
  }
  for (const x of [30, 1250]) {
    footShadow(s, x, 520, 46)
    column(s, x, 520, 58, 520, '#f6ecd8')
    for (const y of [30, 484]) block(s, x - 38, y, 76, 9, GOLD, { line: 2.5, radius: 3 })
  }

  pool(s, 300, 580, 190, 54, '255,166,150', 0.44)
  pool(s, 980, 580, 190, 54, '150,205,255', 0.5)
  pool(s, 640, 620, 420, 90, '255,246,210', 0.3)
}

function clothOfState(s: ScenePainter) {
  solid(s, box(468, 84, 344, 330), ROYAL_BLUE, () => {
    s.clip(box(480, 96, 320, 316), () => {
      for (let row = 0; row < 5; row++)
        for (let i = 0; i < 5; i++) emblem(s, 'fleur', 508 + 66 * i + 33 * (row % 2), 134 + 66 * row, 13, WOVEN_BLUE)
    })
    s.rect(480, 96, 320, 326, null, { line: 3, edge: GOLD })
    underShade(s, 468, 120, 344, 80, 0.4)
  })
}

function canopy(s: ScenePainter) {
  curtain(s, 396, 104, 96, 308, RED, { side: 'left', tie: 0.62, tieColor: GOLD })
  curtain(s, 884, 104, 96, 308, RED, { side: 'right', tie: 0.62, tieColor: GOLD })
  solid(s, polygon([[430, 54], [850, 54], [886, 102], [394, 102]]), RED, () => {
    for (let i = -4; i < 4; i += 2)
      s.shape([[640 + 52.5 * i, 54], [692.5 + 52.5 * i, 54], [701.5 + 61.5 * i, 102], [640 + 61.5 * i, 102]], s.shade(RED, 0.12))
  })
  valance(s, 394, 886, 100, 40, s.edge(RED, 0.05), { scallops: 8, trim: GOLD })
  block(s, 388, 95, 504, 9, GOLD, { line: 2.5, radius: 4 })
  pool(s, 640, 36, 130, 70, '255,236,170', 0.7)
  crown(s, 640, 74, 92)
}

export function feastHall(s: ScenePainter) {
  wall(s, 0, 452, '#cdbfae', { kind: 'stones', size: 104, second: '#b9a996' })
  paving(s, 452, 720, '#c9b79c', { rows: 4, slab: 150 })
  floorShadow(s, 452, 502)
  ceilingBeam(s, 34)
  for (const dir of SIDES)
    s.about(640, 0, { dir }, () => {
      solid(s, polygon([[-10, 30], [-10, 190], [120, 30]]), BEAM, () => {
        s.shape([[36, 44], [36, 106], [86, 44]], s.edge(BEAM, 0.14), { line: 2, edge: s.shade(BEAM, 0.2) })
      })
      timber(s, -4, 30, 32, 422, BEAM)
    })

  for (const x of [78, 1102]) lancet(s, x, 78, 100, 214, { view: 'dusk', frame: '#a39684', bars: 1, rails: 2 })
  tapestry(s, 216, 88, 150, 220, '#3f7a6a', { design: 'hills' })
  tapestry(s, 914, 88, 150, 220, '#8a3b52', { design: 'tree' })
  for (const x of [562, 718]) standard(s, x, 70, 60, 150, BLUE, { sign: 'fleur', cut: 'point' })
  shield(s, 640, 58, 86, RED, { second: GOLD, split: 'chief', sign: 'crown' })
  for (const x of [452, 828]) ringLight(s, x, 150, 0.72)

  for (const x of [400, 520, 760, 880]) guestChair(s, x)
  kingChair(s)
  highTable(s)
  sideTable(s, 1, 'pie')
  sideTable(s, -1, 'cheese')
  pool(s, 640, 600, 380, 100, '255,226,160', 0.3)
}

const chairBack = (x: number, y: number, w: number, h: number, spring: number): Trace => ctx => castleArchPath(ctx, x - w / 2, y, w, h, { spring })

function guestChair(s: ScenePainter, x: number) {
  stud(s, x, 260, 7, OAK, 2)
  plump(s, chairBack(x, 264, 72, 140, 0.5), OAK, 5)
  solid(s, chairBack(x, 282, 48, 120, 0.5), s.shade(OAK, 0.1), () => emblem(s, 'fleur', x, 312, 13, s.edge(OAK, 0.14)), { line: 2.5, edge: s.edge(OAK, 0.14) })
}

function kingChair(s: ScenePainter) {
  plump(s, chairBack(640, 214, 96, 190, 0.6), GOLD, 5)
  plump(s, chairBack(640, 236, 64, 166, 0.6), RED, 7, { line: 3 }, () => {
    for (const y of [276, 312, 348]) {
      s.shape(diamond(640, y, 22, 18), null, { line: 2, edge: s.edge(RED, 0.16) })
      s.circle(640, y - 18, 2.6, GOLD)
    }
  })
  crown(s, 640, 220, 40)
}

function highTable(s: ScenePainter) {
  pool(s, 650, 480, 480, 30, '27,16,53', 0.3)
  for (const x of [279, 1005]) turnedLeg(s, x, 486, 18, 86, OAK)
  block(s, 244, 386, 792, 16, OAK, { line: 4, radius: 4 })
  tablecloth(s, 252, 390, 776, 62, RED, 414, ctx => {
    ctx.moveTo(252, 390)
    ctx.lineTo(1028, 390)
    ctx.lineTo(1028, 452)
    for (let x = 1028; x > 252; x -= 97) ctx.quadraticCurveTo(x - 48.5, 474, x - 97, 452)
    ctx.closePath()
  })

  for (const x of [322, 958]) candlestick(s, x, 388, 0.5, { arms: 3, tall: 150, glow: false })
  dish(s, 'loaf', 396, 390, 0.9)
  dish(s, 'pie', 496, 390)
  dish(s, 'roast', 640, 392, 1.25)
  dish(s, 'fruit', 786, 390)
  dish(s, 'cake', 884, 390, 0.9)
  for (const x of [446, 562, 718, 838]) goblet(s, x, 390, 0.8)
}

/** White linen hanging in folds from a table's edge, with an embroidered band. */
function tablecloth(s: ScenePainter, x: number, y: number, w: number, h: number, band: string, bandY: number, outline = box(x, y, w, h)) {
  solid(s, outline, CREAM, () => {
    s.rect(x, bandY, w, 12, band)
    for (const dx of times(Math.floor(w / 19), i => 12 + 19 * i)) s.shape(diamond(x + dx, bandY + 6, 4), '#ffd98a')
    for (let fold = x; fold <= x + w; fold += 97) s.shape([[fold, y + 6], [fold + 12, y + h + 12], [fold - 7, y + h + 12]], INK, { alpha: 0.08 })
    underShade(s, x, y + 8, w, 12, 0.08)
  }, { line: 3.5, edge: '#d9c9ae' })
}

/** A table that runs out of the picture: on the left for `dir` 1, on the right for -1. */
function sideTable(s: ScenePainter, dir: number, fare: 'pie' | 'cheese') {
  s.about(640, 0, { dir }, () => {
    pool(s, 70, 692, 250, 34, '27,16,53', 0.3)
    for (const x of [30, 208]) turnedLeg(s, x, 690, 18, 110, s.edge(OAK, 0.08))
    block(s, -6, 566, 242, 16, OAK, { line: 4, radius: 4 })
    tablecloth(s, -6, 574, 234, 92, BLUE, 606)
    block(s, 162, 692, 16, 34, s.edge(OAK, 0.08))
    block(s, -6, 680, 196, 14, OAK, { radius: 4 })
  })
  const at = (x: number) => 640 + dir * (x - 640)
  dish(s, fare, at(150), 570)
  dish(s, 'jug', at(60), 570, 0.9)
  tankard(s, at(206), 570, 0.9)
  goblet(s, at(104), 570, 0.9)
}
