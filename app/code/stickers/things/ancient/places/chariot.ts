// A racing chariot. Its pole ends in a yoke, where a child sets the horse.
import { around, BRONZE, C, darker, type Pen, polar, SCARLET, shaped, spokedWheel, tube, wash } from '../../kit'

/** Low at the back, where the driver steps in, its sides shield him to the chest in front. */
export function chariot(g: Pen) {
  g.limb([[340, 342], [410, 344], [440, 262]], 14, C.woodDark)
  g.rect(420, 240, 42, 18, 8, C.wood, { lw: 5.5 })
  g.circle(441, 249, 6, C.gold, { lw: 3.5 })

  g.path('M86 340 V238 Q192 224 248 142 Q286 84 336 102 Q372 122 340 150 V340 Z', darker(SCARLET, 0.26)) // inside
  shaped(g, 'M86 340 V286 Q192 272 248 190 Q286 132 340 150 Q358 240 344 340 Z', SCARLET, () => {
    g.path('M70 316 Q206 300 264 214 Q296 168 356 182', null, { lw: 8, ink: C.gold })
    g.path('M322 130 Q338 240 318 350 H370 V130 Z', darker(SCARLET, 0.3), wash(0.3))
  })
  for (const ray of around(10, 0)) g.line([[300, 258], polar(300, 258, 34, ray)], C.gold, 7)
  g.circle(300, 258, 17, C.gold, { lw: 4 })
  tube(g, 'M86 238 Q192 224 248 142 Q286 84 336 102 Q372 122 340 150 Q286 132 248 190 Q192 272 86 286', 10, C.gold, 5)

  g.rect(68, 330, 312, 20, 8, C.woodDark)
  spokedWheel(g, 186, 344, 76, { spokes: 6, hub: BRONZE })
}
