// What doctors, posties, teachers, librarians, scientists, detectives and photographers have with them.
import type { Point } from '../../../../core/points'
import { darker, INK, type Pen } from '../../../kit'
import {
  BLUE, CREAM, cut, FLAT, GREEN, GREY, PINK, panel, RED, RUBBER, STEEL, taper, WHITE, wash, YELLOW,
} from '../../parts/pieces'
import { BRASS, carried, DARK_WOOD, type Grip, hanging, IRON, ROSE, stick } from './handles'

const GLASS = '#e9f8ff'
const LIME = '#9be22d'
const BEAM = '#fff27a'
const EDGE = { lw: 4.5 }

export function bag(g: Pen, grip: Grip) {
  hanging(g, grip, () => {
    g.limb([[-13, 12], [-11, -6], [11, -6], [13, 12]], 5, DARK_WOOD, { lw: 3.6 })
    g.rect(-27, 6, 54, 37, 8, WHITE)
    g.rect(-3.6, 13, 7.2, 23, 1, GREEN, FLAT)
    g.rect(-11.5, 20.9, 23, 7.2, 1, GREEN, FLAT)
  })
}

export function thermometer(g: Pen) {
  g.at(5, -26, () => {
    g.rect(-6.5, -54, 13, 58, 6.5, WHITE, EDGE)
    g.circle(0, 8, 10.5, RED, EDGE)
    g.rect(-2.4, -30, 4.8, 36, 2, RED, FLAT)
    for (const y of [-44, -36]) g.line([[1, y], [5, y]], INK, 2, { alpha: 0.6 })
  }, { rot: 0.16 })
}

export function letter(g: Pen) {
  g.at(8, -26, () => {
    g.rect(-25, -17, 50, 34, 4, WHITE)
    g.line([[-24, -15], [0, 4], [24, -15]], INK, 3.4)
    g.heart(0, 7, 12, RED, FLAT)
  }, { rot: -0.14 })
}

export function parcel(g: Pen) {
  carried(g, () => {
    panel(g, -23, -36, 46, 40, 5, BRASS, () => {
      g.line([[0, -36], [0, 4]], '#fff1b8', 4.5)
      g.line([[-23, -16], [23, -16]], '#fff1b8', 4.5)
    })
  })
}

/** Seen a little from below, for without its pages it would be any blue box. */
export function book(g: Pen) {
  g.at(10, -32, () => {
    g.poly([[5, 22], [9, 19], [12, 37], [8.5, 34], [5, 38]], RED, { lw: 2 }) // its ribbon
    g.path('M-22 16 V24 Q-22 31 -15 31 H23 V18Z', darker(BLUE, 0.2), { lw: 3.6 })
    g.path('M-16 18 V22 Q-16 26 -12 26 H20 V18Z', WHITE, { lw: 2.2 })
    g.path('M-16 -29 H20 Q23 -29 23 -26 V20 H-16 Q-22 20 -22 26 V-23 Q-22 -29 -16 -29Z', BLUE, { lw: 4 })
    g.line([[-13, -28], [-13, 19]], INK, 2.2, { alpha: 0.5 })
    g.rect(-7, -20, 24, 16, 3, WHITE, { lw: 2.8 })
    g.line([[-2, -14.5], [12, -14.5]], GREY, 2.2)
    g.line([[0, -9.5], [10, -9.5]], GREY, 2.2)
  }, { rot: 0.12 })
}

export function books(g: Pen) {
  carried(g, () => {
    for (const [color, x, y, w] of [[RED, -24, -17, 48], [BLUE, -21, -32, 44], [YELLOW, -23, -47, 46]] as const) {
      g.rect(x, y, w, 15, 3, color, EDGE)
      g.rect(x + w - 13, y + 3, 9, 9, 1, WHITE, FLAT)
    }
  })
}

export function pencil(g: Pen) {
  g.at(0, 0, () => {
    g.rect(-7.5, 18, 15, 13, 5, ROSE, EDGE)
    g.rect(-7.5, -46, 15, 64, 2, YELLOW, EDGE)
    g.line([[0, -44], [0, 12]], INK, 1.6, { alpha: 0.3 })
    g.rect(-7.5, 14, 15, 7, 0, STEEL, { lw: 3 })
    g.poly([[-7.5, -46], [7.5, -46], [0, -66]], '#f6c9a0', EDGE)
    g.poly([[-2.8, -58], [2.8, -58], [0, -66]], INK, FLAT)
  }, { rot: 0.22 })
}

export function flask(g: Pen) {
  const glass: Point[] = [[-6.5, -52], [6.5, -52], [6.5, -32], [22, 0], [-22, 0], [-6.5, -32]]
  g.at(3, -9, () => {
    cut(g, glass, GLASS, () => g.rect(-22, -18, 44, 18, 0, LIME, FLAT), EDGE)
    g.rect(-9, -56, 18, 7, 3, GLASS, { lw: 3.6 })
    g.circle(2, -66, 4.4, LIME, { lw: 2.6 })
    g.circle(-6, -77, 3.2, LIME, { lw: 2.4 })
  })
}

export function testTube(g: Pen) {
  g.at(3, -14, () => {
    g.rect(-7.5, -52, 15, 60, 7.5, GLASS, EDGE)
    g.rect(-4.6, -24, 9.2, 29, 4.6, PINK, FLAT)
    g.rect(-9.5, -56, 19, 7, 3, GLASS, { lw: 3.4 })
    g.circle(3, -64, 3.6, PINK, { lw: 2.4 })
  }, { rot: 0.28 })
}

export function magnifier(g: Pen) {
  stick(g, [-4, 14], [5, -16], RUBBER, 7)
  g.circle(11, -40, 23, YELLOW)
  g.circle(11, -40, 15.5, '#cfefff', { lw: 3.6 })
  g.shine(5, -46, 5, 3, -0.6, 0.8)
}

export function torch(g: Pen, { off }: Grip) {
  g.at(4, -6, () => {
    if (!off) g.poly(taper(0, -88, 27, -36, 9), BEAM, wash(0.65))
    g.rect(-7.5, -22, 15, 36, 4, RED, EDGE)
    g.poly(taper(0, -37, 12.5, -22, 7.5), STEEL, EDGE)
    g.ellipse(0, -37, 12.5, 4.2, off ? GREY : CREAM, { lw: 3.4 })
  }, { rot: 0.6 })
}

export function camera(g: Pen) {
  carried(g, () => {
    g.rect(-13, -39, 22, 11, 3, IRON, { lw: 4 })
    g.rect(-25, -31, 50, 35, 7, IRON)
    g.circle(0, -13, 12.5, RUBBER, { lw: 4 })
    g.circle(0, -13, 6.5, '#8fdcff', { lw: 3 })
    g.rect(10, -27, 10, 6.5, 2, BEAM, { lw: 2.6 })
  })
}
