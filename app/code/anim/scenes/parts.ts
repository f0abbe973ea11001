// Where a scene is parted. What goes on during a part goes with it: whoever runs on a picture does so as before, whatever has
// become of the others.
import type { Frame, Movie } from '../../model/movie'
import { indexAt } from '../actors/tracks'
import { actIn, isMoving } from './acting'
import type { Parcel } from './retime'
import { LATE, MOMENT, onAt, type Picture, SLACK } from './scenes'

/**
 * Parts scenes where their pictures have others beside them now, and where nobody runs on. One stays whole if somebody speaks
 * in it, or if it would tear a run under which its pictures go round.
 */
export function partScenes(
  { actors, clips, fps }: Movie,
  parcels: readonly Parcel[],
  now: ReadonlyMap<Frame, Picture>,
  fpsThen: number,
) {
  const isBeside = (a: Picture, b: Picture) => now.get(a.frame)?.to === now.get(b.frame)?.from
  const voices = clips.filter(({ track }) => track === 'voice')
  const whole = new Set(voices.map(({ start }) => onAt(parcels, start).scene))
  for (const parcel of parcels.filter(({ scene }) => !whole.has(scene))) {
    const { bgId, scene, pictures, to } = parcel
    const runs = actors.map(({ track }) => actIn(parcel, track)).filter(({ moves }) => moves.length)
    const firsts = [pictures[0]]
    /** Whether somebody who runs until then outlasts that picture, as it was or as it is now. */
    const isLate = (until: number, { frame, to: end }: Picture, slack = SLACK) => {
      const first = firsts[firsts.length - 1]
      const [opens, place] = [now.get(first.frame), now.get(frame)]
      const last = Math.max(0, ...runs.map(({ moves }) => moves[indexAt(moves, until - MOMENT)]?.t ?? 0))
      const by = opens && place ? opens.from - first.from + end - place.to : 0
      return last + Math.max(0, by) > end + slack
    }
    const last = pictures[pictures.length - 1]
    // What went on after the last picture is over where another one has come behind that.
    const isFollowed = parcels.some(
      one => one.bgId === bgId && one.pictures.some(next => isBeside(last, next)),
    )
    let isTorn = isFollowed
    for (const [i, next] of pictures.slice(1).entries()) {
      const isOver = isLate(next.from, pictures[i])
      const goesOn = isOver || runs.some(({ all }) => isMoving(all, next.from - MOMENT))
      if (goesOn && isBeside(pictures[i], next)) continue
      if (isOver) whole.add(scene)
      isTorn ||= goesOn
      firsts.push(next)
    }
    if (isTorn && isLate(to, last, LATE)) whole.add(scene)

    const gone = { scene: -1, after: 0 }
    const parts = firsts.map(({ frame, from }) => ({ ...gone, ...now.get(frame), from }))
    if (isFollowed) parts.push({ ...gone, from: Math.min(last.to, last.from + last.frame.hold / fps) })
    parcel.parts = parts.map((part, i) => ({ ...parcel, ...part, to: parts[i + 1]?.from ?? to }))
  }
  // Where one scene is whole, all that comes there is.
  for (let size = -1; size < whole.size; ) {
    size = whole.size
    for (const { scene, parts } of parcels)
      if (parts.some(one => one.scene >= 0 && whole.has(one.scene))) whole.add(scene)
  }
  for (const parcel of parcels) if (fps !== fpsThen || whole.has(parcel.scene)) parcel.parts = [parcel]
}
