// Cottages, and the houses and shops of a town.
import { clamp, type Ctx, type Point } from '../../../core/util'
import { shine } from '../helpers-a'
import type { MaybeColor, ScenePainter } from '../kit'
import { door, pane } from './openings'
import { from, path, solid } from './outline'
import { symbol, type SymbolKind } from './pictures'

const LIT = '#ffe68a'
const SNOW_EDGE = '#c9dcf0'

/** Lengths that look as if they fell by chance, the same every time. */
const UNEVEN = [0.2, 0.9, 0.45, 0.75, 0.1, 0.6, 1, 0.35, 0.8, 0.25, 0.55]
const uneven = (i: number) => UNEVEN[i % UNEVEN.length]

/** A cap of snow on a ledge: flat below, soft and rounded above. */
const snowCap = (s: ScenePainter, x: number, y: number, w: number, h: number) =>
  s.rect(x, y - h, w, h + 2, '#ffffff', { line: 2, edge: SNOW_EDGE, radius: [h / 2, h / 2, 2, 2] })

/** Rows of round tiles, each row shifted by half a tile. */
function tiles(
  s: ScenePainter,
  x0: number,
  x1: number,
  top: number,
  foot: number,
  row: number,
  color: string,
) {
  const wide = row * 1.3
  path(
    s,
    ctx => {
      for (let y = foot, j = 0; y > top; y -= row, j++)
        for (let x = x0 - (j % 2 ? wide / 2 : 0); x < x1; x += wide) {
          ctx.moveTo(x, y - 0.35 * row)
          ctx.quadraticCurveTo(x + wide / 2, y + 0.45 * row, x + wide, y - 0.35 * row)
        }
    },
    null,
    { line: 2.5, edge: s.edge(color, 0.11) },
  )
}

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
  const at = (dx: number, up: number): Point => [x + dx * w, y - up * h]
  if (chimney) chimneyOn(s, x - 0.27 * w, y - (thatch ? 1.74 : 1.62) * h, 0.12 * w, 0.6 * h, { smoke, snow })

  solid(
    s,
    ctx => ctx.rect(x - w / 2, y - h, w, h),
    wall,
    () => {
      s.rect(x - w / 2, y - 0.09 * h, w, 0.09 * h, s.edge(wall, 0.1))
      s.rect(x + 0.44 * w, y - h, w, h, s.edge(wall, 0.06))
      s.rect(x - w / 2, y - h, w, (thatch ? 0.2 : 0.1) * h, s.edge(wall, 0.13))
    },
  )
  for (const side of [-1, 1]) cottageWindow(side)
  door(s, x, y, 0.2 * w, 0.56 * h, doorColor, { arch: true })
  if (thatch) thatched()
  else tiled()

  function cottageWindow(side: number) {
    const [left, top] = at(0.3 * side - 0.09, 0.7)
    const [wide, high] = [0.18 * w, 0.28 * h]
    const thick = clamp(0.022 * w, 2, 5)
    if (lit) shine(s, left + wide / 2, top + high / 2, 0.24 * w, LIT, 0.5)
    pane(s, left, top, wide, high, { glass: lit ? LIT : glass, thick })
    const sill = top + high + thick
    if (snow) snowCap(s, left - 0.02 * w, sill, wide + 0.04 * w, 0.04 * h + 1)
    if (boxes) flowerBox(s, left + wide / 2, sill + 0.02 * h, 0.23 * w, side < 0 ? 0 : 1)
  }

  function tiled() {
    const tip = at(0, 1.62)
    const trace = (ctx: Ctx) => {
      ctx.moveTo(...at(-0.6, 1))
      ctx.quadraticCurveTo(...at(-0.26, 1.26), ...tip)
      ctx.quadraticCurveTo(...at(0.26, 1.26), ...at(0.6, 1))
      ctx.closePath()
    }
    solid(s, trace, roof, () => {
      const row = clamp(0.14 * h, 9, 24)
      tiles(s, x - 0.62 * w, x + 0.62 * w, tip[1], y - h, row, roof)
      s.shape([tip, at(0.7, 1), at(0.16, 1)], s.edge(roof, 0.2), { alpha: 0.3 })
    })
    if (snow) {
      const cap = (ctx: Ctx) => {
        ctx.moveTo(...at(-0.27, 1.3))
        ctx.quadraticCurveTo(...at(-0.13, 1.42), ...at(0, 1.66))
        ctx.quadraticCurveTo(...at(0.13, 1.42), ...at(0.27, 1.3))
        ctx.quadraticCurveTo(...at(0.2, 1.22), ...at(0.13, 1.33))
        ctx.quadraticCurveTo(...at(0.05, 1.2), ...at(-0.03, 1.34))
        ctx.quadraticCurveTo(...at(-0.12, 1.2), ...at(-0.17, 1.3))
        ctx.quadraticCurveTo(...at(-0.23, 1.22), ...at(-0.27, 1.3))
      }
      path(s, cap, '#ffffff', { line: 3, edge: SNOW_EDGE })
    }
  }

  /** A thick hood of straw with a ragged hem. */
  function thatched() {
    const straws = Math.max(14, Math.round(w / 9))
    const hood = (ctx: Ctx) => {
      ctx.moveTo(...at(-0.62, 0.92))
      ctx.bezierCurveTo(...at(-0.56, 1.3), ...at(-0.3, 1.66), ...at(0, 1.7))
      ctx.bezierCurveTo(...at(0.3, 1.66), ...at(0.56, 1.3), ...at(0.62, 0.92))
      for (let i = 1; i < straws * 2; i++) {
        const u = 1 - i / straws
        const hang = i % 2 ? 0.015 : 0.05 + 0.06 * uneven(i)
        ctx.lineTo(...at(0.62 * u, 0.98 - 0.06 * Math.abs(u) - hang))
      }
      ctx.closePath()
    }
    solid(s, hood, roof, () => {
      s.blob([at(0.1, 1.72), at(0.7, 1.6), at(0.7, 0.8), at(0.34, 0.8), at(0.3, 1.2)], s.edge(roof, 0.07))
      path(
        s,
        ctx => {
          for (let i = 0; i < straws; i++)
            for (const ring of [0.3, 0.62, 0.92]) {
              const u = -1 + (2 * (i + uneven(i + Math.round(ring * 10)))) / straws
              const slope = ring + 0.1 * uneven(i * 2)
              const px = u * slope * 0.6
              const up = 1.7 - 0.72 * slope ** 1.5 - 0.02
              ctx.moveTo(...at(px, up))
              ctx.lineTo(...at(px + 0.035 * u, up - 0.1))
            }
        },
        null,
        { line: 2.5, edge: s.edge(roof, 0.12) },
      )
    })
    // The ridge, tied down over the rest.
    const ridge = (ctx: Ctx) => {
      ctx.moveTo(...at(-0.3, 1.5))
      ctx.quadraticCurveTo(...at(-0.16, 1.72), ...at(0, 1.74))
      ctx.quadraticCurveTo(...at(0.16, 1.72), ...at(0.3, 1.5))
      for (let i = 0; i < 4; i++) {
        const u = 0.3 - 0.15 * i
        const dip = 1.46 - 0.02 * (i === 1 || i === 2 ? -3 : 0)
        ctx.quadraticCurveTo(
          ...at(u - 0.075, dip - 0.1),
          ...at(u - 0.15, i === 3 ? 1.5 : 1.53 + (i === 1 ? 0.03 : 0)),
        )
      }
      ctx.closePath()
    }
    path(s, ridge, snow ? '#ffffff' : s.shade(roof, 0.12), { line: 3, edge: snow ? SNOW_EDGE : s.edge(roof) })
  }
}

