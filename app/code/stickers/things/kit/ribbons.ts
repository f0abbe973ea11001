// What is tied in ribbon, on presents, baskets and necks.
import type { Fill, Pen } from '../../kit'

/** Two triangles with their points together at (x, y); each is `reach` wide, and `tall` at its outer end. */
export function bow(g: Pen, x: number, y: number, reach: number, tall: number, color: Fill, lw = 5) {
  g.mirror(x, () => g.poly([[x, y], [x - reach, y - tall / 2], [x - reach, y + tall / 2]], color, { lw }))
}
