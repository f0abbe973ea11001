// Soft folk caps of lace, felt and wool.
import type { Point } from '../../../../core/points'
import { darker, INK, lighter, type Pen, traceBox } from '../../../kit'
import { headEdge, type ToonHead, type ToonSpec } from '../../rig'
import { along, crease, outline, shaded, streak, symmetric } from '../kit/fitting'
import { FLAT } from '../kit/grips'
import { BLACK, browY, C, choices, edged, featherAt, type Lump, patterned, puff, RED, WHITE } from '../kit'
import { bobble } from './brims'
import { skullCap } from './millinery'

// ---------------------------------------------------------------- lace

function laceHoles(g: Pen, holes: readonly Point[]) {
  for (const [x, y] of holes) g.circle(x, y, 2.3, INK, { lw: 0, alpha: 0.22 })
}

/** As worn in Brittany. */
function laceTube(g: Pen, head: ToonHead, color: string) {
  const { rx, ry } = head
  const w = 0.42 * rx
  skullCap(g, head, color, { from: 212, grow: 7, rise: 8, brow: 0.96 })

  const holes = Array.from({ length: 30 }, (_, i): Point => {
    const row = Math.floor(i / 5)
    return [9 * (i % 5) - 20.25 + 4.5 * (row % 2), -ry - 61 + 11 * row]
  })
  shaded(g, ctx => traceBox(ctx, -w, -ry - 76, 2 * w, 88, [22, 22, 5, 5]), color, () => {
    laceHoles(g, holes)
    for (let x = -w; x < w - 1; x += w / 2.5) crease(g, [[x, -ry], [x + w / 5, -ry + 9, x + w / 2.5, -ry]], 0.3, 2)
  }, { lw: 6 })
}

/** As worn in Holland. The wings are broad where they leave the cap, or they would look like horns. */
function laceWings(g: Pen, head: ToonHead, color: string) {
  const { rx, ry } = head
  g.mirror(0, () => {
    const frill: Lump[] = [[rx + 3, 13, 8], [rx + 16, 8, 8], [rx + 27, -1, 8], [rx + 35, -13, 8], [rx + 39, -26, 8]]
    puff(g, frill, color, { lw: 4 })
    const wing = outline(
      [0.6 * rx, -0.9 * ry], [rx + 4, -0.5 * ry, rx + 16, -0.62 * ry, rx + 28, -0.8 * ry],
      [rx + 48, -0.96 * ry, rx + 44, 4, rx - 4, 9], [rx - 10, -0.3 * ry],
    )
    g.path(wing, color, { lw: 5.5 })
    crease(g, [[rx + 4, -14], [rx + 20, -17, rx + 30, -31]], 0.22, 2.5)
    laceHoles(g, [[rx + 4, 0], [rx + 13, -4], [rx + 21, -10], [rx + 28, -18], [rx + 27, -37], [rx + 15, -29]])
  })

  const [x, y] = headEdge(head, 348, 6)
  const cap = symmetric([0, -ry - 36], [16, -ry - 36, x - 2, -ry + 2, x, y], [0.5 * x, -0.62 * ry, 0, -0.62 * ry])
  shaded(g, cap, color, () => {
    crease(g, [[-x, y - 22], [0, -1.46 * ry, x, y - 22]], 0.22, 2.5)
    laceHoles(g, [-3, -2, -1, 0, 1, 2, 3].map(i => [0.26 * i * rx, -0.85 * ry + 1.8 * i * i]))
  })
}

export function laceCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { kind, color } = choices(spec, { kind: 'wings', color: WHITE })
  const draw = kind === 'tall' ? laceTube : laceWings
  draw(g, head, color)
}

// ---------------------------------------------------------------- felt and wool

