// Curtains, the frill above them, and rugs.
import { type Ctx, lerp, type Point } from '../../../core/util'
import type { MaybeColor, ScenePainter } from '../kit'
import { path, solid } from './outline'

export interface CurtainOptions {
  /** The side of the window it hangs on. */
  side?: 'left' | 'right'
  /** How far down the tie-back holds it. */
  tie?: number
  tieColor?: string
  folds?: number
}

/** A curtain held back by a sash; (x, y) is its top corner on the outer side. */
export function curtain(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  { side = 'left', tie = 0.6, tieColor = '#ffd23f', folds = 3 }: CurtainOptions = {},
) {
  const inward = side === 'left' ? w : -w
  const at = (across: number, down: number): Point => [x + across * inward, y + down * h]

  /** The way the cloth falls from the share u of its top edge down to the tie, and on to the hem. */
  const fall = (ctx: Ctx, u: number) => {
    ctx.bezierCurveTo(...at(0.99 * u, 0.5 * tie), ...at(0.52 * u, 0.86 * tie), ...at(0.34 * u, tie))
    ctx.quadraticCurveTo(...at(0.37 * u, lerp(tie, 1, 0.4)), ...at(0.5 * u, 1))
  }
  const rise = (ctx: Ctx, u: number) => {
    ctx.quadraticCurveTo(...at(0.37 * u, lerp(tie, 1, 0.4)), ...at(0.34 * u, tie))
    ctx.bezierCurveTo(...at(0.52 * u, 0.86 * tie), ...at(0.99 * u, 0.5 * tie), ...at(u, 0))
  }
  const strip = (from: number, to: number, fill: string) =>
    path(
      s,
      ctx => {
        ctx.moveTo(...at(from, 0))
        fall(ctx, from)
        ctx.lineTo(...at(0.5 * to, 1))
        rise(ctx, to)
        ctx.closePath()
      },
      fill,
    )

  solid(
    s,
    ctx => {
      ctx.moveTo(...at(0, 0))
      ctx.lineTo(...at(1, 0))
      fall(ctx, 1)
      ctx.lineTo(...at(0, 1))
      ctx.closePath()
    },
    color,
    () => {
      const step = 1 / (folds + 1)
      for (let i = 0; i <= folds; i++) {
        const u = i * step
        // Light falls on the side of each fold that faces left, whichever way the curtain hangs.
        const [dark, light] = side === 'left' ? [u + 0.62 * step, u + 0.16 * step] : [u, u + 0.56 * step]
        strip(dark, dark + 0.38 * step, s.edge(color, 0.09))
        strip(light, light + 0.24 * step, s.shade(color, 0.07))
      }
    },
  )

  const sash = [at(0.03, tie - 0.008), at(0.18, tie + 0.008), at(0.33, tie - 0.012)]
  s.line(sash, s.edge(tieColor, 0.22), 17, { smooth: true })
  s.line(sash, tieColor, 11, { smooth: true })
}

/** A curtain on each side of the window whose glass is given, on one rail. */
export function curtainPair(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  {
    rail = '#a8713f',
    long = 46,
    tieColor,
  }: {
    rail?: string
    /** How far they hang down below the glass. */
    long?: number
    tieColor?: string
  } = {},
) {
  const [wide, length] = [0.36 * w + 26, h + 26 + long]
  curtain(s, x - 30, y - 26, wide, length, color, { folds: 2, tieColor })
  curtain(s, x + w + 30, y - 26, wide, length, color, { side: 'right', folds: 2, tieColor })
  s.rect(x - 46, y - 38, w + 92, 12, rail, { line: 3, radius: 6 })
  s.rect(x - 34, y - 35.5, w + 68, 3, s.shade(rail, 0.25), { radius: 2 })
  for (const end of [x - 46, x + w + 46]) {
    s.circle(end, y - 32, 10, rail, { line: 3 })
    s.circle(end - 3, y - 35, 3, s.shade(rail, 0.3))
  }
}

/** A frill across the top of a window or a stage, its hem scalloped and braided. */
export function valance(
  s: ScenePainter,
  x0: number,
  x1: number,
  y: number,
  h: number,
  color: string,
  {
    scallops = 8,
    trim = '#ffd23f',
    drop = 0.4,
  }: {
    scallops?: number
    trim?: MaybeColor
    /** How deep the scallops are cut, in heights. */
    drop?: number
  } = {},
) {
  const step = (x1 - x0) / scallops
  const corner = y + h * (1 - drop)
  const hem = (ctx: Ctx) => {
    for (let i = scallops; i >= 1; i--)
      ctx.quadraticCurveTo(x0 + (i - 0.5) * step, y + h * (1 + drop), x0 + (i - 1) * step, corner)
  }
  solid(
    s,
    ctx => {
      ctx.moveTo(x0, y)
      ctx.lineTo(x1, y)
      ctx.lineTo(x1, corner)
      hem(ctx)
      ctx.closePath()
    },
    color,
    () => {
      // The cloth is gathered where two scallops meet.
      for (let i = 0; i <= scallops; i++) {
        const x = x0 + i * step
        path(
          s,
          ctx => {
            ctx.moveTo(x - 0.03 * step, y)
            ctx.quadraticCurveTo(x - 0.04 * step, y + 0.5 * h, x - 0.2 * step, y + h)
            ctx.lineTo(x + 0.1 * step, y + h)
            ctx.quadraticCurveTo(x + 0.04 * step, y + 0.5 * h, x + 0.03 * step, y)
          },
          s.edge(color, 0.09),
        )
        path(
          s,
          ctx => {
            ctx.moveTo(x + 0.28 * step, y)
            ctx.quadraticCurveTo(x + 0.26 * step, y + 0.5 * h, x + 0.2 * step, y + h)
            ctx.lineTo(x + 0.42 * step, y + h)
            ctx.quadraticCurveTo(x + 0.4 * step, y + 0.5 * h, x + 0.38 * step, y)
          },
          s.shade(color, 0.07),
        )
      }
    },
  )
  if (!trim) return
  for (const [width, paint] of [
    [11, s.edge(trim, 0.22)],
    [6, trim],
  ] as const)
    path(
      s,
      ctx => {
        ctx.moveTo(x1, corner)
        hem(ctx)
      },
      null,
      { line: width, edge: paint },
    )
}

/** An oval rug of rings, the colours from the outside in. */
export function rug(
  s: ScenePainter,
  x: number,
  y: number,
  rx: number,
  ry: number,
  colors: readonly string[] = ['#e0584a', '#ffd23f'],
) {
  for (const [i, color] of colors.entries()) {
    const k = 1 - (0.8 * i) / colors.length
    s.ellipse(x, y, rx * k, ry * k, color, { line: i ? 0 : 5 })
    if (!i) continue
    // A darker thread where the ring is sewn to the next one.
    s.ellipse(x, y, rx * k, ry * k, null, { line: 2.5, edge: s.edge(colors[i - 1], 0.12) })
  }
}
