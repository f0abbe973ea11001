// What the makers of people share: colours, places on a body, shapes that hats, clothes and things to
// hold are drawn with again and again, and the careful way of adding parts.
import type { Ctx, Point } from '../../../../core/util'
import { type Fill, HAIR_COLORS, INK, LW, type PaintOptions, type Pen, SKIN_TONES } from '../../../kit'
import { headEdge, type ToonHead } from '../../rig/faces'
import { LEGS, type ToonPose } from '../../rig/poses'
import { addParts, PARTS, type PartGroup, type ToonMetrics, type ToonParts } from '../../rig/registry'

// ---------------------------------------------------------------- colours

/** Very fair to olive. */
export const SKIN = SKIN_TONES

const [black, dark, brown, sandy, blond, red, grey, white, pink, blue, purple, green, auburn, flaxen] = HAIR_COLORS

export const HAIR = {
  black, dark, brown, auburn, sandy, blond, flaxen, red, grey, white, pink, blue, purple, green,
}

/** Clothes. Black is a deep plum, so that the outline shows on it. */
export const C = {
  red: '#ff4757', orange: '#ff8a3d', yellow: '#ffd23f', lime: '#9be22d', green: '#2fbf4a',
  teal: '#2fe0c5', sky: '#3fb8ff', blue: '#3f6bd8', royal: '#5b7bff', purple: '#8f5bff',
  violet: '#5b3bd6', pink: '#ff4f9f', rose: '#ff8fc4', white: '#ffffff', cream: '#fff3dd',
  sand: '#e9dcc0', tan: '#c9a35b', brown: '#8a5a2b', wood: '#6b4a2b', bark: '#3a2a22',
  black: '#3a3556', navy: '#27336b', denim: '#3f6bd8', grey: '#aab4c2', steel: '#8792a3',
  slate: '#5b6677', silver: '#dfe6ee', gold: '#ffd23f', forest: '#2e8b4a', olive: '#7a8f3a',
  maroon: '#a8324a', peach: '#ffb48a', mint: '#a8f0d0', lilac: '#c9b3ff', ice: '#bfeaff',
  lemon: '#fff08a', khaki: '#c8b87a', straw: '#f2d16b',
}

// ---------------------------------------------------------------- parts

/**
 * Adds people's parts. A name that anybody holds already is left out, even for the very same part:
 * of two packs that use one name, the one loaded first keeps it.
 */
export function addPeopleParts<G extends PartGroup>(group: G, parts: Record<string, ToonParts[G]>) {
  const free = Object.entries(parts).filter(([name]) => {
    if (!PARTS[group].has(name)) return true
    console.warn(
      `Character maker: there is already a ${group} part called "${name}", so the people one was left out`,
    )
    return false
  })
  addParts(group, Object.fromEntries(free) as Record<string, ToonParts[G]>)
}

// ---------------------------------------------------------------- places on a body

/** Stands the legs far off the sheet, for those who have a fish tail or a wisp of smoke instead. */
export const NO_LEGS = { legGap: 5000 }

/** For somebody in a wheelchair, which draws the legs; so short that sitting doesn't lower the body. */
export const SEATED = { legGap: 5000, legH: 22 }

export const isSitting = (look: ToonPose) => look.legs === 'sit'

/** The middle of each shoe, left then right; `sole`: it is seen from below. */
export function feetOf(m: ToonMetrics, look: ToonPose) {
  const sole = isSitting(look)
  return [-1, 1].map((side, i) => {
    const [out, lift] = (LEGS[look.legs] ?? LEGS.stand)[i]
    const x = m.cx + side * (m.legGap + (sole ? 29 : 8 + out))
    return { x, y: sole ? m.ground - 18 : m.footY - lift, side, sole }
  })
}

/** Whether a hand is lifted before the face, where what it holds could hide the eyes. */
export const handAtFace = (x: number, y: number, m: ToonMetrics) =>
  Math.abs(x - m.cx) < 0.75 * m.head.rx && y < m.shoulderY + 4

