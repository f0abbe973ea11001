// What kings, queens and princesses wear, in castles and in old Egypt.
import { INK, lighter, type Pen } from '../../../../kit'
import type { ToonHead, ToonSpec } from '../../../rig'
import { C, choices, edged, GOLD, patterned, RED, WHITE } from '../../kit'
import { skullcap } from './caps'
import { along, crease, hemY, outline, shaded, streak, symmetric } from '../../kit/fitting'

export function jewel(g: Pen, x: number, y: number, r: number, color: string) {
  g.circle(x, y, r, color, { lw: r < 5 ? 3 : 3.5 })
  g.shine(x - 0.25 * r, y - 0.3 * r, 0.24 * r, 0.24 * r, 0, 0.8)
}

export function tiara(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, gem } = choices(spec, { color: GOLD, gem: C.pink })
  const w = 0.6 * rx
  const top = -ry

  const points = symmetric(
    [0, top - 27], [0.2 * w, top - 6, 0.5 * w, top - 1], [0.8 * w, top, w + 2, top - 9],
    [w, top + 21], [0.5 * w, top + 13, 0, top + 13],
  )
  g.path(points, color, { lw: 5 })
  jewel(g, 0, top - 1, 6.5, gem)
  for (const x of [-0.7 * w, 0.7 * w]) jewel(g, x, top + 8, 4, C.sky)
}

export function kingCrown(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, velvet, gem } = choices(spec, { color: GOLD, velvet: '#c0283f', gem: C.pink })
  const w = 0.72 * rx
  const top = -ry

  const cap = symmetric([0, top - 37], [0.7 * w, top - 37, w + 2, top - 24, w - 4, top + 8], [0, top + 8])
  g.path(cap, velvet, { lw: 6 })

  const points = symmetric(
    [0, top - 42], [0.16 * w, top - 14, 0.5 * w, top - 7], [0.86 * w, top - 12, w + 8, top - 28],
    [w, top + 12], [0, top + 12],
  )
  shaded(g, points, color, null, { lw: 6 })
  for (const [x, up] of [[-w - 8, 30], [0, 44], [w + 8, 30]]) jewel(g, x, top - up, 6.5, gem)

  g.rect(-w - 6, top + 7, 2 * w + 12, 21, 10, WHITE, { lw: 6 })
  for (const u of [-0.72, -0.24, 0.24, 0.72])
    g.blob([[u * w, top + 13], [u * w + 3, top + 21], [u * w - 3, top + 21]], INK, { lw: 0 })
}

export function circlet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, gem, lift } = choices(spec, { color: GOLD, gem: C.sky, lift: 0 })
  const w = 0.8 * head.rx + 5 - 1.2 * lift // further up, the head is narrower
  const y = hemY(head) - 8

  edged(g, along([-w, y - 5], [-0.5 * w, y, 0.5 * w, y, w, y - 5]), color, 6)
  g.poly([[0, y - 15], [9, y - 3], [0, y + 9], [-9, y - 3]], gem, { lw: 3.5 })
  g.shine(-2, y - 5, 3, 1.5, -0.9, 0.7)
}

export function henninBack(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const top = -ry
  const floating = outline(
    [26, top - 88], [rx + 10, top - 74, rx + 12, top - 10, rx + 30, -10],
    [rx + 42, 20, rx + 30, ry - 16, rx + 38, ry],
    [rx + 24, ry + 14, rx + 12, ry + 2], [rx, ry + 12, rx - 16, ry], [0.5 * rx, top],
  )
  g.path(floating, choices(spec, { veil: WHITE }).veil, { alpha: 0.85, lw: 5 })
  crease(g, [[38, top - 64], [rx, top - 30, rx + 24, 0, rx + 20, ry - 12]], 0.2)
}

export function hennin(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, trim } = choices(spec, { color: C.rose, trim: GOLD })
  const top = -ry
  const foot = [[0.68 * rx, top + 20], [0.06 * rx, top + 8, -0.6 * rx, top + 16]]

  shaded(g, outline([26, top - 90], ...foot), color, () => {
    for (const up of [22, 50]) streak(g, [[-rx, top - up + 20], [rx, top - up - 14]], lighter(color, 0.4), 5)
  })
  edged(g, along(...foot), trim, 9, 4)
}

export function pharaohBack(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, stripe } = choices(spec, { color: GOLD, stripe: C.blue })
  const top = -ry - 12
  const cloth = symmetric(
    [0, top], [0.6 * rx, top, rx, top + 6, rx + 10, top + 34], [rx + 32, ry - 2],
    [rx + 24, ry + 18, rx - 8, ry + 22], [0, ry + 22],
  )
  patterned(g, cloth, color, () => {
    for (let y = top + 16; y < ry + 24; y += 19) g.rect(-rx - 40, y, 2 * rx + 80, 8, 0, stripe, { lw: 0 })
  })
}

export function pharaoh(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, stripe, gem } = choices(spec, { color: GOLD, stripe: C.blue, gem: RED })
  const { rx, ry } = head

  patterned(g, skullcap(head, 6, 348, 0.48), color, () => {
    for (let i = -4; i <= 4; i++) g.line([[10 * i, -0.5 * ry], [17 * i, -ry - 12]], stripe, 6)
    const browBand = along(
      [-rx - 4, -0.28 * ry], [-0.7 * rx, -0.66 * ry, 0.7 * rx, -0.66 * ry, rx + 4, -0.28 * ry],
    )
    edged(g, browBand, color, 10)
  })
  g.path(symmetric([0, -0.8 * ry], [12, -0.82 * ry, 9, -0.62 * ry, 0, -0.46 * ry]), color, { lw: 3.5 })
  jewel(g, 0, -0.78 * ry, 6.5, gem)
}
