// A hero's bath in the magic river: his mother holds him by one heel, dips him in, and lifts him out under a spell.
import { C, cut, FLAT, INK, type Pen, type Point, SKIN_TONES, twinkles } from '../kit'
import { person } from './people'

export const MAGIC_BATH: { readonly [look: string]: (g: Pen) => void } = {
  'over-river': g => holdsHim(g, 0.08, 'cheer'),
  'in-river': g => {
    const [x] = holdsHim(g, 0.36, 'happy')
    bathWater(g, x + 14)
  },
  'under-spell': g => holdsHim(g, 0.08, 'cheer', spell),
}

/** Where she stands, and her hand as seen from there when she stands upright. */
const FEET: Point = [112, 372]
const HAND: Point = [92, -196]

/** Her hand at his heel. */
function holdsHim(g: Pen, lean: number, face: string, behindHim?: (g: Pen) => void): Point {
  const [sin, cos] = [Math.sin(lean), Math.cos(lean)]
  const [x, y] = [FEET[0] + HAND[0] * cos - HAND[1] * sin, FEET[1] + HAND[0] * sin + HAND[1] * cos]
  rock(g)
  if (behindHim) g.at(x, y, () => behindHim(g))
  g.at(...FEET, () => person(g, 'troy-thetis', 0, 0, 1, { look: 'happy+point+aside' }), { rot: lean })
  g.at(x, y, () => baby(g, face))
  // Her fingers close round his ankle, and his heel looks out above them.
  g.rect(x - 19, y - 13, 38, 27, 13, SKIN_TONES[1], { lw: 6 })
  for (const dx of [-6, 6]) g.line([[x + dx, y - 5], [x + dx, y + 6]], INK, 3.5)
  return [x, y]
}

/** She stands on it at the edge of the river. */
function rock(g: Pen) {
  cut(g, [[22, 420], [26, 386], [60, 362], [130, 356], [182, 370], [206, 398], [210, 420]], '#6066b2', () => {
    g.path('M20 430 Q120 392 216 420 V440 H20 Z', '#4c519e', FLAT)
    g.ellipse(104, 372, 66, 9, '#8288d0', FLAT)
  })
}

/** Hangs from his heel at the origin. */
function baby(g: Pen, face: string) {
  const skin = SKIN_TONES[0]
  g.limb([[30, 66], [58, 40], [34, 18]], 20, skin, { lw: 6 })
  g.limb([[2, 66], [0, -6]], 20, skin, { lw: 6 })
  g.ellipse(6, -18, 19, 12, skin, { lw: 6 })
  g.at(16, 36, () => {
    g.clip(ctx => ctx.rect(-200, -300, 400, 267), () => person(g, 'troy-baby-achilles', 0, 0, 0.74, { look: face }))
  }, { rot: Math.PI })
  g.rect(-14, 60, 62, 34, [18, 18, 6, 6], C.blue, { lw: 6 })
  g.circle(38, 80, 6, C.gold, { lw: 4 })
}

/** What is under it isn't seen. It foams where he goes in. */
function bathWater(g: Pen, x: number) {
  const y = 402
  for (let i = 0; i < 18; i++) {
    const a = (Math.PI * i) / 9
    g.circle(x + 98 * Math.cos(a), y + 22 * Math.sin(a), 9 + 5 * (i % 2), C.white, FLAT)
  }
  g.ellipse(x, y, 98, 23, '#62dcd0', FLAT)
  for (const [rx, ry] of [[70, 13], [42, 6]]) g.ellipse(x, y + 4, rx, ry, undefined, { lw: 4.5, ink: '#c9fbf4' })
  for (const [dx, dy, r] of [[-92, -44, 8], [-74, -70, 6], [94, -48, 9], [78, -76, 6]]) {
    const drop = `M0 ${-2 * r} Q${1.6 * r} ${r} 0 ${r} Q${-1.6 * r} ${r} 0 ${-2 * r} Z`
    g.path(drop, '#a9f5ec', { x: x + dx, y: y + dy, rot: dx / 160, lw: 4 })
  }
}

/** It shines all round him. */
function spell(g: Pen) {
  g.circle(16, 104, 122, '#ffe668')
  g.circle(16, 104, 100, '#a5f3f0', { lw: 5 })
  g.circle(16, 104, 76, '#d8fffb', FLAT)
  twinkles(g, [[120, 36, 26, C.white], [136, 122, 20, C.white], [96, 196, 24, C.white]])
}
