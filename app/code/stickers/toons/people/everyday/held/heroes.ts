// The arms of sea kings, archers, knights and pirates, and the horse of those who play at being them.
import { darker, INK, lighter, type Pen } from '../../../../kit'
import { bodyColor, chosen, handAt, type PartChoice } from '../../../rig'
import {
  BROWN, CREAM, drawEmblem, GOLD, type HeldThing, nearFace, outward, patterned, pole, poleX, prongs, puff, RED, raise,
  SILVER, WHITE,
} from '../../kit'
import { FLAT, grooves, STEEL, shadow, shaft, streak, WOOD } from '../../kit/grips'

export const trident: HeldThing = (g, x, y, s, _spec, m, item) => {
  const color = item.color || GOLD
  const px = poleX(x, y, s, m)
  const top = pole(g, px, y, m, 78, 7, color) - 8
  prongs(g, px, top, 19, 40, color)
  for (const [dx, up] of [[-19, 25], [0, 40], [19, 25]])
    g.path('M0 -11 L7.5 4 L0 2 L-7.5 4 Z', color, { lw: 3.5, x: px + dx, y: top - up }) // barbs
}

export const archerBow: HeldThing = (g, x, y, s, _spec, m, item) => {
  const { color, grip } = chosen(item, { color: BROWN, grip: RED })
  outward(g, x, y - raise(y, m, 62), s, () => {
    const wood = 'M-19 -60 Q-21 -50 -12 -42 C11 -22 11 22 -12 42 Q-21 50 -19 60'
    g.limb([[-21, -56], [-21, 56]], 2.5, CREAM, { lw: 1 })
    streak(g, wood, INK, 15)
    streak(g, wood, color, 8)
    streak(g, wood, lighter(color, 0.45), 3) // or it would be lost against a dark sleeve
    g.rect(-2, -13, 12, 26, 4, grip, { lw: 3.5 })
  })
}

/** With a golden arrow on its string, which the other hand has drawn to the chin. */
export const drawnBow: HeldThing = (g, x, y, side, spec, m) => {
  const [fistX, fistY] = handAt(m, -side, 'chin')
  const drawn = -Math.hypot(x - fistX, y - fistY)
  const wood = 'M-27 -62 Q-25 -50 -15 -42 C7 -22 7 22 -15 42 Q-25 50 -27 62'
  g.at(x, y, () => {
    g.line([[-27, -60], [drawn, 0], [-27, 60]], INK, 5)
    g.line([[-27, -60], [drawn, 0], [-27, 60]], CREAM, 2.5)
    streak(g, wood, INK, 16)
    streak(g, wood, '#c9722e', 9)
    g.limb([[drawn, 0], [38, 0]], 7.5, GOLD, { lw: 3.5 })
    g.path('M66 0 L31 -16 L38 0 L31 16 Z', GOLD, { lw: 4 })
    g.circle(drawn, 0, 0.8 * m.hand, spec.outfit?.gloves || bodyColor(spec), { lw: 4 })
  }, { rot: Math.atan2(y - fistY, x - fistX) })
}

function roundShield(g: Pen, item: PartChoice) {
  const { color, rim } = chosen(item, { color: RED, rim: STEEL })
  g.circle(0, 0, 31, rim)
  g.circle(0, 0, 22, color, { lw: 4 })
  const rivet = () => g.circle(0, 25.7, 1.5, lighter(rim, 0.6), FLAT)
  for (let i = 0; i < 8; i++) g.at(0, 0, rivet, { rot: (i * Math.PI) / 4 })
  g.shine(-9, -12, 7, 3, -0.6, 0.35)
  g.circle(0, 0, 7, rim, { lw: 3.5 })
}

function pointedShield(g: Pen, item: PartChoice) {
  const { color, color2, emblem, ink } = chosen(item, { color: RED, color2: '', emblem: 'star', ink: GOLD })
  patterned(g, 'M-27 -32 H27 V2 Q24 28 0 40 Q-24 28 -27 2 Z', color, () => {
    if (color2) g.rect(0, -40, 40, 90, 0, color2, FLAT)
    streak(g, 'M-20 -6 V-25 H-6', WHITE, 2.5, 0.4)
  })
  if (emblem !== 'none') drawEmblem(g, emblem, 0, -7, 15, ink, 3)
}

/** At the face it is lowered to the side. Otherwise it sits high: the fingers hide no emblem or boss. */
export const shield: HeldThing = (g, x, y, s, _spec, m, item) => {
  const round = item.shape === 'round'
  const [out, down] = nearFace(x, y, m) ? [34, 24] : [6, round ? -16 : -19]
  const lift = raise(y, m, down + (round ? 31 : 40))
  g.at(x + s * out, y + down - lift, () => (round ? roundShield : pointedShield)(g, item))
}

export function cutlass(g: Pen, item: PartChoice) {
  const blade = 'M-6 -10 C-10 -44 -8 -76 16 -94 Q13 -82 17 -72 C8 -54 6 -34 6 -10 Z'
  patterned(g, blade, item.color || SILVER, () => {
    shadow(g, 'M1 -10 C-1 -44 2 -70 16 -94 H22 V-10 Z')
  }, { lw: 4.5 })
  shaft(g, 10, 22, -8, BROWN)
  g.limb([[-13, -11], [4, -11], [16, -6], [18, 8], [5, 19]], 4.5, GOLD, { lw: 3.2 }) // guard, round the knuckles
}

function horseHead(g: Pen, item: PartChoice) {
  const { color, mane, reins } = chosen(item, { color: '#c98d52', mane: '#5a3520', reins: RED })
  puff(g, [[-13, 2, 8], [-14, -11, 9], [-7, -22, 9]], mane, { lw: 4 })
  g.path('M-3 -22 Q-4 -33 1 -38 Q8 -31 8 -22 Z', color, { lw: 3.5 }) // ear

  const head = 'M-11 14 C-13 -6 -10 -26 5 -26 C16 -26 24 -14 34 -6 C41 1 35 12 26 10 C20 9 15 5 11 3 L11 14 Z'
  patterned(g, head, color, () => {
    g.ellipse(33, 3, 11, 13, lighter(color, 0.4), FLAT)
    streak(g, 'M26 -13 L19 8 M22 -2 L1 -7 L-1 -26', reins, 3)
  }, { lw: 4.5 })
  g.circle(11, -14, 2.8, INK, FLAT)
  g.circle(10.2, -15, 0.9, WHITE, FLAT)
  g.circle(32, -1, 1.6, darker(color, 0.6), FLAT)
  grooves(g, 'M26 5 Q29 7 32 6', 1.5, 0.6)
  streak(g, 'M21 2 Q18 26 2 22', reins, 3)
}

export const hobbyHorse: HeldThing = (g, x, y, s, _spec, m, item) => {
  const px = poleX(x, y, s, m)
  outward(g, px, pole(g, px, y, m, 44, 7, WOOD) - 8, s, () => horseHead(g, item))
}
