// The public baths: a steaming pool under three great arches.
import type { Ctx } from '../../../../core/canvas'
import { W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import { archPath, MARBLE, pillar } from '../../../scenery/ancient'
import { block, blossom, plump, pool, strokes, tiledFloor, times } from '../../../scenery/buildings'
import { blendDown, puff, fairClouds, ribbon } from '../../../scenery/nature'
import { keyBorder, marblePool } from './floors'
import { arch, BRONZE, farCypresses, sandShadow, glints, JOINT, OLD_GOLD, ROMAN_RED, SHADE } from './props'
import { dolphin } from '../dolphin'

const WATER = '#7fd3d6'
const WATER_EDGE = '#5fb4b8'
const GREEN = '#a9c9a4'

export function romanBaths(s: ScenePainter) {
  s.fill('#f3e2c4')
  tiledFloor(s, 410, '#f6ecd8', '#ecdcc0', { size: 160, rows: 5, far: 2.4 })
  for (const x of [214, 640, 1066]) {
    s.clip(ctx => archPath(ctx, x, 410, 296, 340), () => (x === 640 ? nextHall(s) : gardenWindow(s, x)))
    arch(s, x, 410, 296, 340, null, { line: 20, edge: JOINT })
    arch(s, x, 410, 296, 340, null, { line: 13, edge: '#f8eeda' })
    s.arc(x, 218, 148, 148, Math.PI, TAU, JOINT, 14, { cap: 'butt', dash: [2.5, 33.1] })
  }

  s.rect(0, 50, W, 10, SHADE, { alpha: 0.12 })
  s.rect(-6, -6, W + 12, 56, '#ead6b0', { line: 4, edge: JOINT })
  for (let x = 20; x < W; x += 62) {
    s.rect(x - 21, 10, 42, 28, '#dcc294', { line: 2.5, edge: JOINT, radius: 3 })
    blossom(s, x, 24, 9, '#f8eeda', OLD_GOLD, 6)
  }
  block(s, -10, 404, W + 20, 12, MARBLE)
  for (const x of [0, 427, 853, 1280]) pillar(s, x, 420, 50, 370, GREEN, { kind: 'leafy', cap: OLD_GOLD, flutes: 0 })

  warmPool(s)
  keyBorder(s, 574, '#4f8f9f')
  towelBench(s)
  basin(s)
}

function nextHall(s: ScenePainter) {
  s.blend(['#fbe6bf', '#f3d3a0'], 70, 410)
  arch(s, 644, 420, 284, 338, null, { line: 20, edge: '#ecc990' })
  arch(s, 640, 306, 110, 160, blendDown(s, 146, 306, ['#a3d5fa', '#dff3ff']), { line: 6, edge: '#e6d2a8' })
  strokes(s, [[640, 148, 640, 304], [587, 204, 693, 204], [587, 256, 693, 256]], '#e6d2a8', 3)
  s.rect(480, 366, 320, 50, '#f6ecd8', { line: 3, edge: JOINT })
  for (const x of [552, 728]) pillar(s, x, 372, 24, 280, MARBLE, { flutes: 1, line: 2.5 })
  s.rect(536, 380, 208, 16, WATER, { line: 3, edge: WATER_EDGE, radius: 4 })
}

function gardenWindow(s: ScenePainter, x: number) {
  s.blend(['#8fcdf7', '#dff3ff'], 70, 300)
  fairClouds(s, [[x + 40, 168, 0.5]])
  s.ellipse(x + 10, 306, 190, 40, '#b5d69c')
  farCypresses(s, [[x - 76, 320, 150], [x + 96, 320, 106]], '#5f9a6a', 3)
  const grille = [
    ...times(4, i => [x - 88.8 + 59.2 * i, 70, x - 88.8 + 59.2 * i, 300] as const),
    ...[124, 183, 242].map(y => [x - 150, y, x + 150, y] as const),
  ]
  strokes(s, grille, BRONZE, 5)
  strokes(s, grille, s.shade(BRONZE, 0.35), 1.5)
  s.rect(x - 150, 296, 300, 114, '#efe0c4')
  s.rect(x - 108, 322, 216, 62, GREEN, { line: 3, edge: '#86a884', radius: 3 })
  for (const dir of [1, -1]) dolphin(s, x - 50 * dir, 370, 0.46, dir, { color: '#4f8f9f', belly: '#f8f1e2', splash: false })
  block(s, x - 152, 288, 304, 14, MARBLE)
}

function warmPool(s: ScenePainter) {
  marblePool(s, [[440, 404], [556, 510]], [[450, 382], [542, 474]], { color: WATER, edge: WATER_EDGE }, () => {
    s.shape([[540, 542], [740, 542], [726, 518], [554, 518]], '#c9f0ee', { alpha: 0.8 })
    s.shape([[566, 518], [714, 518], [704, 500], [576, 500]], '#c9f0ee', { alpha: 0.45 })
    glints(s, [[300, 410, 474], [820, 910, 468], [260, 410, 516], [860, 1030, 512], [560, 630, 468]])
  })
  for (const [x, y, size, kind] of [
    [330, 440, 0.6, 0], [446, 404, 0.5, 2], [700, 430, 0.7, 1], [900, 404, 0.55, 0],
    [1012, 404, 0.5, 2], [610, 350, 0.4, 0], [820, 340, 0.36, 2], [420, 336, 0.34, 1],
  ]) {
    pool(s, x, y - 14, 150 * size, 70 * size, '255,255,255', 0.4)
    puff(s, x, y, size, '#ffffff', { kind, alpha: y > 380 ? 0.22 : 0.3 })
  }
  // Wisps of steam, which widen as they rise and thin away.
  for (const [x, y] of [[350, 494], [480, 480], [660, 486], [790, 494], [950, 486]])
    ribbon(s, [
      [x, y, 2], [x - 7, y - 34, 9], [x + 5, y - 74, 14], [x - 3, y - 112, 8],
    ], blendDown(s, y - 112, y, ['#ffffff00', '#ffffff88', '#ffffff99', '#ffffff00']), { line: 0 })
}

function towelBench(s: ScenePainter) {
  sandShadow(s, 116, 704, 92, 9)
  for (const x of [45, 157]) block(s, x, 656, 18, 48, MARBLE)
  block(s, 30, 640, 160, 18, MARBLE, { line: 4, radius: 4 })
  for (const [x, color] of [[52, '#ffffff'], [106, '#fff3da']] as const) {
    const edged = { line: 3, edge: '#c9b8a0' }
    s.rect(x, 615, 50, 24, color, { ...edged, radius: 11 })
    strokes(s, [[x + 14, 618, x + 14, 636]], ROMAN_RED, 4)
    s.ellipse(x + 39, 627, 10, 12, color, edged)
    s.line(times(9, i => [x + 39 + 0.8 * i * Math.cos(i), 627 + i * Math.sin(i)]), edged.edge, 2, { smooth: true })
  }
}

function basin(s: ScenePainter) {
  sandShadow(s, 1178, 707, 60, 8)
  block(s, 1158, 640, 24, 64, MARBLE)
  block(s, 1140, 696, 60, 12, MARBLE, { radius: 3 })
  const bowl = (ctx: Ctx) => {
    ctx.moveTo(1094, 622)
    ctx.bezierCurveTo(1110, 668, 1230, 668, 1246, 622)
    ctx.closePath()
  }
  plump(s, bowl, MARBLE, 7, { line: 4 }, () =>
    strokes(s, times(7, i => [1116 + 18 * i, 630, 1137 + 11 * i, 660]), JOINT, 2))
  s.ellipse(1170, 622, 76, 12, '#f8f1e2', { line: 3, edge: JOINT })
  s.ellipse(1170, 623, 62, 8, WATER, { line: 2, edge: WATER_EDGE })
  strokes(s, [[1134, 622, 1162, 622]], '#ffffff', 2.5, 0.7)
}
