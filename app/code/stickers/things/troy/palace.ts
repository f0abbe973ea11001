// The furniture of King Priam's hall: a fire bowl on three legs, and his throne.
import {
  around, BRONZE, BRONZE_DARK, C, CX, darker, FLAT, flame, glow, INK, type Lump, lionPaw, meander, panel, type Pen, type Point,
  polar, puff, roundShade, shaped, wash,
} from '../kit'
import { PURPLE, ringHandle } from './props'

const VELVET = '#c8323f'

export function fireBowl(g: Pen) {
  glow(g, CX, 150, 140, '#ffe36e', 0.32)

  g.limb([[160, 318], [CX, 334], [320, 318]], 9, BRONZE_DARK, { lw: 5 })
  for (const side of [-1, 1, 0]) {
    g.limb([[CX + 62 * side, side ? 240 : 250], [CX + 92 * side, 330], [CX + 128 * side, 400]], 16, BRONZE)
    lionPaw(g, CX + 132 * side, 418, 0.8)
  }

  g.ellipse(CX, 196, 124, 22, BRONZE_DARK)
  g.ellipse(CX, 198, 108, 14, '#5a3a2a', FLAT)
  flame(g, 164, 212, 118, { lean: -16 })
  flame(g, 308, 212, 132, { lean: 18 })
  flame(g, CX, 214, 196, { lean: 10 })

  shaped(g, 'M116 196 Q122 264 240 266 Q358 264 364 196 Q240 236 116 196 Z', BRONZE, outline => {
    roundShade(g, outline, 46, BRONZE_DARK, 0.45)
    g.shine(150, 226, 8, 18, -0.4, 0.5)
    meander(g, 150, 232, 180, 14, 7, darker(BRONZE_DARK, 0.2))
  })
  for (const x of [136, 344]) ringHandle(g, x, 176, 20, 8)

  for (const [x, y, r] of [[176, 70, 8], [268, 26, 6]]) g.circle(x, y, r, C.orange, { lw: 2.5 })
  for (const [x, y, r] of [[314, 52, 7], [196, 22, 6]]) g.circle(x, y, r, C.yellow, { lw: 2.5 })
}

export function throne(g: Pen) {
  highBack(g)
  g.rect(172, 186, 136, 104, 28, VELVET)
  g.line([[192, 200], [288, 200]], C.white, 5, { alpha: 0.3 })
  for (const x of [132, 348]) lionArm(g, x)

  g.rect(120, 270, 240, 38, 16, VELVET)
  g.line([[134, 276], [346, 276]], C.gold, 4)
  g.mirror(CX, () => {
    g.limb([[348, 334], [358, 366], [348, 398]], 26, C.wood)
    lionPaw(g, 348, 418)
  })
  panel(g, 108, 300, 264, 36, 8, C.wood, () => meander(g, 122, 308, 236, 18, 9, C.gold))

  footstool(g)
}

function highBack(g: Pen) {
  panel(g, 142, 74, 196, 226, [46, 46, 6, 6], C.wood, () => {
    g.rect(300, 60, 50, 260, 0, C.woodDark, wash(0.4))
    g.rect(162, 94, 156, 200, [34, 34, 4, 4], null, { lw: 5, ink: C.gold })
  })

  const petal = () => g.ellipse(0, -30, 11, 30, C.gold, { lw: 4.5 })
  for (const rot of [-0.84, -0.42, 0, 0.42, 0.84]) g.at(CX, 76, petal, { rot })
  g.circle(CX, 76, 14, C.goldDark, { lw: 4.5 })

  const scroll: Point[] = [[332, 96], [340, 90], [338, 102], [324, 100], [326, 84], [344, 82]]
  g.mirror(CX, () => {
    g.circle(332, 96, 22, C.gold, { lw: 5 })
    g.line(scroll, C.goldDark, 4, { smooth: true })
  })

  g.star(CX, 146, 32, 18, 8, C.gold, { lw: 4.5 })
  g.circle(CX, 146, 13, VELVET, { lw: 4 })
}

function lionArm(g: Pen, x: number) {
  g.rect(x - 20, 222, 40, 96, 10, C.woodDark)
  g.rect(x - 38, 207, 76, 26, 11, C.wood)

  const mane = around(9).map((a): Lump => [...polar(x, 214, 17, a), 9])
  puff(g, mane, C.goldDark, { lw: 4.5 })
  g.circle(x, 214, 16, C.gold, { lw: 3 })
  g.ellipse(x, 221, 8, 6, C.goldDark, FLAT)
  g.poly([[x - 3, 216], [x + 3, 216], [x, 219]], INK, { lw: 2 })
  g.path('M-5 223 Q-1 225 0 219 Q1 225 5 223', null, { x, lw: 2 })
  for (const eye of [x - 6, x + 6]) g.circle(eye, 210, 2.5, INK, FLAT)
}

function footstool(g: Pen) {
  for (const x of [196, 284]) {
    g.rect(x - 7, 394, 14, 16, 0, C.wood, { lw: 4.5 })
    g.at(x, 418, () => lionPaw(g, 0, 0), { s: 0.65 })
  }
  g.rect(178, 366, 124, 34, 9, C.wood)
  meander(g, 190, 376, 100, 14, 4, C.gold)
  g.rect(184, 347, 112, 21, 10, PURPLE)
}
