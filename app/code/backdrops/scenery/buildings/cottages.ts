// Cottages under tiles or thatch.
import type { Ctx } from '../../../core/canvas'
import { clamp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { shine } from '../nature'
import type { ScenePainter } from '../../painter'
import { towardsSun } from '../../painter/sunlight'
import { door, pane } from './openings'
import { from, path, solid } from './outline'
import { roofTiles, SNOW_EDGE, snowOn } from './roofing'
import { chimneySmoke } from './skies'

export interface CottageOptions {
  wall?: string
  roof?: string
  doorColor?: string
  chimney?: boolean
  smoke?: boolean
  /** Flower boxes under the windows. */
  boxes?: boolean
  thatch?: boolean
  lit?: boolean
  glass?: string
  snow?: boolean
}

const LIT = '#ffe68a'

/** A place on a cottage: to the side in its widths, and up in its wall's heights. */
type At = (dx: number, up: number) => Point

/** A cottage whose foot has its middle on (x, y); w and h are its wall's. */
export function cottage(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  {
    wall = '#fff1d6',
    roof = '#e0584a',
    doorColor = '#8a5a35',
    chimney = true,
    smoke = false,
    boxes = true,
    thatch = false,
    lit = false,
    glass = '#bfeaff',
    snow = false,
  }: CottageOptions = {},
) {
  const at: At = (dx, up) => [x + dx * w, y - up * h]
  if (chimney) chimneyStack(s, ...at(0.27, thatch ? 1.74 : 1.62), 0.12 * w, 0.6 * h, { smoke, snow })

  solid(
    s,
    ctx => ctx.rect(x - w / 2, y - h, w, h),
    wall,
    () => {
      s.rect(x - w / 2, y - 0.09 * h, w, 0.09 * h, s.edge(wall, 0.1))
      towardsSun(s.ctx, x, () => s.rect(x + 0.44 * w, y - h, w, h, s.edge(wall, 0.06)))
      s.rect(x - w / 2, y - h, w, (thatch ? 0.2 : 0.1) * h, s.edge(wall, 0.13)) // under the eaves
    },
  )
  for (const side of [-1, 1]) {
    const [left, top] = at(0.3 * side - 0.1, 0.72)
    const [wide, high, thick] = [0.2 * w, 0.3 * h, clamp(0.022 * w, 2, 5)]
    if (lit) shine(s, left + wide / 2, top + high / 2, 0.24 * w, LIT, 0.5)
    pane(s, left, top, wide, high, { glass: lit ? LIT : glass, thick })
    const sill = top + high + thick
    if (snow) snowOn(s, left - 0.02 * w, sill, wide + 0.04 * w, 0.04 * h + 1)
    if (boxes) flowerBox(s, left + wide / 2, sill + 0.02 * h, 0.25 * w, side < 0 ? 0 : 1)
  }
  door(s, x, y, 0.2 * w, 0.56 * h, doorColor, { arch: true })
  const cover = thatch ? thatchedRoof : tiledRoof
  cover(s, at, roof, { w, h, snow })
}

interface Roof {
  w: number
  h: number
  snow: boolean
}

function tiledRoof(s: ScenePainter, at: At, color: string, { w, h, snow }: Roof) {
  const tip = at(0, 1.62)
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(-0.6, 0.98))
      ctx.lineTo(...at(-0.6, 1.05))
      ctx.quadraticCurveTo(...at(-0.27, 1.29), ...tip)
      ctx.quadraticCurveTo(...at(0.27, 1.29), ...at(0.6, 1.05))
      ctx.lineTo(...at(0.6, 0.98))
      ctx.closePath()
    },
    color,
    () => {
      const [left, eaves] = at(-0.62, 1)
      roofTiles(s, left, left + 1.24 * w, tip[1], eaves, clamp(0.14 * h, 9, 24), color)
      towardsSun(s.ctx, tip[0], () => s.shape([tip, at(0.7, 1), at(0.16, 1)], s.edge(color), { alpha: 0.3 }))
    },
  )
  if (snow)
    path(
      s,
      ctx => {
        ctx.moveTo(...at(-0.265, 1.35))
        ctx.quadraticCurveTo(...at(-0.125, 1.49), ...at(0, 1.67))
        ctx.quadraticCurveTo(...at(0.125, 1.49), ...at(0.265, 1.35))
        ctx.quadraticCurveTo(...at(0.21, 1.2), ...at(0.13, 1.34))
        ctx.quadraticCurveTo(...at(0.05, 1.18), ...at(-0.03, 1.35))
        ctx.quadraticCurveTo(...at(-0.11, 1.2), ...at(-0.17, 1.32))
        ctx.quadraticCurveTo(...at(-0.24, 1.22), ...at(-0.265, 1.35))
      },
      '#ffffff',
      { line: 3, edge: SNOW_EDGE },
    )
}

