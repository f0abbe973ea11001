// What never moves, painted for any stretch of the kingdom from x0 to x1: the sky, the hills, and the meadow
// with the road.
import { rgba, type ScenePainter, scene } from '../../../backdrops/painter'
import {
  band, blendDown, clump, farTree, land, onLand, rolling, shadow,
} from '../../../backdrops/scenery/nature'
import type { Ctx } from '../../../core/canvas'
import { H } from '../../../core/config'
import type { Point } from '../../../core/points'
import {
  CASTLE, CYPRESSES, type Hill, HILLS, hillY, luckAt, PENNANTS, POND, PUMPKIN, ROAD_Y, STONE, TEMPLE,
} from './places'

const GRASS = '#5fae47'
const SHADE = '#1f6a3a'
const SAND = '#f0d9a4'
const DUST = '#d9bd82'

/** Every multiple of `step` from just before x0 to just beyond x1. */
function every(step: number, x0: number, x1: number): number[] {
  const first = Math.floor(x0 / step)
  return Array.from({ length: Math.ceil(x1 / step) - first + 1 }, (_, i) => (first + i) * step)
}

const topOf = (hill: Hill, x0: number, x1: number) =>
  rolling(hill.y, hill.height, { ...hill, x0: x0 - 40, x1: x1 + 40 })

function tuft(s: ScenePainter, x: number, y: number, size: number, color: string) {
  for (const [foot, tip, high] of [[-4, -9, 9], [0, 0, 12], [4, 9, 9]])
    s.line([[x + foot * size, y], [x + tip * size, y - high * size]], color, 3 * size)
}

// ---------------------------------------------------------------- the sky

const SKY = [[0, '#2f47c4'], [240, '#4f7fe6'], [480, '#9ccdf8'], [H, '#ffe9c9']] as const

/** The sky grows darker the higher a tall window lets one see. */
export function paintSky(ctx: Ctx, x0: number, x1: number, y0: number) {
  const s = scene(ctx, 'title-sky')
  const sky = ctx.createLinearGradient(0, y0, 0, H)
  if (y0 < 0) sky.addColorStop(0, '#2a3cae')
  for (const [y, color] of SKY) sky.addColorStop((y - y0) / (H - y0), color)
  s.rect(x0 - 2, y0 - 2, x1 - x0 + 4, H - y0 + 4, sky)

  // The farthest mountains are hardly more than air, and go on for ever.
  const air = blendDown(s, 420, 560, ['#adc0f3', '#d3e2f8'])
  for (const x of every(150, x0 - 250, x1 + 250)) {
    const r = luckAt(x + 7)
    const [tipX, tipY, half] = [x + 70 * r, 474 - 62 * luckAt(x + 3), 170 + 50 * r]
    const slope = (side: number, u: number): Point => [tipX + side * half * u, tipY + (580 - tipY) * u]
    s.shape([slope(-1, 1), slope(0, 0), slope(1, 1)], air)
    const cap = [[0, 0], [1, 0.15], [0.5, 0.13], [0.1, 0.2], [-0.4, 0.13], [-1, 0.16]]
    s.shape(cap.map(([side, u]) => slope(side, u)), '#e2ebfd')
  }
}

// ---------------------------------------------------------------- the hills

export function paintHills(ctx: Ctx, x0: number, x1: number) {
  const s = scene(ctx, 'title-hills')
  farHills(s, x0, x1)

  const { mid } = HILLS
  const top = topOf(mid, x0, x1)
  land(s, top, blendDown(s, 500, 620, [s.shade(mid.color, 0.1), mid.color, s.edge(mid.color, 0.04)]), {
    line: 5,
    edge: s.edge(mid.color, 0.12),
  })
  onLand(s, top, () => {
    for (const x of every(34, x0 - 34, x1)) {
      const r = luckAt(x, 31.7)
      const y = hillY(mid, x) + 16 + 70 * luckAt(x, 5.31)
      const blossom = r < 0.8 ? '#f4fbe4' : '#ffe66b'
      if (r < 0.55) tuft(s, x + 24 * r, y, 0.5, '#6dbb54')
      else for (const [dx, dy] of [[0, 0], [8, 3], [3, 7]]) s.circle(x + dx, y + dy, 1.5, blossom)
    }
    paths(s)
    shadow(s, CASTLE.x + 8, CASTLE.y + 1, 142, 9, 0.2, SHADE)
    shadow(s, TEMPLE.x + 6, TEMPLE.y + 1, 114, 7, 0.2, SHADE)
    for (const tree of CYPRESSES) shadow(s, tree.x + 5, tree.y, 22, 4.5, 0.2, SHADE)
  })
  woods(s, x0, x1)
}

function farHills(s: ScenePainter, x0: number, x1: number) {
  const { far } = HILLS
  for (const x of every(26, x0 - 30, x1 + 30)) {
    // Forests stand behind the crest, and thin out towards their ends.
    const thick = Math.sin(x / 95 + 1.2)
    if (thick > 0) s.circle(x, hillY(far, x) + 5, 9 + 9 * thick + 4 * luckAt(x), '#9bd2a0')
  }

  const top = topOf(far, x0, x1)
  land(s, top, blendDown(s, 495, 600, [s.shade(far.color, 0.16), far.color]), { line: 0 })
  onLand(s, top, () => {
    for (const x of every(130, x0 - 200, x1)) {
      const r = luckAt(x, 3.77)
      const field: Point[] = [[x, 480], [x + 60 + 30 * r, 480], [x + 170 + 50 * r, 610], [x + 90, 610]]
      s.shape(field, r < 0.5 ? '#e6ee92' : '#8fd070', { alpha: 0.35 })
    }
  })

  for (const x of every(90, x0 - 60, x1)) {
    const r = luckAt(x)
    if (r < 0.45) continue
    const tx = x + 40 * r
    shadow(s, tx + 3, hillY(far, tx) + 10, 11, 2.5, 0.14, SHADE)
    farTree(s, tx, hillY(far, tx) + 8, 30 + 10 * r, '#7fc25e')
  }
}

