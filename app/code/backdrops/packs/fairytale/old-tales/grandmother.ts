// Grandmother's cottage in its clearing, and her bedroom.
import type { ScenePainter } from '../../../painter'
import { block, boards, box, candle, curtainPair, heart, picture, plump, pole, pool, wideningBand, rug, skirting, solid, strokes, stud, wall, windowOn, china } from '../../../scenery/buildings'
import { bed, rockingChair, thatchedCottage } from '../../../scenery/fairytale'
import { GOLD, WOOD } from '../../../scenery/kingdom'
import { shadow, shadedCloud, tufts } from '../../../scenery/nature'
import { footShadow, wallShadow } from '../../../scenery/light'
import { HONEY_WOOD, FLOOR, woodsView, farWood, grit, wicker, woolBall, CREAM } from '../props'

const ROSE = '#d9737f'
const BUTTER = '#fff0c4'
const BLUE = '#7fa8d9'

export function grandmothersCottage(s: ScenePainter) {
  s.sky('#8fd3ff', '#e6f7ff')
  shadedCloud(s, 250, 100, 1)
  shadedCloud(s, 1010, 80, 0.8)
  s.blend(['#a9d6a0', '#7dba74'], 340, 480)
  farWood(s, 452, [0.86, 1.1], '#6aae84', '#86c47c')
  for (const [x, size] of [[60, 1.3], [390, 1.25], [900, 1.3], [1230, 1.34]]) s.tree(x, 476, size, 'pine', { leaf: '#2f8f5b' })
  for (const x of [230, 1060]) s.tree(x, 476, 1.2, 'round', { leaf: '#4a9f4a' })
  s.hills(476, 20, '#86cc66', { bumps: 2, line: 4 })
  tufts(s, '#5aa84a', [
    [250, 636, 2], [318, 654, 2], [388, 634, 2], [458, 642, 2], [276, 696, 2], [354, 700, 2], [422, 684, 2],
    [760, 640, 2], [830, 654, 2], [908, 636, 2], [988, 650, 2], [850, 702, 2], [938, 692, 2],
  ])

  wideningBand(s, [[640, 486, 66], [652, 540, 104], [612, 610, 180], [640, 730, 300]], '#eedcaa', { line: 4, edge: '#cdb884' })
  shadow(s, 656, 492, 220, 14)
  thatchedCottage(s, 640, 492, 350, 172)
  grit(s, [[664, 530, 6], [610, 572, 7], [660, 628, 8], [566, 664, 10], [700, 694, 11]], '#eedcaa')
  benchWithBasket(s)

  for (const [x0, x1] of [[40, 500], [790, 1250]]) {
    shadow(s, (x0 + x1) / 2, 549, 250, 7, 0.12)
    s.fence(x0, x1, 548)
  }
  s.flowers(12, { x0: 170, x1: 480, y0: 574, y1: 610 })
  s.flowers(12, { x0: 810, x1: 1140, y0: 574, y1: 610 })
  shadow(s, 116, 660, 110, 18)
  shadow(s, 1210, 666, 110, 18)
  s.tree(96, 660, 1.5, 'round', { leaf: '#3f9a45' })
  s.tree(1196, 666, 1.45, 'apple', { leaf: '#3f9a45' })
}

/** Right of the window, whose flowers it would hide. */
function benchWithBasket(s: ScenePainter) {
  for (const x of [776, 850]) block(s, x, 472, 8, 22, WOOD, { line: 2 })
  block(s, 768, 462, 96, 10, WOOD, { line: 2.5, radius: 3 })
  s.arc(819, 444, 15, 19, Math.PI, 0, '#8a6a2a', 4)
  s.blob([[803, 445], [809, 436], [820, 439], [830, 435], [835, 445]], '#e0584a', { line: 2 })
  wicker(s, [[800, 444], [838, 444], [833, 462], [805, 462]], '#d9b25a')
}

