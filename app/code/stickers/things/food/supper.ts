// Supper on the table: a fish on its plate, a bowl of soup and a cup of tea.
import {
  above, around, C, CX, FLAT, INK, leaf, type Pen, type Point, polar, puff, rounded, shaped, steam, tube, wash,
} from '../kit'

const FIN = '#6fa8d6'
const DEEP_BLUE = '#2f95d6'
const SWIRL = '#ffe9c4'

export function fishPlate(g: Pen) {
  g.ellipse(CX, 300, 210, 110, C.white)
  g.ellipse(CX, 300, 166, 80, null, { lw: 5, ink: C.blue })

  g.path('M336 286 Q362 256 401 247 Q397 270 384 287 Q400 304 406 326 Q364 320 336 286 Z', FIN)
  g.poly([[196, 244], [256, 206], [282, 254]], FIN, { lw: 5.5 })
  g.poly([[206, 328], [254, 360], [266, 322]], FIN, { lw: 5.5 })

  const body: Point[] = [
    [100, 288], [130, 254], [200, 236], [280, 246], [336, 272], [352, 286],
    [336, 300], [280, 326], [200, 336], [132, 320],
  ]
  const scales = [[204, 266], [232, 264], [260, 268], [288, 274], [218, 292], [246, 292], [274, 294]]
  rounded(g, body, '#9cc7e6', () => {
    g.path('M96 294 Q220 332 356 290 V344 H96 Z', '#e6f3fc', FLAT)
    for (const [x, y] of scales) g.path('M0 -9 Q13 0 0 9', null, { x, y, lw: 3, alpha: 0.3 })
  })
  g.line([[170, 256], [184, 286], [170, 316]], INK, 4.5, { smooth: true })
  g.circle(140, 280, 10, C.white, { lw: 4 })
  g.circle(140, 280, 4, INK, FLAT)

  g.circle(346, 352, 30, C.yellow, { lw: 5 }) // lemon
  g.circle(346, 352, 22, '#fff6b0', FLAT)
  for (const angle of around(6)) g.line([[346, 352], polar(346, 352, 22, angle)], C.yellow, 3.5)
  puff(g, [[110, 355, 14], [125, 342, 15], [139, 357, 14]], C.leaf, { lw: 4.5 }) // parsley
}

export function soup(g: Pen, look: string) {
  if (look === 'steam') steam(g, 222, 196, 96, 3, 52)

  g.rect(176, 392, 128, 26, 9, DEEP_BLUE)
  shaped(g, 'M66 250 C66 344 140 404 240 404 C340 404 414 344 414 250 Z', C.blue, () => {
    g.path('M60 284 C130 346 350 346 420 284', null, { lw: 22, ink: C.white })
    g.path('M366 250 Q360 366 250 410 H420 V250 Z', DEEP_BLUE, wash(0.55))
  })
  g.ellipse(CX, 250, 174, 44, '#8fd6ff')

  g.ellipse(CX, 254, 150, 33, '#ff7a3d', { lw: 5 })
  g.line([[146, 256], [174, 246], [202, 260], [232, 247], [262, 256]], SWIRL, 6, { smooth: true })
  const herbs = [[124, 252], [178, 270], [208, 237], [250, 273], [276, 238]]
  for (const [x, y] of herbs) g.circle(x, y, 4.5, C.leafDark, FLAT)

  above(g, 260, () => g.limb([[304, 267], [402, 152]], 13, C.metal))
  g.path('M289 251 C268 268 340 270 340 252', null, { lw: 5, ink: SWIRL })
}

export function cupOfTea(g: Pen) {
  steam(g, 226, 178, 76, 2, 56)

  g.ellipse(CX, 390, 190, 30, C.white)
  g.ellipse(CX, 390, 132, 16, null, { lw: 4.5, ink: C.rose })

  tube(g, 'M344 250 C378 226 416 238 416 270 C416 306 374 326 338 334 L310 338', 16, C.rose)
  const dots = [[140, 272], [194, 286], [246, 274], [166, 328], [228, 340], [326, 268]]
  shaped(g, 'M106 218 C106 320 146 386 230 386 C314 386 354 320 354 218 Z', C.rose, () => {
    g.path('M316 218 Q320 340 236 390 H360 V218 Z', '#f070ad', wash(0.6))
    for (const [x, y] of dots) g.circle(x, y, 11, C.white, FLAT)
  })
  g.ellipse(230, 218, 124, 30, '#ffd0e6')
  g.ellipse(230, 220, 104, 21, '#b9682c', { lw: 5 })
  g.shine(190, 216, 32, 5, -0.04, 0.35)

  g.line([[270, 224], [286, 244], [292, 298]], INK, 3.5, { smooth: true })
  g.at(290, 313, () => {
    g.rect(-17, -17, 34, 34, 6, C.white, { lw: 4 })
    leaf(g, -8, 8, 23, -0.8, C.leaf, { lw: 2.5, vein: false })
  }, { rot: 0.14 })
}
