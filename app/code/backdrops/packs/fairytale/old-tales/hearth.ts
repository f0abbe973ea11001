// The kitchen where Cinderella sleeps among the cinders.
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { block, box, candle, flame, floorShadow, herbs, oval, path, paving, plump, pole, polygon, pool, smoke, solid, strokes, stud, timber, times, vignette, wall, windowOn, planks } from '../../../scenery/buildings'
import { fieldPumpkin } from '../../../scenery/fairytale'
import { chain, DARK_WOOD, WOOD } from '../../../scenery/kingdom'
import { blendDown, shadow } from '../../../scenery/nature'
import { INK, ledgeShade, gleam } from '../../../scenery/light'
import { stool, CREAM } from '../props'

const STONE = '#d2c8b8'
const BLUE = '#5b8fd8'
const EMBER = '#ff8a3d'
const HOOP = '#7a7f8c'

export function kitchenHearth(s: ScenePainter) {
  wall(s, 0, 500, '#ead9bc', { kind: 'stones', size: 110, second: '#dcc8a6' })
  windowOn(s, 80, 150, 130, 170, { view: 'dusk', arch: true, frame: '#b8a88a', thick: 12 })

  chimneyBreast(s)
  solid(s, box(396, 292, 408, 212, [50, 50, 0, 0]), '#3d2c3a', () => fire(s), { line: 7, edge: s.edge(STONE, 0.22) })
  mantel(s)

  ledgeShade(s, 0, 38, s.W, 12)
  timber(s, -10, -6, 1300, 44, DARK_WOOD)
  for (const [x, color] of [[250, '#7fb069'], [960, '#b39ddb'], [1050, '#e6c15a'], [1140, '#7fb069']] as const) herbs(s, x, 38, 0.9, color)
  for (const [x, r] of [[980, 40], [1080, 32], [1166, 26]]) copperPan(s, x, 250, r)

  paving(s, 496, s.H, '#cdbda2', { rows: 4, slab: 180 })
  floorShadow(s, 496)
  s.line([[0, 496], [s.W, 496]], '#a8977a', 5)
  pool(s, 600, 560, 330, 90, '255,170,70', 0.35)
  cinders(s)

  stool(s, 220, 522, 590, 54, 38.4)
  broom(s)
  shadow(s, 1024, 604, 116, 16)
  fieldPumpkin(s, 1010, 610, 2.2)
  bucket(s)
  vignette(s, '60,30,20', 0.4, 0.45)
}

function chimneyBreast(s: ScenePainter) {
  const joint = s.edge(STONE, 0.16)
  // The flue carries on up to the ceiling.
  const outline: Point[] = [[326, 504], [326, 250], [400, 110], [400, 30], [800, 30], [800, 110], [874, 250], [874, 504]]
  s.placed(14, 0, {}, () => s.shape(outline, INK, { alpha: 0.12 }))
  solid(s, polygon(outline), STONE, () => {
    for (const [x, y, w] of [[428, 138, 60], [700, 150, 70], [522, 206, 50], [440, 66, 56], [610, 74, 70]])
      block(s, x, y, w, 22, s.edge(STONE, 0.05), { line: 2, edge: joint, radius: 6 })
    s.line([[400, 110], [800, 110]], joint, 3)
    for (let row = 0; row < 5; row++)
      for (const x of [326, 790]) block(s, x, 274 + 45 * row, 84, 45, s.shade(STONE, (row + x) % 3 ? 0.06 : -0.05), { line: 2.5, edge: joint, radius: 6 })
    s.shape([[780, 30], [780, 110], [850, 250], [880, 250], [880, 30]], INK, { alpha: 0.08 })
  }, { line: 5 })
}

/** What is in the hearth's mouth: sooty bricks, ash, and the pot, with two flames that lick up its front. */
function fire(s: ScenePainter) {
  for (let row = 0; row < 7; row++)
    for (let x = 380 + 30 * (row % 2); x < 804; x += 60) s.rect(x, 300 + 28 * row, 55, 23, '#4d3642', { radius: 4 })
  s.rect(396, 292, 408, 110, blendDown(s, 292, 402, ['rgba(27,16,53,0.7)', 'rgba(27,16,53,0)']))
  pool(s, 600, 500, 220, 130, '255,150,60', 0.8)
  chain(s, 600, 290, 600, 326, { color: '#8a8498', width: 5 })

  s.blob([[420, 510], [470, 474], [560, 468], [640, 480], [730, 466], [790, 510]], '#b5aeae', { line: 4, edge: '#8f8888' })
  pot(s)
  for (const [x, size] of [[566, 66], [636, 76]]) flame(s, x, 486, size)
  for (const [x0, x1] of [[534, 622], [672, 590]]) {
    pole(s, [[x0, 488], [x1, 478]], '#6f4a34', 12)
    s.circle(x0, 488, 6, '#d9a066')
  }
  for (const [x, y] of [[508, 486], [600, 488], [690, 488], [722, 480]]) {
    s.ellipse(x, y, 16, 8, EMBER, { line: 2.5, edge: '#d9501a' })
    s.ellipse(x - 2, y - 1, 8, 3, '#ffd23f')
  }
}

