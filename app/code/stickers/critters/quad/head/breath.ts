// What a dragon breathes: fire or frost.
import type { Pen } from '../../../kit'
import { type CritterPose, FLAT, rad } from '../../kit'
import type { QuadHead } from '../settings'
import type { HeadFrame } from './frame'

const COLORS = { fire: ['#ff8a3d', '#ffd23f'], frost: ['#7fd4ff', '#e6f7ff'] }

/** It leaves the mouth at (0, 0) and licks to the right. */
const FLAME = `M0 -6 C16 -8 24 -26 46 -27 Q60 -27 70 -34 Q70 -22 62 -16 Q80 -12 96 -22 Q94 -6 82 1 Q92 8 104 6
  Q92 22 72 19 Q72 28 80 33 C58 38 44 30 32 20 Q18 8 0 6 Z`
const FLAME_CORE = `M2 -2 C20 -3 30 -15 52 -16 Q46 -10 47 -7 Q62 -4 76 -9 Q72 1 62 4 Q66 10 64 12 Q54 10 52 11
  Q54 17 58 21 C36 20 24 4 2 3 Z`
/** Outside its pale core, where white ones would be lost. */
const SNOWFLAKES = [[82, -9, 4.2], [83, 11, 4], [63, 23, 3.6]]

/** It leaves the middle of a mouth that is `open` degrees wide. A sad or sleeping dragon's has gone out. */
export function drawBreath(
  g: Pen,
  { P, r1, drop, k }: HeadFrame,
  { breath }: QuadHead,
  pose: CritterPose,
  open: number,
) {
  if (!breath || pose.zzz || pose.eyes === 'sad') return
  const { type = 'fire', color = COLORS[type][0], core = COLORS[type][1] } = breath
  const s = (breath.size || 1) * k * (open || pose.eyes === 'angry' ? 1.25 : 1)

  g.at(...P(-0.3 * r1, r1 * (0.3 + open / 70)), () => {
    g.path(FLAME, null, { lw: 11 })
    g.path(FLAME, color, FLAT)
    g.path(FLAME_CORE, core, FLAT)
    if (type === 'frost') for (const [x, y, r] of SNOWFLAKES) g.star(x, y, 1.5 * r, 0.5 * r, 4, '#ffffff', FLAT)
  }, { s, rot: Math.PI - drop - rad(open / 2) })
}
