// Homes in the country: a chalet in the Alps, and cottages from Ireland and Sweden.
import {
  C, CX, cut, darker, FLAT, GROUND, INK, leaf, type Pen, panel, plank, puff, shaped, strip, traceArch, wash,
} from '../../kit'
import { BROWN, RED, row, seam } from '../props'
import { flowerBox, framedWindow, grass, SHUTTER_GREEN, shuttered } from './props'

export function chalet(g: Pen, look: string) {
  const snowy = look === 'snow'
  g.rect(318, 96, 36, 80, 4, C.stone)
  g.rect(311, 86, 50, 16, 6, snowy ? C.snow : C.rockDark)

  cut(g, [[66, 420], [66, 244], [CX, 122], [414, 244], [414, 420]], C.cream, () => {
    g.rect(60, 110, 360, 222, 0, '#c08142', FLAT)
    for (const y of row(150, 26, 7)) seam(g, [[60, y], [420, y]], 0.2)
    g.poly([[330, 110], [430, 110], [430, 440], [366, 440]], INK, wash(0.06))
  })
  g.circle(CX, 178, 15, C.glass, { lw: 5 })
  g.path('M226 178 H254 M240 164 V192', null, { lw: 3.5 })
  for (const x of [140, 296]) shuttered(g, x, 226, 44, 60, SHUTTER_GREEN)

  shaped(g, ctx => traceArch(ctx, CX, GROUND, 60, 76), C.woodDark, () => {
    for (const x of [230, 250]) seam(g, [[x, 340], [x, GROUND]], 0.35)
  })
  g.circle(257, 388, 5, C.gold, { lw: 3.5 })
  for (const x of [116, 324]) shuttered(g, x, 360, 40, 42, SHUTTER_GREEN)

  balcony(g)
  strip(g, [[32, 258], [CX, 102], [448, 258]], 20, BROWN)

  if (snowy) {
    strip(g, [[36, 240], [CX, 86], [444, 240]], 15, C.snow, 5)
    g.mirror(CX - 1, () => puff(g, [[60, 428, 30], [98, 432, 22]], C.snow, { floor: GROUND }))
  } else {
    grass(g, [[44, 0.7], [438, 0.7]])
  }
}

function balcony(g: Pen) {
  g.rect(52, 330, 376, 13, 5, C.woodDark)
  plank(g, 60, 296, 360, 36, C.woodLight, { radius: 5 })
  for (const x of row(96, 36, 9)) g.heart(x, 314, 13, C.woodDark, FLAT)
  for (const [i, x] of row(70, 18, 20).entries()) {
    g.circle(x, i % 2 ? 282 : 288, 9.5, i % 3 === 1 ? C.pink : '#f03a47', { lw: 3.5 })
  }
  for (const [i, x] of row(84, 54, 7).entries()) {
    leaf(g, x, 296, 18, i % 2 ? 3.5 : -0.4, C.leaf, { lw: 3.5, vein: false })
  }
}

export function irishCottage(g: Pen) {
  const whitewash = '#fdfbf4'
  for (const x of [104, 376]) {
    g.rect(x - 20, 104, 40, 70, 4, whitewash)
    g.rect(x - 26, 96, 52, 15, 5, C.rockDark)
  }
  panel(g, 50, 250, 380, 170, 8, whitewash, () => g.path('M50 396 H392 V250 H430 V420 H50 Z', '#e9e4d6', FLAT))

  g.rect(208, 312, 64, 108, 4, RED)
  g.line([[208, 364], [272, 364]], INK, 5)
  g.rect(218, 322, 44, 32, 3, darker(RED, 0.12), FLAT)
  g.rect(218, 376, 44, 34, 3, darker(RED, 0.12), FLAT)
  g.circle(262, 378, 4.5, C.gold, { lw: 3 })

  for (const x of [94, 334]) {
    framedWindow(g, x + 7, 323, 40, 36, RED)
    flowerBox(g, x - 4, 368, 62, [C.yellow, C.pink, C.white])
  }

  thatch(g)
  grass(g, [[44, 0.8], [438, 0.7]])
}

function thatch(g: Pen) {
  const eave = 'q-17.83 12 -35.67 0 '.repeat(12)
  shaped(g, `M26 276 C34 200 62 148 112 140 H368 C418 148 446 200 454 276 ${eave} Z`, C.straw, () => {
    g.rect(20, 254, 440, 40, 0, C.strawDark, wash(0.5))
    for (const [i, x] of row(58, 14.6, 26).entries()) {
      const y = 166 + ((37 * i + 35) % 70)
      g.line([[x, y], [x + 0.06 * (x - CX), y + 26]], i % 3 ? C.strawDark : '#fff0a8', 4.5)
    }
  })

  g.rect(96, 128, 288, 24, 11, C.strawDark)
  for (const x of row(107, 28, 10)) g.path('M0 133 l14 14 M14 133 l-14 14', null, { x, lw: 3, alpha: 0.45 })
}

export function swedishCottage(g: Pen) {
  g.rect(296, 110, 34, 70, 4, C.brick)
  g.rect(290, 100, 46, 15, 5, darker(C.brick, 0.12))

  cut(g, [[92, 412], [92, 240], [CX, 118], [388, 240], [388, 412]], '#c9382f', () => {
    for (const x of row(126, 22, 12)) seam(g, [[x, 100], [x, 412]], 0.2)
    g.mirror(CX, () => {
      g.rect(92, 232, 14, 180, 0, C.white, FLAT)
      g.line([[106, 240], [106, 412]], INK, 3.5)
    })
  })
  g.rect(84, 406, 312, 14, 5, C.stone)
  for (const [x, y, tall] of [[218, 172, 50], [118, 296, 56], [318, 296, 56]]) {
    framedWindow(g, x, y, 44, tall, C.white)
  }

  // The porch.
  for (const x of [196, 274]) g.rect(x, 300, 10, 108, 3, C.white, { lw: 5 })
  g.rect(216, 316, 48, 92, 3, '#3f8fb0')
  g.rect(224, 324, 32, 30, 2, C.glass, { lw: 4 })
  g.circle(256, 368, 4.5, C.gold, { lw: 3 })
  g.rect(198, 406, 84, 14, 4, C.rockLight)
  strip(g, [[186, 306], [CX, 266], [294, 306]], 10, C.white, 5)

  strip(g, [[70, 258], [CX, 118], [410, 258]], 10, C.white, 5)
  strip(g, [[64, 246], [CX, 100], [416, 246]], 13, '#4d4868')
  grass(g, [[62, 0.8], [420, 0.7]])
}
