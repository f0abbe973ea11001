// The rooms of the royal castle, the grand ones first, in the picker's order.
import { addBackdrops } from '../../../library'
import { armoury, treasury } from './strongrooms'
import { royalBedchamber } from './bedchamber'
import { dungeon } from './dungeon'
import { feastHall, royalThroneRoom } from './halls'
import { castleKitchen } from './kitchen'
import { castleLibrary } from './library'
import { towerStairs } from './tower-stairs'

addBackdrops('kingdom', [
  { id: 'royal-throne-room', name: 'Royal throne room', draw: royalThroneRoom },
  { id: 'feast-hall', name: 'Great hall feast', draw: feastHall },
  { id: 'royal-bedchamber', name: 'Royal bedchamber', draw: royalBedchamber },
  { id: 'castle-kitchen', name: 'Castle kitchen', draw: castleKitchen },
  { id: 'castle-armoury', name: 'Armoury', draw: armoury },
  { id: 'royal-treasury', name: 'Treasury', draw: treasury },
  { id: 'castle-library', name: 'Castle library', draw: castleLibrary },
  { id: 'castle-dungeon', name: 'Dungeon', draw: dungeon },
  { id: 'tower-stairs', name: 'Tower stairs', draw: towerStairs },
])
