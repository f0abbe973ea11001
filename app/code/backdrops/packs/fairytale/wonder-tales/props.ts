// What several of the wonder tales share. None of it takes random numbers.
import type { EdgeOptions, ScenePainter } from '../../../painter'
import { oval, path, SIDES, solid, strokes, times } from '../../../scenery/buildings'

export const GOLD = '#e9b949'
export const ROSE_RED = '#e0384f'

/** Pointed at both ends, from its base at (x, y). At the angle 0 it stands straight up. */
export function petal(s: ScenePainter, x: number, y: number, length: number, width: number, angle: number, color: string, options: EdgeOptions = {}) {
  s.placed(x, y, { turn: angle }, () =>
    solid(s, ctx => {
      ctx.moveTo(0, 0)
      ctx.quadraticCurveTo(width, -length / 2, 0, -length)
      ctx.quadraticCurveTo(-width, -length / 2, 0, 0)
    }, color, () => {
      s.rect(0, -length, width, length, s.edge(color, 0.06))
      s.ellipse(-0.12 * width, -0.66 * length, 0.14 * width, 0.2 * length, s.shade(color, 0.45))
    }, { line: 3, ...options }))
}

/** A fallen feather: a petal with barbs, and a quill that sticks out behind its base. */
export function feather(s: ScenePainter, x: number, y: number, length: number, width: number, angle: number, color: string, quill: string) {
  petal(s, x, y, length, width, angle, color, { edge: quill, line: 2.5 })
  s.placed(x, y, { turn: angle }, () => {
    for (const side of SIDES)
      strokes(s, times(6, i => {
        const [root, tip] = [0.1 + 0.12 * i, 0.2 + 0.12 * i]
        return [0, -root * length, side * 2 * tip * (1 - tip) * width, -tip * length]
      }), quill, 1.5)
    s.line([[2, 0.2 * length], [0, 0], [0, -0.94 * length]], quill, 3, { smooth: true })
  })
}

/** A ring that spreads on still water, `flat` times as tall as wide. */
export function ripple(s: ScenePainter, x: number, y: number, r: number, flat: number, color: string, alpha: number) {
  path(s, oval(x, y, r, flat * r), null, { line: 3, edge: color, alpha })
  path(s, oval(x, y, 0.5 * r, 0.45 * flat * r), null, { line: 2, edge: color, alpha: 0.8 * alpha })
}
