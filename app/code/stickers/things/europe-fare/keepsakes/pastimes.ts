// For a holiday afternoon: a box of watercolours and a game of boules.
import { C, darker, FLAT, INK, lighter, oval, type Pen, wash } from '../../kit'
import { EBONY, gleam } from '../props'

const PAINTS = [
  [C.red, C.orange, C.yellow, C.green, C.blue, C.purple],
  [C.pink, '#8a5230', C.teal, C.navy, C.leafLight, '#3a2a52'],
]

export function paintbox(g: Pen) {
  g.poly([[78, 72], [402, 72], [420, 210], [60, 210]], EBONY)
  g.poly([[92, 84], [388, 84], [404, 200], [76, 200]], C.white, { lw: 4 })
  for (const x of [116, 202, 288]) g.rect(x, 104, 76, 78, 14, '#eef2f8', { lw: 3.5 })
  g.ellipse(152, 152, 22, 12, C.blue, wash(0.6))
  g.ellipse(332, 140, 18, 10, C.pink, wash(0.6))

  g.rect(52, 214, 376, 196, 16, EBONY)
  for (const x of [124, 324]) g.rect(x, 202, 32, 16, 4, C.gold, { lw: 3.5 })
  g.rect(68, 228, 344, 168, 8, C.white, { lw: 4 })
  for (const [j, paints] of PAINTS.entries()) {
    for (const [i, color] of paints.entries()) pan(g, 80 + 55 * i, 240 + 76 * j, color)
  }

  g.limb([[96, 392], [348, 246]], 13, C.red)
  g.limb([[348, 246], [380, 228]], 15, C.metal, { cap: 'butt' })
  g.at(382, 226, () => g.blob([[0, -12], [30, -6], [50, 0], [30, 6], [0, 12]], C.blue, { lw: 4.5 }), { rot: -0.53 })
  gleam(g, [[110, 381], [330, 253]], 3.5, 0.5)
}

function pan(g: Pen, x: number, y: number, color: string) {
  g.rect(x, y, 46, 66, 8, color, { lw: 4 })
  g.ellipse(x + 23, y + 36, 15, 20, darker(color, 0.12), FLAT)
  g.shine(x + 15, y + 16, 7, 4, -0.4, 0.6)
}

export function boules(g: Pen) {
  ball(g, 150, 246, 96, 0.5)
  ball(g, 334, 236, 92, -0.4)
  ball(g, 232, 330, 86, 0.1)

  g.circle(398, 382, 30, C.red)
  g.circle(393, 377, 18, lighter(C.red, 0.12), FLAT)
  g.shine(388, 370, 8, 5, -0.6, 0.7)
}

/** Of polished steel, with three grooves: the ground is mirrored in its lower half. */
function ball(g: Pen, x: number, y: number, r: number, rot: number) {
  const groove = (k: number, lw: number, ink: string) => {
    const across = r * Math.sqrt(1 - k ** 2)
    g.path(ctx => ctx.ellipse(0, k * r, across, 0.3 * across, 0, 0, Math.PI), null, { lw, ink })
  }
  oval(g, x, y, r, r, C.metalLight, () => {
    g.at(x, y, () => {
      g.path(`M${-r} ${0.1 * r} Q0 ${0.5 * r} ${r} ${-0.1 * r} V${r} H${-r} Z`, '#97a3b6', FLAT)
      g.ellipse(0, 0.94 * r, 0.8 * r, 0.34 * r, C.metal, FLAT)
      g.path(`M${0.5 * r} ${-r} Q${0.9 * r} ${0.4 * r} ${-0.1 * r} ${r} H${r} V${-r} Z`, INK, wash(0.14))
    })
    g.at(x, y, () => {
      for (const k of [-0.46, -0.14, 0.18]) groove(k, 5, '#56627a')
    }, { rot })
    g.shine(x - 0.4 * r, y - 0.5 * r, 0.26 * r, 0.14 * r, -0.7, 1)
  })
}
