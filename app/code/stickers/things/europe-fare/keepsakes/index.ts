// Folk toys, crafts and souvenirs of Europe, in the book's order.
import { addThings } from '../../kit'
import { cowbell, cuckooClock } from './alpine'
import { clogs, toyWindmill, vaseOfTulips } from './dutch'
import { amberBeads, carnivalMask, laceFan } from './finery'
import { boules, paintbox } from './pastimes'
import { nestingDolls, paintedHorse, snowGlobe } from './toys'
import { oldMap, travelTrunk } from './travel'

addThings('stuff', 'Keepsakes of Europe', {
  'snow-globe': { name: 'Snow globe', draw: snowGlobe },
  'cuckoo-clock': { name: 'Cuckoo clock', draw: cuckooClock, looks: ['cuckoo'] },
  'nesting-dolls': { name: 'Nesting dolls', draw: nestingDolls },
  'carnival-mask': { name: 'Carnival mask', draw: carnivalMask },
  'dala-horse': { name: 'Painted wooden horse', draw: paintedHorse },
  'clogs': { name: 'Wooden clogs', draw: clogs },
  'travel-trunk': { name: 'Travelling trunk', draw: travelTrunk },
  'old-map': { name: 'Old map and compass', draw: oldMap },
  'delft-vase': { name: 'Vase of tulips', draw: vaseOfTulips },
  'toy-windmill': { name: 'Toy windmill', draw: toyWindmill },
  'cowbell': { name: 'Cowbell', draw: cowbell },
  'lace-fan': { name: 'Lace fan', draw: laceFan },
  'paintbox': { name: 'Paintbox', draw: paintbox },
  'amber-beads': { name: 'Amber beads', draw: amberBeads },
  'boules': { name: 'Boules', draw: boules },
})
