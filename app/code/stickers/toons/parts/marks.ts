// What is painted on the fur of animal friends: spots, stripes, patches and masks.
import { isLight } from '../../../core/colors'
import type { Point } from '../../../core/points'
import { darker, FLAT, INK, type Pen } from '../../kit'
import { SIDES } from '../people/kit'
import { faceSpots } from '../rig/faces'
import { bodyColor, chosen, hasHangingEars, type MarkPart, type PartChoice, type ToonSpec } from '../rig/registry'

const markColor = (spec: ToonSpec, color: string | undefined) => color || darker(bodyColor(spec), 0.3)

export const marks: Record<string, MarkPart> = {
  /** A tiger's or a tabby's. */
  stripes: {
    head(g, { x, y, rx, ry }, spec, mark) {
      const color = markColor(spec, mark.color)
      for (const dx of [-20, 0, 20])
        wedge(
          g,
          [x + dx - 7, y - ry - 4],
          [x + dx + 7, y - ry - 4],
          [x + dx, y - 0.5 * ry + 0.3 * Math.abs(dx)],
          color,
        )
      // Rosy or white cheeks would cover the lower ones.
      const cheeks = spec.blush || spec.muzzle?.type === 'mask' ? [-0.38, -0.05] : [-0.05, 0.3]
      // A snout leaves nothing of those on the right but their tips.
      for (const s of spec.snouted ? [-1] : SIDES)
        for (const d of cheeks) {
          const edge = x + s * (rx + 4)
          const at = y + d * ry
          wedge(g, [edge, at - 7], [edge, at + 7], [x + 0.6 * s * rx, at + 2], color)
        }
    },
    body(g, m, spec, mark) {
      // On a small body the lowest would be below the hips.
      const gap = Math.min(24, (m.torsoH - 30) / 2)
      for (const s of SIDES)
        for (let i = 0; i < 3; i++) {
          const y = m.shoulderY + 20 + gap * i
          const edge = m.cx + s * (m.hipW + 16)
          wedge(
            g,
            [edge, y - 7],
            [edge, y + 7],
            [m.cx + 0.22 * s * m.hipW, y + 3],
            markColor(spec, mark.color),
          )
        }
    },
    limb: (g, half, spec, mark) =>
      wedge(g, [half, -5], [half, 5], [-0.6 * half, 1], markColor(spec, mark.color)),
  },

  /** Dark patches round the eyes: pandas, raccoons. */
  eyes: {
    face(g, head, spec, mark) {
      const { eyeGap, eyeY, eyeSize: k } = faceSpots(head, spec)
      const { color, size } = chosen(mark, { color: INK, size: 1 })
      // Dark eyes would vanish in a dark patch.
      const ring = k && !isLight(color) && !isLight(spec.face?.eyeColor || INK)
      for (const s of SIDES) {
        g.ellipse(head.x + 1.05 * s * eyeGap, eyeY + 2, 19 * size, 23 * size, color, { rot: 0.35 * s, lw: 0 })
        if (ring) g.circle(head.x + s * eyeGap, eyeY, 12.5 * k, RING, FLAT)
      }
    },
  },

  /** Of another colour, or on a soft toy `sewn` on. A `high` one lies on the temple and leaves the eye out. */
  patch: {
    face(g, head, spec, mark) {
      const { eyeGap, eyeY } = faceSpots(head, spec)
      if (mark.high) patch(g, head.x + 1.72 * eyeGap, eyeY - 26, 25, 38, 0.1, spec, mark)
      else patch(g, head.x + 1.1 * eyeGap, eyeY - 8, 30, 34, 0.3, spec, mark)
    },
    body(g, m, spec, mark) {
      // On a small body it would reach from the armpit to the leg.
      const k = Math.min(1, m.torsoH / 80)
      const [up, ry] = k < 1 ? [20 * k, 17 * k] : [20, 24]
      patch(g, m.cx - 0.7 * m.hipW, m.hipY - up, 30 * k, ry, -0.4, spec, mark)
    },
  },

  spots: {
    head(g, { x, y, rx, ry }, spec, mark) {
      for (const [a, b, r] of hasHangingEars(spec) ? BROW_SPOTS : HEAD_SPOTS)
        g.circle(x + a * rx, y + b * ry, r, markColor(spec, mark.color), FLAT)
    },
    body(g, m, spec, mark) {
      for (const [a, b, r] of BODY_SPOTS)
        g.circle(m.cx + a * m.hipW, m.shoulderY + b * m.torsoH, r, markColor(spec, mark.color), FLAT)
    },
    limb: limbSpot,
    wing: limbSpot,
  },

  /** A pale stripe down the face. */
  blaze: {
    face(g, { x, y, rx, ry }, _spec, mark) {
      g.ellipse(x, y - 0.3 * ry, 0.2 * rx, 0.9 * ry, mark.color || '#ffffff', FLAT)
    },
  },
}

function limbSpot(g: Pen, half: number, spec: ToonSpec, mark: PartChoice) {
  g.circle(0.35 * half, 0, 0.4 * half, markColor(spec, mark.color), FLAT)
}

function patch(
  g: Pen, x: number, y: number, rx: number, ry: number, rot: number, spec: ToonSpec, mark: PartChoice,
) {
  g.ellipse(x, y, rx, ry, markColor(spec, mark.color), { rot, lw: mark.sewn ? 3.5 : 0 })
  if (!mark.sewn) return
  const { ctx } = g
  ctx.save()
  ctx.setLineDash([4, 7])
  g.ellipse(x, y, rx - 7, ry - 7, null, { rot, lw: 2.5 })
  ctx.restore()
}

const wedge = (g: Pen, a: Point, b: Point, tip: Point, color: string) => g.poly([a, b, tip], color, FLAT)

/** The last but one keeps clear of a rosy cheek. */
const HEAD_SPOTS = [
  [-0.7, -0.6, 10],
  [0.62, -0.72, 9],
  [0.86, -0.1, 8],
  [-0.9, 0.02, 7],
  [0.1, -0.9, 8],
]

/** What shows between ears that hang down, and beside a patch round the eye. */
const BROW_SPOTS = [
  [0, -0.78, 6],
  [-0.2, -0.54, 5.5],
  [0.05, -0.5, 4.5],
  [-0.42, -0.26, 5],
  [-0.1, -0.26, 4.5],
]

/** On the fur round a pale belly, clear of the chin. Hanging arms hide the middle two. */
const BODY_SPOTS = [
  [-0.28, 0.32, 6],
  [0.24, 0.31, 5.5],
  [-0.82, 0.58, 9],
  [0.9, 0.52, 8],
  [-0.5, 0.93, 7],
  [0.42, 0.97, 6.5],
]

const RING = '#ffffff'
