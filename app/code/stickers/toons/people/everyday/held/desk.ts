// For painting, writing, reading and taking pictures: what lies about on a desk.
import { TAU } from '../../../../../core/numbers'
import { darker, INK, lighter, type Pen } from '../../../../kit'
import { chosen, type PartChoice } from '../../../rig'
import { BLACK, BROWN, C, GLASS, GOLD, patterned, RED, ring, SILVER, WHITE } from '../../kit'
import { BOLD, FLAT, grooves, PAPER, STEEL, shadow, shaft, streak, WATER, WICKER, WOOD } from '../../kit/grips'

export function brush(g: Pen, item: PartChoice) {
  g.path('M-3 16 Q-6 -14 -5 -34 H5 Q6 -14 3 16 Q0 19 -3 16 Z', WOOD, { lw: 4 })
  g.path('M-6 -46 C-14 -58 -4 -65 3 -76 C5 -66 14 -58 6 -46 Z', item.color || RED, { lw: 4 })
  g.shine(-2.5, -57, 1.5, 4, 0.3, 0.55)
  g.rect(-6.5, -47, 13, 15, 2, SILVER, { lw: 3.5 })
  grooves(g, 'M-5 -38 H5', 1.5)
}

export function palette(g: Pen, item: PartChoice) {
  const board = 'M-29 -2 C-30 -20 -8 -26 8 -24 C28 -22 36 -4 30 10 C25 22 8 26 1 22 C-4 18 0 11 -8 11'
  g.path(`${board} C-18 14 -28 12 -29 -2 Z`, item.color || '#e0b47a', BOLD)
  const dabs = [[-12, -12, RED], [3, -14, GOLD], [18, -8, C.sky], [18, 8, C.green]] as const
  for (const [x, y, paint] of dabs) {
    g.circle(x, y, 5.5, paint, { lw: 2.5 })
    g.shine(x - 1.5, y - 1.5, 1.6, 1.1, -0.6, 0.7)
  }
}

export function camera(g: Pen, item: PartChoice) {
  const color = item.color || BLACK
  g.rect(-8, -21, 16, 10, 3, STEEL, { lw: 3.5 })
  g.rect(-21, -18, 8, 6, 2, RED, { lw: 3 }) // shutter
  patterned(g, ctx => ctx.roundRect(-25, -14, 50, 33, 7), color, () => {
    g.rect(-25, -14, 50, 10, 0, lighter(color, 0.3), FLAT)
  }, { lw: 4.5 })
  g.circle(0, 3, 11.5, SILVER, { lw: 4 })
  g.circle(0, 3, 5.5, C.sky, { lw: 2.5 })
  g.shine(-1.5, 1, 2, 1.3, -0.6, 0.9)
  g.circle(17, -7.5, 3, GOLD, FLAT)
}

export function pencil(g: Pen, item: PartChoice) {
  g.rect(-6, 8, 12, 11, 4, C.rose, { lw: 3.5 })
  patterned(g, 'M-7 10 V-46 L0 -71 L7 -46 V10 Z', PAPER, () => {
    g.path('M-8 12 V-46 L-3 -43 L0 -46 L3 -43 L8 -46 V12 Z', item.color || GOLD, FLAT)
    shadow(g, 'M1.5 -45 H8 V12 H1.5 Z')
    g.rect(-7, -72, 14, 12, 0, INK, FLAT)
  }, { lw: 4 })
}

export function quill(g: Pen, item: PartChoice) {
  const vane = 'M0 -6 C-9 -12 -13 -22 -12 -30 L-7 -28 L-11 -37 C-9 -50 0 -60 10 -66 C14 -54 14 -44 12 -35 L7 -32'
  g.path('M-2.5 -8 V16 L0 25 L2.5 16 V-8 Z', item.color || WHITE, { lw: 3 })
  g.path('M-2.5 17 H2.5 L0 25 Z', INK, FLAT) // the nib
  g.path(`${vane} L11 -28 C10 -18 6 -11 0 -6 Z`, item.color || WHITE, { lw: 4 })
  grooves(g, 'M0 -6 Q-1 -36 7 -57', 2.2, 0.5)
  grooves(g, 'M0 -20 L-6 -24 M2 -38 L-4 -43 M2 -39 L8 -44', 1.5, 0.3)
}

