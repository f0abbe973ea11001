// The living kingdom behind the title's menu: it fits a canvas, and is drawn afresh on every displayed frame
// until it is stopped.
import { type Ctx, makeCanvas, nextTurn } from '../../../core/util'
import { SPRITE_IDS, titleSprite } from '../pictures'
import type { SecretId } from '../secrets'
import { buildKingdom } from '../things'
import { Troupe } from '../things/troupe'
import { Fitted, GROUND_NAMES } from './fitted'
import { drawKingdom } from './frame'
import { followPointer } from './pointer'
import { fitView, watchPace } from './view'
import { KingdomWorld } from './world'

/** In seconds: the first step, and the longest, which all the springs stay steady with. */
const FIRST_STEP = 1 / 60
const LONGEST_STEP = 0.05

export interface WorldOptions {
  onSecret: (id: SecretId) => void
  /** The rays shine from behind it. */
  logo?: Element
  /** While this answers true nobody can see the kingdom, and its time stands still. */
  covered?: () => boolean
}

let running: KingdomWorld | null = null
/** What has been made ahead for the next kingdom. */
let prepared: { fitted: Fitted; troupe: Troupe } | null = null

/** For automated runs: where to poke a thing, and what has happened so far. */
export const titleSpot = (id: string, which?: number | string) => running?.spot(id, which) ?? null
export const titleWorldInfo = () => running && { ...running.info }

/** Paints ahead what the next kingdom shows first, in slices that leave room for whatever plays meanwhile. */
export async function prepareWorld() {
  const fitted = new Fitted(fitView(innerWidth, innerHeight, devicePixelRatio))
  const troupe = new Troupe()
  const mine = { fitted, troupe }
  prepared = mine
  // A canvas puts off its painting until it is first used.
  const { ctx } = makeCanvas(1, 1)
  for (const made of paintAhead(fitted, troupe, ctx)) {
    if (made) ctx.drawImage(made.canvas, 0, 0)
    await nextTurn()
    if (prepared !== mine) return
    fitted.nextFrame()
  }
}

function* paintAhead(fitted: Fitted, troupe: Troupe, ctx: Ctx) {
  for (const id of SPRITE_IDS) yield titleSprite(id)
  for (const name of GROUND_NAMES) yield fitted.ground(name)
  // A character's first slice goes to its plain picture.
  for (const toon of troupe.first) for (const look of ['', 'walk1', 'walk2']) yield toon.costume(fitted, look)

  // A rehearsal, for which everything that stands still has its copy made.
  const rehearsal = new KingdomWorld(ctx.canvas, () => {})
  rehearsal.fitted = fitted
  buildKingdom(rehearsal, troupe)
  for (const thing of rehearsal.things) yield void thing.draw?.(ctx)
}

export function startWorld(canvas: HTMLCanvasElement, { onSecret, logo, covered }: WorldOptions) {
  const ctx = canvas.getContext('2d', { alpha: false })!
  const world = new KingdomWorld(canvas, onSecret)
  if (prepared) world.fitted = prepared.fitted
  buildKingdom(world, prepared?.troupe)
  prepared = null

  const affordable = watchPace()
  let sharpness = 1
  let layoutDue = true
  let last: number | null = null
  let raf = requestAnimationFrame(frame)

  const listening = new AbortController()
  const { signal } = listening
  followPointer(world, () => !layoutDue, signal)
  document.addEventListener('visibilitychange', () => (last = null), { signal })
  const sizeWatch = new ResizeObserver(() => (layoutDue = true))
  sizeWatch.observe(canvas)
  running = world

  function layOut() {
    layoutDue = false
    const [cw, ch] = [canvas.clientWidth || innerWidth, canvas.clientHeight || innerHeight]
    const view = fitView(cw, ch, devicePixelRatio, sharpness)
    if (cw !== world.view.cw || ch !== world.view.ch || view.dpr !== world.view.dpr)
      world.fitted = new Fitted(view)
    const [width, height] = [cw, ch].map(side => Math.max(1, Math.round(side * view.dpr)))
    if (width !== canvas.width || height !== canvas.height) Object.assign(canvas, { width, height })

    if (!logo?.isConnected) return
    const box = logo.getBoundingClientRect()
    const corner = world.toClient(0, 0)
    world.rays.x = (box.left + box.width / 2 - corner.x) / view.k
    world.rays.y = (box.top + 0.45 * box.height - corner.y) / view.k
  }

  function frame(now: number) {
    raf = requestAnimationFrame(frame)
    if (!canvas.isConnected) return stop()
    if (document.hidden || covered?.()) {
      last = null
      return
    }
    const was = sharpness
    if (last !== null) sharpness = affordable(now - last)
    layoutDue ||= sharpness !== was
    const dt = last === null ? FIRST_STEP : Math.min(LONGEST_STEP, (now - last) / 1000)
    last = now
    try {
      if (layoutDue) layOut()
      world.update(dt)
      drawKingdom(ctx, world)
    } catch (error) {
      console.error('The title kingdom could not be drawn:', error)
      stop()
    }
  }

  /** The last picture stays on the canvas. */
  function stop() {
    cancelAnimationFrame(raf)
    sizeWatch.disconnect()
    listening.abort()
    if (running === world) running = null
  }

  return { world, stop }
}
