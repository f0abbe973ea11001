// A paved road that runs straight over the hills, under an aqueduct.
import { H, W } from '../../../../core/config'
import { type Ctx, lerp, type Point, splineOn, traceSpline } from '../../../../core/util'
import type { ScenePainter } from '../../../painter'
import { archPath, cypress, fairClouds, pierced, umbrellaPine } from '../../../scenery/ancient'
import { block, plump, SIDES, type Stroke, strokes, times } from '../../../scenery/buildings'
import { blendDown, clump, fade, heightAt, type Lump, land, ridge, shadow } from '../../../scenery/nature'
import { flagstones } from './floors'
import { farHouse } from './houses'
import { farCypresses, JOINT, paleSun, SHADE, strewn } from './props'

const KERB = '#b3a694'
const POPPIES = ['#e0453a', '#e0453a', '#ffd23f', '#ffffff']

const LEFT: Point[] = [[634, 416], [596, 452], [510, 510], [372, 596], [210, 690], [110, 744]]
const RIGHT: Point[] = [[646, 416], [676, 452], [764, 510], [934, 596], [1120, 690], [1230, 744]]

const onGrass = (s: ScenePainter, x: number, y: number, rx: number, ry: number) => shadow(s, x, y, rx, ry, 0.25, '#5a7a3c')

export function romanRoad(s: ScenePainter) {
  s.sky('#69b9f2', '#cfeaff', '#fff3da')
  paleSun(s, 1130, 96, 48)
  fairClouds(s, [[250, 90, 0.9], [760, 64, 0.6, 0.85]])
  s.hills(330, 110, '#bcd3ea', { bumps: 2.6, line: 0, bottom: 450 })
  s.hills(380, 60, '#b9dcb0', { bumps: 2, line: 0, bottom: 450 })
  // So that the road goes through an arch, and not into a pier.
  s.placed(-28, 0, {}, () => aqueduct(s))
  fade(s, '#fff3da', 120, 190, 0, 0.2)
  fade(s, '#fff3da', 190, 440, 0.2, 0.05)

  const top = ridge([[-20, 422], [300, 400], [640, 416], [980, 396], [1300, 420]])
  land(s, top, blendDown(s, 400, H, ['#b2dc90', '#a5d684', '#98cf78']), { line: 4, edge: '#8cc06c' })
  wheatField(s)
  vineyard(s)
  farHouse(s, 1010, heightAt(top, 1010) + 6, 70, 34)
  farCypresses(s, [[1062, heightAt(top, 1062) + 6, 70]])
  roadway(s)

  for (const [x, y, h] of [[730, 470, 96], [800, 500, 130], [900, 548, 180], [1050, 612, 250]]) {
    onGrass(s, x + 0.1 * h, y, 0.17 * h, 0.03 * h)
    cypress(s, x, y, h)
  }
  for (const [x, y, size] of [[470, 484, 0.5], [170, 600, 1.45]]) {
    onGrass(s, x + 10 * size, y, 60 * size, 9 * size)
    umbrellaPine(s, x, y, size)
  }
  s.flowers(8, { x0: 20, x1: 150, y0: 650, y1: 700, colors: POPPIES })
  s.flowers(7, { x0: 1170, x1: 1270, y0: 650, y1: 700, colors: POPPIES })
  s.grass(14, '#7fb860', { x1: 260, y0: 500, y1: 630 })
  milestone(s, 262, 640)
}

