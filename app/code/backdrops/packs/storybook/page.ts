// The page of an old book, framed by flowering vines. The story films write their titles on it and stand their
// actors on y 612, so inside the inner rule there is nothing but paper.
import type { Point } from '../../../core/points'
import { blossom, leaf, pool, vignette, vine } from '../../scenery/buildings'
import type { ScenePainter } from '../../painter'

const CORNERS: Point[] = [[65, 65], [1215, 65], [1215, 655], [65, 655]]

export function storybookPage(s: ScenePainter) {
  s.fill('#f6e8c3')
  pool(s, 640, 360, 760, 470, '255,252,240', 0.9)
  vignette(s, '190,140,70', 0.42, 0.62)
  s.speckle(80, '#d9bd8a')

  s.rect(24, 24, 1232, 672, null, { line: 5, edge: '#b98a4a', radius: 20 })
  s.rect(106, 106, 1068, 508, null, { line: 2.5, edge: '#c9a66b', radius: 10 })

  for (const [i, corner] of CORNERS.entries()) edging(s, corner, i)

  for (const [i, [x, y]] of CORNERS.entries()) {
    const turn = (i * Math.PI) / 2
    for (const angle of [0.25, 1.3]) leaf(s, x, y, 58, turn + angle, '#6fa84a')
    for (const angle of [-0.5, 2.1]) leaf(s, x, y, 44, turn + angle, '#8fbf5a')
    blossom(s, x, y, 30, '#e8788a', '#f6c95a', 6)
  }
}

/** The vine along the i-th side, clockwise from a corner to the next, as full at its end as at its start. */
function edging(s: ScenePainter, [x, y]: Point, i: number) {
  const [along, down] = [Math.round(Math.cos((i * Math.PI) / 2)), Math.round(Math.sin((i * Math.PI) / 2))]
  const on = (u: number, aside = 0): Point => [x + u * along - aside * down, y + u * down + aside * along]
  const [long, waves] = i % 2 ? [590, 8] : [1150, 16]
  // It sways on until the corners' flowers hide it.
  for (const [end, dir] of [[42, -1], [long - 58, 1]])
    s.line([on(end), on(end + 16 * dir, 8 * dir), on(end + 32 * dir, 11 * dir)], '#7a9a4a', 4, { smooth: true })
  vine(s, ...on(42), ...on(long - 58), { waves, sway: 11, first: 1 })
}
