// Castles, and the town and tournament ground below them, in the book's order.
import { addThings } from '../../kit'
import { throneDais } from './dais'
import { brazier, standingTorch } from './fires'
import { inn, timberedHouse, watermill } from './houses'
import { ruinedTower } from './ruin'
import { grandCastle, keep, loneTower } from './towers'
import { joustingBarrier, pavilion, royalStand } from './tournament'
import { forge, marketStall } from './trades'
import { drawbridge, gatehouse, wall } from './walls'
import { watchtower } from './watchtower'

addThings('places', 'Castles and kingdoms', {
  'grand-castle': { name: 'Castle', draw: grandCastle },
  'castle-wall': { name: 'Castle wall', draw: wall },
  'round-tower': { name: 'Round tower', draw: loneTower },
  'castle-keep': { name: 'Square keep', draw: keep },
  'gatehouse': { name: 'Gatehouse', draw: gatehouse, looks: ['open'], lacy: true },
  'castle-drawbridge': { name: 'Drawbridge', draw: drawbridge, looks: ['up'] },
  'ruined-tower': { name: 'Ruined tower', draw: ruinedTower },
  'knights-pavilion': { name: "Knight's pavilion", draw: pavilion },
  'jousting-barrier': { name: 'Jousting barrier', draw: joustingBarrier },
  'royal-stand': { name: 'Royal stand', draw: royalStand },
  'market-stall': { name: 'Market stall', draw: marketStall },
  'blacksmiths-forge': { name: "Blacksmith's forge", draw: forge },
  'timbered-house': { name: 'Timbered house', draw: timberedHouse },
  'village-inn': { name: 'Village inn', draw: inn },
  'watermill': { name: 'Watermill', draw: watermill },
  'watchtower': { name: 'Watchtower', draw: watchtower },
  'standing-torch': { name: 'Standing torch', draw: standingTorch, looks: ['out'] },
  'iron-brazier': { name: 'Brazier', draw: brazier, looks: ['out'] },
  'throne-dais': { name: 'Throne dais', draw: throneDais },
})
