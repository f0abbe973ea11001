// The Greek games: the torch that opens them, the discus, and the winner's olive branch.
import {
  BRONZE, BRONZE_DARK, BRONZE_LIGHT, C, CX, darker, FLAT, flame, glow, INK, leaf, lighter, oval, type Pen, type Point,
  shaped, wash,
} from '../../kit'
import { goldBar } from './props'

const OLIVE_LEAF = '#86b84a'
const RIPE_OLIVE = '#4b3b70'
const GREEN_OLIVE = '#6f9a38'

export function torch(g: Pen) {
  glow(g, CX, 116, 112, '#ffe36e', 0.35)
  flame(g, CX, 216, 200, { lean: 16 })

  shaped(g, 'M170 214 H310 L260 402 Q240 424 220 402 Z', C.gold, () => {
    g.poly([[262, 200], [330, 200], [270, 430], [244, 430]], C.goldDark, wash(0.6))
    g.line([[200, 236], [228, 392]], C.white, 8, { alpha: 0.5 })
  })
  g.rect(178, 262, 124, 22, 10, C.goldDark)
  goldBar(g, 152, 196, 176, 13)
}

export function discus(g: Pen) {
  for (const [x, y, length] of [[30, 214, 110], [44, 286, 120], [70, 352, 100]]) {
    g.limb([[x, y + 22], [x + length / 2, y + 6], [x + length, y]], 10, C.white, { lw: 5 })
  }

  g.at(282, 214, () => {
    const rim = 'M-164 0 A164 92 0 0 0 164 0 V26 A164 92 0 0 1 -164 26 Z'
    shaped(g, rim, BRONZE_DARK, () => g.ellipse(0, 26, 164, 92, null, { lw: 6, ink: darker(BRONZE_DARK, 0.15) }))
    oval(g, 0, 0, 164, 92, BRONZE, () => {
      g.ellipse(60, 40, 150, 80, BRONZE_DARK, wash(0.3))
      g.ellipse(0, 0, 120, 66, null, { lw: 6, ink: BRONZE_LIGHT })
      g.shine(-70, -44, 40, 11, -0.3, 0.45)
    })
    g.ellipse(0, 0, 58, 32, BRONZE_LIGHT, { lw: 5 })
    g.ellipse(0, 0, 18, 10, BRONZE_DARK, { lw: 4.5 })

    g.at(0, 22, () => spinArrow(g), { rot: Math.PI })
    spinArrow(g)
  }, { rot: -0.32 })
}

/** Runs leftwards over the top of the discus. */
function spinArrow(g: Pen) {
  g.path('M120 -94 Q34 -140 -70 -112', null, { lw: 6 })
  g.at(-70, -112, () => g.poly([[0, -12], [-20, 0], [0, 12]], INK, FLAT), { rot: -0.26 })
}

/** The olive twig runs from its cut end (0) to its tip (1), a little bowed. */
function onTwig(t: number): Point {
  const bow = 26 * Math.sin(Math.PI * t)
  return [70 + 300 * t + bow, 392 - 296 * t + bow]
}

export function oliveBranch(g: Pen) {
  const blade = (t: number, turn: number, length: number, color: string) =>
    g.at(...onTwig(t), () => leaf(g, 0, 0, length, 0, color, { lw: 6 }), { rot: turn - 0.8, sy: 0.5 })

  blade(1, 0, 84, OLIVE_LEAF)
  for (let i = 6; i >= 0; i--) {
    const t = 0.12 + 0.135 * i
    blade(t, 0.8, 100 - 4 * i, i % 2 ? OLIVE_LEAF : lighter(OLIVE_LEAF, 0.08))
    blade(t + 0.03, -0.8, 96 - 4 * i, i % 2 ? darker(OLIVE_LEAF, 0.07) : OLIVE_LEAF)
  }

  olive(g, 0.3, 34, 38, RIPE_OLIVE)
  olive(g, 0.44, -44, -6, GREEN_OLIVE)
  olive(g, 0.62, 36, 34, RIPE_OLIVE)
  olive(g, 0.78, -42, -8, GREEN_OLIVE)
  g.limb([0, 0.25, 0.5, 0.75, 1].map(onTwig), 9, C.trunk)
}

function olive(g: Pen, t: number, dx: number, dy: number, color: string) {
  g.at(...onTwig(t), () => {
    g.path(`M0 0 Q${0.6 * dx} ${dy - 34} ${dx} ${dy - 12}`, null, { lw: 4.5 })
    g.ellipse(dx, dy, 15, 20, color, { lw: 5, rot: dx > 0 ? -0.3 : 0.3 })
    g.shine(dx - 5, dy - 7, 3.5, 6, 0.3, 0.6)
  })
}
