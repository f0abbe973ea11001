// Where a part of a thing is drawn: as a smaller copy, or tipped over.
import { type Pen, pen } from '../../kit'

/**
 * Draws a smaller or larger copy whose outlines stay as wide as everywhere: `draw` gets a pen of its own
 * and works round (0, 0).
 */
export function scaled(
  g: Pen,
  x: number,
  y: number,
  s: number,
  draw: (p: Pen) => void,
  { rot = 0, lw = g.lw }: { rot?: number; lw?: number } = {},
) {
  g.at(x, y, () => draw(pen(g.ctx, { lw: lw / s })), { rot, s })
}

/** Turns a drawing about (x, y) while its measures stay those of the sheet. */
export function tilted(g: Pen, x: number, y: number, rot: number, draw: () => void) {
  g.at(x, y, () => g.at(-x, -y, draw), { rot })
}
