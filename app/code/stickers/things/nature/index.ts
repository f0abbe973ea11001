// Trees, plants and the outdoors: scenery as large as a character or larger. Saved movies name these things
// and their looks, so no id ever changes.
import { addThings } from '../kit'
import { island, sandcastle } from './beach'
import { campfire } from './campfire'
import { fence, gate, well } from './farmyard'
import { mountain, volcano } from './mountains'
import { palmTree } from './palm'
import { bench, slide, streetLamp, swing } from './park'
import { cactus, flowers, sunflower, tallGrass } from './plants'
import { snowman } from './snowman'
import { appleTree, autumnTree, bareTree, pineTree } from './trees'
import { bridge, pond, steppingStones } from './water'
import { log, mushroom, treeStump } from './woodland'

addThings('places', 'Trees and plants', {
  'pine-tree': { name: 'Pine tree', draw: pineTree, looks: ['snow'] },
  'palm-tree': { name: 'Palm tree', draw: palmTree },
  'apple-tree': { name: 'Apple tree', draw: appleTree },
  'autumn-tree': { name: 'Autumn tree', draw: autumnTree },
  'bare-tree': { name: 'Bare tree', draw: bareTree },
  'cactus': { name: 'Cactus', draw: cactus },
  'flowers': { name: 'Flowers', draw: flowers },
  'sunflower': { name: 'Sunflower', draw: sunflower },
  'tall-grass': { name: 'Tall grass', draw: tallGrass },
  'mushroom': { name: 'Mushroom', draw: mushroom },
  'log': { name: 'Log', draw: log },
  'tree-stump': { name: 'Tree stump', draw: treeStump },
})

addThings('places', 'Out and about', {
  'pond': { name: 'Pond', draw: pond },
  'stepping-stones': { name: 'Stepping stones', draw: steppingStones },
  'bridge': { name: 'Bridge', draw: bridge },
  'fence': { name: 'Fence', draw: fence },
  'gate': { name: 'Gate', draw: gate, looks: ['open'] },
  'well': { name: 'Well', draw: well },
  'mountain': { name: 'Mountain', draw: mountain },
  'volcano': { name: 'Volcano', draw: volcano, looks: ['erupt'] },
  'campfire': { name: 'Campfire', draw: campfire, looks: ['out'] },
  'snowman': { name: 'Snowman', draw: snowman },
  'sandcastle': { name: 'Sandcastle', draw: sandcastle },
  'island': { name: 'Treasure island', draw: island },
  'bench': { name: 'Bench', draw: bench },
  'slide': { name: 'Slide', draw: slide },
  'swing': { name: 'Swing', draw: swing },
  'street-lamp': { name: 'Street lamp', draw: streetLamp, looks: ['on'] },
})
