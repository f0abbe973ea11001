// Fruit: an apple, a wedge of watermelon and a bunch of bananas.
import { C, type Ctx, CX, FLAT, INK, leaf, type Pen, polar, shaped, wash } from '../kit'

export function apple(g: Pen) {
  g.limb([[242, 170], [246, 120], [262, 94]], 9, C.trunkDark, { lw: 5 })
  leaf(g, 252, 128, 92, -0.45)

  const outline = `M240 162 C296 118 396 146 396 254 C396 336 340 407 286 407 Q260 407 240 402
    Q220 407 194 407 C140 407 84 336 84 254 C84 146 184 118 240 162 Z`
  shaped(g, outline, C.red, () => {
    g.path('M370 150 C380 290 320 396 150 400 V420 H410 V150 Z', '#d92f45', wash(0.7))
    g.shine(142, 224, 20, 44, 0.4, 0.42)
  })
  g.line([[212, 170], [CX, 183], [268, 170]], INK, 5, { smooth: true })
}

export function watermelon(g: Pen) {
  const tip = 62
  const down = Math.PI / 2
  const wedge = (from: number, to: number, r: number) => (ctx: Ctx) => {
    ctx.moveTo(CX, tip)
    ctx.arc(CX, tip, r, down + from, down + to)
    ctx.closePath()
  }
  shaped(g, wedge(-0.6, 0.6, 344), '#2fa84f', () => {
    g.circle(CX, tip, 324, '#e9f7d0', FLAT)
    g.circle(CX, tip, 310, '#ff4d5e', FLAT)
    g.path(wedge(-0.7, -0.36, 310), '#e83a52', wash(0.5))
  })

  const pips = [
    [150, -0.24], [150, 0.12],
    [214, -0.36], [218, -0.02], [214, 0.34],
    [274, -0.48], [278, -0.17], [277, 0.14], [274, 0.44],
  ]
  for (const [far, rot] of pips) {
    const [x, y] = polar(CX, tip, far, down + rot)
    g.ellipse(x, y, 7, 11.5, '#33202a', { lw: 0, rot })
    g.circle(x - 2, y - 4, 2, C.white, wash(0.7))
  }
  g.shine(196, 212, 9, 44, 0.24, 0.3)
}

export function bananas(g: Pen) {
  for (const [rot, color] of [[-0.78, '#f2c21f'], [-0.46, C.gold], [-0.12, '#ffdc5e']] as const) {
    g.at(176, 78, () => banana(g, color), { rot })
  }
  g.rect(152, 50, 44, 46, 11, '#8a6a2b')
}

/** Hangs straight down from its stalk. */
function banana(g: Pen, color: string) {
  const crescent = `M-14 0 Q-14 26 -24 40 C-52 70 -66 108 -66 158 C-66 250 -20 306 38 316 L48 298
    C26 262 4 222 4 156 C4 100 14 64 12 0 Z`
  shaped(g, crescent, color, () => g.path('M-4 40 C-50 110 -50 250 40 306', null, { lw: 3.5, alpha: 0.25 }))
  g.path('M34 314 L45 295 L58 306 Q58 318 49 321 Z', '#5a4020', { lw: 4.5 })
}