export const rad = (degrees: number) => (degrees * Math.PI) / 180

// ---------------------------------------------------------------- shapes

export type Bump = readonly [x: number, y: number, r: number]

/** Overlapping circles as one lumpy shape with a single outline: curls, wool, fur. */
export function bumps(
  g: Pen,
  circles: readonly Bump[],
  color: Fill,
  { lw = LW, ink = INK }: PaintOptions = {},
) {
  if (lw > 0) for (const [x, y, r] of circles) g.circle(x, y, r + lw / 2, ink, { lw: 0 })
  for (const [x, y, r] of circles) g.circle(x, y, Math.max(r - lw / 2, 0.5), color, { lw: 0 })
}

/** Circles strung along the head's edge between two angles in degrees. */
export function bumpsAround(head: ToonHead, from: number, to: number, count: number, r: number, grow = 0) {
  return Array.from({ length: count }, (_, i): Bump => {
    const [x, y] = headEdge(head, from + ((to - from) * i) / (count - 1), grow)
    return [x, y, r]
  })
}

export function flowerAt(
  g: Pen,
  x: number,
  y: number,
  r: number,
  color: Fill,
  { middle = '#ffd23f', petals = 5, lw = 3 } = {},
) {
  for (let i = 0; i < petals; i++) {
    const angle = rad((360 * i) / petals - 90)
    g.circle(x + 0.62 * r * Math.cos(angle), y + 0.62 * r * Math.sin(angle), 0.48 * r, color, { lw })
  }
  g.circle(x, y, 0.4 * r, middle, { lw })
}

/** A ribbon bow, `w` wide. */
export function bowAt(
  g: Pen,
  x: number,
  y: number,
  w: number,
  color: Fill,
  { rot = 0, lw = 4.5, tails = false } = {},
) {
  const h = 0.34 * w
  const tail = (side: number): Point[] => [
    [0, 0],
    [side * 0.3 * w, 1.7 * h],
    [side * 0.08 * w, 1.5 * h],
  ]
  const loop = (side: number): Point[] => [
    [0, 0],
    [side * 0.42 * w, -h],
    [side * 0.5 * w, 0],
    [side * 0.42 * w, h],
  ]
  const draw = () => {
    if (tails) for (const side of [-1, 1]) g.poly(tail(side), color, { lw })
    for (const side of [-1, 1]) g.blob(loop(side), color, { tension: 0.7, lw })
    g.circle(0, 0, 0.13 * w, color, { lw })
  }
  g.at(x, y, draw, { rot })
}

/** A feather standing on (x, y). */
export function featherAt(
  g: Pen,
  x: number,
  y: number,
  length: number,
  color: Fill,
  { rot = 0, lw = 4.5 } = {},
) {
  const vane: Point[] = [
    [0, 0],
    [-0.2 * length, -0.5 * length],
    [0, -length],
    [0.2 * length, -0.5 * length],
  ]
  const quill: Point[] = [
    [0, -2],
    [0, -0.82 * length],
  ]
  const draw = () => {
    g.blob(vane, color, { tension: 0.8, lw })
    g.line(quill, INK, 2.5, { alpha: 0.5 })
  }
  g.at(x, y, draw, { rot })
}

/** A twinkle with four points. */
export function sparkleAt(g: Pen, x: number, y: number, r: number, color: Fill = '#fff6b8', lw = 3) {
  g.star(x, y, r, 0.34 * r, 4, color, { lw })
}

/** Fills a shape, draws `inside` cut to it and outlines it last, so that a pattern never spills over. */
export function patterned(
  g: Pen,
  trace: (ctx: Ctx) => void,
  color: Fill,
  inside?: (() => void) | null,
  opts?: PaintOptions,
) {
  const { ctx } = g
  ctx.beginPath()
  trace(ctx)
  g.paint(color, opts)
  if (!inside) return
  g.clip(() => trace(ctx), inside)
  ctx.beginPath()
  trace(ctx)
  g.paint(null, opts)
}
