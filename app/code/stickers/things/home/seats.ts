// Something to sit on: a chair, an armchair and a sofa.
import { C, CX, darker, FLAT, GROUND, INK, lighter, type Pen, panel, plank, wash } from '../kit'

export function chair(g: Pen) {
  g.mirror(CX, () => plank(g, 144, 92, 26, 314, C.woodDark, { radius: 10, grain: false }))
  plank(g, 136, 110, 208, 40, C.wood, { radius: 14 })
  for (const y of [170, 216]) plank(g, 170, y, 140, 24, C.wood, { radius: 3 })
  g.rect(170, 358, 140, 16, 2, C.woodDark, { lw: 6 })

  g.poly([[142, 266], [338, 266], [368, 304], [112, 304]], C.woodLight)
  g.line([[170, 285], [286, 285]], INK, 3, { alpha: 0.28 })
  for (const x of [114, 340]) plank(g, x, 318, 26, GROUND - 318)
  plank(g, 112, 302, 256, 24)
}

export function armchair(g: Pen) {
  const main = '#35c4b0'
  const [deep, pale] = [darker(main, 0.1), lighter(main, 0.14)]
  g.mirror(CX, () => foot(g, 110))

  panel(g, 110, 100, 260, 260, 70, main, () => {
    g.path('M322 90 Q352 190 330 300 H380 V90 Z', deep, FLAT)
    g.rect(146, 116, 188, 30, 15, pale, wash(0.75))
  })
  for (const [x, y] of [[CX, 180], [194, 230], [286, 230]]) g.circle(x, y, 8, deep, { lw: 4 })

  g.rect(120, 332, 240, 68, 14, deep)
  cushion(g, 132, 282, 216, 68, pale)
  for (const x of [60, 330]) arm(g, x, 214, 90, 190, 40, main, pale)
}

export function sofa(g: Pen) {
  const main = '#9a6bff'
  const [deep, pale] = [darker(main, 0.1), lighter(main, 0.1)]
  g.mirror(CX, () => foot(g, 72))

  panel(g, 56, 172, 368, 200, 52, main, () => {
    g.rect(90, 186, 300, 26, 13, pale, FLAT)
    g.path('M380 160 Q400 220 380 310 H440 V160 Z', deep, FLAT)
    g.line([[CX, 176], [CX, 310]], INK, 4, { alpha: 0.3 })
  })

  g.rect(84, 344, 312, 56, 14, deep)
  for (const x of [82, 240]) cushion(g, x, 298, 158, 58, pale)
  for (const x of [28, 368]) arm(g, x, 236, 84, 168, 38, main, pale)

  g.at(146, 270, () => {
    g.rect(-34, -32, 68, 64, 16, C.yellow)
    g.circle(0, 0, 6, C.goldDark, { lw: 3.5 })
  }, { rot: -0.2 })
}

function foot(g: Pen, x: number) {
  g.poly([[x - 20, 392], [x + 20, 392], [x + 13, GROUND], [x - 13, GROUND]], C.woodDark)
}

/** Lit along its top, and sunk a little into the shade at its foot. */
function cushion(g: Pen, x: number, y: number, w: number, h: number, color: string) {
  panel(g, x, y, w, h, 0.38 * h, color, () => {
    g.rect(x, y + 0.68 * h, w, h, 0, darker(color, 0.09), FLAT)
    g.rect(x + 22, y + 9, w - 44, 8, 4, C.white, wash(0.35))
  })
}

/** A padded arm seen from its end. */
function arm(g: Pen, x: number, y: number, w: number, h: number, radius: number, color: string, sheen: string) {
  panel(g, x, y, w, h, radius, color, () => {
    g.rect(x + 0.74 * w, y, w, h, 0, darker(color, 0.09), FLAT)
    g.ellipse(x + w / 2, y + 27, 0.3 * w, 14, sheen, FLAT)
    g.line([[x + 16, y + 58], [x + w / 2, y + 70], [x + w - 16, y + 58]], INK, 4, { smooth: true, alpha: 0.3 })
  })
}
