// The backgrounds of old Rome and Greece, in the picker's order.
import { addBackdrops } from '../../../library'
import { greekTroy } from '../troy/gates'
import { romanBaths } from './baths'
import { legionCamp } from './camp'
import { chariotTrack } from './circus'
import { colosseum } from './colosseum'
import { romanForum } from './forum'
import { romanHarbour } from './harbour'
import { labyrinth } from './labyrinth'
import { mountOlympus } from './olympus'
import { oracleCave } from './oracle-cave'
import { romanRoad } from './road'
import { senateHouse } from './senate'
import { romanStreet } from './street'
import { templeHill } from './temple-hill'
import { greekTheatre } from './theatre'
import { villaGarden } from './villa'
import { islandVillage } from './village'
import { volcanoTown } from './volcano'

addBackdrops('ancient', [
  { id: 'roman-forum', name: 'The Roman Forum', draw: romanForum },
  { id: 'roman-colosseum', name: 'Colosseum arena', draw: colosseum },
  { id: 'roman-circus', name: 'Chariot race track', draw: chariotTrack },
  { id: 'roman-street', name: 'Roman street', draw: romanStreet },
  { id: 'roman-villa', name: 'Villa garden', draw: villaGarden },
  { id: 'roman-senate', name: 'Senate house', draw: senateHouse },
  { id: 'roman-baths', name: 'Roman baths', draw: romanBaths },
  { id: 'roman-camp', name: 'Legion camp', draw: legionCamp },
  { id: 'roman-road', name: 'Roman road', draw: romanRoad },
  { id: 'roman-harbour', name: 'Roman harbour', draw: romanHarbour },
  { id: 'roman-volcano-town', name: 'Town under the volcano', draw: volcanoTown },
  { id: 'greek-temple-hill', name: 'Temple on the hill', draw: templeHill },
  { id: 'greek-theatre', name: 'Greek theatre', draw: greekTheatre },
  { id: 'greek-olympus', name: 'Mount Olympus', draw: mountOlympus },
  { id: 'greek-village', name: 'Greek island village', draw: islandVillage },
  { id: 'greek-troy', name: 'Gates of Troy', draw: greekTroy },
  // For films that put the gate there themselves, with people on it.
  { id: 'greek-labyrinth', name: 'The labyrinth', draw: labyrinth },
  { id: 'greek-oracle-cave', name: "Oracle's cave", draw: oracleCave },
])
