// What the pictures of Troy share: their colours and their dry, stony ground.
import { W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import { plump } from '../../../scenery/buildings'
import { shadow, stalks } from '../../../scenery/nature'

export const TROY_STONE = '#e0cba0'
export const TROY_BRICK = '#f1e0bc'
export const TROY_DARK = '#c4ab7c'
export const SHIP_BLACK = '#3d3a55'
export const BRONZE = '#c9913f'
export const BRIGHT_BRONZE = '#d9a441'
export const DOOR_WOOD = '#9a643a'
export const SNOW = '#fbfdff'
export const SNOW_EDGE = '#b3c9e0'

/** Rocks, each on its shadow. */
export function rocks(
  s: ScenePainter,
  list: readonly (readonly [x: number, y: number, w: number, h: number])[],
  color: string,
) {
  for (const [x, y, w, h] of list) {
    shadow(s, x + 0.06 * w, y + 0.02 * h, 0.62 * w, 0.2 * h, 0.12)
    s.rock(x, y, w, h, color)
  }
}

/** Withered grass in both front corners: up to `left`, and from `right` on. */
export function dryCorners(s: ScenePainter, count: number, color: string, left: number, right: number) {
  stalks(s, count, color, { x1: left, y: 716, width: 4, dense: true })
  stalks(s, count, color, { x0: right, x1: W, y: 716, width: 4, dense: true })
}

/** An oval stone that lies on the ground. */
export function pebble(
  s: ScenePainter,
  x: number,
  y: number,
  rx: number,
  ry: number,
  color: string,
  edge: string,
  under: string,
) {
  s.ellipse(x + 2, y + 3, 1.12 * rx, ry, under)
  plump(s, ctx => ctx.ellipse(x, y, rx, ry, 0, 0, TAU), color, 0.3 * ry, { line: 2, edge })
}