function chimneyOn(
  s: ScenePainter,
  x: number,
  top: number,
  w: number,
  h: number,
  { smoke, snow }: { smoke: boolean; snow: boolean },
) {
  const brick = '#c98468'
  if (smoke)
    for (const [dx, up, r] of [
      [0.5, 1.1, 0.62],
      [1.2, 2.7, 0.86],
      [2.3, 4.7, 1.14],
    ])
      s.circle(x + dx * w, top - up * w, r * w, '#ffffff', { alpha: 0.85 })
  s.rect(x - w / 2, top, w, h, brick, { line: 4 })
  s.rect(x + 0.16 * w, top + 2, 0.34 * w - 2, h, s.edge(brick, 0.1))
  s.rect(x - 0.66 * w, top - 0.1 * w, 1.32 * w, 0.4 * w, s.shade(brick, 0.15), { line: 3, radius: 2 })
  if (snow) snowCap(s, x - 0.7 * w, top - 0.08 * w, 1.4 * w, 0.36 * w)
}

const BOX_FLOWERS = ['#ff8fb8', '#ffd23f', '#ffa04d']

/** Three flowers in a box; (x, y) is the middle of its top. */
function flowerBox(s: ScenePainter, x: number, y: number, w: number, first: number) {
  const at = from(x, y, w)
  for (const dx of [-0.4, -0.2, 0, 0.2, 0.4]) s.ellipse(...at(dx, 0.04), 0.13 * w, 0.1 * w, '#5fae52')
  for (const i of [0, 1, 2]) {
    const [fx, fy] = at(0.32 * (i - 1), 0.13)
    s.circle(fx, fy, 0.13 * w, BOX_FLOWERS[(i + first) % 3], { line: Math.min(2, 0.04 * w) })
    s.circle(fx, fy, 0.045 * w, '#fff6d6')
  }
  const wood = '#a8713f'
  s.rect(x - w / 2, y, w, 0.2 * w, wood, { line: 2.5, radius: 2 })
}

