// The door of the gods' hall, seen along its wall. It is shut in front of somebody.
import { C, CX, type Pen, panel } from '../kit'

export function goldenDoor(g: Pen) {
  panel(g, CX - 26, 20, 52, 398, 6, C.gold, () => {
    g.rect(CX + 8, 10, 30, 420, 0, C.goldDark, { lw: 0 })
    for (const y of [70, 170, 270, 370]) g.rect(CX - 40, y, 80, 14, 0, C.goldLight, { lw: 4 })
  })
  g.circle(CX + 40, 236, 13, C.red)
  g.circle(CX - 40, 236, 13, C.red)
}
