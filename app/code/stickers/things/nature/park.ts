// In the park: a bench, a slide, a swing and a street lamp.
import {
  C, CX, cut, darker, FLAT, GROUND, glow, INK, lerp, lighter, type Pen, type Point, plank, puff, sticks, strip, tube,
} from '../kit'
import { IRON } from './props'

const LAMPLIGHT = '#ffe36e'

export function bench(g: Pen) {
  for (const x of [84, 396]) {
    g.rect(x - 7, 184, 14, 150, 6, IRON)
    g.rect(x - 9, 340, 18, 76, 6, IRON)
    g.rect(x - 17, GROUND - 14, 34, 14, 6, IRON)
  }

  for (const y of [192, 234]) plank(g, 58, y, 364, 32, C.woodLight, { radius: 10 })

  g.poly([[52, 300], [428, 300], [442, 330], [38, 330]], C.woodLight)
  g.line([[120, 314], [330, 314]], INK, 3, { alpha: 0.28 })
  plank(g, 36, 328, 408, 22, C.wood, { radius: 8 })

  for (const x of [CX - 170, CX + 170]) {
    g.limb([[x, 306], [x, 274]], 9, IRON, { lw: 5 })
    g.rect(x - 24, 264, 48, 15, 7, IRON, { lw: 5 })
  }
}

export function slide(g: Pen) {
  const feet = GROUND - 13

  g.limb([[330, 360], [330, feet]], 12, C.blue)

  const rails = [[64, 146], [124, 190]]
  const onRail = ([foot, top]: number[], t: number): Point => [lerp(foot, top, t), lerp(feet, 142, t)]
  for (let i = 1; i < 7; i++) g.limb(rails.map(rail => onRail(rail, i / 7)), 8, C.gold, { lw: 4.5 })
  for (const rail of rails) g.limb([onRail(rail, 0), onRail(rail, 1)], 12, C.blue)
  tube(g, 'M146 138 V95 A23 23 0 0 1 192 95 V138', 9, C.blue, 5)

  // The chute is a trough with a bed between its two walls, and runs out level.
  const run = (dy: number) => `M196 ${154 + dy} C304 ${150 + dy} 284 ${382 + dy} 392 ${384 + dy} H434`
  tube(g, run(0), 38, C.red)
  g.path(run(-5), null, { lw: 23, ink: darker(C.red, 0.28) })
  g.path(run(-3), null, { lw: 17, ink: lighter(C.red, 0.2) })
  g.path(run(-7), null, { lw: 5, ink: C.white, alpha: 0.6 })
  g.rect(136, 130, 66, 17, 7, C.blue)
}

export function swing(g: Pen) {
  const feet = GROUND - 14

  for (const x of [86, 394]) {
    g.limb([[x - 28, 286], [x + 28, 286]], 9, C.red, { lw: 5 })
    sticks(g, [[[x - 44, feet], [x, 76], [x + 44, feet]]], C.red, 14, g.lw)
  }
  g.limb([[70, 72], [410, 72]], 18, C.red)
  g.shine(200, 68, 110, 2.5, 0, 0.4)

  for (const x of [196, 284]) {
    strip(g, [[x, 82], [x, 324]], 4.5, C.rope, 2.75)
    g.circle(x, 88, 7, C.metal, { lw: 4 })
  }
  plank(g, CX - 68, 318, 136, 24, C.woodLight, { radius: 9 })
}

/** It hangs from (x, y). */
function flowerBasket(g: Pen, x: number, y: number) {
  g.at(x, y, () => {
    g.path('M-20 44 L0 4 L20 44', null, { lw: 4 })
    g.path('M-22 48 H22 Q20 74 0 74 Q-20 74 -22 48 Z', C.wood, { lw: 5 })
    puff(g, [[-20, 46, 12], [0, 40, 15], [20, 46, 12]], C.leaf, { lw: 4.5 })
    for (const [dx, dy, color] of [[-19, 43, C.pink], [0, 33, C.yellow], [19, 43, C.red], [1, 50, C.white]] as const) {
      g.circle(dx, dy, 6.5, color, { lw: 3 })
    }
  })
}

export function streetLamp(g: Pen, look: string) {
  const lit = look === 'on'

  if (lit) glow(g, CX, 110, 98, LAMPLIGHT, 0.55)

  g.limb([[CX - 52, 190], [CX + 52, 190]], 8, IRON, { lw: 5 })
  for (const x of [CX - 50, CX + 50]) flowerBasket(g, x, 190)
  g.rect(CX - 13, 160, 26, 212, 4, IRON)
  g.line([[236, 176], [236, 356]], lighter(IRON, 0.16), 4)
  g.rect(CX - 21, 292, 42, 15, 7, IRON)
  g.rect(CX - 30, 368, 60, 28, 8, IRON)
  g.rect(CX - 44, GROUND - 26, 88, 26, 8, IRON)

  cut(g, [[190, 74], [290, 74], [272, 154], [208, 154]], lit ? LAMPLIGHT : '#bcd9ee', () => {
    if (lit) g.circle(CX, 116, 22, '#fff8cf', FLAT)
    else g.shine(217, 108, 5, 20, -0.2, 0.6)
    g.line([[CX, 74], [CX, 154]], INK, 4.5)
  })
  g.rect(CX - 38, 150, 76, 14, 6, IRON)
  g.poly([[180, 76], [CX, 32], [300, 76]], IRON)
  g.circle(CX, 27, 9, IRON)
}
