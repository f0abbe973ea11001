// Scenery of rooms, houses and storybook things: walls and windows, furniture, lights, streets, castles,
// sweets and treasure. Every piece takes the painter first, then places and sizes, then one record of
// options. Sizes scale a piece, never its edges. The colours of soft lights are "red,green,blue".
export { block, SIDES, type Stroke, strokes, stud, timber, times } from './blocks'
export {
  type BattlementsOptions,
  banner,
  battlements,
  pavilion,
  pennant,
  type TowerOptions,
  tower,
} from './castles'
export { type CurtainOptions, curtain, curtainPair, rug, valance } from './cloths'
export { type CottageOptions, cottage } from './cottages'
export { farPines, firRow } from './firs'
export {
  type BoardsOptions,
  boards,
  cobbles,
  floorShadow,
  paving,
  type TiledFloorOptions,
  tiledFloor,
} from './floors'
export {
  armchair,
  BOOK_COLORS,
  bookcase,
  column,
  fireplace,
  type ShelfOptions,
  type ShelfThings,
  shelf,
} from './furniture'
export { type BigFlowerOptions, bigFlower, mushroom, pumpkin } from './garden'
export {
  candle,
  chandelier,
  fairyLights,
  fireflies,
  flame,
  hangingLamp,
  lamplight,
  lampPost,
  lantern,
  torch,
} from './lights'
export {
  type DoorOptions,
  door,
  type PaneOptions,
  pane,
  roundWindow,
  type WindowOptions,
  windowOn,
} from './openings'
export {
  box,
  from,
  groundAt,
  heart,
  oval,
  path,
  plump,
  pole,
  polygon,
  pool,
  solid,
  type StarOptions,
  sparkle,
  spike,
  star,
  vignette,
} from './outline'
export { type PictureOptions, picture, type SymbolKind, symbol } from './pictures'
export {
  blossom,
  firShadow,
  leaf,
  potPlant,
  type VineOptions,
  vine,
} from './plants'
export { bat, type CloudBankOptions, cloudBank, type RainOptions, rain, smilingMoon, smoke } from './skies'
export { barrel, bottle, crate, flask, hayBale, herbs, jar, ropeCoil, sack } from './stores'
export {
  bench,
  bunting,
  type CrowdOptions,
  crowd,
  ribbon,
  type SkylineOptions,
  sailBoat,
  skyline,
} from './streets'
export { biscuit, candyCane, iceCream, lollipop } from './sweets'
export { awning, type TownHouseOptions, townHouse } from './townhouses'
export { type ToyKind, toy } from './toys'
export { cauldron, chest, crystal, gem, goldPile, shipWheel } from './treasure'
export { starryNight, type View, type ViewName } from './views'
export {
  panelling,
  skirting,
  type WallKind,
  type WallOptions,
  wall,
} from './walls'
