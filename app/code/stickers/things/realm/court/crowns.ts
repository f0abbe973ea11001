// Five crowns, from the prince's coronet to the emperor's.
import {
  BADGES, C, CX, cut, darker, FLAT, gem, INK, knob, oval, type Pen, type Point, scaled, shaped, spaced, tube, twinkles,
  wash,
} from '../../kit'
import { lozenge, ROYAL, smallBadge, VELVET } from '../props'
import { cushion, eitherSide, ermine, GEM_EDGE, goldShade, jewel, pearl } from './props'

export function queensCrown(g: Pen) {
  shaped(g, 'M98 330 C98 176 176 112 240 112 C304 112 382 176 382 330 Z', ROYAL, () => {
    g.ellipse(330, 250, 70, 130, INK, wash(0.14))
    g.shine(176, 196, 12, 36, 0.5, 0.22)
  })

  const sideArch: Point[] = [[372, 300], [362, 200], [310, 134], [CX, 112]]
  g.mirror(CX, () => {
    g.limb(sideArch, 19, C.gold)
    for (const [x, y] of spaced(sideArch, 56, 58).slice(0, 3)) pearl(g, x, y, 7.5)
  })
  g.limb([[CX, 300], [CX, 112]], 19, C.gold)
  for (const y of [150, 196, 242]) pearl(g, CX, y, 7.5)

  knob(g, CX, 94, 24)
  pearl(g, CX, 54, 17)
  for (const x of eitherSide(66)) smallBadge(g, x, 265, 0.38, BADGES.lily)

  g.rect(88, 284, 304, 56, 14, C.gold)
  g.rect(96, 322, 288, 10, 5, C.goldDark, wash(0.55))
  jewel(g, CX, 310, 22, C.pink)
  for (const x of eitherSide(68)) jewel(g, x, 310, 13, C.blue, 1)
  for (const x of eitherSide(116)) pearl(g, x, 310, 9)
  ermine(g, 74, 334, 332, 62)
}

export function crownOnCushion(g: Pen) {
  cushion(g)

  oval(g, CX, 204, 116, 90, VELVET, () => g.ellipse(330, 210, 56, 100, INK, wash(0.14)))
  scaled(g, CX, 204, 1.36, BADGES.crown)
  twinkles(g, [[70, 76, 18], [412, 170, 13]])
}

const tiaraBand = (x: number) => 318 + 0.0009 * (x - CX) ** 2

export function tiara(g: Pen) {
  const silver = C.metalLight
  for (const [x, tall] of [[76, 74], [404, 74], [158, 124], [322, 124], [CX, 186]]) {
    const [foot, tip] = [tiaraBand(x), tiaraBand(x) - tall]
    const [belly, neck] = [foot - 0.5 * tall, foot - 0.68 * tall]
    const swell = 20 + 0.23 * tall
    const flank = (side: number) => `${x + side * swell} ${belly}`
    const peak = `M${x - 16} ${foot + 6} C${flank(-1)} ${x - 10} ${neck} ${x} ${tip}`
      + ` C${x + 10} ${neck} ${flank(1)} ${x + 16} ${foot + 6} Z`
    shaped(g, peak, silver, () => g.rect(x + 5, tip, 50, tall + 10, 0, C.metal, FLAT), { lw: 6 })
    pearl(g, x, tip - 4, 10)
  }
  for (const x of [117, 194, 286, 363]) {
    g.limb([[x, tiaraBand(x)], [x, tiaraBand(x) - 66]], 6, silver, { lw: 4.5 })
    pearl(g, x, tiaraBand(x) - 70, 9)
  }

  g.limb([58, 150, CX, 330, 422].map((x): Point => [x, tiaraBand(x)]), 28, silver)
  for (const x of [53, 88, 123, 158].flatMap(eitherSide)) jewel(g, x, tiaraBand(x), 7, C.glass, 1)

  g.heart(CX, 262, 62, C.pink, { lw: 5.5 })
  g.shine(CX - 15, 250, 7, 5, -0.5, 0.75)
  for (const x of eitherSide(82)) jewel(g, x, tiaraBand(x) - 52, 14, C.blue, 1.25)
  for (const x of eitherSide(164)) jewel(g, x, tiaraBand(x) - 34, 10, C.pink, 1.2)
  twinkles(g, [[128, 150, 17], [372, 176, 13], [320, 96, 10]])
}

