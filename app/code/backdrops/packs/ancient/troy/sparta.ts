// The painted hall of the palace at Sparta: a throne at the back, a round hearth and four red pillars.
import type { Ctx } from '../../../../core/canvas'
import { W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { inTheRound } from '../../../scenery/ancient/pillars'
import {
  block, blossom, flame, floorShadow, path, plump, pole, pool, SIDES, solid, strokes, stud, tiledFloor, times,
  vignette,
} from '../../../scenery/buildings'
import { shadow } from '../../../scenery/nature'
import { SHIP_BLACK } from './props'
import { dolphin } from '../dolphin'

const RED = '#c0503e'
const BLUE = '#3f78c8'
const GOLD = '#f2c14e'
const CREAM = '#f3e2c0'
const TRIM = '#c9a66b'

export function spartaHall(s: ScenePainter) {
  s.fill('#f6e7c8')
  seaPictures(s)
  s.rect(470, 120, 340, 212, RED)
  for (const [x, size] of [[500, 0.85], [548, 1.05], [732, 1.05], [780, 0.85]]) lily(s, x, 332, size)
  s.rect(0, 70, W, 50, '#3f6fb0')
  spirals(s, 95, 12, GOLD)
  strokes(s, [[0, 120, W, 120], [0, 332, W, 332], [470, 120, 470, 332], [810, 120, 810, 332]], TRIM, 6)

  s.rect(0, 336, W, 104, '#e9d3a8')
  for (let i = 0; i < 16; i++) {
    block(s, 6 + 80 * i, 350, 68, 74, CREAM, { edge: TRIM, radius: 4 })
    blossom(s, 40 + 80 * i, 387, 26, i % 2 ? RED : BLUE, GOLD, 8)
  }
  roofBeams(s)
  tiledFloor(s, 440, '#ecd5ac', '#e0c398', { size: 160, far: 2.2 })
  strokes(s, [[0, 440, W, 440]], TRIM, 5)

  throne(s)
  pool(s, 640, 500, 340, 110, '255,190,100', 0.5)
  hearth(s)
  for (const x of [400, 880]) palacePillar(s, x, 446, 54, 380, 4)
  for (const x of [78, 1202]) palacePillar(s, x, 724, 104, 730, 5)
  vignette(s, '110,60,30', 0.2, 0.5)
}

function seaPictures(s: ScenePainter) {
  for (const left of [0, 810]) {
    s.rect(left, 120, 470, 212, '#bfe3f2')
    for (const y of [150, 186, 222, 258, 294])
      s.line(times(9, (i): Point => [left + 60 * i, y - 8 * (i % 2)]), '#a3d3ea', 3, { smooth: true })
  }
  for (const [x, y, size, dir] of [
    [196, 244, 0.72, 1], [306, 312, 0.6, -1], [300, 184, 0.46, -1],
    [1000, 250, 0.72, -1], [1090, 314, 0.56, 1], [1070, 182, 0.46, 1],
  ])
    dolphin(s, x, y, size, dir, { color: BLUE, belly: '#fff6e0', stripe: GOLD, splash: false })
  for (const [x, y, dir] of [[170, 312, 1], [170, 150, -1], [950, 170, 1], [1114, 222, -1], [960, 314, 1]])
    s.placed(x, y, { dir }, () => {
      s.shape([[-10, 0], [-22, -8], [-19, 0], [-22, 8]], '#f2a03a', { line: 2 })
      s.ellipse(0, 0, 13, 7, '#f2a03a', { line: 2 })
      s.arc(8, 0, 6, 6, 2.3, 4, '#ffd98a', 2)
      s.circle(7, -1.5, 1.6, '#2a2638')
    })
}

/** A painted lily; (x, y) is the foot of its stem. */
function lily(s: ScenePainter, x: number, y: number, size: number) {
  const [stem, pollen] = ['#8fb057', '#f7a94a']
  const petal = (trace: (ctx: Ctx) => void) => path(s, trace, '#fffaf0', { line: 2 / size, edge: '#e0cfb0' })
  s.placed(x, y, { size }, () => {
    s.line([[0, 0], [4, -50], [0, -90]], stem, 4, { smooth: true })
    for (const side of SIDES) {
      s.blob([
        [2, -14 + 8 * side], [10 * side, -38 + 8 * side],
        [21 * side, -50 + 8 * side], [15 * side, -30 + 8 * side],
      ], stem)
      petal(ctx => {
        ctx.moveTo(0, -84)
        ctx.bezierCurveTo(0, -122, 22 * side, -136, 28 * side, -112)
        ctx.bezierCurveTo(18 * side, -120, 16 * side, -100, 4 * side, -84)
      })
    }
    strokes(s, [-8, 0, 8].map(dx => [0, -90, dx, -130 - (dx ? 0 : 4)]), pollen, 2.5)
    for (const dx of [-8, 0, 8]) s.circle(dx, dx ? -132 : -137, 3.5, pollen)
    petal(ctx => {
      ctx.moveTo(0, -82)
      ctx.quadraticCurveTo(-13, -96, 0, -116)
      ctx.quadraticCurveTo(13, -96, 0, -82)
    })
  })
}

/** Spirals that run into one another along the line y, right across the wall. */
function spirals(s: ScenePainter, y: number, r: number, color: string) {
  path(s, ctx => {
    for (let x = -1.5 * r; x < W + 3 * r; x += 3 * r) {
      ctx.moveTo(x - 3 * r, y + r)
      ctx.bezierCurveTo(x - 1.4 * r, y + r, x - 1.6 * r, y - r, x, y - r)
      for (let i = 1; i <= 24; i++) {
        const [turn, reach] = [(i / 24) * 1.4 * TAU - TAU / 4, r * (1 - (0.8 * i) / 24)]
        ctx.lineTo(x + Math.cos(turn) * reach, y + Math.sin(turn) * reach)
      }
    }
  }, null, { line: 3, edge: color })
}

function roofBeams(s: ScenePainter) {
  s.rect(0, 0, W, 70, '#7a4e30')
  for (const x of times(29, i => 20 + 44 * i)) {
    s.circle(x + 2, 50, 16, '#6a4228')
    s.circle(x, 46, 15, '#9a6a42', { line: 3, edge: '#62402a' })
    s.arc(x, 46, 8.5, 8.5, x, x + 5, '#b3835a', 2)
    s.circle(x, 46, 2.5, '#7a5236')
  }
  s.rect(0, 0, W, 24, '#6a4228')
  floorShadow(s, 70, 84, 'rgba(40,20,30,0.3)')
}

function throne(s: ScenePainter) {
  const [alabaster, rim] = ['#fdf6e8', '#9a7446']
  // Its shadow parts it from the painted wall.
  pool(s, 640, 384, 150, 70, '90,50,24', 0.5)
  block(s, 506, 424, 268, 22, CREAM, { edge: rim })
  block(s, 536, 406, 208, 20, CREAM, { edge: rim })
  const back = (ctx: Ctx) => {
    ctx.moveTo(588, 400)
    ctx.lineTo(588, 268)
    ctx.bezierCurveTo(574, 254, 602, 240, 596, 220)
    ctx.bezierCurveTo(594, 198, 622, 208, 640, 190)
    ctx.bezierCurveTo(658, 208, 686, 198, 684, 220)
    ctx.bezierCurveTo(678, 240, 706, 254, 692, 268)
    ctx.lineTo(692, 400)
    ctx.closePath()
  }
  s.placed(7, 4, {}, () => path(s, back, '#5a2018', { alpha: 0.2 }))
  plump(s, back, alabaster, 6, { edge: rim })
  s.rect(606, 230, 68, 100, BLUE, { line: 3, radius: [20, 20, 4, 4] })
  s.rect(612, 236, 56, 100, null, { line: 2, edge: '#8fb4e6', radius: [15, 15, 0, 0] })
  blossom(s, 640, 268, 22, GOLD, RED, 8)
  block(s, 578, 354, 124, 54, alabaster, { edge: rim })
  block(s, 586, 332, 108, 24, RED, { radius: 8 })
  for (const side of SIDES) {
    const x = 640 + 68 * side
    block(s, x - 11, 322, 22, 86, alabaster, { edge: rim })
    plump(s, ctx => ctx.roundRect(x - 16, 308, 32, 20, 9), GOLD, 3, { line: 3 })
  }
  for (const x of [596, 640, 684]) stud(s, x, 377, 8, GOLD, 2)
}

function hearth(s: ScenePainter) {
  const edged = { line: 4, edge: '#9a6a42' }
  /** The front edge of its top. */
  const rim = (x: number) => 482 + 42 * Math.sqrt(Math.max(0, 1 - ((x - 640) / 200) ** 2))
  const side = (ctx: Ctx) => {
    ctx.ellipse(640, 482, 200, 42, 0, 0, Math.PI)
    ctx.ellipse(640, 512, 200, 42, 0, Math.PI, 0, true)
    ctx.closePath()
  }
  shadow(s, 646, 520, 214, 44, 0.16, '#6a3a1a')
  solid(s, side, CREAM, () => {
    path(s, side, inTheRound(s, 640, 200, CREAM))
    for (const x of times(14, i => 445 + 30 * i)) {
      const tongue = (half: number, h: number): Point[] =>
        [[x - half, rim(x - half) + 30], [x, rim(x) + 27 - h], [x + half, rim(x + half) + 30]]
      s.shape(tongue(15, 22), '#e0584a')
      s.shape(tongue(7, 11), GOLD)
    }
  }, edged)
  s.ellipse(640, 482, 200, 42, CREAM, edged)
  for (const turn of times(16, i => (i * TAU) / 16))
    s.ellipse(640 + 174 * Math.cos(turn), 482 + 35.28 * Math.sin(turn), 5.5, 3.5, BLUE)

  s.ellipse(640, 482, 150, 28, '#7a4a3a', { line: 3, edge: '#5a3428' })
  s.ellipse(640, 484, 118, 19, '#c8553a')
  pool(s, 640, 484, 120, 22, '255,200,90', 0.9)
  for (const [x0, y0, x1, y1] of [
    [560, 488, 650, 474], [722, 488, 630, 474], [596, 498, 640, 478], [688, 498, 644, 478],
  ]) {
    pole(s, [[x0, y0], [x1, y1]], '#7a4a2e', 8, { edge: '#54301f' })
    s.circle(x0, y0, 4, '#c98d5a')
  }
  for (const [x, y, size] of [[586, 484, 46], [694, 484, 42], [616, 482, 58], [664, 482, 54], [640, 486, 74]])
    flame(s, x, y, size, size > 50 ? ['#ff8a3d', '#ffd23f', '#fff6c8'] : undefined)
  for (const [x, y, r] of [[606, 418, 2.5], [676, 422, 2], [708, 438, 2.5], [572, 436, 2]])
    s.circle(x, y, r, '#ff9a3d')
}

/** A red pillar that widens upwards to a black cushion; w is its shaft's width at the top. */
function palacePillar(s: ScenePainter, x: number, y: number, w: number, h: number, line: number) {
  const shaft = '#c8463a'
  const under = y - h + 0.3 * w
  const [neck, foot] = [under + 0.5 * w, y - 0.14 * w]
  shadow(s, x + 0.1 * w, y + 1, 0.72 * w, 0.12 * w, 0.16, '#6a3a1a')
  const corners: Point[] = [[x - 0.36 * w, foot], [x - 0.5 * w, neck], [x + 0.5 * w, neck], [x + 0.36 * w, foot]]
  s.shape(corners, inTheRound(s, x, w / 2, shaft), { line, edge: s.edge(shaft) })
  block(s, x - 0.5 * w, foot, w, 0.14 * w + 1, '#e6d6b6', { line, radius: 3 })
  path(s, ctx => {
    ctx.moveTo(x - 0.5 * w, neck - 0.06 * w)
    ctx.bezierCurveTo(x - 0.9 * w, neck - 0.15 * w, x - 0.86 * w, under, x - 0.6 * w, under)
    ctx.lineTo(x + 0.6 * w, under)
    ctx.bezierCurveTo(x + 0.86 * w, under, x + 0.9 * w, neck - 0.15 * w, x + 0.5 * w, neck - 0.06 * w)
    ctx.closePath()
  }, inTheRound(s, x, 0.8 * w, SHIP_BLACK), { line, edge: s.edge(SHIP_BLACK) })
  const band = inTheRound(s, x, 0.54 * w, GOLD)
  s.rect(x - 0.54 * w, neck - 0.08 * w, 1.08 * w, 0.12 * w, band, {
    line: 0.6 * line, edge: s.edge(GOLD), radius: 2,
  })
  block(s, x - 0.74 * w, y - h, 1.48 * w, 0.3 * w, SHIP_BLACK, { line, radius: 2 })
}
