// Makes a change to a film and lays its scenes end to end again. A scene is a box: what begins in it stays in it and goes
// where it goes, and it lasts until its words and moves are over.
import type { Frame, Movie } from '../../model/movie'
import type { Clip } from '../../model/records'
import { lastMoveIn, moveActors } from './acting'
import { onAt, type Scene, SLACK, scenesOf } from './scenes'

/** What would come after its scene does so before its end, by so many seconds. */
const MOMENT = 0.05

/** Words, or a run of moves. */
export type Told = Pick<Clip, 'start' | 'dur' | 'over'>

/** A scene as it was before the change. All that is in it has its time from then until the boxes are laid out. */
export interface Box extends Scene {
  /** The scene that it is now, by its place in the film; -1 when its pictures are gone. */
  now: number
  /** When it begins now. */
  opens: number
  words: Clip[]
  /** When its last recorded move is over. */
  acted: number
}

interface Landing {
  /** A sound that the change puts somewhere else. */
  moved?: Clip
  /** Moves that will be recorded into the film: they get room in their scene, and hear when they begin now. */
  run?: Told
}

export function retime(movie: Movie, change: () => void, { moved, run }: Landing = {}) {
  const { flipSeconds } = movie
  const then = scenesOf(movie)
  const homes = new Map(movie.clips.map(clip => [clip, then.indexOf(onAt(then, clip.start))]))
  change()

  const boxes = boxesOf(movie, then)
  for (const clip of movie.clips.filter(({ track }) => track === 'voice')) {
    const home = boxes[homes.get(clip) ?? -1]
    const box = home && clip !== moved ? home : onAt(boxes, clip.start)
    if (box !== home) clip.over = isOverFilm(clip, boxes, flipSeconds)
    box.words.push(clip)
  }
  const stage = run && onAt(boxes, run.start)
  if (stage) {
    run.over = isOverFilm(run, boxes, flipSeconds)
    if (!run.over) stage.acted = Math.max(stage.acted, run.start + run.dur)
  }

  throwAway(movie, boxes)
  layOut(movie, boxes)
  const scenes = scenesOf(movie)
  const due = dueIn(boxes, scenes)
  for (const clip of movie.clips.filter(({ track }) => track === 'sfx')) clip.start = due(clip.start)
  moveActors(movie.actors, { boxes, scenes, due })
  for (const { words, opens, from } of boxes)
    for (const one of words) one.start = Math.max(0, one.start + opens - from)
  if (stage) run.start += stage.opens - stage.from
}

/** What outlasts the next scene as well is told over the film, and no picture waits for it. */
export function isOverFilm({ start, dur }: Told, scenes: readonly Scene[], end: number): true | undefined {
  const next = scenes[scenes.indexOf(onAt(scenes, start)) + 1]
  return (next && start + dur > Math.min(next.to, end) + SLACK) || undefined
}

/** The scenes that there were. One that has been parted is where most pictures on its background are. */
function boxesOf(movie: Movie, then: readonly Scene[]): Box[] {
  const places = new Map<Frame, number>()
  for (const [i, { pictures }] of scenesOf(movie).entries()) {
    for (const { frame } of pictures) places.set(frame, i)
  }
  return then.map(scene => {
    const pictures = scene.pictures.filter(({ frame }) => places.has(frame))
    const stayed = pictures.filter(({ frame }) => frame.bgId === scene.bgId)
    const left = (stayed.length ? stayed : pictures)
      .map(({ frame }) => places.get(frame)!)
      .sort((a, b) => a - b)
    const now = left[(left.length - 1) >> 1] ?? -1
    const acted = Math.max(scene.from, ...movie.actors.map(({ track }) => lastMoveIn(scene, track)))
    return { ...scene, now, opens: 0, words: [], acted }
  })
}

/** Throws away the sounds of scenes that are gone. Words over the film begin with what comes next. */
function throwAway(movie: Movie, boxes: readonly Box[]) {
  for (const [i, { now, words }] of boxes.entries()) {
    const next = boxes.slice(i).find(({ now }) => now >= 0)
    if (now >= 0 || !next) continue
    next.words.push(...words.filter(({ over }) => over).map(one => Object.assign(one, { start: next.from })))
  }
  const left = boxes.filter(({ now }) => now >= 0)
  movie.clips = movie.clips.filter(clip => {
    if (clip.track === 'voice') return left.some(({ words }) => words.includes(clip))
    return clip.track === 'music' || left.includes(onAt(boxes, clip.start))
  })
}

/** Lays the scenes end to end. Each lasts until it has been shown, told and acted; the last one goes on by itself. */
function layOut(movie: Movie, boxes: readonly Box[]) {
  const scenes = scenesOf(movie)
  let tick = 0
  let silentFrom = 0
  for (const [i, { pictures }] of scenes.entries()) {
    const from = tick / movie.fps
    let end = from
    for (const box of boxes.filter(({ now }) => now === i)) {
      // One that has been joined to another comes after what goes on there.
      box.opens = end
      const by = end - box.from
      end = box.acted + by
      for (const { start, dur, over } of box.words) {
        silentFrom = Math.max(silentFrom, start + dur + by)
        if (!over) end = Math.max(end, start + dur + by)
      }
    }
    // Whoever has words of their own in the next scene is heard.
    if (boxes.some(({ now, words }) => now === i + 1 && words.length)) end = Math.max(end, silentFrom)

    const shown = pictures.reduce((sum, { frame }) => sum + frame.hold, 0)
    const rest = Math.max(0, Math.ceil((end - from - SLACK) * movie.fps) - shown)
    for (const { frame } of pictures) frame.rest = 0
    if (i < scenes.length - 1) pictures[pictures.length - 1].frame.rest = rest
    tick += shown + rest
  }
}

/**
 * Tells when something is due that belongs to a picture, as effects and pins do. While the pictures go round, or when its
 * own is gone, it keeps its distance from the scene's opening.
 */
function dueIn(boxes: readonly Box[], scenes: readonly Scene[]) {
  const shows = new Map(
    scenes.flatMap(({ pictures, to }) => pictures.map(({ frame, from }) => [frame, { from, end: to }])),
  )
  return (t: number) => {
    const box = onAt(boxes, t)
    const { frame, from, to } = onAt(box.pictures, t)
    const picture = t < to - SLACK ? shows.get(frame) : undefined
    const wanted = picture ? picture.from + t - from : box.opens + t - box.from
    const end = picture?.end ?? scenes[box.now].to
    return Math.max(0, wanted < end - SLACK ? wanted : end - MOMENT)
  }
}
