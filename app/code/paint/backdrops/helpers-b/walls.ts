// Walls with their patterns, panelling and skirting boards, and the floors and pavements that run away from
// the viewer.
import { H, W } from '../../../core/config'
import { lerp, type Point, TAU } from '../../../core/util'
import { rgba, type ScenePainter } from '../kit'
import { path } from './outline'

export type WallKind = 'plain' | 'stripes' | 'dots' | 'diamonds' | 'bricks' | 'stones' | 'planks' | 'tiles'

export interface WallOptions {
  kind?: WallKind
  /** The pattern's colour. */
  second?: string
  size?: number
  x0?: number
  x1?: number
}

interface Band {
  x0: number
  x1: number
  y0: number
  y1: number
  size: number
  color: string
  second: string
}

/** How much lighter or darker single bricks, stones and planks are than their wall. */
const TONE = 0.035

/** A band of wall from y0 down to y1. */
export function wall(
  s: ScenePainter,
  y0: number,
  y1: number,
  color: string,
  { kind = 'plain', second = s.edge(color, 0.05), size = 64, x0 = 0, x1 = W }: WallOptions = {},
) {
  s.clip(
    ctx => ctx.rect(x0, y0, x1 - x0, y1 - y0),
    () => {
      s.rect(x0, y0, x1 - x0, y1 - y0, color)
      PATTERNS[kind]?.(s, { x0, x1, y0, y1, size, color, second })
    },
  )
}

const PATTERNS: { [kind in WallKind]?: (s: ScenePainter, band: Band) => void } = {
  stripes(s, { x0, x1, y0, y1, size, second }) {
    for (let x = x0 + size; x < x1; x += size * 2) s.rect(x, y0, size, y1 - y0, second)
  },

  dots(s, { size, second, ...band }) {
    const radius = 0.11 * size
    path(
      s,
      ctx => {
        for (const [x, y] of lattice(band, size, 0.866 * size)) {
          ctx.moveTo(x + radius, y)
          ctx.arc(x, y, radius, 0, TAU)
        }
      },
      second,
    )
  },

  diamonds(s, { size, second, ...band }) {
    const rise = 0.75 * size
    const crossings = lattice(band, size, rise)
    path(
      s,
      ctx => {
        for (const [x, y] of crossings)
          for (const side of [-0.5, 0.5]) {
            ctx.moveTo(x, y)
            ctx.lineTo(x + side * size, y + rise)
          }
      },
      null,
      { line: 2.5, edge: second },
    )
    path(
      s,
      ctx => {
        for (const [x, y] of crossings) {
          ctx.moveTo(x, y - 10)
          ctx.lineTo(x + 7, y)
          ctx.lineTo(x, y + 10)
          ctx.lineTo(x - 7, y)
        }
      },
      second,
    )
  },

  bricks(s, { x0, x1, y0, y1, size, color, second }) {
    const row = 0.42 * size
    const blocks = courses(color, second)
    for (let y = y0, j = 0; y < y1; y += row, j++)
      for (let x = x0 - (j % 2 ? size / 2 : 0); x < x1; x += size) {
        const face = s.r()
        blocks.add(x, y, size, row, face < 0.12 ? TONE : face < 0.24 ? -TONE : 0)
      }
    blocks.paint(s, 3)
  },

  stones(s, { x0, x1, y0, y1, size, color, second }) {
    const row = 0.6 * size
    const blocks = courses(color, second)
    for (let y = y0; y < y1; y += row)
      for (let x = x0 - s.range(0, size); x < x1; ) {
        const w = s.range(0.8, 1.5) * size
        blocks.add(x, y, w, row, s.r() < 0.22 ? TONE : 0)
        x += w
      }
    blocks.paint(s, 8)
  },

  planks(s, { x0, x1, y0, y1, size, color, second }) {
    const knots: Point[] = []
    for (let x = x0, i = 0; x < x1; x += size, i++) {
      if (i % 3 === 1) s.rect(x, y0, size, y1 - y0, s.shade(color, TONE * 0.7))
      if (s.r() < 0.4) knots.push([x + s.range(0.3, 0.7) * size, s.range(y0 + 20, y1 - 20)])
    }
    for (let x = x0; x < x1; x += size)
      s.line(
        [
          [x, y0],
          [x, y1],
        ],
        second,
        3,
      )
    for (const [x, y] of knots) knot(s, x, y, second)
  },

  tiles(s, { x0, x1, y0, y1, size, second }) {
    path(
      s,
      ctx => {
        for (let x = x0; x <= x1; x += size) {
          ctx.moveTo(x, y0)
          ctx.lineTo(x, y1)
        }
        for (let y = y1; y >= y0; y -= size) {
          ctx.moveTo(x0, y)
          ctx.lineTo(x1, y)
        }
      },
      null,
      { line: 2.5, edge: second },
    )
  },
}

