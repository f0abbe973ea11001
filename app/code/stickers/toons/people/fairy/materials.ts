// What things in fairy tales are made of, where the everyday materials won't do.
import type { Pen } from '../../../kit'
import { GLOW } from '../kit/grips'

export const OAK = '#a8743a'

/** Unlike a window's it hides what is behind it, or a slipper would be lost on a dress. */
export const SLIPPER_GLASS = '#d6f2ff'

export const FROG_GREEN = '#5cc94a'

/** Light that fades outwards: a flat disc would lie grey on a dark dress. */
export function halo(g: Pen, x: number, y: number, r: number) {
  const light = g.ctx.createRadialGradient(x, y, 0.3 * r, x, y, r)
  light.addColorStop(0, `${GLOW}e6`)
  light.addColorStop(1, `${GLOW}00`)
  g.ctx.fillStyle = light
  g.ctx.fillRect(x - r, y - r, 2 * r, 2 * r)
}
