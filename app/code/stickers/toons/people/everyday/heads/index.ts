// The hats, hair styles and faces of the everyday people. Characters ask for them by these names.
import { addPeopleParts, cap, soft } from '../../kit'
import { beeVeil, cowboy, explorerHat, fedora, plumeHat, strawHat, tophat, witchHat } from './brims'
import {
  bandana, beanie, beret, bucketHat, flatCap, nightcap, souwester, souwesterBack, swimCap,
} from './caps'
import { boxHead, petals, petalsBack, stalkCap } from './costumes'
import { circlet, hennin, henninBack, kingCrown, pharaoh, pharaohBack, tiara } from './crowns'
import { clown, eyeMask, freckles, icingCuffs, rosy, stubble, whiskers } from './face-paint'
import { diveMask, earrings, eyePatch, faceMask, goggles, halo, hearingAid, sunglasses } from './face-wear'
import { brows, carrotNose, elfEars, fangs, lashes, moustache, nose, pegNose, shortBeard } from './features'
import { centred, onFace, onHead, onSkin, outOfFace, worn } from '../../kit/fitting'
import {
  antlers, boppers, bow, bunnyEars, catEars, earmuffs, flowerCrown, headphones, laurel, starBand, unicornHorn,
  veil, veilBack,
} from './headbands'
import { bonnet, bonnetBack, headscarf, headscarfBack, patka, turban } from './headcloths'
import {
  bikeHelmet, fireHelmet, fireHelmetBack, hardhat, knightHelmet, ridingHat, skateHelmet, spaceHelmet,
  spaceHelmetBack, vikingHelmet,
} from './helmets'
import { animalHood, animalHoodBack, hood, ninjaHood } from './hoods'
import {
  locs, locsBack, longBangs, longBangsBack, longCurly, longCurlyBack, longTails, longTailsBack, plaits, plaitsBack,
  sidePony, sidePonyBack, wavyBack,
} from './long-hair'
import {
  coils, coilsBack, cowlickBack, curls, curlsBack, flattop, messy, peak, puffs, puffsBack, quiff, sides,
  topknot, topknotBack, tuft,
} from './short-hair'
import { bearskin, jesterHat, pirateHat, pointedCap, robinHat, santa } from './story-hats'
import { chefHat, gradCap, nurseCap, peakedCap, sailorHat } from './work-hats'