/** Points in rows that cover the band and a little more, every other row half a step further on. */
function lattice({ x0, x1, y0, y1 }: Pick<Band, 'x0' | 'x1' | 'y0' | 'y1'>, across: number, down: number) {
  const points: Point[] = []
  for (let y = y0 - down / 2, j = 0; y < y1 + down; y += down, j++)
    for (let x = x0 - (j % 2 ? across / 2 : 0); x < x1 + across; x += across) points.push([x, y])
  return points
}

/** Blocks laid in mortar, gathered by tone so that each tone is one fill. */
function courses(color: string, mortar: string) {
  type Block = [x: number, y: number, w: number, h: number]
  const tones = new Map<number, Block[]>()
  return {
    add(x: number, y: number, w: number, h: number, tone: number) {
      const blocks = tones.get(tone) ?? []
      tones.set(tone, blocks)
      blocks.push([x, y, w, h])
    },
    /** The mortar shows 3 wide between the blocks. */
    paint(s: ScenePainter, corner: number) {
      const all = [...tones.values()].flat()
      path(
        s,
        ctx => {
          for (const [x, y, w, h] of all) ctx.rect(x, y, w, h)
        },
        mortar,
      )
      const faces = (blocks: readonly Block[], inset: number, fill: string) =>
        path(
          s,
          ctx => {
            for (const [x, y, w, h] of blocks)
              ctx.roundRect(x + inset, y + inset, w - 2 * inset, h - 2 * inset, corner)
          },
          fill,
        )
      faces(all, 1.5, color)
      for (const [tone, blocks] of tones) if (tone) faces(blocks, 4, s.shade(color, tone))
    },
  }
}

/** A knot in a plank, with the grain flowing round it. */
function knot(s: ScenePainter, x: number, y: number, color: string) {
  s.ellipse(x, y, 5, 8, color)
  for (const side of [-1, 1])
    s.line(
      [
        [x + 4 * side, y - 30],
        [x + 11 * side, y],
        [x + 4 * side, y + 30],
      ],
      color,
      2,
      { smooth: true, alpha: 0.6 },
    )
}

/** A skirting board standing on the floor line y. */
export function skirting(s: ScenePainter, y: number, color: string, height = 20) {
  s.rect(-6, y - height, W + 12, height, color, { line: 3 })
  s.rect(-6, y - height + 1.5, W + 12, height * 0.3, s.shade(color, 0.3), { alpha: 0.6 })
}

/** Wooden panels under a rail. */
export function panelling(
  s: ScenePainter,
  y0: number,
  y1: number,
  color: string,
  { width = 160, rail = 16 }: { width?: number; rail?: number } = {},
) {
  const rim = { line: 3, edge: s.edge(color, 0.1) }
  s.rect(0, y0, W, y1 - y0, color)
  const step = W / Math.round(W / width)
  for (let x = 0; x < W - 1; x += step) {
    const [left, top, w, h] = [x + 16, y0 + rail + 16, step - 32, y1 - y0 - rail - 32]
    s.rect(left, top, w, h, s.edge(color, 0.045), { ...rim, radius: 5 })
    s.rect(left + 7, top + 7, w - 9, h - 9, s.shade(color, 0.03), { radius: 3 })
  }
  s.rect(-6, y0, W + 12, rail, s.shade(color, 0.04), rim)
}

/** The shade that a wall throws on the floor at its foot. */
const wallShade = (s: ScenePainter, y: number, alpha: number) =>
  s.blend([rgba('#1b1035', alpha), rgba('#1b1035', 0)], y, y + 46)

export interface BoardsOptions {
  bottom?: number
  /** The width of a board at the front. */
  gap?: number
  /** How much narrower the boards are at the back. */
  squeeze?: number
  line?: number
  /** Whether the ends of single boards show. */
  ends?: boolean
  shadow?: boolean
}

/** The tones of neighbouring boards. */
const BOARD_TONES = [0, 0.03, -0.012, 0.018, -0.02, 0.01]

