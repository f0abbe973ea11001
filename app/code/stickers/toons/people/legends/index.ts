// Legends and heroes: the few things that they need beyond the court's, and their page of the sticker book.
import '../court'
import { worn } from '../kit/fitting'
import { beside, facingOut } from '../kit/grips'
import { addHeld, addPeople, addPeopleParts, LUMP } from '../kit'
import { cannonball, donkey } from './companions'
import { owl, ravenPair, ravens, ripples, ropeBelt, tail, toadstool, tusks } from './extras'
import { appleOnHead, barberBasin, basin, bellCap, horns, moonCirclet, tomteCap, wingedHelm } from './hats'
import { club, goldenArrow, hammer, holly, oliphant, sameAs, wantedScroll } from './held'
import { OLD_STORIES, ROUND_TABLE, SHERWOOD } from './heroes'
import { LITTLE_FOLK, NORSE } from './myths'

addPeopleParts('hat', {
  'legend-winged-helm': worn(wingedHelm, { room: 47 }),
  'legend-basin': worn(basin),
  'legend-tomte-cap': worn(tomteCap, { hidesHair: true }),
  'legend-apple-on-head': worn(appleOnHead),
  'legend-horns': worn(horns),
  'legend-barber-basin': worn(barberBasin, { room: 35 }),
  'legend-bell-cap': worn(bellCap),
  'legend-moon-circlet': worn(moonCirclet),
})

addPeopleParts('extra', {
  'legend-ravens': ravens,
  'legend-owl': owl,
  'legend-ripples': ripples,
  'legend-tusks': tusks,
  'legend-tail': tail,
  'legend-raven-pair': ravenPair,
  'legend-toadstool': toadstool,
  'legend-rope-belt': ropeBelt,
  'legend-donkey': donkey,
  'legend-cannonball': cannonball,
})

addPeopleParts('held', {
  'legend-shield': sameAs('court-shield'),
  'legend-bow': sameAs('archer-bow'),
})

addHeld({
  'legend-hammer': facingOut(hammer, 0, 0, 0.3),
  'legend-club': facingOut(club, 0, 0, 0.35),
  'legend-golden-arrow': facingOut(goldenArrow, 0, 0, 0.2),
  'legend-oliphant': [facingOut(oliphant, 0, 0, -0.95), { swing: 0.3 }], // just so far that it is blown
  'legend-holly': facingOut(holly, 0, 0, 0.2),
  'legend-wanted-scroll': [beside(wantedScroll, 8, 27, 0.1), LUMP],
}, { face: 'wide' })

addPeople('Legends and heroes', [...ROUND_TABLE, ...SHERWOOD, ...OLD_STORIES, ...NORSE, ...LITTLE_FOLK])
