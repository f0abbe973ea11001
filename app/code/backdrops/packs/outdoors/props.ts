// What several of the outdoor pictures share: small things that stand in them, light and shade on the ground.
import { type Point, TAU } from '../../../core/util'
import { path, } from '../../scenery/buildings/outline'
import { blendDown, shadow } from '../../scenery/nature'
import { rgba, type ScenePainter } from '../../painter'

/** The underside of a white cloud on a blue day. */
export const UNDER = '#d8ecfb'
export const WARM_SHADOW = '#7a4a10'

/** (x, y) is the middle of its base. */
export function clayPot(s: ScenePainter, x: number, y: number, k = 1) {
  s.shape([[x - 27 * k, y - 46 * k], [x + 27 * k, y - 46 * k], [x + 19 * k, y], [x - 19 * k, y]], '#d98a5a', { line: 3 })
  s.shape([[x - 25 * k, y - 44 * k], [x + 25 * k, y - 44 * k], [x + 18 * k, y - 1], [x + 8 * k, y - 1], [x + 11 * k, y - 37 * k], [x - 24 * k, y - 38 * k]], s.edge('#d98a5a', 0.09))
  s.rect(x - 31 * k, y - 57 * k, 62 * k, 14 * k, '#e39a6a', { line: 3, radius: 4 * k })
}

/** A sunflower scorched by the sun, h tall, its head bowed to the right (1) or the left (-1). */
export function wiltedFlower(s: ScenePainter, x: number, y: number, h: number, side: 1 | -1 = 1) {
  const stem = '#b3a55a'
  const head: Point = [x + 0.34 * h * side, y - 0.78 * h]
  s.ellipse(x, y + 3, 30, 9, '#d6ae72', { line: 2 })
  for (const [u, d] of [[0.32, -1], [0.52, 1]]) {
    const ly = y - u * h
    s.blob([[x, ly], [x + 0.14 * h * d, ly + 0.02 * h], [x + 0.21 * h * d, ly + 0.17 * h], [x + 0.09 * h * d, ly + 0.1 * h]], '#b9ad5e', { line: 3 })
  }
  const stalk: Point[] = [[x, y + 2], [x + 0.02 * h * side, y - 0.6 * h], [x + 0.12 * h * side, y - h], [x + 0.27 * h * side, y - 0.94 * h], head]
  s.line(stalk, s.edge(stem), 14, { smooth: true })
  s.line(stalk, stem, 8, { smooth: true })
  for (let i = 0; i < 11; i++) {
    const a = (i / 11) * TAU
    s.ellipse(head[0] + Math.cos(a) * 0.09 * h, head[1] + Math.sin(a) * 0.09 * h, 0.05 * h, 0.026 * h, '#dba540', { rot: a, line: 2 })
  }
  s.circle(...head, 0.07 * h, '#8a5c34', { line: 3 })
  for (let seed = 0; seed < 14; seed++) {
    const reach = 0.014 * h * Math.sqrt(seed + 0.5)
    s.circle(head[0] + Math.cos(2.4 * seed) * reach, head[1] + Math.sin(2.4 * seed) * reach, 0.007 * h, '#b98a4e')
  }
}

/** A drift of snow: shaded below its crest, then running out into the snow. */
export function drift(s: ScenePainter, outline: readonly Point[], color = '#d6e5f6') {
  const heights = outline.map(([, y]) => y)
  s.blob(outline, blendDown(s, Math.min(...heights), Math.max(...heights), [color, rgba(color, 0)]), { alpha: 0.9 })
}

/** The painter's rock, with its shadow on sand or bare ground. */
export function groundedRock(s: ScenePainter, x: number, y: number, w: number, h: number, color: string, dark = WARM_SHADOW) {
  shadow(s, x + 0.08 * w, y + 0.05 * h, 0.62 * w, 0.14 * h, 0.16, dark)
  s.rock(x, y, w, h, color)
}

/** A crack in dry ground or in ice, with a short one that forks off at every bend. */
export function fissure(s: ScenePainter, course: readonly Point[], color: string) {
  s.line(course, color, 3.5, { alpha: 0.6 })
  for (const [x, y] of course.slice(1, -1)) s.line([[x, y], [x + 22, y - 10], [x + 44, y - 8]], color, 2, { alpha: 0.6 })
}

/** A dinosaur's footprint: its heel on (x, y), and three toes that point into the distance. */
export function dinosaurPrint(s: ScenePainter, x: number, y: number, size: number, color: string, lip: string) {
  const print = (down: number, paint: string) => {
    const toes = [[-24, -0.55], [0, 0], [24, 0.55]]
    s.placed(x, y + down, { size, squash: 0.72 }, () =>
      path(s, ctx => {
        ctx.ellipse(0, 0, 24, 19, 0, 0, TAU)
        for (const [dx, turn] of toes) {
          ctx.moveTo(dx, -20)
          ctx.ellipse(dx, dx ? -20 : -28, 10.5, 23, turn, 0, TAU)
        }
      }, paint))
  }
  // Pressed into the ground: a lit lip in front, and bare earth at the bottom.
  print(3, lip)
  print(-3, s.edge(color, 0.25))
  print(0, color)
}
