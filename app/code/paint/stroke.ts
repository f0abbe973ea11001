// The stroke in progress: one pointer, one tool, its sound and its tick on every displayed frame; and
// the paint that a tool has yet to land.
import { startLoop } from '../audio/effects'
import { newestStep, withdraw } from '../core/history'
import { state } from '../core/state'
import { toStage } from './stage'
import type { StagePoint, Tool } from './tool'

/** How far a hand may stir that only rests on the glass, in px. */
const STIRS = 24

interface ActiveStroke {
  /** Keeps the stroke to its end, whatever tool is chosen meanwhile. */
  tool: Tool
  press: PointerEvent
  /** Whether it may be a hand that only rests there. */
  rests: boolean
  /** Another touch that waits for its turn. */
  next: PointerEvent | null
  last: StagePoint
  speed: number
  /** Whether the pointer moved since the last tick. */
  moved: boolean
  loop: ReturnType<typeof startLoop> | null
  frame: number
  lastTick: number
}

let stroke: ActiveStroke | null = null

export const isStroking = () => stroke !== null
export const ownsStroke = (event: PointerEvent) => stroke?.press.pointerId === event.pointerId

export function startStroke(tool: Tool, p: StagePoint, event: PointerEvent) {
  const kind = typeof tool.loop === 'function' ? tool.loop() : tool.loop
  stroke = {
    tool,
    press: event,
    rests: event.pointerType === 'touch',
    next: null,
    last: p,
    speed: 0,
    moved: false,
    loop: kind ? startLoop(kind) : null,
    frame: requestAnimationFrame(tick),
    lastTick: performance.now(),
  }
  tool.down?.(p, event)
}

function tick(now: number) {
  if (!stroke) return
  // A frame's time is that of its beginning, which may lie before the press.
  const seconds = Math.min(0.05, Math.max(0, now - stroke.lastTick) / 1000)
  stroke.lastTick = now
  if (!stroke.moved) stroke.speed *= 0.8
  stroke.moved = false
  stroke.frame = requestAnimationFrame(tick)
  stroke.loop?.set(stroke.speed, stroke.last.x, stroke.last.y)
  stroke.tool.tick?.(seconds, stroke.last, stroke.speed)
}

/** A pen that lifts reports no pressure: it keeps the one before, so that no blob ends its line. */
function strokePoint(event: PointerEvent, last: StagePoint): StagePoint {
  const p = toStage(event)
  if (event.pointerType === 'pen' && event.pressure === 0) p.pressure = last.pressure
  return p
}

/** Hands every sample since the last event to the tool, and gives the newest. */
export function moveStroke(event: PointerEvent): StagePoint {
  const samples = event.getCoalescedEvents?.() ?? []
  for (const sample of samples.length ? samples : [event]) {
    if (!stroke) break // the tool ended it, as the colour picker does
    const { last } = stroke
    const p = strokePoint(sample, last)
    const seconds = Math.max(0.001, (p.time - last.time) / 1000)
    const distance = Math.hypot(p.x - last.x, p.y - last.y)
    if (distance > 0) {
      stroke.speed += (distance / seconds - stroke.speed) * 0.35
      stroke.moved = true
    }
    stroke.rests &&= !isFar(stroke.press, sample, STIRS)
    p.speed = stroke.speed
    stroke.last = p
    stroke.tool.move?.(p, last, sample)
  }
  return stroke?.last ?? toStage(event)
}

/** Ends the stroke at its release, or without an event where it is. */
export function stopStroke(event: PointerEvent | null) {
  if (!stroke) return
  const { tool, last, loop, frame } = stroke
  stroke = null
  cancelAnimationFrame(frame)
  loop?.stop()
  // A cancelled pointer doesn't say where it was.
  tool.up?.(event?.type === 'pointerup' ? strokePoint(event, last) : last, event)
}

// ---------------------------------------------------------------- taking turns

/** A touch that has lain this long, in ms, may be a hand that rests. A palm follows its own finger sooner. */
const LAIN = 200
/** Another touch does something when it moves this far, in px… */
const MOVES = 8
/** …or lifts again within this many ms. */
const TAP = 1000

const isFar = (from: MouseEvent, to: MouseEvent, px: number) =>
  Math.hypot(to.clientX - from.clientX, to.clientY - from.clientY) > px

/** Notes a touch that comes while another one has the paper. */
export function awaitTurn(event: PointerEvent) {
  if (stroke?.rests && event.timeStamp - stroke.press.timeStamp > LAIN) stroke.next = event
}

/**
 * The press of a touch that now moves or taps, while the one that has the paper only rests there: a palm, or the hand
 * of another child. That one is gone then without a trace.
 */
export function takeTurn(event: PointerEvent): PointerEvent | null {
  const press = stroke?.next
  if (!stroke?.rests || press?.pointerId !== event.pointerId || state.recording) return null
  const taps = event.type === 'pointerup' && event.timeStamp - press.timeStamp < TAP
  if (!taps && !isFar(press, event, MOVES)) return null
  const before = newestStep()
  stopStroke(null)
  const dot = newestStep()
  if (dot && dot !== before) withdraw(dot)
  return press
}

// ---------------------------------------------------------------- unfinished paint

let pending: (() => void) | null = null

function land() {
  const finish = pending
  pending = null
  finish?.()
}

/** Keeps the way to finish a landing animation at once; the one before it finishes now. */
export function setPending(finish: (() => void) | null) {
  land()
  pending = finish
}

/** For a tool whose animation has landed by itself. */
export function clearPending() {
  pending = null
}

/**
 * Finishes all paint under way, so that the stage may be repainted or the movie read. A running stroke
 * ends as if the tool had changed. Only an actor whose moves are recorded stays in the hand: the movie
 * plays meanwhile.
 */
export function finishPending() {
  if (state.recording !== 'moves' || !stroke?.tool.recordsMoves) stopStroke(null)
  land()
}
