// Coats of arms, as surcoats, shields and banners bear them: a field, shared between two colours, and a
// picture on it.
import type { Point } from '../../../../core/points'
import { FLAT, type Pen } from '../../../kit'
import type { PartChoice } from '../../rig'
import { CHARGES } from './charges'
import { GOLD, RED } from './colors'
import { drawEmblem } from './emblems'

export interface CoatOfArms extends PartChoice {
  /** The field's, red unless given. */
  color?: string
  /** How the field is shared with `color2`, which is gold unless given. */
  split?: keyof typeof SPLITS
  color2?: string
  /** The picture: a charge, an emblem or 'none'. */
  charge?: string
  /** The picture's colour, gold unless given. */
  ink?: string
  /** 3 gives three small pictures instead of a big one. */
  count?: number
}

/** How far a field is painted beyond its box, so that it ends under the outline of what bears it. */
const BLEED = 3


/** Paints the second colour into a box that has its corner at the origin. */
type Split = (g: Pen, w: number, h: number, color: string) => void

function block(g: Pen, left: number, top: number, right: number, bottom: number, color: string) {
  g.rect(left, top, right - left, bottom - top, 0, color, FLAT)
}

function chevron(g: Pen, w: number, y: number, thick: number, color: string) {
  g.line([[-8, y + 0.34 * w], [w / 2, y - 0.22 * w], [w + 8, y + 0.34 * w]], color, thick)
}

const SPLITS = {
  pale: (g, w, h, color) => block(g, w / 2, -BLEED, w + BLEED, h + BLEED, color),
  fess: (g, w, h, color) => block(g, -BLEED, h / 2, w + BLEED, h + BLEED, color),
  quarters(g, w, h, color) {
    block(g, w / 2, -BLEED, w + BLEED, h / 2, color)
    block(g, -BLEED, h / 2, w / 2, h + BLEED, color)
  },
  bend: (g, w, h, color) => g.poly([[-BLEED, -BLEED], [w + BLEED, -BLEED], [w + BLEED, h + BLEED]], color, FLAT),
  chief: (g, w, h, color) => block(g, -BLEED, -BLEED, w + BLEED, 0.3 * h, color),
  chevron: (g, w, h, color) => chevron(g, w, h / 2, 0.17 * h, color),
  chevrons(g, w, h, color) {
    for (const down of [0.28, 0.5, 0.72]) chevron(g, w, down * h, 0.1 * h, color)
  },
  pales(g, w, h, color) {
    for (const i of [1, 3, 5]) block(g, (i * w) / 6, -BLEED, ((i + 1) * w) / 6, h + BLEED, color)
  },
  bars(g, w, h, color) {
    for (const i of [1, 3, 5]) block(g, -BLEED, (i * h) / 6, w + BLEED, ((i + 1) * h) / 6, color)
  },
  bends(g, w, h, color) {
    const fall = h + 2 * BLEED
    for (let x = -h; x < w; x += 0.4 * w) {
      const right = x + 0.2 * w
      g.poly([[x, -BLEED], [right, -BLEED], [right + fall, h + BLEED], [x + fall, h + BLEED]], color, FLAT)
    }
  },
  checks(g, w, h, color) {
    const cell = w / 4
    for (let row = 0; row * cell < h; row++)
      for (let column = 1 - (row % 2); column < 4; column += 2)
        g.rect(column * cell, row * cell, cell, cell, 0, color, FLAT)
  },
} satisfies Record<string, Split>

export const SPLIT_NAMES = Object.keys(SPLITS) as (keyof typeof SPLITS)[]
export const CHARGE_NAMES = Object.keys(CHARGES) as (keyof typeof CHARGES)[]

/** Paints the field over a box and beyond it: clip to the shield, the flag or the body first. */
export function paintField(g: Pen, x: number, y: number, w: number, h: number, arms: CoatOfArms) {
  block(g, x - BLEED, y - BLEED, x + w + BLEED, y + h + BLEED, arms.color || RED)
  const split = SPLIT_NAMES.find(name => name === arms.split)
  if (split) g.at(x, y, () => SPLITS[split](g, w, h, arms.color2 || GOLD))
}

const TWO_OVER_ONE: Point[] = [[-0.56, -0.42], [0.56, -0.42], [0, 0.56]]

/** Paints the arms' picture, if they have one, round (x, y) in a square of about 2r. */
export function paintCharge(g: Pen, x: number, y: number, r: number, arms: CoatOfArms, lw = 3) {
  const { charge, count } = arms
  if (!charge || charge === 'none') return
  const ink = arms.ink || GOLD
  if (count !== 3) return drawCharge(g, charge, x, y, r, ink, lw)
  for (const [dx, dy] of TWO_OVER_ONE) drawCharge(g, charge, x + dx * r, y + dy * r, 0.46 * r, ink, 0.7 * lw)
}

/** One heraldic picture by its name, or else the emblem of that name. */
export function drawCharge(g: Pen, name: string, x: number, y: number, r: number, color: string, lw = 3) {
  const charge = CHARGE_NAMES.find(known => known === name)
  if (!charge) return drawEmblem(g, name, x, y, 0.84 * r, color, lw)
  const s = r / 100
  g.at(x, y, () => CHARGES[charge](g, color, lw / s), { s })
}
