// The pictures of the meadow that the scenery hasn't got: the frog's pond, the sword's stone, the coach
// and the flowers.
import type { ScenePainter } from '../../../backdrops/painter'
import { path } from '../../../backdrops/scenery/buildings'
import { plump } from '../../../backdrops/scenery/buildings/outline'
import { lilyPad, pond } from '../../../backdrops/scenery/nature'
import { type Ctx, traceSpline } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { FROG_PAD, POND, STONE } from './places'

export function frogPond(s: ScenePainter) {
  pond(s, 0, 0, POND.rx, POND.ry, '#7fd0f0')
  lilyPad(s, -34, 3, 15, '#5fb85a', { flower: '#ff9fc6' })
  lilyPad(s, FROG_PAD.x - POND.x, FROG_PAD.y - POND.y, 19)

  for (const [x, lean] of [[-58, -2], [-50, -2], [50, 3]]) {
    s.line([[x, -2], [x + lean, -24]], '#5a9f4c', 3)
    s.line([[x, -2], [x + 2 * lean, -10], [x + 3.4 * lean, -13]], '#5a9f4c', 2.2, { smooth: true })
    s.ellipse(x + lean, -24, 3.5, 7, '#7a5230')
  }
}

export function swordStone(s: ScenePainter) {
  const { w, h } = STONE
  const placed = (points: Point[]) => points.map(([dx, up]): Point => [dx * w, -up * h])
  const outline = placed([[-0.5, 0], [-0.46, 0.62], [-0.28, 1], [0.22, 1.02], [0.44, 0.66], [0.5, 0]])
  plump(s, ctx => traceSpline(ctx, outline, true), '#aaa4ba', 6, { line: 4 }, () => {
    s.blob(placed([[-0.3, 0.72], [-0.1, 0.9], [0.1, 0.84], [-0.08, 0.62]]), '#c3bed0')
    s.line(placed([[0.2, 0.62], [0.26, 0.46], [0.21, 0.34], [0.25, 0.22]]), '#8d879f', 2)
    const moss = placed([[-0.52, 0.5], [-0.38, 0.46], [-0.3, 0.26], [-0.16, 0.12], [-0.2, -0.2], [-0.56, -0.1]])
    s.blob(moss, '#8dbb72')
  })
  s.ellipse(-2, -0.98 * h, 7, 2.5, '#5a5468')

  for (const x of [-30, 26]) {
    s.line([[x - 4, 4], [x - 7, -5]], '#5fae47', 3)
    s.line([[x, 4], [x, -8]], '#5fae47', 3)
    s.line([[x + 4, 4], [x + 7, -4]], '#5fae47', 3)
  }
}

/** The painter's flower with a rim, so that it stands out from the grass. */
export const meadowFlower = (s: ScenePainter, color: string) =>
  s.flower(0, 0, 1, color, color === '#ffd23f' ? '#ff9a3d' : '#ffd23f', color === '#ffffff' ? '#cfd6ea' : s.edge(color, 0.16))

export function coach(s: ScenePainter) {
  const gold = '#ffcf3f'
  const edge = '#c9962a'

  const body = (ctx: Ctx) => ctx.ellipse(0, -52, 46, 34, 0, 0, TAU)
  plump(s, body, gold, 5, { line: 4, edge }, () => {
    for (const [x, rx] of [[-22, 18], [22, 18], [0, 13]]) s.ellipse(x, -52, rx, 33, null, { line: 2.5, edge })
  })
  s.ellipse(-26, -66, 9, 5, '#fff6cf', { rot: -0.7, alpha: 0.8 })

  s.rect(-15, -74, 30, 42, '#ffe9a0', { line: 3, edge, radius: [15, 15, 4, 4] })
  s.circle(0, -60, 9, '#bfeaff', { line: 3, edge })
  s.line([[-4, -60], [0, -64]], '#ffffff', 2)
  s.circle(9, -44, 2.5, edge)

  const crown: Point[] = [[-12, -84], [-12, -96], [-6, -90], [0, -100], [6, -90], [12, -96], [12, -84]]
  s.shape(crown, gold, { line: 2.5, edge })

  path(s, ctx => ctx.arc(45, -36, 8, Math.PI, TAU + 0.8), null, { line: 3, edge })
  path(s, ctx => ctx.arc(-44, -34, 8, 0, Math.PI + 0.8), null, { line: 3, edge })

  for (const [x, r] of [[-30, 17], [32, 20]]) {
    s.circle(x, -r, r, '#fff3c4', { line: 4, edge })
    for (let i = 0; i < 6; i++) {
      const [dx, dy] = [0.85 * r * Math.cos((i * Math.PI) / 6), 0.85 * r * Math.sin((i * Math.PI) / 6)]
      s.line([[x - dx, -r - dy], [x + dx, -r + dy]], edge, 2.5)
    }
    s.circle(x, -r, 0.22 * r, gold, { line: 2.5, edge })
  }
}
