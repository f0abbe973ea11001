// Those whose head runs on into the rest of them: fishes and octopuses. All is drawn about the head's middle.
import type { Point } from '../../../../core/util'
import type { Pen } from '../../../kit'
import { patterned } from '../../people/kit'
import {
  bodyColor, chosen, type ExtraPart, type PartChoice, type ToonHead, type ToonSpec, traceHead,
} from '../../rig'
import { crease, outline } from '../kit'

/** The back fin. A clownfish's is round and edged in black, a goldfish's tall and soft like a `veil`. */
export function fins(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec, choice: PartChoice) {
  const { color, veil, edge } = chosen(choice, { color: bodyColor(spec), veil: false, edge: '' })
  const sail = outline(
    [-40, 14], [-34, -24, -6, -56, 40, -60], [50, -60, 50, -52, 45, -46], [36, -34, 40, -24, 36, 14],
  )
  const humps = outline(
    [-44, 16], [-48, -26, -12, -44, 2, -22], [14, -42, 48, -34, 44, 16],
  )
  const fin = veil ? sail : humps
  const tips: Point[] = veil ? [[-14, -40], [8, -54], [30, -56]] : [[-26, -30], [-10, -32], [20, -32], [34, -24]]

  g.at(0, -ry, () => patterned(g, fin, color, () => {
    for (const [x, y] of tips) crease(g, [[0.5 * x, 8], [x, y]], 0.4)
    if (edge) g.path(fin, null, { lw: 15, ink: edge })
  }), { s: rx / 70 })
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
