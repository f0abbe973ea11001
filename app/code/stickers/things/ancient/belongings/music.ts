// Three instruments: the poet's lyre, the shepherd's pipes and the legion's horn.
import {
  C, CX, darker, FLAT, HOLLOW, INK, lighter, oval, type Pen, polar, SCARLET, shaped, type Tracer, tube, wash,
} from '../../kit'
import { LEATHER } from './props'

const REED = '#f4cf63'

export function lyre(g: Pen) {
  g.mirror(CX, () => g.limb([[174, 318], [104, 250], [90, 150], [128, 76], [102, 36]], 22, C.gold))
  g.rect(88, 82, 304, 22, 10, C.woodDark)
  for (const x of [82, 398]) g.circle(x, 93, 16, C.gold, { lw: 5.5 })

  // sound box
  oval(g, CX, 334, 116, 84, LEATHER, () => {
    g.ellipse(300, 380, 110, 60, darker(LEATHER, 0.1), FLAT)
    g.shine(178, 290, 34, 12, -0.6, 0.3)
  })
  g.ellipse(CX, 334, 92, 62, null, { lw: 5, ink: C.gold })
  // Where each arm is let into it.
  g.mirror(CX, () => g.at(141, 288, () => g.rect(-24, -11, 48, 22, 8, C.goldDark, { lw: 5.5 }), { rot: -0.7 }))

  for (let k = -2.5; k <= 2.5; k++) g.line([[CX + 30 * k, 100], [CX + 17 * k, 364]], INK, 4)
  g.rect(178, 358, 124, 18, 8, C.gold, { lw: 5 })
}

export function panPipes(g: Pen) {
  const top = -176
  g.at(244, 232, () => {
    for (let i = 0; i < 7; i++) {
      const x = -161 + 46 * i
      const length = 336 - 30 * i
      const joint = top + 0.7 * length
      g.rect(x, top, 46, length, 10, i % 2 ? REED : lighter(REED, 0.08))
      g.ellipse(x + 23, top + 14, 14, 6, '#8a6a2b', { lw: 3.5 })
      g.line([[x + 7, joint], [x + 39, joint]], INK, 3, { alpha: 0.3 })
    }

    for (const y of [-130, -70]) {
      g.rect(-171, y, 342, 28, 10, SCARLET)
      for (let x = -150; x < 150; x += 23) g.line([[x, y + 8], [x + 9, y + 20]], C.cream, 4)
    }
  }, { rot: -0.1 })
}

export function horn(g: Pen) {
  const [x, y, r] = [232, 244, 150]
  const coil = (from: number, to: number): Tracer => ctx => ctx.arc(x, y, r, from * Math.PI, to * Math.PI)

  g.limb([[136, 359], [328, 126]], 13, C.woodDark) // brace
  g.limb([[371, 300], [384, 252]], 12, C.gold) // mouthpiece
  tube(g, coil(0.12, 1.62), 20, C.gold)
  g.line([[371, 300], [384, 252]], C.gold, 12)
  tube(g, coil(0.3, 1.5), 4, C.goldLight, 0)
  for (const collar of [0.74, 1.24]) g.circle(...polar(x, y, r, collar * Math.PI), 15, C.goldDark, { lw: 5 })

  const cup = 'M-9 4 H9 Q19 -6 18 -22 H-18 Q-19 -6 -9 4 Z'
  g.path(cup, C.goldDark, { x: 386, y: 248, rot: 0.3 })

  g.at(287, 105, () => {
    const bell = 'M-8 -13 Q58 -14 94 -57 V57 Q58 14 -8 13 Z'
    shaped(g, bell, C.gold, () => {
      g.path('M-8 6 Q58 4 94 32 V60 H-8 Z', C.goldDark, wash(0.45))
      g.path('M8 -4 Q46 -6 68 -20', null, { lw: 4, ink: C.goldLight })
    })
    g.ellipse(96, 0, 18, 58, C.goldDark)
    g.ellipse(98, 0, 8, 38, HOLLOW, FLAT)
  }, { rot: 0.36 })
}
