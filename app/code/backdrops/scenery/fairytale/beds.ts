// Beds from the side and from their foot.
import type { Ctx, Point } from '../../../core/util'
import { heart, path } from '../buildings'
import { from, plump, solid } from '../buildings/outline'
import type { ScenePainter } from '../../painter'

type Quilt = 'plain' | 'spots' | 'stripes' | 'patches'

export interface BedOptions {
  /** 1 for a bed that reaches to the right of its head, -1 to the left. */
  dir?: 1 | -1
  frame?: string
  cover?: string
  sheet?: string
  quilt?: Quilt
  /** The colour of the quilt's pattern. */
  second?: string
}

/** A wooden bed w long from the side, standing on y with its head end at x. */
export function bed(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  {
    dir = 1,
    frame = '#b98552',
    cover = '#e0584a',
    sheet = '#fff6e6',
    quilt = 'plain',
    second = '#ffffff',
  }: BedOptions = {},
) {
  const k = w / 360
  const at = from(0, 0, k)
  const board = (left: number, wide: number, high: number) => {
    const round = 0.5 * wide * k
    const panel = (ctx: Ctx) =>
      ctx.roundRect(left * k, -high * k, wide * k, (high - 8) * k, [round, round, 4 * k, 4 * k])
    plump(s, panel, frame, 4 * k)
    s.circle(...at(left + wide / 2, high + 5), 9 * k, s.shade(frame, 0.08), { line: 3, edge: s.edge(frame) })
    s.circle(...at(left + wide / 2 - 3, high + 8), 2.6 * k, s.shade(frame, 0.4))
  }
  s.ctx.save()
  s.ctx.translate(x, y)
  s.ctx.scale(dir, 1)

  const foot = { line: 4, edge: s.edge(frame), radius: 3 }
  for (const left of [8, 332]) s.rect(left * k, -30 * k, 18 * k, 30 * k, s.edge(frame, 0.06), foot)
  board(0, 34, 198)
  board(328, 32, 118)
  s.rect(26 * k, -52 * k, 310 * k, 24 * k, frame, { line: 4 })
  s.rect(30 * k, -49 * k, 300 * k, 5 * k, s.shade(frame, 0.16))
  const bedding = (ctx: Ctx) => ctx.roundRect(30 * k, -94 * k, 300 * k, 46 * k, [14 * k, 8 * k, 4 * k, 4 * k])
  plump(s, bedding, sheet, 5 * k, { line: 3 })

  const pillow = (ctx: Ctx) => {
    ctx.moveTo(...at(36, 96))
    ctx.bezierCurveTo(...at(28, 138), ...at(52, 148), ...at(78, 138))
    ctx.bezierCurveTo(...at(114, 132), ...at(130, 112), ...at(118, 94))
    ctx.bezierCurveTo(...at(96, 86), ...at(54, 86), ...at(36, 96))
  }
  plump(s, pillow, '#ffffff', 5 * k, { line: 3, edge: '#c9d1de' })

  const blanket = (ctx: Ctx) => {
    ctx.moveTo(...at(106, 42))
    ctx.bezierCurveTo(...at(98, 84), ...at(102, 122), ...at(152, 122))
    ctx.bezierCurveTo(...at(210, 125), ...at(270, 112), ...at(318, 109))
    ctx.quadraticCurveTo(...at(332, 107), ...at(331, 90))
    ctx.lineTo(...at(331, 38))
    // The hem hangs in soft folds.
    for (let i = 0; i < 5; i++)
      ctx.quadraticCurveTo(...at(308.5 - 45 * i, i % 2 ? 44 : 32), ...at(286 - 45 * i, 39))
    ctx.closePath()
  }
  solid(s, blanket, cover, () => {
    PATTERNS[quilt]?.(s, k, cover, second)
    s.rect(100 * k, -62 * k, 240 * k, 40 * k, '#1b1035', { alpha: 0.07 }) // the side that hangs down
    s.line([at(150, 117), at(230, 116), at(312, 104)], '#ffffff', 4 * k, { smooth: true, alpha: 0.28 })
    const turned = (ctx: Ctx) => {
      ctx.moveTo(...at(90, 30))
      ctx.lineTo(...at(90, 130))
      ctx.lineTo(...at(158, 130))
      ctx.quadraticCurveTo(...at(132, 104), ...at(134, 30))
      ctx.closePath()
    }
    path(s, turned, sheet, { line: 3 })
  })
  s.ctx.restore()
}

