// Sweet treats: a birthday cake, an ice cream, a lollipop and cookies.
import {
  bite, C, CX, cut, FLAT, flame, GROUND, glow, INK, type Lump, oval, type Pen, type Point, panel, polar, puff, TAU,
  wash,
} from '../kit'
import { CRUMB, traceDrips } from './props'

const DOUGH = '#dba35c'
const BROWNED = '#c68a44'
const SHADED_SCOOP = '#f87fb9'

const CANDLES: [x: number, color: string][] = [
  [160, C.blue], [200, C.yellow], [240, C.green], [280, C.orange], [320, C.purple],
]

export function birthdayCake(g: Pen, look: string) {
  const lit = look === 'lit'
  if (lit) for (const [x] of CANDLES) glow(g, x, 88, 30, '#ffe36e', 0.55)

  g.ellipse(CX, 402, 204, 20, C.white)

  g.rect(74, 276, 332, 126, 16, C.rose)
  const sweets = [C.yellow, C.blue, C.white, C.green]
  for (let i = 0; i < 8; i++) g.circle(100 + 40 * i, 378, 8, sweets[i % 4], { lw: 3.5 })
  const lowerDrips: Point[] = [[100, 328], [148, 354], [195, 326], [243, 356], [291, 330], [338, 350], [386, 327]]
  g.path(ctx => traceDrips(ctx, 70, 410, 270, 298, lowerDrips), CRUMB)

  g.rect(128, 172, 224, 104, 14, CRUMB)
  for (let i = 0; i < 5; i++) g.heart(160 + 40 * i, 257, 18, C.pink, { lw: 3 })

  for (const [x, color] of CANDLES) {
    const stripes = () => {
      for (let y = 130; y < 190; y += 22) g.line([[x - 8, y], [x + 8, y - 12]], C.white, 6)
    }
    panel(g, x - 8, 112, 16, 72, 5, color, stripes, { lw: 5 })
    g.line([[x, 112], [x, 100]], INK, 3.5)
  }
  const upperDrips: Point[] = [[150, 216], [188, 234], [225, 214], [263, 236], [300, 218], [338, 228]]
  g.path(ctx => traceDrips(ctx, 124, 356, 166, 192, upperDrips, 13), C.rose)

  if (lit) for (const [x] of CANDLES) flame(g, x, 104, 44, { lw: 4.5 })
}

export function iceCream(g: Pen) {
  cut(g, [[164, 258], [316, 258], [244, GROUND], [236, GROUND]], '#e9b266', () => {
    g.mirror(CX, () => {
      for (let x = 80; x < 320; x += 30) g.line([[x, 250], [x + 110, 430]], '#c98a3c', 4.5)
    })
  })

  const strawberry: Lump[] = [
    [CX, 202, 80], [182, 252, 21], [212, 266, 21], [249, 271, 21], [282, 260, 21], [308, 244, 17],
  ]
  puff(g, strawberry, C.rose, { inside: () => g.circle(286, 236, 62, '#f070ad', wash(0.5)) })
  const drip = 'M251 292 Q257 292 257 304 A7 7 0 0 0 271 304 Q269 290 272 277'
  g.path(`${drip} L266 269 L254 276 Z`, SHADED_SCOOP, FLAT) // opens the scoop's outline
  g.path(drip, null, { lw: 4.5 })
  g.shine(186, 204, 9, 18, 0.2, 0.5)

  g.circle(CX, 54, 18, C.red, { lw: 5 }) // cherry
  g.shine(233, 47, 5, 3.5, -0.6, 0.7)
  g.path('M242 38 Q246 20 266 16', null, { lw: 4.5 })

  const vanilla: Lump[] = [[CX, 124, 62], [198, 166, 17], [226, 177, 17], [256, 177, 17], [284, 166, 16]]
  puff(g, vanilla, '#fff3c9', { inside: () => g.circle(280, 150, 44, '#f3dc98', wash(0.6)) })
  const sprinkles = [
    [212, 98, -0.7], [244, 84, 0.3], [272, 104, 1.1],
    [200, 130, 1.2], [238, 118, -0.3], [274, 140, -0.8], [230, 150, 0.6],
  ]
  const colors = [C.red, C.blue, C.green, C.purple, C.orange]
  for (const [i, [x, y, rot]] of sprinkles.entries()) {
    g.line([polar(x, y, -7, rot), polar(x, y, 7, rot)], colors[i % 5], 6)
  }
}

export function lollipop(g: Pen) {
  const [y, R] = [166, 146]
  g.limb([[CX, 302], [CX, 412]], 14, C.white)

  const spiral = Array.from({ length: 111 }, (_, i) => polar(CX, y, 4 + (i / 110) * (R + 16), (i / 110) * TAU * 2.75))
  oval(g, CX, y, R, R, C.pink, () => {
    g.line(spiral, C.white, 25, { smooth: true })
    g.shine(CX - 82, y - 102, 30, 8, -0.68, 0.6)
  })

  g.mirror(CX, () => g.poly([[CX, 344], [CX - 46, 322], [CX - 46, 366]], C.blue, { lw: 5.5 }))
  g.circle(CX, 344, 10, '#2f95d6', { lw: 5 })
}

export function cookies(g: Pen) {
  cookie(g, 164, 198, 96, [
    [-0.56, 0.02, 1], [-0.1, -0.2, 1.1], [0.14, -0.62, 0.85], [0.44, -0.16, 0.9], [-0.42, 0.42, 0.8],
  ])
  cookie(g, 320, 194, 92, [
    [-0.38, -0.12, 0.9], [0.06, -0.56, 1], [0.56, -0.22, 0.8], [0.1, 0.02, 1.1], [0.42, 0.46, 0.9],
  ])
  cookie(g, 232, 306, 106, [
    [-0.6, -0.06, 1], [-0.04, -0.6, 0.9], [0.46, -0.38, 1.1], [-0.12, -0.12, 0.8],
    [0.34, 0.12, 1], [-0.38, 0.42, 1.1], [0.12, 0.58, 0.85],
  ])
  bite(g, ctx => ctx.arc(232, 306, 106 + g.lw / 2, 0, TAU), [[336, 326, 26], [328, 366, 26], [304, 398, 24]])

  g.circle(376, 392, 7, DOUGH, { lw: 3.5 })
  g.circle(398, 410, 5, DOUGH, { lw: 3 })
  g.circle(358, 414, 4.5, BROWNED, { lw: 3 })
}

/** A chocolate chip: how far it lies from the middle, in radii of its cookie, and how large it is. */
type Chip = readonly [across: number, down: number, size: number]

function cookie(g: Pen, x: number, y: number, r: number, chips: readonly Chip[]) {
  oval(g, x, y, r, r, BROWNED, () => {
    g.circle(x - 0.06 * r, y - 0.1 * r, 0.96 * r, DOUGH, FLAT)
    for (const [i, [across, down, s]] of chips.entries()) {
      g.ellipse(x + across * r, y + down * r, 14 * s, 10.5 * s, '#5a3520', { lw: 3.5, rot: 1.3 * i })
    }
  })
  g.shine(x - 0.44 * r, y - 0.52 * r, 0.2 * r, 0.08 * r, -0.6, 0.45)
}
