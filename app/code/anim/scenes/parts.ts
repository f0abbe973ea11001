// How a film is parted when it changes. Each part goes with its first picture: whoever runs on a picture does so as before,
// whatever has become of the others.
import type { Frame } from '../../model/movie'
import type { Actor, TrackSample } from '../../model/records'
import { indexAt, isStill, openWith, stageAt } from '../actors/tracks'
import type { Parcel } from './retime'
import { MOMENT, type Picture, type SceneTime, SLACK, type Stretch } from './scenes'

/** A part of the film as it was, and where it is now. */
export interface Part extends Stretch, SceneTime {
  /** How fast time goes in it now. */
  pace: number
  /** Whether its picture has another one beside it now. */
  isNew?: boolean
}

/** Where something in it is now that began then. */
export function placeIn({ from, to, scene, after, pace }: Part, t: number): SceneTime {
  return { scene, after: after + Math.min((t - from) * pace, Math.max(0, (to - from) * pace - MOMENT)) }
}

/** What a track has between these moments. */
export const samplesIn = (track: readonly TrackSample[], from: number, to: number) =>
  track.slice(indexAt(track, from - MOMENT) + 1, indexAt(track, to - MOMENT) + 1)

/** Whether a recorded move is under way. */
export function isMoving(track: readonly TrackSample[], t: number) {
  const i = indexAt(track, t)
  return i >= 0 && i < track.length - 1 && !isStill(track[i], track[i + 1], false)
}

/** Parts a run that goes on over that moment. */
export function partAt(actor: Actor, t: number) {
  if (!isMoving(actor.track, t - MOMENT)) return
  for (const at of [t - MOMENT, t]) actor.track = openWith(actor, at, stageAt(actor, at), at === t, false)
}

/**
 * The parts of a track in a scene. It is parted where pictures have others beside them now, or more time, unless it runs on there. At
 * another speed, it stays whole until its last run is over.
 */
export function partsIn(parcel: Parcel, track: TrackSample[], left: Map<Frame, Picture>, isPaced: boolean) {
  const { pictures, to, pace, end } = parcel
  /** When the last move between these moments is over. */
  const latest = (from: number, to: number) => samplesIn(track, from, to).findLast(one => !one.k)?.t ?? 0
  const rows = pictures.map(was => {
    const now = left.get(was.frame) ?? { ...was, scene: -1, beside: [] }
    return { from: was.from, now, isNew: was.beside.some((one, i) => one !== now.beside[i]) }
  })
  // What goes on after the last picture does so behind the last that is there now.
  const last = pictures[pictures.length - 1]
  if (end && end.frame !== last.frame) {
    const now = { ...end, after: end.after + end.end - end.from, from: end.end }
    rows.push({ from: last.end, now, isNew: latest(last.end, to) > 0 })
  }

  const parts: Part[] = []
  for (const [i, { from, now, isNew }] of rows.entries()) {
    const [part, before] = [parts[parts.length - 1], rows[i - 1]]
    if (part && before.now.to === now.from && before.now.scene === now.scene) {
      const length = now.after - part.after
      if (!isNew && Math.abs(length - (from - part.from) * pace) < SLACK) continue
      const until = latest(part.from, isPaced ? to : from) + MOMENT
      const ran = (until - part.from) * pace
      // A run goes on over the end of what is shorter now.
      if (isMoving(track, from - MOMENT) || until > from + MOMENT || ran > length + MOMENT) continue
      // Places behind it share the time that is left.
      const opened = Math.min((before.from - part.from) * pace, before.now.after - part.after)
      const rest = { from: until, after: part.after + ran, pace: (length - ran) / (from - until) }
      if (opened && opened < ran && samplesIn(track, until, from).length) parts.push({ ...part, ...rest })
    }
    parts.push({ ...now, from, to, pace, isNew })
  }
  return parts.map((part, i) => ({ ...part, to: parts[i + 1]?.from ?? to }))
}
