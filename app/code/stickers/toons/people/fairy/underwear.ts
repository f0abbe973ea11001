// All that the emperor has on.
import { INK } from '../../../kit'
import { chosen, type ExtraPart, legsOf } from '../../rig'
import { type Deco, FLAT } from '../kit/sewing'
import { isSitting, RED, WHITE } from '../kit'

/** Long drawers with hearts, up to the navel. */
export const drawers: Deco = (g, m, _spec, choice) => {
  const { color, ink } = chosen(choice, { color: WHITE, ink: RED })
  const y = m.hipY - 24
  g.rect(m.cx - 100, y, 200, 60, 0, color, FLAT)
  for (const x of [-26, 0, 26]) g.heart(m.cx + x, y + 20, 15, ink, FLAT)
  g.line([[m.cx - 100, y], [m.cx + 100, y]], INK, 4.5)
}

export const drawersLegs: ExtraPart = {
  legs(g, m, _spec, pose, choice) {
    const { color, ink } = chosen(choice, { color: WHITE, ink: RED })
    for (const { hip: [x, top], ankle: [footX, foot] } of legsOf(m, pose)) {
      const knee = isSitting(pose) ? 0.5 : 0.62
      const end = [x + knee * (footX - x), top + knee * (foot - top)] as const
      g.limb([[x, top], end], m.limb + 11, color, { cap: 'butt' })
      g.line([[end[0] - 19, end[1]], [end[0] + 19, end[1]]], INK, 13)
      g.line([[end[0] - 19, end[1]], [end[0] + 19, end[1]]], ink, 6)
      if (!isSitting(pose)) g.heart(x + 0.3 * (footX - x), top + 0.34 * (foot - top), 15, ink, FLAT)
    }
  },
}
