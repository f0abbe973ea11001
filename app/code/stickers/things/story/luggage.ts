// What is carried along the road: the ant's sack of grain, the traveller's cloak and a suitcase.
import { BARE, C, CX, darker, INK, lighter, panel, type Pen, type Point, rounded } from '../kit'

const SACKCLOTH = '#ecd09a'
const WHEAT = '#e2a330'
/** The purple of the cape that the traveller wears until he takes it off. */
const CAPE = '#7a4bd6'
const LEATHER = '#c4823f'
const STRAP = '#8f5a2a'
const DARK_LEATHER = '#5a3520'

export function grainSack(g: Pen) {
  const neck: Point[] = [[204, 200], [184, 150], [214, 164], [240, 142], [266, 164], [296, 150], [276, 200]]
  g.blob(neck, SACKCLOTH, { tension: 0.6 })

  const body: Point[] = [
    [150, 404], [128, 310], [160, 218], [240, 194], [320, 218], [352, 310], [330, 404], [240, 416],
  ]
  rounded(g, body, SACKCLOTH, () => {
    g.ellipse(346, 330, 46, 110, darker(SACKCLOTH, 0.12), BARE)
    g.shine(170, 270, 16, 44, 0.2, 0.4)
  })

  g.limb([[200, 200], [280, 200]], 9, C.woodDark, { lw: 4.5 })
  g.limb([[278, 200], [304, 222], [296, 244]], 5, C.woodDark, { lw: 4 })

  g.line([[CX, 376], [CX, 270]], '#b9791f', 6)
  for (const y of [284, 306, 328, 350]) {
    g.mirror(CX, () => g.ellipse(225, y, 13, 7, WHEAT, { lw: 3.5, rot: -0.7 }))
  }
  g.ellipse(CX, 262, 8, 13, WHEAT, { lw: 3.5 })

  const spilled = [[356, 410, 0.3], [378, 414, -0.4], [366, 398, 0.9], [118, 412, -0.2]]
  for (const [x, y, rot] of spilled) g.ellipse(x, y, 9, 5.5, C.gold, { lw: 3, rot })
}

export function cloak(g: Pen) {
  const dark = darker(CAPE, 0.1)

  const slippedCorner: Point[] = [[96, 352], [164, 348], [186, 386], [160, 418], [74, 420], [56, 394]]
  const hem = () => g.line([[66, 404], [112, 410], [164, 402]], C.gold, 6, { smooth: true })
  rounded(g, slippedCorner, dark, hem, { tension: 0.8 })

  fold(g, 100, 356, 320, 62, dark)
  fold(g, 110, 304, 300, 60, CAPE)
  fold(g, 122, 254, 276, 58, lighter(CAPE, 0.07))

  g.mirror(CX, () => {
    g.poly([[240, 258], [148, 240], [182, 296]], dark, { lw: 6 }) // collar
    g.limb([[234, 270], [224, 310], [228, 338]], 4, C.gold, { lw: 3.5 })
    g.circle(228, 344, 7, C.gold, { lw: 3.5 })
  })
  g.circle(CX, 264, 15, C.gold, { lw: 5 })
  g.shine(236, 260, 4, 5, -0.5, 0.7)
}

function fold(g: Pen, x: number, y: number, w: number, h: number, color: string) {
  panel(g, x, y, w, h, h / 2, color, () => g.line([[x, y + h - 14], [x + w, y + h - 14]], C.gold, 6))
}

export function suitcase(g: Pen) {
  const straps = [158, 322]

  g.limb([[200, 184], [204, 136], [276, 136], [280, 184]], 15, DARK_LEATHER)
  for (const x of [140, 340]) g.rect(x - 22, 392, 44, 24, 8, DARK_LEATHER)

  panel(g, 84, 178, 312, 222, 28, LEATHER, () => {
    const corners = [[84, 178], [396, 178], [84, 400], [396, 400]]
    for (const [x, y] of corners) g.circle(x, y, 48, STRAP, { lw: 5 })
    for (const x of straps) g.rect(x - 16, 168, 32, 242, 0, STRAP, { lw: 5 })
    g.rect(98, 192, 14, 110, 7, C.white, { lw: 0, alpha: 0.25 })
  })

  for (const x of straps) {
    g.rect(x - 21, 228, 42, 30, 7, C.gold, { lw: 4.5 })
    g.rect(x - 9, 236, 18, 14, 3, STRAP, { lw: 3.5 })
  }
  g.rect(223, 222, 34, 30, 7, C.gold, { lw: 4.5 })
  g.circle(CX, 237, 4.5, INK, BARE)

  g.at(226, 328, () => {
    g.circle(0, 0, 29, C.red, { lw: 4.5 })
    g.star(0, 0, 16, 7, 5, C.white, BARE)
  }, { rot: -0.2 })
  g.at(254, 288, () => {
    g.rect(-27, -17, 54, 34, 6, C.blue, { lw: 4.5 })
    g.rect(-25, -5, 50, 10, 0, C.white, BARE)
  }, { rot: 0.14 })
}
