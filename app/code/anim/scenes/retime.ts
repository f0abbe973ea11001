// Makes a change to a film and lays its scenes end to end again. A scene is a box: what begins in it stays in it and goes
// where it goes, and it lasts until its words and moves are over and all in it has begun.
import { longest } from '../../audio/clips'
import type { Frame, Movie } from '../../model/movie'
import type { Clip } from '../../model/records'
import { lastMoveIn, moveActors } from './acting'
import { onAt, type Scene, SLACK, scenesOf } from './scenes'

/** A scene goes on this long after its last effect or pin has begun, or that would lie in the next one. */
const BEGINS = 1.5 * SLACK

/** Words, or a run of moves. */
export type Told = Pick<Clip, 'start' | 'dur' | 'over'>

/** Where something is now: in which scene, -1 when it is gone, and how long after that has opened. */
export interface Place {
  scene: number
  after: number
}

/** A scene as it was before the change. All that is in it has its time from then until the boxes are laid out. */
export interface Box extends Scene, Place {
  words: Clip[]
  /** When its last recorded move is over. */
  acted: number
}

interface Landing {
  /** A sound that the change puts somewhere else, or makes longer or shorter. */
  moved?: Clip
  /** Moves that will be recorded into the film: they get room in their scene, and hear when they begin now. */
  run?: Told
}

export function retime(movie: Movie, change: () => void, { moved, run }: Landing = {}) {
  const { flipSeconds, fps } = movie
  const then = scenesOf(movie)
  const homes = new Map(movie.clips.map(clip => [clip, then.indexOf(onAt(then, clip.start))]))
  const end = endWithoutMusic(movie)
  change()

  for (const frame of movie.frames) frame.rest = 0
  const places = placesOf(movie)
  const boxes = boxesOf(movie, then, places)
  for (const clip of movie.clips.filter(({ track }) => track === 'voice')) {
    const home = boxes[homes.get(clip) ?? -1]
    const box = home && clip !== moved ? home : onAt(boxes, clip.start)
    if (box !== home || clip === moved) clip.over = isOverFilm(clip, boxes, flipSeconds)
    box.words.push(clip)
  }
  const stage = run && onAt(boxes, run.start)
  if (stage) {
    run.over = isOverFilm(run, boxes, flipSeconds)
    if (!run.over) stage.acted = Math.max(stage.acted, run.start + run.dur)
  }

  throwAway(movie, boxes)
  const cues = cuesIn(boxes, places, fps / movie.fps)
  layOut(movie, boxes, cues)
  const scenes = scenesOf(movie)
  const timeOf = ({ scene, after }: Place) => scenes[scene].from + after
  for (const clip of movie.clips.filter(({ track }) => track === 'sfx'))
    clip.start = timeOf(cues.effect(clip.start))
  moveActors(movie, { boxes, scenes, timeOf, pin: cues.pin })
  for (const box of boxes.filter(({ scene }) => scene >= 0))
    for (const one of box.words) one.start = Math.max(0, one.start + timeOf(box) - box.from)
  if (stage) run.start += timeOf(stage) - stage.from
  endMusic(movie, end)
}

/** What outlasts the next scene as well is told over the film, and no picture waits for it. */
export function isOverFilm({ start, dur }: Told, scenes: readonly Scene[], end: number): true | undefined {
  const next = scenes[scenes.indexOf(onAt(scenes, start)) + 1]
  return (next && start + dur > Math.min(next.to, end) + SLACK) || undefined
}

function placesOf(movie: Movie): ReadonlyMap<Frame, Place> {
  const placeIn = (scene: number, from: number) => (picture: Scene['pictures'][number]) =>
    [picture.frame, { scene, after: picture.from - from }] as const
  return new Map(scenesOf(movie).flatMap(({ from, pictures }, i) => pictures.map(placeIn(i, from))))
}

/** The scenes that there were. One that has been parted is where most of its pictures are. */
function boxesOf(movie: Movie, then: readonly Scene[], places: ReadonlyMap<Frame, Place>): Box[] {
  return then.map(was => {
    const left = was.pictures.flatMap(({ frame }) => places.get(frame)?.scene ?? []).sort((a, b) => a - b)
    const scene = left[(left.length - 1) >> 1] ?? -1
    const acted = Math.max(was.from, ...movie.actors.map(({ track }) => lastMoveIn(was, track)))
    return { ...was, scene, after: 0, words: [], acted }
  })
}

