// The hunter's net that falls over the lion, whole and gnawed through by the mouse.
import {
  C, type Ctx, CX, cutOut, insideShape, type Pen, type Point, polar, type Spot, sticks, traceCurve,
  traceLines, tube,
} from '../kit'

const DOME: Point[] = [
  [38, 412], [52, 330], [112, 236], [190, 186], [240, 176], [296, 188], [372, 240], [428, 332],
  [442, 412], [392, 420], [340, 411], [290, 420], [240, 412], [190, 420], [140, 411], [88, 420],
]

/** It reaches below the sheet, to be open to the ground. */
const HOLE: Point[] = [
  [150, 446], [144, 386], [172, 356], [152, 314], [184, 290], [186, 228], [228, 224],
  [282, 212], [298, 280], [326, 300], [308, 350], [338, 386], [330, 446],
]

/** How far across a rope runs on its way from the top to the ground. */
const SLANT = 1.15

/** A place on the mesh, which widens from the top (down 0) to the ground (down 1). */
const onMesh = (across: number, down: number): Point => [CX + across * (86 + 124 * down ** 0.6), 176 + 244 * down]

export function net(g: Pen, look: string) {
  // Thin ropes, and a gap in the middle where the lion's face is: he must be seen through it.
  const starts = Array.from({ length: 12 }, (_, i) => 0.46 * (i - 5.5))
  const ropes = [SLANT, -SLANT].flatMap(slant =>
    starts.map(start => Array.from({ length: 31 }, (_, i) => onMesh(start + (slant * i) / 30, i / 30))),
  )

  const rim = (ctx: Ctx) => traceCurve(ctx, DOME, true)
  g.clip(rim, () => {
    sticks(g, ropes, C.rope, 3, 1.75)
    for (const [x, y] of knots(starts)) g.circle(x, y, 4, C.rope, { lw: 2 })
  })
  tube(g, rim, 7, C.rope, 4.5)

  if (look !== 'torn') return
  cutOut(g, ctx => traceLines(ctx, HOLE))
  frays(g, [...ropes.flatMap(cutEnds), [146, 414, 0.2], [334, 414, Math.PI - 0.2]])
}

/** Where the ropes that run down to the right cross those that run down to the left. */
function knots(starts: readonly number[]): Point[] {
  const crossings = starts.flatMap(right =>
    starts.flatMap(left => {
      const down = (left - right) / (2 * SLANT)
      return down >= 0.03 && down <= 0.97 ? [onMesh(right + SLANT * down, down)] : []
    }),
  )
  return crossings.filter(([x, y]) => insideShape(DOME, x, y))
}

/** Where a rope meets the hole, pointing into it. */
function cutEnds(rope: readonly Point[]): Spot[] {
  return rope.slice(1).flatMap((next, i): Spot[] => {
    const entering = insideShape(HOLE, ...next)
    if (entering === insideShape(HOLE, ...rope[i])) return []
    const [[x1, y1], [x2, y2]] = entering ? [rope[i], next] : [next, rope[i]]
    const [x, y] = [(x1 + x2) / 2, (y1 + y2) / 2]
    return insideShape(DOME, x, y) ? [[x, y, Math.atan2(y2 - y1, x2 - x1)]] : []
  })
}

/** A stub of rope at each end, and three threads that splay and droop from it. */
function frays(g: Pen, ends: readonly Spot[]) {
  const stubs = ends.map(([x, y, heading]) => [polar(x, y, -4, heading), polar(x, y, 11, heading)])
  const threads = ends.flatMap(([x, y, heading]) => {
    const tip = polar(x, y, 11, heading)
    const splay = [[-0.55, 13], [0.1, 19], [0.7, 12]]
    return splay.map(([turn, length]) => [tip, polar(tip[0], tip[1] + 5, length, heading + turn)])
  })

  for (const thread of threads) g.line(thread, g.ink, 4.5)
  for (const stub of stubs) g.line(stub, g.ink, 6.5)
  for (const thread of threads) g.line(thread, C.rope, 1.8)
  for (const stub of stubs) g.line(stub, C.rope, 3)
}
