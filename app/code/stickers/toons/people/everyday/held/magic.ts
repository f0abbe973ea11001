// What fairies, wizards, genies and conjurers work their magic with.
import { TAU } from '../../../../../core/numbers'
import { darker, INK, lighter, type Pen } from '../../../../kit'
import { chosen, type PartChoice } from '../../../rig'
import {
  BLACK, BROWN, C, drawEmblem, GOLD, type HeldThing, PINK, patterned, pole, poleX, RED, ring, SIDES, sparkleAt,
  WHITE,
} from '../../kit'
import { BOLD, FLAT, shadow, streak } from '../../kit/grips'

export function starWand(g: Pen, item: PartChoice) {
  const { color, star } = chosen(item, { color: BROWN, star: GOLD })
  g.limb([[-5, 10], [26, -50]], 6, color, { lw: 4.5 })
  g.star(30, -60, 17, 7.5, 5, star, { lw: 4.5 })
}

function crystal(g: Pen, color: string) {
  patterned(g, 'M0 -34 L13 -12 L0 8 L-13 -12 Z', color, () => {
    g.path('M0 -34 V-9 L-13 -12 Z', lighter(color, 0.45), FLAT)
    g.path('M0 8 V-9 L13 -12 Z', darker(color, 0.2), FLAT)
  }, { lw: 4.5 })
}

export const magicStaff: HeldThing = (g, x, y, s, _spec, m, item) => {
  const { color, top, gem } = chosen(item, { color: BROWN, top: 'moon', gem: '' })
  const px = poleX(x, y, s, m)
  g.at(px, pole(g, px, y, m, 80, 8, color), () => {
    if (top === 'crystal') crystal(g, gem || C.pink)
    else if (top === 'snowflake') iceStar(g, gem || GOLD)
    else drawEmblem(g, top, top === 'moon' ? 7 : 0, -16, 19, gem || GOLD, 4.5)
    sparkleAt(g, 20, -34, 7, undefined, 2.5)
  })
}

/** The snowflake emblem has no outline, and alone it would melt into the sky. */
function iceStar(g: Pen, color: string) {
  g.star(0, -16, 24, 16, 6, C.blue, { lw: 4 })
  drawEmblem(g, 'snowflake', 0, -16, 18, color)
}

export function magicLamp(g: Pen, item: PartChoice) {
  const color = item.color || GOLD
  g.path('M14 -6 Q26 -4 33 -17 L41 -17 Q34 6 14 9 Z', color, { lw: 4 })
  ring(g, -22, -2, 8, 9, color, 4)
  g.path('M-5 10 L-13 20 H13 L5 10 Z', color, { lw: 4 })
  patterned(g, ctx => ctx.ellipse(0, 0, 22, 13, 0, 0, TAU), color, () => {
    shadow(g, 'M-24 1 Q0 10 24 1 V15 H-24 Z')
  }, { lw: 4.5 })
  g.circle(0, -22, 4, color, { lw: 3 })
  g.path('M-10 -11 Q0 -26 10 -11 Z', color, { lw: 3.5 }) // lid
  g.shine(-9, -4, 6, 2.5, -0.3, 0.7)
}

export function crystalBall(g: Pen, item: PartChoice) {
  const color = item.color || C.lilac
  g.path('M-13 16 H13 L18 28 H-18 Z', GOLD, { lw: 4.5 })
  patterned(g, ctx => ctx.arc(0, 0, 21, 0, TAU), color, () => {
    g.path('M-22 4 C-10 -4 -4 16 8 10 S16 -6 22 -6 V22 H-22 Z', darker(color, 0.16), FLAT) // mist
  }, BOLD)
  g.shine(-8, -9, 7, 4, -0.7, 0.7)
  sparkleAt(g, 7, 3, 7, WHITE, 0)
}

export function potion(g: Pen, item: PartChoice) {
  const color = item.color || C.pink
  patterned(g, 'M-5.5 -52 V-38 A17 17 0 1 0 5.5 -38 V-52 Z', 'rgba(225,246,255,0.85)', () => {
    g.path('M-18 -24 Q-9 -29 0 -24 T18 -24 V0 H-18 Z', color, FLAT)
    for (const [x, y, r] of [[6, -17, 2.6], [-4, -13, 1.8]]) g.shine(x, y, r, r, 0, 0.7)
    g.circle(3, -31, 2, color, FLAT)
    g.shine(-9, -28, 4.5, 2, -1, 0.9)
  }, { lw: 4.5 })
  g.rect(-7, -60, 14, 10, 3, BROWN, { lw: 3.5 })
}

export function rabbitHat(g: Pen, item: PartChoice) {
  const color = item.color || BLACK
  for (const s of SIDES) {
    g.ellipse(7 * s, -58, 6, 14, WHITE, { lw: 3.5, rot: 0.22 * s })
    g.ellipse(7 * s, -58, 2, 8, PINK, { lw: 0, rot: 0.22 * s })
  }
  g.ellipse(0, -36, 14.5, 13, WHITE, { lw: 4 })
  for (const s of SIDES) g.circle(5.5 * s, -39, 2.1, INK, FLAT)
  g.ellipse(0, -34, 2.6, 2, '#ff7aa8', FLAT)

  patterned(g, 'M-17 -24 H17 L18 6 Q0 10 -18 6 Z', color, () => {
    g.rect(-19, -20, 38, 7, 0, RED, FLAT)
    streak(g, 'M-11 -8 V1', WHITE, 2.5, 0.35)
  }, { lw: 4.5 })
  g.rect(-26, -28, 52, 8, 4, color, { lw: 4 })
}

export function cards(g: Pen) {
  for (const [rot, pip, color] of [[-0.5, 'diamond', RED], [0, 'heart', RED], [0.5, 'diamond', INK]] as const)
    g.at(0, 0, () => {
      g.rect(-11, -50, 22, 38, 4, WHITE, { lw: 3.5 })
      drawEmblem(g, pip, 0, -37, 6.5, color, 0)
    }, { rot })
}
