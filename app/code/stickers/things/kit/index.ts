// The shelf of things: props and scenery that actors hold, sit on, hide behind or stand beside. Packs put
// their things on it while they load, and draw them with what this module passes on.
import { type Pen, pen } from '../../kit'
import { kindGroup, type StickerGroup } from '../../groups'
import { registerKind } from '../../sprites'
import { H, W } from './sheet'

export * from './shapes'
export * from './sheet'

export interface ThingEntry {
  name?: string
  /** Paints the thing on its sheet: '' asks for the plain picture, else it is one of `looks`. */
  draw: (g: Pen, look: string) => void
  looks?: readonly string[]
  /** Labels for looks whose id doesn't say it. */
  lookNames?: Readonly<Record<string, string>>
  /** Full of holes: its sticker gets a thin edge. */
  lacy?: boolean
}

export type ThingCategory = 'food' | 'stuff' | 'places'

const things = new Map<string, ThingEntry>()

/** The ids under each heading, both in the order they first came. */
const shelves: Record<ThingCategory, Map<string, string[]>> = {
  food: new Map(),
  stuff: new Map(),
  places: new Map(),
}

/**
 * Puts a table of things under a heading of the sticker book. An id means one thing for ever: brought
 * again, it gets the new picture and keeps its first place.
 */
export function addThings(category: ThingCategory, heading: string, table: Record<string, ThingEntry>) {
  const shelf = shelves[category]
  const ids = shelf.get(heading) ?? []
  shelf.set(heading, ids)
  for (const [id, entry] of Object.entries(table)) {
    if (!things.has(id)) ids.push(id)
    things.set(id, entry)
  }
}

export const thingById = (id: string | number): ThingEntry | null => things.get(String(id)) ?? null

export const allThingIds = () => [...things.keys()]

/** A shelf's groups: first the headings of `order` that it has, then the others as they came. */
export function thingGroups(category: ThingCategory, order: readonly string[] = []): StickerGroup[] {
  const shelf = shelves[category]
  const headings = new Set([...order.filter(heading => shelf.has(heading)), ...shelf.keys()])
  return [...headings].map(heading => {
    const ids = shelf.get(heading) ?? []
    return kindGroup(
      heading,
      'thing',
      ids.map(id => [id, thingById(id)?.name]),
    )
  })
}

registerKind('thing', {
  w: W,
  h: H,
  draw(ctx, ref, look) {
    const thing = thingById(ref)
    if (!thing) return false
    thing.draw(pen(ctx), look)
  },
  looks: ref => thingById(ref)?.looks,
  lookName: (ref, look) => {
    const names = thingById(ref)?.lookNames
    return names && Object.hasOwn(names, look) ? names[look] : ''
  },
  name: ref => thingById(ref)?.name,
  lacy: ref => thingById(ref)?.lacy === true,
})
