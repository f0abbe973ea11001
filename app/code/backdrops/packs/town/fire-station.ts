// The fire station: three red doors for the engines, the hose tower, and a hydrant in the yard.
import { H, W } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import type { ScenePainter } from '../../painter'
import { block, flame, pane, plump, pole, pool, SIDES, type Stroke, solid, strokes, stud } from '../../scenery/buildings'
import { land, ridge, fairClouds } from '../../scenery/nature'
import { brickFront } from './buildings'
import { grit, manhole, yard } from './grounds'
import { DARK_LEAF, DAY, FAR_HILL, glints, IRON, RED, rounded, houseShadow, YELLOW } from './props'
import { shaded, footShadow } from '../../scenery/light'

const YARD = '#d9d6cf'
const STONE = '#f6f1e8'
const BRICK_EDGE = '#a8443a'

export function fireStation(s: ScenePainter) {
  s.sky(DAY)
  fairClouds(s, [[230, 90, 1], [820, 70, 0.8]])
  land(s, ridge([[-20, 408], [220, 390], [1060, 412], [W + 20, 392]]), FAR_HILL, { line: 0 })
  s.tree(84, 452, 0.9)
  s.tree(1200, 452, 0.8, 'round', { leaf: DARK_LEAF })
  yard(s, 450, YARD, '#bdb9b0')
  grit(s, 456, H, YARD)
  houseShadow(s, 200, 1064, 450)

  hoseTower(s)
  shaded(s, 980, 172, 14, 278, 0.16)
  brickFront(s, 200, 980, 172, 450, { color: '#e0685a', second: '#d65c50', edge: BRICK_EDGE, size: 54 })
  for (const x of [236, 326, 416, 712, 802, 892]) pane(s, x, 196, 52, 48)
  for (const x of [232, 482, 732]) engineDoor(s, x)
  block(s, 186, 152, 808, 26, STONE, { line: 4, radius: 4 })
  s.circle(590, 150, 46, '#ffffff', { line: 5, edge: '#c9483e' })
  s.circle(590, 150, 39, null, { line: 2.5, edge: YELLOW })
  for (const side of SIDES) s.placed(590 + 5 * side, 175, { turn: 0.45 * side }, () => flame(s, 0, 0, 40, ['#ff8a3d']))
  flame(s, 590, 178, 58)

  s.line([[232, 454], [150, 566], [1030, 566], [948, 454]], YELLOW, 6, { alpha: 0.8 })
  strokes(s, [[465, 454, 440, 566], [715, 454, 740, 566]], YELLOW, 6, 0.8)
  manhole(s, 1130, 640, 50, YARD)
  hydrant(s, 96, 566)
}

function hoseTower(s: ScenePainter) {
  brickFront(s, 964, 1064, 66, 450, { color: '#d95f52', second: '#cc5548', edge: BRICK_EDGE, size: 50 })
  for (const y of [96, 116, 136]) s.rect(984, y, 60, 10, '#7a3a34', { radius: 3 })
  pool(s, 1014, 34, 44, 44, '255,90,90', 0.6)
  stud(s, 1014, 38, 12, '#ff5b5b', 3)
  block(s, 952, 48, 124, 22, STONE, { line: 4, radius: 4 })

  // A hose in long loops over its hook, with the nozzle hanging down.
  for (const [rx, ry] of [[25, 56], [18, 49], [11, 42]]) {
    s.ellipse(1014, 306 + ry, rx, ry, null, { line: 9, edge: '#a8884a' })
    s.ellipse(1014, 306 + ry, rx, ry, null, { line: 5, edge: '#f2dfae' })
  }
  pole(s, [[1038, 366], [1044, 396], [1042, 412]], '#f2dfae', 3.5, { smooth: true, edge: '#a8884a' })
  s.shape([[1036, 408], [1048, 408], [1044.5, 434], [1039.5, 434]], YELLOW, { line: 2 })
  block(s, 996, 298, 36, 14, IRON, { line: 2.5, radius: 4 })
}

function engineDoor(s: ScenePainter, x: number) {
  const red = '#e84a3c'
  s.rect(x, 272, 216, 178, STONE, { line: 4, edge: '#c9c2b6', radius: [44, 44, 0, 0] })
  solid(s, ctx => ctx.roundRect(x + 13, 285, 190, 165, [32, 32, 0, 0]), red, () => {
    const seams = (down: number) => [352, 384, 416].map((y): Stroke => [x + 16, y + down, x + 200, y + down])
    strokes(s, seams(3), s.shade(red, 0.2), 3)
    strokes(s, seams(0), '#c23a2e', 3)
    shaded(s, x + 13, 285, 190, 11, 0.16)
    shaded(s, x + 13, 296, 8, 154, 0.16)
  })
  for (let i = 0; i < 4; i++) {
    const left = x + 30 + 41 * i
    solid(s, ctx => ctx.roundRect(left, 304, 33, 30, 4), '#bfeaff', () => glints(s, left, 304, 33, 30, 50), { line: 3, edge: '#a82f25' })
  }
  block(s, x + 94, 429, 28, 7, '#c9d1de', { line: 2, radius: 3 })
}

function hydrant(s: ScenePainter, x: number, y: number) {
  footShadow(s, x, y, 34)
  for (const side of SIDES) block(s, x + 22 * side - 8, y - 46, 16, 15, RED, { radius: 4 })
  stud(s, x, y - 78, 6, YELLOW, 2)
  plump(s, ctx => ctx.arc(x, y - 58, 16, Math.PI, TAU), RED, 4)
  solid(s, ctx => ctx.rect(x - 16, y - 58, 32, 58), RED, () => rounded(s, x - 16, y - 58, 32, 58))
  block(s, x - 20, y - 61, 40, 7, RED, { line: 2.5, radius: 3 })
  stud(s, x, y - 38, 8, RED, 2)
  block(s, x - 22, y - 12, 44, 12, RED, { radius: 3 })
}
