// Scenery of rooms, houses and storybook things: walls and windows, furniture, lights, streets, castles,
// sweets and treasure. Every piece takes the painter first, then places and sizes, then one record of
// options. Sizes scale a piece, never its edges. The colours of soft lights are "red,green,blue".
export {
  type BattlementsOptions,
  banner,
  battlements,
  pavilion,
  pennant,
  type TowerOptions,
  tower,
} from './helpers-b/castles'
export { type CurtainOptions, curtain, curtainPair, rug, valance } from './helpers-b/cloths'
export { type CottageOptions, cottage } from './helpers-b/cottages'
export {
  type BoardsOptions,
  boards,
  cobbles,
  paving,
  type TiledFloorOptions,
  tiledFloor,
} from './helpers-b/floors'
export {
  armchair,
  BOOK_COLORS,
  bookcase,
  column,
  fireplace,
  type ShelfOptions,
  type ShelfThings,
  shelf,
} from './helpers-b/furniture'
export { type BigFlowerOptions, bigFlower, mushroom, pumpkin } from './helpers-b/garden'
export {
  candle,
  chandelier,
  fairyLights,
  flame,
  hangingLamp,
  lampPost,
  lantern,
  torch,
} from './helpers-b/lights'
export {
  type DoorOptions,
  door,
  type PaneOptions,
  pane,
  roundWindow,
  type WindowOptions,
  windowOn,
} from './helpers-b/openings'
export {
  groundAt,
  heart,
  path,
  pole,
  pool,
  type StarOptions,
  sparkle,
  spike,
  star,
  vignette,
} from './helpers-b/outline'
export { type PictureOptions, picture, type SymbolKind, symbol } from './helpers-b/pictures'
export {
  blossom,
  firShadow,
  leaf,
  potPlant,
  type VineOptions,
  vine,
} from './helpers-b/plants'
export { bat, type CloudBankOptions, cloudBank, type RainOptions, rain, smilingMoon } from './helpers-b/skies'
export { barrel, bottle, crate, flask, hayBale, herbs, jar, sack } from './helpers-b/stores'
export {
  bench,
  bunting,
  type CrowdOptions,
  crowd,
  ribbon,
  type SkylineOptions,
  sailBoat,
  skyline,
} from './helpers-b/streets'
export { candyCane, iceCream, lollipop } from './helpers-b/sweets'
export { awning, type TownHouseOptions, townHouse } from './helpers-b/townhouses'
export { type ToyKind, toy } from './helpers-b/toys'
export { cauldron, chest, crystal, gem, goldPile, shipWheel } from './helpers-b/treasure'
export type { View, ViewName } from './helpers-b/views'
export {
  panelling,
  skirting,
  type WallKind,
  type WallOptions,
  wall,
} from './helpers-b/walls'
