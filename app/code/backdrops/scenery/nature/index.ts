// General scenery for all backgrounds: land, rock and farm, sky and weather, space, water and boats, plants.
// Every piece takes the painter first, then places and sizes, then one record of options; a feature is left
// out by giving its colour as null, false or ''. Sizes scale a piece, never its edges.
export { lighthouse, sailboat, tallShip } from './boats'
export { coral } from './coral'
export { barn, boulder, cracks, hayBale, mesa, peak, railFence } from './country'
export { craggyPeak } from './crags'
export { fieldStrips } from './fields'
export {
  type BandPoint,
  band,
  blendDown,
  clump,
  fade,
  heightAt,
  type Lump,
  land,
  mist,
  onLand,
  overCrest,
  ribbon,
  ridge,
  rolling,
  shadow,
  shine,
  type TopLine,
} from './ground'
export {
  bamboo,
  blades,
  cactus,
  fern,
  frond,
  grapes,
  leaves,
  liana,
  pricklyPear,
  stalks,
  toadstool,
} from './plants'
export { comet, crater, earth, galaxy, planet } from './space'
export { acacia, bareTree, farTree, snowPine } from './trees'
export {
  bubbles,
  bulrushes,
  fish,
  iceberg,
  kelp,
  lightShafts,
  lilyPad,
  pond,
  seaweed,
  shimmer,
  swell,
} from './water'
export {
  aurora,
  birds,
  cloudRow,
  lightning,
  puff,
  puffs,
  rain,
  rollingClouds,
  sparkle,
  streak,
  sunFan,
} from './weather'
