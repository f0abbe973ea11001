// Houses in the sun: a white one on a Greek island, and a farm in Tuscany.
import {
  arch, C, cut, darker, FLAT, GROUND, HOLLOW, INK, mound, type Pen, type Point, panel, puff, shadow, shaped, sticks,
  stones, traceArch,
} from '../../kit'
import { BROWN, row, seam } from '../props'
import { cypress, doubleDoor, flowerBox, SHUTTER_GREEN, shuttered } from './props'

const SEA_BLUE = '#2f7fe0'
const WALL_SHADOW = '#d6e6f7'

export function greekHouse(g: Pen) {
  shaped(g, `M330 420 V210 ${'h19 v35 '.repeat(6)} Z`, C.white, () => {
    for (const y of row(236, 35, 6)) g.rect(330, y, 114, 9, 0, WALL_SHADOW, FLAT)
  })

  // On the roof: a room with a chimney, and the terrace.
  g.rect(206, 62, 24, 44, 4, C.white)
  g.rect(200, 54, 36, 13, 5, C.white, { lw: 5 })
  panel(g, 94, 98, 156, 130, 12, C.white, () => g.rect(214, 98, 40, 130, 0, WALL_SHADOW, FLAT))
  shuttered(g, 152, 136, 36, 50, SEA_BLUE)
  const posts = row(264, 22, 4).map((x): Point[] => [[x, 176], [x, 210]])
  sticks(g, [[[258, 176], [334, 176]], ...posts], SEA_BLUE)

  panel(g, 66, 208, 268, 212, 12, C.white, () => g.path('M66 398 H290 V208 H334 V420 H66 Z', WALL_SHADOW, FLAT))
  shaped(g, ctx => traceArch(ctx, 150, GROUND, 60, 110), SEA_BLUE, () => {
    g.line([[150, 300], [150, GROUND]], INK, 4)
    for (const x of [135, 165]) g.rect(x - 8, 344, 16, 56, 3, darker(SEA_BLUE, 0.1), FLAT)
  })
  g.circle(159, 372, 4.5, C.gold, { lw: 3 })
  shuttered(g, 238, 286, 38, 52, SEA_BLUE)
  flowerBox(g, 230, 338, 54, [C.red, C.pink, C.red])

  blossom(g)
  for (const [x, y] of [[203, 380], [221, 380], [212, 371]]) g.circle(x, y, 8.5, C.red, { lw: 3.5 })
  g.poly([[198, 386], [226, 386], [221, GROUND], [203, GROUND]], C.clay, { lw: 5 })
}

function blossom(g: Pen) {
  const inside = () => {
    for (const [x, y] of [[88, 204], [60, 236], [124, 200], [76, 278], [104, 228]]) g.circle(x, y, 7, '#ff9ccb', FLAT)
    for (const [x, y, rot] of [[74, 216, 0.4], [110, 210, 2.4], [62, 262, 1.2], [63, 300, 1.9]]) {
      g.ellipse(x, y, 8, 4.5, C.leaf, { lw: 0, rot })
    }
  }
  puff(g, [[96, 214, 30], [66, 240, 24], [128, 204, 20], [72, 280, 18], [60, 312, 12], [64, 262, 16], [64, 298, 12]],
    '#f0479a', { inside })
}

export function tuscanFarmhouse(g: Pen) {
  const ochre = '#f5cb7a'
  const hilltop = 404
  cypress(g, 68, hilltop, 300, 30)
  cypress(g, 118, hilltop, 216, 25)
  cypress(g, 424, hilltop, 250, 27)

  // The dovecote.
  g.rect(232, 150, 80, 90, 3, ochre)
  arch(g, 272, 206, 24, 36, HOLLOW, { lw: 4.5 })
  tiledRoof(g, [[218, 156], [248, 124], [296, 124], [326, 156]])

  panel(g, 152, 250, 244, 160, 0, ochre, () => {
    stones(g, darker(ochre, 0.1), [[168, 270, 30], [320, 268, 26], [214, 350, 24], [350, 372, 28], [164, 364, 22]], 13)
    shadow(g, 352, 250, 50, 160, 0.06)
  })
  tiledRoof(g, [[134, 258], [170, 214], [378, 214], [414, 258]])
  doubleDoor(g, 272, hilltop, 50, 84, BROWN)
  for (const x of [186, 330]) shuttered(g, x, 292, 32, 46, SHUTTER_GREEN)

  mound(g, [[20, 420], [90, 396], [240, 386], [390, 396], [460, 420]], '#c5dc62')
  for (const [x, y] of [[120, 408], [200, 404], [300, 406], [380, 409]]) {
    seam(g, [[x - 12, y], [x, y - 5], [x + 12, y]], 0.25, 3.5)
  }
}

function tiledRoof(g: Pen, corners: Point[]) {
  cut(g, corners, C.clay, () => {
    for (const x of row(120, 17, 19)) g.line([[x, 0], [x, GROUND]], C.clayDark, 4)
  })
}