function aqueduct(s: ScenePainter) {
  const [stone, pale] = ['#f0e2c8', '#f8eedc']
  const bays = times(9, i => 60 + 152 * i)
  pierced(s, ctx => ctx.rect(-20, 200, W + 80, 244), ctx => {
    for (const x of bays) {
      archPath(ctx, x, 444, 112, 148)
      for (const side of SIDES) archPath(ctx, x + 38 * side, 270, 46, 48)
    }
  }, stone, { depth: 6, line: 3 })
  for (const x of bays) {
    s.arc(x, 352, 63, 63, Math.PI, 0, JOINT, 11, { cap: 'butt', dash: [2, 15.8] })
    for (const side of SIDES) s.arc(x + 38 * side, 245, 28, 28, Math.PI, 0, JOINT, 7, { cap: 'butt', dash: [1.5, 10.8] })
    strokes(s, [374, 392, 410].flatMap((y, i): Stroke[] => [
      [x + 58, y, x + 94, y], [x + 70 + (i % 2) * 12, y, x + 70 + (i % 2) * 12, y + 18],
    ]), JOINT, 2, 0.7)
    block(s, x + 52, 350, 48, 8, pale, { line: 2, edge: JOINT })
  }
  for (const [y, h] of [[190, 16], [274, 10]]) {
    s.rect(-20, y + h, W + 80, 6, SHADE, { alpha: 0.1 })
    block(s, -20, y, W + 80, h, pale, { edge: JOINT })
  }
}

function wheatField(s: ScenePainter) {
  s.blob([[60, 452], [200, 432], [370, 440], [420, 470], [280, 492], [90, 486]], '#f0d880', { line: 3, edge: '#d9bd5a' })
  strokes(s, times(64, i => {
    const [x, y] = [lerp(96, 376, strewn(i)), 450 + 10.5 * Math.floor(i / 16)]
    return [x, y, x + 2, y - 7]
  }), '#d9bd5a', 2.5)
}

function vineyard(s: ScenePainter) {
  for (let row = 0; row < 6; row++) {
    const vines = times(8, (i): Lump => [
      lerp(836 + 62 * row, 800 + 78 * row, i / 7), lerp(432 + 2 * row, 500 + 4 * row, i / 7), 6 + 0.8 * i, 5 + 0.5 * i,
    ])
    clump(s, vines, '#6fae5e', { line: 1.5 })
    for (const [i, [x, y, r]] of vines.entries()) {
      s.ellipse(x - 0.25 * r, y - 0.3 * r, 0.55 * r, 0.3 * r, '#8cc674')
      if (i % 2) s.circle(x + 0.4 * r, y + 0.2 * r, 0.24 * r, '#7a5aa8')
    }
  }
}

function roadway(s: ScenePainter) {
  const stone = '#d9cebd'
  s.clip((ctx: Ctx) => {
    traceSpline(ctx, LEFT)
    ctx.lineTo(...RIGHT[RIGHT.length - 1])
    splineOn(ctx, RIGHT.toReversed())
  }, () => {
    s.rect(0, 410, W, H - 410, stone)
    flagstones(s, stone, KERB, { y0: 432, rows: 6, cell: 150, width: 3 })
  })
  for (const side of [LEFT, RIGHT]) {
    s.line(side, KERB, 6, { smooth: true })
    s.line(side.slice(2), KERB, 13, { smooth: true })
    s.line(side.slice(2), '#e9e0d0', 7, { smooth: true, dash: [24, 11] })
  }
}

/** (x, y) is the middle of its foot. */
function milestone(s: ScenePainter, x: number, y: number) {
  const [stone, carved] = ['#e6dccb', '#9a8c78']
  onGrass(s, x + 4, y, 36, 8)
  plump(s, ctx => ctx.roundRect(x - 24, y - 84, 48, 84, [20, 20, 3, 3]), stone, 7, { line: 4 })
  // Twelve miles to go.
  strokes(s, [
    [x - 15, y - 60, x - 4, y - 44], [x - 4, y - 60, x - 15, y - 44], [x + 3, y - 60, x + 3, y - 44], [x + 10, y - 60, x + 10, y - 44],
    [x - 14, y - 33, x + 10, y - 33], [x - 14, y - 23, x + 2, y - 23],
  ], carved, 3)
  block(s, x - 29, y - 10, 58, 11, stone, { radius: 3 })
}
