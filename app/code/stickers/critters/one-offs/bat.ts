// The bat, seen from the front: on the wing, or asleep upside down under a twig.
import type { Point } from '../../../core/points'
import { darker, INK, lighter, type Pen } from '../../kit'
import {
  type BodyMoves, blob, type CritterPose, drawFace, drawZzz, FLAT, isDark, oval, paintMerged,
} from '../kit'
import { bothHalves, CX, piece, SIDES, WHITE } from './parts'
import type { OddSettings } from './settings'

const ROSY = '#e2c2c6'

export function bat(g: Pen, spec: OddSettings<'bat'>, pose: CritterPose, m: BodyMoves) {
  const { fur = '#6b4a5a', wing = darker(fur, 0.16) } = spec
  if (m.asleep) return hanging(g, fur, wing, pose)
  g.ctx.translate(CX, 214 - m.hop)

  g.mirror(0, () => {
    openWing(g, wing, 30 * m.step)
    g.limb([[12, 48], [14, 66]], 6, fur, { lw: 4 }) // foot
  })

  piece(g, oval(0, 10, 36, 46, fur))
  g.ellipse(0, 22, 20, 28, isDark(fur) ? ROSY : lighter(fur, 0.36), FLAT)

  g.at(0, -40, () => {
    ears(g, fur)
    g.mirror(0, () => g.ellipse(31, -44, 6, 15, '#ffb3cf', { ...FLAT, rot: 0.3 }))
    piece(g, oval(0, 0, 46, 40, fur))
    face(g, -2, 1.1, fur, pose)
  }, { s: 1.24 })
}

function openWing(g: Pen, color: string, flap: number) {
  const wrist: Point = [84, -70 + flap]
  const [longFinger, shortFinger]: Point[] = [[126, 8 + 0.8 * flap], [76, 30 + 0.3 * flap]]
  const edge: Point[] = [
    [18, -12], wrist, [176, -82 + 1.7 * flap], [160, -26 + 1.3 * flap], longFinger, [108, -10 + 0.6 * flap],
    shortFinger, [52, 8], [22, 44],
  ]
  piece(g, blob(edge, color, 0.5))
  for (const [x, y] of [longFinger, shortFinger]) crease(g, [wrist, [0.96 * x, 0.9 * y - 2]])
}

function hanging(g: Pen, fur: string, wing: string, pose: CritterPose) {
  g.ctx.translate(CX, 0)

  g.limb([[-110, 70], [110, 64]], 12, '#8a5a34') // twig
  g.mirror(0, () => g.limb([[12, 96], [12, 64]], 7, fur, { lw: 4 }))

  piece(g, blob(bothHalves([[40, 96], [50, 170], [26, 232], [0, 246]]), wing, 0.8))
  crease(g, [[0, 100], [-6, 170], [0, 240]])

  const head = () => {
    ears(g, fur)
    piece(g, oval(0, 0, 40, 36, fur))
    face(g, -6, 1.05, fur, pose)
  }
  g.at(0, 262, head, { rot: Math.PI })
  drawZzz(g, 80, 200)
}

function crease(g: Pen, points: readonly Point[]) {
  g.line(points, INK, 3.4, { smooth: true, alpha: 0.4 })
}

function ears(g: Pen, fur: string) {
  paintMerged(g, SIDES.map(side => blob([[10 * side, -26], [34 * side, -78], [44 * side, -14]], fur, 0.4)))
}

/** A heart, as a horseshoe bat's. */
const paleFace = (y: number) =>
  [...SIDES.map(side => oval(16 * side, y - 2, 20, 23, ROSY)), oval(0, y + 14, 29, 20, ROSY)]

function face(g: Pen, y: number, k: number, fur: string, pose: CritterPose) {
  // On a dark coat the face is pale: white lines for eyes and mouth would be a mask.
  if (isDark(fur)) paintMerged(g, paleFace(y), FLAT)
  drawFace(g, 0, y, 18, k, pose, { drop: 15, eye: { white: isDark(fur) } })
  if (pose.mouth === 'smile')
    g.mirror(0, () => g.poly([[3, y + 19 * k], [8, y + 19 * k], [5.5, y + 26 * k]], WHITE, FLAT)) // fang
}
