// Sandals, strapped on over the bare feet that the rig has drawn.
import { lerp } from '../../../../core/util'
import { lighter, type Pen } from '../../../kit'
import { chosen, type ExtraPart, legsOf, type ToonLeg, type ToonMetrics } from '../../rig'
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

export const sandals: ExtraPart = {
  legs(g, m, _spec, pose, choice) {
    const { color, tall, wings } = chosen(choice, { color: LEATHER, tall: false, wings: '' })
    for (const leg of legsOf(m, pose)) {
      const { x, y, side, ankle } = leg
      if (leg.sole) {
        if (wings) wingAt(g, x + 12 * side, y - 2, side, wings, 0.7)
        sole(g, m, leg, color)
      } else {
        if (wings) wingAt(g, ankle[0] + 13 * side, ankle[1] - 14, side, wings, 0.8)
        footStraps(g, m, leg, color)
        shinStraps(g, m, leg, color, tall ? [16, 28, 40] : [16])
      }
    }
  },
}