function pot(s: ScenePainter) {
  s.arc(600, 372, 56, 48, Math.PI, TAU, '#8a8498', 4)
  plump(s, ctx => {
    ctx.moveTo(546, 372)
    ctx.bezierCurveTo(516, 414, 546, 452, 600, 452)
    ctx.bezierCurveTo(654, 452, 684, 414, 654, 372)
  }, '#4a4458', 7, { edge: '#262238' }, () => {
    pool(s, 600, 460, 76, 36, '255,150,60', 0.7)
    gleam(s, [[554, 394], [551, 408], [557, 422]], 5, 0.3)
  })
  s.ellipse(600, 372, 62, 12, '#5a5468', { line: 4, edge: '#33304a' })
  s.ellipse(600, 373, 50, 7, '#e9b45a')
  smoke(s, [[590, 342, 10], [626, 328, 13], [652, 310, 15]], '#ffffff', 0.4)
}

function mantel(s: ScenePainter) {
  for (const [x, color, ring] of [[380, BLUE, CREAM], [470, CREAM, BLUE], [730, CREAM, BLUE], [820, BLUE, CREAM]] as const) {
    s.circle(x + 5, 212, 35, INK, { alpha: 0.12 })
    plump(s, oval(x, 208, 34), color, 3, { edge: '#9fb6c9' })
    s.circle(x, 208, 18, null, { line: 3, edge: ring })
    for (let i = 0; i < 10; i++) s.circle(x + 26 * Math.cos((i * TAU) / 10), 208 + 26 * Math.sin((i * TAU) / 10), 2.2, ring)
    s.circle(x, 208, 5, ring)
  }
  ledgeShade(s, 328, 274, 544, 10)
  timber(s, 312, 244, 576, 30, DARK_WOOD, 4)
  candle(s, 600, 244)
}

function copperPan(s: ScenePainter, x: number, y: number, r: number) {
  s.circle(x + 6, y + 7, r, INK, { alpha: 0.12 })
  block(s, x - 5, y - r - 44, 10, 50, DARK_WOOD, { line: 2, radius: 4 })
  stud(s, x, y - r - 38, 3.5, HOOP)
  plump(s, oval(x, y, r), '#d98a4a', 4)
  s.circle(x, y, 0.72 * r, '#c2763a')
  s.circle(x + 0.05 * r, y + 0.05 * r, 0.66 * r, '#e9a66a')
  s.arc(x, y, 0.5 * r, 0.5 * r, 0.1, 1.2, '#ffdcb0', 4)
}

function cinders(s: ScenePainter) {
  for (const [x, y, rx, h] of [[520, 518, 26, 17], [676, 522, 34, 22], [748, 516, 20, 13]]) {
    shadow(s, x, y, 1.2 * rx, 6, 0.4, '#8f8888')
    plump(s, ctx => {
      ctx.moveTo(x - rx, y)
      ctx.bezierCurveTo(x - 0.5 * rx, y - 0.4 * h, x - 0.4 * rx, y - 1.2 * h, x, y - 1.1 * h)
      ctx.bezierCurveTo(x + 0.4 * rx, y - h, x + 0.5 * rx, y - 0.3 * h, x + rx, y)
      ctx.quadraticCurveTo(x, y + 7, x - rx, y)
    }, '#bdb6b4', 4, { line: 3, edge: '#948c8c' })
    for (const [u, v] of [[-0.5, 0.1], [0.05, 0.7], [0.4, 0.1]]) s.ellipse(x + u * rx, y - v * h, 5, 3, '#5f5860', { rot: u })
  }
  for (const [x, y] of [[514, 512], [668, 514], [688, 512], [750, 512]]) {
    pool(s, x, y, 12, 10, '255,138,61', 0.6)
    s.circle(x, y, 3.5, EMBER)
  }
  s.speckle(22, '#8f8888', { x0: 440, x1: 800, y0: 520, y1: 556, size: [1.5, 3], alpha: 0.7 })
}

function broom(s: ScenePainter) {
  shadow(s, 1234, 598, 46, 8)
  pole(s, [[1228, 560], [1204, 290]], WOOD, 9)
  const bristles: Point[] = [[1212, 520], [1238, 517], [1246, 540], [1266, 592], [1252, 590], [1244, 598], [1232, 593], [1222, 601], [1210, 596], [1196, 602], [1208, 544]]
  plump(s, polygon(bristles), '#e3b85a', 4, { line: 3 }, () => strokes(s, times(5, i => [1215 + 6 * i, 544, 1207 + 11.5 * i, 594]), '#b98f3a', 2))
  s.line([[1208, 538], [1244, 533]], WOOD, 7)
}

function bucket(s: ScenePainter) {
  shadow(s, 132, 632, 50, 9)
  s.arc(124, 566, 40, 40, Math.PI, TAU, HOOP, 5)
  const body = (ctx: CanvasRenderingContext2D) => {
    ctx.moveTo(82, 566)
    ctx.lineTo(90, 628)
    ctx.quadraticCurveTo(124, 640, 158, 628)
    ctx.lineTo(166, 566)
  }
  planks(s, body, [82, 560, 166, 640], WOOD, 5)
  for (const [y, rx] of [[582, 40], [612, 36]]) s.arc(124, y, rx, 7, 0, Math.PI, HOOP, 7)
  path(s, oval(124, 566, 42, 9), '#6f4a34', { line: 4, edge: s.edge(WOOD) })
  s.ellipse(124, 569, 32, 4.5, '#9fd0e6')
}
