// From the vegetable patch: a carrot, a pumpkin and a cob of corn.
import { C, CX, cut, FLAT, INK, leaf, oval, type Pen, type Point, shaped, wash } from '../kit'

const STALK = '#6aa33a'
const CANDLELIGHT = '#fff3a8'
const UP = -Math.PI / 2

export function carrot(g: Pen) {
  const root = `M-60 -70 C-60 -102 -34 -112 0 -112 C34 -112 60 -102 60 -70
    C60 10 34 130 10 200 Q0 216 -10 200 C-34 130 -60 10 -60 -70 Z`
  const creases = [[-46, 1, 20], [-4, -1, 14], [44, 1, 8], [90, -1, 4], [132, 1, 0]]

  g.at(250, 226, () => {
    for (const spread of [-0.55, 0.55]) leaf(g, 0, -92, 104, UP + spread, C.leafDark)
    leaf(g, 0, -92, 124, UP)

    shaped(g, root, C.orange, () => {
      g.rect(14, -120, 60, 340, 0, '#e86a1f', wash(0.55))
      g.shine(-32, -40, 7, 44, -0.06, 0.4)
      for (const [y, side, end] of creases) g.line([[70 * side, y], [end * side, y + 5]], INK, 4, { alpha: 0.4 })
    })
  }, { rot: 0.72 })
}

export function pumpkin(g: Pen, look: string) {
  const tendril: Point[] = [[258, 152], [274, 128], [300, 118], [318, 134], [310, 152], [292, 156]]
  g.limb(tendril, 4, C.leafDark, { lw: 3.5 })
  leaf(g, 226, 164, 80, -2.75)
  g.poly([[220, 180], [226, 140], [222, 120], [252, 114], [254, 142], [260, 180]], STALK)

  g.mirror(CX, () => g.ellipse(CX - 92, 288, 80, 112, '#f07a1f'))
  g.mirror(CX, () => g.ellipse(CX - 46, 288, 76, 124, '#ff8a2a'))
  g.ellipse(CX, 288, 62, 130, '#ff9a3d', FLAT)
  g.shine(212, 208, 12, 30, 0.3, 0.35)
  g.ellipse(CX, 288, 62, 130)

  if (look === 'lantern') carvedFace(g)
}

function carvedFace(g: Pen) {
  const hole = (corners: Point[], [x, y]: Point, rx: number, ry: number, lw: number) =>
    cut(g, corners, '#ffc933', () => g.ellipse(x, y, rx, ry, CANDLELIGHT, FLAT), { lw })

  for (const x of [CX - 44, CX + 44]) hole([[x - 27, 284], [x, 238], [x + 27, 284]], [x, 290], 30, 24, 5.5)
  hole([[227, 312], [CX, 290], [253, 312]], [CX, 316], 14, 12, 5)

  const grin: Point[] = [
    [154, 322], [178, 331], [200, 335], [200, 353], [228, 355], [228, 338], [264, 337], [298, 332], [326, 322],
    [314, 350], [296, 370], [278, 380], [278, 362], [250, 365], [250, 386],
    [226, 386], [200, 379], [180, 367], [165, 349],
  ]
  hole(grin, [CX, 384], 92, 36, 5.5)
}

export function corn(g: Pen) {
  oval(g, CX, 196, 80, 172, C.goldDark, () => {
    for (let row = 0; row < 15; row++) {
      const left = row % 2 ? 141.5 : 129
      for (let i = 0; i < 9; i++) g.rect(left + 25 * i, 22 + 24 * row, 22, 21, 8, C.gold, FLAT)
    }
    g.rect(198, 44, 15, 240, 7.5, CANDLELIGHT, wash(0.55))
  })

  g.rect(220, 388, 40, 34, 9, STALK)
  g.mirror(CX, () => {
    g.path('M240 420 C224 396 190 392 164 348 C136 300 126 236 96 178 C170 206 216 290 240 368 Z', C.leaf)
    g.path('M214 366 Q178 286 132 218', null, { lw: 3.5, alpha: 0.3 })
  })
  leaf(g, CX, 422, 100, UP, C.leafLight)
}
