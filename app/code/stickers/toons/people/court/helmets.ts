// The helmets of knights and guards, drawn about the head's middle.
import { darker, INK, lighter, type Pen, type Tracer, traceBox } from '../../../kit'
import { faceSpots, type ToonHead, type ToonSpec } from '../../rig'
import { roundCrown } from '../everyday/heads/caps'
import { crease, hemY, shaded, symmetric, unlessOff, withOpening } from '../kit/fitting'
import { FLAT, grooves } from '../kit/grips'
import { choices, patterned, RED } from '../kit'
import { temples } from './hats'
import { ARMOUR, BRASS } from './materials'

/** Ostrich feathers that spring from (x, y) and curl over to the right, about 50 tall at full size. */
function plumeAt(g: Pen, x: number, y: number, color: string, s = 1) {
  const feathers = `M-6 4 C-20 -22 -8 -52 22 -52 C46 -52 62 -36 58 -14 Q50 -17 46 -26 Q44 -15 37 -10
    Q32 -17 30 -25 Q27 -16 21 -13 L18 -20 Q10 -12 8 4Z`
  g.path(feathers, color, { x, y, s, lw: 2 + 4 * s })
  g.path('M0 -6 C-4 -32 16 -46 42 -38', null, { x, y, s, lw: 2.5 * s, alpha: 0.3 })
}

export function greatHelm(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim } = choices(spec, { color: ARMOUR, trim: BRASS })
  const plume = unlessOff(spec, 'plume', RED)
  const { rx, ry } = head
  const w = rx + 12
  const top = -ry - 14
  if (plume) plumeAt(g, 0, top, plume)

  // With the mouth covered only the brows tell a mood, so the slit reaches up to them.
  const { eyeY } = faceSpots(head, spec)
  const [above, below] = [eyeY - 25, eyeY + 16]
  const slit: Tracer = ctx => traceBox(ctx, -0.8 * rx, above, 1.6 * rx, below - above, 14)
  const bucket = symmetric(
    [0, top], [w - 20, top], [w - 6, top, w - 5, top + 14], [w + 1, -10, w, ry - 14],
    [w - 2, ry + 8, 0.5 * w, ry + 12, 0, ry + 17],
  )
  patterned(g, withOpening(g, bucket, slit), color, () => {
    g.rect(-w - 9, top - 9, 2 * w + 18, 25, 0, darker(color, 0.14), { lw: 3.5 })
    for (const u of [-0.66, -0.22, 0.22, 0.66]) g.circle(u * w, top + 9.5, 2, lighter(color, 0.6), FLAT)
    for (const y of [above - 12, below + 2]) g.rect(-w - 9, y, 2 * w + 18, 10, 0, trim, { lw: 3 })
    g.rect(w - 16, top, 20, 2 * ry + 40, 0, INK, { lw: 0, alpha: 0.1 })
    g.shine(-0.66 * w, (top + above + 4) / 2, 12, 3, 0, 0.7)

    const holes = [[9, 24], [27, 24], [9, 37]]
    g.mirror(0, () => {
      for (const [x, down] of holes) g.circle(x, below + down, 3.6, INK, FLAT)
    })
  })
}

export function kettleHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: ARMOUR })
  const { rx, ry } = head
  const y = hemY(head)
  temples(g, head, spec)

  shaded(g, roundCrown(rx - 2, y - 8, -ry - 24), color, () => crease(g, [[0, -ry - 24], [0, y]]))
  g.shine(-0.42 * rx, -ry - 6, 11, 4, -0.65, 0.6)

  const brim = symmetric(
    [0, y - 20], [0.8 * rx, y - 20, rx + 8, y - 12, rx + 30, y + 12], [0.8 * rx, y + 2, 0.5 * rx, y - 1, 0, y - 1],
  )
  g.path(brim, darker(color, 0.08), { lw: 6 })
  for (const u of [-0.84, -0.42, 0, 0.42, 0.84])
    g.circle(u * rx, y - 10.5 + 5 * u * u, 2.6, INK, { lw: 0, alpha: 0.6 })
}

/** The one that a squire carries. The origin is its middle. */
export function carriedHelmet(g: Pen, color: string, plume: string) {
  if (plume) plumeAt(g, -2, -22, plume, 0.52)
  patterned(g, 'M-23 20 V-2 C-23 -32 23 -32 23 -2 V20 Q0 29 -23 20Z', color, () => {
    g.rect(13, -30, 12, 60, 0, INK, { lw: 0, alpha: 0.12 })
    g.rect(-26, -13, 52, 7, 0, lighter(color, 0.4), { lw: 2.5 })
    g.rect(-16, -4, 32, 8, 4, INK, FLAT)
    grooves(g, 'M-9 9 V15 M0 9 V15 M9 9 V15', 2.8, 0.8)
    g.shine(-8, -18, 5, 2, -0.4, 0.8)
  }, { lw: 5 })
}
