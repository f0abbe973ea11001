// An island's beach after the storm: a rainbow, a wreck far out, and a cave with a light in it.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { foliage } from '../../painter/foliage'
import { umbrellaPine } from '../../scenery/ancient'
import { from, oval, path, plump, pole, polygon, pool, solid, sparkle, star, strokes, times } from '../../scenery/buildings'
import { birds, blendDown, boulder, clump, shadow, shimmer, sunFan, swell } from '../../scenery/nature'

const ROCK = '#d1a77e'
const DRIFTWOOD = '#b39672'

export function enchantedIsland(s: ScenePainter) {
  s.sky('#6fb2e6', '#b8dcf2', '#ffe8c6')
  sunFan(s, 1010, 120, { count: 16, from: 0, to: TAU, alpha: 0.28, length: 900 })
  s.sun(1010, 120, 44, '#fff1a8')
  s.placed(0, 0, { alpha: 0.6 }, () => s.rainbow(760, 360, 290, 54))
  clump(s, [[-20, 0, 120, 62], [120, -30, 130, 60], [50, 44, 70, 26], [140, 26, 52, 34], [226, 14, 50, 36], [300, -4, 46], [362, -22, 44]], '#8f9ab8', { edge: '#7a85a6' })
  for (const lump of [[[34, -8, 50, 44], [88, -8, 46, 40]], [[212, -24, 42, 40], [260, -28, 40, 36]]] as const) clump(s, lump, '#a3adc8', { line: 0 })
  s.cloud(1176, 172, 0.8, '#ffffff', { alpha: 0.9 })
  s.cloud(1020, 196, 0.45, '#ffffff', { alpha: 0.9 })
  birds(s, [[620, 170, 0.9], [668, 150, 0.7], [860, 230, 0.6]], '#ffffff')

  s.rect(0, 352, 1280, 140, '#5aaee0')
  s.line([[0, 352], [1280, 352]], '#4a9dd6', 3)
  s.about(860, 362, { turn: -0.08 }, () => wreck(s, 860, 362, 0.36))
  s.line([[806, 367], [836, 364], [866, 364], [910, 360]], '#d9f0fb', 3, { smooth: true })
  swell(s, 372, '#55a6da', { amp: 3, length: 90 })
  swell(s, 410, '#4c9ed6', { amp: 4, length: 120, phase: 0.4, foam: 'rgba(255,255,255,0.45)', line: 3 })
  shimmer(s, 26, { x0: 400, y0: 360, y1: 450 })

  s.blob([[860, 470], [940, 414], [1040, 360], [1160, 336], [1320, 330], [1320, 480]], blendDown(s, 336, 470, ['#9ad27e', '#78b864']), { line: 4, edge: '#6fae5a' })
  for (const [x, y, size] of [[1150, 350, 0.5], [1240, 346, 0.62]]) {
    shadow(s, x - 6, y, 50 * size, 8 * size, 0.16, '#3a6a2a')
    umbrellaPine(s, x, y, size, { leaf: '#4f9a5a', line: 3 })
  }

  beach(s)
  cliff(s)
  flotsam(s)
}

function beach(s: ScenePainter) {
  const shore = (left: number, a: number, b: number, right: number) => (ctx: Ctx) => {
    ctx.moveTo(-20, left)
    ctx.bezierCurveTo(300, a, 700, b, 1300, right)
    ctx.lineTo(1300, 730)
    ctx.lineTo(-20, 730)
  }
  path(s, shore(470, 452, 478, 456), '#e6cc9c', { line: 6, edge: 'rgba(255,255,255,0.85)' })
  path(s, shore(488, 474, 504, 482), '#f4e0b4')
  s.speckle(80, '#dcc290', { y0: 500, y1: 716, size: [1.5, 3.5], alpha: 0.6 })
}

