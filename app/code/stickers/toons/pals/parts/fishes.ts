// Those whose head runs on into the rest of them: fishes and octopuses. All is drawn about the head's middle.
import type { Pen } from '../../../kit'
import { patterned } from '../../people/kit'
import {
  bodyColor, chosen, type ExtraPart, headEdge, type PartChoice, type ToonHead, type ToonSpec, traceHead,
} from '../../rig'
import { crease, outline } from '../kit'

/** A goldfish's back fin: the angle on its head, and how far out the soft edge is there. */
const VEIL = [[-96, -6], [-84, 20], [-62, 48], [-47, 32], [-36, 47], [-23, 30], [-12, 42], [0, 26], [8, -6]]

/** It runs down the back, towards the tail: upright it would be a hat. */
function veil(g: Pen, head: ToonHead, color: string) {
  const edge = VEIL.map(([angle, out]) => headEdge(head, angle, out))
  patterned(g, () => g.traceBlob(edge, 0.6), color, () => {
    for (const i of [2, 4, 6]) crease(g, [headEdge(head, VEIL[i][0] - 2, 0), edge[i]], 0.4)
  })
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
