// Clouds, sunbeams, rain, far birds, lightning and northern lights.
import { H, W } from '../../../core/config'
import { type Ctx, makeCanvas, type Point, seeded, TAU } from '../../../core/util'
import { type MaybeColor, paintPath, rgba, type ScenePainter } from '../../painter'
import { starCorners } from '../../painter/skies'
import { blendDown, clump, type Lump } from './ground'

/** Cloud shapes: half the flat base's width, the radius of its ends, and the bumps on top of it. */
const PUFFS: { half: number; end: number; bumps: [dx: number, dy: number, r: number][] }[] = [
  {
    half: 112,
    end: 24,
    bumps: [
      [-56, -44, 40],
      [0, -62, 54],
      [58, -46, 42],
    ],
  },
  {
    half: 136,
    end: 22,
    bumps: [
      [-78, -40, 36],
      [-24, -56, 48],
      [36, -72, 58],
      [94, -40, 34],
    ],
  },
  {
    half: 92,
    end: 22,
    bumps: [
      [-36, -46, 40],
      [28, -42, 36],
    ],
  },
]

/** A fair-weather cloud on a flat base whose middle is (x, y); a `shadow` colour shows along its underside. */
export function puff(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  color = '#ffffff',
  {
    kind = 0,
    flip = false,
    shadow,
    alpha,
  }: { kind?: number; flip?: boolean; shadow?: MaybeColor; alpha?: number } = {},
) {
  const { half, end, bumps } = PUFFS[kind % PUFFS.length]
  const side = flip ? -1 : 1
  const fill = (paint: string, lift: number) => {
    const foot = y - lift
    s.ctx.beginPath()
    s.ctx.roundRect(x - half * size, foot - end * 2 * size, half * 2 * size, end * 2 * size, end * size)
    for (const [dx, dy, r] of bumps) {
      const [cx, cy] = [x + dx * size * side, foot + dy * size]
      s.ctx.moveTo(cx + r * size, cy)
      s.ctx.arc(cx, cy, r * size, 0, TAU)
    }
    paintPath(s.ctx, paint, { alpha })
  }
  if (shadow) fill(shadow, 0)
  fill(color, shadow ? 7 * size : 0)
}

export type Puff = readonly [x: number, y: number, size: number, kind: number, options?: { flip?: boolean; alpha?: number }]

/** Several puffs with the same underside, by default that of a blue day. */
export function puffs(s: ScenePainter, list: readonly Puff[], shadow = '#d8ecfb', color = '#ffffff') {
  for (const [x, y, size, kind, options] of list) puff(s, x, y, size, color, { kind, shadow, ...options })
}

/**
 * A layer of cloud: round lumps along y, solid from there to the height `to`. With `to` below y these are
 * cloud tops seen from above; with `to` above it, a storm cloud's belly. Gives the lumps back.
 */
export function cloudRow(
  s: ScenePainter,
  y: number,
  to: number,
  color: string,
  edge: MaybeColor,
  small: number,
  big: number,
  step: number,
  wobble: number,
) {
  const lumps: Lump[] = []
  for (let x = -step; x <= W + step; x += step)
    lumps.push([x + s.range(-0.1, 0.1) * step, y + s.range(-wobble, wobble), s.range(small, big)])
  clump(s, lumps, color, { line: 3, edge: edge || undefined })
  const middles = lumps.map(([x, y]): Point => [x, y])
  s.shape([[-2 * step, to], ...middles, [W + 2 * step, to]], color)
  return lumps
}

/** A `cloudRow` with form: every lump is a ball with a sickle of shade, and lies over a neighbour. */
export function rollingClouds(...row: Parameters<typeof cloudRow>) {
  const [s, y, to, color, edge] = row
  const dark = edge || s.edge(color, 0.1)
  const out = Math.sign(y - to)
  // Each has two smaller ones at its sides, or a row of equal lumps would look like roof tiles.
  const lumps = cloudRow(...row).flatMap(([x, cy, r], i): [number, number, number][] => [
    [x, cy, r],
    [x - 0.7 * r, cy + out * (0.3 + 0.14 * Math.sin(2.1 * i)) * r, (0.5 + 0.1 * Math.sin(3.3 * i)) * r],
    [x + 0.62 * r, cy + out * (0.42 + 0.14 * Math.cos(2.7 * i)) * r, (0.42 + 0.1 * Math.cos(1.9 * i)) * r],
  ])
  for (const [x, cy, r] of lumps.toSorted((a, b) => out * (b[1] - a[1]))) {
    // The shade runs out before the lump's middle, where it joins the mass of the cloud.
    s.circle(x, cy, r + 2, blendDown(s, cy + out * 0.7 * r, cy - out * 0.1 * r, [dark, color]))
    s.circle(x - 0.05 * r, cy - (out > 0 ? 0.1 : 0.02) * r, 0.94 * r, color)
  }
}

/** A long thin cloud with its middle on (x, y), which frays out at both ends. */
export const streak = (
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color = '#ffffff',
  alpha = 0.8,
) =>
  clump(
    s,
    [
      [x, y, 0.5 * w, 0.4 * h],
      [x - 0.1 * w, y - 0.45 * h, 0.22 * w, 0.6 * h],
      [x + 0.12 * w, y - 0.3 * h, 0.16 * w, 0.45 * h],
      [x + 0.2 * w, y + 0.45 * h, 0.36 * w, 0.26 * h],
    ],
    color,
    { line: 0, alpha },
  )

