// Castles and kingdoms, in the picker's order.
import { addBackdrops } from '../../library'
import { archeryContest } from './grounds/archery'
import { armyCamp, greenwoodCamp } from './grounds/camps'
import { dragonPass } from './grounds/dragon-pass'
import { castleByMoonlight, castleInSnow, royalRoad } from './grounds/far-castles'
import { blacksmithForge } from './grounds/forge'
import { hedgeMaze, royalGarden } from './grounds/gardens'
import { darkThroneRoom, roundTable } from './grounds/halls'
import { mistyLake } from './grounds/misty-lake'
import { royalStables } from './grounds/stables'
import { vikingHall } from './grounds/viking-hall'
import { cosyInn, villageSquare } from './grounds/village'
import { castleGate, onTheBattlements, practiceYard } from './grounds/walls'
import { royalBedchamber } from './rooms/bedchamber'
import { dungeon } from './rooms/dungeon'
import { feastHall, royalThroneRoom } from './rooms/halls'
import { castleKitchen } from './rooms/kitchen'
import { castleLibrary } from './rooms/library'
import { armoury, treasury } from './rooms/strongrooms'
import { towerStairs } from './rooms/tower-stairs'

addBackdrops('kingdom', [
  // The rooms of the royal castle, the grand ones first.
  { id: 'royal-throne-room', name: 'Royal throne room', draw: royalThroneRoom },
  { id: 'feast-hall', name: 'Great hall feast', draw: feastHall },
  { id: 'royal-bedchamber', name: 'Royal bedchamber', draw: royalBedchamber },
  { id: 'castle-kitchen', name: 'Castle kitchen', draw: castleKitchen },
  { id: 'castle-armoury', name: 'Armoury', draw: armoury },
  { id: 'royal-treasury', name: 'Treasury', draw: treasury },
  { id: 'castle-library', name: 'Castle library', draw: castleLibrary },
  { id: 'castle-dungeon', name: 'Dungeon', draw: dungeon },
  { id: 'tower-stairs', name: 'Tower stairs', draw: towerStairs },

  // Two great halls, then the castle's walls and gardens, then the kingdom's villages and wilds.
  { id: 'round-table', name: 'Round table', draw: roundTable },
  { id: 'dark-throne-room', name: 'Dark throne room', draw: darkThroneRoom },
  { id: 'castle-gate', name: 'Castle gate', draw: castleGate },
  { id: 'castle-battlements', name: 'On the battlements', draw: onTheBattlements },
  { id: 'practice-yard', name: 'Practice yard', draw: practiceYard },
  { id: 'royal-stables', name: 'Royal stables', draw: royalStables },
  { id: 'royal-garden', name: 'Royal garden', draw: royalGarden },
  { id: 'hedge-maze', name: 'Hedge maze', draw: hedgeMaze },
  { id: 'castle-moonlight', name: 'Castle by moonlight', draw: castleByMoonlight },
  { id: 'castle-snow', name: 'Castle in the snow', draw: castleInSnow },
  { id: 'village-square', name: 'Village square', draw: villageSquare },
  { id: 'blacksmith-forge', name: "Blacksmith's forge", draw: blacksmithForge },
  { id: 'cosy-inn', name: 'Cosy inn', draw: cosyInn },
  { id: 'royal-road', name: 'Royal road', draw: royalRoad },
  { id: 'archery-contest', name: 'Archery contest', draw: archeryContest },
  { id: 'army-camp', name: 'Army camp', draw: armyCamp },
  { id: 'misty-lake', name: 'Misty lake', draw: mistyLake },
  { id: 'greenwood-camp', name: "Outlaws' camp", draw: greenwoodCamp },
  { id: 'dragon-pass', name: "Dragon's pass", draw: dragonPass },
  { id: 'viking-hall', name: 'Viking hall', draw: vikingHall },
])
