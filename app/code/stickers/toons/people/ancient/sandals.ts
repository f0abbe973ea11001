// Sandals, strapped on over the bare feet that the rig has drawn, and a soldier's shin guards above them.
import { lerp } from '../../../../core/numbers'
import { darker, lighter, type Pen } from '../../../kit'
import { chosen, drawShoe, type ExtraPart, legsOf, type ToonLeg, type ToonMetrics } from '../../rig'
import { FLAT, strap } from '../kit/sewing'
import { wingAt } from './hero-heads'
import { LEATHER } from './materials'

function sole(g: Pen, { foot: [size] }: ToonMetrics, { x, y }: ToonLeg, color: string) {
  g.ellipse(x, y, 0.78 * size, 0.86 * size, color)
  g.ellipse(x, y, 0.44 * size, 0.52 * size, lighter(color, 0.16), FLAT)
}

function footStraps(g: Pen, { foot: [rx, ry] }: ToonMetrics, { x, y, side }: ToonLeg, color: string) {
  g.at(x, y, () => {
    g.clip(ctx => ctx.ellipse(0, 0, rx - 2.5, ry - 2.5, 0, 0, 2 * Math.PI), () => {
      strap(g, [[-2, -ry], [-12, ry]], 5, color, 1.2)
      strap(g, [[-1, -ry], [9, ry]], 5, color, 1.2)
      g.rect(-rx, 0.36 * ry, 2 * rx, ry, 0, color, { lw: 2 })
    })
  }, { sx: side })
}

/** As many of them as the leg is long enough for. */
function shinStraps(g: Pen, m: ToonMetrics, { hip, ankle }: ToonLeg, color: string, heights: number[]) {
  const half = (m.limb + 4) / 2
  for (const up of heights) {
    const y = ankle[1] - up
    if (y < m.hipY + 16) return
    const x = lerp(ankle[0], hip[0], up / (ankle[1] - hip[1]))
    strap(g, [[x - half, y - 1], [x, y + 2], [x + half, y - 1]], 4.5, color, 1.75)
  }
}

/** Socks of metal: beaten to the shape of the shin, from the ankle to the knee. */
function greave(g: Pen, m: ToonMetrics, { hip, ankle }: ToonLeg, color: string) {
  const [dx, dy] = [ankle[0] - hip[0], ankle[1] - hip[1]]
  const length = Math.hypot(dx, dy)
  const share = m.legH > 60 ? 0.46 : 0.6 // on a giant's short legs, so that it shows above the strap
  const [half, knee] = [m.limb / 2 + 2, -share * length]
  g.at(...ankle, () => {
    g.path(`M${-half} 0 L${-half - 1} ${knee + 8} Q0 ${knee - 8} ${half + 1} ${knee + 8} L${half} 0Z`, color, { lw: 5 })
    g.path(`M0 ${knee + 6} V0`, null, { lw: 3, ink: darker(color, 0.25) }) // ridge
  }, { rot: Math.atan2(-dx, dy) })
}

export const sandals: ExtraPart = {
  legs(g, m, spec, pose, choice) {
    const { color, tall, wings } = chosen(choice, { color: LEATHER, tall: false, wings: '' })
    const greaves = spec.outfit?.socks
    for (const leg of legsOf(m, pose)) {
      const { x, y, side, ankle } = leg
      if (leg.sole) {
        if (wings) wingAt(g, x + 12 * side, y - 2, side, wings, 0.7)
        sole(g, m, leg, color)
      } else {
        if (wings) wingAt(g, ankle[0] + 13 * side, ankle[1] - 14, side, wings, 0.8)
        if (greaves) {
          greave(g, m, leg, greaves)
          drawShoe(g, m, spec, leg)
        }
        footStraps(g, m, leg, color)
        shinStraps(g, m, leg, color, tall ? [16, 28, 40] : [16])
      }
    }
  },
}