/** A striped awning; (x, y) is its top left on the wall. */
export function awning(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  colors: readonly string[] = ['#ff6b6b', '#ffffff'],
  { flare = 12 }: { flare?: number } = {},
) {
  const count = Math.max(4, Math.round(w / 36))
  const top = (i: number) => x + (w * i) / count
  const foot = (i: number) => x - flare + ((w + 2 * flare) * i) / count
  const round = (w + 2 * flare) / count / 2
  const edge = s.edge(colors[0])
  s.rect(x - flare + 4, y + h, w + 2 * flare - 8, round + 8, '#1b1035', { alpha: 0.12, radius: 6 })
  const stripe = (i: number) => (ctx: Ctx) => {
    ctx.moveTo(top(i), y)
    ctx.lineTo(top(i + 1), y)
    ctx.lineTo(foot(i + 1), y + h)
    ctx.arc(foot(i) + round, y + h, round, 0, Math.PI)
    ctx.closePath()
  }
  for (let i = 0; i < count; i++) {
    const color = colors[i % colors.length]
    path(s, stripe(i), color)
    path(
      s,
      ctx => {
        ctx.moveTo(foot(i), y + h)
        ctx.lineTo(foot(i + 1), y + h)
        ctx.arc(foot(i) + round, y + h, round, 0, Math.PI)
      },
      s.edge(color, 0.1),
    )
  }
  path(
    s,
    ctx => {
      for (let i = 0; i < count; i++) stripe(i)(ctx)
    },
    null,
    { line: 2.5, edge },
  )
}

export interface TownHouseOptions {
  wall?: string
  roof?: 'gable' | 'slant' | 'step' | 'curve' | 'flat' | 'none'
  tiles?: string
  /** Rows of upstairs windows, and how many there are in a row. */
  floors?: number
  across?: number
  /** The two colours of an awning make the ground floor a shop. */
  shop?: readonly string[]
  sign?: SymbolKind | ''
  signColor?: string
  doorColor?: string
  glass?: string
  glow?: string
  /** The share of windows with a light on. */
  lit?: number
  snow?: boolean
  shutters?: MaybeColor
  trim?: string
}

