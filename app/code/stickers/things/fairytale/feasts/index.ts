// What is eaten at feasts and in fairy tales, in the book's order.
import { addThings } from '../../kit'
import { blackbirdPie, gingerbreadTray, jamTarts } from './baking'
import { eatMeCake, weddingCake } from './cakes'
import { porridgeBowls, royalRoast } from './dinner'
import { goldenFruitBowl, poisonedApple } from './fruit'
import { kolobok, marzipanPig } from './sweet-faces'

addThings('food', 'Feasts and fairy-tale food', {
  'royal-roast': { name: 'Royal roast', draw: royalRoast },
  'porridge-bowls': { name: 'Three bowls of porridge', draw: porridgeBowls },
  'poisoned-apple': { name: 'Poisoned apple', draw: poisonedApple, looks: ['bitten'] },
  'gingerbread-tray': { name: 'Gingerbread people', draw: gingerbreadTray },
  'blackbird-pie': { name: 'Blackbird pie', draw: blackbirdPie },
  'jam-tarts': { name: 'Jam tarts', draw: jamTarts },
  'eat-me-cake': { name: 'Eat-me cake', draw: eatMeCake },
  'wedding-cake': { name: 'Wedding cake', draw: weddingCake },
  'golden-fruit-bowl': { name: 'Golden bowl of fruit', draw: goldenFruitBowl },
  'kolobok': { name: 'Kolobok the bun', draw: kolobok, looks: ['singing', 'scared'] },
  'marzipan-pig': { name: 'Marzipan pig', draw: marzipanPig },
})
