// The basic box of character parts. It registers before every other pack, so these parts always keep
// their names; packs also fit their own hair and masks with what it exports.
import { addParts } from '../rig'
import { ears, marks, muzzles, tails } from './animals'
import { hair, hats } from './head'
import { held } from './held'
import { decos, extras } from './wear'

export { inHead } from '../rig/faces'
export { animalMouth, whiskers } from './animals'
export { FRINGES, type Fringe, hairCap, softCap } from './head'

addParts('hair', hair)
addParts('hat', hats)
addParts('deco', decos)
addParts('held', held)
addParts('ears', ears)
addParts('muzzle', muzzles)
addParts('tail', tails)
addParts('marks', marks)
addParts('extra', extras)
