// People in the pictures of things: in a thought, in a mirror, on board a ship.
import { drawToon, SHEET_W, toonById } from '../../toons/rig'
import type { Pen } from '../../kit'

/** Where the feet are on a character's own sheet. */
const FEET = 446

export interface PersonOptions {
  look?: string
  flip?: boolean
  /** Lies on the back, with the head to the left. */
  lying?: boolean
}

/** A character of the sticker book with the feet on (x, y), 330 tall at size 1 when grown up. */
export function person(g: Pen, id: string, x: number, y: number, size: number, opts: PersonOptions = {}) {
  const { look = '', flip = false, lying = false } = opts
  const toon = toonById(id)
  if (!toon) return
  const draw = () => g.at(-SHEET_W / 2, -FEET, () => drawToon(g.ctx, toon, look))
  g.at(x, y, draw, { sx: flip ? -size : size, sy: size, rot: lying ? -Math.PI / 2 : 0 })
}
