// What is carried to a feast for luck or for show: flowers, a doll, a sweep's brush and a handkerchief.
import { clamp, TAU } from '../../../../core/numbers'
import { darker, INK, type Pen } from '../../../kit'
import { chosen, type PartChoice, SHEET_W } from '../../rig'
import { colorsOf, FLAT, grooves, STEEL, shadow, streak } from '../kit/grips'
import {
  BLACK, C, flowerAt, GOLD, groundFor, HAIR, type HeldThing, outward, patterned, poleX, raise, RED, SKIN,
  WHITE,
} from '../kit'
import { LEAF, leafAt } from './millinery'

// ---------------------------------------------------------------- a bunch of flowers

function tulip(g: Pen, color: string) {
  g.path('M-11 -14 L-5 -7 L0 -15 L5 -7 L11 -14 C16 18 -16 18 -11 -14Z', color, { lw: 3.5 })
  g.shine(-5, 1, 1.8, 4, -0.2, 0.45)
}

/** Petals round the origin, with one line round them all: a line for each would leave little of their colour. */
function petals(g: Pen, petal: string, count: number, color: string) {
  const turns = Array.from({ length: count }, (_, i) => (i * TAU) / count)
  for (const rot of turns) g.path(petal, null, { rot, lw: 5 })
  for (const rot of turns) g.path(petal, color, { rot, lw: 1, ink: darker(color, 0.16) })
}

function sunflower(g: Pen, color: string) {
  petals(g, 'M-3 -4 Q-9 -12 0 -19 Q9 -12 3 -4Z', 9, color)
  g.circle(0, 0, 8, C.wood, { lw: 1.5 })
  for (const [x, y] of [[-3, -2], [3, -2], [0, 3]]) g.circle(x, y, 1.1, C.tan, FLAT)
}

function daffodil(g: Pen, color: string) {
  petals(g, 'M-2 0 Q-12 -8 0 -16 Q12 -8 2 0Z', 6, color)
  g.star(1, 1, 7.5, 6, 8, C.orange, { lw: 1.5 }) // the trumpet
  g.circle(1, 1, 2.6, darker(C.orange, 0.2), FLAT)
}

function rose(g: Pen, color: string) {
  g.path('M-5 -10 Q2 -15 8 -9 Q15 -5 11 3 Q10 12 1 11 Q-8 14 -11 5 Q-15 -5 -5 -10Z', color, { lw: 3 })
  grooves(g, 'M0 0 Q4 -2 2 -5 C-7 -9 -9 4 -1 6 Q7 7 8 -2', 2, 0.45)
}

const TULIPS = { bloom: tulip, colors: [RED, GOLD, C.pink] }

const BLOOMS = new Map<unknown, typeof TULIPS>([
  ['sunflowers', { bloom: sunflower, colors: [GOLD] }],
  ['daffodils', { bloom: daffodil, colors: ['#ffe45c'] }],
  ['roses', { bloom: rose, colors: [C.pink, RED, C.rose] }],
])

export function bunch(g: Pen, item: PartChoice) {
  const { bloom, colors: usual } = BLOOMS.get(item.kind) ?? TULIPS
  const colors = colorsOf(item, usual)
  const heads = [[-17, -42], [18, -44], [1, -66]]

  for (const [x, y] of heads) g.limb([[-0.2 * x, 18], [0.1 * x, -6], [x, y]], 3.5, LEAF, { lw: 2.2 })
  g.mirror(0, () => leafAt(g, 18.5, -15, 25, -0.5))
  for (const [i, [x, y]] of heads.entries()) g.at(x, y, () => bloom(g, colors[i % colors.length]), { rot: 0.015 * x })
}

// ---------------------------------------------------------------- the rest

