// What actors do in each scene. A track runs through the whole film: it is parted where something has changed, and joined again so
// that every picture shows them as before.
import type { Actor } from '../../model/records'
import { placeAway } from '../actors/entrance'
import { isPinned, openWith, roundTime, stageAt } from '../actors/tracks'
import { type Part, partAt, placeIn, samplesIn } from './parts'
import type { Parcel } from './retime'
import { MOMENT, type Scene, type SceneTime } from './scenes'

/** Moves what an actor does to where its parts of the film are now. */
export function moveActor(actor: Actor, parts: Part[], then: readonly Parcel[], scenes: readonly Scene[]) {
  const timeOf = ({ scene, after }: SceneTime) => roundTime(scenes[scene].from + after)
  const isThere = (one: Part) => !one.isNew && one.pace === 1 && timeOf(one) === roundTime(one.from)
  const opened = scenes.findIndex((_, i) => parts.every(({ scene }) => scene !== i))
  if (opened < 0 && parts.every(isThere)) return
  for (const { from } of parts) partAt(actor, from)
  const was = { ...actor }
  const left = parts.filter(({ scene }) => scene >= 0).sort((a, b) => timeOf(a) - timeOf(b))
  const moved = left.flatMap(part =>
    samplesIn(was.track, part.from, part.to).map(one => ({ ...one, t: timeOf(placeIn(part, one.t)) })),
  )
  actor.track = moved.sort((a, b) => a.t - b.t)

  // A new scene opens as the one before has left it, or it waits if it came on only for that.
  const before = opened > 0 && then.findLast(({ scene }) => scene === opened - 1)
  const pose = before && placeAway(was, before)
  if (pose) actor.track = openWith(actor, scenes[opened].from, { pose })
  // A scene opens as before, whatever the one in front of it has become.
  const openings = left.filter(({ isNew, after }, i) => isNew || (!after && left[i - 1]?.isNew))
  // Twice, since a place may set whoever glides moving on the pictures before it.
  for (const part of actor.glide ? [...openings, ...openings] : openings) {
    const t = timeOf(part)
    // A jump that has opened something else there goes: where one is still needed, it is made anew.
    const isOld = !actor.glide || then.some(({ from }) => from === part.from)
    const track = actor.track.filter((one, i) => !(isOld && i && one.cut && Math.abs(one.t - t) < MOMENT))
    const jumps = !actor.glide || !part.after
    actor.track = openWith({ ...actor, track }, t, stageAt(was, part.from), jumps, isPinned(was, part.from))
  }
}
