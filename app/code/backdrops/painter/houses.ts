// The scene painter's houses, blocks of flats and picket fences.
import type { Point } from '../../core/points'
import type { Shapes } from './shapes'
import { towardsSun } from './sunlight'

export interface HouseOptions {
  wall?: string
  roof?: string
  door?: string
  chimney?: boolean
  windows?: boolean
}

export interface BuildingOptions {
  /** The share of windows with a light on. */
  lit?: number
  window?: string
  dark?: string
  gap?: number
  pad?: number
}

export interface FenceOptions {
  height?: number
  color?: string
  gap?: number
}

export function houses({ ctx, r, edge, rect, circle, shape }: Shapes) {
  /** (x, y) is the middle of its foot; w and h are the wall's. */
  function house(
    x: number,
    y: number,
    w: number,
    h: number,
    {
      wall = '#ffe9c4',
      roof = '#e0584a',
      door = '#8a5a35',
      chimney = true,
      windows = true,
    }: HouseOptions = {},
  ) {
    if (chimney) rect(x + w * 0.22, y - h * 1.42, w * 0.13, h * 0.4, edge(roof, 0.1), { line: 4 })
    rect(x - w / 2, y - h, w, h, wall, { line: 4 })
    rect(x - w / 2 + 2, y - h, w - 4, h * 0.12, edge(wall, 0.1)) // under the eaves
    const gable: Point[] = [
      [x - w * 0.6, y - h],
      [x, y - h * 1.58],
      [x + w * 0.6, y - h],
    ]
    shape(gable, roof)
    towardsSun(ctx, x, () => shape([[x + w * 0.18, y - h], ...gable.slice(1)], edge(roof, 0.08)))
    shape(gable, null, { line: 4, edge: edge(roof) })
    const round = w * 0.09
    rect(x - round, y - h * 0.5, w * 0.18, h * 0.5, door, { line: 4, radius: [round, round, 0, 0] })
    circle(x + round * 0.4, y - h * 0.22, w * 0.014, '#ffd23f')
    if (!windows) return
    const frame = edge(wall, 0.35)
    for (const middle of [x - w * 0.3, x + w * 0.3]) {
      rect(middle - round, y - h * 0.7, w * 0.18, h * 0.26, '#bfeaff', { line: 4, edge: frame })
      rect(middle - 1, y - h * 0.7, 2, h * 0.26, frame)
      rect(middle - round, y - h * 0.57 - 1, w * 0.18, 2, frame)
    }
  }

  /** A block with rows of windows; x is its left side and y its foot. */
  function building(
    x: number,
    y: number,
    w: number,
    h: number,
    color: string,
    { lit = 0.5, window = '#ffe68a', dark = edge(color, 0.12), gap = 34, pad = 18 }: BuildingOptions = {},
  ) {
    rect(x, y - h, w, h, color, { line: 4 })
    for (let top = y - h + pad; top < y - 30; top += gap)
      for (let left = x + pad; left < x + w - pad - 6; left += gap)
        rect(left, top, 16, 20, r() < lit ? window : dark)
  }

  /** A picket fence on the line y. */
  function fence(
    x0: number,
    x1: number,
    y: number,
    { height = 60, color = '#fff6e6', gap = 34 }: FenceOptions = {},
  ) {
    for (const up of [0.3, 0.72]) rect(x0, y - height * up - 5, x1 - x0, 10, color, { line: 3 })
    for (let x = x0; x <= x1; x += gap) {
      const shoulder = y - height + 10
      shape(
        [
          [x - 8, y],
          [x - 8, shoulder],
          [x, y - height],
          [x + 8, shoulder],
          [x + 8, y],
        ],
        color,
        { line: 3 },
      )
    }
  }

  return { house, building, fence }
}