/** She stands on the origin. */
export function nestingDoll(g: Pen, item: PartChoice) {
  const { color, apron, flower } = chosen(item, { color: RED, apron: GOLD, flower: C.pink })
  patterned(g, 'M-13 0 C-28 -12 -24 -32 -15 -41 C-22 -70 22 -70 15 -41 C24 -32 28 -12 13 0Z', color, () => {
    g.ellipse(0, -18, 13, 15, apron, { lw: 2 })
    flowerAt(g, 0, -18, 8.5, flower, { lw: 0, middle: WHITE })
  }, { lw: 4.5 })

  patterned(g, ctx => ctx.arc(0, -48, 10, 0, TAU), SKIN[1], () => {
    g.mirror(0, () => {
      g.path('M0 -56 Q4 -50 11 -50 V-60 H0Z', HAIR.brown, FLAT)
      g.circle(3.8, -48, 1.6, INK, FLAT)
      g.circle(6, -44, 2.2, C.rose, FLAT)
    })
    grooves(g, 'M-2 -43 Q0 -41 2 -43', 1.3, 1)
  }, { lw: 2 })
}

/** The rod stands on the ground. It leans out, or the black brush would be lost on a black coat. */
export const sweepBrush: HeldThing = (g, x, y, side, _spec, m, item, hand) => {
  const { rod, color } = chosen(item, { rod: C.tan, color: BLACK })
  const down = groundFor(y, m) - 6 - y
  outward(g, poleX(x, y, hand, m), y, side, () => {
    g.limb([[0, down], [0, -74]], 6, rod, { lw: 3.5 })
    g.at(0, -74, () => {
      // Thirteen tufts, each of three bristles.
      g.star(0, 0, 28, 16, 13, color, { lw: 2.5 })
      const bristles = Array.from({ length: 39 }, (_, i) => {
        const [angle, r] = [(i * TAU) / 39 - TAU / 4, i % 3 ? 26 : 33]
        return `M0 0 L${r * Math.cos(angle)} ${r * Math.sin(angle)}`
      })
      grooves(g, bristles.join(' '), 2, 0.85)
      g.circle(0, 0, 6.5, STEEL, { lw: 3 })
    })
  }, Math.atan2(26, down))
}

/** Waved by one corner, so that the wind lifts the others up and out. From a hand that hangs it hangs as well. */
export const hanky: HeldThing = (g, x, y, side, _spec, m, item) => {
  const { color } = chosen(item, { color: WHITE })
  const border = color === WHITE ? RED : WHITE
  const dots = (at: readonly (readonly [number, number])[]) => {
    for (const [x, y] of at) g.circle(x, y, 2.6, border, FLAT)
  }

  if (y > m.shoulderY + 0.5 * m.torsoH) {
    const cloth = `M-6 -12 Q0 -20 6 -12 C14 2 30 14 42 40 Q32 34 26 42 Q20 54 12 58 Q8 44 0 42
      Q-8 44 -12 58 Q-20 54 -26 42 Q-32 34 -42 40 C-30 14 -14 2 -6 -12Z`
    const hanging = () => {
      shadow(g, 'M3 -10 Q14 24 12 60 L0 42Z M-5 -8 Q-20 20 -26 44 L-42 42Z')
      streak(g, 'M36 38 Q28 28 22 36 Q17 46 11 49 Q6 37 0 35 Q-6 37 -11 49 Q-17 46 -22 36 Q-28 28 -36 38', border, 4.5)
      dots([[0, 18], [-16, 20], [17, 21], [8, 6], [-7, 4]])
    }
    g.at(clamp(x, 50, SHEET_W - 50), y - raise(y, m, 60), () => patterned(g, cloth, color, hanging, { lw: 4 }))
    return
  }

  const cloth = `M-5 5 Q0 10 6 5 C16 -8 28 12 56 2 C46 -14 64 -26 54 -50 C40 -40 36 -66 6 -56
    C18 -42 -8 -28 -5 5Z`
  const flying = () => {
    shadow(g, 'M0 2 Q12 -24 24 -66 L42 -60 Q24 -24 0 2Z M2 4 Q28 -4 58 -26 L60 6 Q30 10 2 4Z')
    streak(g, 'M49 4 C39 -14 57 -27 48 -41 C35 -36 32 -56 12 -50', border, 5)
    dots([[13, -13], [28, -8], [12, -32], [28, -26], [39, -22]])
  }
  // At the edge of the sheet it flies the other way.
  const out = side * (x - SHEET_W / 2) > SHEET_W / 2 - 66 ? -side : side
  outward(g, x, y, out, () => patterned(g, cloth, color, flying, { lw: 4 }))
}
