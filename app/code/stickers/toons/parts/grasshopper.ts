// What makes a grasshopper of a slim green figure: folded wings, and jumping legs with their knees up high.
import type { Point } from '../../../core/points'
import { darker, lighter } from '../../kit'
import { bodyColor, type ExtraPart } from '../rig'

export const hopper: ExtraPart = {
  back(g, m, spec) {
    const green = bodyColor(spec)
    const vein = darker(green, 0.22)
    const floor = m.ground - m.hipY - 9
    const wing: Point[] = [[8, -m.torsoH], [48, -44], [62, Math.min(44, floor)], [22, 14]]
    const thigh: Point[] = [[8, 6], [22, -30], [66, -76], [78, -70], [52, -10]]

    g.at(m.cx, m.hipY, () => g.mirror(0, () => {
      g.blob(wing, lighter(green, 0.3), { tension: 0.6, lw: 5 })

      // A spiny shin, down to a long foot.
      for (const t of [0.4, 0.62]) {
        const y = -70 + t * (floor + 70)
        g.poly([[72, y - 7], [86, y + 6], [70, y + 6]], vein, { lw: 3.5 })
      }
      g.limb([[74, -70], [58, floor]], 8, green, { lw: 5.5 })
      g.limb([[58, floor], [86, floor]], 8, green, { lw: 5.5 })

      g.blob(thigh, green, { tension: 0.7, lw: 6 })
      for (const [x, y] of [[44, -26], [53, -39], [62, -52]])
        g.line([[x - 8, y - 3], [x + 2, y - 3], [x + 3, y + 7]], vein, 3)
    }))
  },
}
