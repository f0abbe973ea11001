// A sunny harbour: a town in terraces, a lighthouse on the breakwater, and boats moored along the quay.
import type { Ctx } from '../../../core/canvas'
import { W } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import { block, crate, from, path, paving, plump, ropeCoil, SIDES, strokes, stud, times } from '../../scenery/buildings'
import { bentPine, fishingBoat, spindleCypress } from '../../scenery/europe'
import { birds, fade, heightAt, land, lighthouse, puff, ridge, sailboat, shadow, shimmer } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foliage } from '../../painter/foliage'
import { afloat, pantiles, plaster, UNDER } from './props'

const ROPE = '#c9a472'
const WALLS = ['#ffe2b8', '#f6c8a8', '#fff4dc', '#f2d0a0', '#e9b8a0', '#fde9d0', '#f7d3c3']

/** The terraces from the top down: the line that each stands on, and its houses. */
const TOWN: [y: number, houses: [x: number, w: number, h: number][]][] = [
  [290, [[0, 50, 40], [56, 46, 34], [108, 54, 44]]],
  [334, [[-10, 58, 46], [52, 50, 40], [106, 56, 50], [166, 52, 40], [222, 46, 36]]],
  [378, [[0, 54, 46], [58, 60, 52], [122, 50, 42], [176, 56, 48], [236, 52, 40], [292, 58, 46], [354, 48, 38]]],
  [424, [
    [-6, 60, 56], [58, 52, 46], [114, 62, 58], [180, 50, 44], [234, 58, 52], [296, 52, 44],
    [352, 58, 50], [414, 50, 42], [468, 56, 46], [528, 48, 38], [580, 46, 34],
  ]],
]

export function fishingHarbour(s: ScenePainter) {
  s.sky('#3f9cf0', '#9fd2fa', '#e8f7ff')
  s.sun(1110, 100, 50, '#fff3a0', { rays: 14 })
  puff(s, 640, 120, 0.6, '#ffffff', { kind: 0, shadow: UNDER })
  birds(s, [[700, 230, 0.7], [742, 214, 0.5], [880, 260, 0.6]])

  s.blob([[960, 404], [1040, 372], [1160, 360], [1300, 370], [1320, 404]], '#a9c4e6')
  s.rect(0, 398, W, 170, '#2f8fd8')
  fade(s, '#9fd8ff', 398, 460, 0.5, 0)
  s.line([[0, 398], [W, 398]], '#5fa0e6', 3)
  sailboat(s, 760, 426, 0.24, { hull: '#ffffff', flag: '#ffd23f', line: 1.5 })

  const hill = land(s, ridge([[-20, 230], [120, 222], [280, 262], [440, 340], [600, 404], [680, 420], [704, 432]]), '#c3c98e', { line: 3, bottom: 432 })
  bentPine(s, 150, heightAt(hill, 150) + 10, 70, '#5f9a5a', { line: 2 })
  for (const x of [60, 236, 262]) spindleCypress(s, x, heightAt(hill, x) + 8, 56, '#4f8a5a', { line: 2 })
  // A bell tower and gardens, or the houses would be one heap.
  bellTower(s, 294, 350)
  for (const [j, [y, houses]] of TOWN.entries())
    for (const [i, [x, w, h]] of houses.entries()) harbourHouse(s, x, y, w, h, WALLS[(3 * i + j) % 7], (i + j) % 3 ? '#4f9a7a' : '#3f7fc8')
  for (const [x, y, r] of [[96, 334, 11], [272, 336, 12], [112, 377, 10], [232, 380, 12], [408, 380, 13], [290, 426, 10], [408, 426, 11], [524, 426, 10]]) foliage(s.ctx, [[[x, y - 0.8 * r, r], [x + r, y - 0.5 * r, 0.7 * r]]], '#7fae66', { line: 1.5, tuft: 9 })
  block(s, -10, 424, 650, 8, '#e9dcc4', { line: 2, radius: 3 })
  for (const [i, [x, w]] of TOWN[3][1].entries())
    strokes(s, times(3, n => [x + 6 + 5 * n, 438 + 7 * n, x + w - 6 - 4 * n, 438 + 7 * n]), WALLS[(3 * i + 3) % 7], 4, 0.35)

  // Clear of the boats, the breakwater, the bollards and the crates.
  const clear = [[0, 400, 650, 458], [0, 520, 120, 560], [316, 492, 408, 560], [396, 420, 556, 534], [756, 414, 876, 500], [876, 400, W, 460], [936, 492, 1036, 560], [1028, 430, 1180, 540]] as const
  shimmer(s, 50, { y0: 440, y1: 541, alpha: 0.45, clear })
  block(s, 880, 432, 430, 24, '#cbbfae', { radius: 4 })
  strokes(s, times(5, i => [940 + 70 * i, 436, 940 + 70 * i, 452]), '#b3a794', 2.5)
  lighthouse(s, 920, 438, 0.42, { stripe: '#e0584a' })

  for (const [x, y, size, paint] of [
    [820, 486, 0.7, { hull: '#e0584a', flag: '#3f8fd0', dir: -1 }],
    [470, 520, 0.95, { hull: '#28569e', flag: '#ffd23f' }],
    [1110, 526, 0.9, { hull: '#f2c14e', stripe: '#3f8fd0', flag: '#e0584a', dir: -1 }],
  ] as const) {
    afloat(s, x, y + 8 * size, 70 * size)
    fishingBoat(s, x, y, size, paint)
  }

  paving(s, 572, 720, '#ead9bd', { rows: 3 })
  block(s, -20, 548, W + 40, 26, '#d9c6a8', { line: 4, radius: 4 })
  fade(s, '#8a6a3a', 620, 720, 0, 0.1)
  s.line([[340, 540], [380, 530], [404, 500]], ROPE, 4, { smooth: true })
  s.line([[960, 540], [1010, 528], [1038, 500]], ROPE, 4, { smooth: true })
  bollard(s, 340, 562)
  bollard(s, 960, 562)

  shadow(s, 110, 690, 120, 10)
  crate(s, 20, 692, 96, '#c9975a')
  crate(s, 120, 692, 76, '#d9a86a')
  crate(s, 44, 596, 70, '#d9a86a')
  netPile(s, 1160, 700, 180, 80)
  ropeCoil(s, 996, 684, 46, { color: ROPE })
}

