// What the pictures of Troy share: their colours, fair weather, dry ground, and blocks with light on them.
import { W } from '../../../../core/config'
import { type Point, TAU } from '../../../../core/util'
import type { RectOptions, ScenePainter } from '../../../painter'
import { archPath } from '../../../scenery/ancient'
import { path, plump } from '../../../scenery/buildings'
import { blendDown, shadow, stalks } from '../../../scenery/nature'

export const SAND = '#f2dca6'
export const TROY_STONE = '#e0cba0'
export const TROY_BRICK = '#f1e0bc'
export const TROY_DARK = '#c4ab7c'
export const SHIP_BLACK = '#3d3a55'
export const BRONZE = '#c9913f'
export const BRIGHT_BRONZE = '#d9a441'
export const DOOR_WOOD = '#9a643a'

export const SIDES = [-1, 1] as const

/** One of something for each number from 0 up to the count. */
export const times = <T>(count: number, make: (i: number) => T) => Array.from({ length: count }, (_, i) => make(i))

export type Stroke = readonly [x0: number, y0: number, x1: number, y1: number]

/** Straight lines of one colour and width: joints, seams, strings, cracks. */
export const strokes = (s: ScenePainter, lines: readonly Stroke[], color: string, width: number, alpha?: number) =>
  path(s, ctx => {
    for (const [x0, y0, x1, y1] of lines) {
      ctx.moveTo(x0, y0)
      ctx.lineTo(x1, y1)
    }
  }, null, { line: width, edge: color, alpha })

/** A slab, a beam or a wall from its top left corner, lit along its top and shaded along its foot and right. */
export function block(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  options: RectOptions = {},
) {
  const { line = 3, edge = s.edge(color), radius } = options
  const [side, rim] = [Math.min(0.1 * w, 0.3 * h), Math.min(0.26 * h, 6)]
  s.rect(x, y, w, h, s.edge(color, 0.08), { radius })
  s.rect(x, y, w - side, h - rim, color, { radius })
  s.rect(x, y, w - side, rim + line / 4, s.shade(color, 0.25), { radius })
  s.rect(x, y, w, h, null, { line, edge, radius })
}

/** A round stud or knob with a gleam on it. */
export function stud(s: ScenePainter, x: number, y: number, r: number, color: string, line = 0) {
  s.circle(x, y, r, s.edge(color, 0.14), { line, edge: s.edge(color, 0.28) })
  s.circle(x - 0.12 * r, y - 0.14 * r, 0.76 * r, color)
  s.circle(x - 0.3 * r, y - 0.34 * r, 0.28 * r, s.shade(color, 0.55))
}

/** A round-topped opening that shows how thick its wall is; (x, y) is the middle of its foot. */
export function archedHole(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  options?: RectOptions,
) {
  path(s, ctx => archPath(ctx, x, y, w, h), s.edge(color, 0.2), options)
  path(s, ctx => archPath(ctx, x + 0.08 * w, y - 1, 0.72 * w, h - 0.26 * w), color)
}

/** White clouds with a little of the sky in their undersides. */
export function fairClouds(
  s: ScenePainter,
  clouds: readonly (readonly [x: number, y: number, size: number, alpha?: number])[],
) {
  for (const [x, y, size, alpha = 0.9] of clouds)
    s.cloud(x, y, size, blendDown(s, y - 26 * size, y, ['#ffffff', '#fbfdff', '#dfedfb']), { alpha })
}

/** A far island; (x, y) is the middle of its waterline. */
export function isle(s: ScenePainter, x: number, y: number, w: number, h: number, color: string) {
  const at = ([u, up]: Point): Point => [x + u * w, y - up * h]
  s.clip(ctx => ctx.rect(x - w, y - 2 * h, 2 * w, 2 * h + 5), () => {
    s.blob([[x - w / 2, y + 4], ...ISLE.top.map(at), [x + w / 2, y + 4]], color)
    s.blob(ISLE.flank.map(at), s.edge(color, 0.06))
  })
  strokes(s, [[x - w / 2, y + 1, x + w / 2, y + 1]], s.edge(color, 0.1), 2)
}

const ISLE = {
  top: [[-0.3, 0.5], [-0.06, 1], [0.16, 0.72], [0.34, 0.44]],
  flank: [[-0.02, 0.92], [0.15, 0.7], [0.33, 0.42], [0.44, 0], [0.1, 0], [0.06, 0.45]],
} satisfies Record<string, Point[]>

/** Long shallow ridges that the wind has left in sand, dust or snow. */
export function ripples(
  s: ScenePainter,
  list: readonly (readonly [x: number, y: number, w: number])[],
  color: string,
) {
  for (const [x, y, w] of list) {
    s.arc(x, y - 3, 0.8 * w, 0.07 * w, 0.58 * TAU, 0.92 * TAU, '#ffffff', 3, { alpha: 0.25 })
    s.arc(x, y, w, 0.07 * w, 0.55 * TAU, 0.95 * TAU, color, 3)
  }
}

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
  stalks(s, count, color, { x1: left, y: 716, width: 4 })
  stalks(s, count, color, { x0: right, x1: W, y: 716, width: 4 })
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

/** The road that widens from a gate to the front of the picture, worn by wheels. */
export function gateRoad(s: ScenePainter, y: number, far: Point, near: Point, color: string) {
  s.shape([[far[0], y], [far[1], y], [near[1], 730], [near[0], 730]], color)
  const across = ([left, right]: Point, u: number) => left + u * (right - left)
  for (const [u, dash] of [[0.27, [90, 16, 40, 22]], [0.73, [50, 20, 110, 14]]] as const)
    s.line([[across(far, u), y + 8], [across(near, u), 730]], s.edge(color, 0.045), 7, { dash: [...dash] })
}
