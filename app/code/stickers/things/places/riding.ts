// What children ride: a bicycle, a scooter and a skateboard.
import { C, CX, darker, FLAT, INK, oval, type Pen, type Point, roundShade, shaped, sticks, wheel, wireWheel } from '../kit'
import { DARK } from './props'

const THIN = { lw: 5 }

export function bicycle(g: Pen) {
  const rear: Point = [122, 333]
  const front: Point = [358, 333]
  const pedals: Point = [228, 337]
  const seat: Point = [206, 226]
  const head: Point = [318, 222]

  for (const axle of [rear, front]) wireWheel(g, ...axle, 84, { spokes: 12, turn: 0.37 })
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
    g.poly([[x - 34, 262], [x + 34, 262], [x + 18, 312], [x - 18, 312]], C.metal, THIN)
    oval(g, x, 314, 36, 36, C.teal, outline => roundShade(g, outline, 12, INK, 0.2))
    g.circle(x, 314, 16, C.white, { lw: 4.5 })
    g.circle(x, 314, 5, DARK, FLAT)
    g.shine(x - 17, 295, 10, 4.5, -0.6, 0.7)
  }

  // Seen from a little above: the deck lies flat, and its nose and tail turn up.
  const deck = 'M28 192 Q40 174 74 192 Q102 208 136 208 H344 Q378 208 406 192 Q440 174 452 192 Q460 212 432 232 '
    + 'Q394 260 346 260 H134 Q86 260 48 232 Q20 212 28 192 Z'
  const along = (y: number) => `M10 ${y - 52} Q72 ${y} 134 ${y} H346 Q408 ${y} 470 ${y - 52}`
  g.path(deck, C.woodDark, { y: 9 })
  shaped(g, deck, C.orange, () => {
    g.path(along(256), null, { lw: 16, ink: darker(C.orange, 0.12) })
    g.path(along(234), null, { lw: 20, ink: C.yellow })
  })
  g.at(CX, 235, () => g.star(0, 0, 32, 14, 5, C.white, { lw: 5 }), { sy: 0.62 })
  for (const truck of [132, 348]) {
    for (const x of [truck - 10, truck + 10]) for (const y of [226, 242]) g.ellipse(x, y, 4, 3, DARK, FLAT)
  }
}
