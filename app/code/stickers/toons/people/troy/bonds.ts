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
  const wrist = Math.abs(x - m.cx) + 0.9 * m.hand
  g.at(m.cx, y, () => {
    cord(g, [[4, 8], [12, 30], [4, 46], [14, 62]])
    for (const up of [-7, 1, 9]) cord(g, [[-wrist, up - 2], [0, up + 3], [wrist, up - 2]])
    g.circle(2, 6, 7, HEMP, { lw: 3 }) // the knot
  })
}
