// Stones that people set up long ago: Stonehenge, and a Viking rune stone.
import {
  C, type Ctx, cut, darker, FLAT, INK, mound, type Pen, type Point, shaped, spaced, traceCurve, traceMound,
} from '../../kit'
import { gleam } from '../props'
import { grass } from './props'

export function stonehenge(g: Pen) {
  mound(g, [[22, 420], [70, 396], [240, 388], [410, 396], [458, 420]], C.leaf)

  const distant = '#959cb1'
  greatStone(g, distant, [[172, 404], [180, 118], [226, 114], [232, 404]])
  greatStone(g, distant, [[250, 404], [254, 114], [302, 118], [308, 404]])
  greatStone(g, distant, [[160, 122], [168, 84], [312, 80], [322, 120]])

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
    if (stands) g.rect(right - 15, top, 15, foot - top, 0, darker(color, 0.13), FLAT)
    else g.rect(left, foot - 14, right - left, 14, 0, darker(color, 0.13), FLAT)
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
    g.poly([[306, 40], [480, 40], [480, 440], [330, 440], [342, 300], [332, 170]], C.rockDark, FLAT)
    g.ellipse(160, 160, 12, 50, C.rockLight, { lw: 0, rot: 0.45 })
    for (const [x, y, r] of [[128, 412, 24], [344, 414, 26], [170, 420, 14]]) g.circle(x, y, r, '#9bc46a', FLAT)
  })
  serpent(g)
  carvedShip(g)
  grass(g, [[108, 0.8], [372, 0.7]])
}

function serpent(g: Pen) {
  const spine: Point[] = [
    [168, 346], [160, 310], [160, 268], [166, 224], [180, 180], [204, 136], [238, 106],
    [272, 102], [302, 126], [322, 172], [330, 226], [330, 280], [326, 320],
  ]
  const body = (ctx: Ctx) => traceCurve(ctx, spine)
  // Cut into the stone and painted along its edges, it has no ink.
  const red = { lw: 13, ink: PAINT }
  const tail = 'M307 316 Q306 356 268 368 Q252 374 256 388 Q330 396 345 316 Z'
  const head = `M146 336 C138 376 156 410 196 408 C214 407 232 400 238 390 C222 396 208 394 202 388
    C216 386 232 378 236 364 C220 368 204 356 189 334 Z`
  const ear = 'M154 362 Q136 372 124 394 Q146 398 166 384 Z'
  for (const d of [tail, head, ear]) g.path(d, null, red)
  g.path(body, null, { lw: 47, ink: PAINT })
  g.path(body, null, { lw: 34, ink: FRESH_CUT })
  for (const d of [tail, head, ear]) g.path(d, FRESH_CUT, FLAT)

  for (const [i, [x, y, rot]] of spaced(spine, 33, 34).entries()) {
    g.path(RUNES[i % RUNES.length], null, { x, y, rot, s: 1.25, lw: 5, ink: PAINT })
  }
  g.ellipse(180, 366, 9, 6, PAINT, { lw: 0, rot: 0.5 })
}

function carvedShip(g: Pen) {
  const paint = (points: Point[], width: number) => g.line(points, PAINT, width, { smooth: true })
  g.path('M192 276 Q200 326 246 328 Q292 326 300 276 Q272 300 246 300 Q220 300 192 276 Z', PAINT, FLAT)
  g.mirror(246, () => paint([[198, 284], [190, 268], [204, 262]], 7))
  paint([[246, 310], [246, 206]], 7)
  g.rect(208, 216, 76, 66, 4, PAINT, FLAT)
  for (const x of [228, 264]) g.rect(x - 6, 216, 12, 66, 0, FRESH_CUT, FLAT)
  paint([[206, 344], [226, 336], [246, 344], [266, 336], [286, 344]], 6)
}