/** A wooden floor whose boards run away to the middle of the back wall. */
export function boards(
  s: ScenePainter,
  y: number,
  color: string,
  { bottom = H, gap = 150, squeeze = 0.55, line = 3, ends = true, shadow: shaded = true }: BoardsOptions = {},
) {
  const seam = s.edge(color, 0.08)
  const offsets: number[] = []
  for (let d = gap / 2; d < W / 2 / squeeze + gap; d += gap) offsets.push(d, -d)
  offsets.sort((a, b) => a - b)
  /** The place of the seam at offset d, the share t of the way from the back to the front. */
  const at = (d: number, t: number): Point => [W / 2 + d * lerp(squeeze, 1, t), lerp(y, bottom, t)]

  s.clip(
    ctx => ctx.rect(0, y, W, bottom - y),
    () => {
      s.rect(0, y, W, bottom - y, color)
      for (const [i, d] of offsets.entries()) {
        const before = offsets[i - 1] ?? d - gap
        s.shape(
          [at(before, 0), at(d, 0), at(d, 1), at(before, 1)],
          s.shade(color, BOARD_TONES[i % BOARD_TONES.length]),
        )
      }
      for (const [i, d] of offsets.entries()) {
        s.line([at(d, 0), at(d, 1)], seam, line)
        if (!ends || !i) continue
        const t = s.range(0.12, 0.9)
        s.line([at(offsets[i - 1], t), at(d, t)], seam, line)
      }
    },
  )
  if (shaded) wallShade(s, y, 0.16)
}

export interface TiledFloorOptions {
  bottom?: number
  /** The width of a tile at the front. */
  size?: number
  rows?: number
  /** How many times as far away as the front the back line lies. */
  far?: number
  shadow?: boolean
}

/** A chequered floor running away to the back line y. */
export function tiledFloor(
  s: ScenePainter,
  y: number,
  a: string,
  b: string,
  { bottom = H, size = 170, rows = 5, far = 2.4, shadow: shaded = true }: TiledFloorOptions = {},
) {
  const vanish = y - (bottom - y) / (far - 1)
  const at = (i: number, depth: number): Point => [
    W / 2 + (i * size) / depth,
    vanish + (bottom - vanish) / depth,
  ]
  const reach = Math.ceil((W / 2) * (far / size)) + 1
  s.rect(0, y, W, bottom - y, a)
  path(
    s,
    ctx => {
      for (let j = 0; j < rows; j++) {
        const near = 1 + ((far - 1) * j) / rows
        const back = 1 + ((far - 1) * (j + 1)) / rows
        for (let i = -reach; i < reach; i++) {
          if ((i + j) % 2) continue
          ctx.moveTo(...at(i, near))
          for (const corner of [at(i + 1, near), at(i + 1, back), at(i, back)]) ctx.lineTo(...corner)
        }
      }
    },
    b,
  )
  if (shaded) wallShade(s, y, 0.14)
}

/** Paving slabs running away from the viewer, from y0 at the back to y1. */
export function paving(
  s: ScenePainter,
  y0: number,
  y1: number,
  color: string,
  { rows = 3, slab = 120, line = 3 }: { rows?: number; slab?: number; line?: number } = {},
) {
  s.rect(0, y0, W, y1 - y0, color)
  const rowEnd = (j: number) => lerp(y0, y1, (j / rows) ** 1.3)
  const joints = () =>
    path(
      s,
      ctx => {
        for (let j = 0; j < rows; j++) {
          const [top, bottom] = [rowEnd(j), rowEnd(j + 1)]
          if (j) {
            ctx.moveTo(0, top)
            ctx.lineTo(W, top)
          }
          const wide = slab * (0.7 + (0.5 * (j + 1)) / rows)
          const first = W / 2 + (j % 2 ? wide / 2 : 0)
          for (let x = first - Math.ceil(first / wide) * wide; x <= W + wide; x += wide) {
            ctx.moveTo(x, top)
            ctx.lineTo(x + 0.06 * (x - W / 2), bottom)
          }
        }
      },
      null,
      { line, edge: s.edge(color, 0.07) },
    )
  // The round ends of the joints would reach over the band.
  s.clip(ctx => ctx.rect(0, y0, W, y1 - y0), joints)
}

/** Marks that hint at cobblestones on ground the caller has painted; they grow towards the front. */
export function cobbles(
  s: ScenePainter,
  y0: number,
  y1: number,
  color: string,
  { count = 90, alpha = 0.6 }: { count?: number; alpha?: number } = {},
) {
  path(
    s,
    ctx => {
      for (let i = 0; i < count; i++) {
        const y = s.range(y0 + 8, y1 - 6)
        const x = s.range(0, W)
        const k = 0.6 + (0.8 * (y - y0)) / (y1 - y0)
        ctx.moveTo(x - 20 * k, y)
        ctx.ellipse(x, y, 20 * k, 9 * k, 0, Math.PI, TAU)
      }
    },
    null,
    { line: 3, edge: s.edge(color, 0.1), alpha },
  )
}
