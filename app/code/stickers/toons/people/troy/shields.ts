// The warriors' round shields, and Ajax's tower of ox-hide.
import { clamp, lerp } from '../../../../core/numbers'
import { darker, INK, lighter } from '../../../kit'
import { chosen, SHEET_W, type ToonHead } from '../../rig'
import { BRONZE } from '../ancient/materials'
import { symmetric } from '../kit/fitting'
import { BOLD, FLAT, grooves } from '../kit/grips'
import { drawEmblem, GOLD, type HeldThing, patterned, raise, RED } from '../kit'
import { DEVICE_R, DEVICES } from './devices'

const OX_HIDE = '#9a5f2e'

/** Half the width of the head at a height; 0 above and below it. */
const headHalfAt = (head: ToonHead, y: number) =>
  head.rx * Math.sqrt(Math.max(0, 1 - ((y - head.y) / head.ry) ** 2))

/** The fingers grip its inner rim, so that they hide no picture. */
export const roundShield: HeldThing = (g, x, y, side, _spec, m, item, hand) => {
  const { size: r, rim, color, emblem, ink, mane } =
    chosen(item, { size: 46, rim: BRONZE, color: RED, emblem: 'star', ink: GOLD, mane: INK })
  const { head } = m
  const cy = y + 8 - raise(y, m, r + 9)
  const pastEar = cy - r < head.y + head.ry ? headHalfAt(head, cy) + 0.7 * r : 0
  const fromMiddle = Math.max(hand * (x + side * (r - 4) - head.x), pastEar)

  g.at(clamp(head.x + hand * fromMiddle, r + 5, SHEET_W - r - 5), cy, () => {
    g.circle(0, 0, r, rim, BOLD)
    g.shine(-0.7 * (r - 5), -0.7 * (r - 5), 2, 8, Math.PI / 4, 0.7)
    g.circle(0, 0, r - 8, color, { lw: 3.5 })

    const device = DEVICES.get(emblem)
    if (device) g.at(0, 1, () => device(g, ink, hand, mane), { s: (0.8 * (r - 8)) / DEVICE_R })
    else if (emblem !== 'none') drawEmblem(g, emblem, 0, 0, 0.74 * (r - 8), ink, 3)
  })
}

/** Where on the tower's hide the ox had dark patches: across, how far down, and their radii. */
const PATCHES = [[-14, 0.22, 13, 18], [16, 0.5, 11, 15], [-10, 0.78, 12, 11]]

/** It stands on the ground beside its bearer whatever his hand does, and never in front of his face. */
export const towerShield: HeldThing = (g, x, _y, _side, _spec, m, item, hand) => {
  const { w, tall, rim, color } = chosen(item, { w: 84, tall: 190, rim: BRONZE, color: OX_HIDE })
  const { head } = m
  const half = w / 2
  const bottom = m.ground - 3
  const top = Math.max(head.y + 0.62 * head.ry, bottom - tall)
  const h = bottom - top
  const fromMiddle = Math.max(Math.abs(x - head.x) + 26, headHalfAt(head, top) + 10 + half)

  const shape = (n: number) => symmetric(
    [0, n - 6], [half - n, n, half - n, n + 22], [half - n, h - n - 12], [half - n, h - n, half - n - 12, h - n],
    [0, h - n],
  )
  g.at(clamp(head.x + hand * fromMiddle, half + 16, SHEET_W - half - 16), top, () => {
    g.path(shape(0), rim, { lw: 6 })
    patterned(g, shape(10), color, () => {
      for (const [dx, down, rx, ry] of PATCHES)
        g.ellipse(dx, down * h, rx, ry, darker(color, 0.18), { lw: 0, rot: 0.3 })
      for (let i = 1; i < 7; i++) grooves(g, `M${-w} ${(h * i) / 7} l${2 * w} -4`, 2.5, 0.16) // seven layers
      g.shine(-0.24 * w, 40, 5, 22, 0.05, 0.3)
    }, { lw: 4 })

    g.circle(0, 0.45 * h, 11, rim, { lw: 4 })
    g.shine(-3, 0.45 * h - 4, 4, 2.4, -0.5, 0.7)
    g.mirror(0, () => {
      for (let i = 0; i < 5; i++) g.circle(half - 5.5, lerp(26, h - 24, i / 4), 2.4, lighter(rim, 0.4), FLAT)
    })
  })
}
