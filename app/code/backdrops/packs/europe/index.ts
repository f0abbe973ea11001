// The backgrounds of places around Europe, in the picker's order.
import { addBackdrops } from '../../library'
import { alpineMeadow } from './alps'
import { blackForest } from './black-forest'
import { christmasMarket } from './christmas-market'
import { norwegianFjord } from './fjord'
import { lavenderField, sunflowerFields } from './flower-fields'
import { greekIsland } from './greek-island'
import { fishingHarbour } from './harbour'
import { irishHills } from './ireland'
import { laplandNight } from './lapland'
import { lisbonStreet } from './lisbon'
import { scottishLoch } from './loch'
import { londonRiverside } from './london'
import { oldTownSquare } from './old-town'
import { parisRooftops } from './paris'
import { castleOnTheRiver } from './river-castle'
import { stonehengeSunrise } from './stonehenge'
import { tuscanHills } from './tuscany'
import { veniceCanal } from './venice'
import { mountainViaduct } from './viaduct'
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
  { id: 'lapland-night', name: 'Lapland night', draw: laplandNight },
  { id: 'river-castle', name: 'Castle on the river', draw: castleOnTheRiver },
  { id: 'lavender-field', name: 'Lavender field', draw: lavenderField },
  { id: 'stonehenge-sunrise', name: 'Stonehenge at sunrise', draw: stonehengeSunrise },
  { id: 'old-town-square', name: 'Old-town square', draw: oldTownSquare },
  { id: 'christmas-market', name: 'Christmas market', draw: christmasMarket },
  { id: 'fishing-harbour', name: 'Fishing harbour', draw: fishingHarbour },
  { id: 'lisbon-street', name: 'Lisbon street', draw: lisbonStreet },
  { id: 'sunflower-fields', name: 'Sunflower fields', draw: sunflowerFields },
  { id: 'mountain-viaduct', name: 'Mountain viaduct', draw: mountainViaduct },
])
