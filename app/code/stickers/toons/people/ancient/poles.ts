// The spear and the legion's standard: taller than their bearers' shoulders, they stand on the ground and lean
// out past the head.
import { clamp } from '../../../../core/numbers'
import { darker, INK, type Pen } from '../../../kit'
import { chosen, type PartChoice, SHEET_W, type ToonMetrics } from '../../rig'
import { FLAT, grooves, shadow, shaft } from '../kit/grips'
import { C, canStand, GOLD, type HeldThing, liftedFoot, outward, RED } from '../kit'
import { BLADE, WOOD } from './materials'

interface Pole {
  /** How far the shaft rises above the hand, where the sheet has room for it. */
  tall: number
  /** How far what is on top rises above the shaft, and reaches to each side. */
  head: number
  spread: number
  /** The least that it leans, in radians. */
  lean: number
}

/** Draws about the top of the shaft, with +x outwards; the shaft is `length` long. */
type PoleDrawing = (g: Pen, length: number, item: PartChoice) => void

/** Running tips the whole figure, and a pole's top by about this much. */
const SWAY = 24

/** Big-headed children have to lean a pole further than grown-ups, to get it past the face. */
function leanFor(x: number, y: number, m: ToonMetrics, least: number) {
  const rise = y - m.head.y
  if (rise < m.head.ry) return least
  return clamp(Math.atan((m.head.rx + 22 - Math.abs(x - m.cx)) / rise), least, 0.35)
}

/** It slides down through a hand that isn't raised. Near the sheet's edge it straightens. */
const standing =
  (draw: PoleDrawing, { tall, head, spread, lean: least }: Pole): HeldThing =>
  (g, x, y, _side, _spec, m, item, hand) => {
    const out = Math.abs(x - m.cx) + 2
    const lifted = liftedFoot(y, m)
    const slip = canStand(y, m) ? m.ground - lifted : 0
    const foot = lifted + slip - 6
    const top = Math.min(tall - slip, y - head - 16)
    const room = SHEET_W / 2 - out - spread - SWAY
    const lean = Math.min(leanFor(x, y, m, least), Math.max(room / (top + head), -0.08))

    const fromTop = () => g.at(0, -top, () => draw(g, top + (foot - y) / Math.cos(lean), item))
    outward(g, m.cx + hand * out, y, hand, fromTop, lean)
  }

function leafSpear(g: Pen, length: number, item: PartChoice) {
  const { color, tip } = chosen(item, { color: WOOD, tip: BLADE })
  shaft(g, 9, length + 3, 0, color)

  g.path('M0 -40 Q8 -24 12 -8 Q10 2 4 7 H-4 Q-10 2 -12 -8 Q-8 -24 0 -40Z', tip, { lw: 4.5 })
  shadow(g, 'M0 -40 Q8 -24 12 -8 Q10 2 4 7 H0Z')
  g.rect(-5.5, 6, 11, 9, 2, darker(tip, 0.2), { lw: 3.5 }) // socket
}

export const spear = standing(leafSpear, { tall: 150, head: 40, spread: 12, lean: 0.1 })

/** It stands on the origin with its wings spread, and looks along +x. */
function eagle(g: Pen) {
  const edge = { lw: 3.5 }
  g.mirror(0, () => {
    const wing = `M4 -22 Q12 -24 14 -33 Q22 -41 36 -42 Q38 -34 31 -31 Q36 -25 27 -22 Q30 -15 20 -15
      Q18 -8 5 -10Z`
    g.path(wing, GOLD, edge)
    grooves(g, 'M31 -31 L21 -29 M27 -22 L18 -23 M20 -15 L14 -18', 1.8)
    g.limb([[4, -8], [5, -1]], 3, C.orange, { lw: 2.5 }) // leg
  })

  g.path('M-6 -27 C-10 -42 8 -44 8 -33 L6 -27 C13 -19 8 -7 0 -4 C-8 -7 -13 -19 -6 -27Z', GOLD, edge)
  g.path('M6 -38 Q16 -38 15 -28 Q12 -32 6 -31Z', C.orange, { lw: 2.5 })
  g.circle(1.5, -34.5, 1.9, INK, FLAT)
  grooves(g, 'M-4 -20 q2 3 4 0 q2 3 4 0 M-2 -14 q2 3 4 0', 1.6)
}

function eagleStandard(g: Pen, length: number, item: PartChoice) {
  const { color } = chosen(item, { color: RED })
  shaft(g, 10, length + 3, 0, WOOD)

  for (const x of [-13, 0, 13]) g.path('M0 0 L4.5 12 H-4.5Z', GOLD, { x, y: 48, lw: 2.5 }) // tassels
  g.rect(-19, 17, 38, 33, 2, color, { lw: 4 })
  g.circle(0, 35, 7, null, { lw: 3.5, ink: GOLD })
  g.rect(-24, 12, 48, 8, 4, GOLD, { lw: 3.5 })

  g.rect(-15, -2, 30, 7, 3.5, GOLD, { lw: 3.5 })
  g.at(0, -2, () => eagle(g))
}

export const standard = standing(eagleStandard, { tall: 198, head: 46, spread: 38, lean: 0.2 })
