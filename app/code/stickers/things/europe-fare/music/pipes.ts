// Wooden pipes: the bagpipes and the recorder.
import { C, darker, FLAT, INK, type Pen, type Point, panel, rounded, wash } from '../../kit'
import { EBONY, gleam, IVORY, row, seam } from '../props'
import { along, HONEY, taper, tassel } from './props'

const BLACKWOOD = '#6b3a1f'
const TARTAN_GREEN = '#2f7a3e'
const PEARWOOD = '#f2c36b'
const PEARWOOD_SHADE = '#e0a04a'

export function bagpipes(g: Pen) {
  const bag: Point[] = [
    [94, 258], [126, 206], [196, 186], [276, 194], [330, 230],
    [340, 282], [306, 322], [226, 338], [146, 328], [100, 300],
  ]

  drone(g, [190, 210], [276, 72], 19)
  drone(g, [232, 200], [350, 92], 16)
  drone(g, [272, 210], [400, 138], 16)
  g.limb([[264, 91], [300, 122], [338, 103]], 7, C.yellow, { lw: 3.5 })
  g.limb([[338, 103], [362, 140], [384, 147]], 7, C.yellow, { lw: 3.5 })
  tassel(g, 384, 148, C.red)
  tassel(g, 290, 105, C.red, 0.8)
  drone(g, [140, 224], [82, 112], 13)

  g.poly([[136, 296], [162, 296], [172, 392], [126, 392]], BLACKWOOD)
  gleam(g, [[142, 310], [136, 384]], 3)
  for (const y of row(342, 16, 3)) g.circle(150, y, 5, INK, FLAT)
  g.rect(118, 386, 62, 20, 8, IVORY, { lw: 4.5 })

  rounded(g, bag, C.red, () => {
    for (let k = 0; k < 6; k++) {
      const [across, down] = [58 * k, 46 * k]
      g.rect(76 + across, 170, 24, 210, 0, TARTAN_GREEN, wash(0.55))
      g.rect(70, 178 + down, 290, 20, 0, TARTAN_GREEN, wash(0.55))
      g.line([[100 + across, 170], [100 + across, 380]], C.yellow, 3)
      seam(g, [[70, 208 + down], [360, 208 + down]], 0.5)
    }
    g.ellipse(300, 330, 110, 60, INK, wash(0.2))
    g.shine(150, 222, 30, 12, -0.4, 0.35)
  })
}

function drone(g: Pen, [x, y]: Point, [endX, endY]: Point, w: number) {
  const length = Math.hypot(endX - x, endY - y)
  along(g, endX, endY, endX - x, endY - y, () => {
    g.limb([[0, length], [0, 0]], w, BLACKWOOD)
    gleam(g, [[w / 4, length], [w / 4, 0]], 3)
    for (const t of [0.36, 0.67]) g.rect(-0.8 * w, (1 - t) * length - 6, 1.6 * w, 12, 5, IVORY, { lw: 4 })
    g.poly(taper(1.9 * w, -16, 1.2 * w, 8), IVORY, { lw: 4 })
    g.ellipse(0, -16, 0.95 * w, 5, darker(IVORY, 0.2), { lw: 3.5 })
  })
}

export function recorder(g: Pen) {
  g.at(234, 222, () => {
    g.poly(taper(34, 140, 56, 196), PEARWOOD)
    g.ellipse(0, 196, 28, 8, HONEY, { lw: 4.5 })

    panel(g, -20, -76, 40, 220, 0, PEARWOOD, () => {
      g.rect(7, -76, 13, 220, 0, PEARWOOD_SHADE, FLAT)
      g.rect(-15, -60, 6, 190, 3, C.white, wash(0.45))
    })
    for (const y of [-48, -20, 8, 36, 68, 94]) g.circle(0, y, 7.5, EBONY, { lw: 3 })
    g.circle(-5, 116, 4.5, EBONY, { lw: 2.5 })
    g.circle(7, 116, 3.5, EBONY, { lw: 2.5 })
    g.rect(-25, 128, 50, 18, 7, HONEY)
    g.rect(-26, -88, 52, 20, 8, HONEY)

    panel(g, -23, -204, 46, 120, [6, 6, 4, 4], PEARWOOD, () => {
      g.rect(8, -204, 15, 120, 0, PEARWOOD_SHADE, FLAT)
      g.rect(-17, -190, 6, 90, 3, C.white, wash(0.45))
    })
    g.rect(-12, -160, 24, 15, 3, EBONY, { lw: 3.5 })
    g.poly([[-12, -145], [12, -145], [0, -128]], darker(PEARWOOD, 0.12), { lw: 3 })

    g.poly(taper(22, -224, 40, -202), PEARWOOD, { lw: 4.5 })
    g.rect(-25, -208, 50, 14, 6, HONEY)
  }, { rot: 0.62 })

  g.limb([[292, 176], [310, 214], [300, 246]], 6, C.red, { lw: 3.5 })
  tassel(g, 300, 244, C.red, 1.1)
}
