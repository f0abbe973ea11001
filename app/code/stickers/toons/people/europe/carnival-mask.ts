// The half-mask of the carnival. Its corners sweep up like a cat's eyes, so that nobody takes it for spectacles.
import { INK, type Pen, type Tracer } from '../../../kit'
import { chosen, drawEyes, faceSpots, type PartChoice, type ToonHead, type ToonPose, type ToonSpec } from '../../rig'
import { outline, symmetric } from '../kit/fitting'
import { FLAT } from '../kit/grips'
import { featherAt, GOLD, WHITE } from '../kit'

export function carnivalMask(g: Pen, head: ToonHead, spec: ToonSpec, choice: PartChoice, pose: ToonPose) {
  const { color, trim, plume } = chosen(choice, { color: WHITE, trim: GOLD, plume: '' })
  const { gem } = chosen(choice, { gem: trim })
  const { eyeGap: x, eyeY: y } = faceSpots(head, spec)
  const w = 0.84 * head.rx + 14

  if (plume)
    for (const [length, rot] of [[46, -1.05], [50, -0.05], [58, -0.55]])
      featherAt(g, 8 - w, y - 26, length, plume, { rot })

  const edge = symmetric(
    [0, y - 20], [0.3 * w, y - 34, 0.7 * w, y - 22, w, y - 36],
    [w - 2, y + 4, 0.7 * w, y + 20, 0.36 * w, y + 19], [8, y + 18, 0, y + 9],
  )
  const hole = (s: number) =>
    outline(
      [s * (x - 14), y + 5], [s * (x - 13), y - 16, s * (x + 8), y - 16, s * (x + 18), y - 7],
      [s * (x + 15), y + 15, s * (x - 6), y + 16, s * (x - 14), y + 5],
    )
  const mask: Tracer = ctx => {
    for (const trace of [edge, hole(-1), hole(1)]) trace(ctx)
  }
  g.clip(mask, () => {
    g.path(edge, color, FLAT)
    g.path(edge, null, { lw: 11, ink: trim })
    for (const s of [-1, 1]) g.path(hole(s), null, { lw: 7, ink: trim })
  }, 'evenodd')
  g.path(edge, null, { lw: 4.5 })
  for (const s of [-1, 1]) g.path(hole(s), null, { lw: 2, ink: INK })
  g.poly([[0, y - 30], [6, y - 22], [0, y - 14], [-6, y - 22]], gem, { lw: 2.5 })

  // Once more, so that sad and angry brows show on the mask.
  drawEyes(g, head, spec, pose.eyes)
}
