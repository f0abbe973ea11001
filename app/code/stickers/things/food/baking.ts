// Fresh from the oven: a pie, a loaf and a pizza.
import {
  C, type Ctx, CX, FLAT, H, INK, type Lump, leaf, type Pen, type Point, polar, puff, rounded, shaped, TAU,
  traceMound, W, wash,
} from '../kit'
import { BUN, SLASH } from './props'

const CHEESE = '#ffd75e'

export function pie(g: Pen) {
  shaped(g, 'M76 306 H404 L362 401 Q356 414 342 414 H138 Q124 414 118 401 Z', C.metal, () => {
    g.rect(70, 338, 340, 16, 0, C.metalLight, FLAT)
    g.poly([[346, 300], [410, 300], [370, 420], [314, 420]], C.metalDark, wash(0.5))
  })

  const dome: Point[] = [[66, 306], [96, 234], [160, 184], [240, 168], [320, 184], [384, 234], [414, 306]]
  shaped(g, ctx => traceMound(ctx, dome), '#e9a94f', () => {
    g.ellipse(166, 210, 58, 15, '#f7cf86', { lw: 0, rot: -0.42 })
    g.path('M330 170 Q384 280 200 306 H430 V170 Z', '#d18f3a', wash(0.6))
  })
  for (const side of [-1, 0, 1]) {
    g.ellipse(CX + 62 * side, side ? 240 : 224, 9, 25, '#b3243c', { lw: 4.5, rot: 0.5 * side })
  }

  const crimps = Array.from({ length: 10 }, (_, i): Lump => [72 + 37.3 * i, 304, 23])
  puff(g, crimps, '#f2bd62')
  for (const [x, y] of crimps) g.shine(x - 5, y - 8, 8, 4.5, -0.5, 0.5)
}

export function loaf(g: Pen) {
  const outline: Point[] = [
    [214, 204], [302, 220], [366, 272], [388, 346], [362, 398], [294, 412],
    [214, 414], [134, 412], [66, 398], [40, 346], [62, 272], [126, 220],
  ]
  rounded(g, outline, '#dd9a4a', () => {
    g.path('M24 344 Q214 410 404 332 V430 H24 Z', '#c07c33', FLAT)
    g.ellipse(130, 250, 62, 19, '#f0b96a', { lw: 0, rot: -0.5 })
  })
  for (const x of [126, 204, 282]) g.ellipse(x, 292, 16, 50, SLASH, { lw: 4.5, rot: 0.55 })

  const slice = 'M-48 0 Q-60 0 -58 -14 L-50 -60 C-84 -78 -58 -128 0 -126 C58 -128 84 -78 50 -60 L58 -14 Q60 0 48 0 Z'
  g.at(374, 416, () => {
    shaped(g, slice, '#fbe6bd', outline => {
      g.path(outline, null, { lw: 24, ink: '#c07c33' })
      for (const [x, y] of [[-20, -86], [14, -96], [26, -58], [-8, -48], [-28, -30], [14, -24]]) {
        g.ellipse(x, y, 5, 3.5, '#ecc98f', FLAT)
      }
    })
  }, { rot: 0.06 })
}

export function pizza(g: Pen) {
  const [x, y, R] = [228, 214, 172]
  const sixth = TAU / 6
  const [from, to] = [0.2, 0.2 + sixth]
  const traceSlice = (ctx: Ctx, tip: Point, r: number) => {
    ctx.moveTo(...tip)
    ctx.arc(...tip, r, from, to)
    ctx.closePath()
  }

  const allButTheSlice = (ctx: Ctx) => {
    ctx.rect(0, 0, W, H)
    traceSlice(ctx, [x, y], R + 30)
  }
  g.clip(allButTheSlice, () => {
    pizzaTop(g, x, y, R)
    for (let i = 1; i <= 4; i++) g.line([[x, y], polar(x, y, R - 26, to + i * sixth)], INK, 3.5, { alpha: 0.3 })
    g.circle(x, y, R)
  }, 'evenodd')
  g.line([polar(x, y, R, to), [x, y], polar(x, y, R, from)], INK, g.lw)

  const tip = polar(x, y, 28, from + sixth / 2)
  shaped(g, ctx => traceSlice(ctx, tip, R), null, () => pizzaTop(g, ...tip, R))
}

/** A whole pizza from above, without its outline. */
function pizzaTop(g: Pen, x: number, y: number, R: number) {
  const melted = [[-30, 40, 30], [70, -66, 24], [-96, -50, 22], [44, 104, 20]]
  const pepperoni = [[-72, -78], [44, -92], [-110, 8], [-8, -8], [106, -26], [-58, 90], [18, 106], [90, 64]]
  const spots = [[-8, -6, 4], [9, 4, 3.5], [-2, 11, 3]]
  const basil = [
    [-36, -46, 0.4], [60, 14, -1.1], [-70, 44, 2.2], [26, -44, 2.8], [-112, -44, -0.6], [50, 86, 0.9], [118, 22, 1.9],
  ]
  const olives = [[-24, 62], [84, -70], [-128, 58], [8, -116]]

  g.at(x, y, () => {
    g.circle(0, 0, R, BUN, FLAT)
    g.circle(0, 0, R - 22, '#e8452c', FLAT)
    g.circle(0, 0, R - 29, CHEESE, FLAT)
    for (const [dx, dy, r] of melted) g.circle(dx, dy, r, '#ffe690', FLAT)
    for (const [dx, dy] of pepperoni) {
      g.circle(dx, dy, 25, '#d8392b', { lw: 4.5 })
      for (const [across, down, r] of spots) g.circle(dx + across, dy + down, r, '#a8241c', FLAT)
    }
    for (const [dx, dy, rot] of basil) leaf(g, dx, dy, 30, rot, C.leaf, { lw: 3.5, vein: false })
    for (const [dx, dy] of olives) {
      g.circle(dx, dy, 10, C.night, FLAT)
      g.circle(dx, dy, 4, CHEESE, FLAT)
    }
  })
}
