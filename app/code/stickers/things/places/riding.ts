// What children ride: a bicycle, a scooter and a skateboard.
import { BARE, C, CX, darker, type Pen, type Point, shaped, sticks, wheel, wireWheel } from '../kit'
import { DARK } from './props'

const THIN = { lw: 5 }

export function bicycle(g: Pen) {
  const rear: Point = [122, 333]
  const front: Point = [358, 333]
  const pedals: Point = [228, 337]
  const seat: Point = [206, 226]
  const head: Point = [318, 222]

  for (const axle of [rear, front]) wireWheel(g, ...axle, 84, { spokes: 12 })
  g.limb([pedals, [214, 372]], 6, C.metalDark, THIN)

  g.limb([seat, [200, 196]], 7, C.metalDark, THIN)
  g.limb([head, [308, 172]], 7, C.metalDark, THIN)
  g.limb([head, front], 8, C.metal, THIN)
  sticks(g, [[rear, pedals, seat, rear], [pedals, head, seat]], C.pink, 9, 5)

  g.rect(167, 182, 66, 19, [9, 12, 6, 10], DARK, THIN)
  g.limb([[292, 176], [316, 154], [344, 172]], 8, DARK, THIN)

  g.circle(...pedals, 20, C.metal, THIN)
  g.limb([pedals, [250, 362]], 6, C.metalDark, { lw: 4 })
  g.rect(236, 359, 30, 10, 4, DARK, { lw: 4 })
  for (const axle of [rear, front]) g.circle(...axle, 9, C.metal, { lw: 4.5 })
}

export function scooter(g: Pen) {
  g.limb([[160, 368], [144, 320], [96, 331]], 8, darker(C.teal, 0.14), THIN)

  const deck: Point[] = [[112, 373], [300, 373]]
  g.limb(deck, 16, C.teal)
  g.limb([[300, 373], [314, 318], [360, 304]], 14, C.teal)
  g.limb(deck, 16, C.teal, BARE) // once more, so that the neck grows out without a seam
  g.line([[172, 370], [284, 370]], DARK, 5)

  g.limb([[372, 381], [338, 120]], 11, C.metal)
  g.limb([[313, 120], [363, 114]], 10, DARK, THIN)
  g.limb([[296, 122], [316, 119.6]], 14, C.pink, THIN)
  g.limb([[360, 114.4], [380, 112]], 14, C.pink, THIN)

  for (const x of [110, 372]) wheel(g, x, 381, 36, { rim: C.yellow })
}

export function skateboard(g: Pen) {
  for (const x of [136, 344]) {
    g.poly([[x - 24, 272], [x + 24, 272], [x + 10, 316], [x - 10, 316]], C.metal, THIN)
    g.circle(x, 314, 30, C.teal)
    g.circle(x, 314, 10, C.white, { lw: 4 })
  }

  // Seen from a little above: the deck lies flat, and its nose and tail turn up.
  const deck = 'M98 222 Q122 234 154 234 H326 Q358 234 382 222 Q412 208 422 228 Q430 250 400 266 Q378 280 346 280 '
    + 'H134 Q102 280 80 266 Q50 250 58 228 Q68 208 98 222 Z'
  g.path(deck, C.woodDark, { y: 11 })
  shaped(g, deck, C.orange, () => {
    g.path('M40 232 Q90 257 140 257 H340 Q390 257 440 232', null, { lw: 17, ink: C.yellow })
    g.path('M50 256 Q86 281 134 281 H346 Q394 281 430 256', null, { lw: 14, ink: darker(C.orange, 0.12) })
  })
  g.at(CX, 257, () => g.star(0, 0, 27, 12, 5, C.white, { lw: 5 }), { sy: 0.6 })
  for (const truck of [136, 344]) {
    for (const x of [truck - 9, truck + 9]) for (const y of [249, 265]) g.ellipse(x, y, 3.5, 2.4, DARK, BARE)
  }
}
