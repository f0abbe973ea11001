// Sandals from above, toes up: a soldier's pair, and the winged pair of the gods' messenger.
import { C, CX, type Pen, type Point, scaled } from '../../kit'
import { LEATHER } from './props'

/** The left foot's. */
const SOLE: Point[] = [
  [0, -184], [46, -164], [68, -98], [56, -10], [46, 70], [52, 132], [32, 176],
  [0, 186], [-32, 176], [-52, 128], [-46, 60], [-56, -20], [-58, -112], [-36, -168],
]

/** One sandal round (0, 0), for the left foot (`turn` 1) or the right (-1). Its widths follow the pen's. */
function sandal(g: Pen, leather: string, turn: number, stud = C.gold) {
  const { lw } = g
  g.at(0, 0, () => {
    // loose ankle ties
    g.limb([[-40, 104], [-88, 84], [-112, 124], [-86, 156]], lw, leather, { lw: 0.7 * lw })
    g.limb([[40, 104], [84, 116], [98, 166]], lw, leather, { lw: 0.7 * lw })

    g.blob(SOLE, C.woodDark)
    g.blob(SOLE.map(([x, y]): Point => [0.8 * x, 0.93 * y]), C.woodPale, { lw: 0.6 * lw })
  }, { sx: turn })

  g.limb([[-46, 56], [-52, 122], [0, 150], [52, 122], [46, 56]], 2.2 * lw, leather)
  for (const [y, half] of [[-116, 64], [-58, 60], [0, 54]]) {
    g.limb([[-half, y + 12], [0, y - 4], [half, y + 12]], 2.4 * lw, leather)
  }
  g.limb([[0, -160], [0, 62]], 1.9 * lw, leather)
  for (const y of [-120, -62, -4, 56]) g.circle(0, y, 0.9 * lw, stud, { lw: 0.5 * lw })
}

export function romanSandals(g: Pen) {
  for (const side of [-1, 1]) g.at(CX + 94 * side, 222, () => sandal(g, LEATHER, -side), { rot: 0.12 * side })
}

export function wingedSandals(g: Pen) {
  for (const side of [-1, 1]) {
    scaled(g, CX + 62 * side, 226, 0.84, p => {
      p.at(36 * side, 92, () => wing(p), { sx: 1.08 * side, sy: 1.08, rot: 0.1 * side })
      sandal(p, C.gold, -side, C.goldDark)
    }, { rot: 0.06 * side })
  }
}

/** A white wing that rises to the right from (0, 0). */
function wing(g: Pen) {
  g.poly([
    [-6, 14], [6, -30], [58, -72], [126, -88], [106, -60], [130, -52],
    [102, -34], [120, -22], [86, -8], [94, 6], [40, 18],
  ], C.white, { lw: 0.8 * g.lw })
  g.line([[24, -22], [86, -58]], C.snowShade, 0.7 * g.lw)
  g.line([[34, -4], [84, -28]], C.snowShade, 0.7 * g.lw)
}
