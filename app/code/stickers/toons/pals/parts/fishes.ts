// Those whose head runs on into the rest of them: fishes and octopuses. All is drawn about the head's middle.
import type { Point } from '../../../../core/util'
import { darker, type Pen, type Tracer } from '../../../kit'
import { edged, patterned } from '../../people/kit'
import {
  bodyColor, chosen, type ExtraPart, type PartChoice, type ToonHead, type ToonSpec, traceHead,
} from '../../rig'
import { along, crease, outline, streak } from '../kit'

/** How far back its tail begins: even a big fish has to fit the sheet. */
const tailOf = (rx: number) => Math.min(1.4 * rx, 92)

/** The rest of the fish, behind its round face: it runs back to the left into its tail. */
const flank = ({ rx, ry }: ToonHead) => outline(
  [0.2 * rx, -ry], [-0.5 * rx, -1.02 * ry, -rx, -0.66 * ry, -tailOf(rx) - 4, -0.2 * ry],
  [-tailOf(rx) - 4, 0.24 * ry], [-rx, 0.74 * ry, -0.5 * rx, 1.02 * ry, 0.2 * rx, ry],
)

/** A clownfish's fins are round and edged in black, a goldfish's long and soft like a `veil`. */
export function fins(g: Pen, head: ToonHead, spec: ToonSpec, choice: PartChoice) {
  const { color, veil, edge } = chosen(choice, { color: bodyColor(spec), veil: false, edge: '' })
  const { rx, ry } = head
  /** With rays from its root out to its edge. */
  const fin = (shape: Tracer, root: Point, tips: readonly Point[]) =>
    patterned(g, shape, color, () => {
      for (const tip of tips) crease(g, [root, tip], 0.4)
      if (edge) g.path(shape, null, { lw: 15, ink: edge })
    }, { lw: 6 })

  const forked = outline(
    [10, -14], [-8, -34, -30, -56, -62, -62], [-50, -40, -46, -20, -34, -4], [-50, 14, -58, 40, -56, 62],
    [-26, 58, -6, 36, 10, 14],
  )
  const round = outline(
    [10, -13], [-8, -34, -38, -46, -50, -32], [-60, -14, -60, 14, -50, 32], [-38, 46, -8, 34, 10, 13],
  )
  g.at(-tailOf(rx), 0, () => {
    if (veil) fin(forked, [8, 0], [[-52, -52], [-36, -30], [-40, 24], [-46, 50]])
    else fin(round, [8, 0], [[-44, -26], [-50, 0], [-44, 26]])
  })

  const sail = outline(
    [0.3 * rx, -0.8 * ry], [0.2 * rx, -1.3 * ry, -0.1 * rx, -1.56 * ry, -0.6 * rx, -1.6 * ry],
    [-0.62 * rx, -1.3 * ry, -0.9 * rx, -1.06 * ry, -1.1 * rx, -0.5 * ry],
  )
  const humps = outline(
    [0.5 * rx, -0.8 * ry], [0.4 * rx, -1.5 * ry, -0.1 * rx, -1.56 * ry, -0.3 * rx, -1.26 * ry],
    [-0.56 * rx, -1.5 * ry, -1.06 * rx, -1.3 * ry, -1.1 * rx, -0.42 * ry],
  )
  const spot = (u: number, v: number): Point => [u * rx, v * ry]
  if (veil) fin(sail, spot(-0.2, -0.4), [spot(-0.16, -1.6), spot(-0.52, -1.6), spot(-0.78, -1.2)])
  else fin(humps, spot(-0.3, 0.4), [spot(0.2, -1.4), spot(-0.6, -1.3), spot(-0.9, -1.1)])

  const under = outline(
    [-0.5 * rx, 0.7 * ry], [-0.5 * rx, 1.16 * ry, -0.72 * rx, 1.34 * ry, -rx, 1.26 * ry],
    [-0.96 * rx, ry, -1.02 * rx, 0.7 * ry, -1.02 * rx, 0.4 * ry],
  )
  fin(under, spot(-0.6, 0.3), [spot(-0.7, 1.3), spot(-0.92, 1.1)])
  g.path(flank(head), bodyColor(spec))
}

/** Opens the line between face and flank, and draws on the flank: scales, or a clownfish's white bands. */
export function flankMarks(g: Pen, head: ToonHead, spec: ToonSpec, choice: PartChoice) {
  const { rx, ry } = head
  const { band } = chosen(choice, { band: '' })
  const fur = bodyColor(spec)
  const behindFace = (ctx: Pen['ctx']) => ctx.rect(-1.6 * rx, -0.94 * ry, 1.2 * rx, 1.88 * ry)
  g.clip(behindFace, () => {
    g.ctx.beginPath()
    traceHead(g.ctx, head, spec)
    g.paint(null, { lw: 9, ink: fur })
  })
  g.clip(flank(head), () => {
    if (band) {
      for (const [x, w, bow] of [[-0.6, 20, 0.42], [-1.2, 13, 0.12]])
        edged(g, along([x * rx, -1.1 * ry], [(x - bow) * rx, 0, x * rx, 1.1 * ry]), band, w, 4)
      return
    }
    crease(g, [[-0.44 * rx, -0.74 * ry], [-0.86 * rx, 0, -0.44 * rx, 0.74 * ry]], 0.55, 4.5)
    for (const [column, rows] of [[-30, -10, 10, 30], [-20, 0, 20], [-10, 10]].entries())
      for (const y of rows) {
        const x = -0.82 * rx - 16 * column
        streak(g, [[x, y - 9], [x - 14, y, x, y + 9]], darker(fur, 0.2), 3.5)
      }
  })
}

/** The head runs on into the body, and the pale `belly` up to the chin: nothing divides them. */
export const chinless: ExtraPart['head'] = (g, m, spec, _pose, choice) => {
  const { belly, wide } = chosen(choice, { belly: '', wide: m.torsoW - 15 })
  const { x, y, ry } = m.head
  g.clip(ctx => ctx.rect(x - wide, y + 0.5 * ry, 2 * wide, ry), () => {
    g.ctx.beginPath()
    traceHead(g.ctx, m.head, spec)
    g.paint(null, { lw: 10.5, ink: bodyColor(spec) })
  })
  if (belly) g.ellipse(x, y + ry + 18, 0.68 * m.torsoW, 36, belly, { lw: 0 })
}
