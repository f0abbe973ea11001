// Where a scene is parted. What goes on during a part goes with it: whoever runs on a picture does so as before, whatever has
// become of the others.
import type { Frame, Movie } from '../../model/movie'
import { isMoving, lastMoves } from './acting'
import type { Parcel } from './retime'
import { MOMENT, type Picture, SLACK } from './scenes'

/**
 * Parts scenes where their pictures have others beside them now, or more time, unless somebody runs on there. One whose pictures
 * all go round under a run stays whole, and so does everything at another speed.
 */
export function partScenes(
  { actors, fps }: Movie,
  parcels: readonly Parcel[],
  now: ReadonlyMap<Frame, Picture>,
  fpsThen: number,
) {
  const known = new Set(parcels.flatMap(({ pictures }) => pictures.map(({ frame }) => frame)))
  const left = [...now.values()].filter(({ frame }) => known.has(frame))
  for (const parcel of parcels) {
    const { pictures, scene, to } = parcel
    const rows = pictures.map(one => ({ ...one, scene: -1, ...now.get(one.frame), then: one.from }))
    const after = Math.min(...rows.flatMap(row => (row.scene === scene ? row.after : [])))
    parcel.parts = [{ ...parcel, after }]
    const last = pictures[pictures.length - 1]
    const late = Math.max(0, ...lastMoves(actors, parcel)) - last.to
    if (fps !== fpsThen || late > last.to - parcel.from) continue

    // What goes on after the last picture does so behind the last that is there now.
    const end = left.findLast(one => one.scene === scene)
    if (end && late > 0 && end.frame !== last.frame)
      rows.push({ ...end, after: end.after + end.to - end.from, from: end.to, then: last.to })
    const firsts = [rows[0]]
    for (const [i, row] of rows.slice(1).entries()) {
      const [first, before, { then }] = [firsts[firsts.length - 1], rows[i], row]
      const isBeside = before.to === row.from && before.scene === row.scene
      const longer = before.to - first.from - (then - first.then)
      const isSame = Math.abs(longer) < SLACK || actors.some(({ track }) => isMoving(track, then - MOMENT))
      // A run goes on over the end of what is shorter now.
      const isOver = (t: number) => t > then + longer + SLACK
      if (!(isBeside && isSame) && !lastMoves(actors, { from: first.then, to: then }).some(isOver))
        firsts.push(row)
    }
    parcel.parts = firsts.map(({ scene, after, then }, i) => {
      return { ...parcel, scene, after, from: then, to: firsts[i + 1]?.then ?? to }
    })
  }
}
