// The shapes that hats, clothes and things to hold are drawn with again and again.
import type { Ctx } from '../../../../core/canvas'
import { TAU } from '../../../../core/numbers'
import { type Point, rad } from '../../../../core/points'
import { type Fill, INK, type Lump, type PaintOptions, type Pen, type Shape, sparkle } from '../../../kit'
import { headEdge, type ToonHead } from '../../rig'

/** Left, then right, as the viewer sees a pair. */
export const SIDES = [-1, 1] as const

export { type Lump, puff } from '../../../kit'
export { rad }

/** Circles strung along the head's edge between two angles in degrees. */
export function lumpsAround(head: ToonHead, from: number, to: number, count: number, r: number, grow = 0) {
  return Array.from({ length: count }, (_, i): Lump => {
    const [x, y] = headEdge(head, from + ((to - from) * i) / (count - 1), grow)
    return [x, y, r]
  })
}

export function flowerAt(
  g: Pen,
  x: number,
  y: number,
  r: number,
  color: Fill,
  { middle = '#ffd23f', petals = 5, lw = 3 } = {},
) {
  for (let i = 0; i < petals; i++) {
    const angle = rad((360 * i) / petals - 90)
    g.circle(x + 0.62 * r * Math.cos(angle), y + 0.62 * r * Math.sin(angle), 0.48 * r, color, { lw })
  }
  g.circle(x, y, 0.4 * r, middle, { lw })
}

/** A ribbon bow, `w` wide. */
export function bowAt(
  g: Pen,
  x: number,
  y: number,
  w: number,
  color: Fill,
  { rot = 0, lw = 4.5, tails = false } = {},
) {
  const h = 0.34 * w
  const tail = (side: number): Point[] => [
    [0, 0],
    [side * 0.42 * w, 1.9 * h],
    [side * 0.27 * w, 1.95 * h],
    [side * 0.17 * w, 2.25 * h],
  ]
  const loop = (side: number): Point[] => [
    [0, 0],
    [side * 0.42 * w, -h],
    [side * 0.5 * w, 0],
    [side * 0.42 * w, h],
  ]
  const draw = () => {
    if (tails) for (const side of [-1, 1]) g.poly(tail(side), color, { lw })
    for (const side of [-1, 1]) g.blob(loop(side), color, { tension: 0.7, lw })
    g.circle(0, 0, 0.13 * w, color, { lw })
  }
  g.at(x, y, draw, { rot })
}

/** A feather standing on (x, y). */
export function featherAt(
  g: Pen,
  x: number,
  y: number,
  length: number,
  color: Fill,
  { rot = 0, lw = 4.5 } = {},
) {
  const vane: Point[] = [
    [0, 0],
    [-0.2 * length, -0.5 * length],
    [0, -length],
    [0.2 * length, -0.5 * length],
  ]
  const quill: Point[] = [
    [0, -2],
    [0, -0.82 * length],
  ]
  const draw = () => {
    g.blob(vane, color, { tension: 0.8, lw })
    g.line(quill, INK, 2.5, { alpha: 0.5 })
  }
  g.at(x, y, draw, { rot })
}

/** A twinkle with four points and an outline of at most `lw`. */
export function sparkleAt(g: Pen, x: number, y: number, r: number, color: Fill = '#fff6b8', lw = 3) {
  sparkle(g, x, y, r, color, { lw: Math.min(lw, 0.16 * r) })
}

/** Fills a shape, draws `inside` cut to it and outlines it last, so that a pattern never spills over. */
export function patterned(g: Pen, shape: Shape, color: Fill, inside?: (() => void) | null, opts?: PaintOptions) {
  g.path(shape, color, opts)
  if (!inside) return
  g.clip(shape, inside)
  g.path(shape, null, opts)
}

/** Strokes what `trace` adds to the path, `width` wide, with a dark edge on both sides. */
export function edged(g: Pen, trace: (ctx: Ctx) => void, color: string, width: number, edge = 3) {
  g.ctx.beginPath()
  trace(g.ctx)
  if (edge > 0) g.paint(null, { lw: width + 2 * edge })
  g.paint(null, { lw: width, ink: color })
}

/** An open hoop with a dark edge inside and out. */
export function ring(g: Pen, x: number, y: number, rx: number, ry: number, color: string, width = 5) {
  edged(g, ctx => ctx.ellipse(x, y, rx, ry, 0, 0, TAU), color, width)
}
