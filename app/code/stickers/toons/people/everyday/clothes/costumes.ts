// Dressing up: covers for the whole head with holes for the eyes, and big shapes worn over the body.
import { type Ctx, type Point, TAU } from '../../../../../core/util'
import { darker, INK, lighter, type PaintOptions, type Pen } from '../../../../kit'
import {
  chosen, drawEyes, drawMouth, type ExtraPart, faceSpots, type ToonHead, type ToonPose, type ToonSpec,
} from '../../../rig'
import { C, GOLD, isSitting, RED, SIDES, WHITE } from '../../kit'
import { lights } from './pictures'
import { creases, FLAT } from './sewing'

// ---------------------------------------------------------------- heads

interface Cover {
  color: string
  /** Its outline round the head's middle, as SVG path data. */
  outline: string
  hole?: number
  /** Lines on it, drawn round the head's middle too. */
  pattern?: () => void
  mouth?: boolean
}

function headCover(g: Pen, head: ToonHead, spec: ToonSpec, pose: ToonPose, cover: Cover) {
  const { color, outline, hole = 17, pattern, mouth = true } = cover
  const { eyeGap, eyeY, mouthY, mouthSize } = faceSpots(head, spec)
  const allButTheHoles = (ctx: Ctx) => {
    ctx.rect(0, 0, 2 * head.x, head.y + 2 * head.ry)
    for (const side of SIDES) {
      ctx.moveTo(head.x + side * eyeGap + hole, eyeY)
      ctx.arc(head.x + side * eyeGap, eyeY, hole, 0, TAU)
    }
  }
  const cloth = () => {
    g.path(outline, color, FLAT)
    if (pattern) g.clip(outline, pattern)
    g.path(outline)
  }
  g.clip(allButTheHoles, () => g.at(head.x, head.y, cloth), 'evenodd')
  for (const side of SIDES) g.circle(head.x + side * eyeGap, eyeY, hole, null, { lw: 3.5 })

  // Brows lie outside the holes, and without them nobody would look angry or sad.
  drawEyes(g, head, spec, pose.eyes)
  if (mouth) drawMouth(g, head.x, mouthY, pose.mouth, mouthSize)
}

/** The top half of a cover, from the left ear to the right one. */
const overTheTop = (w: number, h: number) => `M${-w} 0 A${w} ${h} 0 0 1 ${w} 0`

export const ghostHead: ExtraPart = {
  head(g, { head }, spec, pose, { color }) {
    const [w, h] = [head.rx + 8, head.ry + 7]
    const hem = [0.6, 0.2, -0.2, -0.6, -1].map(k => `Q${(k + 0.2) * w} ${h + 18} ${k * w} ${k > -1 ? h : h - 2}`)
    const outline = `${overTheTop(w, h)} Q${w - 3} ${0.6 * h} ${w} ${h - 2}
      ${hem.join(' ')} Q${3 - w} ${0.6 * h} ${-w} 0Z`
    const folds = () => g.mirror(0, () => creases(g, `M${0.6 * w} ${h} L${0.62 * w} ${0.64 * h}`, 0.2, 3))
    headCover(g, head, spec, pose, { color: color || WHITE, outline, pattern: folds })
  },
}

export const mummyHead: ExtraPart = {
  head(g, { head }, spec, pose, { color }) {
    const linen = color || '#f3ead2'
    const [w, h] = [head.rx + 8, head.ry + 7]
    const looseEnd = 'M-8 4 Q18 2 20 22 Q21 36 28 44 L15 51 Q8 40 7 28 Q6 18 -10 20Z'
    g.path(looseEnd, linen, { x: head.x + w - 4, y: head.y, lw: 4 })

    const eyes = faceSpots(head, spec).eyeY - head.y
    const wrappings = () => {
      for (let i = 0; i < 7; i++) {
        const y = 6 - head.ry + 19 * i
        const slant = i % 2 ? -9 : 9
        if (Math.abs(y - eyes) < 10) continue
        creases(g, `M${-w} ${y - slant} Q0 ${y + 6} ${w} ${y + slant}`, 0.4, 3)
      }
    }
    const outline = `${overTheTop(w, h)} A${w} ${h} 0 0 1 ${-w} 0Z`
    headCover(g, head, spec, pose, { color: linen, outline, pattern: wrappings })
  },
}

