// The emperor's drawers.
import { lerp } from '../../../../core/numbers'
import { INK } from '../../../kit'
import { chosen, drawShoe, type ExtraPart, legsOf } from '../../rig'
import { type Deco, FLAT } from '../kit/sewing'
import { RED, WHITE } from '../kit'

/** Long drawers with hearts, up to the navel. */
export const drawers: Deco = (g, m, _spec, choice) => {
  const { color, ink } = chosen(choice, { color: WHITE, ink: RED })
  const y = m.hipY - 24
  g.rect(m.cx - 100, y, 200, 60, 0, color, FLAT)
  for (const x of [-26, 0, 26]) g.heart(m.cx + x, y + 20, 15, ink, FLAT)
  g.line([[m.cx - 100, y], [m.cx + 100, y]], INK, 4.5)
}

export const drawersLegs: ExtraPart = {
  legs(g, m, spec, pose, choice) {
    const { color, ink } = chosen(choice, { color: WHITE, ink: RED })
    for (const leg of legsOf(m, pose)) {
      const { hip: [x, top], ankle: [footX, foot] } = leg
      if (leg.sole) {
        g.limb([leg.hip, leg.ankle], m.limb + 3, color)
        drawShoe(g, m, spec, leg)
        continue
      }
      const end = [lerp(x, footX, 0.62), lerp(top, foot, 0.62)] as const
      g.limb([[x, top], end], m.limb + 11, color, { cap: 'butt' })
      g.line([[end[0] - 19, end[1]], [end[0] + 19, end[1]]], INK, 13)
      g.line([[end[0] - 19, end[1]], [end[0] + 19, end[1]]], ink, 6)
      g.heart(x + 0.3 * (footX - x), top + 0.34 * (foot - top), 15, ink, FLAT)
    }
  },
}
