// Crowns, thrones and the furnishings of the royal court, in the book's order.
import { addThings } from '../../kit'
import { candelabra, chandelier } from './candles'
import { chessPieces } from './chess'
import { coronet, crownOnCushion, emperorsCrown, queensCrown, tiara } from './crowns'
import { ballAndChain, cage, ringOfKeys, stocks } from './dungeon'
import { fourPosterBed, queensThrone, redCarpet } from './furniture'
import { coatOfArms, portrait, stainedGlass } from './pictures'
import { goblet, jewelleryBox, orb, sceptre } from './regalia'
import { decree, hourglass, quillAndInkwell, royalSeal } from './study'
import { unicornTapestry } from './tapestry'

addThings('stuff', 'Royal court', {
  'queens-throne': { name: "Queen's throne", draw: queensThrone },
  'queens-crown': { name: "Queen's crown", draw: queensCrown },
  'crown-on-cushion': { name: 'Crown on a cushion', draw: crownOnCushion },
  'royal-tiara': { name: 'Tiara', draw: tiara },
  'prince-coronet': { name: "Prince's coronet", draw: coronet },
  'emperor-crown': { name: "Emperor's crown", draw: emperorsCrown },
  'royal-sceptre': { name: 'Sceptre', draw: sceptre },
  'royal-orb': { name: 'Royal orb', draw: orb },
  'golden-goblet': { name: 'Golden goblet', draw: goblet },
  'royal-decree': { name: 'Royal decree', draw: decree },
  'royal-seal': { name: 'Royal seal', draw: royalSeal },
  'jewel-casket': { name: 'Jewellery box', draw: jewelleryBox },
  'candelabra': { name: 'Candelabra', draw: candelabra, looks: ['out'] },
  'chandelier': { name: 'Chandelier', draw: chandelier, looks: ['out'] },
  'four-poster-bed': { name: 'Four-poster bed', draw: fourPosterBed },
  'red-carpet': { name: 'Red carpet', draw: redCarpet },
  'royal-portrait': { name: 'Portrait of the king', draw: portrait },
  'coat-of-arms': { name: 'Coat of arms', draw: coatOfArms },
  'unicorn-tapestry': { name: 'Unicorn tapestry', draw: unicornTapestry },
  'stained-glass-window': { name: 'Stained-glass window', draw: stainedGlass },
  'chess-pieces': { name: 'Chess pieces', draw: chessPieces },
  'hourglass': { name: 'Hourglass', draw: hourglass },
  'quill-and-inkwell': { name: 'Quill and inkwell', draw: quillAndInkwell },
  'ring-of-keys': { name: 'Ring of keys', draw: ringOfKeys },
  'iron-cage': { name: 'Iron cage', draw: cage, lacy: true },
  'ball-and-chain': { name: 'Ball and chain', draw: ballAndChain },
  'village-stocks': { name: 'Village stocks', draw: stocks, lacy: true },
})