/** Faint sunbeams that spread from a low or hidden sun, by default into the upper half. */
export function sunFan(
  s: ScenePainter,
  x: number,
  y: number,
  {
    count = 12,
    length = 760,
    from = Math.PI,
    to = TAU,
    color = '#fff6c0',
    alpha = 0.16,
    spread = 0.45,
  }: {
    count?: number
    length?: number
    from?: number
    to?: number
    color?: string
    alpha?: number
    spread?: number
  } = {},
) {
  const sector = (to - from) / count
  s.ctx.beginPath()
  for (let i = 0; i < count; i++) {
    const middle = from + (i + 0.5) * sector
    s.ctx.moveTo(x, y)
    for (const side of [-0.5, 0.5]) {
      const a = middle + side * spread * sector
      s.ctx.lineTo(x + Math.cos(a) * length, y + Math.sin(a) * length)
    }
    s.ctx.closePath()
  }
  paintPath(s.ctx, color, { alpha })
}

export function rain(
  s: ScenePainter,
  count: number,
  {
    color = '#ffffff',
    alpha = 0.5,
    slant = 0.25,
    length = [18, 36],
    width = 3,
    y0 = 0,
    y1 = H,
  }: {
    color?: string
    alpha?: number
    slant?: number
    length?: readonly [short: number, long: number]
    width?: number
    y0?: number
    y1?: number
  } = {},
) {
  s.ctx.beginPath()
  for (let i = 0; i < count; i++) {
    const x = s.range(-40, W + 60)
    const y = s.range(y0, y1)
    const drop = s.range(length[0], length[1])
    s.ctx.moveTo(x, y)
    s.ctx.lineTo(x - slant * drop, y + drop)
  }
  paintPath(s.ctx, null, { line: width, edge: color, alpha })
}

/** Far-off birds: little wings that meet in a dip at (x, y). */
export function birds(
  s: ScenePainter,
  list: readonly (readonly [x: number, y: number, size?: number])[],
  color = '#5b6b8a',
) {
  for (const [x, y, k = 1] of list)
    s.line(
      [
        [x - 15 * k, y - 3 * k],
        [x - 7 * k, y - 8 * k],
        [x, y],
        [x + 7 * k, y - 8 * k],
        [x + 15 * k, y - 3 * k],
      ],
      color,
      3 * k,
      { smooth: true },
    )
}

/** A four-pointed glint. */
export const sparkle = (s: ScenePainter, x: number, y: number, size: number, color = '#ffffff', alpha = 1) =>
  s.shape(starCorners(x, y, size, size * 0.24), color, { alpha })

/** A forked bolt that runs down from (x, y). One seed draws the same bolt in every picture. */
export function lightning(
  s: ScenePainter,
  x: number,
  y: number,
  length: number,
  {
    seed = 1,
    color = '#fff7b0',
    width = 7,
    branches = 2,
  }: { seed?: number; color?: string; width?: number; branches?: number } = {},
) {
  const chance = seeded(seed * 977 + 5)
  const bolt = (from: Point, long: number, thick: number, drift: number, forks: number) => {
    const steps = Math.max(3, Math.round(long / 46))
    const points = [from]
    let across = from[0]
    for (let i = 1; i <= steps; i++) {
      across += (chance() - 0.5) * 60 + drift + (i % 2 ? 18 : -18)
      points.push([across, from[1] + (long * i) / steps])
    }
    s.line(points, '#ffffff', thick * 2.8, { alpha: 0.2 })
    s.line(points, color, thick)
    s.line(points, '#ffffff', thick * 0.4)
    for (let k = 0; k < forks; k++) {
      const start = points[1 + Math.floor(chance() * (points.length - 2))]
      bolt(start, long * (0.3 + 0.2 * chance()), thick * 0.55, k % 2 ? -26 : 26, 0)
    }
  }
  bolt([x, y], length, width, 0, branches)
}

/** The curtain's light before it is laid on the picture. Kept: a new canvas costs more than the drawing. */
let veil: Ctx | undefined

/** A wavy curtain of polar light, brightest just above its lower rim near y. */
export function aurora(
  s: ScenePainter,
  y: number,
  height: number,
  color: string,
  {
    wave = 40,
    length = 520,
    phase = 0,
    alpha = 0.7,
  }: { wave?: number; length?: number; phase?: number; alpha?: number } = {},
) {
  // One column for every 6 pixels; widening them to the picture's width blends each into the next.
  const step = 6
  const columns = Math.ceil(W / step)
  veil ??= makeCanvas(columns, H, { willReadFrequently: true }).ctx
  veil.reset()
  const clear = rgba(color, 0)
  for (let i = 0; i < columns; i++) {
    const u = ((i * step) / length) * TAU + phase
    const base = y + wave * Math.sin(u) + 0.4 * wave * Math.sin(2.3 * u + 1)
    const h = height * (0.65 + 0.35 * Math.sin(3.1 * u + 2))
    const fold = 0.55 + 0.45 * Math.sin(5.3 * u + 2 * phase)
    const light = veil.createLinearGradient(0, base, 0, base - h)
    // A soft hem: a sharp one would cut the dark sky below it into scallops.
    light.addColorStop(0, clear)
    light.addColorStop(0.14, rgba(color, 0.3 * alpha * fold))
    light.addColorStop(0.34, rgba(color, alpha * fold))
    light.addColorStop(1, clear)
    veil.fillStyle = light
    veil.fillRect(i, base - h, 1, h)
  }
  s.ctx.save()
  s.ctx.globalCompositeOperation = 'lighter'
  s.ctx.imageSmoothingEnabled = true
  s.ctx.drawImage(veil.canvas, 0, 0, columns * step, H)
  s.ctx.restore()
}
