// What painters, cleaners, builders, mechanics and firefighters work with.
import { INK, type Pen } from '../../../kit'
import { BARE, BLUE, GREY, PINK, RED, RUBBER, SILVER, STEEL, taper, YELLOW } from '../../parts/pieces'
import { type Grip, hoop, ROSE, stick, WATER } from './handles'

const DROP = { lw: 2.6 }

export function brush(g: Pen) {
  stick(g, [-4, 14], [7, -28])
  g.limb([[7, -28], [10, -40]], 10, STEEL, { lw: 4, cap: 'butt' })
  g.blob([[3, -40], [17, -38], [21, -54], [15, -68], [6, -54]], BLUE, { tension: 0.7 })
  g.circle(24, -30, 3.4, BLUE, DROP)
}

export function roller(g: Pen) {
  stick(g, [0, 14], [4, -40])
  g.rect(-26, -62, 60, 22, 10, PINK)
  for (const x of [-17, 25]) g.line([[x, -60], [x, -42]], INK, 2.6, { alpha: 0.45 })
  g.circle(-18, -34, 3.4, PINK, DROP)
}

/** It rests on the ground where it can reach it. */
export function mop(g: Pen, { floor }: Grip) {
  const bottom = Math.min(floor - 2, 100)
  stick(g, [-4, -60], [12, bottom - 22])
  for (let i = -3; i <= 3; i++) g.limb([[12 + 3 * i, bottom - 20], [12 + 7.5 * i, bottom - 3]], 5, SILVER, { lw: 3 })
  g.rect(-2, bottom - 27, 28, 10, 3, BLUE, { lw: 3.6 })
}

export function duster(g: Pen) {
  stick(g, [-3, 14], [6, -24])
  g.star(10, -46, 26, 18, 9, ROSE, { lw: 4.5, rot: 0.2 })
  g.star(10, -46, 12, 8, 7, '#ffc9de', BARE)
}

export function hammer(g: Pen) {
  stick(g, [-3, 14], [6, -38])
  g.at(7, -46, () => {
    g.rect(-21, -9, 42, 19, 4, GREY)
    g.rect(8, -9, 13, 19, 3, '#8795a6', { lw: 3.4 })
  }, { rot: 0.14 })
}

export function spanner(g: Pen) {
  stick(g, [-3, 14], [6, -34], STEEL, 7)
  g.at(7, -40, () => g.mirror(0, () => g.limb([[4, 5], [15, -8], [7, -21]], 6.5, STEEL, { lw: 4 })), { rot: 0.18 })
}

export function oilCan(g: Pen) {
  hoop(g, -15, -14, 8, 10, STEEL, 0, 3.4)
  g.limb([[3, -28], [10, -46], [34, -54]], 4.5, STEEL, { lw: 3.4 })
  g.poly(taper(0, -30, 11, 0, 17), RED)
  g.circle(36, -42, 4, RUBBER, DROP)
}

export function hose(g: Pen, { floor, off }: Grip) {
  const low = Math.min(60, floor - 8)
  g.limb([[-34, low], [-8, low / 2 + 4], [0, 2]], 8, RED, { lw: 4 })
  g.at(0, 0, () => {
    g.poly(taper(0, -24, 10, 4, 6.5), YELLOW, { lw: 4.5 })
    if (off) return
    for (const [x, y, r] of [[0, -36, 5], [-9, -50, 4], [8, -54, 4.4], [0, -68, 3.6]]) g.circle(x, y, r, WATER, DROP)
  }, { rot: 0.6 })
}

export function bucket(g: Pen) {
  g.limb([[-17, 14], [-14, -4], [14, -4], [17, 14]], 3.6, STEEL, { lw: 3.2 })
  g.poly(taper(0, 9, 22, 44, 15), RED)
  g.ellipse(0, 10, 21, 5.4, '#9fe3ff', { lw: 3.6 })
}
