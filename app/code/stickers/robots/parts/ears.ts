// What sticks out at the sides of a robot's head. Each is drawn as the right one, from the head's edge.
import type { Pen } from '../../kit'
import type { RobotPose } from '../poses'
import { SIDES } from '../sheet'
import type { EarType, RobotColors, RobotSpec } from '../spec'
import { type HeadBox, headSide } from './head-shapes'
import { type Drawings, lamp, wire } from './pieces'

export const EARS: Drawings<EarType, (g: Pen, C: RobotColors, side: number, on: boolean) => void> = {
  bolts(g, C) {
    g.rect(-6, -8, 19, 16, 3, C.trim, { lw: 4.5 })
    g.rect(10, -12, 8, 24, 3, C.trim, { lw: 4.5 })
  },
  cups: (g, C) => g.circle(2, 0, 16, C.accent),
  rods(g, C, side, on) {
    wire(g, [[-5, 0], [26, -24]], C.trim)
    // Mirrored back, so that the light falls on both lamps from the same side.
    g.at(26, -24, () => lamp(g, 0, 0, 6.5, C.light, on, 3.6), { sx: side })
  },
  fins: (g, C) => g.blob([[-8, -16], [22, -6], [-8, 15]], C.accent, { tension: 0.5 }),
  handles: (g, C) => g.limb([[-5, -14], [17, -13], [17, 13], [-5, 14]], 6, C.trim, { lw: 4 }),
}

export function drawEars(g: Pen, { ears: { type }, head, colors }: RobotSpec, H: HeadBox, P: RobotPose) {
  if (type === 'none') return
  const down = 0.04 * H.ry
  const out = headSide(head.shape, H, down)
  for (const side of SIDES) g.at(H.x + side * out, H.y + down, () => EARS[type](g, colors, side, !P.off), { sx: side })
}
