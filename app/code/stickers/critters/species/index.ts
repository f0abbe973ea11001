// Every list of species, under its heading in the Animals tab.
import type { CritterSpec } from '../plans'
import { BUGS } from './bugs'
import { REALM } from './castle'
import { DINOS } from './dinosaurs'
import { FARM } from './farm'
import { MYTH } from './myths'
import { WATER } from './sea'

/** In book order. */
export const SPECIES: readonly [title: string, list: readonly CritterSpec[]][] = [
  ['Mythical beasts', MYTH],
  ['Castle and forest animals', REALM],
  ['Pets', []],
  ['Farm', FARM],
  ['Woods and fields', []],
  ['Jungle and plains', []],
  ['Snow and mountains', []],
  ['Sea and river', WATER],
  ['Bugs', BUGS],
  ['Dinosaurs and dragons', DINOS],
]
