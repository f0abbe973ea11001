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
  for (const x of middles) {
    g.rect(x - 5, 16, 10, 60, 3, C.woodDark, { lw: 5 })
    g.poly([[x + 6, 18], [x + 50, 32], [x + 6, 46]], SCARLET, { lw: 5.5 })
  }
  // Each row hides the one behind it up to the chin. The seats repeat with the wall: the crowd goes on next door.
  panel(g, left, 60, width, 330, 0, STONE_DARK, () => {
    const r = seeded(21)
    for (const [y, first, seats] of [[150, 47.5, 8], [226, 75, 7], [302, 47.5, 8]]) {
      g.rect(left, y - 12, width, 60, 0, STONE_SHADE, { lw: 5.5 })
      for (let i = 0; i < seats; i++) spectator(g, first + 55 * i, y, r)
    }
  })

  panel(g, left, 318, width, 102, 0, STONE, () => {
    stonework(g, 20, 318, 440, 102, 5, STONE)
    for (const x of middles) {
      g.path('M-55 318 Q0 410 55 318 Z', SCARLET, { x, lw: 5.5 })
      g.path('M-47 324 Q0 388 47 324', null, { x, lw: 7, ink: C.gold })
    }
  })
  g.rect(left, 304, width, 22, 0, MARBLE)
}

/** One of the crowd, seen down to the height y. No two look alike for long. */
function spectator(g: Pen, x: number, y: number, r: () => number) {
  const skin = choose(r, SKIN_TONES)
  const tunic = choose(r, TUNICS)
  const hair = choose(r, HAIR)
  const [cheers, style] = [r(), Math.floor(4 * r())]

  g.at(x, y, () => {
    const arm = (side: number) => g.limb([[24 * side, 2], [42 * side, -16], [30 * side, -52]], 11, skin, { lw: 5 })
    if (cheers < 0.4) arm(-1)
    if (cheers < 0.2 || (cheers > 0.4 && cheers < 0.6)) arm(1)
    if (style === 1) g.ellipse(0, -30, 32, 34, hair, { lw: 5.5 }) // long hair
    if (style === 2) g.circle(0, -68, 12, hair, { lw: 5 }) // a bun
    g.path('M-34 30 Q-36 -8 0 -10 Q36 -8 34 30 Z', tunic, { lw: 5.5 })
    oval(g, 0, -34, 26, 26, skin, () => {
      g.ellipse(0, -58, 32, 18, hair, FLAT)
      if (style === 3) g.path('M-30 -28 Q-18 -16 0 -24 Q18 -16 30 -28 V0 H-30 Z', hair, FLAT) // a beard
    }, { lw: 5.5 })
    for (const eye of [-9, 9]) g.circle(eye, -36, 3.6, INK, FLAT)
    if (cheers < 0.6) g.path('M-10 -26 H10 Q8 -13 0 -13 Q-8 -13 -10 -26 Z', '#8a2f3c', { lw: 3 })
    else g.line([[-9, -24], [0, -20], [9, -24]], INK, 4, { smooth: true })
  }, { s: 0.8 })
}