/** (x, y) is the middle of its foot. */
function bellTower(s: ScenePainter, x: number, y: number) {
  plaster(s, x - 15, y - 104, 30, 104, '#fff3dc', { line: 2.5, edge: '#cdb893' }, () => strokes(s, [[x - 15, y - 70, x + 15, y - 70]], '#cdb893', 2))
  s.rect(x - 6, y - 94, 12, 18, '#6a5a62', { radius: [6, 6, 0, 0] })
  s.circle(x, y - 56, 6, '#ffffff', { line: 2, edge: '#8a6a4a' })
  pantiles(s, [[x - 19, y - 103], [x, y - 128], [x + 19, y - 103]], '#d9774f', 2)
}

function harbourHouse(s: ScenePainter, x: number, y: number, w: number, h: number, wall: string, shutters: string) {
  plaster(s, x, y - h, w, h, wall, { line: 2, edge: s.edge(wall, 0.22) })
  pantiles(s, [[x - 4, y - h + 2], [x + w / 2, y - h - 0.2 * w], [x + w + 4, y - h + 2]], '#d9774f', 2)
  const across = Math.max(1, Math.round(w / 30))
  for (const up of h > 46 ? [0.74, 0.4] : [0.66])
    for (let i = 0; i < across; i++) {
      const middle = x + ((i + 0.5) * w) / across
      s.rect(middle - 6, y - up * h, 12, 11, shutters, { radius: 1.5 })
      s.rect(middle - 2, y - up * h, 4, 11, '#4a5068')
    }
}

/** An iron post with a rope round it. */
function bollard(s: ScenePainter, x: number, y: number, k = 1) {
  const at = from(x, y, k)
  const [iron, edge] = ['#4a4f62', '#2f3344']
  block(s, ...at(-13, 30), 26 * k, 30 * k, iron, { edge, radius: 3 })
  for (const up of [20, 15]) s.arc(...at(0, up), 14 * k, 4 * k, 0, Math.PI, ROPE, 4)
  s.ellipse(...at(0, 32), 19 * k, 8 * k, s.shade(iron, 0.1), { line: 3, edge })
  s.ellipse(...at(-5, 34), 8 * k, 2.5 * k, s.shade(iron, 0.35))
}

/** A heap of net with a string of floats over it, and a corner trailing on the quay. */
function netPile(s: ScenePainter, x: number, y: number, w: number, h: number, color = '#e08a4a') {
  const heap = (ctx: Ctx) => {
    ctx.moveTo(x - w / 2, y)
    ctx.bezierCurveTo(x - 0.5 * w, y - 0.7 * h, x - 0.2 * w, y - h, x + 0.05 * w, y - 0.9 * h)
    ctx.bezierCurveTo(x + 0.3 * w, y - 1.05 * h, x + 0.52 * w, y - 0.6 * h, x + w / 2, y)
    ctx.closePath()
  }
  const mesh = (foot: number, high: number) =>
    SIDES.flatMap(side => times(Math.ceil(w / 7), i => [x - w + 14 * i, foot, x - w + 14 * i + side * high, foot - high] as const))
  shadow(s, x + 8, y, 0.6 * w, 8)
  const corner = (ctx: Ctx) => ctx.ellipse(x - 0.2 * w, y, 0.44 * w, 15, 0, 0, TAU)
  s.clip(corner, () => strokes(s, mesh(y + 16, 32), s.edge(color, 0.18), 2))
  path(s, corner, null, { line: 3, edge: s.edge(color, 0.18) })
  plump(s, heap, color, 9, { line: 3.5, edge: s.edge(color, 0.24) }, () => strokes(s, mesh(y, h), s.edge(color, 0.24), 2))
  const floats = [[x - 0.3 * w, y - 0.3 * h], [x + 0.1 * w, y - 0.55 * h], [x + 0.32 * w, y - 0.25 * h]] as const
  s.line([[x - 0.48 * w, y - 0.14 * h], ...floats, [x + 0.49 * w, y - 0.1 * h]], '#f3e2bd', 3, { smooth: true })
  for (const [fx, fy] of floats) stud(s, fx, fy, 8, '#f2f2f2', 2)
}
