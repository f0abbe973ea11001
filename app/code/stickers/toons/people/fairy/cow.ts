// The cow that Jack's mother sends to market. It stands beside her, whatever she is doing.
import { darker, INK, type Pen } from '../../../kit'
import type { Point } from '../../../../core/util'
import { chosen, type ExtraPart, type ToonMetrics } from '../../rig'
import { creases, FLAT } from '../kit/sewing'
import { grooves } from '../kit/grips'
import { C, GOLD, type HeldThing, patterned, PINK, RED, WHITE } from '../kit'

const HORN = '#f0dfb4'

/** It looks out of the picture, chewing. */
function face(g: Pen, color: string, spots: string) {
  g.mirror(0, side => {
    g.path('M10 -24 C8 -40 18 -46 26 -44 C20 -38 22 -32 20 -22Z', HORN, { lw: 4 })
    g.path('M17 -20 Q34 -30 46 -16 Q36 -2 19 -8Z', side < 0 ? spots : color, { lw: 4.5 })
    g.path('M24 -15 Q33 -20 39 -14 Q32 -8 24 -11Z', PINK, FLAT)
  })
  patterned(g, 'M0 -30 C24 -30 26 -10 20 6 C24 34 -24 34 -20 6 C-26 -10 -24 -30 0 -30Z', color, () => {
    g.path('M-30 -34 H-4 Q-2 -14 -8 0 Q-16 8 -30 4Z', spots, FLAT)
    g.ellipse(0, 22, 26, 15, PINK, { lw: 3.5 })
  }, { lw: 5.5 })

  for (const x of [-10.5, 10.5]) {
    g.ellipse(x, -5, 4.2, 5.4, INK, FLAT)
    g.circle(x - 1.3, -7, 1.7, WHITE, FLAT)
  }
  g.mirror(0, () => g.ellipse(7, 16, 2.4, 3, INK, { lw: 0, alpha: 0.65 }))
  grooves(g, 'M-7 23 Q0 28 7 23', 2.6, 0.9)
}

/** Its hooves stand on y 0. */
function cow(g: Pen, color: string, spots: string) {
  const leg = (x: number, coat: string) => {
    g.rect(x - 7.5, -50, 15, 48, 3, coat, { lw: 5 })
    g.rect(x - 8, -11, 16, 10, 2, C.slate, { lw: 4 })
  }
  g.path('M52 -86 C66 -80 60 -58 66 -44 L58 -40 C52 -56 56 -70 46 -76Z', color, { lw: 4 }) // the tail
  g.path('M60 -46 C70 -44 70 -30 62 -24 C54 -32 54 -42 60 -46Z', spots, { lw: 4 })
  for (const x of [-10, 42]) leg(x, darker(color, 0.1))
  g.path('M4 -38 Q16 -22 28 -38Z', PINK, { lw: 4 }) // the udder
  for (const x of [-28, 26]) leg(x, color)

  const barrel = 'M-40 -98 H36 C66 -98 64 -36 34 -36 H-20 C-46 -36 -44 -70 -40 -98Z'
  patterned(g, barrel, color, () => {
    g.path('M2 -104 C-2 -74 26 -66 34 -80 Q40 -92 36 -104Z', spots, FLAT)
    g.path('M60 -62 Q38 -62 42 -34 H64Z', spots, FLAT)
    creases(g, 'M-6 -52 q4 7 10 6', 0.25)
  }, { lw: 5.5 })

  g.limb([[-44, -72], [-26, -62], [-8, -74]], 5, RED, { lw: 2.5 })
  g.path('M-9 10 Q-9 -9 0 -9 Q9 -9 9 10Z', GOLD, { x: -25, y: -50, lw: 3.5 })
  g.circle(-25, -37, 3, INK, FLAT)
  g.at(-27, -103, () => face(g, color, spots), { rot: 0.08 })
}

/** Where it stands, from the middle of whoever it belongs to. */
const besideHer = (m: ToonMetrics) => m.cx - m.hipW - 46

/** The rope that it is led by, held well below the shoulders; a lifted hand has let it slip. */
export const lead: HeldThing = (g, x, y, _side, _spec, m) => {
  const collar: Point = [besideHer(m) - 14, m.ground - 68]
  if (y < m.shoulderY + 30) return
  g.limb([[x, y], [x, y + 16], [x - 3, y + 30]], 5, C.sand, { lw: 3 })
  g.limb([[x, y], [(x + collar[0]) / 2 + 8, Math.max(y, collar[1]) + 12], collar], 5, C.sand, { lw: 3 })
}

export const milkyWhite: ExtraPart = {
  back(g, m, _spec, pose, choice) {
    const { color, spots } = chosen(choice, { color: WHITE, spots: '#8f7a9c' })
    // A runner leans, with all that she wears. The cow is turned back, to keep its hooves on the ground.
    g.at(m.cx, m.ground, () => g.at(besideHer(m) - m.cx, 0, () => cow(g, color, spots)), { rot: -(pose.lean ?? 0) })
  },
}
