// Ices, cakes and other sweet things.
import { TAU } from '../../../../../core/numbers'
import { darker, lighter, type Pen } from '../../../../kit'
import { chosen, type PartChoice } from '../../../rig'
import { C, CREAM, drawEmblem, GOLD, PINK, patterned, puff, RED, WHITE } from '../../kit'
import { BAKED, BOLD, FLAT, grooves, shaft, streak, WATER } from '../../kit/grips'

export function iceCream(g: Pen, item: PartChoice) {
  const { color, double, color2 } = chosen(item, { color: C.rose, double: false, color2: CREAM })
  patterned(g, 'M-14 -26 H14 L0 18 Z', BAKED, () => {
    grooves(g, 'M-12 -24 L8 -4 M-2 -24 L10 -12 M12 -24 L-8 -4 M2 -24 L-10 -12', 1.5)
  }, { lw: 4 })
  if (double) {
    g.circle(0, -55, 13.5, color2, { lw: 4 })
    g.shine(-4, -61, 4, 2.2, -0.6, 0.6)
  }
  const scoop = 'M-15 -30 C-22 -58 22 -58 15 -30 C22 -24 12 -18 7 -23 Q1 -16 -5 -23 C-12 -18 -22 -24 -15 -30 Z'
  g.path(scoop, color, { lw: 4 })
  g.shine(-6, -42, 4.5, 2.5, -0.6, 0.6)
}

export function candyFloss(g: Pen, item: PartChoice) {
  const color = item.color || C.rose
  shaft(g, 7, 16, -30, WHITE, 3.5)
  puff(g, [[0, -46, 20], [-13, -35, 12], [13, -35, 12], [-9, -58, 12], [10, -59, 12], [0, -31, 10]], color, BOLD)
  streak(g, 'M-14 -57 Q-10 -64 -3 -60 M-12 -44 Q0 -38 12 -49 M2 -32 Q10 -30 16 -36', lighter(color, 0.5), 2.5)
}

export function cake(g: Pen, item: PartChoice) {
  const { color, icing } = chosen(item, { color: PINK, icing: WHITE })
  g.rect(-3, -50, 6, 20, 2, C.sky, { lw: 2.5 })
  drawEmblem(g, 'flame', 0, -58, 7, GOLD, 2.5)
  g.ellipse(0, -1, 31, 7, WHITE, { lw: 4 })

  patterned(g, ctx => ctx.roundRect(-23, -32, 46, 30, [8, 8, 4, 4]), color, () => {
    streak(g, 'M-23 -10 H23', darker(color, 0.18), 3) // jam
    puff(g, [[-15, -25, 8.5], [0, -25, 9.5], [15, -25, 8.5]], icing, { lw: 2.5 })
    g.rect(-23, -33, 46, 8, 0, icing, FLAT)
    for (const x of [-14, 0, 14]) g.circle(x, -24.5, 2.2, RED, FLAT)
  }, { lw: 4.5 })
}

export function cupcake(g: Pen, item: PartChoice) {
  const { color, case: paper } = chosen(item, { color: C.rose, case: WATER })
  puff(g, [[-9, -8, 10], [9, -8, 10], [0, -18, 11], [0, -8, 8]], color, { lw: 4.5 })
  streak(g, 'M-7 -14 Q0 -10 8 -16', lighter(color, 0.55), 2.2)
  g.circle(0, -31, 5.5, RED, { lw: 3 })
  g.shine(-1.5, -32.5, 1.6, 1, -0.6, 0.8)
  patterned(g, 'M-17 -4 H17 L12 14 H-12 Z', paper, () => {
    grooves(g, 'M-9 -4 L-6 14 M0 -4 V14 M9 -4 L6 14', 1.8)
  }, { lw: 4 })
}

export function donut(g: Pen, item: PartChoice) {
  const sprinkles = [
    [-9, -7, RED], [-1, -12, WHITE], [8, -9, C.sky], [11, 4, WHITE], [-11, 4, GOLD],
  ] as const
  g.circle(0, 0, 20, BAKED, BOLD)
  const icing = Array.from({ length: 14 }, (_, i) => {
    const r = i % 2 ? 14 : 16.5
    return [r * Math.cos((i * TAU) / 14), r * Math.sin((i * TAU) / 14)] as const
  })
  g.blob(icing, item.color || C.rose, FLAT)
  for (const [x, y, sugar] of sprinkles) g.ellipse(x, y, 2.8, 1.4, sugar, { lw: 0, rot: x + y })
  g.circle(0, 0, 5.5, BAKED, { lw: 3.5 })
}

export function cookie(g: Pen, item: PartChoice) {
  const bitten = 'M4 -17.5 A18 18 0 1 0 17.6 -4 Q12 -4 12 -9 Q5 -9 4 -17.5 Z'
  g.path(bitten, item.color || '#d9a05b', { lw: 4.5 })
  for (const [x, y] of [[-6, -9], [2, -4], [9, 4], [-10, 1], [-1, 4]])
    g.ellipse(x, y, 2.9, 2.3, '#5a3520', { lw: 0, rot: x })
}
