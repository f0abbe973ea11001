// The tools of builders, plumbers, painters, barbers and drivers.
import { darker, INK, lighter, type Pen } from '../../../../kit'
import { chosen, type PartChoice } from '../../../rig'
import { BLACK, BROWN, C, GOLD, patterned, RED, ring, SILVER, WHITE } from '../../kit'
import { BOLD, FLAT, grooves, STEEL, shadow, shaft, streak, WOOD } from '../../kit/grips'

export function wrench(g: Pen, item: PartChoice) {
  const jaw = 'C-20 -46 -19 -64 -7 -70 V-57 L0 -53 L7 -57 V-70 C19 -64 20 -46 6 -39'
  g.path(`M-6 12 V-39 ${jaw} V12 A6 6 0 0 1 -6 12 Z`, item.color || SILVER, { lw: 4.5 })
  grooves(g, 'M0 -12 V-35', 2.5, 0.25)
}

/** The hands hold it at ten to two, so that tie and pocket show above it. */
export function busWheel(g: Pen, item: PartChoice) {
  const spokes = 'M-27 -3 Q0 5 27 -3 M0 2 V26'
  g.path(spokes, null, { lw: 11 })
  streak(g, spokes, SILVER, 5.5)
  ring(g, 0, 0, 29, 28, item.color || C.slate, 6.5)
  g.circle(0, 1, 8.5, RED, { lw: 3.5 })
}

export function steeringWheel(g: Pen, item: PartChoice) {
  g.path('M-25 -25 H25 M0 -23 V2', null, { lw: 11 })
  streak(g, 'M-25 -25 H25 M0 -23 V2', SILVER, 5)
  ring(g, 0, -23, 26, 26, item.color || C.slate, 6)
  g.circle(0, -23, 8, RED, { lw: 3.5 })
}

function gavel(g: Pen, color: string) {
  shaft(g, 9, 16, -50, BROWN)
  g.rect(-18, -67, 36, 19, 4, color, { lw: 4.5 })
  g.rect(-4, -64.5, 8, 14, 0, GOLD, FLAT)
  for (const x of [-22, 13]) g.rect(x, -70, 9, 25, 4, lighter(color, 0.12), { lw: 4 })
}

export function hammer(g: Pen, item: PartChoice) {
  if (item.kind === 'gavel') return gavel(g, item.color || '#a8743a')
  const color = item.color || STEEL
  shaft(g, 9, 16, -50, WOOD)
  g.path('M14 -66 H6 V-68 H-6 Q-20 -66 -24 -49 Q-15 -56 -7 -55 V-47 H7 V-51 H14 Z', color, { lw: 4.5 })
  g.rect(13, -68, 10, 20, 3, color, { lw: 4 })
  streak(g, 'M-9 -62.5 L-4 -63.5 H3', WHITE, 2, 0.55)
}

export function trowel(g: Pen, item: PartChoice) {
  const { color, grip } = chosen(item, { color: SILVER, grip: RED })
  patterned(g, 'M0 -16 L-14 -23 Q-10 -40 0 -54 Q10 -40 14 -23 Z', color, () => {
    shadow(g, 'M0 -56 H16 V-14 H0 Z')
  }, { lw: 4.5 })
  streak(g, 'M0 -10 V-27', INK, 3.5)
  shaft(g, 9, 22, -13, grip)
}

export function plunger(g: Pen, item: PartChoice) {
  const color = item.color || RED
  shaft(g, 8, 14, -50, WOOD)
  g.path('M-6 -42 V-48 C-15 -51 -18 -60 -18 -69 H18 C18 -60 15 -51 6 -48 V-42 Z', color, BOLD)
  g.shine(-9, -59, 2, 4.5, -0.5, 0.5)
  g.rect(-21, -74, 42, 8, 4, darker(color, 0.14), { lw: 4 })
}

export function paintRoller(g: Pen, item: PartChoice) {
  const { color, grip } = chosen(item, { color: C.sky, grip: BLACK })
  g.path('M0 -18 V-30 L31 -38 V-54 H24', null, { lw: 7 })
  streak(g, 'M0 -18 V-30 L31 -38 V-54 H24', STEEL, 3)
  shaft(g, 9, 16, -20, grip)
  const drip = 'Q-10 -44 -10 -39 A4 4 0 0 1 -18 -39 Q-18 -44 -20 -44'
  g.path(`M-19 -64 H18 Q25 -64 25 -54 T18 -44 H-8 ${drip} Q-26 -45 -26 -54 T-19 -64 Z`, color, { lw: 4.5 })
  streak(g, 'M-17 -58 H8', WHITE, 2.5, 0.55)
}

export function scissors(g: Pen, item: PartChoice) {
  g.mirror(0, () => {
    g.path('M-6 2 L-4 -18 L13 -55 Q16 -34 5 -14 Z', SILVER, { lw: 3.5 })
    ring(g, -9, 9, 7, 8, item.color || RED, 4)
  })
  g.circle(0, -17, 2, INK, FLAT)
}
