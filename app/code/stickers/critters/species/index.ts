// Every list of species, under its heading in the Animals tab.
import type { CritterSpec } from '../plans'
import { BUGS } from './bugs'
import { REALM } from './castle'
import { DINOS } from './dinosaurs'
import { FARM } from './farm'
import { JUNGLE } from './jungle'
import { MYTH } from './myths'
import { PETS } from './pets'
import { PLAINS } from './plains'
import { WATER } from './sea'
import { SNOW_ANIMALS } from './snow'
import { WOODS } from './woods'

/** In book order. */
export const SPECIES: readonly [title: string, list: readonly CritterSpec[]][] = [
  ['Mythical beasts', MYTH],
  ['Castle and forest animals', REALM],
  ['Pets', PETS],
  ['Farm', FARM],
  ['Woods and fields', WOODS],
  ['Jungle and plains', [...PLAINS, ...JUNGLE]],
  ['Snow and mountains', SNOW_ANIMALS],
  ['Sea and river', WATER],
  ['Bugs', BUGS],
  ['Dinosaurs and dragons', DINOS],
]
