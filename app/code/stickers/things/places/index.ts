// Buildings to set a scene with, the sky over it, and things that go. Nobody is aboard any of those: the child
// seats an actor there. Saved movies name these things and their looks, so no id ever changes.
import { addThings } from '../kit'
import { pirateShip, rowingBoat, sailingBoat } from './boats'
import { cart, sledge, wheelbarrow } from './carts'
import { barn, cottage, windmill } from './farm'
import { flyingSaucer, hotAirBalloon, rocket } from './flying'
import { bus, car, trainEngine } from './motors'
import { bicycle, scooter, skateboard } from './riding'
import { igloo, tent } from './shelters'
import { bigCloud, littleCloud, longCloud, moon, rainbow, rainCloud } from './sky'
import { castleGate, castleTower, lighthouse } from './towers'

addThings('places', 'Buildings', {
  'cottage': { name: 'Cottage', draw: cottage },
  'barn': { name: 'Barn', draw: barn },
  'windmill': { name: 'Windmill', draw: windmill },
  'castle-tower': { name: 'Castle tower', draw: castleTower },
  'castle-gate': { name: 'Castle gate', draw: castleGate, looks: ['open'] },
  'tent': { name: 'Tent', draw: tent },
  'igloo': { name: 'Igloo', draw: igloo },
  'lighthouse': { name: 'Lighthouse', draw: lighthouse, looks: ['on'] },
})

addThings('places', 'Sky and weather', {
  'cloud': { name: 'Cloud', draw: bigCloud },
  'cloud-small': { name: 'Little cloud', draw: littleCloud },
  'cloud-long': { name: 'Long cloud', draw: longCloud },
  'rain-cloud': { name: 'Rain cloud', draw: rainCloud, looks: ['storm'] },
  'moon': { name: 'Moon', draw: moon, looks: ['full'] },
  'rainbow': { name: 'Rainbow', draw: rainbow },
})

addThings('places', 'Things that go', {
  'rocket': { name: 'Rocket', draw: rocket, looks: ['fly'] },
  'flying-saucer': { name: 'Flying saucer', draw: flyingSaucer, looks: ['beam'] },
  'hot-air-balloon': { name: 'Hot-air balloon', draw: hotAirBalloon },
  'sailing-boat': { name: 'Sailing boat', draw: sailingBoat },
  'rowing-boat': { name: 'Rowing boat', draw: rowingBoat },
  'pirate-ship': { name: 'Pirate ship', draw: pirateShip },
  'cart': { name: 'Cart', draw: cart },
  'wheelbarrow': { name: 'Wheelbarrow', draw: wheelbarrow },
  'sledge': { name: 'Sledge', draw: sledge },
  'car': { name: 'Car', draw: car },
  'bus': { name: 'Bus', draw: bus },
  'train-engine': { name: 'Train engine', draw: trainEngine },
  'bicycle': { name: 'Bicycle', draw: bicycle },
  'scooter': { name: 'Scooter', draw: scooter },
  'skateboard': { name: 'Skateboard', draw: skateboard },
})
