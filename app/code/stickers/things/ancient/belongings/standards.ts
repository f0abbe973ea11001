// What a legion carries before it: the eagle and the banner. Both poles stand on the ground line.
import {
  BARE, C, CX, darker, GROUND, INK, type Pen, type Point, scaled, SCARLET, shaped, TAU, word,
} from '../../kit'
import { wreath } from './wreaths'

export function eagleStandard(g: Pen) {
  g.rect(232, 170, 16, GROUND - 170, 7, C.woodDark)
  eagle(g)
  g.rect(172, 168, 136, 22, 10, C.goldDark) // perch

  g.rect(176, 208, 128, 62, 9, C.gold)
  g.rect(186, 218, 108, 42, 5, SCARLET, { lw: 4 })
  word(g, 'SPQR', CX, 240, 34, C.gold, { fit: 92, lw: 3.5 })

  // medals
  g.circle(CX, 312, 30, C.gold)
  g.circle(CX, 312, 15, C.goldDark, { lw: 4 })
  g.circle(CX, 368, 22, C.metalLight)
  g.circle(CX, 368, 9, C.metalDark, { lw: 3.5 })
}

function eagle(g: Pen) {
  const feather = (points: Point[]) => g.line(points, INK, 3.5, { smooth: true, alpha: 0.3 })
  const wing: Point[] = [
    [262, 108], [298, 62], [352, 34], [412, 30], [394, 56], [414, 68],
    [384, 88], [398, 104], [360, 114], [368, 132], [328, 134], [266, 150],
  ]
  g.mirror(CX, () => {
    g.poly(wing, C.gold)
    feather([[286, 110], [356, 62]])
    feather([[292, 128], [350, 98]])
  })

  g.ellipse(CX, 128, 32, 48, C.gold)
  for (const [x, y] of [[228, 124], [252, 124], [240, 146]]) feather([[x - 9, y - 4], [x, y + 5], [x + 9, y - 4]])

  g.poly([[256, 48], [296, 58], [292, 84], [280, 68], [262, 76]], C.goldDark, { lw: 5 })
  g.circle(242, 64, 21, C.gold)
  g.circle(249, 62, 4, INK, BARE)
  g.line([[240, 52], [257, 57]], INK, 4.5)
}

export function banner(g: Pen) {
  g.rect(233, 44, 14, GROUND - 44, 6, C.woodDark)
  g.poly([[240, 12], [258, 52], [222, 52]], C.metalLight, { lw: 6 })

  // tassels
  g.mirror(CX, () => {
    g.limb([[366, 92], [372, 150]], 4, C.gold, { lw: 3.5 })
    g.poly([[363, 148], [381, 148], [385, 184], [359, 184]], C.gold, { lw: 4.5 })
  })

  // fringe
  for (let k = 0; k <= 10; k++) {
    const x = 139 + 20.2 * k
    const hem = 322 - 8 * Math.sin((TAU * (x - 128)) / 224)
    g.rect(x - 6, hem - 6, 12, 32, 5, C.gold, { lw: 4 })
  }

  const cloth = 'M128 90 H352 V322 Q296 338 240 322 Q184 306 128 322 Z'
  shaped(g, cloth, SCARLET, () => {
    g.rect(300, 90, 60, 250, 0, darker(SCARLET, 0.09), BARE)
    g.rect(176, 90, 16, 250, 0, darker(SCARLET, 0.06), BARE)
    for (const x of [140, 340]) g.line([[x, 90], [x, 340]], C.gold, 6)
  })
  scaled(g, CX, 204, 0.46, p => wreath(p, C.gold, C.goldDark, C.goldDark), { lw: 5 })

  g.rect(104, 74, 272, 18, 9, C.wood)
  for (const x of [102, 378]) g.circle(x, 83, 12, C.gold, { lw: 5 })
}