/** From the castle's gate and from the temple's steps down to the meadow. */
function paths(s: ScenePainter) {
  const way = (left: Point[], right: Point[]) => band(s, left, right, '#e9d7a0', { line: 2.5, edge: '#cdc182' })
  const { x, y } = CASTLE
  way(
    [[x - 22, y - 2], [x - 18, y + 14], [x + 8, y + 34], [x + 24, y + 66]],
    [[x + 22, y - 2], [x + 34, y + 12], [x + 70, y + 32], [x + 102, y + 66]],
  )
  way(
    [[TEMPLE.x - 24, TEMPLE.y - 2], [TEMPLE.x - 44, TEMPLE.y + 16], [TEMPLE.x - 92, TEMPLE.y + 42]],
    [[TEMPLE.x + 24, TEMPLE.y - 2], [TEMPLE.x + 10, TEMPLE.y + 20], [TEMPLE.x - 24, TEMPLE.y + 42]],
  )
}

/** Groves on both sides of the picture, which only a wide window shows. */
function woods(s: ScenePainter, x0: number, x1: number) {
  for (const x of every(38, x0 - 60, x1 + 30)) {
    if ((x > -70 && x < 1330) || Math.sin(x / 70 + 0.4) < -0.2) continue
    const r = luckAt(x, 9.13)
    const y = hillY(HILLS.mid, x) + 10 + 16 * luckAt(x, 2.9)
    shadow(s, x + 5, y + 1, 19, 4, 0.2, SHADE)
    if (r < 0.4) farTree(s, x, y, 62 + 30 * r, '#479a5c', { kind: 'pine' })
    else farTree(s, x, y, 40 + 26 * r, r < 0.75 ? '#62b556' : '#7cc255')
  }
}

// ---------------------------------------------------------------- the meadow and the road

export function paintMeadow(ctx: Ctx, x0: number, x1: number) {
  const s = scene(ctx, 'title-meadow')
  const { front } = HILLS
  land(s, topOf(front, x0, x1), blendDown(s, 580, ROAD_Y, [front.color, s.edge(front.color, 0.06)]), {
    line: 4,
    edge: s.edge(front.color, 0.12),
  })
  for (const x of every(46, x0 - 46, x1)) {
    const r = luckAt(x, 78.233, 12543.21)
    tuft(s, x + 30 * r, ROAD_Y - 6 - 14 * r, 1, s.edge(GRASS, 0.05))
  }

  road(s, x0, x1)

  // The verge hangs over the road's edge, and carries what stands close to it.
  const verge = every(15, x0 - 15, x1).map(x => [x, ROAD_Y - 3, 11, 4.5 + 3 * luckAt(x, 1.93)] as const)
  const mounds = PENNANTS.map(({ x, y }) => [x, y - 1, 13, 7] as const)
  const bank = [POND.x, POND.y + 4, POND.rx + 12, POND.ry + 4] as const
  const grass = s.edge(front.color, 0.06)
  s.clip(
    ctx => ctx.rect(x0 - 10, ROAD_Y - 2, x1 - x0 + 20, 30),
    () => clump(s, [...verge, ...mounds, bank], grass, { line: 3, edge: GRASS }),
  )
  shadow(s, STONE.x + 6, STONE.y + 2, 52, 6, 0.24, SHADE)
  shadow(s, PUMPKIN.x + 4, PUMPKIN.y, 32, 5, 0.24, SHADE)
}

function road(s: ScenePainter, x0: number, x1: number) {
  const [left, wide] = [x0 - 10, x1 - x0 + 20]
  const sand = blendDown(s, ROAD_Y, H, [s.shade(SAND, 0.14), SAND, s.edge(SAND, 0.03)])
  s.rect(left, ROAD_Y, wide, H - ROAD_Y + 20, sand)
  s.rect(left, ROAD_Y, wide, 16, blendDown(s, ROAD_Y + 4, ROAD_Y + 16, [DUST, rgba(DUST, 0)]))

  for (const y of [668, 699]) {
    const rut = every(80, x0 - 80, x1 + 80).map((x): Point => [x, y + 5 * luckAt(x + y)])
    s.line(rut, DUST, 9, { smooth: true, alpha: 0.2 })
  }

  for (const x of every(30, x0 - 30, x1)) {
    const r = luckAt(x, 4.1414, 23421.631)
    const [mx, my] = [x + 20 * r, ROAD_Y + 18 + ((7.31 * r) % 1) * (H - ROAD_Y - 26)]
    if (luckAt(x, 6.7) < 0.6)
      s.line([[mx - 9, my], [mx, my - 4], [mx + 9, my]], DUST, 3, { smooth: true, alpha: 0.9 })
    else {
      // Pale and flat: no pebble may be taken for the coin.
      s.ellipse(mx + 1, my + 1.5, 5.5, 2.6, DUST)
      s.ellipse(mx, my, 4.6, 2.8, '#faeed0')
      s.ellipse(mx + 9, my + 3, 2.2, 1.4, DUST)
    }
  }
}
