// Pandora's box: shut and tempting, or open, with the troubles flying out and hope left behind.
import {
  C, CX, darker, FLAT, glow, INK, type Lump, meander, panel, type Pen, type Point, puff, twinkles,
} from '../../kit'

const PURPLE = '#5a48c8'
const PURPLE_DARK = darker(PURPLE, 0.12)
const GLIMMER = '#c9b8ff'

export function pandorasBox(g: Pen, look: string) {
  if (look === 'open') openBox(g)
  else shutBox(g)
}

function shutBox(g: Pen) {
  chest(g)
  panel(g, 62, 150, 356, 112, [50, 50, 6, 6], PURPLE, () => {
    g.shine(170, 178, 50, 10, -0.1, 0.25)
    g.rect(50, 236, 380, 40, 0, C.gold, { lw: 5 })
    g.line([[62, 204], [418, 204]], C.gold, 6)
  })
  twinkles(g, [[96, 122, 16, GLIMMER], [392, 112, 13, GLIMMER], [300, 104, 9, GLIMMER]])
  lock(g, 228)
}

function openBox(g: Pen) {
  const lining = () => g.rect(86, 126, 308, 140, 30, '#3a2d86', { lw: 5 })
  panel(g, 64, 104, 352, 150, [44, 44, 6, 6], PURPLE_DARK, lining)

  puff(g, [[240, 236, 56], [196, 196, 36], [286, 190, 40], [240, 160, 34]], '#8d7bd6', { lw: 5.5, floor: 262 })
  trouble(g, 150, 118, 56, '#7d68c9')
  trouble(g, 338, 96, 50, '#9a6fd0')
  trouble(g, 248, 60, 40, '#6f7fd6')

  glow(g, CX, 228, 40, '#ffe36e', 0.6)
  chest(g)
  lock(g, 262)
  g.star(CX, 228, 24, 8, 4, C.goldLight, { lw: 4 }) // hope
}

function chest(g: Pen) {
  panel(g, 74, 254, 332, 164, [4, 4, 16, 16], PURPLE, () => {
    g.rect(74, 386, 332, 32, 0, PURPLE_DARK, FLAT)
    g.rect(60, 250, 360, 26, 0, C.gold, { lw: 5 })
    meander(g, 96, 338, 288, 30, 6, C.gold, 6)
  })
}

function lock(g: Pen, top: number) {
  g.at(CX, top, () => {
    g.rect(-28, 0, 56, 62, 13, C.gold, { lw: 5.5 })
    g.circle(0, 24, 8, INK, FLAT)
    g.poly([[-4, 25], [4, 25], [7, 47], [-7, 47]], INK, FLAT)
  })
}

/** A little cloud with a scowl, measured in its own size. */
function trouble(g: Pen, x: number, y: number, size: number, color: string) {
  const at = (dx: number, dy: number): Point => [x + dx * size, y + dy * size]
  const lumps = [[0, 0, 0.8], [-0.7, 0.16, 0.5], [0.7, 0.16, 0.5], [-0.36, -0.5, 0.46], [0.4, -0.5, 0.42]]
  puff(g, lumps.map(([dx, dy, r]): Lump => [...at(dx, dy), r * size]), color, { lw: 5.5 })

  g.mirror(x, () => {
    g.circle(...at(0.36, -0.05), 0.2 * size, C.white, { lw: 3 })
    g.circle(...at(0.32, -0.02), 0.08 * size, INK, FLAT)
    g.line([at(0.62, -0.42), at(0.14, -0.24)], INK, 4.5)
  })
  g.line([at(-0.22, 0.42), at(0, 0.34), at(0.22, 0.42)], INK, 4, { smooth: true })
}
