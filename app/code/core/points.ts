// Sums with points, for placing the parts of a drawing. Angles are radians and turn clockwise on the sheet.

export type Point = readonly [x: number, y: number]

export const rad = (degrees: number) => (degrees * Math.PI) / 180

/** The point `t` of the way from a to b. */
export const mid = (a: Point, b: Point, t = 0.5): Point => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
]

export const plus = (a: Point, b: Point, k = 1): Point => [a[0] + b[0] * k, a[1] + b[1] * k]

export const span = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1])

/** The direction from one point to another. */
export const heading = (from: Point, to: Point) => Math.atan2(to[1] - from[1], to[0] - from[0])

export const scaled = (k: number, points: readonly Point[]) => points.map(([x, y]): Point => [x * k, y * k])

export const lowered = (points: readonly Point[], by: number) => points.map(([x, y]): Point => [x, y + by])

/** The point turned about (0, 0). */
export function turn([x, y]: Point, angle: number): Point {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  return [x * cos - y * sin, x * sin + y * cos]
}

/** Points on the open smooth curve through the given ones: `steps` to each stretch, and the last. */
export function smoothPoints(points: readonly Point[], steps = 6): Point[] {
  if (points.length < 3) return [...points]
  const samples: Point[] = []
  for (let i = 0; i < points.length - 1; i++) {
    const [from, to] = [points[i], points[i + 1]]
    const [before, after] = [points[i - 1] ?? from, points[i + 2] ?? to]
    for (let step = 0; step < steps; step++) {
      const along = (axis: 0 | 1) => catmullRom(before[axis], from[axis], to[axis], after[axis], step / steps)
      samples.push([along(0), along(1)])
    }
  }
  return [...samples, points[points.length - 1]]
}

/** Points all round the closed smooth curve: `steps` to each stretch, beginning at the first. */
export function ringPoints(points: readonly Point[], steps = 6): Point[] {
  const padded = [points[points.length - 1], ...points, points[0], points[1]]
  return smoothPoints(padded, steps).slice(steps, (points.length + 1) * steps)
}

function catmullRom(a: number, b: number, c: number, d: number, t: number) {
  return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * b - a - 3 * c + d)))
}

/** The corners of a star, outer and inner in turn; the first outer one points up unless turned. */
export function starPoints(
  cx: number,
  cy: number,
  outer: number,
  inner: number,
  points: number,
  rotation = -Math.PI / 2,
): [number, number][] {
  return Array.from({ length: points * 2 }, (_, i) => {
    const angle = rotation + (i * Math.PI) / points
    const reach = i % 2 ? inner : outer
    return [cx + Math.cos(angle) * reach, cy + Math.sin(angle) * reach]
  })
}
