// The backgrounds of the village and the town, in the picker's order.
import { addBackdrops } from '../../library'
import { buildingSite } from './building-site'
import { christmasStreet } from './christmas'
import { circusTent } from './circus'
import { bigCity, cityAtNight } from './city'
import { farmyard } from './farmyard'
import { fireStation } from './fire-station'
import { funfair } from './funfair'
import { harbourStreet } from './harbour'
import { marketSquare } from './market'
import { playground } from './playground'
import { airportRunway, zebraCrossing } from './roads'
import { school } from './school'
import { spookyStreet } from './spooky'
import { footballPitch, racingCircuit } from './sports'
import { rainyStreet, shoppingStreet } from './streets'
import { trainStation } from './train-station'
import { village } from './village'

addBackdrops('town', [
  { id: 'village', name: 'Little village', draw: village },
  { id: 'city-street', name: 'Shopping street', draw: shoppingStreet },
  { id: 'city-skyline', name: 'Big city', draw: bigCity },
  { id: 'city-night', name: 'City at night', draw: cityAtNight },
  { id: 'playground', name: 'Playground', draw: playground },
  { id: 'school', name: 'School', draw: school },
  { id: 'farmyard', name: 'Farmyard', draw: farmyard },
  { id: 'market-square', name: 'Market square', draw: marketSquare },
  { id: 'train-station', name: 'Train station', draw: trainStation },
  { id: 'zebra-crossing', name: 'Zebra crossing', draw: zebraCrossing },
  { id: 'racing-circuit', name: 'Racing circuit', draw: racingCircuit },
  { id: 'football-pitch', name: 'Football pitch', draw: footballPitch },
  { id: 'fairground', name: 'Funfair', draw: funfair },
  { id: 'circus-tent', name: 'Circus tent', draw: circusTent },
  { id: 'building-site', name: 'Building site', draw: buildingSite },
  { id: 'snowy-street', name: 'Christmas street', draw: christmasStreet },
  { id: 'harbour-street', name: 'Harbour street', draw: harbourStreet },
  { id: 'rainy-street', name: 'Rainy street', draw: rainyStreet },
  { id: 'airport-runway', name: 'Airport runway', draw: airportRunway },
  { id: 'fire-station', name: 'Fire station', draw: fireStation },
  { id: 'spooky-street', name: 'Spooky street', draw: spookyStreet },
])
