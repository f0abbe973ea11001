// The basic box of character parts. It registers before every other pack, so these parts always keep
// their names.
import { addParts } from '../rig'
import { ant } from './ant'
import { ears } from './ears'
import { hair, hats } from './head'
import { held } from './held'
import { hopper } from './grasshopper'
import { marks } from './marks'
import { muzzles } from './muzzles'
import { tails } from './tails'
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
