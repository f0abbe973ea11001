// What is struck, shaken or clacked: tambourine, kettle drums and castanets.
import {
  around, C, darker, FLAT, GROUND, leaf, oval, type Pen, type Point, roundShade, shaped, TAU, type Tracer, wash,
} from '../../kit'
import { EBONY, IVORY, row } from '../props'
import { tassel } from './props'

const COPPER = '#e07a3a'
const CHESTNUT = '#b5562a'

/** A short upright cylinder about x 0, seen from a little above, with the whole of its top. */
function hoop(rx: number, ry: number, deep: number): Tracer {
  return ctx => {
    ctx.ellipse(0, 0, rx, ry, 0, Math.PI, TAU)
    ctx.ellipse(0, deep, rx, ry, 0, 0, Math.PI)
    ctx.closePath()
  }
}

export function tambourine(g: Pen) {
  const [rx, ry] = [152, 112]

  g.limb([[326, 250], [334, 312], [302, 358], [318, 414]], 15, C.green)
  g.limb([[342, 246], [374, 300], [352, 350], [384, 406]], 15, C.yellow)
  g.limb([[356, 238], [404, 282], [392, 336], [434, 384]], 15, C.blue)

  g.at(222, 192, () => {
    shaped(g, hoop(rx, ry, 42), C.red, () => {
      g.rect(90, 0, 70, 160, 0, darker(C.red), FLAT)
      g.rect(-150, 80, 300, 4, 0, C.white, wash(0.25))
    })
    for (const x of row(-116, 58, 5)) {
      const near = Math.sqrt(1 - (x / rx) ** 2)
      const slope = -(ry * x) / (rx ** 2 * near)
      g.at(x, ry * near + 21, () => jingles(g), { rot: Math.atan(slope) })
    }

    g.ellipse(0, 0, rx, ry, C.red)
    oval(g, 0, 2, 136, 99, IVORY, () => {
      g.ellipse(70, 50, 120, 90, darker(IVORY, 0.06), FLAT)
      g.ellipse(-70, -50, 40, 14, C.white, { lw: 0, rot: -0.4 })
    }, { lw: 4.5 })

    leaf(g, -44, 16, 46, 2.8, C.leaf, { lw: 3.5 })
    leaf(g, 44, -16, 46, -0.34, C.leaf, { lw: 3.5 })
    for (const [i, rot] of around(6, 0).entries()) {
      g.ellipse(30 * Math.cos(rot), 23 * Math.sin(rot), 22, 15, i % 2 ? C.rose : C.pink, { lw: 3.5, rot })
    }
    g.ellipse(0, 0, 15, 12, C.yellow, { lw: 3.5 })
  }, { rot: -0.28 })
}

function jingles(g: Pen) {
  g.rect(-22, -13, 44, 26, 7, EBONY, { lw: 3.5 })
  for (const x of [-8, 8]) {
    g.ellipse(x, 0, 11, 10, C.gold, { lw: 3 })
    g.circle(x - 3, -3, 3, C.white, wash(0.7))
  }
}

export function kettleDrums(g: Pen) {
  kettle(g, 140, 206, 108)
  kettle(g, 342, 222, 96)

  g.limb([[292, 226], [398, 98]], 9, C.woodPale, { lw: 4.5 })
  g.limb([[392, 226], [286, 98]], 9, C.woodPale, { lw: 4.5 })
  for (const x of [402, 282]) g.circle(x, 92, 19, IVORY)
}

function kettle(g: Pen, x: number, top: number, rx: number) {
  const [ry, deep] = [0.26 * rx, 1.2 * rx]
  const leg = (from: Point, out: number) => g.limb([from, [out, GROUND - 4 - top]], 9, C.metalDark, { lw: 4.5 })
  const bowl: Tracer = ctx => {
    ctx.moveTo(-rx, 0)
    ctx.bezierCurveTo(-rx, 0.8 * deep, -0.5 * rx, deep, 0, deep)
    ctx.bezierCurveTo(0.5 * rx, deep, rx, 0.8 * deep, rx, 0)
    ctx.closePath()
  }

  g.at(x, top, () => {
    g.mirror(0, () => leg([0.6 * rx, 0.7 * deep], 0.84 * rx))
    shaped(g, bowl, COPPER, () => {
      g.ellipse(0.86 * rx, 0.5 * deep, 0.5 * rx, deep, darker(COPPER), FLAT)
      g.shine(-0.6 * rx, 0.42 * deep, 0.09 * rx, 0.3 * deep, 0.25, 0.5)
    })
    leg([0, deep - 6], 0)

    g.path(hoop(rx, ry, 16), C.gold)
    for (const t of row(-0.75, 0.5, 4)) {
      g.rect(t * rx - 6, 10 + ry * Math.sqrt(1 - t ** 2), 12, 24, 4, C.goldDark, { lw: 3.5 })
    }
    g.ellipse(0, 0, rx, ry, IVORY)
    g.shine(-0.16 * rx, -3, 0.56 * rx, 0.46 * ry, 0, 0.7)
  })
}

export function castanets(g: Pen) {
  g.limb([[166, 178], [180, 66], [262, 78]], 9, C.red, { lw: 4 })
  g.limb([[262, 78], [342, 62], [350, 150]], 9, C.red, { lw: 4 })
  g.at(348, 150, () => openPair(g), { rot: -0.12, s: 0.74 })
  g.at(166, 178, () => openPair(g), { rot: 0.06, s: 0.96 })
  tassel(g, 248, 82, C.red, 1.15)
  tassel(g, 276, 82, C.yellow, 1.15)
  g.circle(262, 78, 13, darker(C.red, 0.15), { lw: 4.5 })
}

/** Two shells that hang from one cord at (0, 0) and gape like a mussel, so that their hollows show. */
function openPair(g: Pen) {
  g.mirror(0, () => {
    g.at(6, 0, () => {
      const back = 'M-14 -18 H14 Q22 -14 20 14 C70 30 104 70 102 120 C98 170 50 198 0 196 V20 Z'
      shaped(g, back, CHESTNUT, outline => {
        roundShade(g, outline, 34, darker(CHESTNUT, 0.4), 0.5)
        g.shine(64, 74, 9, 24, -0.5, 0.5)
      })
      g.ellipse(4, 108, 34, 88, C.woodLight, { lw: 5.5 })
      g.ellipse(2, 112, 20, 64, darker(CHESTNUT, 0.24), { lw: 4.5 })
    }, { rot: -0.42 })
  })
  g.rect(-26, -8, 52, 20, 9, C.red, { lw: 5 })
}
