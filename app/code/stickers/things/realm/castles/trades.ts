// Where the town works: a stall at the market, and the blacksmith's forge.
import {
  C, cut, darker, FLAT, flame, GROUND, HOLLOW, INK, type Pen, type Point, plank, shadow, shaped, stones, traceArch,
  twinkles,
} from '../../kit'
import { seam } from '../props'
import { chimney, post, shadySlope, valance } from './props'
import { masonry, STONE_SHADE } from './stonework'

const ONION = '#d98a3d'
const SOOTY_BRICK = darker(C.brick, 0.1)
const STEEL = '#6e7890'

export function marketStall(g: Pen) {
  for (const x of [86, 394]) post(g, x, 170, 20, 6)

  cut(g, [[66, 176], [96, 98], [384, 98], [414, 176]], C.cream, () => {
    for (const i of [0, 2, 4, 6, 8]) {
      const [back, front] = [96 + 28.8 * i, 66 + 34.8 * i]
      g.poly([[back, 98], [back + 28.8, 98], [front + 34.8, 180], [front, 180]], C.green, FLAT)
    }
    shadow(g, 40, 150, 400, 30, 0.1)
  })
  valance(g, 66, 414, 170, 14, C.green, [C.cream, C.green], 35)
  onions(g)

  for (const [i, color] of [C.woodLight, C.wood, C.woodLight].entries()) {
    const y = 322 + 33 * i
    plank(g, 72, y, 336, 32, color, { radius: 5, grain: false })
    for (const x of [86, 394]) g.circle(x, y + 16, 3.5, C.woodDark, FLAT)
  }
  g.path('M100 366 H220 M250 402 H380', null, { lw: 4, alpha: 0.4 })
  g.path('M244 344 H366 M240 377 H356 M114 397 H224', null, { lw: 2, alpha: 0.16 })
  shadow(g, 75, 322, 330, 28, 0.14)
  valance(g, 72, 408, 304, 16, C.cream, [C.green, C.cream], 33.6)
  g.rect(62, 292, 356, 18, 7, C.woodDark)

  basketOfApples(g)
  loaf(g, 206, 274)
  loaf(g, 256, 268)
  cheese(g)
  for (const x of [368, 396]) cabbage(g, x)
}

function onions(g: Pen) {
  g.line([[344, 186], [344, 201]], INK, 4.5)
  for (const [x, y] of [[323, 225], [365, 225], [344, 230]]) {
    g.line([[344, 199], [x, y - 11]], INK, 3.5)
    g.ellipse(x, y, 10, 12, ONION, { lw: 4 })
  }
}

function basketOfApples(g: Pen) {
  for (const [x, y] of [[104, 260], [130, 258], [156, 260], [115, 235], [145, 233]]) {
    g.circle(x, y, 15, C.red, { lw: 4.5 })
    g.shine(x - 5, y - 5, 4, 3, -0.5, 0.6)
  }
  g.poly([[90, 266], [170, 266], [162, 294], [98, 294]], C.woodPale, { lw: 5 })
  seam(g, [96, 280], [166, 280])
}

function loaf(g: Pen, x: number, y: number) {
  g.ellipse(x, y, 30, 20, C.woodLight, { lw: 5 })
  for (const slash of [x - 12, x, x + 12]) seam(g, [slash - 5, y - 10], [slash + 5, y - 2], 0.4)
}

function cheese(g: Pen) {
  g.rect(290, 254, 60, 40, 12, C.yellow, { lw: 5 })
  g.ellipse(320, 256, 30, 10, C.goldLight, { lw: 5 })
  for (const [x, y, r] of [[304, 278, 5], [326, 272, 4], [336, 284, 4.5]]) g.circle(x, y, r, C.goldDark, FLAT)
}

function cabbage(g: Pen, x: number) {
  g.circle(x, 274, 19, C.leaf, { lw: 5 })
  g.circle(x, 268, 10, C.leafLight, FLAT)
  g.path('M-15 264 Q0 270 2 290 M15 264 Q4 268 0 280', null, { x, lw: 3, alpha: 0.45 })
}

export function forge(g: Pen) {
  chimney(g, 98, 50, 66, 160, 22, 8)
  stones(g, SOOTY_BRICK, [[108, 78, 24], [126, 104, 24], [108, 136, 22]], 11)
  cut(g, [[46, 252], [98, 172], [164, 172], [238, 252]], C.brick, () => {
    stones(g, SOOTY_BRICK, [[104, 188, 24], [142, 204, 24]], 11)
    seam(g, [46, 226], [238, 226], 0.25)
    shadySlope(g, [[144, 172], [164, 172], [238, 252], [196, 252]])
  })

  post(g, 433, 200, 18, 5)
  cut(g, [[160, 134], [458, 192], [458, 216], [160, 160]], C.wood, () => {
    for (let x = 200; x <= 420; x += 44) seam(g, [x, 130], [x, 230])
  })

  hearth(g)

  g.rect(284, 360, 92, 60, 8, C.trunk) // stump
  g.ellipse(330, 362, 46, 10, C.woodPale, { lw: 5 })
  anvil(g)

  const horseshoe: Point[] = [[322, 294], [317, 276], [334, 263], [351, 276], [346, 294]]
  g.limb(horseshoe, 8, '#ff7a1a', { lw: 4.5 })
  twinkles(g, [[298, 252, 12, C.yellow], [372, 250, 10, C.yellow], [338, 228, 13, C.yellow]])

  g.limb([[414, 414], [398, 358]], 9, C.woodLight, { lw: 4.5 }) // hammer
  g.at(397, 356, () => g.rect(-24, -12, 48, 24, 5, STEEL, { lw: 5 }), { rot: -0.28 })
}

function hearth(g: Pen) {
  masonry(g, 52, 248, 180, 58, { shade: false, plinth: false })
  shaped(g, ctx => traceArch(ctx, 142, 380, 110, 96), HOLLOW, () => {
    g.circle(142, 360, 70, '#ff8a1f', { lw: 0, alpha: 0.45 })
    flame(g, 142, 376, 74)
    flame(g, 114, 378, 46, { lean: -6 })
    flame(g, 170, 378, 46, { lean: 6 })
    for (const [x, r] of [[106, 12], [128, 14], [152, 13], [176, 12]]) g.circle(x, 380, r, C.red, { lw: 4 })
  })
  g.rect(52, 380, 180, GROUND - 380, 0, STONE_SHADE)
}

function anvil(g: Pen) {
  const outline = `M238 300 H404 V316 Q356 318 352 334 Q354 346 368 350 V360 H292 V350 Q306 346 308 334
    Q262 330 238 300 Z`
  shaped(g, outline, STEEL, () => shadow(g, 230, 324, 180, 40, 0.18))
  g.line([[272, 308], [394, 308]], C.white, 5, { alpha: 0.35 })
}
