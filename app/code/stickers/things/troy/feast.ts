// The table of the gods, and all that is served on it.
import {
  C, CX, FLAT, GLAZE, leaf, lionPaw, meander, panel, type Pen, type Point, roundShade, shaped, turned, wash,
} from '../kit'
import { BLACK, goblet } from './props'

export function feastTable(g: Pen) {
  for (const x of [58, 240, 422]) {
    g.rect(x - 12, 356, 24, 50, 6, C.goldDark)
    lionPaw(g, x, 418, 0.9)
  }
  g.rect(18, 232, 444, 30, 12, C.white)

  goblet(g, 50, 241, 56)
  bowl(g, 114, 226, 42, pomegranates)
  honeyCakes(g)
  wineJar(g)
  bowl(g, 306, 226, 44, grapes)
  bowl(g, 372, 226, 40, figs)
  goblet(g, 430, 241, 56)

  panel(g, 22, 252, 436, 112, [0, 0, 10, 10], C.white, () => {
    for (const x of [80, 150, 220, 290, 360, 430]) g.line([[x, 258], [x - 8, 330]], C.snowShade, 5)
    g.rect(22, 324, 436, 44, 0, C.gold, { lw: 4.5 })
    meander(g, 34, 330, 412, 20, 14, C.goldDark)
  })
  g.rect(14, 244, 452, 18, 8, C.white)
  g.line([[30, 253], [450, 253]], C.gold, 4)
}

/** A golden bowl with the middle of its rim on (x, y), in front of what is heaped in it. */
function bowl(g: Pen, x: number, y: number, half: number, heap: (g: Pen) => void) {
  heap(g)
  const deep = 0.5 * half
  const belly = `M${-half} 0 Q${-0.9 * half} ${deep} 0 ${deep} Q${0.9 * half} ${deep} ${half} 0 Z`
  g.at(x, y, () => {
    g.rect(-0.3 * half, 0.42 * half, 0.6 * half, 10, 4, C.goldDark, { lw: 4.5 })
    shaped(g, belly, C.gold, outline => roundShade(g, outline, 0.44 * half, C.goldDark, 0.5), { lw: 5 })
    g.rect(-half - 3, -6, 2 * half + 6, 11, 5, C.goldLight, { lw: 4.5 })
  })
}

function pomegranates(g: Pen) {
  for (const [x, y] of [[96, 212], [132, 212], [114, 196]]) {
    g.circle(x, y, 17, '#d63a4c', { lw: 5 })
    g.star(x, y - 17, 10, 5, 5, '#a8243a', { lw: 3 })
    g.shine(x - 6, y - 5, 5, 3, -0.5, 0.6)
  }
}

function honeyCakes(g: Pen) {
  const x = 178
  g.ellipse(x, 236, 46, 8, C.goldLight, { lw: 4.5 })
  for (const [y, half] of [[226, 34], [210, 31], [194, 27]]) {
    g.ellipse(x, y, half, 11, '#e8a94a', { lw: 4.5 })
    g.line([[x - 0.6 * half, y - 2], [x, y + 4], [x + 0.6 * half, y - 2]], C.goldLight, 4, { smooth: true })
  }
  g.ellipse(x, 188, 18, 6, '#ffcf5a', FLAT)
}

function wineJar(g: Pen) {
  g.mirror(CX, () => g.limb([[256, 120], [280, 118], [292, 138], [282, 166]], 7, GLAZE, { lw: 4.5 }))
  const side: Point[] = [[20, 104], [14, 116], [14, 134], [30, 152], [50, 178], [52, 206], [40, 230], [22, 244]]
  shaped(g, turned(CX, side, 248), '#f79a3e', outline => {
    g.rect(180, 90, 120, 56, 0, GLAZE, FLAT)
    g.rect(180, 226, 120, 30, 0, GLAZE, FLAT)
    meander(g, 206, 165, 73, 14, 4, GLAZE, 3.6)
    g.line([[180, 179], [300, 179]], GLAZE, 3.6)
    roundShade(g, outline, 24, BLACK, 0.14)
    g.rect(202, 180, 8, 36, 4, C.white, wash(0.4))
  })
  g.rect(216, 96, 48, 13, 6, GLAZE, { lw: 5 })
}

function grapes(g: Pen) {
  leaf(g, 304, 186, 38, -0.75, C.leaf, { lw: 4.5 })
  const purple = [[282, 216], [298, 216], [314, 216], [290, 202], [306, 202], [298, 188]]
  for (const [x, y] of purple) g.circle(x, y, 9.5, C.purple, { lw: 4 })
  for (const [x, y] of [[322, 205], [313, 189]]) g.circle(x, y, 9.5, '#9be22d', { lw: 4 })
}

function figs(g: Pen) {
  const fig = () => {
    g.blob([[0, -20], [10, -6], [14, 8], [0, 16], [-14, 8], [-10, -6]], '#7a3e8e', { lw: 4.5 })
    g.line([[0, -20], [2, -28]], C.leafDark, 4)
  }
  for (const [x, y, rot] of [[354, 210, -0.3], [390, 210, 0.3], [372, 196, 0]]) g.at(x, y, fig, { rot })
  g.circle(372, 216, 13, '#e2445e', { lw: 4.5 })
  g.circle(372, 216, 7, '#ff9aa8', FLAT)
}
