// Heavy things on handles: the dwarf's pickaxe, the woodcutter's axe, the witch's pestle and the giant's club.
import { darker, lighter, type Pen } from '../../../kit'
import type { PartChoice } from '../../rig'
import { BOLD, FLAT, grooves, STEEL, shadow, shaft, streak, WOOD } from '../kit/grips'
import { patterned, SILVER, WHITE } from '../kit'
import { OAK } from './materials'

export function pickaxe(g: Pen, item: PartChoice) {
  const iron = item.color || STEEL
  shaft(g, 10, 16, -62, WOOD)
  g.path('M-36 -44 C-24 -76 24 -76 36 -44 C18 -57 -18 -57 -36 -44Z', iron, { lw: 4 })
  streak(g, 'M-24 -56 Q-18 -61 -11 -62', WHITE, 2.2, 0.7)
  g.rect(-7, -71, 14, 21, 3, darker(iron, 0.12), { lw: 3.5 })
}

export function axe(g: Pen, item: PartChoice) {
  const steel = item.color || SILVER
  shaft(g, 10, 16, -74, WOOD)
  patterned(g, 'M-9 -67 H6 Q18 -68 28 -80 Q43 -58 28 -34 Q18 -47 6 -48 H-9Z', darker(steel, 0.14), () => {
    g.path('M22 -82 Q34 -58 22 -32 H44 V-82Z', steel, FLAT)
    streak(g, 'M29 -69 Q32 -60 31 -53', WHITE, 2.2)
  }, { lw: 4 })
}

export function pestle(g: Pen, item: PartChoice) {
  const color = item.color || OAK
  shaft(g, 11, 16, -44, color)
  patterned(g, 'M-6 -38 C-8 -50 -13 -58 -13 -71 C-13 -89 13 -89 13 -71 C13 -58 8 -50 6 -38Z', lighter(color), () => {
    shadow(g, 'M2 -38 Q9 -70 4 -86 H16 V-38Z')
    g.shine(-5, -72, 2.4, 7, 0, 0.5)
  }, { lw: 4.5 })
  g.rect(-9, -42, 18, 7, 3.5, color, { lw: 3.5 })
}

export function club(g: Pen, item: PartChoice) {
  const color = item.color || OAK
  const trunk = `M-7 14 Q0 20 7 14 C6 -10 8 -30 13 -46 L22 -53 L23 -60 L17 -61 C24 -86 12 -97 0 -96
    C-16 -97 -21 -82 -18 -68 Q-23 -60 -15 -52 C-9 -34 -6 -10 -7 14Z`
  g.at(0, 0, () => patterned(g, trunk, color, () => {
    shadow(g, 'M2 20 Q2 -30 9 -58 Q15 -80 4 -98 H30 V20Z')
    for (const [x, y, r] of [[-5, -78, 4.5], [5, -60, 3.6], [-3, -42, 3]])
      g.ellipse(x, y, r, 1.3 * r, darker(color, 0.28), FLAT)
    g.rect(-12, -24, 24, 11, 0, darker(color, 0.2), { lw: 2.5 })
    grooves(g, 'M5 -88 Q9 -80 7 -72 M-10 -64 L-7 -53', 2)
  }, BOLD), { s: 1.2 }) // fit for a giant
}