/** How far the straws of a hem hang down: uneven, and the same on every roof. */
const HEM = [0.6, 1, 0.75, 0.9, 0.5, 0.85, 1, 0.65, 0.95, 0.7, 0.8]

/** A thick hood of straw with a ragged hem, tied down along its ridge. */
function thatchedRoof(s: ScenePainter, at: At, color: string, { w, snow }: Roof) {
  const straws = Math.max(14, Math.round(w / 9))
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(-0.62, 0.92))
      ctx.bezierCurveTo(...at(-0.56, 1.3), ...at(-0.3, 1.63), ...at(0, 1.66))
      ctx.bezierCurveTo(...at(0.3, 1.63), ...at(0.56, 1.3), ...at(0.62, 0.92))
      for (let i = 1; i < straws * 2; i++) {
        const u = 1 - i / straws
        const hang = i % 2 ? 0.015 : 0.11 * HEM[i % HEM.length]
        ctx.lineTo(...at(0.62 * u, 0.98 - 0.06 * Math.abs(u) - hang))
      }
      ctx.closePath()
    },
    color,
    () => {
      const lee = [at(0.1, 1.72), at(0.7, 1.6), at(0.7, 0.8), at(0.34, 0.8), at(0.3, 1.2)]
      towardsSun(s.ctx, at(0, 0)[0], () => s.blob(lee, s.edge(color, 0.07)))
      path(s, ctx => strawsOn(ctx, at, straws * 3), null, { line: 2.5, edge: s.edge(color, 0.12) })
    },
  )
  path(
    s,
    ctx => {
      ctx.moveTo(...at(-0.3, 1.47))
      ctx.quadraticCurveTo(...at(-0.16, 1.68), ...at(0, 1.7))
      ctx.quadraticCurveTo(...at(0.16, 1.68), ...at(0.3, 1.47))
      ctx.quadraticCurveTo(...at(0.225, 1.33), ...at(0.15, 1.5))
      ctx.quadraticCurveTo(...at(0.075, 1.37), ...at(0, 1.52))
      ctx.quadraticCurveTo(...at(-0.075, 1.37), ...at(-0.15, 1.5))
      ctx.quadraticCurveTo(...at(-0.225, 1.33), ...at(-0.3, 1.47))
    },
    snow ? '#ffffff' : s.shade(color, 0.12),
    { line: 3, edge: snow ? SNOW_EDGE : s.edge(color) },
  )
}

/** Straws spread evenly over a thatched roof, running down and outwards from its ridge. */
function strawsOn(ctx: Ctx, at: At, count: number) {
  for (let i = 0; i < count; i++) {
    const side = -1 + (2 * (i + 0.5)) / count
    const down = 0.25 + 0.72 * ((i * 0.618034) % 1)
    const [dx, up] = [0.6 * side * down, 1.68 - 0.72 * down ** 1.5]
    ctx.moveTo(...at(dx, up))
    ctx.lineTo(...at(dx + 0.035 * side, up - 0.09))
  }
}

/** A chimney whose top has its middle on (x, y). */
function chimneyStack(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  { smoke, snow }: { smoke: boolean; snow: boolean },
) {
  const brick = '#c98468'
  if (smoke) chimneySmoke(s, x, y, w)
  s.rect(x - w / 2, y, w, h, brick, { line: 4 })
  towardsSun(s.ctx, x, () => s.rect(x + 0.16 * w, y + 2, 0.34 * w - 2, h, s.edge(brick, 0.1)))
  s.rect(x - 0.66 * w, y - 0.1 * w, 1.32 * w, 0.4 * w, s.shade(brick, 0.15), { line: 3, radius: 2 })
  if (snow) snowOn(s, x - 0.7 * w, y - 0.08 * w, 1.4 * w, 0.36 * w)
}

const BOX_FLOWERS = ['#ff8fb8', '#ffd23f', '#ffa04d']

/** Three flowers in a box; (x, y) is the middle of its top. */
function flowerBox(s: ScenePainter, x: number, y: number, w: number, first: number) {
  const at = from(x, y, w)
  for (const dx of [-0.4, -0.2, 0, 0.2, 0.4]) s.ellipse(...at(dx, 0.04), 0.13 * w, 0.1 * w, '#5fae52')
  for (const i of [0, 1, 2]) {
    const flower = at(0.32 * (i - 1), 0.13)
    s.circle(...flower, 0.13 * w, BOX_FLOWERS[(i + first) % 3], { line: Math.min(2, 0.04 * w) })
    s.circle(...flower, 0.045 * w, '#fff6d6')
  }
  s.rect(x - w / 2, y, w, 0.2 * w, '#a8713f', { line: 2.5, radius: 2 })
}
