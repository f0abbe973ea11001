// For going out: things to fish, climb and spy with, and sticks to walk with.
import { darker, INK, type Pen } from '../../../../kit'
import { chosen, type PartChoice, SHEET_W } from '../../../rig'
import {
  BLACK, BROWN, C, drawEmblem, GOLD, groundFor, type HeldThing, nearFace, outward, patterned, poleX, RED, ring,
  stickX, WHITE,
} from '../../kit'
import { BOLD, FLAT, grooves, STEEL, shadow, shaft, streak, WOOD } from '../../kit/grips'

export const fishingRod: HeldThing = (g, x, y, s, _spec, m, item) => {
  const { color, fish } = chosen(item, { color: BROWN, fish: C.sky })
  const hook = Math.min(-34, m.ground - 24 - y)
  outward(g, x, y, s, () => {
    streak(g, `M33 -104 L36 ${hook}`, INK, 2)
    g.at(36, hook + 12, () => drawEmblem(g, 'fish', 0, 0, 19, fish, 3.5), { rot: -1.4 })
    g.limb([[-4, 14], [8, -66], [33, -104]], 4.5, color, { lw: 3.5 })
    g.circle(3, -16, 6.5, STEEL, { lw: 3 }) // reel
    g.circle(3, -16, 1.8, INK, FLAT)
  })
}

/** Taken off to greet somebody, and held by its brim. */
export function strawHat(g: Pen, item: PartChoice) {
  const { color, band } = chosen(item, { color: C.straw, band: RED })
  g.at(22, -14, () => {
    g.ellipse(0, 0, 46, 14, darker(color, 0.06), BOLD)
    g.path('M-25 0 C-26 -26 -20 -38 0 -38 C20 -38 26 -26 25 0 Q0 10 -25 0Z', color, BOLD)
    g.path('M-24.5 -12 Q0 -2 24.5 -12 L25 0 Q0 10 -25 0Z', band, { lw: 3.5 })
  }, { rot: 0.3 })
}

export function telescope(g: Pen, item: PartChoice) {
  const { color, body } = chosen(item, { color: GOLD, body: BROWN })
  g.rect(-6, -64, 12, 26, 2, color, { lw: 4 })
  g.rect(-7.5, -68, 15, 6, 2.5, color, { lw: 3.5 }) // eyepiece
  g.rect(-8, -44, 16, 28, 2, color, { lw: 4 })
  streak(g, 'M-2.5 -38 V-26 M-1.5 -57 V-49', WHITE, 2, 0.65)
  g.rect(-10, -20, 20, 36, 3, body, { lw: 4 })
  for (const y of [-22, 13]) g.rect(-11.5, y, 23, 7, 2.5, color, { lw: 3.5 })
}

/** Its bag streams out behind the hoop. */
export function net(g: Pen, item: PartChoice) {
  shaft(g, 8, 16, -58, WOOD)
  patterned(g, 'M0 -97 C16 -96 34 -80 37 -58 C36 -48 14 -52 0 -58 Z', 'rgba(255,255,255,0.75)', () => {
    const mesh = [-36, -27, -18, -9, 0, 9, 18, 27, 36].map(x => `M${x} -98 l50 50 M${x + 40} -98 l-50 50`)
    grooves(g, mesh.join(' '), 1.3)
  }, { lw: 3 })
  ring(g, 0, -77, 9, 20, item.color || C.green, 4)
}

export function rope(g: Pen, item: PartChoice, side: number) {
  const color = item.color || '#d9b877'
  for (const [x, rx, ry] of [[-4, 14, 24], [9, 14, 23]]) {
    ring(g, side * x, 2, rx, ry, color, 5.5)
    g.ctx.setLineDash([1, 6])
    g.ellipse(side * x, 2, rx, ry, null, { lw: 2, alpha: 0.35 }) // its twist
    g.ctx.setLineDash([])
  }
  g.limb([[side * 12, 12], [side * 22, 24], [side * 20, 36]], 4, color, { lw: 3 }) // the end
}

export const closedUmbrella: HeldThing = (g, x, y, s, _spec, m, item) => {
  const tip = groundFor(y, m) - 5 - y
  outward(g, poleX(x, y, s, m), y, s, () => {
    g.limb([[0, tip], [0, tip - 10]], 2.5, STEEL, { lw: 2.5 })
    g.limb([[0, 14], [0, -4], [1, -16], [10, -22], [18, -17], [19, -9]], 5.5, BROWN, { lw: 3.5 })
    const canopy = `M0 8 L-6 14 L-14 10 Q-11 ${0.6 * tip} -2 ${tip - 8} H2 Q11 ${0.6 * tip} 14 10 L6 14 Z`
    patterned(g, canopy, item.color || RED, () => {
      shadow(g, `M6 10 L0 ${tip} H16 V10 Z`)
      grooves(g, `M-5 15 L0 ${tip - 10}`, 2, 0.4)
      streak(g, `M-14 ${0.42 * tip} l28 5`, WHITE, 3, 0.8) // strap
    }, BOLD)
  })
}

/** Its crook curls towards the body, but away from the face. */
export const walkingStick: HeldThing = (g, x, y, s, _spec, m, item) => {
  const foot = groundFor(y, m) - 5 - y
  outward(g, poleX(x, y, s, m), y, nearFace(x, y, m) ? -s : s, () => {
    const stick = `M0 ${foot} V-12 A10.5 10.5 0 0 0 -21 -12 V-8`
    g.path(stick, null, { lw: 14.5 })
    streak(g, stick, item.color || BROWN, 6.5)
    streak(g, 'M-16 -21 Q-10 -25 -4 -21', WHITE, 1.6, 0.45)
  })
}

export const whiteCane: HeldThing = (g, x, y, s, _spec, m) => {
  const floor = groundFor(y, m)
  const top = Math.min(y - 14, floor - 90)
  const sx = stickX(x, y, s, m)
  const length = floor - 5 - top
  const reach = Math.min(0.42 * length, (s < 0 ? sx : SHEET_W - sx) - 12) // it feels the way ahead
  const along = (down: number) => [sx + (reach * s * down) / length, top + down] as const
  g.limb([along(0), along(length)], 5, WHITE, { lw: 3.5 })
  g.line([along(length - 19), along(length)], RED, 5)
  g.limb([along(-4), along(33)], 7, BLACK, { lw: 3 })
}
