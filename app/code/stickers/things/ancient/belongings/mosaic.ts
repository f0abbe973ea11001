// A floor picture of a leaping dolphin, laid in small square stones.
import { BARE, C, INK, panel, type Pen, type Point, rounded } from '../../kit'

const MORTAR = '#f7ecd2'
const SEA = '#2f9fd8'

const LEFT = 50
const TOP = 30
const STONE = 20
const ACROSS = 19
const SIDE = ACROSS * STONE

export function mosaic(g: Pen) {
  panel(g, LEFT, TOP, SIDE, SIDE, 8, MORTAR, () => {
    border(g)
    waves(g)
    dolphin(g)
    joints(g)
  })
}

function border(g: Pen) {
  const last = ACROSS - 1
  for (let i = 0; i < ACROSS; i++) {
    for (const [column, row] of [[i, 0], [i, last], [0, i], [last, i]]) {
      g.rect(LEFT + STONE * column, TOP + STONE * row, STONE, STONE, 0, i % 2 ? C.brick : C.navy, BARE)
    }
  }
  g.rect(70, 50, 340, 340, 0, null, { lw: 4 })
}

function waves(g: Pen) {
  for (const [row, color] of ['#2fcfc0', SEA].entries()) {
    const level = 326 + 34 * row
    const swell = Array.from({ length: 19 }, (_, i): Point => [60 + 20 * i, level + ((i + row) % 2 ? 9 : -9)])
    g.line(swell, color, 12, { smooth: true })
  }
}

function dolphin(g: Pen) {
  const fin = (points: Point[]) => g.blob(points, SEA, { lw: 5, tension: 0.6 })
  const body: Point[] = [
    [380, 236], [352, 214], [336, 184], [296, 152], [240, 138], [184, 150], [144, 190],
    [124, 240], [142, 252], [172, 216], [222, 198], [280, 210], [322, 238], [352, 246],
  ]
  const belly: Point[] = [
    [150, 244], [176, 214], [222, 198], [280, 210], [322, 238], [352, 248], [300, 250], [220, 236],
  ]

  fin([[214, 146], [204, 98], [248, 126], [262, 146]])
  g.poly([[138, 236], [98, 234], [70, 258], [108, 268], [120, 302], [148, 254]], SEA, { lw: 5 }) // flukes
  rounded(g, body, SEA, () => g.blob(belly, '#c9ecff', BARE), { lw: 5 })
  fin([[286, 216], [282, 262], [262, 280], [256, 218]])

  g.circle(336, 212, 5.5, INK, BARE)
  g.line([[352, 234], [366, 238], [376, 236]], INK, 3.5, { smooth: true })
}

function joints(g: Pen) {
  for (let at = 0; at <= SIDE; at += STONE) {
    g.line([[LEFT + at, TOP], [LEFT + at, TOP + SIDE]], MORTAR, 2.5, { alpha: 0.6 })
    g.line([[LEFT, TOP + at], [LEFT + SIDE, TOP + at]], MORTAR, 2.5, { alpha: 0.6 })
  }
}
