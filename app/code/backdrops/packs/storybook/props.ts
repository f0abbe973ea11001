// Small things that several storybook pictures share. None of them takes a random number.
import type { Point } from '../../../core/util'
import { from, oval, path, plump, solid, strokes } from '../../scenery/buildings'
import type { Trace } from '../../scenery/buildings/outline'
import { blendDown, } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { footShadow } from '../../scenery/light'

export const GOLD = '#ffd23f'
export const CREAM = '#fff6e6'
export const WOOD = '#a8713f'
export const DARK_WOOD = '#8a5a35'

/** A dome on a flat base w wide whose middle is (x, y). Its top reaches three quarters of `pull`. */
export const dome = (x: number, y: number, w: number, pull: number): Trace => ctx => {
  ctx.moveTo(x - w / 2, y)
  ctx.bezierCurveTo(x - w / 2, y - pull, x + w / 2, y - pull, x + w / 2, y)
  ctx.closePath()
}

/** The painter's cloud with its underside in shade. */
export function shadedCloud(s: ScenePainter, x: number, y: number, k: number, { color = '#ffffff', under = '#d8ecfb', alpha = 0.9 } = {}) {
  s.cloud(x, y, k, under, { alpha })
  s.cloud(x - k, y - 8 * k, 0.97 * k, color, { alpha })
}

/** Low arches on the ground, each `flat` times as high as it is wide: ripples, wood grain, the marks of a spoon. */
export function ripples(s: ScenePainter, list: readonly (readonly [x: number, y: number, rx: number])[], flat: number, color: string, width = 3) {
  for (const [x, y, rx] of list) s.arc(x, y, rx, flat * rx, 1.1 * Math.PI, 1.9 * Math.PI, color, width)
}

/** A heap of cloud or whipped cream that swells from the ground about (x, y) and melts into it below. */
export function softHeap(s: ScenePainter, x: number, y: number, rx: number, edge: string) {
  const bumps: Trace = ctx => {
    const at = from(x, y, rx)
    ctx.moveTo(...at(-1, 0))
    ctx.bezierCurveTo(...at(-0.92, 0.2), ...at(-0.6, 0.26), ...at(-0.44, 0.14))
    ctx.bezierCurveTo(...at(-0.3, 0.42), ...at(0.24, 0.42), ...at(0.38, 0.15))
    ctx.bezierCurveTo(...at(0.58, 0.28), ...at(0.9, 0.2), ...at(1, 0))
  }
  path(s, bumps, blendDown(s, y - 0.25 * rx, y, ['#ffffff', 'rgba(255,255,255,0)']), { line: 4, edge })
}

/** A round window with lamplight behind a cross of bars. */
export function litPorthole(s: ScenePainter, x: number, y: number, r: number, glass: string, frame: string, { rim = 4, bars = 3 } = {}) {
  solid(s, oval(x, y, r), glass, () => {
    s.circle(x - 0.15 * r, y + 0.2 * r, 0.62 * r, s.shade(glass, 0.45))
    strokes(s, [[x - r, y, x + r, y], [x, y - r, x, y + r]], frame, bars)
  }, { line: rim, edge: frame })
}

/** A door or a bucket of upright planks, so many of them across the box that holds its outline. */
export function planks(s: ScenePainter, trace: Trace, [left, top, right, foot]: readonly number[], color: string, count: number, edge = s.edge(color)) {
  const wide = (right - left) / count
  solid(s, trace, color, () => {
    for (let i = 0; i < count; i++) {
      s.rect(left + i * wide, top, wide, foot - top, s.shade(color, i % 2 ? -0.05 : 0.04), { line: 2, edge: s.edge(color, 0.18) })
    }
  }, { edge })
}

/** Where sugar clings to a gumdrop, in its width and height from the middle of its base. */
const SUGAR: Point[] = [[-0.2, 0.5], [0.15, 0.7], [0.25, 0.35], [-0.05, 0.25], [-0.3, 0.2]]

/** A sugared jelly sweet; (x, y) is the middle of its base. */
export function gumdrop(s: ScenePainter, x: number, y: number, w: number, h: number, color: string) {
  footShadow(s, x, y + 1, 0.6 * w, 0.12 * w, '#7a3a6a')
  plump(s, dome(x, y, w, 1.3 * h), color, 0.08 * w, {}, () =>
    s.arc(x, y - 0.2 * h, 0.36 * w, 0.62 * h, 1.2 * Math.PI, 1.42 * Math.PI, '#ffffff', 0.06 * w, { alpha: 0.55 }),
  )
  for (const [u, v] of SUGAR) {
    s.circle(x + u * w, y - v * h, 3, '#ffffff', { alpha: 0.8 })
    s.circle(x + (u + 0.13) * w, y - (v - 0.1) * h, 1.5, '#ffffff', { alpha: 0.7 })
  }
}
