// The pose in which an actor is drawn: its track or the take that is being recorded, and on top of that its
// dance and look.
import type { Actor, TrackSample } from '../../model/records'
import { hasLook, joinLooks } from '../../stickers/sprites'
import { blendMoves, type DanceMove, danceMove, turnsBetween } from '../dances'
import { spriteOf } from './sprites'
import { type Pose, stateAt, trackPose } from './tracks'

/** A recording in progress. The actor itself stays as it was until the take ends. */
export interface Take {
  actor: Actor
  /** Where the child holds the actor now. */
  pose: Pose
  samples: TrackSample[]
  look: string
  dance: string
}

/** A dance or a look that is tried out on the stage without changing the movie. */
export interface Preview {
  id: string
  dance?: string
  look?: string
  /** The page's clock in ms. */
  start: number
}

/** What shows on the stage only, for one actor each. */
export const live: { take: Take | null; preview: Preview | null } = { take: null, preview: null }

/** How long one dance takes to melt into the next, in seconds. */
const DANCE_BLEND = 0.18

/** Where the actor is at a moment, before any dancing. */
export function basePose(actor: Actor, t: number): Pose {
  const { x, y, s, r, f } = live.take?.actor === actor ? live.take.pose : trackPose(actor, t)
  return { x, y, s, r, f }
}

export interface DrawnPose {
  x: number
  y: number
  /** Stretch across (negative for a mirrored actor) and down. */
  sx: number
  sy: number
  r: number
  look: string
}

/** Where and how the actor is drawn. Only the stage is `live`, and shows what is being tried out. */
export function fullPose(actor: Actor, t: number, bpm: number, isLive = false): DrawnPose {
  const base = basePose(actor, t)
  const plain = spriteOf(actor)
  const tall = plain ? plain.h * base.s : 200
  const now = stateAt(actor, t)
  const tried = isLive && live.preview?.id === actor.id ? live.preview : null

  const move = tried?.dance
    ? danceMove(tried.dance, (performance.now() - tried.start) / 1000, bpm, tall)
    : moveAt(now, t, bpm, tall, base.f)
  const way = move.faced && base.f ? -1 : 1
  const sx = base.s * move.kx
  return {
    x: base.x + move.dx * way,
    y: base.y + move.dy,
    sx: !base.f === !move.flip ? sx : -sx,
    sy: base.s * move.ky,
    r: base.r + move.dr * way,
    // A look that is tried out shows also on an actor whose dance has looks of its own.
    look: tried?.look ?? lookInDance(actor, now.look, move.look),
  }
}

/** Looks whose faces stay on the way: who is sad walks sadly, and who is afraid runs in fear. */
const FEELING = /^(happy|sad|angry|surprised|scared)\b|aside/
/** The looks of dances that show a feeling themselves. */
const MOODS = ['cheer', 'happy', 'sleep']

/** A dance's look takes the place of the actor's own, but for the face. Talking moves nothing but the mouth. */
function lookInDance({ kind, ref }: Actor, own: string, danced: string | null): string {
  if (danced === null) return own
  const joined = joinLooks(own, danced)
  const keepsFace = danced === 'talk' || (FEELING.test(own) && !MOODS.includes(danced))
  if (keepsFace && hasLook(kind, ref, joined)) return joined
  return hasLook(kind, ref, danced) ? danced : own
}

/** The dance in force, melting out of the one before it. */
function moveAt(
  { dance, before, since }: ReturnType<typeof stateAt>,
  t: number,
  bpm: number,
  tall: number,
  flipped: boolean,
): DanceMove {
  const to = danceMove(dance, t, bpm, tall)
  const u = Math.max(0, t - since) / DANCE_BLEND
  if (before === null || u >= 1) return to
  const from = danceMove(before, t, bpm, tall)
  const turns = turnsBetween(danceMove(before, since, bpm, tall), danceMove(dance, since, bpm, tall))
  return blendMoves(unfaced(from, flipped), unfaced(to, flipped), u, turns)
}

/** The move as an actor that faces this way makes it: halfway through a blend no side may change. */
function unfaced(move: DanceMove, flipped: boolean): DanceMove {
  return move.faced && flipped
    ? { ...move, dx: -move.dx, dr: -move.dr, faced: false }
    : { ...move, faced: false }
}
