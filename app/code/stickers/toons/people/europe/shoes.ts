// What folk dancers have on their feet and shins: clogs, pompoms, bells and laces.
import { lerp } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import { darker, type Pen } from '../../../kit'
import { chosen, type ExtraPart, legsOf, type PartChoice, type ToonLeg, type ToonMetrics } from '../../rig'
import { creases } from '../kit/sewing'
import { BLACK, GOLD, outward, RED } from '../kit'
import { bobble } from './brims'

export const CLOG_YELLOW = '#f6c544'

const onShin = ({ hip, ankle }: ToonLeg, down: number, across: number): Point =>
  [lerp(hip[0], ankle[0], down) + across, lerp(hip[1], ankle[1], down)]

function clog(g: Pen, { x, y, side, sole }: ToonLeg, _m: ToonMetrics, color = CLOG_YELLOW) {
  outward(g, x, y, side, () => {
    if (sole) {
      g.path('M0 -25 C18 -14 19 6 14 13 Q0 24 -14 13 C-19 6 -18 -14 0 -25Z', color, { lw: 6 })
      creases(g, 'M-11 5 Q0 1 11 5', 0.35)
      return
    }
    g.path('M-20 -15 Q-6 -9 4 -17 Q18 -8 34 -17 C34 6 22 13 6 13 H-14 Q-26 12 -20 -15Z', color, { lw: 6 })
    creases(g, 'M-17 -5 Q-4 0 5 -9', 0.35)
    g.path('M8 3 L13 -3 L16 3 L22 -4', null, { lw: 2.2, ink: darker(color, 0.3) }) // carving
  })
}

function pompom(g: Pen, { x, y, side, sole }: ToonLeg, _m: ToonMetrics, color = BLACK) {
  if (sole) bobble(g, x, y - 10, 10, color)
  else bobble(g, x + 17 * side, y - 9, 13, color)
}

function bells(g: Pen, leg: ToonLeg, m: ToonMetrics, color = RED) {
  if (leg.sole) return
  const half = m.limb / 2 + 3
  g.limb([onShin(leg, 0.6, -half), onShin(leg, 0.6, half)], 9, color, { lw: 3, cap: 'butt' })
  const [x, y] = onShin(leg, 0.6, 0)
  for (const i of [-1, 1, 0]) g.circle(x + 9 * i, y + 9, 4.8, GOLD, { lw: 2.2 })
}

function laces(g: Pen, leg: ToonLeg, m: ToonMetrics, color = BLACK) {
  if (leg.sole) return
  // They end above the shoe, which hides the last fifth of a child's shin.
  for (const half of [m.limb / 2, -m.limb / 2])
    g.line([onShin(leg, 0.58, half), onShin(leg, 0.72, -half), onShin(leg, 0.86, half)], color, 3)
}

const KINDS = new Map([['clogs', clog], ['pompoms', pompom], ['bells', bells], ['laces', laces]])

function dress(g: Pen, m: ToonMetrics, legs: ToonLeg[], choice: PartChoice) {
  const draw = KINDS.get(chosen(choice, { kind: 'clogs' }).kind)
  for (const leg of legs) draw?.(g, leg, m, choice.color)
}

export const shoes: ExtraPart = {
  legs: (g, m, _spec, pose, choice) => dress(g, m, legsOf(m, pose), choice),

  /** The toes of somebody who sits stand up in front of the skirt's hem, which would hide their pompoms. */
  torso(g, m, _spec, pose, choice) {
    if (choice.kind === 'pompoms') dress(g, m, legsOf(m, pose).filter(leg => leg.sole), choice)
  },
}