export function grandmothersBedroom(s: ScenePainter) {
  wall(s, 0, 484, '#f8e3c8', { kind: 'dots', second: '#e59a8a', size: 76 })
  boards(s, 480, FLOOR)
  skirting(s, 480, HONEY_WOOD)
  windowOn(s, 596, 104, 216, 236, { frame: CREAM, bars: [2, 3], view: woodsView(s) })
  curtainPair(s, 596, 104, 216, 236, ROSE, { tieColor: CREAM })
  picture(s, 180, 96, 120, 150, { kind: 'portrait', oval: true, frame: '#c9973f', back: '#b8c9a8', coat: '#7a8fb8' })
  picture(s, 360, 150, 110, 96, { kind: 'flower', frame: '#8a5a35' })

  wardrobe(s)
  footShadow(s, 296, 564, 240, 14)
  bed(s, 56, 566, 480, { frame: WOOD, cover: ROSE, quilt: 'patches', second: BUTTER })
  bedsideTable(s)
  footShadow(s, 935, 560, 95)
  rockingChair(s, 930, 560, 1.05, WOOD, { dir: -1, cushion: BLUE })
  knitting(s)
  rug(s, 640, 646, 300, 56, [BLUE, BUTTER, ROSE], 'petals')
  pool(s, 700, 560, 360, 130, '255,240,200', 0.3)
}

function wardrobe(s: ScenePainter) {
  const edge = s.edge(WOOD, 0.16)
  wallShadow(s, 1052, 140, 196, 340, 26)
  footShadow(s, 1150, 496, 98)
  for (const x of [1060, 1216]) block(s, x, 484, 24, 14, s.edge(WOOD, 0.08), { radius: [0, 0, 8, 8] })
  plump(s, box(1052, 140, 196, 348, [26, 26, 0, 0]), WOOD, 7)
  s.line([[1090, 160], [1120, 153], [1150, 160], [1180, 153], [1210, 160]], edge, 3, { smooth: true })
  for (const x of [1066, 1152]) {
    s.rect(x, 170, 82, 250, s.shade(WOOD, 0.06), { line: 3, edge, radius: 4 })
    for (const [top, h, round] of [[184, 100, 28], [318, 88, 4]])
      solid(s, box(x + 13, top, 56, h, [round, round, 4, 4]), s.edge(WOOD, 0.1), () => s.rect(x + 18, top + 5, 56, h, s.shade(WOOD, 0.14), { radius: round }), { line: 2, edge })
    heart(s, x + 42, 236, 12, ROSE, { line: 2 })
  }
  block(s, 1066, 432, 168, 40, s.shade(WOOD, 0.06), { edge, radius: 4 })
  for (const [x, y] of [[1136, 300], [1164, 300], [1150, 452]]) stud(s, x, y, 6, GOLD, 1.5)
}

function bedsideTable(s: ScenePainter) {
  footShadow(s, 616, 502, 40, 7)
  block(s, 576, 432, 80, 70, s.shade(WOOD, 0.05))
  block(s, 586, 444, 60, 22, s.shade(WOOD, 0.1), { line: 2, radius: 3 })
  stud(s, 616, 455, 4, GOLD, 1)
  solid(s, box(586, 474, 60, 20, 3), s.edge(WOOD, 0.3), () => s.rect(586, 488, 60, 6, s.edge(WOOD, 0.1)), { line: 2, edge: s.edge(WOOD, 0.16) })
  block(s, 566, 420, 100, 12, WOOD, { radius: 4 })
  // Well away from the curtain.
  candle(s, 648, 420, 0.8)
  s.arc(608, 407, 7, 6, -Math.PI / 2, Math.PI / 2, '#9fb6c9', 3.5)
  china(s, box(582, 398, 26, 21, [2, 2, 10, 10]), 3, { line: 2.5, edge: '#9fb6c9' })
  s.line([[585, 405], [605, 405]], ROSE, 2.5)
}

function knitting(s: ScenePainter) {
  shadow(s, 800, 572, 50, 9)
  s.ellipse(796, 546, 44, 10, '#b08a4a', { line: 3 })
  strokes(s, [[800, 520, 826, 478], [806, 522, 840, 490]], '#7a7f8c', 3)
  for (const [x, y] of [[826, 478], [840, 490]]) stud(s, x, y, 4, GOLD)
  woolBall(s, 796, 514, 17, BLUE)
  woolBall(s, 778, 534, 17, '#e0584a')
  woolBall(s, 812, 532, 17, BUTTER)
  wicker(s, [[752, 546], [840, 546], [830, 572], [762, 572]], '#c9a05a')
  pole(s, [[764, 538], [748, 552], [744, 572], [722, 578], [706, 572]], '#e0584a', 0.5, { smooth: true, edge: '#d04c40' })
}
