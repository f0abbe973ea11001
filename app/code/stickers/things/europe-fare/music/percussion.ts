// What is struck, shaken or clacked: tambourine, kettle drums and castanets.
import {
  around, C, CX, darker, FLAT, GROUND, leaf, oval, type Pen, type Point, roundShade, shaped, TAU, type Tracer, tube,
  wash,
} from '../../kit'
import { EBONY, IVORY, row, seam } from '../props'
import { tassel } from './props'

const COPPER = '#e07a3a'
const CHESTNUT = '#a5522a'
const CHESTNUT_DARK = darker(CHESTNUT, 0.24)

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
      g.ellipse(0, 14, rx, ry, null, { lw: 5, ink: C.white, alpha: 0.4 }) // light round its side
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
  g.limb([[106, 158], [126, 62], [CX, 70]], 9, C.red, { lw: 4.5 })
  g.limb([[CX, 70], [354, 62], [374, 158]], 9, C.red, { lw: 4.5 })
  for (const side of [-1, 1]) g.at(CX + 134 * side, 160, () => clackingPair(g, side), { rot: 0.1 * side, s: 0.9 })
  tassel(g, 228, 76, C.red, 1.3)
  tassel(g, 254, 76, C.yellow, 1.3)
  g.circle(CX, 70, 15, darker(C.red, 0.15), { lw: 5 })
}

/** A round shell that hangs from (0, 0), with the two ears that its cord runs through. */
const SHELL = 'M-30 -20 Q-16 -28 0 -16 Q16 -28 30 -20 L28 16 Q80 38 80 100 Q80 176 0 178 Q-80 176 -80 100 Q-80 38 -28 16 Z'

/** Two shells that clap together: we look into the hollow of the far one, and on the back of the near, outer one. */
function clackingPair(g: Pen, side: number) {
  g.at(-10 * side, 0, () => {
    g.path(SHELL, CHESTNUT_DARK)
    oval(g, 0, 100, 60, 60, darker(CHESTNUT, 0.5), () => g.ellipse(10, 116, 54, 50, darker(CHESTNUT, 0.38), FLAT), { lw: 5 })
  }, { rot: 0.34 * side })
  g.at(8 * side, 4, () => {
    shaped(g, SHELL, CHESTNUT, outline => {
      roundShade(g, outline, 26, CHESTNUT_DARK, 0.5)
      for (const r of [56, 34]) g.circle(0, 100, r, null, { lw: 4.5, ink: CHESTNUT_DARK })
      g.circle(0, 100, 13, C.red, { lw: 4 })
      g.shine(-46, 70, 8, 20, 0.6, 0.6)
      seam(g, [[-30, 24], [0, 30], [30, 24]], 0.4, 4)
    })
  }, { rot: -0.24 * side })
  tube(g, 'M-26 -8 Q0 8 26 -8', 10, C.red, 4.5)
}
