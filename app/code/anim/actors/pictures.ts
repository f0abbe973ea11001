// Draws actors: die-cut stickers in the pose of a moment.
import { H, W } from '../../core/config'
import type { Ctx } from '../../core/util'
import type { Movie } from '../../model/movie'
import type { Actor } from '../../model/records'
import { getSprite, sticker } from '../../stickers/sprites'
import { basePose, fullPose } from './poses'

/** How long an actor takes to pop onto the stage, in ms. */
const POP = 480

/**
 * Draws an actor on a context whose unit is a stage pixel. `now` is the page's clock, or 0 for a picture of
 * the movie, in which nothing pops. True while the actor is still popping.
 */
export function drawActor(ctx: Ctx, actor: Actor, t: number, bpm: number, now: number, isLive = false) {
  const { kind, ref } = actor
  const plain = getSprite(kind, ref)
  if (!plain) return false
  const { x, y, sx, sy, r, look } = fullPose(actor, t, bpm, isLive)
  const sprite = (look && getSprite(kind, ref, look)) || plain
  const pop = now ? popSize(actor, now) : 1
  const { canvas, margin } = sticker(sprite)

  ctx.save()
  ctx.translate(x, y)
  ctx.rotate(r)
  ctx.scale(sx * pop, sy * pop)
  ctx.drawImage(canvas, sprite.dx - sprite.w / 2 - margin, sprite.dy - sprite.h / 2 - margin)
  ctx.restore()
  return actor._born !== undefined && now !== 0
}

/** The size of an actor that was put into the movie a moment ago: from nothing, past its own, and back. */
function popSize(actor: Actor, now: number): number {
  if (actor._born === undefined) return 1
  const age = Math.max(0, now - actor._born) / POP
  if (age < 1) return 1 - (1 - age) ** 3 * Math.cos(9 * age)
  delete actor._born
  return 1
}

/** Whether the actor is nowhere near the picture, however it dances. */
export function outOfSight(actor: Actor, t: number): boolean {
  const sprite = getSprite(actor.kind, actor.ref)
  if (!sprite) return true
  const { x, y, s } = basePose(actor, t)
  const reach = Math.max(sprite.w, sprite.h) * Math.abs(s) * 0.75 + 140
  return x + reach < 0 || x - reach > W || y + reach < 0 || y - reach > H
}

/** Draws the movie's actors as every picture of the movie shows them. */
export function renderActors(ctx: Ctx, movie: Movie, t: number) {
  for (const actor of movie.actors) {
    if (!outOfSight(actor, t)) drawActor(ctx, actor, t, movie.bpm, 0)
  }
}
