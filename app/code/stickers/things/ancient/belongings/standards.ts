// What a legion carries before it: the eagle and the banner. Both poles stand on the ground line.
import {
  C, CX, darker, FLAT, GROUND, INK, oval, type Pen, type Point, scaled, SCARLET, shaped, sticks, TAU, wash, word,
} from '../../kit'
import { wreath } from './wreaths'

export function eagleStandard(g: Pen) {
  g.rect(232, 170, 16, GROUND - 170, 7, C.woodDark)
  eagle(g)
  g.rect(172, 168, 136, 22, 10, C.goldDark) // perch
  g.mirror(CX, () => sticks(g, [-8, 0, 8].map(toe => [[257, 164], [257 + toe, 177]]), C.gold, 4.5, 3.5))

  g.rect(176, 208, 128, 62, 9, C.gold)
  g.rect(186, 218, 108, 42, 5, SCARLET, { lw: 4 })
  word(g, 'SPQR', CX, 240, 34, C.gold, { fit: 92, lw: 3.5 })

  // medals
  g.circle(CX, 312, 30, C.gold)
  g.circle(CX, 312, 15, C.goldDark, { lw: 4 })
  g.circle(CX, 368, 22, C.metalLight)
  g.circle(CX, 368, 9, C.metalDark, { lw: 3.5 })
}

function eagle(g: Pen) {
  const feather = (points: Point[]) => g.line(points, INK, 3.5, { smooth: true, alpha: 0.3 })
  const wing = `M262 108 Q276 74 298 58 Q340 28 412 30 Q408 48 390 57 L414 68 Q404 86 380 88 L398 104
    Q380 118 356 114 L368 132 Q346 140 326 133 Q302 152 266 150 Z`
  g.mirror(CX, () => shaped(g, wing, C.gold, () => {
    g.path('M262 160 Q318 126 314 92 Q332 66 330 30 L250 60 Z', C.goldDark, wash(0.45))
    feather([[322, 74], [356, 62], [390, 57]])
    feather([[312, 102], [346, 91], [380, 88]])
  }))

  oval(g, CX, 128, 32, 48, C.gold, () => g.ellipse(276, 136, 20, 50, C.goldDark, wash(0.45)))
  for (const [x, y] of [[228, 124], [252, 124], [240, 146]]) feather([[x - 9, y - 4], [x, y + 5], [x + 9, y - 4]])

  const beak = 'M256 49 Q296 46 294 84 Q284 72 256 77 Z'
  g.path(beak, C.goldDark, { lw: 5 })
  const headAndRuff = 'M266 52 Q256 38 238 41 Q218 45 218 70 L212 104 L227 97 L239 109 L251 97 L267 104 L262 76 Z'
  g.path(headAndRuff, C.gold, { lw: 6 })
  g.circle(246, 63, 4, INK, FLAT)
  g.line([[237, 54], [253, 59]], INK, 4.5)
}

export function banner(g: Pen) {
  g.rect(233, 44, 14, GROUND - 44, 6, C.woodDark)
  g.poly([[240, 12], [258, 52], [222, 52]], C.metalLight, { lw: 6 })

  // tassels
  g.mirror(CX, () => {
    g.limb([[366, 92], [372, 150]], 4, C.gold, { lw: 3.5 })
    g.poly([[363, 148], [381, 148], [385, 184], [359, 184]], C.gold, { lw: 4.5 })
  })

  // fringe
  for (let k = 0; k <= 10; k++) {
    const x = 139 + 20.2 * k
    const hem = 322 - 8 * Math.sin((TAU * (x - 128)) / 224)
    g.rect(x - 6, hem - 6, 12, 32, 5, C.gold, { lw: 4 })
  }

  const cloth = 'M128 90 H352 V322 Q296 338 240 322 Q184 306 128 322 Z'
  shaped(g, cloth, SCARLET, () => {
    g.rect(300, 90, 60, 250, 0, darker(SCARLET, 0.09), FLAT)
    g.rect(176, 90, 16, 250, 0, darker(SCARLET, 0.06), FLAT)
    for (const x of [140, 340]) g.line([[x, 90], [x, 340]], C.gold, 6)
  })
  scaled(g, CX, 204, 0.46, p => wreath(p, C.gold, C.goldDark, C.goldDark), { lw: 5 })

  g.rect(104, 74, 272, 18, 9, C.wood)
  for (const x of [102, 378]) g.circle(x, 83, 12, C.gold, { lw: 5 })
}
