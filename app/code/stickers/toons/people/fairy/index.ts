// Fairy tales: what their people wear, hold and have beside them, and their page of the sticker book. Other
// packs borrow these parts by name, so the names never change.
import '../everyday'
import { onFace, onHead, worn } from '../kit/fitting'
import { beside, facingOut, inArms, leaning } from '../kit/grips'
import { addHeld, addPeople, addPeopleParts, LUMP, STAYS_PUT } from '../kit'
import { ballGown, bodice, etonCollar, featherCloak, shawl } from './clothes'
import { beanstalk, blossom, drips, goldChest, goose, lilyPad, loom, mortar, spinningWheel, wall } from './companions'
import { lead, milkyWhite } from './cow'
import { briarCrown, kokoshnik, swanBand } from './crowns'
import { eggSuit, frownBrows, longNose, nutcrackerJaw, seaweed, seaweedBack } from './faces'
import { furHat, hatterHat, kerchief, kerchiefEnds, mobCap, shako } from './hats'
import { bundle, firewood, knitting, match, shuttle, spindle, straw, tarts, teacup } from './household'
import { OLD_TALES } from './old-tales'
import { rose } from './roses'
import { STORYBOOK_TALES } from './storybook-tales'
import { axe, club, pestle, pickaxe } from './tools'
import { doll, marionette } from './toys'
import { drawers, drawersLegs } from './underwear'
import { beans, feather, frog, gem, goldenBall, pea, slipper } from './wonders'

addHeld({
  'fairy-slipper': [facingOut(slipper, 10, 6), LUMP],
  'fairy-frog': [beside(frog, 4, 18), LUMP],
  'fairy-pea': [inArms(pea, facingOut(pea, 6, 12), -8, 1.35), LUMP],
  'fairy-spindle': leaning(spindle, 0.58, 0.3),
  'fairy-shuttle': facingOut(shuttle, 0, 0, -0.2),
  'fairy-pickaxe': leaning(pickaxe, 0.3),
  'fairy-gem': beside(gem, 6, 24),
  'fairy-golden-ball': beside(goldenBall, 4, 17),
  'fairy-beans': facingOut(beans),
  'fairy-axe': facingOut(axe, 0, 0, 0.3),
  'fairy-knitting': inArms(knitting, beside(knitting, 4, 20), -6, 1.3),
  'fairy-marionette': [marionette, { ...STAYS_PUT, room: 72 }],
  'fairy-blossom': leaning(blossom, 0.2),
  'fairy-bundle': facingOut(bundle),
  'fairy-feather': leaning(feather, 0.35),
  'fairy-tarts': [inArms(tarts, beside(tarts, 4, 12), -8, 1.2), LUMP],
  'fairy-teacup': [facingOut(teacup, 4, 20), LUMP],
  'fairy-match': leaning(match, 0.2),
  'fairy-rose': leaning(rose, 0.2),
  'fairy-straw': leaning(straw, 0.3),
  'fairy-doll': inArms(doll, facingOut(doll, 5, 2, 0.12), 30, 1.05),
  'fairy-pestle': leaning(pestle, 0.3),
  'fairy-firewood': leaning(firewood, 0.2),
  'fairy-lead': [lead, STAYS_PUT],
  'fairy-club': [leaning(club, 0.42, 0.2), { swing: 0.4 }],
})

addPeopleParts('hat', {
  'fairy-kerchief': worn(kerchief, { back: kerchiefEnds }),
  'fairy-mob-cap': worn(mobCap, { room: 25 }),
  'fairy-hatter-hat': worn(hatterHat, { room: 17 }),
  'fairy-briar-crown': worn(briarCrown),
  'fairy-kokoshnik': worn(kokoshnik, { room: 29 }),
  'fairy-fur-hat': worn(furHat, { room: 17 }),
  'fairy-shako': worn(shako),
  'fairy-swan-band': worn(swanBand),
})

addPeopleParts('hair', {
  'fairy-seaweed': worn(seaweed, { back: seaweedBack, overEars: true }),
})

addPeopleParts('deco', {
  'fairy-bodice': bodice,
  'fairy-eton-collar': etonCollar,
  'fairy-drawers': drawers,
})

addPeopleParts('extra', {
  'fairy-shawl': shawl,
  'fairy-ball-gown': ballGown,
  'fairy-feather-cloak': featherCloak,
  'fairy-frown-brows': onFace(frownBrows),
  'fairy-spinning-wheel': spinningWheel,
  'fairy-loom': loom,
  'fairy-gold-chest': goldChest,
  'fairy-mortar': mortar,
  'fairy-goose': goose,
  'fairy-cow': milkyWhite,
  'fairy-beanstalk': beanstalk,
  'fairy-lily-pad': lilyPad,
  'fairy-drips': drips,
  'fairy-wall': wall,
  'fairy-nutcracker-jaw': onFace(nutcrackerJaw),
  'fairy-egg-suit': { ...onHead(eggSuit), broad: true },
  'fairy-long-nose': onFace(longNose),
  'fairy-drawers': drawersLegs,
})

addPeople('Fairy tales', [...OLD_TALES, ...STORYBOOK_TALES])
