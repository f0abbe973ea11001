// The backgrounds of places around Europe, in the picker's order.
import { addBackdrops } from '../../library'
import { alpineMeadow } from './alps'
import { blackForest } from './black-forest'
import { norwegianFjord } from './fjord'
import { greekIsland } from './greek-island'
import { irishHills } from './ireland'
import { scottishLoch } from './loch'
import { londonRiverside } from './london'
import { parisRooftops } from './paris'
import { tuscanHills } from './tuscany'
import { veniceCanal } from './venice'
import { dutchWindmills, spanishWindmills } from './windmills'

addBackdrops('europe', [
  { id: 'paris-rooftops', name: 'Paris rooftops', draw: parisRooftops },
  { id: 'london-riverside', name: 'London riverside', draw: londonRiverside },
  { id: 'venice-canal', name: 'Venice canal', draw: veniceCanal },
  { id: 'tuscan-hills', name: 'Tuscan hills', draw: tuscanHills },
  { id: 'spanish-windmills', name: 'Spanish windmills', draw: spanishWindmills },
  { id: 'dutch-windmills', name: 'Dutch windmills', draw: dutchWindmills },
  { id: 'alpine-meadow', name: 'Alpine meadow', draw: alpineMeadow },
  { id: 'black-forest', name: 'Black Forest', draw: blackForest },
  { id: 'scottish-loch', name: 'Scottish loch', draw: scottishLoch },
  { id: 'irish-hills', name: 'Irish hills', draw: irishHills },
  { id: 'norwegian-fjord', name: 'Norwegian fjord', draw: norwegianFjord },
  { id: 'greek-island', name: 'Greek island', draw: greekIsland },
])
