// The living kingdom behind the title's menu: it fits a canvas, and is drawn afresh on every displayed frame
// until it is stopped.
import { type Ctx, el, makeCanvas, nextFrame, nextTurn } from '../../../core/util'
import { SPRITE_IDS, titleSprite } from '../pictures'
import type { SecretId } from '../secrets'
import { buildKingdom } from '../things'
import { Troupe } from '../things/troupe'
import { Fitted, GROUND_NAMES } from './fitted'
import { drawKingdom } from './frame'
import { followPointer } from './pointer'
import { fitView, type View, watchPace } from './view'
import { KingdomWorld } from './world'

/** In seconds: the first step, and the longest, which all the springs stay steady with. */
const FIRST_STEP = 1 / 60
const LONGEST_STEP = 0.05
/** A canvas shows its pictures in turn: one on the screen, one on its way there and one being drawn. */
const FIRST_PICTURES = 3

export interface WorldOptions {
  onSecret: (id: SecretId) => void
  /** The rays shine from behind it. */
  logo?: Element
  /** While this answers true nobody can see the kingdom, and its time stands still. */
  covered?: () => boolean
}

let running: KingdomWorld | null = null
/** What has been made ahead for the next kingdom. */
let prepared: { fitted: Fitted; troupe: Troupe; canvas: HTMLCanvasElement } | null = null

/** For automated runs: where to poke a thing, and what has happened so far. */
export const titleSpot = (id: string, which?: number | string) => running?.spot(id, which) ?? null
export const titleWorldInfo = () => running && { ...running.info }

/** Paints ahead what the next kingdom shows first, in slices that leave room for whatever plays meanwhile. */
export async function prepareWorld() {
  const fitted = new Fitted(fitView(innerWidth, innerHeight, devicePixelRatio))
  const troupe = new Troupe()
  const canvas = el('canvas.title-scene')
  const mine = { fitted, troupe, canvas }
  prepared = mine
  // A canvas puts off its painting until it is first used.
  const { ctx } = makeCanvas(1, 1)
  for (const made of paintAhead(fitted, troupe, ctx)) {
    if (made) ctx.drawImage(made.canvas, 0, 0)
    await nextTurn()
    if (prepared !== mine) return
    fitted.nextFrame()
  }

  await showUnseen(rehearse(canvas, fitted, troupe), () => prepared === mine)
}

/**
 * A canvas takes its memory with the first pictures that it shows, which makes each of them several times slower
 * than those that follow. So they are shown where nobody can see them.
 */
async function showUnseen(rehearsal: KingdomWorld, wanted: () => boolean) {
  const { canvas, view } = rehearsal
  const overlay = document.getElementById('overlay')!
  fitCanvas(canvas, view)
  const ctx = contextOf(canvas)
  ctx.fillRect(0, 0, 1, 1)
  canvas.style.opacity = '0.001'
  overlay.prepend(canvas)
  for (let shown = 0; shown <= FIRST_PICTURES; shown++) {
    await nextFrame()
    if (!wanted()) break
    if (shown < FIRST_PICTURES) drawKingdom(ctx, rehearsal)
  }
  // The title screen may have taken it already.
  if (canvas.parentNode === overlay) canvas.remove()
}

/** A kingdom that only stands there. */
function rehearse(canvas: HTMLCanvasElement, fitted: Fitted, troupe: Troupe): KingdomWorld {
  const world = new KingdomWorld(canvas, () => {})
  world.fitted = fitted
  buildKingdom(world, troupe)
  return world
}

function* paintAhead(fitted: Fitted, troupe: Troupe, ctx: Ctx) {
  for (const id of SPRITE_IDS) yield titleSprite(id)
  for (const name of GROUND_NAMES) yield fitted.ground(name)
  // A character's first slice goes to its plain picture.
  for (const toon of troupe.first) for (const look of ['', 'walk1', 'walk2']) yield toon.costume(fitted, look)

  // A rehearsal, for which everything that stands still has its copy made.
  for (const thing of rehearse(ctx.canvas, fitted, troupe).things) yield void thing.draw?.(ctx)
}

const contextOf = (canvas: HTMLCanvasElement) => canvas.getContext('2d', { alpha: false })!

function fitCanvas(canvas: HTMLCanvasElement, { cw, ch, dpr }: View) {
  const [width, height] = [cw, ch].map(side => Math.max(1, Math.round(side * dpr)))
  // Even the same size would empty it.
  if (width !== canvas.width || height !== canvas.height) Object.assign(canvas, { width, height })
}

/** For `startWorld`: the one that was made ahead, if there is one. */
export function sceneCanvas(): HTMLCanvasElement {
  const canvas = prepared?.canvas ?? el('canvas.title-scene')
  canvas.style.opacity = ''
  return canvas
}

export function startWorld(canvas: HTMLCanvasElement, { onSecret, logo, covered }: WorldOptions) {
  const ctx = contextOf(canvas)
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
    fitCanvas(canvas, view)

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
