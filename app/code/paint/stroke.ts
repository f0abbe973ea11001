// The stroke in progress: one pointer, one tool, its sound and its tick on every displayed frame; and
// the paint that a tool has yet to land.
import { startLoop } from '../audio/effects'
import { newestStep, withdraw } from '../core/history'
import { set, state } from '../core/state'
import { toStage } from './stage'
import type { StagePoint, Tool } from './tool'

interface ActiveStroke {
  /** Keeps the stroke to its end, whatever tool is chosen meanwhile. */
  tool: Tool
  press: PointerEvent
  start: StagePoint
  /** The actor that was chosen before it. */
  chosen: string | null
  /** Whether it may be a hand that only rests there. */
  rests: boolean
  /** What other touches have done on the paper meanwhile. */
  others: Map<number, PointerEvent[]>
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
    start: p,
    chosen: state.selectedActor,
    rests: event.pointerType === 'touch' && !state.recording,
    others: new Map(),
    last: p,
    speed: 0,
    moved: false,
    loop: kind ? startLoop(kind) : null,
    frame: requestAnimationFrame(tick),
    lastTick: performance.now(),
  }
  if (waitsForLift(stroke)) tool.hover?.(p, event)
  else tool.down?.(p, event)
}

/** What a mere press does, a touch does as it lifts; until then the tool shows what it would do. */
const waitsForLift = ({ tool, press }: ActiveStroke) => !tool.up && press.pointerType === 'touch'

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
  // The system knows a palm when it feels one.
  if (event?.type === 'pointercancel' && stroke.rests) return dropStroke(stroke)
  const ended = stroke
  const { tool, press, start, last, loop, frame } = ended
  const lifts = event?.type === 'pointerup'
  stroke = null
  cancelAnimationFrame(frame)
  loop?.stop()
  if (waitsForLift(ended)) {
    tool.out?.()
    if (lifts) tool.down?.(start, press)
  }
  // A cancelled pointer doesn't say where it was.
  tool.up?.(lifts ? strokePoint(event, last) : last, event)
}

// ---------------------------------------------------------------- taking turns

/** How far a hand may stir that only rests on the glass, in px. */
const STIRS = 24
/** A touch that has lain this long, in ms, when another one comes is likely a hand that rests… */
const LAIN = 200
/** …and gives way as soon as that one moves this far, in px. Before, either may be the palm. */
const MOVES = 8

const isFar = (from: MouseEvent, to: MouseEvent, px: number) =>
  Math.hypot(to.clientX - from.clientX, to.clientY - from.clientY) > px

const widthOf = ({ width, height }: PointerEvent) => Math.max(width, height)

/** Of two touches, one that is twice as wide is a palm. Screens that feel no widths give all the same. */
const isPalm = (one: PointerEvent, other: PointerEvent) => widthOf(one) > 2 * widthOf(other)

/**
 * Hears what pointers do while one has the paper. If that one only rests there, as a palm does, the paper goes to the touch
 * that draws or taps, and at once to a pen or a mouse: the answer is all that it has done, from its press on.
 */
export function takeTurn(event: PointerEvent): PointerEvent[] {
  if (!stroke?.rests) return []
  const { press, others } = stroke
  const { type, pointerId, pointerType } = event
  const isLate = ([start]: PointerEvent[]) => start.timeStamp - press.timeStamp > LAIN
  if (type === 'pointerdown' && !isPalm(event, press)) others.set(pointerId, [])
  if (type === 'pointercancel') others.delete(pointerId)

  const lifts = type === 'pointerup'
  // When a whole hand lifts, the palm may be first.
  const way = lifts && ownsStroke(event) ? [...others.values()].find(isLate) : others.get(pointerId)
  if (!way) return []
  way.push(event)
  const [start] = way
  const draws = lifts || isPalm(press, start) || isFar(start, event, isLate(way) ? MOVES : STIRS)
  if (!draws && pointerType === 'touch') return []
  dropStroke(stroke)
  return way
}

/** Ends the stroke of a hand that only rests on the glass, without a trace. */
function dropStroke({ tool, chosen }: ActiveStroke) {
  const before = newestStep()
  tool.leave?.() // nothing comes of what it has only begun
  stopStroke(null)
  const dot = newestStep()
  if (dot && dot !== before) withdraw(dot)
  set('selectedActor', chosen)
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
