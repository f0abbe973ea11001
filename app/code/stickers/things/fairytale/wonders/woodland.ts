// What is carried through the woods, or lost there: a basket for grandmother, a golden ball, the dwarfs' cart.
import {
  C, CX, cut, darker, FLAT, gem, glow, oval, type Pen, type Point, posy, shaped, strip, twinkles, wash, wicker,
} from '../../kit'
import { CANDLELIGHT, creases } from '../props'

export function goodiesBasket(g: Pen) {
  g.limb([[100, 286], [108, 140], [CX, 66], [372, 140], [380, 286]], 18, C.wood)

  g.at(322, 240, () => {
    g.rect(-10, -134, 20, 30, 4, C.woodLight, { lw: 5 }) // cork
    g.path('M-26 0 V-52 Q-26 -72 -12 -80 V-112 H12 V-80 Q26 -72 26 -52 V0 Z', C.leafDark)
    g.shine(-13, -54, 4, 14, 0.1, 0.45)
  }, { rot: 0.24 })
  flower(g, 150, [112, 152], C.pink, C.gold)
  flower(g, 164, [160, 124], C.yellow, C.orange)
  flower(g, 176, [206, 150], C.blue, C.gold)

  const basket = 'M80 282 H400 C398 360 380 414 330 414 H150 C100 414 82 360 80 282 Z'
  shaped(g, basket, C.woodLight, () => wicker(g, 62, 290, 360, 132, 36, 22))
  g.rect(66, 268, 348, 30, 14, C.wood)

  const cloth = 'M84 276 C110 154 370 154 396 276 L410 316 Q364 310 338 352 Q284 322 238 364 '
    + 'Q192 320 136 348 Q114 310 70 316 Z'
  shaped(g, cloth, C.red, () => {
    g.ellipse(330, 330, 90, 60, darker(C.red, 0.1), FLAT)
    for (let row = 0; row < 6; row++) {
      for (let x = row % 2 ? 94 : 70; x < 420; x += 48) g.circle(x, 200 + 30 * row, 7.5, C.white, FLAT)
    }
    creases(g, 'M238 364 L232 250 M338 352 L320 262 M136 348 L150 258', 0.25)
  })
}

function flower(g: Pen, foot: number, head: Point, color: string, heart: string) {
  g.limb([[foot, 240], head], 5, C.leafDark, { lw: 4 })
  posy(g, ...head, 23, color, { heart, lw: 4 })
}

export function goldenBall(g: Pen) {
  // The near half of a ring that lies round the ball.
  const band = Array.from({ length: 25 }, (_, i): Point => {
    const angle = (Math.PI * i) / 24
    return [176 * Math.cos(angle), 4 + 52 * Math.sin(angle)]
  })
  oval(g, CX, 244, 158, 158, C.goldDark, () => {
    g.circle(218, 220, 152, C.gold, FLAT)
    g.at(CX, 244, () => {
      strip(g, band, 34, C.goldLight, 5)
      for (const i of [6, 9, 12, 15, 18]) g.star(...band[i], 13, 5.5, 5, C.goldDark, FLAT)
    }, { rot: -0.2 })
  })
  g.shine(168, 154, 40, 19, -0.7, 0.7)
  g.shine(122, 210, 8, 16, 0.3, 0.6)
  twinkles(g, [[410, 84, 20], [66, 120, 14], [430, 330, 12, C.goldLight]])
}

export function jewelCart(g: Pen) {
  for (let x = 60; x <= 364; x += 76) g.rect(x, 406, 34, 12, 4, C.woodDark, { lw: 4.5 })
  g.rect(34, 400, 412, 11, 5, C.metalDark, { lw: 5 })

  g.limb([[286, 236], [358, 88]], 13, C.wood) // pickaxe
  g.at(360, 84, () => {
    g.path('M-88 28 Q0 -58 88 28 Q0 -8 -88 28 Z', C.metal)
    g.rect(-13, -20, 26, 32, 6, C.metalDark, { lw: 5 })
  }, { rot: 0.45 })

  const jewels = [
    [176, 178, 30, C.purple], [240, 162, 34, C.red], [304, 178, 30, C.teal],
    [144, 216, 30, C.yellow], [208, 208, 32, C.blue], [272, 206, 32, C.green], [336, 216, 30, C.pink],
    [176, 242, 28, C.red], [240, 240, 30, C.purple], [304, 242, 28, C.orange],
  ] as const
  for (const [x, y, s, color] of jewels) gem(g, x, y, s, color, 5)

  cut(g, [[84, 244], [396, 244], [368, 368], [112, 368]], C.wood, () => {
    creases(g, 'M84 288 H396 M84 330 H396')
    g.poly([[340, 240], [400, 240], [372, 372], [340, 372]], C.woodDark, wash(0.45))
    for (const x of [138, 318]) g.rect(x, 236, 24, 140, 0, C.metalDark, { lw: 4.5 })
  })
  g.rect(74, 232, 332, 28, 9, C.metalDark)
  for (const x of [100, 150, 240, 330, 380]) g.circle(x, 246, 4.5, C.metalLight, FLAT)
  for (const x of [164, 316]) {
    g.circle(x, 376, 28, '#5b6677')
    g.circle(x, 376, 11, C.metal, { lw: 4.5 })
  }

  minersLantern(g)
  twinkles(g, [[120, 150, 16], [226, 108, 13], [100, 208, 9]])
}

function minersLantern(g: Pen) {
  g.limb([[402, 248], [428, 240], [428, 266]], 5, C.metalDark, { lw: 4 })
  glow(g, 428, 300, 38, CANDLELIGHT, 0.55)
  g.rect(416, 274, 24, 46, 7, CANDLELIGHT, { lw: 4.5 })
  g.ellipse(428, 300, 5, 9, C.orange, FLAT)
  for (const y of [264, 316]) g.rect(411, y, 34, 13, 5, C.metalDark, { lw: 4.5 })
}
