// The baby dragon: it peeps out of its cave, waves, sneezes, flies once round the kingdom and goes home.
import { clamp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { AIR, type KingdomWorld } from '../kingdom/world'
import { CAVE } from '../pictures/places'
import { inBox, poseAt } from './placing'
import { drawToon, Toon } from './toon'
import { settle, wobbly } from './wobble'

const DOOR: Point = [CAVE.x, CAVE.y - 20]
const LEDGE = CAVE.y + 4

const DRAGON_PATH: Point[] = [
  DOOR, [1140, 262], [1000, 262], [640, 262], [330, 258], [190, 150], [64, 200], [110, 330], [300, 528],
  [640, 576], [980, 548], [1120, 440], DOOR,
]
const FLY = 10

/** The point at u, from 0 to 1, on the smooth line through the path. Every stretch takes equally long. */
function along(u: number): Point {
  const n = DRAGON_PATH.length - 1
  const f = clamp(u, 0, 1) * n
  const i = Math.min(n - 1, Math.floor(f))
  const s = f - i
  const [x, y] = [0, 1].map(axis => {
    const [p0, p1, p2, p3] = [-1, 0, 1, 2].map(step => DRAGON_PATH[clamp(i + step, 0, n)][axis])
    return p1 + 0.5 * s * (p2 - p0 + s * (2 * p0 - 5 * p1 + 4 * p2 - p3 + s * (3 * (p1 - p2) + p3 - p0)))
  })
  return [x, y]
}

export function babyDragon(world: KingdomWorld) {
  const toon = new Toon('dragon-baby', 70)
  /** It is a little smaller on its ledge than in the air. */
  const small = 64 / toon.size
  const { box } = toon
  const wobble = wobbly()
  let state: 'home' | 'eyes' | 'out' | 'fly' | 'in' = 'home'
  let since = 0
  let sneezed = 0
  let at = DOOR
  let facing = 1

  const age = () => world.t - since
  function become(next: typeof state) {
    state = next
    since = world.t
  }

  function popOut() {
    become('out')
    wobble.sqv -= 8
    world.play('poof', { gain: 0.4 })
    world.sparks(...DOOR, 12, ['#ffd23f', '#8fe07a', '#ffffff'])
    world.after(0.3, () => world.secret('dragon'))
  }

  function greet() {
    if (age() > 1.3 && sneezed < since) {
      sneezed = world.t
      world.play('sneeze', { pitch: 1.25 })
      world.sparks(CAVE.x, CAVE.y - 40, 18, ['#ffd23f', '#ff8fd0', '#ffffff', '#7fe0ff'], { speed: 220 })
    }
    if (age() <= 2.6) return
    become('fly')
    at = DOOR
    world.play('swoop', { gain: 0.35 })
  }

  function fly() {
    const next = along(age() / FLY)
    if (Math.abs(next[0] - at[0]) > 0.05) facing = Math.sign(next[0] - at[0])
    at = next
    if (age() > FLY) become('in')
  }

  world.add({
    id: 'dragon', layer: AIR, z: 2, passing: true,
    hit: (x, y) => inBox(box, x, y, 4),
    hover: () => (wobble.twv += 2),
    click() {
      wobble.sqv += 5
      if (world.t - sneezed <= 1.2) return
      sneezed = world.t
      world.play('sneeze', { gain: 0.45, pitch: 1.3 })
      world.sparks(box.x + box.w / 2, box.y + 0.3 * box.h, 14, ['#ffd23f', '#ff8fd0', '#ffffff'])
    },
    update(dt) {
      settle(wobble, dt)
      if (state === 'eyes' && age() > 1.3) popOut()
      else if (state === 'out') greet()
      else if (state === 'fly') fly()
      else if (state === 'in' && age() > 0.5) {
        become('home')
        box.w = 0
      }
    },
    draw(ctx) {
      const { t } = world
      const { sq, tw } = wobble
      if (state === 'out') {
        const grown = small * Math.min(1, age() / 0.35)
        const pose = poseAt(CAVE.x, LEDGE, 0.3 * tw, grown * (1 + sq), grown * (1 - sq))
        drawToon(ctx, world, toon, age() > 1.2 && age() < 1.8 ? 'surprised' : 'wave', pose)
      } else if (state === 'fly') {
        const flap = 1 + 0.06 * Math.sin(16 * t)
        const tilt = 0.3 * tw + 0.08 * Math.sin(3 * t)
        const pose = poseAt(at[0], at[1] + 34, tilt, facing * (1 + sq), (1 - sq) * flap)
        drawToon(ctx, world, toon, 'jump', pose)
      } else if (state === 'in') {
        drawToon(ctx, world, toon, 'happy', poseAt(CAVE.x, LEDGE, 0, small * Math.max(0.02, 1 - age() / 0.5)))
      }
    },
    spot: () => [[box.x + box.w / 2, box.y + box.h / 2]],
  })

  return {
    /** False when it isn't at home. */
    wake(): boolean {
      if (state !== 'home') return false
      become('eyes')
      world.play('hmm', { gain: 0.35, pitch: 0.7 })
      return true
    },
    /** Whether its eyes show in the dark: they blink for the last quarter of every second. */
    peeps: () => state === 'eyes' && age() % 1 < 0.75,
  }
}
