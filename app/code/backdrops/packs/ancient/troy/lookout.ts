// The top of Troy's wall, and the view from it over the plain to the Greek camp and the sea.
import type { Ctx } from '../../../../core/canvas'
import { H, W } from '../../../../core/config'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { archedHole, archPath, brazier, isle } from '../../../scenery/ancient'
import { block, floorShadow, path, paving, strokes } from '../../../scenery/buildings'
import { birds, fade, farTree, heightAt, land, mist, onLand, ribbon, ridge, shadow, type TopLine, fairClouds } from '../../../scenery/nature'
import { BRIGHT_BRONZE } from './props'
import { farShip, farTent } from './ships'
import { doorRing, planks, rampart, type Stonework, strap } from './walls'

const WALL: Stonework = { stone: '#ecd8ae', joint: '#d8bf90', edge: '#c3a370', cap: '#f5e7c8', size: 124 }
const SHADOW = '#7a5a3a'

/** Before the war the beach is empty. */
export function onTheWalls(s: ScenePainter, { camp }: { camp: boolean }) {
  s.sky('#58acee', '#a3d3f7', '#e4f3ff')
  s.sun(1000, 80, 38, '#fff3b0', { rays: 12 })
  fairClouds(s, [[240, 98, 0.62, 0.92], [700, 62, 0.46]])
  birds(s, [[470, 128, 1], [500, 116, 0.8], [860, 150, 0.9]])
  view(s, camp)

  rampart(s, { x0: -30, x1: 1310, foot: 528, low: 380, high: 296, tooth: 132, gap: 92 }, WALL)
  paving(s, 528, H, '#e0cda6', { rows: 4, slab: 180 })
  block(s, -6, 514, W + 12, 18, WALL.cap, { radius: 3 })
  floorShadow(s, 532, 584, 'rgba(120,86,40,0.2)')
  s.speckle(60, '#cbb48a', { y0: 538, y1: 716, size: [1.5, 3.5], alpha: 0.6 })

  watchTower(s)
  shadow(s, 92, 662, 60, 10, 0.16, SHADOW)
  brazier(s, 92, 662, 1, { metal: '#b8843f' })
}

function view(s: ScenePainter, withCamp: boolean) {
  mist(s, 194, 80, '#e4f3ff', 0.6)
  isle(s, 150, 194, 170, 14, '#93b3d6')
  isle(s, 400, 194, 90, 8, '#93b3d6')
  s.rect(0, 194, W, 140, '#4a9be0')
  strokes(s, [
    [90, 214, 150, 214], [300, 226, 380, 226], [520, 210, 570, 210], [640, 208, 680, 208],
  ], '#ffffff', 2.5, 0.5)

  const hills = ridge([[480, 262], [640, 220], [800, 202], [960, 186], [1120, 178], [1300, 186]])
  land(s, hills, '#b3cba4', { line: 3, edge: '#9cb78e', bottom: 280 })
  for (const [x, h] of [[930, 30], [1000, 22], [1036, 28], [1084, 24]])
    farTree(s, x, heightAt(hills, x) + 8, h, '#93b386', { line: 0 })

  const plain = ridge([[-20, 250], [220, 260], [460, 254], [640, 238], [820, 228], [1040, 220], [1300, 218]])
  land(s, plain, '#dbd49a', { line: 3, edge: '#cbc185', bottom: 400 })
  const beach = (down: number, end: number) => plain.filter(([x]) => x < end).map(([x, y]): Point => [x, y + down])
  s.line(beach(4, 656), '#f6e8bc', 10)
  s.line(beach(-2, 520), '#ffffff', 3, { alpha: 0.7 })

  ribbon(s, [[520, 288, 6], [590, 316, 14], [640, 350, 26], [650, 400, 38]], '#efe0b4', { line: 0 })
  onLand(s, hills.map(([x, y]): Point => [x, y - 2]), () => ribbon(s, [
    [606, 216, 5], [664, 236, 6], [648, 253, 9], [710, 269, 14],
    [860, 282, 20], [960, 300, 26], [1120, 324, 34], [1300, 350, 44],
  ], '#6ab8ea', { line: 2, edge: '#4f9fd0' }), 400)
  for (const [x, y, h] of [
    [640, 286, 22], [760, 262, 26], [900, 274, 30], [1010, 290, 30], [1094, 300, 38], [866, 336, 44],
  ])
    farTree(s, x, y, h, '#7fb36a', { line: 2 })
  if (withCamp) camp(s, plain)
  fade(s, '#a89850', 240, 400, 0, 0.22)
}

function camp(s: ScenePainter, shore: TopLine) {
  for (let i = 0; i < 10; i++) farShip(s, 30 + 62 * i, heightAt(shore, 30 + 62 * i) + 4 + 5 * (i % 2), 0.84)
  for (const [x0, x1, inland, size] of [[46, 580, 16, 0.95], [24, 600, 29, 1.1], [64, 540, 58, 1.25]])
    for (let x = x0; x < x1; x += 40 * size) farTent(s, x + s.range(-6, 6), heightAt(shore, x) + inland, size)
  // Smoke from the cooking fires.
  for (const x of [120, 300, 470])
    for (const [dx, up, r, alpha] of [[0, 6, 4, 0.7], [-4, 16, 5, 0.55], [-2, 28, 6.5, 0.45], [-9, 42, 8, 0.32]])
      s.circle(x + dx, heightAt(shore, x) + 26 - up, r, '#ffffff', { alpha })
}

function watchTower(s: ScenePainter) {
  shadow(s, 1200, 606, 110, 12, 0.14, SHADOW)
  s.rect(1100, 380, 16, 150, SHADOW, { alpha: 0.14 }) // sets it off from the parapet
  rampart(s, { x0: 1116, x1: 1320, foot: 604, low: 92, high: 60, tooth: 50, gap: 34 }, { ...WALL, size: 100 })

  path(s, ctx => archPath(ctx, 1196, 606, 120, 210), s.edge(WALL.stone, 0.16), { line: 5, edge: WALL.edge })
  const door = (ctx: Ctx) => archPath(ctx, 1196, 604, 96, 194)
  s.clip(door, () => planks(s, 1148, 410, 96, 194))
  path(s, door, null, { line: 4, edge: '#6f4428' })
  for (const y of [470, 560]) strap(s, 1150, y, 92, 12, BRIGHT_BRONZE, 4)
  doorRing(s, 1220, 520, 9, BRIGHT_BRONZE)

  archedHole(s, 1196, 300, 26, 64, '#6f5a62', { line: 3, edge: WALL.edge })
  block(s, 1176, 299, 40, 9, WALL.cap, { edge: WALL.edge, radius: 2 })
}
