// What painters, cleaners, builders, mechanics and firefighters work with.
import { TAU } from '../../../../core/numbers'
import { INK, type Pen, type Tracer } from '../../../kit'
import { joined, tube } from '../../../things/kit/shapes'
import { BLUE, GREY, PINK, polar, RED, RUBBER, SILVER, STEEL, taper, WHITE, YELLOW } from '../../parts/pieces'
import { carried, type Grip, hanging, hoop, ROSE, stick, WATER } from './handles'

const DROP = { lw: 2.6 }

export function brush(g: Pen) {
  stick(g, [-4, 14], [7, -28])
  g.limb([[7, -28], [10, -40]], 10, STEEL, { lw: 4, cap: 'butt' })
  g.blob([[3, -40], [17, -38], [21, -54], [15, -68], [6, -54]], BLUE, { tension: 0.7 })
  g.circle(24, -30, 3.4, BLUE, DROP)
}

export function roller(g: Pen) {
  tube(g, 'M2 -16 L3 -30 H36 Q41 -30 41 -35 V-47 Q41 -52 36 -52 H30', 3, STEEL, 2.4)
  stick(g, [0, 14], [2, -18])
  g.rect(-20, -63, 54, 22, 8, PINK)
  for (const x of [-12, 26]) g.line([[x, -61], [x, -43]], INK, 2.2, { alpha: 0.45 })
  g.line([[-5, -56], [17, -56]], WHITE, 3, { alpha: 0.5 })
  g.circle(-13, -32, 3.4, PINK, DROP)
}

/** It rests on the ground where it can reach it. */
export function mop(g: Pen, { floor }: Grip) {
  const bottom = Math.min(floor - 2, 100)
  stick(g, [-4, -60], [12, bottom - 22])
  for (let i = -3; i <= 3; i++) g.limb([[12 + 3 * i, bottom - 20], [12 + 7.5 * i, bottom - 3]], 5, SILVER, { lw: 3 })
  g.rect(-2, bottom - 27, 28, 10, 3, BLUE, { lw: 3.6 })
}

/** The turns of `count` feathers in a fan, from the outside in, so that the middle one lies on top. */
const fanned = (count: number, reach: number) =>
  Array.from({ length: count }, (_, i) => reach * ((2 * i) / (count - 1) - 1)).sort((a, b) => Math.abs(b) - Math.abs(a))

/** Nine feathers, and a paler tuft of seven in front of them. */
export function duster(g: Pen) {
  const plume = `M0 0 L-5 -16 L-3 -16 L-8 -29 L-5 -28 L-8 -42 L-4 -40 Q-5 -52 3 -58
    Q2 -48 6 -43 L3 -41 L7 -30 L4 -29 L5 -15Z`
  stick(g, [-4, 20], [6, -28])
  g.at(5, -22, () => {
    for (const rot of fanned(9, 0.86))
      g.at(0, 0, () => {
        g.path(plume, ROSE, { lw: 2.4 })
        g.path('M0 -8 Q-1 -28 0 -46', null, { lw: 1.4, alpha: 0.35 })
      }, { rot, sx: rot < 0 ? -1 : 1 })
    const tuft = fanned(7, 0.8)
    const feather = (rot: number): Tracer => ctx => ctx.ellipse(17 * Math.sin(rot), -17 * Math.cos(rot), 3.6, 15, rot, 0, TAU)
    joined(g, tuft.map(feather), '#ffc9de', { lw: 2.2 })
    for (const rot of tuft) g.line([polar(0, 0, 8, rot - TAU / 4), polar(0, 0, 27, rot - TAU / 4)], INK, 1.4, { alpha: 0.3 })
    g.rect(-6, -6, 12, 10, 2, STEEL, { lw: 3 })
  }, { rot: 0.24 })
}

export function hammer(g: Pen) {
  stick(g, [-3, 14], [6, -38])
  g.at(7, -46, () => {
    g.rect(-21, -9, 42, 19, 4, GREY)
    g.rect(8, -9, 13, 19, 3, '#8795a6', { lw: 3.4 })
  }, { rot: 0.14 })
}

export function spanner(g: Pen) {
  const jaw = 'M-6.5 -66 A17 17 0 1 0 6.5 -66 V-51 L0 -47 L-6.5 -51Z'
  g.at(0, 0, () => {
    joined(g, ['M-5 -38 H5 V20 A5 5 0 0 1 -5 20Z', jaw], STEEL, { lw: 3.4 })
    g.line([[0, -32], [0, -14]], GREY, 3)
  }, { rot: 0.2 })
}

export function oilCan(g: Pen) {
  carried(g, () => {
    hoop(g, -15, -14, 8, 10, STEEL, 0, 3.4)
    g.limb([[3, -28], [10, -46], [34, -54]], 4.5, STEEL, { lw: 3.4 })
    g.poly(taper(0, -30, 11, 0, 17), RED)
    g.circle(36, -42, 4, RUBBER, DROP)
  })
}

/** It runs from its reel, through the hand and straight into the nozzle. */
export function hose(g: Pen, { floor, off }: Grip) {
  const low = Math.min(60, floor - 7)
  tube(g, `M14 -20 L-7 10 C-21 30 -12 ${low} 12 ${low} H36`, 8, RED, 3)
  g.circle(36, low - 15, 20.5, RED, { lw: 3.4 })
  g.circle(36, low - 15, 13, null, { lw: 2.2 })
  g.circle(36, low - 15, 6, STEEL, { lw: 2.6 })
  g.at(13, -19, () => {
    g.poly(taper(0, -24, 10, -4, 6.5), YELLOW, { lw: 4 })
    g.rect(-8.5, -7, 17, 7, 2, STEEL, { lw: 3 }) // the coupling
    if (off) return
    for (const [x, y, r] of [[0, -39, 5.4], [-12, -49, 4.6], [11, -51, 5], [-1, -62, 4.4]])
      g.path(`M0 ${2 * r} L${-0.86 * r} ${r / 2} A${r} ${r} 0 1 1 ${0.86 * r} ${r / 2}Z`, WATER, { ...DROP, x, y })
  }, { rot: 0.6 })
}

export function bucket(g: Pen, grip: Grip) {
  hanging(g, grip, hand => {
    const top = Math.min(-4, hand + 3)
    g.limb([[-17, 14], [-13, top], [13, top], [17, 14]], 3.6, STEEL, { lw: 3.2 })
    g.poly(taper(0, 9, 22, 44, 15), RED)
    g.ellipse(0, 10, 21, 5.4, '#9fe3ff', { lw: 3.6 })
  })
}
