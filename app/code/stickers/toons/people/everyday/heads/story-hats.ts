// The hats of pirates, gnomes, jesters, archers, guards and Father Christmas.
import type { Point } from '../../../../../core/points'
import { darker, INK, type Pen } from '../../../../kit'
import type { ToonHead, ToonSpec } from '../../../rig'
import { BLACK, C, chinStrap, choices, featherAt, GOLD, RED, ring, santaHat, WHITE, strandColor } from '../../kit'
import { crease, hemY, outline, type Step, shaded, streak, symmetric } from '../../kit/fitting'

export function jingleBell(g: Pen, x: number, y: number) {
  g.circle(x, y, 8.5, GOLD, { lw: 4 })
  streak(g, [[x, y + 2], [x, y + 7]], INK, 2.5)
  g.shine(x - 2.5, y - 3, 2.4, 1.6, -0.5, 0.7)
}

function skullAndBones(g: Pen) {
  g.mirror(0, () => {
    streak(g, [[-18, -6], [18, 14]], WHITE, 4.5)
    for (const [x, y] of [[-20, -4], [-17, -9], [20, 12], [17, 17]]) g.circle(x, y, 3.2, WHITE, { lw: 0 })
  })
  g.path(symmetric([0, -13], [14, -13, 15, 3, 7, 5], [6, 12], [0, 12]), WHITE, { lw: 3 })
  g.mirror(0, () => g.circle(4.6, -2, 3, INK, { lw: 0 }))
  g.mirror(0, () => streak(g, [[2, 8], [2, 11]], INK, 1.5))
}

export function pirateHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim, plain } = choices(spec, { color: BLACK, trim: GOLD, plain: false })
  const { rx, ry } = head
  const y = hemY(head)
  const top = -ry - 48

  const crest: Step[] = [
    [0, top], [0.5 * rx, top, 0.6 * rx, top + 22, 0.8 * rx, top + 36], [rx + 6, top + 48, rx + 30, y - 22],
  ]
  const felt = symmetric(...crest, [rx + 30, y + 2, rx - 4, y + 3], [0.5 * rx, y - 3, 0, y - 1])
  shaded(g, felt, color, () => g.mirror(0, () => streak(g, crest, trim, 19)))
  if (!plain) g.at(0, (top + y) / 2 + 4, () => skullAndBones(g))
}

export function santa(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, fur } = choices(spec, { color: RED, fur: WHITE })
  santaHat(g, head, spec.hat, { color, fur })
}

/** Of tin, and narrow at the top as a funnel is, with a bent tip. */
function tinCap(g: Pen, head: ToonHead, color: string) {
  const { rx, ry } = head
  const y = hemY(head) - 10
  const top = -ry

  ring(g, 0.6 * rx, top - 10, 12, 12, C.steel, 5)
  g.limb([[0, top - 30], [0, top - 52], [9, top - 64]], 12, color, { lw: 6 })
  const cone = symmetric([0, top - 40], [9, top - 40], [0.94 * rx, y], [0, y])
  shaded(g, cone, color, () => {
    crease(g, [[-20, top - 24], [0, top - 20, 20, top - 24]], 0.5)
    streak(g, [[-17, top - 16], [-0.54 * rx, y - 16]], WHITE, 5)
  })
  g.rect(-rx - 4, y - 6, 2 * rx + 8, 13, 5, C.steel, { lw: 5 })
  for (const u of [-0.7, -0.24, 0.24, 0.7]) g.circle(u * rx, y + 0.5, 2.2, WHITE, { lw: 0 })
}

