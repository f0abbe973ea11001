// A small fish is nearly all head: its fins, its tail and its scales are drawn about the head's middle.
import { darker, type Pen } from '../../../kit'
import { patterned } from '../../people/kit'
import { bodyColor, chosen, type PartChoice, type ToonHead, type ToonSpec } from '../../rig'
import { crease, outline, streak } from '../kit'

/** A low fin along the back, and the tail: a round fan, or a goldfish's forked `veil`. */
export function fins(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec, choice: PartChoice) {
  const { color, veil } = chosen(choice, { color: bodyColor(spec), veil: false })
  const back = outline([-44, 20], [-36, -26, 0, -30, 20, -18], [50, -26, 74, 0, 66, 44])
  const tail = veil
    ? outline(
      [-14, 0], [4, -38, 24, -60, 62, -66], [44, -42, 40, -16, 28, 0], [40, 14, 44, 34, 58, 52],
      [24, 50, 4, 34, -14, 0],
    )
    : outline([-14, 0], [10, -20, 36, -46], [64, -30, 64, 30, 36, 46], [10, 20, -14, 0])

  g.at(0, -ry, () => patterned(g, back, color, () => {
    for (const x of [-22, -2, 20, 42]) crease(g, [[x - 6, 20], [x + 10, -14]], 0.35)
  }, { lw: 6 }))
  g.at(rx, 4, () => patterned(g, tail, color, () => {
    for (const y of [-34, -14, 14, 34]) crease(g, [[0, 0], [42, y]], 0.35)
  }, { lw: 6 }))
}

/** Scales, behind the gill that ends the face. */
export function scales(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const edge = darker(bodyColor(spec), 0.2)
  crease(g, [[0.42 * rx, -0.62 * ry], [0.72 * rx, 0, 0.42 * rx, 0.62 * ry]], 0.55, 4.5)
  for (const [column, rows] of [[-36, -12, 12, 36], [-24, 0, 24]].entries())
    for (const y of rows) {
      const x = 0.62 * rx + 16 * column
      streak(g, [[x, y - 10], [x + 16, y, x, y + 10]], edge, 3.5)
    }
}
