// The fairy tales from the storybook's first page to the troll's bridge, in the picker's order.
import { addBackdrops } from '../../../library'
import { ballroom } from './ballroom'
import { beanstalkGarden, beanstalkTop } from './beanstalk'
import { bearsBedroom, bearsKitchen } from './bears'
import { onceUponATime, theEnd } from './book'
import { dwarfsCottage } from './dwarfs'
import { frogPrinceGarden } from './frog-prince'
import { grandmothersBedroom, grandmothersCottage } from './grandmother'
import { kitchenHearth } from './hearth'
import { midnightSteps } from './midnight'
import { jewelMine } from './mine'
import { mirrorChamber } from './mirror'
import { threeLittleHouses } from './pigs'
import { strawRoom, towerAttic } from './spinning'
import { rapunzelTower, sleepingCastle } from './towers'
import { trollBridge } from './troll-bridge'
import { deepWoodPath, gingerbreadHouse, pebbleTrail } from './woods'

addBackdrops('fairytale', [
  { id: 'once-upon-a-time', name: 'Once upon a time', draw: onceUponATime },
  { id: 'the-end', name: 'The End', draw: theEnd },
  { id: 'deep-wood-path', name: 'Path through the deep wood', draw: deepWoodPath },
  { id: 'grandmothers-cottage', name: "Grandmother's cottage", draw: grandmothersCottage },
  { id: 'grandmothers-bedroom', name: "Grandmother's bedroom", draw: grandmothersBedroom },
  { id: 'gingerbread-house', name: 'Gingerbread house', draw: gingerbreadHouse },
  { id: 'pebble-trail', name: 'Trail of white pebbles', draw: pebbleTrail },
  { id: 'three-bears-kitchen', name: "Three bears' kitchen", draw: bearsKitchen },
  { id: 'three-bears-bedroom', name: "Three bears' bedroom", draw: bearsBedroom },
  { id: 'three-pigs-houses', name: 'Three little houses', draw: threeLittleHouses },
  { id: 'beanstalk-garden', name: 'Beanstalk garden', draw: beanstalkGarden },
  { id: 'beanstalk-top', name: 'Top of the beanstalk', draw: beanstalkTop },
  { id: 'rapunzel-tower', name: "Rapunzel's tower", draw: rapunzelTower },
  { id: 'sleeping-castle', name: 'Sleeping castle', draw: sleepingCastle },
  { id: 'spinning-wheel-attic', name: 'Tower attic', draw: towerAttic },
  { id: 'straw-room', name: 'Room full of straw', draw: strawRoom },
  { id: 'cinderella-hearth', name: 'Kitchen hearth', draw: kitchenHearth },
  { id: 'cinderella-ballroom', name: 'Palace ballroom', draw: ballroom },
  { id: 'midnight-steps', name: 'Palace steps at midnight', draw: midnightSteps },
  { id: 'dwarfs-cottage', name: "Seven dwarfs' cottage", draw: dwarfsCottage },
  { id: 'jewel-mine', name: 'Jewel mine', draw: jewelMine },
  { id: 'mirror-chamber', name: "Queen's mirror", draw: mirrorChamber },
  { id: 'frog-prince-garden', name: 'Well and lily pond', draw: frogPrinceGarden },
  { id: 'troll-bridge', name: "Troll's bridge", draw: trollBridge },
])
