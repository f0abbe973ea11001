// Home-made heads for dressing up as a robot, a fruit, a flower or the sun.
import { TAU } from '../../../../../core/numbers'
import { darker, lighter, type Pen, type Tracer, traceBox } from '../../../../kit'
import { headEdge, type ToonHead, type ToonSpec } from '../../../rig'
import { bandOver, C, choices, patterned, RED } from '../../kit'
import { crease, hemY, outline, symmetric, withOpening } from '../../kit/fitting'

export function boxHead(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, light } = choices(spec, { color: '#c9a36a', light: RED })
  const { rx, ry } = head
  const w = rx + 14
  const top = -ry - 16
  const y = hemY(head)

  g.limb([[22, top], [28, top - 24]], 4.5, C.steel, { lw: 3.5 })
  g.circle(29, top - 31, 9, light, { lw: 5 })
  g.shine(26.5, top - 34, 2.6, 2, -0.5, 0.7)

  const box: Tracer = ctx => traceBox(ctx, -w, top, 2 * w, ry + 8 - top, 8)
  // Its lower corners are cut round, or the shoulders would show beside the chin.
  const opening: Tracer = ctx =>
    traceBox(ctx, -0.8 * rx, y, 1.6 * rx, 0.88 * ry - y, [6, 6, 0.56 * rx, 0.56 * rx])
  patterned(g, withOpening(g, box, opening), color, () => {
    g.rect(w - 12, top, 12, 3 * ry, 0, darker(color, 0.1), { lw: 0 })
    g.line([[-w - 8, top + 25], [-w + 28, top - 5]], lighter(color, 0.36), 12) // sticky tape
  })

  for (const [i, lamp] of [RED, C.yellow, C.green].entries())
    g.circle(22 * (i - 1), top + 22, 6.5, lamp, { lw: 3.5 })
  g.mirror(0, () => g.rect(w - 4, -8, 12, 26, 4, C.steel, { lw: 4 }))
}

export function stalkCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.green })
  const { rx, ry } = head
  const top = -ry

  const stalk = outline([-8, top], [-8, top - 26, 8, top - 38], [19, top - 28], [7, top - 20, 9, top])
  g.path(stalk, darker(color, 0.16), { lw: 5 })

  // Seven leaves hang from the stalk, like a strawberry's.
  const [x, y] = headEdge(head, 326, 13)
  const leaves = symmetric(
    [0, top - 10], [0.6 * rx, top - 12, x - 6, y - 18, x, y], [x - 8, y - 1, 0.7 * rx, top + 13],
    [0.74 * rx, top + 22, 0.68 * rx, top + 30], [0.52 * rx, top + 26, 0.44 * rx, top + 14],
    [0.44 * rx, top + 23, 0.34 * rx, top + 29], [0.2 * rx, top + 24, 0.15 * rx, top + 14],
    [0.13 * rx, top + 25, 0, top + 32],
  )
  g.path(leaves, color, { lw: 5.5 })
  for (const u of [-0.56, -0.29, 0, 0.29, 0.56])
    crease(g, [[0.4 * u * rx, top - 2], [0.86 * u * rx, top + 3, u * rx, top + 16]], 0.25, 2.5)
}

export function petalsBack(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, count, shape } = choices(spec, { color: C.yellow, count: 11, shape: 'oval' })
  const petal = () => {
    if (shape === 'ray') return g.poly([[-20, 12], [0, -34], [20, 12]], color)
    g.ellipse(0, 0, 19, 30, color)
    crease(g, [[0, 4], [0, -13]], 0.2)
  }
  for (let i = 0; i < count; i++) {
    const rot = (TAU * i) / count
    g.at(Math.sin(rot) * (rx + 10), -Math.cos(rot) * (ry + 10), petal, { rot })
  }
}

export function petals(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { band } = choices(spec, { band: '' })
  if (band) bandOver(g, head, band, { from: 200, to: 340, width: 8, grow: 1 })
}
