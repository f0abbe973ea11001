// The basic box of character parts. It registers before every other pack, so these parts always keep
// their names.
import { addParts } from '../rig'
import { ears, marks, muzzles, tails } from './animals'
import { ant } from './ant'
import { hair, hats } from './head'
import { held } from './held'
import { hopper } from './grasshopper'
import { underside } from './undersides'
import { decos, extras } from './wear'

addParts('hair', hair)
addParts('hat', hats)
addParts('deco', decos)
addParts('held', held)
addParts('ears', ears)
addParts('muzzle', muzzles)
addParts('tail', tails)
addParts('marks', marks)
addParts('extra', { ...extras, ant, hopper, underside })
