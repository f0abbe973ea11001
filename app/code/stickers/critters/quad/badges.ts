// The badges on the cloth of a knight's horse. Each is drawn about its middle, `s` pixels up and down.
import { type Point, scaled } from '../../../core/points'
import { darker, INK, type Pen } from '../../kit'
import { FLAT, rad, turn } from '../kit'
import type { Badge } from './settings'

const FINE = { lw: 2.6 }
const FINER = { lw: 2.4 }

export const BADGES: Record<Badge, (g: Pen, s: number, color: string) => void> = {
  fleur, tower, rose, lion, eagle,
}

function fleur(g: Pen, s: number, color: string) {
  const petal = (tension: number, points: readonly Point[]) =>
    g.blob(scaled(s, points), color, { ...FINE, tension })
  petal(0.6, [[0, -1], [0.28, -0.3], [0.14, 0.26], [-0.14, 0.26], [-0.28, -0.3]])
  g.mirror(0, () => {
    petal(0.7, [
      [0.14, 0.2], [0.34, -0.36], [0.74, -0.5], [0.92, -0.12], [0.7, 0.06], [0.5, -0.1], [0.32, 0.28],
    ])
    petal(0.7, [[0.12, 0.46], [0.5, 0.6], [0.5, 0.86], [0.2, 0.74]])
  })
  petal(0.6, [[0, 0.44], [0.15, 0.7], [0, 1], [-0.15, 0.7]])
  g.rect(-0.44 * s, 0.24 * s, 0.88 * s, 0.22 * s, 0.1 * s, color, FINE)
}

function tower(g: Pen, s: number, color: string) {
  const half: Point[] = [
    [0.16, -0.9], [0.16, -0.6], [0.34, -0.6], [0.34, -0.9],
    [0.66, -0.9], [0.66, -0.24], [0.5, -0.24], [0.5, 0.96],
  ]
  g.poly(scaled(s, [...half, ...half.map(([x, y]): Point => [-x, y]).reverse()]), color, FINE)
  g.rect(-0.17 * s, 0.34 * s, 0.34 * s, 0.62 * s, 0.17 * s, INK, { lw: 0, alpha: 0.7 })
}

function rose(g: Pen, s: number, color: string) {
  for (let i = 0; i < 5; i++) g.circle(...turn([0, -0.56 * s], rad(72 * i)), 0.44 * s, color, FINE)
  g.circle(0, 0, 0.3 * s, '#ffd23f', FINE)
}

function lion(g: Pen, s: number, color: string) {
  const mane = darker(color, 0.14)
  for (let i = 0; i < 10; i++) g.circle(...turn([0.68 * s, 0], rad(36 * i)), 0.3 * s, mane, FINE)
  g.circle(0, 0, 0.72 * s, mane, FLAT)

  g.mirror(0, () => g.circle(0.4 * s, -0.4 * s, 0.18 * s, color, FINER))
  g.circle(0, 0.04 * s, 0.5 * s, color, FINE)
  g.mirror(0, () => g.circle(0.18 * s, -0.06 * s, 0.065 * s, INK, FLAT))
  g.poly(scaled(s, [[-0.12, 0.14], [0.12, 0.14], [0, 0.28]]), INK, FLAT)
  g.line(scaled(s, [[-0.16, 0.38], [0, 0.3], [0.16, 0.38]]), INK, 2.2)
}

function eagle(g: Pen, s: number, color: string) {
  const tail: Point[] = [[-0.2, 0.4], [0.2, 0.4], [0.36, 0.98], [0, 0.86], [-0.36, 0.98]]
  const wing: Point[] = [
    [0.12, -0.14], [0.42, -0.62], [0.96, -0.78], [0.86, -0.46], [1.02, -0.3],
    [0.84, -0.12], [0.9, 0.04], [0.56, 0.12], [0.2, 0.3],
  ]
  g.poly(scaled(s, tail), color, FINE)
  g.mirror(0, () => {
    g.blob(scaled(s, wing), color, { ...FINE, tension: 0.5 })
    g.line(scaled(s, [[0.3, 0.2], [0.36, 0.62]]), INK, 2.6)
  })
  g.ellipse(0, 0.12 * s, 0.26 * s, 0.46 * s, color, FINE)

  g.circle(0, -0.5 * s, 0.22 * s, color, FINE)
  g.poly(scaled(s, [[-0.14, -0.65], [-0.54, -0.48], [-0.14, -0.35]]), color, FINER)
  g.circle(-0.06 * s, -0.54 * s, 0.05 * s, INK, FLAT)
}
