// The fairy tales, in the picker's order.
import { addBackdrops } from '../../library'
import { ballroom } from './old-tales/ballroom'
import { beanstalkGarden, beanstalkTop } from './old-tales/beanstalk'
import { bearsBedroom, bearsKitchen } from './old-tales/bears'
import { onceUponATime, theEnd } from './old-tales/book'
import { dwarfsCottage } from './old-tales/dwarfs'
import { frogPrinceGarden } from './old-tales/frog-prince'
import { grandmothersBedroom, grandmothersCottage } from './old-tales/grandmother'
import { kitchenHearth } from './old-tales/hearth'
import { midnightSteps } from './old-tales/midnight'
import { jewelMine } from './old-tales/mine'
import { mirrorChamber } from './old-tales/mirror'
import { threeLittleHouses } from './old-tales/pigs'
import { strawRoom, towerAttic } from './old-tales/spinning'
import { rapunzelTower, sleepingCastle } from './old-tales/towers'
import { trollBridge } from './old-tales/troll-bridge'
import { deepWoodPath, gingerbreadHouse, pebbleTrail } from './old-tales/woods'
import { chickenLegHut } from './wonder-tales/chicken-leg-hut'
import { christmasParlour } from './wonder-tales/christmas-parlour'
import { goldenAppleGarden } from './wonder-tales/golden-apples'
import { lilyPond } from './wonder-tales/lily-pond'
import { mermaidRock } from './wonder-tales/mermaid-rock'
import { rabbitHole } from './wonder-tales/rabbit-hole'
import { roseTreeGarden } from './wonder-tales/rose-trees'
import { crookedTown, parade } from './wonder-tales/streets'
import { swanLake } from './wonder-tales/swan-lake'
import { teaParty } from './wonder-tales/tea-party'
import { woodcarversWorkshop } from './wonder-tales/woodcarver'

addBackdrops('fairytale', [
  // The old tales.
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

  // The wonder tales.
  { id: 'mermaid-rock', name: 'Rock by the sea', draw: mermaidRock },
  { id: 'thumbelina-pond', name: 'On a lily pad', draw: lilyPond },
  { id: 'pied-piper-town', name: 'Crooked town by the river', draw: crookedTown },
  { id: 'emperors-parade', name: 'Street decked for a parade', draw: parade },
  { id: 'chicken-leg-hut', name: 'Hut on chicken legs', draw: chickenLegHut },
  { id: 'golden-apple-garden', name: 'Garden of golden apples', draw: goldenAppleGarden },
  { id: 'wonderland-tea-table', name: 'Tea party under a tree', draw: teaParty },
  { id: 'rabbit-hole', name: 'Down the rabbit hole', draw: rabbitHole },
  { id: 'rose-tree-garden', name: 'Garden of rose trees', draw: roseTreeGarden },
  { id: 'woodcarvers-workshop', name: "Woodcarver's workshop", draw: woodcarversWorkshop },
  { id: 'christmas-parlour', name: 'Parlour on Christmas Eve', draw: christmasParlour },
  { id: 'swan-lake', name: 'Moonlit lake', draw: swanLake },
])
