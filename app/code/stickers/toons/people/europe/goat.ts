// The little goat that stands beside the goat girl, whatever she is doing.
import { darker, INK, type Pen } from '../../../kit'
import { chosen, type ExtraPart } from '../../rig'
import { creases, FLAT } from '../kit/sewing'
import { WOOD } from '../kit/grips'
import { C, GOLD, PINK, RED, WHITE } from '../kit'

const NOSE = '#ff8fb0'

function leg(g: Pen, x: number, color: string) {
  g.rect(x - 5.5, -46, 11, 44, 3, color, { lw: 4.5 })
  g.rect(x - 6, -10, 12, 9, 2, C.slate, { lw: 3.5 })
}

/** It looks out of the picture. */
function face(g: Pen, color: string) {
  g.mirror(0, () => {
    g.path('M4 -17 Q4 -36 19 -40 Q13 -29 14 -14Z', WOOD, { lw: 3.5 })
    g.path('M14 -13 Q30 -16 37 -1 Q22 4 14 -4Z', color, { lw: 4 })
    g.path('M21 -7 Q27 -8 31 -3 Q25 -2 21 -7Z', PINK, { lw: 1.5, ink: PINK })
  })
  g.path('M-7 20 Q-7 32 1 38 Q7 30 7 20Z', color, { lw: 3.5 }) // the beard
  g.path('M0 -20 C24 -20 22 2 14 14 C10 27 -10 27 -14 14 C-22 2 -24 -20 0 -20Z', color, { lw: 5 })

  for (const x of [-9, 9]) {
    g.ellipse(x, -2, 3.4, 4.4, INK, FLAT)
    g.circle(x - 1, -3.6, 1.3, WHITE, FLAT)
  }
  g.path('M-4.5 9 H4.5 L0 13.5Z', NOSE, { lw: 2.5, ink: NOSE })
  g.path('M-5 17 Q-2 19 0 15 Q2 19 5 17', null, { lw: 1.8 })
}

/** Its hooves stand on y 0. */
function goat(g: Pen, color: string, bell: string) {
  for (const x of [-9, 33]) leg(g, x, darker(color, 0.1))
  for (const x of [-24, 19]) leg(g, x, color)
  g.path('M30 -68 Q33 -82 44 -85 Q47 -70 38 -60Z', color, { lw: 4 }) // the tail
  g.path('M-34 -84 H-12 Q-6 -72 8 -72 H22 C46 -72 46 -32 22 -32 H-14 C-40 -32 -36 -60 -34 -84Z', color, { lw: 5.5 })
  creases(g, 'M2 -46 q3 5 7 4 M10 -57 q3 5 7 4', 0.2, 2)

  g.limb([[-30, -66], [-16, -58], [-8, -74]], 4, RED, { lw: 2 })
  g.path('M-7 7 Q-7 -7 0 -7 Q7 -7 7 7Z', bell, { x: -14, y: -55, lw: 3 })
  g.circle(-14, -45, 2.4, INK, FLAT)
  g.at(-29, -92, () => face(g, color), { rot: 0.12 })
}

export const littleGoat: ExtraPart = {
  back(g, m, _spec, pose, choice) {
    const { color, bell } = chosen(choice, { color: WHITE, bell: GOLD })
    // A runner leans, with all that she wears. The goat is turned back, to keep its hooves on the ground.
    g.at(m.cx, m.ground, () => g.at(-m.hipW - 56, 0, () => goat(g, color, bell)), { rot: -(pose.lean ?? 0) })
  },
}
