// Which actor a small hand means.
import { fullPose, type Pose, spriteOf } from '../../anim/actors'
import { beatAt } from '../../anim/beat'
import { danceTime } from '../../anim/player'
import { state } from '../../core/state'
import type { Actor } from '../../model/records'

/** How far a hand may miss an actor and its handle, and how far it slips while it only picks one, in stage pixels. */
export const SLACK = 8

export interface Place {
  x: number
  y: number
}

/** The point as seen from the middle of an actor that stands upright. */
function toLocal({ x, y, r }: Pick<Pose, 'x' | 'y' | 'r'>, p: Place): Place {
  const [dx, dy, cos, sin] = [p.x - x, p.y - y, Math.cos(r), Math.sin(r)]
  return { x: dx * cos + dy * sin, y: dy * cos - dx * sin }
}

/** The front-most actor under a point, dancing as it does. */
export function actorAt(p: Place): Actor | null {
  const { movie } = state
  if (!movie) return null
  const t = danceTime()
  const beat = beatAt(movie, t)
  const isHit = (actor: Actor) => {
    const sprite = spriteOf(actor)
    if (!sprite) return false
    const pose = fullPose(actor, t, beat, true)
    const { x, y } = toLocal(pose, p)
    return (
      Math.abs(x) <= (sprite.w * Math.abs(pose.sx)) / 2 + SLACK &&
      Math.abs(y) <= (sprite.h * Math.abs(pose.sy)) / 2 + SLACK
    )
  }
  return movie.actors.findLast(isHit) ?? null
}
