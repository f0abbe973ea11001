// The Brandenburg Gate, with the winged charioteer and her four horses on top.
import { darker, FLAT, INK, type Pen, type Point, TAU, tube } from '../../kit'
import { row, seam } from '../props'

const STONE = '#f2deab'
const SHADE = darker(STONE, 0.13)
const GREEN_BRONZE = '#62bda2'

export function brandenburgGate(g: Pen) {
  g.line([[192, 44], [262, 62]], INK, 3) // reins
  for (const [i, x] of row(304, -23, 4).entries()) g.at(x, 116, () => horse(g, darker(GREEN_BRONZE, 0.08 * (3 - i))), { s: 0.85 })
  charioteer(g)
  g.rect(158, 66, 46, 28, 9, GREEN_BRONZE, { lw: 4 })
  g.circle(178, 99, 17, GREEN_BRONZE, { lw: 4 })
  g.circle(178, 99, 6, null, { lw: 3.5 })

  g.rect(140, 116, 200, 18, 4, STONE)
  g.rect(96, 132, 288, 44, 4, STONE)
  g.rect(122, 142, 236, 24, 4, SHADE, { lw: 4 })

  // Between the columns one looks into the dark of the gate, which is deepest under its roof.
  g.rect(60, 228, 360, 176, 0, '#b3a58c')
  g.rect(60, 228, 360, 34, 0, darker('#b3a58c', 0.16), FLAT)
  for (const x of row(75, 66, 6)) {
    g.rect(x - 15, 234, 30, 162, 3, STONE)
    for (const flute of [x - 5, x + 5]) seam(g, [[flute, 250], [flute, 384]], 0.2)
    g.rect(x - 20, 224, 40, 15, 4, STONE, { lw: 5 })
    g.rect(x - 19, 388, 38, 14, 4, STONE, { lw: 5 })
  }
  g.rect(36, 400, 408, 20, 6, SHADE)

  g.rect(44, 186, 392, 42, 4, STONE)
  for (const x of row(67.5, 24, 15)) g.rect(x, 202, 9, 18, 2, SHADE, FLAT)
  g.rect(34, 174, 412, 16, 6, STONE)
}

/** It faces right, with its hooves at y 0. */
function horse(g: Pen, bronze: string) {
  const legsAndTail: Point[][] = [
    [[-19, -30], [-25, -14], [-19, 0]],
    [[13, -30], [12, 0]],
    [[19, -34], [33, -26], [29, -12]],
    [[-27, -42], [-41, -34], [-38, -16]],
  ]
  for (const limb of legsAndTail) g.limb(limb, 5, bronze, { lw: 4 })
  g.ellipse(-2, -38, 27, 13, bronze, { lw: 4.5 })
  g.limb([[17, -43], [28, -62]], 11, bronze, { lw: 4 })
  g.ellipse(36, -67, 13, 7, bronze, { lw: 4.5, rot: 0.5 })
  g.poly([[25, -73], [27, -85], [33, -75]], bronze, { lw: 3.5 })
}

function charioteer(g: Pen) {
  g.poly([[176, 34], [150, 20], [156, 48], [172, 58]], GREEN_BRONZE, { lw: 4 })
  g.poly([[168, 70], [174, 30], [188, 30], [194, 70]], GREEN_BRONZE, { lw: 4 })
  g.circle(181, 24, 7.5, GREEN_BRONZE, { lw: 4 })
  g.limb([[199, 66], [199, 36]], 3, GREEN_BRONZE, { lw: 2.5 })
  tube(g, ctx => ctx.arc(199, 29, 6.5, 0, TAU), 3, GREEN_BRONZE, 2.5)
}
