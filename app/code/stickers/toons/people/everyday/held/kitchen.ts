// What cooks, bakers and waiters carry.
import { darker, type Pen } from '../../../../kit'
import { chosen, type PartChoice, type ToonMetrics } from '../../../rig'
import { BLACK, BROWN, C, CREAM, patterned, RED, ring, SILVER, WHITE } from '../../kit'
import { BOLD, FLAT, grooves, STEEL, shadow, shaft, streak, WOOD } from '../../kit/grips'

function glassOfJuice(g: Pen, juice: string, lean: number) {
  streak(g, `M0 -30 L${4 * lean} -44 L${9 * lean} -46`, RED, 3)
  patterned(g, 'M-9 -34 H9 L6 -2 H-6 Z', juice, () => {
    g.rect(-9, -34, 18, 7, 0, WHITE, { lw: 0, alpha: 0.75 })
    streak(g, 'M-3.5 -23 L-2.5 -12', WHITE, 2, 0.5)
  }, { lw: 4 })
}

export function tray(g: Pen, item: PartChoice) {
  g.ellipse(0, 0, 33, 7.5, item.color || SILVER, { lw: 4.5 })
  if (item.kind === 'drinks') {
    g.at(-13, 2, () => glassOfJuice(g, C.orange, -1))
    g.at(12, 2, () => glassOfJuice(g, C.pink, 1))
    return
  }
  g.circle(0, -37, 5.5, SILVER, { lw: 3.5 })
  patterned(g, 'M-24 -3 C-24 -42 24 -42 24 -3 Q0 3 -24 -3 Z', SILVER, () => {
    shadow(g, 'M6 -34 Q18 -20 13 2 H26 V-34 Z')
    g.shine(-10, -20, 7, 3, -0.8, 0.9)
  }, { lw: 4.5 })
}

export function spoon(g: Pen, item: PartChoice) {
  const color = item.color || WOOD
  g.path('M-4 13 V-38 C-17 -46 -13 -69 0 -69 C13 -69 17 -46 4 -38 V13 A4 4 0 0 1 -4 13 Z', color, { lw: 4 })
  g.ellipse(0.5, -54, 6, 9, darker(color, 0.16), FLAT)
}

export function whisk(g: Pen, item: PartChoice) {
  for (const wide of [21, 9]) {
    const loop = `M0 -20 C${-wide} -42 ${-wide} -65 0 -65 C${wide} -65 ${wide} -42 0 -20`
    g.path(loop, null, { lw: 6 })
    streak(g, loop, SILVER, 2.5)
  }
  shaft(g, 9, 16, -22, item.color || RED)
}

export function rollingPin(g: Pen, item: PartChoice) {
  shaft(g, 9, 16, -79, BROWN)
  patterned(g, ctx => ctx.roundRect(-10.5, -62, 21, 50, 6), item.color || WOOD, () => {
    shadow(g, 'M4 -64 H12 V-10 H4 Z')
    streak(g, 'M-4 -54 V-34', WHITE, 2.5, 0.5)
  }, { lw: 4.5 })
}

/** What is in it gets tossed, unless the cook has nodded off. */
export function pan(g: Pen, item: PartChoice, _side: number, { asleep }: ToonMetrics) {
  shaft(g, 9, 16, -22, BLACK)
  g.path('M-28 -32 Q-26 -17 0 -17 Q26 -17 28 -32 Z', STEEL, { lw: 4.5 })
  g.ellipse(0, -32, 28, 9.5, STEEL, { lw: 4 })
  g.ellipse(0, -32, 21, 5, BLACK, FLAT)
  if (item.food === false) return

  const { food } = chosen(item, { food: '#f2c14e' })
  g.at(asleep ? 0 : 4, asleep ? -37 : -62, () => {
    g.path('M-17 3 C-18 -9 14 -13 17 -1 C18 7 8 4 0 6 S-16 10 -17 3 Z', food, { lw: 4 })
    for (const [x, y] of [[-7, 0], [2, -3], [9, -1]]) g.ellipse(x, y, 2.4, 1.4, darker(food, 0.25), FLAT)
  }, { rot: asleep ? 0 : -0.4 })
}

export function pizzaBox(g: Pen, item: PartChoice) {
  for (const [x, y] of [[-2, -27], [0, -13]]) {
    g.rect(x - 31, y, 62, 14, 3, item.color || CREAM, { lw: 4 })
    streak(g, `M${x - 24} ${y + 7} h15`, C.green, 2.5)
    streak(g, `M${x + 9} ${y + 7} h15`, RED, 2.5)
    g.circle(x, y + 7, 3.6, RED, FLAT)
  }
}

/** Against dark hair and sleeves its steam shows only with a pale `halo`. */
export function mug(g: Pen, item: PartChoice, side: number) {
  const { color, halo } = chosen(item, { color: WHITE, halo: '' })
  for (const x of [-5, 5]) {
    const steam = `M${x} -21 c7 -6 -4 -9 1 -16`
    if (halo) streak(g, steam, halo, 5.5, 0.7)
    grooves(g, steam, 3, 0.3)
  }
  ring(g, 15 * side, 1, 7, 8, color, 4)
  patterned(g, ctx => ctx.roundRect(-14, -15, 28, 30, [3, 3, 8, 8]), color, () => {
    shadow(g, 'M6 -16 H16 V16 H6 Z')
  }, BOLD)
  g.ellipse(0, -14, 13.5, 4, BROWN, { lw: 3.5 }) // cocoa
}
