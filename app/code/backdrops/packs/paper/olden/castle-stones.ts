// A castle's wall from close by: courses of big blocks, here and there cracked or chipped.
import type { Ctx } from '../../../../core/canvas'
import { H, W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import { plump, pool, times, vignette } from '../../../scenery/buildings'
import { toward } from '../props'

const MORTAR = '#958ea6'
const STONES = ['#cdc7d9', '#c4bed1', '#d3cede', '#bfb8cc', '#c9c3d5']
const COURSE = 92

export function castleStones(s: ScenePainter) {
  s.fill(MORTAR)
  for (let y = -24; y < H; y += COURSE)
    for (let x = -s.range(20, 160); x < W; ) {
      const w = s.range(140, 240)
      stoneBlock(s, x, y, w, s.pick(STONES))
      x += w
    }
  pool(s, 640, 300, 760, 460, '255,250,240', 0.18)
  vignette(s, '40,30,60', 0.4, 0.5)
}

/** Fills the place w wide from (x, y), less the mortar round it. */
function stoneBlock(s: ScenePainter, x: number, y: number, w: number, color: string) {
  const right = x + w
  // Hewn by hand: no two corners are alike.
  const corners = times(4, () => s.range(7, 22))
  const outline = (ctx: Ctx) => ctx.roundRect(x + 4, y + 4, w - 8, COURSE - 8, corners)
  plump(s, outline, color, 7, { line: 2, edge: s.edge(color, 0.26) })
  s.line([[x + 20, y + 11], [right - 24, y + 11]], '#ffffff', 4, { alpha: 0.28 })
  if (s.r() < 0.6) {
    const worn = times(6, i => toward(0, 0, (i / 6) * TAU, s.range(14, 36)))
    const tone = s.shade(color, s.pick([-0.04, 0.14]))
    s.placed(x + s.range(46, w - 52), y + s.range(36, 56), { squash: 0.5 }, () => s.shape(worn, tone))
  }
  s.speckle(5, s.edge(color, 0.15), { x0: x + 16, x1: right - 16, y0: y + 18, y1: y + 74, size: [1.5, 3.5], alpha: 0.6, clear: [] })

  if (s.r() < 0.18) {
    const crack = x + s.range(30, w - 30)
    s.line([[crack, y + 6], [crack + s.range(-12, 12), y + 37], [crack + s.range(-6, 18), y + 55]], s.edge(color), 2.5)
  } else if (s.r() < 0.15) s.shape([[right - 2, y + 2], [right - 30, y + 2], [right - 18, y + 16], [right - 2, y + 26]], MORTAR)
}
