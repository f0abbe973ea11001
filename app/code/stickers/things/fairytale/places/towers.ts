// Two towers under blue roofs: the one without a door, and the one whose clock strikes midnight.
import {
  around, C, CX, cut, darker, FLAT, GROUND, glow, grassBeside, INK, leaf, type Pen, type Point, polar, spaced,
  traceCrescent, wash,
} from '../../kit'
import { CANDLELIGHT, creases, DEEP_SHADE } from '../props'
import { frontDoor, masonry } from './props'

const PALE_STONE = '#ddd5ea'
const STONE = '#cdc6df'
const HAIR = '#ffcf4a'

export function drawTallTower(g: Pen, look: string) {
  const shade = darker(PALE_STONE, 0.1)
  masonry(g, 204, 186, 72, 234, { color: PALE_STONE, shadeFrom: 256, dark: [2, 5, 7, 8, 11, 15] })
  ivy(g, [[214, GROUND - 4], [222, 372], [210, 322], [226, 276], [214, 236]])

  cut(g, [[204, 216], [276, 216], [298, 188], [182, 188]], PALE_STONE, () => {
    g.poly([[262, 216], [284, 188], [310, 188], [310, 216]], shade, FLAT)
  })
  masonry(g, 176, 122, 128, 70, { color: PALE_STONE, shadeFrom: 276, dark: [0, 2, 3] })

  frontDoor(g, 32, 46, DEEP_SHADE, () => g.ellipse(CX, 180, 20, 26, CANDLELIGHT, wash(0.45)), 5, 178)
  g.rect(208, 174, 64, 10, 5, shade, { lw: 4.5 })

  cut(g, [[152, 128], [CX, 36], [328, 128]], C.navy, () => {
    for (let row = 0; row < 4; row++) {
      const scallops = `M${140 - 10 * (row % 2)} ${62 + 19 * row} ${'q10 12 20 0 '.repeat(11)}`
      g.path(scallops, null, { lw: 3.5, ink: darker(C.navy, 0.16) })
    }
  })
  g.line([[196, 106], [226, 64]], C.white, 6, { alpha: 0.35 })
  g.rect(164, 120, 152, 12, 6, darker(C.navy, 0.1), { lw: 5 })
  g.circle(CX, 32, 9, C.gold, { lw: 4.5 })

  if (look === 'plait') hairLetDown(g)
  else {
    for (const x of [207, 259]) g.rect(x, 136, 14, 38, 4, C.red, { lw: 4.5 })
    glow(g, CX, 158, 16, CANDLELIGHT, 0.5)
  }
  grassBeside(g, 190, 294)
}

function ivy(g: Pen, stem: readonly Point[]) {
  g.limb(stem, 6, C.leafDark, { lw: 4 })
  for (const [i, [x, y]] of spaced(stem, 26, 28).entries()) {
    leaf(g, x, y, 26, i % 2 ? -0.5 : Math.PI + 0.5, i % 3 ? C.leaf : C.leafDark, { lw: 4, vein: false })
  }
}

function hairLetDown(g: Pen) {
  plait(g, [[242, 164], [248, 190], [270, 250], [262, 318], [280, 372]], 22)
  for (const x of [262, 298, 280]) g.limb([[280, 380], [x, 409]], 9, HAIR, { lw: 4 })
  g.mirror(280, () => g.ellipse(264, 376, 16, 10, C.pink, { lw: 4.5, rot: -0.45 }))
  g.circle(280, 376, 7, C.rose, { lw: 4 })
}

function plait(g: Pen, points: readonly Point[], width: number) {
  const crossing: Point[] = [[-0.24 * width, -0.4 * width], [0.16 * width, 0], [-0.24 * width, 0.4 * width]]
  g.limb(points, width, HAIR)
  for (const [x, y, rot] of spaced(points, 0.62 * width)) g.at(x, y, () => g.line(crossing, '#e0a21c', 3.5), { rot })
}

export function drawClockTower(g: Pen) {
  g.path(ctx => traceCrescent(ctx, 70, 96, 42, 91, 86, 36), '#ffe98a')
  for (const [x, y, r] of [[402, 70, 19], [430, 160, 14], [56, 200, 14], [128, 40, 13]]) {
    g.star(x, y, r, 0.5 * r, 5, C.gold, { lw: 2.5 })
  }

  masonry(g, 186, 236, 108, 184, { color: STONE, shadeFrom: 268, dark: [3, 7, 12] })
  frontDoor(g, 52, 76, C.woodDark, () => creases(g, 'M240 340 V420', 0.35, 3), 6)
  g.rect(229, 262, 22, 40, 11, CANDLELIGHT, { lw: 5 })

  masonry(g, 162, 112, 156, 134, { color: STONE, shadeFrom: 292, radius: 4 })
  g.at(CX, 180, () => clockAtTwelve(g))

  g.poly([[156, 114], [CX, 30], [324, 114]], C.navy)
  g.line([[204, 92], [226, 62]], C.white, 6, { alpha: 0.35 })
  g.rect(152, 108, 176, 16, 7, darker(C.navy, 0.1), { lw: 5 })
  g.circle(CX, 28, 8, C.gold, { lw: 4 })

  g.mirror(CX, () => {
    for (const [r, alpha] of [[98, 1], [122, 0.7]]) g.path(ctx => ctx.arc(CX, 180, r, -0.4, 0.4), null, { alpha })
  })
}

function clockAtTwelve(g: Pen) {
  g.circle(0, 0, 58, C.gold)
  g.circle(0, 0, 47, C.white, { lw: 5 })
  for (const [i, angle] of around(12).entries()) {
    const [from, width] = i % 3 ? [38, 3.5] : [32, 6]
    g.line([polar(0, 0, from, angle), polar(0, 0, 43, angle)], INK, width)
  }
  g.line([[0, 0], [0, -40]], INK, 7)
  g.line([[0, 0], [0, -26]], INK, 11)
  g.circle(0, 0, 7, C.red, { lw: 3.5 })
}
