// The hats and caps that tell what somebody does: cook, sailor, nurse, graduate, pilot and police officer.
import { darker, INK, type Pen } from '../../../../kit'
import type { ToonHead, ToonSpec } from '../../../rig'
import { BLACK, C, choices, crescent, GOLD, WHITE } from '../../kit'
import { crease, hemY, outline, shaded, streak, symmetric } from '../../kit/fitting'

export function chefHat(g: Pen, { rx, ry }: ToonHead) {
  const w = 0.72 * rx
  const top = -ry

  const puff = symmetric(
    [0, top - 53], [0.2 * w, top - 71, w, top - 73, w + 4, top - 47],
    [w + 26, top - 42, w + 22, top - 16, w - 1, top - 15], [w - 2, top + 4], [0, top + 4],
  )
  shaded(g, puff, WHITE)
  for (const u of [-0.5, 0, 0.5]) crease(g, [[u * w, top - 8], [u * w, top - 20, 1.2 * u * w, top - 30]], 0.25)

  const band = symmetric(
    [0, top - 3], [0.6 * w, top - 3, w + 1, top - 1], [w + 3, top + 23], [0.6 * w, top + 20, 0, top + 20],
  )
  shaded(g, band, WHITE)
}

/** Drawn about its own middle. */
function capBadge(g: Pen, badge: string, color: string) {
  if (badge === 'none') return
  if (badge === 'shield') {
    g.path(symmetric([0, -12], [5, -9, 11, -10], [12, 7, 0, 13]), color, { lw: 3.5 })
  } else if (badge === 'wings') {
    const wing = outline([0, -4], [14, -9, 29, -8], [26, -1, 20, -1], [18, 5, 12, 4], [6, 7, 0, 5])
    g.mirror(0, () => g.path(wing, color, { lw: 3 }))
    g.circle(0, 0, 7, color, { lw: 3.5 })
  } else if (badge === 'anchor') {
    g.circle(0, 0, 12.5, color, { lw: 3.5 })
    streak(g, [[0, -7], [0, 7]], INK, 2.5)
    streak(g, [[-3.5, -3.5], [3.5, -3.5]], INK, 2.2)
    streak(g, [[-6.5, 2], [-4, 9, 4, 9, 6.5, 2]], INK, 2.5)
  } else {
    g.star(0, 1, 13, 6.2, 5, color, { lw: 3.5 })
  }
}

export function peakedCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, peak, badge, badgeColor } =
    choices(spec, { color: C.navy, peak: BLACK, badge: 'star', badgeColor: GOLD })
  const { band } = choices(spec, { band: darker(color, 0.14) })
  const { rx, ry } = head
  const y = hemY(head) - 11
  const w = 0.88 * rx
  const top = -ry - 34

  const crown = symmetric(
    [0, top], [0.5 * rx, top, rx + 12, top + 10, rx + 11, top + 21],
    [rx + 10, top + 30, w, y - 14], [0, y - 12],
  )
  shaded(g, crown, color)

  const checks = () => {
    for (let i = -12; i < 12; i++) g.rect(8.5 * i, i % 2 ? y - 16.5 : y - 8, 8.5, 8.5, 0, INK, { lw: 0 })
  }
  const strip = symmetric([0, y - 17], [w, y - 17], [w, y + 1], [0, y + 1])
  shaded(g, strip, band === 'check' ? WHITE : band, band === 'check' ? checks : null, { lw: 5 })

  crescent(g, 0, y + 1, w + 2, 12, 0, peak, { lw: 5.5 })
  g.shine(-0.28 * rx, y + 6.5, 10, 1.8, 0.08, 0.45)
  g.at(0, (top + y - 17) / 2 + 1, () => capBadge(g, badge, badgeColor))
}

export function sailorHat(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.blue })
  const top = -ry

  shaded(g, symmetric([0, top - 24], [0.56 * rx, top - 24, 0.68 * rx, top + 4], [0, top + 4]), WHITE)
  const turnUp = symmetric(
    [0, top - 2], [0.6 * rx, top - 2, 0.94 * rx, top - 7],
    [0.8 * rx, top + 23], [0.4 * rx, top + 25, 0, top + 25],
  )
  shaded(g, turnUp, WHITE, () => streak(g, [[-rx, top + 7], [0, top + 16, rx, top + 7]], color, 6))
}

export function nurseCap(g: Pen, { ry }: ToonHead, spec: ToonSpec) {
  const top = -ry
  const starched = symmetric(
    [0, top - 21], [18, top - 21, 31, top - 14], [37, top + 19], [18, top + 13, 0, top + 13],
  )
  shaded(g, starched, WHITE)
  g.heart(0, top - 3, 18, choices(spec, { color: C.pink }).color, { lw: 3 })
}

export function gradCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, tassel } = choices(spec, { color: BLACK, tassel: GOLD })
  const { rx, ry } = head
  const y = -ry - 10
  const hem = hemY(head)

  const cap = symmetric([0, y], [0.72 * rx, y], [0.84 * rx, hem - 7], [0.4 * rx, hem - 9, 0, hem - 1])
  g.path(cap, darker(color, 0.14))
  g.poly([[-rx - 18, y], [0, y - 19], [rx + 18, y], [0, y + 20]], color)
  g.shine(-0.4 * rx, y - 3, 15, 2.5, -0.24, 0.2)

  const x = rx + 2
  g.limb([[0, y], [x - 8, y + 4], [x, y + 12], [x, y + 30]], 3.5, tassel, { lw: 2.5 })
  g.poly([[x - 4, y + 28], [x + 4, y + 28], [x + 8, y + 48], [x - 8, y + 48]], tassel, { lw: 4 })
  g.ellipse(0, y, 6, 4.5, tassel, { lw: 3 })
}
