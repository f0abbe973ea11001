// The palaces, cottages and woods where fairy tales happen, in the book's order.
import { addThings } from '../../kit'
import { drawBeanstalk, drawGiantsCastle } from './beanstalk'
import { drawTrollBridge } from './bridge'
import { drawDwarfsHouse, drawGrandmothersHouse } from './cottages'
import { drawGingerbread } from './gingerbread'
import { drawMine } from './mine'
import { drawPalace } from './palace'
import { drawBrickHouse, drawStickHouse, drawStrawHouse } from './pigs-houses'
import { drawPumpkin } from './pumpkin'
import { drawClockTower, drawTallTower } from './towers'
import { drawGoldenAppleTree, drawTalkingTree, drawThornWall } from './trees'
import { drawPotOfGold, drawSignpost, drawToadstoolRing } from './wayside'
import { drawChickenHut, drawCrookedCottage } from './witches'

addThings('places', 'Fairy-tale places', {
  'fairytale-palace': { name: 'Fairy-tale palace', draw: drawPalace },
  'rapunzels-tower': { name: "Rapunzel's tower", draw: drawTallTower, looks: ['plait'] },
  'gingerbread-cottage': { name: 'Gingerbread house', draw: drawGingerbread },
  'crooked-cottage': { name: "Witch's crooked cottage", draw: drawCrookedCottage },
  'straw-house': { name: 'House of straw', draw: drawStrawHouse, looks: ['blown-down'] },
  'stick-house': { name: 'House of sticks', draw: drawStickHouse, looks: ['blown-down'] },
  'brick-house': { name: 'House of bricks', draw: drawBrickHouse },
  'grandmothers-house': { name: "Grandmother's house", draw: drawGrandmothersHouse },
  'dwarfs-house': { name: "Seven dwarfs' house", draw: drawDwarfsHouse },
  'dwarfs-mine': { name: "Dwarfs' jewel mine", draw: drawMine },
  'beanstalk': { name: 'Giant beanstalk', draw: drawBeanstalk },
  'giants-castle': { name: "Giant's castle in the clouds", draw: drawGiantsCastle },
  'thorn-wall': { name: 'Hedge of thorns and roses', draw: drawThornWall },
  'trolls-bridge': { name: "Troll's bridge", draw: drawTrollBridge },
  'chicken-leg-hut': { name: 'Hut on chicken legs', draw: drawChickenHut },
  'magic-pumpkin': { name: 'Magic pumpkin', draw: drawPumpkin, looks: ['coach'] },
  'talking-tree': { name: 'Talking tree', draw: drawTalkingTree, looks: ['grumpy'] },
  'toadstool-ring': { name: 'Fairy ring of toadstools', draw: drawToadstoolRing },
  'pot-of-gold': { name: 'Pot of gold', draw: drawPotOfGold },
  'crooked-signpost': { name: 'Crooked signpost', draw: drawSignpost },
  'midnight-clock-tower': { name: 'Clock striking midnight', draw: drawClockTower },
  'golden-apple-tree': { name: 'Tree of golden apples', draw: drawGoldenAppleTree },
})
