// The patterns of a court: a king's lilies, a herald's checks and a jester's diamonds.
import { H } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import { pool, strokes, times, vignette } from '../../../scenery/buildings'
import { toward } from '../props'
import { across, down, hatch } from '../rules'
import { fleur } from './props'

export function goldenLilies(s: ScenePainter) {
  const [gold, edge] = ['#eab94a', '#a87a22']
  s.sky('#2c4a98', '#3a5cb0')
  pool(s, 640, 300, 760, 480, '120,160,240', 0.3)
  hatch(s, { from: -H, gap: 8, lean: H }, '#ffffff', 1, 0.04)

  // Rows in line, so that lilies and dots make a chequer: staggered, the lilies would huddle in columns.
  for (let row = 0; row < 6; row++)
    for (let column = 0; column < 9; column++) {
      const [x, y] = [40 + 150 * column, 65 + 130 * row]
      if ((row + column) % 2 === 0) fleur(s, x, y + 4, 64, gold, { edge })
      else for (let i = 0; i < 3; i++) s.circle(...toward(x, y, (i / 3 - 0.25) * TAU, 8), 4.5, gold, { line: 1.5, edge })
    }
  vignette(s, '10,20,60', 0.4, 0.5)
}

export function heraldicChecks(s: ScenePainter) {
  const side = 120
  const [lefts, tops] = [times(11, i => side * i - 20), times(6, i => side * i)]
  for (const [row, y] of tops.entries())
    for (const [column, x] of lefts.entries()) s.rect(x, y, side + 1, side + 1, (row + column) % 2 ? '#a8303f' : '#e0b257')

  // Quilted, and sewn together square by square.
  hatch(s, { from: -740, gap: 40, lean: H }, '#5a1020', 1.5, 0.1)
  hatch(s, { from: -20, gap: 40, lean: -H }, '#5a1020', 1.5, 0.1)
  for (const seam of [...lefts.map(down), ...[...tops, H].map(across)]) strokes(s, [seam], '#7a2230', 2.5, 0.35)

  pool(s, 640, 320, 700, 440, '255,240,220', 0.15)
  vignette(s, '60,10,20', 0.35, 0.5)
}

export function harlequin(s: ScenePainter) {
  const silks = ['#d4796c', '#ebc46e', '#7caf86', '#7a96cb']
  const [wide, tall, braid] = [120, 176, '#fff0c0']
  const diamonds = times(10, row =>
    times(12, column => ({
      x: wide * (column - (row % 2) / 2),
      y: (tall / 2) * row,
      silk: silks[(2 * (column + (row % 2)) + row) % silks.length],
    })),
  ).flat()

  // Each is cut half a pixel too big, so that nothing shows between two.
  const [rx, ry] = [wide / 2 + 0.5, tall / 2 + 0.5]
  s.fill(silks[0])
  for (const { x, y, silk } of diamonds) s.shape([[x, y - ry], [x + rx, y], [x, y + ry], [x - rx, y]], silk)

  const lean = (H * wide) / tall
  for (const way of [lean, -lean]) hatch(s, { from: -540, gap: wide, lean: way }, braid, 2.5, 0.7)
  for (const { x, y } of diamonds) s.circle(x - wide / 2, y, 4.5, braid, { line: 1.5, edge: '#b08a3a' })

  pool(s, 640, 330, 700, 440, '255,250,235', 0.18)
  vignette(s, '60,30,40', 0.3, 0.5)
}
