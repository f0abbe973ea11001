// Big friendly lettering for storybook pages.
import type { MaybeColor, ScenePainter } from '../../painter'

/**
 * A word centred on (x, y), in letters `size` tall that are edged in a darker shade of their colour. With a `cap`,
 * its first letter is half as big again and in that colour. A `gap` between small dark letters and their edges keeps
 * the holes of an a or an e open; a `halo` outside the edges sets pale letters off from what is behind them.
 */
export function words(
  s: ScenePainter,
  text: string,
  x: number,
  y: number,
  size: number,
  { color = '#c8324a', cap = '', gap, halo }: { color?: string; cap?: MaybeColor; gap?: string; halo?: string } = {},
) {
  const [first, ...rest] = text
  const runs = cap
    ? [
        { text: first, size: 1.5 * size, color: cap },
        { text: rest.join(''), size, color },
      ]
    : [{ text, size, color }]
  const { ctx } = s
  ctx.save()
  ctx.lineJoin = 'round'
  ctx.textAlign = 'left'
  ctx.textBaseline = 'alphabetic'
  const fontOf = (run: { size: number }) => `${Math.round(run.size)}px "Titan One", "Fredoka", sans-serif`
  const widths = runs.map(run => {
    ctx.font = fontOf(run)
    return ctx.measureText(run.text).width
  })
  const left = x - widths.reduce((sum, width) => sum + width, 0) / 2
  const each = (draw: (run: (typeof runs)[0], at: number) => void) => {
    let at = left
    for (const [i, run] of runs.entries()) {
      ctx.font = fontOf(run)
      draw(run, at)
      at += widths[i]
    }
  }
  const line = y + 0.36 * size
  // Every edge first, so that none covers the letter beside it.
  const stroke = (width: number, paint?: string) =>
    each((run, at) => {
      ctx.lineWidth = width * run.size
      ctx.strokeStyle = paint ?? s.edge(run.color, 0.24)
      ctx.strokeText(run.text, at, line)
    })
  if (halo) stroke(0.22, halo)
  stroke(gap ? 0.21 : halo ? 0.09 : 0.17)
  if (gap) stroke(0.145, gap)
  each((run, at) => {
    ctx.fillStyle = run.color
    ctx.fillText(run.text, at, line)
  })
  ctx.restore()
}
