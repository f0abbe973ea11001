// Instruments with strings: violin, harp, lute and balalaika.
import {
  around, C, cut, darker, FLAT, INK, mirrored, type Pen, type Point, panel, polar, rounded, scaled, shaped, wash,
} from '../../kit'
import { DARK_WOOD, EBONY, gleam, IVORY, row, seam } from '../props'
import { HONEY, taper } from './props'

const VARNISH = '#e0782e'
const VARNISH_DARK = '#b4521c'
const SPRUCE = '#f7c35f'
const SPRUCE_SHADE = '#e8a43c'
const MAPLE = '#c06a26'

/** Strings that start at these places on the nut, and fan out by `spread` on their way down. */
function strings(g: Pen, places: number[], top: number, bottom: number, spread: number, width = 2) {
  for (const x of places) g.line([[x, top], [spread * x, bottom]], IVORY, width)
}

export function violin(g: Pen) {
  const body = mirrored([
    [0, -100], [36, -98], [60, -82], [66, -56], [56, -32], [44, -22], [40, 0],
    [44, 22], [60, 32], [78, 56], [82, 90], [68, 116], [38, 128], [0, 130],
  ])

  g.at(244, 236, () => violinBow(g), { rot: 0.66 })
  g.at(248, 262, () => {
    rounded(g, body, VARNISH, () => {
      g.ellipse(76, 40, 44, 150, VARNISH_DARK, wash(0.6))
      g.blob(body.map(([x, y]): Point => [0.88 * x, 0.9 * y + 2]), null, { lw: 3, ink: VARNISH_DARK })
      g.shine(-56, 82, 9, 26, 0.2, 0.45)
      g.shine(-44, -70, 7, 16, 0.4, 0.4)
    })
    g.mirror(0, () => {
      seam(g, [[30, -22], [24, -4], [34, 22], [28, 42]], 1, 5)
      g.circle(30, -22, 4, INK, FLAT)
      g.circle(28, 42, 4, INK, FLAT)
    })
    g.ellipse(-46, 114, 26, 13, EBONY, { lw: 4, rot: 0.35 })
    g.poly(taper(24, 64, 40, 118), EBONY, { lw: 4 })

    for (const [x, y] of [[-30, -239], [-30, -223], [16, -237], [16, -221]]) {
      g.rect(x, y, 14, 11, 4, EBONY, { lw: 3.5 })
    }
    g.rect(-13, -244, 26, 40, 8, VARNISH, { lw: 4.5 })
    g.circle(0, -252, 17, VARNISH, { lw: 4.5 })
    g.circle(2, -252, 7, VARNISH_DARK, { lw: 3.5 })

    g.poly(taper(24, -212, 32, 28), EBONY, { lw: 4.5 })
    g.rect(-30, 44, 60, 11, 4, C.woodPale, { lw: 4 })
    strings(g, row(-6, 4, 4), -210, 66, 1.6)
    gleam(g, [[-8, -190], [-10, 10]], 3, 0.35)
  }, { rot: -0.52 })
}

function violinBow(g: Pen) {
  g.limb([[8, -192], [8, 178]], 5, IVORY, { lw: 3.5 })
  g.limb([[-4, -206], [-9, 0], [-4, 186]], 9, DARK_WOOD, { lw: 4.5 })
  g.poly([[-12, -214], [12, -204], [10, -186], [-8, -190]], IVORY, { lw: 4 })
  g.rect(-18, 156, 32, 40, 7, EBONY, { lw: 4.5 })
  g.circle(-2, 176, 6, C.white, FLAT)
  g.rect(-11, 194, 18, 16, 4, C.metal, { lw: 4 })
}

export function harp(g: Pen) {
  const neckAt = (x: number) => {
    const t = (x - 110) / 314
    return 66 + 150 * t - 110 * t ** 2
  }
  const footAt = (x: number) => 394 - ((x - 146) * 282) / 274
  const places = row(150, 15, 16)
  const neck = row(104, 22, 16).map((x): Point => [x, neckAt(x)])
  const sunlit = { smooth: true, alpha: 0.8 }

  for (const [i, x] of places.entries()) {
    g.limb([[x, neckAt(x) + 8], [x, footAt(x) + 6]], 3.5, i % 4 === 1 ? C.red : IVORY, { lw: 1.25 })
  }

  cut(g, [[134, 402], [414, 104], [442, 122], [226, 414]], C.wood, () => {
    g.line([[160, 412], [432, 124]], C.woodDark, 34, { alpha: 0.5 })
    g.line([[150, 398], [422, 110]], C.woodLight, 10)
    g.line([[142, 406], [422, 108]], C.yellow, 5)
  })
  for (const [x, y] of [[228, 362], [286, 294], [346, 226]]) g.ellipse(x, y, 7, 13, DARK_WOOD, { lw: 3, rot: 0.7 })

  g.limb([[120, 400], [96, 240], [114, 70]], 26, C.wood)
  g.line([[112, 380], [101, 240], [106, 96]], C.woodLight, 6, sunlit)
  g.rect(88, 396, 160, 22, 9, C.woodDark)

  g.limb(neck, 28, C.wood)
  g.line(neck.slice(1, -1).map(([x, y]): Point => [x, y - 6]), C.woodLight, 6, sunlit)
  for (const x of places) g.circle(x, neckAt(x) + 1, 4.5, C.gold, { lw: 2.5 })
  g.circle(108, 60, 22, C.gold)
  g.circle(102, 53, 6, C.white, wash(0.6))
}

