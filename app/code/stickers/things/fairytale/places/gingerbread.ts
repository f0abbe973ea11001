// The gingerbread house, with its roof of icing and the sweets in its garden.
import {
  around, C, CX, curve, darker, FLAT, GROUND, INK, knob, type Pen, type Point, panel, polar, shaped, type Tracer, wash,
} from '../../kit'

const GINGERBREAD = '#c97c3f'
const CHOCOLATE = '#6b3a1f'
const ICING = '#ffffff'

const ROOF_SWEETS = [
  [240, 132, 13, C.red],
  [204, 172, 12, C.teal], [276, 170, 12, C.yellow],
  [168, 214, 13, C.pink], [240, 206, 14, C.green], [312, 214, 13, C.purple],
  [128, 242, 11, C.orange], [352, 243, 11, C.blue], [240, 250, 11, C.red],
] as const

/** From right to left: the middle of each drip, and how low it hangs. */
const DRIPS: Point[] = [
  [396, 288], [357, 278], [318, 294], [279, 280], [240, 296], [201, 280], [162, 290], [123, 280], [84, 290],
]

const icedRoof: Tracer = ctx => {
  ctx.moveTo(56, 266)
  ctx.lineTo(CX, 90)
  ctx.lineTo(424, 266)
  for (const [x, low] of DRIPS) {
    ctx.arc(x + 19.5, 270, 7.5, x === DRIPS[0][0] ? -Math.PI / 2 : 0, Math.PI, true)
    ctx.arc(x, Math.max(270, low - 12), 12, 0, Math.PI)
  }
  ctx.arc(64.5, 270, 7.5, 0, -Math.PI / 2, true)
  ctx.closePath()
}

export function drawGingerbread(g: Pen) {
  panel(g, 316, 112, 40, 100, 8, C.white, () => {
    for (let y = 112; y <= 172; y += 15) g.poly([[310, y + 16], [362, y], [362, y + 8], [310, y + 24]], C.red, FLAT)
  }, { lw: 6 })

  panel(g, 104, 246, 272, 174, 4, GINGERBREAD, () => {
    g.rect(330, 246, 50, 174, 0, darker(GINGERBREAD, 0.1), FLAT)
    for (const [x, y] of [[126, 384], [168, 404], [314, 374], [356, 396], [120, 300], [320, 404]]) {
      g.circle(x, y, 3.5, darker(GINGERBREAD, 0.25), FLAT)
    }
  })
  for (const x of [142, 338]) icedWindow(g, x, 332)

  panel(g, 202, 312, 76, 108, [38, 38, 3, 3], CHOCOLATE, () => {
    g.path('M227 312 V420 M253 312 V420 M202 350 H278 M202 386 H278', null, { lw: 5, ink: darker(CHOCOLATE, 0.2) })
    g.rect(210, 330, 10, 80, 5, C.white, wash(0.2))
  })
  g.heart(CX, 338, 24, C.pink, { lw: 4 })

  shaped(g, icedRoof, ICING, () => g.poly([[CX, 80], [470, 310], [313, 310]], '#eef4ff', FLAT))
  for (const [x, y, r, color] of ROOF_SWEETS) knob(g, x, y, r, color, 4)

  g.mirror(CX, () => candyStick(g, [[188, GROUND - 10], [188, 336], [190, 310], [203, 299], [216, 310]], 14))
  lollipop(g)
  gumdrop(g, 58, GROUND, C.green)
  gumdrop(g, 90, GROUND, C.red)
  gumdrop(g, 74, 392, C.yellow)
}

function icedWindow(g: Pen, x: number, y: number) {
  const sweets = [C.pink, C.teal, C.yellow, C.red]
  g.circle(x, y, 31, ICING, { lw: 5.5 })
  g.circle(x, y, 21, '#fff1a8', { lw: 4.5 })
  g.line([[x - 21, y], [x + 21, y]], INK, 5)
  g.line([[x, y - 21], [x, y + 21]], INK, 5)
  for (const [i, angle] of around(8, 0).entries()) g.circle(...polar(x, y, 31, angle), 4.5, sweets[i % 4], { lw: 2.5 })
}

function candyStick(g: Pen, points: readonly Point[], width: number) {
  g.limb(points, width, C.white, { lw: 5 })
  g.line(curve(points), C.red, width, { cap: 'butt', dash: [0.7 * width, 0.7 * width] })
}

function lollipop(g: Pen) {
  g.limb([[434, GROUND - 6], [434, 326]], 9, C.white, { lw: 5 })
  g.circle(434, 312, 30, C.pink)
  g.path('M434 313 a4.5 4.5 0 0 0 0 -9 a10 10 0 0 0 0 20 a15.5 15.5 0 0 0 14 -24', null, { lw: 5.5, ink: C.white })
}

function gumdrop(g: Pen, x: number, foot: number, color: string) {
  g.path('M-17 0 Q-17 -34 0 -34 Q17 -34 17 0 Z', color, { x, y: foot, lw: 5 })
  g.shine(x - 6, foot - 22, 4, 6, -0.4, 0.6)
}