export function pointedCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, bell, tin } = choices(spec, { color: RED, bell: false, tin: false })
  if (tin) return tinCap(g, head, color)
  const { rx, ry } = head
  const y = hemY(head) - 7 // higher than other hats: dwarfs have little face between cap and beard
  const top = -ry
  const tip: Point = [0.62 * rx, top - 70]

  const cone = outline(
    [-rx - 2, y + 5], [-0.84 * rx, top - 6, -0.44 * rx, top - 60, 0, top - 80], [0.36 * rx, top - 94, ...tip],
    [0.3 * rx, top - 72, 0.34 * rx, top - 56], [0.5 * rx, top - 24, 0.88 * rx, top, rx + 2, y + 5],
    [0.6 * rx, y - 7, -0.6 * rx, y - 7, -rx - 2, y + 5],
  )
  shaded(g, cone, color, () => {
    crease(g, [[-rx, y - 7], [-0.6 * rx, y - 19, 0.6 * rx, y - 19, rx, y - 7]], 0.25)
    crease(g, [[0.34 * rx, top - 54], [0.2 * rx, top - 54, 0.1 * rx, top - 60]], 0.25)
  })
  if (bell) jingleBell(g, tip[0] + 3, tip[1] + 5)
}

export function jesterHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, color2, band } = choices(spec, { color: RED, color2: C.yellow, band: C.purple })
  const { rx, ry } = head
  const y = hemY(head)
  const top = -ry

  g.mirror(0, side => {
    const point = outline(
      [0, y - 6], [0, top - 14], [0.3 * rx, top - 56, rx + 34, top - 60, rx + 38, top + 14],
      [rx + 22, top - 12, 0.8 * rx, top - 14, 0.92 * rx, y - 6],
    )
    g.path(point, side < 0 ? color : color2)
    crease(g, [[0.62 * rx, top + 4], [0.66 * rx, top - 14, 0.9 * rx, top - 19]], 0.2)
    jingleBell(g, rx + 38, top + 22)
  })
  g.rect(-rx - 3, y - 19, 2 * rx + 6, 19, 9, band)
  jingleBell(g, 0, top - 24)
}

export function robinHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, feather } = choices(spec, { color: C.forest, feather: RED })
  const { rx, ry } = head
  const y = hemY(head)
  const top = -ry

  const cap = outline(
    [-0.94 * rx, y - 6], [-0.8 * rx, top - 10, -0.2 * rx, top - 32],
    [0.1 * rx, top - 34, 0.7 * rx, top + 2, rx + 30, y - 2],
  )
  shaded(g, cap, color, () => crease(g, [[-0.16 * rx, top - 26], [0.06 * rx, top - 18, 0.16 * rx, top - 4]]))
  featherAt(g, -0.36 * rx, top + 16, 72, feather, { rot: -0.62 })

  const turnUp = outline(
    [-rx - 2, y + 6], [-rx - 10, y - 28],
    [-0.2 * rx, y - 22, rx + 36, y - 1], [0.3 * rx, y + 1, -0.5 * rx, y - 5, -rx - 2, y + 6],
  )
  g.path(turnUp, darker(color, 0.16), { lw: 6 })
}

export function bearskin(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, strap, lift } = choices(spec, { color: BLACK, strap: GOLD, lift: 0 })
  const { rx, ry } = head
  const y = hemY(head) - 2
  const top = -ry - 66
  const w = 0.94 * rx
  const step = (y - top - 36) / 4

  chinStrap(g, { ...head, y: head.y + lift }, strap, lift)
  const shaggySide = [1, 2, 3, 4].flatMap((i): Step[] => {
    const down = top + 36 + i * step
    return [[w + 3, down - step / 2, w + 4, down + 3], [w - 1, down]]
  })
  const shaggyHem = [3, 2, 1, 0].map((i): Step => [((i + 0.5) * w) / 4, y + 5, (i * w) / 4, y - 2])
  const fur = symmetric([0, top], [0.6 * w, top, w - 2, top + 12, w - 1, top + 36], ...shaggySide, ...shaggyHem)
  shaded(g, fur, color)
  for (const [u, down] of [[-0.5, 24], [0.1, 16], [0.52, 34], [-0.14, 44], [-0.62, 58], [0.3, 64], [-0.26, 72]])
    streak(g, [[u * w, top + down], [u * w + 3 * u, top + down + 9]], strandColor(color), 2.5)
}
