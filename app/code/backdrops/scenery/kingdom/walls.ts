// Castle walls and their battlements.
import type { Ctx } from '../../../core/canvas'
import { blendDown } from '../nature'
import { path } from '../buildings'
import { SNOW_EDGE } from '../buildings/roofing'
import { type MaybeColor, rgba, type ScenePainter } from '../../painter'

export interface RampartOptions {
  tooth?: number
  /** About how far apart the teeth are: they fill the wall from corner to corner. */
  gap?: number
  /** How far the teeth rise above the wall. */
  rise?: number
  line?: number
  snow?: MaybeColor
  edge?: string | null
}

/**
 * A castle wall standing on y, h tall without its teeth; h 0 draws the teeth alone. Its face is plain, for
 * whoever draws courses on it.
 */
export function rampart(
  s: ScenePainter,
  x0: number,
  x1: number,
  y: number,
  h: number,
  stone: string,
  { tooth = 28, gap = 20, rise = 20, line = 4, snow = null, edge = null }: RampartOptions = {},
) {
  const top = y - h
  const count = Math.max(2, Math.round((x1 - x0 + gap) / (tooth + gap)))
  const step = (x1 - x0 - tooth) / (count - 1)
  const teeth = Array.from({ length: count }, (_, i) => x0 + i * step)
  // Teeth alone reach a little down over the edge of what they stand on, so that both read as one.
  const foot = h ? y : y + line / 2
  const skyline = (ctx: Ctx) => {
    ctx.moveTo(x0, foot)
    for (const [i, left] of teeth.entries()) {
      if (i) ctx.lineTo(left, top)
      ctx.lineTo(left, top - rise)
      ctx.lineTo(left + tooth, top - rise)
      if (i < count - 1) ctx.lineTo(left + tooth, top)
    }
    ctx.lineTo(x1, foot)
  }
  path(s, skyline, stone)
  if (h) {
    const dusk = s.edge(stone, 0.5)
    s.rect(x0, top, x1 - x0, h, blendDown(s, top, y, [rgba(dusk, 0), rgba(dusk, 0.12)]))
  }
  path(
    s,
    ctx => {
      for (const left of teeth) ctx.rect(left + 0.74 * tooth, top - rise, 0.26 * tooth, rise)
    },
    s.edge(stone, 0.07),
  )
  path(
    s,
    ctx => {
      for (const left of teeth) ctx.rect(left, top - rise, tooth, Math.min(6, 0.3 * rise))
    },
    s.shade(stone, 0.4),
  )
  path(
    s,
    ctx => {
      skyline(ctx)
      if (h) ctx.closePath()
    },
    null,
    { line, edge: edge ?? s.edge(stone) },
  )
  if (snow) for (const left of teeth) snowCap(s, left - 1, top - rise, tooth + 2, 0.4 * rise, snow)
}

/** Snow on a ledge, in any colour. */
export const snowCap = (s: ScenePainter, x: number, y: number, w: number, h: number, color: string) =>
  s.rect(x, y - 0.7 * h, w, h, color, {
    line: 2,
    edge: color === '#ffffff' ? SNOW_EDGE : s.edge(color, 0.14),
    radius: [0.7 * h, 0.7 * h, 0.3 * h, 0.3 * h],
  })
