// The basic hair styles and hats, and the cap of hair that other packs put their own fringes on.
import { type Ctx, type Point, tracePoly } from '../../../core/util'
import { darker, HAIR_COLORS, lighter, type Pen } from '../../kit'
import { headEdge, type ToonHead } from '../rig/faces'
import { type Bump, bumps, rad } from '../people/kit'
import { choicesOf, type HairPart, type HatPart, type HeadPart, type ToonSpec } from '../rig/registry'

const SIDES = [-1, 1]

// ---------------------------------------------------------------- a cap of hair

/** Continues the path across the forehead, from the viewer's right temple to the left one. */
export type Fringe = (ctx: Ctx, right: Point, left: Point) => void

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
export function softCap(g: Pen, head: ToonHead, color: string, fringe: Fringe, options: CapOptions = {}) {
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
export const FRINGES: Record<string, (head: ToonHead) => Fringe> = {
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
}

// ---------------------------------------------------------------- hair

const hairColor = (spec: ToonSpec) => spec.hair?.color || HAIR_COLORS[2]

const gloss = (g: Pen, { x, y, rx, ry }: ToonHead) => g.shine(x - 0.4 * rx, y - 0.84 * ry, 11, 4, -0.42, 0.32)

const cap =
  (fringe: string, options?: CapOptions): NonNullable<HeadPart['front']> =>
  (g, head, spec) => {
    hairCap(g, head, hairColor(spec), FRINGES[fringe](head), options)
    gloss(g, head)
  }

const soft =
  (fringe: string, options?: CapOptions): NonNullable<HeadPart['front']> =>
  (g, head, spec) => {
    softCap(g, head, hairColor(spec), FRINGES[fringe](head), options)
    gloss(g, head)
  }

const hairTie = (g: Pen, x: number, y: number, spec: ToonSpec) =>
  g.circle(x, y, 7, spec.hair?.tie || '#ff4f9f', { lw: 4 })

export const hair: Record<string, HairPart> = {
  short: { front: cap('high') },
  bangs: { front: cap('bangs') },
  side: { front: cap('side') },
  spiky: { front: cap('spiky', { puff: 8 }) },
  curly: { front: cap('curly', { puff: 9 }) },
  part: { front: cap('part') },

  long: {
    back(g, { x, y, rx, ry }, spec) {
      g.rect(x - rx - 9, y - ry - 6, 2 * rx + 18, 2 * ry + 62, 58, hairColor(spec))
    },
    front: soft('part'),
    overEars: true,
  },

  bob: {
    back(g, { x, y, rx, ry }, spec) {
      g.rect(x - rx - 10, y - ry - 7, 2 * rx + 20, 2 * ry + 16, 50, hairColor(spec))
    },
    front: soft('bangs'),
    overEars: true,
  },

  pony: {
    back(g, { x, y, rx, ry }, spec) {
      const tail: Point[] = [
        [x + 0.5 * rx, y - 0.9 * ry],
        [x + rx + 20, y - 0.84 * ry],
        [x + rx + 39, y - 0.2 * ry],
        [x + rx + 31, y + 0.46 * ry],
        [x + rx + 12, y + 0.9 * ry],
        [x + rx + 14, y + 0.4 * ry],
        [x + rx + 6, y],
      ]
      g.blob(tail, hairColor(spec))
    },
    front(g, head, spec) {
      cap('side')(g, head, spec)
      hairTie(g, head.x + 0.84 * head.rx, head.y - 0.62 * head.ry, spec)
    },
  },

  pigtails: {
    back(g, { x, y, rx }, spec) {
      for (const s of SIDES) g.ellipse(x + s * (rx + 16), y + 22, 17, 36, hairColor(spec), { rot: s * -0.2 })
    },
    front(g, head, spec) {
      cap('part')(g, head, spec)
      for (const s of SIDES) hairTie(g, head.x + s * (head.rx + 5), head.y - 6, spec)
    },
  },

  buns: {
    back(g, { x, y, rx, ry }, spec) {
      for (const s of SIDES) g.circle(x + s * 0.74 * rx, y - 0.86 * ry, 23, hairColor(spec))
    },
    front: cap('bangs'),
  },

  bun: {
    back(g, { x, y, ry }, spec) {
      g.circle(x, y - ry - 12, 25, hairColor(spec))
    },
    front: cap('high'),
  },

  afro: {
    back(g, { x, y, rx }, spec) {
      const at = (i: number, reach: number): Point => {
        const angle = rad(150 + (240 * i) / 14)
        return [x + Math.cos(angle) * reach, y - 10 + Math.sin(angle) * reach]
      }
      const { ctx } = g
      ctx.beginPath()
      ctx.moveTo(...at(0, 0.93 * (rx + 26)))
      for (let i = 1; i < 15; i += 2)
        ctx.quadraticCurveTo(...at(i, 1.13 * (rx + 26)), ...at(i + 1, 0.93 * (rx + 26)))
      ctx.closePath()
      g.paint(hairColor(spec))
    },
    front: soft('curly', { puff: 6 }),
  },

  mohawk: {
    front(g, { x, y, ry }, spec) {
      const top = y - ry
      const crest: Point[] = [
        [x - 20, top + 16],
        [x - 21, top - 20],
        [x - 4, top - 44],
        [x + 16, top - 22],
        [x + 20, top + 16],
      ]
      g.blob(crest, hairColor(spec), { tension: 0.8 })
    },
  },

  braids: {
    back(g, { x, y, rx }, spec) {
      for (const s of SIDES) {
        const bx = x + s * (rx + 4)
        const braid: Point[] = [
          [bx, y],
          [bx + 8 * s, y + 50],
          [bx + 2 * s, y + 96],
        ]
        g.limb(braid, 17, hairColor(spec))
        hairTie(g, bx + 2 * s, y + 100, spec)
      }
    },
    front: cap('part'),
  },

  /** A fluffy top-knot for sheep and poodles. */
  wool: {
    front(g, { x, y, ry }, spec) {
      const color = spec.hair?.color || '#ffffff'
      const top = y - ry + 8
      const curls: Bump[] = [
        [x - 30, top - 6, 20],
        [x + 30, top - 6, 20],
        [x - 12, top - 18, 22],
        [x + 14, top - 18, 22],
        [x, top - 4, 20],
      ]
      bumps(g, curls, color)
    },
  },
}

// ---------------------------------------------------------------- hats

export const hats: Record<string, HatPart> = {
  cap: {
    front(g, { x, y, rx, ry }, spec) {
      const color = choicesOf(spec.hat).color || '#ff4757'
      g.rect(x + 6, y - 0.42 * ry - 9, rx + 22, 17, 9, darker(color, 0.12)) // peak
      g.ctx.beginPath()
      g.ctx.ellipse(x, y, rx + 5, ry + 6, 0, rad(204), rad(336))
      g.ctx.closePath()
      g.paint(color)
      g.circle(x, y - ry - 5, 6, lighter(color, 0.2), { lw: 4 })
    },
  },

  crown: {
    front(g, { x, y, rx, ry }, spec) {
      const { color, gem } = choicesOf<{ gem?: string }>(spec.hat)
      const w = 0.66 * rx
      const top = y - ry
      const points: Point[] = [
        [x - w, top + 20],
        [x - w - 4, top - 30],
        [x - 0.45 * w, top - 6],
        [x, top - 40],
        [x + 0.45 * w, top - 6],
        [x + w + 4, top - 30],
        [x + w, top + 20],
      ]
      g.poly(points, color || '#ffd23f')
      g.circle(x, top + 4, 7, gem || '#ff4757', { lw: 4 })
      for (const s of SIDES) g.circle(x + s * 0.62 * w, top + 7, 5, '#3fb8ff', { lw: 3.5 })
    },
  },

  wizard: {
    front(g, { x, y, rx, ry }, spec) {
      const color = choicesOf(spec.hat).color || '#5b3bd6'
      const top = y - ry
      const cone: Point[] = [
        [x - 46, top + 16],
        [x - 28, top - 36],
        [x - 2, top - 84],
        [x + 44, top - 104],
        [x + 30, top - 70],
        [x + 34, top - 30],
        [x + 46, top + 16],
      ]
      g.blob(cone, color, { tension: 0.5 })
      g.ellipse(x, top + 16, rx + 12, 15, color)
      g.star(x - 4, top - 28, 13, 5.6, 5, '#ffd23f', { lw: 3.5 })
      g.star(x + 18, top - 64, 7, 3, 5, '#ffd23f', { lw: 3 })
    },
  },

  party: {
    front(g, { x, y, ry }, spec) {
      const color = choicesOf(spec.hat).color || '#ff4f9f'
      const cone: Point[] = [
        [-30, 4],
        [0, -74],
        [30, 4],
      ]
      const draw = () => {
        g.poly(cone, color)
        g.clip(
          () => tracePoly(g.ctx, cone),
          () => {
            for (const y of [-8, -28, -48, -68]) stripe(g, y)
          },
        )
        g.poly(cone)
        g.circle(0, -76, 9, '#ffffff')
      }
      g.at(x + 14, y - ry + 12, draw, { rot: 0.2 })
    },
  },
}

function stripe(g: Pen, y: number) {
  const line: Point[] = [
    [-40, y],
    [40, y - 14],
  ]
  g.line(line, '#ffd23f', 7)
}
