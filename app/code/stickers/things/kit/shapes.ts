// What many things are drawn with: lumps and mounds, planks and wheels, flames, faces and chunky words.
// Hundreds of drawings lean on these routines, so their shapes and sizes stay as they are.
import { type Ctx, type Point, TAU, traceSpline } from '../../../core/util'
import { type Fill, INK, type PaintOptions, type Pen, pen } from '../../kit'
import { C, W } from './sheet'
import { drawEyes, drawMouth } from '../../toons/rig/faces'

// ---------------------------------------------------------------- outlines

/** Adds the smooth curve through all points to the path being built. */
export function traceCurve(ctx: Ctx, points: readonly Point[], closed = false) {
  traceSpline(ctx, points, closed)
}

/** Adds a hump: a smooth curve, closed by the straight ground under it. */
export function traceMound(ctx: Ctx, points: readonly Point[]) {
  traceCurve(ctx, points)
  ctx.closePath()
}

export function mound(g: Pen, points: readonly Point[], color?: Fill, opts?: PaintOptions) {
  g.ctx.beginPath()
  traceMound(g.ctx, points)
  g.paint(color, opts)
}

/** Whether a point lies inside the polygon with these corners. */
export function insideShape(points: readonly Point[], x: number, y: number): boolean {
  let inside = false
  points.forEach(([x1, y1], i) => {
    const [x2, y2] = points[(i + 1) % points.length]
    if (y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1)) inside = !inside
  })
  return inside
}

// ---------------------------------------------------------------- several shapes as one

export type Lump = readonly [x: number, y: number, r: number]

export interface PuffOptions {
  lw?: number
  ink?: string
  /** Cuts the lumps off flat along this height. */
  floor?: number
  /** Draws shading that stays inside the lumps. */
  inside?: () => void
}

/** A lumpy shape, such as a cloud or a tree's crown: overlapping circles in one outline. */
export function puff(g: Pen, circles: readonly Lump[], color: Fill, opts: PuffOptions = {}) {
  const { ctx } = g
  const { lw = g.lw, ink = INK, floor, inside } = opts
  ctx.save()
  if (floor !== undefined) {
    ctx.beginPath()
    ctx.rect(-50, -50, W + 100, floor + lw / 2 + 50)
    ctx.clip()
  }
  for (const [x, y, r] of circles) g.circle(x, y, r + lw / 2, ink, { lw: 0 })
  for (const [x, y, r] of circles) g.circle(x, y, r - lw / 2, color, { lw: 0 })
  if (inside) {
    const union = () => {
      for (const [x, y, r] of circles) {
        ctx.moveTo(x + r - lw / 2, y)
        ctx.arc(x, y, Math.max(r - lw / 2, 0.1), 0, TAU)
      }
    }
    g.clip(union, inside)
  }
  if (floor !== undefined) {
    const cut = circles.filter(([, y, r]) => Math.abs(floor - y) < r)
    const half = ([, y, r]: Lump) => Math.sqrt(r ** 2 - (floor - y) ** 2)
    const left = Math.min(...cut.map(lump => lump[0] - half(lump)))
    const right = Math.max(...cut.map(lump => lump[0] + half(lump)))
    const ends: Point[] = [
      [left, floor],
      [right, floor],
    ]
    if (cut.length) g.line(ends, ink, lw)
  }
  ctx.restore()
}

/** Several shapes in one outline, which lies just outside them all. Each one only traces its path. */
export function joined(
  g: Pen,
  shapes: readonly ((ctx: Ctx) => void)[],
  color: Fill,
  { lw = g.lw, ink = INK }: { lw?: number; ink?: string } = {},
) {
  const paintAll = (fill: Fill, opts: PaintOptions) => {
    for (const shape of shapes) {
      g.ctx.beginPath()
      shape(g.ctx)
      g.paint(fill, opts)
    }
  }
  paintAll(null, { lw: 2 * lw, ink })
  paintAll(color, { lw: 0 })
}

/**
 * Draws a smaller or larger copy whose outlines stay as wide as everywhere: `draw` gets a pen of its own
 * and works round (0, 0).
 */
