// The cap of hair that most hair styles have in front, the fringes that it ends in, and hair ties.
import type { Ctx, Point } from '../../../../core/util'
import type { Pen } from '../../../kit'
import { headEdge, type ToonHead, type ToonSpec } from '../../rig'
import { C, HAIR } from './colors'
import { rad } from './shapes'

/** Continues the path across the forehead, from the viewer's right temple to the left one. */
export type Fringe = (ctx: Ctx, right: Point, left: Point) => void

type FringeOf = (head: ToonHead) => Fringe

interface CapOptions {
  /** How far the hair stands off the head. */
  puff?: number
  /** The temples' places on the head's edge, in degrees: left and right. */
  from?: number
  to?: number
}

/** Hair over the top of the head, from one temple to the other. */
export function hairCap(
  g: Pen,
  head: ToonHead,
  color: string,
  fringe: Fringe,
  { puff = 5, from = 197, to = 343 }: CapOptions = {},
) {
  const { ctx } = g
  ctx.beginPath()
  ctx.ellipse(head.x, head.y, head.rx + puff, head.ry + puff, 0, rad(from), rad(to))
  fringe(ctx, headEdge(head, to, puff), headEdge(head, from, puff))
  ctx.closePath()
  g.paint(color)
}

/**
 * The same cap with a line along the fringe only, for styles whose back already outlines the head:
 * two lines side by side would look like one thick one.
 */
function softCap(g: Pen, head: ToonHead, color: string, fringe: Fringe, options: CapOptions = {}) {
  const { puff = 5, from = 197, to = 343 } = options
  const { ctx } = g
  const right = headEdge(head, to, puff)
  const left = headEdge(head, from, puff)
  ctx.beginPath()
  ctx.ellipse(head.x, head.y, head.rx + puff, head.ry + puff, 0, rad(from), rad(to))
  fringe(ctx, right, left)
  ctx.closePath()
  g.paint(color, { lw: 0 })
  ctx.beginPath()
  ctx.moveTo(...right)
  fringe(ctx, right, left)
  g.paint()
}

/** They end above the brows, so that every mood shows. */
export const FRINGES = {
  bangs:
    ({ x, y, rx, ry }) =>
    (ctx, _right, left) =>
      ctx.bezierCurveTo(x + 0.95 * rx, y - 0.48 * ry, x - 0.95 * rx, y - 0.48 * ry, ...left),
  high:
    ({ x, y, ry }) =>
    (ctx, _right, left) =>
      ctx.quadraticCurveTo(x, y - 0.9 * ry, ...left),
  side:
    ({ x, y, rx, ry }) =>
    (ctx, _right, left) =>
      ctx.bezierCurveTo(x + 0.5 * rx, y - 0.92 * ry, x - 0.5 * rx, y - 0.36 * ry, ...left),
  part:
    ({ x, y, rx, ry }) =>
    (ctx, _right, left) => {
      ctx.quadraticCurveTo(x + 0.5 * rx, y - 0.4 * ry, x, y - 0.74 * ry)
      ctx.quadraticCurveTo(x - 0.5 * rx, y - 0.4 * ry, ...left)
    },
  spiky:
    ({ y, ry }) =>
    (ctx, right, left) => {
      for (let i = 1; i <= 5; i++) {
        const x = right[0] + ((left[0] - right[0]) * i) / 5
        ctx.lineTo(x + (right[0] - left[0]) / 10, y - 0.76 * ry)
        ctx.lineTo(x, i < 5 ? y - 0.46 * ry : left[1])
      }
    },
  curly:
    ({ y, ry }) =>
    (ctx, right, left) => {
      const step = (left[0] - right[0]) / 5
      for (let i = 0; i < 5; i++) {
        const end = i < 4 ? y - 0.62 * ry : left[1]
        ctx.quadraticCurveTo(right[0] + step * (i + 0.5), y - 0.26 * ry, right[0] + step * (i + 1), end)
      }
    },
} satisfies Record<string, FringeOf>

export const hairColor = (spec: ToonSpec) => spec.hair?.color || HAIR.brown

/** The light on the crown, which all hair has in the same place. */
export function gloss(g: Pen, { x, y, rx, ry }: ToonHead) {
  g.shine(x - 0.4 * rx, y - 0.84 * ry, 11, 4, -0.42, 0.32)
}

const frontOf =
  (draw: typeof hairCap) =>
  (fringe: keyof typeof FRINGES | FringeOf, options?: CapOptions) =>
  (g: Pen, head: ToonHead, spec: ToonSpec) => {
    const shape = typeof fringe === 'string' ? FRINGES[fringe] : fringe
    draw(g, head, hairColor(spec), shape(head), options)
    gloss(g, head)
  }

/** A style's whole `front`, glossy and in the character's hair colour: `front: cap('side')`. */
export const cap = frontOf(hairCap)

/** The same with `softCap`. A style whose back falls over the ears also sets `overEars`. */
export const soft = frontOf(softCap)

export function hairTie(g: Pen, x: number, y: number, spec: ToonSpec, r = 7) {
  g.circle(x, y, r, spec.hair?.tie || C.pink, { lw: 4 })
}
