// Every list of species, under its heading in the Animals tab.
import type { CritterSpec } from '../plans'
import { BUGS } from './bugs'

/** In book order. */
export const SPECIES: readonly [title: string, list: readonly CritterSpec[]][] = [
  ['Mythical beasts', []],
  ['Castle and forest animals', []],
  ['Pets', []],
  ['Farm', []],
  ['Woods and fields', []],
  ['Jungle and plains', []],
  ['Snow and mountains', []],
  ['Sea and river', []],
  ['Bugs', BUGS],
  ['Dinosaurs and dragons', []],
]
