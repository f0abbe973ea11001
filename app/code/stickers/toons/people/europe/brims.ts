// Folk hats with a brim: from the Alps, Wales, Venice and the Black Forest.
import { darker, lighter, type Pen } from '../../../kit'
import type { ToonHead, ToonSpec } from '../../rig'
import { flatBrim } from '../everyday/heads/brims'
import { crease, outline, shaded, streak, symmetric, unlessOff } from '../kit/fitting'
import {
  BLACK, browY, C, choices, CREAM, featherAt, flowerAt, GOLD, type Lump, lumpsAround, puff, RED, WHITE,
} from '../kit'
import { crownOn, LEAF } from './millinery'

export function alpineHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, band, flower } = choices(spec, { color: LEAF, band: GOLD, flower: '' })
  const feather = unlessOff(spec, 'feather', WHITE)
  const { rx } = head

  const y = flatBrim(g, head, 22, 12, color)
  if (feather) featherAt(g, 0.6 * rx, y - 12, 68, feather, { rot: 0.42 })
  crownOn(g, head, y - 2, color, { wide: 0.74, narrow: 0.46, tall: 50, dome: 10, band, bandH: 11 })
  crease(g, [[-10, y - 54], [-2, y - 50, 0, y - 36]], 0.35) // the dent
  for (let x = -0.5 * rx; x < 0.6 * rx; x += 11)
    crease(g, [[x + 3, y - 16], [x - 1, y - 9]], 0.35, 2) // the cord's twist
  if (flower) flowerAt(g, -0.5 * rx, y - 16, 12, flower, { lw: 2.5, petals: 6 })
}

export function welshFrill(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { frill } = choices(spec, { frill: WHITE })
  // It stands far enough off the head to show beyond curls and ears.
  const gathers = lumpsAround({ ...head, y: 4, ry: head.ry - 14 }, 128, 412, 19, 12, 16)
  puff(g, [...gathers, [0, 4, head.rx + 6]], frill, { lw: 4.5 })
  for (const [x, y] of gathers) crease(g, [[0.9 * x, 0.9 * y], [1.03 * x, 1.03 * y]], 0.22, 2)
}

export function welshHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: BLACK, band: C.slate })
  const y = -head.ry + 14
  g.ellipse(0, y, head.rx + 24, 12, color)
  crownOn(g, head, y - 1, color, { wide: 0.66, narrow: 0.5, tall: 80, dome: 5, band })
  g.line([[-0.3 * head.rx, y - 68], [-0.38 * head.rx, y - 30]], WHITE, 6, { alpha: 0.2 })
}

export function boaterTails(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { band, tails } = choices(spec, { band: RED, tails: false })
  if (!tails) return
  for (const [x, end] of [[rx + 34, 0.34 * ry], [rx + 19, 0.7 * ry]]) {
    const ribbon = outline(
      [rx - 8, -0.6 * ry], [x - 2, -0.4 * ry, x - 10, end - 24, x - 5, end + 4], [x + 1, end - 4], [x + 8, end],
      [x + 2, end - 26, x + 10, -0.5 * ry, rx + 2, -0.7 * ry],
    )
    g.path(ribbon, band, { lw: 4 })
  }
}

export function boater(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: C.straw, band: RED })
  const y = flatBrim(g, head, 34, 12, color)
  crownOn(g, head, y - 2, color, { wide: 0.74, tall: 36, band })
  crease(g, [[-0.56 * head.rx, y - 30], [0, y - 25, 0.56 * head.rx, y - 30]], 0.25, 2) // the edge of its flat top
}

export function tricorn(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim, feather } = choices(spec, { color: BLACK, trim: GOLD, feather: '' })
  const { rx, ry } = head
  const y = browY(head, 0.56)
  const w = rx + 32

  if (feather) featherAt(g, -0.4 * rx, -ry - 18, 60, feather, { rot: -0.9 })
  shaded(g, symmetric([0, -ry - 37], [0.6 * rx, -ry - 37, 0.7 * rx, -ry], [0, -ry + 16]), darker(color, 0.04))

  // The two sides that are turned up in front meet in the third corner, over the nose.
  const brim = symmetric(
    [0, y - 18], [0.25 * rx, y - 26, 0.4 * rx, y - 52, 0.76 * rx, y - 48], [rx + 6, y - 44, rx + 10, y - 30, w, y - 30],
    [rx + 14, y + 2, 0.5 * rx, y - 8, 0, y + 4],
  )
  shaded(g, brim, lighter(color, 0.04), () =>
    g.mirror(0, () => {
      const edge = [
        [0, y - 12], [0.3 * rx, y - 21, 0.42 * rx, y - 46, 0.76 * rx, y - 42],
        [rx + 2, y - 39, rx + 8, y - 25, w, y - 25],
      ]
      streak(g, edge, trim, 6)
      crease(g, [[0.3 * rx, y - 8], [0.5 * rx, y - 14, 0.64 * rx, y - 28]], 0.4, 2.5)
    }),
  )
}

export function pompomHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, brim } = choices(spec, { color: RED, brim: CREAM })
  const y = flatBrim(g, head, 26, 13, brim)
  const bobbles: Lump[] = [[-31, 46, 19], [31, 46, 19], [0, 57, 20], [-43, 18, 21], [43, 18, 21], [0, 20, 24]]
  for (const [x, up, r] of bobbles) bobble(g, x, y - up, r, color)
}

/** A ball of wool with a fluffy edge. */
export function bobble(g: Pen, x: number, y: number, r: number, color: string) {
  const fluff = lumpsAround({ x, y, rx: 0.66 * r, ry: 0.66 * r }, 0, 330, 12, 0.38 * r)
  puff(g, [...fluff, [x, y, 0.8 * r]], color, { lw: Math.min(5, 0.36 * r) })
  g.shine(x - 0.3 * r, y - 0.36 * r, 0.34 * r, 0.2 * r, -0.6, 0.35)
}
