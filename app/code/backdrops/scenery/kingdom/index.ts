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
} from './arches'
export { armourStand } from './armour'
export { anvil, spear, sword, target } from './arms'
export {
  fountain,
  type HedgeOptions,
  hedge,
  rose,
  type TopiaryOptions,
  topiary,
} from './gardens'
export { chain, cobweb, type TapestryOptions, tapestry, throne } from './hall'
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
} from './heraldry'
export { leaded, type TimberHouseOptions, timberHouse } from './houses'
export { brazier, campfire, candlestick, ringLight } from './lights'
export * from './palette'
export {
  type RoadLine,
  type RoadLineOptions,
  type RoadOptions,
  road,
  roadLine,
} from './roads'
export { type DishKind, dish, goblet, tankard } from './table'
export {
  type FarCastleOptions,
  farCastle,
  type TurretOptions,
  turret,
} from './towers'
export { type RampartOptions, rampart } from './walls'
export { roundWell } from './well'
