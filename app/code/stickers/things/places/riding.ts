// What children ride: a bicycle, a scooter and a skateboard.
import { C, CX, darker, FLAT, type Pen, type Point, shaped, sticks, wheel, wireWheel } from '../kit'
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
  g.limb(deck, 16, C.teal, FLAT) // once more, so that the neck grows out without a seam
  g.line([[172, 370], [284, 370]], DARK, 5)

  g.limb([[372, 381], [338, 120]], 11, C.metal)
  g.limb([[313, 120], [363, 114]], 10, DARK, THIN)
  g.limb([[296, 122], [316, 119.6]], 14, C.pink, THIN)
  g.limb([[360, 114.4], [380, 112]], 14, C.pink, THIN)

  for (const x of [110, 372]) wheel(g, x, 381, 36, { rim: C.yellow })
}

export function skateboard(g: Pen) {
  for (const x of [132, 348]) {
    g.poly([[x - 34, 262], [x + 34, 262], [x + 16, 304], [x - 16, 304]], C.metal, THIN)
    g.circle(x, 316, 34, C.teal)
    g.circle(x, 316, 14, C.white, { lw: 4 })
    g.circle(x, 316, 5, DARK, FLAT)
  }

  // Seen from a little above: the deck lies flat, and its nose and tail turn up.
  const deck = 'M40 182 Q58 168 78 190 Q96 212 132 212 H348 Q384 212 402 190 Q422 168 440 182 Q456 200 436 228 '
    + 'Q408 266 356 266 H124 Q72 266 44 228 Q24 200 40 182 Z'
  g.path(deck, C.woodDark, { y: 12 })
  g.path(deck, C.woodPale, { y: 5, lw: 0 })
  shaped(g, deck, C.orange, () => {
    g.path('M26 196 Q76 241 128 241 H352 Q404 241 454 196', null, { lw: 18, ink: C.yellow })
    g.path('M40 186 Q80 222 132 222 H348 Q400 222 440 186', null, { lw: 5, ink: C.white, alpha: 0.45 })
  })
  g.at(CX, 240, () => g.star(0, 0, 30, 13, 5, C.white, { lw: 5 }), { sy: 0.62 })
  for (const truck of [132, 348]) {
    for (const x of [truck - 10, truck + 10]) for (const y of [232, 250]) g.ellipse(x, y, 3.6, 2.6, DARK, FLAT)
  }
}
