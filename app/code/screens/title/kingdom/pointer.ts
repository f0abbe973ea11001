// Hands the pointer's taps, drags, sweeps and hovers to whatever lies under it in the kingdom.
import { keepFromSwipes } from '../../../core/elements'
import { lerp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import type { KingdomThing, KingdomWorld } from './world'

/** A hand that stays within this many window pixels only trembles. */
const TREMBLE = 6
/** A sweep is followed in steps of this many units, which no pillar or flower fits between. */
const STEP = 5

interface Press {
  pointer: number
  from: Point
  at: Point
  moved: boolean
  grabbed: KingdomThing | null
  swept: KingdomThing | null
}

/** Listens until the signal ends it. Presses count only while `ready` answers true. */
export function followPointer(world: KingdomWorld, ready: () => boolean, signal: AbortSignal) {
  const { canvas, info } = world
  let press: Press | null = null
  let hovered: KingdomThing | null = null

  function placeOf({ clientX, clientY }: PointerEvent): Point {
    const corner = world.toClient(0, 0)
    return [(clientX - corner.x) / world.view.k, (clientY - corner.y) / world.view.k]
  }

  function count(thing: KingdomThing) {
    info.reactions++
    info.last = thing.id
  }

  function hover(thing: KingdomThing | null) {
    if (thing === hovered) return
    hovered = thing
    thing?.hover?.()
    canvas.classList.toggle('is-pointing', thing !== null && thing.cursor !== false)
  }

  function down(event: PointerEvent) {
    if (event.button !== 0 || !ready()) return
    // A second finger takes over: what the first one held must not hang in the air.
    letGo()
    const at = placeOf(event)
    const thing = world.thingAt(...at)
    press = { pointer: event.pointerId, from: at, at, moved: false, grabbed: null, swept: thing }
    try {
      canvas.setPointerCapture(event.pointerId)
    } catch {
      // The pointer has gone already.
    }
    if (!thing) return
    if (thing.grab?.(...at)) press.grabbed = thing
    else thing.click?.(...at)
    count(thing)
  }

  function move(event: PointerEvent) {
    if (press?.pointer === event.pointerId) {
      const samples = event.getCoalescedEvents()
      for (const sample of samples.length ? samples : [event]) moveTo(press, placeOf(sample))
      if (press.grabbed) return
    }
    hover(world.thingAt(...placeOf(event)))
  }

  function moveTo(press: Press, [x, y]: Point) {
    const [lastX, lastY] = press.at
    press.at = [x, y]
    press.moved ||= Math.hypot(x - press.from[0], y - press.from[1]) * world.view.k > TREMBLE
    if (press.grabbed) {
      if (press.moved) press.grabbed.drag?.(x, y)
      return
    }
    const steps = Math.ceil(Math.hypot(x - lastX, y - lastY) / STEP)
    for (let i = 1; i <= steps; i++) sweep(press, lerp(lastX, x, i / steps), lerp(lastY, y, i / steps))
  }

  function sweep(press: Press, x: number, y: number) {
    const thing = world.thingAt(x, y)
    const arrives = thing !== press.swept
    press.swept = thing
    if (!thing?.strum) return
    if (arrives) {
      count(thing)
      thing.click?.(x, y)
    } else thing.sweep?.(x, y)
  }

  // The last place that it moved to counts: a cancelled pointer doesn't tell where it is.
  function letGo() {
    const ended = press
    press = null
    ended?.grabbed?.drop?.(...ended.at, ended.moved)
  }

  function up(event: PointerEvent) {
    if (press?.pointer === event.pointerId) letGo()
  }

  keepFromSwipes(canvas)
  canvas.addEventListener('pointerdown', down, { signal })
  canvas.addEventListener('pointermove', move, { signal })
  canvas.addEventListener('pointerup', up, { signal })
  canvas.addEventListener('pointercancel', up, { signal })
  canvas.addEventListener('pointerleave', () => press || hover(null), { signal })
}
