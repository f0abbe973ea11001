// The places of picture books: castles, magic woods, palaces and lands of wonder, in the picker's order.
import { addBackdrops } from '../../library'
import { castleCourtyard, castleHill } from './castles'
import { cloudKingdom } from './cloud-kingdom'
import { dinosaurLand } from './dinosaur-land'
import { dragonCave } from './dragon-cave'
import { giantsTable } from './giants-table'
import { gingerbreadVillage } from './gingerbread'
import { icePalace } from './ice-palace'
import { mermaidPalace } from './mermaid-palace'
import { storybookPage } from './page'
import { pirateDeck, treasureIsland } from './pirates'
import { hauntedHouse, witchCottage } from './spooky'
import { candyLand, landOfSweets } from './sweets'
import { enchantedForest, fairyGarden } from './toadstools'
import { tournament } from './tournament'
import { toyLand } from './toy-land'
import { wizardTower } from './wizard-tower'

addBackdrops('storybook', [
  { id: 'castle-hill', name: 'Castle on the hill', draw: castleHill },
  { id: 'storybook-page', name: 'Storybook page', draw: storybookPage },
  { id: 'castle-courtyard', name: 'Castle courtyard', draw: castleCourtyard },
  { id: 'enchanted-forest', name: 'Enchanted forest', draw: enchantedForest },
  { id: 'candy-land', name: 'Candy land', draw: candyLand },
  { id: 'dragon-cave', name: "Dragon's cave", draw: dragonCave },
  { id: 'fairy-garden', name: 'Fairy garden', draw: fairyGarden },
  { id: 'wizard-tower', name: "Wizard's tower", draw: wizardTower },
  { id: 'haunted-house', name: 'Haunted house', draw: hauntedHouse },
  { id: 'pirate-deck', name: 'Pirate ship', draw: pirateDeck },
  { id: 'treasure-island', name: 'Treasure island', draw: treasureIsland },
  { id: 'cloud-kingdom', name: 'Cloud kingdom', draw: cloudKingdom },
  { id: 'ice-palace', name: 'Ice palace', draw: icePalace },
  { id: 'gingerbread-village', name: 'Gingerbread village', draw: gingerbreadVillage },
  { id: 'giants-table', name: "Giant's table", draw: giantsTable },
  { id: 'tournament', name: 'Tournament field', draw: tournament },
  { id: 'witch-cottage', name: "Witch's cottage", draw: witchCottage },
  { id: 'mermaid-palace', name: "Mermaid's palace", draw: mermaidPalace },
  { id: 'dinosaur-land', name: 'Dinosaur land', draw: dinosaurLand },
  { id: 'toy-land', name: 'Toy land', draw: toyLand },
  { id: 'land-of-sweets', name: 'Land of sweets', draw: landOfSweets },
])
