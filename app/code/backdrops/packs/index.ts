// Fills the library of backgrounds, once, as it is loaded. Each pack's `index.ts` registers its own table and
// has one line here, under its heading. The order is the picker's: keep it. A pack that borrows a drawing
// from another imports the drawing's file, never that pack's `index.ts`, which would register it too early.
// Packs that share a category have a folder each within the category's.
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

// Castles and kingdoms: the rooms
import './kingdom/rooms'

// Castles and kingdoms: grounds and lands
import './kingdom/grounds'

// Fairy tales: from the storybook to the bridge
import './fairytale/old-tales'

// Fairy tales: from the sea to the lake
import './fairytale/wonder-tales'

// Rome and Greece
import './ancient/rome'

// Rome and Greece: the Trojan War
import './ancient/troy'

// On the stage
import './stage'

// Around Europe
import './europe'

// Outdoors
import './outdoors'

// Sky and space
import './sky'

// Water
import './water'

// Town
import './town'

// Indoors
import './indoors'

// Storybook
import './storybook'

// Paper and patterns
import './paper/plain'

// Paper and patterns: the old papers
import './paper/olden'
