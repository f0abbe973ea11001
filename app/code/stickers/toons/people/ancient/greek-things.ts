// The things that Greek gods, heroes, athletes and thinkers are known by.
import { darker, INK, lighter, type Pen } from '../../../kit'
import { chosen, type PartChoice } from '../../rig'
import { BOLD, FLAT, GLOW, grooves, PAPER, shadow, streak, WICKER } from '../kit/grips'
import { C, GOLD, type HeldThing, patterned, sparkleAt, upright, WHITE } from '../kit'
import { BRASS, BRONZE, STEEL, WOOD } from './materials'

export function thunderbolt(g: Pen, item: PartChoice) {
  const { color } = chosen(item, { color: GOLD })
  g.at(0, 0, () => {
    const bolt = 'M22 -90 L-25 -44 L-7 -41 L-21 0 L-7 0 L-5 38 L22 -18 L7 -18 L27 -58 L10 -60Z'
    patterned(g, bolt, color, () => shadow(g, 'M22 -90 L0 -54 L16 -52 L-4 -12 L10 -12 L-5 38 H40 V-90Z'), BOLD)
    streak(g, 'M3 -64 L-11 -49 M-2 -35 L-10 -14', WHITE, 3, 0.85)
  }, { rot: 0.45 })

  sparkleAt(g, 57, -22, 11, GLOW, 2)
  sparkleAt(g, 20, -92, 9, GLOW, 2)
}

export function club(g: Pen, item: PartChoice) {
  const { color } = chosen(item, { color: WOOD })
  const trunk = `M-6 18 Q-6 -14 -11 -32 Q-20 -36 -14 -45 L-16 -58 Q-24 -64 -17 -71 C-16 -94 17 -94 17 -72
    L16 -62 Q24 -55 14 -48 Q7 -22 6 18 Q0 23 -6 18Z`
  patterned(g, trunk, color, () => {
    shadow(g, 'M6 -92 Q14 -60 1 24 H30 V-92Z')
    for (const [x, y, r] of [[-5, -72, 4.5], [5, -54, 3.8], [-3, -36, 3]])
      g.ellipse(x, y, r, 1.3 * r, darker(color, 0.3), FLAT)
    g.rect(-12, -17, 24, 30, 0, darker(color, 0.2), { lw: 2.5 }) // grip
  }, BOLD)
}

export function discus(g: Pen, item: PartChoice) {
  const { color } = chosen(item, { color: BRONZE })
  g.circle(0, 0, 28, color, BOLD)
  shadow(g, 'M20 -20 A28 28 0 0 1 -20 20 A36 36 0 0 0 20 -20Z')
  g.circle(0, 0, 16, lighter(color, 0.2), { lw: 2.5, ink: darker(color, 0.35) })
  g.circle(0, 0, 4, darker(color, 0.25), FLAT)
  g.shine(-14, -16, 8, 3, -0.75, 0.65)
}

/** They open below the hand, or above it where the ground is too near. */
export const dividers: HeldThing = (g, x, y, side, _spec, m, item) => {
  const { color } = chosen(item, { color: BRASS })
  const room = m.ground - y - 24
  const up = room < 46
  const length = up ? 72 : Math.min(72, room)

  upright(g, x + 4 * side, y, side, up ? 0.55 - Math.PI : -0.5, () => {
    g.rect(-4.5, -18, 9, 22, 4, color, { lw: 3.5 }) // knob
    g.mirror(0, () => g.at(0, 10, () => {
      g.poly([[-5, length - 19], [5, length - 19], [0, length + 2]], STEEL, { lw: 2.5 })
      g.rect(-5, 0, 10, length - 17, 3, color, { lw: 3.5 })
    }, { rot: -0.35 }))

    g.circle(0, 14, 10, color, { lw: 3.5 }) // hinge
    g.circle(0, 15, 3, darker(color, 0.35), FLAT)
  })
}

/** It is perched on the origin. */
export function owl(g: Pen, item: PartChoice) {
  const { color, belly } = chosen(item, { color: WICKER, belly: PAPER })
  const edge = { lw: 4.5 }
  g.ellipse(0, -22, 19, 23, color, edge)
  g.ellipse(0, -18, 12, 16, belly, FLAT)
  grooves(g, 'M-7 -21 q2 4 4.6 0 q2.4 4 4.8 0 q2.4 4 4.6 0 M-5 -13 q2.5 4 5 0 q2.5 4 5 0', 1.8, 0.5)
  g.mirror(0, () => g.path('M17 -35 Q27 -20 16 -4 Q10 -20 17 -35Z', darker(color, 0.2), { lw: 3 })) // wings

  g.path('M-19 -68 L-8 -62 Q0 -64 8 -62 L19 -68 L20 -54 C26 -24 -26 -24 -20 -54Z', color, edge)
  g.mirror(0, () => {
    g.circle(9, -48, 8.5, GLOW, { lw: 2.5 })
    g.circle(8.5, -48, 4.2, INK, FLAT)
  })
  for (const x of [-10, 7]) g.circle(x, -49.5, 1.4, WHITE, FLAT)
  g.path('M-3.5 -42 H3.5 L0 -34Z', C.orange, { lw: 2 })
}
