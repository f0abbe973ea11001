// Sandals from above, toes up: a soldier's pair, and the winged pair of the gods' messenger.
import { C, CX, darker, type Pen, type Point, scaled, shaped } from '../../kit'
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
    // Loose ankle ties. The inner one hangs close, or it would tangle with the other foot's.
    g.limb([[-40, 104], [-82, 96], [-102, 130], [-84, 162]], lw, leather, { lw: 0.7 * lw })
    g.limb([[40, 104], [74, 124], [62, 178]], lw, leather, { lw: 0.7 * lw })

    g.blob(SOLE, C.woodDark)
    g.blob(SOLE.map(([x, y]): Point => [0.8 * x, 0.93 * y]), C.woodPale, { lw: 0.6 * lw })

    const strap = (points: Point[], width: number) => g.limb(points, width * lw, leather, { lw: 0.75 * lw })
    strap([[-44, 56], [-48, 122], [0, 150], [48, 122], [44, 56]], 2.2)
    for (const [y, outer, inner] of [[-116, -56, 64], [-58, -56, 60], [0, -50, 50]]) {
      strap([[outer, y + 12], [0, y - 12], [inner, y + 12]], 2.4)
    }
    strap([[0, -160], [0, 62]], 1.9)
    for (const y of [-116, -58, 0, 56]) g.circle(0, y, 0.9 * lw, stud, { lw: 0.5 * lw })
  }, { sx: turn })
}

export function romanSandals(g: Pen) {
  for (const side of [-1, 1]) g.at(CX + 96 * side, 222, () => sandal(g, LEATHER, -side), { rot: 0.12 * side })
}

export function wingedSandals(g: Pen) {
  g.mirror(CX, () => scaled(g, CX + 74, 226, 0.84, p => {
    p.at(44, 72, () => wing(p))
    sandal(p, C.gold, -1, C.goldDark)
  }, { rot: 0.06 }))
}

/** A white wing of four feathers that rises to the right from (0, 0). */
function wing(g: Pen) {
  const feathers = `M-6 14 Q0 -80 50 -120 Q86 -148 112 -196 Q134 -150 104 -112 Q118 -116 130 -126 Q132 -80 92 -62
    Q106 -60 122 -66 Q114 -26 74 -22 Q84 -16 98 -16 Q70 18 -6 14 Z`
  shaped(g, feathers, C.white, () => {
    for (const quill of ['M104 -112 Q84 -88 46 -72', 'M92 -62 Q70 -48 38 -42', 'M74 -22 Q56 -16 30 -16']) {
      g.path(quill, null, { lw: 0.7 * g.lw, ink: darker(C.snowShade, 0.12) })
    }
  }, { lw: 0.8 * g.lw })
}
