// The dwarfs' mine: a hill full of jewels, with rails that run out of the dark.
import {
  C, CX, darker, FLAT, GROUND, gem, INK, lighter, type Pen, type Point, plank, shaped, sparkle, strip, traceMound,
  twinkles,
} from '../../kit'
import { creases, DEEP_SHADE } from '../props'
import { frontDoor, lantern } from './props'

const ROCK = '#a39bb8'

const HILL: Point[] = [
  [28, GROUND], [40, 330], [96, 236], [184, 178], [292, 172], [384, 218], [440, 318], [452, GROUND],
]

const JEWELS = [
  [100, 318, 20, C.red], [172, 211, 15, C.purple], [318, 209, 16, C.teal],
  [396, 304, 21, C.yellow], [72, 392, 14, C.blue], [414, 386, 15, C.pink],
] as const

export function drawMine(g: Pen) {
  shaped(g, ctx => traceMound(ctx, HILL), ROCK, () => {
    g.blob([[80, 282], [150, 206], [280, 188], [360, 226], [250, 222], [140, 262]], lighter(ROCK, 0.12), FLAT)
    g.poly([[370, 200], [470, 300], [470, 440], [350, 440]], darker(ROCK, 0.1), FLAT)
    creases(g, 'M60 350 L84 364 L78 392 M400 250 L380 270 M230 198 L250 214 L244 232', 0.4, 4)
  })

  frontDoor(g, 150, 168, DEEP_SHADE, () => {
    g.ellipse(CX, GROUND, 84, 66, '#4b3b70', FLAT)
    sparkle(g, 206, 300, 9, C.teal, FLAT)
    sparkle(g, 254, 330, 7, C.pink, FLAT)
    sparkle(g, 248, 280, 6, C.yellow, FLAT)
  })

  for (const x of [147, 307]) plank(g, x, 254, 26, 166, C.wood, { radius: 4 })
  plank(g, 136, 236, 208, 26, C.woodDark)

  for (const [x, y, size, color] of JEWELS) gem(g, x, y, size, color, 4.5)

  for (const y of [374, 394, 414]) {
    const half = 44 + 0.7 * (y - 350)
    g.rect(CX - half, y - 5, 2 * half, 10, 4, C.woodDark, { lw: 4 })
  }
  g.mirror(CX, () => strip(g, [[208, 362], [162, GROUND - 1]], 5, C.metal, 3))

  g.line([[298, 262], [298, 276]], INK, 4)
  lantern(g, 298, 272, C.metalDark, 0.6)
  twinkles(g, [[60, 220, 16], [430, 196, 14], [112, 274, 9], [372, 268, 10], [250, 120, 12, C.goldLight]])
}
