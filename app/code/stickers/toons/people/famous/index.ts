// Famous faces from the history of Europe: the hat, wig or prop that each is known by, and their page of the
// sticker book.
import '../europe'
import { worn } from '../kit/fitting'
import { beside, facingOut, leaning } from '../kit/grips'
import { addHeld, addPeople, addPeopleParts, LUMP, STAYS_PUT } from '../kit'
import { apple, cog, glowFlask, lamp, starTelescope, submarine } from './discoveries'
import { FAMOUS } from './faces'
import { furCoat, highWaist, mantle, orb, puffedSleeves, sword } from './finery'
import { bicorne, crownOnVeil, furCap, veil } from './hats'
import { musicStand, notebook, page, painting } from './pages'
import { duckling, frogPrince, goldenGoose, puss } from './tale-animals'
import { fullWig, fullWigBack, fullWigRim, powderedWig, tailedWigBack, tiedWigBack } from './wigs'

addPeopleParts('hat', {
  'famous-bicorne': worn(bicorne, { room: 17 }),
  'famous-crown-veil': worn(crownOnVeil, { back: veil }),
  'famous-fur-cap': worn(furCap),
})

addPeopleParts('hair', {
  'famous-wig': worn(powderedWig, { back: tailedWigBack, overEars: true }),
  'famous-full-wig': worn(fullWig, { room: 13, back: fullWigBack, overEars: true, rim: fullWigRim }),
  'famous-tied-wig': worn(powderedWig, { back: tiedWigBack, overEars: true }),
})

addHeld({
  'famous-page': beside(page, 14, 26, 0.1),
  'famous-notebook': [beside(notebook, 16, 24, 0.08), LUMP],
  'famous-cog': beside(cog, 10, 24),
  'famous-star-telescope': [leaning(starTelescope, 0.42, 0.36), { room: 76, swing: 0.5 }],
  'famous-glow-flask': [beside(glowFlask, 14, 24, 0.12), LUMP],
  'famous-lamp': [lamp, STAYS_PUT],
  'famous-apple': beside(apple, 6, 24),
  'famous-duckling': [facingOut(duckling, 15, -2), LUMP],
  'famous-golden-goose': [facingOut(goldenGoose, 10, 2), LUMP],
  'famous-puss': [facingOut(puss, 10, 2, 0.14), LUMP],
  'famous-frog-prince': [beside(frogPrince, 10, 4), LUMP],
  'famous-submarine': facingOut(submarine, 18, 22),
  'famous-painting': [beside(painting, 16, 30, 0.08), LUMP],
  'famous-sword': leaning(sword, 0.25),
  'famous-orb': beside(orb, 5, 24),
})

addPeopleParts('deco', {
  'famous-fur-coat': furCoat,
  'famous-high-waist': highWaist,
})

addPeopleParts('extra', {
  'famous-puffed-sleeves': puffedSleeves,
  'famous-mantle': mantle,
  'famous-music-stand': musicStand,
})

addPeople('Famous faces', FAMOUS)
