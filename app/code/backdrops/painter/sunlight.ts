// Where a picture's light comes from. Shared scenery is drawn as it looks with the light on the left, and
// mirrors its light and shade where the sun stands on the right.
import type { Ctx } from '../../core/canvas'
import { W } from '../../core/config'

const sunOnRight = new WeakSet<Ctx>()

/** Remembers the sun that is painted. A small one is seen through a window or painted on a cloth, and lights nothing. */
export function rememberSun(ctx: Ctx, x: number, radius: number) {
  if (radius >= 36 && x > 0.6 * W) sunOnRight.add(ctx)
}

/** A new picture begins with the light on the left, and a layer with that of the picture it belongs to. */
export function lightLike(ctx: Ctx, picture?: Ctx) {
  if (picture && sunOnRight.has(picture)) sunOnRight.add(ctx)
  else sunOnRight.delete(ctx)
}

/** To which side the light falls, also in a drawing that is mirrored: 1 to the right, from a sun on the left. */
export function lightFalls(ctx: Ctx): 1 | -1 {
  const mirrored = ctx.getTransform().a < 0
  return sunOnRight.has(ctx) === mirrored ? 1 : -1
}

/** Runs a drawing that is lit from the left, mirrored at x if the light comes from the right. */
export function towardsSun(ctx: Ctx, x: number, draw: () => void) {
  if (lightFalls(ctx) > 0) return draw()
  ctx.save()
  ctx.translate(2 * x, 0)
  ctx.scale(-1, 1)
  draw()
  ctx.restore()
}
