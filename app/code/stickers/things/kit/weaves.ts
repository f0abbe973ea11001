// Patterns for cloths and baskets. Each fills a box from (x, y), and is meant to be drawn inside a shape.
import { FLAT, INK, type Pen } from '../../kit'
import { C } from './sheet'

/** The checks of a white cloth: see-through bands, darker where they cross. */
export function gingham(g: Pen, x: number, y: number, w: number, h: number, color = C.red, step = 22) {
  const thin = { lw: 0, alpha: 0.5 }
  for (let across = 0; across < w; across += 2 * step) g.rect(x + across, y, step, h, 0, color, thin)
  for (let down = 0; down < h; down += 2 * step) g.rect(x, y + down, w, step, 0, color, thin)
}

export function wicker(g: Pen, x: number, y: number, w: number, h: number, step = 36, row = 24, color = C.wood) {
  for (let j = 0; j * row < h; j++) {
    const top = y + j * row
    for (let i = 1 - (j % 2); i * step < w; i += 2) g.rect(x + i * step, top, step, row, 9, color, FLAT)
    g.line([[x, top], [x + w, top]], INK, 3, { alpha: 0.22 })
  }
}
