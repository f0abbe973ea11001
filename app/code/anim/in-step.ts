// Keeps actors and sounds in step when the flipbook's frames come, go or stay longer. Pins hold on to their
// frames; what is recorded, and what sounds, keeps its place in its scene.
import { TRACKS } from '../audio/clips'
import { MAX_LATENCY } from '../audio/recorder'
import { emit } from '../core/bus'
import { clamp } from '../core/numbers'
import type { Frame, Movie } from '../model/movie'
import type { Actor, Clip, TrackSample } from '../model/records'
import { leaveNewScene } from './actors/entrance'
import { isRest, isSamePose, PIN_GAP, toMs, trackPose } from './actors/tracks'
import { type Doing, keepPlaces, type Opening, places, type Span } from './keep-place'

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

/** What an actor does between two rests. */
function movesOf({ track, glide }: Actor): TrackSample[][] {
  const moves: TrackSample[][] = []
  for (const [i, sample] of track.entries()) {
    if (i && !isRest(track[i - 1], sample, glide)) moves.at(-1)!.push(sample)
    else moves.push([sample])
  }
  return moves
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

/** The recorded moves after the scenes have got other turns. */
function followScenes(actor: Actor, openings: readonly Opening[], doing: Doing): TrackSample[] {
  const parted = doing === 'scene' && openings.find(({ then, now }) => now > then)
  const moves = parted ? partMoves(actor, movesOf(actor), parted.then) : movesOf(actor)
  const spans = moves.map(move => ({ of: move[0], start: move[0].t, end: move.at(-1)!.t, early: PIN_GAP }))
  const track = keepPlaces(spans, openings, doing).flatMap(({ from, to }, i) => {
    const moved = moves[i].map(sample => ({ ...sample, t: toMs(sample.t + to.start - from.start) }))
    places.set(moved[0], to)
    return moved
  })
  // Two parts that have met again are one move.
  return track.filter((sample, i) => !i || sample.t > track[i - 1].t || !isSamePose(sample, track[i - 1]))
}

/** A voice lies before the moment at which its recording began, by the time that speakers and microphone take. */
const spanOf = (clip: Clip): Span => ({
  of: clip,
  start: clip.start,
  end: clip.start + clip.dur,
  early: clip.kind === 'rec' ? MAX_LATENCY : PIN_GAP,
})

const isSame = (a: readonly TrackSample[], b: readonly TrackSample[]) =>
  a === b || (a.length === b.length && a.every(({ t }, i) => t === b[i].t))

/**
 * Makes a change to the frames and keeps the rest in step with them, as far as it is its `doing`. The answer puts
 * actors and sounds back.
 */
export function inStep(movie: Movie, change: () => void, doing: Doing = 'child'): () => void {
  const then = turnsOf(movie)
  change()
  const now = turnsOf(movie)
  const openings = openingsOf(then, now)
  const isLater = openings.some(({ then, now }) => now !== then)

  const actors = [...movie.actors]
  const tracks = actors.map(({ track }) => track)
  for (const actor of actors) {
    const { track } = actor
    if (track.every(sample => sample.k)) {
      const pins = followFrames(track, then, now)
      if (!isSame(track, pins)) actor.track = pins
    } else if (isLater) actor.track = followScenes(actor, openings, doing)
  }
  if (doing === 'scene') leaveNewScene()
  const sounds = (isLater ? TRACKS : []).flatMap(({ id }) => {
    const clips = movie.clips.filter(clip => clip.track === id).sort((a, b) => a.start - b.start)
    return keepPlaces(clips.map(spanOf), openings, doing).map((place, i) => ({ clip: clips[i], ...place }))
  })

  const isMoved = actors.some(({ track }, i) => track !== tracks[i])
  const placeSounds = (place: 'from' | 'to') => {
    for (const sound of sounds) {
      sound.clip.start = sound[place].start
      places.set(sound.clip, sound[place])
    }
    if (isMoved) movie.touch('actors')
    if (isMoved) emit('actors:changed')
    if (sounds.length) emit('clips:changed')
  }
  placeSounds('to')
  return () => {
    for (const [i, actor] of actors.entries()) actor.track = tracks[i]
    placeSounds('from')
  }
}
