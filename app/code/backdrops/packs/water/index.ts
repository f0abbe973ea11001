// The backgrounds on, by and under the water, in the picker's order.
import { addBackdrops } from '../../library'
import { beach, tropicalIsland } from './beaches'
import { deepSea } from './deep-sea'
import { lighthouseHarbour } from './harbour'
import { frozenLake, icebergSea } from './ice'
import { lilyPond, mountainLake } from './lakes'
import { pirateCove } from './pirate-cove'
import { coralReef, kelpForest } from './reefs'
import { jungleRiver, riverbank } from './rivers'
import { openSea, stormySea } from './seas'
import { shipwreck } from './shipwreck'
import { swimmingPool } from './swimming-pool'
import { waterfall } from './waterfall'

addBackdrops('water', [
  { id: 'beach', name: 'Sandy beach', draw: beach },
  { id: 'tropical-island', name: 'Tropical island', draw: tropicalIsland },
  { id: 'open-sea', name: 'Open sea', draw: openSea },
  { id: 'coral-reef', name: 'Coral reef', draw: coralReef },
  { id: 'deep-sea', name: 'Deep dark sea', draw: deepSea },
  { id: 'shipwreck', name: 'Sunken ship', draw: shipwreck },
  { id: 'riverbank', name: 'Riverbank', draw: riverbank },
  { id: 'waterfall', name: 'Waterfall', draw: waterfall },
  { id: 'mountain-lake', name: 'Mountain lake', draw: mountainLake },
  { id: 'lily-pond', name: 'Lily pond', draw: lilyPond },
  { id: 'lighthouse', name: 'Lighthouse harbour', draw: lighthouseHarbour },
  { id: 'iceberg-sea', name: 'Iceberg sea', draw: icebergSea },
  { id: 'pirate-cove', name: 'Pirate cove', draw: pirateCove },
  { id: 'swimming-pool', name: 'Swimming pool', draw: swimmingPool },
  { id: 'frozen-lake', name: 'Frozen lake', draw: frozenLake },
  { id: 'kelp-forest', name: 'Seaweed forest', draw: kelpForest },
  { id: 'stormy-sea', name: 'Stormy sea', draw: stormySea },
  { id: 'jungle-river', name: 'Jungle river', draw: jungleRiver },
])