export function coronet(g: Pen) {
  const bow = (x: number) => 34 * (1 - ((x - CX) / 172) ** 2)

  for (const x of [132, 204, 276, 348]) {
    const rim = 250 - bow(x)
    g.poly([[x - 22, rim + 12], [x, rim - 66], [x + 22, rim + 12]], C.goldDark, { lw: 5.5 })
    pearl(g, x, rim - 72, 11)
  }
  g.ellipse(CX, 250, 172, 36, '#c98a00')

  for (const x of [96, 168, CX, 312, 384]) {
    const rim = 250 + bow(x)
    const point: Point[] = [[x - 26, rim + 14], [x, rim - 84], [x + 26, rim + 14]]
    cut(g, point, C.gold, () => goldShade(g, x + 4, 0.4), { lw: 5.5 })
    pearl(g, x, rim - 92, 15)
  }
  shaped(g, 'M68 250 V322 Q240 392 412 322 V250 Q240 318 68 250 Z', C.gold, () => {
    goldShade(g, 340, 0.4)
    g.shine(118, 279, 30, 5, 0.28, 0.5)
  })

  jewel(g, CX, 322, 22, C.green)
  for (const x of eitherSide(76)) jewel(g, x, 314, 14, C.red, 1)
  for (const x of eitherSide(132)) pearl(g, x, 301, 9)
}

export function emperorsCrown(g: Pen) {
  shaped(g, 'M130 330 C130 190 170 118 240 112 C310 118 350 190 350 330 Z', darker(VELVET, 0.3))

  // Like a bishop's hat, it opens in two halves of velvet edged with gold, with an arch between them.
  const half = 'M288 370 L282 330 C270 210 296 120 352 96 C408 130 432 240 392 340 L384 370 Z'
  g.mirror(CX, side => {
    shaped(g, half, VELVET, () => {
      if (side > 0) g.ellipse(398, 250, 40, 120, INK, wash(0.14))
      else g.shine(360, 176, 9, 32, -0.3, 0.3)
      tube(g, half, 44, C.gold, 5)
    })
    for (const [x, y] of [
      [293, 250], [305, 178], [330, 131], [372, 138], [394, 196], [400, 262],
    ]) pearl(g, x, y, 7)
  })

  g.path('M222 334 Q214 160 226 92 H254 Q266 160 258 334 Z', C.gold)
  for (const [i, color] of [C.blue, C.green, C.blue].entries()) lozenge(g, CX, 140 + 56 * i, 20, 34, color, 4)
  knob(g, CX, 78, 25)
  gem(g, CX, 36, 22, C.blue, GEM_EDGE)

  const band = 'M80 306 Q240 346 400 306 L390 374 Q240 412 90 374 Z'
  shaped(g, band, C.gold, () => {
    g.path('M70 356 Q240 396 410 356 V420 H70 Z', C.goldDark, wash(0.55))
    goldShade(g, 346, 0.4)
  })
  jewel(g, CX, 366, 24, C.red)
  g.mirror(CX, () => g.at(314, 360, () => {
    g.rect(-14, -14, 28, 28, 6, C.green, { lw: GEM_EDGE })
    g.shine(-5, -7, 5, 2.5, -0.4, 0.8)
  }, { rot: -0.17 }))
  for (const x of eitherSide(126)) jewel(g, x, 347, 12, C.blue, 1)
  for (const [out, y] of [[0, 338], [29, 337], [58, 335], [88, 332], [117, 327], [146, 321]]) {
    for (const x of out ? eitherSide(out) : [CX]) pearl(g, x, y, 5.5)
  }
}
