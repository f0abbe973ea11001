// Two great halls, then the castle's walls and gardens, then the kingdom's villages and wilds, in the picker's order.
import { addBackdrops } from '../../../library'
import { archeryContest } from './archery'
import { armyCamp, greenwoodCamp } from './camps'
import { dragonPass } from './dragon-pass'
import { castleInSnow, castleByMoonlight, royalRoad } from './far-castles'
import { blacksmithForge } from './forge'
import { hedgeMaze, royalGarden } from './gardens'
import { darkThroneRoom, roundTable } from './halls'
import { mistyLake } from './misty-lake'
import { royalStables } from './stables'
import { vikingHall } from './viking-hall'
import { cosyInn, villageSquare } from './village'
import { castleGate, onTheBattlements, practiceYard } from './walls'

addBackdrops('kingdom', [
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
