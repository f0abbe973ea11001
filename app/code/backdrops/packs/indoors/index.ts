// The backgrounds that are set indoors, in the picker's order.
import { addBackdrops } from '../../library'
import { attic } from './attic'
import { barnInside } from './barn'
import { bathroom } from './bathroom'
import { gym } from './gym'
import { cave, tentInside } from './hideaways'
import { bedroom, cosyRoom } from './home'
import { kitchen } from './kitchen'
import { laboratory } from './laboratory'
import { countryCottage, townDiningRoom } from './mice'
import { museum } from './museum'
import { classroom, library } from './school'
import { pirateCabin, spaceship, submarine } from './ships'
import { iceCreamParlour, toyShop } from './shops'
import { cinema, circusRing, theatreStage } from './shows'
import { throneRoom } from './throne-room'
import { workshop } from './workshop'

addBackdrops('indoors', [
  { id: 'cosy-room', name: 'Cosy room', draw: cosyRoom },
  { id: 'town-dining-room', name: 'Grand dining room', draw: townDiningRoom },
  { id: 'country-cottage', name: 'Country cottage', draw: countryCottage },
  { id: 'theatre-stage', name: 'Theatre stage', draw: theatreStage },
  { id: 'bedroom', name: 'Bedroom', draw: bedroom },
  { id: 'kitchen', name: 'Kitchen', draw: kitchen },
  { id: 'bathroom', name: 'Bathroom', draw: bathroom },
  { id: 'classroom', name: 'Classroom', draw: classroom },
  { id: 'library', name: 'Library', draw: library },
  { id: 'toy-shop', name: 'Toy shop', draw: toyShop },
  { id: 'museum', name: 'Museum', draw: museum },
  { id: 'laboratory', name: 'Science lab', draw: laboratory },
  { id: 'cave', name: 'Cave', draw: cave },
  { id: 'spaceship', name: 'Spaceship', draw: spaceship },
  { id: 'submarine', name: 'Submarine', draw: submarine },
  { id: 'circus-ring', name: 'Circus ring', draw: circusRing },
  { id: 'gym', name: 'Sports hall', draw: gym },
  { id: 'pirate-cabin', name: 'Pirate cabin', draw: pirateCabin },
  { id: 'castle-hall', name: 'Throne room', draw: throneRoom },
  { id: 'attic', name: 'Attic', draw: attic },
  { id: 'workshop', name: 'Workshop', draw: workshop },
  { id: 'barn-inside', name: 'Inside the barn', draw: barnInside },
  { id: 'ice-cream-parlour', name: 'Ice cream parlour', draw: iceCreamParlour },
  { id: 'cinema', name: 'Cinema', draw: cinema },
  { id: 'tent-inside', name: 'Inside the tent', draw: tentInside },
])
