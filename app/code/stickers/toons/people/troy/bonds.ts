// The rope of a man who says that his own friends have tied him up.
import type { Point } from '../../../../core/util'
import { INK, type Pen } from '../../../kit'
import { beforeBelly, type HeldThing, raise } from '../kit'

const HEMP = '#e0bd7c'

function cord(g: Pen, points: readonly Point[]) {
  g.limb(points, 5, HEMP, { lw: 3 })
  g.ctx.setLineDash([1, 6])
  g.line(points, INK, 2, { alpha: 0.4, smooth: true }) // its twist
  g.ctx.setLineDash([])
}

/** It is wound round both wrists while they are together. Whatever parts them shows that the knot was a lie. */
export const bonds: HeldThing = (g, x, y, side, _spec, m) => {
  const loose = raise(y, m, 62)
  if (!beforeBelly(x, y, m)) {
    g.at(x, y - loose, () => cord(g, [[0, 0], [10 * side, 18], [2 * side, 38], [12 * side, 58]]))
    return g.ellipse(x, y + 2, m.hand + 4, 6, HEMP, { lw: 3 })
  }
  const wrist = Math.abs(x - m.cx) + m.hand + 3
  const thick = 0.5 * m.limb + 2
  g.at(m.cx, y, () => {
    cord(g, [[-wrist, thick], [0, thick + 13], [wrist, thick]])
    cord(g, [[2, thick + 12], [-6, thick + 28], [-2, thick + 42]])
    cord(g, [[2, thick + 12], [12, thick + 26], [10, thick + 50]])
    g.circle(1, thick + 12, 7, HEMP, { lw: 3 }) // the knot
    g.mirror(0, () => {
      for (const out of [0, 7]) cord(g, [[wrist + out, -thick], [wrist + out + 2, 0], [wrist + out, thick]])
    })
  })
}