export function scaled(
  g: Pen,
  x: number,
  y: number,
  s: number,
  draw: (p: Pen) => void,
  { rot = 0, lw = g.lw }: { rot?: number; lw?: number } = {},
) {
  g.at(x, y, () => draw(pen(g.ctx, { lw: lw / s })), { rot, s })
}

// ---------------------------------------------------------------- words and faces

export interface WordOptions {
  rot?: number
  lw?: number
  /** The width that a longer word is shrunk to. */
  fit?: number
  ink?: string
}

/** A chunky word with a dark edge, centred on (x, y). */
export function word(
  g: Pen,
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  { rot = 0, lw = g.lw, fit = 0, ink = INK }: WordOptions = {},
) {
  const { ctx } = g
  ctx.save()
  ctx.font = `${size}px "Titan One", "Fredoka", sans-serif`
  ctx.textAlign = 'center'
  ctx.textBaseline = 'middle'
  ctx.lineJoin = 'round'
  ctx.translate(x, y)
  ctx.rotate(rot)
  const { width } = ctx.measureText(text)
  if (fit > 0 && width > fit) ctx.scale(fit / width, fit / width)
  if (lw > 0) {
    ctx.strokeStyle = ink
    ctx.lineWidth = 2 * lw
    ctx.strokeText(text, 0, 0)
  }
  ctx.fillStyle = color
  ctx.fillText(text, 0, 0)
  ctx.restore()
}

export interface FaceOptions {
  /** From the middle to each eye. */
  gap?: number
  size?: number
  eyes?: string
  /** '' for none. */
  mouth?: string
  mouthY?: number
  mouthSize?: number
  /** The cheeks' opacity. */
  blush?: number
}

/** The characters' friendly face on a thing; (x, y) lies between the eyes. */
export function face(g: Pen, x: number, y: number, opts: FaceOptions = {}) {
  const { gap = 30, size = 1, eyes = 'open', mouth = 'smile', mouthY = 40, blush = 0 } = opts
  if (blush > 0) {
    for (const side of [-1, 1]) {
      const out = side * (gap + 24 * size)
      g.ellipse(x + out, y + 0.6 * mouthY, 14 * size, 9 * size, '#ff5a8c', { lw: 0, alpha: blush })
    }
  }
  const head = { x, y, rx: 0, ry: 0 }
  drawEyes(g, head, { face: { eyeGap: gap, eyeY: 0, eyeSize: size } }, eyes)
  if (mouth) drawMouth(g, x, y + mouthY, mouth, opts.mouthSize ?? size)
}

// ---------------------------------------------------------------- light and fire

/** A four-pointed twinkle. */
export function sparkle(g: Pen, x: number, y: number, r: number, color: Fill = C.white, opts?: PaintOptions) {
  g.star(x, y, r, 0.32 * r, 4, color, { lw: 3.5, ...opts })
}

export function glow(g: Pen, x: number, y: number, r: number, color = '#ffe36e', strength = 0.3) {
  g.circle(x, y, r, color, { lw: 0, alpha: 0.55 * strength })
  g.circle(x, y, 0.72 * r, color, { lw: 0, alpha: strength })
}

export interface FlameOptions {
  /** Pushes the tip sideways. */
  lean?: number
  outer?: string
  inner?: string
  lw?: number
}

/** A flame with the middle of its foot on (x, y). */
export function flame(
  g: Pen,
  x: number,
  y: number,
  tall: number,
  { lean = 0, outer = '#ff8a1f', inner = '#ffd23f', lw = g.lw }: FlameOptions = {},
) {
  const tongue = (h: number, push: number, color: Fill, edge: number) => {
    const { ctx } = g
    const w = 0.36 * h
    ctx.beginPath()
    ctx.moveTo(x + push, y - h)
    ctx.bezierCurveTo(x + push + 0.1 * w, y - 0.7 * h, x + w, y - 0.56 * h, x + w, y - 0.3 * h)
    ctx.bezierCurveTo(x + w, y + 0.08 * h, x - w, y + 0.08 * h, x - w, y - 0.3 * h)
    ctx.bezierCurveTo(x - w, y - 0.56 * h, x + push - 0.5 * w, y - 0.74 * h, x + push, y - h)
    ctx.closePath()
    g.paint(color, { lw: edge })
  }
  tongue(tall, lean, outer, 0)
  tongue(0.56 * tall, 0.4 * lean, inner, 0)
  tongue(tall, lean, null, lw) // last: the core reaches down into the outline
}