function cliff(s: ScenePainter) {
  shadow(s, 190, 550, 290, 24, 0.16, '#8a6a48')
  solid(s, ctx => {
    ctx.moveTo(-30, 560)
    ctx.lineTo(-30, 110)
    ctx.bezierCurveTo(80, 96, 200, 120, 280, 150)
    for (const [x, y] of [[326, 186], [334, 232], [372, 268], [390, 330], [386, 372], [420, 420], [430, 476], [470, 520]]) ctx.lineTo(x, y)
    ctx.bezierCurveTo(360, 560, 200, 552, -30, 560)
  }, ROCK, () => {
    for (const [y, end, dip] of [[200, 340, 26], [270, 380, -10], [350, 400, 22], [430, 430, -14]]) {
      const layer = (dy: number): Point[] => [[-30, y - 24 + dy], [0.25 * end, y + dip + dy], [0.6 * end, y + 0.3 * dip + dy], [end, y + 30 + dy]]
      s.line(layer(9), s.shade(ROCK, 0.18), 16, { smooth: true })
      s.line(layer(0), s.edge(ROCK, 0.1), 4, { smooth: true })
    }
    for (const [x, y, r] of [[60, 176, 13], [84, 186, 7], [190, 244, 11], [40, 312, 15], [70, 322, 8], [250, 310, 9], [70, 480, 14], [44, 494, 8]])
      plump(s, oval(x, y, r, 0.6 * r), s.edge(ROCK, 0.05), -3, { line: 0 })
    s.shape([[240, 130], [272, 204], [268, 268], [330, 340], [340, 430], [376, 560], [500, 560], [400, 130]], '#ffe6bc', { alpha: 0.34 })
    s.shape([[-30, 100], [70, 100], [52, 190], [92, 262], [74, 350], [112, 440], [96, 560], [-30, 560]], '#6a4030', { alpha: 0.14 })
  }, { line: 5 })
  foliage(s.ctx, [[[20, 110, 70, 26], [130, 108, 80, 24], [230, 132, 60, 22]]], '#7fbf6a', { line: 3, tuft: 22 })

  const mouth: Point[] = [[136, 550], [148, 492], [144, 446], [168, 390], [206, 356], [250, 352], [292, 388], [304, 440], [318, 486], [322, 546]]
  solid(s, polygon(mouth), '#4a3a52', () => {
    s.about(236, 552, { size: 0.74 }, () => s.shape(mouth, '#3a2c48'))
    pool(s, 230, 490, 90, 90, '255,214,140', 0.7)
    for (const [x, long] of [[184, 62], [212, 26], [254, 36], [282, 66]]) s.shape([[x - 14, 350], [x + 14, 350], [x, 362 + long]], s.edge(ROCK, 0.22))
  }, { line: 6, edge: s.edge(ROCK, 0.22) })
  for (const [x, y, radius] of [[200, 430, 9], [258, 460, 7], [228, 400, 6]]) sparkle(s, x, y, radius, '#fff3c4')
  for (const [x, y, w, h] of [[132, 562, 64, 40], [326, 556, 54, 32], [366, 552, 32, 18]]) boulder(s, x, y, w, h, ROCK, s.edge(ROCK))
}

/** What the storm washed up. */
function flotsam(s: ScenePainter) {
  shadow(s, 990, 678, 150, 14, 0.16, '#8a6a48')
  pole(s, [[1010, 672], [1046, 640], [1062, 620]], DRIFTWOOD, 10)
  pole(s, [[860, 660], [1010, 672], [1120, 664]], DRIFTWOOD, 22, { smooth: true })
  s.line([[880, 656], [1010, 666], [1112, 659]], s.shade(DRIFTWOOD, 0.25), 4, { smooth: true })
  strokes(s, [[900, 668, 960, 673], [1030, 675, 1090, 671]], s.edge(DRIFTWOOD, 0.16), 2)
  s.circle(860, 660, 10, '#d6bf9a', { line: 2.5, edge: '#94795a' })
  s.circle(860, 660, 4, null, { line: 1.5, edge: '#94795a' })

  for (const [x, y, color] of [[420, 640, '#ffb0a0'], [560, 690, '#fff3e6'], [760, 610, '#ffd2a8'], [1200, 700, '#ffb0a0']] as const) {
    s.rect(x - 6, y, 12, 6, color, { line: 2, radius: 2 })
    plump(s, ctx => {
      ctx.arc(x, y - 4, 13, Math.PI - 0.1, 0.1)
      ctx.lineTo(x, y + 5)
      ctx.closePath()
    }, color, 2, { line: 2.5 }, () => strokes(s, [-8, 0, 8].map(dx => [x, y + 4, x + dx, y - 15]), s.edge(color), 1.5))
  }
  star(s, 330, 700, 16, '#ff9f6a', { inner: 0.42, line: 2.5 })
  for (const turn of times(5, i => (i * TAU) / 5)) s.circle(330 + 7 * Math.sin(turn), 700 - 7 * Math.cos(turn), 1.5, '#ffe0c4')
  for (const [x, y] of [[620, 520], [940, 540], [180, 600]]) {
    s.line([[x - 30, y], [x - 10, y - 6], [x + 10, y + 2], [x + 34, y - 4]], '#5f9a6a', 5, { smooth: true })
    for (const [dx, dy, rot] of [[-10, -11, -0.6], [0, 5, 0.5], [22, -7, -0.7], [28, 4, 0.4]]) s.ellipse(x + dx, y + dy, 9, 3, '#6faa78', { rot })
  }
}

/** A ship with a broken mast and a torn sail; (x, y) is the middle of its waterline. */
function wreck(s: ScenePainter, x: number, y: number, k = 1, { hull = '#9c7766', sail = '#f6efe2', line = 2.5 } = {}) {
  const at = (...points: Point[]) => points.map(point => from(x, y, k)(...point))
  const spar = (width: number, ...points: Point[]) => s.line(at(...points), s.edge(hull, 0.12), Math.max(2, width * k))
  spar(8, [80, 40], [80, 118])
  spar(6, [78, 122], [138, 84], [170, 50])
  spar(8, [-30, 40], [-30, 250])
  spar(2.5, [-30, 248], [140, 46])
  spar(6, [-90, 206], [30, 206])
  s.shape(at([-84, 204], [24, 204], [30, 150], [12, 132], [-6, 152], [-28, 122], [-50, 148], [-80, 132]), sail, { line })
  solid(s, polygon(at([-160, 76], [-104, 76], [-100, 50], [112, 50], [126, 64], [166, 64], [114, -2], [-126, -2])), hull, () => {
    s.line(at([-140, 32], [138, 32]), s.shade(hull, 0.2), Math.max(2, 5 * k))
    for (const port of at([-70, 16], [-30, 16], [10, 16], [50, 16], [90, 16])) s.circle(...port, Math.max(2, 5 * k), s.edge(hull, 0.3))
  }, { line })
}
