// The hats of a general, a queen and a traveller.
import { darker, INK, lighter, type Pen } from '../../../kit'
import type { ToonHead, ToonSpec } from '../../rig'
import { skullCap } from '../europe/millinery'
import { crease, shaded, streak, symmetric } from '../kit/fitting'
import { WOOD } from '../kit/grips'
import { BLACK, bowAt, browY, C, choices, flowerAt, GOLD, type Lump, patterned, puff, RED, WHITE } from '../kit'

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
  const [w, end] = [rx + 34, ry + 58]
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

/** Of straw, with a deep brim round the face and a ribbon that is tied under the chin. */
export function strawBonnetBack(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.straw })
  g.ellipse(0, -0.3 * ry, rx + 15, ry + 9, darker(color, 0.16))
}

export function strawBonnet(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, ribbon } = choices(spec, { color: C.straw, ribbon: C.sky })
  g.mirror(0, () => g.limb([[rx + 8, 0.2 * ry], [rx - 2, 0.8 * ry], [8, ry + 4]], 7, ribbon, { lw: 3.5 }))

  const brim = symmetric(
    [0, -ry - 28], [0.9 * rx, -ry - 28, rx + 34, -0.5 * ry, rx + 20, 0.34 * ry], [rx + 6, 0.5 * ry, rx - 4, 0.28 * ry],
    [rx + 2, -0.2 * ry, 0.7 * rx, -0.5 * ry, 0, -0.5 * ry],
  )
  shaded(g, brim, color, () => {
    for (let i = 1; i < 4; i++)
      g.mirror(0, () => crease(g, [
        [0, -0.5 * ry - 11 * i], [0.8 * rx, -0.5 * ry - 12 * i, rx + 2 + 6 * i, -0.1 * ry - 5 * i, rx + 5 * i, 0.4 * ry],
      ], 0.22, 2.5))
  })
  g.mirror(0, () => streak(g, [[0, -ry - 18], [0.86 * rx, -ry - 18, rx + 24, -0.46 * ry, rx + 13, 0.36 * ry]], ribbon, 7))
  flowerAt(g, 0.62 * rx, -ry - 8, 14, C.rose, { lw: 3.5 })
  bowAt(g, 0, ry + 6, 36, ribbon, { lw: 4, tails: true })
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
