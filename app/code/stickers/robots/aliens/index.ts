// Loading this adds the aliens and their flying saucers to the robots' families.
import { addFamily } from '../maker'
import { paintAlien } from './alien'
import { alienSpec, saucerSpec } from './maker'
import { paintSaucer } from './saucer'

addFamily('alien', seed => ({ ...alienSpec(seed), paint: paintAlien }))
addFamily('saucer', seed => ({ ...saucerSpec(seed), paint: paintSaucer }))
