// Hot suppers on a plate: spaghetti, sausages and dumplings.
import {
  C, CX, darker, FLAT, joined, type Lump, leaf, type Pen, type Point, puff, rounded, scaled, seeded, shaped, steam,
  sweep, TAU, tube, wash,
} from '../../kit'
import { CRUST_DARK, drum, fleck, onOval, plate } from './props'

const PASTA = '#ffdc7a'
const DOUGH = '#fff0c9'

export function spaghetti(g: Pen) {
  const heap: Point[] = [
    [84, 338], [106, 266], [164, 204], [240, 180], [316, 204], [374, 266], [396, 338], [330, 378], [240, 390],
    [150, 378],
  ]
  const loops = [
    [130, 350, 64, 30, 0], [350, 350, 64, 30, 0.2], [240, 364, 80, 26, 0],
    [150, 296, 70, 44, 0.3], [330, 290, 62, 46, 0.5], [250, 322, 92, 40, -0.2],
    [200, 250, 70, 36, -0.4], [292, 242, 64, 34, 0.3], [240, 290, 52, 60, 0.1],
  ]
  const sauce: Point[] = [
    [146, 236], [172, 202], [240, 184], [308, 200], [336, 236], [326, 284], [306, 258], [286, 270], [268, 314],
    [250, 272], [226, 266], [206, 300], [190, 260], [164, 276],
  ]

  plate(g, CX, 352, 214, 60, C.red)
  g.at(360, 164, () => fork(g), { rot: 0.55 })

  rounded(g, heap, PASTA, () => {
    for (const [i, [x, y, rx, ry, rot]] of loops.entries()) {
      tube(g, ctx => ctx.ellipse(x, y, rx, ry, rot, 0, TAU), 9, i % 3 ? PASTA : '#ffe9a6', 3)
    }
  })

  rounded(g, sauce, '#e23b2e', () => {
    g.ellipse(300, 256, 56, 30, '#c22a22', wash(0.6))
    for (const [x, y, rx, ry] of [[190, 232, 9, 6], [262, 214, 10, 7], [228, 244, 7, 5], [295, 250, 8, 5]]) {
      g.ellipse(x, y, rx, ry, '#ff7a5c', FLAT)
    }
  }, { lw: 5.5 })
  g.shine(196, 210, 18, 6, -0.4, 0.45)

  leaf(g, 214, 214, 42, -0.9, C.leaf, { lw: 4.5 })
  leaf(g, 288, 222, 38, -0.2, C.leafDark, { lw: 4.5 })
  for (const [x, y] of [[176, 250], [246, 200], [318, 240], [232, 262], [272, 250]]) {
    fleck(g, x, y, 10, 6, 2, '#fff3c9', 2.5)
  }
}

/** Upright, with its neck on (0, 0) and its prongs down. */
function fork(g: Pen) {
  const prongs = 'V90 H15 V28 H4.5 V90 H-4.5 V28 H-15 V90 H-24 V22'
  joined(g, [`M-6 -10 L-9 -100 A9 9 0 0 1 9 -100 L6 -10 Q24 0 24 22 ${prongs} Q-24 0 -6 -10 Z`], C.metal, { lw: 4.5 })
  g.line([[-2, -20], [-3, -98]], C.white, 3.5, { alpha: 0.7 })
}

export function sausages(g: Pen) {
  plate(g, CX, 272, 212, 142, C.navy)

  g.limb([[366, 196], [408, 118]], 9, C.woodLight, { lw: 4.5 })
  shaped(g, drum(356, 50, 15, 204, 252), C.white, () => g.path(drum(356, 50, 15, 222, 234), C.navy, FLAT))
  g.ellipse(356, 204, 50, 15, C.snowShade)
  puff(g, [[356, 200, 26], [336, 204, 14], [378, 204, 14]], '#ffc21a', { lw: 4.5, floor: 214 })
  g.shine(348, 190, 9, 4, -0.4, 0.6)

  sausage(g, [98, 194], [196, 226], [292, 188], '#c8612f')
  sausage(g, [82, 264], [200, 298], [318, 258], '#d06a34')
  sausage(g, [110, 334], [226, 366], [342, 326], '#c8612f')

  puff(g, [[400, 304, 16], [423, 293, 14], [418, 317, 13]], C.leaf, { lw: 4.5 })
}

function sausage(g: Pen, left: Point, bend: Point, right: Point, color: string) {
  g.circle(left[0] - 35, left[1] - 8, 7, darker(color, 0.2), { lw: 4 })
  g.circle(right[0] + 35, right[1] - 10, 7, darker(color, 0.2), { lw: 4 })
  g.limb([left, bend, right], 56, color)

  const back = sweep(left, bend, right, 50)
  for (const [x, y] of [7, 16, 25, 34, 43].map(i => back[i])) {
    g.line([[x - 8, y - 15], [x + 8, y + 15]], '#7a3418', 6.5, { alpha: 0.75 })
  }
  g.at(-2, -17, () => g.line(back, C.white, 6, { alpha: 0.4 }))
}

export function pierogi(g: Pen) {
  steam(g, CX, 186, 112, 3, 70)
  plate(g, CX, 292, 214, 126, C.red)
  const places = [[158, 236, -0.3], [318, 230, 0.24], [238, 282, 0.04], [134, 322, 0.16], [338, 322, -0.2]]
  for (const [x, y, rot] of places) scaled(g, x, y, 0.96, dumpling, { rot })

  const next = seeded(8)
  for (let i = 0; i < 22; i++) {
    fleck(g, 110 + 260 * next(), 216 + 130 * next(), 12, 6, 3, i % 2 ? C.leaf : CRUST_DARK, 2.5, 3 * next())
  }
}

function dumpling(p: Pen) {
  const crimps = Array.from({ length: 9 }, (_, i): Lump => [...onOval(0, 10, 72, 56, (-i * Math.PI) / 8), 17])
  puff(p, crimps, DOUGH, { lw: 0.8 * p.lw })
  shaped(p, 'M-70 24 A70 64 0 0 1 70 24 Q0 54 -70 24 Z', DOUGH, () => {
    p.ellipse(10, 44, 80, 22, '#f0d08e', FLAT)
    p.shine(-22, -18, 24, 8, -0.3, 0.8)
  }, { lw: 0.7 * p.lw })
}
