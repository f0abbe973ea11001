// Scenery of places around Europe: southern trees and flowers, windmills, roofs and an iron tower, houses of
// wood, a castle, walls, a bridge and boats. Every piece takes the painter first, then places and sizes, then
// one record of options. `cypress`, `umbrellaPine` and `farCastle` are not those of the other folders.
export { fishingBoat, gondola, humpBridge, stripedPole } from './waterside'
export { crenels, farCastle, stoneWall } from './castles'
export { ironTower, roofline } from './cities'
export { timbered, woodenHouse } from './houses'
export { cypress, plantRow, sunflower, tulip, umbrellaPine } from './plants'
export { dutchMill, sails, whiteMill } from './windmills'
