// The temples, ships and landmarks of the ancient world, in the book's order. Whatever travels faces right; a story
// flips it to go left.
import { addThings } from '../../kit'
import { aqueduct, triumphalArch } from './arches'
import { arenaSeats, colosseum } from './arena'
import { chariot } from './chariot'
import { brokenColumn, colonnade, loneColumn } from './columns'
import { fountain } from './fountain'
import { milestone, olympus } from './landmarks'
import { galley, greekShip } from './ships'
import { shop, villa } from './street'
import { roundTemple, temple } from './temples'
import { secretiveHorse, trojanHorse } from './wooden-horse'

addThings('places', 'Ancient world', {
  'trojan-horse': { name: 'Trojan horse', draw: trojanHorse, looks: ['open', 'building', 'hatch'], filmDraw: secretiveHorse },
  'roman-temple': { name: 'Temple', draw: temple },
  'roman-column': { name: 'Column', draw: loneColumn },
  'roman-colonnade': { name: 'Row of columns', draw: colonnade },
  'roman-broken-column': { name: 'Broken column', draw: brokenColumn },
  'roman-arch': { name: 'Triumphal arch', draw: triumphalArch },
  'roman-aqueduct': { name: 'Aqueduct', draw: aqueduct },
  'roman-colosseum': { name: 'Colosseum', draw: colosseum },
  'roman-arena-seats': { name: 'Arena seats', draw: arenaSeats },
  'roman-house': { name: 'Roman villa', draw: villa },
  'roman-shop': { name: 'Roman shop', draw: shop },
  'roman-fountain': { name: 'Fountain', draw: fountain },
  'roman-round-temple': { name: 'Round temple', draw: roundTemple },
  'roman-chariot': { name: 'Chariot', draw: chariot },
  'roman-galley': { name: 'War galley', draw: galley },
  'greek-ship': { name: 'Greek ship', draw: greekShip },
  'mount-olympus': { name: 'Mount Olympus', draw: olympus },
  'roman-milestone': { name: 'Milestone', draw: milestone },
})
