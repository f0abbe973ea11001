// What princesses wear on their heads: a crown of briars, a kokoshnik and a band of swan's feathers.
import type { Pen } from '../../../kit'
import { headEdge, type ToonHead, type ToonSpec } from '../../rig'
import { jewel } from '../everyday/heads/crowns'
import { shaded, symmetric } from '../kit/fitting'
import { grooves } from '../kit/grips'
import { bandOver, C, choices, GOLD, RED, rad, SILVER, WHITE } from '../kit'
import { browLine } from './hats'
import { roseAt, roseLeaf } from './roses'

export function briarCrown(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { stem, color } = choices(spec, { stem: '#5f9a3a', color: C.rose })
  g.mirror(0, () => {
    const [x, y] = headEdge(head, 327, 8)
    g.path('M0 -7 L17 -2 L0 6Z', stem, { x, y, rot: rad(327), lw: 3 }) // a thorn
  })
  bandOver(g, head, stem, { from: 204, to: 336, grow: 3 })
  g.mirror(0, () => roseLeaf(g, ...headEdge(head, 283, 4), -0.55))
  for (const degrees of [230, 270, 310]) roseAt(g, ...headEdge(head, degrees, 5), degrees === 270 ? 15 : 13.5, color)
}

export function kokoshnik(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim, pearls, gem } = choices(spec, { color: RED, trim: GOLD, pearls: WHITE, gem: C.sky })
  const { rx, ry } = head
  const lift = 12 // off the hair, whose parting shows under it
  const top = -ry - 6

  const crest = symmetric(
    [0, top - 76], [0.4 * rx, top - 54, rx + 46, top - 38, rx + 5, -0.34 * ry - lift],
    [0.5 * rx, -0.67 * ry - lift, 0, -0.67 * ry - lift],
  )
  shaded(g, crest, color, () => g.limb(browLine(head, lift + 5), 13, trim, { lw: 3 }))

  const arch = [[0, -60], [0.33, -48], [0.64, -35], [0.9, -18], [1.04, 0]]
  g.mirror(0, () => {
    for (const [out, y] of arch) g.circle(out * rx, top + y, 4.6, pearls, { lw: 2.2 })
    jewel(g, 0.46 * rx, top - 12, 5.5, trim)
  })
  g.path('M0 -15 L11 0 L0 15 L-11 0Z', gem, { y: top - 24, lw: 4 })
  g.shine(-2.5, top - 27, 4, 1.8, -0.9, 0.8)
}

export function swanBand(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, crown, gem } = choices(spec, { color: WHITE, crown: SILVER, gem: C.sky })
  // A little wing over each ear, whose feathers sweep up and outwards.
  g.mirror(0, () => {
    for (const [degrees, long, rot] of [[368, 16, -0.72], [348, 18, -0.98], [326, 20, -1.25]])
      g.at(...headEdge(head, degrees, -5), () => {
        g.path(`M-4 0 C0 -14 ${1.3 * long} -12 ${2 * long} -5 C${1.6 * long} 9 2 15 -4 0Z`, color, { lw: 4 })
        grooves(g, `M2 1 Q${0.8 * long} 2 ${1.4 * long} -2`, 2)
      }, { rot })
  })
  g.at(0, -head.ry, () => {
    g.path('M-15 13 L-19 -10 L-8 -1 L0 -17 L8 -1 L19 -10 L15 13 Q0 10 -15 13Z', crown, { lw: 4 })
    jewel(g, 0, 3, 4.6, gem)
  })
}