/** What a quilt is sewn with, in a bed 360 long. */
const PATTERNS: { [quilt in Quilt]?: (s: ScenePainter, k: number, cover: string, second: string) => void } = {
  spots(s, k, _, second) {
    for (let i = 0; i < 9; i++) s.circle((158 + 20 * i) * k, (i % 2 ? -62 : -96) * k, 8 * k, second)
  },
  stripes(s, k, _, second) {
    for (let i = 0; i < 6; i++) s.rect((152 + 30 * i) * k, -130 * k, 14 * k, 110 * k, second)
  },
  patches(s, k, cover, second) {
    const colors = [second, s.shade(cover, 0.12), s.edge(second, 0.1), s.edge(cover, 0.08)]
    for (let column = 0; column < 8; column++)
      for (let row = 0; row < 3; row++) {
        const [left, top] = [(126 + 27 * column) * k, (-122 + 29 * row) * k]
        s.rect(left, top, 27 * k, 29 * k, colors[(3 * column + row) % 4])
        s.rect(left + 3 * k, top + 3 * k, 21 * k, 23 * k, null, { line: 1.5, edge: 'rgba(255,255,255,0.4)' })
      }
  },
}

/** A little bed seen from its foot, in its widths taller by `long`: a row of them fills a room with sleepers. */
export function bedEnd(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  {
    frame = '#b98552',
    cover = '#e0584a',
    sign = true,
    long = 0,
  }: { frame?: string; cover?: string; sign?: boolean; long?: number } = {},
) {
  const at = from(x, y, w)
  const board = (half: number, foot: number, side: number, top: number) => (ctx: Ctx) => {
    ctx.moveTo(...at(-half, foot))
    ctx.lineTo(...at(-half, side))
    ctx.bezierCurveTo(...at(-0.9 * half, top), ...at(0.9 * half, top), ...at(half, side))
    ctx.lineTo(...at(half, foot))
    ctx.closePath()
  }
  plump(s, board(0.41, 0.4, 1.02 + long, 1.4 + long), s.edge(frame, 0.04), 0.035 * w, { edge: s.edge(frame) })

  // The bed runs towards us and grows wider on its way.
  const mattress = (ctx: Ctx) => {
    for (const corner of [at(-0.36, 1 + long), at(0.36, 1 + long), at(0.46, 0.4), at(-0.46, 0.4)]) ctx.lineTo(...corner)
    ctx.closePath()
  }
  path(s, mattress, '#fff6e6', { line: 3, edge: '#d9cbb4' })
  const pillow = (ctx: Ctx) => ctx.roundRect(x - 0.3 * w, y - (1.1 + long) * w, 0.6 * w, 0.22 * w, 0.1 * w)
  plump(s, pillow, '#ffffff', 0.025 * w, { line: 3, edge: '#c9d1de' })
  const blanket = (ctx: Ctx) => {
    ctx.moveTo(...at(-0.39, 0.86 + long))
    ctx.quadraticCurveTo(...at(0, 0.98 + long), ...at(0.39, 0.86 + long))
    ctx.quadraticCurveTo(...at(0.5, 0.62 + 0.4 * long), ...at(0.49, 0.3))
    ctx.lineTo(...at(-0.49, 0.3))
    ctx.quadraticCurveTo(...at(-0.5, 0.62 + 0.4 * long), ...at(-0.39, 0.86 + long))
  }
  plump(s, blanket, cover, 0.035 * w, {}, () => {
    const fold: Point[] = [at(-0.5, 0.79 + long), at(0, 0.9 + long), at(0.5, 0.79 + long)]
    s.line(fold, '#fff6e6', 0.1 * w, { smooth: true })
    s.line(
      fold.map(([px, py]): Point => [px, py + 0.055 * w]),
      s.edge(cover, 0.14),
      2.5,
      { smooth: true },
    )
    s.line([at(-0.3, 0.72 + long), at(-0.36, 0.5 + 0.5 * long)], s.shade(cover, 0.2), 0.05 * w)
  })

  for (const side of [-0.455, 0.455]) {
    const left = x + side * w - 0.045 * w
    s.rect(left, y - 0.56 * w, 0.09 * w, 0.56 * w, frame, { line: 4, radius: 3 })
    s.circle(x + side * w, y - 0.58 * w, 0.06 * w, s.shade(frame, 0.1), { line: 3, edge: s.edge(frame) })
  }
  plump(s, board(0.42, 0.1, 0.42, 0.6), frame, 0.03 * w)
  if (sign) heart(s, x, y - 0.31 * w, 0.2 * w, s.edge(frame, 0.36))
}
