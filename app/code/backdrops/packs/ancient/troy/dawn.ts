// Troy on the morning after it fell: smoke behind the walls, and the sun shining through the open gate.
import type { Ctx } from '../../../../core/canvas'
import { H, W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import { archedHole } from '../../../scenery/ancient'
import { block, flame, floorShadow, pool, SIDES, strokes, times } from '../../../scenery/buildings'
import {
  birds, blendDown, clump, heightAt, type Lump, land, ridge, shine, streak, sunFan,
} from '../../../scenery/nature'
import { dryCorners, rocks } from './props'
import { rampart, type Stonework } from './walls'
import { gateRoad } from '../props'

const FOOT = 476
const WALL: Stonework = { stone: '#e0bca2', joint: '#cfa68c', edge: '#b48c7a', cap: '#ebcfb6', size: 110 }

interface Fire {
  x: number
  y?: number
  size: number
  h: number
  drift: number
}

const FIRES: readonly Fire[] = [
  { x: 226, size: 1, h: 250, drift: -130 },
  { x: 318, size: 0.75, h: 170, drift: -80 },
  { x: 1145, size: 1.05, h: 270, drift: -60 },
  { x: 1237, size: 0.75, h: 180, drift: -45 },
]

export function troyAtDawn(s: ScenePainter) {
  s.blend(['#8c8ed2', '#c99cc6', '#f6a9a8', '#ffc590', '#ffe2a8'], 0, FOOT)
  sunFan(s, 700, 210, { count: 16, length: 900, color: '#fff4c8', alpha: 0.2 })
  shine(s, 700, 210, 320, '#fff0b0', 0.55)
  s.circle(700, 210, 80, '#fff3bf')
  for (const [x, y, w, h] of [[250, 92, 300, 20], [410, 128, 190, 14], [1010, 78, 320, 22], [1120, 118, 200, 14]])
    streak(s, x, y, w, h, '#ffd6d2', 0.75)
  birds(s, [[560, 96, 1], [596, 82, 0.8], [628, 104, 0.9], [820, 70, 0.8], [850, 84, 0.7]], '#8a6a8a')
  roofs(s)

  for (const fire of FIRES) smoke(s, fire)
  for (const { x, size } of FIRES) {
    pool(s, x, 276, 80 * size, 56 * size, '255,150,80', 0.7)
    flame(s, x - 10 * size, 296, 40 * size)
    flame(s, x + 9 * size, 296, 48 * size)
  }

  // The sun is behind the walls, so their faces lie in shade.
  const inShade = (top: number) => () => s.blend(['rgba(150,96,140,0.04)', 'rgba(150,96,140,0.24)'], top, FOOT)
  rampart(s, { x0: -30, x1: 1310, foot: FOOT, low: 294, high: 264, tooth: 54, gap: 36 }, WALL, inShade(264))
  for (const x of [510, 890]) {
    s.rect(x - 112, 302, 224, FOOT - 302, '#6a4068', { alpha: 0.22 })
    const tower = { x0: x - 84, x1: x + 84, foot: FOOT, low: 196, high: 168, tooth: 40, gap: 24 }
    rampart(s, tower, { ...WALL, stone: '#ecccb2', size: 96 }, inShade(168))
    archedHole(s, x, 262, 28, 52, '#8a6a7a', { line: 3, edge: WALL.edge })
    block(s, x - 21, 261, 42, 8, WALL.cap, { line: 2.5, edge: WALL.edge, radius: 2 })
  }
  openGate(s)

  s.rect(0, FOOT, W, H - FOOT, '#e6c49e')
  strokes(s, [[0, FOOT, 616, FOOT], [784, FOOT, W, FOOT]], '#c9a07e', 5)
  floorShadow(s, FOOT, 566, 'rgba(120,80,110,0.28)')
  gateRoad(s, FOOT, [618, 782], [370, 950], '#f0d4ac') // over the shadow: the light from the gate falls along it
  pool(s, 700, 506, 200, 60, '255,236,180', 0.6)
  s.speckle(90, '#cfa883', { y0: 488, y1: 716, alpha: 0.6 })
  rocks(s, [[90, 650, 130, 60], [1196, 668, 140, 70]], '#c8a894')
  dryCorners(s, 24, '#c39a72', 240, 1060)
}

/** The palace hill and its houses, pale against the light. */
function roofs(s: ScenePainter) {
  const [wall, slab, deep] = ['#cc98ac', '#dcaabd', '#bd8aa0']
  const edged = { line: 3, edge: '#b98aa0' }
  const hill = ridge([
    [-20, 330], [100, 300], [300, 232], [540, 206], [780, 196], [1000, 176], [1180, 200], [1300, 230],
  ])
  land(s, hill, '#d6a6b6', { line: 3, edge: '#c697aa', bottom: 340 })
  for (const [x, w, h] of [
    [52, 90, 126], [160, 100, 102], [270, 110, 56], [380, 90, 66],
    [610, 80, 46], [794, 90, 52], [1150, 120, 60], [1250, 90, 50],
  ]) {
    const top = heightAt(hill, x) + 30 - h
    s.rect(x - w / 2, top, w, 340 - top, wall, edged)
    s.rect(x - w / 2 - 5, top - 7, w + 10, 9, slab, { ...edged, line: 2, radius: 2 })
    for (const side of SIDES) s.rect(x + 0.22 * w * side - 6, top + 16, 12, 18, deep, { radius: [5, 5, 0, 0] })
  }
  s.rect(930, 136, 140, 70, '#e6bcc8', edged)
  for (const x of times(5, i => 944 + 28 * i)) s.rect(x - 6, 138, 12, 66, deep)
  s.shape([[940, 128], [1000, 96], [1060, 128]], wall, edged)
  for (const y of [128, 202]) s.rect(922, y, 156, 10, slab, { ...edged, line: 2, radius: 2 })
}

/** A column that leans and thins as it rises from behind the wall, lit on its right. */
function smoke(s: ScenePainter, { x, y = 296, size, h, drift }: Fire) {
  const puffs = times(15, (i): Lump => {
    const u = i / 14
    const r = (16 + 40 * u) * size * (0.9 + 0.2 * Math.abs(Math.sin(1.7 * i + x)))
    const billow = 0.24 * r * Math.sin(2.3 * i)
    return [x + drift * u * u + 12 * size * Math.sin(7 * u + x) + billow, y - h * u, r]
  })
  const thinning = (rgb: string, strengths: number[]) =>
    blendDown(s, y - h - 60 * size, y, strengths.map(alpha => `rgba(${rgb},${alpha})`))
  clump(s, puffs, thinning('140,126,158', [0, 0.6, 0.85]), { line: 0 })
  const lit = puffs.map(([px, py, r]): Lump => [px + 0.3 * r, py - 0.12 * r, 0.62 * r])
  clump(s, lit, thinning('250,226,222', [0, 0.4]), { line: 0 })
}

function openGate(s: ScenePainter) {
  const edged = { line: 4, edge: WALL.edge }
  s.rect(596, 236, 208, FOOT - 236, s.edge(WALL.stone, 0.05), edged)
  strokes(s, [322, 374, 426].map(y => [596, y, 804, y]), WALL.edge, 3)
  const passage = (ctx: Ctx) => ctx.rect(618, 270, 164, FOOT - 270)
  s.clip(passage, () => {
    s.blend(['#fff3c8', '#ffd59a'], 270, FOOT)
    s.rect(618, 410, 164, 70, '#f2c79a')
    for (const [x, w, h] of [[646, 50, 90], [740, 60, 110]]) {
      const house = { line: 3, edge: '#e2b48e' }
      s.rect(x - w / 2, 420 - h, w, h, '#f6d2a8', house)
      s.rect(x - w / 2 - 4, 414 - h, w + 8, 8, '#f6d2a8', house)
      s.rect(x - 4, 436 - h, 12, 16, house.edge, { radius: 2 })
      s.rect(x - 6, 388, 16, 32, house.edge, { radius: [7, 7, 0, 0] })
    }
    s.shape([[676, 410], [706, 410], [782, FOOT], [618, FOOT]], '#fbe0b0')
  })
  for (const side of SIDES) {
    const [hinge, tip] = [700 + 82 * side, 700 + 58 * side]
    s.shape([[hinge, 270], [tip, 284], [tip, FOOT - 10], [hinge, FOOT]], '#9a6a4a', { line: 3, edge: '#7a5038' })
    strokes(s, [[700 + 70 * side, 279, 700 + 70 * side, FOOT - 7]], '#85593e', 2)
    strokes(s, [[hinge, 308, tip, 316], [hinge, 372, tip, 374], [hinge, 438, tip, 434]], '#c9975a', 5)
  }
  s.shape([[630, 236], [700, 186], [770, 236]], WALL.cap, edged)
  s.circle(700, 217, 9, WALL.stone, { ...edged, line: 3 })
  block(s, 584, 236, 232, 34, WALL.cap, { ...edged, radius: 3 })
}
