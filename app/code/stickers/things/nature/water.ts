// Water and the ways across it: a pond, stepping stones and a footbridge.
import { C, CX, darker, FLAT, INK, type Pen, type Point, plank, rounded, shaped, swept, tuft, wash } from '../kit'
import { NUT_BROWN, SANDSTONE } from './props'

const DEEP_WATER = '#3fb0f0'

export function pond(g: Pen) {
  g.limb([[86, 290], [80, 220], [48, 184]], 7, C.leaf, { lw: 4.5 })
  g.limb([[134, 280], [142, 222], [174, 196]], 7, C.leaf, { lw: 4.5 })
  bulrush(g, 96, 124, 102)
  bulrush(g, 124, 168, 120)

  const bank: Point[] = [
    [30, 334], [62, 282], [140, 254], [240, 244], [340, 254], [420, 284],
    [452, 336], [408, 388], [300, 411], [178, 410], [72, 386],
  ]
  g.blob(bank, C.leaf)
  rounded(g, bank.map(([x, y]): Point => [CX + 0.88 * (x - CX), 330 + 0.8 * (y - 330)]), C.water, () => {
    g.ellipse(CX, 392, 190, 26, DEEP_WATER, wash(0.6))
    for (const [x, y] of [[104, 338], [340, 304], [232, 360]]) {
      g.line([[x - 20, y], [x, y + 5], [x + 20, y]], C.waterLight, 5, { smooth: true })
    }
  })

  lilyPad(g, 178, 322, 36, 16)
  lilyPad(g, 316, 342, 34, 15)
  lilyPad(g, 254, 286, 24, 11)
  for (const side of [-1, 1]) g.ellipse(168 + 11 * side, 310, 8, 16, C.rose, { lw: 4, rot: 0.7 * side })
  g.ellipse(168, 305, 8, 16, C.rose, { lw: 4 })
  g.circle(168, 318, 5.5, C.gold, { lw: 3 })

  g.ellipse(418, 342, 22, 15, C.rock, { lw: 4.5 })
  g.ellipse(396, 364, 16, 11, C.rockLight, { lw: 4.5 })
}

function bulrush(g: Pen, x: number, top: number, foot: number) {
  g.limb([[foot, 290], [x, 230], [x, top + 40]], 6, C.leafDark, { lw: 4.5 })
  g.line([[x, top], [x, top - 16]], INK, 4.5)
  g.rect(x - 9, top, 18, 50, 9, NUT_BROWN, { lw: 5 })
}

function lilyPad(g: Pen, x: number, y: number, rx: number, ry: number) {
  const notch = `M${x} ${y} L${x + 0.98 * rx} ${y + 0.1 * ry} A${rx} ${ry} 0 1 1 ${x + 0.8 * rx} ${y - 0.6 * ry} Z`
  g.path(notch, C.leafDark, { lw: 4.5 })
}

/** The top of a flat stone that reaches 1 from its middle: clockwise from the left, the fifth point at the right. */
const WORN_STONE = [[-1, 0.1], [-0.72, -0.7], [-0.1, -1.1], [0.66, -0.8], [1, -0.1], [0.62, 0.8], [-0.4, 1]]

export function steppingStones(g: Pen) {
  const bank: Point[] = [[18, 356], [70, 300], [CX, 282], [410, 300], [462, 356], [412, 408], [CX, 418], [68, 408]]
  g.blob(bank, C.leaf)
  // The stream flows from bank to bank behind and in front of the stones, which lead across it.
  const stream = `M30 356 Q64 300 128 300 Q180 284 240 292 Q310 284 356 302 Q420 304 450 356
    Q420 400 350 396 Q290 412 232 402 Q160 412 120 396 Q60 398 30 356 Z`
  shaped(g, stream, C.water, () => {
    g.ellipse(CX, 410, 220, 34, DEEP_WATER, wash(0.6))
    for (const [x, y] of [[150, 312], [300, 306], [96, 388], [214, 392], [330, 386]]) {
      g.path('M0 0 Q9 -8 18 0 Q27 8 36 0', null, { x, y, lw: 4.5, ink: C.white })
    }
  }, { lw: 5 })
  for (const [x, y, size] of [[40, 326, 1.2], [74, 306, 0.8], [438, 326, 1.3], [404, 306, 0.8]]) tuft(g, x, y, size)

  const stones: [x: number, y: number, rx: number, color: string][] = [
    [188, 328, 36, C.rockLight], [386, 330, 34, C.rock], [92, 354, 40, C.rock], [288, 356, 41, SANDSTONE],
  ]
  for (const [i, [x, y, rx, color]] of stones.entries()) {
    g.ellipse(x, y + 17, rx + 12, 17, C.white, wash(0.75)) // foam
    const across = i % 2 ? -rx : rx
    const slab = (dy: number) => WORN_STONE.map(([u, v]): Point => [x + u * across, y + dy + 17 * v])
    rounded(g, [...slab(0).slice(0, 5), ...slab(15).slice(4), slab(15)[0]], darker(color, 0.16), () => {
      g.blob(slab(0), color, FLAT)
    })
    g.shine(x - 0.35 * rx, y - 4, 0.3 * rx, 4, -0.15, 0.5)
  }
}

export function bridge(g: Pen) {
  const under = (t: number) => swept([76, 420], [CX, 196], [404, 420], t)
  const overDeck = (t: number, height: number): Point => {
    const [x, y] = swept([24, 404], [CX, 120], [456, 404], t)
    return [x, y - height]
  }
  const rail = (height: number) => [0.06, 0.2, 0.36, 0.5, 0.64, 0.8, 0.94].map(t => overDeck(t, height))

  shaped(g, 'M24 420 V404 Q240 120 456 404 V420 H404 Q240 196 76 420 Z', C.wood, () => {
    g.path('M76 430 Q240 206 404 430', null, { lw: 34, ink: C.woodDark })
    for (let i = 1; i < 16; i++) g.line([overDeck(i / 16, 0), under(i / 16)], INK, 3.5, { alpha: 0.3 })
  })

  const post = (t: number) => {
    const [x, top] = overDeck(t, 76)
    plank(g, x - 10, top, 20, 86, C.woodDark, { grain: false })
  }
  g.limb(rail(34), 7, C.woodLight, { lw: 5 })
  for (const t of [0.275, 0.5, 0.725]) post(t)
  g.limb(rail(70), 12, C.woodLight, { lw: 6 })
  for (const t of [0.05, 0.95]) {
    post(t)
    g.circle(...overDeck(t, 84), 12, C.woodDark, { lw: 6 })
  }
}
