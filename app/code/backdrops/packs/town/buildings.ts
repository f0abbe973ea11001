// What the town's buildings are put together from: rows of houses, brick fronts, roofs and clocks.
import type { Point } from '../../../core/points'
import type { ScenePainter } from '../../painter'
import { polygon, type SymbolKind, solid, symbol, type TownHouseOptions, townHouse, wall } from '../../scenery/buildings'
import { roofTiles } from '../../scenery/buildings/roofing'
import { clockFace } from '../../scenery/fairytale'
import { SHADE } from './props'
import { shaded } from '../../scenery/light'

export type Terrace = readonly (readonly [left: number, w: number, h: number, look: TownHouseOptions])[]

/** The colours of the three things in a shop's window. */
const WARES: { [sold in SymbolKind]?: readonly string[] } = {
  loaf: ['#d9964a', '#b9733a', '#e3ab5c'],
  fish: ['#5b8fd8', '#ff8a5b', '#5fa8b8'],
  flower: ['#ff6fb5', '#ff7a4d', '#a678f0'],
  book: ['#e0584a', '#8a6bd1', '#4fa85a'],
  ice: ['#ff8fb8', '#9a6240', '#6fd19a'],
  cup: ['#e0584a', '#5b8fd8', '#f08fb0'],
  star: ['#e0453a', '#3f9a62', '#f0923a'],
}

/** Houses side by side on the line y. A shop shows in its window what its sign promises. */
export function terrace(s: ScenePainter, y: number, houses: Terrace, all: TownHouseOptions = {}) {
  for (const [x, w, h, look] of houses) {
    townHouse(s, x, y, w, h, { ...all, ...look })
    const { sign } = look
    if (!sign) continue
    const window = w - Math.min(54, 0.24 * w) - 54
    const size = Math.min(18, window / 6.4)
    for (const [i, color] of (WARES[sign] ?? []).entries()) {
      const middle = x + 18 + ((i + 0.5) * window) / 3
      const raised = i === 1 ? 16 : 0
      if (raised) s.rect(middle - size, y - 33 - raised, 2 * size, raised, '#fff6e6', { line: 2, radius: 2 })
      symbol(s, sign, middle, y - 34 - raised - 0.8 * size, size, color)
    }
  }
}

interface Bricks {
  color: string
  second: string
  edge: string
  size: number
}

/** A brick wall on a darker plinth, in the shade of its eaves. */
export function brickFront(s: ScenePainter, x0: number, x1: number, top: number, foot: number, { color, second, edge, size }: Bricks) {
  wall(s, top, foot, color, { kind: 'bricks', size, second, x0, x1 })
  shaded(s, x0, top, x1 - x0, 16, 0.13)
  shaded(s, x1 - 12, top + 16, 12, foot - top - 16, 0.08)
  s.rect(x0, foot - 12, x1 - x0, 12, edge, { alpha: 0.55 })
  s.rect(x0, top, x1 - x0, foot - top, null, { line: 4, edge })
}

/** A tiled roof, by its corners from the left end of the eaves over the top to their right end. */
export function tiledRoof(s: ScenePainter, corners: readonly Point[], color: string, row = 16) {
  const [[left, eaves], [, top]] = corners
  const [peak, [right]] = corners.slice(-2)
  solid(s, polygon(corners), color, () => {
    roofTiles(s, left, right, top, eaves, row, color)
    s.shape([peak, [right, eaves], [peak[0] + 0.25 * (right - peak[0]), eaves]], SHADE, { alpha: 0.12 })
    s.line(corners.slice(0, -1), s.shade(color, 0.22), 13)
  })
}

/** A white clock on a wall. */
export function wallClock(s: ScenePainter, x: number, y: number, r: number, [hour, minute]: readonly [number, number], rim: string, hands: string) {
  s.circle(x + 3, y + 4, 1.1 * r, SHADE, { alpha: 0.14 })
  clockFace(s, x, y, r, hour, minute, { face: '#ffffff', rim, hands })
}
