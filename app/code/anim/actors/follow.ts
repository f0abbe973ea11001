// How tracks follow the flipbook when its frames get other turns: pins hold on to their frames, and what is recorded
// keeps its place in its scene.
import { clamp } from '../../core/numbers'
import type { Actor, TrackSample } from '../../model/records'
import { type Cause, keepPlaces, type Place } from '../keep-place'
import type { Opening, Turn } from '../turns'
import { isRest, PIN_GAP, toMs, trackPose } from './tracks'

export const isPinned = ({ track }: Actor) => track.every(sample => sample.k)

const isSame = (a: readonly TrackSample[], b: readonly TrackSample[]) =>
  a === b || (a.length === b.length && a.every(({ t }, i) => t === b[i].t))

/** The pins after their frames have got other turns. One whose frame is gone goes to the next that is left. */
export function followFrames({ track }: Actor, then: readonly Turn[], now: readonly Turn[]): TrackSample[] {
  const turns = new Map(now.map(turn => [turn.frame, turn]))
  const whenNow = (t: number) => {
    const i = then.findLastIndex(({ t0 }) => t0 < t + PIN_GAP)
    const { frame, t0, t1 } = then[i]
    if (t > t1) return t - t1 + now.at(-1)!.t1
    const turn = turns.get(frame)
    if (turn) return turn.t0 + clamp((t - t0) / (t1 - t0), 0, 1) * (turn.t1 - turn.t0)
    return then.slice(i).flatMap(({ frame }) => turns.get(frame) ?? [])[0]?.t0
  }
  const moved = track.flatMap(pin => {
    const t = whenNow(pin.t)
    return t === undefined ? [] : { ...pin, t: toMs(t) }
  })
  // What was pinned to the next frame itself holds there.
  const pins = moved.filter(({ t }, i) => !(moved[i + 1]?.t - t < PIN_GAP))
  return isSame(track, pins) ? track : pins
}

// ---------------------------------------------------------------- what is recorded

/** What an actor does in each scene. It goes on into the next until the actor rests. */
function movesOf({ track, glide }: Actor, openings: readonly Opening[]): TrackSample[][] {
  const begins: number[] = []
  let next = 0
  for (const [i, sample] of track.entries()) {
    const isDue = sample.t > openings[next]?.then - PIN_GAP
    if (!isDue || (i && !isRest(track[i - 1], sample, glide))) continue
    begins.push(i)
    while (sample.t > openings[next]?.then - PIN_GAP) next++
  }
  return begins.map((begin, i) => track.slice(begin, begins[i + 1]))
}

/** The moves with a rest at a moment, which parts the one that is going on. */
function partMoves(actor: Actor, moves: TrackSample[][], at: number): TrackSample[][] {
  const { x, y, s, r, f } = trackPose(actor, at)
  const still = { t: toMs(at), x, y, s, r, f }
  return moves.flatMap(move => {
    const i = move.findIndex(({ t }) => t > at - PIN_GAP)
    if (i < 1) return [move]
    const later = move.slice(i)
    return [[...move.slice(0, i), still], later[0].t > still.t ? [still, ...later] : later]
  })
}

/** The moves of each track, and where the last change has left them. */
const places = new WeakMap<TrackSample[], { move: TrackSample[]; place: Place }[]>()

/** The recorded moves after the scenes have got other turns. */
export function followScenes(actor: Actor, openings: readonly Opening[], cause: Cause) {
  const known = cause === 'scene' ? undefined : places.get(actor.track)
  const parted = cause === 'scene' && openings.find(({ then, now }) => now > then)
  const whole = known?.map(({ move }) => move) ?? movesOf(actor, openings)
  const moves = parted ? partMoves(actor, whole, parted.then) : whole
  const spans = moves.map((move, i) => ({
    start: move[0].t,
    end: move[move.length - 1].t,
    early: PIN_GAP,
    known: known?.[i].place,
  }))
  const kept = keepPlaces(spans, openings, cause)
  const placed = kept.map(({ from, to }, i) => {
    const by = to.start - from.start
    const move = by ? moves[i].map(sample => ({ ...sample, t: toMs(sample.t + by) })) : moves[i]
    return { move, place: { ...to, start: move[0].t } }
  })
  const isStill = !parted && placed.every(({ move }, i) => move === moves[i])
  const track = isStill ? actor.track : placed.flatMap(({ move }) => move)
  places.set(track, placed)
  return { actor, track, kept }
}
