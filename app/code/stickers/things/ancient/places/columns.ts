// Columns without a temple: one alone, a row of them, and one that has fallen.
import { BARE, CX, GROUND, INK, MARBLE, MARBLE_SHADE, type Pen, panel, tuft } from '../../kit'
import { CITY, column, lintel } from './props'

export function loneColumn(g: Pen) {
  column(g, CX, GROUND, 392, 104)
}

export function colonnade(g: Pen) {
  g.rect(CITY.left, 398, CITY.width, 22, 0, MARBLE_SHADE)
  for (const x of CITY.middles) column(g, x, 400, 300, 52)
  lintel(g, CITY.left, 40, CITY.width, 64)
}

export function brokenColumn(g: Pen) {
  panel(g, 262, 340, 160, 80, 10, MARBLE, () => {
    g.rect(262, 394, 160, 26, 0, MARBLE_SHADE, BARE)
    for (const y of [362, 380]) g.line([[282, y], [396, y]], INK, 3.5, { alpha: 0.2 })
  })
  g.ellipse(424, 380, 20, 40, MARBLE_SHADE)
  g.ellipse(424, 380, 9, 20, null, { lw: 3.5 })

  column(g, 164, GROUND, 248, 104, true)
  g.poly([[64, GROUND], [72, 394], [98, 388], [112, GROUND]], MARBLE_SHADE, { lw: 5.5 }) // a chip
  for (const [x, size] of [[248, 0.8], [98, 0.8], [440, 0.8]]) tuft(g, x, GROUND, size)
}
