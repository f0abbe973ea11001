// Scenery of the fairy tales: the storybook and its lettering, woods, houses, what stands in them, gardens.
// Every piece takes the painter first, then places and sizes, then one record of options.
export { type BedOptions, bed, bedEnd, type Quilt } from './beds'
export { beanstalk, briar, rose } from './climbers'
export { type ThatchedCottageOptions, thatchedCottage } from './cottages'
export { chair, clockFace, rockingChair, table } from './furniture'
export { type GableHouseOptions, gableHouse } from './gables'
export { fieldPumpkin, strawHeap, well } from './garden'
export { bowl, spinningWheel } from './household'
export { words } from './lettering'
export { type PigHouseKind, pigHouse } from './pigs'
export { storyBook } from './storybook'
export { gingerHouse, gumdrop, peppermint } from './sweets'
export {
  type BirchOptions,
  birch,
  type CanopyOptions,
  canopy,
  eyes,
  type TrunkOptions,
  trunk,
} from './woods'
