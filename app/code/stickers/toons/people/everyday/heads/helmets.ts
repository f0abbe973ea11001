// Hard things on heads: for building, fighting fires, riding, space, knights and Vikings.
import { TAU } from '../../../../../core/numbers'
import { darker, INK, lighter, type Pen, type Tracer } from '../../../../kit'
import type { ToonHead, ToonSpec } from '../../../rig'
import { BLACK, C, choices, CREAM, GOLD, hairColor, patterned, RED, rad, SILVER, shellHat, WHITE } from '../../kit'
import { roundCrown } from './caps'
import { crease, hemY, outline, shaded, symmetric, unlessOff, withOpening } from '../../kit/fitting'

const glint = (g: Pen, { rx, ry }: ToonHead) => g.shine(-0.6 * rx, -0.86 * ry, 9, 3.5, -0.8, 0.5)

export function hardhat(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, lamp } = choices(spec, { color: C.yellow, lamp: false })
  const { rx, ry } = head
  const y = hemY(head)
  const top = -ry - 17

  shaded(g, roundCrown(rx, y - 6, top), color)
  glint(g, head)
  g.rect(-11, top - 6, 22, y - top - 2, [9, 9, 0, 0], lighter(color, 0.2), { lw: 5 })
  g.rect(-rx - 13, y - 13, 2 * rx + 26, 13, 7, color)
  if (!lamp) return

  g.circle(0, y - 28, 13, C.steel, { lw: 5 })
  g.circle(0, y - 28, 7.5, '#fff6b8', { lw: 0 })
}

export function fireHelmetBack(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const neckGuard = symmetric(
    [0, -0.6 * ry], [rx + 4, -0.5 * ry], [rx + 14, 0, rx + 24, 0.36 * ry], [rx, 0.7 * ry, 0, 0.7 * ry],
  )
  g.path(neckGuard, darker(choices(spec, { color: RED }).color, 0.24))
}

export function fireHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, badge } = choices(spec, { color: RED, badge: GOLD })
  const { rx, ry } = head
  const y = hemY(head)
  const top = -ry - 20

  shaded(g, roundCrown(rx, y - 2, top), color)
  glint(g, head)
  g.rect(-9, top - 9, 18, 34, 8, lighter(color, 0.14), { lw: 5.5 }) // comb

  const brim = symmetric(
    [0, y - 13], [0.8 * rx, y - 13, rx + 4, y - 8, rx + 16, y + 8], [rx + 16, y + 15, rx + 8, y + 12],
    [0.8 * rx, y, 0, y - 1],
  )
  g.path(brim, darker(color, 0.12), { lw: 6 })

  g.path(symmetric([0, y - 42], [8, y - 37, 17, y - 38], [19, y - 14, 0, y - 4]), badge, { lw: 4.5 })
  g.star(0, y - 24, 9.5, 4.2, 5, color, { lw: 0 })
}

export function bikeHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  shellHat(g, head, spec.hat, { color: choices(spec, { color: C.sky }).color, vents: true })
}

export function ridingHat(g: Pen, head: ToonHead, spec: ToonSpec) {
  shellHat(g, head, spec.hat, { color: choices(spec, { color: BLACK }).color, peak: true, button: true })
  g.shine(-0.44 * head.rx, -0.92 * head.ry, 10, 3.5, -0.55, 0.25)
}

export function skateHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  // Holes or a stripe, or it would look like a bowl of coloured hair.
  const { color, stripe } = choices(spec, { color: C.orange, stripe: '' })
  shellHat(g, head, spec.hat, { color, vents: !stripe })
  glint(g, head)
}

export function spaceHelmetBack(g: Pen, { rx, ry }: ToonHead) {
  g.ellipse(0, -6, rx + 22, ry + 20, 'rgba(176,226,255,0.6)')
}

export function spaceHelmet(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: SILVER })
  g.ellipse(0, -6, rx + 22, ry + 20, 'rgba(255,255,255,0.14)')
  for (const [from, to] of [[205, 246], [256, 262]]) {
    const gleam: Tracer = ctx => ctx.ellipse(0, -6, rx + 10, ry + 9, 0, rad(from), rad(to))
    g.path(gleam, null, { ink: WHITE, lw: 6, alpha: 0.8 })
  }

  const w = 0.8 * rx
  const collar = symmetric(
    [0, ry + 3], [0.6 * w, ry + 3, w, ry - 7], [w + 9, ry, w + 1, ry + 10], [0.6 * w, ry + 20, 0, ry + 20],
  )
  g.path(collar, color, { lw: 6 })
}