export const skullHead: ExtraPart = {
  head(g, { head }, spec, pose, { color }) {
    const [w, h] = [head.rx + 8, head.ry + 7]
    const outline = `${overTheTop(w, h)} C${w} ${0.5 * h} ${0.8 * w} ${0.76 * h} ${0.54 * w} ${0.8 * h}
      Q${0.56 * w} ${h + 8} ${0.3 * w} ${h + 8} H${-0.3 * w} Q${-0.56 * w} ${h + 8} ${-0.54 * w} ${0.8 * h}
      C${-0.8 * w} ${0.76 * h} ${-w} ${0.5 * h} ${-w} 0Z`
    headCover(g, head, spec, pose, { color: color || WHITE, outline, hole: 19, mouth: false })

    g.at(head.x, faceSpots(head, spec).mouthY, () => {
      g.poly([[-5, 1], [5, 1], [0, -9]], INK, { lw: 2.5 })
      g.path('M-25 14 Q0 28 25 14', null, { lw: 4 })
      g.mirror(0, () => g.path('M5.5 14 V28 M16 11 V25', null, { lw: 3.5 }))
    })
  },
}

// ---------------------------------------------------------------- bodies

export const pumpkinSuit: ExtraPart = {
  torso(g, m, _spec, _pose, choice) {
    const { color, face } = chosen(choice, { color: C.orange, face: C.bark })
    const rx = m.torsoW + 50
    const ry = 0.62 * m.torsoH
    const grin: Point[] = [
      [-23, 6], [-12, 11], [-6, 6], [0, 12], [6, 6], [12, 11], [23, 6], [14, 23], [0, 27], [-14, 23],
    ]
    g.at(m.cx, m.shoulderY + 0.56 * m.torsoH, () => {
      const lobes = [[0.46, 0.54, 0.88], [0.24, 0.54, 0.96], [0, 0.46, 1]]
      const lobe = ([out, wide, tall]: number[], edge: PaintOptions) =>
        g.mirror(0, () => g.ellipse(out * rx, 0, wide * rx, tall * ry, color, edge))
      for (const each of lobes) lobe(each, { lw: 14 })
      for (const each of lobes) lobe(each, { lw: 3, ink: darker(color, 0.22) })

      g.mirror(0, () => g.poly([[4, -4], [19, -4], [12, -19]], face, FLAT))
      g.poly(grin, face, FLAT)
    })
  },
}

export const starSuit: ExtraPart = {
  torso(g, m, _spec, _pose, { color }) {
    const gold = color || GOLD
    const r = m.torsoW + 64
    // The two lowest points stand on the floor when its wearer sits.
    const y = Math.min(m.shoulderY + 0.5 * m.torsoH, m.ground - 0.81 * r)
    g.star(m.cx, y, r, 0.54 * r, 5, gold)
    g.star(m.cx, y, 0.76 * r, 0.41 * r, 5, lighter(gold, 0.3), FLAT)
  },
}

/** Across from the middle, and down in tiers. */
const BAUBLES = [[-7, 0.76], [11, 1.56], [-30, 2.62], [28, 2.68]]

export const treeSuit: ExtraPart = {
  torso(g, m, _spec, pose, choice) {
    const { color, baubles } = chosen(choice, { color: C.forest, baubles: [RED, GOLD, C.sky, C.pink] })
    const top = m.shoulderY - 2
    const bottom = m.hipY + (isSitting(pose) ? 16 : 0.5 * (m.footY - m.hipY))
    const step = (bottom - top) / 3

    for (const i of [2, 1, 0]) {
      const half = (m.torsoW + 62) * (0.7 + 0.15 * i)
      const boughs = [0.5, 0, -0.5, -1].map(k => `Q${(k + 0.25) * half} 14 ${k * half} ${k > -1 ? 1 : -4}`)
      const tier = `M${-0.36 * half} ${-step - 6} H${0.36 * half} Q${0.6 * half} ${-0.3 * step} ${half} -4
        ${boughs.join(' ')} Q${-0.6 * half} ${-0.3 * step} ${-0.36 * half} ${-step - 6}Z`
      g.path(tier, color, { x: m.cx, y: top + step * (i + 1), lw: 6 })
    }

    for (const [i, glass] of baubles.slice(0, BAUBLES.length).entries()) {
      const [x, y] = [m.cx + BAUBLES[i][0], top + BAUBLES[i][1] * step]
      g.circle(x, y, 7.5, glass, { lw: 3 })
      g.shine(x - 2, y - 2, 2.6, 1.8, -0.6, 0.7)
    }
  },
}

export const boxSuit: ExtraPart = {
  torso(g, m, _spec, _pose, choice) {
    const { color, screen } = chosen(choice, { color: '#c9a36a', screen: C.ice })
    const w = m.torsoW + 30
    const h = m.torsoH + 14
    const half = m.torsoW - 16
    g.at(m.cx, m.shoulderY + 1, () => {
      g.rect(-w, 0, 2 * w, h, 6, color)
      g.rect(-half, 0.26 * h, 2 * half, 0.32 * h, 5, screen, { lw: 3.5 })
      g.path(`M${5 - half} 0 H-9 L-4 -8 L3 8 L8 0 H${half - 5}`, null, { y: 0.42 * h, lw: 3.5, ink: C.green })
      lights(g, 0, 0.75 * h, 5.6)
    })
  },
}
