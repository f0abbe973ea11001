// What several pictures of the water share: seas, shores and beds, and the small things that lie on them.
import { TAU } from '../../../core/numbers'
import { lowered } from '../../../core/points'
import { block, path, pole, SIDES, strokes, } from '../../scenery/buildings'
import { type BandPoint, fade, fish, land, ribbon, ridge, seaweed, shadow, type TopLine, rowBoat } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { sunlight } from '../../scenery/light'

export const SUN = '#fff1a8'
export const BIRD = '#5f86c0'
export const CORAL = '#ff8a6a'
export const PINK_SHELL = '#ffd9e6'
export const CREAM_SHELL = '#fff3dc'
export const BLOSSOM = '#ffb3d1'
export const PAD = '#5fb85a'
export const PALE_PAD = '#6cc266'
export const PALE_WOOD = '#c9a472'
export const IRON = '#5b5670'

/** Water across the picture from y0 to y1, with a darker line along its far edge. */
export function waters(s: ScenePainter, y0: number, y1: number, colors: readonly string[], line: string, width = 3) {
  s.blend(colors, y0, y1)
  strokes(s, [[0, y0, s.W, y0]], line, width)
}

/** A gently rolling top line through five heights, from left to right. */
export const groundLine = (...heights: number[]) => ridge([-20, 300, 700, 1000, 1300].map((x, i) => [x, heights[i]]))

/** Foam above the line, then a strip of wet sand, then dry sand. */
export function shore(s: ScenePainter, top: TopLine, wet: string, sand: string, { foam = '#ffffff', lift = 6, drop = 16 } = {}) {
  land(s, lowered(top, -lift), foam, { line: 0 })
  land(s, top, wet, { line: 0 })
  land(s, lowered(top, drop), sand, { line: 0 })
  // The last wave has left a lace of bubbles.
  path(s, ctx => {
    for (const [i, [x, y]] of top.entries()) {
      ctx.moveTo(x, y)
      ctx.ellipse(x, y - 1.5, 13 + 5 * Math.sin(i * 1.3), 3.4 + 1.8 * Math.sin(i * 0.8), 0, 0, TAU)
    }
  }, foam)
}

/** The near bank of a river or a lake, with sun on its middle. */
export function grassyBank(s: ScenePainter, top: TopLine) {
  land(s, top, '#84d468')
  sunlight(s, 640, 660, 360, 38, '#9ee082')
  fade(s, '#2f8f3f', 620, 720, 0, 0.12)
  return top
}

export function sandRipples(s: ScenePainter, list: readonly (readonly [x: number, y: number, w: number])[], color: string) {
  for (const [x, y, w] of list) {
    const ripple = (down: number): BandPoint[] =>
      [[x, y + down, 1], [x + 0.33 * w, y + down - 6, 5], [x + 0.66 * w, y + down + 5, 5], [x + w, y + down - 3, 1]]
    ribbon(s, ripple(-3), '#ffffff', { line: 0, alpha: 0.25 })
    ribbon(s, ripple(0), color, { line: 0, alpha: 0.8 })
  }
}

/** Fish that swim the same way: to the right for 1, to the left for -1. */
export function shoal(s: ScenePainter, list: readonly (readonly [x: number, y: number, size: number])[], color: string, dir: 1 | -1) {
  for (const [x, y, size] of list) {
    s.placed(x, y, { size, dir }, () => s.shape([[6, -6], [-5, -13], [-8, -5]], s.edge(color, 0.1)))
    fish(s, x, y, size, color, dir)
    s.circle(x + 9 * size * dir, y - 1.5 * size, 1.8 * size, s.edge(color, 0.6))
  }
}

/** A strand of seaweed with two young ones at its foot, holding on to a few pebbles. */
export const rootedWeed: typeof seaweed = (s, x, y, h, color = '#3fae7a', { phase = 0, width = 16 } = {}) => {
  for (const side of SIDES)
    s.placed(x, y, { turn: 0.22 * side }, () =>
      seaweed(s, 0, 0, (0.42 + 0.08 * side) * h, s.edge(color, 0.08), { phase: phase + 2 * side, width: 0.7 * width, sway: 8, line: 2 }))
  seaweed(s, x, y, h, color, { phase, width })
  for (const [dx, rx] of [[-11, 12], [11, 11], [0, 9]]) s.ellipse(x + dx, y + 12 - rx, rx, 0.62 * rx, '#b5b5a5', { line: 2 })
}

/** A boat pulled up on land, with an oar leaning against it. */
export function beachedBoat(s: ScenePainter, x: number, y: number, color: string) {
  shadow(s, x + 4, y + 2, 110, 11, 0.18)
  rowBoat(s, x, y, 1, color)
  s.placed(x - 54, y - 44, { turn: 0.42 }, () => {
    pole(s, [[0, 0], [96, 0]], PALE_WOOD, 3)
    block(s, 90, -7, 46, 14, PALE_WOOD, { line: 2.5, radius: [7, 4, 4, 7] })
  })
}