/** It hides the hair, all but a `fringe` under the visor. */
export function knightHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, fringe } = choices(spec, { color: '#c9d2de', fringe: false })
  const plume = unlessOff(spec, 'plume', RED)
  const { rx, ry } = head
  const top = -ry
  const y = hemY(head)

  if (plume) {
    const feathers = outline(
      [-6, top - 6], [-22, top - 40, 2, top - 60, 26, top - 54], [46, top - 50, 58, top - 32, 54, top - 12],
      [44, top - 16, 40, top - 26], [38, top - 12, 26, top - 26], [16, top - 22, 8, top - 4],
    )
    g.path(feathers, plume, { lw: 6 })
    crease(g, [[0, top - 18], [0, top - 48, 34, top - 40]], 0.3, 2.5)
  }

  const shell: Tracer = ctx => ctx.ellipse(0, -1, rx + 14, ry + 13, 0, 0, TAU)
  const opening = symmetric(
    [0, y - 4], [0.8 * rx, y - 4],
    [0.8 * rx, 0.3 * ry], [0.8 * rx, 0.76 * ry, 0.4 * rx, 0.9 * ry, 0, 0.92 * ry],
  )
  if (fringe) {
    const locks = outline(
      [-0.86 * rx, y - 8], [0.86 * rx, y - 8], [0.84 * rx, -0.06 * ry], [0.74 * rx, -0.2 * ry, 0.62 * rx, y + 11],
      [0.5 * rx, y + 13, 0.36 * rx, y + 2], [0, y + 13, -0.5 * rx, y + 10],
      [-0.74 * rx, -0.2 * ry, -0.84 * rx, -0.02 * ry],
    )
    g.path(locks, hairColor(spec), { lw: 4.5 })
  }
  patterned(g, withOpening(g, shell, opening), color, () => {
    g.mirror(0, () => {
      for (const [u, v] of [[1.02, 0.14], [0.9, 0.58]])
        g.circle(u * rx, v * ry, 2.6, INK, { lw: 0, alpha: 0.4 })
    })
  })

  const visor = symmetric(
    [0, y - 33], [0.6 * rx, y - 28, rx + 2, y - 9], [rx + 7, y + 2, rx - 3, y + 5], [0.5 * rx, y - 3, 0, y - 1],
  )
  shaded(g, visor, lighter(color, 0.3), null, { lw: 6 })
  g.mirror(0, () => {
    crease(g, [[0.13 * rx, y - 23], [0.13 * rx, y - 10]], 0.7, 4)
    crease(g, [[0.4 * rx, y - 20], [0.4 * rx, y - 9]], 0.7, 4)
    g.circle(rx - 3, y - 3, 6, darker(color, 0.14), { lw: 3.5 })
  })
}

export function vikingHelmet(g: Pen, head: ToonHead, spec: ToonSpec, turn = 0) {
  const { color, horn } = choices(spec, { color: C.grey, horn: CREAM })
  const { rx, ry } = head
  const y = hemY(head)
  const top = -ry
  const iron = darker(color, 0.12)

  g.mirror(0, () => {
    const curved = outline(
      [0.66 * rx, top + 4], [rx + 10, top + 2, rx + 18, top - 12, rx + 14, top - 38],
      [rx + 46, top - 12, rx + 32, top + 24, 0.86 * rx, top + 27],
    )
    g.path(curved, horn, { lw: 6 })
    crease(g, [[rx + 3, top + 1], [rx + 11, top + 8, rx + 11, top + 17]], 0.25, 2.5)
  })

  shaded(g, roundCrown(rx, y - 6, top - 16), color, () => g.rect(-7, top - 20, 14, ry, 0, iron, { lw: 3.5 }))
  glint(g, head)

  g.path(symmetric([0, y - 4], [5, y - 4], [6, y + 25], [0, y + 30]), iron, { x: turn, lw: 4.5 })
  g.rect(-rx - 6, y - 15, 2 * rx + 12, 15, 7, iron, { lw: 6 })
  for (const u of [-0.6, 0, 0.6]) g.circle(u * rx, y - 7.5, 3.4, GOLD, { lw: 0 })
}
