// What several fairy-tale places are made of: masonry, logs, doors, straw, lanterns and toadstools.
import {
  C, CX, darker, FLAT, GROUND, glow, lerp, type Pen, panel, plank, seeded, shadow, shaped, stonework, traceArch,
} from '../../kit'
import { CANDLELIGHT } from '../props'

export const LIT_WINDOW = '#ffe9a0'
export const EERIE_GLOW = '#c8ff6e'

export interface Masonry {
  color: string
  /** The wall is in shade from this x rightwards. */
  shadeFrom: number
  radius?: number
  /** The blocks of a darker stone, counted row by row from the top left. */
  dark?: readonly number[]
}

/** A wall of blocks with a shady side. */
export function masonry(g: Pen, x: number, y: number, w: number, h: number, wall: Masonry) {
  const { color, shadeFrom, radius = 2, dark = [] } = wall
  panel(g, x, y, w, h, radius, color, () => {
    stonework(g, x, y, w, h, x + y, color, {
      row: 30, block: 40, mortar: darker(color, 0.18), bold: { color: darker(color, 0.11), blocks: dark },
    })
    shadow(g, shadeFrom, y, w, h)
  })
}

/** A round-topped door in the middle of the sheet, with its boards and fittings under its outline. */
export function frontDoor(g: Pen, w: number, h: number, color: string, inside: () => void, lw = g.lw, foot = GROUND) {
  shaped(g, ctx => traceArch(ctx, CX, foot, w, h), color, inside, { lw })
}

/** Six round logs from `left` to as far right of the middle; the sawn ends stand `jut` beyond them. */
export function logWall(g: Pen, left: number, top: number, foot: number, jut = 0) {
  const thick = (foot - top) / 6
  const rows = Array.from({ length: 6 }, (_, i) => top + thick * i)
  for (const [i, y] of rows.entries()) {
    plank(g, left, y, 2 * (CX - left), thick, i % 2 ? C.wood : C.woodLight, { radius: thick / 2, grain: false, lw: 5 })
  }
  g.mirror(CX, () => {
    for (const y of rows) {
      g.circle(left - jut, y + thick / 2, thick / 2 + 1, C.woodPale, { lw: 4 })
      g.circle(left - jut, y + thick / 2, 4, C.woodDark, FLAT)
    }
  })
}

/** Short strokes of straw scattered over a box, every third one pale. Meant to be drawn inside a shape. */
export function strands(
  g: Pen, x0: number, y0: number, x1: number, y1: number, n: number, seed: number,
  lean = 0, colors: readonly [dark: string, pale: string] = [C.strawDark, '#fff0a8'],
) {
  const r = seeded(seed)
  for (let i = 0; i < n; i++) {
    const x = lerp(x0, x1, r())
    const y = lerp(y0, y1, r())
    const length = 18 + 16 * r()
    const sway = lean + 6 * (r() - 0.5)
    g.line([[x, y], [x + sway, y + length]], colors[i % 3 ? 0 : 1], 4)
  }
}

/** A lit lantern with the top of its cap on (x, y). */
export function lantern(g: Pen, x: number, y: number, metal: string, strength: number) {
  glow(g, x, y + 28, 34, CANDLELIGHT, strength)
  g.rect(x - 12, y + 6, 24, 40, 7, CANDLELIGHT, { lw: 4.5 })
  g.ellipse(x, y + 28, 5, 8, C.orange, FLAT)
  g.rect(x - 16, y, 32, 10, 4, metal, { lw: 4 })
}

/** A toadstool standing on (x, y), 60 wide and 62 tall at the scale 1. */
export function toadstool(g: Pen, x: number, y: number, s: number, cap = C.red) {
  g.at(x, y, () => {
    g.rect(-9, -36, 18, 36, 7, C.cream, { lw: 4.5 / s })
    shaped(g, 'M-30 -34 A30 28 0 0 1 30 -34 Q0 -26 -30 -34 Z', cap, () => {
      for (const [dx, dy, r] of [[-13, -48, 5.5], [8, -54, 4.5], [17, -40, 4], [-2, -40, 3.5]]) {
        g.circle(dx, dy, r, C.white, FLAT)
      }
    }, { lw: 5 / s })
  }, { s })
}

/** A small, flat toadstool with two spots, 48 wide and 44 tall at the scale 1. */
export function buttonToadstool(g: Pen, x: number, y: number, s: number, cap: string) {
  g.at(x, y, () => {
    g.rect(-6, -26, 12, 26, 4, C.cream, { lw: 4 / s })
    shaped(g, 'M-24 -26 A24 18 0 0 1 24 -26 Z', cap, () => {
      g.circle(-8, -35, 4, C.white, FLAT)
      g.circle(7, -33, 3.5, C.white, FLAT)
    }, { lw: 4.5 / s })
  }, { s })
}
