// A racing chariot. Its pole ends in a yoke, where a child sets the horse.
import { around, BRONZE, C, darker, FLAT, type Pen, polar, SCARLET, shaped, spokedWheel } from '../../kit'

/** Low at the back, where the driver steps in, and high in front. */
const SIDE = 'M108 318 V286 Q210 272 282 212 Q318 182 342 200 Q358 262 336 318 Z'

export function chariot(g: Pen) {
  g.limb([[330, 316], [404, 316], [440, 262]], 14, C.woodDark)
  g.rect(424, 244, 34, 18, 8, C.wood, { lw: 5.5 })
  g.circle(441, 253, 6, C.gold, { lw: 3.5 })

  g.path(SIDE, darker(SCARLET, 0.2), { x: 16, y: -14 })
  g.rect(96, 308, 258, 20, 8, C.woodDark)
  shaped(g, SIDE, SCARLET, () => {
    g.rect(300, 180, 80, 140, 0, darker(SCARLET, 0.1), FLAT)
    g.path(SIDE, null, { y: 14, lw: 8, ink: C.gold })
    for (const ray of around(10, 0)) g.line([[288, 268], polar(288, 268, 34, ray)], C.gold, 6)
    g.circle(288, 268, 16, C.gold, { lw: 4 })
  })
  g.limb([[110, 284], [212, 268], [282, 210], [318, 184], [342, 198]], 8, C.goldDark, { lw: 4.5 }) // hand rail

  spokedWheel(g, 200, 344, 76, { spokes: 6, hub: BRONZE })
}
