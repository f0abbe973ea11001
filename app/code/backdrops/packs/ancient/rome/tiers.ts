// The seats of arenas, halls and theatres, which curve round the viewer, and the crowds that fill them.
import { W } from '../../../../core/config'
import { lerp, TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { EdgeOptions, Paint, ScenePainter } from '../../../painter'
import { times } from '../../../scenery/buildings'

/** A line across the picture: its height at each x. */
export type Curve = (x: number) => number

/** At y in the middle of the picture, and `drop` lower at both its edges. */
export const bowed = (y: number, drop: number): Curve => x => y + drop * ((x - W / 2) / (W / 2)) ** 2

export const lowered = (curve: Curve, by: number): Curve => x => curve(x) + by

/** The line at the share v of the way from one to the other. */
export const partWay = (top: Curve, foot: Curve, v: number): Curve => x => lerp(top(x), foot(x), v)

/** A line's points, out past both edges. */
export const sweep = (at: Curve) => times(35, (i): Point => [40 * i - 40, at(40 * i - 40)])

export const between = (s: ScenePainter, top: Curve, foot: Curve, color: Paint, options?: EdgeOptions) =>
  s.shape([...sweep(top), ...sweep(foot).reverse()], color, options)

/** A band of one depth that hangs from a line. */
export const below = (s: ScenePainter, top: Curve, depth: number, color: Paint, options?: EdgeOptions) =>
  between(s, top, lowered(top, depth), color, options)

/** White is in it three times: most Romans wore it. */
const TOGAS = ['#fff6e6', '#f6ead2', '#fff6e6', '#ecdcc0', '#e0584a', '#e9b949', '#7fa8d9', '#c98d6a', '#a8c98a', '#fff6e6']
const SKINS = ['#f2c9a5', '#dca67a', '#f2c9a5', '#b07a52', '#e8b88e']
const HAIRS = ['#7a5640', '#5f4a48', '#a8764a', '#7a5640', '#5f4a48', '#d9b060', '#d8d0c8']

interface CrowdOptions {
  rows?: number
  gap?: number
  size?: number
  /** The middle of the aisle that is nearest to a seat. */
  aisle: (x: number, y: number) => number
  /** From one aisle to the next. */
  apart: number
}

/** A far crowd in rows between two lines; the nearer rows are larger. */
export function spectators(s: ScenePainter, top: Curve, foot: Curve, { rows = 8, gap = 17, size = 6.5, aisle, apart }: CrowdOptions) {
  let n = 0
  for (let row = 0; row < rows; row++) {
    const seat = partWay(top, foot, (row + 0.6) / (rows + 0.4))
    const r = size + 0.25 * row
    below(s, lowered(seat, r), 4, '#8a6a48', { alpha: 0.22 })
    for (let place = (row % 2) * (gap / 2) - 6; place < W + 10; place += gap + 0.4 * row, n++) {
      const [seatX, y] = [place + s.range(-2.5, 2.5), seat(place) + s.range(-2, 2)]
      const [toga, skin] = [s.pick(TOGAS), SKINS[n % SKINS.length]]
      // Nobody sits on an aisle, or it would cut a face in half: a row moves together between two of them.
      const [middle, room] = [aisle(seatX, y), 7 + 0.7 * r]
      const off = seatX - middle
      const x = middle + Math.sign(off) * Math.max(room, lerp(0.7 * room, apart / 2, (2 * Math.abs(off)) / apart))
      const head = y - 0.45 * r
      if (n % 11 === 4) dab(s, x + 0.94 * r, y - 0.4 * r, 0.24 * r, 1.15 * r, skin) // somebody cheers, an arm in the air
      dab(s, x, y + 1.15 * r, r, 1.25 * r, toga, Math.PI)
      dab(s, x, head - 0.16 * r, 0.64 * r, 0.62 * r, HAIRS[n % HAIRS.length])
      dab(s, x, head + 0.1 * r, 0.52 * r, 0.5 * r, skin)
    }
  }
}

/** An oval, or its upper half from π. Straight on the canvas: a crowd is two thousand of them. */
function dab({ ctx }: ScenePainter, x: number, y: number, rx: number, ry: number, color: string, from = 0) {
  ctx.beginPath()
  ctx.ellipse(x, y, rx, ry, 0, from, TAU)
  ctx.fillStyle = color
  ctx.fill()
}
