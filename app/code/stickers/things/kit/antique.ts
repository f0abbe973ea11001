// The colours and ornaments that Rome, Greece and Troy have in common.
import { FLAT, INK, type Pen } from '../../kit'
import { polar } from './outlines'
import { shaped } from './shapes'
import { C } from './sheet'

export const BRONZE = '#e39a3b'
export const BRONZE_DARK = '#b97526'
export const BRONZE_LIGHT = '#f6bd5f'
export const MARBLE = '#f6f1e7'
export const MARBLE_SHADE = '#dbd3c6'

/** The red of crests, cloaks and sails. */
export const SCARLET = '#e5384a'

/** The black paint on pottery. */
export const GLAZE = '#2a2140'

/** A Greek key border: `count` square hooks on a line, filling the box from (x, y). */
export function meander(g: Pen, x: number, y: number, w: number, h: number, count: number, color: string, lw = 4) {
  const step = w / count
  const tip = y + 0.62 * h
  for (let i = 0; i < count; i++) {
    const left = x + i * step
    const right = left + 0.72 * step
    g.line([[left, y + h], [left, y], [right, y], [right, tip], [left + 0.36 * step, tip]], color, lw)
  }
  g.line([[x, y + h], [x + w, y + h]], color, lw)
}

/** A faint spiral that starts r from (x, y) in the direction `turn` and winds inwards. */
export function swirl(g: Pen, x: number, y: number, r: number, turn: number) {
  const coil = Array.from({ length: 13 }, (_, i) => polar(x, y, r * (1 - i / 15), turn + 0.55 * i))
  g.line(coil, INK, 5, { smooth: true, alpha: 0.28 })
}

/** The golden foot of a table's or a throne's leg, standing on (x, y). */
export function lionPaw(g: Pen, x: number, y: number, size = 1) {
  g.ellipse(x, y - 9 * size, 24 * size, 12 * size, C.gold, { lw: 5 })
  for (const toe of [-14, 0, 14]) g.circle(x + toe * size, y - 4 * size, 7 * size, C.gold, { lw: 4 })
}

/** A spear that stands on (x, foot), with its point `tall` + 18 from there. */
export function bronzeSpear(g: Pen, x: number, foot: number, tall: number, lean = 0) {
  const head = () => {
    const shadySide = () => g.rect(0, -24, 30, 100, 0, BRONZE, FLAT)
    shaped(g, 'M-7 66 L-22 40 Q-12 14 0 -18 Q12 14 22 40 L7 66 Z', BRONZE_LIGHT, shadySide, { lw: 5.5 })
    g.line([[0, 56], [0, 6]], BRONZE_DARK, 3.5)
    g.rect(-9, 62, 18, 20, 4, BRONZE_DARK, { lw: 4.5 })
  }
  g.at(x, foot, () => {
    g.rect(-7, 36 - tall, 14, tall - 36, 7, C.wood)
    g.line([[-1, -0.7 * tall], [-1, -0.45 * tall]], INK, 3, { alpha: 0.25 })
    g.at(0, -tall, head)
  }, { rot: lean })
}
