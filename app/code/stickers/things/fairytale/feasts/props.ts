// What gingerbread, tarts and cakes share: jam, currants and a plate.
import { C, CX, type Pen } from '../../kit'

export const JAM = '#e8253f'
export const CURRANT = '#4a2418'

/** A white plate with a coloured ring inside its rim. */
export function plate(g: Pen, y: number, rx: number, ry: number, ring: string) {
  g.ellipse(CX, y, rx, ry, C.white)
  g.ellipse(CX, y - 4, rx - 40, ry - 14, null, { lw: 4.5, ink: ring })
}
