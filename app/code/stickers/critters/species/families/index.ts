// What species are written with: a family holds the build that all dogs or all ducks share, and a species
// adds only what is its own.
import { type Change, mix } from '../../kit'
import type { CritterSettings } from '../../plans'
import type { CoatMark, Collar, QuadSettings } from '../../quad/settings'

export * from './birds'
export * from './coats'
export * from './four-legged'

/** A species of a family, with each change laid over it in turn: a later one wins. */
export function make<Settings extends CritterSettings>(
  family: Settings,
  id: string,
  name: string,
  ...changes: NoInfer<Change<Settings>>[]
): Settings & { id: string; name: string } {
  return { ...mix(family, ...changes), id, name }
}

/** The `extras` of a pet. */
export const collar = (color: string): Collar[] => [{ type: 'collar', color }]

/** A cat's stripes on the body, clear of its head and collar. */
export const tabbyBack = (color: string): CoatMark =>
  ({ type: 'stripes', color, n: 6, from: 0.3, to: 0.94, width: 5, under: false, deep: 0.05 })

/** A cat's stripes on body, head and tail. */
export const tabby = (color: string): QuadSettings => ({
  marks: [tabbyBack(color)],
  head: { marks: [{ type: 'stripes', color }] },
  tail: { rings: { color, n: 4 } },
})

/** A horse's forelock, mane and tail in one colour. */
export const hair = (color: string): QuadSettings => ({
  head: { forelock: color },
  mane: { color },
  tail: { color },
})
