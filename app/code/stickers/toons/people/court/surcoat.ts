// The coat of arms that a knight or a herald wears on the chest.
import { INK, type Pen } from '../../../kit'
import type { ToonMetrics, ToonSpec } from '../../rig'
import { type CoatOfArms, paintCharge, paintField, SIDES } from '../kit'

interface Surcoat extends CoatOfArms {
  /** Only a strip down the front, as a herald's tabard is. */
  narrow?: boolean
  /** Of the picture. */
  size?: number
  /** How much lower than usual it is, under a collar, and how far to the right, beside a sash. */
  down?: number
  aside?: number
}

export function surcoat(g: Pen, m: ToonMetrics, _spec: ToonSpec, arms: Surcoat) {
  const half = arms.narrow ? 0.7 * m.hipW : m.hipW + 24
  const top = m.shoulderY - 10
  const tall = m.torsoH + 42
  const box = [m.cx - half, top, 2 * half, tall] as const
  g.clip(() => g.ctx.rect(...box), () => paintField(g, ...box, arms))
  if (arms.narrow)
    for (const s of SIDES) g.line([[m.cx + s * half, top], [m.cx + s * half, top + tall]], INK, 4.5)

  const { size = arms.narrow ? 16 : 22, down = 0, aside = 0 } = arms
  paintCharge(g, m.cx + aside, m.shoulderY + 0.46 * m.torsoH + down, size, arms)
}
