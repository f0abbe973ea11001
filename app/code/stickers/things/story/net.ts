// The hunter's net that falls over the lion, whole and gnawed through by the mouse.
import {
  C, CX, cutOut, insideShape, netRopes, netting, type NetPlace, type Pen, type Point, polar, type Spot, traceLines,
} from '../kit'

const COLUMNS = 8
const ROWS = 6

/** It reaches below the sheet, to be open to the ground. */
const HOLE: Point[] = [
  [150, 446], [144, 386], [172, 356], [152, 314], [184, 290], [186, 228], [228, 224],
  [282, 212], [298, 280], [326, 300], [308, 350], [338, 386], [330, 446],
]

/** Thrown over something big, it bulges, and its hem lies on the ground in loops. */
const drape: NetPlace = (across, down) => {
  const top = 172 + 62 * across ** 2
  const spread = down ** 1.25
  return [CX + across * (92 + 106 * spread), top + (406 - top) * spread]
}

/** The captive's head has come through the top, so that one sees how he feels. */
const collar: NetPlace = (across, down) => {
  const top = 262 + 50 * (1 - across ** 2)
  const spread = down ** 1.25
  return [CX + across * (78 + 120 * spread), top + (406 - top) * spread]
}

export function net(g: Pen, look: string) {
  const place = look === 'caught' || look === 'gnawed' ? collar : drape
  netting(g, place, COLUMNS, ROWS, 16)
  if (look !== 'torn' && look !== 'gnawed') return
  cutOut(g, ctx => traceLines(ctx, HOLE))
  frays(g, [...netRopes(place, COLUMNS, ROWS).flatMap(cutEnds), [146, 414, 0.2], [334, 414, Math.PI - 0.2]])
}

/** Where a rope meets the hole, pointing into it. */
function cutEnds(rope: readonly Point[]): Spot[] {
  return rope.slice(1).flatMap((next, i): Spot[] => {
    const entering = insideShape(HOLE, ...next)
    if (entering === insideShape(HOLE, ...rope[i])) return []
    const [[x1, y1], [x2, y2]] = entering ? [rope[i], next] : [next, rope[i]]
    const [x, y] = [(x1 + x2) / 2, (y1 + y2) / 2]
    return [[x, y, Math.atan2(y2 - y1, x2 - x1)]]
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
