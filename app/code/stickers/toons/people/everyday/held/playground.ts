// What is flown, waved, twirled and ridden in the park, and the gamepad for when it rains.
import { type Point, TAU } from '../../../../../core/util'
import { INK, lighter, type Pen } from '../../../../kit'
import { chosen, type PartChoice } from '../../../rig'
import {
  BLACK, BROWN, type Bump, bowAt, bumps, C, GOLD, type HeldThing, nearFace, patterned, RED, raise, upright,
  WHITE,
} from '../../kit'
import { BOLD, colorsOf, FLAT, grooves, shadow, shaft, streak } from './grips'

/** It stands on end beside the hand. */
export const skateboard: HeldThing = (g, x, y, s, _spec, m, item) => {
  const { color, wheels, stripe } = chosen(item, { color: RED, wheels: GOLD, stripe: WHITE })
  upright(g, x + s * (nearFace(x, y, m) ? 32 : 15), y - raise(y, m, 56), s, 0.12, () => {
    for (const axle of [-34, 30]) g.rect(-22, axle - 6, 44, 12, 4, wheels, { lw: 3.5 })
    patterned(g, ctx => ctx.roundRect(-13, -54, 26, 108, 13), color, () => {
      g.rect(-13, -7, 26, 14, 0, stripe, FLAT)
      streak(g, 'M-13 -13 H13 M-13 13 H13', stripe, 2.5)
    }, BOLD)
    for (const by of [-38, -30, 26, 34])
      for (const bx of [-4, 4]) g.circle(bx, by, 1.4, INK, { lw: 0, alpha: 0.55 }) // bolts
  })
}

/** It flies above the head, wherever the hand is: that only holds the string. */
export const kite: HeldThing = (g, x, y, s, _spec, m, item) => {
  const { color, color2, tail } = chosen(item, { color: RED, color2: GOLD, tail: GOLD })
  const kx = m.cx + 100 * s
  const ky = Math.max(44, m.head.y - m.head.ry - 22)
  g.line([[x, y], [(x + kx) / 2 - 8 * s, (y + ky) / 2 + 30], [kx - 4 * s, ky + 26]], INK, 2.5, { smooth: true })

  g.at(kx, ky, () => {
    g.line([[0, 30], [12 * s, 50], [6 * s, 68], [18 * s, 80]], INK, 2.5, { smooth: true })
    bowAt(g, 12 * s, 50, 17, tail, { lw: 2.5, rot: -0.2 * s })
    bowAt(g, 7 * s, 69, 17, tail, { lw: 2.5, rot: -0.4 * s })

    patterned(g, 'M0 -34 L25 -4 L0 32 L-25 -4 Z', color, () => {
      g.path('M0 -4 V-38 L29 -4 Z M0 -4 V36 L-29 -4 Z', color2, FLAT)
      grooves(g, 'M0 -34 V32 M-25 -4 H25', 2, 0.5)
    }, BOLD)
  })
}

/** At the face it is pushed out and down, as far as the fist stays in it. */
export const pompom: HeldThing = (g, x, y, s, _spec, m, item) => {
  const color = item.color || RED
  const aside = nearFace(x, y, m) ? 14 : 0
  const around = (angle: number, r: number): Point => [r * Math.cos(angle), r * Math.sin(angle)]
  g.at(x + s * aside, y - 4 + aside, () => {
    const fluff = Array.from({ length: 9 }, (_, i): Bump => [...around((i * TAU) / 9, 17), 9])
    bumps(g, [[0, 0, 15], ...fluff], color, BOLD)
    for (let i = 0; i < 9; i++) {
      const angle = (i * TAU) / 9
      const strand = [around(angle - 0.3, 7), around(angle - 0.2, 14), around(angle, 20)]
      g.line(strand, lighter(color, i > 5 ? 0.5 : 0.26), 3, { smooth: true })
    }
  })
}

export function ribbon(g: Pen, item: PartChoice) {
  const twirl: Point[] = [[14, -40], [36, -62], [12, -82], [38, -100], [16, -122]]
  g.limb(twirl, 6.5, item.color || C.pink, { lw: 2.75 })
  g.limb([[-4, 10], [14, -40]], 4, WHITE, { lw: 3 })
}

export function jugglingBalls(g: Pen, item: PartChoice, side: number) {
  const colors = colorsOf(item, [RED, GOLD, C.sky])
  for (const [i, [x, y]] of [[5, -32], [15, -62], [-3, -90]].entries()) {
    g.circle(side * x, y, 10.5, colors[i % colors.length], { lw: 4 })
    g.shine(side * x - 3, y - 4, 3.4, 2.2, -0.6, 0.6)
  }
}

export function pennant(g: Pen, item: PartChoice) {
  g.limb([[0, 16], [0, -92]], 6, BROWN, { lw: 4.5 })
  const flag = 'M3 -93 C20 -99 36 -80 57 -81 C42 -66 24 -70 3 -56 Z'
  patterned(g, flag, item.color || RED, () => shadow(g, 'M22 -96 Q30 -78 24 -60 H34 Q38 -76 32 -96 Z'), BOLD)
}

export function megaphone(g: Pen, item: PartChoice) {
  shaft(g, 10, 12, -8, BLACK)
  patterned(g, 'M-8 -8 Q-11 -36 -25 -56 H25 Q11 -36 8 -8 Z', item.color || RED, () => {
    streak(g, 'M-16 -25 Q0 -21 16 -25', WHITE, 4)
    shadow(g, 'M3 -6 Q5 -36 14 -58 H28 V-6 Z')
  }, BOLD)
  g.ellipse(0, -57, 27, 8, WHITE, { lw: 4 })
  g.ellipse(0, -58, 18, 3, INK, { lw: 0, alpha: 0.45 })
}

export function controller(g: Pen, item: PartChoice) {
  const body = 'M-17 -15 H17 C28 -15 31 0 31 10 C31 20 22 21 17 13 L13 7 H-13 L-17 13 C-22 21 -31 20 -31 10'
  g.path(`${body} C-31 0 -28 -15 -17 -15 Z`, item.color || BLACK, BOLD)
  streak(g, 'M-22 -3 H-11 M-16.5 -8.5 V2.5', WHITE, 4)
  streak(g, 'M-3 -8 H3', WHITE, 2.5, 0.5)
  g.circle(20, -6, 3.4, RED, FLAT)
  g.circle(14, 0, 3.4, GOLD, FLAT)
}
