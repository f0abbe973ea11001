// What hangs in the kingdom's sky: the faces of sun and moon, a star and the clouds.
import type { ScenePainter } from '../../../backdrops/painter'
import { path, star as fivePoints } from '../../../backdrops/scenery/buildings'
import { plump, solid } from '../../../backdrops/scenery/buildings/outline'
import { puff } from '../../../backdrops/scenery/nature'
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import { SUN } from './places'

const { PI } = Math

export type SunLook = 'awake' | 'sleepy' | 'yawn'

/** The lower part of a circle, short of both ends by `short` radians: a smile, or an eye that is shut. */
function curve(s: ScenePainter, x: number, y: number, r: number, short: number, ink: string, line: number) {
  path(s, ctx => ctx.arc(x, y, r, short, PI - short), null, { line, edge: ink })
}

export function sun(s: ScenePainter, look: SunLook) {
  const { r } = SUN
  const ink = '#7a4a1a'
  const disc = (ctx: Ctx) => ctx.arc(0, 0, r, 0, TAU)
  const light = () => s.circle(-0.1 * r, -0.1 * r, r, '#ffd23f')
  solid(s, disc, '#ffbe2e', light, { line: 3.5, edge: '#f2a900' })
  s.circle(-0.42 * r, -0.5 * r, 0.18 * r, '#fff3b0', { alpha: 0.7 })

  for (const side of [-1, 1]) {
    s.circle(side * 0.55 * r, 0.22 * r, 0.15 * r, '#ff9a7a', { alpha: 0.6 })
    const [x, y] = [side * 0.33 * r, -0.08 * r]
    if (look === 'awake') {
      s.ellipse(x, y, 0.09 * r, 0.13 * r, ink)
      s.circle(x + 0.03 * r, y - 0.05 * r, 0.035 * r, '#ffffff')
    } else if (look === 'sleepy') {
      path(s, ctx => ctx.arc(x, y, 0.11 * r, 0.15, PI - 0.15), ink, { line: 0.06 * r, edge: ink })
      s.line([[x - side * 0.13 * r, y - 0.02 * r], [x + side * 0.16 * r, y + 0.04 * r]], ink, 0.07 * r)
      s.line([[x - side * 0.08 * r, y - 0.25 * r], [x + side * 0.16 * r, y - 0.16 * r]], '#e09a10', 0.05 * r)
    } else curve(s, x, y - 0.04 * r, 0.12 * r, 0.2, ink, 0.07 * r)
  }

  if (look === 'yawn') {
    const mouth = (ctx: Ctx) => ctx.ellipse(0, 0.38 * r, 0.16 * r, 0.22 * r, 0, 0, TAU)
    const tongue = () => s.circle(0, 0.6 * r, 0.15 * r, '#ff8a7a')
    solid(s, mouth, '#a8402a', tongue, { line: 3, edge: ink })
  } else curve(s, 0, 0.12 * r, 0.36 * r, (look === 'sleepy' ? 0.35 : 0.2) * PI, ink, 0.075 * r)
}

export function moon(s: ScenePainter, awake: boolean) {
  const r = 0.9 * SUN.r
  const ink = '#b08a3a'
  const craters = () => {
    s.circle(-0.1 * r, -0.1 * r, r, '#fff3b0')
    for (const [x, y, size] of [[-0.42, 0.56, 0.14], [0.36, 0.62, 0.1], [0.72, -0.1, 0.08]])
      s.circle(x * r, y * r, size * r, '#f3e39a')
  }
  solid(s, ctx => ctx.arc(0, 0, r, 0, TAU), '#f7e79e', craters, { line: 3, edge: '#e6cf7a' })

  for (const side of [-1, 1]) {
    s.circle(side * 0.5 * r, 0.22 * r, 0.14 * r, '#ffb8a0', { alpha: 0.55 })
    const x = side * 0.3 * r
    if (awake) {
      s.ellipse(x, -0.05 * r, 0.08 * r, 0.12 * r, '#5a4a2a')
      s.circle(x + 0.03 * r, -0.1 * r, 0.03 * r, '#ffffff')
    } else curve(s, x, -0.1 * r, 0.13 * r, 0.25, ink, 0.07 * r)
  }
  curve(s, 0, 0.12 * r, 0.3 * r, 0.22 * PI, ink, 0.07 * r)

  const nightcap = (ctx: Ctx) => {
    ctx.moveTo(-0.95 * r, -0.42 * r)
    ctx.quadraticCurveTo(-0.6 * r, -1.25 * r, 0.15 * r, -1.35 * r)
    ctx.quadraticCurveTo(0.9 * r, -1.4 * r, 1.25 * r, -0.6 * r)
    ctx.quadraticCurveTo(0.85 * r, -0.95 * r, 0.95 * r, -0.42 * r)
    ctx.quadraticCurveTo(0, -0.5 * r, -0.95 * r, -0.42 * r)
  }
  plump(s, nightcap, '#5b7be8', 3, { line: 3, edge: '#3a55b8' }, () => {
    for (const [x, y] of [[-0.42, -0.82], [0.08, -1.08], [0.5, -0.82]]) fivePoints(s, x * r, y * r, 4, '#fff3b0')
  })
  const wool = { line: 2.5, edge: '#c9d4f0' }
  s.rect(-r, -0.6 * r, 2 * r, 0.28 * r, '#ffffff', { ...wool, radius: 0.14 * r })
  s.circle(1.28 * r, -0.5 * r, 0.2 * r, '#ffffff', wool)
}

export function star(s: ScenePainter) {
  s.glow(0, 0, 14, '#fff6c0', 0.5)
  fivePoints(s, 0, 0, 6.5, '#ffffff', { inner: 0.4 })
}

export function cloud(s: ScenePainter, kind: number, flip = false) {
  puff(s, 0, 0, 1, '#ffffff', { kind, flip, shadow: '#dbe5fb' })

  // Shade rises into it from below, in billows.
  s.ctx.globalCompositeOperation = 'source-atop'
  s.rect(-150, -40, 300, 33, '#ebf0fd')
  for (const [x, r] of [[-112, 26], [-62, 38], [2, 44], [64, 36], [112, 26]])
    s.circle(flip ? -x : x, -17 - r, r, '#ffffff')
}
