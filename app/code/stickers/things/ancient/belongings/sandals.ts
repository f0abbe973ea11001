// Sandals from above, their toes up: a soldier's pair, and the winged pair of the gods' messenger.
import { C, CX, darker, FLAT, type Pen, type Point, shaped, tube } from '../../kit'
import { LEATHER } from './props'

interface Leather {
  strap: string
  stud: string
}

/** The loose laces that are wound round the ankle lie beside the heel, and end in golden tips. */
const LACES: Point[][] = [[[46, 62], [98, 66], [90, 146]], [[-46, 62], [-86, 66], [-80, 128]]]

export function romanSandals(g: Pen) {
  g.mirror(CX, () => {
    g.at(350, 222, () => {
      for (const lace of LACES) {
        const [x, y] = lace[2]
        g.limb(lace, 8, LEATHER, { lw: 4.5 })
        g.rect(x - 7, y - 4, 14, 22, 5, C.gold, { lw: 4.5 })
      }
      sandal(g, { strap: LEATHER, stud: C.gold })
    }, { rot: 0.12 })
  })
}

export function wingedSandals(g: Pen) {
  g.mirror(CX, () => {
    g.at(318, 229, () => {
      g.at(42, 104, () => wing(g), { s: 1.15, rot: -0.22 })
      sandal(g, { strap: C.gold, stud: C.goldDark })
    }, { rot: 0.08, s: 0.8 })
  })
}

/** The right one. */
function sandal(g: Pen, { strap, stud }: Leather) {
  const print = `M-16 -184 C44 -196 76 -140 68 -66 C63 -10 46 14 52 76 C58 152 36 190 -2 190 C-42 190 -60 150 -54 76
    C-50 14 -76 -14 -82 -70 C-88 -130 -64 -176 -16 -184 Z`
  const across = 'M-82 -84 Q-4 -138 70 -84 M-74 -34 Q-2 -82 66 -34 M-56 14 Q0 -30 56 14'
  shaped(g, print, C.woodPale, outline => {
    g.path(outline, null, { lw: 26, ink: '#8a5228' })
    g.ellipse(-2, 116, 30, 44, C.woodLight, FLAT)
  })

  // The strap along the foot is sewn to those across it: one outline goes round them all.
  for (const [ink, edge] of [[g.ink, 10], [strap, 0]] as const) {
    g.path(across, null, { lw: 22 + edge, ink })
    g.line([[0, -110], [0, 36]], ink, 14 + edge)
  }
  for (const y of [-110, -57, -7]) g.circle(0, y, 8, stud, { lw: 4 })

  // The heel's strap, held by the tie that is wound round the ankle.
  tube(g, 'M-54 62 Q0 26 52 62', 8, strap, 4.5)
  tube(g, 'M-54 62 C-62 150 -40 184 -2 184 C36 184 58 150 52 62', 18, strap, 5)
  g.circle(0, 44, 8, stud, { lw: 4 })
  g.rect(38, 44, 28, 32, 6, stud, { lw: 4.5 })
}

/** A white wing that beats up and to the right from (0, 0). */
function wing(g: Pen) {
  const feathers = `M-14 14 Q-10 -44 30 -66 Q74 -88 112 -124 Q128 -86 102 -60 Q122 -62 134 -72 Q138 -32 96 -18
    Q112 -14 126 -18 Q116 14 76 16 Q84 22 94 22 Q60 48 -14 14 Z`
  g.path(feathers, C.white, { lw: 6 })
  for (const quill of ['M102 -60 Q74 -44 36 -34', 'M96 -18 Q70 -10 32 -10']) {
    g.path(quill, null, { lw: 5, ink: darker(C.snowShade, 0.12) })
  }
}
