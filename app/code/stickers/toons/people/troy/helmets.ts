// The heroes' helmets, on the head and in the hand. Each has a horsehair crest of his own colour and size,
// by which he is known in a battle.
import { clamp, type Point } from '../../../../core/util'
import { darker, lighter, type Pen } from '../../../kit'
import { chosen, headEdge, PARTS, SHEET_W, type ToonHead, type ToonSpec } from '../../rig'
import { BRONZE } from '../ancient/materials'
import { crease, outline, shaded, strandColor, streak, symmetric, unlessOff } from '../everyday/heads/fitting'
import { BOLD } from '../everyday/held/grips'
import { type Bump, bumps, choices, type HeldThing, nearFace, patterned, raise, RED, topOf, upright } from '../kit'

/** A brush that stands in its clamp on the origin, and fans out into tufts. */
function crest(g: Pen, color: string, metal: string, tall: number, wide: number, lw: number) {
  const half = wide / 2
  const tufts = Math.max(3, Math.round(wide / 14))
  /** Across the top from 0 to `tufts`: each tuft's point is at a half. */
  const at = (i: number, back = 0): Point => {
    const across = (2 * i) / tufts - 1
    return [(half + 13 - 0.3 * back) * across, back - tall * (1 - 0.3 * across * across)]
  }
  const edge = Array.from({ length: tufts }, (_, i) => [
    [...at(i + 0.05, 1), ...at(i + 0.5, -4)], [...at(i + 0.95, 1), ...at(i + 1, 8)],
  ])
  const [bulge, waist] = [0.7 * half, -0.3 * tall]
  const brush = outline([-10, 0], [-bulge, waist, ...at(0, 8)], ...edge.flat(), [bulge, waist, 10, 0])

  shaded(g, brush, color, () => {
    for (let i = 0.5; i < tufts; i += 0.5) {
      // Strands rise from the clamp into the tufts, and partings fall between them.
      const [from, to] = i % 1 ? [0.12, 0.66] : [0.5, 1]
      const [x, y] = at(i, 8)
      const midway = (from + to) / 2
      crease(g, [[from * x, from * y], [1.2 * midway * x, midway * y, to * x, to * y]], 0.28, 2.5)
    }
    g.shine(-0.56 * half, -0.62 * tall, 3, 0.16 * tall, -0.25, 0.45)
  }, { lw })
  g.rect(-13, -6, 26, 11, 5, metal, { lw: 4 })
}

// ---------------------------------------------------------------- on the head

/** How far the bowl of a Greek helmet rises above the head. */
const BOWL = 16

export function herosHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, tall, wide, stand } = choices(spec, { color: BRONZE, tall: 56, wide: 42, stand: 0 })
  const { post } = choices(spec, { post: darker(color, 0.06) })
  const horsehair = unlessOff(spec, 'crest', RED)
  const foot = topOf(head) - BOWL - stand

  if (horsehair) {
    if (stand) g.rect(-6, foot, 12, stand + 8, 3, post, { lw: 4 })
    // The post counts towards the height, or the tallest crest would leave a grown-up's sheet.
    g.at(0, foot, () => crest(g, horsehair, post, tall - stand, wide, 6))
  }
  PARTS.hat.get('greek-helmet')?.front(g, head, { ...spec, hat: { color, crest: false } })
  g.shine(-0.46 * head.rx, topOf(head) + 2, 15, 6, -0.55, 0.4)
}

type Curl = [degrees: number, out: number, r: number]

// They stand far enough off the head to show behind the cheek guards.
const SHORT_CURLS: Curl[] = [[-14, 13, 13], [4, 16, 15], [22, 15, 15], [40, 9, 14]]
const LONG_CURLS: Curl[] = [[-18, 13, 14], [0, 18, 16], [18, 21, 17], [35, 22, 17], [52, 17, 16]]

export function curlsUnder(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { curls, long } = choices(spec, { curls: '', long: false })
  if (!curls) return
  const locks = (long ? LONG_CURLS : SHORT_CURLS).map(([degrees, out, r]): Bump => [
    ...headEdge(head, degrees, out), r,
  ])
  g.mirror(0, () => {
    bumps(g, locks, curls, { lw: 6 })
    for (const [x, y] of locks) streak(g, [[x + 2, y - 5], [x + 10, y, x + 2, y + 6]], strandColor(curls), 2.5)
  })
}

// ---------------------------------------------------------------- in the hand

/** Its top is at the origin, and it is 76 high. */
function emptyHelmet(g: Pen, color: string) {
  // Seen from the side: from the front its eye holes make it a head.
  const shell = `M0 0 C20 0 29 14 30 32 L34 40 L10 38 Q6 46 14 50 L19 73 Q2 74 -4 50 Q-12 46 -15 58
    L-30 62 Q-27 50 -30 34 C-30 14 -20 0 0 0 Z`
  patterned(g, shell, color, () => {
    const brow = symmetric([0, 20], [16, 26, 36, 24], [36, 33], [16, 33, 0, 29])
    g.path(brow, lighter(color, 0.16), { lw: 3 })
    g.shine(-15, 13, 9, 4, -0.6, 0.6)
  }, BOLD)
}

/** It hangs from the fist that holds it by the foot of its crest. */
export const carriedHelmet: HeldThing = (g, x, y, side, _spec, m, item) => {
  const { color, crest: horsehair } = chosen(item, { color: BRONZE, crest: RED })
  const [out, down] = nearFace(x, y, m) ? [30, 30] : [14, 10]

  // It tips outwards, so that the crest shows beside the arm.
  upright(g, clamp(x + side * out, 50, SHEET_W - 50), y + down - raise(y, m, down + 78), side, 0.22, () => {
    g.at(0, -2, () => crest(g, horsehair, darker(color, 0.06), 64, 38, 5))
    emptyHelmet(g, color)
  })
}
