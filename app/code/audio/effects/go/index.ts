// Things that go: whatever rolls, flies or floats, in the picker's order.
import { addPack } from '../kit'
import { burner, helicopter, jet, propPlane } from './aircraft'
import { bikeBell, skateboard, tyrePump } from './bikes'
import { motorboat, rowing, shipHorn, sonar } from './boats'
import { ahooga, bumpyRoad, carStart, motorbike, raceCar, skid, vroom } from './cars'
import { airBrakes, iceCream, lorryHorn, neeNaw, reversing, tractor } from './lorries'
import { clickety, crossingBell, horseCart, rollerCoaster, steamTrain, tramBell } from './rides'

addPack('go', [
  { id: 'carStart', name: 'Car starting', icon: '🔑', len: 2.4, fn: carStart },
  { id: 'vroom', name: 'Vroom vroom', icon: '🚙', len: 2.2, fn: vroom },
  { id: 'raceCar', name: 'Racing car', icon: '🏎️', len: 2, fn: raceCar },
  { id: 'motorbike', name: 'Motorbike', icon: '🏍️', len: 2.3, fn: motorbike },
  { id: 'ahooga', name: 'Ahooga!', icon: '📯', len: 1.1, fn: ahooga },
  { id: 'skid', name: 'Skid', icon: '🛞', len: 1.4, fn: skid },
  { id: 'bumpyRoad', name: 'Bumpy road', icon: '🛻', len: 1.5, fn: bumpyRoad },
  { id: 'bikeBell', name: 'Bicycle bell', icon: '🚲', len: 1.2, fn: bikeBell },
  { id: 'tyrePump', name: 'Tyre pump', icon: '🚴', len: 2.2, fn: tyrePump },
  { id: 'skateboard', name: 'Skateboard', icon: '🛹', len: 2.2, fn: skateboard },

  { id: 'lorryHorn', name: 'Lorry horn', icon: '🚛', len: 1.7, fn: lorryHorn },
  { id: 'airBrakes', name: 'Bus stopping', icon: '🚌', len: 1.7, fn: airBrakes },
  { id: 'reversing', name: 'Reversing beeps', icon: '🚚', len: 2.3, fn: reversing },
  { id: 'tractor', name: 'Tractor', icon: '🚜', len: 2.4, fn: tractor },
  { id: 'neeNaw', name: 'Nee-naw', icon: '🚓', len: 2.1, fn: neeNaw },
  { id: 'iceCream', name: 'Ice-cream van', icon: '🍦', len: 3.5, fn: iceCream },

  { id: 'horseCart', name: 'Horse and cart', icon: '🐴', len: 2.6, fn: horseCart },
  { id: 'steamTrain', name: 'Chuff chuff', icon: '🚃', len: 2.8, fn: steamTrain },
  { id: 'clickety', name: 'Clickety-clack', icon: '🚆', len: 2.6, fn: clickety },
  { id: 'crossingBell', name: 'Level crossing', icon: '🚦', len: 2.3, fn: crossingBell },
  { id: 'tramBell', name: 'Tram bell', icon: '🚋', len: 1, fn: tramBell },
  { id: 'rollerCoaster', name: 'Roller coaster', icon: '🎢', len: 3.2, fn: rollerCoaster },

  { id: 'helicopter', name: 'Helicopter', icon: '🚁', len: 2.8, fn: helicopter },
  { id: 'propPlane', name: 'Propeller plane', icon: '🛩️', len: 2.6, fn: propPlane },
  { id: 'jet', name: 'Jet plane', icon: '✈️', len: 3, fn: jet },
  { id: 'burner', name: 'Hot-air balloon', icon: '🎈', len: 2.4, fn: burner },

  { id: 'shipHorn', name: "Ship's horn", icon: '🚢', len: 2.6, fn: shipHorn },
  { id: 'motorboat', name: 'Motorboat', icon: '🚤', len: 2.6, fn: motorboat },
  { id: 'rowing', name: 'Rowing boat', icon: '🚣', len: 2.8, fn: rowing },
  { id: 'sonar', name: 'Submarine', icon: '🤿', len: 2.8, fn: sonar },
])
