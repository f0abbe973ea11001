// Scenery of the fairy tales: the storybook and its lettering, woods, houses, what stands in them, gardens.
// Every piece takes the painter first, then places and sizes, then one record of options.
export { type BedOptions, bed, bedEnd, type Quilt } from './helpers-fairytale/beds'
export { beanstalk, briar, rose } from './helpers-fairytale/climbers'
export { type ThatchedCottageOptions, thatchedCottage } from './helpers-fairytale/cottages'
export { chair, clockFace, rockingChair, table } from './helpers-fairytale/furniture'
export { type GableHouseOptions, gableHouse } from './helpers-fairytale/gables'
export { fieldPumpkin, strawHeap, well } from './helpers-fairytale/garden'
export { bowl, spinningWheel } from './helpers-fairytale/household'
export { words } from './helpers-fairytale/lettering'
export { type PigHouseKind, pigHouse } from './helpers-fairytale/pigs'
export { storyBook } from './helpers-fairytale/storybook'
export { gingerHouse, gumdrop, peppermint } from './helpers-fairytale/sweets'
export {
  type BirchOptions,
  birch,
  type CanopyOptions,
  canopy,
  eyes,
  type TrunkOptions,
  trunk,
} from './helpers-fairytale/woods'
