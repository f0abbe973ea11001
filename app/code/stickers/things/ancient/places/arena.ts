// The great arena: all of it from outside, and a length of its seats from within.
import { choose, HAIR_COLORS } from '../../../kit'
import {
  arch, C, CX, FLAT, INK, MARBLE, oval, type Pen, type Point, panel, SCARLET, SKIN_TONES, seeded, shaped, stonework,
} from '../../kit'
import { CITY, SHADOW, STONE, STONE_DARK, STONE_SHADE } from './props'

const RADIUS = 212
const TUNICS = [C.white, SCARLET, C.blue, C.yellow, C.green, '#b98cff', C.orange, C.cream]

/** From black to grey: nobody dyes it. */
const HAIR = HAIR_COLORS.slice(0, 7)

/** A place on the round wall: `across` runs from -1 at its left edge to 1, `down` from 0 at its rim to 1. */
function onWall(across: number, down: number): Point {
  return [CX + RADIUS * across, 124 + 274 * down + Math.sqrt(1 - across ** 2) * (44 - 22 * down)]
}

export function colosseum(g: Pen) {
  oval(g, CX, 124, RADIUS, 44, STONE_DARK, () => {
    g.ellipse(CX, 136, 0.84 * RADIUS, 34, STONE_SHADE, { lw: 4 }) // seats
    g.ellipse(CX, 150, 0.66 * RADIUS, 26, '#f6d58a', { lw: 4 }) // sand
  })

  shaped(g, `M28 124 A${RADIUS} 44 0 0 0 452 124 V398 A${RADIUS} 22 0 0 1 28 398 Z`, STONE, () => {
    g.rect(350, 120, 120, 310, 0, STONE_SHADE, { lw: 0, alpha: 0.7 })
    for (let turn = -1.25; turn <= 1.25; turn += 0.25) bay(g, turn)
    for (const down of [0.2, 0.47, 0.735]) {
      const cornice = Array.from({ length: 25 }, (_, i) => onWall(i / 12 - 1, down))
      g.limb(cornice, 6, STONE_SHADE, { lw: 3.5 })
    }
  })
}

/** Three arches and a window, one over the other. The further round the wall it is, the narrower it looks. */
function bay(g: Pen, turn: number) {
  const across = Math.sin(turn)
  const w = 36 * Math.cos(turn) + 1
  for (const down of [0.465, 0.73, 1.01]) arch(g, ...onWall(across, down), w, 54, SHADOW, { lw: 4.5 })
  const [x, y] = onWall(across, 0.1)
  g.rect(x - 0.2 * w, y - 8, 0.4 * w, 16, 2, SHADOW, { lw: 3.5 })
}

export function arenaSeats(g: Pen) {
  const { left, width, middles } = CITY
  g.rect(left, 40, width, 50, 0, STONE_SHADE)
  for (const x of middles) {
    g.rect(x - 4, 16, 8, 44, 3, C.woodDark, { lw: 4.5 })
    g.poly([[x + 6, 18], [x + 44, 29], [x + 6, 40]], SCARLET, { lw: 5 })
  }

  const r = seeded(21)
  for (const [y, color, first, seats] of [[150, MARBLE, 50, 8], [216, STONE, 77, 7], [282, MARBLE, 50, 8]] as const) {
    g.rect(left, y - 66, width, 70, 0, color)
    for (let i = 0; i < seats; i++) spectator(g, first + 54.4 * i, y, r)
  }

  panel(g, left, 296, width, 124, 0, STONE, () => {
    stonework(g, 20, 296, 440, 124, 6, STONE)
    for (const x of middles) {
      g.path('M-55 296 Q0 388 55 296 Z', SCARLET, { x, lw: 5.5 })
      g.path('M-47 302 Q0 366 47 302', null, { x, lw: 5, ink: C.gold })
    }
  })
  g.rect(left, 282, width, 20, 0, MARBLE)
}

/** One of the crowd, seen down to the height y. No two look alike for long. */
function spectator(g: Pen, x: number, y: number, r: () => number) {
  const skin = choose(r, SKIN_TONES)
  const tunic = choose(r, TUNICS)
  const hair = choose(r, HAIR)
  const [cheers, style, sits] = [r(), Math.floor(4 * r()), 7 * r()]

  g.at(x, y + sits - 3, () => {
    if (style === 1) g.ellipse(0, -28, 22, 25, hair, { lw: 4.5 }) // long hair
    if (style === 2) g.circle(0, -54, 9, hair, { lw: 4 }) // a bun
    g.path('M-25 10 Q-26 -16 0 -18 Q26 -16 25 10 Z', tunic, { lw: 4.5 })
    oval(g, 0, -34, 17, 17, skin, () => {
      g.ellipse(0, -50, 21, 12, hair, FLAT)
      if (style === 3) g.path('M-20 -30 Q-12 -22 0 -28 Q12 -22 20 -30 V-10 H-20 Z', hair, FLAT) // a beard
    }, { lw: 4.5 })
    for (const eye of [-6, 6]) g.circle(eye, -36, 2.4, INK, FLAT)
    if (cheers < 0.55) g.path('M-7 -29 H7 Q6 -20 0 -20 Q-6 -20 -7 -29 Z', '#8a2f3c', { lw: 2.2 })
    else g.line([[-6, -28], [0, -25], [6, -28]], INK, 2.6, { smooth: true })

    const arm = (side: number) => g.limb([[19 * side, -4], [30 * side, -18], [23 * side, -42]], 8, skin, { lw: 3.5 })
    if (cheers < 0.35) arm(-1)
    if (cheers < 0.2 || (cheers > 0.35 && cheers < 0.55)) arm(1)
  })
}
