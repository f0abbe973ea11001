// What gardeners, farmers, fishers, lifeguards and explorers take outside.
import { darker, INK, type Pen } from '../../../kit'
import { traceBand } from '../../../things/kit/outlines'
import {
  around, BARE, BLUE, dome, ORANGE, PINK, polar, RED, RUBBER, SILVER, STEEL, shaped, taper, WHITE, YELLOW,
} from '../../parts/pieces'
import { BRASS, type Grip, hoop, LEAF, stick, WATER, WOOD } from './handles'

export function wateringCan(g: Pen) {
  g.limb([[-14, 8], [-12, -9], [12, -9], [14, 8]], 5, darker(BLUE, 0.1), { lw: 3.6 })
  stick(g, [16, 30], [40, 4], BLUE, 7)
  g.ellipse(43, 0, 9.5, 5.6, darker(BLUE, 0.12), { lw: 3.6, rot: 0.8 })
  g.rect(-20, 4, 40, 34, 8, BLUE)
  for (const [x, y] of [[52, 12], [46, 24], [57, 26]]) g.circle(x, y, 3, WATER, { lw: 2.2 })
}

export function flowerPot(g: Pen) {
  g.limb([[0, -10], [2, -42]], 4.5, LEAF, { lw: 3.4 })
  g.ellipse(-9, -24, 9, 4.8, LEAF, { lw: 3.2, rot: 0.5 })
  for (const angle of around(6, 0)) g.circle(...polar(2, -52, 11, angle), 7.6, PINK, { lw: 3.2 })
  g.circle(2, -52, 7.6, YELLOW, { lw: 3.2 })
  g.poly(taper(0, -6, 16, 18, 11), '#d9774a')
  g.rect(-20, -13, 40, 10, 3, '#e58a5a', { lw: 4 })
}

export function basket(g: Pen) {
  g.limb([[-21, 16], [-17, -8], [17, -8], [21, 16]], 5, '#b5803c', { lw: 3.6 })
  g.circle(-10, 12, 9.5, RED, { lw: 3.6 })
  g.circle(9, 10, 9.5, ORANGE, { lw: 3.6 })
  g.ellipse(-5, 2, 5.5, 3, LEAF, { lw: 2.6, rot: -0.5 })
  g.poly(taper(0, 15, 26, 44, 19), '#d9a55a')
  for (const y of [24, 34]) g.line([[-22, y], [22, y]], INK, 2.4, { alpha: 0.4 })
}

export function carrot(g: Pen) {
  g.at(0, 0, () => {
    g.poly([[-12, -42], [12, -42], [0, 20]], ORANGE, { lw: 4.5 })
    g.blob([[-4, -42], [-17, -66], [0, -55], [15, -68], [5, -42]], LEAF, { lw: 4, tension: 0.6 })
  }, { rot: 0.3 })
}

export function rod(g: Pen) {
  g.limb([[-5, 14], [40, -80]], 4.5, WOOD, { lw: 3.4 })
  g.circle(3, -10, 5, STEEL, { lw: 3 })
  g.line([[40, -80], [43, -34]], INK, 2.2)
  g.at(43, -20, () => {
    g.poly([[0, 8], [-9, 22], [9, 22]], BLUE, { lw: 3.4 })
    g.ellipse(0, 0, 9.5, 14, BLUE, { lw: 3.6 })
    g.circle(3, -6, 1.9, INK, BARE)
  })
}

export function net(g: Pen) {
  stick(g, [-4, 14], [10, -34])
  g.at(16, -50, () => {
    dome(g, 0, 0, 20, -30, 'rgba(255, 255, 255, 0.6)', { lw: 3.2 })
    for (const x of [-8, 0, 8]) g.line([[x, 0], [0.6 * x, 27]], INK, 1.8, { alpha: 0.45 })
    g.line([[-17, 13], [17, 13]], INK, 1.8, { alpha: 0.45 })
    hoop(g, 0, 0, 21, 7, STEEL, 0, 3.4)
  })
}

export function lifebelt(g: Pen) {
  shaped(g, ctx => traceBand(ctx, 6, 6, 13, 29), WHITE, () => {
    for (const rot of around(4, Math.PI / 4)) g.at(6, 6, () => g.rect(10, -8, 24, 16, 0, RED, { lw: 3 }), { rot })
  }, { lw: 5 })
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

export function lantern(g: Pen, { off }: Grip) {
  hoop(g, 0, 1, 7.5, 7.5, STEEL, 0, 3)
  g.rect(-11.5, 12, 23, 27, 4, off ? '#dfe6ee' : '#ffe566', { lw: 4.5 })
  if (!off) g.blob([[-4, 32], [0, 20], [4, 32]], ORANGE, { lw: 0, tension: 0.8 })
  g.poly(taper(0, 5, 7, 13, 13), RUBBER, { lw: 4 })
  g.rect(-13.5, 37, 27, 8, 3, RUBBER, { lw: 4 })
}
