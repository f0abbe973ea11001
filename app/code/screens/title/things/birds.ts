// The birds that cross the sky by day in little flocks, and loop the loop when they are poked.
import { type ScenePainter, scene } from '../../../backdrops/painter'
import { pick, rand, randInt } from '../../../core/chance'
import { shade } from '../../../core/colors'
import { INK } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { AIR, type KingdomWorld } from '../kingdom/world'
import { poseAt, posed } from './placing'
import { nowAndThen } from './pokes'

const { abs, cos, sin } = Math

const FEATHERS = [
  { body: '#ff8fa3', belly: '#ffe0e6' },
  { body: '#7fb8ff', belly: '#e0efff' },
  { body: '#ffd23f', belly: '#fff6cf' },
]

const hatch = (x: number, y: number, dir: number) => ({
  x, y, dir, ...pick(FEATHERS),
  speed: rand(70, 110),
  size: rand(0.85, 1.1),
  wing: rand(TAU),
  /** How much of a loop-the-loop is left, from 1 to 0. */
  loop: 0,
})

type Bird = ReturnType<typeof hatch>

function placeOf({ x, y, dir, wing, loop }: Bird): Point {
  const a = TAU * (1 - loop)
  return [x + 34 * sin(a) * dir, y + 6 * sin(0.3 * wing) - 34 * (1 - cos(a))]
}

export function birds(world: KingdomWorld) {
  const flockDue = nowAndThen(world, 2, 6, 13)
  let flying: Bird[] = []

  function birdAt(px: number, py: number) {
    return flying.find(bird => {
      const [x, y] = placeOf(bird)
      return abs(px - x) < 20 * bird.size && abs(py - y) < 16 * bird.size
    })
  }

  function sendFlock() {
    const dir = pick([-1, 1])
    const [x, y] = [dir > 0 ? world.view.x0 - 30 : world.view.x1 + 30, rand(250, 440)]
    const count = randInt(1, 3)
    for (let k = 0; k < count; k++) flying.push(hatch(x - dir * 46 * k, y + (k % 2 ? -20 : 20) * k, dir))
  }

  world.birdFrom = (x, y) => {
    flying.push(hatch(x, y, pick([-1, 1])))
    world.play('tweet', { gain: 0.4, pitch: rand(1, 1.3) })
  }

  world.add({
    id: 'bird', layer: AIR, z: 1,
    hit: (x, y) => birdAt(x, y) !== undefined,
    click(x, y) {
      const bird = birdAt(x, y)
      if (!bird) return
      bird.loop ||= 1
      world.play('tweet', { gain: 0.45, pitch: rand(0.95, 1.3) })
      world.sparks(bird.x, bird.y, 4, [bird.body, '#ffffff'], { speed: 60, size: 4 })
    },
    update(dt) {
      if (world.night < 0.3 && flockDue()) sendFlock()
      for (const bird of flying) {
        bird.x += bird.dir * bird.speed * dt
        bird.wing += 13 * dt
        bird.loop = Math.max(0, bird.loop - dt / 0.9)
      }
      flying = flying.filter(({ x }) => x > world.view.x0 - 200 && x < world.view.x1 + 200)
    },
    draw(ctx) {
      const s = scene(ctx)
      for (const bird of flying) {
        const { dir, size, loop } = bird
        posed(ctx, poseAt(...placeOf(bird), TAU * loop * dir, dir * size, size), () => drawBird(s, bird))
      }
    },
    spot: () => flying.filter(({ x }) => x > world.view.x0 + 30 && x < world.view.x1 - 30).map(placeOf),
  })
}

function drawBird(s: ScenePainter, { body, belly, wing }: Bird) {
  const rim = { line: 2, edge: shade(body, -0.3) }
  s.shape([[-9, -2], [-19, -7], [-18, 3]], body, rim)
  s.ellipse(0, 0, 11, 8, body, rim)
  s.ellipse(2, 3, 7, 4, belly)
  s.shape([[10, -3], [17, 0], [10, 2]], '#ff9a3d')
  s.circle(5, -3, 1.7, INK)
  const shoulder = poseAt(-1, -3, -0.3 - 0.9 * sin(wing))
  posed(s.ctx, shoulder, () => s.ellipse(-5, -6, 9, 4.5, body, { ...rim, rot: -0.4 }))
}
