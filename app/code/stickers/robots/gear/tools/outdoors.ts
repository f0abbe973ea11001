// What gardeners, farmers, fishers, lifeguards and explorers take outside.
import { darker, INK, type Pen } from '../../../kit'
import { traceBand } from '../../../things/kit/outlines'
import {
  around, BLUE, FLAT, halfOval, ORANGE, PINK, polar, RED, RUBBER, SILVER, STEEL, shaped, taper, WHITE, YELLOW,
} from '../../parts/pieces'
import { BRASS, type Grip, hanging, hoop, LEAF, stick, WATER, WOOD } from './handles'

export function wateringCan(g: Pen, grip: Grip) {
  hanging(g, grip, () => {
    g.limb([[-14, 8], [-12, -9], [12, -9], [14, 8]], 5, darker(BLUE, 0.1), { lw: 3.6 })
    stick(g, [16, 30], [40, 4], BLUE, 7)
    g.ellipse(43, 0, 9.5, 5.6, darker(BLUE, 0.12), { lw: 3.6, rot: 0.8 })
    g.rect(-20, 4, 40, 34, 8, BLUE)
    for (const [x, y] of [[52, 12], [46, 24], [57, 26]]) g.circle(x, y, 3, WATER, { lw: 2.2 })
  })
}

export function flowerPot(g: Pen) {
  g.at(6, -20, () => {
    g.limb([[0, -10], [2, -36]], 4.5, LEAF, { lw: 3 })
    g.ellipse(-9, -21, 9, 4.8, LEAF, { lw: 3, rot: 0.5 })
    for (const angle of around(6, 0)) g.circle(...polar(2, -46, 11, angle), 7.6, PINK, { lw: 2.8 })
    g.circle(2, -46, 7.6, YELLOW, { lw: 2.8 })
    g.poly(taper(0, -6, 16, 18, 11), '#d9774a')
    g.rect(-20, -13, 40, 10, 3, '#e58a5a', { lw: 4 })
  })
}

export function basket(g: Pen, grip: Grip) {
  hanging(g, grip, () => {
    g.limb([[-21, 16], [-17, -8], [17, -8], [21, 16]], 5, '#b5803c', { lw: 3.6 })
    g.circle(-10, 12, 9.5, RED, { lw: 3.6 })
    g.circle(9, 10, 9.5, ORANGE, { lw: 3.6 })
    g.ellipse(-5, 2, 5.5, 3, LEAF, { lw: 2.6, rot: -0.5 })
    g.poly(taper(0, 15, 26, 44, 19), '#d9a55a')
    for (const y of [24, 34]) g.line([[-22, y], [22, y]], INK, 2.4, { alpha: 0.4 })
  })
}

export function carrot(g: Pen) {
  g.at(0, 0, () => {
    for (const rot of [-0.55, 0.55, 0]) g.at(0, -44, () => g.ellipse(0, -15, 5.5, 15, LEAF, { lw: 3.2 }), { rot })
    g.path('M-13 -40 C-13 -52 13 -52 13 -40 Q11 -6 0 28 Q-11 -6 -13 -40Z', ORANGE, { lw: 4.5 })
    g.path('M-11 -35 H-3 M11 -27 H3 M-9 -19 H-3', null, { lw: 2, alpha: 0.45 })
  }, { rot: 0.3 })
}

export function rod(g: Pen) {
  g.limb([[-5, 14], [40, -80]], 4.5, WOOD, { lw: 3.4 })
  g.circle(16, -24, 6.5, STEEL, { lw: 3 }) // reel, above the hand
  g.line([[40, -80], [43, -34]], INK, 2.2)
  g.at(43, -20, () => {
    g.poly([[0, 8], [-9, 22], [9, 22]], BLUE, { lw: 3.4 })
    g.ellipse(0, 0, 9.5, 14, BLUE, { lw: 3.6 })
    g.circle(3, -6, 1.9, INK, FLAT)
  })
}

/** The bag hangs beside the stick, from a rim at its tip. */
export function net(g: Pen) {
  stick(g, [-4, 14], [10, -52])
  g.at(32, -56, () => {
    shaped(g, halfOval(0, 0, 20, -42), 'rgba(255, 255, 255, 0.6)', () => {
      // Three cords down and one across, with thinner ones between them.
      const cord = (x: number, width: number, alpha: number) =>
        g.line([[x, 0], [0.9 * x, 20], [0.4 * x, 44]], INK, width, { alpha, smooth: true })
      const across = (y: number, width: number, alpha: number) =>
        g.line([[-22, y - 3], [0, y + 3], [22, y - 3]], INK, width, { alpha, smooth: true })
      for (const x of [-15, -5, 5, 15]) cord(x, 1.2, 0.3)
      for (const y of [10, 30]) across(y, 1.2, 0.3)
      for (const x of [-10, 0, 10]) cord(x, 2.2, 0.65)
      across(20, 2.2, 0.65)
    }, { lw: 3.2 })
    hoop(g, 0, 0, 22, 7, STEEL, 0, 3.4)
  })
}

/** Held at its side, so that one can see through it. */
export function lifebelt(g: Pen, { floor }: Grip) {
  const y = Math.min(6, floor - 29)
  shaped(g, ctx => traceBand(ctx, 26, y, 13, 29), WHITE, () => {
    for (const rot of around(4, Math.PI / 4)) g.at(26, y, () => g.rect(10, -8, 24, 16, 0, RED, { lw: 3 }), { rot })
  }, { lw: 4.5 })
}

export function beachFlag(g: Pen) {
  stick(g, [0, 14], [0, -68], SILVER, 5)
  g.rect(3, -68, 44, 16, 2, RED, { lw: 4 })
  g.rect(3, -52, 44, 16, 2, YELLOW, { lw: 4 })
}

export function telescope(g: Pen) {
  g.at(0, 0, () => {
    g.rect(-5.5, -20, 11, 32, 2, BRASS, { lw: 4.5 })
    g.rect(-8, -44, 16, 28, 2, YELLOW, { lw: 4.5 })
    g.rect(-10.5, -68, 21, 28, 3, BRASS, { lw: 4.5 })
    g.ellipse(0, -68, 10.5, 4.2, '#bfe9ff', { lw: 3.4 })
  }, { rot: 0.8 })
}

export function lantern(g: Pen, grip: Grip) {
  hanging(g, grip, () => {
    hoop(g, 0, 1, 7.5, 7.5, STEEL, 0, 3)
    g.rect(-11.5, 12, 23, 27, 4, grip.off ? '#dfe6ee' : '#ffe566', { lw: 4.5 })
    if (!grip.off) g.blob([[-4, 32], [0, 20], [4, 32]], ORANGE, { lw: 0, tension: 0.8 })
    g.poly(taper(0, 5, 7, 13, 13), RUBBER, { lw: 4 })
    g.rect(-13.5, 37, 27, 8, 3, RUBBER, { lw: 4 })
  })
}
