// What stands by a road: an arrow, a stop sign and a traffic light.
import { around, C, CX, cut, FLAT, GROUND, glow, type Pen, panel, polar, TAU, wash, word } from '../kit'

export function arrowSign(g: Pen) {
  cut(g, [[44, 166], [262, 166], [262, 84], [438, 220], [262, 356], [262, 274], [44, 274]], C.yellow, () => {
    g.rect(40, 226, 400, 134, 0, C.goldDark, wash(0.55))
    g.line([[66, 186], [262, 186]], C.goldLight, 8)
    g.line([[284, 126], [330, 162]], C.goldLight, 8)
  })
}

export function stopSign(g: Pen) {
  g.rect(CX - 12, 250, 24, GROUND - 250, 6, C.metal)
  g.rect(CX - 46, 406, 92, 16, 8, C.metalDark)

  const octagon = (r: number) => around(8, TAU / 16).map(angle => polar(CX, 150, r, angle))
  g.poly(octagon(134), C.red)
  g.poly(octagon(113), null, { lw: 6, ink: C.white })
  word(g, 'STOP', CX, 154, 84, C.white, { fit: 176, lw: 4.5 })
}

/** From the top down, each with the look that lights it. */
const LAMPS = [
  { look: '', y: 84, bright: C.red, dull: '#7a2a3c' },
  { look: 'amber', y: 176, bright: '#ffb020', dull: '#7a5a1e' },
  { look: 'green', y: 268, bright: C.green, dull: '#1f6a40' },
]

export function trafficLight(g: Pen, look: string) {
  g.rect(CX - 14, 316, 28, GROUND - 316, 6, C.metalDark)
  g.rect(CX - 54, 404, 108, 18, 9, C.metalDark)

  panel(g, CX - 84, 22, 168, 308, 40, '#4a4370', () => {
    g.rect(CX + 44, 22, 40, 308, 0, '#3a3460', FLAT)
    g.rect(CX - 70, 50, 10, 250, 5, '#6a629a', FLAT)
  })

  const shining = LAMPS.find(lamp => lamp.look === look) ?? LAMPS[0]
  for (const lamp of LAMPS) {
    const { y, bright, dull } = lamp
    const lit = lamp === shining
    if (lit) glow(g, CX, y, 62, bright, 0.5)
    g.circle(CX, y, 37, lit ? bright : dull)
    if (lit) g.shine(CX - 13, y - 14, 11, 6, -0.6, 0.75)
    g.path(ctx => ctx.arc(CX, y, 45, 1.14 * Math.PI, 1.86 * Math.PI), null, { lw: 9 }) // hood
  }
}
