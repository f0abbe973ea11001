// What is carried at court: the orb, a goblet, the crown on its cushion, the jester's puppet, the herald's
// trumpet and a hunting horn.
import { TAU } from '../../../../core/numbers'
import { darker, INK, type Pen } from '../../../kit'
import { choicesOf, chosen, type PartChoice, SHEET_W } from '../../rig'
import { jewel } from '../everyday/heads/crowns'
import { BOLD, FLAT, grooves, shadow, shaft, streak } from '../kit/grips'
import {
  BROWN, C, type CoatOfArms, CREAM, GOLD, type HeldThing, paintCharge, paintField, patterned, puff, RED, SKIN,
  sparkleAt, upright, WHITE,
} from '../kit'
import { VELVET } from './materials'

export function orb(g: Pen, item: PartChoice) {
  const { color, band, gem } = chosen(item, { color: GOLD, band: VELVET, gem: C.sky })
  g.rect(-3.5, -26, 7, 10, 1, color, { lw: 3 })
  g.poly([[0, -42], [7.5, -33], [0, -24], [-7.5, -33]], gem, { lw: 3.5 })
  patterned(g, ctx => ctx.arc(0, 0, 19, 0, TAU), color, () => {
    streak(g, 'M-20 -2 Q0 5 20 -2 M0 1 V-20', band, 6)
    for (const [x, y] of [[-10, 0.6], [0, 1.5], [10, 0.6]]) g.circle(x, y, 1.5, WHITE, FLAT)
    g.shine(-9.5, -9, 4.5, 2.4, -0.8, 0.8)
  }, { lw: 4.5 })
}

export function goblet(g: Pen, item: PartChoice) {
  const { color, shine } = chosen(item, { color: GOLD, shine: false })
  g.path('M-3.5 -24 H3.5 V8 Q6 14 14 17 V20 H-14 V17 Q-6 14 -3.5 8Z', color, { lw: 3.5 })
  g.ellipse(0, -15, 6.5, 4, color, { lw: 3 })
  patterned(g, 'M-18 -54 H18 C19 -10 -19 -10 -18 -54Z', color, () => {
    shadow(g, 'M11 -54 Q12 -28 0 -20 H20 V-54Z')
  }, { lw: 4.5 })
  g.ellipse(0, -54, 18, 5, darker(color, 0.2), { lw: 3.5 })
  jewel(g, -6, -38, 4, RED)
  jewel(g, 6, -38, 4, C.sky)
  if (shine) for (const [x, y, r] of [[22, -68, 10], [-8, -73, 7]]) sparkleAt(g, x, y, r, undefined, 2.2)
}

export function cushion(g: Pen, item: PartChoice) {
  const { color, crown, gem } = chosen(item, { color: C.purple, crown: GOLD, gem: RED })
  g.mirror(0, () => g.path('M39 2 L44 20 H33Z', GOLD, { lw: 3 })) // tassels
  patterned(g, 'M-40 0 Q-38 -15 0 -15 Q38 -15 40 0 Q38 15 0 15 Q-38 15 -40 0Z', color, () => {
    streak(g, 'M-40 -1 Q0 9 40 -1', GOLD, 3)
  }, BOLD)

  const points = 'M-20 -10 L-25 -44 L-16 -30 L-11.5 -39 L-7 -30 L0 -52 L7 -30 L11.5 -39 L16 -30 L25 -44 L20 -10Z'
  g.path(points, crown, { lw: 3.5 })
  for (const [x, y] of [[-25, -45], [0, -53], [25, -45]]) jewel(g, x, y, 4.2, gem)
  g.rect(-22, -20, 44, 12, 4, crown, { lw: 3.5 })
  for (const x of [-12, 0, 12]) g.circle(x, -14, x ? 2.6 : 3.4, x ? RED : C.sky, { lw: 1.2 })
}

