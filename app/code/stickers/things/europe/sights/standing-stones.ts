// Stones that people set up long ago: Stonehenge, and a Viking rune stone.
import {
  BARE, C, type Ctx, cut, darker, INK, mound, type Pen, type Point, shaped, spaced, traceCurve, traceMound, tube,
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
    [166, 350], [160, 310], [160, 268], [166, 224], [180, 180], [204, 136], [238, 106],
    [272, 102], [302, 126], [322, 172], [330, 226], [330, 280], [326, 320],
  ]
  const body = (ctx: Ctx) => traceCurve(ctx, spine)
  const tail = 'M307 312 Q306 358 268 372 Q254 378 258 390 Q330 392 345 318 Z'
  g.path(tail, null, { lw: 9 })
  tube(g, body, 38, FRESH_CUT, 4.5)
  g.path(tail, FRESH_CUT, BARE)
  for (const [i, [x, y, rot]] of spaced(spine, 33, 34).entries()) {
    g.path(RUNES[i % RUNES.length], null, { x, y, rot, s: 1.3, lw: 4.5, ink: PAINT })
  }

  // Its head looks in at the ship, with its jaws open and its tongue out.
  g.path('M206 384 H226 L236 376 M226 384 L236 392', null, { lw: 4.5, ink: PAINT })
  const head = 'M147 344 Q136 372 148 394 Q164 414 204 408 Q214 404 206 396 L184 388 L212 376 Q222 366 208 358 '
    + 'Q196 350 185 340 Z'
  g.path(head, FRESH_CUT, { lw: 4.5 })
  g.path('M160 370 Q172 356 186 368 Q174 378 160 370 Z', PAINT, BARE)
  g.path('M148 350 Q128 344 126 326 Q142 326 152 336', FRESH_CUT, { lw: 4.5 }) // its ear
}

function carvedShip(g: Pen) {
  const paint = (points: Point[], width: number) => g.line(points, PAINT, width, { smooth: true })
  paint([[198, 284], [208, 310], [246, 322], [284, 310], [294, 284]], 8)
  g.mirror(246, () => paint([[198, 284], [194, 272], [204, 268]], 6))
  paint([[246, 322], [246, 232]], 6)
  g.rect(216, 238, 60, 50, 4, PAINT, BARE)
  for (const x of [230, 262]) g.rect(x - 4, 240, 8, 46, 0, FRESH_CUT, BARE)
  paint([[212, 344], [230, 336], [248, 344], [266, 336], [284, 344]], 4.5)
}