export function lute(g: Pen) {
  const pear = mirrored([[0, -74], [34, -62], [66, -28], [90, 20], [100, 70], [92, 118], [62, 154], [0, 172]])
  const carving = { lw: 3, ink: SPRUCE }

  g.at(204, 245, () => {
    rounded(g, pear.map(([x, y]): Point => [x + 19, y + 8]), MAPLE, () => {
      for (const [x, y] of [[34, 190], [78, 176], [114, 142]]) g.line([[0.5 * x, 60], [x, y]], darker(MAPLE, 0.22), 4)
    })
    rounded(g, pear, SPRUCE, () => {
      g.ellipse(84, 60, 36, 130, SPRUCE_SHADE, FLAT)
      g.shine(-62, 96, 9, 30, 0.15, 0.45)
    })

    g.circle(0, 8, 42, null, { lw: 4, ink: HONEY })
    g.circle(0, 8, 33, DARK_WOOD, { lw: 4 })
    g.star(0, 8, 29, 12, 8, null, carving)
    g.circle(0, 8, 11, null, carving)
    g.rect(-42, 112, 84, 15, 6, DARK_WOOD, { lw: 4 })

    g.at(0, -212, () => {
      for (const x of row(26, 16.5, 4)) {
        for (const y of [-30, 12]) g.rect(x - 5, y, 10, 18, 4, DARK_WOOD, { lw: 3.5 })
      }
      g.rect(-8, -14, 92, 28, 9, MAPLE, { lw: 4.5 })
    }, { rot: -0.26 })

    g.poly(taper(30, -216, 42, -30), DARK_WOOD, { lw: 4.5 })
    for (const y of [-198, -136, -111, -87, -64]) {
      const reach = 17 + 0.02 * y
      g.line([[-reach, y], [reach, y]], C.ropeDark, 3)
    }
    strings(g, row(-10, 4, 6), -214, 118, 2.4)
  }, { rot: 0.6 })
  g.at(300, 112, () => ribbonBow(g, C.red))
}

function ribbonBow(g: Pen, color: string) {
  g.mirror(0, () => g.limb([[4, 4], [16, 34], [10, 62]], 11, color, { lw: 4 }))
  g.mirror(0, () => {
    g.blob([[0, 0], [-24, -20], [-36, -8], [-30, 12]], color, { lw: 4 })
    seam(g, [[-8, -2], [-24, -6]], 0.3, 2.5)
  })
  g.circle(0, 0, 9, darker(color, 0.15), { lw: 4 })
}

export function balalaika(g: Pen) {
  const body = 'M0 -52 Q70 28 122 118 Q134 142 108 148 Q0 164 -108 148 Q-134 142 -122 118 Q-70 28 0 -52 Z'

  scaled(g, 228, 236, 0.85, p => {
    p.path(body, MAPLE, { x: 14, y: 15 })
    shaped(p, body, SPRUCE, () => {
      p.rect(40, -60, 100, 230, 0, SPRUCE_SHADE, FLAT)
      p.shine(-70, 112, 9, 24, 0.6, 0.45)
    })
    p.path(body, null, { y: 12.4, s: 0.86, lw: 4, ink: C.red })

    p.circle(0, 46, 15, DARK_WOOD, { lw: 4 })
    for (const angle of around(8)) p.circle(...polar(0, 46, 29, angle), 4.5, DARK_WOOD, FLAT)
    p.rect(-34, 118, 68, 12, 5, DARK_WOOD, { lw: 4 })

    for (const [x, y] of [[-34, -250], [-34, -228], [20, -239]]) p.rect(x, y, 14, 12, 4, DARK_WOOD, { lw: 3.5 })
    panel(p, -21, -262, 42, 58, 12, MAPLE, () => p.rect(6, -262, 20, 58, 0, darker(MAPLE), FLAT))

    p.poly(taper(24, -208, 30, -30), DARK_WOOD, { lw: 4.5 })
    for (const y of row(-186, 26, 6)) p.line([[-13, y], [13, y]], C.metalLight, 3)
    strings(p, [-6, 0, 6], -206, 124, 2, 2.5)
  }, { rot: -0.5 })
}
