// The sun and the moon, which come and go in the sky where a story lets days pass.
import { C, CX, FLAT, type Pen, type Point, twinkles, wash } from '../kit'

export const DAYS: { readonly [look: string]: (g: Pen) => void } = { sun, moon }

const Y = 214

function sun(g: Pen) {
  const ray = (k: number): Point => {
    const reach = k % 2 ? 142 : 204
    return [CX + reach * Math.cos((Math.PI * k) / 12), Y + reach * Math.sin((Math.PI * k) / 12)]
  }
  g.poly(Array.from({ length: 24 }, (_, k) => ray(k)), '#ffb02e')
  g.circle(CX, Y, 122, C.yellow)
  g.circle(CX - 18, Y - 20, 84, C.white, wash(0.3))
}

/** With the piece of night around it: the sky behind may be blue. */
function moon(g: Pen) {
  g.circle(CX, Y, 200, '#27306f')
  g.circle(CX, Y, 152, '#3a4690', FLAT)
  const crescent = `M${CX + 26} ${Y - 116} A116 116 0 1 0 ${CX + 112} ${Y + 52} A96 96 0 0 1 ${CX + 26} ${Y - 116} Z`
  g.path(crescent, '#fff3b0')
  twinkles(g, [[322, 138, 26], [352, 216, 16], [140, 96, 15], [112, 296, 14], [346, 320, 15]])
}