/** Throws away the sounds of scenes that are gone. Words over the film begin with what comes next. */
function throwAway(movie: Movie, boxes: readonly Box[]) {
  for (const [i, { scene, words }] of boxes.entries()) {
    const next = boxes.slice(i).find(({ scene }) => scene >= 0)
    if (scene >= 0 || !next) continue
    next.words.push(...words.filter(({ over }) => over).map(one => Object.assign(one, { start: next.from })))
  }
  const left = boxes.filter(({ scene }) => scene >= 0)
  movie.clips = movie.clips.filter(clip => {
    if (clip.track === 'voice') return left.some(({ words }) => words.includes(clip))
    return clip.track === 'music' || left.includes(onAt(boxes, clip.start))
  })
}

/** Tells where effects and pins are now that were there then. At another speed, a silent scene changes its pace. */
function cuesIn(boxes: readonly Box[], places: ReadonlyMap<Frame, Place>, pace: number) {
  const isTold = ({ from, words, acted }: Box) => words.length > 0 || acted > from
  const later = ({ scene, after }: Place, seconds: number, box: Box): Place => ({
    scene,
    after: after + seconds * (isTold(box) ? 1 : pace),
  })
  /** Nothing where the pictures go round, or when this one is gone. */
  const onPicture = (t: number, box: Box) => {
    const { frame, from, to } = onAt(box.pictures, t)
    const place = t < to - SLACK && places.get(frame)
    // Tracks round their times, and what is pinned to a picture holds from its very beginning.
    return place && later(place, Math.abs(t - from) < 2 * SLACK ? 0 : t - from, box)
  }

  return {
    /** Where somebody speaks or moves, effects keep to that, and else to their picture. */
    effect(t: number): Place {
      const box = onAt(boxes, t)
      return (!isTold(box) && onPicture(t, box)) || later(box, t - box.from, box)
    },
    /** Pins keep to their picture, or to the next one that is left. */
    pin(t: number): Place | undefined {
      const box = onAt(boxes, t)
      if (box.scene < 0) return undefined
      if (t > box.pictures[box.pictures.length - 1].to - SLACK) return later(box, t - box.from, box)
      const next = box.pictures.find(({ frame, to }) => t < to - SLACK && places.has(frame))
      return onPicture(t, box) || (next && places.get(next.frame))
    },
  }
}

/** Lays the scenes end to end. The last one goes on by itself. */
function layOut(movie: Movie, boxes: readonly Box[], cues: ReturnType<typeof cuesIn>) {
  const scenes = scenesOf(movie)
  const ends = scenes.map(() => 0)
  for (const box of boxes.filter(({ scene }) => scene >= 0)) {
    const { scene, from, acted, words } = box
    // Whoever has words of their own in the next scene is heard.
    const isAnswered = boxes.some(next => next.scene === scene + 1 && next.words.length)
    if (isAnswered) for (const one of words) one.over = undefined
    const told = words.filter(({ over }) => !over).map(({ start, dur }) => start + dur)
    box.after = ends[scene]
    ends[scene] += Math.max(acted, ...told) - from
  }

  const effects = movie.clips.filter(({ track }) => track === 'sfx').map(({ start }) => cues.effect(start))
  const pins = movie.actors.flatMap(({ track }) => track.flatMap(({ k, t }) => (k && cues.pin(t)) || []))
  for (const { scene, after } of [...effects, ...pins]) ends[scene] = Math.max(ends[scene], after + BEGINS)

  for (const [i, { pictures }] of scenes.slice(0, -1).entries()) {
    const shown = pictures.reduce((sum, { frame }) => sum + frame.hold, 0)
    pictures[pictures.length - 1].frame.rest = Math.max(0, Math.ceil((ends[i] - SLACK) * movie.fps) - shown)
  }
}

/** Music that has ended with the film still does, if its sound is long enough. A lone picture lasts for as long as that. */
function endMusic(movie: Movie, before: number) {
  if (movie.frames.length === 1) return
  const by = endWithoutMusic(movie) - before
  for (const clip of movie.clips.filter(({ track }) => track === 'music')) {
    const isLast = Math.abs(clip.start + clip.dur - before) < 1 / movie.fps
    if (isLast && clip.dur + by > 0) clip.dur = Math.min(clip.dur + by, longest(clip))
  }
}

function endWithoutMusic({ clips, flipSeconds, actorsEnd }: Movie) {
  const heard = clips.filter(({ track }) => track !== 'music').map(({ start, dur }) => start + dur)
  return Math.max(flipSeconds, actorsEnd, ...heard)
}
