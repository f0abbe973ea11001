// The sword in the stone, which comes out only for somebody who pulls it a long way up.
import { pick, rand } from '../../../core/chance'
import { ease } from '../../../core/numbers'
import { SPARK } from '../kingdom/particles'
import type { KingdomWorld } from '../kingdom/world'
import { STONE, SWORD_HOME } from '../pictures/places'
import { faded, roundLight } from './lights'
import { drawAt, onAt, poseAt, standing, wobbling } from './placing'
import { cooled, GOLD, nowAndThen, puffs, stoneDust } from './pokes'
import { settle, towards, type Wobble, wobbly } from './wobble'

const { x: X, y: Y } = SWORD_HOME
const SLOT_Y = STONE.y - STONE.h
/** How far it has to be pulled. */
const HEROIC = 125
/** A whole twirl and a quarter, so that it hangs on its side. */
const TWIRL = 2.5 * Math.PI

type SwordState = 'stuck' | 'pulling' | 'out' | 'return'

export function swordInStone(world: KingdomWorld) {
  const wobble = wobbly()
  sword(world, wobble)
  stone(world, wobble)
}

function sword(world: KingdomWorld, wobble: Wobble) {
  const sprite = world.art.sword
  const glints = nowAndThen(world, 3, 3.5, 6)
  const clang = cooled(world, 1.2, ['metalClang', { gain: 0.25 }], ['boink', { gain: 0.35 }])
  const halo = roundLight(world, 90, '#fff6c0', 0.9)
  let state: SwordState = 'stuck'
  let lift = 0
  let dx = 0
  let rot = 0
  let shake = 0
  let grabbedY = 0
  let outAt = 0
  const pose = () => poseAt(X + dx, Y - lift, rot + 0.2 * wobble.tw)

  function popOut() {
    state = 'out'
    outAt = world.t
    world.play('swordDraw', { gain: 0.55 })
    world.play('royalFanfare', { gain: 0.3, delay: 0.4 })
    world.sparks(X, SLOT_Y, 20, GOLD, { speed: 260, size: 7 })
    world.after(1, () => world.secret('sword'))
  }

  const moves: Record<SwordState, (dt: number) => void> = {
    stuck(dt) {
      lift -= lift * Math.min(1, 12 * dt)
      rot = 0
      if (glints() && world.night < 0.5)
        world.particle(SPARK, X + rand(-3, 3), Y - lift + rand(4, 20), { life: 0.6, size: 6, spin: 3 })
    },
    pulling() {
      rot = Math.sin(55 * world.t) * 0.05 * shake
    },
    out(dt) {
      const u = Math.min(1, (world.t - outAt) / 0.9)
      lift = 70 * Math.sin(u * Math.PI) + 16 * ease(u) + 3 * u * Math.sin(2.2 * world.t)
      rot = ease(u) * TWIRL
      dx = 36 * ease(u)
      if (rand() < 8 * dt) {
        const glitter = { life: 0.7, size: 5, color: pick(GOLD), spin: 4 }
        world.particle(SPARK, X - 10 + rand(-40, 40), Y - lift + rand(-12, 12), glitter)
      }
      if (world.t - outAt > 9) state = 'return'
    },
    return(dt) {
      rot = Math.max(0, rot - 9 * dt)
      dx = towards(dx, 0, 120 * dt)
      if (rot === 0) lift = Math.max(0, lift - 300 * dt)
      if (lift > 0 || rot > 0) return
      state = 'stuck'
      world.play('swordClash', { gain: 0.3 })
      puffs(world, STONE.x, SLOT_Y, 6, '#e6e1f0', { size: 5, rise: 30, spread: 40, life: 0.8 })
    },
  }

  world.add({
    id: 'sword', z: 3.9,
    hit: (x, y) => (state !== 'stuck' || y < SLOT_Y + 2) && onAt(sprite, pose(), x, y),
    hover: () => (wobble.twv += 2),
    grab(_x, y) {
      if (state !== 'stuck') return false
      state = 'pulling'
      grabbedY = y
      shake = 0
      return true
    },
    drag(_x, y) {
      if (state !== 'pulling') return
      const pull = Math.max(0, grabbedY - y)
      shake = Math.min(1, pull / 110)
      lift = Math.min(24, 0.2 * pull)
      if (pull > HEROIC) popOut()
    },
    drop(_x, _y, moved) {
      if (state !== 'pulling') return
      state = 'stuck'
      if (moved) return world.play('thud', { gain: 0.35 })
      wobble.twv += 4
      clang()
    },
    click() {
      wobble.twv += 6
      world.play('swordSwish', { gain: 0.4 })
      world.sparks(X, Y - lift - 30, 8, GOLD)
    },
    update(dt) {
      settle(wobble, dt)
      moves[state](dt)
    },
    draw(ctx) {
      if (state === 'out' || state === 'return') {
        const strength = state === 'out' ? Math.min(1, (world.t - outAt) / 0.5) : rot / TWIRL
        faded(ctx, 0.5 * strength, () => halo(ctx, X + dx - 30, Y - lift))
      }
      // The blade is longer than the stone is high.
      ctx.save()
      ctx.beginPath()
      ctx.rect(X - 200, 0, 400, STONE.y - 8)
      ctx.clip()
      drawAt(ctx, sprite, pose())
      ctx.restore()
    },
    spot() {
      const y = Y - lift
      return state === 'out' ? [[X + dx - 30, y], [X + dx - 50, y]] : [[X, y - 14], [X, y - 4], [X, y + 10]]
    },
  })
}

function stone(world: KingdomWorld, sword: Wobble) {
  const { x, y } = STONE
  const wobble = wobbly()
  world.add({
    id: 'stone', z: 4,
    ...standing(world, world.art.stone, () => wobbling(x, y, wobble)),
    hover: () => (wobble.sqv += 1),
    click(px, py) {
      wobble.sqv += 3
      sword.twv += 2
      stoneDust(world, px, py)
      world.play('thud', { gain: 0.35, pitch: 0.8 })
    },
    update: dt => settle(wobble, dt),
    spot: () => [[x - 22, y - 14], [x + 22, y - 14], [x, y - 8]],
  })
}
