// Fills the library of backgrounds, once, as it is loaded. Each category has a folder, whose `index.ts` is its
// table. The order here is that of the picker's tabs: keep it. A folder that borrows a drawing from another
// imports the drawing's file, never the other's `index.ts`, which would register its table too early.
//
// What packs paint with:
//   painter             `s` itself, also s.arc, s.placed, s.about, s.scatter and the `cap` of s.line
//   painter/layers      layer, dim, haze
//   scenery/nature      land, sky, water and plants, also fieldStrips
//   scenery/buildings   rooms, streets and lights, also floorShadow, starryNight, lamplight, fireflies,
//                       firRow, farPines, ropeCoil, biscuit; solid, plump and block give a prop its form
//   scenery/kingdom, scenery/ancient, scenery/fairytale, scenery/europe
// Some names stand in two folders with other shapes: ribbon, sparkle, rain, hayBale, archPath, brazier, rose,
// cypress, umbrellaPine, farCastle, and sailboat beside sailBoat.

import './kingdom'
import './fairytale'
import './ancient'
import './stage'
import './europe'
import './outdoors'
import './sky'
import './water'
import './town'
import './indoors'
import './storybook'
import './paper'