export function tasselCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, tassel, band } = choices(spec, { color: RED, tassel: BLACK, band: '' })
  const { rx, ry } = head
  skullCap(g, head, color, {
    from: 206, grow: 7, rise: 16, brow: 0.7,
    inside: () => band && streak(g, [[-rx - 8, -0.58 * ry], [0, -0.9 * ry, rx + 8, -0.58 * ry]], band, 10),
  })

  const [x, y] = [rx + 19, 0.3 * ry]
  edged(g, along([0, -ry - 23], [0.7 * rx, -ry - 20, x, -0.7 * ry, x, y]), tassel, 4, 2.5)
  g.circle(0, -ry - 24, 6.5, tassel, { lw: 4 })
  g.path('M-5 0 Q-11 18 -11 38 Q0 44 11 38 Q11 18 5 0Z', tassel, { x, y, lw: 4 })
  g.path('M-2 12 L-4 35 M3 12 L5 35', null, { x, y, lw: 2, ink: lighter(tassel, 0.2) })
  g.circle(x, y, 6.5, tassel, { lw: 3.5 })
}

/** Four stuffed points, one for each wind. */
export function fourWindsHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, band, trim } = choices(spec, { color: C.blue, band: RED, trim: C.yellow })
  const { rx, ry } = head
  const top = -ry

  g.path(symmetric([0, top - 44], [10, top - 44, 20, top - 24, 40, top - 12], [0, top]), darker(color, 0.12))
  g.mirror(0, () => {
    const point = outline(
      [0, top - 14], [0.6 * rx, top - 34, rx + 12, top - 30, rx + 30, top - 10],
      [rx + 32, top - 2, rx + 4, top + 2, 0.8 * rx, top + 26], [0, top + 10],
    )
    patterned(g, point, color, () => streak(g, [[rx + 8, top - 36], [rx - 4, top - 12, rx + 2, top + 12]], band, 8))
  })
  skullCap(g, head, color, { from: 206, grow: 6, brow: 0.8 })
  g.path(
    symmetric([0, top + 4], [10, top + 4, 16, top - 8, 34, top - 14], [16, top - 24, 0, top - 22]),
    lighter(color, 0.07), { lw: 5 },
  )

  const y = browY(head, 0.56)
  const w = rx + 3
  const arch = (up: number) => [[-w - 4, y + 5 - up], [0, y - 9 - up, w + 4, y + 5 - up]]
  const ribbon = symmetric([0, y - 26], [0.5 * w, y - 26, w - 4, y - 19], [w + 2, y + 7], [0.5 * w, y, 0, y])
  patterned(g, ribbon, band, () => {
    streak(g, arch(3), trim, 3.5)
    for (let i = -2.5; i < 3; i++) g.rect(0.3 * i * rx - 3.5, y - 19 + 0.7 * i * i, 7, 7, 1, C.green, FLAT)
  }, { lw: 5 })
}

export function tam(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, pom, feather, jewel } = choices(spec, { color: C.navy, pom: '', feather: '', jewel: '' })
  const { band } = choices(spec, { band: darker(color, 0.16) })
  const { rx, ry } = head
  const w = 0.88 * rx
  const [, y] = headEdge(head, 212)

  if (feather) featherAt(g, -0.3 * rx, -ry - 18, 66, feather, { rot: -0.95 })
  const chequer = () => {
    for (let row = 0; row < 2; row++)
      for (let i = -4; i <= 4; i++) g.rect(16 * i + 8 * row - 4, y - 18 + 8 * row, 8, 8, 0, RED, FLAT)
  }
  const checked = band === 'check'
  patterned(
    g, ctx => traceBox(ctx, -w, y - 28, 2 * w, 28, 5), checked ? WHITE : band, checked ? chequer : null,
    { lw: 5 },
  )

  if (pom) bobble(g, 4, -ry - 33, 12, pom)
  const bonnet = outline(
    [-w, y - 18], [-rx - 26, y - 24, -0.8 * rx, -ry - 30, 4, -ry - 27],
    [rx, -ry - 24, rx + 30, y - 12, w, y - 16], [0, y - 24, -w, y - 18],
  )
  shaded(g, bonnet, color, () => g.shine(-0.4 * rx, -ry - 13, 15, 4, -0.25, 0.18))
  if (jewel) g.circle(0.4 * rx, y - 10, 6, jewel, { lw: 3 })
}
