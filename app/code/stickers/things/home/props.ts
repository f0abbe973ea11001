// What several things of the house share: the glare on glass, and a bow.
import { C, type Fill, type Pen, wash } from '../kit'

/** A broad and a narrow streak that slant down to the left from (x, top). Meant to be drawn inside a pane. */
export function glare(g: Pen, x: number, top: number, tall: number, alpha: number) {
  const [foot, bottom] = [x - 0.6 * tall, top + tall]
  for (const [from, to] of [[0, 36], [50, 64]]) {
    g.poly([[x + from, top], [x + to, top], [foot + to, bottom], [foot + from, bottom]], C.white, wash(alpha))
  }
}

/** Two triangles with their points together at (x, y); each is `reach` wide, and `tall` at its outer end. */
export function bow(g: Pen, x: number, y: number, reach: number, tall: number, color: Fill, lw = 5) {
  g.mirror(x, () => g.poly([[x, y], [x - reach, y - tall / 2], [x - reach, y + tall / 2]], color, { lw }))
}