addPeopleParts('hat', {
  // Every day
  beanie: worn(beanie),
  'straw-hat': worn(strawHat, { room: 17 }),
  'bucket-hat': worn(bucketHat),
  souwester: worn(souwester, { back: souwesterBack }),
  bow: worn(bow, { room: 13 }),
  'flower-crown': worn(flowerCrown, { room: 17 }),
  headphones: worn(headphones),
  earmuffs: worn(earmuffs),
  bandana: worn(bandana, { room: 13 }),
  beret: worn(beret),
  nightcap: worn(nightcap, { room: 25 }),
  'cat-ears': worn(catEars, { room: 13 }),
  'bunny-ears': worn(bunnyEars),
  antlers: worn(antlers),
  boppers: worn(boppers, { room: 13 }),
  'unicorn-horn': worn(unicornHorn),

  // For jobs and sports
  'chef-hat': worn(chefHat),
  hardhat: worn(hardhat),
  'fire-helmet': worn(fireHelmet, { room: 13, back: fireHelmetBack }),
  'peaked-cap': worn(peakedCap, { room: 21 }),
  'sailor-hat': worn(sailorHat),
  'nurse-cap': worn(nurseCap),
  'explorer-hat': worn(explorerHat),
  'grad-cap': worn(gradCap, { room: 25 }),
  'bike-helmet': worn(bikeHelmet),
  'riding-hat': worn(ridingHat),
  'skate-helmet': worn(skateHelmet, { room: 13 }),
  'swim-cap': worn(swimCap, { hidesHair: true }),
  'space-helmet': worn(spaceHelmet, { room: 13, back: spaceHelmetBack }),

  // From storybooks
  'pirate-hat': worn(pirateHat, { room: 17 }),
  cowboy: worn(cowboy),
  tophat: worn(tophat),
  'witch-hat': worn(witchHat, { room: 17 }),
  'santa-hat': worn(santa, { room: 33 }),
  'pointed-cap': worn(pointedCap),
  tiara: worn(tiara, { room: 13 }),
  'king-crown': worn(kingCrown),
  circlet: worn(circlet, { room: 17 }),
  'knight-helmet': worn(knightHelmet, { room: 35, hidesHair: true }),
  'viking-helmet': worn(vikingHelmet, { room: 37 }),
  'jester-hat': worn(jesterHat, { room: 37 }),
  'robin-hat': worn(robinHat),
  'plume-hat': worn(plumeHat, { room: 13 }),
  bonnet: worn(bonnet, { room: 21, back: bonnetBack }),
  hennin: worn(hennin, { room: 25, back: henninBack }),
  laurel: worn(laurel, { room: 13 }),
  pharaoh: worn(pharaoh, { back: pharaohBack, hidesHair: true }),
  bearskin: worn(bearskin, { room: 13 }),
  turban: worn(turban, { room: 13 }),
  patka: worn(patka, { hidesHair: true }),
  headscarf: worn(headscarf, { back: headscarfBack, hidesHair: true }),

  // Hoods and dressing up
  hood: worn(hood, { hidesHair: true }),
  'animal-hood': worn(animalHood, { room: 25, back: animalHoodBack, hidesHair: true }),
  'ninja-hood': worn(ninjaHood, { hidesHair: true }),
  'star-band': worn(starBand),
  'box-head': worn(boxHead, { room: 25, hidesHair: true }),
  'stalk-cap': worn(stalkCap),
  petals: worn(petals, { room: 13, back: petalsBack }),

  // For grown-ups
  fedora: worn(fedora),
  'flat-cap': worn(flatCap, { room: 13 }),
  veil: worn(veil, { back: veilBack }),
  'bee-veil': worn(beeVeil),
})

addPeopleParts('hair', {
  wavy: worn(soft('side'), { back: wavyBack, overEars: true }),
  longbangs: worn(longBangs, { back: longBangsBack, overEars: true }),
  longcurly: worn(longCurly, { room: 13, back: longCurlyBack, overEars: true }),
  longtails: worn(longTails, { back: longTailsBack }),
  curls: worn(curls, { back: curlsBack }),
  coils: worn(coils, { back: coilsBack }),
  puffs: worn(puffs, { room: 29, back: puffsBack }),
  locs: worn(locs, { back: locsBack, overEars: true }),
  sidepony: worn(sidePony, { back: sidePonyBack }),
  plaits: worn(plaits, { back: plaitsBack }),
  topknot: worn(topknot, { back: topknotBack }),
  flattop: worn(flattop),
  sides: worn(sides),
  messy: worn(messy),
  quiff: worn(quiff),
  peak: worn(peak),
  tuft: worn(tuft),
  cowlick: worn(cap('side'), { back: cowlickBack }),
})

addPeopleParts('ears', { elf: { back: centred(elfEars) } })

addPeopleParts('marks', {
  freckles: onSkin(freckles),
  'eye-mask': onSkin(eyeMask),
  rosy: onSkin(rosy),
  whiskers: onSkin(whiskers),
  clown: onSkin(clown),
  stubble: onSkin(stubble),
  'icing-cuffs': icingCuffs,
})

addPeopleParts('extra', {
  moustache: onFace(moustache),
  'short-beard': onFace(shortBeard),
  'eye-patch': onFace(eyePatch),
  sunglasses: onFace(sunglasses),
  goggles,
  'dive-mask': onFace(diveMask),
  'face-mask': onFace(faceMask),
  nose: onFace(nose),
  'carrot-nose': onFace(carrotNose),
  'peg-nose': outOfFace(pegNose),
  halo: onHead(halo),
  'hearing-aid': onHead(hearingAid),
  earrings: onHead(earrings),
  lashes: onFace(lashes),
  brows: onFace(brows),
  fangs: onFace(fangs),
})
