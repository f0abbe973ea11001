// Hats with fur on them: the one with ear flaps, and Krakow's cap with its band of lambswool.
import { seeded } from '../../../../core/chance'
import { type Point, ringPoints } from '../../../../core/points'
import { darker, lighter, type Pen, type Tracer } from '../../../kit'
import type { ToonHead, ToonSpec } from '../../rig'
import { crease, shaded, symmetric } from '../kit/fitting'
import { FLAT } from '../kit/grips'
import { BLACK, BROWN, bowAt, browY, C, choices, dome, GOLD, patterned, RED } from '../kit'
import { LEAF } from './millinery'

// ---------------------------------------------------------------- fur

/** The smooth shape through the points, which run clockwise, with an edge that bulges in little tufts. */
const fluffy = (points: readonly Point[]): Tracer => ctx => {
  const edge = ringPoints(points, 2)
  let [x0, y0] = edge[edge.length - 1]
  ctx.moveTo(x0, y0)
  for (const [x, y] of edge) {
    ctx.quadraticCurveTo((x0 + x) / 2 + 0.3 * (y - y0), (y0 + y) / 2 - 0.3 * (x - x0), x, y)
    ;[x0, y0] = [x, y]
  }
  ctx.closePath()
}

/**
 * A piece of fur. Its tufts lean every which way, since a neat grid would look woven. They are laid out about
 * the head, so they move with it, and are stroked as two paths for speed.
 */
function furry(g: Pen, points: readonly Point[], color: string) {
  const random = seeded(7)
  const [light, dark] = [new Path2D(), new Path2D()]
  for (let row = 0; row < 18; row++)
    for (let column = -7; column < 7; column++) {
      const x = 14 * column + 7 * (row % 2) + 6 * random()
      const y = -128 + 11 * row + 5 * random()
      const lean = -1.2 + 2.4 * random()
      const tufts = random() < 0.5 ? light : dark
      const [dx, dy] = [4 * Math.sin(lean), 4 * Math.cos(lean)]
      tufts.moveTo(x - dx, y + dy)
      tufts.lineTo(x, y)
      tufts.lineTo(x + 0.4 * dx, y - dy)
    }
  patterned(g, fluffy(points), color, () => {
    g.path(light, null, { lw: 2.4, ink: lighter(color, 0.22) })
    g.path(dark, null, { lw: 2.4, ink: darker(color, 0.18) })
  }, { lw: 5.5 })
}

/** A band across the forehead, `w` to each side, whose lower edge arches up to y. */
function furBand(g: Pen, w: number, y: number, tall: number, color: string) {
  const top = y - tall
  furry(g, [
    [-w, y - 0.4 * tall], [-0.8 * w, top + 8], [-0.4 * w, top + 2], [0, top], [0.4 * w, top + 2], [0.8 * w, top + 8],
    [w, y - 0.4 * tall], [0.86 * w, y + 8], [0.44 * w, y + 2], [0, y], [-0.44 * w, y + 2], [-0.86 * w, y + 8],
  ], color)
}

// ---------------------------------------------------------------- hats

export function furHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, flaps, up } = choices(spec, { color: BROWN, flaps: true, up: false })
  const { fur, tie } = choices(spec, { fur: lighter(color, 0.18), tie: darker(color, 0.25) })
  const { rx, ry } = head
  const y = browY(head, 0.54)

  if (flaps && !up)
    g.mirror(0, () => {
      const end = 0.66 * ry
      g.line([[rx + 1, end], [rx + 3, end + 22]], tie, 4)
      g.circle(rx + 3, end + 24, 6, fur, { lw: 3.5 })
      furry(g, [
        [rx - 12, y - 6], [rx + 12, y - 6], [rx + 18, 2], [rx + 14, end - 8], [rx, end], [rx - 12, end - 12],
        [rx - 14, 0],
      ], fur)
    })

  dome(g, head, color, { from: 206, to: 334, growY: 30 })
  if (up) {
    g.mirror(0, () =>
      furry(g, [
        [8, -ry - 30], [0.5 * rx, -ry - 33], [0.9 * rx, -ry - 20], [rx + 12, -ry + 2], [rx + 8, y],
        [0.6 * rx, y - 12], [0.4 * rx, -ry - 14],
      ], fur),
    )
    bowAt(g, 0, -ry - 34, 30, tie, { lw: 3.5 })
  }
  furBand(g, rx + (up ? 4 : 14), y, 34, fur)
}

function peacockFeather(g: Pen, length: number) {
  const y = 10 - length
  g.limb([[0, 0], [0, y]], 2.5, LEAF, { lw: 2 })
  g.path('M0 21 C-20 8 -17 -12 0 -20 C17 -12 20 8 0 21Z', C.green, { y, lw: 4 })
  g.ellipse(0, y, 9.5, 12, C.teal, FLAT)
  g.ellipse(0, y + 1, 6.5, 8, GOLD, FLAT)
  g.ellipse(0, y + 2, 4, 5, C.navy, FLAT)
}

export function peacockCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: RED, band: BLACK })
  const { rx, ry } = head
  const y = browY(head, 0.54)

  for (const [length, rot] of [[76, -0.66], [72, 0.3], [84, -0.18]])
    g.at(-0.5 * rx, -ry - 2, () => peacockFeather(g, length), { rot })

  const square = symmetric([0, -ry - 36], [rx + 14, -ry - 22], [rx - 6, -ry - 4, rx - 4, y], [0, y - 6])
  shaded(g, square, color, () => {
    crease(g, [[-rx - 14, -ry - 22], [0, -ry - 12], [rx + 14, -ry - 22]])
    crease(g, [[0, -ry - 12], [0, y]])
  })
  furBand(g, rx + 6, y, 22, band)
}