/** Six arms that branch, `r` long. */
function iceCrystal(g: Pen, r: number) {
  const [out, tip] = [0.26 * r, -0.92 * r]
  for (const [color, width] of [[INK, 0.36], [C.sky, 0.2], [WHITE, 0.09]] as const) {
    const arm = () => streak(g, `M0 0 V${-r} M${-out} ${tip} L0 ${-0.64 * r} L${out} ${tip}`, color, width * r)
    for (let i = 0; i < 6; i++) g.at(0, 0, arm, { rot: (TAU * i) / 6 })
  }
}

/** With `frost`, a snowflake is seen through its larger lens, many times as big as it is. */
export function magnifier(g: Pen, item: PartChoice) {
  const { color, rim, frost } = chosen(item, { color: BROWN, rim: GOLD, frost: false })
  const r = frost ? 25 : 19
  const y = -22 - r
  shaft(g, 9, 14, -22, color)
  g.circle(0, y, r, GLASS, FLAT)
  if (frost) {
    g.shine(-13, y - 7.5, 6, 3.5, -1, 0.85)
    g.at(2, y + 1.5, () => iceCrystal(g, 18), { rot: TAU / 12 }) // a gap between its arms shows the shine
  }
  ring(g, 0, y, r, r, rim)
  if (!frost) g.shine(-5, -47, 6, 3.5, -0.6, 0.85)
}

export function clipboard(g: Pen, item: PartChoice) {
  g.rect(-20, -27, 40, 54, 5, item.color || WICKER, BOLD)
  g.rect(-14, -20, 28, 41, 1.5, WHITE, { lw: 2.5 })
  grooves(g, 'M-2 -14 H9 M-2 -7 H9 M-2 0 H9', 2.5, 0.4) // above the fingers
  streak(g, 'M-10 -14 l2 2 l3 -5 M-10 -7 l2 2 l3 -5', C.green, 1.8) // ticked off
  g.rect(-8, -30, 16, 10, 3, STEEL, { lw: 3 })
}

export function letter(g: Pen, item: PartChoice) {
  const { color, seal } = chosen(item, { color: WHITE, seal: RED })
  g.rect(-23, -16, 46, 32, 4, color, BOLD)
  grooves(g, 'M-21 14 L-7 -1 M21 14 L7 -1', 2, 0.25)
  streak(g, 'M-21 -14 L0 2 L21 -14', INK, 3)
  g.heart(0, 1, 15, seal, FLAT)
}

export function tablet(g: Pen, item: PartChoice) {
  const { color, screen } = chosen(item, { color: BLACK, screen: WATER })
  g.rect(-21, -28, 42, 56, 7, color, BOLD)
  g.rect(-15.5, -22, 31, 42, 2.5, screen, FLAT)
  g.path('M-15.5 -22 H4 L-15.5 2 Z', WHITE, { lw: 0, alpha: 0.25 })
  g.star(0, -4, 10, 4.4, 5, WHITE, FLAT)
}

export function map(g: Pen, item: PartChoice) {
  const sheet = 'M-25 -18 L-8 -21 L8 -17 L25 -21 V18 L8 22 L-8 18 L-25 22 Z'
  patterned(g, sheet, item.color || PAPER, () => {
    g.path('M-26 -20 H-6 Q-6 -9 -14 -9 T-26 -1 Z', WATER, FLAT) // a bay
    shadow(g, 'M-8 -22 H8 V23 H-8 Z')
  }, BOLD)
  g.line([[-18, 10], [-9, 1], [1, 5], [9, -3]], INK, 2.5, { smooth: true, dash: [4, 4], cap: 'butt' })
  streak(g, 'M10 -12 L18 -4 M18 -12 L10 -4', RED, 3.5)
}

export const scroll = (g: Pen, item: PartChoice) => writtenScroll(g, item, [-12, -4, 4])

/** With a line of writing at each of these heights. */
export function writtenScroll(g: Pen, item: PartChoice, lines: readonly number[]) {
  const color = item.color || PAPER
  g.rect(-17, -24, 34, 48, 0, color, BOLD)
  for (const y of lines) grooves(g, `M-10 ${y} q2.5 -3 5 0 t5 0 t5 0 t5 0`, 2, 0.45)
  for (const y of [-24, 24]) {
    g.rect(-21, y - 5, 42, 10, 5, color, { lw: 4 })
    g.path(ctx => ctx.ellipse(16.5, y, 4, 4.5, 0, 0, TAU), darker(color, 0.2), { lw: 2.5 })
  }
}
