// Three big chessmen: a dark knight, and the ivory king and queen.
import { C, CX, cut, GROUND, knob, type Pen, shadow, roundShade, INK, shaped } from '../../kit'
import { dot, pearl } from './props'

const IVORY = C.cream
const EBONY = '#4a4370'

export function chessPieces(g: Pen) {
  knight(g)
  king(g)
  queen(g, 380)
}

function base(g: Pen, x: number, w: number, color: string) {
  g.rect(x - 0.4 * w, GROUND - 46, 0.8 * w, 24, 9, color)
  g.rect(x - w / 2, GROUND - 26, w, 26, 10, color)
}

/** The waisted part between base and collar, 2 d wide at its foot. */
function body(g: Pen, x: number, top: number, d: number) {
  const [foot, waist] = [GROUND - 42, GROUND - 120]
  const outline = `M${x - d} ${foot} Q${x - 0.4 * d} ${waist} ${x - 0.6 * d} ${top} H${x + 0.6 * d}`
    + ` Q${x + 0.4 * d} ${waist} ${x + d} ${foot} Z`
  shaped(g, outline, IVORY, outline => roundShade(g, outline, 0.5 * d, INK, 0.1))
}

/** Widens upwards from a neck that is 2 d wide. */
function head(g: Pen, x: number, top: number, neck: number, d: number) {
  const shadySide = () => shadow(g, x + d / 2, top, 40, neck - top, 0.1)
  cut(g, [[x - d, neck], [x - d - 20, top], [x + d + 20, top], [x + d, neck]], IVORY, shadySide)
}

function knight(g: Pen) {
  const chestAndFace = 'M66 378 C58 326 98 296 100 252 Q84 254 68 268 C48 280 26 260 36 238 Q54 194 84 170'
  const earAndNeck = 'L90 146 L107 160 L122 130 L130 170 C176 206 168 300 144 378 Z'
  shaped(g, `${chestAndFace} ${earAndNeck}`, EBONY, () => {
    g.path('M126 172 C166 208 162 300 140 378', null, { lw: 30, ink: '#6a6396' }) // mane
    g.path('M126 204 l26 -12 M137 232 l26 -6 M141 262 h26 M139 292 l24 6 M134 322 l24 8', null, { lw: 3.5, alpha: 0.6 })
    g.path('M60 222 Q70 200 82 190', null, { lw: 6, ink: C.white, alpha: 0.25 })
  })
  g.path('M100 252 Q114 244 116 228 M46 266 l16 -14', null, { lw: 4.5 })
  dot(g, 92, 204, 8, C.white)
  dot(g, 90, 205, 4)
  dot(g, 48, 242, 4)
  base(g, 104, 112, EBONY)
}

function king(g: Pen) {
  body(g, CX, 214, 38)
  base(g, CX, 124, IVORY)
  head(g, CX, 128, 206, 26)
  g.rect(CX - 46, 200, 92, 20, 9, IVORY)
  g.poly([[194, 130], [188, 92], [216, 110], [CX, 84], [264, 110], [292, 92], [286, 130]], IVORY)
  g.rect(CX - 50, 120, 100, 18, 8, IVORY)
  knob(g, CX, 68, 20)
}

function queen(g: Pen, x: number) {
  body(g, x, 236, 34)
  base(g, x, 112, IVORY)
  head(g, x, 164, 230, 20)
  g.rect(x - 42, 224, 84, 18, 8, IVORY)
  knob(g, x, 116, 15)
  g.poly([
    [x - 42, 170], [x - 48, 132], [x - 28, 150], [x - 16, 128], [x, 148], [x + 16, 128], [x + 28, 150], [x + 48, 132],
    [x + 42, 170],
  ], IVORY)
  for (const [out, y] of [[-48, 128], [-17, 126], [17, 126], [48, 128]]) pearl(g, x + out, y)
}
