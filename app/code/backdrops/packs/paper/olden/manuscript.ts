// A page from a painted book, waiting for its words: a gilded frame, ivy in the margins and a capital O.
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { blossom, path, SIDES, times } from '../../../scenery/buildings'
import { parchment } from './props'

const [INK, GOLD, BLUE, ROSE, GREEN, PEARL] = ['#4a3424', '#e2b545', '#3f62b0', '#c4505e', '#5f9a5a', '#fff6d8']
const inked = (line: number) => ({ line, edge: INK })

export function illuminatedPage(s: ScenePainter) {
  parchment(s, { base: '#f4e6c6', light: '255,252,240', brown: '170,120,60', stains: 3 })

  const narrow = { waves: 15, sway: 4, reach: 5, size: 19 }
  spray(s, [60, 112], [60, 608], { waves: 9, sway: 9, reach: 12, size: 28, leaves: [BLUE, ROSE, GREEN] })
  spray(s, [180, 31], [1180, 31], { ...narrow, leaves: [GREEN, BLUE, ROSE] })
  spray(s, [180, 689], [1180, 689], { ...narrow, leaves: [ROSE, GREEN, BLUE] })

  const [left, top, right, bottom] = [128, 70, 1210, 650]
  bar(s, [left, top], [left, bottom], [BLUE, ROSE])
  bar(s, [left, top], [right, top], [ROSE, BLUE])
  bar(s, [left, bottom], [right, bottom], [BLUE, ROSE])
  bar(s, [right, top], [right, bottom], [ROSE, BLUE])
  for (const x of [left, right])
    for (const y of [top, bottom]) {
      s.circle(x, y, 17, GOLD, inked(3))
      blossom(s, x, y, 13, BLUE, PEARL, 4)
    }

  s.placed(254, 200, {}, () => capitalO(s))
}

/** Runs a drawing that lies along x from 0 to its length between two places. */
function between(s: ScenePainter, [x0, y0]: Point, [x1, y1]: Point, draw: (length: number) => void) {
  s.placed(x0, y0, { turn: Math.atan2(y1 - y0, x1 - x0) }, () => draw(Math.hypot(x1 - x0, y1 - y0)))
}

interface Spray {
  /** How many bends the stem makes, and how far out they swing. */
  waves: number
  sway: number
  /** How much further the tendrils go. */
  reach: number
  /** A leaf's length. */
  size: number
  leaves: readonly string[]
}

/** A waving stem with a tendril, an ivy leaf and a gold berry on the outside of every bend. */
function spray(s: ScenePainter, from: Point, to: Point, { waves, sway, reach, size, leaves }: Spray) {
  between(s, from, to, length => {
    const at = (bend: number, out = 0): Point => [(bend / waves) * length, Math.sin(bend * Math.PI) * sway + out]
    s.line(times(8 * waves + 1, i => at(i / 8)), INK, 2.5)
    for (let i = 0; i < waves; i++) {
      const [bend, side] = [i + 0.5, i % 2 ? -1 : 1]
      const end = at(bend + 0.22, side * (sway + reach))
      s.line([at(bend), at(bend + 0.04, side * (sway + 0.7 * reach)), end], INK, 2, { smooth: true })
      ivy(s, ...end, size, side * 0.55, leaves[i % leaves.length])

      const berry = at(bend - 0.36, side * (0.4 * sway + 0.9 * reach))
      s.line([at(bend - 0.3), berry], INK, 1.5)
      s.circle(...berry, 4.5, GOLD, inked(1.5))
    }
  })
}

/** A leaf of three points that grows k long from (x, y). */
function ivy(s: ScenePainter, x: number, y: number, k: number, turn: number, color: string) {
  s.placed(x, y, { turn }, () => {
    path(s, ctx => {
      ctx.moveTo(0.06 * k, 0)
      ctx.bezierCurveTo(-0.2 * k, -0.2 * k, 0.05 * k, -0.52 * k, 0.46 * k, -0.56 * k)
      ctx.quadraticCurveTo(0.5 * k, -0.4 * k, 0.44 * k, -0.24 * k)
      ctx.quadraticCurveTo(0.76 * k, -0.28 * k, k, 0)
      ctx.quadraticCurveTo(0.76 * k, 0.28 * k, 0.44 * k, 0.24 * k)
      ctx.quadraticCurveTo(0.5 * k, 0.4 * k, 0.46 * k, 0.56 * k)
      ctx.bezierCurveTo(0.05 * k, 0.52 * k, -0.2 * k, 0.2 * k, 0.06 * k, 0)
    }, color, inked(1.5))
    s.line([[0.1 * k, 0], [0.62 * k, 0]], INK, 1.2, { alpha: 0.5 })
  })
}

/** A gilded bar, inlaid with strips of the colours by turns and a pearl between every two. */
function bar(s: ScenePainter, from: Point, to: Point, colors: readonly string[]) {
  s.line([from, to], INK, 20)
  s.line([from, to], GOLD, 15)
  between(s, from, to, length => {
    const pieces = Math.max(1, Math.round(length / 70))
    const at = (piece: number): Point => [(piece / pieces) * length, 0]
    for (let i = 0; i < pieces; i++) {
      s.line([at(i + 0.12), at(i + 0.88)], colors[i % colors.length], 7)
      if (i) s.circle(...at(i), 2.5, PEARL)
    }
  })
}

/** In its gold box, round (0, 0). */
function capitalO(s: ScenePainter) {
  const ivory = '#fff1e0'
  s.rect(-88, -98, 176, 196, GOLD, { radius: 6, ...inked(4) })
  s.rect(-79, -89, 158, 178, null, { line: 2, edge: '#b8862c' })
  for (const x of [-70, 70]) for (const y of [-80, 80]) s.circle(x, y, 6, ROSE, inked(2))

  s.ellipse(0, 0, 66, 84, BLUE, inked(4))
  s.ellipse(0, 0, 36, 60, ROSE, { rot: 0.2, ...inked(4) })
  // In mirrored pairs: four hooks that all turn one way would make a hooked cross.
  for (const dir of SIDES)
    for (const squash of SIDES)
      s.placed(0, 0, { turn: 0.2, dir, squash }, () => {
        s.line([[0, 10], [3, 30], [10, 41], [18, 37], [19, 28], [13, 26]], ivory, 2.5, { smooth: true })
        s.circle(13, 27, 3, ivory)
      })
  blossom(s, 0, 0, 13, ivory, GOLD, 6)

  for (const side of SIDES) {
    s.line([[51 * side, -40], [55 * side, 0], [51 * side, 40]], '#dfe8ff', 2.5, { smooth: true })
    for (const y of [-30, -10, 10, 30]) s.circle(54 * side, y, 2.5, '#ffffff')
  }
}
