// The landmarks, houses, trees and street corners of Europe, in the book's order.
import { addThings } from '../../kit'
import { towerBridge, veniceBridge } from './bridges'
import { canalHouses } from './canal-houses'
import { chalet, irishCottage, swedishCottage } from './cottages'
import { cragCastle, matterhorn } from './crags'
import { christmasStall, maypole } from './festivals'
import { brandenburgGate } from './gate'
import { cypressTree, grapevine, lavender, oliveTree } from './groves'
import { greekHouse, tuscanFarmhouse } from './southern-houses'
import { runeStone, stonehenge } from './standing-stones'
import { cafeTable, pillarBox, telephoneBox } from './street'
import { longhouse, norwegianCabin } from './timber-houses'
import { bigBen, ironTower, leaningTower } from './towers'
import { dutchWindmill, spanishWindmill } from './windmills'

addThings('places', 'Around Europe', {
  'iron-tower': { name: 'Iron tower', draw: ironTower },
  'big-ben': { name: 'Big Ben', draw: bigBen },
  'tower-bridge': { name: 'Tower Bridge', draw: towerBridge, looks: ['open'] },
  'leaning-tower': { name: 'Leaning Tower of Pisa', draw: leaningTower },
  'dutch-windmill': { name: 'Dutch windmill', draw: dutchWindmill },
  'spanish-windmill': { name: 'Spanish windmill', draw: spanishWindmill },
  'crag-castle': { name: 'Castle on a crag', draw: cragCastle },
  'stonehenge': { name: 'Stonehenge', draw: stonehenge },
  'brandenburg-gate': { name: 'Brandenburg Gate', draw: brandenburgGate },
  'venice-bridge': { name: 'Venice bridge', draw: veniceBridge },
  'canal-houses': { name: 'Canal houses', draw: canalHouses },
  'alpine-chalet': { name: 'Alpine chalet', draw: chalet, looks: ['snow'] },
  'greek-house': { name: 'Greek island house', draw: greekHouse },
  'tuscan-farmhouse': { name: 'Tuscan farmhouse', draw: tuscanFarmhouse },
  'irish-cottage': { name: 'Irish cottage', draw: irishCottage },
  'swedish-cottage': { name: 'Swedish cottage', draw: swedishCottage },
  'norwegian-cabin': { name: 'Norwegian cabin', draw: norwegianCabin },
  'viking-longhouse': { name: 'Viking longhouse', draw: longhouse },
  'rune-stone': { name: 'Rune stone', draw: runeStone },
  'matterhorn': { name: 'Matterhorn', draw: matterhorn },
  'cypress-tree': { name: 'Cypress tree', draw: cypressTree },
  'olive-tree': { name: 'Olive tree', draw: oliveTree },
  'lavender-row': { name: 'Lavender', draw: lavender },
  'grapevine': { name: 'Grapevine', draw: grapevine },
  'telephone-box': { name: 'Telephone box', draw: telephoneBox },
  'pillar-box': { name: 'Post box', draw: pillarBox },
  'cafe-table': { name: 'Pavement café', draw: cafeTable },
  'maypole': { name: 'Maypole', draw: maypole },
  'christmas-stall': { name: 'Christmas market stall', draw: christmasStall, looks: ['lit'] },
})
