// A racing chariot. Its pole ends in a yoke, where a child sets the horse.
import { around, BRONZE, C, darker, type Pen, polar, SCARLET, spokedWheel, tube } from '../../kit'

/** Seen half from behind: the driver steps in over the floor, and the front shields him to the chest. */
export function chariot(g: Pen) {
  g.limb([[310, 340], [400, 344], [438, 262]], 13, C.woodDark)
  g.rect(418, 240, 42, 18, 8, C.wood, { lw: 5.5 })
  g.circle(439, 249, 6, C.gold, { lw: 3.5 })

  g.at(96, 346, () => spokedWheel(g, 0, 0, 70, { spokes: 6, hub: BRONZE }), { sx: 0.7, sy: 1 })

  // The inside of the far wall and of the front, round the floor.
  g.path('M60 336 V262 Q128 236 172 160 Q212 92 290 94 Q352 100 352 160 L340 340 Z', darker(SCARLET, 0.26))
  g.poly([[62, 340], [112, 296], [330, 296], [330, 340]], C.wood, { lw: 5 })
  g.path('M96 336 L138 300 M146 336 L182 300', null, { lw: 4, alpha: 0.35 })

  g.path('M160 352 V280 Q236 262 280 180 Q304 130 352 136 L350 340 Q346 352 330 352 Z', SCARLET)
  for (const ray of around(10, 0)) g.line([[300, 246], polar(300, 246, 36, ray)], C.gold, 7)
  g.circle(300, 246, 18, C.gold, { lw: 4 })
  g.rect(52, 336, 300, 20, 8, C.woodDark)
  const rail = 'M60 262 Q128 236 172 160 Q212 92 290 94 Q356 98 352 136 Q304 130 280 180 Q236 262 160 280'
  tube(g, rail, 10, C.gold, 5)

  g.at(236, 344, () => spokedWheel(g, 0, 0, 76, { spokes: 6, hub: BRONZE }), { sx: 0.86, sy: 1 })
}
