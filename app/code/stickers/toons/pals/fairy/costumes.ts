// What the animals of fairy tales have on their bodies, or sit in.
import { mid, type Point } from '../../../../core/points'
import type { Pen } from '../../../kit'
import {
  BROWN, C, CREAM, edged, flowerAt, GOLD, isSitting, patterned, RED, sparkleAt, WHITE,
} from '../../people/kit'
import { chosen, type ExtraPart, legsOf, type PartChoice, type ToonMetrics, type ToonSpec } from '../../rig'
import { along, BARE, crease, outline, shaded, strandColor, streak, symmetric, withHead } from '../kit'

/** A peasant's shirt, which opens to one side: an embroidered band there, and another along the hem. */
export function folkShirt(g: Pen, { torsoH, neck }: ToonMetrics, _spec: ToonSpec, choice: PartChoice) {
  const { color, stitch } = chosen(choice, { color: RED, stitch: WHITE })
  const long = 0.62 * torsoH
  const diamond = (x: number, y: number) => g.star(x, y, 5, 3.4, 4, stitch, BARE)

  g.rect(3, -10, 18, long + 10, 0, color, { lw: 4 })
  for (let y = neck + 10; y < long - 6; y += 21) diamond(12, y)
  g.rect(-100, torsoH - 8, 200, 14, 0, color, { lw: 4 })
  for (let x = -72; x <= 72; x += 18) diamond(x, torsoH - 1)
}

/** The gleam of somebody who is made of gold. */
export const sparkles: ExtraPart = {
  torso(g, { cx, shoulderY, torsoW, torsoH }) {
    g.shine(cx - 0.3 * torsoW, shoulderY + 0.5 * torsoH, 6, 16, 0.2, 0.6)
  },

  top(g, m, _spec, pose, choice) {
    const { color } = chosen(choice, { color: '#fff6b8' })
    const { x, y, rx, ry } = m.head

    withHead(g, m, pose, () => g.shine(x - 0.42 * rx, y - 0.6 * ry, 0.26 * rx, 0.13 * ry, -0.6, 0.75))
    for (const [atX, atY, r] of [
      [x - rx - 20, y - 0.5 * ry, 17], [x + rx + 22, y + 0.2 * ry, 14], [x + 0.74 * rx, y - ry - 14, 12],
      [x - m.hipW - 36, m.hipY - 0.3 * m.torsoH, 14], [x + m.hipW + 36, m.hipY - 0.86 * m.torsoH, 11],
    ]) sparkleAt(g, atX, atY, r, color, 3.5)
  },
}

/** Pleated and belted, as in ancient Greece. */
export const kilt: ExtraPart = {
  torso(g, m, _spec, pose, choice) {
    const { color, trim, belt, buckle } = chosen(choice, {
      color: CREAM, trim: C.blue, belt: BROWN, buckle: GOLD,
    })
    const top = m.hipY - 22
    const long = Math.min(m.ground - 8, m.hipY + (isSitting(pose) ? 22 : 36)) - top
    const w = m.hipW + 3

    g.at(m.cx, top, () => {
      patterned(g, symmetric([0, 0], [w, 0], [w + 9, long - 5], [0.5 * w, long, 0, long]), color, () => {
        streak(g, [[-w - 12, long - 17], [0, long - 7, w + 12, long - 17]], trim, 8)
        for (let i = -3; i <= 3; i++) crease(g, [[17 * i, 10], [19 * i, long]], 0.3, 2.5)
      })
      g.rect(-w - 2, -5, 2 * w + 4, 14, 5, belt, { lw: 4.5 })
      g.circle(0, 2, 8, buckle, { lw: 3.5 })
    })
  },
}

/** A faun's goat hips, and tufts down his legs. His outfit's `bottom` has the same colour. */
export const shag: ExtraPart = {
  legs(g, m, _spec, pose, choice) {
    if (isSitting(pose)) return
    const { color } = chosen(choice, { color: BROWN })
    const tuft = along([-1, -16], [2, -2, 11, 7], [4, 9, -1, 6])

    for (const { hip, ankle, side } of legsOf(m, pose)) {
      const slant = Math.atan2(hip[0] - ankle[0], ankle[1] - hip[1])
      for (const t of [0.72, 0.42]) g.at(...mid(hip, ankle, t), () => {
        g.path(tuft, color, { x: m.limb / 2 + 5, lw: 5 })
        g.rect(m.limb / 2 - 3, -8, 7, 12, 3, color, BARE)
        streak(g, [[-2, -6], [-2, 0, 2, 4]], strandColor(color), 2.5)
      }, { rot: slant, sx: side })
    }
  },

  torso(g, { cx, hipY, hipW }, _spec, _pose, choice) {
    const { color } = chosen(choice, { color: BROWN })
    const w = hipW + 2
    const tufts = [1, 2, 3, 4, 5, 6, 7, 8].map((i): Point => [(i * w) / 8, i % 2 ? -30 : -20])
    const hips = symmetric(
      [0, -20], ...tufts, [w + 2, -12, w + 8, -2], [w + 1, -2], [w + 4, 14], [0.7 * w, 8], [0.5 * w, 18],
      [0.26 * w, 10], [0, 19],
    )

    g.at(cx, hipY, () => patterned(g, hips, color, () => {
      for (const [u, y] of [[-0.55, -10], [0, -4], [0.55, -10]])
        streak(g, [[u * w - 4, y], [u * w, y + 7], [u * w + 4, y]], strandColor(color), 2.5)
    }, { lw: 5.5 }))
  },
}

/** It stands on the ground and hides the legs of whoever sits in it. */
export const teapot: ExtraPart = {
  torso(g, m, _spec, _pose, choice) {
    const { color, trim, flower } = chosen(choice, { color: WHITE, trim: C.blue, flower: C.rose })
    const w = m.hipW + 24
    const tall = m.ground - 2 - (m.hipY - 34)
    const pot = symmetric(
      [0, 0], [0.72 * w, 0], [w + 22, 0.2 * tall, w + 18, 0.9 * tall, 0.7 * w, tall], [0, tall],
    )
    const handle = along([w - 4, 0.26 * tall], [w + 54, -0.1 * tall, w + 56, 0.8 * tall, w - 4, 0.76 * tall])
    const spout = outline(
      [-w + 4, 0.8 * tall], [-w - 44, 0.8 * tall, -w - 30, 0.2 * tall, -w - 56, -4], [-w - 38, -8],
      [-w - 16, 0, -w - 26, 0.38 * tall, -w + 4, 0.36 * tall],
    )

    g.at(m.cx, m.hipY - 34, () => {
      g.path(spout, color, { lw: 6 })
      edged(g, handle, color, 9, 6)
      shaded(g, pot, color, () => {
        for (const [u, v, r] of [[-0.62, 0.56, 10], [0.62, 0.56, 10], [0, 0.5, 15]])
          flowerAt(g, u * w, v * tall, r, flower, BARE)
        g.rect(-w, tall - 12, 2 * w, 12, 0, trim, BARE)
      })
      g.rect(-0.72 * w - 5, -7, 1.44 * w + 10, 13, 6, trim, { lw: 4.5 })
    })
  },
}