/** Its head is larger than life, so that the face shows on a small sticker. */
export function marotte(g: Pen, item: PartChoice) {
  const { color, color2, stick } = chosen(item, { color: RED, color2: GOLD, stick: BROWN })
  shaft(g, 8, 16, -50, stick)
  puff(g, [[-11, -46, 7], [11, -46, 7], [0, -43, 7.5]], WHITE, { lw: 3.5 })

  g.circle(0, -62, 15, SKIN[1], { lw: 4 })
  g.mirror(0, side => {
    g.path('M0 -70 V-79 C6 -97 26 -96 29 -79 Q18 -84 15 -66 Q8 -70 0 -70Z', side < 0 ? color : color2, { lw: 3.5 })
    g.circle(29, -75, 4.2, GOLD, { lw: 2.5 })
    g.circle(5.5, -62.5, 2.2, INK, FLAT)
  })
  streak(g, 'M-5.5 -56.5 Q0 -50.5 5.5 -56.5', INK, 2.2)
}

export function curvedHorn(g: Pen, item: PartChoice) {
  const { color, cord, band } = chosen(item, { color: CREAM, cord: RED, band: GOLD })
  g.limb([[2, 4], [44, 34], [40, -34]], 2.8, cord, { lw: 1.8 })
  patterned(g, 'M-5 13 C-10 -26 12 -54 48 -58 L52 -33 C22 -34 4 -18 3 13Z', color, () => {
    for (const across of ['M0 -36 L18 -18', 'M28 -58 L35 -28']) {
      streak(g, across, INK, 9)
      streak(g, across, band, 5.5)
    }
  }, { lw: 4.5 })
  g.ellipse(50, -45.5, 5.5, 12.5, darker(color, 0.24), { lw: 4, rot: -0.16 })
  g.rect(-6.5, 11, 11, 6, 2.5, darker(color, 0.24), { lw: 3 }) // mouthpiece
}

/** It hangs straight down from a tube that runs through the origin along (ux, uy). */
function trumpetBanner(g: Pen, ux: number, uy: number, arms: CoatOfArms) {
  const [dx, dy] = [30 * ux, 30 * uy]
  const [w, h] = [Math.abs(dx), Math.abs(dy)]
  const cloth = `M${-dx} ${-dy} L${dx} ${dy} v64 L0 56 L${-dx} ${64 - dy}Z`
  patterned(g, cloth, arms.color || RED, () => paintField(g, -w, -h, 2 * w, 2 * h + 64, arms), { lw: 4 })
  paintCharge(g, 0, 34, Math.min(16, w - 2), arms, 2.5)
}

const TRUMPET_LENGTH = 112

/** Towards the head or a near edge it points more steeply. */
export const trumpet: HeldThing = (g, x, y, side, _spec, _m, item, hand) => {
  const color = item.color || GOLD
  const room = (side < 0 ? x : SHEET_W - x) - 22
  const angle = Math.min(side === hand ? 0.72 : 0.5, Math.asin(Math.min(1, room / TRUMPET_LENGTH)))
  const [ux, uy] = [side * Math.sin(angle), -Math.cos(angle)]

  const { banner } = item
  const arms = (typeof banner === 'string' ? { color: banner } : choicesOf(banner as PartChoice)) as CoatOfArms
  if (banner !== false) g.at(x + 62 * ux, y + 62 * uy, () => trumpetBanner(g, ux, uy, arms))

  upright(g, x, y, side, angle, () => {
    g.path(`M-4 14 V-88 Q-5 -104 -17 ${-TRUMPET_LENGTH} H17 Q5 -104 4 -88 V14Z`, color, { lw: 3.5 })
    g.ellipse(0, -TRUMPET_LENGTH, 17, 4, darker(color, 0.2), { lw: 3.5 })
    g.rect(-6.5, 12, 13, 6, 3, color, { lw: 3 })
    grooves(g, 'M-4 -32 H4 M-4 -90 H4', 2.5, 0.6)
  })
}
