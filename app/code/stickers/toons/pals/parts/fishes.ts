// Those whose head runs on into the rest of them: fishes and octopuses. All is drawn about the head's middle.
import type { Pen } from '../../../kit'
import { patterned } from '../../people/kit'
import {
  bodyColor, chosen, type ExtraPart, type PartChoice, type ToonHead, type ToonSpec, traceHead,
} from '../../rig'
import { crease, outline } from '../kit'

/** A goldfish's back fin, tall and soft like a `veil`. It stands towards the tail: upright it would be a hat. */
function veil(g: Pen, { rx, ry }: ToonHead, color: string) {
  const sail = outline(
    [-50, 18], [-52, -16, -30, -52, 6, -54], [14, -54, 16, -46, 13, -40], [28, -42, 42, -34, 46, -24],
    [50, -16, 42, -12, 37, -10], [48, -4, 52, 8, 50, 20],
  )
  g.at(0, 0, () => g.at(0, -0.96 * ry, () => patterned(g, sail, color, () => {
    for (const [x, y] of [[-22, -38], [2, -40], [22, -26], [36, -6]]) crease(g, [[0.4 * x - 6, 12], [x, y]], 0.4)
  }), { s: rx / 70 }), { rot: 0.86 })
}

/** The back fin. A clownfish's is round and edged in black. */
export function fins(g: Pen, head: ToonHead, spec: ToonSpec, choice: PartChoice) {
  const { rx, ry } = head
  const { color, edge } = chosen(choice, { color: bodyColor(spec), edge: '' })
  if (choice.veil) return veil(g, head, color)
  const humps = outline(
    [-44, 16], [-48, -26, -12, -44, 2, -22], [14, -42, 48, -34, 44, 16],
  )

  g.at(0, -ry, () => patterned(g, humps, color, () => {
    for (const [x, y] of [[-26, -30], [-10, -32], [20, -32], [34, -24]]) crease(g, [[0.5 * x, 8], [x, y]], 0.4)
    if (edge) g.path(humps, null, { lw: 15, ink: edge })
  }), { s: rx / 70 })
}

/** The head runs on into the body, and the pale `belly` up to the chin: nothing divides them. */
export const chinless: ExtraPart['head'] = (g, m, spec, _pose, choice) => {
  const { belly, wide } = chosen(choice, { belly: '', wide: m.torsoW - 15 })
  const { x, y, ry } = m.head
  const open = (half: number, color: string, lw: number) =>
    g.clip(ctx => ctx.rect(x - half, y + 0.5 * ry, 2 * half, ry), () =>
      g.path(ctx => traceHead(ctx, m.head, spec), null, { lw, ink: color }))
  open(wide, bodyColor(spec), 10.5)
  if (belly) open(0.52 * m.torsoW, belly, 14)
}
