// The octopus, the squid and the jellyfish, seen from the front.
import type { Point } from '../../../core/points'
import { darker, lighter, type Pen } from '../../kit'
import {
  type BodyMoves, blob, type CritterPose, canBlush, drawFace, drawZzz, FLAT, GROUND, oval,
  paintMerged, stroke, taper,
} from '../kit'
import { bothHalves, CX, cheek, hasTurn, isOdd, piece, SIDES, spots } from './parts'
import type { OddSettings } from './settings'

/** How far out from its root each arm of a resting octopus bends, from the innermost on. */
const KNEES = [0, 5, 26, 39]

export function octopus(g: Pen, spec: OddSettings<'octopus'>, pose: CritterPose, m: BodyMoves) {
  const { fur = '#ff6b8a' } = spec
  g.ctx.translate(CX, GROUND - 150 - m.hop)
  const floor = 138 + m.hop

  // From the outermost pair inwards, so that each arm lies over its outer neighbour.
  for (const i of [3, 2, 1, 0]) {
    const [root, reach] = [16 + 17 * i, 34 + 46 * i]
    const trailing: Point[] = [
      [root + 6 + 5 * i, 96], [root + 12 + 12 * i, 138], [root + 26 + 15 * i, 164 - 8 * i],
    ]
    // The outer arms lie further back, and so a little higher up the picture.
    const y = floor - 5 * i
    const tip: Point[] =
      hasTurn(i, m) ? [[reach + 20, y - 10], [reach + 22, y - 32]] : [[reach + 16, y], [reach + 30, y - 6]]
    const resting: Point[] = [[root + KNEES[i], 100 - 4 * i], [reach - 6, y - 4], ...tip]
    const color = isOdd(i) ? darker(fur, 0.1) : fur
    const arm = taper([[root, 46], ...(m.jump ? trailing : resting)], [15, 5.5], color)
    g.mirror(0, () => piece(g, arm))
  }

  piece(g, oval(0, 0, 84, 90, fur))
  spots(g, lighter(fur, 0.26), [[-42, -50, 10], [-16, -66, 7], [38, -56, 9]])

  drawFace(g, 0, 4, 36, 1.75, pose, { drop: 18, blush: canBlush(fur) })
  if (m.asleep) drawZzz(g, 56, -112)
}

export function squid(g: Pen, { fur = '#ff8fa8' }: OddSettings<'squid'>, pose: CritterPose, m: BodyMoves) {
  g.ctx.translate(CX, 196 - 0.6 * m.hop)
  const dark = darker(fur, 0.12)
  const sway = 9 * m.step

  for (const side of SIDES) {
    const end = 34 * side + sway
    const feeler = taper([[12 * side, 50], [30 * side - sway, 120], [end, 206]], [6, 4], dark)
    paintMerged(g, [feeler, oval(end, 214, 9, 17, dark)])
  }

  for (const root of [-32, 32, -20, 20, -7, 7]) {
    const bend = Math.sign(root) * (m.step || 1)
    const arm: Point[] = [[root, 62], [1.5 * root + 6 * bend, 104], [2.1 * root - 5 * bend, 146]]
    paintMerged(g, [taper(arm, [9, 3.5], fur)], { lw: 5 })
  }

  const fin = (side: number) =>
    blob([[14 * side, -134], [60 * side, -128], [112 * side, -86 + 8 * m.step * side], [44 * side, -46]], dark, 0.6)
  paintMerged(g, SIDES.map(fin))

  piece(g, oval(0, 31, 60, 49, fur)) // head
  const mantle = blob(bothHalves([[0, -158], [30, -120], [50, -56], [52, -13], [0, -20]]), fur, 0.8)
  piece(g, mantle, () =>
    spots(g, lighter(fur, 0.3), [[-18, -84, 8], [16, -62, 10], [-14, -38, 7], [16, -108, 6]]),
  )

  for (const side of SIDES) cheek(g, 42 * side, 54, 1.1, pose, fur)
  drawFace(g, 0, 32, 27, 1.5, pose, { drop: 15, blush: false })
  if (m.asleep) drawZzz(g, 86, -16)
}

export function jellyfish(g: Pen, spec: OddSettings<'jellyfish'>, pose: CritterPose, m: BodyMoves) {
  const { fur = '#ff8fd0', rings } = spec
  g.ctx.translate(CX, 186 - m.hop)

  for (const i of [-2, -1, 0, 1, 2]) {
    const x = 28 * i
    const wave = hasTurn(i, m) ? 10 : -10
    const [end, color] = isOdd(i) ? [166, lighter(fur, 0.14)] : [182, darker(fur, 0.1)]
    const tentacle: Point[] = [
      [x, 8], [x + wave, 52], [x - wave, 94], [x + 0.8 * wave, 134], [x - 0.4 * wave, end],
    ]
    paintMerged(g, [stroke(tentacle, 8, color)], { lw: 5 })
  }

  const frills = (t: number) => 14 - 9 * t + 3 * Math.sin(11 * Math.PI * t)
  const frillyArm = taper([[15, 12], [28, 62], [13, 116]], frills, lighter(fur, 0.22), { steps: 20 })
  g.mirror(0, () => paintMerged(g, [frillyArm], { lw: 5 }))

  const [w, h] = [88 + 5 * m.step, 88 - 5 * m.step]
  const dome: Point[] = [[0, -h], [0.46 * w, -0.88 * h], [0.9 * w, -0.42 * h], [w, 12]]
  const bell = blob(bothHalves([...dome, [0.66 * w, 26], [0.33 * w, 13], [0, 28]]), fur, 0.8)
  piece(g, bell, () => {
    g.ellipse(-8, -0.7 * h, 0.56 * w, 0.22 * h, lighter(fur, 0.26), { ...FLAT, rot: -0.1 })
    if (rings)
      for (const [x, y] of [[-0.4, -0.66], [-0.14, -0.76], [0.14, -0.76], [0.4, -0.66]])
        g.ellipse(x * w, y * h, 8.5, 7, null, { lw: 4, ink: rings })
  })

  drawFace(g, 0, -28, 32, 1.55, pose, { blush: canBlush(fur) })
  if (m.asleep) drawZzz(g, 66, -104)
}
