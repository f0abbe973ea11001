// What somebody has over his head whose love has gone.
import { CX, type Pen, type Point } from '../kit'

/** From the top of the heart, whose middle is (0, 0), to its tip. */
const CRACK: Point[] = [[0, -300], [0, -116], [-34, -46], [22, 4], [-26, 74], [0, 184], [0, 300]]

export function brokenHeart(g: Pen) {
  for (const side of [-1, 1]) {
    const half: Point[] = [[300 * side, -300], ...CRACK, [300 * side, 300]]
    const outline = (ctx: Pen['ctx']) => {
      for (const [x, y] of half) ctx.lineTo(x, y)
    }
    g.at(CX + 14 * side, 216, () => g.clip(outline, () => g.heart(0, 0, 330, '#8f7fb0', { lw: 9 })), { rot: 0.1 * side })
  }
}
