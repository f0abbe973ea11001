// Keeps actors and sounds in step when the flipbook's frames come, go or stay longer. Pins hold on to their
// frames; what is recorded, and what sounds, keeps its place in its scene.
import { TRACKS } from '../audio/clips'
import { MAX_LATENCY } from '../audio/recorder'
import { emit } from '../core/bus'
import { clamp } from '../core/numbers'
import type { Frame, Movie } from '../model/movie'
import type { Actor, Clip, TrackSample } from '../model/records'
import { leaveNewScene } from './actors/entrance'
import { isRest, PIN_GAP, toMs, trackPose } from './actors/tracks'
import { type Cause, isHeldUp, keepPlaces, type Opening, type Place, type Span } from './keep-place'

/** When a frame shows, in seconds. */
interface Turn {
  frame: Frame
  t0: number
  t1: number
}

function turnsOf({ frames, fps }: Movie): Turn[] {
  let ticks = 0
  return frames.map(frame => ({ frame, t0: ticks / fps, t1: (ticks += frame.hold) / fps }))
}

/** The pins after their frames have got other turns. One whose frame is gone goes to the next that is left. */
function followFrames(track: TrackSample[], then: readonly Turn[], now: readonly Turn[]): TrackSample[] {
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
  return moved.filter(({ t }, i) => !(moved[i + 1]?.t - t < PIN_GAP))
}

/** The scenes with their openings. One that the change has parted in two counts as two. */
function openingsOf(then: readonly Turn[], now: readonly Turn[]): Opening[] {
  const isFirst = (turns: readonly Turn[], i: number) => turns[i].frame.bgId !== turns[i - 1]?.frame.bgId
  const turns = new Map(now.map((turn, i) => [turn.frame, { ...turn, isFirst: isFirst(now, i) }]))
  return then.flatMap(({ frame, t0 }, i) => {
    const isParted = i > 0 && turns.get(frame)?.isFirst && turns.has(then[i - 1].frame)
    if (!isFirst(then, i) && !isParted) return []
    // What went on in a scene that is gone does so in the next.
    const heir = then.slice(i).flatMap(({ frame }) => turns.get(frame) ?? [])[0]
    return { first: frame, firstNow: heir?.frame ?? frame, then: t0, now: heir?.t0 ?? t0 }
  })
}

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

/** Where the last change has left each sound, and the moves of each track. */
const soundPlaces = new WeakMap<Clip, Place>()
const movePlaces = new WeakMap<TrackSample[], { move: TrackSample[]; place: Place }[]>()

/** The recorded moves after the scenes have got other turns. */
function followScenes(actor: Actor, openings: readonly Opening[], cause: Cause) {
  const known = cause === 'scene' ? undefined : movePlaces.get(actor.track)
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
  const track = placed.flatMap(({ move }) => move)
  movePlaces.set(track, placed)
  return { actor, track, kept }
}

/** A voice lies before the moment at which its recording began, by the time that speakers and microphone take. */
const spanOf = (clip: Clip): Span => ({
  start: clip.start,
  end: clip.start + clip.dur,
  early: clip.kind === 'rec' ? MAX_LATENCY : PIN_GAP,
  known: soundPlaces.get(clip),
})

const isSame = (a: readonly TrackSample[], b: readonly TrackSample[]) =>
  a === b || (a.length === b.length && a.every(({ t }, i) => t === b[i].t))

/** What is recorded, and what sounds, in its new places. */
function follow({ actors, clips }: Movie, openings: readonly Opening[], cause: Cause) {
  const recorded = actors.filter(({ track }) => !track.every(sample => sample.k))
  const moves = recorded.map(actor => followScenes(actor, openings, cause))
  const sounds = TRACKS.flatMap(({ id }) => {
    const inTime = clips.filter(({ track }) => track === id).sort((a, b) => a.start - b.start)
    return keepPlaces(inTime.map(spanOf), openings, cause).map((kept, i) => ({ clip: inTime[i], ...kept }))
  })
  return { moves, sounds, isWhole: ![...sounds, ...moves.flatMap(({ kept }) => kept)].some(isHeldUp) }
}

/**
 * Makes a change to the frames and keeps the rest in step with them. The answer puts actors and sounds back. What
 * goes on under a frame that `isLong` stays when that is thrown away; then what comes after it does so, too, or a
 * story's words would no longer fit its moves.
 */
export function inStep(
  movie: Movie,
  change: () => void,
  cause: Cause = 'number',
  isLong = false,
): () => void {
  const then = turnsOf(movie)
  change()
  const now = turnsOf(movie)

  const actors = [...movie.actors]
  const tracks = actors.map(({ track }) => track)
  for (const actor of actors) {
    if (!actor.track.every(sample => sample.k)) continue
    const pins = followFrames(actor.track, then, now)
    if (!isSame(actor.track, pins)) actor.track = pins
  }

  const openings = openingsOf(then, now)
  const isLater = openings.some(({ then, now }) => now !== then)
  let followed = isLater ? follow(movie, openings, cause) : { moves: [], sounds: [], isWhole: true }
  if (isLong && !followed.isWhole) followed = follow(movie, openings, 'number')
  for (const { actor, track } of followed.moves) actor.track = track
  if (cause === 'scene') leaveNewScene()

  const isMoved = actors.some(({ track }, i) => track !== tracks[i])
  const putSounds = (place: 'from' | 'to') => {
    for (const sound of followed.sounds) {
      sound.clip.start = sound[place].start
      soundPlaces.set(sound.clip, sound[place])
    }
    if (isMoved) movie.touch('actors')
    if (isMoved) emit('actors:changed')
    if (followed.sounds.length) emit('clips:changed')
  }
  putSounds('to')
  return () => {
    for (const [i, actor] of actors.entries()) actor.track = tracks[i]
    putSounds('from')
  }
}
