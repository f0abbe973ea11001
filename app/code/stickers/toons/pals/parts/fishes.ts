// A small fish is nearly all head: its fins, its tail and its scales are drawn about the head's middle.
import { darker, INK, lighter, type Pen } from '../../../kit'
import { patterned } from '../../people/kit'
import {
  bodyColor, chosen, drawMouth, faceSpots, type PartChoice, type ToonHead, type ToonSpec,
} from '../../rig'
import { crease, outline, streak, symmetric } from '../kit'
import type { Face } from './muzzles'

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

export function scales(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const edge = darker(bodyColor(spec), 0.2)
  for (const [column, rows] of [[-36, -12, 12, 36], [-24, 0, 24]].entries())
    for (const y of rows) {
      const x = 0.5 * rx + 18 * column
      streak(g, [[x, y - 10], [x + 16, y, x, y + 10]], edge, 3.5)
    }
}

/** A pout, which opens into everybody's mouth when there is something to say or to feel. */
export function lips(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const pout = symmetric([0, -8], [5, -13, 11, -8, 12, -2], [12, 10, 0, 11])
  const { mouthY } = faceSpots(head, spec)

  if (mouth !== 'smile') return drawMouth(g, 0, mouthY, mouth, 1.1)
  g.path(pout, lighter(bodyColor(spec), 0.45), { y: mouthY, lw: 4 })
  streak(g, [[-15, mouthY - 3], [0, mouthY + 6, 15, mouthY - 3]], INK, 4)
}
