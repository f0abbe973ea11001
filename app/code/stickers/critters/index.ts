// Animals as they really look, each drawn from a record of settings by one of five body plans. Loading this
// registers every species and the sticker kind 'critter', and makes the Animals tab of the sticker book.
import { kindGroup, type StickerGroup } from '../groups'
import { pen } from '../kit'
import { registerKind } from '../sprites'
import { EMOJI_ANIMALS } from './emoji'
import { SHEET_H, SHEET_W } from './kit'
import { type CritterSpec, planOf } from './plans'
import { SPECIES } from './species'

const CRITTERS = new Map<string, CritterSpec>()

export const critterById = (id: string | number) => CRITTERS.get(String(id)) ?? null

function group(title: string, list: readonly CritterSpec[]): StickerGroup {
  for (const spec of list) CRITTERS.set(spec.id, spec)
  return kindGroup(title, 'critter', list.map(spec => [spec.id, spec.name]))
}

export const ANIMAL_GROUPS = [...SPECIES.map(([title, list]) => group(title, list)), EMOJI_ANIMALS]

registerKind('critter', {
  w: SHEET_W,
  h: SHEET_H,
  draw(ctx, ref, look) {
    const spec = critterById(ref)
    if (!spec) return false
    planOf(spec).draw(pen(ctx), spec, look)
    return true
  },
  looks(ref) {
    const spec = critterById(ref)
    return spec && planOf(spec).looks(spec)
  },
  name: ref => critterById(ref)?.name,
})
