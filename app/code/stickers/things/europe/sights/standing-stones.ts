// Stones that people set up long ago: Stonehenge, and a Viking rune stone.
import {
  BARE, C, cut, darker, INK, mound, type Pen, type Point, shaped, traceCurve, traceMound, tube,
} from '../../kit'
import { gleam } from '../props'
import { grass } from './props'

export function stonehenge(g: Pen) {
  mound(g, [[22, 420], [70, 396], [240, 388], [410, 396], [458, 420]], C.leaf)

  const distant = '#959cb1'
  greatStone(g, distant, [[192, 404], [198, 122], [230, 118], [236, 404]])
  greatStone(g, distant, [[248, 404], [252, 118], [284, 122], [290, 404]])
  greatStone(g, distant, [[180, 124], [186, 84], [296, 80], [302, 122]])

  greatStone(g, C.rock, [[50, 410], [58, 222], [104, 218], [110, 410]])
  greatStone(g, C.rock, [[140, 410], [146, 220], [190, 226], [196, 410]])
  greatStone(g, C.rock, [[38, 226], [46, 184], [204, 180], [210, 224]])

  greatStone(g, C.rock, [[284, 410], [290, 226], [334, 220], [340, 410]])
  greatStone(g, C.rock, [[372, 410], [376, 218], [422, 222], [430, 410]])
  greatStone(g, C.rock, [[270, 224], [276, 180], [434, 184], [442, 226]])

  greatStone(g, C.rockLight, [[206, 414], [214, 384], [264, 380], [274, 414]]) // fallen

  for (const [x, y] of [[78, 300], [164, 340], [312, 290], [400, 350], [214, 250]]) {
    g.line([[x, y], [x + 6, y + 22], [x - 2, y + 40]], INK, 3.5, { alpha: 0.3 })
  }
  grass(g, [[36, 0.7], [126, 0.6], [356, 0.6], [446, 0.7]], C.leafLight)
}

/** One that stands is shaded down its right side, one that lies along its foot. */
function greatStone(g: Pen, color: string, corners: Point[]) {
  const xs = corners.map(([x]) => x)
  const ys = corners.map(([, y]) => y)
  const [left, right, top, foot] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)]
  const stands = foot - top > right - left
  cut(g, corners, color, () => {
    if (stands) g.rect(right - 15, top, 15, foot - top, 0, darker(color, 0.13), BARE)
    else g.rect(left, foot - 14, right - left, 14, 0, darker(color, 0.13), BARE)
    gleam(g, [[left + 12, top + 14], stands ? [left + 10, top + 70] : [left + 60, top + 12]], 6, 0.4)
  })
}

const PAINT = '#cf3f34'
const FRESH_CUT = '#dfe3ec'

/** Each is 20 tall round (0, 0). */
const RUNES = Object.values({
  f: 'M0 10 V-10 M0 1 L6 -5 M0 -4 L6 -10',
  u: 'M-4 10 V-10 L4 -3 V10',
  th: 'M-2 10 V-10 M-2 -5 L5 0 L-2 5',
  a: 'M0 10 V-10 M-5 3 L5 -3',
  r: 'M-3 10 V-10 L4 -5 L-3 0 L4 10',
  k: 'M0 10 V-10 M0 0 L6 -7',
  n: 'M0 10 V-10 M-5 -3 L5 3',
  i: 'M0 10 V-10',
  b: 'M-3 10 V-10 L4 -5 L-3 0 L4 5 L-3 10',
  l: 'M0 10 V-10 L6 -4',
})

export function runeStone(g: Pen) {
  const outline: Point[] = [
    [116, 420], [110, 300], [132, 170], [186, 76], [258, 40], [328, 80], [366, 186], [370, 310], [358, 420],
  ]
  shaped(g, ctx => traceMound(ctx, outline), C.rock, () => {
    g.poly([[306, 40], [480, 40], [480, 440], [330, 440], [342, 300], [332, 170]], C.rockDark, BARE)
    g.ellipse(160, 160, 12, 50, C.rockLight, { lw: 0, rot: 0.45 })
    for (const [x, y, r] of [[128, 412, 24], [344, 414, 26], [170, 420, 14]]) g.circle(x, y, r, '#9bc46a', BARE)
  })
  serpent(g)
  carvedShip(g)
  grass(g, [[108, 0.8], [372, 0.7]])
}

function serpent(g: Pen) {
  const spine: Point[] = [
    [170, 372], [162, 326], [160, 278], [166, 228], [180, 180], [204, 136], [238, 106],
    [272, 102], [302, 126], [322, 172], [330, 226], [330, 280], [324, 332], [312, 376],
  ]
  tube(g, ctx => traceCurve(ctx, spine), 29, FRESH_CUT, 4.5)
  for (const [i, [x, y]] of spine.slice(1, -1).entries()) {
    const [before, after] = [spine[i], spine[i + 2]]
    const rot = Math.atan2(after[1] - before[1], after[0] - before[0])
    g.path(RUNES[i % RUNES.length], null, { x, y, rot, lw: 3.6, ink: PAINT })
  }

  g.circle(172, 378, 21, FRESH_CUT, { lw: 4.5 })
  g.circle(165, 374, 4.5, PAINT, BARE)
  g.line([[176, 388], [186, 384]], PAINT, 3.6)
}

function carvedShip(g: Pen) {
  const paint = (points: Point[], width: number) => g.line(points, PAINT, width, { smooth: true })
  paint([[186, 282], [200, 312], [246, 324], [292, 312], [306, 282]], 8)
  g.mirror(246, () => paint([[186, 282], [180, 270], [190, 266]], 6))
  paint([[246, 322], [246, 232]], 6)
  g.rect(216, 238, 60, 50, 4, PAINT, BARE)
  for (const x of [230, 262]) g.rect(x - 4, 240, 8, 46, 0, FRESH_CUT, BARE)
  paint([[194, 342], [212, 334], [230, 342], [248, 334], [266, 342], [284, 334], [302, 342]], 4.5)
}
