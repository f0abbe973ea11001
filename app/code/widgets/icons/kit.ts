// What the icons are drawn with: flat shapes in the house colours, in a box of 48 by 48, under one dark
// outline that every shape inherits unless it says otherwise.
import { INK, SUN } from '../../core/config'
import { type Point, starPoints } from '../../core/points'

export const C = {
  yellow: SUN,
  pink: '#ff5fa8',
  red: '#ff3b3b',
  sky: '#3fb8ff',
  green: '#2fbf4a',
  orange: '#ff8a1f',
  purple: '#a04bff',
  teal: '#2fe0c5',
  white: '#fff',
  pale: '#e9e9f2',
  silver: '#d6d6e4',
  grey: '#c9c9d6',
  brown: '#b06a3a',
}

/** Attributes of a shape that differ from the house style: `{ 'stroke-width': 2 }`. */
type More = Record<string, string | number>

const attributes = (more: More) =>
  Object.entries(more)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('')

const shape = (tag: string, fill: string, place: More, more: More = {}) =>
  `<${tag} fill="${fill}"${attributes({ ...place, ...more })}/>`

export const path = (fill: string, d: string, more?: More) => shape('path', fill, { d }, more)
export const circle = (fill: string, cx: number, cy: number, r: number, more?: More) =>
  shape('circle', fill, { cx, cy, r }, more)
export const ellipse = (fill: string, cx: number, cy: number, rx: number, ry: number, more?: More) =>
  shape('ellipse', fill, { cx, cy, rx, ry }, more)
export const rect = (
  fill: string,
  x: number,
  y: number,
  width: number,
  height: number,
  rx = 0,
  more?: More,
) => shape('rect', fill, { x, y, width, height, rx }, more)

/** An ink line, 3 wide unless told otherwise. */
export const line = (d: string, width = 3) => path('none', d, { 'stroke-width': width })

/** A highlight or a shade: colour without an outline. */
export const tint = (fill: string, d: string, opacity = 1) => path(fill, d, { stroke: 'none', opacity })

/** A glint: a short white line on a coloured surface. */
export const glint = (d: string, width = 2.4) =>
  path('none', d, { stroke: C.white, 'stroke-width': width, opacity: 0.75 })

/** A coloured line with a dark edge. */
export const fat = (d: string, color: string, width = 5) =>
  path('none', d, { 'stroke-width': width + 5 }) + path('none', d, { stroke: color, 'stroke-width': width })

export const dot = (x: number, y: number, r = 2) => circle(INK, x, y, r, { stroke: 'none' })

/** The closed path through the points. */
const poly = (points: readonly Point[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`

export const star = (cx: number, cy: number, outer: number, inner: number, points = 5, turn = -Math.PI / 2) =>
  poly(starPoints(cx, cy, outer, inner, points, turn))

export function gear(cx: number, cy: number, outer: number, inner: number, teeth: number): string {
  const half = (Math.PI / teeth) * 0.55
  const corners = Array.from({ length: teeth }, (_, i) => {
    const a = (i / teeth) * Math.PI * 2
    const at = (angle: number, r: number): Point => [cx + Math.cos(angle) * r, cy + Math.sin(angle) * r]
    return [at(a - half, inner), at(a - half * 0.6, outer), at(a + half * 0.6, outer), at(a + half, inner)]
  })
  return poly(corners.flat())
}

/** Shapes moved or turned together. */
export const group = (transform: string, ...shapes: string[]) =>
  `<g transform="${transform}">${shapes.join('')}</g>`

/** Lettering with its outline under the fill; an outline of 0 leaves it out. */
export const letters = (text: string, fill: string, x: number, y: number, size: number, outline = 5) =>
  `<text font-family="Titan One, Fredoka" font-size="${size}" x="${x}" y="${y}" fill="${fill}" ` +
  `stroke-width="${outline}" paint-order="stroke">${text}</text>`

/** A disc with a sign on it, for what is added, grown or shrunk. */
export const disc = (fill: string, x: number, y: number, r: number, sign: 'plus' | 'minus') => {
  const arm = r * 0.5
  const bars = `M${x - arm} ${y}h${arm * 2}${sign === 'plus' ? `M${x} ${y - arm}v${arm * 2}` : ''}`
  return circle(fill, x, y, r) + path('none', bars, { stroke: C.white, 'stroke-width': r * 0.36 })
}
