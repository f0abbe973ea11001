// The basic box of character parts. It registers before every other pack, so these parts always keep
// their names; packs also fit their own hair and masks with what it exports.
import { addParts } from './toon'
import { ears, marks, muzzles, tails } from './toon-parts-animals'
import { hair, hats } from './toon-parts-head'
import { held } from './toon-parts-held'
import { decos, extras } from './toon-parts-wear'

export { inHead } from './toon-faces'
export { animalMouth, whiskers } from './toon-parts-animals'
export { FRINGES, type Fringe, hairCap, softCap } from './toon-parts-head'

addParts('hair', hair)
addParts('hat', hats)
addParts('deco', decos)
addParts('held', held)
addParts('ears', ears)
addParts('muzzle', muzzles)
addParts('tail', tails)
addParts('marks', marks)
addParts('extra', extras)
