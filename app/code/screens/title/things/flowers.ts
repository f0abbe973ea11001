// The flower beds. Every flower rings a note, low at the left and high at the right, so that a sweep across a
// bed plays like a glockenspiel.
import { pick, rand, randInt } from '../../../core/chance'
import { W } from '../../../core/config'
import { clamp, TAU } from '../../../core/numbers'
import { DOT } from '../kingdom/particles'
import type { KingdomWorld } from '../kingdom/world'
import { FLOWER_COLORS, luckAt, PENNANTS, POND, PUMPKIN, ROAD_Y, STONE, WELL } from '../pictures/places'
import { drawAt, poseAt } from './placing'
import { notePitch } from './pokes'
import { settle, type Wobble, wobbly } from './wobble'

const PICTURES = ['flower-0', 'flower-1', 'flower-2', 'flower-3', 'flower-4'] as const
const STALK = [200, 10, 120, 6] as const

/** Its foot, its colour's number and its size. */
interface Seedling {
  x: number
  y: number
  c: number
  size: number
}

interface Flower extends Seedling, Wobble {
  phase: number
  /** From 0 to 1. */
  grow: number
  /** The child made it. */
  sprout: boolean
}

export interface FlowerBed {
  sprout: (x: number, y: number) => void
}

export interface BedOptions {
  id: string
  layer: number
  z: number
  starts: readonly Seedling[]
  /** The size of its sprouts, and how many of them it keeps. */
  scale: number
  max: number
}

const planted = (seedling: Seedling, sprout = false): Flower => ({
  ...seedling, ...wobbly(), phase: rand(TAU), grow: sprout ? 0 : 1, sprout,
})

const backFirst = (a: Flower, b: Flower) => a.y - b.y

export function flowerBed(world: KingdomWorld, { id, layer, z, starts, scale, max }: BedOptions): FlowerBed {
  const flowers = starts.map(seedling => planted(seedling)).sort(backFirst)
  /** The one under the pointer, and the one that was rung last. */
  let picked: Flower | undefined
  let swept: Flower | undefined
  const inView = ({ x }: Flower, margin: number) => x > world.view.x0 + margin && x < world.view.x1 - margin

  function ring() {
    swept = picked
    if (!picked) return
    const { x, y, c, size } = picked
    picked.sqv += 5
    picked.twv += pick([-3, 3])
    world.play('plink', { gain: 0.42, pitch: notePitch(clamp(Math.round((x / W) * 10), 0, 10)), minGap: 0 })
    for (let i = 0; i < 3; i++) {
      world.particle(DOT, x, y - 26 * size, {
        vx: rand(-50, 50), vy: -rand(40, 110), g: 260, life: 0.8, size: 5 * size, color: FLOWER_COLORS[c],
      })
    }
  }

  world.add({
    id, layer, z, strum: true,
    hit(px, py) {
      picked = flowers.findLast(
        ({ x, y, size }) => Math.abs(px - x) < 13 * size + 2 && py > y - 39 * size && py < y + 2,
      )
      return picked !== undefined
    },
    hover: () => picked && (picked.twv += 2),
    click: ring,
    sweep: () => picked === swept || ring(),
    update(dt) {
      for (const flower of flowers) {
        settle(flower, dt, STALK)
        flower.grow = Math.min(1, flower.grow + 2.2 * dt)
      }
    },
    draw(ctx) {
      for (const flower of flowers) {
        if (!inView(flower, -30)) continue
        const { x, y, c, size, sq, tw, phase, grow } = flower
        const k = grow < 1 ? size * Math.sin(grow * 0.62 * Math.PI) * 1.12 : size
        const sway = Math.sin(1.7 * world.t + phase) * 0.07
        drawAt(ctx, world.art[PICTURES[c]], poseAt(x, y, sway + tw, k * (1 + sq), k * (1 - sq)))
      }
    },
    spot(i) {
      const seen = flowers.filter(flower => inView(flower, 20))
      const flower = seen[Number(i) % seen.length] ?? flowers[0]
      return flower ? [[flower.x, flower.y - 26 * flower.size], [flower.x, flower.y - 12 * flower.size]] : []
    },
  })

  return {
    sprout(x, y) {
      const sprouts = flowers.filter(flower => flower.sprout)
      if (sprouts.length >= max) flowers.splice(flowers.indexOf(sprouts[0]), 1)
      const c = randInt(0, PICTURES.length - 1)
      flowers.push(planted({ x, y, c, size: rand(0.75, 1) * scale }, true))
      flowers.sort(backFirst)
      world.play('pop', { gain: 0.45, pitch: rand(1.1, 1.5) })
      world.sparks(x, y - 10, 4, ['#ffffff', FLOWER_COLORS[c]], { speed: 70, size: 4 })
    },
  }
}

/** All along the road, also for wide windows, but not in front of anything else. */
export function meadowFlowers(): Seedling[] {
  const taken = [
    [WELL.x, 54], [POND.x, 84], [STONE.x, 58], [PUMPKIN.x, 42],
    ...PENNANTS.map(({ x }) => [x + 14, 18]),
  ]
  const flowers: Seedling[] = []
  for (let place = -440; place < 1720; place += 42) {
    const r = luckAt(place)
    const x = place + 22 * r
    if (taken.some(([middle, room]) => Math.abs(x - middle) < room)) continue
    const [y, c] = [ROAD_Y - 4 - 14 * ((7.7 * r) % 1), Math.floor(5 * ((3.3 * r) % 1))]
    flowers.push({ x, y, c, size: 0.78 + 0.28 * ((5.1 * r) % 1) })
  }
  return flowers
}
