// What the buildings of the ancient city share: their colours, the column, the beam over it and the double door.
import {
  arch, C, CX, cut, darker, FLAT, INK, lighter, MARBLE, MARBLE_SHADE, type Pen, type Point,
} from '../../kit'

export const STONE = '#f3deae'
export const STONE_SHADE = '#dfc388'
export const STONE_DARK = '#c2a166'

/** A few blocks of a wall are of a deeper yellow. */
export const BOLD_STONE = darker(STONE_SHADE, 0.07)
export const FRIEZE = '#5aa9e6'
export const TILE = '#e2574c'
export const TILE_GROOVE = darker(TILE, 0.16)
export const TILE_RIDGE = lighter(TILE, 0.12)

/** The darkness behind an arch or an open shop front. */
export const SHADOW = '#4b3b70'

/** The measures of colonnade, aqueduct and arena seats: each of them goes on in a copy that is set beside it. */
export const CITY = { left: 20, width: 440, bay: 110, middles: [75, 185, 295, 405] }

/** A column that stands on (x, foot), `wide` at the bottom of its shaft. A `snapped` one ends in a jagged break. */
export function column(g: Pen, x: number, foot: number, tall: number, wide: number, snapped = false) {
  const b = 0.26 * wide // the measure of all its mouldings
  const lw = Math.min(g.lw, 0.1 * wide + 2.4)
  const fine = { lw: Math.min(lw, 0.2 * b + 2) } // a full outline would blot out a small column's mouldings
  const top = foot - tall
  const shaftTop = snapped ? top : top + 1.9 * b
  const shaftFoot = foot - 1.7 * b
  const moulding = (y: number, w: number, h: number, radius: number) =>
    g.rect(x - (w * wide) / 2, y, w * wide, h * b, radius * b, MARBLE, fine)

  const end = snapped ? [[-0.43, 0.3], [-0.2, 0], [-0.04, 0.36], [0.18, 0.1], [0.43, 0.5]] : [[-0.43, 0], [0.43, 0]]
  const upperEnd = end.map(([out, down]): Point => [x + out * wide, shaftTop + down * wide])
  cut(g, [[x - wide / 2, shaftFoot], ...upperEnd, [x + wide / 2, shaftFoot]], MARBLE, () => {
    g.rect(x + 0.12 * wide, top, 0.4 * wide, tall, 0, MARBLE_SHADE, FLAT)
    const [from, to] = [shaftTop + 0.7 * wide, shaftFoot - 0.3 * wide]
    for (const flute of [x - 0.23 * wide, x - 0.01 * wide]) {
      g.line([[flute, from], [flute, to]], INK, 0.08 * wide, { alpha: 0.24 })
      g.line([[flute + 0.07 * wide, from], [flute + 0.07 * wide, to]], C.white, 0.05 * wide, { alpha: 0.8 })
    }
  }, { lw })

  moulding(shaftFoot - 1, 1.12, 0.8, 0.4)
  moulding(foot - 0.95 * b, 1.32, 0.95, 0.2)
  if (!snapped) capital(g, x, top, wide, fine.lw)
}

/** The scrolls at the top of a column that is `wide` at its foot. */
export function capital(g: Pen, x: number, top: number, wide: number, lw: number) {
  const b = 0.26 * wide
  g.rect(x - 0.5 * wide, top + 0.7 * b, wide, 1.25 * b, 0.3 * b, MARBLE, { lw })
  for (const volute of [x - 0.56 * wide, x + 0.56 * wide]) {
    g.circle(volute, top + 1.55 * b, 0.8 * b, MARBLE, { lw })
    g.circle(volute, top + 1.55 * b, 0.24 * b, MARBLE_SHADE, { lw: 0.6 * lw })
  }
  g.rect(x - 0.74 * wide, top, 1.48 * wide, 0.85 * b, 0.2 * b, MARBLE, { lw })
}

/** The beam across the tops of columns, from the top-left corner of its ledge. With a `radius` the ledge overhangs. */
export function lintel(g: Pen, x: number, y: number, w: number, h: number, radius = 0) {
  const inset = radius > 0 ? 8 : 0
  const long = w - 2 * inset
  g.rect(x + inset, y + 0.3 * h, long, 0.7 * h, radius, MARBLE)
  g.rect(x + inset + g.lw / 2, y + 0.52 * h, long - g.lw, 0.26 * h, 0, FRIEZE, FLAT)
  g.rect(x, y, w, 0.34 * h, radius, MARBLE)
}

/** Two leaves under one arch in the middle of the sheet, with their knobs at the height `knobs`. */
export function doubleDoor(g: Pen, foot: number, w: number, h: number, knobs: number) {
  arch(g, CX, foot, w, h, C.wood, { lw: 5.5 })
  g.line([[CX, foot - h], [CX, foot - 2]], INK, 4)
  for (const x of [229, 251]) g.circle(x, knobs, 5, C.gold, { lw: 3 })
}
