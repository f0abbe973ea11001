// What makes a grasshopper of a slim green figure: folded wings, and jumping legs with their knees up high.
import type { Point } from '../../../core/util'
import { darker, lighter } from '../../kit'
import { bodyColor, type ExtraPart } from '../rig'

export const hopper: ExtraPart = {
  back(g, m, spec) {
    const green = bodyColor(spec)
    const vein = darker(green, 0.22)
    const floor = m.ground - m.hipY - 9
    const wing: Point[] = [[8, -m.torsoH], [48, -44], [62, Math.min(44, floor)], [22, 14]]
    const thigh: Point[] = [[18, 4], [36, -42], [94, -98], [102, -90], [70, -22]]

    g.at(m.cx, m.hipY, () => g.mirror(0, () => {
      g.blob(wing, lighter(green, 0.3), { tension: 0.6, lw: 5 })

      // A spiny shin, down to a long foot.
      for (const t of [0.35, 0.55, 0.75]) {
        const y = -92 + t * (floor + 92)
        g.poly([[98, y - 7], [114, y + 6], [98, y + 6]], vein, { lw: 3.5 })
      }
      g.limb([[98, -92], [96, floor]], 7, green, { lw: 5 })
      g.limb([[96, floor], [116, floor]], 7, green, { lw: 5 })

      g.blob(thigh, green, { tension: 0.7, lw: 6 })
      for (const [x, y] of [[60, -40], [71, -55], [82, -70]]) g.line([[x - 8, y - 3], [x + 2, y - 3], [x + 3, y + 7]], vein, 3)
    }))
  },
}