/** Wisps rising side by side, every second one from a little higher. */
export function steam(g: Pen, x: number, y: number, tall = 60, count = 3, gap = 28) {
  for (let i = 0; i < count; i++) {
    const foot = x + (i - (count - 1) / 2) * gap
    const lift = i % 2 ? 0.14 * tall : 0
    const wisp: Point[] = [
      [foot, y - lift],
      [foot - 9, y - lift - 0.33 * tall],
      [foot + 9, y - lift - 0.66 * tall],
      [foot, y - lift - tall],
    ]
    g.limb(wisp, 6, C.white, { lw: 4 })
  }
}

// ---------------------------------------------------------------- plants

/** A tuft of grass standing on (x, y). */
export function tuft(g: Pen, x: number, y: number, s = 1, color: Fill = C.leaf) {
  const blades = [
    [-22, 0],
    [-17, -20],
    [-8, -7],
    [0, -30],
    [8, -7],
    [17, -22],
    [22, 0],
  ]
  g.poly(
    blades.map(([dx, dy]): Point => [x + dx * s, y + dy * s]),
    color,
    { lw: 5 },
  )
}

/** A leaf that joins its stalk at (x, y) and points along the angle `rot`. */
export function leaf(
  g: Pen,
  x: number,
  y: number,
  length: number,
  rot = 0,
  color: Fill = C.leaf,
  { lw = 5, vein = true }: { lw?: number; vein?: boolean } = {},
) {
  const draw = () => {
    g.ctx.beginPath()
    g.ctx.moveTo(0, 0)
    g.ctx.quadraticCurveTo(0.5 * length, -0.46 * length, length, 0)
    g.ctx.quadraticCurveTo(0.5 * length, 0.46 * length, 0, 0)
    g.ctx.closePath()
    g.paint(color, { lw })
    if (vein)
      g.line(
        [
          [0.14 * length, 0],
          [0.78 * length, 0],
        ],
        INK,
        3,
        { alpha: 0.35 },
      )
  }
  g.at(x, y, draw, { rot })
}

// ---------------------------------------------------------------- woodwork

export interface WheelOptions {
  tyre?: string
  hub?: string
  spokes?: number
  rim?: string
}

export function wheel(g: Pen, x: number, y: number, r: number, opts: WheelOptions = {}) {
  const { tyre = C.night, hub = C.metal, spokes = 0, rim = C.metalLight } = opts
  g.circle(x, y, r, tyre)
  g.circle(x, y, 0.6 * r, rim, { lw: 4.5 })
  for (let i = 0; i < spokes; i++) {
    const angle = 0.3 + (i / spokes) * TAU
    g.line(
      [
        [x, y],
        [x + Math.cos(angle) * 0.58 * r, y + Math.sin(angle) * 0.58 * r],
      ],
      INK,
      3.5,
    )
  }
  g.circle(x, y, Math.max(4, 0.2 * r), hub, { lw: 4 })
}

export interface PlankOptions {
  radius?: number
  lw?: number
  grain?: boolean
}

/** A board with two lines of grain along its longer side. */
export function plank(
  g: Pen,
  x: number,
  y: number,
  w: number,
  h: number,
  color: Fill = C.wood,
  { radius = 6, lw = g.lw, grain = true }: PlankOptions = {},
) {
  g.rect(x, y, w, h, radius, color, { lw })
  if (!grain) return
  for (const [across, from, to] of [
    [0.36, 0.12, 0.46],
    [0.66, 0.52, 0.86],
  ]) {
    const at = (along: number): Point =>
      w >= h ? [x + along * w, y + across * h] : [x + across * w, y + along * h]
    g.line([at(from), at(to)], INK, 3, { alpha: 0.28 })
  }
}
