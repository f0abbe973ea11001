// Stones that people set up long ago: Stonehenge, and a Viking rune stone.
import {
  C, type Ctx, cut, darker, FLAT, INK, mound, panel, type Pen, type Point, shaped, spaced, traceCurve, traceMound,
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
  shaped(g, ctx => traceMound(ctx, outline), C.rockDark, () => {
    g.poly([[306, 40], [480, 40], [480, 440], [336, 440], [352, 300], [340, 170]], darker(C.rockDark, 0.12), FLAT)
    g.line([[134, 260], [150, 172], [196, 94], [236, 66]], C.rockLight, 9, { smooth: true, alpha: 0.7 })
    for (const [x, y, r] of [[128, 412, 24], [344, 414, 26], [170, 420, 14]]) g.circle(x, y, r, '#9bc46a', FLAT)
  })
  serpent(g)
  carvedShip(g)
  grass(g, [[108, 0.8], [372, 0.7]])
}

/** It lies round the ship like a ribbon of runes: down the left to its head, down the right to its tail. */
function serpent(g: Pen) {
  const spine: Point[] = [
    [170, 330], [162, 290], [162, 246], [170, 202], [186, 160], [212, 122], [246, 102],
    [278, 106], [302, 132], [318, 176], [326, 226], [326, 280], [318, 326],
  ]
  const body = (ctx: Ctx) => traceCurve(ctx, spine)
  const tail = 'M301 318 Q296 350 262 356 Q240 362 252 384 Q268 376 290 378 Q330 366 335 322 Z'
  const head = `M152 322 C138 336 132 366 146 384 C160 402 196 404 226 396 Q238 388 228 376 L196 374 L226 364
    Q232 350 216 344 Q198 340 187 322 Z`
  const crest = 'M150 334 Q136 330 126 312 Q118 344 140 362 Z'
  g.path(crest, PAINT, { lw: 5 })
  for (const part of [tail, head]) g.path(part, null, { lw: 10 })
  g.path(body, null, { lw: 44 })
  g.path(body, null, { lw: 34, ink: FRESH_CUT })
  for (const part of [tail, head]) g.path(part, FRESH_CUT, FLAT)

  for (const [i, [x, y, rot]] of spaced(spine, 33, 26).entries()) {
    g.path(RUNES[i % RUNES.length], null, { x, y, rot, s: 1.15, lw: 5, ink: PAINT })
  }
  g.circle(180, 354, 9, C.white, { lw: 4 })
  g.circle(182, 355, 4, INK, FLAT)
  g.circle(218, 354, 2.5, INK, FLAT)
}

function carvedShip(g: Pen) {
  const hull = `M186 262 C180 240 200 238 204 252 Q206 284 246 286 Q286 284 288 252 C292 238 312 240 306 262
    Q300 324 246 326 Q192 324 186 262 Z`
  g.rect(241, 178, 10, 112, 3, PAINT, { lw: 4 })
  panel(g, 206, 192, 80, 66, 8, FRESH_CUT, () => {
    for (const x of [206, 238, 270]) g.rect(x, 186, 16, 80, 0, PAINT, FLAT)
  }, { lw: 5 })
  g.path(hull, PAINT, { lw: 5 })
  for (const x of [218, 246, 274]) g.circle(x, 300, 8, FRESH_CUT, { lw: 3.5 })
}
