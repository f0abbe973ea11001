// General scenery for all backgrounds: land, rock and farm, sky and weather, space, water and boats, plants.
// Every piece takes the painter first, then places and sizes, then one record of options; a feature is left
// out by giving its colour as null, false or ''. Sizes scale a piece, never its edges.
export { lighthouse, sailboat, tallShip } from './helpers-a/boats'
export { type CoralKind, coral } from './helpers-a/coral'
export { barn, boulder, cracks, hayBale, mesa, peak, railFence } from './helpers-a/country'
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
  ribbon,
  ridge,
  rolling,
  shadow,
  shine,
  type TopLine,
} from './helpers-a/ground'
export {
  bamboo,
  blades,
  type CactusArms,
  cactus,
  fern,
  frond,
  grapes,
  leaves,
  liana,
  pricklyPear,
  stalks,
  toadstool,
} from './helpers-a/plants'
export { comet, crater, earth, galaxy, planet } from './helpers-a/space'
export { acacia, bareTree, type FarTreeKind, farTree, snowPine } from './helpers-a/trees'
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
} from './helpers-a/water'
export {
  aurora,
  birds,
  cloudRow,
  lightning,
  puff,
  rain,
  sparkle,
  streak,
  sunFan,
} from './helpers-a/weather'
