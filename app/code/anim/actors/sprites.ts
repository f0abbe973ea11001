// The pictures of the cast.
import type { Actor } from '../../model/records'
import { getSprite, type Sprite } from '../../stickers/sprites'

/**
 * Each actor keeps the looks that it has struck. A large cast has more of them than the stickers' own cache
 * holds, and would have to be drawn anew at every step it dances.
 */
const wardrobes = new WeakMap<Actor, Map<string, Sprite>>()

/** The actor's picture, plain or in a look that it can strike; null when its sticker can't be drawn. */
export function spriteOf(actor: Actor, look = ''): Sprite | null {
  let wardrobe = wardrobes.get(actor)
  if (!wardrobe) wardrobes.set(actor, (wardrobe = new Map()))
  const known = wardrobe.get(look)
  if (known) return known
  const sprite = getSprite(actor.kind, actor.ref, look)
  if (sprite) wardrobe.set(look, sprite)
  return sprite
}
