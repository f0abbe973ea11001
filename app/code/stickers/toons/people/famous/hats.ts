// The hats of a general, a queen and a traveller.
import { INK, lighter, type Pen } from '../../../kit'
import type { ToonHead, ToonSpec } from '../../rig'
import { skullCap } from '../europe/millinery'
import { crease, shaded, streak, symmetric } from '../kit/fitting'
import { WOOD } from '../kit/grips'
import { BLACK, browY, C, choices, GOLD, type Lump, patterned, puff, RED, WHITE } from '../kit'

/** Worn sideways. */
export function bicorne(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim, rosette } = choices(spec, { color: BLACK, trim: GOLD, rosette: RED })
  const { rx, ry } = head
  const y = browY(head) + 6
  const w = rx + 40
  const rim = [[0, -ry - 52], [0.8 * rx, -ry - 52, 0.74 * rx, y - 26, w, y - 8]]

  shaded(g, symmetric(...rim, [w + 3, y + 2, w - 12, y + 2], [0.5 * rx, y - 14, 0, y - 14]), color, () => {
    g.shine(-0.3 * rx, -ry - 22, 17, 5, -0.9, 0.14)
    g.mirror(0, () => streak(g, rim, lighter(color, 0.1), 15))
  })

  const x = 0.36 * rx
  g.limb([[x, -ry - 20], [x - 7, -ry + 6]], 5, trim, { lw: 2.5 })
  g.circle(x - 7, -ry + 7, 4, trim, { lw: 2.5 })
  g.star(x, -ry - 21, 13, 10.5, 12, rosette, { lw: 3 })
  g.circle(x, -ry - 21, 4.5, trim, { lw: 2 })
}

export function veil(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { veil: lace } = choices(spec, { veil: WHITE })
  const [w, end] = [rx + 42, ry + 78]
  const cloth = symmetric(
    [0, -ry - 10], [rx + 14, -ry - 10, rx + 16, 0, w, end - 8],
    [w - 4, end + 4, w - 16, end - 2], [w - 24, end + 8, w - 34, end], [0, end],
  )
  patterned(g, cloth, lace, () =>
    g.mirror(0, () => {
      crease(g, [[rx + 6, 24], [rx + 14, ry + 10]], 0.2, 2.5)
      for (let i = 0; i < 7; i++) g.circle(w - 10 - 3 * i, end - 12 - 15 * i, 2.2, INK, { lw: 0, alpha: 0.22 })
    }),
  { lw: 5.5 })
}

export function crownOnVeil(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { veil: lace, color, pearls, gem } = choices(spec, { veil: WHITE, color: GOLD, pearls: WHITE, gem: RED })
  const top = -head.ry
  const w = 0.34 * head.rx
  skullCap(g, head, lace, { from: 214, grow: 9, rise: 3, brow: 1.04 })

  g.path(
    symmetric([0, top - 36], [0.5 * w, top - 19], [w + 3, top - 31], [w - 1, top - 4], [0, top - 4]), color,
    { lw: 4 },
  )
  for (const [x, up] of [[-w - 3, 33], [0, 38], [w + 3, 33]]) g.circle(x, top - up, 4.4, pearls, { lw: 2.5 })
  g.rect(-w - 1, top - 12, 2 * w + 2, 12, 4, color, { lw: 4 })
  g.circle(0, top - 6, 3.8, gem, { lw: 2 })
}

export function furCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, button, fur } = choices(spec, { color: C.maroon, button: GOLD, fur: WOOD })
  const { rx, ry } = head
  const y = browY(head, 0.76)
  const w = 0.88 * rx

  shaded(g, symmetric([0, -ry - 32], [0.6 * w, -ry - 32, w, -ry - 14, w, y], [0, y]), color, () =>
    g.mirror(0, () => crease(g, [[3, -ry - 30], [0.42 * w, -ry - 20, 0.44 * w, y]], 0.25, 2.5)),
  )
  g.circle(0, -ry - 34, 6, button, { lw: 3.5 })

  const band = [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i): Lump => [(i * (rx - 2)) / 4, y + 0.5 * i * i, 13])
  puff(g, band, fur, { lw: 5 })
  for (const [i, [x, by]] of band.entries())
    crease(g, [[x - 2, by - 4 + 3 * (i % 2)], [x - 2, by + 3, x + 3, by + 4]], 0.25, 2)
}
