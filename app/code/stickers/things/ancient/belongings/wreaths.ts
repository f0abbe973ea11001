// The victor's wreath: green, golden, and as an ornament for a banner.
import { C, CX, darker, leaf, lighter, type Pen, type Point, polar, SCARLET, tube, twinkles } from '../../kit'

const RADIUS = 150

/** Two leafy branches round (0, 0), about 390 across and open at the top. A ribbon ties them at the foot. */
export function wreath(g: Pen, color: string, stem: string, ribbon: string) {
  const lw = 0.72 * g.lw
  g.mirror(0, () => {
    tube(g, ctx => ctx.arc(0, 0, RADIUS, Math.PI / 2 - 0.08, 0.34 - Math.PI / 2, true), 1.1 * g.lw, stem, lw)
    for (let i = 8; i >= 0; i--) {
      const along = -0.26 - 0.3 * i
      const [x, y] = polar(0, 0, RADIUS, along + Math.PI / 2)
      if (i === 8) leaf(g, x, y, 58, along, color, { lw })
      leaf(g, x, y, 66, along + 0.62, i % 2 ? color : lighter(color, 0.06), { lw })
      leaf(g, x, y, 60, along - 0.62, i % 2 ? darker(color, 0.06) : color, { lw })
    }
  })

  const streamer: Point[] = [[6, RADIUS - 6], [44, RADIUS + 34], [20, RADIUS + 30], [16, RADIUS + 46]]
  g.mirror(0, () => g.poly(streamer, ribbon, { lw: Math.min(lw, 5.5) })) // on a banner, a full outline would blot it out
  g.circle(0, RADIUS, 2 * g.lw, ribbon, { lw })
}

export function laurelWreath(g: Pen) {
  g.at(CX, 214, () => wreath(g, '#4bbf4f', C.trunk, SCARLET))
}

export function goldenWreath(g: Pen) {
  g.at(CX, 214, () => wreath(g, C.gold, C.goldDark, C.goldDark))
  twinkles(g, [[240, 150, 20], [196, 250, 12], [296, 240, 14]])
}
