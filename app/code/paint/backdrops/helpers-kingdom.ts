// Scenery of castles and kingdoms: arches and windows, heraldry, a castle's hall and its table, arms and
// armour, gardens and roads, timber houses and towers. Every piece takes the painter first, then places and
// sizes, then one record of options. Sizes scale a piece, never its edges.
export {
  type ArchOptions,
  archPath,
  colouredGlass,
  type LancetOptions,
  lancet,
  type OpeningOptions,
  opening,
  portcullis,
  type Vista,
} from './helpers-kingdom/arches'
export { armourStand } from './helpers-kingdom/armour'
export { anvil, spear, sword, target } from './helpers-kingdom/arms'
export {
  fountain,
  type HedgeOptions,
  hedge,
  rose,
  type TopiaryOptions,
  topiary,
} from './helpers-kingdom/gardens'
export { chain, cobweb, type TapestryOptions, tapestry, throne } from './helpers-kingdom/hall'
export {
  crown,
  type EmblemKind,
  emblem,
  type FlagOptions,
  flag,
  type ShieldOptions,
  type StandardOptions,
  shield,
  standard,
} from './helpers-kingdom/heraldry'
export { leaded, type TimberHouseOptions, timberHouse } from './helpers-kingdom/houses'
export { brazier, campfire, candlestick, ringLight } from './helpers-kingdom/lights'
export * from './helpers-kingdom/palette'
export {
  type RoadLine,
  type RoadLineOptions,
  type RoadOptions,
  road,
  roadLine,
} from './helpers-kingdom/roads'
export { type DishKind, dish, goblet, tankard } from './helpers-kingdom/table'
export {
  type FarCastleOptions,
  farCastle,
  type TurretOptions,
  turret,
} from './helpers-kingdom/towers'
export { type RampartOptions, rampart } from './helpers-kingdom/walls'
export { roundWell } from './helpers-kingdom/well'
