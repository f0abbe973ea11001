// What the folk hats are shaped with. Like all hats they are drawn about the head's middle.
import { darker, type Pen } from '../../../kit'
import { headEdge, type ToonHead } from '../../rig'
import { hatBand, shaded, symmetric } from '../kit/fitting'
import { browY, C, rad } from '../kit'

export const LEAF = C.forest

interface SkullCap {
  /** Where it leaves the head's edge on the left, in degrees; on the right it is the same. */
  from?: number
  grow?: number
  /** The bigger, the higher its edge arches over the forehead. */
  brow?: number
  /** How far its crown stands up, beyond `grow`. */
  rise?: number
  /** A pattern, cut to the cap. */
  inside?: () => void
}

/** A cap that hugs the top of the head. */
export function skullCap(g: Pen, head: ToonHead, color: string, options: SkullCap = {}) {
  const { from = 196, grow = 5, brow = 0.8, rise = 0, inside } = options
  const [x, y] = headEdge(head, from, grow)
  shaded(g, ctx => {
    ctx.moveTo(x, y)
    ctx.ellipse(0, 0, head.rx + grow, head.ry + grow + rise, 0, rad(from), rad(540 - from))
    ctx.lineTo(-x, y)
    ctx.quadraticCurveTo(0, browY(head, brow), x, y)
    ctx.closePath()
  }, color, inside)
}

interface Crown {
  /** Half its width at the foot and at the top, as shares of the head's. */
  wide: number
  narrow?: number
  tall: number
  /** How far the top bulges. */
  dome?: number
  band: string
  bandH?: number
}

/** The crown of a hat whose brim lies at y. */
export function crownOn(g: Pen, { rx }: ToonHead, y: number, color: string, crown: Crown) {
  const { wide, narrow = wide, tall, dome = 0, band, bandH = 13 } = crown
  const [foot, w, top] = [wide * rx, narrow * rx, y - tall]
  const felt = symmetric(
    [0, top - dome], [0.4 * w, top - dome, w - 8, top - 0.3 * dome], [w - 1, top, w + (8 * (foot - w)) / tall, top + 8],
    [foot, y], [0.5 * foot, y + 4, 0, y + 4],
  )
  shaded(g, felt, color, () => hatBand(g, foot, y - 7 - bandH, bandH, band, 4))
}

/** A pointed leaf round its middle, lying along the angle `rot`. */
export function leafAt(g: Pen, x: number, y: number, length: number, rot: number, color = C.green) {
  const place = { x, y, rot, s: length / 20 }
  g.path('M-10 0 Q0 -11 10 0 Q0 11 -10 0Z', color, { ...place, lw: 3 })
  g.path('M-6 0 H4', null, { ...place, lw: 1.5, ink: darker(color, 0.2) })
}
