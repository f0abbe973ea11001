// The bay of Troy for the film: what hides behind an island on the left is not far from the beach on the right.
import { H, W } from '../../../../core/config'
import type { Ctx, Point } from '../../../../core/util'
import type { ScenePainter } from '../../../painter'
import { layer } from '../../../painter/layers'
import { isle, ripples, SAND } from '../../../scenery/ancient'
import { lamplight, path, solid } from '../../../scenery/buildings'
import { blades, farTree, fairClouds, mist, shimmer, shine, streak, swell } from '../../../scenery/nature'
import { farTroy } from './far-troy'
import { LIT_PANE, moonlight, nightCorners, WINDOW_LIGHT } from './night'
import { rocks } from './props'

const HORIZON = 270
const CITY = { x: 1060, y: 378, size: 0.52 }

const EVENING = { sea: ['#f0a988', '#d98fa0', '#a47fb4', '#7c72b4', '#6266a8'], foam: 'rgba(255,236,214,0.6)' }
const NIGHT = { sea: ['#39509e', '#31458f', '#2a3a80', '#243172', '#1f2963'], foam: 'rgba(190,210,255,0.4)' }

export function bayOfTroy(s: ScenePainter, { night }: { night: boolean }) {
  if (night) {
    s.sky('#121848', '#24307a', '#4a5aa6')
    s.stars(110, { y1: 250 })
    s.moon(640, 92, 44)
  } else {
    s.sky('#7f8fdc', '#f4b0a4', '#ffdf9c')
    shine(s, 240, 236, 300, '#fff0b8', 0.7)
    s.circle(240, 236, 62, '#ff9d5c')
    fairClouds(s, [[560, 110, 0.7, 0.7], [940, 70, 0.5, 0.6]])
    for (const [x, y, w, h] of [[330, 190, 260, 14], [120, 168, 200, 11]]) streak(s, x, y, w, h, '#ffd9b8', 0.8)
  }
  isle(s, 560, HORIZON, 200, 26, night ? '#32417f' : '#c39ab4')

  const { sea, foam } = night ? NIGHT : EVENING
  for (const [i, y] of [HORIZON, 318, 384, 468, 574].entries())
    swell(s, y, sea[i], { amp: 2 + 2 * i, length: 56 + 30 * i, phase: 0.37 * i, bottom: i === 4 ? H + 10 : y + 130, foam, line: 3 + 0.6 * i })
  const glint = night ? [560, 720] : [150, 330]
  shimmer(s, 60, { x0: glint[0], x1: glint[1], y0: HORIZON + 6, y1: 700, alpha: 0.6 })

  // The land lies under one light, and the sky and the water under another.
  layer(s, 'troy-bay-land', sheet => {
    shoreOfTroy(sheet)
    if (night) moonlight(sheet)
    else {
      sheet.ctx.globalCompositeOperation = 'source-atop'
      sheet.tint('#ff9a6a', 0.16)
    }
  })
  if (!night) return mist(s, HORIZON, 50, '#ffe6c0', 0.4)
  for (const [dx, dy] of [[-116, 94], [-68, 96], [-8, 94], [32, 98], [78, 95], [112, 96], [-52, 152], [-10, 152]]) {
    lamplight(s, CITY.x + dx, CITY.y - dy, 22, WINDOW_LIGHT, 0.6)
    s.rect(CITY.x + dx - 3, CITY.y - dy - 5, 6, 9, LIT_PANE, { radius: [3, 3, 0, 0] })
  }
  nightCorners(s)
}

/** The beach on which the horse stands, and the city above it. */
function shoreOfTroy(s: ScenePainter) {
  const waterline = (ctx: Ctx) => {
    ctx.moveTo(800, HORIZON + 2)
    ctx.bezierCurveTo(720, 330, 700, 380, 760, 430)
    ctx.bezierCurveTo(820, 490, 800, 600, 900, 730)
  }
  const whole = (ctx: Ctx) => {
    waterline(ctx)
    ctx.lineTo(W + 20, 730)
    ctx.lineTo(W + 20, HORIZON - 4)
  }
  solid(s, whole, SAND, () => {
    const meadow: Point[] = [[790, 260], [760, 340], [830, 402], [980, 430], [1140, 424], [1320, 440], [1320, 250]]
    s.blob(meadow, '#cfdc9c')
    s.speckle(90, '#dcc288', { x0: 800, y0: 450, y1: 716, alpha: 0.6 })
    ripples(s, [[1060, 560, 160], [1000, 660, 200]], '#e3cb94')
  }, { line: 0 })
  path(s, waterline, null, { line: 7, edge: '#ffffff', alpha: 0.8 })
  for (const [x, y, h] of [[826, 330, 22], [850, 342, 26], [1262, 372, 28]]) farTree(s, x, y, h, '#9dbb7c', { line: 1.5 })
  farTroy(s, CITY.x, CITY.y, CITY.size, { hill: '#bfd38a', lift: 64 })
  const foot: Point[] = [[846, 384], [960, 370], [1100, 366], [1240, 372], [1330, 368], [1330, 430], [1140, 424], [980, 422], [870, 404]]
  s.blob(foot, '#cfdc9c')
  blades(s, 40, ['#9fbf6a', '#b5cf7a', '#8fb25e'], { x0: 880, y: [[880, 424], [1000, 440], [1300, 446]], height: [20, 42], width: 7 })
  rocks(s, [[1230, 700, 120, 56]], '#c9c0b0')
}