/** A house in a street, standing on y; x is its left side, w and h are its wall's. */
export function townHouse(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  {
    wall = '#ffe2b8',
    roof = 'gable',
    tiles: tile = '#e0584a',
    floors = 2,
    across = 2,
    shop,
    sign = '',
    signColor = '#5b8fd8',
    doorColor = '#8a5a35',
    glass = '#bfeaff',
    glow = '#ffe68a',
    lit = 0,
    snow = false,
    shutters = '',
    trim = '#ffffff',
  }: TownHouseOptions = {},
) {
  const top = y - h
  const base = shop ? Math.min(150, 0.5 * h) : Math.min(120, 0.42 * h)
  const dark = s.edge(wall, 0.3)
  const ledge = (left: number, at: number, wide: number, high = 7) => {
    if (snow) snowCap(s, left, at, wide, high)
  }

  roofOver()
  solid(
    s,
    ctx => ctx.rect(x, top, w, h),
    wall,
    () => {
      s.rect(x, top, w, 12, s.edge(wall, 0.12))
      s.rect(x + w - 0.05 * w, top, w, h, s.edge(wall, 0.06))
      s.rect(x, y - 12, w, 12, s.edge(wall, 0.12))
      s.rect(x, y - base - 4, w, 5, s.edge(wall, 0.09))
    },
  )
  crown()
  upstairs()
  if (shop) shopFront(shop)
  else groundFloor()

  /** The roofs that the wall's top edge lies over. */
  function roofOver() {
    if (roof === 'gable' || roof === 'slant') {
      const outline: Point[] =
        roof === 'gable'
          ? [
              [x - 10, top],
              [x + w / 2, top - 0.36 * w],
              [x + w + 10, top],
            ]
          : [
              [x - 10, top],
              [x - 10, top - 18],
              [x + w + 10, top - 0.3 * w],
              [x + w + 10, top],
            ]
      const trace = (ctx: Ctx) => {
        for (const corner of outline) ctx.lineTo(...corner)
        ctx.closePath()
      }
      solid(s, trace, tile, () => {
        tiles(s, x - 12, x + w + 12, top - 0.4 * w, top, 20, tile)
        if (roof === 'gable')
          s.shape([outline[1], outline[2], [x + 0.62 * w, top]], s.edge(tile, 0.2), { alpha: 0.3 })
      })
      if (!snow) return
      const edge = roof === 'gable' ? outline : outline.slice(1, 3)
      s.line(edge, SNOW_EDGE, 13)
      s.line(edge, '#ffffff', 9)
    } else if (roof === 'step' || roof === 'curve') {
      const trace = roof === 'step' ? stepped : belled
      solid(s, trace, wall, () => s.rect(x + 0.62 * w, top - w, w, w, s.edge(wall, 0.06)))
      if (roof === 'step') {
        const seventh = w / 7
        for (let i = 0; i < 7; i++) {
          const rise = 24 * (3 - Math.abs(3 - i))
          const [left, tread] = [x + i * seventh, top - rise]
          if (rise) s.rect(left - 3, tread - 5, seventh + 6, 8, trim, { line: 2.5, edge: dark, radius: 2 })
          ledge(left - 1, tread - 4, seventh + 2)
        }
      } else {
        const rim = (ctx: Ctx) => belled(ctx, false)
        path(s, rim, null, { line: 11, edge: dark })
        path(s, rim, null, { line: 6, edge: snow ? '#ffffff' : trim })
      }
      const [cx, cy, r] = [x + w / 2, top - (roof === 'step' ? 26 : 0.2 * w), Math.min(17, 0.085 * w)]
      s.circle(cx, cy, r, glass, { line: 9, edge: dark })
      s.circle(cx, cy, r, null, { line: 5, edge: trim })
    }
  }

  function stepped(ctx: Ctx) {
    ctx.moveTo(x, top + 4)
    for (let i = 0; i < 7; i++) {
      const up = top - 24 * (3 - Math.abs(3 - i))
      ctx.lineTo(x + (i * w) / 7, up)
      ctx.lineTo(x + ((i + 1) * w) / 7, up)
    }
    ctx.lineTo(x + w, top + 4)
    ctx.closePath()
  }

  /** A gable like a bell; closed along the wall's top, or its rim alone. */
  function belled(ctx: Ctx, closed = true) {
    const at = (u: number, up: number): Point => [x + u * w, top - up * w]
    ctx.moveTo(...at(0, 0))
    ctx.bezierCurveTo(...at(0.03, 0.12), ...at(0.2, 0.08), ...at(0.24, 0.26))
    ctx.bezierCurveTo(...at(0.27, 0.42), ...at(0.38, 0.5), ...at(0.5, 0.5))
    ctx.bezierCurveTo(...at(0.62, 0.5), ...at(0.73, 0.42), ...at(0.76, 0.26))
    ctx.bezierCurveTo(...at(0.8, 0.08), ...at(0.97, 0.12), ...at(1, 0))
    if (closed) ctx.closePath()
  }

  /** What lies along the top of the wall. */
  function crown() {
    if (roof === 'flat') {
      s.rect(x - 6, top - 16, w + 12, 24, tile, { line: 4, radius: 3 })
      s.rect(x - 3, top - 13, w + 6, 5, s.shade(tile, 0.25), { radius: 2 })
      ledge(x - 6, top - 15, w + 12, 9)
    } else if (roof === 'step' || roof === 'curve')
      s.rect(x - 5, top - 5, w + 10, 10, trim, { line: 3, edge: dark, radius: 2 })
    else if (roof === 'gable' || roof === 'slant')
      s.rect(x - 12, top - 4, w + 24, 8, s.shade(tile, 0.12), { line: 3, edge: s.edge(tile), radius: 3 })
  }

  function window(left: number, at: number, wide: number, high: number, light: boolean) {
    if (light) shine(s, left + wide / 2, at + high / 2, wide, glow, 0.45)
    if (shutters)
      for (const side of [left - 0.42 * wide - 5, left + wide + 5]) {
        s.rect(side, at - 2, 0.42 * wide, high + 4, shutters, { line: 2.5, radius: 2 })
        for (let v = 0.2; v < 0.9; v += 0.2)
          s.rect(side + 3, at + v * high, 0.42 * wide - 6, 2.5, s.edge(shutters, 0.14))
      }
    pane(s, left, at, wide, high, { glass: light ? glow : glass, frame: trim, thick: 4, sill: false })
    s.rect(left - 6, at + high + 2, wide + 12, 7, '#ffffff', { line: 2, edge: dark, radius: 2 })
    ledge(left - 5, at + high + 3, wide + 10, 6)
  }

  function upstairs() {
    const foot = y - base - (shop && sign ? 40 : 8)
    const row = (foot - top - 18) / floors
    const wide = Math.min(58, (0.56 * (w - 30)) / across)
    const high = Math.min(1.4 * wide, row - 22)
    const column = (w - 30) / across
    for (let j = 0; j < floors; j++)
      for (let i = 0; i < across; i++) {
        const light = s.r() < lit
        const left = x + 15 + (i + 0.5) * column - wide / 2
        window(left, top + 18 + (j + 0.5) * row - high / 2, wide, high, light)
      }
  }

  function groundFloor() {
    const [wide, high] = [Math.min(50, 0.3 * w), 0.78 * base]
    door(s, x + w / 2, y, wide, high, doorColor, { arch: true, frame: trim })
    if (w <= 170) return
    for (const side of [0.2, 0.8]) {
      const size = Math.min(50, 0.2 * w)
      window(x + side * w - size / 2, y - 0.76 * base, size, Math.min(1.2 * size, 0.46 * base), s.r() < lit)
    }
  }

  function shopFront(colors: readonly string[]) {
    const pale = lit > 0 ? glow : glass
    const doorWide = Math.min(54, 0.24 * w)
    const [left, head] = [x + 14, y - base + 26]
    const wide = w - doorWide - 46
    if (lit > 0) shine(s, x + w / 2, y - 0.4 * base, 0.7 * w, glow, 0.35)
    s.rect(left - 5, y - 26, wide + 10, 26, signColor, { line: 3 })
    s.rect(left + 4, y - 20, wide - 8, 13, s.shade(signColor, 0.14), { radius: 2 })
    pane(s, left, head, wide, y - 30 - head, { glass: pale, frame: trim, bars: false, sill: false, thick: 6 })
    door(s, x + w - doorWide / 2 - 15, y, doorWide, y - head - 4, doorColor, { glass: pale, frame: trim })
    awning(s, x + 6, y - base + 2, w - 12, 34, colors, { flare: 8 })
    if (snow) snowCap(s, x + 4, y - base + 4, w - 8, 8)
    if (!sign) return
    const board = Math.min(0.62 * w, 120)
    s.rect(x + w / 2 - board / 2, y - base - 35, board, 32, signColor, { line: 3, radius: 9 })
    s.rect(x + w / 2 - board / 2 + 4, y - base - 31, board - 8, 24, null, {
      line: 2,
      edge: s.shade(signColor, 0.3),
      radius: 6,
    })
    symbol(s, sign, x + w / 2, y - base - 19, 10)
  }
}
