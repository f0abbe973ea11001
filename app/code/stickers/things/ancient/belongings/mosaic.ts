// A floor picture of a leaping dolphin, laid in small square stones.
import { C, darker, FLAT, INK, panel, type Pen, type Point, rounded } from '../../kit'

const MORTAR = '#f7ecd2'
const SEA = '#2f9fd8'

const LEFT = 50
const TOP = 30
const STONE = 20
const ACROSS = 19
const SIDE = ACROSS * STONE

export function mosaic(g: Pen) {
  panel(g, LEFT, TOP, SIDE, SIDE, 8, MORTAR, () => {
    ground(g)
    waves(g)
    border(g)
    dolphin(g)
    joints(g)
    g.rect(70, 50, 340, 340, 0, null, { lw: 4 })
  })
}

/** Sandy stones in three tones, so that the joints show between them too. */
function ground(g: Pen) {
  for (let row = 1; row < ACROSS - 1; row++) {
    for (let column = 1; column < ACROSS - 1; column++) {
      stone(g, column, row, darker(MORTAR, 0.04 + 0.025 * (((column * column + 5 * row + column * row) % 7) % 3)))
    }
  }
}

function stone(g: Pen, column: number, row: number, color: string) {
  g.rect(LEFT + STONE * column, TOP + STONE * row, STONE, STONE, 0, color, FLAT)
}

function border(g: Pen) {
  const last = ACROSS - 1
  for (let i = 0; i < ACROSS; i++) {
    const color = i % 2 ? C.brick : C.navy
    for (const [column, row] of [[i, 0], [i, last], [0, i], [last, i]]) stone(g, column, row, color)
  }
}

function waves(g: Pen) {
  for (const [row, color] of ['#2fcfc0', SEA].entries()) {
    const level = 326 + 34 * row
    // One row rises where the other falls.
    const swell = Array.from({ length: ACROSS }, (_, i): Point => [60 + STONE * i, level + ((i + row) % 2 ? 9 : -9)])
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
    [140, 240], [168, 198], [222, 180], [284, 192], [326, 224], [366, 242], [300, 260], [220, 236],
  ]

  fin([[214, 146], [204, 98], [248, 126], [262, 146]])
  const flukes = 'M136 232 Q98 228 80 262 Q104 258 122 266 Q134 280 136 302 Q164 272 144 240 Z'
  g.path(flukes, SEA, { lw: 5 })
  rounded(g, body, SEA, () => g.blob(belly, '#c9ecff', FLAT), { lw: 5 })
  fin([[292, 206], [282, 242], [252, 262], [262, 204]])

  g.circle(328, 204, 5.5, INK, FLAT)
  g.line([[352, 234], [366, 238], [376, 236]], INK, 3.5, { smooth: true })
}

function joints(g: Pen) {
  for (let at = 0; at <= SIDE; at += STONE) {
    g.line([[LEFT + at, TOP], [LEFT + at, TOP + SIDE]], MORTAR, 2.5, { alpha: 0.6 })
    g.line([[LEFT, TOP + at], [LEFT + SIDE, TOP + at]], MORTAR, 2.5, { alpha: 0.6 })
  }
}
